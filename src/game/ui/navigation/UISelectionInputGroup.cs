namespace LanternsBelow;

/// <summary>Controls among which keys and the gamepad move the selection. A screen enables its group while the screen is shown.</summary>
public sealed class UISelectionInputGroup : Component
{
    /// <summary>Whether keys move selections at all. Enabling any group sets this to true again.</summary>
    public static bool isWork = true;

    public List<SceneObject> buttons = []; // its controls, of any kind
    public NavigationList navigationList = new(rangeAngle: 30, borderRangeAngleDirection: 60);

    // "Use" clicks the selected button in every group. These let further keys do so, and show a hint: only that of the first one that is set
    public bool isEnter; // "Apply", with its hint
    public bool isSpace; // "Space", with its hint
    public bool isE; // no further key, but the hint for "Use"
    public bool isEnterToo; // "Apply", without a hint

    public bool isInputNumberKey; // whether the numbers on the keyboard click the controls in their order

    public DesciptionKey chooseEnter = new(ActionDescriptionInputType.Apply, Texts.Choose);
    public DesciptionKey chooseSpace = new(ActionDescriptionInputType.Space, Texts.Choose);
    public DesciptionKey chooseE = new(ActionDescriptionInputType.Use, Texts.Choose);

    /// <summary>Further keys of the screen, which work while the group is enabled.</summary>
    public ScreenKeys? keys;

    /// <summary>Raised after the selection was moved by keys.</summary>
    public event Action<Selectable>? OnSelectItem;

    public Selectable? currentSelectable { get; private set; }

    static InterfaceActionsKeys Actions => GlobalInputManager.interfaceActions;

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
        bool canBeFirst = firstSelectObject is { IsActiveInScene: true } && buttons.Contains(firstSelectObject);
        Select(canBeFirst ? firstSelectObject : buttons.Find(it => it.IsActiveInScene));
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

    protected override void Destroyed() => DisableGroup();

    void Subscribe()
    {
        if (isInputNumberKey) Actions.OnNumberKey += InputKeyNumber;
        Actions.OnMove += InputMove;
        SubscribeInputClick();
        EventSystemSelectController.OnChangedSelect += CheckSelectElement;
    }

    void Unsubscribe()
    {
        Actions.OnNumberKey -= InputKeyNumber;
        Actions.OnMove -= InputMove;
        EventSystemSelectController.OnChangedSelect -= CheckSelectElement;
    }

    public void SubscribeInputClick()
    {
        if (isEnter) UIDescriptionInputPanel.instance?.ShowDescriptionsKey(chooseEnter);
        else if (isSpace) UIDescriptionInputPanel.instance?.ShowDescriptionsKey(chooseSpace);
        else if (isE) UIDescriptionInputPanel.instance?.ShowDescriptionsKey(chooseE);
        if (isSpace) Actions.OnSpace += ClickOnCurrentItem;
        if (isEnter || isEnterToo) Actions.OnApply += ClickOnCurrentItem;
    }

    public void UnscribeInputClick()
    {
        UIDescriptionInputPanel.instance?.HideDescriptions(chooseEnter, chooseSpace, chooseE);
        Actions.OnSpace -= ClickOnCurrentItem;
        Actions.OnApply -= ClickOnCurrentItem;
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
        if (element != null && element != currentSelectable?.Object && buttons.Contains(element)) Select(element);
    }

    public void CallSelectItem(Selectable? item)
    {
        if (item != null) OnSelectItem?.Invoke(item);
    }

    void MoveTo(SceneObject? element) => CallSelectItem(Select(element));

    Selectable? Select(SceneObject? element)
    {
        if (element?.Get<Selectable>() is not { } selectable) return null;
        currentSelectable = selectable;
        selectable.Select();
        return selectable;
    }
}
