using static LanternsBelow.SmallStories;

namespace LanternsBelow;

/// <summary>
/// A place where a small story may happen. Each time that a zone is entered anew, some are dealt out: those that go on from run to run, and
/// the next few of the others, so that two runs in a row never tell the same.
/// </summary>
public sealed class SmallStory : Component, IMakesWay, IDealtOut
{
    const string StoriesTold = "SmallStoriesTold";
    const int OthersInARun = 3;

    public static readonly Template Template = new("SmallStories/SmallStory", it => it.Add<SmallStory>());

    public void Deal(IEnumerable<Room> rooms, bool isAnew)
    {
        SmallStory[] places = [.. rooms.SelectMany(it => it.roomPropsContainer.AllBelow<SmallStory>(inactiveToo: true))];
        if (places.Length == 0) return;
        int told = Tale.Page(StoriesTold); // how many of the others have been dealt out in earlier runs
        if (isAnew) GameAchievemntsController.data.SetIntValue(StoriesTold, told + OthersInARun);
        else told = Math.Max(0, told - OthersInARun); // a resumed zone has the same stories again
        places.Shuffle();
        Template[] continued = [GameOfChess, PartyLine],
            others = [Mourner, KnockingCoffin, HandBell, Photograph, WeighBeam, Foreman, MusicBox, TwoSisters, VisitorsBook, Rota];
        var dealt = continued.Concat(Enumerable.Range(told, OthersInARun).Select(i => others[i % others.Length]));
        foreach (var (place, story) in places.Zip(dealt)) place.Tell(story);
    }

    void Tell(Template story)
    {
        var told = story.Instantiate(Position, parent: Object.Parent);
        if (told.Get<RoomItem>() is { } item) item.room = Object.GetAbove<Room>();
        Object.Active = false;
    }
}
