namespace LanternsBelow;

/// <summary>Controls among which keys and the gamepad move the selection. A screen enables its group while the screen is shown.</summary>
public sealed class UISelectionInputGroup : Component
{
    public List<SceneObject> buttons = [];

    /// <summary>Whether the numbers on the keyboard click the controls in their order.</summary>
    public bool isInputNumberKey;

    /// <summary>Whether there is a hint for the key of "Use", which clicks the selected button in every group.</summary>
    public bool isE;

    /// <summary>Whether the key of "Apply" clicks too, without a hint.</summary>
    public bool isEnterToo;

    /// <summary>Whether the key of "Apply" or "Space" clicks too, and has the hint instead of "Use".</summary>
    public bool isEnter, isSpace;

    /// <summary>Further keys of the screen, which work while the group is enabled.</summary>
    public ScreenKeys? keys;

    public DesciptionKey chooseEnter = new(ActionDescriptionInputType.Apply, Texts.Choose), chooseSpace = new(ActionDescriptionInputType.Space, Texts.Choose),
        chooseE = new(ActionDescriptionInputType.Use, Texts.Choose);

    public NavigationList navigationList = new(rangeAngle: 30, borderRangeAngleDirection: 60);

    /// <summary>Whether keys move selections at all. Enabling any group sets this to true again.</summary>
    public static bool isWork = true;

    /// <summary>Raised after the selection was moved by keys.</summary>
    public event Action<Selectable>? OnSelectItem;

    public Selectable? currentSelectable { get; private set; }

    static InterfaceActionsKeys Keys => GlobalInputManager.interfaceActions;

    /// <summary>Makes a group in which "Use" and "Apply" click the selected button, as on most screens. The hint shows only "Use".</summary>
    public static UISelectionInputGroup ForUseAndApply(ScreenKeys? keys = null) => new() { isE = true, isEnterToo = true, keys = keys };

    public void InitSelectGroup(params IEnumerable<Selectable> selectables) => buttons = [.. selectables.Select(it => it.Object)];

    /// <summary>Adds a control, also while the group is enabled.</summary>
    public void AddControl(SceneObject control)
    {
        buttons.Add(control);
        navigationList.connections.Add(control);
    }

    public void EnableGroup(SceneObject? firstSelectObject = null)
    {
        isWork = true;
        navigationList.connections = [.. buttons];
        var first = firstSelectObject is { IsActiveInScene: true } && buttons.Contains(firstSelectObject) ? firstSelectObject
            : buttons.Find(it => it.IsActiveInScene);
        if (first?.Get<Selectable>() is { } selectable)
        {
            currentSelectable = selectable;
            selectable.Select();
        }
        Unsubscribe();
        UnscribeInputClick();
        if (buttons.Count > 0) Subscribe(); // else there is nothing to choose, and no hint for it
        keys?.Enabled = true;
    }

    public void DisableGroup(bool isUnselectCurrentElement = true)
    {
        keys?.Enabled = false;
        // the next screen may have selected an element of its own already
        if (isUnselectCurrentElement && Selection.Current is { } chosen && buttons.Contains(chosen.Object)) Selection.Select(null);
        UnscribeInputClick();
        Unsubscribe();
    }

    public void SubscribeInputClick()
    {
        if (isEnter) UIDescriptionInputPanel.instance?.ShowDescriptionsKey(chooseEnter);
        else if (isSpace) UIDescriptionInputPanel.instance?.ShowDescriptionsKey(chooseSpace);
        else if (isE) UIDescriptionInputPanel.instance?.ShowDescriptionsKey(chooseE);
        if (isSpace) Keys.OnSpace += ClickOnCurrentItem;
        if (isEnter || isEnterToo) Keys.OnApply += ClickOnCurrentItem;
    }

    public void UnscribeInputClick()
    {
        UIDescriptionInputPanel.instance?.HideDescriptions(chooseEnter, chooseSpace, chooseE);
        Keys.OnSpace -= ClickOnCurrentItem;
        Keys.OnApply -= ClickOnCurrentItem;
    }

    public void InputMove(Direction4 direction)
    {
        if (!isWork || currentSelectable is not { } current || direction == Direction4.None) return;
        MoveTo(navigationList.GetConnectionObject(current.Object, AngleHelper.Direction2EulerZ(direction)));
    }

    public void MoveToNearest()
    {
        if (isWork && currentSelectable is { } current) MoveTo(navigationList.GetNearestConnection(current.Object));
    }

    public void InputKeyNumber(int key)
    {
        if (isInputNumberKey && key < buttons.Count) buttons[key].Get<Button>()?.Click();
    }

    public void ClickOnCurrentItem() => (currentSelectable as Button)?.Click();

    /// <summary>Called when the selection has changed: keys move on from the control that the pointer, or other code, has selected.</summary>
    public void CheckSelectElement(SceneObject? element)
    {
        if (element?.Get<Selectable>() is not { } selectable || selectable == currentSelectable || !buttons.Contains(element)) return;
        currentSelectable = selectable;
        selectable.Select();
    }

    public void CallSelectItem(Selectable? item)
    {
        if (item != null) OnSelectItem?.Invoke(item);
    }

    protected override void Destroyed() => DisableGroup();

    void MoveTo(SceneObject? element)
    {
        if (element?.Get<Selectable>() is not { } selectable) return;
        currentSelectable = selectable;
        selectable.Select();
        CallSelectItem(selectable);
    }

    void Subscribe()
    {
        if (isInputNumberKey) Keys.OnNumberKey += InputKeyNumber;
        Keys.OnMove += InputMove;
        SubscribeInputClick();
        EventSystemSelectController.OnChangedSelect += CheckSelectElement;
    }

    void Unsubscribe()
    {
        Keys.OnNumberKey -= InputKeyNumber;
        Keys.OnMove -= InputMove;
        EventSystemSelectController.OnChangedSelect -= CheckSelectElement;
    }
}
