namespace LanternsBelow;

/// <summary>Where an enemy turns to, from where it shoots, whether it would hit, and how that sounds.</summary>
public partial class UnitEnemy
{
    const float AtTheMuzzle = 0.05f, ShotRadius = 0.1f, LookBehind = 1; // as thick as what they shoot

    /// <summary>How near the hero is when nothing can stand between them.</summary>
    const float TouchDistance = 0.8f;

    /// <summary>How steeply up or down the picture the hero must be for a gun to be raised or lowered.</summary>
    const float SteepSlope = 0.32f;

    static readonly Layer hitPlayerMask = Layers.Player | Layers.Border | Layers.Wall | Layers.Item | Layers.Veil;
    static RayHit[] hitResults = new RayHit[20];

    /// <summary>Whether the hero stands where nobody finds a good place to shoot at him: then it shoots from where it is.</summary>
    public bool hasNoPlace { get; private set; }

    /// <summary>Whether its shots go straight to the left or right: they would miss from any other place, so it comes to the hero instead.</summary>
    protected virtual bool ShootsLevel => false;

    /// <summary>Tells whether it can shoot at the hero: roughly to the left or right only, at a distance that suits its weapon, and not into walls.</summary>
    public bool IsPlayerInShootArea()
    {
        if (Player == null || room.isHeroSafe) return false;
        if (hasNoPlace && !ShootsLevel && GetDistanceToPlayer() <= rangedParameters.AtkRange) return CanHitPlayer();
        if (!IsWithinShootRange()) return false;
        if (isTouching) return true;
        float angle = AngleHelper.Vector2Angle(Player.Center + UnitParts.Chest - GetShootPosition());
        float allowed = rangedParameters.shootingAngle;
        return (angle <= allowed || MathF.Abs(angle - 180) <= allowed || angle >= 360 - allowed) && CanHitPlayer();
    }

    /// <summary>
    /// Tells whether nothing stands between the muzzle and the hero. A muzzle that reaches into a wall shoots out of it; one in a thing shoots past it, but
    /// not upwards, where the thing would be before it.
    /// </summary>
    public bool CanHitPlayer() => isTouching || isInPicture && CanHitPlayerFrom(GetShootPosition());

    bool CanHitPlayerFrom(Vector2 origin)
    {
        var way = Player!.Position + UnitParts.Chest - origin;
        bool isUp = AngleHelper.Vector2Direction4(way) == Direction4.Up, isInWall = false;
        SceneObject? ignored = null;
        int count = Physics.CircleCast(origin, ShotRadius, way, way.Length() + LookBehind, hitPlayerMask, hitResults);
        for (int i = 0; i < count; i++)
        {
            var hit = hitResults[i];
            if (hit.Object.Layer == Layers.Wall && (isInWall || hit.Distance < AtTheMuzzle))
            {
                isInWall = true;
                continue;
            }
            if (hit.Object.Layer == Layers.Player) return true;
            isInWall = false;
            if (hit.Object == ignored && !isUp) continue;
            if (isUp || hit.Distance >= AtTheMuzzle) return false;
            ignored = hit.Object;
        }
        return false;
    }

    /// <summary>
    /// Finds a place beside the hero, on the unit's side if there is room, from which he can be shot at and where nobody else stands; further away, if he
    /// stands behind something. Where there is none, it comes to him.
    /// </summary>
    public Vector2 GetClosestShootingPoint(float attackDistance)
    {
        const int Tries = 20;
        Vector2? shared = null;
        var floor = NavMapManager.Instance!.roomBoundsOnly; // nobody stands with half of himself in a wall
        var hero = Player!.Position;
        for (int i = 0; i < Tries; i++)
        {
            float distance = i < 5 ? attackDistance : i < 10 ? Rng.Real(attackDistance, rangedParameters.AtkRange)
                : Rng.Real(rangedParameters.minShootRange + 0.2f, attackDistance);
            float reach = MathF.Tan(rangedParameters.shootingAngle * MathF.PI / 180) * Math.Max(0, distance - MathF.Abs(GetShootPosition().X - Position.X));
            float offset = Rng.Real(-reach, reach), side = hero.X > Position.X ? -distance : distance;
            var point = hero + new Vector2(side, offset);
            if (!floor.IsOnFloor(point)) point.X = hero.X - side;
            if (!floor.IsOnFloor(point) || agent?.Map?.IsOnFloor(point) == false || !IsInPicture(point) || !CanHitPlayerFrom(point + UnitParts.Chest)) continue;
            hasNoPlace = false;
            if (agent is not { } feet || feet.IsAlone(point)) return point;
            shared ??= point;
        }
        hasNoPlace = shared == null;
        return shared ?? hero;
    }

    /// <summary>Where its shots come from, at the height of a chest, whoever holds the gun.</summary>
    public virtual Vector2 GetShootPosition() => HoldBack(GetPoint("muzzle", IsFlippingToAttack()) with { Y = Position.Y + UnitParts.Chest.Y });

    /// <summary>Puts the muzzle at a hero whom the shooter touches, since nobody shoots past him then.</summary>
    public Vector2 HoldBack(Vector2 muzzle) => isTouching ? muzzle with { X = Player!.Position.X } : muzzle;

    bool isTouching => Player != null && GetDistanceToPlayer() < TouchDistance;

    /// <summary>Where a named point of the picture is, as it stands now or if it looked that way; without such a point, its chest.</summary>
    public Vector2 GetPoint(string anchor, bool isLeft)
    {
        var sprite = spriteRenderer.Sprite;
        if (isLeft && sprite?.Flipped?.Find(anchor) is { } drawn) return Position + drawn;
        if (sprite?.Find(anchor) is not { } at) return Position + UnitParts.Chest;
        return Position + (isLeft ? at with { X = -at.X } : at);
    }

    /// <summary>Tells whether the hero is to the left.</summary>
    public bool IsFlippingToAttack() => Player is { } player && AngleHelper.Vector2Direction2(player.Center - Center) == Direction2.Left;

    /// <summary>Turns to the hero, and points the gun up or down the picture if he stands there. Tells whether he is to the left.</summary>
    public bool FlipToAttackDirection()
    {
        bool isLeft = IsFlippingToAttack();
        FlipSprite(isLeft);
        var way = Player is { } player ? player.Center - Center : default;
        anim.Facing = MathF.Abs(way.Y) < SteepSlope * MathF.Abs(way.X) ? 0 : 2 * MathF.Sign(way.Y);
        return isLeft;
    }

    public bool FlipToMovement()
    {
        float x = agent!.MovingDirection.X;
        if (MathF.Abs(x) < 0.05f) return false;
        FlipSprite(x < 0);
        return x < 0;
    }

    /// <summary>Turns the unit; flipped is looking to the left.</summary>
    public virtual void FlipSprite(bool isFlipped) => spriteRenderer.FlipX = isFlipped;

    /// <summary>Gives it another map of the floor, as flying ones need when they take off and land.</summary>
    public void SetNavAgentMap(NavMapType map) => agent?.Map = NavMapManager.Instance?.GetMap(map);

    public void PlayAttackSound()
    {
        if (meleeParams.attackSound != null) sfx?.PlaySound(meleeParams.attackSound.Takes);
        else sfx?.PlaySound(SoundClipType.Attack);
    }

    public void PlayShootSound() => sfx?.PlaySound(rangedParameters.shootSound?.Takes);
}
