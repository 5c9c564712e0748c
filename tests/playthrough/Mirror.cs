using LanternsBelow;

/// <summary>Compares what the player sees, hears and feels with the state of the game. A difference that lasts is an error.</summary>
sealed class Mirror(Journal journal)
{
    /// <summary>Frames that a display may lag behind.</summary>
    const int Patience = 60;

    /// <summary>Seconds that a gamepad may vibrate without a pause.</summary>
    const int LongestRumble = 5;

    readonly Dictionary<string, (int Since, int Last)> wrong = []; // since which frame a claim has been false, and when it was checked last
    readonly HashSet<string> told = [];
    readonly Dictionary<string, int> silent = []; // how often a sound was missing without a break

    // what was so in the last frame
    readonly HashSet<Chest> shut = [];
    readonly HashSet<Door> open = [];
    readonly HashSet<UnitEnemy> flinching = [];
    int money, findings, coins, papers;
    bool wasReloading;
    Vector2 place;

    /// <summary>Looks at the game after each frame.</summary>
    public void Watch()
    {
        if (ZoneManager.instance is not { actualRoom: { } room } || PlayerManager.instancePlayer is not { } hero || GamePlayStateManager.Inst is not { isInitialize: true }) return;
        ListenToPickups(room, hero.inventory);
        ListenToChests(room);
        ListenToDoors(room);
        ListenToEnemies(room);
        ListenToHero(hero);
        if (room is { isLiveMonsters: true, conf.EnemyCount: >= SoundManager.minMonstersConfig })
            Claim(!AudioSource.Playing.Exists(it => it.Clip!.Path.Contains("music/explore")), "the music does not notice a fight", patience: 900);
        Claim(Devices.Rumble == 0, "the gamepad trembles on and on", LongestRumble * 60);
        if (journal.Frame % 10 != 0) return;
        CheckPurse(hero.inventory);
        if (UIBossHealth.Inst is { } bar) Claim(bar.NameArea == null, "a boss's name never leaves the screen", patience: 600);
        if (Reader.Shown != GamePlayUI.battleScreen) return;
        CheckBelt(hero.inventory);
        if (MiniMap.instance is { } map) CheckMap(map, room);
        foreach (var vial in Sight.All<StatFlaskManager>())
            Claim(MathF.Abs(vial.Level * vial.valueLimit - vial.currentValue) < 0.5f, "a vial shows another level than it has");
        foreach (var counter in Sight.All<RegularAmmoCounter>())
            if (hero.rangedWeapon?.parameters is { } gun)
                Claim(counter.digits.Text == $"{gun.currentAmmoCount}/{gun.magazineSize}", "the cartridges are counted wrong");
        if (!GamePlayStateManager.IsHeroFree || hero.isDead) return;
        if (CameraManager.Instance is { partner: null } camera && camera.OffsetPosition == default) CheckPicture(room, hero, camera.mainCamera);
        bool isOffered = PlayerTriggerInteractiveObjects.isCanUseItem && PlayerTriggerInteractiveObjects.currentSelectItem is not Door;
        if (GlobalInputManager.currentInputDeviceType != InputDeviceType.Touch) Claim(!isOffered || UIUseHint.Inst!.Area != null, "nothing tells that a thing can be used");
    }

    void CheckBelt(Inventory pockets)
    {
        ItemSlot[] things = [.. pockets.equipmentSlots.Where(it => it.slotType == InventorySlotType.Belt), pockets.specialSlot];
        foreach (var bar in Sight.All<EquipBar>())
            for (int i = 0; i < Math.Min(things.Length, bar.slots.Length); i++)
            {
                var (item, face) = (things[i].item, bar.slots[i].face);
                string count = item is { data: not null, count: > 0 } ? item.count.ToString() : "";
                bool isRight = item?.data is { } thing ? face.Icon.Sprite == thing.icon && face.Object.AllBelow<Label>().Exists(it => it.Text == count) : !face.Icon.Enabled;
                Claim(isRight, $"slot {i} of the belt does not show {item?.data?.Id ?? "that it is empty"} x {item?.count}");
            }
    }

    /// <summary>Checks that the hero is in the picture, and that it shows nothing outside the room if the room is large enough.</summary>
    void CheckPicture(Room room, UnitPlayer hero, Camera camera)
    {
        var half = new Vector2(Camera.Picture.X / Camera.Picture.Y, 1) * camera.Size;
        var (seen, whole) = (new Bounds(camera.Position - half, camera.Position + half), room.Whole);
        Claim(seen.Contains(hero.Position), $"the hero is not in the picture in {room.roomName}");
        // the picture may be larger than the room, or else show one tile beside it
        bool IsWithin(float low, float high, float least, float most) => high - low > most - least || low > least - 1 && high < most + 1;
        bool isInside = IsWithin(seen.Min.X, seen.Max.X, whole.Min.X, whole.Max.X) && IsWithin(seen.Min.Y, seen.Max.Y, whole.Min.Y, whole.Max.Y);
        Claim(isInside, $"the picture leaves the room {room.roomName}");
    }

    void CheckMap(MiniMap map, Room room)
    {
        foreach (var chest in room.GetAllChests())
            if (chest.isOpenFake) Claim(!map.IsMarked(chest.Object), $"{chest.Object.Name} in {room.roomName} is open, and still on the map");
        foreach (var altar in Sight.All<Altar>())
            if (altar.isActivate) Claim(!map.IsMarked(altar.Object), $"{altar.Object.Name} is used up, and still on the map");
        foreach (var thing in room.pickableItemsContainer.Children)
            if (thing.Active) Claim(map.IsMarked(thing), $"{thing.Name} lies in {room.roomName}, and is not on the map");
        Claim(map.ShowsEnemies(room) == (room.isEnemies || room.isBoss), $"the map is wrong about who is in {room.roomName}", 5 * Patience); // time is slow when a master dies
    }

