namespace LanternsBelow;

/// <summary>The Detective throws what is in the special slot: standing he takes a swing, running he just lets go.</summary>
public sealed class ThrowState(UnitPlayer player, float throwRange) : UnitPlayerState(player)
{
    const int SpellIndex = 0, EmptySlotText = 118;
    const float EnergyNeeded = 5, WaitTime = 0.5f, MessageDelayTime = 0.5f, PlaybackSpeed = 3.5f, MouseDeadZone = 50;

    Vector2 throwVector;
    double lastTime = double.NegativeInfinity, messageLastTime;
    bool isThrowing;

    public override bool isCanTransition
    {
        get
        {
            if (isThrowing || player.input.spell != SpellIndex) return false;
            if (player.inventory.specialSlot.isOccupied) return player.playerStatsManager.energy.Value >= EnergyNeeded && Time.Now > lastTime + WaitTime;
            if (Time.Now >= messageLastTime) GameUIMessages.DisplayText(LocalizationManager.GetText(EmptySlotText), Colour.White);
            messageLastTime = Math.Max(messageLastTime, Time.Now + MessageDelayTime);
            return false;
        }
    }

    public override void Start()
    {
        (isThrowing, lastTime, throwVector) = (true, Time.Now, Aim());
        player.Face(AngleHelper.Vector2Direction4(throwVector));
        if (player.input.move != Direction4.None)
        {
            Release();
            Update();
            return;
        }
        player.rangedWeapon.ForceStopReloading();
        player.anim.Speed = PlaybackSpeed;
        player.anim.SetTrigger("Throw");
    }

    public override void Update()
    {
        if (!isThrowing) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnThrowTrigger") Release();
    }

    public override void Finish() => (isThrowing, player.anim.Speed) = (false, 1);

    /// <summary>Where the stick points, or the mouse unless it lies on him; else where he looks.</summary>
    Vector2 Aim()
    {
        bool isMouse = GlobalInputManager.currentInputDeviceType == InputDeviceType.Keyboard;
        var aim = player.input.attackVector;
        return aim.Length() > (isMouse ? MouseDeadZone : 0) ? aim.Normalized() : AngleHelper.Direction2Vector(player.faceDirection);
    }

    void Release()
    {
        isThrowing = false;
        var slot = player.inventory.specialSlot;
        if (slot.item?.data is not SpecialItemData { template: { } template }) return;
        player.inventory.RemoveItem(player.inventory.GetIndexOf(slot));
        ZoneManager.instance!.pool.GetObject(template).Get<IThrowable>()?.Throw(throwVector, throwRange);
    }
}
