namespace LanternsBelow;

/// <summary>Holds the templates of effects that show more than one clip, for the scene.</summary>
public sealed class SpecialEffectsHolder : Component
{
    public Template? freezeEffectAnimation = SpecialEffectsPictures.Ice, stunEffectAnimation = SpecialEffectsPictures.Stars,
        loseMindEffectAnimation = SpecialEffectsPictures.MindLost, gainMindEffectAnimation = SpecialEffectsPictures.MindWon;

    public static SpecialEffectsHolder? Instance => field.Living() ?? (field = Scene.Find<SpecialEffectsHolder>());
}

/// <summary>The templates for ice, the stars of a stun, and changes of the mind.</summary>
public static class SpecialEffectsPictures
{
    public static readonly Template Ice = new("Effects/Ice", it =>
    {
        var pieces = Enumerable.Range(0, 4).Select(i => Show(it.AddChild("Piece"), clip: null, order: 2)).ToArray();
        it.Add(new FreezeAnimatorController
        {
            animations = pieces, clips = [.. Enumerable.Range(0, 4).Select(i => StatusClips.Load("world/shots", $"frost{i}"))],
        });
    });

    /// <summary>Stars that turn above a head. Their place is the upper end of the unit's sprite.</summary>
    public static readonly Template Stars = new("Effects/Stars",
        it => Show(it.AddChild("Stars", at: new(0, -1.85f)), StatusClips.Load("world/statuses", "stun_loop", isLoop: true), order: 3));

    public static readonly Template MindLost = new("Effects/MindLost", it => Once(it, "mind_lost")),
        MindWon = new("Effects/MindWon", it => Once(it, "mind_won"));

    static void Once(SceneObject it, string clip) => Show(it, StatusClips.Load("world/shots", clip), order: 3).Finished = it.Destroy;

    static ClipPlayer Show(SceneObject it, Clip? clip, int order)
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        it.Add(new SpriteOrder { isStatic = false, sortingOrderTweak = order });
        var player = it.Add<ClipPlayer>();
        if (clip != null) player.Play(clip);
        return player;
    }
}
