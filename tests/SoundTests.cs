using Engine.Desktop;
using LanternsBelow;
using LanternsBelow.Options;
using LanternsBelow.Sounds;

/// <summary>Sounds as they are heard: how long, how loud, from where, and which of them.</summary>
public sealed class SoundTests : FreshWorld
{
    static readonly AudioClip Long = AudioClip.Load("music/menu_theme"), Short = AudioClip.Load("effects/till_1");

    static int FramesOf(AudioClip clip, float pitch = 1) => (int)Math.Ceiling(clip.Length / pitch / Time.Step);

    /// <summary>Plays so many frames, and writes down what is heard.</summary>
    static void Listen(SoundFile heard, int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            Steps(1);
            heard.Update();
        }
    }

    /// <summary>Returns the samples of a written sound, left and right in turn.</summary>
    static short[] SamplesOf(string file) =>
        System.Runtime.InteropServices.MemoryMarshal.Cast<byte, short>(File.ReadAllBytes(file).AsSpan(44)).ToArray(); // after the header

    [TestCase(1, false)]
    [TestCase(2, false)]
    [TestCase(1, true)]
    public void ASoundLastsAsLongAsItsFileAlsoWithoutSpeakers(float pitch, bool isPaused)
    {
        var source = Place(it => it.Add(new AudioSource { Clip = Short, Pitch = pitch })).Get<AudioSource>()!;
        Time.Scale = isPaused ? 0 : 1;
        source.Play();
        Steps(FramesOf(Short, pitch) - 1);
        Assert.That(source.IsPlaying);
        Steps(1);
        Assert.That(source.IsPlaying, Is.False);
    }

    [Test]
    public void APausedSoundGoesOnWhereItWasAndALoopForEver()
    {
        var source = Place(it => it.Add(new AudioSource { Clip = Short, Loop = true })).Get<AudioSource>()!;
        source.Play();
        Steps(10);
        source.Pause();
        Seconds(17);
        Assert.That(source.IsPlaying, Is.False);
        Assert.That(source.Offset, Is.EqualTo(10 * Time.Step).Within(1e-6));

        source.Play();
        Steps(FramesOf(Short) * 3);
        Assert.That(source.IsPlaying);

        source.Object.Active = false;
        Assert.That(source.IsPlaying, Is.False);
    }

    [Test]
    public void SoundsThatAreJoinedPlayOneAfterTheOther()
    {
        var joined = Place(it => it.Add(new AudioSource { Clip = AudioClip.Join([Short, AudioClip.LoadTakes(Made("effects/explosion"))[0]]) })).Get<AudioSource>()!;
        string path = Path.Combine(Folder, "heard.wav");
        joined.Play();
        using (SoundFile heard = new(path)) Listen(heard, FramesOf(Short) + 30);
        Assert.That(SamplesOf(path)[^30_000..].Max(), Is.GreaterThan(5000), "the explosion is heard after the first sound");
    }

    /// <summary>Each piece is written to go on with its own beginning, not with that of another one.</summary>
    [Test]
    public void TheTwoPiecesOfASongJoinWithoutAClick()
    {
        AudioClip[] pieces = [AudioClip.Load(Made("music/explore_rlyeh_2")), AudioClip.Load(Made("music/explore_rlyeh_3"))];
        var song = Place(it => it.Add(new AudioSource { Clip = AudioClip.Join(pieces), Loop = true, IsPlaced = false })).Get<AudioSource>()!;
        string path = Path.Combine(Folder, "heard.wav");
        song.PlayFrom(pieces[0].Length - 0.5);
        using (SoundFile heard = new(path)) Listen(heard, frames: 60);
        short[] samples = SamplesOf(path);
        Assert.That(samples.Zip(samples.Skip(2)).Max(it => Math.Abs(it.First - it.Second)), Is.LessThan(1000)); // of the same side
    }

    [Test]
    public void ManyLoudSoundsAtOnceAreNotDistorted()
    {
        string path = Path.Combine(Folder, "heard.wav");
        using (SoundFile heard = new(path))
            for (int i = 0; i < 180; i++)
            {
                if (i % 30 == 0)
                    foreach (string loud in (string[])["shotgun", "elephant_gun", "great_shot", "blast_fire", "explosion", "rifle"])
                        Place(it => it.Add(new AudioSource { Clip = AudioClip.LoadTakes(Made("effects/" + loud))[i / 30 % 3] })).Get<AudioSource>()!.Play();
                Listen(heard, frames: 1);
            }
        int[] heights = [.. SamplesOf(path).Select(it => Math.Abs((int)it))];
        Assert.That(heights.Max(), Is.InRange(20_000, 30_000));
        int top = heights.Max() - 5;
        Assert.That(heights.Zip(heights.Skip(2)).Count(it => it.First > top && it.Second > top), Is.LessThan(5)); // where a wave is cut off, neighbouring samples are equally high
    }

    [TestCase(-6), TestCase(6)]
    public void ASoundIsHeardFromItsSideAndNotFromFarAway(float x)
    {
        Place(it => it.Add(new Camera()));
        var (left, right) = LoudnessFrom(x);
        Assert.That(left > right, Is.EqualTo(x < 0));
        var (farLeft, farRight) = LoudnessFrom(5 * x);
        Assert.That(farLeft, Is.EqualTo(0));
        Assert.That(farRight, Is.EqualTo(0));

        (long Left, long Right) LoudnessFrom(float x)
        {
            string path = Path.Combine(Folder, "heard.wav");
            var cupboard = Place(it => it.Add(new AudioSource { Clip = AudioClip.LoadTakes("effects/cupboard")[0] }), new(x, 0));
            using (SoundFile heard = new(path))
            {
                cupboard.Get<AudioSource>()!.Play();
                Listen(heard, frames: 10);
            }
            cupboard.Destroy();
            short[] samples = SamplesOf(path);
            long Loudness(int side) => samples.Where((_, i) => i % 2 == side).Sum(it => Math.Abs((long)it));
            return (Loudness(0), Loudness(1));
        }
    }

    [TestCase("effects/shoggoth_roar", true)]
    [TestCase("effects/kettledrum", true)]
    [TestCase("effects/ghoul_growl", false)]
    public void ASoundThatAnnouncesAnAttackIsHeardOverGuns(string cry, bool isWarning)
    {
        Place(SoundManager.Build);
        string path = Path.Combine(Folder, "heard.wav");
        using (SoundFile heard = new(path))
        {
            foreach (string name in (string[])[cry, "effects/shotgun"]) SoundManager.Instance!.GetAudioSource()!.Value.SetClip(AudioClip.LoadTakes(Made(name))[0]).Play();
            Listen(heard, frames: 1);
        }
        var decibels = File.ReadLines(path + ".txt") // a time, a name and the decibels of each sound
            .ToDictionary(it => it.Split('\t')[1][..^2], it => float.Parse(it.Split('\t')[2], System.Globalization.CultureInfo.InvariantCulture));
        Assert.That(decibels[cry] - decibels["effects/shotgun"] > 3, Is.EqualTo(isWarning));
    }

    /// <summary>Of six equal sounds only three are played.</summary>
    [Test]
    public void ThePlayerHearsTheHerosBlowAmongManyOthers()
    {
        Play();
        var swing = AudioClip.LoadTakes("effects/knife_swing");
        string path = Path.Combine(Folder, "heard.wav");
        using (SoundFile heard = new(path))
        {
            for (int i = 0; i < 6; i++) SoundManager.PlayAt(swing, Hero.Position);
            Listen(heard, frames: 1);
            Hero.unitSfx!.PlaySound(swing);
            Listen(heard, frames: 1);
        }
        Assert.That(File.ReadLines(path + ".txt").Count(it => it.Contains("knife_swing")), Is.EqualTo(3 + 1));
    }

    [Test]
    public void MusicWithADamagedMiddleIsLoggedOnceAndFallsSilent()
    {
        byte[] file = File.ReadAllBytes(Assets.FullPath("sounds/music/menu_theme.ogg"));
        for (int i = file.Length / 20; i < file.Length - 200_000; i += 1999) file[i] ^= 85; // the end stays whole, since it tells the length
        string content = Directory.CreateDirectory(Path.Combine(Assets.Folder = Folder, "sounds")).FullName;
        File.WriteAllBytes(Path.Combine(content, "torn.ogg"), file);
        int named = 0;
        Log.Written += (_, text, _) => named += text.Contains("The sound torn cannot be played") ? 1 : 0;
        Place(it => it.Add(new AudioSource { Clip = AudioClip.Load("torn"), Loop = true })).Get<AudioSource>()!.Play();
        using (SoundFile heard = new(Path.Combine(content, "heard.wav"))) Listen(heard, frames: 1800);
        Assert.That(named, Is.EqualTo(1));
    }

    [Test]
    public void AMissingSoundIsLoggedOnceAndSilent()
    {
        int named = 0;
        Log.Written += (_, text, _) => named += text.Contains("effects/nothing") ? 1 : 0;
        for (int i = 0; i < 3; i++)
        {
            var source = Place(it => it.Add(new AudioSource { Clip = AudioClip.Load("effects/nothing") })).Get<AudioSource>()!;
            source.Play();
            Steps(20);
            Assert.That(source.IsPlaying, Is.False);
        }
        Assert.That(named, Is.EqualTo(1));
        Assert.That(AudioClip.LoadTakes("effects/nothing"), Is.Empty);
    }

    [Test]
    public void AnOldHandleCannotStopANewSound()
    {
        Place(SoundManager.Build);
        var mine = SoundManager.Instance!.GetAudioSource()!.Value.SetClip(Short).Play();
        Steps(FramesOf(Short) + 1);
        var others = SoundManager.Instance.GetAudioSource()!.Value.SetClip(Long).Play();
        Assert.That(others.IsPlaying && !mine.IsPlaying);

        mine.Stop().SetVolume(0).FadeOutAndStop(0);
        Steps(2);
        Assert.That(others.IsPlaying);
        Assert.That(others.AudioSource!.Volume, Is.EqualTo(1));

        var many = Enumerable.Range(0, 300).Select(_ => SoundManager.Instance.GetAudioSource()!.Value.SetClip(Long).Play()).ToArray();
        Assert.That(many.Select(it => it.AudioSource).Distinct().Count(), Is.EqualTo(300));
        Assert.That(many[0].AudioSource!.Priority, Is.LessThan(many[100].AudioSource!.Priority));
    }

    /// <summary>The same sound goes on without a new start; after another one it starts again.</summary>
    [Test]
    public void ALastingSoundGoesOnFromOneMovementToTheNext()
    {
        Place(SoundManager.Build);
        var voice = Place(it => it.Add(new UnitSFX())).Get<UnitSFX>()!;
        AudioClip[] breath = [Short], steps = [Long];
        Assert.That(Do(breath), Is.EqualTo("breath 1"));
        Assert.That(Do(breath), Is.EqualTo("breath 1"));
        Assert.That(Do(steps), Is.EqualTo("steps 2"));
        Assert.That(Do(next: null), Is.Empty);

        Do(breath);
        voice.Object.Active = false;
        Assert.That(Do(breath), Is.Empty);

        voice.Object.Active = true;
        Assert.That(Do(breath), Does.StartWith("breath"));

        // returns what is heard then, and how often this source has started
        string Do(AudioClip[]? next)
        {
            voice.SetLastingSound(clips: null);
            voice.SetLastingSound(next);
            Steps(1);
            return string.Join(' ', Scene.All<AudioSource>().Where(it => it.IsPlaying).Select(it => $"{(it.Clip == Short ? "breath" : "steps")} {it.PlayNumber}"));
        }
    }

    [Test]
    public void EachRecordingOfASoundIsHeardAndNoneTwiceInARow()
    {
        var takes = AudioClip.LoadTakes("effects/page_turn");
        AudioClip[] heard = [.. Enumerable.Range(0, 200).Select(_ => SoundManager.GetRandomClip(takes)!)];
        Assert.That(heard.Zip(heard.Skip(1)).Count(it => it.First == it.Second), Is.Zero);
        Assert.That(heard.Distinct(), Is.EquivalentTo(takes));
    }

    [Test]
    public void AUnitRepeatsASoundAtMostThreeTimesASecond()
    {
        Place(SoundManager.Build);
        var voice = Place(it => it.Add(new UnitSFX())).Get<UnitSFX>()!;
        int heard = 0;
        for (int frame = 0; frame < 60; frame++)
        {
            if (voice.PlaySound(Short, PlaybackType.Single, AudioType.SFX) != null) heard++;
            Steps(1);
        }
        Assert.That(heard, Is.EqualTo(3).Or.EqualTo(4)); // the fourth may fall into the next second
    }

    [TestCase(1, 15, 0)]
    [TestCase(0.5f, 1.137f, -13.863f)]
    [TestCase(0, -123.155f, -138.155f)]
    [TestCase(float.NaN, -123.155f, -138.155f)]
    public void TheSlidersOfTheOptionsSetDecibels(float slider, float master, float music)
    {
        Place(SoundManager.Build);
        TypeMixerContainer.Instance!.SetMixerSettings(new SoundSettingData { volume = slider, music = slider });
        Assert.That(Mixer.MasterDecibels, Is.EqualTo(master).Within(0.01));
        Assert.That(TypeMixerContainer.Instance.musicGroup.Decibels, Is.EqualTo(music).Within(0.01));
        Assert.That(Mixer.Gain(new AudioSource()) > 0.001f, Is.EqualTo(slider > 0), "at 0 nothing is heard");
    }

    [Test]
    public void StepsSoundLikeTheUppermostGround()
    {
        SceneObject Lay(FloorType type, int layer, Vector2 at) => Place(it =>
        {
            it.Layer = Layers.SoundSurface;
            it.Add(new SpriteRenderer { SortingLayer = layer });
            it.Add(new BoxCollider { Size = new(2), IsTrigger = true });
            it.Add(new FloorObjectSoundHelper { floorType = type });
        }, at);
        Lay(FloorType.Carpet, Sorting.Walls, new(10, 0));
        Lay(FloorType.Water, Sorting.Floor, new(10.5f, 0)); // under the edge of the rug
        var hero = Place(_ => { });
        List<FloorType> felt = [];
        FloorSurfaceDetector.AddTo(hero).onSurfaceChange += felt.Add;
        foreach (float x in (float[])[0, 9.2f, 10.3f, 11.3f, 20])
        {
            hero.Position = new(x, 0);
            Steps(2);
        }
        Assert.That(felt, Is.EqualTo(new[] { FloorType.Carpet, FloorType.None, FloorType.Water, FloorType.None }));
    }

    [Test]
    public void EverySoundInUseExists()
    {
        foreach (var template in Assets.LoadAll<Template>("")) _ = template.Prototype;
        _ = Assets.LoadAll<DataAsset>("").Count();
        Assert.That(AudioClip.Missing, Is.Empty);
    }
}
