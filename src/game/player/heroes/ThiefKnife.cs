namespace LanternsBelow;

/// <summary>A thrown knife. It holds the properties of the throw, since the hero carries no other weapon for it.</summary>
public class ThiefKnife : Bullet
{
    public RangedWeaponParams rangedWeaponSettings = new();
    public bool rotate;
    public float rotationSpeed = 500; // degrees a second

    SceneObject? blade;

    protected override void FirstFrame() => blade = Object.Find("Sprite");

    protected override void Frame()
    {
        if (rotate && isAlive) blade?.LocalRotation += rotationSpeed * Time.Delta;
        base.Frame();
    }
}

/// <summary>A knife that explodes where it ends. Only the explosion does damage.</summary>
public sealed class ThiefKnifeExplosive : ThiefKnife
{
    protected override void Hit(Unit target, Collider collider, Vector2 hitPoint) { }

    protected override void ShowHitVisuals(Vector2 hitPoint, bool isTrueHit) => Get<ExplosionComponent>()!.Explode();
}
