namespace LanternsBelow;

/// <summary>The sounds of an enemy that talks to itself now and then.</summary>
public sealed class UnitMumbling : Component
{
    public AudioClip[] mumblingSounds = [];
    public RangedFloat delayTime = new(5, 12);

    AudioSourceObject? currentMumble;
    UnitEnemy? enemy;
    float currentMumbleTime, nextMumbleTime;
    bool isDead;

    protected override void SwitchedOn()
    {
        if (isDead) return;
        SetNextMumbleTime();
        GlobalTime.onUpdate += MainSoundLoop;
        enemy = Get<UnitEnemy>();
        enemy?.OnDie += OnDie;
    }

    protected override void SwitchedOff()
    {
        if (!isDead) StopSounds();
    }

    public void StopSounds()
    {
        currentMumble?.Stop();
        GlobalTime.onUpdate -= MainSoundLoop;
        enemy?.OnDie -= OnDie;
    }

    void MainSoundLoop()
    {
        currentMumbleTime += Time.Delta;
        if (currentMumbleTime < nextMumbleTime || mumblingSounds.Length == 0) return;
        currentMumble = SoundManager.Instance?.GetAudioSource()?.SetClip(mumblingSounds).SetType(AudioType.SFX).SetPosition(Position).Play();
        SetNextMumbleTime();
    }

    void SetNextMumbleTime()
    {
        currentMumbleTime = 0;
        nextMumbleTime = delayTime.randomForShow;
    }

    void OnDie()
    {
        isDead = true;
        StopSounds();
    }
}
