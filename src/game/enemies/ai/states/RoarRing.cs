namespace LanternsBelow;

/// <summary>A ring that grows and vanishes, again and again. Some kinds daze the hero, once: if he stands within when the first ring has grown.</summary>
public sealed class RoarRing : Component
{
    const float Period = 0.45f; // seconds in which a ring grows
    const float HarmlessReach = 2; // tiles to which it grows if it dazes nobody

    public static readonly Template Template = Ring("Roar", dazes: 0), Dazing = Ring("DazingRoar", dazes: 2), FarDazing = Ring("FarDazingRoar", dazes: 3.5f);

    public float reach; // tiles within which it dazes the hero; 0 if it is harmless
    public EffectContainer effect = EffectWords.Read("Stun 50~1"); // slows by 50 percent for a second

    float time; // seconds since the roar began

    static Template Ring(string name, float dazes) => new("Effects/" + name, it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/doors").Sprites["ring"], SortingLayer = Sorting.Effects });
        it.Add(new RoarRing { reach = dazes });
    });

    protected override void SwitchedOn() => time = 0;

    protected override void Frame()
    {
        bool wasFirstRing = time < Period;
        time += Time.Delta;
        if (wasFirstRing && time >= Period) Daze();
        float part = time % Period / Period; // how much of its growth the ring has behind it
        float radius = part * (reach > 0 ? reach : HarmlessReach);
        Object.LocalScale = new(0.2f + 2 * radius); // its picture is one tile wide; 0.2 so that it never vanishes quite
        Get<SpriteRenderer>()!.Colour = new(1, 1, 1, 0.6f * (1 - part));
    }

    void Daze()
    {
        if (PlayerManager.instancePlayer is not { isDead: false } player) return;
        bool isWithin = Vector2.Distance(player.Position + UnitParts.Chest, Position) <= reach;
        if (isWithin) player.SetEffects([effect], this);
    }
}
