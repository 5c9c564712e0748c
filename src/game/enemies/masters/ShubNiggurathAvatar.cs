namespace LanternsBelow;

/// <summary>
/// The avatar called the Midwife. From afar she charges along a line; have a trunk between you. Before each charge she lays the hero into a cradle of roots,
/// or who steps aside had nothing to fear. From near she strikes once, and has to lift both arms for it.
/// </summary>
public class ShubNiggurathAvatar : Avatar
{
    public override string voice => "tree";

    static readonly Colour Candle = new(1.4f, 1.1f, 0.4f);

    public static readonly Template Template = new("Enemies/ShubNiggurathAvatar", it =>
    {
        it.AddSpell(EnemySpells.Root(), 1.3f);
        it.AddMaster(new ShubNiggurathAvatar
        {
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Alien,
            enemyBaseStats = new(health: 810, movementSpeed: 3, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 7)], atkSpeed = 0.85f, atkRange = 1.8f },
            rangedParameters = new() { allDamage = [new(DamageType.Physical, 8.4f)], atkSpeed = 0.6f, minShootRange = 3 },
            hitAnimationChance = 5,
        }, new() { name = Texts.Midwife, color = UIBossHealth.Green, startHidden = true }, size: 1.6f, Clips("shubniggurathavatar"));
        it.AddPhases(Candle, 2 / 3f, 1 / 3f);
    });

    public Layer runningAttackMask = Layers.Wall | Layers.Border | Layers.Item;

    /// <summary>Her charge; arenas listen to what she has run into.</summary>
    public AvatarRunningAttack charge = null!;

    /// <summary>What she does between two charges.</summary>
    public AvatarCradle? cradle;

    protected override UnitState MakeRage() => cradle = new(this);
    protected override UnitState MakeSecond() => charge = new(this, runningAttackMask) { turns = 1 };

    protected override void Link()
    {
        base.Link();
        chasePlayer.links.Remove(rage);
        chasePlayer.links.Insert(1, rage); // the cradle comes before the charge
    }

    protected override void BeginPhase(int phase)
    {
        base.BeginPhase(phase);
        cradle?.cradles = phase + 2;
        charge.turns = phase + 1;
    }
}
