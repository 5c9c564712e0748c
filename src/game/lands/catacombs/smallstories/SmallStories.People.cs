using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Small stories about people, alive or dead. <see cref="SmallStory"/> deals them out.</summary>
public static partial class SmallStories
{
    const string Calls = "IdaKettleCalls"; // counts in the save how many calls the heroes have answered

    public static readonly Template
        /// <summary>A woman who asks whom she mourns. Each answer is paid in another way, and best of all the name on a toe tag.</summary>
        Mourner = new("SmallStories/Mourner", it =>
        {
            it.AddPerson("mourner");
            it.Get<RoomItem>()!.isQuestObject = true;
            var spirit = it.Add<Spirit>();
            var leaves = Later(1.5f, Do(spirit.Disappear));

            var somebody = Talk(Texts.WomanInBlack, "mourner", Texts.SheThinks,
                Answer(Texts.MyCondolences, ChangeStats("Mind+8"), Drop(money: 30), leaves).Ends());
            var nobody = Talk(Texts.WomanInBlack, "mourner", Texts.OhWellThatIsAWeightOff,
                Answer(Texts.MyCondolences, ChangeStats("Mind-12"), Drop(items: "Wedding Ring"), leaves).Ends());
            var named = Talk(Texts.WomanInBlack, "mourner", Texts.BaritoneSheSaysAtOnce,
                Answer(Texts.MyCondolences, ChangeStats("Mind+12"), Drop(findings: 25), leaves).Ends()); // he keeps the toe tag, since Mr. Tull asks for it
            it.Asks(Talk(Texts.WomanInBlack, "mourner", Texts.IHaveTheFlowersTheHat, Answer(Texts.SomebodyWhoMadeYouLaugh, somebody),
                Answer(Texts.NobodyYouCanGoHome, nobody),
                Answer(Texts.WilliamPurdy, named).With("Toe Tag")));
            it.Get<QuestStatusHelper>()!.OnActivate += () => it.Active = false;
        }),

        /// <summary>Two sisters with an umbrella, which the hero may share. If he borrows it, he has to fight them.</summary>
        TwoSisters = new("SmallStories/TwoSisters", it =>
        {
            SceneObject one = Sister("SisterWithUmbrella", -0.45f), other = Sister("Sister", 0.5f);
            it.MetOnce(3, one.Says(Texts.ItNeverRainsDownHere), Later(3, other.Says(Texts.ThatIsWhyWeBringIt)), Later(7, one.Says(Texts.DidWeComeWithSomebody)),
                Later(10, other.Says(Texts.ThereIsRoomForThree)));

            var sisters = it.Add(new EnemySpot { enemies = [one.Get<EnemyNPC>()!, other.Get<EnemyNPC>()!] });
            var markGone = it.MarkDone(restore: () => other.Active = one.Active = false);
            sisters.OnFallen = markGone.Run;

            one.Asks(Talk(Texts.TwoSisters, "", Texts.ThereIsRoomForThreeSays,
                Answer(Texts.StandUnderIt, ChangeStats("Mind+10"), Line(Texts.ItDoesRainUnderThere)).Ends(),
                Answer(Texts.MayIBorrowIt, Drop(items: "Sword Umbrella"), Line(Texts.NowTheyAreGettingWet), Later(1.5f, Do(sisters.AttackPlayer))).Ends(),
                Answer(Texts.GoodEveningLadies)));

            SceneObject Sister(string name, float x) =>
                it.AddEnemyNPC(NewCultistMelee.Template, new(x, 0), name: name, picture: name.ToLowerInvariant()).Object;
        }),

        /// <summary>A foreman who asks the hero for his number. "Thirteen" is rewarded; "seven" brings an enemy.</summary>
        Foreman = new("SmallStories/Foreman", it =>
        {
            it.AddPerson("lurkerrifle");
            it.Get<RoomItem>()!.isQuestObject = true;
            it.MetOnce(3, it.Says(Texts.Number));

            var thirteen = Answer(Texts.Thirteen,
                Talk(Texts.Foreman, "lurkerrifle", Texts.ThirteenHeSays, Answer(Texts.MuchObliged, Drop(money: 50, findings: 5)).Ends()));
            var seven = Answer(Texts.Seven, it.Says(Texts.SevenIsStandingBehindYou), it.Releases(LurkerPick.Template, new(0, -2.6f), Drop(money: 15)));
            it.Asks(Talk(Texts.Foreman, "lurkerrifle", Texts.NumberNeverSeenYou, thirteen, seven,
                Answer(Texts.IDontWorkHere, Talk(Texts.Foreman, "lurkerrifle", Texts.NobodyWorksHereHeSays, thirteen, seven, Answer(Texts.IllThinkOfIt)))));
        }),

        /// <summary>A coffin in which a dead man knocks and asks who he is. One answer is rewarded, the other lets him out as an enemy.</summary>
        KnockingCoffin = new("SmallStories/KnockingCoffin", it =>
        {
            it.BeUsable("coffin_knocking", new(0.8f, 0.4f));
            it.MetOnce(3, Sound("effects/knocking"));

            var edith = Answer(Texts.Edith, Sound("effects/hit_wood"), Drop(money: 45, findings: 5), Line(Texts.EdithItWasOnTheTowels)).Ends();
            var plumber = Answer(Texts.Plumber, Sound("effects/hit_wood"),
                it.Releases(SlowZombie.Template, new(0, -0.9f), it.Says(Texts.ItWasTheWasher), Drop(items: "AidKit_Medium")));
            it.Asks(Talk(Texts.CoffinNailedShut, "", Texts.SomebodyIsKnockingFromInsideThree,
                Answer(Texts.WhosThere, Talk(Texts.CoffinNailedShut, "", Texts.IWasHopingThatYouCouldTell, edith, plumber)), Answer(Texts.WrongCoffin)),
                picture: "coffin_opened");
        }),

        /// <summary>A telephone on which Mrs. Kettle calls the wrong number, once in each run. Every time she remembers a little more.</summary>
        PartyLine = new("SmallStories/PartyLine", it =>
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
