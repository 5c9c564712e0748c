namespace LanternsBelow.GamePlayEvents;

/// <summary>Runs other events a while later, also if another zone has been loaded meanwhile; but not without a hero, as in the menu.</summary>
public sealed class EventTimeDelay : GamePlayEvent
{
    public float timeDelay;
    public AudioClip? sound;
    public bool isAboutRoom; // whether the hero keeps silent if he is in another room by then, where nobody would know what he speaks of

    public GamePlayEvent[] events
    {
        get;
        set
        {
            // the player may quit before the time is up, and what should have been saved would be lost
            if (Array.Find(value, it => it.IsLasting) is { } lasting)
                throw new ArgumentException($"{lasting.GetType().Name} cannot wait: do it at once, and say so later");
            field = value;
        }
    } = [];

    public override void Run(object? sender)
    {
        float secondsLeft = timeDelay;
        var room = ZoneManager.instance?.actualRoom;
        GlobalTime.onUpdate += Wait;

        void Wait()
        {
            secondsLeft -= Time.Delta;
            if (secondsLeft > 0) return;
            GlobalTime.onUpdate -= Wait;
            if (PlayerManager.instancePlayer == null) return;
            bool isSilent = isAboutRoom && ZoneManager.instance?.actualRoom != room;
            foreach (var it in events)
                if (!isSilent || !it.IsRemark) it.Run(sender);
            if (sound != null) SoundManager.Instance?.GetAudioSource()?.SetClip(sound).SetType(AudioType.SFX).Play();
        }
    }
}

/// <summary>Runs events by their paths, for tables, which cannot name them in code. An entry without a path ends the list.</summary>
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
