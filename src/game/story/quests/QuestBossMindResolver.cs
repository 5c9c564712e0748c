using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>In the fight against a sleeping god, takes some of the hero's mind at intervals, less with each item that was found about this god.</summary>
public sealed class QuestBossMindResolver : Component, IAnswerCallback
{
    /// <summary>Seconds without input after which a scene must be running, and the interval starts anew. A screen that closes takes less.</summary>
    const float LongestInterruption = 0.25f;

    /// <summary>What the god says first, and what he says then if all items about him were found.</summary>
    public DialogEvent? firstDialogue, secondDialogue;
    public LegenderyInfoItemDatabase dataBase = LegenderyInfoItemDatabase.Asset;
    public LegenderyInfoItemDatabase.BossesType bossType;
    public float delayTime = 10; // seconds between two losses of mind
    public float mindDamage = -5; // the loss if nothing about the god was found
    public GamePlayEvent? playerLoseEvent;

    public static QuestBossMindResolver? Inst { get => field.Living(); private set; }

    /// <summary>Whether the next death of the hero is his defeat by the god, which has a screen of its own: until the first defeat, or the victory.</summary>
    public static bool playerIsAlive { get; set; }

    float sinceLoss; // seconds since the last loss of mind
    float interruption; // seconds for which the player has had no input, though no screen covers the world
    bool isActive;

    public void StartDamage()
    {
        if (isActive) return;
        firstDialogue?.Run(this);
        sinceLoss = 0;
        isActive = true;
        playerIsAlive = true;
        GlobalTime.onUpdate += UpdateTimer;
        GamePlayStateManager.Inst!.specialDie = PlayerDie;
    }

    public void Call(string message) => CheckSecondDialog();

    public void CheckSecondDialog()
    {
        if (dataBase.GetMindPercent(bossType) <= 0) secondDialogue?.Run(null);
    }

    public void SendMindDamage()
    {
        int percent = dataBase.GetMindPercent(bossType);
        if (percent == 0 || PlayerManager.instancePlayer is not { } player) return;
        player.SetEffect(new ModifyStat { stat = UnitStat.Mind, isInstant = true, value = percent * 0.01f * mindDamage }, player.Position);
    }

    public void PlayerDie()
    {
        if (playerIsAlive && playerLoseEvent != null) playerLoseEvent.Run(null);
        else GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.dieScreen);
    }

    /// <summary>Ends the fight with a victory; called by the scene that directs the fight.</summary>
    public static void PlayerWin()
    {
        if (Inst is not { } fight) return;
        fight.isActive = false;
        playerIsAlive = false; // a hero who dies after the victory has not lost
        if (fight.dataBase.GetMindPercent(fight.bossType) != 0) StorePlatformManager.UnlockAchievement(AchivementsId.KILL_BOSS_OUT_INFO);
        var resolver = StorePlatformManager.achievementResolver;
        resolver.CheckKillAllBosses();
        if (PlayerManager.instancePlayer is { } player) resolver.PlayerKillingBosses(player.heroType);
    }

    protected override void SwitchedOn() => Inst = this;
    protected override void Destroyed() => GlobalTime.onUpdate -= UpdateTimer;

    void UpdateTimer()
    {
        if (!isActive) return;
        if (!GamePlayStateManager.IsHeroFree)
        {
            interruption = GameplayUIManager.IsWorldSeen ? interruption + Time.Delta : 0;
            if (interruption > LongestInterruption) sinceLoss = 0;
            return;
        }
        interruption = 0;
        if (PlayerManager.instancePlayer is not { isDead: false }) return;
        sinceLoss += Time.Delta;
        if (sinceLoss < delayTime) return;
        sinceLoss = 0;
        SendMindDamage();
    }
}
