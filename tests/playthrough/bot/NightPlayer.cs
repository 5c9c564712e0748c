using LanternsBelow;

/// <summary>Plays the sleepers' nights, which are the last chapters: does the special tasks of each, and fights meanwhile.</summary>
sealed class NightPlayer(Random dice, bool isHuman)
{
    const float Everywhere = 30; // tiles; no room of a night is larger

    readonly Fighter fighter = new(dice, isHuman);
    readonly KeyPresser keys = new();
    readonly Walker walker = new();
    readonly HashSet<string> readClues = [];
    string action = ""; // what the hero does now, for reports
    int frame;

    // This frame
    UnitPlayer hero = null!;
    Room room = null!;

    /// <summary>Things on the reef that tell the name of the boat and the number of people on board.</summary>
    static readonly string[] clues = ["lifebelt", "tied_mug"];

    public override string ToString() => action;

    public Hands Act(UnitPlayer hero, Room room)
    {
        this.hero = hero;
        this.room = room;
        keys.Step();
        frame++;
        fighter.ThingToStrike = fighter.PlaceToStand = null;
        return keys.AddTo(SceneCache.Find<SleepersNight>() switch
        {
            DagonController night => PlayDagon(night),
            CthulhuController night => PlayCthulhu(night),
            ShubNigurrathController night => PlayShubNiggurath(night),
            BattleNyarlothotepController night => PlayNyarlathotep(night),
            AzhatotController night => PlayAzathoth(night),
            _ => default,
        });
    }

    /// <summary>Breaks the lamps, reads on the reef the name of the boat and the number of people on board, and tells them by the wireless.</summary>
    Hands PlayDagon(DagonController night)
    {
        var lamp = Nearest(SceneCache.All<DagonCrystal>().Where(it => !it.isDie));
        AimMeanwhile(lamp);
        if (Fight(within: 9) is { } hands) return hands;
        if (lamp != null) return Strike(lamp.Position);
        if (Array.Find(clues, it => !readClues.Contains(it)) is not { } clue) return Use(Scene.Find<DagonRadioController>()!.Position);
        var place = night.Object.Find("Flotsam")!.Find(clue)!.Position;
        if (Vector2.Distance(place, hero.Position) < 0.6f) readClues.Add(clue);
        return Go(place, near: 0.4f);
    }

    /// <summary>Breaks the lamps; leads sleepwalkers back to where these stood; walks from light to light in the order in which they were shown; turns the wheels.</summary>
    Hands PlayCthulhu(CthulhuController night)
    {
        var middle = room.Position + new Vector2(15, 11);
        if (night.arm.Threatens(hero.Position)) return Go(middle, near: 0.5f);
        if (night.sleepwalkers.next is { isLed: true } led) return Fight(within: 2) ?? Go(led.place, near: 1);
        if (night.sleepwalkers.next is { } waiting) return Fight(within: 8) ?? Go(waiting.Position, near: 1);
        if (night.list.isRunning) return Fight(within: 3) ?? Go(night.list.next ?? middle - new Vector2(0, 2), near: 1);
        if (Nearest(night.wheels.Where(it => it is { isFree: true, isDone: false })) is not { } wheel) return BreakLamps(night);
        fighter.PlaceToStand = wheel.Position - new Vector2(0, 0.8f); // it turns while he fights beside it
        return Fight(within: 7) ?? Go(wheel.Position, near: 1);
    }

    /// <summary>Strikes the cultists who kneel at the nearest lamp, so that they stand up; then breaks the lamp, and after the others the one in the middle.</summary>
    Hands BreakLamps(CthulhuController night)
    {
        AimMeanwhile(Nearest(night.crystals.Append(night.middle).Where(it => it is { isDie: false, isShielded: false })));
        if (Fight(within: 11) is { } hands) return hands;
        if (Nearest(night.crystals.Where(it => !it.isDie)) is { } lamp)
        {
            var kneeling = lamp.isShielded ? Nearest(lamp.cultistNpc.Where(it => !it.isRising)) : null;
            return Strike(kneeling?.Position ?? lamp.Position);
        }
        return night.middle.isDie ? Go(hero.Position, near: 1) : Strike(night.middle.Position);
    }

