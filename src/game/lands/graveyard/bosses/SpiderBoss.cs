namespace LanternsBelow;

/// <summary>The Lacemaker, a boss who leaps at the hero, spits at him, and calls small spiders.</summary>
public sealed class SpiderBoss : UnitEnemy
{
    static readonly Colour Light = new(0.9f, 0.7f, 1.4f);

    public static readonly Template Template = new("Enemies/SpiderBoss", it =>
    {
        var glow = it.AddCastingGlow(Light, radius: 4);
        var call = (SummonObject)it.Add(EnemySpells.Call(Spider.Template, limit: 5));
        it.AddBoss(new SpiderBoss
        {
            glow = glow, call = call, monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Spider,
            enemyBaseStats = new(health: 820, movementSpeed: 3.7f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 6.8f)], atkSpeed = 0.95f, atkRange = 1.5f },
            rangedParameters = Spit.OfBoss(DamageType.Poison, damage: 5.7f, speed: 1.25f),
            hitAnimationChance = 5, specialAnimationChance = 15,
            spells = [new("Spell1", call), new("Spell1", it.Add(EnemySpells.Root()))],
        }, new() { name = Texts.Lacemaker }, size: 1.6f);
        it.AddPhasesAtHealth(Light, 2 / 3f, 1 / 3f).speedPerPhase = 0.3f;
    });

    public float maxChaseTime = 1.5f; // seconds
    public float jumpRange = 4, speedIncreaseDuringJump = 4; // tiles, tiles a second
    public float roarChance = 20, chanceToCastSpell = 20; // percent
    public int explosionOnDeathChance = 100, rangeStateChance = 85; // percent
    public List<BlackPharaoh.CastProperty> spells = [];

    /// <summary>The spell that calls small spiders. Her arena decides where they come from.</summary>
    public SummonObject call = null!;

    SceneObject glow = null!;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chasePlayer = new CommonMeleeChaseTimer(this, maxChaseTime);
        var jumpAttack = new SpiderJump(this, speedIncreaseDuringJump, jumpRange);
        var rangedAttack = new AimedShot(this, "Ranged", rangeStateChance);
        var meleeAttack = new CommonMeleeAttack(this);
        var specialAnimation = new AvatarRageRoar(this, RoarRing.Template, AudioClip.LoadTakes("effects/bug_rage"), roarChance, needShake: false);
        var cast = new RandomCastState(this, chanceToCastSpell, spells, glow);
        AddCommonStates(death: new SpiderDeath(this, explosionOnDeathChance));
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, rangedAttack, chasePlayer, meleeAttack);
        chasePlayer.AddLinks(rangedAttack, jumpAttack, meleeAttack, specialAnimation, cast, chasePlayer, idle);
        jumpAttack.AddLinks(rangedAttack, meleeAttack, specialAnimation, cast, chasePlayer, idle);
        meleeAttack.AddLinks(rangedAttack, cast, specialAnimation, jumpAttack, meleeAttack, chasePlayer, idle);
        rangedAttack.AddLinks(cast, chasePlayer, meleeAttack, rangedAttack, jumpAttack, idle);
        specialAnimation.AddLinks(cast, jumpAttack, meleeAttack, idle, chasePlayer);
        cast.AddLinks(rangedAttack, meleeAttack, jumpAttack, idle, chasePlayer);
        hit.AddLinks(chasePlayer, rangedAttack, jumpAttack, meleeAttack, idle, specialAnimation, cast);
        endGame.AddLinks(idle);
        Begin(idle);
        Get<BossPhases>()!.OnPhase += _ => CallMore();
    }

    /// <summary>Calls spiders at once, and may have one more of them from then on.</summary>
    void CallMore()
    {
        call.limitAliveEnemies++;
        if (call.isCanCast) call.Execute(Position);
    }
}
