namespace LanternsBelow;

/// <summary>Throws or lays the item in the special slot: after the first part of a clip, or at once if the hero runs.</summary>
public abstract class ReleaseState(UnitPlayer player, string animation) : SpellState(player)
{
    const float PlaybackSpeed = 3.5f;

    protected const float WaitTime = 0.5f;

    static readonly AudioClip[] releaseSound = AudioClip.LoadTakes("effects/throw");

    protected double lastTime = double.NegativeInfinity;
    double messageLastTime;

    public override bool isSpending => true;
    protected bool isThrowing { get; private set; }
    protected bool isLoaded => player.inventory.specialSlot.isOccupied;

    /// <summary>Throws or lays the item that leaves the hero's hand.</summary>
    protected abstract void LetGo(SceneObject thing);

    protected void Throw()
    {
        isThrowing = true;
        lastTime = Time.Now;
        if (player.input.move != Direction4.None)
        {
            Release();
            Update();
            return;
        }
        player.rangedWeapon?.ForceStopReloading();
        player.anim.Speed = PlaybackSpeed;
        player.Play(animation, player.faceDirection);
    }

    /// <summary>Goes on to the next state. While the player wants nothing, the clip first plays to its end.</summary>
    public override void Update()
    {
        bool isResting = player.input is { move: Direction4.None, attack: Direction4.None, isSpell: false };
        if (!isThrowing && !(isResting && player.anim.Playing == animation)) ChangeStateIfPossible();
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

    /// <summary>Tells the player that the special slot is empty, if he has had time to read the last message. Always returns false.</summary>
    protected bool RefuseEmpty(float energyNeeded)
    {
        if (Time.Now < messageLastTime) return false;
        messageLastTime = Time.Now + WaitTime;
        if (HasEnergy(energyNeeded)) GameUIMessages.DisplayText(Texts.NoBombsLeft, Colour.White);
        return false;
    }

    void Release()
    {
        isThrowing = false;
        PlaySound(releaseSound);
        if (player.TakeSpecialItem() is { template: { } template }) LetGo(ZoneManager.instance!.pool.GetObject(template));
    }
}
