namespace LanternsBelow.GamePlayEvents;

/// <summary>Holds events and knows when it is time for them.</summary>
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

/// <summary>A place that the hero walks into.</summary>
public sealed class CollisionEventTrigger : GamePlayEventTrigger
{
    public bool isOneCallEvent, isUsed;

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (other.Object.Tag != "Player" || isOneCallEvent && isUsed) return;
        isUsed = true;
        RunEvent(this);
    }
}

/// <summary>Runs its events when the hero enters the room for the first time, or the zone begins with him in it.</summary>
public sealed class EnterToRoomEventTrigger : GamePlayEventTrigger
{
    /// <summary>Seconds until the room can be seen. If the hero is gone by then, it begins again when he comes back.</summary>
    public float delay;
    public bool isStarted;
    public Action OnEnterRoom = () => { };

    protected override void SwitchedOn()
    {
        if (!isStarted) GamePlayStateManager.WhenInitialized(Start);
    }

    protected override void SwitchedOff() => GamePlayStateManager.OnGamePlayIsInitialize -= Start;

    void Start()
    {
        GamePlayStateManager.OnGamePlayIsInitialize -= Start;
        if (delay > 0) After(delay, StartNow);
        else StartNow();
    }

    void StartNow()
    {
        if (isStarted) return;
        isStarted = true;
        RunEvent(null);
        OnEnterRoom();
    }
}
