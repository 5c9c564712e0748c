using LanternsBelow;

/// <summary>Fights: shoots from a distance or strikes from close by, at the nearest enemy in sight, and steps to where the next moment is least dangerous.</summary>
/// <param name="isHuman">plays like a person with some practice: aims at where the target was a moment ago, notices threats late or never, and heals late</param>
sealed class Fighter(Random dice, bool isHuman)
{
    const float Ahead = 0.7f; // tiles that a step is looked ahead
    const float Close = 1.8f; // tiles; a shorter good distance means that the weapon is a blade
    const int Glance = 30; // frames until a person aims anew
    const int Lag = 15; // frames by which a person aims too late
    const float Unsteady = 0.09f; // the greatest error of aim, as a part of the distance

    readonly float heals = isHuman ? 0.4f : 0.5f; // the part of the health limit below which he heals

    public static readonly Vector2[] Ways = [default, new(1, 0), new(1, 1), new(0, 1), new(-1, 1), new(-1, 0), new(-1, -1), new(0, -1), new(1, -1)];

    readonly Walker walker = new();
    readonly Attention attention = new(dice, isHuman);
    readonly Queue<Vector2> seen = []; // where the watched enemy was in the last frames
    UnitEnemy? watched;
    Vector2 shaking; // the error of a person's aim
    int sidestep; // -1, 0 or 1: passes the target on its right, not at all or on its left, as people never stand still
    Vector2 step; // the direction in which the hero walks now
    Vector2 elsewhere; // a place from which to look for enemies that are not seen
    Vector2? errand; // beside a thing that has to be used in this fight
    float health; // of all enemies together
    float goodDistance, reach; // of the hero's weapon, in tiles
    int frame, lastHit;

    /// <summary>A thing to strike even while enemies are there. With <see cref="IsAimAPlace"/>, a place to stand.</summary>
    public Vector2? Aim { get; set; }
    public bool IsAimAPlace { get; set; }

    /// <summary>Whether no enemy has been hurt for eight seconds. Then caution leads nowhere, and the hero takes more risks.</summary>
    bool IsBold => frame - lastHit > 480;

    /// <summary>Returns the keys to press in a fight, or null without an enemy.</summary>
    public Hands? Fight(UnitPlayer hero, Room room, Fingers fingers)
    {
        MeasureWeapon(hero);
        UnitEnemy[] standing = [.. room.enemiesContainer.AllBelow<UnitEnemy>().Concat(hero.Object.AllBelow<UnitEnemy>()) // some fight without shutting the doors, some cling to him
            .Where(it => Room.IsEnemy(it.monsterRole) && !it.isDead && it.Object.IsActiveInScene)];
        attention.BeginFrame(room.enemyList.Count(it => !it.isDead));
        if (standing.MinBy(it => Rank(it, hero)) is not { } target)
        {
            if (health > 0) fingers.Press(Key.R);
            health = 0;
            return null;
        }
        if (goodDistance < Close && ArmNear(hero.Position) is { } arm) target = arm;
        float sum = standing.Sum(it => it.unitStatsManager.health.Value);
        if (sum < health) lastHit = frame;
        health = sum;
        errand = TapFor(target, hero)?.Position - new Vector2(0, 2);
        if (PlayerTriggerInteractiveObjects.currentSelectItem is (GasTap or SteamCock) and { isActivate: false }) fingers.Press(Key.E, pause: 40);
        float distance = Gap(target, hero.Position);
        bool isSeen = IsSeen(target, hero.Position);
        int moment = goodDistance < Close ? 4 : 8; // frames until the next decision
        if (IsBold && !isSeen) moment = 1; // in a search, or the hero walks past corners
        bool isDecisionDue = frame % moment == 0;
        frame++;
        if (isDecisionDue) step = Choose(hero, room, target, isSeen, fingers);
        UseAbilities(hero, room, distance, isSeen, fingers);
        return Strike(hero, target, isSeen && distance < reach);
    }

    /// <summary>Finds the reach and the best distance for the hero's weapon.</summary>
    void MeasureWeapon(UnitPlayer hero)
    {
        if (hero.defaultRangedParams == null && hero.meleeWeapon is { parameters: var blade })
        {
            reach = Math.Max(Close, blade.AtkRange + blade.hitRadius);
            goodDistance = Math.Clamp(blade.AtkRange - 0.3f, 0.9f, Close - 0.1f); // a long blade keeps enemies away
            return;
        }
        reach = Math.Min(8, hero.rangedWeapon!.parameters.ShotRange);
        goodDistance = Math.Clamp(reach - 0.5f, Close + 0.2f, 4.5f);
    }

