namespace LanternsBelow;

/// <summary>Shows the canvases of the HUD while the battle screen is shown and no cut-scene has hidden them.</summary>
public sealed class GameplayUIView : Component
{
    public Canvas rootView = null!, mapview = null!, effectsView = null!;
    [UnusedButFixed] public Canvas? ammoView; // the cartridges stand on the canvas of the HUD
    public UIBattleScreen screen = null!;
    public MicroMap map = null!;

    /// <summary>False while a cut-scene hides the HUD.</summary>
    public bool isActive = true;

    public static GameplayUIView? Inst { get => field.Living(); private set; }

    public static void SetActiveView(bool isActive)
    {
        if (Inst is not { } view) return;
        view.isActive = isActive;
        view.rootView.Enabled = isActive;
    }

    protected override void Wake() => Inst = this;

    protected override void LateFrame()
    {
        bool isShow = isActive && screen.isShow;
        rootView.Enabled = isShow;
        mapview.Enabled = isShow && map.isShowing;
        bool isPause = isActive && GameplayUIManager.Inst is { currentActiveelement: GamePlayUI.pauseScreen };
        effectsView.Enabled = isShow || isPause; // on the map they would cover its heading
    }
}
