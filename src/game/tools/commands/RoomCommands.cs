namespace LanternsBelow.Console;

/// <summary>Console commands for the rooms of the zone and their enemies.</summary>
public sealed class RoomCommands : CommandGroup
{
    protected override void AddCommands()
    {
        Quoxle.AddCommand("rj", "Teleportation to room of number ", words => InZone(_ =>
            words == "" ? ColorHelper.ColorText("red", "Enter number room")
            : int.TryParse(words, out int number) ? Room.JumpToRoom(number)
            : ColorHelper.ColorText("red", "Didn't understand your input, enter number room")));
        Quoxle.AddCommand("edit", "Open this room in the room editor, whose file is changed then ", _ => InZone(room =>
        {
            RoomEditor.Begin(room.conf.id);
            return room.conf.id;
        }));
        Quoxle.AddCommand("rj_boss", "Teleportation to Boss room ", _ => InZone(_ => Room.JumpToBossRoom()));
        Quoxle.AddCommand("rj_secret", "Teleportation to Secret room ", _ => InZone(_ => Room.JumpToSecretRoom()));
        Quoxle.AddCommand("zone_rebuild", "Build the zone anew around this room ", _ => InZone("Rebuilding zone",
            room => ZoneManager.instance!.RebuildZone(room, () => GameUIMessages.DisplayText("Rebuilt zone", Colour.White))));
        Quoxle.AddCommand("r_kill_all", "Kill all enemy in room ", _ => InZone("Killed all enemies in room", room => room.KillAllEnemies()));
        Quoxle.AddCommand("r_toggle_enemy", "Toggle enemy state in room ", _ => InZone("Toggle enemies state in room", room => room.ToggleMonsters()));
        Quoxle.AddCommand("r_alive_enemy_names", "Show alive enemy names in room", _ => InZone(room =>
            string.Concat(room.enemiesContainer.AllBelow<UnitEnemy>().Where(it => !it.isDead).Select(it => it.Object.Name + "\n"))));
        Quoxle.AddCommand("r_take_off", "Send the mounts in this room into the air ", _ => InZone(room =>
        {
            var mounts = room.enemiesContainer.AllBelow<TwistedMount>().FindAll(it => !it.isDead);
            mounts.ForEach(it => it.DebugFlight());
            return $"{mounts.Count} in the air";
        }));
        Quoxle.AddCommand("r_traveler", "Bring the rare traveler who crosses the hub ", _ => BringTraveler());
        Quoxle.AddCommand("show_zone_loot", "Show all Loot in Zone", _ => ZoneManager.instance is { } zone ? ShowLoot(zone) : "Only Gameplay scene");
        Quoxle.AddCommand("shadow_activate", "Disable shadow", _ =>
        {
            Display.HasShadows = !Display.HasShadows;
            return $"Shadow is active {Display.HasShadows}";
        });
    }

    protected override void Frame()
    {
        if (!DebugProps.debug || Quoxle.isOpen || ZoneManager.instance?.actualRoom is not { } room) return;
        if (Input.IsPressed(Key.F4)) Room.JumpToBossRoom();
        else if (Input.IsPressed(Key.F6)) Room.JumpToSecretRoom();
        else if (Input.IsPressed(Key.Z)) room.KillAllEnemies();
        else if (Input.IsPressed(Key.F3)) room.ToggleMonsters();
    }

    static string InZone(Func<Room, string> act) => ZoneManager.instance?.actualRoom is { } room ? act(room) : Answers.OnlyInPlay;

    static string InZone(string answer, Action<Room> act) => InZone(room =>
    {
        act(room);
        return answer;
    });

    static string BringTraveler()
    {
        if (Scene.Find<SaveRoomFakeTraveler>() is not { } traveler) return "This command work in the hub.";
        traveler.Object.Active = true;
        traveler.Get<QuestWaitAction>()!.StartWait();
        return "Somebody will come within fifteen seconds";
    }

    static string ShowLoot(ZoneManager zone)
    {
        const string Rule = "\n ------------------------------";
        Chest[] chests = [.. zone.roomCatalog.SelectMany(it => it.GetAllChests())];
        return "Loot in all Chests:" + string.Concat(chests.CountBy(it => it.type).Select(it => $"\n {it.Key} : {it.Value}")) + Rule
            + $"\n Money : {chests.Sum(it => it.moneyAmount)}\n Intelligence : {chests.Sum(it => it.intelligenceAmount)}" + Rule
            + string.Concat(chests.SelectMany(it => it.additionalItems).CountBy(it => it.Id).Select(it => $"\n {it.Key} : {it.Value}"));
    }
}
