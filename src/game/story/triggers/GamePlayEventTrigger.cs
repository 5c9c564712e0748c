namespace LanternsBelow.GamePlayEvents;

/// <summary>Holds events, and runs them at a time that depends on the kind of trigger.</summary>
public abstract class GamePlayEventTrigger : Component
{
    public GamePlayEvent?[] gamePlayEvents = [];

    public void RunEvent(object? sender)
    {
        foreach (var it in gamePlayEvents)
        {
            if (it == null)
            {
                Log.Error($"Missing event on trigger {Object.Name}");
                return;
            }
            it.Run(sender);
        }
    }
}
