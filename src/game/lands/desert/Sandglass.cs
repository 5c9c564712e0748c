using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A great sandglass. When the hero turns it the doors shut for forty seconds, the floor pulls all units to the middle, and enemies rise from the sand. A unit
/// that has a post between itself and the middle is not pulled. The reward is a mason's hammer.
/// </summary>
public sealed class Sandglass : Component
{
    const float RunTime = 40, TurnTime = 1.4f, RippleTime = 3.2f; // seconds
    const float Pull = 2.2f; // tiles a second
    const float Nearest = 1.4f, Farthest = 7.6f; // tiles from the middle: units between them are pulled
    const float ShelterDistance = 1.7f; // tiles from a unit to the post that holds it
    const int RippleCount = 5;

    static readonly Colour sand = new(1, 0.9f, 0.68f);
    static RayHit[] hits = new RayHit[8];

    public static readonly Template Template = new("Desert/Sandglass", it =>
    {
        DesertProps.GreatGlass.Extend(it);
        var glass = it.Add<Sandglass>();
        glass.doors = it.Add(new QuestLockDoor());
        Vector2 left = new(-4.8f, 2), right = new(4.8f, 2), down = new(0, -4), top = new(0, 5.4f);
        glass.rising = it.Add(new Latecomers
        {
            warning = 1.2f,
            coming =
            [
                new(when: 3, DesertBug.Template, left, right), new(11, Skeleton.Template, left + down, right + down),
                new(19, DesertBug.Template, left + down, top, right + down), new(27, Golem.Template, top),
            ],
        });
        glass.rising.OnWarn = one => Array.ForEach(one.places, place => Blast.Show(Blast.Dust, it.Position + place));

        var plate = glass.plate = it.AddChild("TheGlass");
        plate.BeUsableWithin(new(2.8f, 2), offset: new(0, -0.1f), outlined: it.Get<SpriteRenderer>());
        var question = plate.Asks(Talk(Texts.GreatGlass, "", Texts.AllTheSandIsBelow, Answer(Texts.TurnIt, Do(glass.Turn)), Answer(Texts.LaterLetItStand)));
        // when the sand has run out and the hero is still there
        question.events = [.. question.events, Line(Texts.FortySeconds), Drop(findings: 80, items: "Mason's Hammer"),
            Later(3, Line(Texts.MasonsSomebodyWasWalledUp))];
        plate.Add(new MiniQuestHelper { templateName = "TheGlass" });
    });

    readonly Line[] ripples = new Line[RippleCount]; // rings that run over the floor to the middle
    readonly Sprite[] runningPictures = [.. Enumerable.Range(0, 4).Select(i => StoryThings.Picture($"desert/glass_runs_{i}"))];
    SpriteRenderer picture = null!;
    Sprite restingPicture = null!;
    SceneObject plate = null!; // the hero turns the glass by it
    QuestLockDoor doors = null!;
    Latecomers rising = null!;
    Room room => field ??= Object.GetAbove<Room>()!;
    float time; // seconds since the glass was turned

    public bool isRunning { get; private set; }

    protected override void Wake()
    {
        picture = Get<SpriteRenderer>()!;
        restingPicture = picture.Sprite!;
        for (int i = 0; i < RippleCount; i++)
        {
            ripples[i] = Object.AddRing(width: 0.09f, Sorting.Floor);
            ripples[i].Enabled = false;
        }
    }

    /// <summary>Turns it again if the game was saved while it ran.</summary>
    protected override void SwitchedOn()
    {
        if (doors.isLock) Turn();
    }

    public void Turn()
    {
        isRunning = true;
        plate.Active = false;
        time = 0;
        doors.Lock();
        rising.Begin();
        SoundManager.PlayAt("effects/sandglass", Position);
        StartRoutine(Wait.During(TurnTime, t =>
        {
            Object.LocalScale = new(1, MathF.Abs(MathF.Cos(t * MathF.PI)));
            picture.Flash = 0.3f * MathF.Sin(t * MathF.PI);
        }));
        Later(TurnTime + 1, Line(Texts.FloorIsLeavingByTheMiddle)).Run(this);
    }

    protected override void Frame()
    {
        if (!isRunning) return;
        time += Time.Delta;
        if (time >= RunTime)
        {
            Stop();
            plate.Finish().Run();
            doors.Unlock();
            return;
        }
        if (time > TurnTime / 2) picture.Sprite = runningPictures[(int)(time / RunTime * runningPictures.Length)];
        for (int i = 0; i < RippleCount; i++)
        {
            float part = (time / RippleTime + (float)i / RippleCount) % 1; // of its way to the middle
            ripples[i].Enabled = true;
            ripples[i].Object.LocalScale = new Vector2(1, 0.8f) * (Farthest * (1 - part) + 0.6f);
            ripples[i].Colour = sand with { A = 0.75f * MathF.Sin(part * MathF.PI) * Math.Min(1, time) };
        }
    }

    protected override void PhysicsStep()
    {
        if (!isRunning || time < TurnTime) return;
        if (PlayerManager.instancePlayer is { isDead: false } hero && !hero.IsInvulnerable()) PullIn(hero);
        foreach (var it in room.enemyList)
            if (!it.isDead && it is not Golem) PullIn(it); // golems are too heavy
    }

    void PullIn(Unit unit)
    {
        var way = Position - unit.Position;
        bool isWithinReach = way.Length() is >= Nearest and <= Farthest;
        if (!isWithinReach || unit.Get<Body>() is not { IsKinematic: false } body || IsHeldByPost(unit, way)) return;
        body.AddForce(way.Normalized() * Pull * body.Drag * body.Mass);
    }

    static bool IsHeldByPost(Unit unit, Vector2 way)
    {
        int count = Physics.RayCast(unit.Position, way, ShelterDistance, Layers.Item, hits);
        for (int i = 0; i < count; i++)
            if (!hits[i].Collider.IsTrigger) return true;
        return false;
    }

    void Stop()
    {
        isRunning = false;
        plate.Active = true;
        picture.Sprite = restingPicture;
        foreach (var it in ripples) it.Enabled = false;
    }

    /// <summary>Stops it if the hero leaves or dies, so that it can be turned again.</summary>
    protected override void SwitchedOff()
    {
        if (!isRunning) return;
        Stop();
        doors.isLock = false;
        Object.LocalScale = Vector2.One;
    }
}
