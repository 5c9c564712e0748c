namespace LanternsBelow;

/// <summary>The voice and the steps of a unit. The sounds follow the unit. Looped ones end with it, and are muted in a pause.</summary>
public sealed class UnitSFX : Component
{
    /// <summary>Seconds between two equal sounds of one unit, at least. Faster ones, such as steps at a run, have two in each take.</summary>
    const double SecondsApart = 0.32;

    /// <summary>Sounds with notes, whose pitch is never changed.</summary>
    static readonly string[] tuned = ["effects/tuning_fork", "effects/hymnal", "effects/heal", "effects/strengthen"];

    public AudioClip[] stepSounds = [], deathSounds = [], hitSounds = [], idleSounds = [], chaseSounds = [], attackSounds = [], specialSounds = [];
    public AudioClip[] woundSounds = AudioClip.LoadTakes("effects/bullet_flesh"); // the sounds of shots that hit it
    public AudioClip[]? drone; // what is heard all the time, in place of the lasting sounds of its states
    public float voicePitch = 1;
    public bool randomizePitch = true;

    Unit? unit;
    bool isPlayer;
    FloorType currentFloorType;
    readonly Dictionary<string, double> heardAt = []; // by kind of sound, when it was heard last
    readonly List<AudioSourceObject> loopingSounds = [];
    AudioSourceObject? hurt; // the last sound of a hit

    AudioClip[]? lastingClips; // the takes of the sound that the present state wants to be heard all the time
    AudioClip[]? playedClips; // those of the lasting sound that is played
    AudioSourceObject? lastingSound;

    protected override void Wake()
    {
        unit = Get<Unit>();
        isPlayer = unit is UnitPlayer;
        if (isPlayer) FloorSurfaceDetector.AddTo(Object).onSurfaceChange += SetCurrentSurface;
    }

    protected override void SwitchedOn() => GlobalTime.OnSetActivePause += ChangeLoopingSoundsState;

    protected override void SwitchedOff()
    {
        GlobalTime.OnSetActivePause -= ChangeLoopingSoundsState;
        if (Time.Scale == 0) ChangeLoopingSoundsState(false); // an emitter that goes back to the pool must not stay muted
        foreach (var sound in loopingSounds) sound.Stop();
        loopingSounds.Clear();
        playedClips = null;
    }

    void ChangeLoopingSoundsState(bool isPause)
    {
        foreach (var sound in loopingSounds) sound.SetMute(isPause);
    }

    public static bool IsLooped(SoundClipType clipType) => clipType is SoundClipType.Idle or SoundClipType.Chase;

    public AudioSourceObject? PlaySound(SoundClipType clipType)
    {
        if (clipType == SoundClipType.Die) hurt?.Stop(); // a unit does not cry out and die in two voices
        bool isStep = isPlayer && clipType == SoundClipType.Steps;
        var sound = PlaySound(isStep ? GetFootstep() : GetSound(clipType), IsLooped(clipType) ? PlaybackType.Loop : PlaybackType.Single, AudioType.SFX);
        if (clipType == SoundClipType.Hit) hurt = sound ?? hurt;
        return sound;
    }

    public AudioSourceObject? PlaySound(AudioClip[]? clips, PlaybackType playbackType = PlaybackType.Single, AudioType audioType = AudioType.SFX) =>
        IsRunning ? PlaySound(SoundManager.GetRandomClip(clips), playbackType, audioType) : null;

    public AudioSourceObject? PlaySound(AudioClip? clip, PlaybackType playbackType, AudioType audioType)
    {
        if (clip == null || !IsRunning) return null;
        bool isLoop = playbackType == PlaybackType.Loop;
        bool isTooSoon = !isLoop && heardAt.TryGetValue(clip.Kind, out double last) && Time.Now - last < SecondsApart;
        if (isTooSoon)
        {
            clip.LastChosen = 0; // as if never chosen, since it is not heard: the next choice avoids the take that was heard last
            return null;
        }
        if (!isLoop) heardAt[clip.Kind] = Time.Now;
        if (SoundManager.Instance?.GetFreeAudioSource() is not { } sound) return null;
        if (isLoop) loopingSounds.Add(sound);
        sound.SetClip(clip).SetLoop(isLoop).SetType(audioType).SetPosition(Position);
        if (!tuned.Contains(clip.Kind)) sound.SetPitch(voicePitch * (randomizePitch ? ShowDice.Real(0.9f, 1.1f) : 1));
        if (audioType == AudioType.SFX) sound.TrackSceneObject(Object);
        return sound.Play();
    }

    public AudioClip? GetSound(SoundClipType type) => SoundManager.GetRandomClip(GetSounds(type));

    public AudioClip[]? GetSounds(SoundClipType type) => type switch
    {
        SoundClipType.Steps => stepSounds,
        SoundClipType.Die => deathSounds,
        SoundClipType.Hit => hitSounds,
        SoundClipType.Idle => idleSounds,
        SoundClipType.Chase => chaseSounds,
        SoundClipType.Attack => attackSounds,
        SoundClipType.Special => specialSounds,
        _ => null,
    };

    public void StopLoopingSound(AudioSourceObject? sound)
    {
        if (sound is not { } it) return;
        it.Stop();
        loopingSounds.Remove(it);
    }

    /// <summary>Sets the floor under the feet; none is the floor of the room.</summary>
    public void SetCurrentSurface(FloorType type) => currentFloorType = type;

    /// <summary>The floor that the hero walks on.</summary>
    public FloorType Floor => currentFloorType != FloorType.None ? currentFloorType : ZoneManager.instance?.actualRoom?.floorType ?? FloorType.Stone;

    AudioClip? GetFootstep() =>
        SoundManager.GetRandomClip(FootstepSettings.Asset.Value.detectiveFootsteps.GetValueOrDefault(Floor)) ?? GetSound(SoundClipType.Steps);

    /// <summary>
    /// Sets the sound that is repeated in the unit's present state. It goes on without a break if the next state sets the same, is silent while the unit is
    /// frozen, and begins again when the unit comes back to the hero's room. A loop of PlaySound goes on until its caller stops it.
    /// </summary>
    public void SetLastingSound(AudioClip[]? clips) => lastingClips = clips;

    protected override void LateFrame()
    {
        if (Time.Scale == 0) return; // a sound that began now would be heard in the pause
        var wanted = unit is { isFrozen: true } ? null : drone ?? lastingClips;
        if (wanted == playedClips) return;
        StopLoopingSound(lastingSound);
        playedClips = wanted;
        lastingSound = PlaySound(wanted, PlaybackType.Loop, AudioType.SFX);
    }
}
