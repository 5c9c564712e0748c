using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Three lecterns with pages, each of which asks the hero whether he or a woman has written it. After a wrong answer the page tears itself up and attacks;
/// then the hero can try again.
/// </summary>
public static class ThreeLecterns
{
    /// <summary>What is left of a page that has torn itself up. It attacks like insects.</summary>
    public static readonly Template PaperSwarm = Insects.Template.DressedAs("PaperSwarm");

    public static readonly Template[] Lecterns =
    [
        Lectern("FirstLectern", Texts.FirstLectern, isHis: true, Texts.MineOneCanHearMeRubbing),
        Lectern("SecondLectern", Texts.SecondLectern, isHis: false, Texts.HersSheHasCrossedOut),
        Lectern("ThirdLectern", Texts.ThirdLectern, isHis: false, Texts.ThirtyYearsOnMyLetterhead),
    ];

    /// <param name="title">the text that names the lectern; the text after it is the page</param>
    /// <param name="isHis">whether the hero has written the page</param>
    /// <param name="afterwards">what the hero says after the right answer</param>
    static Template Lectern(string name, int title, bool isHis, int afterwards) => new("Rlyeh/" + name, it =>
    {
        it.BeUsable(Props.Solid("rlyeh", "lectern", 0.8f).Lit(new(0.2f, -0.4f), new(1.35f, 0.92f, 0.55f), 3.4f));
        var lamp = it.AddFlame(new(0, 1.3f), isLit: false); // burns after the right answer
        lamp.Radius = 6;
        GamePlayEvent[] right =
            [Sound("effects/page_turn"), Do(() => lamp.Enabled = true), ChangeStats("Mind+5"), Line(afterwards), Do(() => RewardAfterLast(it))];
        GamePlayEvent[] wrong = [Sound("effects/page_tear"), it.Says(Texts.Erratum), Come(PaperSwarm, new(-1, -1.3f), new(1, -1.3f))];
        it.Add<OnlyInPeace>();
        it.Asks(Talk(title, "", title + 1, Choice(Texts.IDid, isHis), Choice(Texts.SheDid, !isHis)));
        it.Get<QuestStatusHelper>()!.OnActivate += () => lamp.Enabled = true; // when a saved game is resumed

        AnswerItem Choice(int answer, bool isRight) => isRight ? Answer(answer, right).Ends() : Answer(answer, wrong);
    });

    /// <summary>Rewards the hero if all three have the right answer now.</summary>
    static void RewardAfterLast(SceneObject lectern)
    {
        var others = lectern.GetAbove<Room>()!.roomPropsContainer.Children
            .Where(it => it != lectern && it.Name.EndsWith("Lectern", StringComparison.Ordinal));
        bool areOthersDone = others.All(it => it.Get<QuestCloseObject>() is { isOpen: true });
        if (areOthersDone) Register("Galley Proof, Corrected", HeroType.Professor, sideStory: 4, after: 2.5f).RunAt(lectern);
    }
}
