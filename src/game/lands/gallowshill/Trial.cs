using static LanternsBelow.GallowsHillEnemies;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A trial behind shut doors. The clerk asks which of three witnesses has lied. The right answer is that all have: it opens the doors. If the hero names one of
/// them, or hits one of the people, all attack him, and the doors open when the fight is over.
/// </summary>
public static class Trial
{
    public static readonly Template Template = new("GallowsHill/Trial", it =>
    {
        var clerk = it.AddEnemyNPC(Buckled, new(-1.7f, 2.4f)).Object;
        AddPeople(Goodwife, (-1.5f, 0), (0, 0.2f), (1.5f, 0)); // the three witnesses
        AddPeople(Goodwife, (-5.1f, -1.2f)); // this one and the next three sit on the benches
        AddPeople(Buckled, (-4.1f, -3));
        AddPeople(Goodwife, (4.2f, -1.2f));
        AddPeople(Buckled, (5.1f, -3));

        var doors = it.Add(new QuestLockDoor { isLock = true, waitsFor = clerk });
        FestivalRoomController court = new() { speaker = clerk, waitSecondForStartDialog = 2 };
        var markWon = it.MarkDone(restore: End, "TrialWon");
        var markFought = it.MarkDone(restore: EndWithoutPeople, "TrialFought");
        // the first answer, which a hurried player takes, accuses no witness, but repeats the question
        court.dialog = AskWhoLied(Answer(Texts.SayThatAgain, AskWhoLied()));
        it.AddChild("Court").Add(court);
        var fight = it.Add<LastToFall>();
        fight.OnQuiet = _ => markFought.Run();
        court.OnAttack = Attack;

        void AddPeople(Template kind, params (float X, float Y)[] places)
        {
            foreach (var (x, y) in places) it.AddEnemyNPC(kind, new(x, y), isMirrored: x > 0);
        }

        DialogEvent AskWhoLied(params AnswerItem[] first) => Talk(Texts.Clerk, "clerk", Texts.ThreeHaveSworn,
        [
            .. first, Accuse(Texts.GoodyHale), Accuse(Texts.GoodyMarsh), Accuse(Texts.GoodyToll),
            Answer(Texts.AllThreeIWasDippingCandles, Sound("effects/geese"), Talk(Texts.Clerk, "clerk", Texts.ClerkLooksAtHisCandle,
                Answer(Texts.GoodEveningToYouAll, markWon, Do(doors.Unlock), ChangeStats("Mind+5")))),
        ]);

        AnswerItem Accuse(int witness) => Answer(witness, clerk.Says(Texts.ThenTwoWereHonest)).Word(FestivalRoomController.WrongAnswer); // all attack

        void Attack()
        {
            doors.Unlock(); // the enemies keep the doors shut from here on
            fight.Begin();
            it.GetAbove<Room>()!.CallEnemies(_ => true, seconds: 1, PlayerManager.instancePlayer!.Position); // they turn to him first
        }

        void End()
        {
            court.isActivate = true;
            doors.isLock = false;
        }

        void EndWithoutPeople()
        {
            End();
            foreach (var one in it.AllBelow<EnemyNPC>(inactiveToo: true)) one.Object.Active = false;
        }
    });
}
