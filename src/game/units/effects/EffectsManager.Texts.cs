namespace LanternsBelow;

/// <summary>What floats up above a character: what has begun, and what cannot touch him.</summary>
public sealed partial class EffectsManager
{
    const int ImmuneToStrId = 380;
    const float MinImmunityMsgTime = 2;

    readonly List<EffectImmunity> showingImmunityMessage = [];

    void ShowUITextOnNewEffect(ISpecialEffect effect)
    {
        if (!unit.isCharacter) return;
        var text = VFXTextHelper.GetVFXColorTextContainer(effect);
        if (text.IdText != 0) GameUIMessages.DisplayVFXText(text.IdText, text.TextColor, unit.Position + UnitParts.OverHead);
    }

    /// <summary>Once in two seconds for each immunity; cold and freezing count as one.</summary>
    void ShowImmunityMessage(ISpecialEffect effect, EffectImmunity immunity)
    {
        var text = VFXTextHelper.GetVFXColorTextContainer(effect.GetEffectVisualType());
        if (text.IdTextDecl == 0 || !unit.isCharacter || !unit.Object.IsActiveInScene) return;
        if (immunity == EffectImmunity.Freeze) immunity = EffectImmunity.Ice;
        if (showingImmunityMessage.Contains(immunity)) return;
        string message = $"{LocalizationManager.GetText(ImmuneToStrId)} {LocalizationManager.GetText(text.IdTextDecl)}";
        GameUIMessages.DisplayVFXText(message, text.TextColor, unit.Position + UnitParts.OverHead);
        unit.StartRoutine(Remember(immunity));
    }

    IEnumerator<Wait> Remember(EffectImmunity immunity)
    {
        showingImmunityMessage.Add(immunity);
        yield return Wait.Seconds(MinImmunityMsgTime);
        showingImmunityMessage.Remove(immunity);
    }
}
