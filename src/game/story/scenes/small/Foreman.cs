using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>He has never seen anybody, and asks for a number. The hero drew his at the coal chute.</summary>
public static class Foreman
{
    public static readonly Template Template = new("SmallStories/Foreman", it =>
    {
        it.AddPerson("lurkerrifle");
        it.Get<RoomItem>()!.isQuestObject = true;
        it.MetOnce(3, it.Says(22906));

        var thirteen = Answer(11902, Talk(11900, "lurkerrifle", 11905, Answer(11908, Find(money: 50, findings: 5)).Ends()));
        var seven = Answer(11904, it.Says(11907), it.Releases(LurkerPick.Template, new(0, -2.6f), Find(money: 15)));
        it.Asks(Talk(11900, "lurkerrifle", 11901, thirteen, seven, Answer(11903, Talk(11900, "lurkerrifle", 11906, thirteen, seven, Answer(11909)))));
    });
}
