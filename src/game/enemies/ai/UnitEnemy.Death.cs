namespace LanternsBelow;

/// <summary>How an enemy dies, and how its body lies.</summary>
public abstract partial class UnitEnemy
{
    public const float MaxDeathTime = 10; // seconds after which a death ends even if its clip does not

    public event Action OnDie = () => { };

    public bool lastAnimationFramePlayed; // whether the clip of its death has come to its end
    public bool diedCompletely; // whether it is a body now: its death is over, with that clip or without
    public bool hasSuccessor; // whether another enemy will come out of its body: the room's doors wait for both

    static Collider[] walls = new Collider[1]; // found by SetDeadBodyLayer

    List<Lamp> lights = []; // all that belong to the enemy

    public override bool isDead => currentState != null && currentState == death;

    public override void Die()
    {
        if (!isDead) ChangeState(death);
    }

    public void DestroyDie()
    {
        Die();
        Object.Destroy();
    }

    /// <summary>Called when it dies, before its state of death begins.</summary>
    protected virtual void BeforeDeathActions()
    {
        ShowKillingBlow();
        shadow?.Enabled = false;
        foreach (var it in lights) it.Enabled = false; // a body gives no light
        body?.Stop();
        OnDie();
        foreach (var it in dieEvents) it.Run(this);
        if (!hasSuccessor) room?.RemoveEnemy(this);
    }

    void ShowKillingBlow()
    {
        const float LongestDelay = 0.1f; // seconds between a blow and the death that it causes
        const float StainDistance = 0.9f; // tiles from the body to its blood, in the direction of the blow

        if (Time.Now - lastBlowAt >= LongestDelay) return; // it died of something else
        VisualizeHit();
        for (int i = 0; i < 2; i++) vfx?.ShowHitParticles(HitPosition); // more than for other blows
        vfx?.ShowGroundStain(Position + lastBlowDirection * StainDistance, room);
        UICursorView.Instance?.ShowHit(isLast: true);
        bool isLastInRoom = room.enemyList is [var last] && last == this;
        if (monsterRole == EnemyRole.BigBoss || isLastInRoom) room.ShowEndSlowly();
    }

    /// <summary>Lets the room forget the body, since the enemy that was to come out of it is there, or will never come.</summary>
    public void ForgetSuccessor()
    {
        if (!hasSuccessor) return;
        hasSuccessor = false;
        if (isDead) room?.RemoveEnemy(this);
    }

    /// <summary>Draws a body at a wall under all units, and in the open as if it lay further back, so that it is under those who stand on it.</summary>
    public void SetDeadBodyLayer()
    {
        var bounds = spriteRenderer.Bounds;
        bool isAtWall = Physics.OverlapBox(bounds.Centre, bounds.Size, Layers.Wall | Layers.Border, walls) > 0;
        if (isAtWall) spriteRenderer.SortingLayer = Sorting.EnemyBodies;
        float height = bounds.Max.Y - Position.Y;
        if (monsterRole != EnemyRole.BigBoss) spriteOrder.sortingOrderTweak -= (int)(SpriteOrder.StepsPerTile * height);
    }
}
