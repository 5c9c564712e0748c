using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>Looks of the rooms in Nobody's Churchyard, which have a fence and the land behind it instead of walls and a roof.</summary>
public static class GraveyardStyles
{
    static readonly (string Size, string Ground) GrassPatch = ("wide", "grass"), ThawedRing = ("ring", "thaw");

    static readonly OpenLand Land = new("churchyard")
    {
        hollows = new()
        {
            ["Yew"] = GrassPatch, ["RibbonYew"] = GrassPatch, ["FestivalFire"] = ThawedRing, ["FestivalAsh"] = ThawedRing, ["Pyre"] = ThawedRing,
        },
        // "" leaves a place empty, and a picture that is named twice comes twice as often
        beyond = ["yew", "yew2", "yew3", "yew4", "headstone", "headstone", "headstone2", "headstone2", "headstone3", "headstone3", "headstone4", "headstone4",
            "headstone", "urn_angel", "", "", "", ""],
        weather = Atmosphere.Snowfall,
    };

    static readonly DoorLooks CemeteryGates = new("churchyard/iron");

    public static readonly Template[] GraveyardDoors = CemeteryGates.All;

    public static readonly Asset<RoomStyle>
        Graveyard = Outdoors("Graveyard", CemeteryGates, Land, "churchyard", "snow", "iron", new(0.31f, 0.38f, 0.56f),
            small: ["footprints", "crow_steps", "twigs", "crow_steps", "lost_ribbon", "footprints"], large: ["wreath", "footprints"]),
        Chapel = new("Styles/Chapel", () => CatacombsStyles.Catacombs.Value.With(it =>
        {
            it.floor = [new(Picture("crypt", "floor"), FloorType.Stone)];
            it.walls = [Picture("crypt", "wall_ashlar")];
            it.ambientLight = new(0.40f, 0.44f, 0.56f);
        }));

    /// <summary>Makes the look of an open-air room, here or in another land.</summary>
    /// <param name="sheet">the sheet with the pictures of its ground, its edges, and the small and large things that lie about there</param>
    internal static Asset<RoomStyle> Outdoors(string name, DoorLooks doors, OpenLand land, string sheet, string ground, string edges, Colour light,
        string[] small, string[] large, string cupboard = "churchyard/tool_box") =>
        new("Styles/" + name, () => new()
        {
            floor = [new(Picture(sheet, ground), FloorType.Earth)], walls = [Picture("lands", "railings")], ground = Picture(sheet, ground), doors = doors,
            edges = $"{sheet}/{edges}", ambientLight = light, isOpenAir = true,
            cupboards = [cupboard],
            addToRoom = land.DrawGround, path = land.DrawPath, fence = land.BuildFence, turnable = Pictures(sheet, large),
            strewn = new() { [Strewn.Small] = Pictures(sheet, small), [Strewn.Large] = Pictures(sheet, large) },
        });
}
