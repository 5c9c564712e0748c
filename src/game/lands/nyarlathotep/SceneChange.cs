using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Changes the scenery of a stage every ten seconds of a fight: a street, a wood, a parlour, and again from the beginning, each in its own light. A bell rings
/// before. What goes up no longer gives cover.
/// </summary>
public sealed class SceneChange : Component
{
    const float ActTime = 10, BellTime = 2, FlyTime = 0.45f; // seconds
    const float Height = 7; // tiles

    static readonly string[] acts = ["ActStreet", "ActWood", "ActParlour"];
    static readonly Colour[] lights = [new(0.74f, 0.62f, 0.42f), new(0.32f, 0.58f, 0.44f), new(0.66f, 0.40f, 0.46f)];

    public static readonly Template Template = new("Nyarlathotep/SceneChange", it => it.Add<SceneChange>());

    /// <summary>A piece of scenery: its picture, its collider, where it stands or will come down, and the mark that shows this on the floor.</summary>
    sealed record Flat(int act, SceneObject picture, SceneObject board, Vector2 place, SpriteRenderer mark)
    {
        public bool isUp;
    }

    Flat[] flats = [];
    SceneObject? bell;
    int act;
    float time; // seconds since it began
    bool isRung, isSaid;
    Room room => Object.GetAbove<Room>()!;

    protected override void FirstFrame()
    {
        bell = room.roomPropsContainer.Find("CallBell");
        flats = [.. from it in room.roomPropsContainer.Children
                    where acts.Contains(it.Name)
                    select new Flat(Array.IndexOf(acts, it.Name), it, it.Find("Board")!, it.LocalPosition, AddMark(it))];
        foreach (var it in flats)
        {
            it.picture.Get<SpriteOrder>()!.referenceSceneObject = it.mark.Object; // sorted by its place, also while it hangs in the air
            Put(it, isUp: it.act != act);
        }
    }

    SpriteRenderer AddMark(SceneObject flat) => Object.AddChild("Mark", flat.Position - Position + new Vector2(-2.4f, 0.02f)).Add(new SpriteRenderer
    {
        Sprite = Sheet.Load("world/effects").Sprites["shade"], Tiled = new(4.8f, 0.14f), Colour = new(1.3f, 1.1f, 0.6f, 0.5f),
        SortingLayer = Sorting.Floor, Order = 40,
    });

    protected override void Frame()
    {
        if (Time.Scale == 0 || !room.isLiveMonsters) return;
        time += Time.Delta;
        Lamp.Ambient = Colour.Mix(Lamp.Ambient, lights[act], Math.Min(1, 4 * Time.Delta));
        if (!isRung && time > ActTime - BellTime) Ring();
        int nextAct = (act + 1) % acts.Length;
        foreach (var it in flats) it.mark.Flash = isRung && it.act == nextAct ? 0.5f + 0.5f * MathF.Sin(time * 12) : 0;
        if (time >= ActTime) Begin(nextAct);
    }

    void Ring()
    {
        isRung = true;
        SoundManager.PlayAt("effects/call_bell", bell?.Position ?? Position);
        if (!isSaid) Line(Texts.BellWhateverStoodHere).Run(this);
        isSaid = true;
    }

    void Begin(int nextAct)
    {
        act = nextAct;
        time = 0;
        isRung = false;
        SoundManager.PlayAt("effects/curtain", Position);
        foreach (var it in flats)
        {
            bool shouldBeUp = it.act != act;
            if (it.isUp != shouldBeUp) StartRoutine(Fly(it));
        }
    }

    /// <summary>Moves a flat up, or down if it is up.</summary>
    IEnumerator<Wait> Fly(Flat it)
    {
        bool isRising = !it.isUp;
        if (isRising) it.board.Active = false; // no cover while it goes up
        it.picture.Active = true;
        yield return Wait.During(FlyTime, t => it.picture.LocalPosition = it.place + new Vector2(0, Height * (isRising ? t * t : (1 - t) * (1 - t))));
        Put(it, isRising);
        ZoneManager.instance!.AdjustNavMaps();
    }

    static void Put(Flat it, bool isUp)
    {
        it.isUp = isUp;
        it.board.Active = it.picture.Active = !isUp;
        it.picture.LocalPosition = it.place;
    }

    protected override void SwitchedOff()
    {
        foreach (var it in flats) Put(it, it.act != act);
    }
}
