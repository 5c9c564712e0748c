namespace LanternsBelow.UnitMessage;

/// <summary>The events at which a unit may say something.</summary>
public interface IUnitEventsState
{
    event Action OnfirstSeenPlayer;
    event Action OnLoseSightOfPlayer;
    event Action OnPlayerIsDead;
    event Action OnDie;
}

/// <summary>The lines for one occasion. Sometimes one of them is said.</summary>
public sealed class UnitMessagePool
{
    /// <summary>How often a line is said, in percent. At 0 it is still said once in a hundred times.</summary>
    public int randomChance;
    public Colour messageColor = Colour.White;
    public int[] messagesId = []; // the numbers of their texts

    /// <summary>Chooses a line, or by chance none: then the text is empty.</summary>
    public string GetRandomMessage()
    {
        if (messagesId.Length == 0 || ShowDice.Int(0, 100) > randomChance) return "";
        return LocalizationManager.GetText(messagesId[ShowDice.Int(0, messagesId.Length)]);
    }
}

/// <summary>Lets an enemy call something out in a fight. Then it is silent for a while.</summary>
public sealed class UnitMessages : Component
{
    const float randomRange = 1; // seconds by which the first line of the battle pool may come later
    const float cooldownShowMessage = 3; // seconds of silence after each line

    public SceneObject? anchorMessage; // over which its lines are shown, if not over the unit itself
    public UnitMessagePool firstSeenPlayer = new(), loseSightOfPlayer = new(), battle = new(), playerIsDead = new(), die = new();
    public float delayOfBattleMessageTime = 1; // seconds between two times at which it may say a line of the battle pool

    IUnitEventsState unit = null!;
    bool isPlayerHold; // whether the unit fights with the hero
    double playBattleMessageTime; // the next such time
    double lastMessageTimeActive; // the time until which it is silent after a line

    protected override void Wake()
    {
        if (Get<IUnitEventsState>() is { } speaker)
        {
            unit = speaker;
            SubscriptionState();
        }
        else Log.Error($"{Object.Name} has nothing to say: it tells of no events");
    }

    protected override void Frame() => CheckBattleMessage();

    void SubscriptionState()
    {
        unit.OnfirstSeenPlayer += FirstSeenPlayer;
        unit.OnLoseSightOfPlayer += LoseSightOfPlayer;
        unit.OnPlayerIsDead += PlayerDead;
        unit.OnDie += UnitDie;
    }

    void UnSubscriptionState()
    {
        unit.OnfirstSeenPlayer -= FirstSeenPlayer;
        unit.OnLoseSightOfPlayer -= LoseSightOfPlayer;
        unit.OnPlayerIsDead -= PlayerDead;
        unit.OnDie -= UnitDie;
    }

    void CheckBattleMessage()
    {
        if (!isPlayerHold || Time.Now <= playBattleMessageTime) return;
        playBattleMessageTime = Time.Now + delayOfBattleMessageTime;
        CallMessage(battle);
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
        UnSubscriptionState(); // a dead enemy still notices when the hero comes back
        CallMessage(die);
    }

    void EndFight(UnitMessagePool pool)
    {
        if (!isPlayerHold) return;
        isPlayerHold = false;
        CallMessage(pool);
    }

    void CallMessage(UnitMessagePool pool)
    {
        if (pool != die && unit is UnitEnemy { currentState: Distracted }) return; // an enemy that a noise distracts says nothing
        if (pool.GetRandomMessage() is not { Length: > 0 } text || Time.Now < lastMessageTimeActive) return;
        lastMessageTimeActive = Time.Now + cooldownShowMessage;
        GameUIMessages.DisplayUnitText(text, pool.messageColor, anchorMessage ?? Object);
    }
}
