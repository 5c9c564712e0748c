namespace LanternsBelow;

/// <summary>The projectiles that guns fire.</summary>
public static class Bullets
{
    static readonly Layer Solid = Layers.Wall | Layers.Border | Layers.Item;

    public static readonly Template Revolver = new("Bullets/Revolver", it => Shot(it, "bullet", Layers.Enemy));
    public static readonly Template Rifle = new("Bullets/Rifle", it => Shot(it, "bullet", Layers.Player));

    static void Shot(SceneObject it, string sprite, Layer targets)
    {
        it.Layer = Layers.Bullet;
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/effects").Sprites[sprite], SortingLayer = Sorting.Effects, Glow = 0.8f });
        it.Add(new CircleCollider { Radius = 0.1f, IsTrigger = true });
        it.Add(new Lamp { Colour = new(0.9f, 0.6f, 0.3f), Radius = 1.5f, Height = 0.5f, HasShadows = false });
        it.Add(new Bullet { all = Solid | targets, enemy = targets, impactAnimation = ShotEffects.BulletImpact });
    }
}
