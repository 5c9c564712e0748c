/*
 * Plays the same boss night several times with each chosen hero and prints one line of statistics
 * per hero. Run calls Play once per try; Play sets up a fresh game, enters the night's scene and
 * steps it frame by frame, with a Strategy choosing the input, until the night is won, lost or too
 * long. Each Result goes back to Run, which groups the lost nights by their End. The list of
 * errors is shared by all nights and decides the exit code, while hurts is cleared for each hero.
 */
using Engine.Desktop;
using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Lets heroes play a night, one of the last chapters, and counts how often they win, and after how long.</summary>
sealed class Night(Plan plan, MainWindow? window, SoundFile? sound)
{
    /// <summary>
    /// 16 minutes at 60 frames a second; a night that gets this far is given up as stuck.
    /// </summary>
    const int Longest = 16 * 3600; // frames

    /// <param name="Played">seconds in which the hero could act</param>
    /// <param name="Whole">seconds of the whole night</param>
    /// <param name="Mind">what was left of it</param>
    /// <param name="End">why a lost night was lost</param>
    sealed record Result(bool IsWon, float Played, float Whole, float Mind, string End);

    readonly List<string> errors = [];
    readonly Hurts hurts = new();

    /// <summary>
    /// Looked up at each use, so it follows a change of room. Like Hero, it can be used only after
    /// Stage.Enter.
    /// </summary>
    static Room Room => ZoneManager.instance!.actualRoom!;
    static UnitPlayer Hero => PlayerManager.instancePlayer!;
    static bool IsTalking => GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.dialogWindow;

    public int Run()
    {
        foreach (var hero in plan.IsAnyHero ? Heroes.All : [plan.Hero])
        {
            List<Result> nights = [];
            hurts.Clear();
            // Each hero gets the same row of seeds, which keeps their results comparable: seed 5
            // with 3 tries plays 5, 6 and 7.
            for (int i = 0; i < plan.Tries; i++) nights.Add(Play(hero, plan.Seed + i));
            var won = nights.FindAll(it => it.IsWon);
            // Min, Max and Average throw on an empty list, so a hero without a win gets no times.
            string times = won.Count == 0 ? "" : $", after {won.Min(it => it.Played):0} to {won.Max(it => it.Played):0} s of play, "
                + $"{won.Min(it => it.Whole):0} to {won.Max(it => it.Whole):0} in all, {won.Average(it => it.Mind):0} mind left";
            Console.WriteLine($"{plan.Night} and {hero,-9}: {won.Count,2} of {nights.Count} won{times}; "
                + string.Join(", ", nights.FindAll(it => !it.IsWon).GroupBy(it => it.End).Select(it => $"{it.Count()} {it.Key} after {it.Average(one => one.Played):0} s"))
                + $"; hurt by {hurts}");
        }
        foreach (string error in errors.Distinct()) Console.WriteLine(error);
        // Lost nights do not make the run fail; only errors do, such as a night that never ends.
        return errors.Count == 0 ? 0 : 1;
    }

