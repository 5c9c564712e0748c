using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>An invisible place that the hero can use to say a line. It is at the thing that the line is about, and that thing gets the outline.</summary>
public sealed class LineSpot : Component
{
    public const float Reach = 0.7f;

    const string Wood = "touch_wood";

    /// <summary>Makes a spot for each line, with the sound of a hand on wood.</summary>
    public static IEnumerable<Template> Each(string folder, params (string Name, int Text)[] lines) => Each(folder, Wood, lines);

    /// <param name="sound">the sound when it is used: "touch_cloth", "touch_metal", "touch_glass", "page_turn" …</param>
    public static IEnumerable<Template> Each(string folder, string sound, params (string Name, int Text)[] lines) =>
        from line in lines select Spot($"{folder}/{line.Name}", sound, () => Line(line.Text));

    /// <summary>Makes spots with a line for each hero. Heroes without one say nothing.</summary>
    public static IEnumerable<Template> Each(string folder, params (string Name, (HeroType Hero, int Text)[] Lines)[] lines) =>
        from line in lines select Spot($"{folder}/{line.Name}", Wood, () => Line(line.Lines));

    /// <summary>Makes spots whose lines are said as soon as the hero is near.</summary>
    public static IEnumerable<Template> EachNear(string folder, params (string Name, int Text)[] lines) =>
        from line in lines select new Template($"{folder}/{line.Name}", it => it.MetOnce(2, Line(line.Text)));

    static Template Spot(string path, string sound, Func<GamePlayEvent> says) => new(path, it =>
    {
        it.BeSpot();
        it.UsedOnce(Sound("effects/" + sound), says());
        it.Add<GoesWithFurniture>();
    });

    SpriteRenderer? about;

    protected override void FirstFrame()
    {
        about = FindNearest();
        Get<SpriteOutline>()!.source = about;
    }

    /// <summary>Removes the spot when the thing that its line is about is broken.</summary>
    protected override void Frame()
    {
        if (about?.Object is { Active: false } it && it.Get<RoomProperty>() != null) Object.Active = false;
    }

    /// <summary>Finds the nearest thing. What stands or hangs there comes before what lies on the floor.</summary>
    SpriteRenderer? FindNearest()
    {
        const float ExtraForLying = 0.3f;
        SpriteRenderer? nearest = null;
        float distance = 1.5f; // a line is about nothing further away
        foreach (var thing in Object.Parent?.Children ?? [])
        {
            var picture = thing.Get<SpriteRenderer>() ?? thing.GetBelow<RoomProperty>()?.Get<SpriteRenderer>();
            if (thing == Object || picture == null) continue;
            float near = Math.Min(Vector2.Distance(picture.Bounds.Centre, Position), Vector2.Distance(thing.Position, Position));
            if (picture.SortingLayer == Sorting.Floor) near += ExtraForLying;
            if (near >= distance) continue;
            nearest = picture;
            distance = near;
        }
        return nearest;
    }
}
