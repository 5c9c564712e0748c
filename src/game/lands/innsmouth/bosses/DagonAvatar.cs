namespace LanternsBelow;

/// <summary>The boss called Harbour Master, who dives, and comes up beside a hero who is far away. His room is <see cref="ReefStairs"/>.</summary>
public class DagonAvatar : Avatar
{
    public static readonly Template Template = new("Enemies/DagonAvatar", it =>
    {
        it.AddBoss(new DagonAvatar
        {
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Alien,
            enemyBaseStats = new(health: 830, movementSpeed: 2.4f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 5.6f)], atkSpeed = 0.9f, atkRange = 2.4f },
            hitAnimationChance = 5, specialAnimationChance = 2,
        }, new() { name = Texts.HarbourMaster, color = UIBossHealth.Teal }, size: 1.5f, Clips("dagonavatar"));
        it.AddPhasesAtHealth(new(0.4f, 1.4f, 1.2f), 2 / 3f, 1 / 3f);
    });

    public AvatarSpecialAttack dive = null!; // his room listens to its events, and may change where he comes up

    public override string voice => "dead";
    protected override UnitState MakeSecondAttack() => dive = new(this);
}
