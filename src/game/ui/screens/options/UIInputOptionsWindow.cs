namespace LanternsBelow;

/// <summary>The page "Keys", with a line for each action. While a gamepad is used, the page shows and changes its buttons instead of keys.</summary>
public sealed class UIInputOptionsWindow : UIOptionTemplate
{
    public Scroll scroll = null!;
    public UISelectionInputGroup buttonsGroup = null!; // the lines
    public SceneObject buttons = null!; // below them
    public Button applyButton = null!;

    // In front of the page
    public SceneObject fade = null!; // the notice that asks for a new key
    public SceneObject ErrorApply = null!; // the notice that an action has none
    public Question question = null!;

    /// <summary>On touch screens, where there is no key to press, a click on this hint ends the binding without a change.</summary>
    readonly DesciptionKey cancelHint = new(ActionDescriptionInputType.Back, Texts.Back);

    readonly List<OptionInputItem> items = [];
    SceneObject? currentSelectSceneObject; // the line that is selected again after a question or a notice
    bool isNotSavechanges; // whether keys were changed since they were saved

    static PlayerActionKey Actions => GlobalInputManager.playerActions;

    public static UIInputOptionsWindow Build(SceneObject page)
    {
        var window = new UIInputOptionsWindow { scroll = page.AddScroll(Panels.Pixels(12, 34, 340, 117)) };
        window.cancelHint.Clicked = window.CancelRebind;
        window.scroll.Object.Add(new UIInputScrollFocusHelper { scrollRect = window.scroll });
        foreach (var action in Actions.Actions)
            if (!Actions.isIgnorSettingKeys(action)) window.items.Add(OptionInputItem.Build(window.scroll.Content!.Object, action, window));
        window.buttonsGroup = page.Add(new UISelectionInputGroup { isE = true }); // the key of "Apply" saves the keys
        window.buttonsGroup.InitSelectGroup(window.items.Select(it => it.Get<Button>()!));
        (window.buttons, window.applyButton) = AddKeepingButtons(page, window.AskToReset, () => window.Apply());
        window.buttonsGroup.keys = page.Add(new ScreenKeys(Texts.Back, window.CloseCurrentOption));
        window.fade = AddNotice(page, Texts.PressTheNewKey);
        window.ErrorApply = AddNotice(page, Texts.SomethingHereHasNoKey);
        var errorPanel = window.ErrorApply.Children[0];
        errorPanel.AddButton(Texts.AllRight, new(), window.CloseErrorPopup, ActionDescriptionInputType.Use);
        window.ErrorApply.Add(new ScreenKeys(Texts.Back, window.RestoreLostKeys) { Enabled = true, Apply = window.CloseErrorPopup });
        window.question = Question.Build(page);
        return page.Add(window);
    }

    static SceneObject AddNotice(SceneObject page, int text)
    {
        var notice = page.AddImage("Notice", null, Panels.Pixels(3, 3, 354, 184));
        notice.Colour = Tone.Ink with { A = 0.72f };
        var panel = notice.Object.AddPanel(new() { Size = new(960, 0), FitsHeight = true });
        panel.Add(new Column { Padding = new(56, 72, 56, 56), Spacing = 48, Align = new(0.5f, 1) });
        panel.AddParagraph(text).Align = new(0.5f, 1);
        notice.Object.Active = false;
        return notice.Object;
    }

    protected override void SwitchedOn()
    {
        GlobalInputManager.OnRebindingSuccessful += RebindingSuccessful;
        GlobalInputManager.OnFailRebinding += DisableFade;
        GlobalInputManager.OnChangeInputDevice += UpdateViewKey;
    }

    protected override void SwitchedOff()
    {
        GlobalInputManager.OnRebindingSuccessful -= RebindingSuccessful;
        GlobalInputManager.OnFailRebinding -= DisableFade;
        GlobalInputManager.OnChangeInputDevice -= UpdateViewKey;
    }

    public override void Preview()
    {
        base.Preview();
        buttons.Active = false;
        UpdateViewKey();
    }

    public override void Show()
    {
        Object.Active = true;
        Hide(isDisableOject: false); // closes the notices
        UpdateViewKey();
        buttonsGroup.EnableGroup(EventSystemSelectController.currentObject);
        buttons.Active = true;
    }

