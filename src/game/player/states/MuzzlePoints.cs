namespace LanternsBelow;

/// <summary>Where the barrel is when the shot leaves, or the hand when it lets go: the artist has marked it in the pictures.</summary>
/// <param name="letsGo">the event of the clip</param>
public sealed class MuzzlePoints(UnitPlayer player, string standing = "Fire", string letsGo = MuzzlePoints.Shot)
{
    public const string Shot = "OnShot";

    readonly Vector2?[,,] points = new Vector2?[2, 4, 2];

    /// <summary>The way from the hero's place to the muzzle.</summary>
    public Vector2 Of(Direction4 direction, bool isMoving)
    {
        bool isLeft = player.IsSeenFromLeft(direction);
        return points[isMoving ? 1 : 0, (int)direction, isLeft ? 1 : 0] ??= Find(direction, isMoving, isLeft);
    }

    Vector2 Find(Direction4 direction, bool isMoving, bool isLeft)
    {
        var clip = player.anim.Animations.Sheet.Clips[isMoving ? "BackwardsRun" : standing];
        var frames = clip.Frames[direction switch { Direction4.Up => 1, Direction4.Down => -1, _ => 0 }];
        int frame = isMoving ? 0 : clip.Markers.First(it => it.Name == letsGo).Frame;
        var picture = frames[Math.Min(frame, frames.Length - 1)];
        var flipped = isLeft ? picture.Flipped : null;
        if ((flipped ?? picture).Find("muzzle") is not { } at) return UnitParts.Chest;
        return isLeft && flipped == null ? at with { X = -at.X } : at;
    }
}
