namespace LanternsBelow;

/// <summary>A shell that rises out of sight and comes down near the hero, where its shadow grows.</summary>
public sealed class FallingBullet : Bullet
{
    const float VerticalOffset = 15; // tiles

    /// <summary>The shell as it leaves the gun, as it comes down, and its shadow on the floor.</summary>
    public SpriteRenderer rising = null!, falling = null!, shadow = null!;
    public float timeToReachCeilng = 0.5f, timeToFall = 1.2f; // seconds, both from the start
    public float radiusMultiplier = 1.5f; // the most tiles beside the hero
    public Template? remains; // what the explosion leaves on the floor for a while
    public float remainsTime = 6; // seconds

    Vector2 launch, landing;
    float time;
    bool isInRoom;

    public override void Initialize(float speed, float shotRange, List<Damage>? damage, List<EffectContainer>? specialEffects = null, int divider = 1,
        float ttlAfterCollision = 0)
    {
        var explosion = Get<ExplosionComponent>()!;
        explosion.allDamage = damage ?? explosion.allDamage;
        explosion.specialEffects = specialEffects ?? explosion.specialEffects;
        launch = Position;
        landing = (PlayerManager.instancePlayer?.Center ?? Position) + Rng.InsideCircle() * radiusMultiplier;
        isInRoom = ZoneManager.instance!.actualRoom!.IsPointWithinRoom(landing);
        isAlive = true;
        isInstant = true; // the base class neither moves it nor lets it hit: it falls, and explodes
        time = 0;
        Object.LocalRotation = 0;
        Position = landing;
        Show();
    }

    protected override void Frame()
    {
        base.Frame();
        if (!isAlive) return;
        time += Time.Delta;
        Show();
        if (time < timeToFall) return;
        CameraManager.Instance?.Shake(1, time: 0.2f);
        Get<ExplosionComponent>()!.Explode();
        if (isInRoom) remains?.Instantiate(landing, parent: ZoneManager.instance!.actualRoom!.Object).DestroyAfter(remainsTime);
        Return();
    }

    void Show()
    {
        float up = time / timeToReachCeilng, down = Math.Min(1, time / timeToFall);
        rising.Enabled = up < 1;
        rising.Object.Position = launch + new Vector2(0, VerticalOffset * up);
        falling.Object.Position = landing + new Vector2(0, VerticalOffset * (1 - down));
        shadow.Object.LocalScale = new(down);
        Get<DangerRing>()!.ripeness = isInRoom ? down : 1; // outside the room, 1 hides the ring
    }
}
