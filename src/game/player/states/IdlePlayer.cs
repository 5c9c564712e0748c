namespace LanternsBelow;

/// <summary>Stands, and plays a special clip now and then.</summary>
public sealed class IdlePlayer(UnitPlayer player) : UnitPlayerState(player)
{
    const int CyclesUntilSpecial = 13; // how often the common clip is played before the special one

    readonly bool hasReloadClip = player.anim.Animations.Find("IsReload") != null;
    int idleCycleCounter; // how often it was played so far

    string RestingClip => hasReloadClip && player.rangedWeapon is { isReloading: true } ? "IsReload" : "Idle";

    public override bool isCanTransition => player.input.move == Direction4.None;

    public override void Start()
    {
        idleCycleCounter = 0;
        player.anim.Speed = 1;
        if (player.anim.Playing != "Cast") player.Play(RestingClip, player.faceDirection); // the Witch's spell ends at once, but its clip goes on
    }

    public override void Update()
    {
        ReloadEmptyGun();
        bool isResting = player.anim.Playing is "Idle" or "IsReload";
        if (isResting && player.anim.Playing != RestingClip) player.anim.SetTrigger(RestingClip);
        LookAtPointer();
        ChangeStateIfPossible();
    }

    /// <summary>Turns the hero to the mouse when it moves. Until then he looks to where he has walked.</summary>
    void LookAtPointer()
    {
        if (!Input.PointerMoved || !GlobalInputManager.HasMouse) return;
        var toPointer = player.input.attackVector;
        if (toPointer.Length() < SpellState.MouseDeadZone) return;
        var direction = AngleHelper.Vector2Direction4(toPointer);
        if (direction == player.faceDirection) return;
        player.faceDirection = direction;
        player.FlipLeftOrRight(direction);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "IdleEnd") return;
        idleCycleCounter++;
        if (idleCycleCounter < CyclesUntilSpecial) return;
        idleCycleCounter = 0;
        player.anim.SetTrigger("IdleSpecial");
    }
}
