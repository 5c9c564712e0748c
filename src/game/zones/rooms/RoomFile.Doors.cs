namespace LanternsBelow;

/// <summary>Reads the doors of a room, and finds the walls for them.</summary>
public static partial class RoomFile
{
    /// <summary>
    /// Reads a line about a door: "top", "left 3-8", "right 2-7 must", "top 4-9 to graveyard/vestry", "bottom secret", "top else Curtain". Without numbers the
    /// door may be anywhere in the outermost wall on that side, but not in its corners.
    /// </summary>
    /// <param name="mayBeMissing">whether it is no fault if the room has no wall for it: then the result is null</param>
    static DoorArea? Door(RoomConfig room, string line, bool mayBeMissing)
    {
        var (side, from, to, rest) = DoorLine.Read(line);
        DoorArea area = new() { orientation = Enum.Parse<DoorOrientation>(side, ignoreCase: true), name = line };
        string[] words = rest.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (int i = 0; i < words.Length; i++)
            switch (words[i])
            {
                case "must": area.isObligatory = true; break;
                case "to":
                    area.isObligatory = true;
                    area.obligRoomName = words[++i];
                    if (!File.Exists(RoomFiles.PathOf(words[i])))
                        throw new FormatException($"there is no room {words[i]} for \"{line}\"{Misspelling.Hint(words[i], RoomFiles.All)}");
                    break;
                case "secret": area.obligState = DoorState.Secret; break;
                case "sham": area.isDecorative = true; break;
                case "entry": area.isPlayerSpawnPoint = true; break;
                case "once": area.neverUnlocksAfterBattle = true; break;
                case "as":
                    area.template = FindDoorTemplate(room.id, words[++i], area.orientation)
                        ?? throw new FormatException($"there is no door {words[i]} for \"{line}\"");
                    break;
                case "wall": area.replaceEmptyWithWall = true; break;
                case "else": area.replaceEmptyWith = Find(room.id, words[++i]); break;
                default: throw new FormatException($"\"{words[i]}\" in the door \"{line}\"");
            }
        if (FindWall(room, area.orientation, from, to) is { } wall)
        {
            area.points = wall;
            return area;
        }
        return mayBeMissing ? null : throw new FormatException($"there is no wall for the door \"{line}\"");
    }

    /// <summary>Finds a door by the name of a style that has it, or by its own.</summary>
    static Template? FindDoorTemplate(string room, string name, DoorOrientation side)
    {
        if (Assets.Load<RoomStyle>("Styles/" + name) is { } style) return new RoomConfig { baseStyle = style }.GetDoorTemplate(side);
        var template = Find(room, name);
        bool isDoor = template?.Prototype.Get<Door>() != null;
        return isDoor ? template : null;
    }

    /// <summary>
    /// Finds a stretch of wall for a door: in the outermost wall on that side that is long enough, and of several stretches there the longest. "along" is the
    /// coordinate that runs along the wall, and "across" the other one: for an upper wall they are x and y.
    /// </summary>
    /// <param name="from">the first tile that it may take, and "to" the end of these tiles; null for the whole wall without its corners</param>
    /// <returns>its two ends</returns>
    static RoomCoord[]? FindWall(RoomConfig room, DoorOrientation side, int? from, int? to)
    {
        bool isLevel = side is DoorOrientation.Top or DoorOrientation.Bottom;
        bool isAtHighEnd = side is DoorOrientation.Top or DoorOrientation.Right; // of the coordinate "across"
        var area = room.area;
        var (length, depth) = isLevel ? (area.width, area.height) : (area.height, area.width);
        int cornerTiles = to == null ? 1 : 0; // so many are left free at both ends
        for (int fromOutside = 0; fromOutside < depth; fromOutside++)
        {
            int across = isAtHighEnd ? depth - 1 - fromOutside : fromOutside;
            var (start, end) = FindLongest(across);
            start += cornerTiles;
            end -= cornerTiles;
            if (end - start < room.GetDoorPassageSize(side)) continue;
            int wall = isAtHighEnd ? across + 1 : across;
            return isLevel ? [new(start, wall), new(end, wall)] : [new(wall, start), new(wall, end)];
        }
        return null;

        // finds the longest row of floor tiles that lie at a wall
        (int Start, int End) FindLongest(int across)
        {
            var longest = (Start: 0, End: 0);
            int start = Math.Max(0, from ?? 0);
            for (int along = start; along < Math.Min(length, to ?? length); along++)
                if (!IsAtWall(along, across)) start = along + 1;
                else if (along + 1 - start > longest.End - longest.Start) longest = (start, along + 1);
            return longest;
        }

        bool IsAtWall(int along, int across) => IsFloor(along, across) && !IsFloor(along, across + (isAtHighEnd ? 1 : -1));
        bool IsFloor(int along, int across) => isLevel ? area.IsFloor(along, across) : area.IsFloor(across, along);
    }
}
