namespace LanternsBelow;

/// <summary>Holds the templates of effects that show more than one clip, for the scene.</summary>
public sealed class SpecialEffectsHolder : Component
{
    public Template? freezeEffectAnimation = SpecialEffectsPictures.Ice;
    public Template? stunEffectAnimation = SpecialEffectsPictures.Stars;
    public Template? loseMindEffectAnimation = SpecialEffectsPictures.MindLost;
    public Template? gainMindEffectAnimation = SpecialEffectsPictures.MindWon;

    public static SpecialEffectsHolder? Instance => field.Living() ?? (field = Scene.Find<SpecialEffectsHolder>());
}

/// <summary>The templates for ice, the stars of a stun, and changes of the mind.</summary>
public static class SpecialEffectsPictures
{
    const int IcePieces = 4;

    public static readonly Template Ice = new("Effects/Ice", it =>
    {
        var pieces = new ClipPlayer[IcePieces];
        var clips = new Clip[IcePieces];
        for (int i = 0; i < IcePieces; i++)
        {
            pieces[i] = Show(it.AddChild("Piece"), clip: null, order: 2);
            clips[i] = StatusClips.Load("world/shots", $"frost{i}");
        }
        it.Add(new FreezeAnimatorController { animations = pieces, clips = clips });
    });

    /// <summary>Stars that turn above a head. Their place is the upper end of the unit's sprite.</summary>
    public static readonly Template Stars = new("Effects/Stars",
        it => Show(it.AddChild("Stars", at: new(0, -1.85f)), StatusClips.Load("world/statuses", "stun_loop", isLoop: true), order: 3));

    public static readonly Template MindLost = new("Effects/MindLost", it => ShowOnce(it, "mind_lost"));
    public static readonly Template MindWon = new("Effects/MindWon", it => ShowOnce(it, "mind_won"));

    /// <summary>Shows a clip, and destroys the object at its end.</summary>
    static void ShowOnce(SceneObject it, string clip) => Show(it, StatusClips.Load("world/shots", clip), order: 3).Finished = it.Destroy;

    /// <param name="order">how far it is drawn before the unit, compared with other effects</param>
    static ClipPlayer Show(SceneObject it, Clip? clip, int order)
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        it.Add(new SpriteOrder { isStatic = false, sortingOrderTweak = order });
        var player = it.Add<ClipPlayer>();
        if (clip != null) player.Play(clip);
        return player;
    }
}
