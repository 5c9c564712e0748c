namespace LanternsBelow;

/// <summary>Keeps units near a fire from growing cold, while the fire burns.</summary>
public sealed class Warmth : Component
{
    public const float Reach = 2.6f;

    static List<Warmth> burning = [];

    public static bool IsAt(Vector2 place, float reach = Reach) => burning.Exists(it => Vector2.Distance(it.Position, place) < reach);

    protected override void SwitchedOn() => burning.Add(this);
    protected override void SwitchedOff() => burning.Remove(this);

    /// <summary>Lets the hero feel the cold, and his breath be seen, in each room with a fire.</summary>
    protected override void Frame() => Cold.AddToHero();
}
