using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace LanternsBelow;

/// <summary>Reads a room file: see "A room" in CONTENT.md. What is left out is as in most rooms; what cannot be right is refused.</summary>
public static partial class RoomFile
{
    static readonly JsonSerializerOptions Options = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase, Converters = { new JsonStringEnumConverter() },
        ReadCommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow, RespectRequiredConstructorParameters = true,
    };

    static ILookup<string, Template>? templates; // all there are, by their names; null until one is looked for

    /// <summary>All that may stand in the file, and what holds if it does not. RoomConfig tells what each of them means.</summary>
    sealed record Written(string Name, string Style, string Floor, RoomType Type = RoomType.Common, int Layer = 1, int Wall = 2,
        bool Must = false, bool Once = false, bool Boss = false, bool Off = false, bool NoPortal = false, bool NoExtraCorridors = false,
        bool Open = false, bool RecyclePaintings = false, int Around = 3, float? Background = null,
        string Heroes = "", string Light = "", string Player = "", string Portal = "", string Own = "", string[]? FloorTiles = null, string[]? WallTiles = null,
        string[]? Doors = null, string[]? Things = null, string[]? Enemies = null, Dictionary<string, int>? Strewn = null);

    public static RoomConfig Read(string id)
    {
        string text = RoomFiles.Read(id);
        try
        {
            return Read(id, text);
        }
        catch (Exception e) // a damaged file can break in any way
        {
            throw new InvalidDataException($"The room {RoomFiles.PathOf(id)} cannot be read: {e.Message}", e);
        }
    }

    /// <summary>Reads a room from a text that may not be saved yet. Throws if anything is wrong with it.</summary>
    public static RoomConfig Read(string id, string text) => Make(id, JsonSerializer.Deserialize<Written>(text, Options)!);

    static RoomConfig Make(string id, Written it)
    {
        bool hasFence = Style(it.Style).fence != null; // in place of walls
        if (hasFence) it = it with { Open = true, Around = Math.Max(6, it.Around) };
        RoomConfig room = new()
        {
            id = id, roomName = it.Name,
            type = it.Type, layer = it.Type == RoomType.Common ? it.Layer : 0, spawnPriority = it.Must ? 1 : 0, noDuplicates = it.Must || it.Once,
            isDisabled = it.Off, dontAttachExtraCorridors = it.NoExtraCorridors,
            heroes = [.. it.Heroes.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Enum.Parse<HeroType>)],
            floorVerts = Floor(it.Floor),
            baseStyle = Style(it.Style), individualStyle = it.Own == "" ? null : Style(it.Own),
            floorSprites = [.. (it.FloorTiles ?? []).SelectMany(Tiles)], wallSprites = [.. (it.WallTiles ?? []).SelectMany(Tiles)],
            recyclePaintings = it.RecyclePaintings, light = it.Light == "" ? null : Light(it.Light),
            wallHeight = it.Wall, hasUpperBackground = it.Background != null, backgroundHeight = it.Background ?? 0,
            noUpperWall = it.Open, invisibleFrame = it.Open, surroundWithFloor = it.Open, surroundingTilesWidth = it.Around,
            roomProps = [.. (it.Things ?? []).SelectMany(line => Things(id, line))], enemies = [.. (it.Enemies ?? []).SelectMany(line => Things(id, line))],
            bossRoom = it.Boss, playerIniCoord = Place(it.Player), portalCoord = Place(it.Portal), dontShowPortal = it.NoPortal,
        };
        foreach (var (what, count) in it.Strewn ?? []) room.strewn[Enum.Parse<Strewn>(what, ignoreCase: true)] = count;
        room.labelPos = LabelPlace(room.floorVerts);
        bool isAnyDoorWelcome = it.Doors == null; // then there may be one on each side that has a wall for it
        string[] doorLines = it.Doors ?? ["top", "bottom", "left", "right"];
        return room.WithDoors([.. doorLines.Select(line => Door(room, line, mayBeMissing: isAnyDoorWelcome)).OfType<DoorArea>()]);
    }

    static RoomStyle Style(string name) => Assets.Load<RoomStyle>("Styles/" + name) ?? throw new FormatException($"there is no style {name}");

    /// <summary>Reads a picture, and the rectangles of tiles that have it, each by two corners: "crypt/floor_cobbles 3,2-6,4 8,2-8,2".</summary>
    static IEnumerable<SpritedTile> Tiles(string line)
    {
        string[] words = line.Split(' ');
        if (words[0].Split('/') is not [var sheet, var picture]) throw new FormatException($"\"{words[0]}\" is no picture of a sheet");
        var sprite = Sheet.Load("world/" + sheet).Sprites[picture];
        foreach (string rectangle in words[1..])
        {
            if (rectangle.Split('-') is not [var first, var last]) throw new FormatException($"\"{rectangle}\" is no stretch of tiles");
            Vector2 lowerLeft = Place(first)!.Value, upperRight = Place(last)!.Value;
            for (int y = (int)lowerLeft.Y; y <= upperRight.Y; y++)
                for (int x = (int)lowerLeft.X; x <= upperRight.X; x++) yield return new(x, y, sprite);
        }
    }

    /// <summary>Finds the place for the room's name on the map.</summary>
    static Vector2 LabelPlace(Vector2[] floor)
    {
        Polylabel search = new();
        search.SetOuterPolygon(floor);
        search.SetPrecision(0.25f);
        return search.GetLabelPos();
    }

    /// <summary>
    /// Reads a floor, and returns its corners. "16x9" is a rectangle, "13x13 cut 3" one whose corners are cut off in steps, and "0,0 16,0 16,6 8,6 8,13 0,13"
    /// names the corners one after the other.
    /// </summary>
    public static Vector2[] Floor(string text)
    {
        string[] words = text.Split(' ');
        if (words[0].Split('x') is [var width, var height])
        {
            Vector2 size = new(int.Parse(width), int.Parse(height));
            return Octagon(size, words is [_, "cut", var steps] ? int.Parse(steps) : 0);
        }
        Vector2[] corners = [.. words.Select(it => Place(it)!.Value)];
        if (corners.Length < 4 || LineHelper.GetMinRect(corners).Min != default)
            throw new FormatException("a floor has at least four corners, and the lowest and leftmost are 0");
        RoomCheck.Outline(corners);
        return corners;
    }

    /// <summary>The outline of a rectangle whose corners are cut off in steps of a tile each. Without steps it is a plain rectangle.</summary>
    public static Vector2[] Octagon(Vector2 size, int steps)
    {
        List<Vector2> corners = [];
        Vector2 right = Vector2.UnitX, up = Vector2.UnitY;
        CutCorner(new(size.X - steps, 0), up, right); // the lower right corner: each step goes up, then right
        CutCorner(new(size.X, size.Y - steps), -right, up);
        CutCorner(new(steps, size.Y), -up, -right);
        CutCorner(new(0, steps), right, -up);
        return [.. corners];

        void CutCorner(Vector2 place, Vector2 first, Vector2 second)
        {
            corners.Add(place);
            for (int i = 0; i < steps; i++)
            {
                place += first;
                corners.Add(place);
                place += second;
                corners.Add(place);
            }
        }
    }

    /// <summary>Reads a line about a thing or an enemy: its name, then the places where it stands.</summary>
    static IEnumerable<RoomObject> Things(string room, string line)
    {
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return Find(room, words[0]) is { } template ? Places(template, words) : [];
    }

    /// <summary>Reads the places of a thing. "turn 90", "scale 1.5" and "mirrored" hold for all places after them.</summary>
    /// <param name="words">of the line; the first one is the name</param>
    static IEnumerable<RoomObject> Places(Template template, string[] words)
    {
        float turn = 0; // degrees
        var scale = Vector2.One;
        for (int i = 1; i < words.Length; i++)
            switch (words[i])
            {
                case "turn": turn = Number(words[++i]); break;
                case "scale": scale = new(Number(words[++i])); break;
                case "mirrored": scale.X = -scale.X; break;
                default: yield return new(template, Place(words[i])!.Value, turn, scale); break;
            }
    }

    /// <summary>Finds the template that a name means in a room. If there is none, or several, this is logged, and the result is null.</summary>
    internal static Template? Find(string room, string name)
    {
        var matches = Matches(room, name);
        if (matches.Length == 1) return matches[0];
        if (matches.Length > 1) Log.Error($"Room {room}: \"{name}\" may be {string.Join(" or ", matches.Select(it => it.Path))}; write the whole path");
        else Log.Error($"Room {room}: there is no template \"{name}\"{Misspelling.Hint(name, Assets.Templates.Select(it => it.Name))}");
        return null;
    }

    /// <summary>
    /// Finds all templates that a name may mean in a room: the one with this path; else the one with this name in the land of the room; else that among the
    /// props; else all of this name.
    /// </summary>
    internal static Template[] Matches(string room, string name)
    {
        if (Assets.Load<Template>(name) is { } ofThisPath) return [ofThisPath];
        templates ??= Assets.Templates.ToLookup(it => it.Name);
        Template[] all = [.. templates[name]];
        string land = room.Split('/')[0] + "/";
        var ofLand = Array.Find(all, it => it.Path.StartsWith(land, StringComparison.OrdinalIgnoreCase));
        var prop = Assets.Load<Template>("Props/" + name);
        bool isOnlyLine = ofLand?.Prototype.Get<LineSpot>() != null; // a line that is said about such a thing: the author wants the thing itself
        if (prop != null && isOnlyLine) return [prop];
        return (ofLand ?? prop) is { } match ? [match] : all;
    }

    /// <summary>Reads a place such as "3,2.5"; null for an empty text.</summary>
    static Vector2? Place(string text)
    {
        if (text == "") return null;
        if (text.Split(',') is [var x, var y]) return new(Number(x), Number(y));
        throw new FormatException($"\"{text}\" is no place");
    }

    static Colour Light(string text) =>
        text.Split(' ') is [var r, var g, var b] ? new(Number(r), Number(g), Number(b)) : throw new FormatException($"\"{text}\" is no light");

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
