namespace LanternsBelow;

/// <summary>The key for "Use", above the thing that the hero can use.</summary>
public sealed class UIUseHint : Component
{
    const float Highest = 2.2f; // greatest height of the key above the place of a thing, in tiles; on lower things it stands at their top
    const float Gap = 0.15f; // tiles between the thing and the key

    // The key must not cover the hero's face, but moves up over his hat. In tiles, from the middle of his feet
    const float HatWidth = 0.7f; // to each side
    const float UnderFace = 0.6f; // height of his chin
    const float OverHat = 1.85f; // height at which the key is clear of him
    const float LiftSpeed = 9; // how fast the key moves above the hero's hat and back, in tiles a second
    const float HighestOverHero = 2.8f; // greatest height of the key above the hero, in tiles; further up it might be outside the screen

    Rect cap = null!;
    IInteractiveItem? shownThing; // the thing above which the key stands
    float height; // from the place of that thing to the key, in tiles
    float lift; // how much higher the key stands at present, not to cover the hero's face

    public static UIUseHint? Inst { get => field.Living(); private set; }

    public Bounds? Area => cap.Object.Active ? cap.Area : null;

    /// <summary>The area on the screen of the thing that the hero can use.</summary>
    public Bounds? ThingArea => cap.Object.Active && (shownThing as Component)?.Get<SpriteOutline>()?.source is { Bounds: var thing }
        ? new(Canvas.FromWorld(thing.Min), Canvas.FromWorld(thing.Max)) : null;

    public static void Build(SceneObject it)
    {
        var key = UIDescriptionInputKey.BuildCap(it);
        var hint = new UIUseHint { cap = key.Get<Rect>()! };
        hint.cap.Anchor = default;
        hint.cap.Pivot = new(0.5f, 0);
        it.Add(hint);
    }

    protected override void Wake()
    {
        Inst = this;
        cap.Get<UIDescriptionInputKey>()!.SetDescription(new(ActionDescriptionInputType.UseItem, Texts.Use));
    }

    protected override void LateFrame()
    {
        var item = FindOffered();
        bool isNew = shownThing != item;
        shownThing = item;
        cap.Object.Active = item != null;
        if (item == null) return;
        if (isNew) height = HeightOf(item);
        var place = PlaceAbove(item);
        var hero = PlayerManager.instancePlayer!.Position;
        place.Y = Math.Min(place.Y, hero.Y + HighestOverHero);
        bool coversFace = MathF.Abs(hero.X - place.X) < HatWidth && place.Y > hero.Y + UnderFace;
        float wantedLift = coversFace ? Math.Max(0, hero.Y + OverHat - place.Y) : 0;
        float step = LiftSpeed * Time.Step; // by real time, so that slow motion does not delay the key
        lift = isNew ? wantedLift : Math.Clamp(wantedLift, lift - step, lift + step);
        cap.Offset = Canvas.FromWorld(place + new Vector2(0, lift));
    }

    /// <summary>The thing that the hero can use by the key now.</summary>
    static IInteractiveItem? FindOffered()
    {
        if (!PlayerTriggerInteractiveObjects.isCanUseItem) return null;
        if (PlayerManager.instancePlayer is not { isDead: false } || !GamePlayStateManager.IsHeroFree) return null;
        if (GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch) return null; // a button takes the place of the key
        var item = PlayerTriggerInteractiveObjects.currentSelectItem;
        return item is Door { state: DoorState.Secret } ? null : item; // no hint gives away a secret door
    }

    /// <summary>The place above an item. If the item has several pictures, that is above the outlined one.</summary>
    Vector2 PlaceAbove(IInteractiveItem item)
    {
        if (item is Component it && it.Get<SpriteOutline>()?.source is { } outlined && outlined.Object.Parent == it.Object)
            return new(outlined.Position.X, outlined.Bounds.Max.Y + Gap);
        return item.position + new Vector2(0, height);
    }

    /// <summary>How far above the place of a thing the key stands, in tiles.</summary>
    static float HeightOf(IInteractiveItem item)
    {
        float top = item.position.Y;
        foreach (var picture in (item as Component)?.Object.AllBelow<SpriteRenderer>() ?? [])
            if (picture.SortingLayer == Sorting.Player) top = Math.Max(top, picture.Bounds.Max.Y);
        return Math.Min(top - item.position.Y, Highest) + Gap;
    }
}