    public override void Hide(bool isDisableOject)
    {
        // the options may close while a new key is awaited: closing the program's window opens a question in their place
        Input.Listen(null);
        UIDescriptionInputPanel.instance?.HideDescriptions(cancelHint);
        buttonsGroup.DisableGroup();
        buttons.Active = fade.Active = ErrorApply.Active = question.Object.Active = false;
        if (isDisableOject) Object.Active = false;
    }

    void UpdateViewKey(InputDeviceType device) => UpdateViewKey();

    void UpdateViewKey()
    {
        foreach (var item in items) item.UpdateViewKey();
        applyButton.IsInteractable = isNotSavechanges;
    }

    // A new key

    public void Rebind(OptionInputItem item)
    {
        if (fade.Active) return;
        currentSelectSceneObject = item.Object;
        DisablePage();
        bool isPad = GlobalInputManager.currentInputDeviceType == InputDeviceType.XJoystick;
        fade.GetBelow<Label>(inactiveToo: true)!.SetWords(isPad ? Texts.PressTheNewButton : Texts.PressTheNewKey);
        fade.Active = true;
        if (GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch) UIDescriptionInputPanel.instance?.ShowDescriptionsKey(cancelHint);
        GlobalInputManager.ListenForRebindAction(item.action);
    }

    void RebindingSuccessful(InputAction action)
    {
        isNotSavechanges = true;
        UpdateViewKey();
        DisableFade();
    }

    void CancelRebind()
    {
        Input.Listen(null);
        DisableFade();
    }

    /// <summary>Enables the page one frame later, so that the key that was just bound does nothing else.</summary>
    void DisableFade()
    {
        UIDescriptionInputPanel.instance?.HideDescriptions(cancelHint);
        fade.Active = false;
        StartRoutine(EnablePage(currentSelectSceneObject));
    }

    void DisablePage()
    {
        buttonsGroup.DisableGroup();
        buttons.Active = false;
    }

    IEnumerator<Wait> EnablePage(SceneObject? selected)
    {
        yield return Wait.Frame;
        buttonsGroup.EnableGroup(selected);
        buttons.Active = true;
    }

    // All keys as at first

    void AskToReset()
    {
        currentSelectSceneObject = buttonsGroup.currentSelectable?.Object;
        DisablePage();
        question.Ask(Texts.AllKeysAsAtFirst, isYes =>
        {
            if (isYes) ResetBindings();
            StartRoutine(EnablePage(currentSelectSceneObject));
        }, isFinal: true);
    }

    void ResetBindings()
    {
        GlobalInputManager.ResetBindings();
        isNotSavechanges = true; // otherwise the old keys would be back at the next start
        UpdateViewKey();
    }

    // Saving

    /// <summary>Saves the keys. The player cannot leave the page while an action has none.</summary>
    public override bool IsCanHide() => Apply();

    /// <summary>Saves the keys, or shows an error if an action has none.</summary>
    /// <returns>whether all actions have a key</returns>
    bool Apply()
    {
        if (Actions.isHasUnbindingKey)
        {
            if (!ErrorApply.Active) ShowErrorPopupp();
            return false;
        }
        if (!isNotSavechanges) return true;
        isNotSavechanges = false;
        GlobalInputManager.SaveBindings();
        UpdateViewKey();
        return true;
    }

    void ShowErrorPopupp()
    {
        DisablePage();
        ErrorApply.Active = true;
    }

    /// <summary>Gives each action without a key its saved key back. If another action loses its key by that, it gets its own saved one back in turn.</summary>
    void RestoreLostKeys()
    {
        var before = new PlayerActionKey();
        before.Load(UserProfileController.profile!.setting.keyBindings);
        for (int round = 0; round < items.Count; round++)
        {
            if (Actions.Actions.FirstOrDefault(Actions.HasNoKey) is not { } lost) break;
            var key = before.Actions.First(it => it.Name == lost.Name).Bindings.Find(PlayerActionKey.IsBindable);
            if (key != default) Actions.Bind(lost, key);
        }
        UpdateViewKey();
        CloseErrorPopup();
    }

    void CloseErrorPopup()
    {
        ErrorApply.Active = false;
        StartRoutine(EnablePage(items.Find(it => it.isUnbinding)?.Object));
    }
}
