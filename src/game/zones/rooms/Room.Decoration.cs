using System.Diagnostics;

namespace LanternsBelow;

/// <summary>The time that it took to decorate the rooms of a zone, for the log.</summary>
public sealed class RoomPostprocessTime
{
    public TimeSpan paintings, stains, floorObjs;
}

/// <summary>Decorates a room by chance, only where nothing else is.</summary>
public sealed partial class Room
{
    const int MaxTries = 30; // to find a place on the floor
    const float PaintingHeight = 0.85f; // tiles from the floor to the lower end of a picture
    const float PictureGap = 0.2f; // tiles around a picture that stay free
    const float HighestOnWall = 2.3f; // tiles above the floor, just over the top of the wall

    public static RoomPostprocessTime postprocessTime = new();

    public void PostProcess()
    {
        var clock = Stopwatch.StartNew();
        foreach (var door in allDoors)
            if (!door.IsSecret()) conf.baseStyle.path?.Invoke(this, door);
        List<Bounds> takenFloor = [.. allDoors.Select(it => Around(it.GetPlayerPosition() - Position, new(2)))];
        List<Bounds> takenWall = [];
        foreach (var it in roomPropsContainer.Children)
        {
            if (it.IsDestroyed) continue;
            if (it.Get<BoxCollider>() is { IsTrigger: false } solid) takenFloor.Add(Around(it.LocalPosition + solid.Offset, solid.Size));
            if (AreaOfPicture(it) is { } picture) takenWall.Add(picture);
        }
        Strew(Strewn.Paintings, sprite => FindOnWall(sprite, takenWall), Sorting.Walls, order: 3);
        postprocessTime.paintings += Lap();
        foreach (var stain in (Strewn[])[Strewn.BloodWall, Strewn.GraffityWall, Strewn.SootWall])
            Strew(stain, sprite => FindOnWall(sprite, takenWall) ?? FindOnWall(sprite, []), Sorting.Walls, order: 2); // or half behind something
        Strew(Strewn.Blood, sprite => FindOnFloor(sprite, []), Sorting.Floor, order: 200);
        Strew(Strewn.Soot, sprite => FindOnFloor(sprite, []), Sorting.Floor, order: 20);
        postprocessTime.stains += Lap();
        Strew(Strewn.GraffityFloor, sprite => FindOnFloor(sprite, takenFloor), Sorting.Floor, order: 8);
        Strew(Strewn.Large, sprite => FindOnFloor(sprite, takenFloor), Sorting.Floor, order: 10);
        Strew(Strewn.Small, sprite => FindOnFloor(sprite, takenFloor), Sorting.Floor, order: 30);
        postprocessTime.floorObjs += Lap();

        TimeSpan Lap()
        {
            var passed = clock.Elapsed;
            clock.Restart();
            return passed;
        }
    }

    /// <summary>Places the pictures of a kind in turn, each round in a new order. One that finds no place is not tried again.</summary>
    void Strew(Strewn kind, Func<Sprite, Vector2?> findPlace, int sortingLayer, int order)
    {
        bool isOnFloor = sortingLayer == Sorting.Floor;
        bool isEachHungOnce = kind == Strewn.Paintings && !conf.recyclePaintings;
        List<Sprite> all = [.. conf.GetStrewn(kind)];
        if (isOnFloor) all = [.. all.Select(it => it with { Pivot = new(it.Width / 2, it.Height / 2) })]; // for mirroring
        List<Sprite> thisRound = []; // what it has not tried yet
        int placed = 0;
        while (placed < conf.strewn.GetValueOrDefault(kind))
        {
            if (thisRound.Count == 0)
            {
                if (all.Count == 0 || placed > 0 && isEachHungOnce) break;
                thisRound = [.. all.Shuffled()];
            }
            var sprite = thisRound[^1];
            thisRound.RemoveAt(thisRound.Count - 1);
            bool isTurned = kind is Strewn.Large or Strewn.GraffityFloor && conf.IsTurnable(sprite) && RandomHelper.Coin();
            var asItLies = isTurned ? sprite with { Width = sprite.Height, Height = sprite.Width, Pivot = new(sprite.Height / 2, sprite.Width / 2) } : sprite;
            if (findPlace(asItLies) is not { } place)
            {
                all.Remove(sprite);
                continue;
            }
            var strewn = stainsContainer.AddChild(kind.ToString(), PixelHelper.SnapToPixel(place));
            strewn.Add(new SpriteRenderer { Sprite = sprite, SortingLayer = sortingLayer, Order = order + placed, FlipX = isOnFloor && RandomHelper.Coin() });
            if (isTurned) strewn.LocalRotation = 90;
            if (Styles.IsWet(sprite)) strewn.Add<ReflectionMask>();
            placed++;
        }
    }

    /// <summary>Finds a place where all corners of the picture are on the floor, and which is not taken.</summary>
    Vector2? FindOnFloor(Sprite sprite, List<Bounds> taken)
    {
        for (int i = 0; i < MaxTries; i++)
        {
            Vector2 at = new(Rng.Real(0, roomRect.Max.X), Rng.Real(0, roomRect.Max.Y));
            Bounds area = new(at + sprite.Bounds.Min, at + sprite.Bounds.Max);
            Vector2[] corners = [area.Min, area.Max, new(area.Min.X, area.Max.Y), new(area.Max.X, area.Min.Y)];
            if (taken.Exists(it => it.Overlaps(area)) || !Array.TrueForAll(corners, IsFloor)) continue;
            taken.Add(area);
            return at;
        }
        return null;

        bool IsFloor(Vector2 point)
        {
            int x = (int)MathF.Floor(point.X), y = (int)MathF.Floor(point.Y);
            return conf.area.IsFloor(x, y) && !IsGround(x, y);
        }
    }

    /// <summary>Finds a place on unbroken wall that nothing hides, with some space around.</summary>
    Vector2? FindOnWall(Sprite sprite, List<Bounds> taken)
    {
        var places = from foot in wallPieces.Keys from quarter in Enumerable.Range(0, 4) select (foot, 0.25f * quarter);
        float height = Math.Min(PaintingHeight, PieceHeight + 0.25f - PictureGap - sprite.Bounds.Size.Y); // high pictures hang lower, to end below the top
        foreach (var (foot, shift) in places.Shuffled())
        {
            var at = foot.ToVector2() + new Vector2(shift, height) - sprite.Bounds.Min;
            Bounds area = new(at + sprite.Bounds.Min - new Vector2(PictureGap), at + sprite.Bounds.Max + new Vector2(PictureGap));
            bool isOnWall = area.Max.Y < foot.y + HighestOnWall;
            for (int x = (int)MathF.Floor(area.Min.X); x <= (int)MathF.Floor(area.Max.X); x++) isOnWall &= wallPieces.ContainsKey(foot with { x = x });
            if (!isOnWall || taken.Exists(it => it.Overlaps(area))) continue;
            taken.Add(area);
            return at;
        }
        return null;
    }

    static Bounds Around(Vector2 middle, Vector2 size) => new(middle - size / 2, middle + size / 2);
}
