namespace LanternsBelow;

/// <summary>Nobody's Churchyard, and Gallows Hill: no walls, no roof, but a fence, and the land behind it.</summary>
public static partial class Styles
{
    static readonly DoorLooks CemeteryGates = new("churchyard/iron"), FieldGates = new("colony/rails");

    public static readonly Template[] GraveyardDoors = [.. CemeteryGates.All, .. FieldGates.All];

    public static readonly Asset<RoomStyle>
        Graveyard = Outdoors("Graveyard", CemeteryGates, () => Churchyard.Land, "churchyard", "snow", "iron", new(0.31f, 0.38f, 0.56f), small: ["footprints", "crow_steps", "twigs", "crow_steps", "lost_ribbon", "footprints"], large: ["wreath", "footprints"]),
        Colony = Outdoors("Colony", FieldGates, () => GallowsHill.Land, "colony", "stubble", "rails", new(1.05f, 0.78f, 0.56f), small: ["leaves", "leaves2"], large: ["cart_ruts"]);

    static Asset<RoomStyle> Outdoors(string name, DoorLooks doors, Func<OpenLand> land, string sheet, string ground, string edges, Colour light, string[] small, string[] large) => new("Styles/" + name, () => new()
    {
        floor = [new(Picture(sheet, ground), FloorType.Earth)], walls = [Picture("lands", "railings")], ground = Picture(sheet, ground), doors = doors, edges = $"{sheet}/{edges}", ambientLight = light, isOpenAir = true,
        land = land().Lie, path = land().Tread, fence = land().Fence, strewn = new() { [Strewn.Small] = Pictures(sheet, small), [Strewn.Large] = Pictures(sheet, large) },
    });
}
