namespace LanternsBelow;

/// <summary>Reddens the edges of the screen when the hero is hurt. While his health is low, his heart is heard, and items that heal light up.</summary>
public sealed class UIDangerView : Component
{
    /// <summary>Health below this share of its limit counts as low.</summary>
    public const float DangerousShare = 0.3f;

    const float BlowSeconds = 0.5f, BeatSeconds = 1.1f;
    const float LeastWound = 0.5f; // points of health
    const float FrightSeconds = 6; // seconds after a wound in which the heartbeat is heard even without a fight; after that it would be annoying

    public Image[] edges = [];
    public AudioClip[] heartbeat = AudioClip.LoadTakes("effects/heartbeat");

    UnitStatContainer? health, limit;
    float lastHealth, lastLimit; // in the last frame
    float blow; // how red the edges still are from the last wound, from 1 down to 0
    double nextBeatAt, frightUntil;

    public static void Build(SceneObject above) => above.Add(new UIDangerView { edges = above.AddEdges("wound") });

    protected override void Frame()
    {
        if (health == null)
        {
            if (PlayerManager.instancePlayer?.playerStatsManager is not { } stats) return;
            health = stats.health;
            limit = stats.healthLimit;
        }
        float now = health.Value, share = now / Math.Max(1, limit!.Value);
        bool isWound = now < lastHealth - LeastWound && limit.Value >= lastLimit; // health also sinks with its limit, when he takes off an item
        if (isWound)
        {
            blow = 1;
            frightUntil = Time.Now + FrightSeconds;
        }
        lastHealth = now;
        lastLimit = limit.Value;
        blow = Math.Max(0, blow - Time.Delta / BlowSeconds);
        if (share is > 0 and < DangerousShare && Time.Now > nextBeatAt) Beat();
        ShowEdges(share);
    }

    void Beat()
    {
        nextBeatAt = Time.Now + BeatSeconds;
        if (Time.Now < frightUntil || ZoneManager.instance?.actualRoom is { isLiveMonsters: true })
            UISoundsManager.Instance?.PlayAny(heartbeat);
        GameplayUIView.Inst?.screen.equipPanel.LightUp(UnitStat.Health);
    }

    void ShowEdges(float share)
    {
        float lowHealth = share < DangerousShare ? 0.75f - share / DangerousShare / 4 : 0; // from 0.5, rising to 0.75 as his health sinks
        float strength = MathF.Ceiling(4 * Math.Max(blow, lowHealth)) / 4; // in four steps
        foreach (var edge in edges)
        {
            edge.Enabled = strength > 0;
            edge.Tint = new(1, 1, 1, Math.Clamp(strength, 0, 1));
        }
    }
}
