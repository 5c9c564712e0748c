using LanternsBelow;

/// <summary>Plays the nights, which are the last chapters: does the special tasks of each, and fights meanwhile.</summary>
sealed class Strategy(Random dice, bool isHuman)
{
    const float Alarmed = 7, Near = 4; // tiles from an enemy within which the hero fights, and within which he aims at nothing else
    const float Still = 0.7f; // seconds before a look of Azathoth in which the hero stands still

    readonly Fighter fighter = new(dice, isHuman);
    readonly Fingers fingers = new();
    readonly Walker walker = new();
    readonly HashSet<string> readClues = [];
    string action = ""; // what the hero does now, for reports
    int frame;

    /// <summary>Things on the reef that tell the name of the boat and the number of people on board.</summary>
    static readonly string[] clues = ["lifebelt", "tied_mug"];

    public override string ToString() => action;

    public Hands Act(UnitPlayer hero, Room room)
    {
        fingers.Step();
        frame++;
        fighter.Aim = null;
        fighter.IsAimAPlace = false;
        var hands = Sight.Find<SleepersNight>() switch
        {
            DagonController night => Dagon(night, hero, room),
            CthulhuController night => Cthulhu(night, hero, room),
            ShubNigurrathController night => ShubNiggurath(night, hero, room),
            BattleNyarlothotepController night => Nyarlathotep(night, hero, room),
            AzhatotController night => Azathoth(night, hero, room),
            _ => default,
        };
        return fingers.Down is { } key ? Player.Add(hands, key) : hands;
    }

    /// <summary>Plays Dagon's night: breaks the lamps, reads on the reef the name of the boat and the number of people on board, and tells them by the wireless.</summary>
    Hands Dagon(DagonController night, UnitPlayer hero, Room room)
    {
        var lamp = Nearest(hero, Sight.All<DagonCrystal>().Where(it => !it.isDie));
        AimMeanwhile(hero, room, lamp);
        if (Fight(hero, room, within: 9) is { } hands) return hands;
        if (lamp != null) return Strike(hero, lamp.Position);
        if (Array.Find(clues, it => !readClues.Contains(it)) is not { } clue) return Use(hero, Scene.Find<DagonRadioController>()!.Position);
        var place = night.Object.Find("Flotsam")!.Find(clue)!.Position;
        if (Vector2.Distance(place, hero.Position) < 0.6f) readClues.Add(clue);
        return Go(hero, place, near: 0.4f);
    }

    /// <summary>
    /// Plays Cthulhu's night: breaks the lamps; leads sleepwalkers back to where the lamps stood; walks from light to light in the order in which they were shown; and
    /// turns the wheels.
    /// </summary>
    Hands Cthulhu(CthulhuController night, UnitPlayer hero, Room room)
    {
        var middle = room.Position + new Vector2(15, 11);
        if (night.arm.Threatens(hero.Position)) return Go(hero, middle, near: 0.5f);
        if (night.sleepwalkers.next is { isLed: true } led) return Fight(hero, room, within: 2) ?? Go(hero, led.place, near: 1);
        if (night.sleepwalkers.next is { } waiting) return Fight(hero, room, within: 8) ?? Go(hero, waiting.Position, near: 1);
        if (night.list.isRunning) return Fight(hero, room, within: 3) ?? Go(hero, night.list.next ?? middle - new Vector2(0, 2), near: 1);
        return Nearest(hero, night.wheels.Where(it => it is { isFree: true, isDone: false })) is { } wheel ? Turn(wheel, hero, room) : BreakLamps(night, hero, room);
    }

    /// <summary>Stays beside a wheel, which turns while the hero fights there.</summary>
    Hands Turn(RedWheel wheel, UnitPlayer hero, Room room)
    {
        fighter.Aim = wheel.Position - new Vector2(0, 0.8f);
        fighter.IsAimAPlace = true;
        return Fight(hero, room, within: 7) ?? Go(hero, wheel.Position, near: 1);
    }

    /// <summary>Strikes the people who kneel at the nearest lamp, so that they stand up; then breaks the lamp, and after the others the one in the middle.</summary>
    Hands BreakLamps(CthulhuController night, UnitPlayer hero, Room room)
    {
        AimMeanwhile(hero, room, Nearest(hero, night.crystals.Append(night.middle).Where(it => it is { isDie: false, isShielded: false })));
        if (Fight(hero, room, within: 11) is { } hands) return hands;
        if (Nearest(hero, night.crystals.Where(it => !it.isDie)) is { } lamp)
        {
            var kneeling = lamp.isShielded ? Nearest(hero, lamp.cultistNpc.Where(it => !it.isRising)) : null;
            return Strike(hero, kneeling?.Position ?? lamp.Position);
        }
        return night.middle.isDie ? Go(hero, hero.Position, near: 1) : Strike(hero, night.middle.Position);
    }

