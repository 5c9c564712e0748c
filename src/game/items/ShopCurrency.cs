using System.Globalization;

namespace LanternsBelow;

public enum ShopCurrency { Money, Investigate }

/// <summary>Texts for amounts of a currency.</summary>
public static class Amounts
{
    public static string Tint(this ShopCurrency currency) => currency == ShopCurrency.Money ? "#f5cb50" : "#d3b2e2";

    /// <summary>Writes an amount so that it needs no plural: "$1", "Findings: 1".</summary>
    public static string Write(this ShopCurrency currency, string amount) =>
        currency == ShopCurrency.Money ? "$" + amount : LocalizationManager.GetText(Texts.Findings).Fill(amount);
    public static string Write(this ShopCurrency currency, int amount) => currency.Write(amount.ToString(CultureInfo.InvariantCulture));
}
