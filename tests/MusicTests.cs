using Engine.Desktop;
using LanternsBelow;
using LanternsBelow.Sounds;

/// <summary>Which music plays when, and where it goes on after an interruption.</summary>
public sealed class MusicTests : FreshWorld
{
    static readonly AudioClip Long = AudioClip.Load("music/menu_theme"), Short = AudioClip.Load("effects/till_1");

    static AudioClip Music(string piece) => AudioClip.Load(Made("music/" + piece));

    [Test]
    public void AFightHasItsOwnMusicAsLongAsItLasts()
    {
        Play("Catacombs_Detective");
        Hero.isInvulnerable = true;
        Zone.MoveToRoom(Zone.roomCatalog.First(it => !it.isVisited && it.conf.EnemyCount >= SoundManager.minMonstersConfig));
        Seconds(3.5);
        Assert.That(Song(), Is.EqualTo("music/fight_catacombs"));

        for (int i = 0; i < 1200; i++)
        {
            KillEnemies(); // more enemies may come in
            Steps(1);
        }
        Assert.That(Song(), Does.Contain("explore"));

        static string? Song() => AudioSource.Playing.Find(it => it.Clip!.Path.StartsWith("music/", StringComparison.Ordinal))?.Clip!.Path;
    }

    [Test]
    public void OnlyALastingFightHasMusicAndAShortPauseDoesNotEndIt()
    {
        Play("Catacombs_Detective");
        Zone.StartBattleMusic();
        Seconds(0.5);
        Zone.StopBattleMusic();
        Seconds(3.5);
        Assert.That(SoundManager.Instance!.musicOverrideSource.IsPlaying, Is.False);

        Room.AddEnemy(Rat.Template, Hero.Position + new Vector2(4, 0)).isFrozen = true; // an enemy who does nothing, since a quiet room would end the music
        Zone.StartBattleMusic();
        Seconds(3.5);
        Zone.StopBattleMusic();
        Seconds(0.5);
        Zone.StartBattleMusic();
        Seconds(5);
        Assert.That(SoundManager.Instance.musicOverrideSource.IsPlaying);
    }

    [Test]
    public void MusicIsHeardFromWhereItWasInterrupted()
    {
        int frame = (int)(44_100 * Time.Step) * 2; // samples of both channels in one frame
        short[] Record(AudioClip clip, Action<AudioSource, Action<int>>? meanwhile = null)
        {
            string path = Path.GetTempFileName();
            var music = Place(it => it.Add(new AudioSource { Clip = clip, Loop = true, IsPlaced = false })).Get<AudioSource>()!;
            using (SoundFile heard = new(path))
            {
                void Listen(int frames)
                {
                    for (int i = 0; i < frames; i++)
                    {
                        Steps(1);
                        heard.Update();
                    }
                }

                music.Play();
                Listen(frames: 120);
                meanwhile?.Invoke(music, Listen);
                Listen(frames: 30);
            }
            music.Object.Destroy();
            byte[] file = File.ReadAllBytes(path);
            File.Delete(path);
            File.Delete(path + ".txt");
            // the last 20 frames: the first ones after a pause swell
            return System.Runtime.InteropServices.MemoryMarshal.Cast<byte, short>(file.AsSpan(44))[^(frame * 20)..].ToArray();
        }

        short[] whole = Record(Long);
        short[] interrupted = Record(Long, (music, listen) =>
        {
            music.Pause();
            listen(40);
            music.Play();
        });
        Assert.That(whole.Max(it => Math.Abs((int)it)), Is.GreaterThan(500));
        Assert.That(interrupted[..^frame], Is.EqualTo(whole[frame..]).Within(2)); // the music fades out for one frame before it pauses

        AudioClip all = Music("night_bars_4"), flute = Music("night_bars_5"); // the second one is the same tune with fewer instruments
        short[] passedOn = Record(all, (music, listen) =>
        {
            music.PassTo(flute);
            listen(60);
        });
        Assert.That(passedOn[..^frame], Is.EqualTo(Record(flute, (_, listen) => listen(60))[frame..]).Within(20));
    }

