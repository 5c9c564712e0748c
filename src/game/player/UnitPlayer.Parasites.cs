namespace LanternsBelow;

/// <summary>The parasites on a hero: their places, how he kills them, and how they leave his body.</summary>
public abstract partial class UnitPlayer
{
    /// <summary>Raised by a blow of the hero: a parasite that is leaping at him misses.</summary>
    public event Action OnShakeOff = () => { };

    public ParasiteSlot[] parasiteSlots = [];

    /// <summary>Whether parasites that cling to the hero die.</summary>
    public bool isKillsParasites;

    SceneObject? parasiteSlotsContainer; // is mirrored together with the hero's picture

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

    /// <summary>Lets parasites leave the dead body, and calls back when they have been seen for some seconds.</summary>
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
