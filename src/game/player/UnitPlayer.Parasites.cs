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

/// <summary>The parasites on a hero: their places, how he kills them, and how they leave his body.</summary>
public abstract partial class UnitPlayer
{
    /// <summary>Raised by a blow of the hero: a parasite that is leaping at him misses.</summary>
    public event Action OnShakeOff = () => { };

    public ParasiteSlot[] parasiteSlots = [];

    /// <summary>Whether parasites that cling to the hero die.</summary>
    public bool isKillsParasites;

    SceneObject? parasiteSlotsContainer;

    public ParasiteSlot? GetFreeParasiteSlot() => Array.Find(ShuffledSlots(), it => !it.isOccupied);
    public bool IsFreeParasiteSlot() => Array.Exists(parasiteSlots, it => !it.isOccupied);
    public bool IsParasite() => Array.Exists(parasiteSlots, it => it.isOccupied);
    public void InvokeOnShakeOff() => OnShakeOff();

    public void KillRandomParasite()
    {
        if (!IsParasite()) return;
        foreach (var slot in ShuffledSlots())
            if (slot.KillParasite()) return;
    }

    public void KillAllParasites()
    {
        foreach (var slot in ShuffledSlots()) slot.KillParasite();
    }

    /// <summary>Lets parasites leave the dead body, and calls back after they have been seen for some seconds.</summary>
    public void ShowParasitesEscapingOnDeath(Action callback)
    {
        var manager = PlayerManager.Inst!;
        for (int i = 0; i < manager.numParasitesOnDeath; i++) manager.parasiteNPC?.Instantiate(shadow.Position, parent: Object.Parent);
        After(manager.pstDeathShowTime, callback);
    }

    ParasiteSlot[] ShuffledSlots()
    {
        ParasiteSlot[] slots = [.. parasiteSlots];
        ArrayHelper.ShuffleArray(slots);
        return slots;
    }
}
