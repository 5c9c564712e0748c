namespace LanternsBelow;

/// <summary>A flying enemy that shoots once, and changes its place before the next shot.</summary>
public abstract class Drifter : UnitEnemy
{
    const float MouthAt = 0.4f; // how far its mouths are from its middle, as a part of its size

    protected override void InitStates()
    {
        var idle = new FlyingPolypIdle(this);
        var chase = new CultistRifleChase(this, checkPlayerPosition: true); // only if it can neither shoot nor strike the hero from where it is
        var ranged = new FlyingPolypShoot(this);
        var changeShootingPosition = new CultistRifleChase(this, checkPlayerPosition: false);
        AddCommonStates(endGame: new FlyingPolypIdle(this));
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(ranged, chase, idle);
        chase.AddLinks(ranged, chase, idle);
        ranged.AddLinks(changeShootingPosition);
        changeShootingPosition.AddLinks(ranged, chase, idle);
        hit.AddLinks(chase, ranged, idle);
        endGame.AddLinks(idle);
        PlayChaseSound();
        Begin(MakeFirst(idle, chase, ranged));
    }

    /// <summary>Lets the sound of its flight go on in all states.</summary>
    public void PlayChaseSound() => sfx?.drone = sfx.chaseSounds;

    public void StopChaseSound() => sfx?.drone = null;

    protected override void BeforeDeathActions()
    {
        base.BeforeDeathActions();
        StopChaseSound();
    }

    /// <summary>It has a mouth on each side, and shoots from the one that is turned to the hero.</summary>
    public override Vector2 GetShootPosition()
    {
        var body = damageReciever.Bounds;
        if (Player == null) return body.Centre;
        var side = AngleHelper.Vector2Direction4(Player.Center - Center);
        return body.Centre + MouthAt * body.Size * AngleHelper.Direction2Vector(side);
    }

    /// <summary>Makes the first state. The given ones may follow it.</summary>
    protected virtual UnitState MakeFirst(UnitState idle, UnitState chase, UnitState ranged) => idle;
}

/// <summary>Stands or flies about while the hero is out of its line of fire, whether it sees him or not.</summary>
public sealed class FlyingPolypIdle(UnitEnemy enemy) : CommonIdleState(enemy, chanceToEnter: 100)
{
    public override bool isCanTransition => !enemy.IsPlayerInShootArea();
}

/// <summary>Shoots at once, and then waits. The shot is slow enough to be dodged without a warning.</summary>
public sealed class FlyingPolypShoot(UnitEnemy enemy) : EnemyState(enemy)
{
    double endsAt; // the time at which the next state may follow

    public override bool isCanTransition => HasTarget;

    public override void Start()
    {
        endsAt = Time.Now + 1 / enemy.rangedParameters.AtkSpeed;
        enemy.anim.SetBool("Move", true);
        enemy.anim.SetTrigger("Ranged");
        enemy.FlipToAttackDirection();
        enemy.rangedWeapon.PreciseShot(enemy.GetShootPosition());
        enemy.PlayShootSound();
    }

    public override void Update()
    {
        if (Time.Now >= endsAt) ChangeStateIfPossible();
    }

    public override void Finish() => enemy.anim.SetBool("Move", false);
}
