using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Five doors in a corridor, marked with one dot to five. If the hero passes them in this order, he is rewarded. During a fight, each door that he comes to too
/// early opens behind him and lets an enemy out.
/// </summary>
public sealed class DoorsInOrder : Component, IBlockerDoor
{
    const float ReadDistance = 2.5f; // tiles within which the hero has come to a door
    const float PastDistance = 3.4f; // tiles from which on it opens behind him
    const float PauseTime = 3, OpeningTime = 0.9f;

    static readonly string[] Order = ["FiveDoorOne", "FiveDoorTwo", "FiveDoorThree", "FiveDoorFour", "FiveDoorFive"];

    enum Fight { Before, On, Over }

    readonly List<SceneObject> lights = []; // one on each door that was passed in order
    readonly List<SceneObject> tooEarly = []; // the doors that the hero came to too early during the fight: they open in this order
    int opened; // how many of them have opened

    Room room => field ??= Object.GetAbove<Room>()!;
    SceneObject[] doors = [];
    double nextAt;
    GamePlayEvent counted = null!;
    SceneObject? lastRead;
    Fight fight;
    bool isOpening, isCounted;

    public static readonly Template Template = new("IceCity/DoorsInOrder", it =>
    {
        DoorsInOrder doors = new();
        doors.counted = All(it.MarkDone(restore: () => doors.isCounted = true, "CountedToFive"), Sound("effects/fifth"), it.AddGift(new(0, -0.2f)),
            Later(1, Line(IceCityLines.ByHero(Texts.FiveItOpenedAndThankedMe, Texts.FiveNobodyHadCountedThem))));
        it.Add(doors);
    });

    /// <summary>Whether an enemy is still behind a door that the hero has come near.</summary>
    public bool isBlocked => isOpening || tooEarly.Count > opened;

    protected override void FirstFrame() => doors = [.. room.roomPropsContainer.Children.Where(it => Order.Contains(it.Name))];

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is not { isDead: false } hero) return;
        var near = Array.Find(doors, it => DistanceTo(hero, it) < ReadDistance);
        if (near != null && near != lastRead) Read(near);
        lastRead = near ?? lastRead;
        if (fight == Fight.Before && room.isLiveMonsters) fight = Fight.On;
        else if (fight == Fight.On) OpenDoorBehind(hero);
    }

    /// <summary>Opens the next door that the hero came to too early, as soon as he is away from it.</summary>
    void OpenDoorBehind(UnitPlayer hero)
    {
        if (!room.isLiveMonsters && !isBlocked)
        {
            fight = Fight.Over;
            return;
        }
        if (isOpening || tooEarly.Count == opened || Time.Now < nextAt) return;
        var next = tooEarly[opened];
        if (DistanceTo(hero, next) >= PastDistance) StartRoutine(Open(next));
    }

    static float DistanceTo(UnitPlayer hero, SceneObject door) => Vector2.Distance(hero.Position, Threshold(door));
    static Vector2 Threshold(SceneObject door) => door.Position - new Vector2(0, 0.5f);

    /// <summary>Lights the door if it comes next in the order, and puts all lights out if it comes later. During a fight such a door will open.</summary>
    void Read(SceneObject door)
    {
        int number = Array.IndexOf(Order, door.Name);
        if (isCounted || number < lights.Count) return;
        if (number > lights.Count)
        {
            foreach (var it in lights) it.Destroy();
            lights.Clear();
            if (fight == Fight.On && !tooEarly.Contains(door)) tooEarly.Add(door);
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
        yield return Wait.Seconds(OpeningTime);
        picture.Sprite = Sheet.Load("world/icecity").Sprites["five_door_open"];
        if (opened == 0) Line(IceCityLines.ByHero(Texts.OneDotTwoDots, Texts.WeReadTheDoorsAndTheDoors)).Run(this);
        opened++;
        room.AddRandomEnemy(MonsterSpawnPoint.Melee, Threshold(door) - new Vector2(0, 0.4f));
        nextAt = Time.Now + PauseTime;
        isOpening = false;
        yield return Wait.Seconds(1.5f);
        light.Object.Destroy();
        picture.Sprite = shut;
    }

    protected override void SwitchedOff() => isOpening = false;
}
