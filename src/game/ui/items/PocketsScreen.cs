namespace LanternsBelow;

/// <summary>A screen with another inventory at the left and the hero's own at the right. The game is paused meanwhile.</summary>
public abstract class PocketsScreen : Component, IScreenShow, IScreenDisable, IScreenInit
{
    public PocketsPanel pockets = null!;
    public UISelectionInputGroup slotsGroup = null!;

    protected abstract LocalInventoryUIManager Theirs { get; }
    protected abstract LocalInventoryUIManager Own { get; }

    /// <summary>The hero's slot that is selected when the screen opens.</summary>
    protected virtual int defaultActiveSlot => 17; // the first in the second row of the bag

    /// <summary>Builds what such screens have in common, with the panel for the other inventory.</summary>
    /// <param name="type">what happens to items that are dropped on the panel</param>
    protected static SceneObject BuildPanel(SceneObject it, UIElementTypes type)
    {
        it.Add<ScreenFadeIn>();
        it.Add(new ScreenKeys(Texts.ClosePockets, Close));
        it.AddDark(0.78f).Object.Add(new UIElemetType { Type = UIElementTypes.UIBackground });
        var panel = it.AddPanel(Rect.At(new(0, 1), new(48, -32), new(888, 936)));
        panel.Add(new UIElemetType { Type = type });
        return panel;
    }

    public virtual void Init()
    {
        var hero = PlayerInventoryManager.GetCurrentHeroInventory();
        if (Own.equipmentSlots.Length == 0) Own.equipmentSlots = pockets.PlaceWorn(hero);
        Own.Initialize(hero);
        pockets.money.Init();
        Theirs.OnShowInfoWindow += () => Own.SetActiveInfoWindow(false);
        Own.OnShowInfoWindow += () => Theirs.SetActiveInfoWindow(false);
    }

    public abstract void StartShow();

    /// <param name="first">the item that is selected first, if the hero has it</param>
    protected void Open(ItemData? first = null)
    {
        var chosen = first == null ? null : Own.allItemSlots.Find(it => it.item?.data == first);
        slotsGroup.InitSelectGroup([.. Own.allItemSlots, .. Theirs.allItemSlots]);
        slotsGroup.EnableGroup((chosen ?? Own.allItemSlots[defaultActiveSlot]).Object);
        GamePlayStateManager.Inst!.StopPlay();
        pockets.mind.OnShow();
        UISoundsManager.Instance?.PlayPanel();
    }

    public virtual void Disable()
    {
        slotsGroup.DisableGroup();
        pockets.mind.OnHide();
        if (Own.inventory != null) Own.Disable();
        if (Theirs.inventory != null) Theirs.Disable();
    }

    public static void Close() => UIGameCommonButtons.ReturnToButtleScreen();
}
