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
        int text = Texts.Detective + 10 * (int)type; // the number of his first one
        var people = Sheet.Load("people").Sprites;
        string name = type.ToString().ToLowerInvariant();
        return new()
        {
            dialogPortret = people[$"photo_{name}"], selectHero = people[$"figure_{name}"],
            heroType = type, heroGameTemplate = template, inventorySetting = MakeInventory((ItemHeroType)type, text + 4), isLock = isLock,
            colorEnergyBar = EnergyColour(type), specialization = text, fullName = text + 1, description = text + 2, lockDiscription = text + 3,
        };
    }

    /// <summary>The tint of the energy in its flask, which is drawn in green.</summary>
    static Colour EnergyColour(HeroType type) => type switch
    {
        HeroType.Professor => new(0.7f, 1.05f, 2.4f),
        HeroType.Thief => new(1.35f, 0.95f, 0.9f),
        HeroType.Witch => new(1.2f, 0.65f, 2.6f),
        HeroType.Ghoul => new(0.75f, 0.85f, 1.3f),
        _ => Colour.White,
    };

    /// <param name="ownWeaponText">about the hero's own weapon, shown in the first weapon slot while that is empty</param>
    static InventorySlotsSettings MakeInventory(ItemHeroType hero, int ownWeaponText)
    {
        int bagText = NameOf(InventorySlotType.None);
        return new()
        {
            availableHero = hero, bagSlotCount = 20, openBagSlots = 20, bagSlotNameId = bagText, bagSlotDescriptionId = bagText + 1,
            equipSlots =
            [
                Slot(InventorySlotType.Weapon, ownWeaponText), Slot(InventorySlotType.Weapon),
                Slot(InventorySlotType.Head), Slot(InventorySlotType.Body), Slot(InventorySlotType.Legs),
                Slot(InventorySlotType.Amulet), Slot(InventorySlotType.Amulet), Slot(InventorySlotType.Special),
                Slot(InventorySlotType.Belt), Slot(InventorySlotType.Belt), Slot(InventorySlotType.Belt), Slot(InventorySlotType.Belt),
            ],
        };

        static EquipmentSlot Slot(InventorySlotType type, int? text = null)
        {
            int name = text ?? NameOf(type);
            return new() { slotType = type, nameId = name, descriptionId = name + 1 };
        }
    }

    /// <summary>The number of the text with the name of a slot. Its description is the next text.</summary>
    static int NameOf(InventorySlotType slot) => Texts.Bag + 2 * (int)slot;
}
