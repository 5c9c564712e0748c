using static LanternsBelow.LegenderyInfoItemDatabase;

namespace LanternsBelow;

/// <summary>The screen after a sleeper, one of the five last bosses, has won. Its button kills the hero.</summary>
public sealed class UILoseScreen : Component
{
    /// <summary>The number of the text after the fight with a sleeper.</summary>
    public readonly record struct MessageOfBoss(BossesType bossType, int message)
    {
        /// <summary>The messages for all sleepers. Their texts follow each other in the order of the enum.</summary>
        public static MessageOfBoss[] AllFrom(int firstText) => [.. Enum.GetValues<BossesType>().Select(it => new MessageOfBoss(it, firstText + (int)it))];
    }

    const float timeWait = 2; // seconds until the picture fades in
    const float timeShow = 1.5f; // seconds in which it does, and then the text

    public static readonly Template Template = new("UI/LoseScreen", it =>
    {
        var screen = new UILoseScreen();
        screen.page = new(it, screen.KillPlayer);
        it.Add(screen);
    });

    public static BossesType currentBoss { get; set; }

    public MessageOfBoss[] messages = MessageOfBoss.AllFrom(Texts.TideCameIn);
    public GamePlayEvent[] dieEvents = [new PlayerDieEvent { reason = DeathReasons.Mental }];

    EndingPage page = null!;

    protected override void Wake()
    {
        GamePlayStateManager.Inst!.StopPlay();
        page.SetMessage(messages, currentBoss);
        var sleeper = EndingPage.AddSleeper(Object, currentBoss, 0);
        StartRoutine(EndingPage.Reveal(EndingPage.AddAfterwards(Object, "lost", currentBoss), timeWait, timeShow, [sleeper]));
        StartRoutine(page.Show(timeWait + timeShow / 2, timeShow));
        QuestBossMindResolver.playerIsAlive = false;
        EndingPage.PlayMusic(SpecialMusicType.DefeatFromOldOne, isLooped: true);
    }

    public void KillPlayer()
    {
        StopRoutines();
        page.Hide();
        GamePlayStateManager.Inst!.SetPause(false);
        bool isAlive = PlayerManager.instancePlayer is { isDead: false };
        if (isAlive) foreach (var it in dieEvents) it.Run();
        else GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.dieScreen);
        Object.Active = false;
    }
}
