namespace LanternsBelow;

/// <summary>The boss called Sleeper's Hand. He casts all of his spells at once, see <see cref="CommonMageCast"/>. His room is <see cref="TheHand"/>.</summary>
public class CthulhuAvatar : Avatar
{
    protected static readonly Colour Light = new(0.6f, 1.4f, 0.8f);

    public static readonly Template Template = new("Enemies/CthulhuAvatar", it =>
    {
        var glow = it.AddCastingGlow(Light, height: 1.5f, radius: 5);
        it.AddBoss(new CthulhuAvatar
        {
            glow = glow, monsterType = EnemyType.Melee, monsterRace = EnemyRace.Alien,
            enemyBaseStats = new(health: 950, movementSpeed: 4.2f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 6.2f)], atkSpeed = 1.15f, atkRange = 1.8f },
            hitAnimationChance = 5, specialAnimationChance = 2,
            spells = [it.Add(EnemySpells.Hymn(mind: 4)), it.AddSpell(EnemySpells.Frost(), strength: 2),
                it.Add(EnemySpells.Call(SlugParasite.Template, limit: 5))],
        }, new() { name = Texts.SleepersHand, color = UIBossHealth.Green }, size: 1.7f, Clips("cthulhuavatar"));
        it.AddPhasesAtHealth(Light, 2 / 3f, 1 / 3f);
    });

    public float chanceToCastSpell = 60;

    public List<NewSpell> spells = [];

    protected SceneObject glow = null!;

    public override List<NewSpell> GetSpells() => spells;

    protected override UnitState MakeSecondAttack() => new CommonMageCast(this, chanceToCastSpell, glow);
}
