namespace LanternsBelow;

/// <summary>What a hero brings along from the running story: its difficulty, his things, his mind, and what has befallen him for good.</summary>
public abstract partial class UnitPlayer
{
    /// <summary>For developers: no loss of health.</summary>
    public static bool debugInvulnerability;

    public event Action OnWeaponChange = () => { };

    /// <summary>The weapon he was born with, in hand whenever he carries none.</summary>
    public RangedWeaponParams? defaultRangedParams;
    public UsableSpecialItemsResolver specialItemsResolver = null!;

    /// <summary>Another weapon comes to hand; none is the one he was born with.</summary>
    public virtual void SetWeapon(WeaponParams? newWeapParams)
    {
        if (rangedWeapon != null && (newWeapParams ?? defaultRangedParams) is RangedWeaponParams gun)
        {
            rangedWeapon.ForceStopReloading();
            rangedWeapon.parameters = gun;
            gun.Initialize(playerStatsManager);
        }
        OnWeaponChange();
    }

    /// <summary>Each zone begins with health and energy, but the mind stays as it is.</summary>
    public void BecomeWell()
    {
        effectsManager.Update(); // the limits count what he wears
        playerStatsManager.PushMainValuesToLimits();
        RestoreSaveMind();
        debugInvulnerability = Config.debug.DebugInvulnerability;
    }

    /// <summary>For developers: whatever protects him, it is not enough.</summary>
    public void DebugDie(DamageType reason) => SetDamage(new(reason, 10000), Position);
    public void DebugAddMaddness(float value) => SetEffect(new Damage(DamageType.Mental, value), Position);

    public void RestoreSaveMind()
    {
        if (StoryController.currentStory is { } story) playerStatsManager.ChangeMindValue(Math.Max(1, story.heroData.mind) - playerStatsManager.mind.Value);
    }

    /// <summary>The authored numbers stay as they are; each hero gets his own.</summary>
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
        inventory.itemDropper = Get<ItemDropper>() ?? Object.Add<ItemDropper>();
        defaultRangedParams = rangedWeapon?.parameters;
        inventory.itemDropper = Get<ItemDropper>() ?? Object.Add<ItemDropper>();
        inventory.OnSetWeapon += SetWeapon;
        inventory.onEquipChange += CheckEquipItem;
        specialItemsResolver = new(this);
        inventory.onUseItem += specialItemsResolver.UseQuestItems;
    }

    void CheckEquipItem() => StorePlatfroms.StorePlatformManager.achievementResolver.CheckEquipItems(inventory.equipmentSlots);

    void SetGlobalEffects()
    {
        foreach (var bundle in StoryController.currentStory?.caseData.zoneList.globalState.currentGlobalEffects ?? [])
            if (bundle.name != GlobalEffectName.Smoke) effectsManager.SetEffect(bundle.GetCopy());
    }

    void UseBelt()
    {
        if (isDead) return;
        if (input.useBelt >= 0) inventory.UseBeltSlot(input.useBelt);
        if (input.isSwapWeapon) inventory.TrySwapWeapon();
    }
}
