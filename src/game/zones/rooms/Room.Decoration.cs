using System.Diagnostics;

namespace LanternsBelow;

/// <summary>The time that it took to decorate the rooms of a zone, for the log.</summary>
public sealed class RoomPostprocessTime
{
    public TimeSpan paintings, stains, floorObjs;
}

/// <summary>Decorates a room at random: with pictures and stains on the wall, and with small things and stains on the floor.</summary>
public sealed partial class Room
{
    const int MaxTries = 30; // how many places on the floor are tried for one thing
    const float PaintingHeight = 0.85f; // tiles from the floor to the lower end of a picture
    const float PictureGap = 0.2f; // tiles around a picture that stay free
    const float HighestOnWall = 2.3f; // tiles above the floor, just over the top of the wall

    public static RoomPostprocessTime postprocessTime = new();

    public void PostProcess()
    {
        var clock = Stopwatch.StartNew();
        foreach (var door in allDoors)
            if (!door.IsSecret()) conf.baseStyle.path?.Invoke(this, door);

        // the areas in which nothing is put: the floor before doors and under things, and the wall behind things
        List<Bounds> takenFloor = [.. allDoors.Select(it => Around(it.GetPlayerPosition() - Position, new(2)))];
        List<Bounds> takenWall = [];
        foreach (var thing in roomPropsContainer.Children)
        {
            if (thing.IsDestroyed) continue;
            if (thing.Get<BoxCollider>() is { IsTrigger: false } solid) takenFloor.Add(Around(thing.LocalPosition + solid.Offset, solid.Size));
            if (AreaOfPicture(thing) is { } picture) takenWall.Add(picture);
        }

        Strew(Strewn.Paintings, sprite => FindOnWall(sprite, takenWall), Sorting.Walls, order: 3);
        postprocessTime.paintings += Lap();
        foreach (var stain in (Strewn[])[Strewn.BloodWall, Strewn.GraffityWall, Strewn.SootWall]) // if there is no free place, half behind something
            Strew(stain, sprite => FindOnWall(sprite, takenWall) ?? FindOnWall(sprite, []), Sorting.Walls, order: 2);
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

    /// <summary>
    /// Places as many pictures of a kind as the room is to have. They are taken in turn, and shuffled anew when all have had theirs. One for which there is no
    /// place is not tried again.
    /// </summary>
    /// <param name="order">what has a higher one is drawn over the others</param>
    void Strew(Strewn kind, Func<Sprite, Vector2?> findPlace, int sortingLayer, int order)
    {
        bool isOnFloor = sortingLayer == Sorting.Floor;
        bool isEachHungOnce = kind == Strewn.Paintings && !conf.recyclePaintings;
        List<Sprite> all = [.. conf.GetStrewn(kind)];
        if (isOnFloor) all = [.. all.Select(it => it with { Pivot = new(it.Width / 2, it.Height / 2) })]; // so that it stays in its place if it is mirrored
        List<Sprite> thisRound = []; // those whose turn is still to come
        int placed = 0;
        while (placed < conf.strewn.GetValueOrDefault(kind))
        {
            if (thisRound.Count == 0)
            {
                bool hasHadRound = placed > 0;
                if (all.Count == 0 || hasHadRound && isEachHungOnce) break;
                thisRound = [.. all.Shuffled()];
            }
            var sprite = thisRound[^1];
            thisRound.RemoveAt(thisRound.Count - 1);
            bool mayLieAcross = kind is Strewn.Large or Strewn.GraffityFloor && conf.IsTurnable(sprite);
            bool isTurned = mayLieAcross && RandomHelper.Coin();
            if (findPlace(isTurned ? LyingAcross(sprite) : sprite) is not { } place)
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

    /// <summary>A sprite of the size that another one has when it is turned by a quarter: only to find a place for it.</summary>
    static Sprite LyingAcross(Sprite it) => it with { Width = it.Height, Height = it.Width, Pivot = new(it.Height / 2, it.Width / 2) };

    /// <summary>Finds a place where all corners of the picture are on the floor, and which is not taken. From then on it is.</summary>
    Vector2? FindOnFloor(Sprite sprite, List<Bounds> taken)
    {
        for (int i = 0; i < MaxTries; i++)
        {
            Vector2 place = new(Rng.Real(0, roomRect.Max.X), Rng.Real(0, roomRect.Max.Y));
            Bounds area = new(place + sprite.Bounds.Min, place + sprite.Bounds.Max);
            Vector2[] corners = [area.Min, area.Max, new(area.Min.X, area.Max.Y), new(area.Max.X, area.Min.Y)];
            if (taken.Exists(it => it.Overlaps(area)) || !Array.TrueForAll(corners, IsFloor)) continue;
            taken.Add(area);
            return place;
        }
        return null;

        bool IsFloor(Vector2 point)
        {
            int x = (int)MathF.Floor(point.X), y = (int)MathF.Floor(point.Y);
            return conf.area.IsFloor(x, y) && !IsGround(x, y);
        }
    }

    /// <summary>Finds a place on the wall which is not taken, with some free wall around. From then on it is taken.</summary>
    Vector2? FindOnWall(Sprite sprite, List<Bounds> taken)
    {
        // a picture may begin at each quarter of a tile
        var starts = from foot in wallPieces.Keys from quarter in Enumerable.Range(0, 4) select (foot, 0.25f * quarter);
        float highestStart = PieceHeight + 0.25f - PictureGap - sprite.Bounds.Size.Y; // above it, the picture would reach over the top of the wall
        float height = Math.Min(PaintingHeight, highestStart);
        foreach (var (foot, shift) in starts.Shuffled())
        {
            var place = foot.ToVector2() + new Vector2(shift, height) - sprite.Bounds.Min;
            Bounds area = new(place + sprite.Bounds.Min - new Vector2(PictureGap), place + sprite.Bounds.Max + new Vector2(PictureGap));
            bool isOnWall = area.Max.Y < foot.y + HighestOnWall;
            for (int x = (int)MathF.Floor(area.Min.X); x <= (int)MathF.Floor(area.Max.X); x++) isOnWall &= wallPieces.ContainsKey(foot with { x = x });
            if (!isOnWall || taken.Exists(it => it.Overlaps(area))) continue;
            taken.Add(area);
            return place;
        }
        return null;
    }

    static Bounds Around(Vector2 middle, Vector2 size) => new(middle - size / 2, middle + size / 2);
}
