namespace LanternsBelow;

/// <summary>Notes, photographs, names: what a hero has found out.</summary>
public sealed class Intelligence : PickableObject
{
    public static readonly Template Template = Make<Intelligence>("Intelligence", "page_turn", () => Glitter.Violet);

    public int amount;

    public void Initialize() => ShowAmount("findings", amount, steps: [50, 150, 450, 800]);

    protected override string Take()
    {
        ItemActionManager.AddInvestigate(amount);
        return ColorHelper.ColorText(ShopCurrency.Investigate.Tint(), $"{amount} {LocalizationManager.GetText(Texts.InfoPickup)}");
    }
}
