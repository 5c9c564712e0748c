using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A mirror that shows the hero or an enemy who stands before it. One mirror in the room shows everything a third of a second late.</summary>
public sealed class LookingGlass : Component
{
    const int FramesLate = 22;
    const float Width = 0.75f, Depth = 4; // tiles to each side and before the mirror in which it shows a unit

    static readonly Vector2 middle = new(0, 0.42f);
    static readonly Colour Glass = new(0.62f, 0.78f, 1);

    public bool isLate; // whether this is the late mirror

    /// <summary>Who stood before the mirror in a frame: the unit's picture, null if there was none, and how many tiles to the right it stood.</summary>
    readonly record struct Sight(Sprite? Picture, bool IsFlipped, float Side);

    /// <summary>What a late mirror has seen and not shown yet.</summary>
    readonly Queue<Sight> unshown = [];
    SpriteRenderer image = null!;

    protected override void Wake()
    {
        var figure = Object.AddChild("Image", at: middle);
        figure.LocalScale = new(0.8f);
        image = figure.Add(new SpriteRenderer { SortingLayer = Sorting.Player, Glow = 0.3f });
        figure.Add(new SpriteOrder { sortingOrderTweak = 6 });
        Struck.Add(Object, _ => Object.GetAbove<Room>()?.Object.GetBelow<OtherDot>()?.StepOut());
    }

    protected override void LateFrame()
    {
        var sight = Look();
        if (isLate)
        {
            unshown.Enqueue(sight);
            sight = unshown.Count < FramesLate ? default : unshown.Dequeue();
        }
        image.Sprite = sight.Picture;
        if (sight.Picture == null) return;
        image.FlipX = !sight.IsFlipped;
        image.Held = PlayerManager.instancePlayer?.mainSprite.Held; // no harm for an enemy: his pictures have no place for it
        image.Colour = Glass with { A = 0.85f * Math.Clamp(1.6f * (1 - Math.Abs(sight.Side) / Width), 0, 1) }; // fades towards the frame
        image.Object.LocalPosition = middle + new Vector2(0.2f * sight.Side, 0);
    }

    Sight Look()
    {
        if (PlayerManager.instancePlayer is { } hero && IsBefore(hero.Position)) return SightOf(hero.mainSprite, hero.Position);
        foreach (var it in ZoneManager.instance?.actualRoom?.enemyList ?? [])
            if (IsBefore(it.Position)) return SightOf(it.spriteRenderer, it.Position);
        return default;
    }

    bool IsBefore(Vector2 place) => Math.Abs(place.X - Position.X) < Width && place.Y < Position.Y && place.Y > Position.Y - Depth;
    Sight SightOf(SpriteRenderer unit, Vector2 place) => new(unit.Sprite, unit.FlipX, place.X - Position.X);
}

/// <summary>The reflection of the Thief, Dot Malloy. It steps out of the middle mirror to fight her when she has crossed the room, or hit a mirror.</summary>
public sealed class OtherDot : Component
{
    static readonly Colour voice = new(0.7f, 0.85f, 1);

    /// <summary>The reflection as an enemy.</summary>
    public static readonly Template Double = ThiefEnemy.Template.DressedAs("DotInTheMirror", "thiefenemy")
        .Saying(voice, [Texts.IDoYouBetter], [Texts.IDoYouBetter]).LastWords(voice, 100, Texts.WhichOfUsWasThat);

    Latecomers reflection = null!;
    bool? cameFromRight; // the side of the middle mirror from which the hero has come
    bool hasVanished; // whether the reflection has made itself invisible
    SceneObject smokeHint = null!; // then shows the key for smoke, in which the Thief is invisible too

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
        bool isFighting = reflection is { isBegun: true, isOver: false };
        if (hasVanished || !isFighting) return;
        bool isInvisible = ZoneManager.instance!.actualRoom!.enemyList.Exists(it => !it.isDead && it.spriteRenderer.Colour.A < 0.3f);
        if (!isInvisible) return;
        hasVanished = smokeHint.Active = true;
        Line(Texts.ICantSeeHer).Run();
    }
}
