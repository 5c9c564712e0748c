using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>What a hero brings along from the running story: its difficulty, his things, and what has befallen him for good.</summary>
public abstract partial class UnitPlayer
{
    public event Action OnWeaponChange = () => { };

    public Inventory inventory = null!;

    /// <summary>The weapons he was born with, in hand whenever he carries none.</summary>
    public RangedWeaponParams? defaultRangedParams;
    public PlayerMeleeParams? defaultMeleeParams;
    public UsableSpecialItemsResolver specialItemsResolver = null!;
    public AudioClip[] addToInventorySound = AudioClip.LoadTakes("effects/pocket"), equipSound = AudioClip.LoadTakes("effects/equip");

    bool isLoadingWanted;

    /// <summary>His pictures with the weapon that he was born with.</summary>
    public AnimationSet ownClips = null!;

    /// <summary>Those with a free hand for any other. They are read when he finds one.</summary>
    public Lazy<AnimationSet> bareClips = null!;

    /// <summary>The weapon in his hand, if he was not born with it.</summary>
    public string? inHand { get; private set; }

    /// <summary>Takes another weapon to hand; null is the one he was born with.</summary>
    public virtual void SetWeapon(WeaponParams? newWeapParams)
    {
        if (defaultRangedParams != null && (newWeapParams ?? defaultRangedParams) is RangedWeaponParams gun)
        {
            if (rangedWeapon!.parameters != gun) rangedWeapon.ForceStopReloading(); // each closing screen hands him the gun that he has
            rangedWeapon.parameters = gun;
            gun.Initialize(playerStatsManager);
        }
        else if (defaultRangedParams == null && (newWeapParams ?? defaultMeleeParams) is PlayerMeleeParams blade)
        {
            meleeWeapon!.parameters = blade;
            blade.Initialize(playerStatsManager);
        }
        ShowInHand(newWeapParams?.inHand);
        OnWeaponChange();
    }

    /// <summary>Loads when the player asks for it, or right after an act in which he did.</summary>
    protected void LoadWhenAsked(bool isBusy)
    {
        isLoadingWanted |= input.isReload;
        if (isBusy || !isLoadingWanted) return;
        isLoadingWanted = false;
        rangedWeapon!.StartReload();
    }

    void ShowInHand(string? thing)
    {
        if (thing == inHand) return;
        inHand = thing;
        Sprite[] seen = thing == null ? [] : SeenInHand(thing);
        mainSprite.Held = seen.Length > 0 ? seen : null;
        anim.Animations = seen.Length > 0 ? bareClips.Value : ownClips;
    }

    /// <summary>Returns a weapon from all sides. Asked for when he sees it, its pictures and his own for it are read before he takes it.</summary>
    public Sprite[] SeenInHand(string weapon)
    {
        _ = bareClips.Value;
        return [.. Sheet.Load("world/held/" + weapon).Sprites.Values];
    }

    /// <summary>Takes one of what lies in the special slot, if it is something to throw or to lay.</summary>
    public SpecialItemData? TakeSpecialItem()
    {
        if (inventory.specialSlot.item?.data is not SpecialItemData item) return null;
        inventory.RemoveItem(inventory.GetIndexOf(inventory.specialSlot));
        return item;
    }

    /// <summary>Gives him all health and energy, as each zone begins; but the mind stays as it is.</summary>
    public void BecomeWell()
    {
        UpdateEffectsManager(); // the limits count what he wears
        playerStatsManager.PushMainValuesToLimits();
        RestoreSaveMind();
        debugInvulnerability = DebugProps.DebugInvulnerability;
    }

    /// <summary>Adapts the numbers to the difficulty. The authored ones stay as they are; each hero gets his own.</summary>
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
        inventory.weaponSlots.FirstOrDefault()?.ownThing = defaultRangedParams?.weaponImage ?? defaultMeleeParams?.weaponImage;
        specialItemsResolver = new(this);
        inventory.OnSetWeapon += SetWeapon;
        inventory.OnNewItemAdd += PlayAddInventoryItemSound;
        inventory.OnNewItemAdd += Remember;
        inventory.onEquipChange += CheckEquipItem;
        inventory.onUseItem += specialItemsResolver.UseQuestItems;
    }

    void UnbindInventory()
    {
        inventory.OnSetWeapon -= SetWeapon;
        inventory.OnNewItemAdd -= PlayAddInventoryItemSound;
        inventory.OnNewItemAdd -= Remember;
        inventory.onEquipChange -= CheckEquipItem;
        inventory.onUseItem -= specialItemsResolver.UseQuestItems;
    }

    void PlayAddInventoryItemSound(ItemData item, int slot) =>
        unitSfx?.PlaySound(inventory.IsEquipmentSlot(slot) ? equipSound : addToInventorySound);

    /// <summary>Remembers what was found, bought or given: what is rarest is known from now on, and a book is entered in the Register.</summary>
    static void Remember(ItemData item, int slot)
    {
        if (item.isFound) return;
        if (LegenderyInfoItemDatabase.Asset.Value.GetBossesNamesOfItemUnlock(item).Length > 0)
            new UnlockInfoEvent { info = new() { item = item, messageUnlock = Texts.EnteredInTheRegister, nextEvent = BackToTrade() } }.Run();
        else if (ItemTable.TierOf(item) == "epic") item.isFound = true;
    }

    /// <summary>Opens the shop again after a book was bought there: the hero may want more than that.</summary>
    static GamePlayEvent? BackToTrade() =>
        GameplayUIManager.Inst is { currentActiveelement: GamePlayUI.Shop } && Shop.currentProperty is { } shop ? Tale.Do(() => Shop.ShowShop(shop)) : null;

    void CheckEquipItem() => StorePlatfroms.StorePlatformManager.achievementResolver.CheckEquipItems(inventory.equipmentSlots);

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

    void UseBelt()
    {
        if (isDead) return;
        if (input.useBelt >= 0) inventory.UseBeltSlot(input.useBelt);
        if (!input.isSwapWeapon) return;
        inventory.TrySwapWeapon();
        if (inventory.weaponSlots.Exists(it => it.isOccupied)) unitSfx?.PlaySound(equipSound);
        else GameUIMessages.DisplayText(Texts.NoOtherWeaponYet, Colour.White);
    }
}
