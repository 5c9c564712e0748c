namespace LanternsBelow;

/// <summary>The Ewe in the Yews, a boss who charges, and whose cry dazes a hero who is near.</summary>
public sealed class ShubNiggurathAvatarBoss : ShubNiggurathAvatar
{
    public override string voice => "tree";

    public static new readonly Template Template = new("Enemies/ShubNiggurathAvatarBoss", it =>
    {
        it.AddBoss(new ShubNiggurathAvatarBoss
        {
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Alien,
            enemyBaseStats = new(health: 560, movementSpeed: 4, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 6.9f)], atkSpeed = 0.9f, atkRange = 2.1f },
            hitAnimationChance = 5, roarChance = 20,
        }, new() { name = Texts.EweInTheYews }, size: 1.6f, Clips("shubniggurathavatarboss"));
        it.AddPhasesAtHealth(new(0.8f, 0.9f, 1.5f), 2 / 3f, 1 / 3f);
    });

    public float roarChance = 50; // percent

    protected override UnitState MakeRage() =>
        new AvatarRageRoar(this, RoarRing.FarDazing, AudioClip.LoadTakes("effects/star_rage"), roarChance, needShake: false);

    protected override void Link()
    {
        idle.AddLinks(rage, chasePlayer, attack1, attack2, idle);
        chasePlayer.AddLinks(rage, attack1, attack2, chasePlayer, idle);
        attack1.AddLinks(rage, attack2, attack1, chasePlayer, idle);
        attack2.AddLinks(rage, attack1, chasePlayer, idle);
        rage.AddLinks(attack1, attack2, idle, rage, chasePlayer);
        hit!.AddLinks(chasePlayer, rage, attack1, idle);
    }
}
