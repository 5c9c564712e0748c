namespace LanternsBelow;

/// <summary>Water that boils and glows, because something is coming up there: within the ring nobody should be when the other one, which grows, has reached it.</summary>
public sealed class BoilingWater : Component
{
    const float ArmStays = 2.2f;
    const int UnderFeet = 10000;

    static readonly Colour glowing = new(0.4f, 1.5f, 1.3f, 0.9f), faint = glowing with { A = 0.4f };

    public static readonly Template
        Arm = Make("ReachingArm", radius: 0.5f, it =>
        {
            it.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
            it.Add<SpriteOrder>();
            it.Add(new Animator(new("creatures/tentacle")));
            it.Add(new GroundThorn { lifeTime = ArmStays });
        }),
        Body = Make("RisingBody", radius: 2.4f, it => it.Add(new GroundThorn { push = 500 }));

    GroundThorn thorn = null!;
    Line edge = null!, ring = null!;
    SceneObject glow = null!;

    static Template Make(string name, float radius, Action<SceneObject> more) => new("Effects/" + name, it =>
    {
        it.Layer = Layers.Bullet;
        it.Add(new CircleCollider { Radius = radius, IsTrigger = true });
        it.AddChild("Glow", at: new(0, 0.2f)).Add(new Lamp { Colour = new(0.3f, 1.4f, 1.2f), Radius = 1.7f + radius, Height = 0.4f, HasShadows = false });
        more(it);
        it.Add<BoilingWater>();
    });

    protected override void Wake()
    {
        (thorn, glow) = (Get<GroundThorn>()!, Object.Find("Glow")!);
        (edge, ring) = (Object.AddRing(width: 0.07f, Sorting.EnemyBodies), Object.AddRing(width: 0.07f, Sorting.EnemyBodies));
        (edge.Order, ring.Order, edge.Colour, ring.Colour) = (UnderFeet, UnderFeet, glowing, faint);
        edge.Object.LocalScale = new(thorn.radius);
        if (Get<Animator>() is not { } arm) return;
        arm.SetTrigger("Spawn");
        arm.Raised += it =>
        {
            if (it == "OnSpawnEnd") arm.SetTrigger("Death");
        };
    }

    protected override void Frame()
    {
        ring.Object.LocalScale = new(thorn.radius * thorn.ripeness);
        edge.Enabled = ring.Enabled = thorn.ripeness < 1;
        glow.Active = thorn.isDangerous;
    }
}
