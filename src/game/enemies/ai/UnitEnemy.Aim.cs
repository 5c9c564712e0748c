namespace LanternsBelow;

/// <summary>Whether an enemy can shoot at the hero, and from where.</summary>
public partial class UnitEnemy
{
    const float AtTheMuzzle = 0.05f; // tiles: what is nearer touches the muzzle
    const float ShotRadius = 0.1f; // tiles, as wide as a shot
    const float LookBehind = 1; // tiles that the line of fire is followed beyond the hero's chest
    const float TouchDistance = 0.8f; // tiles: nothing fits between the enemy and a hero who is nearer

    static readonly Layer hitPlayerMask = Layers.Player | Layers.Border | Layers.Wall | Layers.Item | Layers.Veil;
    static RayHit[] hitResults = new RayHit[20];

    /// <summary>Whether <see cref="GetClosestShootingPoint"/> has found no place. Then it shoots from where it is.</summary>
    public bool hasNoPlace { get; private set; }

    /// <summary>Whether it can only shoot straight to the left or right. Without a good place it comes to the hero, since it would miss.</summary>
    protected virtual bool ShootsLevel => false;

    /// <summary>Tells whether it can shoot at the hero: he must be in range, roughly to the left or right, with nothing in between.</summary>
    public bool IsPlayerInShootArea()
    {
        if (Player == null || room.isHeroSafe) return false;
        bool shootsFromHere = hasNoPlace && !ShootsLevel && GetDistanceToPlayer() <= rangedParameters.AtkRange;
        if (shootsFromHere) return CanHitPlayer();
        if (!IsWithinShootRange()) return false;
        if (isTouchingHero) return true;
        float angle = AngleHelper.Vector2Angle(Player.Center + UnitParts.Chest - GetShootPosition());
        float slope = MathF.Abs(MathF.IEEERemainder(angle, 180)); // degrees above or below the line to the left or right
        return slope <= rangedParameters.shootingAngle && CanHitPlayer();
    }

    /// <summary>Tells whether nothing stands between the muzzle and the hero.</summary>
    public bool CanHitPlayer() => isTouchingHero || isInPicture && CanHitPlayerFrom(GetShootPosition());

    /// <summary>
    /// The same for a muzzle at another place. A wall or a thing that the muzzle touches does not stop the shot, but a thing does if the shot goes up in the
    /// picture: then the thing stands between the enemy and the hero.
    /// </summary>
    bool CanHitPlayerFrom(Vector2 origin)
    {
        var toHero = Player!.Position + UnitParts.Chest - origin;
        bool isUp = AngleHelper.Vector2Direction4(toHero) == Direction4.Up;
        bool isInWall = false; // whether the shot is still in a wall that the muzzle touches
        SceneObject? ignored = null; // the thing that the muzzle touches: the shot may meet several of its parts
        int count = Physics.CircleCast(origin, ShotRadius, toHero, toHero.Length() + LookBehind, hitPlayerMask, hitResults);
        for (int i = 0; i < count; i++)
        {
            var hit = hitResults[i];
            if (hit.Object.Layer == Layers.Player) return true;
            bool isTouched = hit.Distance < AtTheMuzzle;
            isInWall = hit.Object.Layer == Layers.Wall && (isInWall || isTouched); // the pieces of a wall lie one behind the other: the shot passes all
            if (isInWall || hit.Object == ignored) continue;
            if (isUp || !isTouched) return false;
            ignored = hit.Object;
        }
        return false;
    }

    /// <summary>
    /// Finds a place to shoot at the hero from: beside him, on the enemy's side if there is room, and where no other enemy stands if possible. Returns the
    /// hero's own place if there is none.
    /// <para>Since it aims only shootingAngle degrees up and down, the places lie in two wedges, which open from the hero to the left and to the right.</para>
    /// </summary>
    public Vector2 GetClosestShootingPoint(float attackDistance)
    {
        const int Tries = 20;
        Vector2? shared = null; // the first good place at which another enemy stands
        for (int i = 0; i < Tries; i++)
        {
            // at the wanted distance, then further away, and at last nearer
            float distance = i switch
            {
                < 5 => attackDistance,
                < 10 => Rng.Real(attackDistance, rangedParameters.AtkRange),
                _ => Rng.Real(rangedParameters.minShootRange + 0.2f, attackDistance),
            };
            var place = ChoosePlaceBesideHero(distance);
            if (!CanShootFrom(place)) continue;
            hasNoPlace = false;
            if (agent?.IsAlone(place) ?? true) return place;
            shared ??= place;
        }
        hasNoPlace = shared == null;
        return shared ?? Player!.Position;
    }

    /// <summary>Chooses a place in one of the two wedges: in the one on the enemy's side of the hero, unless the room ends there.</summary>
    Vector2 ChoosePlaceBesideHero(float distance)
    {
        var hero = Player!.Position;
        float fromMuzzle = Math.Max(0, distance - MathF.Abs(GetShootPosition().X - Position.X));
        float halfHeight = fromMuzzle * MathF.Tan(rangedParameters.shootingAngle * MathF.PI / 180); // of the wedge at this distance
        float aside = hero.X > Position.X ? -distance : distance;
        var place = hero + new Vector2(aside, Rng.Real(-halfHeight, halfHeight));
        return RoomFloor.IsOnFloor(place) ? place : place with { X = hero.X - aside };
    }

    bool CanShootFrom(Vector2 place)
    {
        bool canStandThere = RoomFloor.IsOnFloor(place) && (agent?.Map?.IsOnFloor(place) ?? true);
        return canStandThere && IsInPicture(place) && CanHitPlayerFrom(place + UnitParts.Chest);
    }

    /// <summary>The floor without its edge: a place there would put half of the enemy into a wall.</summary>
    static NavMap RoomFloor => NavMapManager.Instance!.roomBoundsOnly;

    /// <summary>Where its shots begin: at the muzzle, but for all enemies at the height of a chest.</summary>
    public virtual Vector2 GetShootPosition() => KeepBeforeHero(GetPoint("muzzle", IsFlippingToAttack()) with { Y = Position.Y + UnitParts.Chest.Y });

    /// <summary>Moves the muzzle back to a hero whom the enemy touches, or the shot would begin behind the hero.</summary>
    public Vector2 KeepBeforeHero(Vector2 muzzle) => isTouchingHero ? muzzle with { X = Player!.Position.X } : muzzle;

    bool isTouchingHero => Player != null && GetDistanceToPlayer() < TouchDistance;

    /// <summary>Returns where a named point of the picture is when the enemy looks to the left or right; its chest if there is no such point.</summary>
    public Vector2 GetPoint(string anchor, bool isLeft)
    {
        var sprite = spriteRenderer.Sprite;
        if (isLeft && sprite?.Flipped?.Find(anchor) is { } drawn) return Position + drawn;
        if (sprite?.Find(anchor) is not { } at) return Position + UnitParts.Chest;
        return Position + (isLeft ? at with { X = -at.X } : at);
    }
}
