namespace LanternsBelow;

/// <summary>The flashes, trails and impacts of shots.</summary>
public static class ShotEffects
{
    static readonly Colour Fire = new(1.9f, 1.4f, 0.75f);

    public static readonly Template
        /// <summary>The flash of a hero's gun. Its light goes out before its smoke is gone.</summary>
        GunFire = new("Effects/GunFire", it =>
        {
            HitEffects.Show<GunFire>(it, "GunFire");
            it.Get<GunFire>()!.flash = AddLight(it, Fire).Object;
        }),
        CultistGunfire = new("Effects/CultistGunfire", it =>
        {
            HitEffects.Show<CultistGunfire>(it, "CultistGunfire");
            it.Get<CultistGunfire>()!.spriteRenderer = it.Get<SpriteRenderer>()!;
            AddLight(it, Fire);
        }),
        BulletTrail = new("Effects/BulletTrail", it =>
        {
            it.Add(new Line { Points = { default, new(-1.1f, 0) }, Colour = new(1.5f, 1.15f, 0.7f, 0.7f), EndColour = new(1, 0.6f, 0.3f, 0) });
            it.Add<SpriteOrder>();
            it.AddChild("BottomDepthReference", at: new(0, -0.5f)); // a shot upwards is drawn as if it were here
            it.Add<BulletTrail>();
        }),
        BulletImpact = new("Effects/BulletImpact", it => HitEffects.Show<BulletImpactAnimation>(it, "BulletImpact"));

    static Lamp AddLight(SceneObject it, Colour colour) =>
        it.AddChild("Flash").Add(new Lamp { Colour = colour, Radius = 4.4f, Height = 0.8f, HasShadows = false });
}
