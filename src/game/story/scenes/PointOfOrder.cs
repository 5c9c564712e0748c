using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The rats sit in parliament. Once their benches are empty, the pulpit is the hero's.</summary>
public static class PointOfOrder
{
    public static readonly Template Template = new("Catacombs/PointOfOrder", it =>
    {
        it.BeSpot();
        it.Asks(InAFight(Line(11964), Talk(11960, "", 11961, Answer(11962, Sound("effects/hit_wood"), Find(findings: 60), Line(11965)).Ends(), Answer(11963))));
        it.Add(new MiniQuestHelper { templateName = "PointOfOrder" });
    });
}
