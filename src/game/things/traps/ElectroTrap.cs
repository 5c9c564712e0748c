namespace LanternsBelow;

/// <summary>Current that comes and goes. Small sparks run over the coil before it comes. When the coil is broken, it discharges once more.</summary>
public sealed class ElectroTrap : Component, ITakesTurns
{
    const float WarningTime = 0.7f; // seconds for which small sparks are seen

    public float timeActive = 1.5f; // seconds of current, at least
    public float randomActiveTime = 1; // seconds that chance adds to them, at most
    public float timeDelay = 2; // seconds without current, at least
    public float randomDelayTime = 1; // seconds that chance adds to them, at most
    public float turn = 0.5f; // seconds of current when a Rhythm starts the trap

    public SceneObject damageArea = null!;
    public ClipPlayer sparks = null!;
    public bool isExplosion = true; // whether OnDestroy is called when its coil breaks
    public Action OnDestroy = () => { };

    AudioSourceObject? hum;

    /// <summary>Whether a <see cref="Rhythm"/> starts it, and not its own clock.</summary>
    public bool isLed
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            StopRoutines();
            EndCurrent();
        }
    }

    protected override void Wake()
    {
        if (isExplosion) Object.GetAbove<RoomProperty>()?.OnDestroy += () => OnDestroy();
    }

    protected override void SwitchedOn()
    {
        if (!isLed) StartRoutine(ActivateLightning());
    }

    protected override void SwitchedOff() => EndCurrent();

    void EndCurrent()
    {
        hum?.Stop();
        damageArea.Active = sparks.Object.Active = false;
    }

    public void Warn()
    {
        sparks.Object.Active = true;
        sparks.Play(StatusClips.Load("world/traps", "sparks", isLoop: true));
    }

    public void TakeTurn()
    {
        Discharge();
        After(turn, EndCurrent);
    }

    void Discharge()
    {
        damageArea.Active = sparks.Object.Active = true;
        sparks.Play(StatusClips.Load("world/traps", "arcs", isLoop: true));
        hum = SoundManager.Instance?.GetAudioSource()?.SetClip(AudioClip.LoadTakes("effects/current")).SetType(AudioType.SFX).SetPosition(Position).Play();
    }

    IEnumerator<Wait> ActivateLightning()
    {
        while (true)
        {
            EndCurrent();
            yield return Wait.Seconds(timeDelay + Rng.Real(0, randomDelayTime) - WarningTime);
            Warn();
            yield return Wait.Seconds(WarningTime);
            Discharge();
            yield return Wait.Seconds(timeActive + Rng.Real(0, randomActiveTime));
        }
    }
}
