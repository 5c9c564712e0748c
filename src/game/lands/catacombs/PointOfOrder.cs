using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A pulpit in the hall where the rats hold their parliament. After the fight the hero can close the session there, for a reward.</summary>
public static class PointOfOrder
{
    public static readonly Template Template = new("Catacombs/PointOfOrder", it =>
    {
        it.BeSpot();
        it.Asks(InAFight(Line(Texts.HouseIsSitting),
            Talk(Texts.Pulpit, "", Texts.HammerAnOrderPaper,
                Answer(Texts.Adjourned, Sound("effects/hit_wood"), Drop(findings: 60), Line(Texts.CarriedByOneVote)).Ends(),
                Answer(Texts.NoFurtherQuestions))));
        it.Add(new MiniQuestHelper { templateName = "PointOfOrder" });
    });
}
