namespace LanternsBelow;

/// <summary>Walks. A hero who is blocked is shown standing.</summary>
public abstract class WalkState(UnitPlayer player) : UnitPlayerState(player)
{
    const string StepEvent = "OnStepWalk";

    int startingFrames; // the first frames of a walk, in which the hero has not moved yet
    bool isOtherFoot;

    public override void Start() => startingFrames = 2;

    protected void Walk(string animation, Direction4 facing)
    {
        player.moveHandler.SetVelocity(player.input.moveDirection);
        player.faceDirection = facing;
        bool isBlocked = startingFrames == 0 && player.moveHandler.velocity < PlayerMoveHandler.MinVelocity;
        Show(isBlocked ? "Idle" : animation);
        startingFrames = Math.Max(0, startingFrames - 1);
    }

    /// <summary>Plays a clip, seen from the side to which the hero looks. If it plays already, it is not started anew.</summary>
    protected void Show(string animation)
    {
        player.FlipLeftOrRight(player.faceDirection);
        if (player.anim.Playing == animation) return;
        player.anim.Speed = 1;
        player.Play(animation, player.faceDirection);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != StepEvent || player.unitSfx is not { } feet) return;
        Blast.Show(HitEffects.OfStep(feet.Floor), player.Position);
        isOtherFoot = !isOtherFoot;
        if (isOtherFoot) feet.PlaySound(SoundClipType.Steps); // one sound for two steps
    }

    public override void Finish() => player.moveHandler.SetVelocity(default);
}
