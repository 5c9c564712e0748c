namespace LanternsBelow;

/// <summary>Dollars on the floor.</summary>
public sealed class Money : PickableObject
{
    public static readonly Template Template = Make<Money>("Money", "coin", () => Glitter.Gold);

    public int amount;

    public void Initialize() => ShowAmount("money", amount, steps: [50, 250, 500, 1000]);

    protected override string Take()
    {
        ItemActionManager.AddMoney(amount);
        return ColorHelper.ColorText(ShopCurrency.Money.Tint(), $"{amount} {LocalizationManager.GetText(Texts.MoneyPickup)}");
    }
}
