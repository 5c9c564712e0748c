namespace LanternsBelow;

/// <summary>A boss before his entrance. He cannot be seen, or lies there in a clip of his own, until his room calls <see cref="Rise"/>.</summary>
public sealed class Awaited(UnitEnemy boss, string? lyingClip = null) : EnemyState(boss)
{
    const float ShadowPart = 0.6f; // part of the clip of his rising after which his shadow is seen

    bool isRising;

    public override bool isBelow => !isRising;
    public override ClipEvents[] WaitsFor => [("Spawn", ["OnSpawnEnd"])];

    public override void Start()
    {
        if (lyingClip != null) enemy.anim.SetBool(lyingClip, true);
        enemy.SetVisibleAndHittable(false);
        enemy.spriteRenderer.Enabled = lyingClip != null;
    }

    public void Rise()
    {
        if (isRising || enemy.currentState != this) return;
        isRising = true;
        enemy.SetVisibleAndHittable(true);
        if (lyingClip != null) enemy.anim.SetBool(lyingClip, false);
        enemy.anim.SetTrigger("Spawn");
        enemy.sfx?.PlaySound(AudioClip.LoadTakes("effects/rise"));
    }

    /// <summary>Shows his shadow when he has come out far enough.</summary>
    public override void Update() => enemy.shadow!.Enabled = isRising && enemy.anim.Progress > ShadowPart;

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnSpawnEnd") return;
        enemy.ChangeState(enemy.endGame); // he stands still, since the entrance hides the hero from him
        if (enemy.isOnShow) BossMeeting.Gesture(enemy);
    }

    /// <summary>Shows him, also if his room is left before he has risen.</summary>
    public override void Finish()
    {
        if (lyingClip != null) enemy.anim.SetBool(lyingClip, false);
        enemy.anim.SetBool("Spawn", false);
        enemy.SetVisibleAndHittable(true);
    }
}
