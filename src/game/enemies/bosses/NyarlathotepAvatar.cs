namespace LanternsBelow;

/// <summary>The avatar called Mother, as Promised. She follows and grasps a hero who is near, and pulls one who is far and unprotected.</summary>
public class NyarlathotepAvatar : Avatar
{
    public override string voice => "ghost";

    static readonly Colour Limelight = new(1.5f, 1.1f, 0.6f);

    public static readonly Template Template = new("Enemies/NyarlathotepAvatar", it =>
    {
        it.AddBoss(new NyarlathotepAvatar
        {
            spell = (PullObject)it.Add(EnemySpells.Embrace()), monsterType = EnemyType.Melee, monsterRace = EnemyRace.Alien,
            enemyBaseStats = new(health: 900, movementSpeed: 5, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 5.2f)], atkSpeed = 1.1f, atkRange = 2.2f },
            hitAnimationChance = 5, specialAnimationChance = 2,
        }, new() { name = Texts.MotherAsPromised, color = UIBossHealth.Flame }, size: 1.5f, Clips("nyarlathotepavatar"));
        it.AddPhasesAtHealth(Limelight, 0.75f, 0.5f, 0.25f);
    });

    public PullObject spell = null!;
    public float chanceToCast = 30; // percent, each time that she could do so
    public Layer spellRayCastMask = Layers.Wall | Layers.Border | Layers.Item; // what protects the hero from the pull

    /// <summary>The pull. Arenas listen to its events.</summary>
    public AvatarSpellCast embrace = null!;

    protected override UnitState MakeBlow() => new AvatarKiteAttack(this);
    protected override UnitState MakeSecondAttack() => embrace = new(this, spell, chanceToCast, spellRayCastMask);

    protected override void Link()
    {
        idle.AddLinks(rage, chasePlayer, attack1, idle);
        chasePlayer.AddLinks(attack2, attack1, rage, chasePlayer, idle);
        attack1.AddLinks(rage, attack2, attack1, chasePlayer, idle);
        attack2.AddLinks(attack1, chasePlayer, rage, idle);
        rage.AddLinks(attack1, idle, chasePlayer);
        hit!.AddLinks(attack2, chasePlayer, attack1, rage, idle);
    }
}
