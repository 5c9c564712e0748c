namespace LanternsBelow;

/// <summary>Casts with pauses between the spells, and never at a hero who is near.</summary>
public sealed class PatientCast(UnitEnemy enemy, float chanceToCast, float minTimeBetweenSpells, float minCastRange, SceneObject? glow, Template? flash = null)
    : CommonMageCast(enemy, chanceToCast, glow)
{
    double lastCastTime; // when it last cast

    protected override Template? Flash => flash;

    public override bool isCanTransition => base.isCanTransition && IsHeroFarEnough && IsPauseOver;
    bool IsHeroFarEnough => enemy.GetDistanceToPlayer() >= minCastRange;
    bool IsPauseOver => Time.Now > lastCastTime + minTimeBetweenSpells;

    public override void Start()
    {
        lastCastTime = Time.Now;
        base.Start();
    }
}
