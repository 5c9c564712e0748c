using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A tile that has fallen out of a picture on the wall. The hero carries it until he puts it back, or leaves the room.</summary>
public sealed class FallenTile : Component, IInteractiveItem
{
    static readonly Vector2 UnderHisArm = new(0.3f, 0.85f);

    SpriteRenderer picture = null!;
    Vector2 place;

    public bool isCarried { get; private set; }
    public bool isPlaced { get; private set; }
    public bool isActivate => isCarried || isPlaced; // true: cannot be used

    public static readonly Template Template = new("IceCity/FallenTile", it =>
    {
        it.Add(new SpriteRenderer { Sprite = StoryThings.Picture("icecity/fallen_tile"), SortingLayer = Sorting.Floor, Order = 60 });
        it.Add<SpriteOutline>();
        it.Add(new CircleCollider { Radius = 0.5f, IsTrigger = true });
        it.Add(new RoomItem { isQuestObject = true });
        it.Add<FallenTile>();
    });

    public void Use(UnitPlayer player)
    {
        isCarried = true;
        this.Outline(false);
        SoundManager.PlayAt("effects/pick_up", Position);
        Line(Texts.LighthouseThatPointsDown).Run(this);
    }

    /// <summary>Takes it away once it is in the wall, also in a resumed zone.</summary>
    public void Place()
    {
        isCarried = false;
        isPlaced = true;
        Object.Active = false;
    }

    protected override void Wake()
    {
        picture = Get<SpriteRenderer>()!;
        place = Object.LocalPosition;
    }

    protected override void LateFrame()
    {
        picture.SortingLayer = isCarried ? Sorting.Effects : Sorting.Floor;
        if (isCarried && PlayerManager.instancePlayer is { } hero) Position = hero.Position + UnderHisArm;
    }

    protected override void SwitchedOff()
    {
        if (isPlaced) return;
        isCarried = false;
        Object.LocalPosition = place;
    }
}

/// <summary>A place on the painted wall where the hero can try the tile while he carries it. It belongs to only one of the three.</summary>
public sealed class PaintedLight : Component, IInteractiveItem
{
    public GamePlayEvent ask = null!;

    /// <summary>The light that shows which picture the tile would cover.</summary>
    public Lamp light = null!;

    FallenTile? tile;

    public bool isActivate => tile is not { isCarried: true }; // true: cannot be used

    public void Use(UnitPlayer player) => ask.Run(this);
    public void ShowOutline(bool isShow) => light.Enabled = isShow && !isActivate;

    protected override void FirstFrame() => tile = Object.GetAbove<Room>()!.Object.GetBelow<FallenTile>(inactiveToo: true);

    /// <summary>Makes a painted lighthouse that the tile would cover, and asks whether to put it there.</summary>
    static Template Lighthouse(string name, Func<SceneObject, AnswerItem> put) =>
        Make(name, 0.9f, it => Talk(Texts.PaintedLighthouse, "", Texts.TileWouldCoverItExactly, put(it), Answer(Texts.LookAgain)));

    /// <summary>Makes a place where the tile can be tried.</summary>
    static Template Make(string name, float width, Func<SceneObject, GamePlayEvent> ask) => new("IceCity/" + name, it =>
    {
        it.Add(new BoxCollider { Size = new(width, 1.6f), IsTrigger = true });
        var light = it.AddChild("Light", new(0, 1.3f))
            .Add(new Lamp { Colour = new(1.5f, 1.2f, 0.7f), Radius = 1.3f, Height = 0.5f, HasShadows = false, Enabled = false });
        it.Add(new PaintedLight { light = light, ask = ask(it) });
    });

    public static readonly Template
        /// <summary>The place where the tile belongs.</summary>
        TheGap = Lighthouse("TheGap", it =>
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
                it.GetAbove<Room>()!.Object.GetBelow<FallenTile>(inactiveToo: true)?.Place();
            }
        }),
        /// <summary>The part of the wall that was never painted, where the tile does not fit either.</summary>
        Unfinished = Make("Unfinished", 2.8f, _ => Line(Texts.TheyHadNotGotThisFar)),
        WrongPlace = Lighthouse("WrongPlace", _ => Answer(Texts.PutItHere, Sound("effects/cough"), ChangeStats("Mind-10"), Line(Texts.WallCoughs)));
}
