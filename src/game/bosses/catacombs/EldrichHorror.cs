using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>The Creditor. He is not seen, and what cannot be seen can hardly be hurt.</summary>
public sealed class EldrichHorror : UnitEnemy
{
    const float Visible = 0.2f;

    public static readonly Template Template = new("Enemies/TheCreditor", it =>
    {
        it.AddEnemy(new EldrichHorror
        {
            monsterRole = EnemyRole.BigBoss, monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Alien, effectImmunity = EffectImmunity.Stun | EffectImmunity.Freeze,
            enemyBaseStats = new(health: 330, movementSpeed: 2.5f, sight: 26),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 6)], atkSpeed = 0.9f, atkRange = 1.6f },
            rangedParameters = BossShots.Spit(DamageType.Acid, damage: 3.5f, speed: 0.8f),
            hitAnimationChance = 5, specialAnimationChance = 15,
        }, size: 1.6f);
        it.AddChild("Breath", at: new(0, 0.5f)).Add(new Lamp { Colour = new(1.1f, 0.3f, 0.35f), Radius = 2, Height = 0.5f, Flicker = 0.4f }); // where he stands, the dark is not quite dark
        it.Add<EldrichHorrorColorController>();
        it.Add(new DrawHealthUI { property = new() { name = 2517 } });
    });

    public int meleeChance = 80, chaseInterruptChance = 60;
    public float roarChance = 15;
    public RangedFloat chaseTime = new(1.5f, 3);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chase = new CommonInterruptedChase(this, chaseTime, chaseInterruptChance);
        var rage = new AvatarRageRoar(this, RoarRing.Template, AudioClip.LoadTakes("effects/shoggoth_roar"), roarChance, needShake: true);
        var melee = new CommonMeleeAttack(this, meleeChance, "Melee");
        var ranged = new CommonPreciseRangedAttack(this, 100, "Ranged");
        (hit, death, endGame) = (new CommonHit(this), new CommonDeath(this), new CommonIdleState(this, -1));

        idle.AddLinks(rage, melee, ranged, chase, idle);
        chase.AddLinks(melee, ranged, rage, chase, idle);
        rage.AddLinks(chase, ranged, melee, idle);
        melee.AddLinks(rage, melee, chase, idle);
        ranged.AddLinks(rage, melee, ranged, chase, idle);
        hit.AddLinks(chase, idle, melee, ranged);
        endGame.AddLinks(idle);
        Begin(idle);
    }

    /// <summary>A blow in the dark counts as one.</summary>
    public override void SetDamage(Damage damage, Vector2 hitPoint) =>
        base.SetDamage(spriteRenderer.Colour.A < Visible ? damage.With(damage.method, Math.Min(1, damage.value)) : damage, hitPoint);
}

/// <summary>How much is seen of the horror: more when somebody makes light, and for good when it is dead.</summary>
public sealed class EldrichHorrorColorController : Component, ICloneSceneObject
{
    public const string Hash = "EldrichHorror";
    const float FadeIn = 10, MaxShadow = 0.65f;

    public float timeViewed = 9, speedHide = 0.5f, alphaLevel;
    public UnitEnemy unit = null!;

    public string getTemplateHash => Hash;

    protected override void Wake() => unit = Get<UnitEnemy>()!;
    protected override void FirstFrame() => ZoneManager.instance!.objectsStatus.GetStatus(this, false);
    protected override void Destroyed() => ZoneManager.instance?.objectsStatus.RemoveCloneObject(this);
    protected override void SwitchedOn() => StopRoutines();

    public void Activate()
    {
        StopRoutines();
        if (IsRunning) StartRoutine(Show());
    }

    public void Deactivate() { }

    protected override void LateFrame()
    {
        if (unit.isDead) alphaLevel = 1;
        unit.spriteRenderer.Colour = unit.spriteRenderer.Colour with { A = alphaLevel };
        unit.shadow!.Colour = unit.shadow.Colour with { A = Math.Min(alphaLevel, MaxShadow) };
    }

    IEnumerator<Wait> Show()
    {
        for (; alphaLevel < 1; alphaLevel = Math.Min(1, alphaLevel + speedHide * FadeIn * Time.Delta)) yield return Wait.Frame;
        yield return Wait.Seconds(timeViewed);
        for (; alphaLevel > 0; alphaLevel = Math.Max(0, alphaLevel - speedHide * Time.Delta)) yield return Wait.Frame;
    }
}

/// <summary>A tap on the wall. Turned, it burns for as long as the gas lasts, and shows who is there.</summary>
public sealed class GasTap : Component, IInteractiveItem
{
    const float BurnTime = 9;

    public static readonly Template Template = Tap("GasTap", isLit: false), Lit = Tap("GasTapLit", isLit: true);

    static Template Tap(string name, bool isLit) => new("Props/" + name, it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/catacombs").Sprites["wall_lamp"], SortingLayer = Sorting.Walls, Order = 5 });
        it.Add<SpriteOutline>();
        it.Add(new BoxCollider { Size = new(1.2f, 2.4f), Offset = new(0, -1), IsTrigger = true });
        var flame = it.AddChild("Flame", at: new(0, 0.2f));
        flame.Add(new Lamp { Colour = new(0.9f, 1.3f, 1.1f), Radius = 11, Height = 1.6f, Flicker = 0.1f });
        flame.Active = false;
        it.AddChild("Pilot", at: new(0, 0.1f)).Add(new Lamp { Colour = new(0.3f, 0.5f, 1), Radius = 1.6f, Height = 0.6f, Flicker = 0.2f });
        it.Add(new GasTap { flame = flame, isLit = isLit });
    });

    /// <summary>It burns when the hero comes in for the first time, so that he learns what taps are for.</summary>
    public bool isLit;

    SceneObject flame = null!;

    public Vector2 position => Position;
    public bool isActivate => flame.Active;
    public void ShowOutline(bool isShow) => Get<SpriteOutline>()!.SetActive(isShow);

    protected override void SwitchedOn() => flame.Active = false;

    protected override void FirstFrame()
    {
        if (isLit) StartRoutine(Begin());

        IEnumerator<Wait> Begin()
        {
            yield return Wait.Seconds(0.5f);
            Use(PlayerManager.instancePlayer!);
        }
    }

    public void Use(UnitPlayer player)
    {
        SoundManager.Instance?.GetAudioSource()?.SetClip(AudioClip.LoadTakes("effects/fire_bolt")).SetType(AudioType.SFX).SetPosition(Position).Play();
        ZoneManager.instance!.objectsStatus.SetStatus(EldrichHorrorColorController.Hash, true);
        StartRoutine(Burn());

        IEnumerator<Wait> Burn()
        {
            flame.Active = true;
            yield return Wait.Seconds(BurnTime);
            flame.Active = false;
        }
    }
}
