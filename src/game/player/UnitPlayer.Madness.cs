namespace LanternsBelow;

/// <summary>What the player hears and sees while the hero's mind runs out.</summary>
public abstract partial class UnitPlayer
{
    /// <summary>Loops that are heard while the mind is low. The last is for the lowest mind.</summary>
    public AudioClip[] madnessSounds = [AudioClip.Load("backgrounds/slipping_1"), AudioClip.Load("backgrounds/slipping_2"),
        AudioClip.Load("backgrounds/slipping_3")];

    public int madnessSoundsTreshold = 20; // the percentage of the mind below which these loops are heard

    AudioSourceObject? loopingMadnessSound; // the one that is heard now
    int currentMadnessLevel = -1; // its number in madnessSounds; -1 for none

    /// <summary>Starts, changes or ends the sound and the distorted picture of a low mind. Called whenever the mind changes.</summary>
    public void CheckMadnessSoundEffect(float mindValue)
    {
        if (CameraManager.Instance is not { IsInit: true } camera) return;
        float threshold = playerStatsManager.mindLimit.Value * madnessSoundsTreshold * 0.01f;
        if (mindValue <= 0 || mindValue > threshold)
        {
            StopMadnessSound();
            camera.StopAbberationsEffect();
            return;
        }
        int last = madnessSounds.Length - 1;
        float mindPerLevel = threshold / madnessSounds.Length;
        int level = Math.Clamp(last - (int)(mindValue / mindPerLevel), 0, last); // the lower the mind, the higher the level
        if (level == currentMadnessLevel) return;
        PlayMadnessSound(level);
        camera.PlayAbberationsEffect(level);
    }

    public void PlayMadnessSound(int level)
    {
        StopMadnessSound();
        loopingMadnessSound = unitSfx?.PlaySound(madnessSounds[level], PlaybackType.Loop, AudioType.SFX);
        currentMadnessLevel = level;
    }

    public void StopMadnessSound()
    {
        unitSfx?.StopLoopingSound(loopingMadnessSound);
        loopingMadnessSound = null;
        currentMadnessLevel = -1;
    }
}
