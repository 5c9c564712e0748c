using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>The pages that show screens.</summary>
sealed partial class Book
{
    static readonly string[] OpenedByOthers = [GamePlayUI.dialogWindow, GamePlayUI.Shop, GamePlayUI.questInventory, GamePlayUI.UnlockInfo,
        GamePlayUI.UnlockHero, GamePlayUI.SelectChapter];

    /// <summary>All screens of the present scene that open without a sender or an event.</summary>
    public void AllScreens(string scene, ScreenManager manager, Action<string> show)
    {
        foreach (string name in manager.elements.Select(it => it.name).Distinct().Except(OpenedByOthers).ToArray())
        {
            show(name);
            Shoot($"screen-{scene}-{name}", 40);
        }
    }

    /// <summary>Each page of the options, and what opens over them.</summary>
    public void Options()
    {
        MainMenuManager.Instance!.ShowUIElement(MainMenuUI.Options);
        (string Name, string Keys)[] pages =
        [
            ("picture", "Down"), ("resolutions", "Down Down E"), ("brightness", "Escape Down E"),
            ("game", "Escape Escape Right Down"), ("controls", "E"), ("reset", "Escape Down Down E"),
            ("sound", "Space Right Down"), ("keys", "Escape Right Down"), ("rebind", "E"), ("language", "W Escape Right Down"),
        ];
        foreach (var (name, keys) in pages)
        {
            foreach (string key in keys.Split(' '))
            {
                step(2, [key]);
                step(6, []);
            }
            Shoot("screen-options-" + name, 20);
        }
    }

    /// <summary>The screens that <see cref="AllScreens"/> leaves out, opened as in play.</summary>
    /// <param name="enter">goes to a room by its path</param>
    public void OpenedScreens(Action<string> enter)
    {
        Show("mansion/tradesmens_entrance", GamePlayUI.Shop, () =>
        {
            Use();
            step(60, []); // the seller first uncovers his goods
            Use();

            static void Use() => Scene.Find<Seller>()!.Use(PlayerManager.instancePlayer!);
        });
        Show("mansion/billiard_room", GamePlayUI.questInventory, () => Scene.Find<ChestLock>()!.lockEvent.Run());
        Show("mansion/linen_room", GamePlayUI.UnlockInfo, () =>
            new UnlockInfoEvent
            {
                info = new() { item = DataBaseManager.GetItem("Order of Service"), messageUnlock = Texts.EnteredInTheRegister },
            }.Run());
        Show("mansion/linen_room", GamePlayUI.UnlockHero,
            () => new UnlockHeroEvent { hero = HeroType.Professor, text = Texts.CorneliusTibbetIsOut, heroPortret = Tale.Photograph("professor") }.Run());
        Show("mansion/linen_room", GamePlayUI.SelectChapter, () =>
        {
            Screen.ShowUIElement(GamePlayUI.SelectChapter);
            Scene.Find<UISelectChapterStory>()!.FillData(ZonesManager.GetDatabaseOfHero(HeroType.Detective));
        });
        foreach (var sleeper in Enum.GetValues<LegenderyInfoItemDatabase.BossesType>())
        {
            Show("mansion/linen_room", $"Win-{sleeper}", () => Screen.ShowWinScreen(sleeper), 620);
            Show("mansion/linen_room", $"Lose-{sleeper}", () => Screen.ShowLoseScreen(sleeper), 480);
        }
        Show("mansion/linen_room", "Credits", () => Screen.ShowCreditsScreen(), 480);
        Show("mansion/porch_hall", GamePlayUI.dialogWindow, () => { }); // a dialog opens by itself there

        void Show(string room, string name, Action open, int frames = 100)
        {
            enter(room);
            step(60, []);
            open();
            Shoot("screen-play-" + name, frames);
        }
    }

    void Shoot(string name, int after)
    {
        step(after, []);
        window.Shoot(Path.Combine(folder, name + ".png"), width);
    }
}
