namespace LanternsBelow;

/// <summary>A curate who sings in the surf until two lamps are broken. Then he comes ashore and fights.</summary>
public sealed class DagonPriest : Component
{
    const float LandTime = 2; // seconds until the curate fights

    /// <summary>The singing curate and the lamp behind glass. Both are replaced when he comes ashore: by an enemy, and by a lamp that can be broken.</summary>
    public SceneObject fakePriest = null!, fakeCrystal = null!;
    public SceneObject originalCrystal = null!, anchorSpawn = null!;
    public Template sourceEnemy = null!;
    public LampShield shield = null!; // the glass around the third lamp, which the curate guards

    public void HideOriginalCrystal() => originalCrystal.Active = false;

    public void SpawnPriest(DagonController dagoncontroller)
    {
        shield.Die();
        After(LandTime, () =>
        {
            fakePriest.Active = false;
            fakeCrystal.Active = false;
            originalCrystal.Active = true;
            dagoncontroller.PriestSpawned(ZoneManager.instance!.actualRoom!.AddEnemy(sourceEnemy, anchorSpawn.Position));
        });
    }
}
