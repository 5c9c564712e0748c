using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Scenes of R'lyeh, and its pulse: music, light and rules keep the same beat, and a hero who stands still on it is not seen.</summary>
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
        Pulse.OnBeat += () =>
        {
            double inBar = sounds.heardMusic.Offset % Pulse.Bar;
            if (Math.Min(inBar, Pulse.Bar - inBar) > 0.05) faults.Add($"beat {beats} falls {inBar:0.00} s into a bar");
            if (frame - last < 2 * 60 * Pulse.Bar) faults.Add($"beat {beats} comes {frame - last} frames after the one before");
            if (darkness > 0.6f) faults.Add($"beat {beats} was not seen coming");
            beats++;
            last = frame;
            darkness = 1;
        };
        (int Frames, Action Then)[] evening =
        [
            (1500, () => GamePlayStateManager.Inst!.SetPause(true)), (137, () => GamePlayStateManager.Inst!.SetPause(false)),
            (1100, () => sounds.OverrideMusic(AudioClip.Load(Made("music/fight_rlyeh")))),
            (1243, sounds.OverrideMusicReset), (1001, () => GamePlayStateManager.Inst!.SetPause(true)), (61, () => GamePlayStateManager.Inst!.SetPause(false)), (1500, () => { }),
        ];
        foreach (var (frames, then) in evening)
        {
            for (int i = 0; i < frames; i++, frame++)
            {
                Steps(1);
                darkness = Math.Min(darkness, Lamp.Strength);
            }
            then();
        }
        Assert.That(faults, Is.Empty);
        Assert.That(beats, Is.GreaterThan(14), "It never stops for long");
    }

    [TestCase(0, false, TestName = "who stands still on the beat is not seen")]
    [TestCase(1, true, TestName = "who walks is")]
    [TestCase(2, true, TestName = "who strikes afterwards is seen again")]
    public void AHeroWhoStandsStillOnTheBeatIsNotSeen(int does, bool isSeen)
    {
        Enter("luggage_hold");
        Hero.unhurtBy.Set(this, true);
        var enemy = Room.enemyList[0];
        enemy.alwaysSeePlayer = true;
        int beats = 0;
        Pulse.OnBeat += () => beats++;
        Steps(120);
        for (int i = 0; beats == 0 && i < 900; i++) Steps(1, does == 1 ? Hands.Holding(default, i / 20 % 2 == 0 ? Key.A : Key.D) : default);
        if (does == 2) Steps(30, Hands.Holding(new(400, 130), Key.MouseLeft));
        else Steps(30, does == 1 ? Hands.Holding(default, Key.A) : default);
        Assert.That((beats, enemy.IsPlayerSeen()), Is.EqualTo((1, isSeen)));
    }

    static void Say(IInteractiveItem thing, int answer)
    {
        thing.Use(Hero);
        EventDialogManager.UseAnswer(Array.Find(EventDialogManager.currentDialog!.answers, it => it.answerId == answer)!);
        Steps(240);
        Room.KillAllEnemies();
        Steps(400);
    }

    static string? Testimony => UnlockInfoEvent.currentInfo?.item?.Id;

    /// <summary>A wrong answer costs something, and the question can be answered again.</summary>
    [Test]
    public void TheLecternsAskWhoWroteEachLine()
    {
        Enter("three_lecterns");
        const int his = 17406, hers = 17407;
        QuestCloseObject Lectern(string name) => Room.Object.AllBelow<QuestCloseObject>().Find(it => it.Object.Name == name + "Lectern")!;
        foreach (var (lectern, answer, isOpen) in ((string, int, bool)[])[("Third", his, false), ("Third", hers, true), ("First", hers, false),
            ("First", his, true), ("Second", hers, true)])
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
        const int lionel = 17509, dess = 17510, tapley = 17511, stranger = 17512;
        var chairs = Room.Object.AllBelow<QuestCloseObject>().FindAll(it => it.Object.Name.StartsWith("EmptyChair", StringComparison.Ordinal));
        int diners = Room.Object.AllBelow<EnemyNPC>().Count;
        Say(chairs[3], stranger);
        Assert.That((diners, Room.Object.AllBelow<EnemyNPC>().Count), Is.EqualTo((7, 7)), "Not to know somebody costs nothing");
        Say(chairs[0], tapley);
        Assert.That((Room.Object.AllBelow<EnemyNPC>().Count, DrownedTable.Named), Is.EqualTo((0, 0)));
        foreach (var (chair, name) in ((int, int)[])[(0, lionel), (1, dess), (2, tapley)]) Say(chairs[chair], name);
        Assert.That((DrownedTable.Named, Testimony), Is.EqualTo((3, "Seating Plan of the Drowned")));
    }
}
