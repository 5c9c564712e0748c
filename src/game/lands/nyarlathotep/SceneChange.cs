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

    /// <summary>The light of each act.</summary>
    static readonly Colour[] gels = [new(0.74f, 0.62f, 0.42f), new(0.32f, 0.58f, 0.44f), new(0.66f, 0.40f, 0.46f)];

    public static readonly Template Template = new("Nyarlathotep/SceneChange", it => it.Add<SceneChange>());

    /// <summary>A piece of scenery.</summary>
    /// <param name="board">its collider</param>
    /// <param name="line">shows on the floor where it will come down</param>
    sealed record Flat(int act, SceneObject set, SceneObject board, Vector2 place, SpriteRenderer line)
    {
        public bool isUp;
    }

    Flat[] flats = [];
    SceneObject? bell;
    float time;
    int act;
    bool isRung, isSaid;
    Room room => Object.GetAbove<Room>()!;

    protected override void FirstFrame()
    {
        bell = room.roomPropsContainer.Find("CallBell");
        flats = [.. from it in room.roomPropsContainer.Children
                    where acts.Contains(it.Name)
                    select new Flat(Array.IndexOf(acts, it.Name), it, it.Find("Board")!, it.LocalPosition, Mark(it))];
        foreach (var it in flats)
        {
            it.set.Get<SpriteOrder>()!.referenceSceneObject = it.line.Object; // sorted by its line, also while the set hangs in the air
            Set(it, isUp: it.act != act);
        }
    }

    /// <summary>Marks on the floor where the set will come down again.</summary>
    SpriteRenderer Mark(SceneObject set) => Object.AddChild("Mark", set.Position - Position + new Vector2(-2.4f, 0.02f)).Add(new SpriteRenderer
    {
        Sprite = Sheet.Load("world/effects").Sprites["shade"], Tiled = new(4.8f, 0.14f), Colour = new(1.3f, 1.1f, 0.6f, 0.5f),
        SortingLayer = Sorting.Floor, Order = 40,
    });

    protected override void Frame()
    {
        if (Time.Scale == 0 || !room.isLiveMonsters) return;
        time += Time.Delta;
        Lamp.Ambient = Colour.Mix(Lamp.Ambient, gels[act], Math.Min(1, 4 * Time.Delta));
        if (!isRung && time > ActTime - BellTime)
        {
            isRung = true;
            SoundManager.PlayAt("effects/call_bell", bell?.Position ?? Position);
            if (!isSaid) Line(Texts.BellWhateverStoodHere).Run(this);
            isSaid = true;
        }
        int nextAct = (act + 1) % acts.Length;
        foreach (var it in flats) it.line.Flash = isRung && it.act == nextAct ? 0.5f + 0.5f * MathF.Sin(time * 12) : 0;
        if (time < ActTime) return;
        time = 0;
        isRung = false;
        act = nextAct;
        SoundManager.PlayAt("effects/curtain", Position);
        foreach (var it in flats)
        {
            bool shouldBeUp = it.act != act;
            if (it.isUp != shouldBeUp) StartRoutine(Fly(it));
        }
    }

    IEnumerator<Wait> Fly(Flat it)
    {
        bool isRising = !it.isUp;
        if (isRising) it.board.Active = false; // no cover while it goes up
        it.set.Active = true;
        yield return Wait.During(FlyTime, t => it.set.LocalPosition = it.place + new Vector2(0, Height * (isRising ? t * t : (1 - t) * (1 - t))));
        Set(it, isRising);
        ZoneManager.instance!.AdjustNavMaps();
    }

    static void Set(Flat it, bool isUp)
    {
        it.isUp = isUp;
        it.board.Active = it.set.Active = !isUp;
        it.set.LocalPosition = it.place;
    }

    protected override void SwitchedOff()
    {
        foreach (var it in flats) Set(it, it.act != act);
    }
}
