namespace LanternsBelow.GamePlayEvents;

/// <summary>Lets somebody speak to the hero.</summary>
public sealed class DialogEvent : GamePlayEvent
{
    public DialogProperty dialogProperty = new();

    public override void Run(object? sender) => EventDialogManager.ShowDialog(dialogProperty, sender);
}
