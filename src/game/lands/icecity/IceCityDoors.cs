using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Doors of the Ice City that want something before they open: one asks for chocolate, one waits until a tile is back in its picture.</summary>
public static class IceCityDoors
{
    public const string TileIsBack = "TheTileIsBack"; // the switch that opens the second one

    public static readonly DoorLooks
        Sweet = WaitingDoor.Make("icecity/five", "Sweet", () => new SweetTooth
        {
            request = Request(Texts.DoorWithASweetTooth, "icecity/five_top", Texts.ThereIsASlotAtTheHeight, Texts.PostTheChocolate, "Chocolate"),
        }),
        Keeper = WaitingDoor.Make("icecity/five", "Keeper", key: TileIsBack);

    public static readonly Template[] All = [.. Sweet.All, .. Keeper.All];

    /// <summary>Asks for chocolate if the hero has some, and else says what the door would like.</summary>
    sealed class SweetTooth : GamePlayEvent
    {
        public required GamePlayEvent request;

        public override void Run(object? sender)
        {
            bool hasSome = PlayerManager.instancePlayer!.inventory.CountOf(Item("Chocolate")) > 0;
            (hasSome ? request : Line(IceCityLines.ByHero(Texts.ItWouldLikeSomethingSweet, Texts.WeHaveNothingSweetOnUs))).Run(sender);
        }
    }
}
