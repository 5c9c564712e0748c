namespace LanternsBelow;

/// <summary>Reads the doors of a room, and finds the walls for them.</summary>
public static partial class RoomFile
{
    /// <summary>
    /// Reads a wish for a door: "top", "left 3-8", "right 2-7 must", "top 4-9 to graveyard/vestry", "bottom secret", "top else Curtain". Without numbers it
    /// is the longest stretch of the outermost wall on that side, less the corners.
    /// </summary>
    static DoorArea? Door(RoomConfig room, string line, bool isWish)
    {
        var (side, from, to, rest) = DoorLine.Read(line);
        DoorArea area = new() { orientation = Enum.Parse<DoorOrientation>(side, ignoreCase: true), name = line };
        string[] words = rest.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (int next = 0; next < words.Length; next++)
            switch (words[next])
            {
                case "must": area.isObligatory = true; break;
                case "to":
                    area.isObligatory = true;
                    area.obligRoomName = words[++next];
                    if (!File.Exists(RoomFiles.PathOf(words[next])))
                        throw new FormatException($"there is no room {words[next]} for \"{line}\"{Misspelling.Hint(words[next], RoomFiles.All)}");
                    break;
                case "secret": area.obligState = DoorState.Secret; break;
                case "sham": area.isDecorative = true; break;
                case "entry": area.isPlayerSpawnPoint = true; break;
                case "once": area.neverUnlocksAfterBattle = true; break;
                case "as":
                    area.template = DoorLike(room.id, words[++next], area.orientation)
                        ?? throw new FormatException($"there is no door {words[next]} for \"{line}\"");
                    break;
                case "wall": area.replaceEmptyWithWall = true; break;
                case "else": area.replaceEmptyWith = Find(room.id, words[++next]); break;
                default: throw new FormatException($"\"{words[next]}\" in the door \"{line}\"");
            }
        if (FindWall(room, area.orientation, from ?? 0, to ?? int.MaxValue) is not { } wall)
            return isWish ? null : throw new FormatException($"there is no wall for the door \"{line}\"");
        area.points = wall;
        return area;
    }

    /// <summary>Finds the door of another style, or a certain one.</summary>
    static Template? DoorLike(string room, string name, DoorOrientation side)
    {
        if (Assets.Load<RoomStyle>("Styles/" + name) is { } style) return new RoomConfig { baseStyle = style }.GetDoorTemplate(side);
        var found = Find(room, name);
        return found?.Prototype.Get<Door>() != null ? found : null;
    }

    /// <summary>
    /// Finds the outermost unbroken stretch of wall that has room for a door; where there are several, the longest. "along" is counted along the wall, and
    /// "across" is the other coordinate: for an upper wall they are x and y.
    /// </summary>
    static RoomCoord[]? FindWall(RoomConfig room, DoorOrientation side, int from, int to)
    {
        bool isLevel = side is DoorOrientation.Top or DoorOrientation.Bottom, isFar = side is DoorOrientation.Top or DoorOrientation.Right;
        var area = room.area;
        var (length, depth) = isLevel ? (area.width, area.height) : (area.height, area.width);
        int needed = room.GetDoorPassageSize(side), corner = to == int.MaxValue ? 1 : 0; // tiles that are left free at both ends
        for (int step = 0; step < depth; step++)
        {
            int across = isFar ? depth - 1 - step : step; // from the outside in
            var (low, high) = FindLongest(across);
            low += corner;
            high -= corner;
            if (high - low < needed) continue;
            int line = isFar ? across + 1 : across;
            return isLevel ? [new(low, line), new(high, line)] : [new(line, low), new(line, high)];
        }
        return null;

        // the longest row of floor tiles behind which there is wall
        (int Low, int High) FindLongest(int across)
        {
            var longest = (Low: 0, High: 0);
            int low = Math.Max(0, from);
            for (int along = low; along < Math.Min(length, to); along++)
                if (!IsAtWall(along, across)) low = along + 1;
                else if (along + 1 - low > longest.High - longest.Low) longest = (low, along + 1);
            return longest;
        }

        bool IsAtWall(int along, int across) => IsFloor(along, across) && !IsFloor(along, across + (isFar ? 1 : -1));
        bool IsFloor(int along, int across) => isLevel ? area.IsFloor(along, across) : area.IsFloor(across, along);
    }
}
