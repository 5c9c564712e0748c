namespace LanternsBelow;

/// <summary>Shows what the hero can pay with: dollars, and findings.</summary>
public sealed class UIMoneyAndInvestigate : Component
{
    public Label moneyAmount = null!, investigateAmount = null!;

    Inventory? inventory;

    /// <param name="offset">of the upper right corner from that of the panel</param>
    public static UIMoneyAndInvestigate Build(SceneObject panel, Vector2 offset)
    {
        var purse = panel.AddElement("Purse", new() { Anchor = Vector2.One, Pivot = Vector2.One, Offset = offset, Size = new(0, 52), FitsWidth = true });
        purse.Add(new Row { Spacing = 16 });
        Label Add(string piece, Colour colour)
        {
            purse.AddPiece(piece, default, default);
            return purse.AddCaption("0", colour, Font.Digits);
        }

        UIMoneyAndInvestigate it = new() { moneyAmount = Add("dollar", Tone.Dollars) };
        purse.AddElement("Gap", new() { Size = new(0, 4) });
        it.investigateAmount = Add("finding", Tone.Findings);
        return purse.Add(it);
    }

    public void Init()
    {
        if (PlayerManager.instancePlayer?.inventory is not { } pockets || inventory == pockets) return;
        inventory = pockets;
        inventory.OnChangeMoney += ShowMoney;
        inventory.OnChangeInvestigate += ShowInvestigate;
        ShowMoney(inventory.money);
        ShowInvestigate(inventory.investigate);
    }

    protected override void Destroyed()
    {
        if (inventory == null) return;
        inventory.OnChangeMoney -= ShowMoney;
        inventory.OnChangeInvestigate -= ShowInvestigate;
    }

    void ShowMoney(int value) => moneyAmount.Text = value.ToString();
    void ShowInvestigate(int value) => investigateAmount.Text = value.ToString();
}
