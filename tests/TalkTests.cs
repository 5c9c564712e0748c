using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;
using static HudTests;

/// <summary>Dialogs, and lines that are shown over units.</summary>
public sealed class TalkTests : FreshWorld
{
    /// <summary>Notes the answer that it gets.</summary>
    sealed class Asker : IAnswerCallback
    {
        public string heard = "";
        public void Call(string message) => heard += message;
    }

    [Test]
    public void ADialogIsReadAndAnsweredByKeys()
    {
        Play();
        Asker asker = new();
        AnswerItem yes = new() { answerId = Texts.WhoLitTheLamps, callback = "yes" }, no = new() { answerId = Texts.ThankYou, callback = "no" };
        AnswerItem ofTheWitch = new() { answerId = Texts.ThereWasAKeeper, isNotAllHero = true, heroType = HeroType.Witch };
        DialogProperty threePages = new() { labelId = Texts.MrsOddyLostProperty, messageId = Texts.NameNoDearYourOwn, answers = [yes, ofTheWitch, no] };
        EventDialogManager.ShowDialog(threePages, asker);
        Press(Key.E, wait: 30); // too early: the answers have not appeared yet
        Assert.That(Offered(), Is.EqualTo(new[] { "..." }));

        Press(Key.E, wait: 60);
        Press(Key.Enter, wait: 60);
        Assert.That(Offered(), Is.EqualTo(new[] { LocalizationManager.GetText(Texts.WhoLitTheLamps), LocalizationManager.GetText(Texts.ThankYou) }));

        Press(Key.Down);
        Press(Key.E, wait: 40);
        Assert.That(asker.heard, Is.EqualTo("no"));
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.battleScreen));

        static string[] Offered() => [.. Hud<UIDialogWindow>().parentAnswers.AllBelow<UIDialogItem>().Select(it => it.text.Text)];
    }

    /// <summary>After a new start, one press skips all pages that were read before, but no question.</summary>
    [TestCase(false, TestName = "{m}: a letter, which has one answer")]
    [TestCase(true, TestName = "{m}: a question")]
    public void ADialogThatWasReadBeforeIsSkippedByOnePress(bool isQuestion)
    {
        Play();
        Asker asker = new();
        AnswerItem yes = new() { answerId = Texts.WhoLitTheLamps, callback = "yes" }, no = new() { answerId = Texts.ThankYou, callback = "no" };
        DialogProperty letter = new()
        {
            labelId = Texts.MrsOddyLostProperty, messageId = Texts.NameNoDearYourOwn, // three pages
            answers = isQuestion ? [yes, no] : [yes],
        };
        EventDialogManager.ShowDialog(letter, asker);
        Press(Key.Escape, wait: 60);
        Assert.That(IsTalking, "a dialog that is new is not skipped");
        Assert.That(asker.heard, Is.EqualTo(""));

        for (int i = 0; i < 3; i++) Press(Key.E, wait: 60);
        asker.heard = "";
        EventDialogManager.ShowDialog(letter, asker);
        Steps(10);
        Press(Key.Escape, wait: 60);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(isQuestion ? GamePlayUI.dialogWindow : GamePlayUI.battleScreen));
        Assert.That(asker.heard, Is.EqualTo(isQuestion ? "" : "yes"));
        if (isQuestion) Assert.That(Hud<UIDialogWindow>().parentAnswers.AllBelow<UIDialogItem>(), Has.Count.EqualTo(2), "its answers are shown");
    }

    [Test]
    public void AnAnswerShowsItsPriceAndHowMuchOfItTheHeroHas()
    {
        Play();
        Hero.inventory.money = 47;
        Hero.inventory.investigate = 20;
        AnswerItem[] answers = [Tale.Answer(Texts.WhoLitTheLamps).Costs(50), Tale.Answer(Texts.WhoLitTheLamps).Costs(40, 20)];
        EventDialogManager.ShowDialog(new() { labelId = Texts.MrsOddyLostProperty, messageId = Texts.ThankYou, answers = answers }, sender: null);
        Seconds(0.5);
        Assert.That(Hud<UIDialogWindow>().parentAnswers.AllBelow<UIDialogItem>().Single().text.Text, Does.Contain("47/40").And.Contain("20/20"));

        Seconds(1);
        Press(Key.E, wait: 60);
        Assert.That(IsTalking, Is.False);
        Assert.That(Hero.inventory.money, Is.EqualTo(7), "47 less 40");
    }

    [Test]
    public void NoDialogOpensOnTheDeathScreen()
    {
        Play();
        Hero.HardDie();
        for (int i = 0; i < 3; i++)
        {
            Seconds(1.5);
            EventDialogManager.ShowDialog(new() { labelId = Texts.MrsOddyLostProperty, messageId = Texts.ThereWasAKeeper }, sender: null);
        }
        Seconds(1);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.dieScreen));
        Assert.That(Time.Scale, Is.EqualTo(1));
    }

    [Test]
    public void OnATouchScreenArrowsLeadToTheLastAnswer()
    {
        Play();
        Asker asker = new();
        EventDialogManager.ShowDialog(new()
        {
            labelId = Texts.MrsOddyLostProperty, messageId = Texts.ThankYou,
            answers = [new() { answerId = Texts.WhoLitTheLamps, callback = "yes" }, new() { answerId = Texts.ThereWasAKeeper, callback = "no" }]
        }, asker);
        var helper = Hud<UIDialogWindow>().touchHelper;
        Steps(40, default(Hands) with { Touches = [new(0, default)] });
        Assert.That(helper.Object.Active);
        Assert.That(helper.buttonUp.Active, Is.False, "the first answer is chosen");
        Assert.That(helper.buttonDown.Active);

        helper.MoveDown();
        Assert.That(helper.Object.Active);
        Assert.That(helper.buttonUp.Active);
        Assert.That(helper.buttonDown.Active, Is.False, "the last answer is chosen");

        helper.Confim();
        Steps(40);
        Assert.That(asker.heard, Is.EqualTo("no"));
        Assert.That(helper.Object.Active, Is.False);
    }

    [Test]
    public void ADialogWithoutAnswersCanBeClosed()
    {
        Play();
        var sayings = Hud<UIUnitMessageController>().Get<Canvas>()!;
        EventDialogManager.ShowDialog(new() { labelId = Texts.MrsOddyLostProperty, messageId = Texts.ThankYou }, sender: null);
        Steps(40);
        Assert.That(sayings.Enabled, Is.False, "lines over units are hidden while the dialog is open");

        Press(Key.E, wait: 40);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.battleScreen));
        Assert.That(sayings.Enabled);
    }

    /// <summary>Over a screen, lines stand at the bottom, where the play screen shows the boss's name and health.</summary>
    [Test]
    public void AMessageEndsWithItsScreen()
    {
        Play();
        string[] Read() => [.. Scene.All<BubbleScreen>().Where(it => it.Object.Active).Select(it => $"{it.textView.Text} {(it.Area.Min.Y > 700 ? "above" : "below")}")];
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.inventoryWindow);
        Steps(2);
        GameUIMessages.DisplayText("said in the window", Colour.White);
        Steps(2);
        Assert.That(Read(), Is.EqualTo(new[] { "said in the window below" }));

        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.battleScreen);
        GameUIMessages.DisplayText("said in the fight", Colour.White);
        Steps(2);
        Assert.That(Read(), Is.EqualTo(new[] { "said in the fight above" }));
    }

    [Test]
    public void NamesOfItemsThatThePlayerPicksUpDoNotCoverWhatTheHeroSays()
    {
        Play();
        GameUIMessages.DisplayUnitText("Somebody was here before me.", Colour.White, Hero.Object);
        foreach (string found in (string[])["Two dollars", "A Laboratory Coat that was returned", "Two dollars"])
            GameUIMessages.DisplayBubbleText(found, Hero.Position + new Vector2(0, 1.5f));
        var thought = Hud<UIUnitMessage>();
        for (int i = 0; i < 60; i++)
        {
            Steps(1, Hands.Holding(default, Key.W));
            Assert.That(Scene.All<TextBubble>().Exists(it => it.Area.Overlaps(thought.Area)), Is.False, $"frame {i}");
        }
    }

    [Test]
    public void TheNameOfAnItemAtTheUpperEdgeStandsBelowTheMessageThere()
    {
        Play();
        Seconds(1); // until the camera stands
        GameUIMessages.DisplayText("It fills up by itself, once it is empty.", Colour.White);
        Steps(2);
        var line = Scene.All<BubbleScreen>().Find(it => it.Object.Active)!;
        var place = Camera.Main!.ToWorld((line.Area.Min + line.Area.Max) / 2 / Canvas.Screen.Size * Camera.Picture);
        GameUIMessages.DisplayBubbleText("Small Aid Kit: +6 health, cures bleeding.", place);
        for (int i = 0; i < 90; i++)
        {
            Steps(1);
            if (i > 1 && line.Object.Active)
                Assert.That(Scene.All<TextBubble>().Exists(it => it.Object.Active && it.Area.Overlaps(line.Area)), Is.False, $"frame {i}");
        }
    }

    [Test]
    public void LinesDoNotCoverAnEnemy()
    {
        Play();
        var cultist = Room.AddEnemy(NewCultistMelee.Template, Hero.Position + new Vector2(0, 2));
        cultist.SetEffect(new Stun { duration = 5, value = 100 }, default);
        GameUIMessages.DisplayUnitText("Somebody was here before me.", Colour.White, Hero.Object);
        Seconds(0.5);
        var body = cultist.spriteRenderer.Bounds;
        Bounds seen = new(Canvas.FromWorld(body.Min), Canvas.FromWorld(body.Max));
        Assert.That(Scene.All<UIUnitMessage>().FindAll(it => it.Object.Active && it.Area.Overlaps(seen)), Is.Empty);
    }

    [Test]
    public void TheLineOfABossDoesNotCoverTheMarkOfHisStrike()
    {
        Play();
        var speaker = Room.Object.AddChild("Speaker", at: Hero.Position - Room.Position + new Vector2(2, 0));
        var ring = Room.Object.AddChild("Ring", at: speaker.Position - Room.Position).Add(new DangerRing { radius = 2.5f });
        ring.ripeness = 0.5f;
        GameUIMessages.DisplayUnitText("Somebody was here before me.", Colour.White, speaker);
        Seconds(0.5);
        Bounds seen = new(Canvas.FromWorld(ring.Position - new Vector2(2.5f)), Canvas.FromWorld(ring.Position + new Vector2(2.5f)));
        Assert.That(Scene.All<UIUnitMessage>().Find(it => it.IsSaidBy(speaker))!.Area.Overlaps(seen), Is.False);
    }

    [Test]
    public void TheLastWordsOfAnEnemyReplaceHisEarlierLine()
    {
        Play();
        var zombie = Room.AddEnemy(SlowZombie.Template, Hero.Position + new Vector2(0, 2));
        zombie.OnDie += () => GameUIMessages.DisplayUnitText("Paid in full.", Colour.White, zombie.Object);
        string[] Heard() => [.. Scene.All<UIUnitMessage>().Where(it => it.IsSaidBy(zombie.Object)).Select(it => it.textView.Text)];
        GameUIMessages.DisplayUnitText("You never write.", Colour.White, zombie.Object);
        Steps(2);
        Assert.That(Heard(), Is.EqualTo(new[] { "You never write." }));

        zombie.Die();
        Seconds(0.5);
        Assert.That(Heard(), Is.EqualTo(new[] { "Paid in full." }));
    }

    /// <summary>While the hero runs among speakers, no line covers him, the use key or another line, also near the edge of the screen.</summary>
    [Test]
    public void LinesCoverNeitherTheHeroNorTheUseKeyNorEachOther()
    {
        Play();
        Hero.isInvulnerable = true;
        SceneObject[] speakers = [Hero.Object, Room.Object.AddChild("Speaker", at: Hero.Position - Room.Position + new Vector2(1.5f, 0.5f))];
        Key[][] ways = [[Key.D], [Key.W], [Key.A], [Key.S], [Key.A, Key.W], [Key.D, Key.S]];
        List<string> covered = [];
        int unseen = 0;
        for (int i = 0; i < 900; i++)
        {
            if (i % 200 == 0)
                foreach (var it in speakers) GameUIMessages.DisplayUnitText("It all belonged to someone, and he would like it back before the night is over.", Colour.White, it);
            Steps(1, Hands.Holding(default, ways[i / 40 % ways.Length]));
            var spoken = Scene.All<UIUnitMessage>().FindAll(it => it.Object.Active);
            Bounds[] lines = [.. spoken.Where(it => it.Object.Get<Group>()!.Alpha > 0).Select(it => it.Area)];
            unseen += spoken.Count - lines.Length;
            Bounds hero = new(Canvas.FromWorld(Hero.Position + new Vector2(-0.3f, 0.1f)), Canvas.FromWorld(Hero.Position + new Vector2(0.3f, 1.6f)));
            if (lines.Any(it => it.Overlaps(hero))) covered.Add($"{i} hero");
            if (UIUseHint.Inst!.Area is { } key && lines.Any(it => it.Overlaps(key))) covered.Add($"{i} key");
            if (lines is [var one, var other] && one.Overlaps(other)) covered.Add($"{i} each other");
        }
        Assert.That(covered, Is.Empty);
        Assert.That(unseen, Is.LessThan(100), "frames in which a line waits for room, or changes its place");
    }

    /// <summary>The hero's health is shown in a vial, which is larger when its limit is higher.</summary>
    [Test]
    public void LinesDoNotCoverTheVialOfHealth()
    {
        Play();
        var vial = GameplayUIView.Inst!.screen.vitalityFlask;
        vial.ChangeMaxAmount(40);
        Seconds(1); // until the camera stands
        var speaker = Room.AddEnemy(NewCultistMelee.Template, Hero.Position).Object;
        var foot = vial.flask.Area.Min / Canvas.Screen.Size * Camera.Picture;
        speaker.Position = Camera.Main!.ToWorld(foot) - new Vector2(0, 1.5f);
        GameUIMessages.DisplayUnitText("She looked at my cow. On a Sunday.", Colour.White, speaker);
        Steps(2);
        Assert.That(Scene.All<UIUnitMessage>().Find(it => it.IsSaidBy(speaker))!.Area.Overlaps(vial.flask.Area), Is.False);
    }

    /// <param name="x">with y, the part of the screen at which the item was taken: beside a tall vial, or below the edge after the hero has walked away</param>
    [TestCase(0.1f, 0.6f), TestCase(0.1f, -0.1f), TestCase(0.95f, -0.1f), TestCase(0.95f, 0.2f)]
    public void TheNameOfAnItemDoesNotLieUnderVialsBeltOrWeapon(float x, float y)
    {
        Play();
        var hud = GameplayUIView.Inst!.screen;
        hud.healthFlask.ChangeMaxAmount(45);
        Seconds(1); // until the camera stands
        GameUIMessages.DisplayBubbleText("Woolen Ulster: +1 health, 6% less damage from blows and shots.", Camera.Main!.ToWorld(new Vector2(x, y) * Camera.Picture));
        List<Bounds> taken = [];
        hud.AddTaken(taken);
        for (int frame = 0; frame < 60; frame++)
        {
            Steps(1);
            var words = Hud<TextBubble>().Area;
            Assert.That(taken.FindAll(it => it.Overlaps(words)), Is.Empty, $"frame {frame}");
        }
    }

    /// <summary>On touch screens, the weapon is at the top too, beside the signs of effects.</summary>
    [Test]
    public void ALongNameFitsBetweenTheEffectsAndTheWeaponOnTouchScreens()
    {
        Play();
        Seconds(1, default(Hands) with { Touches = [new(0, default)] });
        foreach (var name in (GlobalEffectName[])[GlobalEffectName.BrokenLeg, GlobalEffectName.BrokenArm, GlobalEffectName.InnerBleeding])
            GameplayUIView.Inst!.screen.effectsPanel.EffectAdd(new GlobalEffectsContainer { name = name });
        GameUIMessages.DisplayBubbleText("Second Author's Rifle: whoever reads its barrel shoots himself, or somebody who looks like him.",
            Camera.Main!.ToWorld(new Vector2(0.5f, 0.9f) * Camera.Picture));
        Steps(1);
        List<Bounds> taken = [];
        GameplayUIView.Inst!.screen.AddTaken(taken);
        var words = Hud<TextBubble>().Area;
        Assert.That(taken.FindAll(it => it.Overlaps(words)), Is.Empty);
    }

    [Test]
    public void NamesOfManyItemsFromOneChestLieAboveEachOther()
    {
        Play();
        Seconds(1); // until the camera stands
        for (int i = 0; i < 12; i++)
        {
            GameUIMessages.DisplayBubbleText($"Thing {i}", Hero.Position);
            for (int frame = 0; frame < 8; frame++)
            {
                Steps(1);
                Bounds[] read = [.. Scene.All<TextBubble>().Where(it => it.Object.Active).Select(it => it.Area).OrderBy(it => it.Min.Y)];
                for (int line = 1; line < read.Length; line++)
                    Assert.That(read[line].Min.Y, Is.GreaterThanOrEqualTo(read[line - 1].Max.Y - Canvas.Pixel * 2), $"thing {i}, line {line}");
                Assert.That(read[^1].Max.Y, Is.LessThanOrEqualTo(Canvas.Screen.Max.Y + Canvas.Pixel), $"thing {i} is read");
            }
        }
    }

    [Test]
    public void NamesOfItemsDoNotMeetAtTheEdgeOfTheScreenWhenTheHeroWalksAway()
    {
        Play();
        Hero.Position += new Vector2(0, 3.5f);
        Seconds(1);
        for (int i = 0; i < 3; i++) GameUIMessages.DisplayBubbleText($"Thing {i}", Hero.Position);
        for (int frame = 0; frame < 40; frame++)
        {
            Hero.Position -= new Vector2(0, 0.15f);
            Steps(1);
            float[] lines = [.. Scene.All<TextBubble>().Where(it => it.Object.Active).Select(it => it.Area.Min.Y).Order()];
            Assert.That(lines, Has.Length.EqualTo(3));
            for (int line = 1; line < lines.Length; line++) Assert.That(lines[line] - lines[line - 1], Is.GreaterThan(Font.Text.LineHeight / 2), $"frame {frame}");
        }
    }

    /// <param name="pause">frames between the two items; after the longer one the next name would begin at the hero's head again</param>
    [TestCase(10), TestCase(100)]
    public void TheNameOfAnItemDoesNotCoverThatOfTheOneBefore(int pause)
    {
        Play();
        Seconds(1);
        GameUIMessages.DisplayBubbleText("Woolen Ulster: +1 health, 6% less damage from blows and shots.", Camera.Main!.ToWorld(new Vector2(0.75f, 0.7f) * Camera.Picture));
        Steps(pause);
        GameUIMessages.DisplayBubbleText("Family Aid Kit: +12 health, cures bleeding.", Camera.Main!.ToWorld(new Vector2(0.5f, 0.7f) * Camera.Picture));
        for (int frame = 0; frame < 60; frame++)
        {
            Steps(1);
            var read = Scene.All<TextBubble>().FindAll(it => it.Object.Active);
            Assert.That(read[0].Area.Overlaps(read[1].Area), Is.False, $"frame {frame}");
        }
    }

    [Test]
    public void WhatTheHeroSaysOfARoomIsNotReadInTheNextOne()
    {
        Play("Catacombs_Detective");
        Seconds(1);
        int[] said = [Texts.UpDownAnd, Texts.BallIsWet];
        string[] Read() => [.. Scene.All<UIUnitMessage>().Where(it => it.Object.Active).Select(it => it.textView.Text).Intersect(said.Select(LocalizationManager.GetText))];
        Tale.Line(said[0]).Run();
        Tale.Line(said[1]).Run(); // waits for the first
        Tale.Later(1.5f, Tale.Line(said[1])).Run();
        Assert.That(Read(), Has.Length.EqualTo(1));

        var first = Room;
        Zone.JumpToRoom(Zone.roomCatalog.Find(it => it != first)!);
        Until(() => Room != first, "he is in another room");
        for (int i = 0; i < 90; i++)
        {
            Steps(1);
            Assert.That(Read(), Is.Empty, $"frame {i}");
        }
    }

    [Test]
    public void SeveralUnitsCanSpeakAtOnce()
    {
        Play();
        for (int i = 0; i < 5; i++)
        {
            var someone = Room.Object.AddChild("Someone", at: new(i + 2, 3));
            GameUIMessages.DisplayUnitText($"I am number {i}.", Colour.White, someone);
            GameUIMessages.DisplayVFXText("Bleeding", Colour.White, someone.Position);
        }
        Steps(2);
        Assert.That(Scene.All<TextBubble>().Count(it => it.textView.Text == "Bleeding"), Is.EqualTo(5));
        Assert.That(Scene.All<UIUnitMessage>().Count(it => it.textView.Text.StartsWith("I am number", StringComparison.Ordinal)), Is.EqualTo(5));
    }

    [Test]
    public void TheHeroSaysOneThingAfterTheOther()
    {
        Play();
        string[] lines = ["A bear.", "A bed.", "A horse, without the rest of it."];
        foreach (string line in lines) GameUIMessages.DisplayUnitText(line, Colour.White, Hero.Object);
        List<string> heard = [];
        for (int i = 0; i < 700; i++)
        {
            Steps(1);
            var now = Scene.All<UIUnitMessage>().FindAll(it => lines.Contains(it.textView.Text));
            Assert.That(now, Has.Count.LessThanOrEqualTo(1));
            if (now.Count == 1 && heard.LastOrDefault() != now[0].textView.Text) heard.Add(now[0].textView.Text);
        }
        Assert.That(heard, Is.EqualTo(lines));
    }

    /// <summary>The trigger was pulled just before the dialog opened.</summary>
    [Test]
    public void ATriggerPulledBeforeATalkDoesNotShootAfterIt()
    {
        PlayAlone();
        Steps(12, Hands.Holding(Camera.Picture, Key.Space));
        Steps(2, Hands.Holding(Camera.Picture, Key.MouseLeft)); // pulled during a roll, so the shot waits for its end
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.dialogWindow);
        Seconds(1, Hands.Holding(Camera.Picture));
        GameplayUIManager.Inst.ShowUIElement(GamePlayUI.battleScreen);
        Seconds(1, Hands.Holding(Camera.Picture));
        Assert.That(Hero.rangedWeapon!.parameters.currentAmmoCount, Is.EqualTo(Hero.rangedWeapon.parameters.magazineSize));
    }
}
