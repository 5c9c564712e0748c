namespace LanternsBelow;

/// <summary>Makes furniture breakable, and fills it with items. <see cref="RoomProperty"/> does the rest.</summary>
static class Breakables
{
    const int ChanceOfFind = 12; // percent

    /// <param name="of">what it is made of: wood, glass, stone, metal or cloth</param>
    public static Template Breakable(this Template whole, int health, string of = "wood") => whole.With(it =>
    {
        var body = it.Get<BoxCollider>()!;
        var picture = it.Get<SpriteRenderer>()!;
        float height = Math.Min(1, picture.Sprite!.Bounds.Max.Y);
        it.AddHitBox(new(body.Offset.X, height / 2), new(body.Size.X, height), it.Layer);
        bool isHard = of is "stone" or "metal";
        it.Add(new RoomProperty
        {
            itemStats = new(health), canBurn = !isHard, remnants = Sheet.Load("world/shots").Sprites["debris_" + of],
            vfxBlink = it.Add(new VFXUnitBlink { renderer = picture }),
            impactSound = AudioClip.LoadTakes("effects/hit_" + of), breakSound = AudioClip.LoadTakes("effects/break_" + of),
        });
    });

    /// <summary>Makes furniture in which one of these things is found now and then.</summary>
    public static Template Holding(this Template whole, params string[] items) => whole.With(it =>
    {
        PickableItemGroup stored = new()
        {
            probability = ChanceOfFind, items = [.. items.Select(name => new PickableItemListPosition { item = Tale.Item(name) })],
        };
        stored.AdjustGroup();
        it.Get<RoomProperty>()!.itemGroups = [stored];
        it.Add<StaysBroken>();
    });
}

/// <summary>Keeps a thing broken when the zone is resumed, so that its contents are found only once.</summary>
public sealed class StaysBroken : Component, ISavedThing
{
    public string[] savedState
    {
        get => Object.Active ? [] : ["broken"];
        set
        {
            if (value is ["broken"]) Object.Active = false;
        }
    }
}
