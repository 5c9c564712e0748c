using Engine.Desktop;
using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Lets heroes play the night of a sleeper, one of the last chapters, and counts how often they win, and after how long.</summary>
sealed class Night(Options options, MainWindow? window, SoundFile? sound)
{
    const int Longest = 16 * 3600; // frames
    const int FramesToAnswer = 30;
    const int LastPage = 900; // frames until the last page of the night and its words are seen

    /// <param name="Played">seconds in which the hero could act</param>
    /// <param name="Whole">seconds of the whole night</param>
    /// <param name="MindLeft">in the last moment of the night</param>
    /// <param name="End">how a lost night was lost, and in which part</param>
    sealed record Result(bool IsWon, float Played, float Whole, float MindLeft, string End);

    readonly List<string> errors = [];
    readonly Hurts hurts = new();

    static Room Room => ZoneManager.instance!.actualRoom!;
    static UnitPlayer Hero => PlayerManager.instancePlayer!;
    static bool IsTalking => GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.dialogWindow;
    static bool IsOver => SceneCache.Find<UIWinScreen>() != null || SceneCache.Find<UILoseScreen>() != null || Hero.isDead;

    public int Run()
    {
        foreach (var hero in options.HeroesToTry)
        {
            hurts.Clear();
            List<Result> nights = [];
            for (int i = 0; i < options.Tries; i++) nights.Add(Play(hero, options.Seed + i));
            Print(hero, nights);
        }
        return Setup.Report(errors);
    }

    Result Play(HeroType type, int seed)
    {
        Prepare(type, seed);
        NightPlayer player = new(new(seed), options.IsHuman);
        int frame = 0, framesTalked = 0, framesPlayed = 0;
        float mind = 0;
        while (frame < Longest && !IsOver)
        {
            frame++;
            mind = Hero.playerStatsManager.mind.Value;
            bool canAct = GamePlayStateManager.IsHeroFree && !IsTalking;
            if (canAct) framesPlayed++;
            if (IsTalking)
            {
                framesTalked++;
                if (framesTalked % FramesToAnswer == 0) Answer();
            }
            Scene.Step(canAct && !options.IsIdle ? player.Act(Hero, Room) : default);
            sound?.Update();
            bool isPictureDue = options.FramesBetweenPictures > 0 && frame % options.FramesBetweenPictures == 0 && frame >= 60 * options.FirstPictureSecond;
            if (!isPictureDue) continue;
            Console.WriteLine($"{frame / 60} s: {player}, hero at {Hero.Position - Room.Position}, {Hero.playerStatsManager.health.Value:0} health, {mind:0} mind, "
                + $"{Room.enemyList.Count} others, {Scene.Find<SleepersNight>()!.getProgrees:0.00} of the night");
            if (window != null) Pictures.Take(window, options, $"{options.Night}-{type}-{frame:00000}");
        }
        for (int i = 0; window != null && i < LastPage; i++) Scene.Step(default);
        if (window != null) Pictures.Take(window, options, $"{options.Night}-{type}-end");
        if (frame == Longest)
            errors.Add($"{type} in the night of {options.Night} (seed {seed}) never comes to an end: {player}, hero at {Hero.Position - Room.Position}, "
                + $"{string.Join(", ", Room.enemyList.Select(it => $"{it.Object.Name} at {it.Position - Room.Position}"))}");
        string end = "too late";
        if (frame == Longest) end = "stuck";
        if (Hero.isDead) end = $"died of {Hero.playerStatsManager.reasonDeath.reason}";
        return new(Scene.Find<UIWinScreen>() != null, framesPlayed / 60f, frame / 60f, mind, end + Part());
    }

    /// <summary>Brings the hero into the night, with his items and what he knows.</summary>
    void Prepare(HeroType type, int seed)
    {
        Setup.Reset(type, seed, errors, options.Width);
        UserProfileController.Initialize();
        Setup.SetLanguage(options.Language);
        foreach (var sleeper in Enum.GetValues<LegenderyInfoItemDatabase.BossesType>())
            GameAchievemntsController.SetForGood("Lost" + sleeper, options.NightsLost);
        Game.SaveGame();
        Setup.EnterZone("Legend_" + options.Night);
        Outfit.Give(type, options.Chapter, new(seed));
        UnitPlayer.debugInvulnerability = options.IsImmortal;
        hurts.Watch(Hero);
        GiveTestimonies(Scene.Find<QuestBossMindResolver>()!.bossType);
    }

    /// <summary>Gives the hero his own testimonies about the sleeper, or only the book that opens the door.</summary>
    void GiveTestimonies(LegenderyInfoItemDatabase.BossesType sleeper)
    {
        const int LeastOfOwn = 15; // percent that a hero's own testimony counts at least; those of other heroes count less
        foreach (var testimony in LegenderyInfoItemDatabase.Asset.Value.data)
        {
            bool isOwn = Array.Exists(testimony.bossPerecnts, it => it.type == sleeper && it.percent >= LeastOfOwn);
            bool isBook = testimony.bossPerecnts.Length == 1;
            if (isOwn && (options.IsPrepared || isBook)) GameAchievemntsController.data.SetIntValue(testimony.item + "Item", 1);
        }
    }

    /// <summary>Chooses the right answer, or the one that leads home; else the first that the hero may give.</summary>
    static void Answer()
    {
        var answers = Array.FindAll(EventDialogManager.currentDialog!.answers, it => it.IsOffered(Hero.heroType, Hero.inventory));
        EventDialogManager.UseAnswer(Array.Find(answers, it => it.callback == "GoHome" || it.answerId is Texts.Marigold or Texts.FortyOne) ?? answers[0]);
    }

    /// <summary>Returns the part of the night in which it ended.</summary>
    static string Part() => Scene.Find<SleepersNight>() switch
    {
        DagonController it => it.shownTask != Texts.ThreeLampsShowHimTheWayIn ? " on the wireless" : " at the lamps",
        CthulhuController { sleepwalkers.areUp: true } => " among sleepwalkers",
        CthulhuController { list.isRunning: true } => " in the dream",
        CthulhuController it => it.wheels[0].isFree ? " at the wheels" : " at the lamps",
        ShubNigurrathController it when it.beating.Any() => it.supper.isLaid ? " at the last heart" : " among hearts",
        ShubNigurrathController { supper.bowls.Count: > 0 } => " at supper",
        ShubNigurrathController it => it.isDrowsy ? " among visitors" : " at play",
        BattleNyarlothotepController { mark: not null } => " before his own altar",
        BattleNyarlothotepController it => $" in act {it.chorus.shown + 1}",
        AzhatotController { canon.isPlaying: true } => " in the canon",
        AzhatotController { echo.isHeard: true } => " in the echo",
        AzhatotController it => $" in dance {it.spawner.curretWaveIndex + 1}",
        _ => "",
    };

    void Print(HeroType hero, List<Result> nights)
    {
        var won = nights.FindAll(it => it.IsWon);
        string victories = won.Count == 0 ? "" : $", after {won.Min(it => it.Played):0} to {won.Max(it => it.Played):0} s of play, "
            + $"{won.Min(it => it.Whole):0} to {won.Max(it => it.Whole):0} in all, {won.Average(it => it.MindLeft):0} mind left";
        var defeats = nights.Where(it => !it.IsWon).GroupBy(it => it.End).Select(it => $"{it.Count()} {it.Key} after {it.Average(night => night.Played):0} s");
        Console.WriteLine($"{options.Night} and {hero,-9}: {won.Count,2} of {nights.Count} won{victories}; {string.Join(", ", defeats)}; hurt by {hurts}");
    }
}
