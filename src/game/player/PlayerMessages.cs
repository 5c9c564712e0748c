namespace LanternsBelow.UnitMessage;

/// <summary>Lets a hero mutter while his mind is low.</summary>
public sealed class PlayerMessages : Component
{
    public float waitSeconds = 30;
    public float borderMind = 30; // the mind below which the hero begins to mutter
    public SceneObject? anchorMessage;
    public UnitMessagePool mindMessage = new();
    public UnitPlayer? player;

    double nextTimeMessage;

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
