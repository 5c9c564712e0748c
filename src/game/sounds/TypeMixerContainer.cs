using LanternsBelow.Options;

namespace LanternsBelow.Sounds;

/// <summary>Turns the player's volume sliders into decibels, and lets the whole sound of a scene rise and fall.</summary>
public sealed class TypeMixerContainer : Component
{
    const float masterHeadRoom = 15;

    public static TypeMixerContainer? Instance { get => field.Living(); private set; }

    /// <summary>How much of the world is heard: all but music and what is clicked.</summary>
    float world = 1;

    public readonly MixerGroup musicGroup = new(), SFXGroup = new(), environmentGroup = new(), UIGroup = new();

    /// <summary>Seconds in which a scene's sound rises at its start.</summary>
    public float startFadeInTime = 10;

    public MixerGroup? GetMixerGroupByType(AudioType type) => type switch
    {
        AudioType.Music => musicGroup,
        AudioType.SFX => SFXGroup,
        AudioType.Environment => environmentGroup,
        AudioType.UI => UIGroup,
        _ => null,
    };

    public void SetMixerSettings(SoundSettingData? setting)
    {
        if (setting == null) return;
        Mixer.MasterDecibels = LeniarDb(setting.volume);
        musicGroup.Decibels = LeniarToDb(setting.music);
        SFXGroup.Decibels = LeniarToDb(setting.sfx * world);
        environmentGroup.Decibels = LeniarToDb(setting.environment * world);
    }

    public static float LeniarDb(float level) => LeniarToDb(level) + masterHeadRoom;
    public static float LeniarToDb(float level) => 20 * MathF.Log(level > 0.001f ? Math.Min(level, 1) : 0.001f);

    public void FadeInVolume()
    {
        if (SoundSettingController.currentSetting is { } setting) Start(Fade(setting, startFadeInTime, isIn: true));
        else Log.Message("Sound settings data is null");
    }

    /// <summary>Fades the whole sound to silence, in seconds of real time. The next scene rises again.</summary>
    public void FadeOutVolume(float time)
    {
        if (SoundSettingController.currentSetting is { } setting) Start(Fade(setting, time, isIn: false));
    }

    /// <summary>Lets the world fall silent for the rest of the scene, in seconds of real time; music goes on, and so does what is clicked.</summary>
    public void FadeOutWorld(float time)
    {
        if (SoundSettingController.currentSetting is { } setting) Start(FadeWorld(setting, time));
    }

    protected override void Wake() => Instance = this;

    protected override void FirstFrame()
    {
        SoundSettingController.OnChangesoundSetting += SetMixerSettings;
        if (ZoneManager.instance is { } zone) zone.OnZoneBuildComplete += FadeInVolume;
        else FadeInVolume();
    }

    protected override void SwitchedOff()
    {
        SoundSettingController.OnChangesoundSetting -= SetMixerSettings;
        ZoneManager.instance?.OnZoneBuildComplete -= FadeInVolume;
    }

    /// <summary>Starts a fade, in place of one that still goes on.</summary>
    void Start(IEnumerator<Wait> fade)
    {
        StopRoutines();
        StartRoutine(fade);
    }

    IEnumerator<Wait> FadeWorld(SoundSettingData setting, float time)
    {
        while (world > 0)
        {
            world = Math.Max(0, world - Time.Step / time);
            SetMixerSettings(setting);
            yield return Wait.Frame;
        }
    }

    /// <summary>Lets the whole sound rise or fall. Sliders that are moved meanwhile are heard.</summary>
    IEnumerator<Wait> Fade(SoundSettingData setting, float time, bool isIn)
    {
        var faded = new SoundSettingData();
        for (float elapsed = 0; elapsed < time; elapsed += Time.Step)
        {
            float part = isIn ? elapsed / time : 1 - elapsed / time;
            faded.volume = setting.volume * part;
            faded.music = setting.music * part;
            faded.sfx = setting.sfx * part;
            faded.environment = setting.environment * part;
            SetMixerSettings(faded);
            yield return Wait.Frame;
        }
        faded.volume = 0;
        SetMixerSettings(isIn ? setting : faded);
    }
}
