namespace LanternsBelow.Sounds;

/// <summary>One sound of the pool. Earlier sounds have priority, so that new ones do not cut them off.</summary>
public sealed class SoundEmitter : Component
{
    const int MinPriority = 1, DefaultPriority = 128, MaxPriority = 254;

    public static readonly Template Template = new("Audio/AudioObject", it => it.Add(new SoundEmitter { source = it.Add<AudioSource>() }));

    /// <summary>What is in the names of sounds that warn of an attack. With "_", the name ends so.</summary>
    static readonly string[] warnings = ["_rage", "_roar", "_call", "_bell", "/cue_", "/telephone", "/gurgle", "/keys", "/gate_groan", "/great_step",
        "/kettledrum", "/breath_in", "/frogs_dive"];

    static bool[] priorities = new bool[MaxPriority + 1]; // whether each is taken

    public AudioSource source = null!;
    public SceneObject? trackedObject; // what it follows
    internal int lease; // grows each time the pool hands it out, so that an earlier owner can tell that it is no longer his
    int priority; // 0 for none
    Routine? fadeOutRoutine;

    public void ResetSettings()
    {
        lease++;
        Stop();
        trackedObject = null;
        source.Clip = null;
        source.Group = TypeMixerContainer.Instance?.GetMixerGroupByType(AudioType.SFX);
        source.Loop = false;
        source.Volume = 1;
        source.Pitch = 1;
        Position = default;
    }

    public void Play()
    {
        if (source.Clip == null) return;
        fadeOutRoutine?.Stop();
        FreePriority();
        priority = Array.IndexOf(priorities, false, MinPriority);
        if (priority > 0) priorities[priority] = true;
        source.Priority = priority > 0 ? priority : DefaultPriority;
        source.Rank = source.Loop ? SoundRank.Common : RankOf(source.Clip);
        Follow();
        // the sounds of the hero and of the interface are always heard
        source.IsNeverLeftOut = trackedObject != null && trackedObject == PlayerManager.instancePlayer?.Object
            || source.Group != null && source.Group == TypeMixerContainer.Instance?.UIGroup;
        source.Play();
    }

    static SoundRank RankOf(AudioClip clip)
    {
        if (warnings.Any(it => it[0] == '_' ? clip.Kind.EndsWith(it) : clip.Kind.Contains(it))) return SoundRank.Warning;
        return clip.Kind.EndsWith("_hum") ? SoundRank.Speech : SoundRank.Common;
    }

    void Follow()
    {
        if (trackedObject is { IsDestroyed: false, IsActiveInScene: true }) Position = trackedObject.Position;
        else trackedObject = null;
    }

    protected override void Frame()
    {
        if (source.IsPlaying) Follow();
        else FreePriority();
    }

    public void Stop()
    {
        fadeOutRoutine?.Stop();
        source.Stop();
        FreePriority();
    }

    public void FadeOutAndStop(float time)
    {
        fadeOutRoutine?.Stop();
        fadeOutRoutine = StartRoutine(FadeOut(time));
    }

    IEnumerator<Wait> FadeOut(float time)
    {
        float volume = source.Volume;
        yield return Wait.DuringReal(time, part => source.Volume = (1 - part) * volume);
        source.Clip = null;
        FreePriority();
    }

    protected override void SwitchedOff() => FreePriority();

    void FreePriority()
    {
        if (priority > 0) priorities[priority] = false;
        priority = 0;
    }
}
