using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Five doors that are not doors. Whoever comes near one has read it, and when he is past, it opens: in the order of reading, and never two at once. Only who reads them
/// as one counts, from one dot to five, is let by, and given something. Along the other wall nobody reads anything.
/// </summary>
public sealed class DoorsInOrder : Component, IBlockerDoor
{
    const float Reads = 2.5f, Past = 3.4f, Pause = 3, Groan = 0.9f;

    static readonly string[] Order = ["FiveDoorOne", "FiveDoorTwo", "FiveDoorThree", "FiveDoorFour", "FiveDoorFive"];

    readonly List<SceneObject> read = [], opened = [], lights = [];
    Room room = null!;
    SceneObject[] doors = [];
    double next;
    GamePlayEvent counted = null!;
    SceneObject? last;
    bool isBegun, isOver, isOpening, isCounted;

    public static readonly Template Template = new("IceCity/DoorsInOrder", it =>
    {
        DoorsInOrder doors = new();
        doors.counted = All(it.Once(() => doors.isCounted = true, "CountedToFive"), Sound("effects/fifth"), it.AddGift(new(0, -0.2f)),
            Later(1, Line(IceCityLines.ByHero(Texts.FiveItOpenedAndThankedMe, Texts.FiveNobodyHadCountedThem))));
        it.Add(doors);
    });

    /// <summary>Somebody is still behind a door that has been read.</summary>
    public bool isBlocked => isBegun && !isOver && (isOpening || read.Count > opened.Count);

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        doors = [.. room.roomPropsContainer.Children.Where(it => it.Name.StartsWith("FiveDoor", StringComparison.Ordinal))];
    }

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is not { isDead: false } hero) return;
        var near = Array.Find(doors, it => Far(hero, it) < Reads);
        if (near != null && near != last) Read(near);
        last = near ?? last;
        if (isOver) return;
        if (!isBegun)
        {
            isBegun = room.isLiveMonsters;
            return;
        }
        if (!room.isLiveMonsters && !isBlocked)
        {
            isOver = true;
            return;
        }
        if (isOpening || read.Count == opened.Count || Time.Now < next || Far(hero, read[opened.Count]) < Past) return;
        StartRoutine(Open(read[opened.Count]));
    }

    /// <summary>From the threshold.</summary>
    static float Far(UnitPlayer hero, SceneObject door) => Vector2.Distance(hero.Position, Threshold(door));
    static Vector2 Threshold(SceneObject door) => door.Position - new Vector2(0, 0.5f);

    /// <summary>A light stays at each that came in its order. A wrong one puts them out.</summary>
    void Read(SceneObject door)
    {
        int number = Array.IndexOf(Order, door.Name);
        if (isCounted || number < lights.Count) return;
        if (number > lights.Count)
        {
            foreach (var it in lights) it.Destroy();
            lights.Clear();
            if (isBegun && !isOver && !read.Contains(door)) read.Add(door);
            return;
        }
        var light = door.AddChild("Counted", new(0, -0.3f));
        light.Add(new Lamp { Colour = new(1.5f, 1.15f, 0.6f), Radius = 3.6f, HasShadows = false });
        lights.Add(light);
        SoundManager.PlayAt("effects/frost_petal", door.Position);
        if (lights.Count == 2) Line(IceCityLines.ByHero(Texts.OneThenTwo, Texts.OneDotThenTwo)).Run(this);
        if (lights.Count < Order.Length) return;
        isCounted = true;
        door.Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/icecity").Sprites["five_door_open"];
        counted.Run(this);
    }

    IEnumerator<Wait> Open(SceneObject door)
    {
        isOpening = true;
        var picture = door.Get<SpriteRenderer>()!;
        var shut = picture.Sprite;
        SoundManager.PlayAt("effects/gate_groan", door.Position);
        var light = door.AddChild("Light", new(0, -0.4f)).Add(new Lamp { Colour = IceCityProps.starlight, Radius = 4.5f, Flicker = 0.5f });
        yield return Wait.Seconds(Groan);
        picture.Sprite = Sheet.Load("world/icecity").Sprites["five_door_open"];
        if (opened.Count == 0) Line(IceCityLines.ByHero(Texts.OneDotTwoDots, Texts.WeReadTheDoorsAndTheDoors)).Run(this);
        opened.Add(door);
        room.AddTenant(MonsterSpawnPoint.Melee, Threshold(door) - new Vector2(0, 0.4f));
        (next, isOpening) = (Time.Now + Pause, false);
        yield return Wait.Seconds(1.5f);
        light.Object.Destroy();
        picture.Sprite = shut;
    }

    protected override void SwitchedOff() => isOpening = false;
}
