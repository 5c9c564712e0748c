namespace LanternsBelow;

/// <summary>Falls, and leaves a body. A heavy enemy shakes the floor. Death ends with the clip, when the room is left, or after ten seconds.</summary>
public class CommonDeath(UnitEnemy enemy) : EnemyState(enemy)
{
    const float ImpactPart = 0.6f; // the part of the clip after which the body lies on the floor

    Routine? timer; // ends the death if its clip does not
    bool hasLanded; // whether the floor has been shaken, or will not be

    public override ClipEvents[] WaitsFor => [("Die", ["OnDieEnd"])];

    protected virtual bool Cries => true;

    public override void Start()
    {
        enemy.damageReciever.Enabled = false;
        enemy.agent?.Stop();
        enemy.anim.Speed = 1;
        PlayClip();
        timer = enemy.After(UnitEnemy.MaxDeathTime, DeathTimer);
        if (Cries) enemy.sfx?.PlaySound(SoundClipType.Die);
        bool isHeavy = enemy.body is { Mass: > 1 };
        hasLanded = !isHeavy;
    }

    public override void Update()
    {
        if (hasLanded || enemy.anim.Progress < ImpactPart) return;
        hasLanded = true;
        Blast.Show(Blast.Dust, enemy.Position);
        SoundManager.PlayAt("effects/arm_fall", enemy.Position);
        CameraManager.Instance?.Shake(1, time: enemy.monsterRole == EnemyRole.BigBoss ? 0.3f : 0.2f);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnFirstDieFrame") enemy.FlipToAttackDirection();
        if (eventName != "OnDieEnd") return;
        enemy.lastAnimationFramePlayed = true;
        OnDeathEnd();
    }

    /// <summary>Called only for parts of larger enemies, which can come to life again.</summary>
    public override void Finish() => timer?.Stop();

    public override void OnDeathEnd()
    {
        enemy.anim.Enabled = false;
        enemy.obstacleCollider?.Enabled = false;
        enemy.agent?.Enabled = false;
        enemy.Get<SpriteReflection>()?.Enabled = false;
        enemy.Position = PixelHelper.SnapToPixel(enemy.Position);
        enemy.SetDeadBodyLayer();
        if (enemy.monsterRole != EnemyRole.BigBoss) enemy.vfx?.Darken(); // so that the player does not take the body for a living enemy
        enemy.diedCompletely = true;
    }

    protected virtual void PlayClip() => enemy.anim.SetTrigger("Die");

    void DeathTimer()
    {
        if (enemy.diedCompletely) return;
        Log.Warning($"Death animation didn't complete on {enemy.Object.Name}");
        OnDeathEnd();
    }
}

/// <summary>Falls in one of several ways.</summary>
public sealed class CommonDeathMultiAnim(UnitEnemy enemy, int animationsNumber) : CommonDeath(enemy)
{
    public override bool isCanTransition => true; // a FatZombie may choose its death in place of a blow

    protected override void PlayClip() => enemy.anim.SetInt("Die", Rng.Int(0, animationsNumber));
}
