namespace LanternsBelow;

/// <summary>What the states of an enemy make it do: turn, strike, shoot, vanish and appear.</summary>
public partial class UnitEnemy
{
    /// <summary>Whether it is in the air, on its way to the hero.</summary>
    public bool isLeaping => currentState is CommonJumpingMeleeAttack { hasLeapt: true };

    /// <summary>Tells whether the hero is to the left, so that the enemy must be flipped to attack him.</summary>
    public bool IsFlippingToAttack() => Player is { } player && AngleHelper.Vector2Direction2(player.Center - Center) == Direction2.Left;

    /// <summary>Turns to the hero, and points the gun up or down if he stands there. Tells whether he is to the left.</summary>
    public bool FlipToAttackDirection()
    {
        const float SteepSlope = 0.32f; // how steep the way to the hero must be for the gun to point up or down

        bool isLeft = IsFlippingToAttack();
        FlipSprite(isLeft);
        var toHero = Player is { } player ? player.Center - Center : default;
        bool isLevel = MathF.Abs(toHero.Y) < SteepSlope * MathF.Abs(toHero.X);
        anim.Facing = isLevel ? 0 : 2 * MathF.Sign(toHero.Y); // 2 and -2: a side view, with the gun pointing up or down
        return isLeft;
    }

    public void FlipToMovement()
    {
        float x = agent!.MovingDirection.X;
        bool isStraightUpOrDown = MathF.Abs(x) < 0.05f; // then it looks to the side to which it looked before
        if (!isStraightUpOrDown) FlipSprite(x < 0);
    }

    /// <summary>Turns the enemy; flipped, it looks to the left.</summary>
    public virtual void FlipSprite(bool isFlipped) => spriteRenderer.FlipX = isFlipped;

    /// <summary>Changes its map of the floor, for enemies that take off and land.</summary>
    public void SetNavAgentMap(NavMapType map) => agent?.Map = NavMapManager.Instance?.GetMap(map);

    /// <summary>Hurts the hero with a blow. The caller has checked that he is within reach.</summary>
    public void StrikePlayer()
    {
        meleeWeapon.AttackUnit(Player!, meleeParams);
        PlayAttackSound();
    }

    /// <summary>Shoots from the muzzle: at the hero, or straight to the left or right.</summary>
    public void Shoot(bool isLeft, bool isPrecise = true)
    {
        var muzzle = GetPoint("muzzle", isLeft);
        if (isPrecise) rangedWeapon.PreciseShot(muzzle);
        else rangedWeapon.DirectionShot(muzzle, isLeft ? Direction4.Left : Direction4.Right);
        PlayShootSound();
    }

    public void PlayAttackSound()
    {
        if (meleeParams.attackSound != null) sfx?.PlaySound(meleeParams.attackSound.Takes);
        else sfx?.PlaySound(SoundClipType.Attack);
    }

    public void PlayShootSound() => sfx?.PlaySound(rangedParameters.shootSound?.Takes);

    /// <summary>Shows the enemy, or hides it where nothing can hit it.</summary>
    public void SetVisibleAndHittable(bool isThere)
    {
        spriteRenderer.Enabled = shadow!.Enabled = damageReciever.Enabled = isThere;
        obstacleCollider?.Enabled = isThere;
    }

    /// <summary>Sets how clearly the enemy is seen, and its shadow.</summary>
    public void SetAlpha(float alpha)
    {
        spriteRenderer.Colour = spriteRenderer.Colour with { A = alpha };
        if (hideShadow) shadow!.Colour = shadow.Colour with { A = alpha / 2 };
    }
}
