namespace LanternsBelow;

/// <summary>An enemy that shoots from afar, and strikes a hero who comes near. Kinds differ in how they shoot.</summary>
public abstract class Gunner : UnitEnemy
{
    protected override void InitStates() => Begin(MakeStates());

    /// <returns>the state that it rests in</returns>
    protected UnitState MakeStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CultistGunnerChase(this);
        var melee = new CommonMeleeAttack(this);
        var ranged = MakeShot();
        var rage = new CultistSpecialAnimation(this);
        AddCommonStates();

        // which states may follow each state: the first of them that may begin now does
        idle.AddLinks(idle, ranged, melee, chase);
        chase.AddLinks(ranged, melee, chase, idle);
        melee.AddLinks(melee, ranged, chase, idle);
        ranged.AddLinks(rage, melee, ranged, chase, idle);
        rage.AddLinks(melee, idle, chase, ranged);
        hit.AddLinks(chase, ranged, melee, idle);
        endGame.AddLinks(idle);
        return idle;
    }

    protected abstract UnitState MakeShot();
}