    /// <summary>
    /// Plays Shub-Niggurath's night: breaks the trees with hearts from the side, so as not to hit the priests; carries the bowls without rolling or fighting; then finds her young,
    /// hides where a heart was, looks at two other places before he finds her, and breaks the last heart when her visitors are dead.
    /// </summary>
    Hands ShubNiggurath(ShubNigurrathController night, UnitPlayer hero, Room room)
    {
        var middle = room.Position + new Vector2(23, 15);
        if (frame % 37 == 0) return default; // a short rest: without it, the hero walks to and fro at some corners for ever
        if (night.supper.carried != null && !room.enemyList.Exists(it => !it.isDead && Vector2.Distance(it.Position, hero.Position) < 2))
            return Go(hero, night.supper.lap.Position, near: 2);
        if (Fight(hero, room, night.beating.Any() ? Alarmed : 12) is { } hands) return hands;
        if (night.supper.bowls.MinBy(it => Vector2.Distance(it.Position, hero.Position)) is { } bowl) return Use(hero, bowl.Position);
        if (Nearest(hero, night.game.missing.Where(it => it.canBeFound)) is { } child) return Go(hero, child.Position, near: 0.5f);
        if (Nearest(hero, Sight.All<HeartYew>().Where(it => it.hollow != null)) is { } free) return Use(hero, free.Position - new Vector2(0, 0.8f));
        if (night.game.next is { } place) return Go(hero, place, near: 1.5f);
        if (Nearest(hero, night.beating) is not { } yew) return Go(hero, middle, near: 1);
        float far = hero.defaultRangedParams == null ? 1.2f : 2.4f;
        var beside = yew.Position + new Vector2(far * MathF.Sign(yew.Position.X - middle.X), -0.2f); // on the side that looks out of the wood
        if (hero.rangedWeapon is { isReloading: true }) return Go(hero, beside, near: 0.6f); // waits until the gun is loaded
        return Vector2.Distance(hero.Position, beside) > 0.6f ? Go(hero, beside, near: 0.5f) : Strike(hero, yew.heart?.Position ?? yew.Position);
    }

    /// <summary>
    /// Plays Nyarlathotep's night: leads each double away from his altar and breaks it; finds the odd puppets, and stands in the empty place; and lets the hero's
    /// mirror image break the last altar.
    /// </summary>
    Hands Nyarlathotep(BattleNyarlothotepController night, UnitPlayer hero, Room room)
    {
        const float Middle = 14; // tiles from the left edge of the stage
        if (night.chorus.pretender is { } pretender)
        {
            var before = pretender.Position - new Vector2(0, 2.2f); // shots from further away would also hit the dancers beside it
            if (night.chorus.isDancing) return Go(hero, room.Position + new Vector2(Middle, 4), near: 1);
            return hero.defaultRangedParams != null && Vector2.Distance(hero.Position, before) > 1 ? Go(hero, before, near: 0.5f) : Strike(hero, pretender.Position);
        }
        if (night.chorus.vacancy is { } place) return Go(hero, place, near: 0.5f);
        if (night.mark is { } mark)
            return Fight(hero, room, within: 30) ?? (Vector2.Distance(hero.Position, mark) > 1 ? Go(hero, mark, near: 0.5f) : Strike(hero, hero.Position + new Vector2(0, 0.5f)));
        var altar = Array.Find(night.altars, it => !it.isDie && it.owner is { isDead: false });
        if (altar == null) return Fight(hero, room, within: 30) ?? Go(hero, room.Position + new Vector2(Middle, 5), near: 1);
        bool keepsAway = altar.owner is ProfessorEnemy or WitchEnemy; // these doubles flee from a hero beside their altar, the others follow him
        bool isOnTheLeft = altar.Position.X - room.Position.X < Middle;
        fighter.IsAimAPlace = !altar.isOpen;
        if (altar.isOpen) fighter.Aim = altar.Position;
        else if (keepsAway) fighter.Aim = altar.Position - new Vector2(0, 1);
        else fighter.Aim = room.Position + new Vector2(isOnTheLeft ? 20 : 8, 2);
        action = altar.isOpen ? "strikes an altar" : "leads a double away";
        if (fighter.Fight(hero, room, fingers) is not { } hands) return Strike(hero, altar.Position);
        return altar.isOpen ? hands : Hands.Holding(hands.Pointer, [.. WalkingKeys(hands)]); // without striking
    }

