namespace LanternsBelow;

/// <summary>
/// When a touch uses an ability. Base: as long as the finger is down. WaitUp: when it is lifted. Stick: when it is lifted, in the direction in which it was
/// moved. StickPlus: the same, but a short tap has no direction.
/// </summary>
public enum TouchSpellButtonType { Base, WaitUp, Stick, StickPlus }

/// <summary>What the button of an ability looks like and does.</summary>
/// <param name="sprite">the end of the name of its picture</param>
/// <param name="spell">the number of the key for the ability, from 0</param>
/// <param name="isSpecial">whether the ability uses up the item in the special slot, which the button then shows</param>
public sealed record TouchSpellButtonSetting(string sprite, int spell, TouchSpellButtonType type = TouchSpellButtonType.Base, bool isSpecial = false)
{
    /// <summary>The settings of a hero's abilities, in the order of <see cref="IPlayerSpells"/>.</summary>
    public static TouchSpellButtonSetting[] Of(HeroType hero) => hero switch
    {
        HeroType.Professor => [new("shield", 2, TouchSpellButtonType.WaitUp), new("shot", 1, TouchSpellButtonType.StickPlus), new("mine", 0, isSpecial: true)],
        HeroType.Thief => [new("smoke", 2), new("roll", 1), new("knife", 0, TouchSpellButtonType.StickPlus, isSpecial: true)],
        HeroType.Witch => [new("elsewhere", 1, TouchSpellButtonType.StickPlus), new("ice", 2), new("fire", 0, TouchSpellButtonType.StickPlus, isSpecial: true)],
        HeroType.Ghoul => [new("roll", 1), new("claws", 0), new("roar", 2)],
        _ => [new("punch", 2), new("roll", 1), new("throw", 0, TouchSpellButtonType.StickPlus, isSpecial: true)],
    };
}

/// <summary>The button of an ability. It is shown only while the ability is available, and may show the item that the ability uses up.</summary>
public sealed class TouchSpellButtonController : TouchButton
{
    const float borderDistanceForTap = 0.3f; // tiles that the finger may move in a tap
    const float distanceMoved = 0.2f; // tiles that the button follows the finger

    public TouchSpellButtonType type;
    public IPlayerSpellAvialable? spellState;
    public Label text = null!;
    public Image itemIco = null!;

    Vector2 restPlace; // the button's place while it is not touched
    bool isPresed; // whether a finger was lifted since the last frame, which uses the ability once
    Vector2 aim; // the direction in which that finger has aimed; zero for none
    bool isSpecial; // whether the button shows the item in the special slot
    LocalInventoryItem? shownItem;
    int shownCount; // of that item

    /// <summary>The direction in which the finger has moved, with the length 1.</summary>
    Vector2 result => (movedPosition - beganPosition).Normalized();
    /// <summary>How far it has moved, in tiles.</summary>
    float distance => Vector2.Distance(movedPosition, beganPosition) / Tile;
    bool canBeAimed => type is TouchSpellButtonType.Stick or TouchSpellButtonType.StickPlus;
    bool isAimed => type == TouchSpellButtonType.Stick || type == TouchSpellButtonType.StickPlus && distance > borderDistanceForTap;

    protected override bool isSeen => back.Enabled;

    public static TouchSpellButtonController Build(SceneObject above)
    {
        var button = Build(above, "roll", new() { Anchor = default }, new TouchSpellButtonController());
        button.itemIco = button.back.Object.AddImage("Thing", null, new() { Size = new(80) });
        button.itemIco.KeepsShape = true;
        button.text = button.back.Object.AddWords("", Rect.At(new(1, 0), new(-8, 8), new(80, Font.Text.Capitals)));
        button.text.HasOutline = true;
        return button;
    }

    public void SetSetting(TouchSpellButtonSetting setting, IPlayerSpellAvialable spell)
    {
        var keys = GlobalInputManager.playerActions;
        type = setting.type;
        spellState = spell;
        isSpecial = setting.isSpecial;
        action = setting.spell switch { 0 => keys.spell1, 1 => keys.spell2, _ => keys.spell3 };
        sign.Sprite = Panels.Piece("glass_" + setting.sprite);
        shownItem = null;
    }

    public void Arrange(ButtonBattleScreenSetting setting)
    {
        restPlace = setting.Place;
        Place.Scale = new(setting.size / 100);
        Rest();
    }

    public override PadHands Press(PadHands pad)
    {
        if (type == TouchSpellButtonType.Base) return base.Press(pad); // held as long as the finger is down
        if (!isPresed) return pad;
        isPresed = false;
        var keys = GlobalInputManager.playerActions;
        pad = Push(pad, action);
        return aim == default ? pad : Push(pad, aim, keys.shootLeft, keys.shootRight, keys.shootDown, keys.shootUp);
    }

    protected override void Moved()
    {
        if (!canBeAimed) return;
        Place.Offset = restPlace + result * Math.Min(distance, distanceMoved) * Tile;
        UITouchCursorDirection.Inst?.Show(isAimed ? result : default);
    }

    protected override void Ended()
    {
        isPresed = true;
        aim = isAimed ? result : default;
        base.Ended();
    }

    protected override void Rest()
    {
        base.Rest();
        Place.Offset = restPlace;
        if (canBeAimed) UITouchCursorDirection.Inst?.Show(default);
    }

    protected override void LateFrame()
    {
        back.Enabled = spellState is { isAvailable: true } || currentTouch != null;
        ShowItem(isSpecial ? PlayerManager.instancePlayer?.inventory?.specialSlot.item : null);
        sign.Enabled = back.Enabled && itemIco.Sprite == null;
        itemIco.Enabled = back.Enabled && itemIco.Sprite != null;
        text.Enabled = back.Enabled;
    }

    void ShowItem(LocalInventoryItem? item)
    {
        int count = item?.data == null ? 0 : item.count;
        if (item == shownItem && count == shownCount) return;
        shownItem = item;
        shownCount = count;
        itemIco.Sprite = count > 0 ? item!.data!.icon : null;
        text.Text = count > 0 ? count.ToString() : "";
    }
}

/// <summary>Shows beside the hero where an aimed ability will go.</summary>
public sealed class UITouchCursorDirection : Component
{
    const float Distance = 1; // tiles from the hero to the arrow

    Image arrow = null!;
    Vector2 way;

    public static UITouchCursorDirection? Inst { get => field.Living(); private set; }

    public static void Build(SceneObject above)
    {
        var arrow = above.AddPiece("arrow", default, default);
        arrow.Rect.Pivot = new(0.5f);
        arrow.Enabled = false;
        arrow.Object.Add(new UITouchCursorDirection { arrow = arrow });
    }

    /// <param name="way">the direction; zero hides the arrow</param>
    public void Show(Vector2 way) => this.way = way;

    protected override void Wake() => Inst = this;

    protected override void LateFrame()
    {
        arrow.Enabled = way != default && PlayerManager.instancePlayer != null;
        if (!arrow.Enabled) return;
        arrow.Rect.Offset = UICursorView.PlaceAround(PlayerManager.instancePlayer!, way, Distance);
        arrow.Rect.Rotation = AngleHelper.Vector2EulerZ(way);
    }
}
