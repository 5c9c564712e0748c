using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Enemies from a rival expedition, and the gong that calls them to tea.</summary>
public static class DesertEnemies
{
    const float TeaTime = 6;

    static readonly Colour khaki = new(0.95f, 0.88f, 0.68f);

    public static readonly Template
        Digger = Dress(NewCultistMelee.Template, "ExpeditionDigger"), Rifle = Dress(NewCultistRifle.Template, "ExpeditionRifle"),
        Gunner = Dress(NewCultistGunner.Template, "ExpeditionGunner"), Mage = Dress(NewCultistMage.Template, "ExpeditionMage"),

        /// <summary>A gong that makes all enemies stop fighting and go to the tea table, once, except those who have just been hit.</summary>
        TeaGong = new("Desert/TeaGong", it =>
        {
            it.BeUsable(DesertProps.CampGong, isOnMap: false);
            it.Add(new RoomObjectTrigger { gamePlayEvents = [Sound("effects/gong"), Shake(0.15f), Do(() => CallToTea(it))] });
            it.MetOnce(2, Line(Texts.TeaItSays));
        });

    static Template Dress(Template kind, string name) => kind.DressedAs(name).With(it => it.Speaks(khaki,
        onSight: [Texts.TrespassersInTrenchB, Texts.ThatIsOurNoon, Texts.YouAreStandingOnTheNinth, Texts.NoVisitorsBeforeTheLecture],
        inBattle: [Texts.LabelItLater, Texts.NotOnTheMosaic, Texts.BrushFirstThenBullets, Texts.WhoHasTheGoodTrowel],
        dying: [Texts.CatalogueMe, Texts.OhItWasOnlyASpoon, Texts.PutMeInWithTheBeads, Texts.IHadATheory, Texts.WhoSignsForMe]));

    static void CallToTea(SceneObject gong)
    {
        var room = gong.GetAbove<Room>()!;
        var table = gong.Position + new Vector2(-2.4f, -0.7f);
        room.CallEnemies(it => it.currentState != it.hit, TeaTime, table, apart: new(0.95f, 0));
        float delay = 0.5f;
        foreach (var (guest, text) in room.enemyList.Where(it => !it.isDead).Zip((int[])[Texts.Tea, Texts.MilkFirst]))
        {
            Later(delay, Do(() =>
            {
                if (!guest.isDead) GameUIMessages.DisplayUnitText(text, khaki, guest.Object);
            })).Run(gong);
            delay += 1.8f;
        }
    }
}
