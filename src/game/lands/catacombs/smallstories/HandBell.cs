using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A bell that, rung in a fight, kills all enemies of the room and costs the hero some of his mind.</summary>
public static class HandBell
{
    public static readonly Template Template = new("SmallStories/HandBell", it =>
    {
        it.BeUsable("handbell", new(0.5f, 0.4f));
        it.MetOnce(2.2f, Line(Texts.BellAndACard));
        it.Asks(InAFight(
            All(Sound("effects/handbell"), Shake(0.6f), new KillAllenemyInRoomEvent(), ChangeStats("Mind-15"), Line(Texts.TheyAllLieDown), it.Finish()),
            Line(Texts.NobodyHereToSendHome)));
    });
}
