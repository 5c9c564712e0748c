namespace LanternsBelow;

/// <summary>Roars, which stuns near enemies and kills the parasites on the Ghoul.</summary>
public sealed class GhoulRoar(GhoulPC ghoul) : ActState(ghoul)
{
    SceneObject? wave;
    Routine? roarTimer;

    protected override float cost => ghoul.roarEnergyCost;
    public override bool removesParasites => true;

    public override void Start()
    {
        base.Start();
        ghoul.anim.Speed = 1 / ghoul.roarTime;
        ghoul.Play("Roar", ghoul.faceDirection);
        PlaySound(ghoul.roarSound);
        ghoul.NoteAttack();
        CameraManager.Instance?.Shake(1, time: 0.2f);
        wave = ZoneManager.instance!.pool.GetObject(GhoulPC.Roar);
        wave.SetParent(ghoul.Object);
        wave.LocalPosition = UnitParts.Chest;
        Spend(cost);
        ghoul.KillAllParasites();
        ghoul.isKillsParasites = true; // also those that cling to him during the roar
        roarTimer = ghoul.After(ghoul.roarTime, EndAct);
    }

    public override void Finish()
    {
        base.Finish();
        roarTimer?.Stop();
        if (wave != null) ZoneManager.instance?.pool.ReturnObject(wave);
        wave = null;
        ghoul.isKillsParasites = false;
    }
}
