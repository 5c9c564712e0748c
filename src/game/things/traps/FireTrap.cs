namespace LanternsBelow;

/// <summary>Flames rise where somebody stands, and die down when he has gone. What burns hurts once a period.</summary>
public sealed class FireTrap : Trap
{
    const float SecondsToExtinguish = 0.4f, TurnSeconds = 0.5f;

    public SceneObject fire = null!;
    public Sprite cold = null!, hot = null!;

    double lastStep;
    bool isShowing;

    /// <summary>Burns when a unit steps on it, also for a hero whom it cannot hurt.</summary>
    protected override void Run()
    {
        lastStep = Time.Now;
        if (!isShowing) Burn();
        base.Run();
    }

    protected override void Frame()
    {
        if (isShowing && Time.Now > lastStep + SecondsToExtinguish) Extinguish();
    }

    protected override void SwitchedOff()
    {
        isShowing = false;
        ShowFire(false);
    }

    public override void Deactivate()
    {
        base.Deactivate();
        isShowing = false;
        ShowFire(false);
    }

    /// <summary>Lets the grate glow before it is its turn.</summary>
    public override void Warn()
    {
        base.Warn();
        Get<SpriteRenderer>()!.Sprite = hot;
    }

    protected override void PlayAnimation()
    {
        if (!isLed) return;
        lastStep = Time.Now + TurnSeconds;
        Burn();
    }

    void Burn()
    {
        PlaySound(sounds);
        ShowFire(false); // also while the last flames are still dying
        isShowing = true;
        ShowFire(true);
    }

    void Extinguish()
    {
        isShowing = false;
        Get<SpriteRenderer>()!.Sprite = cold;
        fire.Get<FireAreaVFX>()!.Destroy(0);
    }

    void ShowFire(bool isBurning)
    {
        fire.Active = isBurning;
        Get<SpriteRenderer>()!.Sprite = isBurning ? hot : cold;
    }
}
