namespace LanternsBelow;

/// <summary>Burns while a unit stands on it, and hurts it once a period.</summary>
public sealed class FireTrap : Trap
{
    const float SecondsToExtinguish = 0.4f; // for which it burns on when nobody stands on it any more
    const float TurnSeconds = 0.5f; // for which it burns before that when a Rhythm starts it

    public SceneObject fire = null!;
    public Sprite cold = null!, hot = null!; // the pictures of its grate

    double burnsUntil;
    bool isShowing; // whether flames are seen that do not die down yet

    /// <summary>Also burns under a hero whom it cannot hurt.</summary>
    protected override void Run()
    {
        burnsUntil = Time.Now + SecondsToExtinguish;
        if (!isShowing) Burn();
        base.Run();
    }

    protected override void Frame()
    {
        if (isShowing && Time.Now > burnsUntil) Extinguish();
    }

    protected override void SwitchedOff() => ShowFire(false);

    public override void Deactivate()
    {
        base.Deactivate();
        ShowFire(false);
    }

    /// <summary>The grate glows before it burns.</summary>
    public override void Warn()
    {
        base.Warn();
        Get<SpriteRenderer>()!.Sprite = hot;
    }

    protected override void PlayAnimation()
    {
        if (!isLed) return; // then a unit stands on the trap, and Run has lit the fire
        burnsUntil = Time.Now + TurnSeconds + SecondsToExtinguish;
        Burn();
    }

    void Burn()
    {
        PlaySound(sounds);
        ShowFire(false); // the last flames may still be dying
        ShowFire(true);
    }

    /// <summary>Lets the flames die down.</summary>
    void Extinguish()
    {
        isShowing = false;
        Get<SpriteRenderer>()!.Sprite = cold;
        fire.Get<FireAreaVFX>()!.Destroy(0);
    }

    void ShowFire(bool isBurning)
    {
        isShowing = fire.Active = isBurning;
        Get<SpriteRenderer>()!.Sprite = isBurning ? hot : cold;
    }
}
