namespace LanternsBelow;

/// <summary>Finds the muzzle of the gun when it fires, or the hand when it throws. The pictures have a mark there.</summary>
/// <param name="standing">the clip that a hero plays if he stands</param>
/// <param name="letsGo">the event of the clip at which the shot or the item leaves</param>
public sealed class MuzzlePoints(UnitPlayer player, string standing = "Fire", string letsGo = MuzzlePoints.Shot)
{
    public const string Shot = "OnShot";

    /// <summary>Returns the place of the muzzle relative to the hero.</summary>
    public Vector2 Of(Direction4 direction, bool isMoving)
    {
        // a hero on the move plays no clip of a shot: one picture of him running serves for all ways
        var clip = player.anim.Animations.Sheet.Clips[isMoving ? "BackwardsRun" : standing];
        int side = direction switch { Direction4.Up => 1, Direction4.Down => -1, _ => 0 }; // as clips number them
        var frames = clip.Frames[side];
        int frame = isMoving ? 0 : clip.Markers.First(it => it.Name == letsGo).Frame;
        var picture = frames[Math.Min(frame, frames.Length - 1)];
        bool isMirrored = player.IsMirrored(direction);
        if (isMirrored && picture.Flipped is { } leftPicture) return leftPicture.Find("muzzle") ?? UnitParts.Chest; // drawn for this side, with its own mark
        if (picture.Find("muzzle") is not { } muzzle) return UnitParts.Chest;
        return isMirrored ? muzzle with { X = -muzzle.X } : muzzle;
    }
}
