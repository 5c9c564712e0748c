namespace LanternsBelow;

/// <summary>A glow in the water, where an arm or a body will come up and strike.</summary>
public sealed class BoilingWater : Component
{
    const float ArmTime = 2.2f; // seconds after which an arm is gone

    static readonly Colour glowing = new(0.4f, 1.5f, 1.3f, 0.9f);

    public static readonly Template
        Arm = Make("ReachingArm", radius: 0.8f, it =>
        {
            it.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
            it.Add<SpriteOrder>();
            it.Add(new Animator(new("creatures/tentacle")));
            it.Add(new GroundThorn { lifeTime = ArmTime });
        }),
        Body = Make("RisingBody", radius: 2.6f, it => it.Add(new GroundThorn { push = 500 }));

    GroundThorn thorn = null!;
    SceneObject glow = null!;

    static Template Make(string name, float radius, Action<SceneObject> more) => new("Effects/" + name, it =>
    {
        it.AddChild("Glow", at: new(0, 0.2f)).Add(new Lamp { Colour = new(0.3f, 1.4f, 1.2f), Radius = 1.4f + radius, Height = 0.4f, HasShadows = false });
        it.Add(new DangerRing { radius = radius, colour = glowing });
        more(it);
        it.Add<BoilingWater>();
    });

    protected override void Wake()
    {
        thorn = Get<GroundThorn>()!;
        glow = Object.Find("Glow")!;
        if (Get<Animator>() is not { } animator) return; // only the arm has one
        animator.SetTrigger("Spawn");
        animator.Raised += clipEvent =>
        {
            if (clipEvent == "OnSpawnEnd") animator.SetTrigger("Death");
        };
    }

    protected override void Frame() => glow.Active = thorn.isDangerous;
}
