namespace LanternsBelow;

/// <summary>Turns to a place, or goes to one, and stands there for a while, as the room has ordered. A hit ends it.</summary>
public sealed class Distracted : EnemyState
{
    const float LongestWalkTime = 5; // seconds
    const float ArrivalDistance = 0.15f; // tiles

    readonly EnemyWalk walk;
    Vector2 at;
    float time, seconds;
    bool isWalking;

    public static Distracted Of(UnitEnemy enemy) => (Distracted?)enemy.states.Find(it => it is Distracted) ?? new(enemy);

    Distracted(UnitEnemy enemy) : base(enemy)
    {
        walk = new(enemy);
        AddLinks([.. enemy.hit?.links ?? enemy.endGame!.links]);
    }

    /// <param name="stand">where to go; null to stay</param>
    public void Call(Vector2 at, Vector2? stand, float seconds)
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
        if (!walk.IsArrived(ArrivalDistance) && !walk.IsStuck() && time < LongestWalkTime) return;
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
