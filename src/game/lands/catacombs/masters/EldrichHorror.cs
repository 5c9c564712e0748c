using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>The Creditor, a master who is invisible, and hardly hurt by a hit, unless a gas tap is lit.</summary>
public sealed class EldrichHorror : SpittingMaster
{
    const float LeastVisible = 0.2f;

    /// <summary>After so many hits on the invisible master a text tells the player what is wrong.</summary>
    const int Patience = 8;

    public static readonly Template Template = new("Enemies/TheCreditor", it =>
    {
        it.AddMaster(new EldrichHorror
        {
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Alien,
            enemyBaseStats = new(health: 870, movementSpeed: 2.5f, sight: 26),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 6.5f)], atkSpeed = 0.9f, atkRange = 1.6f },
            rangedParameters = Spit.OfMaster(DamageType.Acid, damage: 4.6f, speed: 0.8f),
            hitAnimationChance = 5,
        }, new() { name = Texts.Creditor }, size: 1.6f);
        it.AddPhases(new(1.1f, 0.3f, 0.35f), 2 / 3f, 1 / 3f);
        // a faint light shows where he stands
        it.AddChild("Breath", at: new(0, 0.5f)).Add(new Lamp { Colour = new(1.1f, 0.3f, 0.35f), Radius = 2, Height = 0.5f, Flicker = 0.4f });
        it.Add<EldrichHorrorColorController>();
    });

    public float roarChance = 15;
    int inVain;

    protected override UnitState MakeRage() =>
        new AvatarRageRoar(this, RoarRing.Template, AudioClip.LoadTakes("effects/shoggoth_roar"), roarChance, needShake: true);

    /// <summary>Makes him faster with each phase.</summary>
    protected override void InitStates()
    {
        base.InitStates();
        Get<MasterPhases>()!.OnPhase += _ =>
        {
            unitStatsManager.AddStatValue(UnitStat.MovementSpeed, 0.3f);
            rangedParameters.atkSpeed += 0.15f;
        };
    }

    /// <summary>Limits each hit to one point of damage while he is invisible.</summary>
    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        bool isSeen = spriteRenderer.Colour.A >= LeastVisible;
        if (!isSeen && ++inVain == Patience) Tale.Line(Texts.NothingCountsInTheDark).Run(this);
        base.SetDamage(isSeen ? damage : damage.With(damage.method, Math.Min(1, damage.value)), hitPoint);
    }
}

/// <summary>Shows the Creditor for some seconds when a gas tap is lit, and for good when he is dead.</summary>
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
