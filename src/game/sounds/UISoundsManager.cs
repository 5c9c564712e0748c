namespace LanternsBelow;

/// <summary>The sounds of the interface.</summary>
public sealed class UISoundsManager : Component
{
    public static UISoundsManager? Instance { get => field.Living(); private set; }

    public AudioClip[] clickSounds = AudioClip.LoadTakes("effects/ui_click"), openSounds = AudioClip.LoadTakes("effects/page_turn"),
        checkSounds = AudioClip.LoadTakes("effects/ui_confirm"), closeSounds = AudioClip.LoadTakes("effects/ui_close"),
        panelSounds = AudioClip.LoadTakes("effects/cupboard"), refuseSounds = AudioClip.LoadTakes("effects/ui_refuse");

    /// <summary>Plays the sound of a panel that is opened; paper has the sound "Open".</summary>
    public void PlayPanel() => PlayAny(panelSounds);
    public void PlayClosing() => PlayAny(closeSounds);
    public void PlayRefusal() => PlayAny(refuseSounds);

    public void PlayAny(AudioClip[]? clips) => PlayUISound(UISoundClipType.None, SoundManager.GetRandomClip(clips));

    public void PlayUISound(UISoundClipType clipType, AudioClip? specificSound = null)
    {
        var clip = specificSound ?? SoundManager.GetRandomClip(clipType switch
        {
            UISoundClipType.Click => clickSounds,
            UISoundClipType.Open => openSounds,
            UISoundClipType.Check => checkSounds,
            _ => null,
        });
        if (clip != null) SoundManager.Instance?.GetFreeAudioSource()?.SetClip(clip).SetType(AudioType.UI).SetPosition(Camera.Main?.Position ?? default).Play();
    }

    protected override void Wake() => Instance = this;
}

/// <summary>The sounds of an element of the interface: a click when it is selected, and its own sound when it is used.</summary>
public sealed class UIButtonSoundHelper : Component, ISelect
{
    public UISoundClipType soundType = UISoundClipType.Click;
    public AudioClip? specificSound;

    protected override void SwitchedOn()
    {
        Get<Selectable>()?.Accepted += PlaySound;
        Get<Selectable>()?.Refused += PlayRefusal;
    }

    protected override void SwitchedOff()
    {
        Get<Selectable>()?.Accepted -= PlaySound;
        Get<Selectable>()?.Refused -= PlayRefusal;
    }

    static void PlayRefusal() => UISoundsManager.Instance?.PlayRefusal();

    public void Selected(bool isSelected)
    {
        if (isSelected) UISoundsManager.Instance?.PlayUISound(UISoundClipType.Click);
    }

    public void PlaySound() => UISoundsManager.Instance?.PlayUISound(soundType, specificSound);
}
