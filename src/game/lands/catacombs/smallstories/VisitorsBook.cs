using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A visitors' book that shuts the doors until the hero has signed: his name restores some of his mind, "nobody" brings money.</summary>
public static class VisitorsBook
{
    public static readonly Template Template = new("SmallStories/VisitorsBook", it =>
    {
        it.BeUsable("visitors_book", new(0.7f, 0.4f));

        var doors = it.Add<QuestLockDoor>();
        var locking = it.Add(new QuestGameplayEventHelper
        {
            gamePlayEvents = [Sound("effects/door_shut"), Shake(), Do(doors.Lock), Line(Texts.DoorsWouldLikeMeToSign)],
            OnOpen = doors.Unlock,
        });
        var entered = it.Add(new EnterToRoomEventTrigger { delay = 1.5f, OnEnterRoom = locking.Run });

        var book = it.Asks(Talk(Texts.VisitorsBook, "", Texts.EverybodySignsOutItSays,
            Sign(Texts.GusLowe, HeroType.Detective), Sign(Texts.CorneliusTibbetByName, HeroType.Professor), Sign(Texts.PrudenceWickByName, HeroType.Witch),
            Sign(Texts.DotMalloy, HeroType.Thief), Sign(Texts.MrTullByName, HeroType.Ghoul),
            Answer(Texts.Nobody, Drop(money: 40), ChangeStats("Mind-6"), Line(Texts.SomebodyLeftATipForNobody)).Ends()));
        book.OnOpen += () =>
        {
            entered.isStarted = true; // a hero who signs before the doors shut is not locked in
            locking.Open();
        };
        it.Get<QuestStatusHelper>()!.OnActivate += () => entered.isStarted = true;
    });

    static AnswerItem Sign(int name, HeroType hero) => Answer(name, ChangeStats("Mind+6"), Line(Texts.ItDoesOneGoodToSee)).By(hero).Ends();
}
