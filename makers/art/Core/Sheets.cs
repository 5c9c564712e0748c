using System.Runtime.CompilerServices;
using Art.Creatures;
using Art.Interface;
using Art.Things;
using Art.World;

namespace Art;

/// All sheets of still pictures in the game's content folder, letters among them, and who draws them.
public static class Sheets
{
    static readonly (string Name, string Recipe, Action<string> Write)[] all =
    [
        Atlas("world", "mansion", Mansion.All), Atlas("world", "pellam", PellamHouse.All), Atlas("world", "crypt", World.Crypt.All), Atlas("world", "catacombs", World.Catacombs.All), Atlas("world", "lowerlight", LowerLight.All),
        Atlas("world", "doors", Doors.All), Atlas("world", "lands", Lands.All), Atlas("world", "inlays", Inlays.All), Atlas("world", "hangings", Hangings.All), Atlas("world", "landmarks", Landmarks.All), Atlas("world", "surgery", Surgery.All), Atlas("world", "treasure", Treasure.All), Atlas("world", "story", Stories.All),

        // the lands, each with all that is drawn for it alone: grounds, walls, doors, and what stands there
        Atlas("world", "churchyard", () => [.. ChurchyardGround.All(), .. Churchyard.All()]), Atlas("world", "colony", Colony.All),
        Atlas("world", "desert", () => [.. Sands.All(), .. Tomb.All(), .. BaseCamp.All(), .. SandThings.All(), .. TombThings.All(), .. DesertFinds.All()]),
        Atlas("world", "icecity", IceCity.All), Atlas("world", "expedition", Expedition.All),
        Atlas("world", "innsmouth", World.Innsmouth.All),
        Atlas("world", "jungle", World.Jungle.All),
        Atlas("world", "nyarlathotep", Realm.All),
        Atlas("world", "playhouse", YellowPlayhouse.All), Atlas("world", "tillinghast", Illumination.All), Atlas("world", "northend", NorthEnd.All),
        Atlas("world", "rlyeh", World.Rlyeh.All),
        Atlas("world", "sleepershall", SleepersHall.All), Atlas("world", "lastbars", LastBars.All), Atlas("world", "oldestwood", OldestWood.All), Atlas("world", "understudy", UnderstudyStage.All),

        Atlas("world", "traps", Traps.All), Atlas("world", "shots", Shots.All), Atlas("world", "statuses", Statuses.All), Atlas("world", "effects", Effects.All), Atlas("world", "bits", Visuals.Bits), Atlas("world", "tells", Tells.All), Atlas("world", "hud", Hud.All),
        Atlas("world", "items", Catalogue.Pictures),
        Atlas("interface", "pieces", () => Kit.All([new Detective(), new Professor(), new Witch(), new Thief(), new Tull()])), Atlas("interface", "title", () => [("title", Pictures.Title())]), Atlas("interface", "front", Front.All), Atlas("interface", "opening", Opening.All),
        ("visuals", nameof(Visuals) + ".", content => Visuals.Write(Path.Combine(content, "pictures", "world", "visuals"))),
        ("fonts", nameof(Face) + ".", content => { foreach (var face in (Face[])[Face.Text, Face.Title, Face.Logo, Face.Digits]) face.Write(Path.Combine(content, "fonts")); }),
    ];

    static (string, string, Action<string>) Atlas(string folder, string name, Func<IEnumerable<(string, Sprite)>> draw, [CallerArgumentExpression(nameof(draw))] string recipe = "") => (name, $"{nameof(SheetWriter)} {recipe}", content => SheetWriter.WriteAtlas(name, [.. draw()], Path.Combine(content, "pictures", folder), isLit: folder == "world"));

    public static void Write(Func<string, bool> isWanted) => Parallel.ForEach(all.Where(it => isWanted(it.Name)), it => it.Write(Content));

    /// Draws those whose sources differ from those of the last time.
    public static void WriteChanged()
    {
        string notes = Path.Combine(Content, "pictures", "made.txt");
        string[] drawn = File.Exists(notes) ? File.ReadAllLines(notes) : [], now = [.. all.Select(it => $"{it.Name} {Sources.Print(it.Recipe)}")];
        Write(name => !drawn.Contains(now.First(it => it.StartsWith(name + " "))));
        File.WriteAllLines(notes, now);
    }

    /// Names of files that are not what would be written now.
    public static List<string> Stale()
    {
        string trial = Directory.CreateTempSubdirectory().FullName;
        try
        {
            foreach (string folder in (string[])["pictures/world", "pictures/interface", "fonts"]) Directory.CreateDirectory(Path.Combine(trial, folder));
            Parallel.ForEach(all, it => it.Write(trial));
            return [.. Directory.GetFiles(trial, "*", SearchOption.AllDirectories).Select(it => Path.GetRelativePath(trial, it)).Where(it => !IsSame(Path.Combine(trial, it), Path.Combine(Content, it))).Order(StringComparer.Ordinal)];
        }
        finally { Directory.Delete(trial, recursive: true); }
    }

    static string Content => Path.Combine(Gallery.Home(), "content");
    static bool IsSame(string a, string b) => File.Exists(b) && File.ReadAllBytes(a).AsSpan().SequenceEqual(File.ReadAllBytes(b));
}
