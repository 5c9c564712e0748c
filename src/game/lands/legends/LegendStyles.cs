using static LanternsBelow.MansionStyles;
using static LanternsBelow.Styles;

namespace LanternsBelow;

/// <summary>The styles of the rooms where the hero fights the sleeping gods: only a ground on which the arena stands, without walls and doors.</summary>
public static class LegendStyles
{
    public static readonly Asset<RoomStyle>
        SleepersHall = Arena("SleepersHall", "sleepershall", "hall_water", new(0.34f, 0.5f, 0.5f),
            it => it.strewn = new(it.strewn) { [Strewn.Large] = Pictures("sleepershall", "hall_pool") }),
        LastBars = Arena("LastBars", "lastbars", "void", new(0.42f, 0.34f, 0.58f)),
        OldestWood = Arena("OldestWood", "oldestwood", "snow", new(0.3f, 0.36f, 0.52f), it =>
        {
            it.isOpenAir = true;
            it.strewn = new() { [Strewn.Small] = Pictures("oldestwood", "snow_bush") };
        }),
        Reef = Arena("Reef", "longcall", "reef_rock", new(0.42f, 0.55f, 0.66f), it =>
        {
            it.floor = [new(Picture("longcall", "reef_rock"), FloorType.Water, shininiss: 0.3f)];
            it.strewn = new(it.strewn) { [Strewn.Large] = Pictures("inlays", "weed", "moss", "coins") };
        }),
        Understudy = Arena("Understudy", "understudy", "pit", new(0.4f, 0.32f, 0.42f));

    static Asset<RoomStyle> Arena(string name, string sheet, string ground, Colour light, Action<RoomStyle>? further = null) => InHouse(name, it =>
    {
        it.ground = Picture(sheet, ground);
        it.ambientLight = light;
        it.rim = null;
        it.floor = [new(it.ground, FloorType.Stone)];
        further?.Invoke(it);
    });
}
