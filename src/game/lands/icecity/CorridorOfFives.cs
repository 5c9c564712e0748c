using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Five doors that are not doors. Whoever comes near one has read it, and when he is past, it opens: in the order of reading, and never two at once. Along the
/// other wall nobody reads anything.
/// </summary>
public sealed class DoorsInOrder : Component, IBlockerDoor
{
    const float Reads = 2.5f, Past = 3.4f, Pause = 3, Groan = 0.9f;

    readonly List<SceneObject> read = [], opened = [];
    Room room = null!;
    SceneObject[] doors = [];
    double next;
    bool isBegun, isOver, isOpening;

    public static readonly Template Template = new("IceCity/DoorsInOrder", it => it.Add<DoorsInOrder>());

    /// <summary>Somebody is still behind a door that has been read.</summary>
    public bool isBlocked => isBegun && !isOver && (isOpening || read.Count > opened.Count);

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        doors = [.. room.roomPropsContainer.Children.Where(it => it.Name.StartsWith("FiveDoor", StringComparison.Ordinal))];
    }

    protected override void Frame()
    {
        if (isOver || PlayerManager.instancePlayer is not { isDead: false } hero) return;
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
        foreach (var door in doors)
            if (!read.Contains(door) && Far(hero, door) < Reads) read.Add(door);
        if (isOpening || read.Count == opened.Count || Time.Now < next || Far(hero, read[opened.Count]) < Past) return;
        StartRoutine(Open(read[opened.Count]));
    }

    /// <summary>From the threshold.</summary>
    static float Far(UnitPlayer hero, SceneObject door) => Vector2.Distance(hero.Position, Threshold(door));
    static Vector2 Threshold(SceneObject door) => door.Position - new Vector2(0, 0.5f);

    IEnumerator<Wait> Open(SceneObject door)
    {
        isOpening = true;
        var picture = door.Get<SpriteRenderer>()!;
        var shut = picture.Sprite;
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/gate_groan"), door.Position);
        var light = door.AddChild("Light", new(0, -0.4f)).Add(new Lamp { Colour = IceCityProps.starlight, Radius = 4.5f, Flicker = 0.5f });
        yield return Wait.Seconds(Groan);
        picture.Sprite = Sheet.Load("world/icecity").Sprites["five_door_open"];
        if (opened.Count == 0) Line(IceCityLines.ByHero(16021, 16022)).Run(this);
        opened.Add(door);
        room.AddTenant(MonsterSpawnPoint.Melee, Threshold(door) - new Vector2(0, 0.4f));
        (next, isOpening) = (Time.Now + Pause, false);
        yield return Wait.Seconds(1.5f);
        light.Object.Destroy();
        picture.Sprite = shut;
    }

    protected override void SwitchedOff() => isOpening = false;
}
