using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Small stories about things to use. <see cref="SmallStory"/> deals them out.</summary>
public static partial class SmallStories
{
    const string Moves = "ChessMoves";

    public static readonly Template
        /// <summary>A bell that, rung in a fight, kills all enemies of the room and costs the hero some of his mind.</summary>
        HandBell = new("SmallStories/HandBell", it =>
        {
            it.BeUsable("handbell", new(0.5f, 0.4f));
            it.MetOnce(2.2f, Line(Texts.BellAndACard));
            it.Asks(InAFight(
                All(Sound("effects/handbell"), Shake(0.6f), new KillAllenemyInRoomEvent(), ChangeStats("Mind-15"), Line(Texts.TheyAllLieDown), it.Finish()),
                Line(Texts.NobodyHereToSendHome)));
        }),

        /// <summary>A music box that slows time for three seconds in a fight. In peace, it restores some of the hero's mind.</summary>
        MusicBox = new("SmallStories/MusicBox", it =>
        {
            it.BeUsable("music_box", new(0.5f, 0.4f));
            it.MetOnce(2.2f, Line(Texts.MusicBoxWoundUpTight));
            var slow = it.Add(new SlowTime { timScaleEffect = 0.4f });
            it.Asks(All(
                Sound("effects/music_box"), it.Finish(),
                InAFight(All(Do(slow.Activate), Later(0.3f, Line(Texts.FourBarsTheyAreAllWaiting)), Later(3.2f, Do(slow.Stop))),
                    All(ChangeStats("Mind+8"), Line(Texts.FourBarsICouldNearly)))), picture: "music_box_open");
        }),

        /// <summary>A pair of scales that buys memories: it gives money or findings for some of the hero's mind.</summary>
        WeighBeam = new("SmallStories/WeighBeam", it =>
        {
            it.BeUsable("weighbeam", new(0.7f, 0.4f));
            it.Asks(Talk(Texts.WeighBeam, "", Texts.WeBuySummersFacesAndLast,
                Answer(Texts.Summer, ChangeStats("Mind-10"), Drop(money: 70), Line(Texts.ThereWasALakeInIt)).Ends(),
                Answer(Texts.Face, ChangeStats("Mind-22"), Drop(findings: 60, items: "AidKit_Big"), Line(Texts.PeopleUsedToSay)).Ends(),
                Answer(Texts.NothingToday)), picture: "weighbeam_paid");
        }),

        /// <summary>A duty board on which the hero can choose which enemies he meets from then on.</summary>
        Rota = new("SmallStories/Rota", it =>
        {
            it.BeUsable("rota", new(0.9f, 0.4f));
            it.Asks(Talk(Texts.Rota, "", Texts.TonightItSays, Put(Texts.PutDownTheMedicalSchool, "Medical School"),
                Put(Texts.PutDownTheNightShift, "Night Shift"), Put(Texts.PutDownTheDrains, "Out of the Drains"), Answer(Texts.LeaveItAsItIs)),
                picture: "rota_changed");

            AnswerItem Put(int text, string shift)
            {
                var change = ChangeEnemies(shift);
                return Answer(text, it.MarkDone(restore: change.Run, $"Rota, {shift}"), change, Line(Texts.SomewhereSomebodyIsLooking)).Ends();
            }
        }),

        /// <summary>A visitors' book that shuts the doors until the hero has signed: his name restores some of his mind, "nobody" brings money.</summary>
        VisitorsBook = new("SmallStories/VisitorsBook", it =>
        {
            it.BeUsable("visitors_book", new(0.7f, 0.4f));

            // the doors shut soon after the hero has come in, and open when he signs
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
            it.Get<QuestStatusHelper>()!.OnActivate += () => entered.isStarted = true; // the same in a resumed zone
        }),

        /// <summary>A photograph of the room that it stands in. A figure in it comes nearer each time that the hero looks, and is an enemy at last.</summary>
        Photograph = new("SmallStories/Photograph", it =>
        {
            it.BeUsable("photograph_0", new(0.8f, 0.4f));
            var look = it.Add(new QuestChangeSprite
            {
                spriteRenderer = it.Get<SpriteRenderer>()!, sprites = [.. Enumerable.Range(0, 4).Select(i => Picture($"photograph_{i}"))],
            });
            var slow = it.Add(new SlowTime { timScaleEffect = 0.35f });
            int[] lines = [Texts.PhotographOfThisRoom, Texts.SomebodyStandsInTheDoor, Texts.HeIsStandingRightBehindMe];
            int looks = 0;

            var behindYou = it.Releases(LurkerPick.Template, new(0, -2.4f), Line(Texts.NowThereAreTwoOfUsInIt), Drop(money: 20, findings: 12));
            it.Asks(Do(() =>
            {
                Line(lines[looks]).Run();
                look.ChangeSprite(looks);
                looks++;
                if (looks < lines.Length) return;
                it.Get<QuestCloseObject>()!.SetOpentStatus(); // otherwise a second look meanwhile would call another enemy
                slow.Activate();
                Later(0.7f, behindYou, Do(slow.Stop)).Run();
            }), picture: "photograph_3");
        }),

        /// <summary>A game of chess against a dead man in a drawer. One move can be made in each run.</summary>
        GameOfChess = new("SmallStories/GameOfChess", it =>
        {
            it.BeUsable("chess_0", new(0.8f, 0.5f));
            var board = it.Add(new QuestChangeSprite
            {
                spriteRenderer = it.Get<SpriteRenderer>()!, sprites = [.. Enumerable.Range(0, 6).Select(i => Picture($"chess_{i}"))],
            });
            it.Add(new EnterToRoomEventTrigger { OnEnterRoom = () => board.ChangeSprite(Math.Min(Page(Moves), board.sprites.Length - 1)) });

            GamePlayEvent thinks = All(Drop(findings: 8), Line(Texts.DrawerShutsToThink)), won = Drop(items: "Stopped Watch");
            it.Asks(Serial(Moves, Turn(Texts.WhiteToMove, Texts.MoveThePawn, thinks), Turn(Texts.SomebodyHasAnswered, Texts.MoveTheKnight, thinks),
                Turn(Texts.YourKnightHasBeenTaken, Texts.MoveTheQueen, thinks), Turn(Texts.CheckThereIsANote, Texts.PutTheBishopBetween, thinks),
                Turn(Texts.BlackKingLiesDown, Texts.TakeTheWatch, won), All(Line(Texts.PiecesAreInTheirBox), ChangeStats("Mind+5"), it.Finish())));
        });

    static AnswerItem Sign(int name, HeroType hero) => Answer(name, ChangeStats("Mind+6"), Line(Texts.ItDoesOneGoodToSee)).By(hero).Ends();

    static DialogEvent Turn(int position, int move, GamePlayEvent then) =>
        Talk(Texts.GameOfChess, "", position, Answer(move, TurnPage(Moves), then).Ends(), Answer(Texts.NotNow));
}