    void CheckPurse(Inventory pockets)
    {
        foreach (var purse in Sight.All<UIMoneyAndInvestigate>())
            Claim((purse.moneyAmount.Text, purse.investigateAmount.Text) == ($"{pockets.money}", $"{pockets.investigate}"), "a purse shows something else than what is in it");
        if (Reader.Shown != GamePlayUI.Shop || Shop.currentProperty is not { } shop) return;
        int owned = pockets.GetMoneyValue(shop.currency);
        foreach (var tag in Sight.All<UIItemPrice>())
            if (int.TryParse(tag.priceView.Text.TrimStart('$'), out int price))
                Claim(tag.priceView.Colour == Tone.Danger == price > owned, $"a price of {price} has the wrong colour for a hero who has {owned}");
    }

    void ListenToPickups(Room room, Inventory pockets)
    {
        int Count<T>() where T : Component => room.pickableItemsContainer.Children.Count(it => it.Active && it.Get<T>() != null);
        var (coinsNow, papersNow) = (Count<Money>(), Count<Intelligence>());
        if (coinsNow < coins && pockets.money > money) Hear("coin", "money is taken");
        if (papersNow < papers && pockets.investigate > findings) Hear("page_turn", "findings are taken");
        coins = coinsNow;
        papers = papersNow;
        money = pockets.money;
        findings = pockets.investigate;
    }

    void ListenToChests(Room room)
    {
        foreach (var chest in room.GetAllChests())
        {
            bool wasShut = shut.Remove(chest);
            if (!chest.isOpenFake) shut.Add(chest);
            else if (wasShut && !AudioSource.Playing.Exists(it => it.IsPlaced && it.Offset < 0.1 && Vector2.Distance(it.Position, chest.Position) < 0.1f))
                Tell($"{chest.Object.Name} opens without a sound");
        }
    }

    void ListenToDoors(Room room)
    {
        open.UnionWith(room.allDoors.Select(it => it.connectedDoor!).Where(it => it is { state: DoorState.Open })); // the door may shut as soon as the hero has gone through
        foreach (var door in room.allDoors)
        {
            bool wasOpen = open.Remove(door);
            if (door.state == DoorState.Open) open.Add(door);
            else if (wasOpen) Hear(door.shutSounds, "nobody hears that a door shuts");
        }
    }

    void ListenToEnemies(Room room)
    {
        foreach (var enemy in room.enemyList)
        {
            bool wasFlinching = flinching.Remove(enemy);
            if (enemy.hit == null || enemy.currentState != enemy.hit) continue;
            flinching.Add(enemy);
            if (!wasFlinching && enemy.sfx is { hitSounds.Length: > 0 } voice) Hear(voice.hitSounds, $"nobody hears that {enemy.Object.Name} is hurt");
        }
    }

    void ListenToHero(UnitPlayer hero)
    {
        bool comesForward = Vector2.Distance(hero.Position, place) > 1 / 60f; // a hero who is blocked makes no steps
        // a hero who strikes while he runs is heard by his blows
        bool isWalking = Time.Scale > 0 && GamePlayStateManager.IsHeroFree && hero.currentState is WalkState && hero.body.Velocity.Length() > 1 && comesForward;
        place = hero.Position;
        Claim(!isWalking || AudioSource.Playing.Exists(it => it.Clip!.Path.Contains("step")), "nobody hears the hero's steps", patience: 120);

        bool isReloading = hero.rangedWeapon is { isReloading: true };
        if (isReloading && !wasReloading && hero.rangedWeapon!.parameters is { reloadSounds.Length: > 0 } gun) Hear(gun.reloadSounds, "nobody hears that a gun is loaded");
        wasReloading = isReloading;
    }

    /// <summary>Reports if no sound with this name has just begun.</summary>
    void Hear(string sound, string when)
    {
        if (!AudioSource.Playing.Exists(it => it.Offset < 0.1 && it.Clip!.Path.Contains(sound))) Tell($"{sound} is not heard when {when}");
    }

    /// <summary>Reports if none of the sounds has just begun, three times in a row: one may be left out among many others.</summary>
    void Hear(AudioClip[] sounds, string otherwise)
    {
        silent[otherwise] = AudioSource.Playing.Exists(it => it.Offset < 0.4 && sounds.Contains(it.Clip)) ? 0 : silent.GetValueOrDefault(otherwise) + 1;
        if (silent[otherwise] > 2) Tell(otherwise);
    }

    /// <summary>Reports a claim that was false for some time without a break.</summary>
    void Claim(bool isTrue, string otherwise, int patience = Patience)
    {
        if (isTrue)
        {
            wrong.Remove(otherwise);
            return;
        }
        var (since, last) = wrong.GetValueOrDefault(otherwise, (journal.Frame, journal.Frame));
        if (journal.Frame - last > Patience / 2) since = journal.Frame; // the claim was not checked for a while, so the time starts anew
        wrong[otherwise] = (since, journal.Frame);
        if (journal.Frame - since >= patience) Tell(otherwise);
    }

    void Tell(string difference)
    {
        if (told.Contains(difference)) return;
        told.Add(difference);
        journal.Error(difference);
    }
}
