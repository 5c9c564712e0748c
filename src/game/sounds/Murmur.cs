namespace LanternsBelow.Sounds;

/// <summary>Plays the voice of a character who begins to speak in a dialog.</summary>
public static class Murmur
{
    const float Undertone = 0.6f; // softer than other voices, since the player reads the words

    /// <param name="who">the character, as the files of its pictures are called</param>
    public static void Play(string who, Vector2 position)
    {
        if (SoundManager.Instance is not { } sounds) return;
        string voice = who switch
        {
            "dog" or "parrot" or "penguin" => who,
            "zoogfighter" or "zoogmage" => "zoog_hurt",
            _ when AudioClip.FindTakes($"effects/{who}_hum").Length > 0 => who + "_hum",
            _ => People.IsWoman(who) ? "woman_hum" : "man_hum",
        };
        float pitch = 0.9f + 0.05f * (who.Sum(letter => letter) % 5); // by the name, so that two speakers can be told apart
        sounds.murmur?.FadeOutAndStop(0.1f); // a fast reader turns the page before the murmur ends
        sounds.murmur = sounds.GetFreeAudioSource()?.SetClip(AudioClip.LoadTakes("effects/" + voice)).SetPitch(pitch).SetVolume(Undertone)
            .SetPosition(position).Play();
    }
}
