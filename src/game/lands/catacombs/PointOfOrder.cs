using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The pulpit in the parliament of the rats. Once they are beaten, the hero can close the session and is paid for it.</summary>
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
