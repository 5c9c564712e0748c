namespace LanternsBelow;

/// <summary>Divides a boss's fight into phases. Each begins when his health has fallen to a share: he cries out, and he and his arena may change.</summary>
public sealed class BossPhases : Component
{
    const float CryTime = 0.9f; // seconds for which the ring of his cry is seen
    const float MinLightRadius = 3; // tiles; each phase adds one

    public float[] shares = []; // of his health, at which the second phase and the next ones begin
    public Lamp light = null!; // shines from the second phase on
    public float speedPerPhase; // tiles a second by which each phase makes the boss faster

    /// <summary>The number of the phase that begins: 1 is the second.</summary>
    public event Action<int>? OnPhase;

    UnitEnemy boss = null!;

    public int phase { get; private set; }

    protected override void Wake() => boss = Get<UnitEnemy>()!;

    protected override void Frame()
    {
        if (boss.isDead || phase == shares.Length) return;
        var stats = boss.unitStatsManager;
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
        boss.sfx?.PlaySound(SoundClipType.Special);
        CameraManager.Instance?.Shake(1, time: 0.3f);
        var mouth = boss.GetPoint("head", boss.spriteRenderer.FlipX);
        RoarRing.Template.Instantiate(mouth, parent: boss.room.Object).DestroyAfter(CryTime);
    }
}
