namespace LanternsBelow;

/// <summary>One of Shub-Niggurath's hearts, an enemy that only stands there.</summary>
public sealed class ShubNiggurathHeart : UnitEnemy
{
    const float MostDamage = 10000; // more comes only from effects that kill all enemies in a room, and does not hurt a heart

    public static readonly Template Template = new("Enemies/ShubNiggurathHeart", it =>
    {
        it.AddEnemy(new ShubNiggurathHeart
        {
            monsterRole = EnemyRole.Child, monsterType = EnemyType.Special, monsterRace = EnemyRace.Alien,
            enemyBaseStats = new(health: 180, movementSpeed: 0, sight: 5)
        });
        it.AddChild("Pulse", at: new(0, 0.7f)).Add(new Lamp { Colour = new(1.2f, 0.5f, 1.4f), Radius = 3.5f, Flicker = 0.2f });
    });

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (damage.value <= MostDamage) base.SetDamage(damage, hitPoint);
    }

    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint)
    {
        if (effect is not Damage { value: > MostDamage }) base.SetEffect(effect, hitPoint);
    }

    public override void DisplayDamage()
    {
        if (!isDead) VisualizeHit();
    }

    protected override void InitStates()
    {
        var idle = new CommonIdleStandStill(this);
        death = new CommonDeath(this);
        endGame = new CommonIdleStandStill(this);
        idle.AddLinks(idle);
        endGame.AddLinks(idle);
        Begin(idle);
    }
}
