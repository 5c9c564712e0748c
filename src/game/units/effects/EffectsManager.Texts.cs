namespace LanternsBelow;

/// <summary>The floating texts above a character, about new effects and about immunities.</summary>
public sealed partial class EffectsManager
{
    const float MinImmunityMsgTime = 2; // seconds

    public bool isQuiet; // whether new effects show no text, because the hero had them before this zone

    readonly List<EffectImmunity> showingImmunityMessage = []; // those that were told within the last two seconds

    void ShowUITextOnNewEffect(ISpecialEffect effect)
    {
        if (!unit.isCharacter || isQuiet) return;
        var text = VFXTextHelper.GetVFXColorTextContainer(effect);
        if (text.IdText != 0) ShowText(LocalizationManager.GetText(text.IdText), text.TextColor);
    }

    /// <summary>Shows that the character is immune: once in two seconds for each immunity. Ice and freezing count as one.</summary>
    void ShowImmunityMessage(ISpecialEffect effect, EffectImmunity immunity)
    {
        var text = VFXTextHelper.GetVFXColorTextContainer(effect.GetEffectVisualType());
        if (text.IdTextDecl == 0 || !unit.isCharacter || !unit.Object.IsActiveInScene) return;
        if (immunity == EffectImmunity.Freeze) immunity = EffectImmunity.Ice;
        if (showingImmunityMessage.Contains(immunity)) return;
        string message = $"{LocalizationManager.GetText(Texts.ImmuneTo)} {LocalizationManager.GetText(text.IdTextDecl)}";
        ShowText(message, text.TextColor);
        showingImmunityMessage.Add(immunity);
        unit.After(MinImmunityMsgTime, () => showingImmunityMessage.Remove(immunity));
    }

    void ShowText(string text, Colour colour) => GameUIMessages.DisplayVFXText(text, colour, unit.Position + UnitParts.OverHead);
}