    /// <summary>Plays Azathoth's night: stands still when Azathoth looks, keeps away from echoes, and strikes a piper while he holds his breath.</summary>
    Hands Azathoth(AzhatotController night, UnitPlayer hero, Room room)
    {
        if (night.azhatot.untilLook < Still)
        {
            action = "stands still";
            return Walker.Walk(default);
        }
        var piper = night.canon.next ?? night.spawner.lastPiper;
        bool isReady = piper?.Get<PipersTune>() is { isWaiting: true };
        var echoes = room.enemyList.FindAll(night.echo.IsEcho);
        if (echoes.Count > 0 && !isReady) return Flee(hero, echoes, room.Position + new Vector2(11, 11));
        // does not fetch items then, since a piper may stand between the hero and an item
        bool isInTheWay = room.enemyList.Count == 0 && (night.canon.isPlaying || PlayerTriggerInteractiveObjects.currentSelectItem is DieNPC);
        if (!isInTheWay && Fight(hero, room, isReady ? 4 : 30) is { } hands) return hands;
        if (piper != null) return isReady ? Strike(hero, piper.Position) : Go(hero, piper.Position - new Vector2(0, 1.6f), near: 0.6f);
        return night.flute.Active ? Use(hero, night.flute.Position) : default;
    }

    /// <summary>Walks in the direction that leads furthest away from these enemies, but not out of the round room.</summary>
    Hands Flee(UnitPlayer hero, List<UnitEnemy> from, Vector2 middle)
    {
        float Danger(Vector2 place) => Math.Max(0, Vector2.Distance(place, middle) - 8) + from.Sum(it => 4 / Math.Max(0.3f, Vector2.Distance(it.Position, place)));
        action = "keeps away";
        if (Vector2.Distance(Nearest(hero, from)!.Position, hero.Position) < 1.5f) fingers.Press(Key.Space, pause: 60);
        return Walker.Walk(Fighter.Ways.MinBy(way => Danger(hero.Position + 2 * way.Normalized())));
    }

    /// <summary>Aims at a lamp whenever no enemy is near, since the time of the night runs on.</summary>
    void AimMeanwhile(UnitPlayer hero, Room room, BossUnit? lamp)
    {
        if (!room.enemyList.Exists(it => !it.isDead && Vector2.Distance(it.Position, hero.Position) < Near)) fighter.Aim = lamp?.Position;
    }

    static IEnumerable<Key> WalkingKeys(Hands hands) => ((Key[])[Key.W, Key.A, Key.S, Key.D]).Where(it => hands.Hold(it));

    /// <summary>Fights near enemies. Without any, fetches an item if the hero is hurt, or returns null.</summary>
    Hands? Fight(UnitPlayer hero, Room room, float within)
    {
        if (!room.enemyList.Exists(it => !it.isDead && Vector2.Distance(it.Position, hero.Position) < within)) return FetchItem(hero, room);
        action = "fights";
        return fighter.Fight(hero, room, fingers);
    }

    Hands? FetchItem(UnitPlayer hero, Room room)
    {
        var stats = hero.playerStatsManager;
        bool isHurt = stats.health.Value < 0.8f * stats.healthLimit.Value;
        if (!isHurt || !hero.inventory.bagItems.Exists(it => it.isFree)) return null;
        var item = Nearest(hero, Sight.All<InventoryItem>().Where(it => room.IsPointWithinRoom(it.Position)));
        return item == null ? null : Use(hero, item.Position);
    }

    Hands Strike(UnitPlayer hero, Vector2 thing)
    {
        action = $"strikes what is at {thing}";
        if (!Fighter.IsWithinReach(hero, thing)) return Go(hero, thing, near: 0);
        return Hands.Holding(Camera.Main!.ToPixel(thing + new Vector2(0, 0.6f)), Fighter.Trigger(frame));
    }

    Hands Go(UnitPlayer hero, Vector2 place, float near)
    {
        action = $"goes to {place}";
        return Vector2.Distance(hero.Position, place) < near ? Walker.Walk(default) : Walker.Walk(walker.To(place, hero.Position));
    }

    Hands Use(UnitPlayer hero, Vector2 thing)
    {
        if (PlayerTriggerInteractiveObjects.currentSelectItem != null) fingers.Press(Key.E, pause: 40);
        var hands = Go(hero, thing, near: 0.4f);
        action = $"takes what is at {thing}; before him is {PlayerTriggerInteractiveObjects.currentSelectItem}";
        return hands;
    }

    static T? Nearest<T>(UnitPlayer hero, IEnumerable<T> things) where T : Component => things.MinBy(it => Vector2.Distance(it.Position, hero.Position));
}
