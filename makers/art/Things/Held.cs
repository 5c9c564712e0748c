using static Art.Things.Forms;

namespace Art.Things;

/// <summary>All weapons as heroes hold them, each from as many sides as a hand can turn it to. The game puts them into hands that are drawn empty.</summary>
public static class Held
{
    /// <summary>A file for each weapon, called after it, so that the game loads only those that it shows.</summary>
    public static readonly Sheet Sheet = new("held", Path.Combine(Folder, Weapons.All[^1].Name + ".json"), Write);

    const string Folder = "pictures/world/held";

    /// <summary>The directions in which a weapon is drawn: up, down, and sixteen around at each of five angles to the floor.</summary>
    static readonly Vector3[] ways =
        [V(0, 0, 1), V(0, 0, -1), .. from height in (float[])[-60, -30, 0, 30, 60] from side in Enumerable.Range(0, 16) select Direction(height, side)];

    /// <param name="height">the angle to the floor, in degrees</param>
    static Vector3 Direction(float height, int side) => Frame.World.Turn(yaw: side * PI / 8).Dir(V(0, Cos(height * PI / 180), Sin(height * PI / 180)));

    /// <summary>Returns the number of the drawn direction that is nearest to this one.</summary>
    public static int Way(Vector3 along) => Enumerable.Range(0, ways.Length).MaxBy(i => Vector3.Dot(ways[i], along));

    /// <summary>Where a hand is on a thing, from the middle of its picture along its length, and how large it is there.</summary>
    static (float Grip, float Size) Hold(string name) => name switch
    {
        "Bird Gun" or "Deer Rifle" or "Riot Gun" or "Elephant Gun" or "Harpoon Gun" => (-.2f, .84f),
        "Repeating Rifle" or "Nail Thrower" or "Second Authors Rifle" => (-.2f, .95f),
        "Drum Gun" or "Night Editor" or "Half Rocket" or "Ash Chainsaw" => (-.2f, .9f),
        "Hazel Switch" or "Besom" or "Weather Vane" or "Crowbar" or "Sword Umbrella" or "Bell Clapper" or "Clock Hand" => (-.35f, .9f),
        "Trolley Pole" or "Sextons Spade" => (-.3f, 1.2f),
        "Second Storey Hooks" => (-.35f, 1.05f),
        "Advent Wreath" or "Parish Hymnal" or "Her Own Rope" or "Turnip Lantern" or "Corn Doll" or "Constances Candle" => (-.3f, .75f),
        "Gate Leaf" => (-.3f, .95f),
        "White Gloves" or "Borrowed Dentures" => (-.2f, .5f),
        _ => (-.3f, .7f),
    };

    /// <summary>Vessels that stay upright, wherever they point.</summary>
    static readonly string[] vessels = ["Vitriol Siphon", "Lightning Jar", "Cloud Chamber"];

    static void Write(string content)
    {
        string folder = Directory.CreateDirectory(Path.Combine(content, Folder)).FullName;
        var drawn = Weapons.All.AsParallel().AsOrdered().Select(it => (it.Name, Ways: ways.Select((way, i) => ($"{i}", Draw(it.Name, it.Build, way))).ToArray()));
        foreach (var (name, seen) in drawn) SheetWriter.WriteAtlas(name, seen, folder, isLit: true);
    }

    static Sprite Draw(string name, Action<Model> build, Vector3 way) =>
        new Renderer { GroundShade = 0 }.Render(Build(name, build, Frame.Look(default, way, Vector3.UnitZ))).Trim();

    /// <summary>Puts a weapon into the free hand of a hero, for a picture that shows them together.</summary>
    public static void Put(Model hero, string name)
    {
        if (hero.Held is { } hand) hero.AddAll(Build(name, Weapons.All.First(it => it.Name == name).Build, Frame.Look(hand.O, hand.Y, Vector3.UnitZ)));
    }

    static Model Build(string name, Action<Model> build, Frame hand)
    {
        Model m = new();
        build(m.At(Frame.World));
        var (grip, size) = Hold(name);
        // the axes of a thing on its picture: along it, away from the viewer, and across it
        Frame thing = m.Slant == 0 && !vessels.Contains(name) ? Frame.World.Turn(roll: -PI / 2) : Frame.World.Turn(roll: m.Slant);
        Vector3 Turn(Vector3 v) => hand.Dir(V(-Vector3.Dot(v, thing.Y), Vector3.Dot(v, thing.X), Vector3.Dot(v, thing.Z)));
        return m.Move(new(hand.Point(V(0, -grip * size, 0)), Turn(Vector3.UnitX), Turn(Vector3.UnitY), Turn(Vector3.UnitZ)), size);
    }
}
