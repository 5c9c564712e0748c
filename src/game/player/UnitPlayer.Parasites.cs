namespace LanternsBelow;

/// <summary>A place on the hero that something can cling to.</summary>
public sealed class ParasiteSlot : Component
{
    public Direction2 dir;

    /// <summary>Whether something has it, from the leap on.</summary>
    public bool isOccupied;

    UnitPlayer player = null!;

    public bool Flip => dir == (player.mainSprite.FlipX ? Direction2.Left : Direction2.Right);

    /// <summary>The side on which it is seen.</summary>
    public Direction2 flippedDir => !player.mainSprite.FlipX ? dir : dir == Direction2.Left ? Direction2.Right : Direction2.Left;

    public bool KillParasite()
    {
        if (!isOccupied || Object.GetBelow<IParasite>() is not { isJumping: false } parasite) return false;
        parasite.Kill();
        return true;
    }

    protected override void Wake() => player = Object.GetAbove<UnitPlayer>()!;
}

/// <summary>What clings to a hero, how he gets rid of it, and what comes out of him when he does not.</summary>
public abstract partial class UnitPlayer
{
    /// <summary>Told of a blow or a roar: whoever is just leaping at him gives up.</summary>
    public event Action OnShakeOff = () => { };

    public ParasiteSlot[] parasiteSlots = [];

    /// <summary>Whether what clings to him dies.</summary>
    public bool isKillsParasites;

    SceneObject? parasiteSlotsContainer;

    public ParasiteSlot? GetFreeParasiteSlot() => Array.Find(Shuffled(), it => !it.isOccupied);
    public bool IsFreeParasiteSlot() => Array.Exists(parasiteSlots, it => !it.isOccupied);
    public bool IsParasite() => Array.Exists(parasiteSlots, it => it.isOccupied);
    public void InvokeOnShakeOff() => OnShakeOff();

    public void KillRandomParasite()
    {
        if (IsParasite()) Array.Exists(Shuffled(), it => it.KillParasite());
    }

    public void KillAllParasites()
    {
        foreach (var slot in Shuffled()) slot.KillParasite();
    }

    /// <summary>Lets parasites leave the body, and be seen for a while before the death is told.</summary>
    public void ShowParasitesEscapingOnDeath(Action callback)
    {
        var manager = PlayerManager.Inst!;
        for (int i = 0; i < manager.numParasitesOnDeath; i++) manager.parasiteNPC?.Instantiate(shadow.Position, parent: Object.Parent);
        After(manager.pstDeathShowTime, callback);
    }

    ParasiteSlot[] Shuffled()
    {
        ParasiteSlot[] slots = [.. parasiteSlots];
        ArrayHelper.ShuffleArray(slots);
        return slots;
    }
}
