namespace LanternsBelow;

/// <summary>A yew that gives cover. Set on fire, it hurts units beside it for a while, and leaves a stump that shots pass over.</summary>
public sealed class BurningYew : Unit, ISavedThing
{
    const float BurnTime = 6; // seconds

    enum State { Green, Burning, Stump }

    State state;

    /// <summary>A yew that burns is saved as the stump that it will be.</summary>
    public string[] savedState
    {
        get => state == State.Green ? [] : ["stump"];
        set => state = value is ["stump"] ? State.Stump : State.Green;
    }

    protected override void Wake() => type = UnitType.Item;

    protected override void FirstFrame()
    {
        if (state == State.Stump) BeStump();
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (damage.type == DamageType.Fire) Ignite();
    }

    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint)
    {
        if (effect.GetEffectVisualType() == EffectVisualType.Fire) Ignite();
    }

    void Ignite()
    {
        if (state != State.Green) return;
        state = State.Burning;
        StartRoutine(Burn());
    }

    IEnumerator<Wait> Burn()
    {
        var fire = AddFire();
        SoundManager.PlayAt("effects/fire_bolt", Position);
        var picture = Get<SpriteRenderer>()!;
        yield return Wait.During(BurnTime, t => picture.Colour = Colour.Mix(Colour.White, new(0.3f, 0.2f, 0.2f), t));
        fire.Destroy();
        Blast.Show(Blast.Dust, Position);
        SoundManager.PlayAt("effects/break_wood", Position);
        BeStump();
        ZoneManager.instance?.AdjustNavMaps();
    }

    /// <summary>Adds a fire on the ground, which hurts units, and flames in the crown, which only light the room.</summary>
    SceneObject AddFire()
    {
        var fire = Object.AddChild("Fire");
        fire.Add(new CircleCollider { Radius = 1, IsTrigger = true });
        fire.Add(new DamageArea { effects = [EffectWords.Read("Fire 1.5")] });
        SpellEffects.FireArea.Instantiate(new(0, -0.2f), parent: fire);
        var crown = fire.AddChild("Crown", new(0, 1));
        crown.Add(new Particles
        {
            Sprites = Sheet.Load("world/visuals").Clips["Flame"].Frames[0], Rate = 26, Lifetime = (0.35f, 0.8f), Speed = (0.5f, 1.6f),
            Direction = 90, Spread = 14, Area = new(1.3f, 1.5f), Scale = (0.8f, 1.7f), EndScale = 0.3f,
            Colour = Colour.White, EndColour = new(1, 0.5f, 0.3f, 0.2f), Glow = 1, SortingLayer = Sorting.Effects,
        });
        crown.Add(new Lamp { Colour = new(1.9f, 0.95f, 0.3f), Radius = 7, Height = 1.6f, Flicker = 0.3f });
        return fire;
    }

    void BeStump()
    {
        state = State.Stump;
        var pictures = Sheet.Load("world/churchyard").Sprites;
        var picture = Get<SpriteRenderer>()!;
        picture.Sprite = pictures["yew_stump"];
        picture.Colour = Colour.White;
        Object.Find("Shadow")?.Get<SpriteRenderer>()?.Sprite = pictures["yew_stump_shadow"];
        Object.Find("HitBox")?.Active = false;
        Get<RoomItem>()!.isLower = true;
    }

    /// <summary>Turns the yew into a stump if it was burning when the hero left.</summary>
    protected override void SwitchedOff()
    {
        if (state != State.Burning) return;
        Object.Find("Fire")?.Destroy();
        BeStump();
    }
}
