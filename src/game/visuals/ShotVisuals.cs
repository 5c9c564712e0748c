namespace LanternsBelow;

/// <summary>The flash at the muzzle of a hero's gun.</summary>
public sealed class GunFire : AnimationListener
{
    /// <summary>The bright part, which is over first.</summary>
    public SceneObject flash = null!;

    ObjectPoolPool<GunFire> pool = null!;
    SpriteRenderer? shooter;

    /// <param name="pool">where it goes back to</param>
    /// <param name="shooter">whose muzzle it stays at while it burns; the smoke is left behind</param>
    public void Init(int spriteSortingOrder, ObjectPoolPool<GunFire> pool, SpriteRenderer? shooter = null)
    {
        (this.pool, this.shooter) = (pool, shooter);
        if (Get<SpriteRenderer>() is { } sprite) (sprite.SortingLayer, sprite.Order) = (Sorting.Player, spriteSortingOrder);
        flash.Active = true;
    }

    public void TurnOffFlash() => flash.Active = false;

    public void ReturnToPool() => pool.Return(this);

    protected override void LateFrame()
    {
        if (flash.Active && shooter?.Anchor("muzzle") is { } muzzle && muzzle != default) Position = shooter.Position + muzzle;
    }

    protected override void Hear(string animationEvent)
    {
        if (animationEvent == "OnFlashOver") TurnOffFlash();
        else if (animationEvent == "OnAnimationOver") ReturnToPool();
    }
}

/// <summary>The flash of an enemy's gun, lit in its own colour.</summary>
public sealed class CultistGunfire : AnimationListener
{
    const float AnimationSpeed = 5;

    public SpriteRenderer spriteRenderer = null!;

    public void Init(int spriteSortingOrder)
    {
        anim?.Speed = AnimationSpeed;
        (spriteRenderer.SortingLayer, spriteRenderer.Order) = (Sorting.Player, spriteSortingOrder);
    }

    public void OnGunFireLastFrame() => Leave();

    protected override void Hear(string animationEvent)
    {
        if (animationEvent == nameof(OnGunFireLastFrame)) OnGunFireLastFrame();
    }
}

/// <summary>Dust and sparks where a bullet went in.</summary>
public sealed class BulletImpactAnimation : AnimationListener
{
    protected override void Hear(string animationEvent)
    {
        if (animationEvent == "OnAnimationEnd") Leave();
    }
}

/// <summary>A streak that runs ahead to where the bullet hits.</summary>
public sealed class BulletTrail : Component
{
    const float Gap = 0.5f;

    Line lineRenderer = null!;
    SpriteOrder spriteOrder = null!;
    ObjectPoolPool<BulletTrail>? pool;
    Vector2 start, destination;
    float time, length;

    public void Init(Vector2 destination, Vector2 directionVector, Direction4 shotDirection, float time, ObjectPoolPool<BulletTrail> pool)
    {
        (this.pool, this.destination, this.time) = (pool, destination, time);
        lineRenderer.SortingLayer = Sorting.Player;
        bool isUp = shotDirection == Direction4.Up;
        spriteOrder.sortingOrderTweak = isUp ? -1 : 5;
        spriteOrder.referenceSceneObject = isUp ? Object.Find("BottomDepthReference") : null;
        spriteOrder.UpdateOrder();
        Object.LocalScale = Vector2.One;
        float distance = Vector2.Distance(Position, destination);
        if (distance < Gap) pool.Return(this);
        else if (distance < length + Gap) StartRoutine(Stay((distance - Gap) / length));
        else StartRoutine(Fly(Position + directionVector * (length + Gap)));
    }

    protected override void Wake()
    {
        (lineRenderer, spriteOrder) = (Get<Line>()!, Get<SpriteOrder>()!);
        length = Vector2.Distance(lineRenderer.Points[0], lineRenderer.Points[1]);
    }

    IEnumerator<Wait> Stay(float part)
    {
        Object.LocalScale = new(part, 1);
        Position = destination;
        yield return Wait.Seconds(time);
        pool!.Return(this);
    }

    IEnumerator<Wait> Fly(Vector2 from)
    {
        Position = start = from;
        for (float passed = 0; passed < time; passed += Time.Delta)
        {
            Position = Vector2.Lerp(start, destination, passed / time);
            yield return Wait.Frame;
        }
        Position = destination;
        pool!.Return(this);
    }
}
