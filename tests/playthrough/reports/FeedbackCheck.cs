using LanternsBelow;

/// <summary>Compares what the player sees, hears and feels with the state of the game. A difference that lasts is an error.</summary>
sealed class FeedbackCheck(Journal journal)
{
    const int Patience = 60; // frames that a display may lag behind
    const int LongestVibration = 5 * 60; // frames without a pause

    readonly Dictionary<string, (int Since, int Last)> falseClaims = []; // since which frame a claim has been false, and when it was checked last
    readonly Dictionary<string, int> missingSounds = []; // how often a sound was missing without a break
    readonly HashSet<string> told = [];

    // What was so in the last frame
    readonly HashSet<Chest> shutChests = [];
    readonly HashSet<Door> openDoors = [];
    readonly HashSet<UnitEnemy> hurtEnemies = [];
    int money, findings; // of the hero
    int coinsLying, findingsLying; // in the room
    bool wasReloading;
    Vector2 heroWas;

    /// <summary>Looks at the game after each frame.</summary>
    public void Watch()
    {
        if (GamePlayStateManager.Inst is not { isInitialize: true }) return;
        if (ZoneManager.instance is not { actualRoom: { } room } || PlayerManager.instancePlayer is not { } hero) return;
        ListenToPickups(room, hero.inventory);
        ListenToChests(room);
        ListenToDoors(room);
        ListenToEnemies(room);
        ListenToSteps(hero);
        ListenToReloading(hero);
        if (room is { isLiveMonsters: true, conf.EnemyCount: >= SoundManager.minMonstersConfig })
            Claim(!AudioSource.Playing.Exists(it => it.Clip!.Path.Contains("music/explore")), "the music does not notice a fight", patience: 900);
        Claim(Devices.Rumble == 0, "the gamepad trembles on and on", LongestVibration);
        if (journal.Frame % 10 == 0) Look(room, hero);
    }

    void ListenToPickups(Room room, Inventory inventory)
    {
        int CountLying<T>() where T : Component => room.pickableItemsContainer.Children.Count(it => it.Active && it.Get<T>() != null);
        var (coinsNow, findingsNow) = (CountLying<Money>(), CountLying<Intelligence>());
        if (coinsNow < coinsLying && inventory.money > money) Hear("coin", "money is taken");
        if (findingsNow < findingsLying && inventory.investigate > findings) Hear("page_turn", "findings are taken");
        coinsLying = coinsNow;
        findingsLying = findingsNow;
        money = inventory.money;
        findings = inventory.investigate;
    }

    void ListenToChests(Room room)
    {
        foreach (var chest in room.GetAllChests())
        {
            bool wasShut = shutChests.Remove(chest);
            if (!chest.isOpenFake) shutChests.Add(chest);
            else if (wasShut && !AudioSource.Playing.Exists(it => it.IsPlaced && it.Offset < 0.1 && Vector2.Distance(it.Position, chest.Position) < 0.1f))
                Tell($"{chest.Object.Name} opens without a sound");
        }
    }

    void ListenToDoors(Room room)
    {
        openDoors.UnionWith(room.allDoors.Select(it => it.connectedDoor!).Where(it => it is { state: DoorState.Open })); // may shut as soon as the hero has gone through
        foreach (var door in room.allDoors)
        {
            bool wasOpen = openDoors.Remove(door);
            if (door.state == DoorState.Open) openDoors.Add(door);
            else if (wasOpen) Hear(door.shutSounds, "nobody hears that a door shuts");
        }
    }

    void ListenToEnemies(Room room)
    {
        foreach (var enemy in room.enemyList)
        {
            bool wasHurt = hurtEnemies.Remove(enemy);
            if (enemy.hit == null || enemy.currentState != enemy.hit) continue;
            hurtEnemies.Add(enemy);
            if (!wasHurt && enemy.sfx is { hitSounds.Length: > 0 } voice) Hear(voice.hitSounds, $"nobody hears that {enemy.Object.Name} is hurt");
        }
    }

    void ListenToSteps(UnitPlayer hero)
    {
        bool comesForward = Vector2.Distance(hero.Position, heroWas) > 1 / 60f; // a hero who is blocked makes no steps
        heroWas = hero.Position;
        bool isWalking = hero.currentState is WalkState && hero.body.Velocity.Length() > 1 && comesForward; // who strikes while he runs is heard by his blows
        bool makesSteps = isWalking && Time.Scale > 0 && GamePlayStateManager.IsHeroFree;
        Claim(!makesSteps || AudioSource.Playing.Exists(it => it.Clip!.Path.Contains("step")), "nobody hears the hero's steps", patience: 120);
    }

    void ListenToReloading(UnitPlayer hero)
    {
        bool isReloading = hero.rangedWeapon is { isReloading: true };
        if (isReloading && !wasReloading && hero.rangedWeapon!.parameters is { reloadSounds.Length: > 0 } gun) Hear(gun.reloadSounds, "nobody hears that a gun is loaded");
        wasReloading = isReloading;
    }

    void Look(Room room, UnitPlayer hero)
    {
        CheckMoney(hero.inventory);
        if (UIBossHealth.Inst is { } bar) Claim(bar.NameArea == null, "a boss's name never leaves the screen", patience: 600);
        if (ScreenHandler.Shown != GamePlayUI.battleScreen) return;
        CheckBelt(hero.inventory);
        if (MiniMap.instance is { } map) CheckMap(map, room);
        foreach (var vial in SceneCache.All<StatFlaskManager>())
            Claim(MathF.Abs(vial.Level * vial.valueLimit - vial.currentValue) < 0.5f, "a vial shows another level than it has");
        if (hero.rangedWeapon?.parameters is { } gun)
            foreach (var counter in SceneCache.All<RegularAmmoCounter>())
                Claim(counter.digits.Text == $"{gun.currentAmmoCount}/{gun.magazineSize}", "the cartridges are counted wrong");
        if (!GamePlayStateManager.IsHeroFree || hero.isDead) return;
        if (CameraManager.Instance is { partner: null } camera && camera.OffsetPosition == default) CheckPicture(room, hero, camera.mainCamera);
        bool canUseThing = PlayerTriggerInteractiveObjects.isCanUseItem && PlayerTriggerInteractiveObjects.currentSelectItem is not Door;
        if (GlobalInputManager.currentInputDeviceType != InputDeviceType.Touch)
            Claim(!canUseThing || UIUseHint.Inst!.Area != null, "nothing tells that a thing can be used");
    }

