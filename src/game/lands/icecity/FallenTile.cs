using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A tile that has fallen out of a picture on the wall. The hero carries it until he puts it back, or leaves the room.</summary>
public sealed class FallenTile : Component, IInteractiveItem
{
    static readonly Vector2 UnderHisArm = new(0.3f, 0.85f);

    public static readonly Template Template = new("IceCity/FallenTile", it =>
    {
        it.Add(new SpriteRenderer { Sprite = StoryThings.Picture("icecity/fallen_tile"), SortingLayer = Sorting.Floor, Order = 60 });
        it.Add<SpriteOutline>();
        it.Add(new CircleCollider { Radius = 0.5f, IsTrigger = true });
        it.Add(new RoomItem { isQuestObject = true });
        it.Add<FallenTile>();
    });

    SpriteRenderer picture = null!;
    Vector2 placeOnFloor;
    bool isInTheWall;

    public bool isCarried { get; private set; }
    public bool isActivate => isCarried || isInTheWall; // true: cannot be used

    protected override void Wake()
    {
        picture = Get<SpriteRenderer>()!;
        placeOnFloor = Object.LocalPosition;
    }

    public void Use(UnitPlayer player)
    {
        isCarried = true;
        this.Outline(false);
        SoundManager.PlayAt("effects/pick_up", Position);
        Line(Texts.LighthouseThatPointsDown).Run(this);
    }

    protected override void LateFrame()
    {
        picture.SortingLayer = isCarried ? Sorting.Effects : Sorting.Floor;
        if (isCarried && PlayerManager.instancePlayer is { } hero) Position = hero.Position + UnderHisArm;
    }

    /// <summary>Takes it away once it is in the wall, also in a resumed zone.</summary>
    public void PutInTheWall()
    {
        isCarried = false;
        isInTheWall = true;
        Object.Active = false;
    }

    /// <summary>Puts it back on the floor if the hero leaves the room with it.</summary>
    protected override void SwitchedOff()
    {
        if (isInTheWall) return;
        isCarried = false;
        Object.LocalPosition = placeOnFloor;
    }
}

/// <summary>A place on the painted wall where the hero can try the tile while he carries it. It belongs to only one of the three.</summary>
public sealed class TilePlace : Component, IInteractiveItem
{
    public static readonly Template
        TheGap = MakeLighthouse("TheGap", it =>
        {
            var inTheWall = it.AddChild("Tile", new(0, 1.35f));
            inTheWall.Add(new SpriteRenderer { Sprite = StoryThings.Picture("icecity/fallen_tile"), SortingLayer = Sorting.Walls, Order = 9 });
            inTheWall.Active = false;
            var story = it.Add(new MiniQuestHelper { templateName = "FallenTile" });
            var markDone = it.MarkDone(restore: Restore, "TileIsBack");
            return Answer(Texts.PutItHere, markDone, Do(Restore), Sound("effects/stone_fall"), Shake(), ChangeStats("Mind+10"), Line(Texts.Corrected),
                Switch(IceCityDoors.TileIsBack));

            void Restore()
            {
                inTheWall.Active = true;
                story.ActivateMiniQuest();
                it.GetAbove<Room>()!.Object.GetBelow<FallenTile>(inactiveToo: true)?.PutInTheWall();
            }
        }),
        WrongPlace = MakeLighthouse("WrongPlace", _ => Answer(Texts.PutItHere, Sound("effects/cough"), ChangeStats("Mind-10"), Line(Texts.WallCoughs))),

        /// <summary>The part of the wall that was never painted.</summary>
        Unfinished = Make("Unfinished", 2.8f, _ => Line(Texts.TheyHadNotGotThisFar));

    GamePlayEvent ask = null!;
    Lamp light = null!; // shows which picture the tile would cover
    FallenTile? tile;

    public bool isActivate => tile is not { isCarried: true }; // true: cannot be used

    /// <summary>Makes a painted lighthouse that the tile would cover, and asks whether to put it there.</summary>
    static Template MakeLighthouse(string name, Func<SceneObject, AnswerItem> put) =>
        Make(name, 0.9f, it => Talk(Texts.PaintedLighthouse, "", Texts.TileWouldCoverItExactly, put(it), Answer(Texts.LookAgain)));

    static Template Make(string name, float width, Func<SceneObject, GamePlayEvent> ask) => new("IceCity/" + name, it =>
    {
        it.Add(new BoxCollider { Size = new(width, 1.6f), IsTrigger = true });
        var light = it.AddChild("Light", new(0, 1.3f))
            .Add(new Lamp { Colour = new(1.5f, 1.2f, 0.7f), Radius = 1.3f, Height = 0.5f, HasShadows = false, Enabled = false });
        it.Add(new TilePlace { light = light, ask = ask(it) });
    });

    protected override void FirstFrame() => tile = Object.GetAbove<Room>()!.Object.GetBelow<FallenTile>(inactiveToo: true);

    public void Use(UnitPlayer player) => ask.Run(this);
    public void ShowOutline(bool isShow) => light.Enabled = isShow && !isActivate;
}
