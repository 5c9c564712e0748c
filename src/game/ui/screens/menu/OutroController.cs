namespace LanternsBelow;

/// <summary>The last scene of the game, after the credits: Cthulhu opens his eyes, and then the lighthouse above him burns again.</summary>
public sealed class OutroController : Component
{
    public UIFigure cthulhu = null!;

    /// <summary>The ground with both lighthouses, the sky behind it, and the light of the upper one.</summary>
    public Image cam = null!, cloud = null!, lamp = null!;
    public Label firstMessage = null!;
    public float timeFadeFirstText = 1, timeWaitFirstText = 4, timeFadeSecondText = 1.5f; // seconds
    public Group secondMessage = null!;
    public UISelectionInputGroup groupButtons = null!;

    public static readonly Template Scene = new("Scenes/Outro", it =>
    {
        it.Add<GlobalTime>();
        SoundManager.Build(it);
        it.AddChild("Camera").Add<Camera>();
        it.AddCanvas("Outro", CanvasOrder.Screen, Build);
        it.AddSharedScreens();
    });

    static void Build(SceneObject it)
    {
        var pictures = Sheet.Load("interface/opening").Sprites;
        var scene = new OutroController { cloud = it.AddImage("Sky", pictures["sky"], Panels.Pixels(0, -100, 480, 380)) };
        scene.cam = it.AddImage("Earth", pictures["earth"], Panels.Pixels(0, -180, 480, 560));
        scene.lamp = scene.cam.Object.AddImage("Lamp", Sheet.Load("interface/front").Sprites["lamp"], Panels.Pixels(240 - 48, 25 - 48, 96, 96));
        scene.lamp.Tint = Colour.Clear;
        scene.cthulhu = UIFigure.Build(scene.cam.Object, "cthulhu", 240, 376);
        var keeper = Sheet.Load("interface/found").Sprites["keeper"];
        scene.cam.Object.AddImage("Somebody", keeper, Panels.Pixels(224 - keeper.Pivot.X, 238 - keeper.Pivot.Y, keeper.Width, keeper.Height));
        it.AddImage("Words", null, Panels.Pixels(0, 230, 480, 40)).Colour = Tone.Ink;
        scene.firstMessage = it.AddWords(Texts.HeOpensAnEye, Panels.Pixels(90, 240, 300, 19));
        scene.firstMessage.Align = new(0.5f);
        scene.firstMessage.Tint = Colour.Clear;
        scene.secondMessage = it.AddElement("Second", Rect.Fill()).Add(new Group { Alpha = 0 });
        scene.secondMessage.Object.AddWords(Texts.ThereIsALighthouse, Panels.Pixels(40, 240, 300, 19)).Align = new(0, 0.5f);
        var button = scene.secondMessage.Object.AddButton(Texts.MainMenu, Rect.At(new(1, 0), new(-48, 48), new(400, Buttons.ButtonHeight)), scene.LoadMainMenu,
            ActionDescriptionInputType.Apply);
        scene.groupButtons = it.Add<UISelectionInputGroup>();
        scene.groupButtons.InitSelectGroup(button);
        it.Add(scene);
    }

    public void ActivateCthulhu() => StartRoutine(OpenEyes());

    /// <summary>Moves the ground down until the lighthouses are seen, and the sky behind it more slowly.</summary>
    public void MoveToEnd() => StartRoutine(MoveGround());
    public void ShowFirstMessage() => StartRoutine(ShowFadeMessage());
    public void ShowSecondMessage() => StartRoutine(ShowGroup());

    public void LoadMainMenu()
    {
        groupButtons.DisableGroup();
        UIFade.Instance!.FadeIn(Colour.Black, SceneLoader.LoadMainMenu, UIFade.TransitionTime);
    }

    protected override void FirstFrame()
    {
        if (!GameInitializer.isInitialized) GameInitializer.InitGame();
        SoundManager.Instance?.StartMusic(AudioClip.Load("music/menu_theme"));
        cthulhu.isShown = true;
        StartRoutine(Play());
    }

    IEnumerator<Wait> Play()
    {
        yield return Wait.Seconds(3);
        ActivateCthulhu();
        yield return Wait.Seconds(3);
        ShowFirstMessage();
        yield return Wait.Seconds(7);
        MoveToEnd();
        yield return Wait.Seconds(8);
        ShowSecondMessage();
    }

    IEnumerator<Wait> OpenEyes()
    {
        foreach (string stage in (string[])["Stage:1", "Stage:2", "Stage:3", "Stage:2", "Stage:1", "Idle"])
        {
            cthulhu.Play(stage);
            yield return Wait.Seconds(stage == "Stage:3" ? 4 : 1);
        }
    }

    IEnumerator<Wait> ShowFadeMessage()
    {
        yield return Wait.During(timeFadeFirstText, part => firstMessage.Tint = Colour.White with { A = part });
        yield return Wait.RealSeconds(timeWaitFirstText);
        yield return Wait.During(timeFadeFirstText, part => firstMessage.Tint = Colour.White with { A = 1 - part });
    }

    IEnumerator<Wait> ShowGroup()
    {
        yield return Wait.During(timeFadeSecondText, part =>
        {
            secondMessage.Alpha = part;
            lamp.Tint = Colour.White with { A = MathF.Round(part * 8) / 8 };
        });
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        groupButtons.EnableGroup();
    }

    IEnumerator<Wait> MoveGround()
    {
        yield return Wait.During(7, part =>
        {
            float eased = part * part * (3 - 2 * part);
            cam.Rect.Offset = new(0, 720 - 1120 * eased);
            cloud.Rect.Offset = new(0, 400 - 160 * eased);
        });
    }
}
