namespace LanternsBelow;

/// <summary>Walks in one direction and looks in another, where the hero has just shot.</summary>
public sealed class BackwardMovePlayer(UnitPlayer player) : WalkState(player)
{
    const float timePlayState = 2; // seconds in which the hero goes on looking there

    double timeResetState; // the moment at which they are over
    Direction4 shootDirection;

    public override bool isCanTransition => player.input.move != Direction4.None && player.isBackwardsMove;

    public override void Start()
    {
        base.Start();
        if (player.input.attack != Direction4.None) player.faceDirection = player.input.attack;
        shootDirection = player.faceDirection;
        timeResetState = Time.Now + timePlayState;
        Update();
    }

    public override void Update()
    {
        ReloadEmptyGun();
        var walkDirection = player.input.move;
        bool walksElsewhere = walkDirection != Direction4.None && walkDirection != shootDirection;
        bool isBackwordMove = player.isBackwardsMove && Time.Now <= timeResetState && walksElsewhere;
        if (!isBackwordMove || canJumpLinks) // canJumpLinks: the player shoots, or uses an ability
        {
            player.isBackwardsMove = false;
            ChangeStateIfPossible(); // in this frame, else the hero would stand still for one
            return;
        }
        if (player.input.attack != Direction4.None) shootDirection = player.input.attack;
        Walk(ClipFor(walkDirection), shootDirection);
    }

    string ClipFor(Direction4 walkDirection)
    {
        var walk = AngleHelper.Direction2Vector(walkDirection);
        var look = AngleHelper.Direction2Vector(shootDirection);
        float leftward = look.X * walk.Y - look.Y * walk.X; // above 0 if the hero walks to the left of where he looks, below 0 to the right
        return leftward switch { > 0 => "LeftRun", < 0 => "RightRun", _ => "BackwardsRun" };
    }

    public override void Finish()
    {
        base.Finish();
        player.isBackwardsMove = false;
    }
}
