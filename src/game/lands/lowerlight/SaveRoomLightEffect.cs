namespace LanternsBelow;

/// <summary>Lights the hub: all at once, or stop by stop, as a tour for a new player.</summary>
public sealed class SaveRoomLightEffect : CutScene
{
    const int Levels = 7; // groups of lamps that are lit one after another
    const float DarkPart = 0.16f; // of the room's full light, while no lamp is lit
    const float CameraSpeed = 1; // half of the usual

    static readonly Colour Voice = new(0.8f, 0.86f, 0.78f);

    public SceneObject?[] cameraPoints = new SceneObject?[5]; // the things at which the tour stops, by the numbers in SaveRoomTourStop
    public SaveRoomLightItem[] allLightItems = [];

    int levelsLit;

    protected override bool IsSkippable => true;

    public void Darken() => SetAmbient(DarkPart);

    /// <summary>Begins the tour.</summary>
    public void ShowLightOnEffect()
    {
        FindThings();
        Show(Tour(), () => TutorialController.ShowTutorial((int)HelpPage.LowerLight));
    }

    IEnumerable<Wait> Tour() => ShowLegenedaryPortals()
        .Concat(ShowInfoBoard())
        .Concat(ShowStorage())
        .Concat(Show3dPrinter())
        .Concat(ShowExitPortal())
        .Concat(ReturnToPlayer());

    public IEnumerable<Wait> ShowLegenedaryPortals()
    {
        foreach (var it in Visit(SaveRoomTourStop.Doors, level: 0, Texts.FiveDoorsAndASleeperBehindEach)) yield return it;
        CameraManager.Instance!.Shake(force: 1, time: 4);
        foreach (var portal in Scene.All<SaveRoomLegendaryPortal>())
        {
            portal.MoveUpColumn(isPlaySaound: true);
            yield return Wait.RealSeconds(0.5f);
        }
        yield return Wait.RealSeconds(8.5f);
    }

    public IEnumerable<Wait> ShowInfoBoard() => Visit(SaveRoomTourStop.Register, level: 1, Texts.RegisterKeepsWhatYouFindOut);

    /// <summary>Shows the counter of the storage, where the merchant explains it.</summary>
    public IEnumerable<Wait> ShowStorage() =>
        Visit(SaveRoomTourStop.Storage, level: 2, Texts.ForgottenThingsWashUpHere, speaker: Scene.Find<Seller>()?.Object);

    /// <summary>Shows the casting bench, which makes again what was once found, and lights the rest of the hub.</summary>
    public IEnumerable<Wait> Show3dPrinter()
    {
        foreach (var it in GoTo(SaveRoomTourStop.Bench, Texts.CastingBenchMakesAgain)) yield return it;
        ActivateLightLevel(3);
        yield return Wait.RealSeconds(0.5f);
        ActivateLightLevel(4);
        yield return Wait.RealSeconds(1);
        ActivateLightLevel(5);
        yield return Wait.RealSeconds(2);
        foreach (var it in Scene.All<SaveRoomLightRoad>()) it.LightOn();
    }

    public IEnumerable<Wait> ShowExitPortal()
    {
        foreach (var it in Visit(SaveRoomTourStop.Exit, level: 6, Texts.ThisLightGoesFurtherDown)) yield return it;
        OpenPortal();
        yield return Wait.RealSeconds(5);
    }

    static IEnumerable<Wait> ReturnToPlayer() => LookAt(PlayerManager.instancePlayer!.Object, CameraSpeed);

    /// <summary>Goes to a thing, lets it or somebody else tell what it is, and lights its lamps.</summary>
    IEnumerable<Wait> Visit(int stop, int level, int text, SceneObject? speaker = null)
    {
        foreach (var it in GoTo(stop, text, speaker)) yield return it;
        yield return Wait.RealSeconds(0.3f);
        ActivateLightLevel(level);
        yield return Wait.RealSeconds(2);
    }

    IEnumerable<Wait> GoTo(int stop, int text, SceneObject? speaker = null)
    {
        if (cameraPoints[stop] is not { } place) yield break;
        foreach (var it in LookAt(place, CameraSpeed)) yield return it;
        GameUIMessages.DisplayUnitText(text, Voice, speaker ?? place);
    }

    public void ActivateLightLevel(int level)
    {
        foreach (var it in allLightItems)
            if (it.level == level) it.LightOn();
        levelsLit++;
        SetAmbient(DarkPart + (1 - DarkPart) * levelsLit / Levels);
    }

    /// <summary>Opens the way to the next chapter, if there is one.</summary>
    public void OpenPortal()
    {
        if (StoryController.currentStory == null || StoryController.isLastChapter) return;
        foreach (var it in Scene.All<SaveRoomLightRoad>()) it.HardLightOn();
        Scene.Find<PortalExit>()?.Open();
    }

    /// <summary>Lights and raises everything: the tour may have been broken off.</summary>
    protected override void Ended() => ShowHardLightOn();

    /// <summary>Lights the whole hub at once.</summary>
    public void ShowHardLightOn()
    {
        FindThings();
        foreach (var it in allLightItems) it.LightOn();
        foreach (var it in Scene.All<SaveRoomLightRoad>()) it.HardLightOn();
        foreach (var it in Scene.All<SaveRoomLegendaryPortal>()) it.Init();
        SetAmbient(1);
        OpenPortal();
        Scene.Find<SaveRoomLever>()?.ActivateLightOn();
    }

    void FindThings()
    {
        allLightItems = [.. Scene.All<SaveRoomLightItem>()];
        foreach (var it in Scene.All<SaveRoomTourStop>()) cameraPoints[it.Number] = it.Object;
    }

    static void SetAmbient(float part)
    {
        if (ZoneManager.instance?.actualRoom is not { } room) return;
        var full = room.AmbientLight;
        Lamp.Ambient = new(full.R * part, full.G * part, full.B * part);
    }
}

/// <summary>Marks a thing of the hub at which the tour for new players stops.</summary>
public sealed class SaveRoomTourStop(int number) : Component
{
    public const int Doors = 0, Register = 1, Storage = 2, Bench = 3, Exit = 4;

    public int Number => number;
}

/// <summary>A lamp of the hub.</summary>
public sealed class SaveRoomLightItem : Component
{
    public int level; // the group of lamps with which it is lit, from 0
    public Lamp? light;
    public Sprite? sprite; // the picture of the lit lamp, if it differs

    public void LightOn()
    {
        light?.Enabled = true;
        if (sprite != null) Get<SpriteRenderer>()?.Sprite = sprite;
    }
}

/// <summary>A piece of the lit road to the exit.</summary>
public sealed class SaveRoomLightRoad : Component
{
    const float TimePerTile = 0.12f; // seconds

    /// <summary>Lights this piece the later the further on it lies, so that the light runs ahead of the hero.</summary>
    public void LightOn() => StartRoutine(Wait.RealSeconds(TimePerTile * Object.LocalPosition.Y), HardLightOn);

    public void HardLightOn()
    {
        Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("road_lit");
        Object.GetBelow<Lamp>(inactiveToo: true)?.Object.Active = true;
    }
}
