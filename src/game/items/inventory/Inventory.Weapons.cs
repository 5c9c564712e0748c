namespace LanternsBelow;

/// <summary>
/// Knows which weapon the hero holds: that in the first weapon slot, or his own while the slot is empty. Another gun of the same kind is its twin: the two
/// share one <see cref="WeaponData"/>, which has the cartridges of the gun in hand, and keeps those of the twin.
/// </summary>
public sealed partial class Inventory
{
    /// <summary>Exchanges the two weapon slots. With only one weapon, the hero holds it and his own in turn.</summary>
    public void TrySwapWeapon()
    {
        if (weaponSlots.Count < 2) return;
        InventorySlotInfo first = new(GetIndexOf(weaponSlots[0]), this), second = new(GetIndexOf(weaponSlots[1]), this);
        bool hasFirst = first.slot.isOccupied, hasSecond = second.slot.isOccupied;
        if (hasFirst && hasSecond)
        {
            bool isSwapped = TrySwapItems(first.id, second);
            if (!isSwapped)
            {
                Log.Warning("Weapon swapping failed");
                return;
            }
        }
        else if (hasFirst) ResolveItemDrop(first, second);
        else if (hasSecond) ResolveItemDrop(second, first);
        RefreshCurrentWeapon();
    }

    /// <summary>Tells the hero which weapon he holds.</summary>
    public void RefreshCurrentWeapon()
    {
        var held = weaponSlots.FirstOrDefault()?.item?.data; // an unknown item may be a weapon of another version
        if (held is null or WeaponData or UnknownItem) OnSetWeapon((held as WeaponData)?.GetWeaponParams());
        else Log.Error("Not a weapon in weapon slot");
    }

    /// <summary>Does so in both inventories, since an item from a shelf may go straight into a weapon slot.</summary>
    void RefreshWeapons(Inventory other)
    {
        RefreshCurrentWeapon();
        if (other != this) other.RefreshCurrentWeapon();
    }

    /// <summary>Empties a slot. If the gun in hand leaves and its twin stays, the hero has the cartridges of the twin from now on.</summary>
    /// <param name="isTwinComing">the twin comes into this slot at once, and the caller sees to the cartridges</param>
    void EmptySlot(int slot, InventorySlotInfo? to = null, bool isTwinComing = false)
    {
        bool staysReady = to?.slot.slotType == InventorySlotType.Weapon; // from the second weapon slot it comes back with its cartridges
        bool isPutAway = new InventorySlotInfo(slot, this).isInHand && !staysReady && !isTwinComing;
        var gun = isPutAway ? allItems[slot].item?.data as WeaponData : null;
        DeleteItem(slot);
        if (gun != null && allItems.Exists(it => it.item?.data == gun)) gun.TakeTwin();
    }

    /// <summary>Tells whether one slot has the gun in the hero's hand, and the other its twin.</summary>
    static bool AreTwins(InventorySlotInfo one, InventorySlotInfo other) =>
        one.isInHand != other.isInHand && one.slot.item?.data is WeaponData gun && gun == other.slot.item?.data;

    /// <summary>Gives the hero the cartridges of the twin, which has just changed places with the gun in his hand.</summary>
    void TakeTwin(WeaponData gun, Inventory other)
    {
        OnSetWeapon(null); // for a moment he holds his own weapon: that ends the loading of the first gun, which would go on with the twin
        other.OnSetWeapon(null); // either inventory may be his
        gun.TakeTwin();
    }
}
