namespace LanternsBelow;

/// <summary>A ghoul's roar, which dazes the hero when he is near. The ghoul draws breath first. If the hero roars meanwhile, the ghoul bows instead.</summary>
public sealed class DrawsBreath(UnitEnemy enemy) : EnemyState(enemy)
{
    const float ReachDistance = 4.5f, HearingDistance = 2.5f; // tiles from the hero: for the ghoul to begin, and to hear him roar
    const float EchoTime = 0.9f; // seconds after the roar

    /// <summary>For how many seconds the ghoul draws breath, how many pass until the next time, and for how many he bows.</summary>
    public float breathTime = 0.8f, pause = 5, bowTime = 3;

    /// <summary>Called when the ghoul has roared, and when the hero has roared first.</summary>
    public Action OnRoar = () => { }, OnGreeted = () => { };

    float time; // seconds since he began
    double nextAt; // when he may begin again
    Line? ring; // the air that he draws in, a ring that closes around him

    public override bool isCanTransition => Time.Now >= nextAt && enemy.IsPlayerSeen() && enemy.GetDistanceToPlayer() < ReachDistance;

    public override void Start()
    {
        time = 0;
        nextAt = Time.Now + pause;
        enemy.agent?.Stop();
        enemy.FlipToAttackDirection();
        enemy.anim.SetBool("Roar", true);
        enemy.anim.Speed = 0.5f / breathTime; // so that the breath ends in the middle of the clip
        SoundManager.PlayAt("effects/breath_in", enemy.Position);
        var air = enemy.Object.AddChild("Air", at: UnitParts.Chest);
        ring = air.AddRing(width: 0.06f, Sorting.Effects);
        ring.Colour = new(1.5f, 1.25f, 0.7f, 0.8f);
    }

    public override void Update()
    {
        time += Time.Delta;
        if (time < breathTime)
        {
            ring?.Object.LocalScale = new(HearingDistance * (1 - time / breathTime) + 0.2f);
            if (Player is GhoulPC { currentState: GhoulRoar } && enemy.GetDistanceToPlayer() <= HearingDistance) Bow();
            return;
        }
        if (ring != null) Roar();
        if (time > breathTime + EchoTime) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Roar", false);
        enemy.anim.Speed = 1;
        EndRing();
    }

    void Bow()
    {
        OnGreeted();
        if (!enemy.isDead && enemy.Object.Active) enemy.Daze(bowTime);
    }

    void Roar()
    {
        EndRing();
        enemy.sfx?.PlaySound(AudioClip.LoadTakes("effects/shoggoth_roar"));
        RoarRing.Dazing.Instantiate(enemy.GetPoint("head", enemy.spriteRenderer.FlipX), parent: enemy.room.Object).DestroyAfter(EchoTime);
        OnRoar();
    }

    void EndRing()
    {
        ring?.Object.Parent!.Destroy();
        ring = null;
    }
}

/// <summary>A ghoul who draws breath before he roars, and bows if the hero roars first.</summary>
public sealed class Cousin : Ghoul
{
    public static new readonly Template Template = new("Enemies/Cousin", it => it.AddEnemy(new Cousin
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Ghouls,
        enemyBaseStats = new(health: 26, movementSpeed: 3.2f, sight: 14),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 4)], atkSpeed = 1, atkRange = 1.2f },
        hitAnimationChance = 20, specialAnimationChance = 5, jumpChance = 30, jumpRange = 2.5f, speedIncreaseDuringJump = 3,
    }, new("creatures/cousin"), size: 1.1f));

    public DrawsBreath breath { get; private set; } = null!;

    protected override UnitState[] MakeRoar() => [breath = new DrawsBreath(this)];
}
