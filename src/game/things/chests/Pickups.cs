namespace LanternsBelow;

/// <summary>Something that flies out of a chest and lands on the floor.</summary>
public abstract class DroppableObject : Component
{
    const float DropTime = 0.3f, BounceTime = 0.075f, Height = 0.5f, BounceHeight = 0.2f, StartScale = 0.5f;

    Action? land;
    Vector2 goal;

    /// <summary>Where it lies, or will in a moment.</summary>
    public Vector2 Place => land == null ? Position : goal;

    /// <summary>Lets it fly from one place to another. Nobody reaches it before it lies still.</summary>
    public void AnimateDrop(Vector2 startPos, Vector2 endPos)
    {
        (startPos, endPos) = (PixelHelper.SnapToPixel(startPos), PixelHelper.SnapToPixel(endPos));
        bool isThere = startPos == endPos;
        var full = Object.LocalScale;
        (land, goal) = (Land, endPos);
        SetColliders(false);
        if (Object.IsActiveInScene) StartRoutine(Fly());
        else Land();

        IEnumerator<Wait> Fly()
        {
            yield return Wait.During(isThere ? BounceTime : DropTime, t =>
            {
                Position = isThere ? AnimHelper.BounceLerp(endPos, BounceHeight, AnimHelper.EaseOutQuint(t))
                    : AnimHelper.ParabolicLerp(startPos, endPos, Height, AnimHelper.Spring(t));
                if (!isThere) Object.LocalScale = full * (StartScale + (1 - StartScale) * t);
            });
            Land();
        }

        void Land()
        {
            land = null;
            (Position, Object.LocalScale) = (endPos, full);
            SetColliders(true);
        }
    }

    /// <summary>Lands it at once when the room is left while it flies.</summary>
    protected override void SwitchedOff() => land?.Invoke();

    void SetColliders(bool isOn)
    {
        foreach (var it in Object.AllBelow<Collider>()) it.Enabled = isOn;
    }
}

/// <summary>Something that lies on the floor until the hero takes it.</summary>
public abstract class PickableObject : DroppableObject, IInteractiveItem
{
    const int OrderWhenChosen = 50;

    public AudioClip[] pickUpSounds = [];
    public Template? pickUpParticles;

    bool picked;

    public bool isActivate => picked;

    /// <summary>Takes it, and says in a word what it was; null when it has to stay.</summary>
    protected abstract string? Take();

    /// <summary>Marks it as chosen. The chosen one of a heap comes to its top.</summary>
    public void ShowOutline(bool isShow)
    {
        if (picked) return;
        Get<SpriteOutline>()?.SetActive(isShow);
        if (Get<SpriteOrder>() is not { } order) return;
        order.sortingOrderTweak = isShow ? OrderWhenChosen : 0;
        order.SetOrder();
    }

    public void Use(UnitPlayer player)
    {
        if (picked) return;
        if (Take() is not { } words)
        {
            GameUIMessages.DisplayBubbleText(Texts.YourPocketsAreFull, Position);
            return;
        }
        picked = true;
        MiniMap.instance?.RemoveObject(Object);
        GameUIMessages.DisplayBubbleText(words, Position);
        SoundManager.PlayAt(pickUpSounds, Position);
        Blast.Show(pickUpParticles, Position);
        Object.Destroy();
    }

    protected static Template Make<T>(string name, string sound, Func<Template> glitter) where T : PickableObject, new() => new("Data/TemplateItems/" + name, it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/treasure").Sprites["parcel"], SortingLayer = Sorting.Player });
        it.Add<SpriteOrder>();
        it.Add<SpriteOutline>();
        it.Add(new CircleCollider { Radius = 0.25f, IsTrigger = true });
        it.Add(new T { pickUpSounds = AudioClip.LoadTakes("effects/" + sound), pickUpParticles = glitter() });
    });

    /// <summary>Shows the picture of the first step that the amount does not exceed.</summary>
    protected void ShowAmount(string picture, int amount, params ReadOnlySpan<int> steps)
    {
        int step = 0;
        while (step < steps.Length && amount > steps[step]) step++;
        Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/treasure").Sprites[$"{picture}_{step}"];
    }
}

/// <summary>Notes, photographs, names: what a hero has found out.</summary>
public sealed class Intelligence : PickableObject
{
    public static readonly Template Template = Make<Intelligence>("Intelligence", "page_turn", () => Glitter.Violet);

    public int amount;

    public void Initialize() => ShowAmount("findings", amount, 50, 150, 450, 800);

    protected override string Take()
    {
        ItemActionManager.AddInvestigate(amount);
        return ColorHelper.ColorText("#d3b2e2", UIItemPrice.Name(amount, ShopCurrency.Investigate));
    }
}

/// <summary>A thing on the floor.</summary>
public sealed class InventoryItem : PickableObject
{
    public static readonly Template DroppableItem = Make<InventoryItem>("DroppableItem", "pick_up", () => Glitter.White);

    public string itemId = "";
    public LocalInventoryItem? item { get; private set; }

    public void Initialize()
    {
        item = new() { data = DataBaseManager.GetItem(itemId) };
        if (item.data is WeaponData { subItemType: not WeaponType.Melee, weaponParams: var gun }) item.additionalParams[ItemAdditionalParams.CurrentAmmo] = gun.currentAmmoCount;
        if (item.data?.icon is { } icon) Get<SpriteRenderer>()!.Sprite = icon;
    }

    protected override string? Take()
    {
        if (item?.data is not { } data || !ItemActionManager.TryAddItem(item)) return null;
        string name = LocalizationManager.GetText(data.nameId), effects = ColorHelper.ColorText("#e3d3b0", WornNow.EffectsOf(data));
        name = ItemTable.RarityOf(data) switch
        {
            Rarity.Rare => ColorHelper.ColorText("#66b38e", name),
            Rarity.Epic => ColorHelper.ColorText("#b07ad0", name),
            Rarity.Unique => ColorHelper.ColorText("#f5a030", name),
            _ => name,
        };
        if (data is not (IEquippable or QuestItemData)) return $"{name}  {effects}"; // in one line: there may be a heap of them
        if (data is IEquippable && PlayerManager.instancePlayer!.inventory.equipmentSlots.Exists(it => it.item == item))
            GameUIMessages.DisplayBubbleText(effects, Position); // it put itself on; its name comes above that
        return name;
    }
}
