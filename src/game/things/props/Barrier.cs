namespace LanternsBelow;

/// <summary>Furniture that keeps the doors shut until it has been hit so many times.</summary>
public sealed class Barrier : DoorBlocker
{
    public int blows = 3; // that it still bears
    public AudioClip[] hitSound = [], breakSound = [];
    public Action OnBroken = () => { };
    public Sprite? remains; // what is left of it on the floor

    public Barrier() => isBlocked = true; // not in Wake: a saved zone may have set it to false by then

    protected override void Wake()
    {
        Struck.Add(Object, TakeBlow, isWanted: true);
        StrikeHint.Add(Object);
    }

    /// <summary>Removes the barrier if it was broken before the zone was saved.</summary>
    protected override void FirstFrame()
    {
        if (!isBlocked) Object.Active = false;
    }

    void TakeBlow(Damage damage)
    {
        blows--;
        SoundManager.PlayAt(blows > 0 ? hitSound : breakSound, Position);
        if (blows > 0)
        {
            // after a blow that has opened nothing, "This opens the doors" would seem untrue
            (Get<Glance>() ?? Object.Add<Glance>()).words = Texts.ItTakesMoreBlows;
            return;
        }
        if (remains != null)
        {
            var left = Object.Parent!.AddChild(Object.Name + "Remains", Object.LocalPosition);
            left.Add(new SpriteRenderer { Sprite = remains, SortingLayer = Sorting.Floor, Order = 30 });
        }
        Blast.Show(HitEffects.Splinters, Position + new Vector2(0, 0.5f));
        OnBroken();
        Object.Active = false;
        Set(false);
        ZoneManager.instance?.AdjustNavMaps();
    }
}
