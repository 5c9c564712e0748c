namespace LanternsBelow;

/// <summary>Drifts to a good distance, shoots once, and is elsewhere before the next shot.</summary>
public abstract class Drifter : UnitEnemy
{
    const float MouthAt = 0.4f;

    protected override void InitStates()
    {
        var idle = new FlyingPolypIdle(this);
        var chase = new CultistRifleChase(this, checkPlayerPosition: true);
        var rangedAttack = new FlyingPolypShoot(this);
        var changeShootingPosition = new CultistRifleChase(this, checkPlayerPosition: false);
        hit = new CommonHit(this);
        death = new CommonDeath(this);
        endGame = new FlyingPolypIdle(this);

        idle.AddLinks(rangedAttack, chase, idle);
        chase.AddLinks(rangedAttack, chase, idle);
        rangedAttack.AddLinks(changeShootingPosition);
        changeShootingPosition.AddLinks(rangedAttack, chase, idle);
        hit.AddLinks(chase, rangedAttack, idle);
        endGame.AddLinks(idle);
        PlayChaseSound();
        Begin(MakeFirst(idle, chase, rangedAttack));
    }

    /// <summary>Makes it heard to drift, whatever it does.</summary>
    public void PlayChaseSound() => sfx?.drone = sfx.chaseSounds;

    public void StopChaseSound() => sfx?.drone = null;

    protected override void BeforeDeathActions()
    {
        base.BeforeDeathActions();
        StopChaseSound();
    }

    /// <summary>The mouth that looks at the hero, since it has one on each side.</summary>
    public override Vector2 GetShootPosition()
    {
        var body = damageReciever.Bounds;
        return Player == null ? body.Centre
            : body.Centre + MouthAt * body.Size * AngleHelper.Direction2Vector(AngleHelper.Vector2Direction4(Player.Center - Center));
    }

    /// <summary>Makes the state in which it is found. Those given are what it goes on with.</summary>
    protected virtual UnitState MakeFirst(UnitState idle, UnitState chase, UnitState rangedAttack) => idle;
}

/// <summary>Hovers or drifts about while it could not shoot at the hero, whether it sees him or not.</summary>
public sealed class FlyingPolypIdle(UnitEnemy enemy) : CommonIdleState(enemy, 100)
{
    public override bool isCanTransition => !enemy.IsPlayerInShootArea();
}

/// <summary>One shot at once, slow enough to be dodged, and then a pause.</summary>
public sealed class FlyingPolypShoot(UnitEnemy enemy) : EnemyState(enemy)
{
    double end;

    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea();

    public override void Start()
    {
        end = Time.Now + 1 / enemy.rangedParameters.AtkSpeed;
        enemy.anim.SetBool("Move", true);
        enemy.anim.SetTrigger("Ranged");
        enemy.FlipToAttackDirection();
        enemy.rangedWeapon.PreciseShot(enemy.GetShootPosition());
        enemy.PlayShootSound();
    }

    public override void Update()
    {
        if (Time.Now >= end) ChangeStateIfPossible();
    }

    public override void Finish() => enemy.anim.SetBool("Move", false);
}
