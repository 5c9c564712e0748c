namespace LanternsBelow;

/// <summary>The flash at the muzzle of a hero's gun.</summary>
public sealed class GunFire : AnimationListener
{
    public SceneObject flash = null!; // the bright part, which is over first
    ObjectPoolPool<GunFire> pool = null!;
    SpriteRenderer? shooter;

    /// <param name="shooter">it follows his muzzle while the flash is seen; the smoke stays behind</param>
    public void Init(int spriteSortingOrder, ObjectPoolPool<GunFire> pool, SpriteRenderer? shooter = null)
    {
        this.pool = pool;
        this.shooter = shooter;
        if (Get<SpriteRenderer>() is { } sprite)
        {
            sprite.SortingLayer = Sorting.Player;
            sprite.Order = spriteSortingOrder;
        }
        flash.Active = true;
    }

    public void TurnOffFlash() => flash.Active = false;

    public void ReturnToPool() => pool.Return(this);

    protected override void LateFrame()
    {
        if (flash.Active && shooter != null && FindMuzzle(shooter) is { } muzzle) Position = muzzle;
    }

    /// <summary>Finds the muzzle of the weapon that a hero holds in the picture now shown, if that has one.</summary>
    public static Vector2? FindMuzzle(SpriteRenderer shooter)
    {
        var muzzle = shooter.AnchorOfHeld("muzzle");
        return muzzle == default ? null : shooter.Position + muzzle;
    }

    protected override void Hear(string animationEvent)
    {
        if (animationEvent == "OnFlashOver") TurnOffFlash();
        else if (animationEvent == "OnAnimationOver") ReturnToPool();
    }
}

/// <summary>The flash of an enemy's gun.</summary>
public sealed class CultistGunfire : AnimationListener
{
    const float AnimationSpeed = 5;

    public SpriteRenderer spriteRenderer = null!;

    public void Init(int spriteSortingOrder)
    {
        anim?.Speed = AnimationSpeed;
        spriteRenderer.SortingLayer = Sorting.Player;
        spriteRenderer.Order = spriteSortingOrder;
    }

    public void OnGunFireLastFrame() => Leave();

    protected override void Hear(string animationEvent)
    {
        if (animationEvent == nameof(OnGunFireLastFrame)) OnGunFireLastFrame();
    }
}
