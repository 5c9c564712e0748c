namespace LanternsBelow;

/// <summary>The weapon in a hero's hand: his own, or one that he carries.</summary>
public abstract partial class UnitPlayer
{
    public event Action OnWeaponChange = () => { };

    // His own. A hero who has both uses the blade beside any gun
    public RangedWeaponParams? defaultRangedParams;
    public PlayerMeleeParams? defaultMeleeParams;

    public AnimationSet ownClips = null!; // the hero's clips with his own weapon in hand

    /// <summary>The hero's clips with an empty hand, in which other weapons are drawn. They are loaded when he sees the first one.</summary>
    public Lazy<AnimationSet> bareClips = null!;

    /// <summary>The name of the weapon in the hero's hand; null for his own.</summary>
    public string? inHand { get; private set; }

    bool isReloadWanted;

    /// <summary>What the hero uses while he carries no other weapon.</summary>
    WeaponParams? OwnWeapon => defaultRangedParams ?? (WeaponParams?)defaultMeleeParams;

    /// <summary>Changes the weapon; null is the hero's own.</summary>
    public virtual void SetWeapon(WeaponParams? newWeapParams)
    {
        bool hasGun = defaultRangedParams != null; // such a hero finds only guns, and keeps his own blade
        var weapon = newWeapParams ?? OwnWeapon;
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
