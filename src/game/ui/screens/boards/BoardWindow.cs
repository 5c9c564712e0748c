namespace LanternsBelow;

/// <summary>A window of the hub that the hero reads while the world stands still. The key of "Back" closes it.</summary>
public abstract class BoardWindow : Component, IScreenShow, IScreenDisable
{
    public DesciptionKey closeButtonDescription = new(ActionDescriptionInputType.Back, Texts.Close);

    protected static InterfaceActionsKeys Keys => GlobalInputManager.interfaceActions;

    public static void CloseWindow() => UIGameCommonButtons.ReturnToButtleScreen();

    public virtual void StartShow()
    {
        GamePlayStateManager.Inst!.SetPause(true); // one may open in the middle of a fight
        GamePlayStateManager.Inst.DisableInput();
        Keys.OnBack -= CloseWindow;
        Keys.OnBack += CloseWindow;
        UIDescriptionInputPanel.instance?.ShowDescriptionsKey(closeButtonDescription);
        GlobalInputManager.SetActiveCursor(CursorType.UI);
    }

    public virtual void Disable()
    {
        Keys.OnBack -= CloseWindow;
        UIDescriptionInputPanel.instance?.HideDescriptions(closeButtonDescription);
    }

    protected override void Destroyed() => Disable();
}
