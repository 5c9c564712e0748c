namespace LanternsBelow;

/// <summary>The first chair. What looked like a coat and a stove on it gets up when the fight is to begin, and from then on it is empty.</summary>
public sealed class MagicCreatureThrone : Component
{
    const string Sheet = "world/nyarlathotep";

    public static readonly Template Template = new("Props/MagicCreatureThrone", it =>
    {
        NyarlathotepProps.ThroneOfStands.Extend(it);
        it.Add<ClipPlayer>();
        it.Add(new MagicCreatureThrone { anchorSpawnPoint = it.AddChild("Anchor", at: new(0, -0.9f)) });
    });

    public Template enemy = MagicCreature.Template;
    public SceneObject anchorSpawnPoint = null!;
    public float speedCameraFocus = 1;

    bool isIntroduced;

    public bool isStartFightBoss { get; private set; }
    public bool isBossSpawned { get; private set; }

    /// <summary>The camera goes there, he gets up, and the hero has his hands back.</summary>
    public void StartPlayBossFight()
    {
        if (isBossSpawned || isIntroduced) return;
        isIntroduced = true;
        GamePlayStateManager.Inst!.DisableInput();
        CameraManager.Instance!.FollowToObject(Object, false, speedCameraFocus, () =>
        {
            if (isStartFightBoss) return;
            isStartFightBoss = true;
            this.PlayEffect(AudioClip.Load("effects/tuning_fork"));
            var rising = Get<ClipPlayer>()!;
            rising.Finished = SpawnBoss;
            rising.Play(StatusClips.Load(Sheet, "magic_creature_throne", framesPerSecond: 8));
        }, isHideUI: true);
    }

    public void SpawnBoss()
    {
        if (isBossSpawned) return;
        (isBossSpawned, isIntroduced) = (true, false);
        GamePlayStateManager.Inst!.EnableInput();
        CameraManager.Instance!.FollowPlayer();
        ShowEmpty();
        Object.GetAbove<Room>()!.AddEnemy(enemy, anchorSpawnPoint.Position);
    }

    /// <summary>He had got up, and fallen, before the zone was saved.</summary>
    public void BeEmpty()
    {
        isBossSpawned = true;
        ShowEmpty();
    }

    /// <summary>Nobody else gives the hero his hands back before.</summary>
    protected override void Frame()
    {
        if (isIntroduced && GamePlayStateManager.Inst is { getInputState: InputCharacterState.Enable } game) game.DisableInput();
    }

    protected override void SwitchedOn()
    {
        if (isBossSpawned) ShowEmpty();
    }

    /// <summary>Whoever is taken away while he gets up sees it again from the beginning.</summary>
    protected override void SwitchedOff()
    {
        if (!isIntroduced) return;
        (isIntroduced, isStartFightBoss, Get<ClipPlayer>()!.Finished) = (false, false, null);
        GamePlayStateManager.Inst?.EnableInput();
    }

    void ShowEmpty() => Get<SpriteRenderer>()!.Sprite = Engine.Sheet.Load(Sheet).Sprites["magic_creature_throne_empty"];
}
