using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What the rooms of R'lyeh can do to people, and for them: see-saws, a corner that is also elsewhere, and a duck.</summary>
public static class RlyehFights
{
    public static readonly Template
        SeeSaw = new("Rlyeh/SeeSaw", it =>
        {
            RlyehProps.SeeSaw.Extend(it);
            SeeSaw slab = new();
            slab.remark = it.FirstTime("FirstFlight", Line((HeroType.Professor, 17041), (HeroType.Ghoul, 17042)));
            it.Add(slab);
        }),

        /// <summary>It stands twice in its room, and is the same.</summary>
        SameCorner = new("Rlyeh/SameCorner", it =>
        {
            Props.Flat("rlyeh", "same_corner").Extend(it);
            it.Add(new CircleCollider { Radius = 0.45f, IsTrigger = true });
            it.AddChild("Light").Add(new Lamp { Colour = new(0.35f, 1.2f, 0.95f), Radius = 2.6f, Height = 0.5f, HasShadows = false });
            SameCorner corner = new();
            corner.remark = it.FirstTime("SameCornerKnown", Line((HeroType.Professor, 17061), (HeroType.Ghoul, 17062)));
            it.Add(corner);
        }),

        /// <summary>He has come to dive, and only spits from afar.</summary>
        Bather = new("Enemies/Bather", it =>
        {
            StarSpawn.Template.Extend(it);
            it.Dress("bather");
            var bather = it.Get<StarSpawn>()!;
            (bather.jumpChance, bather.meleeChance, bather.rangedParameters.minShootRange) = (90, 50, 4.5f);
        }),

        /// <summary>Wet tiles, and a long way down.</summary>
        DeepEnd = new("Rlyeh/DeepEnd", it =>
        {
            RlyehProps.DeepEnd.Extend(it);
            it.Add<SlipperyBath>();
        }),

        Duck = new("Rlyeh/ClockworkDuck", it =>
        {
            it.BeUsable(RlyehProps.ClockworkDuck, isOnMap: false);
            it.Get<SpriteOrder>()!.isStatic = false;
            it.Add(new Glides { pace = 1.2f });
            ClockworkDuck duck = new();
            duck.remark = it.FirstTime("FirstDuck", Line((HeroType.Professor, 17301), (HeroType.Ghoul, 17302)));
            it.Add(duck);
        });
}

/// <summary>A slab on a stone. Whoever steps onto one end sends off whoever stands on the other. Everybody here knows the trick.</summary>
public sealed class SeeSaw : Component
{
    const float Arm = 1.35f, Rest = 1.2f, Flight = 0.55f, Far = 4, Height = 1.7f;

    static readonly Vector2 half = new(0.75f, 0.6f);
    static readonly EffectContainer[] landing = [EffectWords.Read("Physical 4"), EffectWords.Read("Stun 60~1")];

    public GamePlayEvent remark = null!;

    /// <summary>On which end somebody stands: -1 is the left one, 0 neither.</summary>
    readonly Dictionary<Unit, int> ends = [];
    double readyTime;

    protected override void PhysicsStep()
    {
        if (ZoneManager.instance?.actualRoom is not { isLiveMonsters: true } room) return;
        if (PlayerManager.instancePlayer is { isDead: false } hero) Weigh(hero);
        for (int i = room.enemyList.Count - 1; i >= 0; i--)
            if (room.enemyList[i] is { isDead: false } enemy && enemy.monsterType != EnemyType.Flying) Weigh(enemy);
    }

    /// <summary>It is the step that counts, not who stands there.</summary>
    void Weigh(Unit unit)
    {
        var off = unit.Position - Position;
        int end = MathF.Abs(off.Y) > half.Y || MathF.Abs(MathF.Abs(off.X) - Arm) > half.X ? 0 : MathF.Sign(off.X);
        bool isStep = end != ends.GetValueOrDefault(unit) && end != 0;
        ends[unit] = end;
        if (isStep && Time.Now >= readyTime && ends.ContainsValue(-end)) Tip(end);
    }

    void Tip(int end)
    {
        Unit[] lifted = [.. ends.Where(it => it.Value == -end && it.Key.Exists() && !it.Key.isDead).Select(it => it.Key)];
        if (lifted.Length == 0) return;
        readyTime = Time.Now + Rest;
        Get<SpriteRenderer>()!.FlipX = !Get<SpriteRenderer>()!.FlipX;
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/stone_fall"), Position);
        Blast.Show(Hazards.Dust, Position + new Vector2(end * Arm, 0));
        CameraManager.Instance?.Shake(1, 0.2f);
        Vector2 way = new(-end, 0);
        foreach (var it in lifted) StartRoutine(Fly(it, way));
        if (Array.Exists(lifted, it => it is UnitEnemy)) Later(0.8f, remark).Run(this);
    }

