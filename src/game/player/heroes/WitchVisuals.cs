namespace LanternsBelow;

/// <summary>The burst of a spell: an explosion and a sphere. It is destroyed when both clips are over.</summary>
public sealed class WitchSpellEffect : Component
{
    public SpriteRenderer magicExplSprite = null!, magicSphereSprite = null!;

    bool explEnded, sphereEnded;

    public void OnMagicExplosionAnimationEnded()
    {
        explEnded = true;
        magicExplSprite.Enabled = false;
    }

    public void OnMagicSphereAnimationEnded()
    {
        sphereEnded = true;
        magicSphereSprite.Enabled = false;
    }

    protected override void Wake()
    {
        foreach (var animator in Object.AllBelow<Animator>(inactiveToo: true)) animator.Raised += Hear;
    }

    protected override void SwitchedOn() => explEnded = sphereEnded = false;

    protected override void Frame()
    {
        float playedPart = magicSphereSprite.Get<Animator>()!.Progress;
        Get<Lamp>()?.Intensity = 1 - playedPart * playedPart;
        if (explEnded && sphereEnded) Object.Destroy();
    }

    void Hear(string animationEvent)
    {
        if (animationEvent == nameof(OnMagicExplosionAnimationEnded)) OnMagicExplosionAnimationEnded();
        else if (animationEvent == nameof(OnMagicSphereAnimationEnded)) OnMagicSphereAnimationEnded();
    }
}

/// <summary>Shows how the Witch vanishes or arrives, and calls back in between.</summary>
public sealed class WitchTeleportEffect : AnimationListener
{
    public Action? onTeleport;

    /// <summary>Sets the seconds of the animation, which is drawn to last one.</summary>
    public void SetAnimationTime(float time) => anim?.Speed = 1 / time;

    public void OnTeleportFrame() => onTeleport?.Invoke();

    public void OnAnimationEnd()
    {
        onTeleport = null;
        Leave();
    }

    protected override void Hear(string animationEvent)
    {
        if (animationEvent == nameof(OnTeleportFrame)) OnTeleportFrame();
        else if (animationEvent == nameof(OnAnimationEnd)) OnAnimationEnd();
    }
}

/// <summary>A piece of the track that the Witch's teleport leaves. It fades, and harms the first unit that touches it, once.</summary>
public sealed class WitchTeleportTrackTile : Component
{
    public float timeToLive = 2, fadeTime = 2; // seconds
    public EffectContainer[] effects = [];
    public Layer activateLayer = Layers.Enemy;

    SpriteRenderer sr = null!;
    bool damageSet; // whether it has harmed a unit already
    Unit? affectedUnit; // the one that touches it

    /// <summary>Tells whether the track harms what touches it, and notes the unit for <see cref="SetDamage"/>.</summary>
    public bool CheckCollider(Collider collider)
    {
        if (!activateLayer.Has(collider.Object.Layer)) return false;
        affectedUnit = collider.Object.GetAbove<Unit>();
        return true;
    }

    public void SetDamage()
    {
        if (affectedUnit == null) return;
        damageSet = true;
        foreach (var container in effects)
            if (container.effectFactory.GetEffect(1) is { } effect) affectedUnit.SetEffect(effect, Position);
    }

    protected override void Wake() => sr = Get<SpriteRenderer>()!;

    protected override void SwitchedOn()
    {
        sr.Colour = Colour.White;
        damageSet = false;
        timeToLive = Math.Max(timeToLive, fadeTime); // the piece must not vanish before it has faded
        After(timeToLive, () => ZoneManager.instance?.pool.ReturnObject(Object));
        StartRoutine(Wait.During(fadeTime, t => sr.Colour = sr.Colour with { A = 1 - t }));
    }

    protected override void ContactBegan(Collider mine, Collider other) => ContactStayed(mine, other);

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (!damageSet && CheckCollider(other)) SetDamage();
    }
}
