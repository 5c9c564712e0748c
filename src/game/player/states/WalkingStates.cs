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
        (idleCycleCounter, player.anim.Speed) = (0, 1);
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
        player.Face(direction);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "IdleEnd" || ++idleCycleCounter < CyclesUntilSpecial) return;
        idleCycleCounter = 0;
        player.anim.SetTrigger("IdleSpecial");
    }
}

/// <summary>Sets one foot before the other, unless something stands in the way.</summary>
public abstract class WalkState(UnitPlayer player) : UnitPlayerState(player)
{
    const string StepEvent = "OnStepWalk";

    int startingFrames; // in which he has had no time to come anywhere
    bool isOtherFoot;

    protected void Walk(string animation, Direction4 facing)
    {
        player.moveHandler.SetVelocity(player.input.moveDirection);
        player.faceDirection = facing;
        Show(player.moveHandler.velocity < PlayerMoveHandler.MinVelocity && startingFrames == 0 ? "Idle" : animation);
        startingFrames = Math.Max(0, startingFrames - 1);
    }

    /// <summary>Shows a clip from another side. If it plays already, it goes on.</summary>
    protected void Show(string animation)
    {
        player.Face(player.faceDirection);
        if (player.anim.Playing == animation) return;
        player.anim.Speed = 1;
        player.Play(animation, player.faceDirection);
    }

    public override void Start() => startingFrames = 2;
    public override void Finish() => player.moveHandler.SetVelocity(default);

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != StepEvent || player.unitSfx is not { } feet) return;
        Blast.Show(HitEffects.OfStep(feet.Floor), player.Position);
        isOtherFoot = !isOtherFoot;
        if (isOtherFoot) feet.PlaySound(SoundClipType.Steps); // every second step is enough
    }
}

public sealed class MovePlayer(UnitPlayer player) : WalkState(player)
{
    public override bool isCanTransition => player.input.move != Direction4.None && !player.isBackwardsMove;

    public override void Start()
    {
        base.Start();
        if (player.input.move != Direction4.None) player.faceDirection = player.input.move;
        Update();
    }

    public override void Update()
    {
        if (player.rangedWeapon is { parameters.currentAmmoCount: 0 } gun) gun.StartReload();
        if (canJumpLinks || player.input.move == Direction4.None) ChangeStateIfPossible();
        else Walk("Run", player.input.move);
    }
}

/// <summary>Walks one way and looks another, where he has just shot.</summary>
public sealed class BackwardMovePlayer(UnitPlayer player) : WalkState(player)
{
    const float timePlayState = 2;

    double timeResetState;
    Direction4 shootDirection;
    bool isBackwordMove;

    public override bool isCanTransition => player.input.move != Direction4.None && player.isBackwardsMove;

    public override void Start()
    {
        base.Start();
        if (player.input.attack != Direction4.None) player.faceDirection = player.input.attack;
        (isBackwordMove, shootDirection, timeResetState) = (true, player.faceDirection, Time.Now + timePlayState);
        Update();
    }

    public override void Update()
    {
        if (player.rangedWeapon is { parameters.currentAmmoCount: 0 } gun) gun.StartReload();
        if (!isBackwordMove)
        {
            ChangeStateIfPossible();
            return;
        }
        var way = player.input.move;
        if (Time.Now > timeResetState || way == Direction4.None || way == shootDirection || canJumpLinks)
        {
            player.isBackwardsMove = isBackwordMove = false;
            ChangeStateIfPossible(); // at once, or he would stand for a frame
            return;
        }
        if (player.input.attack != Direction4.None) shootDirection = player.input.attack;
        Walk(Steps(way), shootDirection);
    }

    /// <summary>The clip for his feet: they go back, or to one side.</summary>
    string Steps(Direction4 way)
    {
        var (to, look) = (AngleHelper.Direction2Vector(way), AngleHelper.Direction2Vector(shootDirection));
        return (look.X * to.Y - look.Y * to.X) switch { > 0 => "LeftRun", < 0 => "RightRun", _ => "BackwardsRun" };
    }

    public override void Finish()
    {
        base.Finish();
        player.isBackwardsMove = false;
    }
}

/// <summary>Walks on through the door while the screen grows dark.</summary>
public sealed class RoomChange(UnitPlayer player) : WalkState(player)
{
    public override void Start()
    {
        if (player.input.move != Direction4.None) player.faceDirection = player.input.move;
        Update();
    }

    public override void Update()
    {
        player.moveHandler.SetVelocity(AngleHelper.Direction2Vector(player.faceDirection));
        Show("Run");
    }
}
