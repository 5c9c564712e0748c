namespace LanternsBelow.GamePlayEvents;

/// <summary>Applies effects to the hero.</summary>
public sealed class ChangePlayerStatsEvent : GamePlayEvent
{
    public float leastMindLeft; // how much mind a loss of mind always leaves; 0 if the hero may lose all of it
    public bool isDestroyPlayerInvulnerable; // first ends whatever keeps the hero from harm
    public AudioClip? sound;
    public int bubbleTextID;
    public EffectContainer[] effects = [];
    public GlobalEffectsContainer? globalEffect;

    public override bool IsLasting => true;

    public override void Run(object? sender)
    {
        if (PlayerManager.instancePlayer is not { } player) return;
        if (isDestroyPlayerInvulnerable)
        {
            player.unhurtBy.Clear();
            UnitPlayer.debugInvulnerability = false;
        }
        var place = PlaceOf(sender);
        foreach (var it in effects)
        {
            if (it.effectFactory.GetEffect() is not { } effect) continue;
            if (leastMindLeft > 0 && effect is ModifyStat { stat: UnitStat.Mind, value: < 0 } loss) LeaveSomeMind(player, loss);
            if (effect is Damage) player.SetEffect(effect, place);
            else player.effectsManager.SetEffect(effect); // also while the hero cannot be hurt, since this may be the price of a bargain
        }
        if (globalEffect is { effects.Length: > 0 }) player.GetEffectManager()?.SetEffect(globalEffect.GetCopy());
        SoundManager.PlayAt(sound, place);
        if (bubbleTextID > 0 && LocalizationManager.GetText(bubbleTextID) is { Length: > 0 } text)
            GameUIMessages.DisplayBubbleText(text, player.Position + UnitParts.OverHead);
    }

    void LeaveSomeMind(UnitPlayer player, ModifyStat loss)
    {
        float largestLoss = Math.Min(0, leastMindLeft - player.playerStatsManager.mind.Value); // below 0, as all losses
        loss.value = Math.Max(loss.value, largestLoss);
    }
}
