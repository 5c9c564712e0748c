using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;

/// <summary>Scenes of R'lyeh, and its pulse: all lights go down in time with the music, and a hero who stands still at that moment is not seen.</summary>
public sealed class RlyehTests() : LandTests("rlyeh")
{
    static Pulse Pulse => Room.Object.Get<Pulse>()!;

    [Test]
    public void ThePulseKeepsTheMusicsBars()
    {
        Enter("bandstand");
        var sounds = SoundManager.Instance!;
        sounds.ChangeMusic(AudioClip.Load(Made("music/explore_rlyeh_1")), loop: true);
        List<string> faults = [];
        int beats = 0, frame = 0, last = -1000; // the frame of the last beat
        float darkness = 1; // the weakest light since then
        Pulse.OnBreath += () =>
        {
            double sinceBar = sounds.heardMusic.Offset % Pulse.Bar;
            double fromNearestBar = Math.Min(sinceBar, Pulse.Bar - sinceBar);
            if (fromNearestBar > 0.05) faults.Add($"beat {beats} falls {sinceBar:0.00} s into a bar");
            if (frame - last < 2 * 60 * Pulse.Bar) faults.Add($"beat {beats} comes {frame - last} frames after the one before");
            if (darkness > 0.6f) faults.Add($"beat {beats} was not seen coming");
            beats++;
            last = frame;
            darkness = 1;
        };
        Listen(frames: 1500);
        GamePlayStateManager.Inst!.SetPause(isActive: true);
        Listen(frames: 137);
        GamePlayStateManager.Inst.SetPause(isActive: false);
        Listen(frames: 1100);
        sounds.OverrideMusic(AudioClip.Load(Made("music/fight_rlyeh")));
        Listen(frames: 1243);
        sounds.OverrideMusicReset();
        Listen(frames: 1001);
        GamePlayStateManager.Inst.SetPause(isActive: true);
        Listen(frames: 61);
        GamePlayStateManager.Inst.SetPause(isActive: false);
        Listen(frames: 1500);
        Assert.That(faults, Is.Empty);
        Assert.That(beats, Is.GreaterThan(14), "the pulse never stops for long");

        void Listen(int frames)
        {
            for (int i = 0; i < frames; i++, frame++)
            {
                Steps(1);
                darkness = Math.Min(darkness, Lamp.Strength);
            }
        }
    }

    [Test]
    public void AHeroWhoStandsStillOnTheBeatIsNotSeen() =>
        Assert.That(IsSeenOnTheBeat(before: _ => default, after: default), Is.False);

    [Test]
    public void AHeroWhoWalksOnTheBeatIsSeen() =>
        Assert.That(IsSeenOnTheBeat(before: frame => Hands.Holding(default, frame / 20 % 2 == 0 ? Key.A : Key.D), after: Hands.Holding(default, Key.A)));

    [Test]
    public void AHeroWhoShootsAfterTheBeatIsSeen() =>
        Assert.That(IsSeenOnTheBeat(before: _ => default, after: Hands.Holding(new(400, 130), Key.MouseLeft)));

    /// <summary>Tells whether an enemy sees the hero half a second after the first beat.</summary>
    /// <param name="before">what the player's hands do in each frame until the beat</param>
    /// <param name="after">what they do from then on</param>
    bool IsSeenOnTheBeat(Func<int, Hands> before, Hands after)
    {
        Enter("luggage_hold");
        Hero.unhurtBy.Set(this, isHeld: true);
        var enemy = Room.enemyList[0];
        enemy.alwaysSeePlayer = true;
        int beats = 0;
        Pulse.OnBreath += () => beats++;
        Seconds(2);
        for (int i = 0; beats == 0 && i < 900; i++) Steps(1, before(i));
        Seconds(0.5, after);
        Assert.That(beats, Is.EqualTo(1));
        return enemy.IsPlayerSeen();
    }

    /// <summary>Uses a thing, gives an answer there, and wins the fight that may follow.</summary>
    static void Say(IInteractiveItem thing, int answer)
    {
        thing.Use(Hero);
        EventDialogManager.UseAnswer(Array.Find(EventDialogManager.currentDialog!.answers, it => it.answerId == answer)!);
        Seconds(4);
        Room.KillAllEnemies();
        Steps(400);
    }

    /// <summary>The writing that was found last.</summary>
    static string? Testimony => UnlockInfoEvent.currentInfo?.item?.Id;

    /// <summary>A wrong answer costs something, and the question can be answered again.</summary>
    [Test]
    public void TheLecternsAskWhoWroteEachLine()
    {
        Enter("three_lecterns");
        Assert.That(IsRight("ThirdLectern", Texts.IDid), Is.False);
        Assert.That(IsRight("ThirdLectern", Texts.SheDid));
        Assert.That(IsRight("FirstLectern", Texts.SheDid), Is.False);
        Assert.That(IsRight("FirstLectern", Texts.IDid));
        Assert.That(IsRight("SecondLectern", Texts.SheDid));
        Assert.That(Testimony, Is.EqualTo("Galley Proof, Corrected"));

        static bool IsRight(string name, int answer)
        {
            Assert.That(Testimony, Is.Null, "it is found after the last right answer");

            var lectern = Find<QuestCloseObject>(name);
            Say(lectern, answer);
            return lectern.isOpen;
        }
    }

    /// <summary>Three of the five have names. After a wrong name all seven fight, and the chairs can still be asked afterwards.</summary>
    [Test]
    public void TheDrownedGuestsAskForTheirNames()
    {
        Enter("drowned_table");
        var chairs = Room.Object.AllBelow<QuestCloseObject>().FindAll(it => it.Object.Name.StartsWith("EmptyChair", StringComparison.Ordinal));
        Assert.That(Room.Object.AllBelow<EnemyNPC>(), Has.Count.EqualTo(7));

        Say(chairs[3], Texts.PardonUs);
        Assert.That(Room.Object.AllBelow<EnemyNPC>(), Has.Count.EqualTo(7), "not to know a guest costs nothing");

        Say(chairs[0], Texts.MrTapley);
        Assert.That(Room.Object.AllBelow<EnemyNPC>(), Is.Empty, "after a wrong name they all fight");
        Assert.That(DrownedTable.Named, Is.Zero);

        Say(chairs[0], Texts.Lionel);
        Say(chairs[1], Texts.AuntDess);
        Say(chairs[2], Texts.MrTapley);
        Assert.That(DrownedTable.Named, Is.EqualTo(3));
        Assert.That(Testimony, Is.EqualTo("Seating Plan of the Drowned"));
    }
}
