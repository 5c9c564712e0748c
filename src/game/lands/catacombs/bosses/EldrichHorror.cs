namespace LanternsBelow;

/// <summary>The Creditor, a boss who is invisible, and hardly hurt by a hit, unless a gas tap is lit.</summary>
public sealed class EldrichHorror : SpittingBoss
{
    const float LeastVisible = 0.2f; // opacity from which on hits do their whole damage
    const int HitsUntilHint = 8; // weak hits until a text explains them to the player

    static readonly Colour Light = new(1.1f, 0.3f, 0.35f);

    public static readonly Template Template = new("Enemies/TheCreditor", it =>
    {
        it.AddBoss(new EldrichHorror
        {
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Alien,
            enemyBaseStats = new(health: 930, movementSpeed: 2.5f, sight: 26),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 5.2f)], atkSpeed = 0.9f, atkRange = 1.6f },
            rangedParameters = Spit.OfBoss(DamageType.Acid, damage: 4.2f, speed: 0.8f),
            hitAnimationChance = 5,
        }, new() { name = Texts.Creditor }, size: 1.6f);
        it.AddPhasesAtHealth(Light, 2 / 3f, 1 / 3f).speedPerPhase = 0.3f;
        // a faint light shows where he stands
        it.AddChild("Breath", at: new(0, 0.5f)).Add(new Lamp { Colour = Light, Radius = 2, Height = 0.5f, Flicker = 0.4f });
        it.Add<EldrichHorrorColorController>();
    });

    public float roarChance = 15; // percent

    int hitsWhileInvisible;

    protected override UnitState MakeRage() =>
        new AvatarRageRoar(this, RoarRing.Template, AudioClip.LoadTakes("effects/shoggoth_roar"), roarChance, needShake: true);

    protected override void InitStates()
    {
        base.InitStates();
        Get<BossPhases>()!.OnPhase += _ => rangedParameters.atkSpeed += 0.15f;
    }

    /// <summary>Limits each hit to one point of damage while he is invisible.</summary>
    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (spriteRenderer.Colour.A < LeastVisible)
        {
            damage = damage.With(damage.method, Math.Min(1, damage.value));
            hitsWhileInvisible++;
            if (hitsWhileInvisible == HitsUntilHint) Tale.Line(Texts.NothingCountsInTheDark).Run(this);
        }
        base.SetDamage(damage, hitPoint);
    }
}

/// <summary>Shows the Creditor for some seconds whenever a gas tap is lit, and for good when he is dead.</summary>
public sealed class EldrichHorrorColorController : Component, ICloneSceneObject
{
    public const string Hash = "EldrichHorror";
    const float FadeIn = 10; // times as fast as he fades out
    const float MaxShadow = 0.65f; // opacity

    public float timeViewed = 9; // seconds for which he is quite visible
    public float speedHide = 0.5f; // the opacity that he loses in a second
    public float alphaLevel; // his opacity now
    public UnitEnemy unit = null!;

    public string getTemplateHash => Hash;

    protected override void Wake() => unit = Get<UnitEnemy>()!;
    protected override void FirstFrame() => ZoneManager.instance!.objectsStatus.Join(this, isActive: false);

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
        while (alphaLevel < 1)
        {
            yield return Wait.Frame;
            alphaLevel = Math.Min(1, alphaLevel + speedHide * FadeIn * Time.Delta);
        }
        yield return Wait.Seconds(timeViewed);
        while (alphaLevel > 0)
        {
            yield return Wait.Frame;
            alphaLevel = Math.Max(0, alphaLevel - speedHide * Time.Delta);
        }
    }
}
