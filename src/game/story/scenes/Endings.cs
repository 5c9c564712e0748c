using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The last scene of each hero's last chapter: the player chooses how it ends, and gets the book about the god whom the hero fights next.</summary>
public static class Endings
{
    public const string SecondPlate = "SecondPlate";

    /// <summary>What is added to the number of an answer's text for that of the reply, and for that of the hero's last word.</summary>
    const int ReplyOffset = 50, LastWordOffset = 60;
    const float SilentSeconds = 3.5f; // after the hero's last word

    public static readonly Template Template = new("Chapters/Ending", it =>
    {
        var doors = it.Add<QuestLockDoor>();
        var telephoned = it.Add(new QuestSetGameplayAchivement { achivement = new(SecondPlate, "3") }); // shows a photograph in the hub
        (HeroType Hero, SceneObject Thing)[] ends =
        [
            (HeroType.Detective, End("ending_telephone", Texts.Telephone, Texts.MrsKettleItsMePutTheSecond, "Blessings of Dagon", telephoned.OnSet)),
            (HeroType.Professor, End("ending_page", Texts.TitlePage, Texts.TibbetAndTibbet, "Revelations of Cthulhu")),
            (HeroType.Thief, End("ending_bed", Texts.ChildsBed, Texts.LeaveBothShoes, "Book of Iod")),
            (HeroType.Witch, End("ending_book", Texts.ParishBook, Texts.CandleMaker, "The Arcana of Osvaldrine")),
            (HeroType.Ghoul, End("ending_lectern", Texts.EmptyLectern, Texts.ReadTheNames, "The Piper's Score")),
        ];
        bool isTold = false;

        it.Add(new EnterToRoomEventTrigger { OnEnterRoom = ShutIn });
        var quiet = it.Add(new RoomQuietTrigger { delay = 3 });
        quiet.gamePlayEvents = [Do(() =>
        {
            if (!doors.isLock) return;
            var end = Array.Find(ends, one => one.Hero == PlayerManager.instancePlayer!.heroType).Thing;
            end.Active = true;
            end.Get<Glance>()!.Show();
            doors.waitsFor = end;
            ZoneManager.instance!.AdjustNavMaps(); // the thing stands in the way now
            Sound(end == ends[0].Thing ? "effects/telephone" : "effects/vanish").Run(end.Get<QuestCloseObject>());
        })];

        void ShutIn()
        {
            if (IsLastChapter && !isTold) doors.Lock();
        }

        // text: the name of the thing, before that of its question; answer: the first of two answers; first: called if the player chooses that one
        SceneObject End(string picture, int text, int answer, string book, Action? first = null)
        {
            var thing = it.AddChild(picture);
            thing.BeUsable(picture, new(0.9f, 0.4f));
            thing.AddFlame(new(0, 1.4f));
            thing.Add(new Glance { words = text }); // words about doors would spoil the end of a story
            thing.Active = false;
            GamePlayEvent[] told =
            [
                thing.Finish(), Do(() =>
                {
                    isTold = true;
                    doors.Unlock();
                }),
                new StoryComplete(), Receive(money: 0, book),
                new UnlockInfoEvent { info = new() { item = Item(book), messageUnlock = Texts.EnteredInTheRegister } },
            ];
            thing.Asks(Talk(text, "", text + 1, Say(0, Do(() => first?.Invoke())), Say(1)));
            thing.Get<QuestStatusHelper>()!.OnActivate += () => isTold = true;
            return thing;

            AnswerItem Say(int which, params GamePlayEvent[] also)
            {
                int words = answer + which;
                return Answer(words, Talk(text, "", words + ReplyOffset,
                    Answer(words + LastWordOffset, Do(() => thing.Get<QuestCloseObject>()!.SetOpentStatus()), Later(SilentSeconds, Tell(also))))
                    .OnBlack($"{picture}_{which}"));
            }

            // all in one moment: a player who leaves the game before is asked again
            GamePlayEvent Tell(GamePlayEvent[] also) => Do(() => All([.. also, .. told]).Run(thing.Get<QuestCloseObject>()));
        }
    });

    static bool IsLastChapter => StoryController.currentStory?.caseData.zoneList is { isPreCompleted: true, isConrete: false };
}
