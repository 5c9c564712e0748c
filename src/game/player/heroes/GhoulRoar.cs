namespace LanternsBelow;

/// <summary>Roars, which stuns near enemies and kills the parasites on the Ghoul.</summary>
public sealed class GhoulRoar(GhoulPC ghoul) : ActState(ghoul)
{
    /// <summary>Stuns the enemies around the Ghoul.</summary>
    public static readonly Template Wave = new("Effects/GhoulRoar", it =>
    {
        it.Add(new Lamp { Colour = new(1.3f, 0.8f, 0.5f), Radius = 4, HasShadows = false });
        it.Add(new Particles
        {
            Burst = 40, IsLooping = false, Lifetime = (0.25f, 0.45f), Speed = (5, 7), Spread = 180, Scale = (1, 2), EndScale = 0.5f,
            Colour = new(0.95f, 0.85f, 0.65f, 0.8f), EndColour = new(0.8f, 0.5f, 0.3f, 0), Glow = 0.6f, SortingLayer = Sorting.Effects,
        });
        it.Add(new Shockwave { radius = 2.5f, colour = new(1.3f, 1.1f, 0.8f), effects = [() => new Stun { value = 100, duration = 1.5f }] });
    });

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
        wave = ZoneManager.instance!.pool.GetObject(Wave);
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