    /// <summary>In a bow, as far as there is floor; then he lies there.</summary>
    IEnumerator<Wait> Fly(Unit unit, Vector2 way)
    {
        var room = Object.GetAbove<Room>()!;
        var from = unit.Position;
        float far = Far;
        while (far > 0.5f && !room.IsPointWithinRoom(from + way * (far + 0.5f))) far -= 0.5f;
        var picture = unit.Get<SpriteRenderer>();
        for (float t = 0; t < 1 && !unit.isDead; t += Time.Delta / Flight)
        {
            unit.Position = from + new Vector2(way.X * far * t, Height * 4 * t * (1 - t));
            picture?.FlipY = t is > 0.3f and < 0.7f;
            yield return Wait.Frame;
        }
        Land(unit, from + way * far);
    }

    void Land(Unit unit, Vector2 place)
    {
        if (!unit.Exists()) return;
        unit.Get<SpriteRenderer>()?.FlipY = false;
        unit.Position = place;
        Blast.Show(Hazards.Dust, place);
        if (!unit.isDead) Feet.Harm(unit, landing, place);
    }

    protected override void SwitchedOff() => ends.Clear();
}

/// <summary>Stay in it for a moment, and be there as well. For ten seconds nobody has seen anybody. Who only passes stays where he is.</summary>
public sealed class SameCorner : Component
{
    const float Unseen = 10, Left = 1.1f, Moment = 0.55f;

    public GamePlayEvent remark = null!;
    public bool isEntered;

    float stayed;

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (isEntered || other.IsTrigger || other.Object.Get<UnitPlayer>() is not { isDead: false } hero || (stayed += Time.Delta) < Moment) return;
        if (Object.GetAbove<Room>()!.Object.AllBelow<SameCorner>().Find(it => it != this) is not { } there) return;
        (isEntered, there.isEntered) = (true, true);
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/teleport"), Position);
        hero.Position = there.Position;
        hero.Hide("corner", Unseen, isAnew: true);
        CameraManager.Instance?.Shake(0.5f, 0.2f);
        Later(0.8f, remark).Run(this);
    }

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is { } hero && Vector2.Distance(hero.Position, Position) > Left) (isEntered, stayed) = (false, 0);
    }
}

/// <summary>Wound up, it waddles off. He dreams whatever moves, and so do they: nobody has eyes for anything else meanwhile.</summary>
public sealed class ClockworkDuck : Component, IInteractiveItem
{
    const float Runs = 5, Way = 6, Call = 0.8f;

    public GamePlayEvent remark = null!;

    /// <summary>Somebody is after it.</summary>
    public bool isRunning => Time.Now < until;

    double until = double.NegativeInfinity, nextCall;

    public bool isActivate { get; private set; }

    public void Use(UnitPlayer player) => Run(Position - player.Position);

    public void Run(Vector2 way)
    {
        if (isActivate) return;
        isActivate = true;
        this.Outline(false);
        until = Time.Now + Runs;
        Get<Glides>()!.GoTo(Position + way.Normalized() * Way);
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/duck"), Position);
        Later(1.2f, remark).Run(this);
    }

    protected override void Frame()
    {
        if (!isRunning) return;
        PlayerManager.instancePlayer?.Hide("duck", 0.2f);
        if (Time.Now < nextCall) return;
        nextCall = Time.Now + Call;
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/duck"), Position, 0.6f);
        Object.GetAbove<Room>()!.Heed(_ => true, Call, Position, apart: new(0.35f, 0.1f));
    }
}

/// <summary>Whoever leaps into it slides about for a while, from side to side.</summary>
public sealed class SlipperyBath : Component
{
    const float Slides = 4, Pace = 4.5f, Landed = 0.3f;

    sealed record Swimmer(UnitEnemy who, double until)
    {
        public Vector2 way;
    }

    static readonly Vector2 half = new(2.9f, 2.1f);

    readonly List<Swimmer> swimmers = [];

    protected override void PhysicsStep()
    {
        if (ZoneManager.instance?.actualRoom is not { isLiveMonsters: true } room) return;
        foreach (var enemy in room.enemyList)
            if (enemy.currentState is CommonJumpingMeleeAttack && enemy.agent!.RemainingDistance < Landed && IsIn(enemy.Position)) Slip(enemy);
        swimmers.RemoveAll(it => !it.who.Exists() || it.who.isDead || Time.Now >= it.until);
        foreach (var it in swimmers) Slide(it);
    }

    void Slip(UnitEnemy enemy)
    {
        swimmers.Add(new(enemy, Time.Now + Slides) { way = new(enemy.spriteRenderer.FlipX ? -1 : 1, 0.45f) });
        enemy.Baffle(Slides);
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/splash"), enemy.Position);
    }

    void Slide(Swimmer it)
    {
        var off = it.who.Position - Position;
        if (MathF.Abs(off.X) > half.X) it.way.X = off.X > 0 ? -1 : 1;
        if (MathF.Abs(off.Y) > half.Y) it.way.Y = off.Y > 0 ? -0.45f : 0.45f;
        it.who.body?.Velocity = it.way * Pace * (float)Math.Clamp((it.until - Time.Now) / Slides + 0.2, 0, 1);
    }

    bool IsIn(Vector2 place) => MathF.Abs(place.X - Position.X) < half.X && MathF.Abs(place.Y - Position.Y) < half.Y;

    protected override void SwitchedOff() => swimmers.Clear();
}
