namespace LanternsBelow;

/// <summary>Glass that breaks only at a very strong blow or shot. A chest that stands in it can be opened then.</summary>
public sealed class ThickGlass : Component, ISavedThing
{
    const float Thickness = 20; // the least damage that breaks it

    Chest? inside;

    public bool isBroken { get; private set; }
    public string[] savedState { get => [isBroken ? "broken" : "whole"]; set => isBroken = value is ["broken"]; }

    protected override void Wake() => Struck.Add(Object, Strike);

    protected override void FirstFrame()
    {
        inside = Object.GetAbove<Room>()!.Object.AllBelow<Chest>().Find(it => Vector2.Distance(it.Position, Position) < 0.5f);
        inside?.Object.Active = isBroken;
        Object.Active = !isBroken;
    }

    void Strike(Damage damage)
    {
        isBroken = damage.value >= Thickness;
        SoundManager.PlayAt(isBroken ? "effects/break_glass" : "effects/hit_glass", Position);
        if (!isBroken) return;
        Blast.Show(HitEffects.Sparks, Position + new Vector2(0, 1));
        inside?.Object.Active = true;
        Object.Active = false;
        ZoneManager.instance?.AdjustNavMaps();
    }
}
