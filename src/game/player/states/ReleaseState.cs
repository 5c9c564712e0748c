namespace LanternsBelow;

/// <summary>Throws or lays the item in the special slot: after the first part of a clip, or at once if the hero runs.</summary>
public abstract class ReleaseState(UnitPlayer player, string animation, float energyNeeded) : SpellState(player)
{
    const float PlaybackSpeed = 3.5f;
    const float WaitTime = 0.5f; // seconds between two throws, and between two messages

    static readonly AudioClip[] releaseSound = AudioClip.LoadTakes("effects/throw");

    double lastTime = double.NegativeInfinity; // of a throw
    double messageLastTime = double.NegativeInfinity;

    public override bool usesUpItem => true;
    protected bool isThrowing { get; private set; }
    protected bool isLoaded => player.inventory.specialSlot.isOccupied;
    protected bool isRested => Time.Now > lastTime + WaitTime;

    /// <summary>Also tells the player when the special slot is empty.</summary>
    public override bool isCanTransition
    {
        get
        {
            if (isThrowing || !isSelected) return false;
            if (isLoaded) return isRested && energy >= energyNeeded;
            RefuseEmpty();
            return false;
        }
    }

    /// <summary>Throws or lays the item that leaves the hero's hand.</summary>
    protected abstract void LetGo(SceneObject thing);

    /// <summary>Begins to throw or to lay the item.</summary>
    protected void Throw()
    {
        isThrowing = true;
        lastTime = Time.Now;
        bool isRunning = player.input.move != Direction4.None;
        if (isRunning)
        {
            Release();
            Update(); // runs on in this frame
            return;
        }
        player.rangedWeapon?.ForceStopReloading();
        player.anim.Speed = PlaybackSpeed;
        player.Play(animation, player.faceDirection);
    }

    /// <summary>Goes on to the next state. While the player wants nothing, the clip first plays to its end.</summary>
    public override void Update()
    {
        bool isNothingWanted = player.input is { move: Direction4.None, attack: Direction4.None, isSpell: false };
        bool waitsForClip = isNothingWanted && player.anim.Playing == animation;
        if (!isThrowing && !waitsForClip) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnThrowTrigger") Release();
    }

    public override void Finish()
    {
        isThrowing = false;
        player.anim.Speed = 1;
    }

    void RefuseEmpty()
    {
        if (Time.Now < messageLastTime + WaitTime) return;
        messageLastTime = Time.Now;
        if (HasEnergy(energyNeeded)) GameUIMessages.DisplayText(Texts.NoBombsLeft, Colour.White); // else HasEnergy has shown a message
    }

    void Release()
    {
        isThrowing = false;
        PlaySound(releaseSound);
        if (player.TakeSpecialItem() is { template: { } template }) LetGo(ZoneManager.instance!.pool.GetObject(template));
    }
}
