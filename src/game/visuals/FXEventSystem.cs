namespace LanternsBelow;

/// <summary>Shows that a unit is hit, and tints it by its effects.</summary>
public sealed class FXEventSystem : Component
{
    const int MostStainsInRoom = 150;
    const float FlashSeconds = 0.09f;
    const float BrightWidth = 2.5f; // figures wider than so many tiles flash less brightly at a hit
    const float ColorTransitionMultiplier = 4; // how many changes to red, or back, would fit into a second
    const float DeadBrightness = 0.6f;

    static readonly Colour HitColor = new(1, 0, 0);

    public VFXContainer newHitSplashes = HitEffects.Blood, newHitGroundStains = HitEffects.BloodStains;
    public Template[] hitParticles = [HitEffects.Drops];

    SpriteRenderer? mainSprite;
    Colour initialColor; // without any effect
    Colour lastColor; // with the present effects, but without the red of a hit
    float alphaChannelValue = 1; // less while the unit is invisible
    readonly List<ISpecialEffect> activeEffects = [];

    float flash; // how white a hit makes the sprite, from 0 to 1
    double flashEnd;
    bool colorChange; // whether the sprite changes to red and back
    bool isFading; // whether it is on its way back
    double colorBlinkStartTime; // when it began to change to red, or back

    public void Initialize(SpriteRenderer mainSprite)
    {
        this.mainSprite = mainSprite;
        initialColor = lastColor = mainSprite.Colour;
    }

    public void ShowHitParticles(Vector2 hitPoint)
    {
        if (hitParticles.Length > 0) Place(hitParticles[ShowDice.Int(0, hitParticles.Length)], hitPoint);
    }

    public void ShowHitSplash(Vector2 hitPoint)
    {
        if (newHitSplashes.random is { } template) Place(template, hitPoint)?.Get<SpriteRenderer>()?.Colour = newHitSplashes.color;
    }

    static SceneObject? Place(Template template, Vector2 at)
    {
        if (ZoneManager.instance is not { } zone) return null;
        var placed = zone.pool.GetObject(template);
        placed.Position = at;
        placed.LocalRotation = 0;
        return placed;
    }

    /// <summary>Leaves a stain in the room. When there are very many, the oldest is removed.</summary>
    public void ShowGroundStain(Vector2 hitPoint, Room r)
    {
        if (newHitGroundStains.random is not { } template) return;
        var stains = r.stainsContainer;
        if (stains.Children.Count >= MostStainsInRoom) stains.Children[0].Destroy();
        template.Instantiate(PixelHelper.SnapToPixel(hitPoint), parent: stains).Get<SpriteRenderer>()?.Colour = newHitGroundStains.color;
    }

    /// <summary>Makes the sprite white for a moment: the larger it is, the less, or a whole screen would light up.</summary>
    public void Flash()
    {
        flashEnd = Time.Now + FlashSeconds;
        flash = mainSprite == null ? 0 : MathF.Pow(Math.Min(1, BrightWidth / Math.Max(1, mainSprite.Bounds.Size.X)), 2);
    }

    /// <summary>Makes the sprite white for a moment, and fades it to red and back, unless that is still going on from an earlier hit.</summary>
    public void AnimateColorBlink(SpriteRenderer? mainSprite)
    {
        Flash();
        if (colorChange || mainSprite == null) return;
        colorChange = true;
        isFading = false;
        colorBlinkStartTime = Time.Now;
        lastColor = mainSprite.Colour;
    }

    protected override void Frame()
    {
        if (mainSprite == null) return;
        mainSprite.Flash = flash * Math.Max(0, (float)(flashEnd - Time.Now) / FlashSeconds);
        if (colorChange) GoOnBlinking(mainSprite);
    }

    void GoOnBlinking(SpriteRenderer sprite)
    {
        float part = (float)(Time.Now - colorBlinkStartTime) * ColorTransitionMultiplier;
        var (from, to) = isFading ? (HitColor, lastColor) : (lastColor, HitColor);
        sprite.Colour = Colour.Mix(from, to, Math.Clamp(part, 0, 1));
        if (part <= 1) return;
        if (isFading)
        {
            colorChange = false;
            ShowEffects();
        }
        else
        {
            isFading = true;
            colorBlinkStartTime = Time.Now;
        }
    }

    public void AddEffect(ISpecialEffect effect)
    {
        if (effect.GetEffectVisualType() == EffectVisualType.None) return;
        activeEffects.Add(effect);
        if (colorChange) mainSprite?.Colour = lastColor; // ends the red, since not every effect has a colour of its own
        colorChange = false;
        ChangeColor(effect.GetEffectVisualType());
    }

    public void RemoveEffect(ISpecialEffect effect)
    {
        activeEffects.Remove(effect);
        ShowEffects();
    }

    /// <summary>Shows the tint of the newest effect, or else the sprite's own colour. An invisible unit stays invisible.</summary>
    void ShowEffects()
    {
        ChangeColor(EffectVisualType.None);
        foreach (var it in activeEffects) ChangeColor(it.GetEffectVisualType());
    }

    public void ChangeColor(EffectVisualType effectType)
    {
        if (mainSprite == null) return;
        if (effectType == EffectVisualType.Invisibility)
        {
            alphaChannelValue = 0.5f;
            mainSprite.Colour = mainSprite.Colour with { A = alphaChannelValue };
        }
        else if (effectType == EffectVisualType.None)
        {
            alphaChannelValue = 1;
            mainSprite.Colour = lastColor = initialColor;
        }
        else if (EffectLook.Of(effectType)?.Tint is { } tint) mainSprite.Colour = lastColor = tint with { A = alphaChannelValue };
    }

    /// <summary>Makes the dead darker than the living, so that a fight stays clear.</summary>
    public void Darken()
    {
        if (mainSprite == null) return;
        initialColor = initialColor with { R = DeadBrightness * initialColor.R, G = DeadBrightness * initialColor.G, B = DeadBrightness * initialColor.B };
        colorChange = false;
        mainSprite.Colour = lastColor = initialColor;
    }
}
