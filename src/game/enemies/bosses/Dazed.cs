namespace LanternsBelow;

/// <summary>Stands dazed for some time, with stars over its head, and then goes on as after a hit.</summary>
public sealed class Dazed : EnemyState
{
    const float ClipSpeed = 0.35f; // times as fast as usual

    public float seconds; // for which it stands dazed

    readonly string clip; // the clip that plays meanwhile: a slow flinch, again and again
    SceneObject? stars;
    float time; // seconds that are over

    public Dazed(UnitEnemy enemy) : base(enemy)
    {
        AddLinks([.. (enemy.hit ?? enemy.endGame!).links]); // some kinds have no state for hits
        clip = enemy.anim.Animations.Find("Hit") != null ? "Hit" : "Idle";
    }

    public override void Start()
    {
        time = 0;
        enemy.agent?.Stop();
        enemy.anim.Speed = ClipSpeed;
        enemy.anim.SetBool(clip, true);
        var head = enemy.spriteRenderer.Bounds;
        stars = SpecialEffectsHolder.Instance?.stunEffectAnimation?.Instantiate(new(head.Centre.X, head.Max.Y), parent: enemy.Object);
    }

    public override void Update()
    {
        time += Time.Delta;
        if (time >= seconds) enemy.GoOn();
    }

    public override void Finish()
    {
        enemy.anim.SetBool(clip, false);
        enemy.anim.Speed = 1;
        stars?.Destroy();
        stars = null;
    }
}
