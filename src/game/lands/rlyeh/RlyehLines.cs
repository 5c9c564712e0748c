using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What is written up on this ship, or city, and what one says about it.</summary>
public static class RlyehLines
{
    public static readonly Template[] Spots =
    [
        .. LineSpot.Each("Rlyeh",
            ("SeaAbove", 17006), ("Felicity", 17009), ("CornerChalk", 17060), ("Catalogue", 17089), ("TwoChairs", 17120), ("HouseStyle", 17121), ("SoupWaits", 17140),
            ("SlightLeak", 17184), ("TwoGifts", 17201),
            ("DoorPlate", 17260), ("Shuffleboard", 17280), ("Occupied", 17303), ("NotWanted", 17320), ("CallCard", 17340), ("OneShort", 17360), ("Bosun", 17500),
            ("Niece", 17501), ("Waiter", 17502)),
        .. LineSpot.Each("Rlyeh", ("WetCrown", [(HeroType.Professor, 17240), (HeroType.Ghoul, 17241)])),
        .. LineSpot.EachNear("Rlyeh", ("RingsReach", 17161), ("Groping", 17281)),
        .. from notice in ((string Name, int Text)[])[("BothUp", 17020), ("SlabNotice", 17040), ("BathRules", 17300), ("TuckedIn", 17160)]
           select new Template("Rlyeh/" + notice.Name, it => Read(it, RlyehProps.DeckNotice, notice.Text)),
        new("Rlyeh/LitCigarette", it => Read(it, Props.Solid("rlyeh", "ash_stand", 0.3f), 17220)),
        Heard("AcrossTheStairs", professor: 17021, ghoul: 17022),
    ];

    static void Read(SceneObject it, Template thing, int text)
    {
        it.BeUsable(thing, isOnMap: false);
        it.UsedOnce(Sound("effects/touch_wood"), Line(text));
    }

    /// <summary>A thought in the first moments of a fight.</summary>
    static Template Heard(string name, int professor, int ghoul) =>
        new("Rlyeh/" + name, it => it.EnteredOnce(Later(3, InAFight(Line((HeroType.Professor, professor), (HeroType.Ghoul, ghoul)), Do(() => { })))));
}
