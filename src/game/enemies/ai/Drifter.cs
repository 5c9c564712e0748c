namespace LanternsBelow;

/// <summary>Drifts to a good distance, shoots once, and is elsewhere before the next shot.</summary>
public abstract class Drifter : UnitEnemy
{
    const float MouthAt = 0.4f;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chase = new CultistRifleChase(this, checkPlayerPosition: true);
        var rangedAttack = new DriftingShot(this);
        var changeShootingPosition = new CultistRifleChase(this, checkPlayerPosition: false);
        AddCommonStates();

        idle.AddLinks(rangedAttack, chase, idle);
        chase.AddLinks(rangedAttack, chase, idle);
        rangedAttack.AddLinks(changeShootingPosition);
        changeShootingPosition.AddLinks(rangedAttack, chase, idle);
        hit.AddLinks(chase, rangedAttack, idle);
        endGame.AddLinks(idle);
        Begin(MakeFirst(rangedAttack, chase, idle));
    }

    /// <summary>The mouth that looks at the hero, since it has one on each side.</summary>
    public override Vector2 GetShootPosition()
    {
        var body = damageReciever.Bounds;
        return Player == null ? body.Centre
            : body.Centre + MouthAt * body.Size * AngleHelper.Direction2Vector(AngleHelper.Vector2Direction4(Player.Center - Center));
    }

    /// <summary>Makes the state in which it is found. Those given are what it goes on with.</summary>
    protected virtual UnitState MakeFirst(UnitState rangedAttack, UnitState chase, UnitState idle) => idle;
}

/// <summary>A shot during which a drifter is heard to drift on. Several shoot one after the other, so that each can be dodged.</summary>
public sealed class DriftingShot(UnitEnemy enemy) : AimedShot(enemy, "Ranged")
{
    public override bool isCanTransition => base.isCanTransition;

    public override void Start()
    {
        base.Start();
        enemy.rangedWeapon.PreciseShot(enemy.GetShootPosition());
        enemy.PlayShootSound();
        StartLoop(Sounds.SoundClipType.Chase);
    }

    public override void Finish()
    {
        base.Finish();
        StopLoop();
    }

    protected override void Act() { }
}
