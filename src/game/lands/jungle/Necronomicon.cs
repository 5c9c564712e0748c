using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The oldest book there is, in the middle of a sentence. It concerns her daughter, and it is wrong in one word; whoever shot at a book has never read one.</summary>
public sealed class Necronomicon : UnitNPC_Old
{
    const string fadeIn = "FadeIn", fadeOut = "FadeOut";

    /// <summary>What it reads, on a black of its own.</summary>
    public GamePlayEvent pages = null!;

    public static readonly Template Template = new("Jungle/Necronomicon", it =>
    {
        it.BeUsable(JungleProps.Necronomicon);
        Necronomicon book = new() { spriteRenderer = it.Get<SpriteRenderer>()!, outline = it.Get<SpriteOutline>() };
        var shut = it.Once(book.Shut, "TheBookThatArgues");
        var thanks = Answer(15511, shut, Do(book.Shut), Sound("effects/page_turn"), Register("A Page That Argues", "w4"), Later(2.5f, Line(15513))).Word(fadeOut);
        var corrected = Answer(15505, Talk(15500, "necronomicon", 15510, thanks).OnBlack());
        var leave = Answer(15503).Word(fadeOut);
        var top = Talk(15500, "necronomicon", 15508, Answer(15509, Do(() => book.pages.Run(book))), leave).OnBlack();
        book.pages = Talk(15500, "necronomicon", 15504, Answer(15506, JungleLines.BeWrong(), top), corrected, Answer(15507, JungleLines.BeWrong(), top), leave).OnBlack();
        book.startDialogue = Talk(15500, "necronomicon", 15501, Answer(15502).Word(fadeIn), Answer(15503));
        book.OnHurt = () => it.Says(15512).Run(book);
        it.Add(book);
        it.Add(new BoxCollider { Size = new(3, 1.8f), Offset = new(0.5f, -0.3f), IsTrigger = true }); // the branch reaches far
        it.AddHitBox(new(0, 0.5f), new(it.Get<BoxCollider>()!.Size.X, 1), Layers.Item);
    });

    public override void Call(string message)
    {
        var fade = UIFade.Instance!;
        if (message == fadeIn) fade.FadeIn(Colour.Black, () =>
        {
            pages.Run(this);
            fade.FadeOut(null);
        }, UIFade.TransitionTime);
        else if (message == fadeOut)
        {
            fade.ChangeColor(Colour.Black);
            fade.FadeOut(null);
        }
    }

    /// <summary>It pretends to sleep.</summary>
    void Shut()
    {
        isCanBeUsed = false;
        this.LoseMark();
        spriteRenderer.Sprite = StoryThings.Picture("jungle/necronomicon_shut");
    }
}
