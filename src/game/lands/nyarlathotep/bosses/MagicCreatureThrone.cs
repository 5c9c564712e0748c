namespace LanternsBelow;

/// <summary>The chair on which First Violin, a boss, sits until the fight begins.</summary>
public sealed class MagicCreatureThrone : CutScene
{
    const string SheetName = "world/nyarlathotep";

    public static readonly Template Template = new("Props/MagicCreatureThrone", it =>
    {
        NyarlathotepProps.ThroneOfStands.Extend(it);
        it.Add<ClipPlayer>();
        it.Add(new MagicCreatureThrone { anchorSpawnPoint = it.AddChild("Anchor", at: new(0, -0.9f)) });
    });

    public Template enemy = MagicCreature.Template;
    public SceneObject anchorSpawnPoint = null!;
    public float speedCameraFocus = 1;

    public bool isBossSpawned { get; private set; }

    public void StartPlayBossFight()
    {
        if (!isBossSpawned && !isShown) Show(GetUp(), SpawnBoss);
    }

    public void SpawnBoss()
    {
        if (isBossSpawned) return;
        BeEmpty();
        Object.GetAbove<Room>()!.AddEnemy(enemy, anchorSpawnPoint.Position);
    }

    /// <summary>Empties the chair. Called directly if the boss was already dead when the zone was saved.</summary>
    public void BeEmpty()
    {
        isBossSpawned = true;
        Get<SpriteRenderer>()!.Sprite = Sheet.Load(SheetName).Sprites["magic_creature_throne_empty"];
    }

    IEnumerable<Wait> GetUp()
    {
        foreach (var it in LookAt(Object, speedCameraFocus)) yield return it;
        SoundManager.PlayAt("effects/tuning_fork", Position);
        var rising = Get<ClipPlayer>()!;
        bool isUp = false;
        rising.Finished = () => isUp = true;
        rising.Play(StatusClips.Load(SheetName, "magic_creature_throne", framesPerSecond: 8));
        while (!isUp) yield return Wait.Frame;
    }
}
