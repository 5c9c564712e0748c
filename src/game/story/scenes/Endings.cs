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
        (HeroType Hero, SceneObject Thing)[] endings =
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
            var hero = PlayerManager.instancePlayer!.heroType;
            var thing = Array.Find(endings, one => one.Hero == hero).Thing;
            thing.Active = true;
            thing.Get<Glance>()!.Show();
            doors.waitsFor = thing;
            ZoneManager.instance!.AdjustNavMaps(); // the thing stands in the way now
            Sound(hero == HeroType.Detective ? "effects/telephone" : "effects/vanish").Run(thing.Get<QuestCloseObject>());
        })];

        void ShutIn()
        {
            if (IsLastChapter && !isTold) doors.Lock();
        }

        // Makes the thing that asks the last question. The dialog goes: question, one of two answers, reply, the hero's last word.
        // After some seconds of silence the story is complete, the doors open, and the hero receives the book.
        // In the table of texts the question comes after the name of the thing, and the second answer after the first.
        SceneObject End(string picture, int name, int firstAnswer, string book, Action? onFirstAnswer = null)
        {
            var thing = it.AddChild(picture);
            thing.BeUsable(picture, new(0.9f, 0.4f));
            thing.AddFlame(new(0, 1.4f));
            thing.Add(new Glance { words = name }); // words about doors would spoil the end of a story
            thing.Active = false;
            GamePlayEvent[] afterSilence =
            [
                thing.Finish(), Do(() =>
                {
                    isTold = true;
                    doors.Unlock();
                }),
                new StoryComplete(), Receive(money: 0, book),
                new UnlockInfoEvent { info = new() { item = Item(book), messageUnlock = Texts.EnteredInTheRegister } },
            ];
            thing.Asks(Talk(name, "", says: name + 1, Choice(0, Do(() => onFirstAnswer?.Invoke())), Choice(1)));
            thing.Get<QuestStatusHelper>()!.OnActivate += () => isTold = true; // when a saved zone is resumed
            return thing;

            AnswerItem Choice(int which, params GamePlayEvent[] ownEvents)
            {
                int answer = firstAnswer + which;
                // all in one moment: a player who leaves the game before is asked again
                var finish = Do(() => All([.. ownEvents, .. afterSilence]).Run(thing.Get<QuestCloseObject>()));
                return Answer(answer, Talk(name, "", answer + ReplyOffset,
                    Answer(answer + LastWordOffset, Do(() => thing.Get<QuestCloseObject>()!.SetOpentStatus()), Later(SilentSeconds, finish)))
                    .OnBlack($"{picture}_{which}"));
            }
        }
    });

    /// <summary>Whether this is the hero's last chapter, not a side zone that he visits meanwhile.</summary>
    static bool IsLastChapter => StoryController.currentStory?.caseData.zoneList is { isPreCompleted: true, isConrete: false };
}