    /// <summary>
    /// Ranks the enemies: the lowest number is the target. Near ones in sight come first. If no enemy was hurt for long, those that make new ones do, or the fight never ends.
    /// </summary>
    float Rank(UnitEnemy enemy, UnitPlayer hero)
    {
        float rank = Gap(enemy, hero.Position);
        if (!IsSeen(enemy, hero.Position)) rank += 100;
        if (IsBold && enemy is RatGenerator or ShoggothGenerator or ZombieGenerator) rank -= 200;
        return rank;
    }

    /// <summary>Walks on and strikes the <see cref="Aim"/> if it is in reach, or else the target.</summary>
    Hands Strike(UnitPlayer hero, UnitEnemy target, bool isInReach)
    {
        var pointer = Camera.Main!.ToPixel(isHuman ? WhereItWas(target) : target.damageReciever.Bounds.Centre);
        Key[] keys = [.. Walker.Keys(step)];
        if (Aim is { } thing && !IsAimAPlace && IsWithinReach(hero, thing)) return Hands.Holding(Camera.Main.ToPixel(thing + UnitParts.Chest), [.. keys, .. Trigger(frame)]);
        bool isAimed = !isHuman || seen.Count == Lag;
        return Hands.Holding(pointer, isInReach && isAimed ? [.. keys, Key.MouseLeft] : keys);
    }

    /// <summary>Pulls the trigger three times a second, since an empty gun needs a new press.</summary>
    public static Key[] Trigger(int frame) => frame % 20 < 10 ? [Key.MouseLeft] : [];

    /// <summary>Returns where a person aims: at the place where the target was a moment ago, and not quite exactly.</summary>
    Vector2 WhereItWas(UnitEnemy target)
    {
        float Shake() => Unsteady * Vector2.Distance(target.Position, PlayerManager.instancePlayer!.Position) * (2 * (float)dice.NextDouble() - 1);
        if (target != watched) seen.Clear();
        watched = target;
        seen.Enqueue(target.damageReciever.Bounds.Centre);
        if (frame % Glance == 0)
        {
            shaking = new(Shake(), Shake());
            sidestep = dice.Next(3) - 1;
        }
        return (seen.Count > Lag ? seen.Dequeue() : seen.Peek()) + shaking;
    }

    /// <summary>Tells whether the hero can strike a thing from where he stands. Obstacles close to the thing do not count, since it stands on one itself.</summary>
    public static bool IsWithinReach(UnitPlayer hero, Vector2 thing)
    {
        float distance = Vector2.Distance(hero.Position, thing);
        if (hero.defaultRangedParams == null) return distance < 1.35f;
        if (distance >= Math.Min(7, hero.rangedWeapon!.parameters.ShotRange - 0.5f)) return false;
        var beside = Vector2.Lerp(thing, hero.Position, Math.Min(1, 1.2f / distance));
        return NavMapManager.Instance!.isLowerMap.IsFree(hero.Position, beside);
    }

    /// <summary>Returns the nearest gas tap when the target can be hurt only in its light.</summary>
    static GasTap? TapFor(UnitEnemy target, UnitPlayer hero)
    {
        if (target is not EldrichHorror { spriteRenderer.Colour.A: < 0.5f }) return null;
        return Sight.All<GasTap>().Where(it => !it.isActivate).MinBy(it => Vector2.Distance(it.Position, hero.Position));
    }

    /// <summary>Tells whether an enemy is seen from a place. One that never moves is an obstacle on the map, so a point beside it is asked for.</summary>
    public static bool IsSeen(UnitEnemy enemy, Vector2 from)
    {
        const float Beside = 1.5f;
        float distance = Vector2.Distance(enemy.Position, from);
        var place = enemy.body is { IsKinematic: true } ? Vector2.Lerp(enemy.Position, from, Math.Min(1, Beside / Math.Max(0.1f, distance))) : enemy.Position;
        return NavMapManager.Instance!.isLowerMap.IsFree(from, place);
    }

    /// <summary>Returns the distance to an enemy's side, since the great ones are wide.</summary>
    static float Gap(UnitEnemy enemy, Vector2 place) => Vector2.Distance(enemy.Position, place) - Math.Max(0, (enemy.Get<CircleCollider>()?.Radius ?? 0) - 0.3f);

    /// <summary>Returns a near tentacle: a hero with a blade has to cut it off before he reaches the body.</summary>
    static UnitEnemy? ArmNear(Vector2 place) =>
        Sight.All<Tentacle>().Where(it => !it.isDead && it.damageReciever.Enabled && Vector2.Distance(it.Position, place) < 2.5f).MinBy(it => Vector2.Distance(it.Position, place));

