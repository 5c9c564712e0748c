namespace LanternsBelow;

/// <summary>A person whom the story sends from place to place. He is made like an enemy, and can be hurt.</summary>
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
        var rage = new CommonMeleeSpecialAnimation(this);
        movement = new(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(rage, idle); // he walks only when he is sent
        rage.AddLinks(idle);
        movement.AddLinks(idle);
        hit.AddLinks(movement, idle);
        Begin(idle);
    }
}

/// <summary>Walks to a place, and calls back when he is there.</summary>
public sealed class MoveNPCState(UnitEnemy enemy) : EnemyState(enemy)
{
    const float RemainingPathTreshold = 0.1f; // tiles

    Vector2? targetPosition;
    Action? callback;
    bool isMoving;

    /// <summary>After a hit he goes on to where he was sent, if he was sent anywhere.</summary>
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
            if (enemy.currentState != this || isMoving) return; // the callback has sent him on
        }
        ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Move", false);
        enemy.anim.Speed = 1;
        enemy.agent!.Stop();
    }
}
