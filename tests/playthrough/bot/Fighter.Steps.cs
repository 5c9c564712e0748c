using LanternsBelow;

/// <summary>Where the hero steps in a fight.</summary>
sealed partial class Fighter
{
    const float Ahead = 0.7f; // tiles that a step is looked ahead
    const int RecklessAfter = 900; // frames without a hit

    Vector2 step; // the direction in which the hero walks now
    int sidestep; // -1, 0 or 1: passes the target on its right, not at all or on its left, as people never stand still
    Vector2 lookout; // a place from which to look for enemies that are not seen

    /// <summary>Looks a moment ahead in nine directions, and returns the one where it is least dangerous.</summary>
    Vector2 ChooseStep()
    {
        bool isTooFar = !isTargetSeen || IsBold || hasBlade || distance > reach - 0.3f || target is CultistTurret;
        var wanted = isTooFar ? Approach() : default;
        if (isTooFar && walker.IsLost)
        {
            keys.Press(Key.Space, pause: 60);
            return Walker.Straight(wanted);
        }
        if (!isTargetSeen && frame - lastHit > RecklessAfter) return Walker.Straight(wanted); // despite all dangers
        if ((ThingToStrike ?? PlaceToStand ?? FindTap()) is { } goal)
        {
            bool isThere = ThingToStrike != null && Aiming.IsWithinReach(hero, goal) || Vector2.Distance(hero.Position, goal) < 0.5f;
            wanted = isThere ? default : 2 * walker.To(goal, hero.Position).Normalized();
        }
        var threats = FindThreats();
        var toTarget = target.Position - hero.Position;
        var pastTarget = new Vector2(-toTarget.Y, toTarget.X).Normalized();
        return Walker.Directions.Where(IsFree).MinBy(it =>
        {
            var direction = it.Normalized();
            var place = hero.Position + direction * Ahead;
            float cost = (float)dice.NextDouble() * 0.1f - (IsBold ? 6 : 2) * Vector2.Dot(direction, wanted) + DangerAt(place) + threats.Sum(threat => Danger.Of(threat, place));
            if (isHuman) cost -= sidestep * Vector2.Dot(direction, pastTarget);
            if (isTargetSeen) cost += 0.1f * Math.Max(0, Gap(target, place) - goodDistance);
            return cost;
        });
    }

    bool IsFree(Vector2 direction) =>
        direction == default || NavMapManager.Instance!.allObstaclesMap.IsFree(hero.Position, hero.Position + direction.Normalized() * Ahead);

    /// <summary>Returns the way straight to the target. If no enemy was hurt for long, sometimes that to another place, to look from there.</summary>
    Vector2 Approach()
    {
        bool looksElsewhere = !isTargetSeen && IsBold && (frame - lastHit) / 240 % 2 == 1; // for four seconds of eight
        if (looksElsewhere) return walker.To(lookout, hero.Position).Normalized();
        var direction = walker.To(OpenSideOf(target), hero.Position).Normalized();
        lookout = room.center + new Vector2(dice.Next(-9, 9), dice.Next(-6, 6));
        return direction;
    }

    /// <summary>Returns the side from which an enemy can be hurt: nothing comes through a turret's shield.</summary>
    static Vector2 OpenSideOf(UnitEnemy enemy) => enemy is CultistTurret turret ? turret.Position - 3 * turret.shield.Object.LocalPosition + 3 * UnitParts.Chest : enemy.Position;

    /// <summary>Returns the place before the nearest gas tap when the target can be hurt only in its light.</summary>
    Vector2? FindTap()
    {
        if (target is not EldrichHorror { spriteRenderer.Colour.A: < 0.5f }) return null;
        return SceneCache.All<GasTap>().Where(it => !it.isActivate).MinBy(it => Vector2.Distance(it.Position, hero.Position))?.Position - new Vector2(0, 2);
    }

    Component[] FindThreats() =>
    [
        .. Noticed<Bullet>(), .. Noticed<StrikeMark>(), .. Noticed<ChargeMark>(), .. Noticed<GrenadeProp>(),
        .. SceneCache.All<GroundThorn>(), .. SceneCache.All<DamageArea>(), .. SceneCache.All<NoonBeam>(),
    ];

    List<T> Noticed<T>() where T : Component => SceneCache.All<T>().FindAll(attention.HasNoticed);

    /// <summary>Returns how dangerous a place is, because of near enemies, traps and doors.</summary>
    float DangerAt(Vector2 place)
    {
        float danger = 0;
        foreach (var enemy in SceneCache.All<UnitEnemy>()) // also arms that count as no enemy of the room
        {
            float tooNear = goodDistance - Gap(enemy, place);
            if (!enemy.isDead && tooNear > 0) danger += tooNear * tooNear / 4;
            if (hasBlade && IsStriking(enemy)) danger += 6 * (LongestBlade + Ahead - Vector2.Distance(enemy.Position, place));
        }
        foreach (var trap in SceneCache.All<Trap>())
        {
            bool isHarmful = trap is FireTrap or NeedleTrap && trap.Get<Collider>()!.Enabled;
            bool mustGetNear = IsBold || hasBlade && target is RatGenerator;
            if (isHarmful && Vector2.Distance(trap.Position, place) < 1) danger += mustGetNear ? 1 : 4;
        }
        foreach (var door in room.allDoors)
            if (!IsBold && Vector2.Distance(door.GetPlayerPosition(), place) < 1) danger += 2; // a shut door hurts
        return danger;
    }

    /// <summary>Tells whether an enemy has begun a blow that will reach the hero.</summary>
    bool IsStriking(UnitEnemy enemy)
    {
        if (enemy.isDead || enemy.anim.TimeToStrike >= 1) return false;
        bool isNoticed = attention.HasNoticed(enemy); // asked from the beginning of the blow, since to notice it takes a moment
        if (!isNoticed || enemy.anim.TimeToStrike >= 0.35f) return false;
        return Vector2.Distance(enemy.Position, hero.Position) < Math.Max(LongestBlade, enemy.meleeParams.AtkRange + 0.1f);
    }
}
