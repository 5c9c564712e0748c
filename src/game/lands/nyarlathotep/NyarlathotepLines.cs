using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What there is to read in the Realm, and what is said about it. Each is placed where the thing stands that it is about.</summary>
public static class NyarlathotepLines
{
    const string Land = "Nyarlathotep";

    public static readonly Template[] All =
    [
        .. LineSpot.Each(Land,
            ("Playbill", 18008), ("InOils", 18009), ("PaintedMat", 18022), ("NumberNine", 18023), ("FeetBelow", 18040), ("HouseRules", 18060), ("HireBoard", 18080),
            ("EatsAHat", 18081), ("BrassPlate", 18110), ("StandingCoat", 18095), ("ProudParent", 18096),
            ("Telegram", 18700), ("TakenChair", 18701), ("Ducks", 18121), ("NoImagination", 18140), ("GroupPortrait", 18141), ("Menu", 18182), ("OneEach", 18200),
            ("AlmostAll", 18220), ("CheapSeat", 18724),
            ("NoStep", 18740), ("Acts", 18760), ("WantedYou", 18780), ("TheA", 18802), ("TeaForFour", 18268), ("NoLastPage", 18286)),
        .. LineSpot.Each(Land, ("YourCoat", [(HeroType.Thief, 18041), (HeroType.Ghoul, 18042)])),
    ];

    public static readonly Template
        /// <summary>One room nearer each time: somebody calls the girl to tea, and an orchestra looks for its A.</summary>
        FromTheNextRoom = new("Nyarlathotep/FromTheNextRoom", it => it.Add<FromTheNextRoom>()),

        /// <summary>He cooks here as he does at home.</summary>
        KingAtHome = new("Nyarlathotep/KingAtHome", it => it.MetOnce(3.6f, it.Says(18180), Later(5, it.Says(18181))));
}

/// <summary>Who waits in the last room is heard in all others, and each time from nearer.</summary>
public sealed class FromTheNextRoom : Component
{
    const float First = 3, Again = 26, Away = 9;

    protected override void SwitchedOn()
    {
        float nearness = 0.2f * Object.GetAbove<Room>()!.conf.layer;
        if (ZoneManager.instance?.Hero == HeroType.Ghoul) StartRoutine(Sounding("backgrounds/tuning", nearness, Again + First));
        else StartRoutine(Sounding("effects/tea_call", 0.15f + nearness, Again));
    }

    IEnumerator<Wait> Sounding(string sound, float volume, float every)
    {
        yield return Wait.Seconds(First);
        while (true)
        {
            SoundManager.PlayAt(sound.StartsWith("effects", StringComparison.Ordinal) ? AudioClip.LoadTakes(sound) : [AudioClip.Load(sound)],
                Position + new Vector2(Away * (1.2f - volume), 0), volume);
            yield return Wait.Seconds(every);
        }
    }
}
