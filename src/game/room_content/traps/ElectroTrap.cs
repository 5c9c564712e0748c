namespace LanternsBelow;

/// <summary>Current that comes and goes. Small sparks run over the coil before it comes. Whoever breaks the coil sees the last of it.</summary>
public sealed class ElectroTrap : Component
{
    const float Warning = 0.7f;

    public float timeActive = 1.5f, randomActiveTime = 1, timeDelay = 2, randomDelayTime = 1;
    public SceneObject damageArea = null!;
    public ClipPlayer sparks = null!;

    /// <summary>What happens when its coil breaks, unless it is one that simply stops.</summary>
    public Action OnDestroy = () => { };
    public bool isExplosion = true;

    AudioSourceObject? hum;

    protected override void Wake()
    {
        if (isExplosion) Object.GetAbove<RoomProperty>()?.OnDestroy += () => OnDestroy();
    }

    protected override void SwitchedOn() => StartRoutine(ActivateLightning());

    protected override void SwitchedOff()
    {
        hum?.Stop();
        damageArea.Active = sparks.Object.Active = false;
    }

    IEnumerator<Wait> ActivateLightning()
    {
        while (true)
        {
            damageArea.Active = sparks.Object.Active = false;
            yield return Wait.Seconds(timeDelay + Rng.Real(0, randomDelayTime) - Warning);
            sparks.Object.Active = true;
            sparks.Play(StatusClips.Load("world/traps", "sparks", isLoop: true));
            yield return Wait.Seconds(Warning);
            damageArea.Active = true;
            sparks.Play(StatusClips.Load("world/traps", "arcs", isLoop: true));
            hum = SoundManager.Instance?.GetAudioSource()?.SetClip(AudioClip.LoadTakes("effects/current")).SetType(AudioType.SFX).SetPosition(Position).Play();
            yield return Wait.Seconds(timeActive + Rng.Real(0, randomActiveTime));
            hum?.Stop();
        }
    }
}