    /// <summary>Returns the side from which an enemy can be hurt: nothing comes through a turret's shield.</summary>
    static Vector2 OpenSideOf(UnitEnemy enemy) => enemy is CultistTurret turret ? turret.Position - 3 * turret.shield.Object.LocalPosition + 3 * UnitParts.Chest : enemy.Position;

    /// <summary>Tells whether an enemy has begun a blow that will reach this place.</summary>
    bool IsStriking(UnitEnemy enemy, Vector2 place)
    {
        if (enemy.isDead || enemy.anim.TimeToStrike >= 1) return false;
        bool isNoticed = attention.HasNoticed(enemy); // asked from the beginning of the blow, since to notice it takes a moment
        if (!isNoticed || enemy.anim.TimeToStrike >= 0.35f) return false;
        return Vector2.Distance(enemy.Position, place) < Math.Max(Close, enemy.meleeParams.AtkRange + 0.1f);
    }

    bool IsShotNear(UnitPlayer hero)
    {
        foreach (var shot in Sight.All<Bullet>())
            if (shot.enemy == Layers.Player && attention.HasNoticed(shot) && Vector2.Distance(shot.Position, hero.Position + UnitParts.Chest) < 1.6f
                && Danger.Of(shot, hero.Position) > 1)
                return true;
        return false;
    }

    bool IsThreatened(UnitPlayer hero) => Sight.All<UnitEnemy>().Any(it => IsStriking(it, hero.Position))
        || Sight.All<StrikeMark>().Exists(it => attention.HasNoticed(it) && Vector2.Distance(it.Position, hero.Position) < it.radius) || IsShotNear(hero);

    /// <summary>Uses an item that heals if the health is below this part of its limit. Returns false if it is not, or without such an item.</summary>
    public static bool TryHeal(UnitPlayer hero, float below, Fingers fingers)
    {
        var stats = hero.playerStatsManager;
        if (stats.health.Value >= below * stats.healthLimit.Value) return false;
        int slot = Pockets.Belt(hero.inventory).FindIndex(it => Pockets.Heals(it.item?.data));
        if (slot < 0) return false;
        fingers.Press(Key.Digit1 + slot, pause: 120);
        return true;
    }

    void UseAbilities(UnitPlayer hero, Room room, float distance, bool isSeen, Fingers fingers)
    {
        if (hero.IsParasite()) ShakeOff(hero, fingers);
        else if (hero is Professor professor && professor.shield.isActive != NeedsShield(hero, distance)) fingers.Press(Key.F, pause: 20);
        else if (!TryEscape(hero, distance, fingers) && !TryHeal(hero, heals, fingers)) UseAttack(hero, room, distance, isSeen, fingers);
    }

    /// <summary>Tells whether the Professor should have his shield up, since he cannot roll away.</summary>
    bool NeedsShield(UnitPlayer hero, float distance) => Has(hero, energy: 3) && (distance < 2.5f || IsShotNear(hero));

    static bool Has(UnitPlayer hero, float energy) => hero.playerStatsManager.energy.Value > energy;

    /// <summary>Uses the abilities that remove parasites, and saves energy for them: shots do not hit parasites.</summary>
    void ShakeOff(UnitPlayer hero, Fingers fingers)
    {
        if (Has(hero, energy: 3)) fingers.Press(frame / 60 % 2 == 0 ? Key.C : Key.F, pause: 20);
    }

    /// <summary>Rolls away or roars, if the hero is in danger. Returns false if he is not.</summary>
    bool TryEscape(UnitPlayer hero, float distance, Fingers fingers)
    {
        bool hasBlade = goodDistance < Close;
        if (hero is GhoulPC && Has(hero, energy: 5)
            && Sight.All<UnitEnemy>().Exists(it => it.currentState is DrawsBreath && attention.HasNoticed(it) && Vector2.Distance(it.Position, hero.Position) < 2.5f))
            fingers.Press(Key.F, pause: 40); // a roar stops an enemy who is drawing breath for one
        else if (Sight.All<UnitEnemy>().Exists(it => it.currentState is AvatarSpellCast { isGrasping: true } && attention.HasNoticed(it))) fingers.Press(Key.Space, pause: 20);
        else if (hasBlade ? IsThreatened(hero) : distance < Close) fingers.Press(Key.Space, hasBlade ? 20 : 40);
        else return false;
        return true;
    }

