namespace LanternsBelow;

/// <summary>The data of the five heroes, for the menus and the inventory.</summary>
public static class Heroes
{
    public static readonly HeroType[] All = [HeroType.Detective, HeroType.Professor, HeroType.Thief, HeroType.Witch, HeroType.Ghoul];

    public static readonly Asset<HeroesConfig> Config = new("Heroes/HeroesConfig", () => new()
    {
        heroes =
        [
            Hero(HeroType.Detective, Booker.Template, isLock: false),
            Hero(HeroType.Professor, Professor.Template),
            Hero(HeroType.Thief, Thief.Template),
            Hero(HeroType.Witch, Witch.Template),
            Hero(HeroType.Ghoul, GhoulPC.Template),
        ],
    });

    /// <summary>Makes the data of a hero. His texts have consecutive numbers, as WORLD.md lists them. The last two are about his own weapon.</summary>
    static HeroProperty Hero(HeroType type, Template template, bool isLock = true)
    {
        int text = Texts.Detective + 10 * (int)type;
        var people = Sheet.Load("people").Sprites;
        string name = type.ToString().ToLowerInvariant();
        return new()
        {
            dialogPortret = people[$"photo_{name}"], selectHero = people[$"figure_{name}"],
            heroType = type, heroGameTemplate = template, inventorySetting = Pockets((ItemHeroType)type, text + 4), isLock = isLock,
            colorEnergyBar = Breath(type), specialization = text, fullName = text + 1, description = text + 2, lockDiscription = text + 3,
        };
    }

    /// <summary>The tint of the energy in its flask, which is drawn in green.</summary>
    static Colour Breath(HeroType type) => type switch
    {
        HeroType.Professor => new(0.7f, 1.05f, 2.4f),
        HeroType.Thief => new(1.35f, 0.95f, 0.9f),
        HeroType.Witch => new(1.2f, 0.65f, 2.6f),
        HeroType.Ghoul => new(0.75f, 0.85f, 1.3f),
        _ => Colour.White,
    };

    /// <param name="ownWeapon">the text about the hero's own weapon, shown in the first weapon slot while that is empty</param>
    static InventorySlotsSettings Pockets(ItemHeroType hero, int ownWeapon)
    {
        InventorySlotType[] places =
        [
            InventorySlotType.Weapon, InventorySlotType.Weapon, InventorySlotType.Head, InventorySlotType.Body, InventorySlotType.Legs,
            InventorySlotType.Amulet,
            InventorySlotType.Amulet, InventorySlotType.Special, InventorySlotType.Belt, InventorySlotType.Belt, InventorySlotType.Belt, InventorySlotType.Belt,
        ];
        return new()
        {
            equipSlots = [.. places.Select((it, i) => (Slot: it, Text: i == 0 ? ownWeapon : NameOf(it)))
                .Select(it => new EquipmentSlot { slotType = it.Slot, nameId = it.Text, descriptionId = it.Text + 1 })],
            availableHero = hero, bagSlotCount = 20, openBagSlots = 20, bagSlotNameId = NameOf(InventorySlotType.None),
            bagSlotDescriptionId = NameOf(InventorySlotType.None) + 1,
        };
    }

    static int NameOf(InventorySlotType slot) => Texts.Bag + 2 * (int)slot;
}
