using LanternsBelow.Options;

namespace LanternsBelow.Sounds;

/// <summary>Turns the volume sliders into decibels, and fades all sounds of a scene in and out.</summary>
public sealed class TypeMixerContainer : Component
{
    const float masterHeadRoom = 15; // decibels by which the master slider can turn sounds up; the speakers limit peaks

    public readonly MixerGroup musicGroup = new(), SFXGroup = new(), environmentGroup = new(), UIGroup = new();
    public float startFadeInTime = 10; // seconds in which the sounds of a scene fade in at its start

    float sceneVolume = 1; // of all sounds, from 0 to 1
    float worldVolume = 1; // of all sounds but music and interface, from 0 to 1
    Routine? fade; // of the scene

    public static TypeMixerContainer? Instance { get => field.Living(); private set; }

    protected override void Wake() => Instance = this;

    protected override void FirstFrame()
    {
        SoundSettingController.OnChangesoundSetting += SetMixerSettings;
        if (ZoneManager.instance is { } zone)
        {
            zone.OnZoneBuildComplete += FadeInVolume;
            sceneVolume = 0; // the groups are silent until the scene is shown
            SetMixerSettings(SoundSettingController.currentSetting);
        }
        else FadeInVolume();
    }

    protected override void SwitchedOff()
    {
        SoundSettingController.OnChangesoundSetting -= SetMixerSettings;
        ZoneManager.instance?.OnZoneBuildComplete -= FadeInVolume;
    }

    public MixerGroup? GetMixerGroupByType(AudioType type) => type switch
    {
        AudioType.Music => musicGroup,
        AudioType.SFX => SFXGroup,
        AudioType.Environment => environmentGroup,
        AudioType.UI => UIGroup,
        _ => null,
    };

    /// <summary>Applies the sliders. Fades leave out the master slider: the fire on the loading screen would be silent, and be taken for a defect.</summary>
    public void SetMixerSettings(SoundSettingData? setting)
    {
        if (setting == null) return;
        Mixer.MasterDecibels = LeniarDb(setting.volume);
        musicGroup.Decibels = LeniarToDb(setting.music * sceneVolume);
        SFXGroup.Decibels = LeniarToDb(setting.sfx * sceneVolume * worldVolume);
        environmentGroup.Decibels = LeniarToDb(setting.environment * sceneVolume * worldVolume);
        UIGroup.Decibels = LeniarToDb(sceneVolume);
    }

    /// <summary>For the master slider; <see cref="LeniarToDb"/> is for the others. By the natural logarithm, half of a slider is 14 decibels softer.</summary>
    public static float LeniarDb(float level) => LeniarToDb(level) + masterHeadRoom;
    public static float LeniarToDb(float level) => 20 * MathF.Log(level > 0.001f ? Math.Min(level, 1) : 0.001f);

    public void FadeInVolume()
    {
        if (SoundSettingController.currentSetting == null) Log.Message("Sound settings data is null");
        fade?.Stop();
        fade = StartRoutine(Fade(startFadeInTime, part => sceneVolume = part));
    }

    /// <summary>Fades out all sounds of the scene, in seconds of real time. The loading screen is still heard, as its group is not of the scene.</summary>
    public void FadeOutVolume(float time)
    {
        float before = sceneVolume;
        fade?.Stop();
        fade = StartRoutine(Fade(time, part => sceneVolume = before * (1 - part)));
    }

    /// <summary>Fades out all but music and interface for the rest of the scene, in seconds of real time.</summary>
    public void FadeOutWorld(float time) => StartRoutine(Fade(time, part => worldVolume = Math.Min(worldVolume, 1 - part)));

    /// <summary>Changes a volume from 0 to 1, and applies the sliders in each frame.</summary>
    IEnumerator<Wait> Fade(float time, Action<float> change)
    {
        yield return Wait.DuringReal(time, part =>
        {
            change(part);
            SetMixerSettings(SoundSettingController.currentSetting);
        });
    }
}