    /// <summary>
    /// Breaks the trees with hearts; carries the bowls without rolling or fighting; then finds her young, hides where a heart was, looks at two other places before he finds her,
    /// and breaks the last heart when her visitors are dead.
    /// </summary>
    Hands PlayShubNiggurath(ShubNigurrathController night)
    {
        var middle = room.Position + new Vector2(23, 15);
        if (frame % 37 == 0) return default; // a short rest: without it, the hero walks to and fro at some corners for ever
        if (night.supper.carried != null && !IsEnemyWithin(2)) return Go(night.supper.lap.Position, near: 2);
        if (Fight(within: night.beating.Any() ? 7 : 12) is { } hands) return hands;
        if (night.supper.bowls.MinBy(it => Vector2.Distance(it.Position, hero.Position)) is { } bowl) return Use(bowl.Position);
        if (Nearest(night.game.missing.Where(it => it.canBeFound)) is { } child) return Go(child.Position, near: 0.5f);
        if (Nearest(SceneCache.All<HeartYew>().Where(it => it.hollow != null)) is { } hollowTree) return Use(hollowTree.Position - new Vector2(0, 0.8f));
        if (night.game.next is { } place) return Go(place, near: 1.5f);
        if (Nearest(night.beating) is not { } tree) return Go(middle, near: 1);

        // from the side that looks out of the wood, so as not to hit the priests
        float away = Aiming.HasBlade(hero) ? 1.2f : 2.4f;
        var beside = tree.Position + new Vector2(away * MathF.Sign(tree.Position.X - middle.X), -0.2f);
        if (hero.rangedWeapon is { isReloading: true }) return Go(beside, near: 0.6f); // waits until the gun is loaded
        return Vector2.Distance(hero.Position, beside) > 0.6f ? Go(beside, near: 0.5f) : Strike(tree.heart?.Position ?? tree.Position);
    }

    /// <summary>Leads each double away from his altar and breaks it; finds the odd puppets; stands in the empty place; lets the hero's mirror image break the last altar.</summary>
    Hands PlayNyarlathotep(BattleNyarlothotepController night)
    {
        const float Middle = 14; // tiles from the left edge of the stage
        if (night.chorus.pretender is { } pretender)
        {
            if (night.chorus.isDancing) return Go(room.Position + new Vector2(Middle, 4), near: 1);
            var before = pretender.Position - new Vector2(0, 2.2f); // shots from further away would also hit the dancers beside it
            bool isTooFar = !Aiming.HasBlade(hero) && Vector2.Distance(hero.Position, before) > 1;
            return isTooFar ? Go(before, near: 0.5f) : Strike(pretender.Position);
        }
        if (night.chorus.vacancy is { } vacancy) return Go(vacancy, near: 0.5f);
        if (night.mark is { } mark)
        {
            if (Fight(Everywhere) is { } hands) return hands;
            return Vector2.Distance(hero.Position, mark) > 1 ? Go(mark, near: 0.5f) : Strike(hero.Position + new Vector2(0, 0.5f));
        }
        var altar = Array.Find(night.altars, it => !it.isDie && it.owner is { isDead: false });
        if (altar == null) return Fight(Everywhere) ?? Go(room.Position + new Vector2(Middle, 5), near: 1);
        return BreakAltar(altar, isOnTheLeft: altar.Position.X - room.Position.X < Middle);
    }

    /// <summary>Strikes an altar that is open. One that its double keeps shut opens when he is far from it.</summary>
    Hands BreakAltar(NyarlothotepAltar altar, bool isOnTheLeft)
    {
        bool doubleFlees = altar.owner is ProfessorEnemy or WitchEnemy; // from a hero beside the altar; the other doubles follow him
        if (altar.isOpen) fighter.ThingToStrike = altar.Position;
        else if (doubleFlees) fighter.PlaceToStand = altar.Position - new Vector2(0, 1);
        else fighter.PlaceToStand = room.Position + new Vector2(isOnTheLeft ? 20 : 8, 2);
        action = altar.isOpen ? "strikes an altar" : "leads a double away";
        if (fighter.Fight(hero, room, keys) is not { } hands) return Strike(altar.Position);
        return altar.isOpen ? hands : Hands.Holding(hands.Pointer, [.. WalkingKeys(hands)]); // without striking
    }

    static IEnumerable<Key> WalkingKeys(Hands hands) => ((Key[])[Key.W, Key.A, Key.S, Key.D]).Where(it => hands.Hold(it));

