using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The rats sit in parliament. Once their benches are empty, the pulpit is the hero's.</summary>
public static class PointOfOrder
{
    public static readonly Template Template = new("Catacombs/PointOfOrder", it =>
    {
        it.BeSpot();
        it.Asks(InAFight(Line(Texts.HouseIsSitting),
            Talk(Texts.Pulpit, "", Texts.HammerAnOrderPaper, Answer(Texts.Adjourned, Sound("effects/hit_wood"), Find(findings: 60), Line(Texts.CarriedByOneVote)).Ends(),
                Answer(Texts.NoFurtherQuestions))));
        it.Add(new MiniQuestHelper { templateName = "PointOfOrder" });
    });
}
