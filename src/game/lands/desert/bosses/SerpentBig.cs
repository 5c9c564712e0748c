namespace LanternsBelow;

/// <summary>The Previous Tenant, a serpent and a boss with a light blow and a heavy one. She charges at a hero who is far away.</summary>
public sealed class SerpentBig : UnitEnemy
{
    public static readonly Template Template = new("Enemies/SerpentBig", it =>
    {
        it.AddBoss(new SerpentBig
        {
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Serpent,
            enemyBaseStats = new(health: 780, movementSpeed: 4.9f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 5)], atkSpeed = 1, atkRange = 2.1f },
            hitAnimationChance = 5, specialAnimationChance = 15,
        }, new() { name = Texts.PreviousTenant }, size: 1.7f);
        it.AddPhasesAtHealth(new(1.5f, 0.6f, 0.4f), 2 / 3f, 1 / 3f).speedPerPhase = 0.3f;
    });

    public AvatarRunningAttack charge = null!; // her room listens to its events

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chasePlayer = new CommonMeleeChase(this);
        var lightBlow = new CommonMeleeAttack(this);
        var heavyBlow = new CommonMeleeAttack(this, animName: "MeleeHeavy");
        var rage = new CommonMeleeSpecialAnimation(this);
        charge = new(this, Layers.Wall | Layers.Border | Layers.Item, "Move", "MeleeHeavy");
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(rage, charge, chasePlayer, lightBlow, heavyBlow, idle);
        chasePlayer.AddLinks(heavyBlow, lightBlow, rage, chasePlayer, idle);
        lightBlow.AddLinks(rage, heavyBlow, lightBlow, charge, chasePlayer, idle);
        heavyBlow.AddLinks(lightBlow, charge, chasePlayer, rage, idle);
        rage.AddLinks(lightBlow, heavyBlow, idle, charge, chasePlayer);
        charge.AddLinks(lightBlow, chasePlayer, rage, idle);
        hit.AddLinks(chasePlayer, lightBlow, rage, idle);
        endGame.AddLinks(idle);
        Begin(idle);
    }
}
