namespace LanternsBelow;

/// <summary>Builds the things of scenes: to look at, to use, to open.</summary>
public static class StoryThings
{
    /// <summary>The picture of a thing. Most are on the sheet of stories; "churchyard/lectern" is on that of a land.</summary>
    public static Sprite Picture(string name) =>
        name.Split('/') is [var sheet, var own] ? Sheet.Load("world/" + sheet).Sprites[own] : Sheet.Load("world/story").Sprites[name];

    /// <summary>Adds a thing that stands in a scene. Without a size it is not solid.</summary>
    public static SceneObject AddThing(this SceneObject it, string name, string picture, Vector2 at = default, Vector2 size = default)
    {
        var thing = it.AddChild(name, at);
        thing.BeThing(picture, size);
        return thing;
    }

    /// <summary>Makes an object a thing to be used, with an outline, and a mark on the map until it is used up.</summary>
    public static void BeUsable(this SceneObject it, string picture, Vector2 size)
    {
        it.BeThing(picture, size);
        it.Add<SpriteOutline>();
        it.Add(new RoomItem { isQuestObject = true });
    }

    /// <param name="area">where it can be used, for furniture that is not solid</param>
    public static void BeUsable(this SceneObject it, Template furniture, bool isOnMap = true, Vector2 area = default)
    {
        furniture.Extend(it);
        it.Add<SpriteOutline>();
        (it.Get<RoomItem>() ?? it.Add<RoomItem>()).isQuestObject = isOnMap;
        if (area != default) it.Add(new BoxCollider { Size = area, IsTrigger = true });
    }

    /// <summary>Makes an object that is not solid one that can be used, within a box around it.</summary>
    /// <param name="outlined">the picture that gets the outline, if it is another object's</param>
    public static void BeUsableWithin(this SceneObject it, Vector2 size, Vector2 offset = default, bool isOnMap = true, SpriteRenderer? outlined = null)
    {
        it.Add(new BoxCollider { Size = size, Offset = offset, IsTrigger = true });
        it.Add(new SpriteOutline { source = outlined });
        it.Add(new RoomItem { isQuestObject = isOnMap });
    }

    /// <summary>Makes an object a paper lantern, which restores some of the hero's mind once. There is one in each hero's story.</summary>
    public static void BePaperLantern(this SceneObject it, int text, params GamePlayEvent[] then)
    {
        it.BeUsable("paper_lantern", new(0.4f, 0.3f));
        it.AddFlame(new(0, 0.5f));
        it.UsedOnce([Tale.Sound("effects/heal"), Tale.ChangeStats("Mind+10"), Tale.Line(text), Tale.Save(), .. then]);
    }

    /// <summary>Makes a chest with certain contents, not with random ones.</summary>
    public static Template Gift(string path, Template kind, int money, GamePlayEvent[] opened, params string[] items) => new(path, it =>
    {
        kind.Extend(it);
        var chest = it.Get<Chest>()!;
        chest.additionalSlotsSetting = [];
        chest.moneyAmount = money;
        chest.openedEvents = opened;
        chest.itemSlots = [.. items.Select(id => new ChestItemSlot { probability = 100, itemList = [new() { probability = 100, item = Tale.Item(id) }] })];
    });

    /// <summary>Adds a hidden chest behind a thing. The event that is returned opens it, and its contents fall out.</summary>
    public static GamePlayEvent AddGift(this SceneObject it, Vector2 at, ChestType type = ChestType.RareChest)
    {
        var gift = it.AddChild("Gift", at);
        gift.Add<ItemDropper>();
        gift.Add<SpriteRenderer>();
        var chest = gift.Add(new Chest { type = type });
        gift.Active = false;
        return Tale.Do(() =>
        {
            gift.Active = true;
            if (!chest.isOpenFake) chest.Open(); // in a resumed zone it may be open already
        });
    }

    /// <summary>Turns the camera to the object when the fight in its room is over.</summary>
    public static void ShowAfterFight(this SceneObject it)
    {
        var glance = it.Add<Glance>();
        it.Add(new RoomQuietTrigger { delay = 3, gamePlayEvents = [Tale.Do(glance.Show)] });
    }

    /// <summary>Makes an object a place where the furniture that stands there can be used.</summary>
    public static void BeSpot(this SceneObject it)
    {
        it.Add(new BoxCollider { Size = new(2 * LineSpot.Reach, 3 * LineSpot.Reach), IsTrigger = true }); // high enough for things that hang on a wall
        it.Add<SpriteOutline>();
        it.Add<LineSpot>();
    }

    public static Lamp AddFlame(this SceneObject it, Vector2 at, float radius = 5, bool isLit = true) =>
        it.AddChild("Light", at).Add(new Lamp { Colour = new(1.37f, 0.97f, 0.55f), Radius = radius, Height = at.Y, Flicker = 0.08f, Enabled = isLit });

    public static void BeThing(this SceneObject it, string picture, Vector2 size = default)
    {
        it.Add(new SpriteRenderer { Sprite = Picture(picture), SortingLayer = Sorting.Player });
        it.Add<SpriteOrder>();
        if (size == default) return;
        it.Layer = Layers.Item;
        it.Add(new BoxCollider { Size = size, Offset = new(0, size.Y / 2 - 0.1f) });
        it.Add(new ShadowCaster { Size = size, Offset = new(0, size.Y / 2 - 0.1f) });
    }
}
