using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Small stories are dialogs with things or persons in any room. The hero must be able to walk on after any answer.</summary>
public sealed class SmallStoryTests : FreshWorld
{
    static IEnumerable<string> Stories()
    {
        Assets.Register(typeof(Scenes).Assembly);
        return Assets.LoadAll<Template>("SmallStories").Where(it => it != SmallStory.Template).Select(it => it.Name);
    }

    [TestCaseSource(nameof(Stories))]
    public void EveryAnswerLetsTheHeroGoOn(string story)
    {
        Queue<int[]> paths = new([[]]); // which answer is chosen on each page
        int tried = 0;
        for (; paths.TryDequeue(out int[]? path); tried++)
        {
            StartAgain();
            Play();
            RemoveEnemies();
            UnitPlayer.debugInvulnerability = true;
            Give("Toe Tag");
            var thing = Tell(story);
            int answers = Answer(thing, path);
            if (path.Length < 4)
                for (int i = 0; i < answers; i++) paths.Enqueue([.. path, i]);
            if (answers > 0) continue; // the talk goes on
            RunOn();
            string after = $"after the answers {string.Join(", ", path)}";
            Assert.That(CanAct, after);
            Assert.That(Time.Scale, Is.EqualTo(1), after);
            Assert.That(Room.isLiveMonsters, Is.False, after);
            Assert.That(Room.isBlockedDoorInRoom && thing.isActivate, Is.False, "the story is over, and the doors are still shut");
        }
        Assert.That(tried, Is.GreaterThan(0));
    }

    [Test]
    public void AHeroWhoAnswersAtOnceCanWalkOn()
    {
        Play();
        foreach (var story in Assets.LoadAll<Template>("SmallStories").Where(it => it != SmallStory.Template).ToArray())
        {
            var thing = Tell(story.Name, frames: 2);
            Answer(thing, [0, 0, 0, 0]);
            RunOn();
            Assert.That(thing.isActivate && Room.isBlockedDoorInRoom, Is.False, story.Name);
            thing.Object.Destroy();
        }
    }

    /// <summary>The area in which a story notices the hero must not stop his shots.</summary>
    [Test]
    public void SmallStoriesDoNotStopShots()
    {
        Play();
        foreach (var story in Assets.LoadAll<Template>("SmallStories"))
        {
            var thing = story.Instantiate(Room.center);
            var beside = Room.center + new Vector2(0, -1);
            Assert.That(Physics.RayCast(beside + new Vector2(-3, 0), new(1, 0), 6, Layers.Item, new RayHit[8]), Is.Zero, story.Name);
            thing.Destroy();
        }
    }

    /// <summary>A man steps out of a photograph at which the hero looks for long.</summary>
    [Test]
    public void OnlyOneManComesOutOfThePhotograph()
    {
        Play();
        RemoveEnemies();
        UnitPlayer.debugInvulnerability = true;
        var photograph = Tell("Photograph");
        for (int i = 0; i < 40; i++)
        {
            if (!photograph.isActivate) photograph.Use(Hero);
            Steps(6);
        }
        Assert.That(Room.enemyList, Has.Count.EqualTo(1));
    }

    /// <summary>Each run tells the next part, and after the last one always that.</summary>
    [TestCase("GameOfChess", 5)]
    [TestCase("PartyLine", 4)]
    public void SomeStoriesGoOnFromRunToRun(string story, int parts)
    {
        Play();
        UnitPlayer.debugInvulnerability = true;
        List<int> told = [];
        for (int run = 0; run <= parts + 1; run++)
        {
            EventDialogManager.currentDialog = null;
            Answer(Tell(story), [0]);
            told.Add(EventDialogManager.currentDialog?.messageId ?? 0);
        }
        Assert.That(told.Distinct().Count(), Is.EqualTo(parts + 1));
        Assert.That(told[^1], Is.EqualTo(told[^2]));
    }

    /// <summary>Builds a story in the middle of the room, and puts the hero before it.</summary>
    static QuestCloseObject Tell(string story, int frames = 120)
    {
        var told = Assets.Load<Template>("SmallStories/" + story)!.Instantiate(Room.center, parent: Room.roomPropsContainer);
        Hero.Position = Room.center + new Vector2(0, -1.2f);
        Steps(frames);
        return told.GetBelow<QuestCloseObject>()!;
    }

    /// <summary>Uses the thing and gives these answers. Returns how many answers are offered after that; 0 ends the dialog.</summary>
    static int Answer(QuestCloseObject thing, int[] choices)
    {
        for (int use = 0; use < 3 && !thing.isActivate && !IsTalking; use++) thing.Use(Hero);
        foreach (int choice in choices.Where(_ => IsTalking)) EventDialogManager.UseAnswer(Offered()[choice]);
        return IsTalking ? Offered().Length : 0;
    }

    static AnswerItem[] Offered() => [.. EventDialogManager.currentDialog!.answers.Where(it => it.IsOffered(Hero.heroType, Hero.inventory))];

    /// <summary>Plays on for 15 seconds, and wins all fights.</summary>
    static void RunOn()
    {
        for (int second = 0; second < 15; second++)
        {
            Seconds(1);
            KillEnemies();
        }
    }
}
