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

    public static readonly Template[] Lecterns = [Lectern("FirstLectern", Texts.FirstLectern, isHis: true, Texts.MineOneCanHearMeRubbing),
        Lectern("SecondLectern", Texts.SecondLectern, isHis: false, Texts.HersSheHasCrossedOut),
        Lectern("ThirdLectern", Texts.ThirdLectern, isHis: false, Texts.ThirtyYearsOnMyLetterhead)];

    /// <param name="text">the title; the text after it is the page</param>
    /// <param name="isHis">whether the hero has written the page</param>
    /// <param name="right">what the hero says after the right answer</param>
    static Template Lectern(string name, int text, bool isHis, int right) => new("Rlyeh/" + name, it =>
    {
        it.BeUsable(Props.Solid("rlyeh", "lectern", 0.8f).Lit(new(0.2f, -0.4f), new(1.35f, 0.92f, 0.55f), 3.4f));
        var lamp = it.AddFlame(new(0, 1.3f), isLit: false);
        lamp.Radius = 6;
        var know = new GamePlayEvent[] { Sound("effects/page_turn"), Do(() => lamp.Enabled = true), ChangeStats("Mind+5"), Line(right), Do(() => Finish(it)) };
        var tear = new GamePlayEvent[] { Sound("effects/page_tear"), it.Says(Texts.Erratum), Come(PaperSwarm, new(-1, -1.3f), new(1, -1.3f)) };
        it.Add<OnlyInPeace>();
        it.Asks(Talk(text, "", text + 1, Choice(Texts.IDid, isHis), Choice(Texts.SheDid, !isHis)));
        it.Get<QuestStatusHelper>()!.OnActivate += () => lamp.Enabled = true; // when a saved game is resumed

        AnswerItem Choice(int answer, bool isRight) => isRight ? Answer(answer, know).Ends() : Answer(answer, tear);
    });

    /// <summary>Rewards the hero if this was the last lectern.</summary>
    static void Finish(SceneObject it)
    {
        var others = it.GetAbove<Room>()!.roomPropsContainer.Children.Where(one => one != it && one.Name.EndsWith("Lectern", StringComparison.Ordinal));
        bool areAnswered = others.All(one => one.Get<QuestCloseObject>() is { isOpen: true });
        if (areAnswered) Register("Galley Proof, Corrected", HeroType.Professor, sideStory: 4, after: 2.5f).RunAt(it);
    }
}
