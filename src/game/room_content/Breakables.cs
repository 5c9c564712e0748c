namespace LanternsBelow;

/// <summary>Makes furniture that can be broken out of furniture.</summary>
static class Breakables
{
    /// <param name="of">what it is made of: wood, glass, stone, metal or cloth</param>
    public static Template Breakable(this Template whole, int health, string of = "wood") => whole.With(it =>
    {
        var body = it.Get<BoxCollider>()!;
        var picture = it.Get<SpriteRenderer>()!;
        float height = Math.Min(1, picture.Sprite!.Bounds.Max.Y);
        var seen = it.AddChild("HitBox", new(body.Offset.X, height / 2)); // shots fly at the height of a chest
        seen.Layer = it.Layer;
        seen.Add(new BoxCollider { Size = new(body.Size.X, height), IsTrigger = true });
        bool isHard = of is "stone" or "metal";
        it.Add(new RoomProperty
        {
            itemStats = new(health), canBurn = !isHard, remnants = Sheet.Load("world/shots").Sprites["debris_" + of], vfxBlink = it.Add(new VFXUnitBlink { renderer = picture }),
            impactSound = AudioClip.LoadTakes("effects/hit_" + of), breakSound = AudioClip.LoadTakes("effects/break_" + of),
        });
    });
}
