using LanternsBelow;

/// <summary>
/// Fights: shoots from a distance or strikes from close by, at the nearest enemy in sight, and steps to where the next moment is least dangerous. Other files: steps and abilities.
/// </summary>
/// <param name="isHuman">plays like a person with some practice: aims at where the target was a moment ago, notices threats late or never, and heals late</param>
sealed partial class Fighter(Random dice, bool isHuman)
{
    const float LongestBlade = 1.8f; // tiles; the reach of a blade is at least this, the good distance for a gun is longer
    const int BoldAfter = 480; // frames without a hit

    // A person's aim
    const int AimsAnewEvery = 30; // frames
    const int Lag = 15; // frames by which he aims too late
    const float LargestError = 0.09f; // as a part of the distance

    readonly Walker walker = new();
    readonly Attention attention = new(dice, isHuman);

    // This frame
    UnitPlayer hero = null!;
    Room room = null!;
    KeyPresser keys = null!;
    UnitEnemy target = null!;
    float distance; // tiles to the target's side
    bool isTargetSeen;

    // The hero's weapon
    bool hasBlade;
    float reach, goodDistance; // tiles

    int frame, lastHit;
    float enemyHealth; // of all enemies together

    UnitEnemy? watched; // the enemy at whom a person aims
    readonly Queue<Vector2> whereItWas = []; // in the last frames
    Vector2 aimError;

    /// <summary>A thing to strike even while enemies are there.</summary>
    public Vector2? ThingToStrike { get; set; }

    /// <summary>A place to go to even while enemies are there.</summary>
    public Vector2? PlaceToStand { get; set; }

    /// <summary>Whether no enemy has been hurt for eight seconds. Then caution leads nowhere, and the hero takes more risks.</summary>
    bool IsBold => frame - lastHit > BoldAfter;

    /// <summary>Returns the keys to press in a fight, or null without an enemy.</summary>
    public Hands? Fight(UnitPlayer hero, Room room, KeyPresser keys)
    {
        this.hero = hero;
        this.room = room;
        this.keys = keys;
        MeasureWeapon();
        var enemies = FindEnemies();
        attention.BeginFrame(room.enemyList.Count(it => !it.isDead));
        if (enemies.MinBy(Rank) is not { } first)
        {
            if (enemyHealth > 0) keys.Press(Key.R); // loads the gun after a fight
            enemyHealth = 0;
            return null;
        }
        target = hasBlade && FindTentacle() is { } tentacle ? tentacle : first;
        distance = Gap(target, hero.Position);
        isTargetSeen = Aiming.IsSeen(target, hero.Position);

        float healthNow = enemies.Sum(it => it.unitStatsManager.health.Value);
        if (healthNow < enemyHealth) lastHit = frame;
        enemyHealth = healthNow;

        if (PlayerTriggerInteractiveObjects.currentSelectItem is (GasTap or SteamCock) and { isActivate: false }) keys.Press(Key.E, pause: 40);
        bool isDecisionDue = frame % FramesToDecide() == 0;
        frame++;
        if (isDecisionDue) step = ChooseStep();
        UseAbilities();
        return Strike();
    }

    /// <summary>Finds the reach and the best distance for the hero's weapon.</summary>
    void MeasureWeapon()
    {
        hasBlade = Aiming.HasBlade(hero);
        if (hasBlade)
        {
            var blade = hero.meleeWeapon!.parameters;
            reach = Math.Max(LongestBlade, blade.AtkRange + blade.hitRadius);
            goodDistance = Math.Clamp(blade.AtkRange - 0.3f, 0.9f, LongestBlade - 0.1f); // a long blade keeps enemies away
            return;
        }
        reach = Math.Min(8, hero.rangedWeapon!.parameters.ShotRange);
        goodDistance = Math.Clamp(reach - 0.5f, LongestBlade + 0.2f, 4.5f);
    }

    /// <summary>Finds all who fight, also those who do so without shutting the doors, or cling to the hero.</summary>
    UnitEnemy[] FindEnemies() => [.. room.enemiesContainer.AllBelow<UnitEnemy>().Concat(hero.Object.AllBelow<UnitEnemy>())
        .Where(it => Room.IsEnemy(it.monsterRole) && !it.isDead && it.Object.IsActiveInScene)];

    /// <summary>
    /// Ranks the enemies: the lowest number is the target. Near ones in sight come first. If no enemy was hurt for long, those that make new ones do, or the fight never ends.
    /// </summary>
    float Rank(UnitEnemy enemy)
    {
        float rank = Gap(enemy, hero.Position);
        if (!Aiming.IsSeen(enemy, hero.Position)) rank += 100;
        if (IsBold && enemy is RatGenerator or ShoggothGenerator or ZombieGenerator) rank -= 200;
        return rank;
    }

    /// <summary>Returns a near tentacle: a hero with a blade has to cut it off before he reaches the body.</summary>
    UnitEnemy? FindTentacle() => SceneCache.All<Tentacle>()
        .Where(it => !it.isDead && it.damageReciever.Enabled && Vector2.Distance(it.Position, hero.Position) < 2.5f).MinBy(it => Vector2.Distance(it.Position, hero.Position));

    /// <summary>Returns the distance to an enemy's side, since the great ones are wide.</summary>
    static float Gap(UnitEnemy enemy, Vector2 place) => Vector2.Distance(enemy.Position, place) - Math.Max(0, (enemy.Get<CircleCollider>()?.Radius ?? 0) - 0.3f);

    int FramesToDecide()
    {
        if (IsBold && !isTargetSeen) return 1; // in a search, or the hero walks past corners
        return hasBlade ? 4 : 8;
    }

    /// <summary>Walks on and strikes the <see cref="ThingToStrike"/> if it is in reach, or else the target.</summary>
    Hands Strike()
    {
        var aim = isHuman ? AimLikeAPerson() : target.damageReciever.Bounds.Centre;
        Key[] stepKeys = [.. Walker.Keys(step)];
        if (ThingToStrike is { } thing && Aiming.IsWithinReach(hero, thing))
            return Hands.Holding(Camera.Main!.ToPixel(thing + UnitParts.Chest), [.. stepKeys, .. Aiming.Trigger(frame)]);
        bool isAimed = !isHuman || whereItWas.Count == Lag;
        bool strikes = isTargetSeen && distance < reach && isAimed;
        return Hands.Holding(Camera.Main!.ToPixel(aim), strikes ? [.. stepKeys, Key.MouseLeft] : stepKeys);
    }

    /// <summary>Returns where a person aims: at the place where the target was a moment ago, and not quite exactly.</summary>
    Vector2 AimLikeAPerson()
    {
        if (target != watched) whereItWas.Clear();
        watched = target;
        whereItWas.Enqueue(target.damageReciever.Bounds.Centre);
        if (frame % AimsAnewEvery == 0)
        {
            aimError = new(ThrowError(), ThrowError());
            sidestep = dice.Next(3) - 1;
        }
        return (whereItWas.Count > Lag ? whereItWas.Dequeue() : whereItWas.Peek()) + aimError;

        float ThrowError() => LargestError * Vector2.Distance(target.Position, hero.Position) * (2 * (float)dice.NextDouble() - 1);
    }
}
