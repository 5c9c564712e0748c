namespace LanternsBelow;

/// <summary>He cannot be hurt. The tide brings him nearer, and when it is in, it is over.</summary>
public sealed class Dagon : AnimationListener
{
    public float secondsAlive = 240, destroyScrystalSecondsFine = 60;
    public DrawHealthBossHelper healthViewer = null!;
    public Animator animator = null!;
    public AudioClip[] scream = AudioClip.LoadTakes("effects/shoggoth_roar");
    int currentanimState;

    public void WakeUp() => Show("WakeUp", 1);
    public void Turn() => Show("Turn", 2);
    public void PlayGameOverPlayer() => animator.SetBool("IsAroused", true);

    public void Die()
    {
        healthViewer.BossDie();
        healthViewer.UpdateHp(0);
        animator.SetTrigger("Die");
    }

    public void Screem(float time)
    {
        CameraManager.Instance?.Shake(1, time);
        this.PlayEffect(scream[Rng.Int(0, scream.Length)]);
    }

    protected override void SwitchedOn()
    {
        base.SwitchedOn();
        animator.SetInt("State", currentanimState);
    }

    protected override void Hear(string animationEvent) => Scene.Find<DagonController>()?.Hear(animationEvent);

    void Show(string change, int state)
    {
        Screem(1.2f);
        currentanimState = state;
        animator.SetInt("State", state);
        animator.SetTrigger(change);
    }
}

/// <summary>A lamp that shines for him.</summary>
public sealed class DagonCrystal : BossLamp;

/// <summary>A curate who sings in the surf, until there is nobody else left to do it.</summary>
public sealed class DagonPriest : Component
{
    const float Landing = 2;

    public SceneObject fakePriest = null!, fakeCrystal = null!, originalCrystal = null!, anchorSpawn = null!;
    public Template sourceEnemy = null!;

    public void HideOriginalCrystal() => originalCrystal.Active = false;

    public void SpawnPriest(DagonController dagoncontroller)
    {
        After(Landing, Come);

        void Come()
        {
            (fakePriest.Active, fakeCrystal.Active, originalCrystal.Active) = (false, false, true);
            dagoncontroller.PriestSpawned(ZoneManager.instance!.actualRoom!.AddEnemy(sourceEnemy, anchorSpawn.Position));
        }
    }
}

/// <summary>A wireless in a drowned hut. It hums, and cannot be reached until the lamps are out.</summary>
public sealed class DagonRadioController : Component
{
    public Collider useCollider = null!, wall = null!;

    /// <summary>What keeps one from it.</summary>
    public SceneObject paritcle = null!;

    public void Unlock()
    {
        (useCollider.Enabled, wall.Enabled, paritcle.Active) = (true, false, false);
        ZoneManager.instance?.AdjustNavMaps();
    }
}
