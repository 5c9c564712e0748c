namespace LanternsBelow.GamePlayEvents;

/// <summary>Runs its events when the hero enters the room for the first time, or the zone begins with him in it.</summary>
public sealed class EnterToRoomEventTrigger : GamePlayEventTrigger
{
    /// <summary>Seconds that it waits, so that the player sees the room first. If the hero leaves meanwhile, the wait begins anew when he comes back.</summary>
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
