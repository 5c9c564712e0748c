using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The Black Pharaoh's litter. After the fight three kings carry the hero home in it, into the dark.</summary>
public sealed class BlackPharaohHelper : Ride
{
    public static readonly Template Template = new("Desert/RoyalLitter", it =>
    {
        it.BeUsable(DesertProps.RoyalLitter);
        it.Get<SpriteOrder>()!.isStatic = false;
        it.ShowAfterFight();
        Animator[] kings = [AddKing(it, new(-1.5f, 0.3f)), AddKing(it, new(1.5f, 0.3f)), AddKing(it, new(1.5f, -0.35f))];
        var litter = it.Add(new BlackPharaohHelper
        {
            front = AddFront(it), seat = new(0.1f, 0.06f),
            way = [new(-1.5f, -0.4f), new(-5, 0.2f), new(-13, 0.6f)], speed = 2.2f, carriers = kings, sounds = AudioClip.LoadTakes("effects/gong"),
        });
        it.Add<OnlyInPeace>();
        it.Add(new RoomObjectTrigger
        {
            isReusable = true,
            gamePlayEvents = [Talk(Texts.ThreeKingsAndALitter, "", Texts.YourCarriageSaysTheFirst, Answer(Texts.HomePlease, Do(litter.StartMoving)),
                Answer(Texts.InAMinute))],
        });
    });

    static Animator AddKing(SceneObject it, Vector2 place)
    {
        var king = it.AddChild("King", place);
        king.AddStandingSprite();
        king.Get<SpriteRenderer>()!.FlipX = true;
        return king.Add(new Animator(new("creatures/footlessking")));
    }

    /// <summary>Adds the awning and the lower edge of the litter as pictures of their own, drawn over the hero who sits between them.</summary>
    static SceneObject AddFront(SceneObject it)
    {
        const int AwningHeight = 25, EdgeTop = 48; // rows of the picture, counted from above
        var whole = it.Get<SpriteRenderer>()!.Sprite!;
        var awning = whole with { Height = AwningHeight };
        var edge = whole with { Y = whole.Y + EdgeTop, Height = whole.Height - EdgeTop, Pivot = whole.Pivot - new Vector2(0, EdgeTop) };
        var front = it.AddChild("Front");
        foreach (var picture in (Sprite[])[awning, edge])
        {
            var part = front.AddChild("Part");
            part.Add(new SpriteRenderer { Sprite = picture, SortingLayer = Sorting.Player });
            part.Add(new SpriteOrder { isStatic = false, referenceSceneObject = it, sortingOrderTweak = 2 });
        }
        front.Active = false;
        return front;
    }
}
