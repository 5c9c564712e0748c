namespace Engine.Desktop;

/// <summary>Mixes all that the engine plays into one stream of samples.</summary>
sealed class Mix
{
    public const int Rate = 44_100; // frames a second
    const int MostVoices = 64;
    const float Level = 1.05f; // with it, an hour of play has -18 LUFS
    const float Loud = 2; // decibels that the player can turn up in full
    const float ExcessShare = 0.3f; // the part of any further decibels that counts: the limiter would take away the rest
    const int MostAlike = 3; // sounds of one kind that begin within a second; more are left out
    const float WarningVolume = 1.5f; // how loud a warning is
    const float OtherVolume = 0.6f; // how loud everything else is meanwhile
    const float MusicShare = 0.5f; // the part of that by which music gets quieter for a warning, since fights are full of warnings
    const float Near = 5; // units from the middle of the picture where a sound begins to fade
    const float Far = 18; // units where it is gone
    const float Wide = 7; // units to a side where a sound is as far aside as it gets
    const float Aside = 0.7f; // the part of such a sound that the other ear does not hear

    readonly Leveller leveller = new();
    readonly Limiter limiter = new();
    readonly Records records = new();
    readonly Dictionary<AudioSource, Voice> voices = [];
    readonly List<Voice> heard = []; // also voices whose source has stopped, while they fade out; locked, since another thread fills the sound card
    readonly List<AudioSource> chosen = [];
    float[] music = [];
    float warning, speech; // how loud the loudest of each is heard now, up to 1
    readonly Dictionary<string, Queue<double>> begun = []; // when the latest of each kind were heard
    public bool WaitsForFiles { get; init; } // whether it waits for sound files to be read, for recordings that must lack nothing
    public event Action<AudioClip, float> Began = (_, _) => { }; // told when a sound begins, and how loud

    /// <summary>Follows what the engine plays; to be called after each step of the scene.</summary>
    public void Update()
    {
        records.Tidy();
        Choose();
        warning = Loudest(SoundRank.Warning);
        speech = Loudest(SoundRank.Speech);
        lock (heard)
        {
            foreach (var (source, voice) in voices)
            {
                bool isStillPlayed = source.PlayNumber == voice.PlayNumber; // the source may play something else by now
                voice.IsPaused = isStillPlayed && source.IsPaused;
                // music that begins anew keeps its old voice for now: Start ends it when the new file has been read
                bool isNeeded = (isStillPlayed || !source.IsPlaced) && chosen.Contains(source);
                if (voice.IsPaused || isNeeded) continue;
                voice.IsLeaving = true;
                voices.Remove(source);
            }
        }
        foreach (var source in chosen)
            if (voices.TryGetValue(source, out var voice) && voice.PlayNumber == source.PlayNumber) Adjust(source, voice);
            else Start(source, voice);
    }

    /// <param name="samples">left and right in turn</param>
    public void Fill(Span<float> samples)
    {
        samples.Clear();
        if (music.Length != samples.Length) music = new float[samples.Length];
        Array.Clear(music);
        lock (heard)
        {
            foreach (var voice in heard) voice.AddTo(voice.IsMusic ? music : samples);
            heard.RemoveAll(it => it.IsOver);
        }
        leveller.Apply(samples, Mixer.Hearing * Mixer.FromDecibels(Mixer.MasterDecibels));
        float excess = Math.Max(0, Mixer.MasterDecibels - Loud); // the voices are as much too loud: most of that is taken back
        float gain = Level * Mixer.FromDecibels(excess * (ExcessShare - 1));
        // music is added after the leveller, so that a loud fight does not turn it down
        for (int i = 0; i < samples.Length; i++) samples[i] = (samples[i] + music[i]) * gain;
        limiter.Apply(samples);
    }

    /// <summary>Chooses the most important sounds, if there are too many.</summary>
    void Choose()
    {
        chosen.Clear();
        chosen.AddRange(AudioSource.Playing);
        if (chosen.Count <= MostVoices) return;
        chosen.Sort((a, b) => a.Priority.CompareTo(b.Priority));
        chosen.RemoveRange(MostVoices, chosen.Count - MostVoices);
    }

    /// <param name="before">the voice of the same source so far, which is heard until the new file has been read</param>
    void Start(AudioSource source, Voice? before)
    {
        var voice = voices[source] = new(source.PlayNumber, isMusic: !source.IsPlaced);
        Adjust(source, voice);
        lock (heard) heard.Add(voice);
        if (source.Clip!.Files.Length == 0 || IsCrowded(source))
        {
            before?.IsLeaving = true;
            return;
        }
        Began(source.Clip, Math.Max(voice.Left, voice.Right));
        double start = source.Start;
        bool keepsStep = source.IsPassedOn;
        var ready = records.Open(source.Clip).ContinueWith(opened =>
        {
            // while the file was opened, the source has played on. A short sound begins where the source is by now, and so does music that keeps in step
            // with another version; all other music begins at its start
            if (start > 0 && opened.Result is { IsWhole: false } music)
            {
                music.GoTo((long)(start * music.Rate));
                if (keepsStep) music.GoTo((long)(source.Offset * music.Rate)); // the way to the start took time too
            }
            lock (heard)
            {
                before?.IsLeaving = true;
                if (opened.Result is { } recording) voice.Begin(recording, recording.IsWhole || keepsStep ? source.Offset : start);
            }
        });
        if (WaitsForFiles) ready.Wait();
    }

    bool IsCrowded(AudioSource source)
    {
        if (source.Loop || source.IsNeverLeftOut || voices[source] is { Left: <= 0, Right: <= 0 }) return false;
        if (!begun.TryGetValue(source.Clip!.Kind, out var times)) times = begun[source.Clip.Kind] = new(MostAlike + 1);
        while (times.Count > 0 && Time.RealNow - times.Peek() >= 1) times.Dequeue();
        if (times.Count >= MostAlike) return true;
        times.Enqueue(Time.RealNow);
        return false;
    }

    /// <summary>How loud the player hears the loudest sound of a rank, from 0 to 1.</summary>
    float Loudest(SoundRank rank) =>
        chosen.Where(it => it.Rank == rank && !it.IsPaused && !it.IsMuted).Select(it => Math.Min(1, it.Volume * Nearness(it))).DefaultIfEmpty().Max();

    static float Nearness(AudioSource source) =>
        source.IsPlaced && Camera.Main is { } camera ? Math.Clamp((Far - (source.Position - camera.Position).Length()) / (Far - Near), 0, 1) : 1;

    void Adjust(AudioSource source, Voice voice)
    {
        float gain = Mixer.Gain(source) * Nearness(source), side = 0;
        if (source.Rank == SoundRank.Warning) gain *= WarningVolume;
        else if (source.Rank == SoundRank.Common) gain *= 1 - (1 - OtherVolume) * (source.IsPlaced ? warning : Math.Max(warning * MusicShare, speech));
        if (source.IsPlaced && Camera.Main is { } camera) side = Aside * Math.Clamp((source.Position.X - camera.Position.X) / Wide, -1, 1);
        voice.Left = gain * MathF.Min(1, 1 - side);
        voice.Right = gain * MathF.Min(1, 1 + side);
        voice.Pitch = source.Pitch;
        voice.IsLoop = source.Loop;
        if (!source.IsPlaced) voice.KeepTime(source.Offset);
    }
}
