namespace LanternsBelow.UnitMessage;

/// <summary>Lets a hero mutter while his mind is low.</summary>
public sealed class PlayerMessages : Component
{
    public float waitSeconds = 30; // between two messages
    public float borderMind = 30; // the mind below which the hero begins to mutter
    public SceneObject? anchorMessage; // above which the words are shown; null for the hero himself
    public UnitMessagePool mindMessage = new(); // what he may say
    public UnitPlayer? player;

    double nextTimeMessage; // the moment from which he may say the next one

    public void Init(UnitPlayer player) => this.player = player;

    bool IsCanPlayMessage() =>
        player is { isDead: false } && Time.Now > nextTimeMessage && player.playerStatsManager.GetStatTotalValue(UnitStat.Mind) <= borderMind;

    protected override void Frame()
    {
        if (!IsCanPlayMessage() || mindMessage.GetRandomMessage() is not { Length: > 0 } text) return;
        nextTimeMessage = Time.Now + waitSeconds;
        GameUIMessages.DisplayUnitText(text, mindMessage.messageColor, anchorMessage ?? Object);
    }
}
