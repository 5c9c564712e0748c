namespace LanternsBelow;

/// <summary>The advice that a hero who dies in the fight against a sleeping god leaves for the next hero.</summary>
static class Lessons
{
    /// <param name="task">the text of the task that the hero had when he died</param>
    public static int After(int task) => task switch
    {
        // Dagon
        Texts.ThreeLampsShowHimTheWayIn or Texts.HeGropesAboutInTheDark => Texts.ThreeLampsAndNoHurry,
        Texts.WhatTheyAskLiesOnTheReef => Texts.WhatTheyAskLiesOnTheReef,
        // Cthulhu
        Texts.FourLampsStandRoundHisBed or Texts.FifthLampInTheMiddle => Texts.OneLampAndOnlyThose,
        Texts.RedWheelStiff => Texts.WheelKeepsWhatItWasTurned,
        Texts.EverybodyIsUp => Texts.TheyFollowWhoeverWalksClose,
        Texts.HeCountsThemLampByLamp => Texts.WhileHeCountsWaitInTheMiddle,
        // Shub-Niggurath
        Texts.SomewhereInThisWoodHearts or Texts.OneHeartKnocksAgain => Texts.WhereNoSnowLiesAHeartIsNear,
        Texts.LastHeartHoldsItsBreath => Texts.FirstWhoeverGuardsTheBowl,
        Texts.OneMoreGameThenBed or Texts.NowTheyCountAndYou or Texts.HerTurn => Texts.LittleTreesThatGiggle,
        Texts.TheyStampAbout => Texts.HerHandTakesWhoeverStandsUnderIt,
        // Nyarlathotep; after MaskWeepsNow come the tasks of four interludes
        Texts.TheyComeRoundWhileAnAltarStands or Texts.ForThisOneThereIsNothingToBreak => Texts.NotHimFirst,
        > Texts.MaskWeepsNow and <= Texts.MaskWeepsNow + 4 => Texts.WalkUpAndDownBeforeThem,
        Texts.OnePlaceIsEmpty or Texts.ThatOneWasRealEnoughToMind or Texts.ThereWasAGapInTheRow => Texts.WalkUpAndDownBeforeThem,
        Texts.OneStringLeft or Texts.MyOwnAltar => Texts.HeDoesWhateverIDo,
        Texts.LastPartIsMine => Texts.HeLeapsWhenILeap,
        // Azathoth
        Texts.TheyDanceUntilTheyDrop or Texts.PiperCanOnlyBeStruck or Texts.MissingBarGoesRound => Texts.PiperCanOnlyBeStruck,
        Texts.HeIsLooking => Texts.ThreeStrokesOfTheDrum,
        Texts.EchoYouCannotStrikeIt => Texts.EchoWantsToBeSeen,
        _ => 0,
    };
}
