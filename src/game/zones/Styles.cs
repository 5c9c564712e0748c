namespace LanternsBelow;

/// <summary>How the landscapes look.</summary>
public static class Styles
{
    static readonly DoorLooks WoodenDoors = new("mansion"), StoneDoors = new("crypt");

    /// <summary>The doors, so that they are found by their paths.</summary>
    public static readonly Template[] Doors = [WoodenDoors.Top, WoodenDoors.Bottom, WoodenDoors.LeftRight, StoneDoors.Top, StoneDoors.Bottom, StoneDoors.LeftRight];

    public static readonly Asset<RoomStyle>
        Mansion = new("Styles/Mansion", () => new()
        {
            floor = [new(Picture("mansion", "floor"), FloorType.Wood)], walls = [Picture("mansion", "wall")],
            topDoor = WoodenDoors.Top, bottomDoor = WoodenDoors.Bottom, leftRightDoor = WoodenDoors.LeftRight,
        }),
        Catacombs = new("Styles/Catacombs", () => new()
        {
            floor = [new(Picture("crypt", "floor"), FloorType.Stone)], walls = [Picture("crypt", "wall")],
            topDoor = StoneDoors.Top, bottomDoor = StoneDoors.Bottom, leftRightDoor = StoneDoors.LeftRight,
            ambientLight = new(0.3f, 0.34f, 0.42f),
        });

    static Sprite Picture(string sheet, string name) => Sheet.Load("world/" + sheet).Sprites[name];
}
