/*
 * Hands its dialog to EventDialogManager, where it replaces the one before.
 */
namespace LanternsBelow.GamePlayEvents;

/// <summary>Opens a dialog.</summary>
public sealed class DialogEvent : GamePlayEvent
{
    public DialogProperty dialogProperty = new();

    /// <summary>
    /// UseAnswer later runs the answer's events with this sender.
    /// </summary>
    public override void Run(object? sender) => EventDialogManager.ShowDialog(dialogProperty, sender);
}
