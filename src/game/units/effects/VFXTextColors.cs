namespace LanternsBelow;

/// <summary>The floating text of an effect: its colour, its name, and the form of the name after "immune to". 0 is no text.</summary>
public interface IVFXTextColor
{
    Colour TextColor { get; }
    int IdText { get; }
    int IdTextDecl { get; }
}

/// <summary>The words and the colour for one kind of effect.</summary>
public readonly record struct VFXTextColor<T>(T key, Colour textColor, int id, int idDecl = 0) : IVFXTextColor where T : struct
{
    public Colour TextColor => textColor;
    public int IdText => id;
    public int IdTextDecl => idDecl;
}

/// <summary>A table of floating texts by one kind of key.</summary>
public sealed class VFXTextColorHelper<T> : DataAsset where T : struct, Enum
{
    public List<VFXTextColor<T>> VXFTextColorSetting = [];

    /// <summary>The text of a key; an empty one if the table does not know it.</summary>
    public IVFXTextColor GetContainer(T key) => VXFTextColorSetting.Find(it => EqualityComparer<T>.Default.Equals(it.key, key));
}

/// <summary>Finds the floating texts of effects.</summary>
public static class VFXTextHelper
{
    public static IVFXTextColor GetVFXColorTextContainer(EffectVisualType type) => EffectTexts.Common.Value.GetContainer(type);
    public static IVFXTextColor GetVFXColorTextContainer(GlobalEffectName name) => EffectTexts.Global.Value.GetContainer(name);

    public static IVFXTextColor GetVFXColorTextContainer(UnitStat stat, bool isImprovement) =>
        (isImprovement ? EffectTexts.StatImprove : EffectTexts.StatDecr).Value.GetContainer(stat);

    /// <summary>The text of an effect, by what it does to a number, by its own name, or by its kind.</summary>
    public static IVFXTextColor GetVFXColorTextContainer(ISpecialEffect effect) => effect switch
    {
        ModifyStat change => GetVFXColorTextContainer(change.stat, change.value >= 0),
        GlobalEffectsContainer bundle => GetVFXColorTextContainer(bundle.name),
        _ => GetVFXColorTextContainer(effect.GetEffectVisualType()),
    };
}
