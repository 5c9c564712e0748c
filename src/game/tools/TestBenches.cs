namespace LanternsBelow;

/// <summary>For developers: T applies a bundle of effects to the hero.</summary>
public sealed class GlobalEffectTest : Component
{
    /// <summary>The template for the file of a test room. Change the bundle here.</summary>
    public static readonly Template Template = new("Tools/GlobalEffectTest",
        it => it.Add(new GlobalEffectTest { effect = GlobalBundles.Get(GlobalEffectName.DagonCurse) }));

    public GlobalEffectsContainer effect = new();

    protected override void Frame()
    {
        if (Input.IsPressed(Key.T)) PlayerManager.instancePlayer?.effectsManager.SetEffect(GlobalEffectsFactory.GetGlobalEffect(effect));
    }
}

/// <summary>For developers: T drags the hero here, and U lets him go.</summary>
public sealed class PullObjectTest : Component
{
    public static readonly Template Template = new("Tools/PullObjectTest", it =>
    {
        it.Add(EnemySpells.Embrace());
        it.Add<PullObjectTest>();
    });

    bool isStarted;

    protected override void Frame()
    {
        if (!Input.IsPressed(isStarted ? Key.U : Key.T)) return;
        var pull = Get<PullObject>()!;
        isStarted = !isStarted;
        if (isStarted)
        {
            pull.target = PlayerManager.instancePlayer;
            pull.pullPoint = Position;
            pull.Execute();
        }
        else pull.Disable();
    }
}

/// <summary>For developers: T sets off every mine that lies about.</summary>
public sealed class MineTest : Component
{
    public static readonly Template Template = new("Tools/MineTest", it => it.Add<MineTest>());

    protected override void Frame()
    {
        if (!Input.IsPressed(Key.T)) return;
        foreach (var mine in Scene.All<Mine>()) mine.TriggerExplosion();
    }
}

/// <summary>For developers: logs in every frame what a flame would hit.</summary>
public sealed class FlamethrowerFlameTest : Component
{
    public static readonly Template Template = new("Tools/FlamethrowerFlameTest", it => it.Add(new FlamethrowerFlameTest
    {
        hitCollider = it.Add(new CapsuleCollider { Size = new(2, 0.8f), IsTrigger = true }),
    }));

    public CapsuleCollider hitCollider = null!;

    static Collider[] found = new Collider[32];

    int frame;

    protected override void Frame()
    {
        frame++;
        float radius = hitCollider.Size.Y / 2;
        Vector2 end = new(hitCollider.Size.X / 2 - radius, 0);
        int count = Physics.OverlapCapsule(Position - end, Position + end, radius, Layer.All, found);
        for (int i = 0; i < count; i++)
            if (found[i] != hitCollider) Log.Message($"Collided with: {found[i].Object.Name}: {frame}");
    }
}
