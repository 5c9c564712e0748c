using LanternsBelow.Console;

namespace LanternsBelow;

/// <summary>Buttons for developers who test on a touch screen. In debug mode, ten taps on the hero's photograph open them.</summary>
public sealed class UIMobileCheats : DeviceListener
{
    const int openTapCount = 10;

    SceneObject panel = null!;
    Button target = null!;
    int counter;

    public static void Build(SceneObject screen, SceneObject photograph)
    {
        var panel = screen.AddPanel(Rect.At(new(0.5f), default, new(720, 480)));
        var list = panel.AddList(Rect.At(new(0, 1), new(24, -32), new(672, 400)));
        list.AddEntry("Heroes and zones", OpenLevelsAndHeroes);
        list.AddEntry("Invulnerable", GodeMode);
        list.AddEntry("Zone completed", CompleteLevel);
        list.AddEntry("Whole map", OpenMap);
        list.AddEntry("To the boss", ToBossRoom);
        list.AddEntry("Close", () => panel.Active = false);
        panel.Active = false;
        photograph.Add(new Image { Colour = Colour.Clear }); // something to tap
        var cheats = new UIMobileCheats { panel = panel, target = photograph.Add<Button>() };
        cheats.target.Clicked += cheats.OpennCheats;
        photograph.Add(cheats);
    }

    public static void OpenLevelsAndHeroes()
    {
        GamePlayStateManager.Inst!.SetPause(false);
        PlayerCommands.UnlockAllHeros();
        MissionCommands.UnlockAllZone();
        CompleteLevel();
    }

    public static void GodeMode() => UnitPlayer.debugInvulnerability = true;
    public static void CompleteLevel() => GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Save);
    public static void OpenMap() => MiniMap.instance?.ShowAll();
    public static void ToBossRoom() => Room.JumpToBossRoom();

    public void OpennCheats()
    {
        if (!DebugProps.debug) return; // a player may tap there too
        counter++;
        if (counter >= openTapCount) panel.Active = true;
    }

    protected override void ChangeDevice(InputDeviceType device)
    {
        bool isTouch = device == InputDeviceType.Touch;
        target.Enabled = target.Get<Image>()!.TakesPointer = isTouch;
        if (!isTouch) panel.Active = false;
    }
}
