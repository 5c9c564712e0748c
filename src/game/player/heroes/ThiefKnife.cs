namespace LanternsBelow;

/// <summary>A thrown knife. The weapon's numbers lie with it, as it is what the hero carries.</summary>
public class ThiefKnife : Bullet
{
    public RangedWeaponParams rangedWeaponSettings = new();
    public bool rotate;
    public float rotationSpeed = 500;

    SceneObject? blade;

    protected override void FirstFrame() => blade = Object.Find("Sprite");

    protected override void Frame()
    {
        if (rotate && isAlive) blade?.LocalRotation += rotationSpeed * Time.Delta;
        base.Frame();
    }
}

/// <summary>A knife with a charge: the blast does its own damage, wherever the knife ends.</summary>
public sealed class ThiefKnifeExplosive : ThiefKnife
{
    protected override void Hit(Unit target, Collider collider, Vector2 hitPoint) { }

    protected override void ShowHitVisuals(Vector2 hitPoint, bool isTrueHit) => Get<ExplosionComponent>()!.Explode();
}
