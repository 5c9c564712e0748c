using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A tennis machine that shoots balls along three lines at once, every two seconds. The Professor's shield throws them back.</summary>
public sealed class BallMachine : Component
{
    const float PauseTime = 2, WarningTime = 0.4f; // seconds
    const float Speed = 8.5f; // tiles a second
    const float Range = 24; // tiles

    static readonly float[] lines = [-2, 0.5f, 3]; // tiles above the machine's place

    public static readonly Template Ball = new("Bullets/TennisBall", it =>
    {
        Bullets.OfEnemies[0].Extend(it);
        it.Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/tillinghast").Sprites["tennis_ball"];
        it.Add(new Trail { Width = 0.18f, Lifetime = 0.16f, Colour = new(0.95f, 0.95f, 0.8f, 0.5f), SortingLayer = Sorting.Effects });
    });

    readonly Damage ballDamage = new(DamageType.Physical, 2.5f);
    float sinceShot; // seconds
    bool hasWarned, hasRemarked;

    protected override void FirstFrame()
    {
        ballDamage.value *= ZoneManager.instance?.zoneConfig?.GetStrength() ?? 1; // its damage grows with the chapter, as that of enemies does
        PlayerManager.instancePlayer?.Get<Shield>()?.OnBlocked += RemarkOnReturn;
    }

    protected override void Destroyed() => PlayerManager.instancePlayer?.Get<Shield>()?.OnBlocked -= RemarkOnReturn;

    void RemarkOnReturn()
    {
        if (hasRemarked || !IsRunning) return;
        hasRemarked = true;
        Line(Texts.ItCameBackOffMyShield).Run();
    }

    protected override void Frame()
    {
        if (Time.Scale == 0 || PlayerManager.instancePlayer is not { isDead: false }) return;
        sinceShot += Time.Delta;
        if (!hasWarned && sinceShot > PauseTime - WarningTime) Warn();
        if (sinceShot >= PauseTime) Shoot();
    }

    void Warn()
    {
        hasWarned = true;
        SoundManager.PlayAt("effects/wheel_turn", Position, volume: 0.7f);
        Get<SpriteRenderer>()!.Flash = 0.25f;
    }

    void Shoot()
    {
        sinceShot = 0;
        hasWarned = false;
        Get<SpriteRenderer>()!.Flash = 0;
        SoundManager.PlayAt("effects/pop", Position);
        foreach (float line in lines) Bullet.Launch(Ball, Position + new Vector2(-1, line), angle: 180).Initialize(Speed, Range, [ballDamage]);
    }
}
