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
        int beats = 0, frame = 0, last = -1000;
        float darkness = 1;
        Pulse.OnBreath += () =>
        {
            double inBar = sounds.heardMusic.Offset % Pulse.Bar;
            if (Math.Min(inBar, Pulse.Bar - inBar) > 0.05) faults.Add($"beat {beats} falls {inBar:0.00} s into a bar");
            if (frame - last < 2 * 60 * Pulse.Bar) faults.Add($"beat {beats} comes {frame - last} frames after the one before");
            if (darkness > 0.6f) faults.Add($"beat {beats} was not seen coming");
            beats++;
            last = frame;
            darkness = 1;
        };
        (int Frames, Action Then)[] interruptions =
        [
            (1500, () => GamePlayStateManager.Inst!.SetPause(isActive: true)), (137, () => GamePlayStateManager.Inst!.SetPause(isActive: false)),
            (1100, () => sounds.OverrideMusic(AudioClip.Load(Made("music/fight_rlyeh")))),
            (1243, sounds.OverrideMusicReset), (1001, () => GamePlayStateManager.Inst!.SetPause(true)), (61, () => GamePlayStateManager.Inst!.SetPause(false)), (1500, () => { }),
        ];
        foreach (var (frames, then) in interruptions)
        {
            for (int i = 0; i < frames; i++, frame++)
            {
                Steps(1);
                darkness = Math.Min(darkness, Lamp.Strength);
            }
            then();
        }
        Assert.That(faults, Is.Empty);
        Assert.That(beats, Is.GreaterThan(14), "the pulse never stops for long");
    }

    [TestCase("stands", false)]
    [TestCase("walks", true)]
    [TestCase("stands, and then shoots", true)]
    public void AHeroWhoStandsStillOnTheBeatIsNotSeen(string does, bool isSeen)
    {
        Enter("luggage_hold");
        Hero.unhurtBy.Set(this, isHeld: true);
        var enemy = Room.enemyList[0];
        enemy.alwaysSeePlayer = true;
        int beats = 0;
        Pulse.OnBreath += () => beats++;
        Seconds(2);
        bool walks = does == "walks";
        for (int i = 0; beats == 0 && i < 900; i++) Steps(1, walks ? Hands.Holding(default, i / 20 % 2 == 0 ? Key.A : Key.D) : default);
        if (does.EndsWith("shoots", StringComparison.Ordinal)) Seconds(0.5, Hands.Holding(new(400, 130), Key.MouseLeft));
        else Seconds(0.5, walks ? Hands.Holding(default, Key.A) : default);
        Assert.That(beats, Is.EqualTo(1));
        Assert.That(enemy.IsPlayerSeen(), Is.EqualTo(isSeen));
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
        QuestCloseObject Lectern(string name) => Find<QuestCloseObject>(name + "Lectern");
        foreach (var (lectern, answer, isOpen) in ((string, int, bool)[])[("Third", Texts.IDid, false), ("Third", Texts.SheDid, true), ("First", Texts.SheDid, false),
            ("First", Texts.IDid, true), ("Second", Texts.SheDid, true)])
        {
            Assert.That(Testimony, Is.Null);
            Say(Lectern(lectern), answer);
            Assert.That(Lectern(lectern).isOpen, Is.EqualTo(isOpen), lectern);
        }
        Assert.That(Testimony, Is.EqualTo("Galley Proof, Corrected"));
    }

    /// <summary>Three of the five have names. After a wrong name all seven fight, and the chairs can still be asked afterwards.</summary>
    [Test]
    public void TheDrownedGuestsAskForTheirNames()
    {
        Enter("drowned_table");
        var chairs = Room.Object.AllBelow<QuestCloseObject>().FindAll(it => it.Object.Name.StartsWith("EmptyChair", StringComparison.Ordinal));
        int diners = Room.Object.AllBelow<EnemyNPC>().Count;
        Say(chairs[3], Texts.PardonUs);
        Assert.That(diners, Is.EqualTo(7));
        Assert.That(Room.Object.AllBelow<EnemyNPC>(), Has.Count.EqualTo(7), "not to know a guest costs nothing");

        Say(chairs[0], Texts.MrTapley);
        Assert.That(Room.Object.AllBelow<EnemyNPC>(), Is.Empty);
        Assert.That(DrownedTable.Named, Is.Zero);

        foreach (var (chair, name) in ((int, int)[])[(0, Texts.Lionel), (1, Texts.AuntDess), (2, Texts.MrTapley)]) Say(chairs[chair], name);
        Assert.That(DrownedTable.Named, Is.EqualTo(3));
        Assert.That(Testimony, Is.EqualTo("Seating Plan of the Drowned"));
    }
}