    void UseAttack(UnitPlayer hero, Room room, float distance, bool isSeen, Fingers fingers)
    {
        if (hero is GhoulPC && distance < 1.5f && Has(hero, energy: 17)) fingers.Press(Key.C, pause: 40); // and leaves energy for a roll
        else if (isSeen && hero.inventory.specialSlot.isOccupied && room.enemyList.Count(it => !it.isDead) > 2 && dice.Next(120) == 0) fingers.Press(Key.F, pause: 40);
        else if (isSeen && dice.Next(240) == 0) fingers.Press(dice.Next(2) == 0 ? Key.C : Key.F, pause: 40);
        else if (dice.Next(IsBold ? 90 : 1200) == 0) fingers.Press(Key.Q); // perhaps the other weapon hurts them
    }

    /// <summary>Looks a moment ahead in nine directions, and steps where it is least dangerous.</summary>
    Vector2 Choose(UnitPlayer hero, Room room, UnitEnemy target, bool isSeen, Fingers fingers)
    {
        bool isTooFar = !isSeen || IsBold || goodDistance < Close || Gap(target, hero.Position) > reach - 0.3f || target is CultistTurret;
        var wanted = isTooFar ? Approach(hero, room, target, isSeen) : default;
        if (isTooFar && walker.IsLost)
        {
            fingers.Press(Key.Space, pause: 60);
            return Walker.Straight(wanted);
        }
        if (frame - lastHit > 900 && !isSeen) return Walker.Straight(wanted); // despite all dangers
        if ((Aim ?? errand) is { } aim)
        {
            bool canStrike = Aim != null && !IsAimAPlace && IsWithinReach(hero, aim);
            bool isThere = canStrike || Vector2.Distance(hero.Position, aim) < 0.5f;
            wanted = isThere ? default : 2 * walker.To(aim, hero.Position).Normalized();
        }
        Component[] threats = [.. Seen<Bullet>(), .. Seen<StrikeMark>(), .. Seen<ChargeMark>(), .. Seen<GrenadeProp>(), .. Sight.All<GroundThorn>(), .. Sight.All<DamageArea>(),
            .. Sight.All<NoonBeam>()];
        var to = target.Position - hero.Position;
        return Ways.Where(it => it == default || NavMapManager.Instance!.allObstaclesMap.IsFree(hero.Position, hero.Position + it.Normalized() * Ahead)).MinBy(direction =>
        {
            var way = direction.Normalized();
            var place = hero.Position + way * Ahead;
            float cost = (float)dice.NextDouble() * 0.1f - (IsBold ? 6 : 2) * Vector2.Dot(way, wanted) + DangerAt(place, hero, room, target)
                + threats.Sum(it => Danger.Of(it, place));
            if (isHuman) cost -= sidestep * Vector2.Dot(way, new Vector2(-to.Y, to.X).Normalized());
            if (isSeen) cost += 0.1f * Math.Max(0, Gap(target, place) - goodDistance);
            return cost;
        });
    }

    /// <summary>Returns how dangerous a place is, because of near enemies, traps and doors.</summary>
    float DangerAt(Vector2 place, UnitPlayer hero, Room room, UnitEnemy target)
    {
        float danger = 0;
        foreach (var enemy in Sight.All<UnitEnemy>()) // also arms that count as no enemy of the room
        {
            float tooNear = goodDistance - Gap(enemy, place);
            if (!enemy.isDead && tooNear > 0) danger += tooNear * tooNear / 4;
            if (goodDistance < Close && IsStriking(enemy, hero.Position)) danger += 6 * (Close + Ahead - Vector2.Distance(enemy.Position, place));
        }
        foreach (var trap in Sight.All<Trap>())
            if (trap is FireTrap or NeedleTrap && trap.Get<Collider>()!.Enabled && Vector2.Distance(trap.Position, place) < 1)
                danger += IsBold || goodDistance < Close && target is RatGenerator ? 1 : 4; // a hero with a blade must get near
        foreach (var door in room.allDoors)
            if (!IsBold && Vector2.Distance(door.GetPlayerPosition(), place) < 1) danger += 2; // a shut door hurts
        return danger;
    }

    /// <summary>Goes straight to the target. If no enemy was hurt for long, it sometimes leads to another place, to look from there.</summary>
    Vector2 Approach(UnitPlayer hero, Room room, UnitEnemy target, bool isSeen)
    {
        if (!isSeen && IsBold && (frame - lastHit) / 240 % 2 == 1) return walker.To(elsewhere, hero.Position).Normalized();
        var way = walker.To(OpenSideOf(target), hero.Position).Normalized();
        elsewhere = room.center + new Vector2(dice.Next(-9, 9), dice.Next(-6, 6));
        return way;
    }

    List<T> Seen<T>() where T : Component => Sight.All<T>().FindAll(attention.HasNoticed);
}
