namespace LanternsBelow;

/// <summary>Cultists of the jungle: they fight like any others, but wear antlers, and say other things.</summary>
public static class JungleEnemies
{
    static readonly Colour Leaf = new(0.72f, 0.86f, 0.5f);

    public static readonly Template Mage = Dress("KinMage", NewCultistMage.Template), Melee = Dress("KinMelee", NewCultistMelee.Template);

    static Template Dress(string name, Template kind) => kind.DressedAs(name).With(it => it.Speaks(Leaf,
        onSight: [Texts.HaveYouMetMother, Texts.MindTheFloor, Texts.ThereIsAlwaysRoomForOneMore, Texts.YoullWantFeedingUp, Texts.LeaveYourBoots],
        inBattle: [Texts.DontStepOnYourSister, Texts.ShellBeSoPleased, Texts.SheSaidToBringYouWhole, Texts.ItOnlyItchesTillYouBud],
        dying: [Texts.PlantMeByTheWater, Texts.IllBeUpInSpring, Texts.WaterMeOnSundays, Texts.TellMotherIWentToSeed]));
}
