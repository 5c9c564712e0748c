namespace LanternsBelow;

/// <summary>Controls that keys and the gamepad move among. A screen enables it while it is shown.</summary>
public sealed class UISelectionInputGroup : Component
{
    public List<SceneObject> buttons = [];

    /// <summary>Whether the numbers on the keyboard click the controls in their order.</summary>
    public bool isInputNumberKey;

    /// <summary>
    /// Whether these keys click the chosen control besides "Use", which always does. The hint names that one alone: all screens have the same sign for a
    /// yes.
    /// </summary>
    public bool isEnter, isSpace, isE;

    /// <summary>Whether the controls are lines one below the other: up from the first leads to the last, and back.</summary>
    public bool isList;

    /// <summary>Whether left and right change the chosen line, and lead only to what stands beside it.</summary>
    public bool isSettings;

    public DesciptionKey choose = new(ActionDescriptionInputType.Use, Texts.Choose);

    public NavigationList navigationList = new(30, 60);

    /// <summary>The panels between which up and down never lead.</summary>
    public SceneObject[] panels = [];

    /// <summary>Switches all movement off, until a group is enabled again.</summary>
    public static bool isWork = true;

    /// <summary>Told after a move by keys.</summary>
    public event Action<Selectable>? OnSelectItem;

    public Selectable? currentSelectable { get; private set; }

    static InterfaceActionsKeys Keys => GlobalInputManager.interfaceActions;

    public void InitSelectGroup(params IEnumerable<Selectable> selectables) => buttons = [.. selectables.Select(it => it.Object)];

    /// <summary>Adds a control, also while the group is enabled.</summary>
    public void AddControl(SceneObject control)
    {
        buttons.Add(control);
        navigationList.connections.Add(control);
    }

    /// <param name="isChosen">false where a key too many would cost something: then the first move chooses</param>
    public void EnableGroup(SceneObject? firstSelectObject = null, bool isChosen = true)
    {
        isWork = true;
        if (buttons.Count == 0) return;
        navigationList = new(30, 60) { connections = [.. buttons] };
        var first = firstSelectObject is { IsActiveInScene: true } && buttons.Contains(firstSelectObject) ? firstSelectObject
            : buttons.Find(it => it.IsActiveInScene);
        if (first?.Get<Selectable>() is { } selectable)
        {
            currentSelectable = selectable;
            Selection.Select(isChosen ? selectable : null);
        }
        Unsubscribe();
        UnscribeInputClick();
        if (isInputNumberKey) Keys.OnNumberKey += InputKeyNumber;
        Keys.OnMove += InputMove;
        SubscribeInputClick();
        EventSystemSelectController.OnChangedSelect += CheckSelectElement;
    }

    public void DisableGroup(bool isUnselectCurrentElement = true)
    {
        // another screen may have chosen already
        if (isUnselectCurrentElement && Selection.Current is { } chosen && buttons.Contains(chosen.Object)) Selection.Select(null);
        UnscribeInputClick();
        Unsubscribe();
    }

    public void SubscribeInputClick()
    {
        if (isEnter || isSpace || isE) UIDescriptionInputPanel.instance?.ShowDescriptionsKey(choose);
        if (isSpace) Keys.OnSpace += ClickOnCurrentItem;
        if (isEnter) Keys.OnApply += ClickOnCurrentItem;
    }

    public void UnscribeInputClick()
    {
        UIDescriptionInputPanel.instance?.HideDescriptions(choose);
        Keys.OnSpace -= ClickOnCurrentItem;
        Keys.OnApply -= ClickOnCurrentItem;
    }

    public void InputMove(Direction4 direction)
    {
        if (!isWork || currentSelectable is not { } current || direction == Direction4.None) return;
        if (Selection.Current == null && current.IsRunning)
        {
            MoveTo(current.Object);
            return;
        }
        var next = navigationList.GetConnectionObject(current.Object, AngleHelper.Direction2EulerZ(direction));
        if (direction is Direction4.Up or Direction4.Down && Array.Find(panels, current.Object.IsWithin) is { } panel && next?.IsWithin(panel) == false) return;
        if (isSettings && direction is Direction4.Left or Direction4.Right && next != null && !IsBeside(next, current.Object)) return;
        if (next == null && isList)
            next = direction switch
            {
                Direction4.Up => buttons.FindLast(NavigationList.IsOpen),
                Direction4.Down => buttons.Find(NavigationList.IsOpen),
                _ => null,
            };
        MoveTo(next);
    }

    static bool IsBeside(SceneObject one, SceneObject other)
    {
        var (first, second) = (one.Get<Rect>()!.Area, other.Get<Rect>()!.Area);
        return first.Min.Y < second.Max.Y && second.Min.Y < first.Max.Y;
    }

    public void MoveToNearest()
    {
        if (isWork && currentSelectable is { } current) MoveTo(navigationList.GetNearestConnection(current.Object));
    }

    public void InputKeyNumber(int key)
    {
        if (isInputNumberKey && key < buttons.Count) buttons[key].Get<Button>()?.Click();
    }

    public void ClickOnCurrentItem() => currentSelectable?.Click();

    /// <summary>Takes over what somebody else, mostly the pointer, has selected among the controls.</summary>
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

    void Unsubscribe()
    {
        Keys.OnNumberKey -= InputKeyNumber;
        Keys.OnMove -= InputMove;
        EventSystemSelectController.OnChangedSelect -= CheckSelectElement;
    }
}