    Result Play(HeroType type, int seed)
    {
        Stage.Prepare(type, seed, errors, plan.Width);
        UserProfileController.Initialize();
        Stage.Speak(plan.Language);
        foreach (var who in Enum.GetValues<LegenderyInfoItemDatabase.BossesType>())
            GameAchievemntsController.SetForGood("Lost" + who, plan.Lost);
        Game.SaveGame();
        Stage.Enter("Legend_" + plan.Night);
        // This and the steps up to Learn need the hero and the scene, so they must stay after
        // Enter.
        Outfit.Equip(type, plan.Chapter, new(seed));
        UnitPlayer.debugInvulnerability = plan.IsImmortal;
        hurts.Watch(Hero);
        Learn(Scene.Find<QuestBossMindResolver>()!.bossType);
        Strategy strategy = new(new(seed), plan.IsHuman);
        int frame = 0, talked = 0, played = 0;
        float mind = 0;
        while (frame < Longest && Sight.Find<UIWinScreen>() == null && Sight.Find<UILoseScreen>() == null && !Hero.isDead)
        {
            frame++;
            // Read before the step, so the result holds the mind from just before the frame that
            // ended the night.
            mind = Hero.playerStatsManager.mind.Value;
            bool isFree = GamePlayStateManager.IsHeroFree && !IsTalking;
            if (isFree) played++;
            if (IsTalking) talked++;
            // An answer is given at every 30th frame of talk, half a second apart. The count runs
            // on from one dialog to the next.
            if (IsTalking && talked % 30 == 0) Answer();
            // The game is stepped with empty input while the hero cannot act, or else talks and
            // scenes would never pass.
            Scene.Step(isFree && !plan.IsIdle ? strategy.Act(Hero, Room) : default);
            sound?.Update();
            // The test for 0 must come first, since it guards the remainder. With 300 for Every
            // and 10 for From, the first report comes at frame 600.
            if (plan.Every == 0 || frame % plan.Every != 0 || frame < 60 * plan.From) continue;
            Console.WriteLine($"{frame / 60} s: {strategy}, hero at {Hero.Position - Room.Position}, {Hero.playerStatsManager.health.Value:0} health, {mind:0} mind, "
                + $"{Room.enemyList.Count} others, {Scene.Find<SleepersNight>()!.getProgrees:0.00} of the night");
            if (window != null) Stage.Shoot(window, plan, $"{plan.Night}-{type}-{frame:00000}");
        }
        for (int i = 0; window != null && i < 900; i++) Scene.Step(default); // the last page and its words
        if (window != null) Stage.Shoot(window, plan, $"{plan.Night}-{type}-end");
        // Reaching the limit is an error as well as a lost night, and the text gives the seed to
        // play it again.
        if (frame == Longest)
            errors.Add($"{type} in the night of {plan.Night} (seed {seed}) never comes to an end: {strategy}, hero at {Hero.Position - Room.Position}, "
                + $"{string.Join(", ", Room.enemyList.Select(it => $"{it.Object.Name} at {it.Position - Room.Position}"))}");
        bool isWon = Scene.Find<UIWinScreen>() != null;
        // Later lines win: death replaces "stuck", and "too late" remains for a night that ended
        // in neither way.
        string end = "too late";
        if (frame == Longest) end = "stuck";
        if (Hero.isDead) end = $"died of {Hero.playerStatsManager.reasonDeath.reason}";
        return new(isWon, played / 60f, frame / 60f, mind, end + Part());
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

    /// <summary>Gives the hero his own testimonies, or only the book that opens the door.</summary>
    void Learn(LegenderyInfoItemDatabase.BossesType boss)
    {
        const int Own = 15; // percent at least; testimonies of other heroes have less
        // An entry that concerns a single boss is taken for the book and is always given if its
        // share is large enough. One that also concerns other bosses is given only to a prepared
        // hero.
        foreach (var info in LegenderyInfoItemDatabase.Asset.Value.data)
            if (Array.Exists(info.bossPerecnts, it => it.type == boss && it.percent >= Own) && (plan.IsPrepared || info.bossPerecnts.Length == 1))
                GameAchievemntsController.data.SetIntValue(info.item + "Item", 1);
    }

    /// <summary>Chooses the right answer, or the one that leads home; else the first that the hero may give.</summary>
    static void Answer()
    {
        // At least one answer must be offered to this hero, because the fallback below takes the
        // first of them.
        var answers = Array.FindAll(EventDialogManager.currentDialog!.answers, it => it.IsOffered(Hero.heroType, Hero.inventory));
        EventDialogManager.UseAnswer(Array.Find(answers, it => it.callback == "GoHome" || it.answerId is Texts.Marigold or Texts.FortyOne) ?? answers[0]);
    }
}
