using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A mirror that shows the hero or an enemy who stands before it. One mirror in the room shows everything a third of a second late.</summary>
public sealed class LookingGlass : Component
{
    const int FramesLate = 22;
    const float Width = 0.75f, Depth = 4; // tiles before the mirror that it shows

    static readonly Colour Glass = new(0.62f, 0.78f, 1);

    /// <summary>What a late mirror has seen and not shown yet.</summary>
    readonly Queue<(Sprite?, bool, float)> seen = [];
    SpriteRenderer image = null!;

    public bool isLate; // whether this mirror shows everything late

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
        var (look, flip, side) = Look();
        if (isLate)
        {
            seen.Enqueue((look, flip, side));
            (look, flip, side) = seen.Count < FramesLate ? default : seen.Dequeue();
        }
        image.Sprite = look;
        if (look == null) return;
        image.FlipX = !flip;
        image.Held = PlayerManager.instancePlayer?.mainSprite.Held; // no harm for an enemy: his pictures have no place for it
        image.Colour = Glass with { A = 0.85f * Math.Clamp(1.6f * (1 - Math.Abs(side) / Width), 0, 1) };
        image.Object.LocalPosition = new(0.2f * side, 0.42f);
    }

    /// <returns>the picture of the unit before the mirror, whether it is mirrored, and how many tiles right of the mirror's middle the unit stands</returns>
    (Sprite?, bool, float) Look()
    {
        if (PlayerManager.instancePlayer is { } hero && IsBefore(hero.Position))
            return (hero.mainSprite.Sprite, hero.mainSprite.FlipX, hero.Position.X - Position.X);
        foreach (var it in ZoneManager.instance?.actualRoom?.enemyList ?? [])
            if (IsBefore(it.Position)) return (it.spriteRenderer.Sprite, it.spriteRenderer.FlipX, it.Position.X - Position.X);
        return default;
    }

    bool IsBefore(Vector2 place) => Math.Abs(place.X - Position.X) < Width && place.Y < Position.Y && place.Y > Position.Y - Depth;
}

/// <summary>The reflection of the Thief, Dot Malloy. It steps out of the middle mirror to fight her when she has crossed the room, or hit a mirror.</summary>
public sealed class OtherDot : Component
{
    static readonly Colour voice = new(0.7f, 0.85f, 1);

    /// <summary>The reflection as an enemy.</summary>
    public static readonly Template Double = ThiefEnemy.Template.DressedAs("DotInTheMirror", "thiefenemy")
        .Saying(voice, [Texts.IDoYouBetter], [Texts.IDoYouBetter]).LastWords(voice, 100, Texts.WhichOfUsWasThat);

    Latecomers reflection = null!;
    SceneObject smokeHint = null!; // shows the key for smoke, in which the Thief would be invisible too
    bool hasVanished; // whether the reflection has been in smoke
    bool? cameFromRight; // the side of the middle mirror from which the hero has come

    protected override void Wake()
    {
        reflection = Get<Latecomers>()!;
        var rollHint = Object.Reminder(ActionDescriptionInputType.Spell2, Texts.Roll);
        smokeHint = Object.Reminder(ActionDescriptionInputType.Spell3, Texts.Smoke);
        reflection.OnWarn = _ =>
        {
            SoundManager.PlayAt("effects/break_glass", Position);
            GameUIMessages.DisplayUnitText(Texts.NobodyWillMissYou, voice, Object);
            Later(3, Line(Texts.ShesGotMyCapOn)).Run();
            rollHint.Active = true;
        };
        reflection.OnOver += () => rollHint.Active = smokeHint.Active = false;
    }

    protected override void FirstFrame()
    {
        foreach (var it in Object.GetAbove<Room>()!.Object.AllBelow<LookingGlass>()) it.isLate = Vector2.Distance(it.Position, Position) < 1;
    }

    public void StepOut() => reflection.Begin();

    protected override void Frame()
    {
        bool isOnRight = PlayerManager.instancePlayer!.Position.X > Position.X;
        cameFromRight ??= isOnRight;
        if (cameFromRight != isOnRight) StepOut(); // passing along the other wall counts too
        if (hasVanished || !reflection.isBegun || reflection.isOver) return;
        bool isInSmoke = ZoneManager.instance!.actualRoom!.enemyList.Exists(it => !it.isDead && it.spriteRenderer.Colour.A < 0.3f);
        if (!isInSmoke) return;
        hasVanished = smokeHint.Active = true;
        Line(Texts.ICantSeeHer).Run();
    }
}
