namespace LanternsBelow;

/// <summary>What a hero has from the running story: difficulty, items and lasting effects.</summary>
public abstract partial class UnitPlayer
{
    public event Action OnWeaponChange = () => { };

    public Inventory inventory = null!;

    /// <summary>The hero's own weapon, which he uses while he carries no other: the gun, or the blade if he has no gun.</summary>
    public RangedWeaponParams? defaultRangedParams;
    public PlayerMeleeParams? defaultMeleeParams;
    public UsableSpecialItemsResolver specialItemsResolver = null!;
    public AudioClip[] addToInventorySound = AudioClip.LoadTakes("effects/pocket"), equipSound = AudioClip.LoadTakes("effects/equip");
    public AnimationSet ownClips = null!; // the hero's clips with his own weapon in hand

    /// <summary>The hero's clips with an empty hand, in which other weapons are drawn. They are loaded when he sees the first one.</summary>
    public Lazy<AnimationSet> bareClips = null!;

    /// <summary>The name of the weapon in the hero's hand; null for his own.</summary>
    public string? inHand { get; private set; }

    bool isReloadWanted;

    /// <summary>Changes the weapon; null is the hero's own.</summary>
    public virtual void SetWeapon(WeaponParams? newWeapParams)
    {
        bool hasGun = defaultRangedParams != null; // such a hero finds only guns, and keeps his own blade
        var weapon = newWeapParams ?? defaultRangedParams ?? (WeaponParams?)defaultMeleeParams;
        if (hasGun && weapon is RangedWeaponParams gun)
        {
            if (rangedWeapon!.parameters != gun) rangedWeapon.ForceStopReloading(); // each screen that closes sets the same gun again
            rangedWeapon.parameters = gun;
            gun.Initialize(playerStatsManager);
        }
        else if (!hasGun && weapon is PlayerMeleeParams blade)
        {
            meleeWeapon!.parameters = blade;
            blade.Initialize(playerStatsManager);
        }
        ShowInHand(newWeapParams?.inHand);
        OnWeaponChange();
    }

    /// <summary>Reloads when the player asks for it, or as soon as the hero is not busy any more.</summary>
    protected void ReloadWhenAsked(bool isBusy)
    {
        isReloadWanted |= input.isReload;
        if (isBusy || !isReloadWanted) return;
        isReloadWanted = false;
        rangedWeapon!.StartReload();
    }

    void ShowInHand(string? thing)
    {
        if (thing == inHand) return;
        inHand = thing;
        Sprite[] seen = thing == null ? [] : LoadHeldSprites(thing);
        mainSprite.Held = seen.Length > 0 ? seen : null;
        anim.Animations = seen.Length > 0 ? bareClips.Value : ownClips;
    }

    /// <summary>Returns the pictures of a weapon in a hand. Loads also the clips for it, so that an early call saves the time later.</summary>
    public Sprite[] LoadHeldSprites(string weapon)
    {
        _ = bareClips.Value;
        return [.. Sheet.Load("world/held/" + weapon).Sprites.All];
    }

    /// <summary>Removes one item from the special slot and returns it, if it can be thrown or laid.</summary>
    public SpecialItemData? TakeSpecialItem()
    {
        if (inventory.specialSlot.item?.data is not SpecialItemData item) return null;
        inventory.RemoveItem(inventory.GetIndexOf(inventory.specialSlot));
        return item;
    }

    /// <summary>Fills health and energy at the start of a zone. The mind stays as it was saved.</summary>
    public void FillHealthAndEnergy()
    {
        UpdateEffectsManager(); // the limits depend on the items that the hero wears
        playerStatsManager.PushMainValuesToLimits();
        RestoreSaveMind();
        debugInvulnerability = DebugProps.DebugInvulnerability;
    }

