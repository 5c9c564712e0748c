using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Signs that can be read in the Realm of Nyarlathotep, and lines that the heroes say about things there.</summary>
public static class NyarlathotepLines
{
    const string Land = "Nyarlathotep";

    public static readonly Template[] All =
    [
        .. LineSpot.Each(Land, ("Playbill", Texts.TonightYou), ("InOils", Texts.ExitItSaysInOils), ("PaintedMat", Texts.WelcomeSaysTheMat),
            ("NumberNine", Texts.NumberNine), ("FeetBelow", Texts.MostCoatsHaveNoFeet), ("HouseRules", Texts.FlowersForAHit),
            ("HireBoard", Texts.MountsByTheHour), ("EatsAHat", Texts.ItIsEatingAHat), ("BrassPlate", Texts.TheyWantForNothing),
            ("StandingCoat", Texts.CoatStanding), ("ProudParent", Texts.ReservedForTheProudParent), ("Telegram", Texts.BreakALegSaysTheTelegram),
            ("TakenChair", Texts.ChairInTheMirrorIsTaken), ("Ducks", Texts.FortyOneDucksOnThePaper), ("NoImagination", Texts.DrawnFromLifeSays),
            ("GroupPortrait", Texts.FamilyAtTable), ("Menu", Texts.SoupNoEnd), ("OneEach", Texts.OneCourtesyAHead), ("AlmostAll", Texts.AllOfThisIsPretending),
            ("CheapSeat", Texts.CheapestSeat), ("NoStep", Texts.MindTheStepThereIsNone), ("Acts", Texts.ActOneAStreet), ("WantedYou", Texts.WantedYou),
            ("TheA", Texts.TheyAreAllLooking), ("TeaForFour", Texts.TeaForFour), ("NoLastPage", Texts.ScoreHasNoLastPage),
            ("StoodStill", Texts.MountsHaveNotNoticed), ("OutOfHisBox", Texts.HopedToBePutBack)),
        .. LineSpot.Each(Land, "touch_glass", ("HandInTheJar", Texts.HeWouldNotLetGo), ("BulbsForNobody", Texts.BulbsSpellNobody)),
        .. LineSpot.Each(Land, "touch_cloth", ("BehindHer", Texts.NobodyBehindHerHasSeenAPlay), ("HungToAir", Texts.GentlemanHungUpToAir)),
        .. LineSpot.Each(Land, ("YourCoat", [(HeroType.Thief, Texts.MyCapMyScarfMySize), (HeroType.Ghoul, Texts.OurNapkinInAFold)])),
    ];

    public static readonly Template
        FromTheNextRoom = new("Nyarlathotep/FromTheNextRoom", it => it.Add<FromTheNextRoom>()),

        /// <summary>What the Yellow King, a merchant, says when the hero meets him in this land.</summary>
        KingAtHome = new("Nyarlathotep/KingAtHome", it => it.MetOnce(3.6f, it.Says(Texts.OurOwnKitchen), Later(5, it.Says(Texts.SoupIsFromTheFirstAct))));
}

/// <summary>Plays a sound of the zone's boss in the other rooms, louder the nearer his room is: a call to tea, or an orchestra that tunes.</summary>
public sealed class FromTheNextRoom : Component
{
    const float FirstDelay = 3, Interval = 26; // seconds
    const float LongestDistance = 9; // tiles

    protected override void SwitchedOn()
    {
        float nearness = 0.2f * Object.GetAbove<Room>()!.conf.layer; // rooms of higher layers lie nearer to the boss's
        if (ZoneManager.instance?.Hero == HeroType.Ghoul)
            StartRoutine(PlayAgainAndAgain([AudioClip.Load("backgrounds/tuning")], nearness, Interval + FirstDelay));
        else StartRoutine(PlayAgainAndAgain(AudioClip.LoadTakes("effects/tea_call"), 0.15f + nearness, Interval));
    }

    IEnumerator<Wait> PlayAgainAndAgain(AudioClip[] takes, float volume, float interval)
    {
        yield return Wait.Seconds(FirstDelay);
        while (true)
        {
            float distance = LongestDistance * (1.2f - volume); // a loud sound also comes from nearer
            SoundManager.PlayAt(takes, Position + new Vector2(distance, 0), volume);
            yield return Wait.Seconds(interval);
        }
    }
}
