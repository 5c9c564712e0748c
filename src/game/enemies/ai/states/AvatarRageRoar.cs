namespace LanternsBelow;

/// <summary>Roars at whoever stands near. It hurts nobody by itself; what is sent out with it may.</summary>
public sealed class AvatarRageRoar(UnitEnemy enemy, Template roarTemplate, AudioClip[] roarSounds, float roarChance, bool needShake) : EnemyAct(enemy, "Roar", "OnRoarEnd")
{
    SceneObject? roarInstance;

    public override bool isCanTransition => !enemy.isResting && enemy.IsPlayerSeen() && enemy.IsPlayerInMeleeRange() && !isActive && RandomHelper.Dice(roarChance);
    protected override bool IsOver => !isActive || !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        enemy.agent?.Stop();
        roarInstance = ZoneManager.instance!.pool.GetObject(roarTemplate);
        roarInstance.Position = enemy.GetPoint("head", enemy.FlipToAttackDirection());
        enemy.sfx?.PlaySound(roarSounds);
        if (needShake) CameraManager.Instance?.Shake(1, 2);
    }

    public override void Finish()
    {
        base.Finish();
        ZoneManager.instance?.pool.ReturnObject(roarInstance);
        roarInstance = null;
        if (needShake) CameraManager.Instance?.StopShake();
    }

    protected override void End()
    {
        base.End();
        Update();
    }
}

/// <summary>A ring of air that grows and is gone, again and again. Some of them daze whoever stands within it.</summary>
public sealed class RoarRing : Component
{
    const float Period = 0.45f, HarmlessReach = 2;

    public static readonly Template Template = Ring("Roar", dazes: 0), Dazing = Ring("DazingRoar", dazes: 2), FarDazing = Ring("FarDazingRoar", dazes: 3.5f);

    /// <summary>How near somebody must be to be dazed; at 0 nobody is.</summary>
    public float reach;
    public EffectContainer effect = EffectWords.Read("Stun 50~1");

    float time;

    static Template Ring(string name, float dazes) => new("Effects/" + name, it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/doors").Sprites["ring"], SortingLayer = Sorting.Effects });
        it.Add(new RoarRing { reach = dazes });
    });

    protected override void SwitchedOn() => time = 0;

    protected override void Frame()
    {
        bool wasFirst = time < Period;
        float part = (time += Time.Delta) % Period / Period;
        if (wasFirst && time >= Period) Daze();
        Object.LocalScale = new(0.2f + 2 * (reach > 0 ? reach : HarmlessReach) * part); // its picture is one tile wide
        Get<SpriteRenderer>()!.Colour = new(1, 1, 1, 0.6f * (1 - part));
    }

    void Daze()
    {
        if (PlayerManager.instancePlayer is { isDead: false } player && Vector2.Distance(player.Position + UnitParts.Chest, Position) <= reach)
            player.SetEffects([effect], Position);
    }
}
