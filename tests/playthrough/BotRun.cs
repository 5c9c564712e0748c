using Engine.Desktop;
using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>One run of the bot, from the title screen on. It may leave the game and continue.</summary>
sealed class BotRun
{
    readonly Plan plan;
    readonly string folder;
    readonly SoundFile? sound;
    readonly Journal journal;
    readonly Chronicle chronicle;
    readonly Mirror mirror;
    readonly Player player;
    readonly MainWindow? window;
    readonly Random dice;

    public BotRun(Plan plan, string folder, MainWindow? window, SoundFile? sound)
    {
        this.plan = plan;
        this.folder = folder;
        this.window = window;
        this.sound = sound;
        journal = new(plan, window);
        chronicle = new(plan);
        player = new(plan, journal);
        mirror = new(journal);
        dice = new(plan.Seed);
    }

    /// <summary>Whether the hero can be chosen in the menu.</summary>
    bool IsFree => UserProfileController.profile?.globalHeroProgress?.IsUnlocked(plan.Hero) == true;

    /// <summary>Plays the run, and returns false if there was an error.</summary>
    public bool Run()
    {
        using Pace pace = new(plan.IsDrawn ? window : null, plan.DrawnFrames);
        Start();
        if (!plan.IsEverybody && (plan.Chapter >= 0 || !IsFree)) // unlocks the hero and his chapter, which a player has to earn
        {
            GameAchievemntsController.LoadData();
            Console.WriteLine(Quoxle.Eval("unlock_all_hero") + ", " + Quoxle.Eval("unlock_all_zone"));
            GameAchievemntsController.SaveData();
            Game.SaveGame();
        }
        if (!IsFree) journal.Error($"nobody has found the {plan.Hero}");
        while (journal.Frame < plan.Minutes * 3600 && journal.ZonesFinished < plan.Zones && journal is { IsStuck: false } && IsFree && !player.IsAtTheEnd)
        {
            bool isPlay = GamePlayStateManager.Inst is { isInitialize: true };
            pace.Step(player.Act(), isPlay && GamePlayStateManager.IsHeroFree);
            journal.Watch();
            chronicle.Watch();
            mirror.Watch();
            sound?.Update();
            if (player.WantsToResume) Resume();
            if (isPlay && plan.Leave > 0 && dice.Next(60 * plan.Leave) == 0 && Sight.Find<SleepersNight>() == null) Leave();
            if (player.WalksOut)
            {
                journal.Write("leaves in the middle of the night, and comes back");
                Start();
                player.Continue();
            }
            if (!Scene.IsQuitAsked) continue;
            journal.Write("ends the program, and starts it again");
            Start();
        }
        if (!plan.IsStory && player.IsAtTheEnd && journal.ZonesFinished == 0) journal.Error("the story was over before it began, so this run tells nothing");
        if (plan.IsStory && !player.IsAtTheEnd) journal.Error("the story was not told to its end");
        journal.Sum(pace);
        if (plan.IsStory) chronicle.Sum(journal.Frame);
        Files.Finish();
        return journal.IsFine;
    }

    /// <summary>Starts the game as if the program had been started.</summary>
    void Start()
    {
        Files.Finish();
        Statics.Reset(typeof(Scenes).Assembly);
        if (plan.Width is { } width) MainWindow.SetOffscreenWidth(width);
        Assets.Register(typeof(Scenes).Assembly);
        Files.Folder = folder;
        Files.IsSavingInBackground = plan.IsDrawn || plan.Saves != null;
        Rng.Seed(plan.Seed);
        journal.Listen();
        foreach (var zone in Assets.LoadAll<ZoneConfig>("Zones"))
            if (Array.Find(zone.zonePossibleMonsters, it => it.name == plan.Monsters) is { } only) zone.zonePossibleMonsters = [only];
        if (plan.Beginning is { } first) Assets.Load<ZonesDatabase>($"ZonesDatabase/{plan.Hero}")!.prologResources = new(first, 2000, 2001);
        Scene.Load("MainMenu");
        Scene.Step(default);
        Stage.Speak(plan.Language);
    }

    /// <summary>Saves the game in a quiet room, leaves it, continues, and checks that all is as before.</summary>
    void Resume()
    {
        Quoxle.Eval("save_zone_progress");
        float mind = Snapshot.Mind;
        ComeBack(Snapshot.Take);
        if (Math.Abs(Snapshot.Mind - mind) > 3) journal.Error($"the mind was {mind} and is {Snapshot.Mind} after resuming");
    }

    /// <summary>Leaves the game at any moment. Unless a Keeper's Match saves it first, all since the last save may be lost.</summary>
    void Leave()
    {
        bool isSaved = player.IsInPlay && !PlayerManager.instancePlayer!.isDead && dice.Next(2) == 0;
        journal.Write($"leaves in {ZoneManager.instance!.actualRoom!.roomName}, {(isSaved ? "saved" : "not saved")}");
        if (isSaved) Quoxle.Eval("save_zone_progress");
        ComeBack(isSaved ? Snapshot.Belongings : () => []);
    }

    /// <param name="look">what must be the same afterwards</param>
    void ComeBack(Func<string[]> look)
    {
        string[] before = look();
        Start();
        player.Continue();
        for (int i = 0; i < 7200 && !IsThere(); i++) // not until the hero can act, since the keys that end a scene would also open a door beside him
        {
            Scene.Step(player.Act());
            journal.Watch();
        }
        journal.Resumed++;
        string[] after = IsThere() ? look() : ["the story did not go on"];
        foreach (string line in before.Except(after)) journal.Error("lost by resuming: " + line);
        foreach (string line in after.Except(before)) journal.Error("new by resuming: " + line);
        journal.Write("continued");

        static bool IsThere() => GamePlayStateManager.Inst is { isInitialize: true };
    }
}
