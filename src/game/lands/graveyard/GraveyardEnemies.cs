namespace LanternsBelow;

/// <summary>The guests of the feast in the snow, who turn into enemies after a wrong answer.</summary>
public static class GraveyardEnemies
{
    static readonly Colour Sunday = new(0.86f, 0.9f, 1);

    public static readonly Template Caroller = Dress("Caroller"), CarolSinger = Dress("CarolSinger"), Mourner = Dress("Mourner");

    static Template Dress(string name) => NewCultistMelee.Template.DressedAs(name).With(it =>
    {
        it.Speaks(Sunday, onSight: [Texts.WeLaidAPlaceWeLitTheFire, Texts.SitDownItIsNobodysChair, Texts.AnotherGuest],
            inBattle: [Texts.WeSangAsHighAsWeCouldGo, Texts.YouWillStayForThePudding, Texts.WeOnlyWantToKnow, Texts.HoldStill],
            dying: [Texts.LeaveMyPlateWhereItIs, Texts.SoItWasMe, Texts.WhoWillSingTheLowPartNow]);
        var one = it.Get<UnitEnemy>()!;
        one.enemyBaseStats = new(health: 9, movementSpeed: 3.6f, sight: 16);
        one.meleeParams.allDamage = [new(DamageType.Physical, 2)];
    });
}
