namespace LanternsBelow;

/// <summary>Fire at a muzzle, and its light, for a moment.</summary>
public sealed class MuzzleFlash : Component
{
    public static readonly Template Template = new("Effects/MuzzleFlash", it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/effects").Sprites["flash"], SortingLayer = Sorting.Effects });
        it.Add(new Lamp { Colour = new(1.9f, 1.4f, 0.75f), Radius = 4.4f, Height = 0.8f });
        it.Add<MuzzleFlash>();
    });

    protected override void SwitchedOn() => StartRoutine(Burn());

    IEnumerator<Wait> Burn()
    {
        yield return Wait.Seconds(0.07f);
        ZoneManager.instance!.pool.ReturnObject(Object);
    }
}