    /// <summary>Checks how much the hero has, and which prices in a shop are too high for him.</summary>
    void CheckMoney(Inventory inventory)
    {
        foreach (var display in SceneCache.All<UIMoneyAndInvestigate>())
            Claim((display.moneyAmount.Text, display.investigateAmount.Text) == ($"{inventory.money}", $"{inventory.investigate}"),
                "a purse shows something else than what is in it");
        if (ScreenHandler.Shown != GamePlayUI.Shop || Shop.currentProperty is not { } shop) return;
        int owned = inventory.GetMoneyValue(shop.currency);
        foreach (var label in SceneCache.All<UIItemPrice>())
            if (int.TryParse(label.priceView.Text.TrimStart('$'), out int price))
                Claim(label.priceView.Colour == Tone.Danger == price > owned, $"a price of {price} has the wrong colour for a hero who has {owned}");
    }

    void CheckBelt(Inventory inventory)
    {
        ItemSlot[] slots = [.. Medicine.Belt(inventory), inventory.specialSlot];
        foreach (var bar in SceneCache.All<EquipBar>())
            for (int i = 0; i < Math.Min(slots.Length, bar.slots.Length); i++)
            {
                var (item, face) = (slots[i].item, bar.slots[i].face);
                string count = item is { data: not null, count: > 0 } ? item.count.ToString() : "";
                bool isRight = item?.data is { } data ? face.Icon.Sprite == data.icon && face.Object.AllBelow<Label>().Exists(it => it.Text == count) : !face.Icon.Enabled;
                Claim(isRight, $"slot {i} of the belt does not show {item?.data?.Id ?? "that it is empty"} x {item?.count}");
            }
    }

    void CheckMap(MiniMap map, Room room)
    {
        foreach (var chest in room.GetAllChests())
            if (chest.isOpenFake) Claim(!map.IsMarked(chest.Object), $"{chest.Object.Name} in {room.roomName} is open, and still on the map");
        foreach (var altar in SceneCache.All<Altar>())
            if (altar.isActivate) Claim(!map.IsMarked(altar.Object), $"{altar.Object.Name} is used up, and still on the map");
        foreach (var item in room.pickableItemsContainer.Children)
            if (item.Active) Claim(map.IsMarked(item), $"{item.Name} lies in {room.roomName}, and is not on the map");
        Claim(map.ShowsEnemies(room) == (room.isEnemies || room.isBoss), $"the map is wrong about who is in {room.roomName}", 5 * Patience); // time is slow when a boss dies
    }

    /// <summary>Checks that the hero is in the picture, and that it shows nothing outside the room if the room is large enough.</summary>
    void CheckPicture(Room room, UnitPlayer hero, Camera camera)
    {
        var half = new Vector2(Camera.Picture.X / Camera.Picture.Y, 1) * camera.Size;
        var (picture, whole) = (new Bounds(camera.Position - half, camera.Position + half), room.Whole);
        Claim(picture.Contains(hero.Position), $"the hero is not in the picture in {room.roomName}");
        bool isInside = IsWithin(picture.Min.X, picture.Max.X, whole.Min.X, whole.Max.X) && IsWithin(picture.Min.Y, picture.Max.Y, whole.Min.Y, whole.Max.Y);
        Claim(isInside, $"the picture leaves the room {room.roomName}");

        // the picture may be larger than the room, or else show one tile beside it
        static bool IsWithin(float low, float high, float least, float most) => high - low > most - least || low > least - 1 && high < most + 1;
    }

    /// <summary>Reports if no sound with this name has just begun.</summary>
    void Hear(string sound, string when)
    {
        if (!AudioSource.Playing.Exists(it => it.Offset < 0.1 && it.Clip!.Path.Contains(sound))) Tell($"{sound} is not heard when {when}");
    }

    /// <summary>Reports if none of the sounds has just begun, three times in a row: one may be left out among many others.</summary>
    void Hear(AudioClip[] sounds, string otherwise)
    {
        missingSounds[otherwise] = AudioSource.Playing.Exists(it => it.Offset < 0.4 && sounds.Contains(it.Clip)) ? 0 : missingSounds.GetValueOrDefault(otherwise) + 1;
        if (missingSounds[otherwise] > 2) Tell(otherwise);
    }

    /// <summary>Reports a claim that was false for some time without a break.</summary>
    /// <param name="patience">that time, in frames</param>
    void Claim(bool isTrue, string otherwise, int patience = Patience)
    {
        if (isTrue)
        {
            falseClaims.Remove(otherwise);
            return;
        }
        var (since, last) = falseClaims.GetValueOrDefault(otherwise, (journal.Frame, journal.Frame));
        if (journal.Frame - last > Patience / 2) since = journal.Frame; // the claim was not checked for a while, so the time starts anew
        falseClaims[otherwise] = (since, journal.Frame);
        if (journal.Frame - since >= patience) Tell(otherwise);
    }

    /// <summary>Reports a difference once.</summary>
    void Tell(string difference)
    {
        if (told.Add(difference)) journal.Error(difference);
    }
}
