namespace LanternsBelow;

/// <summary>A thing to be opened once, out of which items fall. Which ones was decided when the zone was built.</summary>
public class Chest : Component, IInteractiveItem, ISavedThing, IPlaced, IMakesWay
{
    /// <summary>A place in the chest for an item from the zone's list for that type of chest, and the chance in percent that it is filled.</summary>
    public sealed record ChestSlot(float chance, ChestType type);

    public static readonly Template
        Common = Make(ChestType.CommonChest, "chest_common", new(100, ChestType.CommonChest), new(30, ChestType.CommonChest)),
        Rare = Make(ChestType.RareChest, "chest_rare", new(100, ChestType.RareChest), new(50, ChestType.CommonChest)),
        Epic = Make(ChestType.EpicChest, "chest_epic", new(100, ChestType.EpicChest), new(50, ChestType.RareChest)),
        Furniture = Make(ChestType.Furniture, "cupboard", new ChestSlot(70, ChestType.Furniture)).Breakable(6);

    public ChestType type;

    // what may be in it
    public ChestItemSlot[] itemSlots = []; // the chest's own lists of items
    public PickableItemGroup[] itemGroups = []; // more of them, in the form that breakable furniture has too
    public ChestSlot[] additionalSlotsSetting = []; // the places that the zone may fill
    public ChestSlot[] currentSlotsSetting = []; // those of them that it fills, chosen by chance

    // what is in it
    public List<ItemData> additionalItems = [];
    public int moneyAmount, intelligenceAmount;

    public Sprite? openSprite;
    public AudioClip[] openSounds = AudioClip.LoadTakes("effects/chest_open");
    public GamePlayEvent[] openedEvents = [];

    /// <summary>Whether the chest is open. It may be so without having opened in play, when a zone is resumed.</summary>
    public bool isOpenFake;

    public bool isActivate => isOpenFake;

    /// <summary>Saves what is in the chest. Whether it is open is saved with its room; older saves have it here.</summary>
    public string[] savedState
    {
        get => isOpenFake ? [] : [$"{moneyAmount}", $"{intelligenceAmount}", .. additionalItems.Select(it => it.Id)];
        set
        {
            isOpenFake |= value is ["open"];
            if (value is not [var savedMoney, var savedFindings, .. var items]) return;
            if (!int.TryParse(savedMoney, out int money) || !int.TryParse(savedFindings, out int findings)) return; // the file is damaged
            moneyAmount = money;
            intelligenceAmount = findings;
            additionalItems = [.. items.Select(DataBaseManager.GetSaved)];
        }
    }

    static Template Make(ChestType type, string picture, params ChestSlot[] slots) =>
        new($"Chests/{(type == ChestType.Furniture ? "FurnitureChest" : type)}", it =>
        {
            var pictures = Sheet.Load("world/treasure").Sprites;
            it.Layer = Layers.Item;
            it.Add(new SpriteRenderer { Sprite = pictures[picture], SortingLayer = Sorting.Player });
            it.Add<SpriteOrder>();
            it.Add<SpriteOutline>();
            it.Add<SpriteReflection>();
            it.Add(new BoxCollider { Size = new(0.9f, 0.4f), Offset = new(0, 0.1f) });
            it.Add<RoomItem>();
            it.Add<ItemDropper>();
            var chest = it.Add(new Chest { type = type, additionalSlotsSetting = slots, openSprite = pictures[picture + "_open"] });
            if (type == ChestType.Furniture) chest.openSounds = AudioClip.LoadTakes("effects/drawer_open");
        });

    /// <summary>Gives a cupboard a picture of the land's style.</summary>
    public void PlaceIn(Room room)
    {
        if (type == ChestType.Furniture) LookLike(room.NextCupboard());
    }

    void LookLike(string picture)
    {
        string[] path = picture.Split('/'); // a land may have its own: "churchyard/tool_box"
        var pictures = Sheet.Load("world/" + (path.Length > 1 ? path[0] : "treasure")).Sprites;
        Get<SpriteRenderer>()!.Sprite = pictures[path[^1]];
        openSprite = pictures[path[^1] + "_open"];
    }

    /// <summary>Opens the chest when it is broken.</summary>
    protected override void Wake() => Get<RoomProperty>()?.OnDestroy += () => Use(PlayerManager.instancePlayer!);

    protected override void SwitchedOn() => Room.Announce(this);

    protected override void FirstFrame()
    {
        if (isOpenFake) ShowOpenState();
    }

    /// <summary>Adds the items of its own lists. The zone adds more.</summary>
    public void InitLoot()
    {
        foreach (var slot in itemSlots)
        {
            if (!RandomHelper.Dice(slot.probability)) continue;
            if (slot.itemList.Length == 0) Log.Error(Object.Name);
            else if (PercentHelper.GetRandomItem(slot.itemList) is { isLocked: false } item) additionalItems.Add(item);
        }
        foreach (var group in itemGroups)
        {
            if (!RandomHelper.Dice(group.probability)) continue;
            if (PercentHelper.GetRandomItem(group.items) is { } item) additionalItems.Add(item);
            else Log.Error(Object.Name + " Содержит пустые слоты под отдельные предметы"); // has empty slots for single items
        }
    }

    public virtual void Use(UnitPlayer player)
    {
        if (!isOpenFake) Open();
    }

    public void Open()
    {
        isOpenFake = true;
        Room.UseUp(Object);
        this.Outline(false);
        ShowOpenState();
        Blast.Show(type switch
        {
            ChestType.RareChest => Glitter.RareChest,
            ChestType.EpicChest => Glitter.EpicChest,
            _ => null,
        }, Position + new Vector2(0, 0.4f));
        Get<ItemDropper>()!.DropItems(MakeLoot());
        foreach (var it in openedEvents) it.Run(this);
        if (type != ChestType.Furniture) GamePlayStateManager.SaveSoon(afterFight: true);
        SoundManager.PlayAt(openSounds, Position);
    }

    List<SceneObject> MakeLoot()
    {
        List<SceneObject> loot = [];
        if (moneyAmount > 0) loot.Add(ChestItemUtility.MakeMoney(moneyAmount));
        if (intelligenceAmount > 0) loot.Add(ChestItemUtility.MakeIntelligence(intelligenceAmount));
        loot.AddRange(additionalItems.Select(it => ChestItemUtility.MakeItem(it.Id, AmountOf(it))));
        return loot;
    }

    /// <summary>How many pieces of an item fall out: one, but several of a thing to throw, unless from furniture or a chest with fixed contents.</summary>
    int AmountOf(ItemData item)
    {
        bool hasFixedContents = additionalSlotsSetting.Length == 0;
        if (type == ChestType.Furniture || hasFixedContents || item is not SpecialItemData) return 1;
        return Math.Max(2, item.limitItemsInPack / 3);
    }

    void ShowOpenState()
    {
        if (openSprite != null) Get<SpriteRenderer>()!.Sprite = openSprite;
    }
}
