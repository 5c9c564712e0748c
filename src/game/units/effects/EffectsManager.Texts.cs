namespace LanternsBelow;

/// <summary>What floats up above a character: what has begun, and what cannot touch him.</summary>
public sealed partial class EffectsManager
{
    const float MinImmunityMsgTime = 2;

    /// <summary>Nothing that begins now is news: he had it before he came here.</summary>
    public bool isQuiet;

    readonly List<EffectImmunity> showingImmunityMessage = [];

    void ShowUITextOnNewEffect(ISpecialEffect effect)
    {
        if (!unit.isCharacter || isQuiet) return;
        var text = VFXTextHelper.GetVFXColorTextContainer(effect);
        if (text.IdText != 0) Name(LocalizationManager.GetText(text.IdText), text.TextColor);
    }

    /// <summary>Says that something cannot touch him: once in two seconds for each immunity; cold and freezing count as one.</summary>
    void ShowImmunityMessage(ISpecialEffect effect, EffectImmunity immunity)
    {
        var text = VFXTextHelper.GetVFXColorTextContainer(effect.GetEffectVisualType());
        if (text.IdTextDecl == 0 || !unit.isCharacter || !unit.Object.IsActiveInScene) return;
        if (immunity == EffectImmunity.Freeze) immunity = EffectImmunity.Ice;
        if (showingImmunityMessage.Contains(immunity)) return;
        string message = $"{LocalizationManager.GetText(Texts.ImmuneTo)} {LocalizationManager.GetText(text.IdTextDecl)}";
        Name(message, text.TextColor);
        unit.StartRoutine(Remember(immunity));
    }

    void Name(string text, Colour colour) => GameUIMessages.DisplayVFXText(text, colour, unit.Position + UnitParts.OverHead);

    IEnumerator<Wait> Remember(EffectImmunity immunity)
    {
        showingImmunityMessage.Add(immunity);
        yield return Wait.Seconds(MinImmunityMsgTime);
        showingImmunityMessage.Remove(immunity);
    }
}
