namespace LanternsBelow;

/// <summary>A line about a door in a room file, such as "left 3-8 to graveyard/vestry": a side, perhaps a stretch of it, and the rest.</summary>
public sealed record DoorLine(string Side, int? From, int? To, string Rest)
{
    public bool IsLevel => Side is "top" or "bottom";

    public static DoorLine Read(string line)
    {
        string[] words = line.Split(' ', 3);
        if (words.Length > 1 && words[1].Split('-') is [var from, var to] && int.TryParse(from, out int a) && int.TryParse(to, out int b))
            return new(words[0], a, b, words.Length > 2 ? " " + words[2] : "");
        return new(words[0], null, null, line[words[0].Length..]);
    }

    /// <summary>Moves the stretch, which the line must have, when the room has grown or shrunk at the lower or left end of the wall.</summary>
    public DoorLine Moved(int tiles) => this with { From = Math.Max(0, From!.Value + tiles), To = To + tiles };
    public override string ToString() => From == null ? Side + Rest : $"{Side} {From}-{To}{Rest}";
}
