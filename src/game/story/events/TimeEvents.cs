namespace LanternsBelow.GamePlayEvents;

/// <summary>
/// Other events, a while later. The time goes on in the next scene, but not where there is no hero. Two runs share one clock: whoever
/// needs two at once makes two events.
/// </summary>
public sealed class EventTimeDelay : GamePlayEvent
{
    public float timeDelay;
    public GamePlayEvent[] events = [];
    public AudioClip? sound;

    float currentTime;
    object? sender;

    public override void Run(object? sender)
    {
        this.sender = sender;
        GlobalTime.onUpdate += Wait;
    }

    void Wait()
    {
        currentTime += Time.Delta;
        if (currentTime < timeDelay) return;
        GlobalTime.onUpdate -= Wait;
        currentTime = 0;
        if (PlayerManager.instancePlayer == null) return;
        foreach (var it in events) it.Run(sender);
        sender = null;
        if (sound != null) SoundManager.Instance?.GetAudioSource()?.SetClip(sound).SetType(AudioType.SFX).Play();
    }
}

/// <summary>Events by their paths, for those whom the compiler cannot introduce to each other. An entry without a path ends the list.</summary>
public sealed class ResourceLoadEvent : GamePlayEvent
{
    public sealed record EventResource(string patch);

    public EventResource?[] resources = [];

    public override void Run(object? sender)
    {
        foreach (var it in resources)
        {
            if (it == null) continue;
            if (it.patch == "") return;
            (Assets.Load<GamePlayEvent>(it.patch) ?? throw new InvalidOperationException($"There is no event {it.patch}")).Run(sender);
        }
    }
}
