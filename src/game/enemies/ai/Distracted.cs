namespace LanternsBelow;

/// <summary>Makes an enemy look at a place for a while, for example where a noise was. It may walk nearer first. A hit ends the state.</summary>
public sealed class Distracted : EnemyState
{
    const float LongestWalkTime = 5; // seconds after which it stops and looks from where it is

    readonly EnemyWalk walk;
    Vector2 at; // the place that it looks at
    float seconds; // for which it stands and looks there
    float time; // seconds since it began to walk or to stand
    bool isWalking;

    public static Distracted Of(UnitEnemy enemy) => (Distracted?)enemy.states.Find(it => it is Distracted) ?? new(enemy); // a new state joins enemy.states

    Distracted(UnitEnemy enemy) : base(enemy)
    {
        walk = new(enemy);
        AddLinks([.. (enemy.hit ?? enemy.endGame!).links]); // it goes on as after a hit; some kinds have no state for hits
    }

    /// <param name="at">the place to look at</param>
    /// <param name="stand">where to go first; null to stay</param>
    public void TurnTo(Vector2 at, Vector2? stand, float seconds)
    {
        this.at = at;
        this.seconds = seconds;
        time = 0;
        enemy.ChangeState(this);
        if (enemy.agent == null || stand is not { } place) return;
        isWalking = true;
        ShowMoving(true);
        walk.GoTo(place);
    }

    public override void Start()
    {
        Stand();
        enemy.unitStatsManager.OnGetDamage += enemy.GoOn;
    }

    public override void Update()
    {
        time += Time.Delta;
        if (!isWalking)
        {
            if (time >= seconds) enemy.GoOn();
            return;
        }
        enemy.FlipToMovement();
        if (!walk.IsOver() && time < LongestWalkTime) return;
        time = 0;
        Stand();
    }

    public override void Finish()
    {
        enemy.unitStatsManager.OnGetDamage -= enemy.GoOn;
        enemy.agent?.Stop();
        enemy.anim.SetBool("Move", false);
        enemy.anim.SetBool("Idle", false);
    }

    void Stand()
    {
        isWalking = false;
        enemy.agent?.Stop();
        ShowMoving(false);
        enemy.FlipSprite(at.X < enemy.Position.X);
    }
}
