namespace LanternsBelow;

/// <summary>A place on the hero where a parasite can cling.</summary>
public sealed class ParasiteSlot : Component
{
    public Direction2 dir; // the side of the hero's picture on which the place is, as long as the picture is not mirrored

    /// <summary>Whether a parasite clings here, or is leaping at this place.</summary>
    public bool isOccupied;

    UnitPlayer player = null!;

    /// <summary>Whether this place is now on the right side of the picture, where a parasite is drawn mirrored.</summary>
    public bool Flip => dir == (player.mainSprite.FlipX ? Direction2.Left : Direction2.Right);

    /// <summary>The side of the picture on which this place is now.</summary>
    public Direction2 flippedDir => Flip ? Direction2.Right : Direction2.Left;

    public bool KillParasite()
    {
        if (!isOccupied || Object.GetBelow<IParasite>() is not { isJumping: false } parasite) return false;
        parasite.Kill();
        return true;
    }

    protected override void Wake() => player = Object.GetAbove<UnitPlayer>()!;
}
