using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Shows who stands before it; for some, a beat late.</summary>
public sealed class LookingGlass : Component
{
    const int Beat = 22;
    const float Width = 0.75f, Depth = 4;

    static readonly Colour Glass = new(0.62f, 0.78f, 1);

    readonly (Sprite? Look, bool FlipX, float Side)[] seen = new (Sprite?, bool, float)[Beat];
    SpriteRenderer image = null!;
    int frame;

    /// <summary>What is shown is not quite what is there.</summary>
    public bool isLate;

    protected override void Wake()
    {
        var figure = Object.AddChild("Image", at: new(0, 0.42f));
        figure.LocalScale = new(0.8f);
        image = figure.Add(new SpriteRenderer { SortingLayer = Sorting.Player, Glow = 0.3f });
        figure.Add(new SpriteOrder { sortingOrderTweak = 6 });
        Struck.Add(Object, _ => Object.GetAbove<Room>()?.Object.GetBelow<OtherDot>()?.StepOut());
    }

    protected override void LateFrame()
    {
        seen[frame] = Look();
        frame = (frame + 1) % Beat;
        var (look, flip, side) = seen[isLate ? frame : (frame + Beat - 1) % Beat];
        image.Sprite = look;
        if (look == null) return;
        image.FlipX = !flip;
        image.Colour = Glass with { A = 0.85f * Math.Clamp(1.6f * (1 - Math.Abs(side) / Width), 0, 1) };
        image.Object.LocalPosition = new(0.2f * side, 0.42f);
    }

    (Sprite?, bool, float) Look()
    {
        if (PlayerManager.instancePlayer is { } hero && IsBefore(hero.Position)) return (hero.mainSprite.Sprite, hero.mainSprite.FlipX, hero.Position.X - Position.X);
        foreach (var it in ZoneManager.instance?.actualRoom?.enemyList ?? [])
            if (IsBefore(it.Position)) return (it.spriteRenderer.Sprite, it.spriteRenderer.FlipX, it.Position.X - Position.X);
        return default;
    }

    bool IsBefore(Vector2 place) => Math.Abs(place.X - Position.X) < Width && place.Y < Position.Y && place.Y > Position.Y - Depth;
}

/// <summary>Dot Malloy, as the middle mirror remembers her. She steps out when the other one has crossed the room, or broken the glass.</summary>
public sealed class OtherDot : Component
{
    static readonly Colour voice = new(0.7f, 0.85f, 1);

    /// <summary>She has her own opinion of who is who.</summary>
    public static readonly Template Double = new("Enemies/DotInTheMirror", it =>
        ThiefEnemy.Template.InService("DotInTheMirror", "thiefenemy", (voice, [Texts.IDoYouBetter], [Texts.IDoYouBetter])).LastWords(voice, 100, Texts.WhichOfUsWasThat).Extend(it));

    Latecomers reflection = null!;
    bool hasVanished;

    protected override void Wake()
    {
        reflection = Get<Latecomers>()!;
        reflection.OnWarn = _ =>
        {
            SoundManager.PlayAt("effects/break_glass", Position);
            GameUIMessages.DisplayUnitText(Texts.NobodyWillMissYou, voice, Object);
            Later(1.8f, Line(Texts.ShesGotMyCapOn)).Run();
        };
    }

    protected override void FirstFrame()
    {
        foreach (var it in Object.GetAbove<Room>()!.Object.AllBelow<LookingGlass>()) it.isLate = Vector2.Distance(it.Position, Position) < 1;
    }

    public void StepOut() => reflection.Begin();

    protected override void Frame()
    {
        if (hasVanished || !reflection.isBegun || reflection.isOver) return;
        foreach (var it in ZoneManager.instance!.actualRoom!.enemyList)
            if (!it.isDead && it.spriteRenderer.Colour.A < 0.3f)
            {
                hasVanished = true;
                Line(Texts.ICantSeeHer).Run();
                return;
            }
    }
}
