namespace LanternsBelow;

/// <summary>The avatar called the Midwife. She charges from afar, strikes from near, and in her rage lets roots grow around the hero.</summary>
public class ShubNiggurathAvatar : Avatar
{
    public override string voice => "tree";

    static readonly Colour Candle = new(1.4f, 1.1f, 0.4f);

    public static readonly Template Template = new("Enemies/ShubNiggurathAvatar", it =>
    {
        it.AddSpell(EnemySpells.Root(), strength: 1.3f);
        it.AddBoss(new ShubNiggurathAvatar
        {
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Alien,
            enemyBaseStats = new(health: 870, movementSpeed: 4.6f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 5.9f)], atkSpeed = 0.85f, atkRange = 2.1f },
            hitAnimationChance = 5, specialAnimationChance = 15,
        }, new() { name = Texts.Midwife, color = UIBossHealth.Green, startHidden = true }, size: 1.6f, Clips("shubniggurathavatar"));
        it.AddPhasesAtHealth(Candle, 2 / 3f, 1 / 3f);
    });

    public Layer runningAttackMask = Layers.Wall | Layers.Border | Layers.Item; // what stops her charge

    /// <summary>Her charge. Arenas listen to its events.</summary>
    public AvatarRunningAttack charge = null!;
    public AvatarCradle? cradle; // what she does in her rage

    protected override UnitState MakeSecondAttack() => charge = new(this, runningAttackMask);

    protected override UnitState MakeRage()
    {
        Get<BossPhases>()!.OnPhase += phase => cradle!.rings = phase + 2;
        return cradle = new(this);
    }
}
