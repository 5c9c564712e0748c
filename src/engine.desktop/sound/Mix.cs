namespace Engine.Desktop;

/// <summary>Mixes all that the engine plays into one stream of samples.</summary>
sealed partial class Mix
{
    public const int Rate = 44_100; // frames a second
    const int MostVoices = 64; // sounds that are heard at once
    const int MostAlike = 3; // sounds of one kind that begin within a second; more are left out
    const float Level = 1.05f; // with it, an hour of play has -18 LUFS
    const float Loud = 2; // decibels that the player can turn up in full
    const float ExcessShare = 0.3f; // the part of any further decibels that counts: the limiter would take away the rest

    readonly Records records = new();
    readonly List<AudioSource> chosen = []; // those that are heard now
    readonly Dictionary<AudioSource, Voice> voices = []; // of their present plays
    readonly List<Voice> heard = []; // also voices whose source has stopped, while they fade out; locked, since another thread fills the sound card
    readonly Dictionary<string, Queue<double>> latest = []; // by kind of sound, when those of the last second began
    readonly Leveller leveller = new();
    readonly Limiter limiter = new();
    float[] music = []; // what Fill mixes apart from all other sounds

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
                // music that begins anew keeps its old voice for now: Begin ends it when the new file has been read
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
        var beginning = Begin(voice, before, source, source.Start, source.IsPassedOn);
        if (WaitsForFiles) beginning.Wait();
    }

    /// <summary>Tells whether enough sounds of this kind have begun within the last second. If not, counts this one too.</summary>
    bool IsCrowded(AudioSource source)
    {
        if (source.Loop || source.IsNeverLeftOut || voices[source] is { Left: <= 0, Right: <= 0 }) return false;
        if (!latest.TryGetValue(source.Clip!.Kind, out var times)) times = latest[source.Clip.Kind] = new(MostAlike + 1);
        while (times.Count > 0 && Time.RealNow - times.Peek() >= 1) times.Dequeue();
        if (times.Count >= MostAlike) return true;
        times.Enqueue(Time.RealNow);
        return false;
    }

    /// <summary>
    /// Reads the file in the background, and lets the voice begin. The source has played on meanwhile: a short sound begins where the source is by then, and so
    /// does music that keeps in step with another version of it. All other music begins at its start.
    /// </summary>
    /// <param name="start">where this play of the source began, in seconds</param>
    async Task Begin(Voice voice, Voice? before, AudioSource source, double start, bool keepsStep)
    {
        var recording = await records.Open(source.Clip!).ConfigureAwait(false);
        if (start > 0 && recording is { IsWhole: false })
        {
            recording.GoTo((long)(start * recording.Rate));
            if (keepsStep) recording.GoTo((long)(source.Offset * recording.Rate)); // the way to the start took time too
        }
        lock (heard)
        {
            before?.IsLeaving = true;
            if (recording != null) voice.Begin(recording, recording.IsWhole || keepsStep ? source.Offset : start);
        }
    }

    /// <summary>Gives the sound card what is heard next.</summary>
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
}
