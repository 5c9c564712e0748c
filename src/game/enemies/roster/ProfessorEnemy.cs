namespace LanternsBelow;

/// <summary>An enemy that copies one of the heroes, the Professor. He has a rifle. When he is hurt he raises a shield, and shoots a stronger shot.</summary>
public sealed class ProfessorEnemy : UnitEnemy
{
    public override UnitMessages? barks => Barks.OfDouble(HeroType.Professor);

    public static readonly Template Template = new("Enemies/ProfessorEnemy", it =>
    {
        it.AddEnemy(new ProfessorEnemy
        {
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Cultist, baseDamageResists = [new(DamageType.Electrical, 40)],
            enemyBaseStats = new(health: 20, movementSpeed: 2.8f, sight: 14),
            rangedParameters = new()
            {
                allDamage = [new(DamageType.Physical, 3)], atkSpeed = 0.6f, minShootRange = 1.5f, preferredShootingRange = 5, atkRange = 13, shootingAngle = 20,
                projectileSpeed = 13, dispersionAngle = 1,
                shellTemplate = Shells.Revolver, shootSound = AudioClip.Load("effects/rifle_1"),
            },
            hitAnimationChance = 15, shield = it.AddChild("Shield").Add(new DoubleShield()),
        });
        it.SpeakAs("professor");
    });

    public int rangedChance = 80; // percent, each time that he could do so
    public DoubleShield shield = null!;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CultistRifleChase(this, checkPlayerPosition: true); // only if it can neither shoot nor strike the hero from where it is
        var ranged = new CommonFirearmsShot(this, isPrecise: true, rangedChance);
        var changeShootingPosition = new CultistRifleChase(this, checkPlayerPosition: false);
        var superShot = new DoubleSuperShot(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(ranged, chase, idle);
        chase.AddLinks(chase, ranged, changeShootingPosition, idle);
        ranged.AddLinks(ranged, changeShootingPosition, idle);
        changeShootingPosition.AddLinks(ranged, changeShootingPosition, idle);
        superShot.AddLinks(ranged, changeShootingPosition, idle);
        hit.AddLinks(ranged, changeShootingPosition, idle);
        Begin(idle);
        this.WhenHurt(coolDown: 10, () =>
        {
            shield.Raise();
            if (superShot.isCanTransition) ChangeState(superShot);
        });
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        bool isStopped = damage.type == DamageType.Physical && shield.Take(damage.value);
        if (!isStopped) base.SetDamage(damage, hitPoint);
    }

    protected override void BeforeDeathActions()
    {
        shield.Object.Active = false;
        base.BeforeDeathActions();
    }
}

/// <summary>A strong shot, which hits at once. A thin line shows beforehand where it will go.</summary>
public sealed class DoubleSuperShot : EnemyAct
{
    public const float Damage = 5.4f;
    const float Range = 16; // tiles
    const float AtTheMuzzle = 0.05f; // tiles: what is nearer touches the muzzle
    const float ClipSpeed = 0.6f; // times as fast as usual, so that the player sees the shot coming

    static readonly Layer mask = Layers.Player | Layers.Wall | Layers.Border | Layers.Item;
    static readonly AudioClip[] shotSound = AudioClip.LoadTakes("effects/great_shot");

    readonly RayHit[] hits = new RayHit[8];
    readonly Line aim; // the thin line
    Vector2 direction; // of the shot, from the moment on in which he takes aim

    public DoubleSuperShot(UnitEnemy enemy) : base(enemy, "RangedAttack", endAt: "OnRangedAttackEnd", actAt: "AttackTrigger")
    {
        aim = enemy.Object.AddChild("Aim")
            .Add(new Line { Width = 0.04f, Colour = new(0.5f, 1.6f, 1.5f, 0.7f), SortingLayer = Sorting.Effects, Enabled = false });
        aim.Points.AddRange([default, default]);
    }

    public override bool isCanTransition => HasTarget;

    public override void Start()
    {
        base.Start();
        enemy.agent!.Stop();
        enemy.anim.Speed = ClipSpeed;
        enemy.FlipToAttackDirection();
        direction = (Player!.Position + UnitParts.Chest - enemy.GetShootPosition()).Normalized();
        aim.Points[0] = enemy.GetShootPosition() - enemy.Position;
        aim.Points[1] = FindEnd(out _) - enemy.Position;
        aim.Enabled = true;
    }

    protected override void Act()
    {
        aim.Enabled = false;
        var end = FindEnd(out var met);
        Beam.Show(enemy.GetShootPosition(), end);
        CameraManager.Instance?.Shake(1, time: 0.25f);
        enemy.sfx?.PlaySound(shotSound);
        met?.SetDamage(new(DamageType.Physical, Damage * enemy.strength, DamageMethod.Ranged) { from = enemy }, end);
    }

    /// <summary>Finds where the shot ends, and whom it meets. Things that touch the muzzle do not stop it.</summary>
    Vector2 FindEnd(out Unit? met)
    {
        var from = enemy.GetShootPosition();
        int count = Physics.RayCast(from, direction, Range, mask, hits);
        int stopping = Array.FindIndex(hits, 0, count, it => it.Distance > AtTheMuzzle || it.Object.Layer == Layers.Player);
        bool isStopped = stopping >= 0;
        met = isStopped ? hits[stopping].Object.GetAbove<Unit>() : null;
        return isStopped ? hits[stopping].Point : from + direction * Range;
    }

    public override void Finish()
    {
        base.Finish();
        aim.Enabled = false;
    }
}
