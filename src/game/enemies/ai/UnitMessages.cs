namespace LanternsBelow.UnitMessage;

/// <summary>Tells when a unit has something to say.</summary>
public interface IUnitEventsState
{
    event Action OnfirstSeenPlayer;
    event Action OnLoseSightOfPlayer;
    event Action OnPlayerIsDead;
    event Action OnDie;
}

/// <summary>
/// Lines of which one is said by chance: whichever has been heard lately, from anybody, waits until the others have had their turn. Once all have been heard
/// they are rare.
/// </summary>
public sealed class UnitMessagePool
{
    const int LinesRemembered = 24, ChanceToRepeat = 30;

    static List<int> said = [];

    /// <summary>How often a line is said, in percent; even at 0 one time in a hundred.</summary>
    public int randomChance;
    public Colour messageColor = Colour.White;
    public int[] messagesId = [];

    /// <summary>Chooses a line; mostly nothing is said.</summary>
    public string GetRandomMessage()
    {
        if (ShowDice.Int(0, 100) > randomChance || messagesId.Length == 0) return "";
        int[] fresh = [.. messagesId.Except(said)];
        if (fresh.Length == 0 && randomChance < 100 && ShowDice.Int(0, 100) >= ChanceToRepeat) return "";
        int line = fresh.Length > 0 ? fresh[ShowDice.Int(0, fresh.Length)] : said.Find(messagesId.Contains);
        said.Remove(line);
        said.Add(line);
        if (said.Count > LinesRemembered) said.RemoveAt(0);
        return LocalizationManager.GetText(line);
    }
}

/// <summary>Lets an enemy call something out in a fight, if the hero is near enough to hear it. Whoever has just spoken is silent for a while.</summary>
public sealed class UnitMessages : Component
{
    const float randomRange = 1, cooldownShowMessage = 3, pauseBetweenVoices = 1.2f, Earshot = 9;

    /// <summary>
    /// When the next one may speak, and when the same may be said again: a room full of people does not speak in chorus, nor does one repeat the other.
    /// </summary>
    static double nextVoice, nextSame;
    static string lastSaid = "";

    public SceneObject? anchorMessage;
    public UnitMessagePool firstSeenPlayer = new(), loseSightOfPlayer = new(), battle = new(), playerIsDead = new(), die = new();

    /// <summary>Seconds between lines of a fight.</summary>
    public float delayOfBattleMessageTime = 1;

    IUnitEventsState? unit;
    bool isPlayerHold;
    double playBattleMessageTime, lastMessageTimeActive;

    protected override void Wake()
    {
        unit = Get<IUnitEventsState>();
        if (unit == null) Log.Error($"{Object.Name} has nothing to say: it tells of no events");
        else SubscriptionState();
    }

    protected override void Destroyed() => UnSubscriptionState();
    protected override void Frame() => CheckBattleMessage();

    void SubscriptionState()
    {
        unit!.OnfirstSeenPlayer += FirstSeenPlayer;
        unit.OnLoseSightOfPlayer += LoseSightOfPlayer;
        unit.OnPlayerIsDead += PlayerDead;
        unit.OnDie += UnitDie;
    }

    void UnSubscriptionState()
    {
        if (unit == null) return;
        unit.OnfirstSeenPlayer -= FirstSeenPlayer;
        unit.OnLoseSightOfPlayer -= LoseSightOfPlayer;
        unit.OnPlayerIsDead -= PlayerDead;
        unit.OnDie -= UnitDie;
    }

    void FirstSeenPlayer()
    {
        if (isPlayerHold) return;
        isPlayerHold = true;
        CallMessage(firstSeenPlayer);
        playBattleMessageTime = Time.Now + delayOfBattleMessageTime + ShowDice.Real(0, randomRange);
    }

    void LoseSightOfPlayer() => EndFight(loseSightOfPlayer);
    void PlayerDead() => EndFight(playerIsDead);

    void UnitDie()
    {
        isPlayerHold = false;
        UnSubscriptionState();
        CallMessage(die);
    }

    void EndFight(UnitMessagePool pool)
    {
        if (!isPlayerHold) return;
        isPlayerHold = false;
        CallMessage(pool);
    }

    void CheckBattleMessage()
    {
        if (!isPlayerHold || Time.Now <= playBattleMessageTime) return;
        playBattleMessageTime = Time.Now + delayOfBattleMessageTime;
        CallMessage(battle);
    }

    void CallMessage(UnitMessagePool pool)
    {
        if (UIUnitMessageController.IsCrowded || Time.Now < lastMessageTimeActive || Time.Now < nextVoice) return;
        if (pool != die && unit is UnitEnemy { currentState: Heeding }) return; // he listens
        if (PlayerManager.instancePlayer is { } hero && Vector2.Distance(hero.Position, Position) > Earshot) return;
        if (ZoneManager.instance?.actualRoom is { isHeroInACrowd: true }) return; // he has better things to do than to read
        if (pool.GetRandomMessage() is not { Length: > 0 } text || text == lastSaid && Time.Now < nextSame) return;
        lastMessageTimeActive = Time.Now + cooldownShowMessage;
        nextVoice = Time.Now + pauseBetweenVoices;
        nextSame = Time.Now + cooldownShowMessage;
        lastSaid = text;
        GameUIMessages.DisplayUnitText(text, pool.messageColor, anchorMessage ?? Object);
    }
}
