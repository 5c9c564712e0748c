namespace LanternsBelow;

/// <summary>An arm that grows out of a locked door, stirs, and hurts a hero who touches it.</summary>
public sealed class DoorTentacle : Component
{
    const float GrowSeconds = 0.5f;
    const float Opacity = 0.5f;
    const float MostAside = 0.15f; // tiles by which it may grow beside its usual place

    public Damage damage = new(DamageType.Physical, 1);

    SpriteRenderer picture = null!;
    Vector2 home; // its usual place
    float turn; // degrees by which it leans when it is still
    float grown; // how much of it is out of the door, from 0 to 1
    float stirsFor; // for how many seconds it has stirred; below 0 before it begins
    bool isVanishing; // whether it shrinks, and does not come back before Grow

    protected override void Wake()
    {
        picture = Get<SpriteRenderer>()!;
        turn = Object.LocalRotation;
        home = Object.LocalPosition;
    }

    protected override void SwitchedOn() => grown = 0;

    /// <summary>
    /// Lets the arm grow, shifted a little each time. It throws the game's own dice, though it is only seen: with other dice, the same seed would give other
    /// fights from now on.
    /// </summary>
    public void Grow(float stirAfter)
    {
        isVanishing = false;
        stirsFor = -stirAfter;
        picture.FlipX = RandomHelper.Coin();
        Object.LocalPosition = home + new Vector2(Rng.Real(-MostAside, MostAside), 0);
    }

    public void Vanish() => isVanishing = true;

    protected override void Frame()
    {
        stirsFor += Time.Delta;
        grown = Math.Clamp(grown + (isVanishing ? -1 : 1) * Time.Delta / GrowSeconds, 0, 1);
        picture.Colour = new(1, 1, 1, Opacity * grown);
        Object.LocalScale = new(1, 0.05f + 0.95f * grown);
        Object.LocalRotation = turn + 9 * MathF.Sin(Math.Max(0, stirsFor) * 2.1f);
    }

    protected override void ContactStayed(Collider mine, Collider other) => ContactBegan(mine, other);

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (!Feet.AreHeros(other) || !CollisionDamageTimer.IsCanAttack()) return;
        PlayerManager.instancePlayer?.SetDamage(damage, this);
        DoorCloseEffect.Explain();
    }
}

/// <summary>Lets arms hurt the hero once a second, however many he touches.</summary>
public static class CollisionDamageTimer
{
    const float Pause = 1; // seconds

    static double lastDamageTime;

    /// <summary>Tells whether an arm may hurt the hero now. If so, the pause until the next time begins.</summary>
    public static bool IsCanAttack()
    {
        if (Time.Now <= lastDamageTime + Pause) return false;
        lastDamageTime = Time.Now; // the arm that asks hurts the hero now
        return true;
    }
}