    /// <summary>Stands still when Azathoth looks, keeps away from echoes, and strikes a piper while he holds his breath.</summary>
    Hands PlayAzathoth(AzhatotController night)
    {
        const float StillBefore = 0.7f; // seconds until the look
        if (night.azhatot.untilLook < StillBefore)
        {
            action = "stands still";
            return Walker.Walk(default);
        }
        var piper = night.canon.next ?? night.spawner.lastPiper;
        bool holdsBreath = piper?.Get<PipersTune>() is { isWaiting: true };
        var echoes = room.enemyList.FindAll(night.echo.IsEcho);
        if (echoes.Count > 0 && !holdsBreath) return Flee(echoes);
        // without enemies he would only fetch an item, and a piper may stand before it
        bool isPiperInTheWay = room.enemyList.Count == 0 && (night.canon.isPlaying || PlayerTriggerInteractiveObjects.currentSelectItem is DieNPC);
        if (!isPiperInTheWay && Fight(within: holdsBreath ? 4 : Everywhere) is { } hands) return hands;
        if (piper != null) return holdsBreath ? Strike(piper.Position) : Go(piper.Position - new Vector2(0, 1.6f), near: 0.6f);
        return night.flute.Active ? Use(night.flute.Position) : default;
    }

    /// <summary>Walks in the direction that leads furthest away from these enemies, but not out of Azathoth's round room.</summary>
    Hands Flee(List<UnitEnemy> enemies)
    {
        const float Radius = 8; // tiles around the middle of the room
        var middle = room.Position + new Vector2(11, 11);
        action = "keeps away";
        if (Vector2.Distance(Nearest(enemies)!.Position, hero.Position) < 1.5f) keys.Press(Key.Space, pause: 60);
        return Walker.Walk(Walker.Directions.MinBy(it => DangerAt(hero.Position + 2 * it.Normalized())));

        float DangerAt(Vector2 place) => Math.Max(0, Vector2.Distance(place, middle) - Radius) + enemies.Sum(it => 4 / Math.Max(0.3f, Vector2.Distance(it.Position, place)));
    }

    T? Nearest<T>(IEnumerable<T> things) where T : Component => things.MinBy(it => Vector2.Distance(it.Position, hero.Position));

    bool IsEnemyWithin(float tiles) => room.enemyList.Exists(it => !it.isDead && Vector2.Distance(it.Position, hero.Position) < tiles);

    /// <summary>Aims at a lamp in fights whenever no enemy is near, since the time of the night runs on.</summary>
    void AimMeanwhile(BossUnit? lamp)
    {
        if (!IsEnemyWithin(4)) fighter.ThingToStrike = lamp?.Position;
    }

    /// <summary>Fights near enemies. Without any, fetches an item if the hero is hurt, or returns null.</summary>
    /// <param name="within">tiles from the hero</param>
    Hands? Fight(float within)
    {
        if (!IsEnemyWithin(within)) return FetchItem();
        action = "fights";
        return fighter.Fight(hero, room, keys);
    }

    Hands? FetchItem()
    {
        var stats = hero.playerStatsManager;
        bool isHurt = stats.health.Value < 0.8f * stats.healthLimit.Value;
        if (!isHurt || !hero.inventory.bagItems.Exists(it => it.isFree)) return null;
        var item = Nearest(SceneCache.All<InventoryItem>().Where(it => room.IsPointWithinRoom(it.Position)));
        return item == null ? null : Use(item.Position);
    }

    Hands Strike(Vector2 thing)
    {
        action = $"strikes what is at {thing}";
        return Aiming.IsWithinReach(hero, thing) ? Aiming.Strike(thing, frame) : Go(thing, near: 0);
    }

    /// <summary>Goes to a place, and stands there.</summary>
    /// <param name="near">tiles from it that are near enough</param>
    Hands Go(Vector2 place, float near)
    {
        action = $"goes to {place}";
        return Walker.Walk(Vector2.Distance(hero.Position, place) < near ? default : walker.To(place, hero.Position));
    }

    /// <summary>Goes to a thing or an item, and uses it, or whatever else lies on the way.</summary>
    Hands Use(Vector2 thing)
    {
        var selected = PlayerTriggerInteractiveObjects.currentSelectItem;
        if (selected != null) keys.Press(Key.E, pause: 40);
        var hands = Go(thing, near: 0.4f);
        action = $"takes what is at {thing}; before him is {selected}";
        return hands;
    }
}
