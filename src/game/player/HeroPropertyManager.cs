namespace LanternsBelow;

/// <summary>The data of one hero: his pictures in the menus, his template and his inventory.</summary>
public sealed class HeroProperty
{
    public HeroType heroType;
    public Sprite? dialogPortret, selectHero;

    /// <summary>Portraits for the screens of play and inventory. <see cref="UIMindView"/> shows the hero in seven states of mind instead.</summary>
    [UnusedButFixed] public Sprite? miniaturePortret, activePortret;
    public Template? heroGameTemplate;
    public InventorySlotsSettings inventorySetting = new();
    public Colour colorEnergyBar = Colour.White;

    /// <summary>Numbers of texts.</summary>
    public int specialization, fullName, description, lockDiscription;

    /// <summary>Whether the hero cannot be chosen until a story frees him.</summary>
    public bool isLock;
    public bool isShowGrayLock; // whether the menu shows a locked hero in grey instead of black
}

/// <summary>All heroes, in the order of the menu.</summary>
public sealed class HeroesConfig : DataAsset
{
    public HeroProperty[] heroes = [];
}

/// <summary>Finds the data of a hero, or of the hero of the running story.</summary>
public static class HeroPropertyManager
{
    public static HeroesConfig? heroesConfig { get => field ??= Load(); set; }

    public static HeroProperty? GetHeroProperty(HeroType heroType) => Array.Find(heroesConfig?.heroes ?? [], it => it.heroType == heroType);

    public static HeroProperty GetCurrenStorytHero()
    {
        var forced = DebugProps.Hero;
        if (forced != HeroType.None && GetHeroProperty(forced) is { } wanted) return wanted;
        return GetHeroProperty(UserProfileController.profile?.story?.heroType ?? HeroType.Detective) ?? GetHeroProperty(HeroType.Detective)!;
    }

    static HeroesConfig? Load()
    {
        var config = Assets.Load<HeroesConfig>("Heroes/HeroesConfig");
        if (config == null) Log.Error("Failed load HeroesConfig");
        return config;
    }
}
