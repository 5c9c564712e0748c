namespace LanternsBelow;

/// <summary>Counts the broken lamps and the turned wheels, and tells when there are enough of them.</summary>
public sealed class CthulhuCrystalsController : Component
{
    const int CrystalsNeeded = 4, TubesNeeded = 3;

    public Action OnDisableMiddleCrystals = () => { }, OnActivateShogotMachine = () => { };

    int amountDestroyCrystals, amountActivateTube;

    public void DestroyedCrystal()
    {
        amountDestroyCrystals++;
        if (amountDestroyCrystals >= CrystalsNeeded) OnDisableMiddleCrystals();
    }

    public void ActivateTube()
    {
        amountActivateTube++;
        if (amountActivateTube >= TubesNeeded) OnActivateShogotMachine();
    }
}
