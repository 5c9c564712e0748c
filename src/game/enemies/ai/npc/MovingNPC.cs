namespace LanternsBelow;

/// <summary>A person or animal that the story sends from place to place. It is made like an enemy, and can be hurt, but never attacks.</summary>
public sealed class MovingNPC : UnitEnemy
{
    MoveNPCState movement = null!;

    public void MoveToPoint(Vector2 point, Action? callback = null)
    {
        movement.SetTarget(point, callback);
        ChangeState(movement);
    }

    protected override void InitStates()
    {
        var idle = new CommonIdleStandStill(this);
        var gesture = new CommonMeleeSpecialAnimation(this); // what is a fit of rage for enemies is harmless here
        movement = new(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(gesture, idle); // it walks only when it is sent
        gesture.AddLinks(idle);
        movement.AddLinks(idle);
        hit.AddLinks(movement, idle);
        Begin(idle);
    }
}

/// <summary>Walks to a place, and calls back when it is there.</summary>
public sealed class MoveNPCState(UnitEnemy enemy) : EnemyState(enemy)
{
    const float RemainingPathTreshold = 0.1f; // tiles to the place at which it has arrived

    Vector2? targetPosition; // null until it is sent anywhere
    Action? callback; // called when it is there
    bool isMoving; // false from the arrival on

    /// <summary>After a hit it goes on to where it was sent.</summary>
    public override bool isCanTransition => targetPosition != null;

    public void SetTarget(Vector2 point, Action? callback)
    {
        targetPosition = point;
        this.callback = callback;
    }

    public override void Start()
    {
        isMoving = true;
        enemy.anim.SetBool("Move", true);
        enemy.agent!.SetDestination(targetPosition!.Value);
    }

    public override void Update()
    {
        if (isMoving)
        {
            enemy.FlipToMovement();
            if (enemy.agent!.RemainingDistance > RemainingPathTreshold) return;
            enemy.agent.Stop();
            isMoving = false;
            callback?.Invoke();
            bool isSentOn = enemy.currentState != this || isMoving; // by the callback
            if (isSentOn) return;
        }
        ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Move", false);
        enemy.agent!.Stop();
    }
}
