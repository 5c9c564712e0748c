using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Five doors in a corridor, marked with one dot to five. The hero reads a door by coming near it. If he reads them in order, he is rewarded. Each door that he
/// reads too early during a fight opens behind him and lets an enemy out.
/// </summary>
public sealed class DoorsInOrder : Component, IBlockerDoor
{
    const float ReadDistance = 2.5f; // tiles
    const float PastDistance = 3.4f; // tiles that the hero has to be away until a door opens behind him
    const float PauseTime = 3; // seconds from one enemy to the next door
    const float OpeningTime = 0.9f; // seconds for which light warns of the enemy

    static readonly string[] order = ["FiveDoorOne", "FiveDoorTwo", "FiveDoorThree", "FiveDoorFour", "FiveDoorFive"];

    enum Fight { Before, On, Over }

    public static readonly Template Template = new("IceCity/DoorsInOrder", it =>
    {
        DoorsInOrder doors = new();
        doors.reward = All(it.MarkDone(restore: () => doors.isSolved = true, "CountedToFive"), Sound("effects/fifth"), it.AddGift(new(0, -0.2f)),
            Later(1, Line(IceCityLines.ByHero(Texts.FiveItOpenedAndThankedMe, Texts.FiveNobodyHadCountedThem))));
        it.Add(doors);
    });

    Room room => field ??= Object.GetAbove<Room>()!;
    SceneObject[] doors = [];
    SceneObject? lastRead;
    readonly List<SceneObject> lights = []; // one on each door that was read in order
    GamePlayEvent reward = null!;
    bool isSolved;
    Fight fight;
    readonly List<SceneObject> tooEarly = []; // the doors that were read too early during the fight: they open in this order
    int opened; // how many of them have opened
    bool isOpening;
    double nextAt; // when the next one may open

    public bool isBlocked => isOpening || tooEarly.Count > opened; // true: an enemy is still to come out

    protected override void FirstFrame() => doors = [.. room.roomPropsContainer.Children.Where(it => order.Contains(it.Name))];

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is not { isDead: false } hero) return;
        var near = Array.Find(doors, it => DistanceTo(hero, it) < ReadDistance);
        if (near != null && near != lastRead) Read(near);
        lastRead = near ?? lastRead;
        if (fight == Fight.Before && room.isLiveMonsters) fight = Fight.On;
        else if (fight == Fight.On && !room.isLiveMonsters && !isBlocked) fight = Fight.Over;
        else if (fight == Fight.On) OpenDoorBehind(hero);
    }

    static float DistanceTo(UnitPlayer hero, SceneObject door) => Vector2.Distance(hero.Position, Threshold(door));
    static Vector2 Threshold(SceneObject door) => door.Position - new Vector2(0, 0.5f);

    void Read(SceneObject door)
    {
        int number = Array.IndexOf(order, door.Name), next = lights.Count;
        if (isSolved || number < next) return;
        if (number == next) Light(door);
        else
        {
            foreach (var it in lights) it.Destroy();
            lights.Clear();
            if (fight == Fight.On && !tooEarly.Contains(door)) tooEarly.Add(door);
        }
    }

    /// <summary>Lights the door that came next. The fifth opens, and the hero is rewarded.</summary>
    void Light(SceneObject door)
    {
        var light = door.AddChild("Counted", new(0, -0.3f));
        light.Add(new Lamp { Colour = new(1.5f, 1.15f, 0.6f), Radius = 3.6f, HasShadows = false });
        lights.Add(light);
        SoundManager.PlayAt("effects/frost_petal", door.Position);
        if (lights.Count == 2) Line(IceCityLines.ByHero(Texts.OneThenTwo, Texts.OneDotThenTwo)).Run(this);
        if (lights.Count < order.Length) return;
        isSolved = true;
        door.Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/icecity").Sprites["five_door_open"];
        reward.Run(this);
    }

    /// <summary>Opens the next door that was read too early, as soon as the hero has gone on from it.</summary>
    void OpenDoorBehind(UnitPlayer hero)
    {
        bool isAnyLeft = opened < tooEarly.Count;
        if (!isAnyLeft || isOpening || Time.Now < nextAt) return;
        var next = tooEarly[opened];
        if (DistanceTo(hero, next) >= PastDistance) StartRoutine(Open(next));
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
