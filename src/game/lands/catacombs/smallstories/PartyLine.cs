using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A telephone on which Mrs. Kettle calls the wrong number, once in each run. Every time she remembers a little more.</summary>
public static class PartyLine
{
    const string Calls = "IdaKettleCalls";
    const int FirstCall = Texts.IsThatTheExchange;

    public static readonly Template Template = new("SmallStories/PartyLine", it =>
    {
        it.BeUsable("telephone", new(0.6f, 0.4f));
        it.Add(new QuestWaitAction { waitSeconds = 7, addRandomSeconds = 4, isLoop = true, OnWait = Ring });
        it.Asks(Serial(Calls, Call(0), Call(1), Call(2), Call(3), Call(4)));

        void Ring()
        {
            if (it.Get<QuestCloseObject>() is { isOpen: false } ringing) Sound("effects/telephone").Run(ringing);
        }
    });

    static GamePlayEvent Call(int number) => Talk(Texts.TelephoneInADrawer, "idakettle", FirstCall + number,
        Answer(Texts.MrsKettleLoweImStillLooking, ChangeStats("Mind+12"), TurnPage(Calls)).By(HeroType.Detective).Ends(),
        Answer(Texts.SevenOclock, ChangeStats("Mind+8"), TurnPage(Calls)).Ends(),
        Answer(Texts.WrongNumberMaam).Ends());
}
