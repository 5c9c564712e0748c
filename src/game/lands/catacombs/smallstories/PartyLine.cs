using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A telephone on which Mrs. Kettle calls the wrong number, once in each run. Every time she remembers a little more.</summary>
public static class PartyLine
{
    const string Calls = "IdaKettleCalls";

    public static readonly Template Template = new("SmallStories/PartyLine", it =>
    {
        it.BeUsable("telephone", new(0.6f, 0.4f));
        it.Add(new QuestWaitAction { waitSeconds = 7, addRandomSeconds = 4, isLoop = true, OnWait = Ring });
        it.Asks(Serial(Calls, Call(Texts.IsThatTheExchange), Call(Texts.ItIsMeAgain), Call(Texts.ChairThatNobodySitsIn), Call(Texts.IFoundAHat),
            Call(Texts.SupperIsAtSeven)));

        void Ring()
        {
            if (it.Get<QuestCloseObject>() is { isOpen: false } ringing) Sound("effects/telephone").Run(ringing);
        }
    });

    static GamePlayEvent Call(int text) => Talk(Texts.TelephoneInADrawer, "idakettle", text,
        Answer(Texts.MrsKettleLoweImStillLooking, ChangeStats("Mind+12"), TurnPage(Calls)).By(HeroType.Detective).Ends(),
        Answer(Texts.SevenOclock, ChangeStats("Mind+8"), TurnPage(Calls)).Ends(),
        Answer(Texts.WrongNumberMaam).Ends());
}
