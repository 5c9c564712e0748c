using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A talking book that reads out a page about the Witch's daughter, with one wrong word. If the Witch corrects it, she gets the page.</summary>
public sealed class Necronomicon : UnitNPC_Old
{
    const string fadeIn = "FadeIn", fadeOut = "FadeOut"; // words of answers: the page is read on a black screen

    public static readonly Template Template = new("Jungle/Necronomicon", it =>
    {
        it.BeUsable(JungleProps.Necronomicon);
        Necronomicon book = new() { spriteRenderer = it.Get<SpriteRenderer>()!, outline = it.Get<SpriteOutline>() };
        var markShut = it.MarkDone(restore: book.Shut, "TheBookThatArgues");
        var thanks = Answer(Texts.ThankYouItWasWellRead, markShut, Do(book.Shut), Sound("effects/page_turn"),
            Register("A Page That Argues", HeroType.Witch, sideStory: 4), Later(2.5f, Line(Texts.ItIsPretendingToSleep))).Word(fadeOut);
        var right = Answer(Texts.SheWasLeftHanded, Talk(Texts.BookOnABranch, "necronomicon", Texts.LeftHanded, thanks).OnBlack());
        var leave = Answer(Texts.AnotherTimeIWillRead).Word(fadeOut);
        var readAgain = Answer(Texts.FromTheTop, Do(() => book.page.Run(book)));
        var wrong = All(ChangeStats("Mind-10"), Talk(Texts.BookOnABranch, "necronomicon", Texts.ItIsInInkMadam, readAgain, leave).OnBlack());
        book.page = Talk(Texts.BookOnABranch, "necronomicon", Texts.ConstanceWickAgedSeven, Answer(Texts.SheWasNeverCalledPatience, wrong), right,
            Answer(Texts.SheKnewMyName, wrong), leave).OnBlack();
        book.startDialogue = Talk(Texts.BookOnABranch, "necronomicon", Texts.YouAreInMyLightMadam, Answer(Texts.ReadOn).Word(fadeIn),
            Answer(Texts.AnotherTimeIWillRead));
        book.OnHurt = () => it.Says(Texts.MadamTheBinding).Run(book);
        it.Add(book);
        it.Add(new BoxCollider { Size = new(3, 1.8f), Offset = new(0.5f, -0.3f), IsTrigger = true }); // as wide as the branch
        it.AddHitBox(new(0, 0.5f), new(it.Get<BoxCollider>()!.Size.X, 1), Layers.Item);
    });

    GamePlayEvent page = null!; // the dialog in which it reads the page out

    public override void Call(string message)
    {
        var fade = UIFade.Instance!;
        if (message == fadeIn) fade.FadeIn(Colour.Black, Read, UIFade.TransitionTime);
        else if (message == fadeOut)
        {
            fade.ChangeColor(Colour.Black);
            fade.FadeOut(null);
        }

        void Read()
        {
            page.Run(this);
            fade.FadeOut(null);
        }
    }

    void Shut()
    {
        isCanBeUsed = false;
        this.LoseMark();
        spriteRenderer.Sprite = StoryThings.Picture("jungle/necronomicon_shut");
    }
}
