using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Mr. Tull, a ghoul who can join the heroes, and what he and the Professor leave here once they have joined.</summary>
public static class MrTull
{
    public static readonly Template
        /// <summary>He asks for a name on a toe tag. When he has one, he joins the heroes.</summary>
        Template = new("Catacombs/MrTull", it =>
        {
            it.AddPerson("ghoulpc");
            it.Get<RoomItem>()!.isQuestObject = true;
            var plate = Request(Texts.MrTull, "hammock_napkin", Texts.HeHoldsOutACleanPlate, Texts.ServeIt, "Toe Tag");
            var greeting = Talk(Texts.MrTull, "ghoul", Texts.DoComeInForgiveUs, Answer(Texts.IHaveBroughtYouAName, plate).With("Toe Tag"),
                Answer(Texts.IllKeepAnEyeOut));
            greeting.dialogProperty.heroOptions.Add(new(HeroType.Witch, Texts.MrsWickOneOfUs));
            var thanks = Talk(Texts.MrTull, "ghoul", Texts.HeReadsItTwiceAndFolds,
                Answer(Texts.ShallWe, Do(() => it.Active = false), Joins(HeroType.Ghoul, Texts.MrTullWillComeAlong)));
            var tull = it.Add(new QuestCloseObject { closeEvent = greeting, events = [thanks] });
            it.Add(new CheckUnlockHero { heroType = HeroType.Ghoul, OnUnlock = Leave });

            void Leave()
            {
                it.Active = false;
                tull.LoseMark();
            }
        }),

        ProfessorsLuggage = ChestOf(HeroType.Professor, "ProfessorsLuggage", Texts.EmptyCell),
        TullsThanks = ChestOf(HeroType.Ghoul, "TullsThanks", Texts.SupperIsOver);

    /// <summary>Makes a chest that is there once the hero who leaves it has joined, and the line that is said beside it.</summary>
    static Template ChestOf(HeroType hero, string name, int line) => new("Catacombs/" + name, it =>
    {
        Chest.Common.Instantiate(parent: it);
        it.MetOnce(2.5f, Line(line));
        it.Add(new CheckUnlockHero { heroType = hero, OnLock = () => it.Active = false });
    });
}
