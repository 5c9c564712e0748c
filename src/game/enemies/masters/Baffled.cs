namespace LanternsBelow;

/// <summary>Stands there with stars over its head until it is itself again, and then does what it does after a hit.</summary>
public sealed class Baffled : EnemyState
{
    public float seconds;

    SceneObject? stars;
    float time;

    public Baffled(UnitEnemy enemy) : base(enemy) => AddLinks([.. enemy.hit?.links ?? enemy.endGame!.links]);

    public override void Start()
    {
        time = 0;
        enemy.agent?.Stop();
        enemy.anim.SetBool("Idle", true);
        var head = enemy.spriteRenderer.Bounds;
        stars = SpecialEffectsHolder.Instance?.stunEffectAnimation?.Instantiate(new(head.Centre.X, head.Max.Y), parent: enemy.Object);
    }

    public override void Update()
    {
        if ((time += Time.Delta) >= seconds) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Idle", false);
        stars?.Destroy();
        stars = null;
    }
}
