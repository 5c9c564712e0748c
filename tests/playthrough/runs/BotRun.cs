using Engine.Desktop;
using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>One run of the bot, from the title screen on. It may leave the game and continue.</summary>
sealed class BotRun
{
    const int LongestReturn = 7200; // frames until the hero must be in a room again
    const float MindLostMeanwhile = 3; // at most; the mind falls all the time

    readonly Options options;
    readonly string folder; // of the saves
    readonly MainWindow? window;
    readonly SoundFile? sound;
    readonly Random dice;
    readonly Bot bot;
    readonly Journal journal;
    readonly StoryReport storyReport;
    readonly FeedbackCheck feedback;

    public BotRun(Options options, string folder, MainWindow? window, SoundFile? sound)
    {
        this.options = options;
        this.folder = folder;
        this.window = window;
        this.sound = sound;
        dice = new(options.Seed);
        journal = new(options, window);
        bot = new(options, journal);
        storyReport = new(options);
        feedback = new(journal);
    }

    static bool IsInZone => GamePlayStateManager.Inst is { isInitialize: true };

    /// <summary>Whether the hero can be chosen in the menu.</summary>
    bool IsHeroFree => UserProfileController.profile?.globalHeroProgress?.IsUnlocked(options.Hero) == true;

    bool IsOver => journal.Frame >= options.Minutes * 3600 || journal.ZonesFinished >= options.Zones || journal.IsStuck || bot.IsAtTheEnd;

    /// <summary>Plays the run, and returns false if there was an error.</summary>
    public bool Run()
    {
        using FrameTimes times = new(options.IsDrawn ? window : null, options.DrawnEvery);
        StartProgram();
        if (!options.IsEverybody && (options.Chapter >= 0 || !IsHeroFree)) UnlockAll();
        if (!IsHeroFree) journal.Error($"nobody has found the {options.Hero}");
        while (IsHeroFree && !IsOver) PlayFrame(times);

        if (options.IsStory && !bot.IsAtTheEnd) journal.Error("the story was not told to its end");
        if (!options.IsStory && bot.IsAtTheEnd && journal.ZonesFinished == 0) journal.Error("the story was over before it began, so this run tells nothing");
        journal.Sum(times);
        if (options.IsStory) storyReport.Sum(journal.Frame);
        Files.Finish();
        return journal.IsFine;
    }

    /// <summary>Resets the game to the state in which the program starts, and opens the title screen.</summary>
    void StartProgram()
    {
        Files.Finish();
        Setup.Reset(options.Seed, options.Width);
        Files.Folder = folder;
        Files.IsSavingInBackground = options.IsDrawn || options.Saves != null;
        journal.Listen();
        foreach (var zone in Assets.LoadAll<ZoneConfig>("Zones"))
            if (Array.Find(zone.zonePossibleMonsters, it => it.name == options.Monsters) is { } only) zone.zonePossibleMonsters = [only];
        if (options.FirstZone is { } first) // shown in the menu as Pellam House, whatever it is
            Assets.Load<ZonesDatabase>($"ZonesDatabase/{options.Hero}")!.prologResources = new(first, Texts.PellamHouse, Texts.TheyGaveADinnerHereIn1915);
        Scene.Load("MainMenu");
        Scene.Step(default);
        Setup.SetLanguage(options.Language);
    }

    /// <summary>Unlocks all heroes and chapters, which a player has to earn.</summary>
    static void UnlockAll()
    {
        GameAchievemntsController.LoadData();
        Console.WriteLine(Quoxle.Eval("unlock_all_hero") + ", " + Quoxle.Eval("unlock_all_zone"));
        GameAchievemntsController.SaveData();
        Game.SaveGame();
    }

    void PlayFrame(FrameTimes times)
    {
        bool wasInZone = IsInZone;
        times.Step(bot.Act(), isCounted: wasInZone && GamePlayStateManager.IsHeroFree);
        journal.Watch();
        storyReport.Watch();
        feedback.Watch();
        sound?.Update();
        if (bot.WantsToResume) Resume();
        if (wasInZone && options.SecondsUntilLeave > 0 && dice.Next(60 * options.SecondsUntilLeave) == 0 && SceneCache.Find<SleepersNight>() == null) Leave();
        if (bot.WalksOutOfTheNight)
        {
            journal.Write("leaves in the middle of the night, and comes back");
            StartProgram();
            bot.Continue();
        }
        if (!Scene.IsQuitAsked) return;
        journal.Write("ends the program, and starts it again");
        StartProgram();
    }

    /// <summary>Saves the game in a quiet room, leaves it, continues, and checks that all is as before.</summary>
    void Resume()
    {
        Quoxle.Eval("save_zone_progress");
        float mind = Snapshot.Mind;
        ComeBack(Snapshot.Take);
        if (Math.Abs(Snapshot.Mind - mind) > MindLostMeanwhile) journal.Error($"the mind was {mind} and is {Snapshot.Mind} after resuming");
    }

    /// <summary>Leaves the game at any moment. Unless it is saved first, as by a Keeper's Match, all since the last save may be lost.</summary>
    void Leave()
    {
        bool isSaved = bot.IsInPlay && !PlayerManager.instancePlayer!.isDead && dice.Next(2) == 0;
        journal.Write($"leaves in {ZoneManager.instance!.actualRoom!.roomName}, {(isSaved ? "saved" : "not saved")}");
        if (isSaved) Quoxle.Eval("save_zone_progress");
        ComeBack(isSaved ? Snapshot.Belongings : () => []);
    }

    /// <summary>Starts the program anew, continues the story, and reports what has changed.</summary>
    /// <param name="describe">lists what must be the same afterwards</param>
    void ComeBack(Func<string[]> describe)
    {
        string[] before = describe();
        StartProgram();
        bot.Continue();
        for (int i = 0; i < LongestReturn && !IsInZone; i++) // not until the hero can act, since the keys that end a scene would also open a door beside him
        {
            Scene.Step(bot.Act());
            journal.Watch();
        }
        journal.Resumed++;
        string[] after = IsInZone ? describe() : ["the story did not go on"];
        foreach (string line in before.Except(after)) journal.Error("lost by resuming: " + line);
        foreach (string line in after.Except(before)) journal.Error("new by resuming: " + line);
        journal.Write("continued");
    }
}