    [Test]
    public void TheMusicOfAFightReplacesThatOfThePlaceAndGivesWayToItAgain()
    {
        Place(SoundManager.Build);
        var sounds = SoundManager.Instance!;
        sounds.StartMusic(Long);
        Seconds(1);
        sounds.OverrideMusic(Short);
        Steps(21); // half of the fade out
        Assert.That(sounds.musicSource.Volume, Is.EqualTo(0.25f).Within(0.02f));
        Assert.That(sounds.musicOverrideSource.IsPlaying, Is.False);

        Steps(42); // the other half, and half of the fade in
        Assert.That(sounds.musicSource.IsPlaying, Is.False);
        Assert.That(sounds.musicOverrideSource.Volume, Is.EqualTo(0.25f).Within(0.02f));

        Steps(40);
        Assert.That(sounds.musicSource.IsPlaying, Is.False);
        Assert.That(sounds.musicOverrideSource.IsPlaying);
        Assert.That(sounds.musicOverrideSource.Volume, Is.EqualTo(0.5f));

        double waiting = sounds.musicSource.Offset;
        Assert.That(waiting, Is.GreaterThan(1), "the place's music waits where it was");

        sounds.OverrideMusicReset();
        sounds.OverrideMusic(Short); // only the last call counts
        sounds.OverrideMusicReset();
        Steps(100);
        Assert.That(sounds.musicSource.IsPlaying);
        Assert.That(sounds.musicOverrideSource.IsPlaying, Is.False);
        Assert.That(sounds.musicSource.Volume, Is.EqualTo(0.5f));
        Assert.That(sounds.musicSource.Offset, Is.InRange(waiting, waiting + 100 * Time.Step));
    }

    [Test]
    public void NoSongComesAgainBeforeAllHaveBeenHeard()
    {
        int[] heard = [.. Enumerable.Range(0, 200).Select(_ => ScheduledMusic.Next(4))];
        Assert.That(heard.Chunk(4), Has.All.Unique);
        Assert.That(heard.Zip(heard.Skip(1)).Where(it => it.First == it.Second), Is.Empty);
    }

    [Test]
    public void NothingInterruptsTheMusicOfTheDeathScreen()
    {
        Play();
        RemoveEnemies();
        Room.CheckComplete();
        Steps(100);
        Hero.HardDie();
        Until(() => SoundManager.Instance!.musicSource.Clip?.Kind.Contains("death") == true, "the music of the death screen begins");
        int plays = SoundManager.Instance!.musicSource.PlayNumber;
        Seconds(20);
        Assert.That(SoundManager.Instance.musicSource.PlayNumber, Is.EqualTo(plays));
    }

    [Test]
    public void EachFightGoesOnWithTheNextSection()
    {
        Place(SoundManager.Build);
        var sounds = SoundManager.Instance!;
        var piece = Music("fight_desert");
        Assert.That(BeginningOfAFight(seconds: 16, quietFrames: 10), Is.EqualTo(0).Within(0.03));
        Assert.That(BeginningOfAFight(seconds: 2), Is.EqualTo(piece.Parts[2]).Within(0.03));
        Assert.That(BeginningOfAFight(seconds: 80), Is.EqualTo(piece.Parts[3]).Within(0.03));
        Assert.That(BeginningOfAFight(seconds: 2), Is.EqualTo(0).Within(0.03));

        double BeginningOfAFight(double seconds, int quietFrames = 60)
        {
            sounds.StartRoutine(sounds.AwaitFight(piece));
            Seconds(1);
            sounds.OverrideMusic(piece);
            double start = sounds.musicOverrideSource.Start;
            Seconds(seconds);
            sounds.OverrideMusicReset();
            Steps(quietFrames);
            return start;
        }
    }

    [Test]
    public void TheMusicOfABossGoesOnWithItsNextPart()
    {
        Place(SoundManager.Build);
        var sounds = SoundManager.Instance!;
        var piece = Music("master_desert_thief");
        sounds.OverrideMusic(piece);
        Seconds(1);
        sounds.EnterMusicPart(2);
        Seconds(1);
        Assert.That(piece.Parts, Has.Length.EqualTo(2));
        Assert.That(sounds.musicOverrideSource.Offset, Is.EqualTo(piece.Parts[1] + 1).Within(0.05));
    }

    [Test]
    public void ANightsMusicGoesOnWithOtherPlayers()
    {
        Place(SoundManager.Build);
        var sounds = SoundManager.Instance!;
        sounds.StartMusic(Music("night_wood_1"));
        Seconds(2);
        sounds.EnterMusicPart(1);
        Seconds(1);
        sounds.EnterMusicPart(1); // this part plays already
        Assert.That(sounds.musicSource.Clip!.Name, Is.EqualTo("night_wood_2"));
        Assert.That(sounds.musicSource.Loop);
        Assert.That(sounds.musicSource.Offset, Is.EqualTo(3).Within(0.05));

        sounds.StartMusic(Music("night_hall_1"));
        Seconds(2);
        sounds.EnterMusicPart(1); // another tempo, so this part has to start at its beginning
        Seconds(1);
        Assert.That(sounds.musicSource.Clip!.Name, Is.EqualTo("night_hall_2"));
        Assert.That(sounds.musicSource.Offset, Is.EqualTo(1).Within(0.05));
    }
}
