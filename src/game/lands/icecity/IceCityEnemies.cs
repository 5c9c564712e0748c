namespace LanternsBelow;

/// <summary>Enemies that were once the members of an expedition.</summary>
public static class IceCityEnemies
{
    static readonly Colour Frost = new(0.7f, 0.88f, 1);

    public static readonly Template
        Cook = Dress("StayedCook", SlowZombie.Template),
        Carpenter = Dress("StayedCarpenter", LurkerPick.Template),
        Watch = Dress("StayedWatch", LurkerRifle.Template),
        Dancer = Dress("StayedDancer", SlowZombie.Template);

    static Template Dress(string name, Template kind) => kind.DressedAs(name).With(it =>
    {
        it.Get<SpriteRenderer>()!.Colour = Frost;
        it.Speaks(Frost,
            onSight: [Texts.YoureLateForYourWatch, Texts.WhoHadTheStove, Texts.ShutTheDoor, Texts.TheresTea, Texts.AreYouTheRelief,
                Texts.WipeYourFeetTheresSnowOut],
            inBattle: [Texts.NothingPersonal, Texts.KeepMoving, Texts.TwelveYearsAndNeverLate, Texts.ThisGoesInTheLog],
            dying: [Texts.WhoseWatchIsItNow, Texts.SoThatIsWhatFireWasLike, Texts.WakeMeAtEight]);
    });
}
