namespace LanternsBelow;

/// <summary>Stands, and does something of his own now and then.</summary>
public sealed class IdlePlayer(UnitPlayer player) : UnitPlayerState(player)
{
    const int CyclesUntilSpecial = 13;

    readonly bool hasReloadLook = player.anim.Animations.Find("IsReload", 1) != null;
    int idleCycleCounter;

    string Rest => hasReloadLook && player.rangedWeapon is { isReloading: true } ? "IsReload" : "Idle";

    public override bool isCanTransition => player.input.move == Direction4.None;

    public override void Start()
    {
        idleCycleCounter = 0;
        player.anim.Speed = 1;
        if (player.anim.Playing != "Cast") player.Play(Rest, player.faceDirection); // her spell is over at once, but not the gesture
    }

    public override void Update()
    {
        if (player.rangedWeapon is { parameters.currentAmmoCount: 0 } gun) gun.StartReload(); // a punch may have come between the last shot and its end
        if (player.anim.Playing is "Idle" or "IsReload" && player.anim.Playing != Rest) player.anim.SetTrigger(Rest);
        LookAtPointer();
        ChangeStateIfPossible();
    }

    /// <summary>Looks at the mouse as soon as it moves: until then he looks where he was going.</summary>
    void LookAtPointer()
    {
        var way = player.input.attackVector;
        if (!Input.PointerMoved || GlobalInputManager.currentInputDeviceType != InputDeviceType.Keyboard || way.Length() < SpellState.MouseDeadZone) return;
        var direction = AngleHelper.Vector2Direction4(way);
        if (direction == player.faceDirection) return;
        player.faceDirection = direction;
        player.FlipLeftOrRight(direction);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "IdleEnd" || ++idleCycleCounter < CyclesUntilSpecial) return;
        idleCycleCounter = 0;
        player.anim.SetTrigger("IdleSpecial");
    }
}
