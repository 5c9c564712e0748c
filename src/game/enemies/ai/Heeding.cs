namespace LanternsBelow;

/// <summary>Turns to a place, or goes to one, and stands there for a while, as the room has ordered. A hit ends it.</summary>
public sealed class Heeding : EnemyState
{
    const float LongestWay = 5, ArrivalDistance = 0.15f;

    readonly EnemyWalk walk;
    Vector2 at;
    float time, seconds;
    bool isWalking;

    public static Heeding Of(UnitEnemy enemy) => (Heeding?)enemy.states.Find(it => it is Heeding) ?? new(enemy);

    Heeding(UnitEnemy enemy) : base(enemy)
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
        Show(isMoving: true);
        walk.GoTo(place);
    }

    public override void Start()
    {
        isWalking = false;
        enemy.agent?.Stop();
        Show(isMoving: false);
        enemy.FlipSprite(at.X < enemy.Position.X);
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
        if (!walk.IsArrived(ArrivalDistance) && !walk.IsStuck() && time < LongestWay) return;
        isWalking = false;
        time = 0;
        enemy.agent!.Stop();
        Show(isMoving: false);
        enemy.FlipSprite(at.X < enemy.Position.X);
    }

    public override void Finish()
    {
        enemy.unitStatsManager.OnGetDamage -= enemy.GoOn;
        enemy.agent?.Stop();
        enemy.anim.SetBool("Move", false);
        enemy.anim.SetBool("Idle", false);
    }

    void Show(bool isMoving)
    {
        enemy.anim.SetBool(isMoving ? "Idle" : "Move", false);
        enemy.anim.SetBool(isMoving ? "Move" : "Idle", true);
    }
}
