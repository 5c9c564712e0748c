namespace LanternsBelow;

/// <summary>The weapon in a hero's hand: his own, or one that he carries.</summary>
public abstract partial class UnitPlayer
{
    public event Action OnWeaponChange = () => { };

    // The hero's own weapons; null if he has none of that kind. If he has both, he uses his own blade beside any gun that he finds
    public RangedWeaponParams? defaultRangedParams;
    public PlayerMeleeParams? defaultMeleeParams;

    public AnimationSet ownClips = null!; // the hero's clips with his own weapon in hand

    /// <summary>The hero's clips with an empty hand, in which other weapons are drawn. They are loaded when he sees the first one.</summary>
    public Lazy<AnimationSet> bareClips = null!;

    /// <summary>The name of the weapon in the hero's hand; null for his own.</summary>
    public string? inHand { get; private set; }

    bool isReloadWanted;

    bool isGunner => defaultRangedParams != null; // he can use other guns, but no other blade

    /// <summary>What the hero uses while he carries no other weapon.</summary>
    WeaponParams? OwnWeapon => isGunner ? defaultRangedParams : defaultMeleeParams;

    /// <summary>Changes the weapon; null is the hero's own.</summary>
    public virtual void SetWeapon(WeaponParams? newWeapParams)
    {
        var weapon = newWeapParams ?? OwnWeapon;
        if (isGunner && weapon is RangedWeaponParams gun)
        {
            if (rangedWeapon!.parameters != gun) rangedWeapon.ForceStopReloading(); // each screen that closes sets the same gun again
            rangedWeapon.parameters = gun;
            gun.Initialize(playerStatsManager);
        }
        else if (!isGunner && weapon is PlayerMeleeParams blade)
        {
            meleeWeapon!.parameters = blade;
            blade.Initialize(playerStatsManager);
        }
        ShowInHand(newWeapParams?.inHand);
        OnWeaponChange();
    }

    /// <summary>Draws a weapon in the hero's hand. His own (null), and one that has no pictures, are seen as his own.</summary>
    void ShowInHand(string? weapon)
    {
        if (weapon == inHand) return;
        inHand = weapon;
        Sprite[] pictures = weapon == null ? [] : LoadHeldSprites(weapon);
        bool isDrawnInHand = pictures.Length > 0;
        mainSprite.Held = isDrawnInHand ? pictures : null;
        anim.Animations = isDrawnInHand ? bareClips.Value : ownClips;
    }

    /// <summary>Returns the pictures of a weapon in a hand. An early call loads them, and the clips for them, before they are needed.</summary>
    public Sprite[] LoadHeldSprites(string weapon)
    {
        _ = bareClips.Value; // loads the clips
        return [.. Sheet.Load("world/held/" + weapon).Sprites.All];
    }

    void SwapWeapon()
    {
        inventory.TrySwapWeapon();
        if (inventory.weaponSlots.Exists(it => it.isOccupied)) unitSfx?.PlaySound(equipSound);
        else GameUIMessages.DisplayText(Texts.NoOtherWeaponYet, Colour.White);
    }

    /// <summary>Reloads when the player asks for it, or as soon as the hero is not busy any more.</summary>
    protected void ReloadWhenAsked(bool isBusy)
    {
        isReloadWanted |= input.isReload;
        if (isBusy || !isReloadWanted) return;
        isReloadWanted = false;
        rangedWeapon!.StartReload();
    }
}
