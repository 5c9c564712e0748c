using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A place in a room about which the hero has something to say. Nothing is seen of it: it stands where the thing stands that it is about,
/// and that thing gets the outline.
/// </summary>
public sealed class LineSpot : Component
{
    public const float Reach = 0.7f;

    public static IEnumerable<Template> Each(string folder, params (string Name, int Text)[] lines) =>
        from line in lines
        select new Template($"{folder}/{line.Name}", it =>
        {
            it.BeSpot();
            it.UsedOnce(Sound("effects/" + Touch(line.Name)), Line(line.Text));
        });

    /// <summary>About which each hero has something else to say, and the others nothing.</summary>
    public static IEnumerable<Template> Each(string folder, params (string Name, (HeroType Hero, int Text)[] Lines)[] lines) =>
        from line in lines
        select new Template($"{folder}/{line.Name}", it =>
        {
            it.BeSpot();
            it.UsedOnce(Sound("effects/" + Touch(line.Name)), Line(line.Lines));
        });

    /// <summary>Said in passing.</summary>
    public static IEnumerable<Template> EachNear(string folder, params (string Name, int Text)[] lines) =>
        from line in lines select new Template($"{folder}/{line.Name}", it => it.MetOnce(2, Line(line.Text)));

    /// <summary>What his hand is heard on.</summary>
    static string Touch(string thing) => thing switch
    {
        "CoatHooks" or "ChildsBed" or "MadeBed" or "ThirteenSheets" or "Bear" or "LostBear" or "KeepersCap" or "FortyUmbrellas" => "touch_cloth",
        "Covers" or "EmptyArmour" or "SoupPots" or "Roast" or "SixthGun" or "NobodysCart" or "TurningLens" => "touch_metal",
        "LitWindow" or "Claret" or "ColdLamp" or "TwoCups" or "XRay" => "touch_glass",
        "CisternRule" or "GameBook" or "Diary" or "Magazines" or "AppointmentBook" => "page_turn",
        "RockingHorse" => "creak",
        "BallRack" => "billiard",
        _ => "touch_wood",
    };

    protected override void FirstFrame() => Get<SpriteOutline>()!.source = Nearest();

    /// <summary>What stands or hangs there, before what lies under it.</summary>
    SpriteRenderer? Nearest()
    {
        const float Lies = 0.3f;
        var (nearest, distance) = ((SpriteRenderer?)null, 1.5f);
        foreach (var thing in Object.Parent?.Children ?? [])
            if (thing != Object && thing.Get<SpriteRenderer>() is { } picture && Vector2.Distance(picture.Bounds.Centre, Position) is var far
                && Math.Min(far, Vector2.Distance(thing.Position, Position)) + (picture.SortingLayer == Sorting.Floor ? Lies : 0) is var near && near < distance)
                (nearest, distance) = (picture, near);
        return nearest;
    }
}
