using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Doors of the Ice City that want something first: one is fond of chocolate, one waits for its picture to be put right.</summary>
public static class IceCityDoors
{
    /// <summary>Switched when the fallen tile is where it belongs.</summary>
    public const string TileIsBack = "TheTileIsBack";

    public static readonly DoorLooks
        Sweet = WaitingDoor.Make("icecity/five", "Sweet",
            () => new SweetTooth { request = Ask(Texts.DoorWithASweetTooth, "icecity/five_top", Texts.ThereIsASlotAtTheHeight, Texts.PostTheChocolate, "Chocolate") }),
        Keeper = WaitingDoor.Make("icecity/five", "Keeper", key: TileIsBack);

    public static readonly Template[] All = [.. Sweet.All, .. Keeper.All];

    /// <summary>It asks only whoever has some. The others hear what they have instead.</summary>
    sealed class SweetTooth : GamePlayEvent
    {
        public required GamePlayEvent request;

        public override void Run(object? sender)
        {
            bool hasSome = PlayerManager.instancePlayer!.inventory.allItems.Any(it => it.isOccupied && it.item!.data!.Id == "Chocolate");
            (hasSome ? request : Line(IceCityLines.ByHero(Texts.ItWouldLikeSomethingSweet, Texts.WeHaveNothingSweetOnUs))).Run(sender);
        }
    }
}
