namespace LanternsBelow;

/// <summary>The great shot: one very strong shot, which is seen as a beam.</summary>
public sealed class SuperShotSpell(Professor professor) : SpellState(professor)
{
    readonly MuzzlePoints muzzle = new(professor, "SuperShot");
    double lastTime = double.NegativeInfinity; // when the last shot began
    Vector2 vectorAttack; // where the player aimed then
    bool isShooting;

    protected override float cost => professor.supershotEnergyCost;
    protected override bool isReady => !isShooting && Time.Now - lastTime >= professor.supershotWeapon.parameters.reloadTime;
    public override bool isAvailable => isReady && energy >= cost;

    public override void Start()
    {
        isShooting = true;
        lastTime = Time.Now;
        vectorAttack = Aim(mouseDeadZone: 0);
        professor.faceDirection = AngleHelper.Vector2Direction4(vectorAttack);
        professor.anim.Speed = 1;
        professor.Play("SuperShot", professor.faceDirection);
        Spend(cost);
    }

    public override void Update()
    {
        if (!isShooting) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == MuzzlePoints.Shot) professor.supershotWeapon.Shoot(muzzle.Of(professor.faceDirection, isMoving: false), vectorAttack);
        else if (eventName == "OnShootEnd") isShooting = false;
    }

    public override void Finish() => isShooting = false;
}

/// <summary>The gun for the great shot. It shows a beam from the muzzle to the end of the shot.</summary>
public sealed class GreatGun : RangedWeapon
{
    const float Shake = 0.25f; // seconds

    protected override void VisualizeShot()
    {
        base.VisualizeShot();
        Beam.Show(barrelEndPos, shotEnd);
        CameraManager.Instance?.Shake(1, Shake);
    }
}
