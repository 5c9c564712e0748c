namespace LanternsBelow;

/// <summary>The options: the names of the pages, and the open page. Open pages lie on a stack above this screen; keys act on the top one.</summary>
public sealed class UIOptionsScreen : UIOptionTemplate, IScreenShow, IScreenDisable
{
    /// <summary>Called when the player leaves the options; without it, the main menu is shown.</summary>
    public Action? callBack;
    public Tabs tabs = null!;
    public UISelectionInputGroup butonsGroup = null!;
    public UIVerificationPopup popup = null!;

    /// <summary>All pages. Those with a name in <see cref="tabs"/> come first, in the same order.</summary>
    public UIOptionTemplate[] options = [];
    public UILampController? lampController; // the lamp in the menu's picture

    readonly Stack<UIOptionTemplate> stackOptions = new(20); // the open pages, with this screen at the bottom
    bool isOptionInGameplay; // whether the options belong to the pause, and not to the menu

    /// <summary>Builds the options as a screen of the menu, over its picture.</summary>
    public static void Build(SceneObject it)
    {
        var lamp = UILampController.Build(it);
        it.AddDark(0.8f);
        Build(it, isOptionInGameplay: false).lampController = lamp;
    }

    public static UIOptionsScreen Build(SceneObject it, bool isOptionInGameplay)
    {
        var screen = new UIOptionsScreen { isOptionInGameplay = isOptionInGameplay };
        it.AddTitle(Texts.Options, Rect.At(new(0.5f, 1), new(0, -48), new(1400, 48)));
        var panel = it.AddPanel(Panels.Pixels(60, 40, 360, 190));
        screen.tabs = panel.AddTabs(Panels.Pixels(12, 5, 336, 23), screen.Preview, Texts.Picture, Texts.Game, Texts.Sound, Texts.Keys, Texts.Language);
        SceneObject AddPage(string name) => panel.AddElement(name, Rect.Fill());
        var gamma = UIGammaSettingScreen.Build(AddPage("Brightness"));
        var controls = UIControlsView.Build(AddPage("Controls"));
        var touch = UITouchOptionConfigManager.Build(it.AddElement("Touch", Rect.Fill()));
        var picture = UIGraphicWindow.Build(AddPage("Picture"), gamma);
        UIOptionTemplate[] pages =
        [
            picture, UIGameOptionsWindow.Build(AddPage("Game"), gamma, controls, touch, isOptionInGameplay),
            UISoundWindow.Build(AddPage("Sound")), UIInputOptionsWindow.Build(AddPage("Keys")), UILanguageOptionWindow.Build(AddPage("Language")),
        ];
        screen.popup = UIVerificationPopup.Build(it);
        screen.options = [.. pages, gamma, controls, touch, picture.resolutionDropDown, screen.popup];
        foreach (var page in screen.options)
        {
            page.root = screen;
            page.Object.Active = false;
        }
        gamma.Object.MoveTo(panel.Children.Count - 1); // above the page that opens it
        screen.butonsGroup = it.Add(UISelectionInputGroup.ForUseAndApply());
        screen.butonsGroup.InitSelectGroup(screen.tabs.Buttons);
        screen.butonsGroup.OnSelectItem += screen.ChangeButton;
        screen.butonsGroup.keys = it.Add(new ScreenKeys(Texts.Back, screen.CloseCurrentOption) { Move = screen.GoDown });
        foreach (var (name, page) in screen.tabs.Buttons.Zip(pages)) name.Clicked += () => screen.OpenOption(page);
        return it.Add(screen);
    }

    public void StartShow()
    {
        CloseAll();
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        tabs.Open(Math.Max(0, tabs.Current));
        OpenOption(this, isDisableOldObject: false);
        lampController?.OnLamp();
    }

    public void Disable() => CloseAll();

    /// <summary>Opens a page whose name the player has chosen. The top page is closed first, if it can be left.</summary>
    public void OpenOption(UIOptionTemplate option)
    {
        if (stackOptions.Count == 0 || stackOptions.Peek() == option) return;
        if (stackOptions.Count > 1) CloseCurrentOption();
        int mostBelow = isOptionInGameplay ? 1 : 2; // this screen and, in the menu, also a page over which the closed one lay
        if (stackOptions.Count <= mostBelow && stackOptions.Peek() != option) OpenOption(option, isDisableOldObject: true);
        LightName();
    }

    /// <summary>Opens a page over the present one, if that can be left.</summary>
    /// <param name="isDisableOldObject">whether the present page is hidden meanwhile</param>
    public void OpenOption(UIOptionTemplate option, bool isDisableOldObject)
    {
        if (stackOptions.TryPeek(out var top))
        {
            if (!top.IsCanHide())
            {
                top.CantHideOption();
                return;
            }
            top.Hide(isDisableOldObject);
        }
        stackOptions.Push(option);
        option.Show();
    }

    public override void CloseCurrentOption()
    {
        if (stackOptions.Count <= 1)
        {
            CloseAll();
            ShowMainMenu();
        }
        else if (stackOptions.Peek().IsCanHide())
        {
            stackOptions.Pop().Hide(isDisableOject: true);
            stackOptions.Peek().Show();
            LightName();
        }
        else stackOptions.Peek().CantHideOption();
    }

    public void ShowMainMenu()
    {
        if (callBack != null) callBack();
        else MainMenuManager.Instance!.ShowUIElement(MainMenuUI.MainMenu);
    }

    public override void Show()
    {
        Hide(isDisableOject: false);
        Preview(tabs.Current);
        butonsGroup.EnableGroup(tabs.Buttons[tabs.Current].Object);
        EventSystemSelectController.OnChangedSelect += OpenPointedPage;
    }

    public override void Hide(bool isDisableOject)
    {
        butonsGroup.DisableGroup();
        EventSystemSelectController.OnChangedSelect -= OpenPointedPage;
    }

    protected override void Destroyed() => Disable();

    void CloseAll()
    {
        while (stackOptions.TryPop(out var page)) page.Hide(isDisableOject: true);
    }

    /// <summary>Goes down from the names to the page below them.</summary>
    void GoDown(Direction4 way)
    {
        if (way == Direction4.Down) OpenOption(options[tabs.Current]);
    }

    /// <summary>Opens the previewed page when the pointer selects something on it.</summary>
    void OpenPointedPage(SceneObject? selected)
    {
        var page = options[tabs.Current];
        if (selected?.IsWithin(page.Object) == true) OpenOption(page);
    }

    void ChangeButton(Selectable button)
    {
        lampController?.Special();
        for (int i = 0; i < tabs.Buttons.Count; i++)
            if (tabs.Buttons[i] == button) tabs.Open(i);
    }

    /// <summary>Marks the name of the open page.</summary>
    void LightName()
    {
        var named = options[..tabs.Buttons.Count];
        if (stackOptions.FirstOrDefault(it => named.Contains(it)) is { } page) tabs.Open(Array.IndexOf(named, page));
    }

    /// <summary>Shows a page below the names, unless the player has opened one already.</summary>
    void Preview(int index)
    {
        if (stackOptions.Count > 1) return;
        for (int i = 0; i < tabs.Buttons.Count; i++)
            if (i == index) options[i].Preview();
            else options[i].Object.Active = false;
    }
}
