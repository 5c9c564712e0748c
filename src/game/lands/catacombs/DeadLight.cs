namespace LanternsBelow;

/// <summary>A light that floats about without a lantern. It does no harm, but lights up units near it.</summary>
public sealed class DeadLight : UnitEnemy
{
    public override string voice => "ghost";

    public static readonly Template Template = new("Enemies/DeadLight", it =>
    {
        it.AddChild("Light", at: new(0, 0.8f)).Add(new Lamp { Colour = new(0.55f, 1.15f, 0.8f), Radius = 5, Height = 1 });
        it.AddEnemy(new DeadLight
        {
            monsterType = EnemyType.Flying, monsterRace = EnemyRace.Undead, enemyBaseStats = new(health: 8, movementSpeed: 2.4f, sight: 10),
        }, size: 0.7f);
    });

    public float timeDelayMove = 4, randomDelayMoveCof = 3; // seconds from one move to the next, and at most so many more, by chance

    double nextTimeMove;
    CommonMageRunaway movement = null!;

    protected override void InitStates()
    {
        var idle = new CommonIdleStandStill(this);
        movement = new(this, runAwayMask: Layers.Wall | Layers.Border | Layers.Item);
        death = new CommonDeath(this);
        endGame = new CommonIdleState(this);
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle);
        movement.AddLinks(idle);
        endGame.AddLinks(idle);
        Begin(idle);
        OnUpdate += CheckMove;
    }

    void CheckMove()
    {
        if (isDead || Time.Now < nextTimeMove) return;
        nextTimeMove = Time.Now + timeDelayMove + Rng.Real(0, randomDelayMoveCof);
        ChangeState(movement);
    }
}
