namespace LanternsBelow;

/// <summary>Gives an item together with a blessing or a curse, once, soon after its beam of light begins. The other altars of the room go out.</summary>
public sealed class Altar : Component, IInteractiveItem, ISavedThing
{
    const float AltarUseDelay = 0.5f; // seconds
    const float WidestBeam = 6; // the beam grows to so many times the width of its picture, and is gone then
    const float BeamGrowth = 10; // widths of the picture by which it grows in a second

    /// <summary>The items of which one appears on it.</summary>
    public Func<ItemData[]> gifts = () => [];
    public Func<GlobalEffectsContainer?> globalEffect = () => null; // the blessing or curse
    public EffectContainer[] effects = []; // others that the hero gets with it
    public AudioClip[] activationSounds = [];
    public Sprite spent = null!; // its picture without light
    public SceneObject lightBeam = null!, particles = null!, glow = null!;
    public Offer offer = null!; // the text that says what it gives and takes

    public event Action<Altar> OnActivation = _ => { };

    Action? pendingGift; // gives the item and the effects; null before the use, and once they are given

    public bool Activated { get; private set; }
    public bool disabled { get; private set; }

    public bool isActivate => Activated || disabled;

    /// <summary>Saved as used up only once the hero has item and effects: a player who leaves the game before that can use the altar again.</summary>
    public string[] savedState
    {
        get => isActivate && pendingGift == null ? ["out"] : [];
        set
        {
            if (value is ["out"]) Disable();
        }
    }

    public void ShowOutline(bool isShow)
    {
        isShow &= !isActivate;
        Get<SpriteOutline>()?.SetActive(isShow);
        offer.Show(isShow);
    }

    public void Use(UnitPlayer player)
    {
        if (isActivate) return;
        ShowOutline(false);
        Activated = true;
        var gift = SelectItem();
        pendingGift = () => Give(player, gift);
        After(AltarUseDelay, GivePending);
        StartRoutine(Shine());
        SoundManager.PlayAt(activationSounds, Position);
        foreach (var other in Object.GetAbove<Room>()!.roomPropsContainer.AllBelow<Altar>(inactiveToo: true)) other.Disable();
        OnActivation(this);
        Room.UseUp(Object);
    }

    /// <summary>Puts its candles out, since another one was chosen.</summary>
    public void Disable()
    {
        if (isActivate) return;
        ShowOutline(false);
        disabled = true;
        GoOut();
        Room.UseUp(Object);
    }

    ItemData? SelectItem() => gifts() is { Length: > 0 } choice ? choice[Rng.Int(0, choice.Length)] : null;

    void GivePending()
    {
        var give = pendingGift;
        pendingGift = null;
        give?.Invoke();
    }

    void Give(UnitPlayer player, ItemData? gift)
    {
        if (!player.Exists()) return;
        foreach (var slot in effects)
            if (slot.effectFactory.GetEffect() is { } effect) player.GetEffectManager().SetEffect(effect);
        if (globalEffect() is { } bundle) player.GetEffectManager().SetEffect(bundle.GetCopy());
        if (gift != null && Object.GetAbove<Room>() is { } room) ItemDroperHelper.DropItem(gift, room, Position);
        GamePlayStateManager.SaveSoon(afterFight: true);
    }

    IEnumerator<Wait> Shine()
    {
        particles.Active = glow.Active = lightBeam.Active = true;
        var picture = lightBeam.Get<SpriteRenderer>()!;
        for (float width = 1; width < WidestBeam; width += BeamGrowth * Time.Delta)
        {
            lightBeam.LocalScale = new(width, 1);
            picture.Colour = Colour.White with { A = 1 - width / WidestBeam };
            yield return Wait.Frame;
        }
        lightBeam.Active = false;
        GoOut();
    }

    void GoOut()
    {
        Get<SpriteRenderer>()!.Sprite = spent;
        foreach (var lamp in Object.AllBelow<Lamp>()) lamp.Enabled = false;
    }

    protected override void SwitchedOff()
    {
        GivePending(); // the hero has left the room while the altar was still shining
        offer.Show(false);
        if (Activated) GoOut();
        lightBeam.Active = false;
    }
}
