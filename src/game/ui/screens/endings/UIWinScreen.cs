using static LanternsBelow.LegenderyInfoItemDatabase;

namespace LanternsBelow;

/// <summary>The screen after a sleeper was beaten. He vanishes from among the others, and a picture of the world without him fades in.</summary>
public sealed class UIWinScreen : Component
{
    // Seconds
    const float timeWait = 2; // until the beaten sleeper vanishes
    const float timeDawn = 1.8f; // in which the picture fades in
    const float timeShowMessage = 1.5f; // in which the text fades in

    /// <summary>The place of each sleeper from the middle of the screen. The first one lies behind the others.</summary>
    static readonly (BossesType Boss, float X)[] Beds = [(BossesType.Cthulhu, 0), (BossesType.Dagon, -712), (BossesType.Shubnigurat, -440),
        (BossesType.Nyarlothotep, 440), (BossesType.Azatoth, 732)];

    public static readonly Template Template = new("UI/WinerScreen", it =>
    {
        var screen = new UIWinScreen();
        screen.page = new(it, screen.BossKillingFinish);
        screen.bosses =
        [
            .. Beds.Select(bed =>
            {
                var sleeper = EndingPage.AddSleeper(it, bed.Boss, bed.X);
                return sleeper.Object.Add(new UIWinerScreenItem
                {
                    image = sleeper, bossType = bed.Boss, targetPosition = sleeper.Rect.Offset - new Vector2(0, 160),
                });
            }),
        ];
        it.Add(screen);
    });

    public static BossesType currentBoss { get; set; }

    /// <summary>Whether the hero has chosen to stay behind after his victory. Another picture is shown then.</summary>
    public static bool hasStayed { get; set; }

    public UILoseScreen.MessageOfBoss[] messages = UILoseScreen.MessageOfBoss.AllFrom(Texts.BoatStruckOff);
    public UIWinerScreenItem[] bosses = [];

    EndingPage page = null!;
    Image morning = null!;

    protected override void Wake()
    {
        GamePlayStateManager.Inst!.StopPlay(CursorType.None);
        morning = EndingPage.AddAfterwards(Object, hasStayed ? "stayed" : "after", currentBoss);
        hasStayed = false;
        page.SetMessage(messages, currentBoss);
        foreach (var boss in bosses)
            if (boss.isDead) boss.HideBoss();
        StartRoutine(WaitHideBoss());
        EndingPage.PlayMusic(SpecialMusicType.VictoryOverOldOne, isLooped: false);
    }

    public void BossKillingFinish()
    {
        page.Hide();
        UIFade.Behind(Colour.Black, GamePlayStateManager.Inst!.FinishBossKill);
    }

    IEnumerator<Wait> WaitHideBoss()
    {
        yield return Wait.RealSeconds(timeWait);
        if (Array.Find(bosses, it => it.bossType == currentBoss) is { } beaten) beaten.KillBoss(ShowMessage);
        else ShowMessage();
    }

    void ShowMessage()
    {
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        var others = from it in bosses where it.image.Enabled && it.bossType != currentBoss select it.image;
        StartRoutine(EndingPage.Reveal(morning, 0, timeDawn, [.. others]));
        StartRoutine(page.Show(0, timeShowMessage));
    }
}
