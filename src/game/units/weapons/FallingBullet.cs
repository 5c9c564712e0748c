namespace LanternsBelow;

/// <summary>A shell that rises out of sight and comes down near the hero, where its shadow grows.</summary>
public sealed class FallingBullet : Bullet
{
    const float VerticalOffset = 15; // tiles that it rises, and falls: out of the picture

    public SpriteRenderer rising = null!; // the shell as it leaves the gun
    public SpriteRenderer falling = null!; // the shell as it comes down
    public SpriteRenderer shadow = null!; // on the floor
    public float timeToReachCeilng = 0.5f; // seconds from the start until it is out of the picture
    public float timeToFall = 1.2f; // seconds from the start until it explodes
    public float radiusMultiplier = 1.5f; // the most tiles beside the hero
    public Template? remains; // what the explosion leaves on the floor for a while
    public float remainsTime = 6; // seconds

    Vector2 launchPlace, landingPlace;
    float time; // seconds since the start
    bool isInRoom; // whether it comes down in the room, and not behind a wall

    public override void Initialize(float speed, float shotRange, List<Damage>? damage, List<EffectContainer>? specialEffects = null, int divider = 1,
        float ttlAfterCollision = 0)
    {
        var explosion = Get<ExplosionComponent>()!;
        explosion.allDamage = damage ?? explosion.allDamage;
        explosion.specialEffects = specialEffects ?? explosion.specialEffects;
        launchPlace = Position;
        landingPlace = (PlayerManager.instancePlayer?.Center ?? Position) + Rng.InsideCircle() * radiusMultiplier;
        isInRoom = ZoneManager.instance!.actualRoom!.IsPointWithinRoom(landingPlace);
        isAlive = true;
        isInstant = true; // the base class neither moves it nor lets it hit: it falls, and explodes
        time = 0;
        Object.LocalRotation = 0;
        Position = landingPlace;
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
        if (isInRoom) remains?.Instantiate(landingPlace, parent: ZoneManager.instance!.actualRoom!.Object).DestroyAfter(remainsTime);
        Return();
    }

    void Show()
    {
        float risenPart = time / timeToReachCeilng;
        float fallenPart = Math.Min(1, time / timeToFall);
        rising.Enabled = risenPart < 1;
        rising.Object.Position = launchPlace + new Vector2(0, VerticalOffset * risenPart);
        falling.Object.Position = landingPlace + new Vector2(0, VerticalOffset * (1 - fallenPart));
        shadow.Object.LocalScale = new(fallenPart);
        Get<DangerRing>()!.ripeness = isInRoom ? fallenPart : 1; // outside the room, 1 hides the ring
    }
}
