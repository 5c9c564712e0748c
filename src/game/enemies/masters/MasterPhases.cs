namespace LanternsBelow;

/// <summary>Divides a master's fight into phases. Each begins when his health has fallen to a share: he cries out, and he and his arena may change.</summary>
public sealed class MasterPhases : Component
{
    const float CryTime = 0.9f; // seconds
    const float MinLightRadius = 3; // tiles

    public float[] shares = []; // of his health, at which the next phases begin
    public Lamp light = null!;
    public float speedPerPhase; // tiles a second by which each phase makes the master faster

    /// <summary>The number of the phase that begins: 1 is the second.</summary>
    public event Action<int>? OnPhase;

    UnitEnemy master = null!;

    public int phase { get; private set; }

    protected override void Wake() => master = Get<UnitEnemy>()!;

    protected override void Frame()
    {
        if (master.isDead || phase == shares.Length) return;
        var stats = master.unitStatsManager;
        if (stats.health.Value > shares[phase] * stats.healthLimit.Value) return;
        phase++;
        stats.AddStatValue(UnitStat.MovementSpeed, speedPerPhase);
        Cry();
        SoundManager.Instance?.EnterMusicPart(phase);
        OnPhase?.Invoke(phase);
    }

    void Cry()
    {
        light.Enabled = true;
        light.Radius = MinLightRadius + phase;
        master.sfx?.PlaySound(SoundClipType.Special);
        CameraManager.Instance?.Shake(1, time: 0.3f);
        var mouth = master.GetPoint("head", master.spriteRenderer.FlipX);
        RoarRing.Template.Instantiate(mouth, parent: master.room.Object).DestroyAfter(CryTime);
    }
}
