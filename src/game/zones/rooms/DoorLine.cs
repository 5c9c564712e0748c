namespace LanternsBelow;

/// <summary>A line about a door in a room file, such as "left 3-8 to graveyard/vestry".</summary>
/// <param name="Side">the wall that it is in: "left"</param>
/// <param name="From">the first tile of the stretch in which it may be: 3; null if the line names none</param>
/// <param name="To">the end of that stretch: 8</param>
/// <param name="Rest">" to graveyard/vestry"</param>
public sealed record DoorLine(string Side, int? From, int? To, string Rest)
{
    public bool IsLevel => Side is "top" or "bottom";

    public static DoorLine Read(string line)
    {
        string[] words = line.Split(' ', 3);
        string side = words[0];
        if (words.Length > 1 && words[1].Split('-') is [var first, var last] && int.TryParse(first, out int from) && int.TryParse(last, out int to))
            return new(side, from, to, words.Length > 2 ? " " + words[2] : "");
        return new(side, null, null, line[side.Length..]);
    }

    /// <summary>Moves the stretch, which the line must have, when the room has grown or shrunk at the lower or left end of the wall.</summary>
    public DoorLine Moved(int tiles) => this with { From = Math.Max(0, From!.Value + tiles), To = To + tiles };
    public override string ToString() => From == null ? Side + Rest : $"{Side} {From}-{To}{Rest}";
}