    /// <summary>Adds the difficulty's resistances to the hero's own, and returns his stats with its bonuses: a copy, since the originals are shared.</summary>
    BasePlayerStats CheckBonusOfDiffcultyGame(BasePlayerStats stats)
    {
        if (StoryController.currentStory == null) return stats;
        var difficulty = GameDifficultyDatabase.Current;
        foreach (var resist in baseDamageResists) resist.value += difficulty.baseDamageResists.Where(it => it.type == resist.type).Sum(it => it.value);
        var own = stats.Clone();
        own.healthLimit += difficulty.hpBonus;
        own.energyLimit += difficulty.energyBonus;
        own.damageBonus += difficulty.damageBonus;
        return own;
    }

    void BindInventory()
    {
        inventory = PlayerInventoryManager.GetCurrentHeroInventory();
        inventory.itemDropper = Get<ItemDropper>();
        defaultRangedParams = rangedWeapon?.parameters;
        defaultMeleeParams = meleeWeapon?.parameters;
        inventory.weaponSlots.FirstOrDefault()?.ownWeapon = defaultRangedParams?.weaponImage ?? defaultMeleeParams?.weaponImage;
        specialItemsResolver = new(this);
        inventory.OnSetWeapon += SetWeapon;
        inventory.OnNewItemAdd += PlayAddInventoryItemSound;
        inventory.OnNewItemAdd += MarkFound;
        inventory.onEquipChange += CheckEquipItem;
        inventory.onUseItem += specialItemsResolver.UseQuestItems;
    }

    void UnbindInventory()
    {
        inventory.OnSetWeapon -= SetWeapon;
        inventory.OnNewItemAdd -= PlayAddInventoryItemSound;
        inventory.OnNewItemAdd -= MarkFound;
        inventory.onEquipChange -= CheckEquipItem;
        inventory.onUseItem -= specialItemsResolver.UseQuestItems;
    }

    void PlayAddInventoryItemSound(ItemData item, int slot) =>
        unitSfx?.PlaySound(inventory.IsEquipmentSlot(slot) ? equipSound : addToInventorySound);

    /// <summary>Marks the rarest items as found, and those that tell of one of the five gods: for these, the event does it, and opens a window.</summary>
    static void MarkFound(ItemData item, int slot)
    {
        if (item.isFound) return;
        if (LegenderyInfoItemDatabase.Asset.Value.GetBossesNamesOfItemUnlock(item).Length > 0)
            new UnlockInfoEvent { info = new() { item = item, messageUnlock = Texts.EnteredInTheRegister, nextEvent = BackToTrade() } }.Run();
        else if (ItemTable.TierOf(item) == "epic") item.isFound = true;
    }

    /// <summary>Returns an event that opens the shop again, if the item was bought there.</summary>
    static GamePlayEvent? BackToTrade() =>
        GameplayUIManager.Inst is { currentActiveelement: GamePlayUI.Shop } && Shop.currentProperty is { } shop ? Tale.Do(() => Shop.ShowShop(shop)) : null;

    void CheckEquipItem() => StorePlatfroms.StorePlatformManager.achievementResolver.CheckEquipItems(inventory.equipmentSlots);

    /// <summary>Gives the hero the curses, blessings and injuries that he had at the last save.</summary>
    void SetGlobalEffects()
    {
        try
        {
            foreach (var bundle in StoryController.currentStory?.caseData.zoneList.globalState.currentGlobalEffects ?? [])
                if (bundle.name != GlobalEffectName.Smoke) effectsManager.SetEffect(bundle.GetCopy());
        }
        catch (Exception e)
        {
            Log.Error("ERROR : fail add global effect of save data");
            Log.Exception(e);
        }
        effectsManager.isQuiet = false;
    }

    void UseItems()
    {
        if (isDead) return;
        if (input.useBelt >= 0) inventory.UseBeltSlot(input.useBelt);
        if (input.isSwapWeapon) SwapWeapon();
    }

    void SwapWeapon()
    {
        inventory.TrySwapWeapon();
        if (inventory.weaponSlots.Exists(it => it.isOccupied)) unitSfx?.PlaySound(equipSound);
        else GameUIMessages.DisplayText(Texts.NoOtherWeaponYet, Colour.White);
    }
}
