namespace LanternsBelow;

/// <summary>He cannot be hurt. The tide brings him nearer, and when it is in, it is over.</summary>
public sealed class Dagon : AnimationListener
{
    public float secondsAlive = 240, destroyScrystalSecondsFine = 60;
    public DrawHealthBossHelper healthViewer = null!;
    public Animator animator = null!;
    public AudioClip[] scream = AudioClip.LoadTakes("effects/shoggoth_roar");

    /// <summary>Comes up behind him in the end.</summary>
    public SceneObject submarine = null!;
    public bool isPause;

    public bool isAlive { get; private set; }
    public bool playerIsGameOver { get; private set; }

    double timerStartAlive;
    int currentanimState;
    DagonController? controller;

    public float getCurrentProgress => isAlive ? Math.Clamp((float)(Time.Now - timerStartAlive) / secondsAlive, 0, 1) : 0;

    public void Init(DagonController controller)
    {
        (this.controller, isAlive, timerStartAlive) = (controller, true, Time.Now);
        healthViewer.StartShowHp(1, secondsAlive);
    }

    public void SetPause(bool isActive) => isPause = isActive;

    /// <summary>The tide goes out a little.</summary>
    public void DestroyCrystal() => timerStartAlive = Math.Min(Time.Now, timerStartAlive + destroyScrystalSecondsFine);

    public void WakeUp() => Show("WakeUp", 1);
    public void Turn() => Show("Turn", 2);
    public void PlayGameOverPlayer() => animator.SetBool("IsAroused", true);

    public void Die()
    {
        isAlive = false;
        healthViewer.BossDie();
        healthViewer.UpdateHp(0);
        submarine.Active = true;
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

    protected override void Frame()
    {
        if (!isAlive || playerIsGameOver) return;
        if (isPause) timerStartAlive += Time.Delta;
        float elapsed = Math.Clamp((float)(Time.Now - timerStartAlive), 1, secondsAlive);
        healthViewer.UpdateHp(elapsed);
        if (elapsed < secondsAlive) return;
        playerIsGameOver = true;
        controller!.PlayerStartGameOver();
    }

    protected override void Hear(string animationEvent) => controller?.Hear(animationEvent);

    void Show(string change, int state)
    {
        Screem(1.2f);
        currentanimState = state;
        animator.SetInt("State", state);
        animator.SetTrigger(change);
    }
}

/// <summary>A lamp that shines for him.</summary>
public sealed class DagonCrystal : BossUnit
{
    public SpriteRenderer renderer = null!;
    public Sprite destroySprite = null!;

    /// <summary>Its light.</summary>
    public SceneObject paritcle = null!;

    public override void Die()
    {
        renderer.Sprite = destroySprite;
        paritcle.Active = false;
        SoundManager.Instance?.GetAudioSource()?.SetClip(AudioClip.LoadTakes("effects/bottle_break")).SetType(AudioType.SFX).SetPosition(Position).Play();
        base.Die();
    }
}

/// <summary>A curate who sings in the surf, until there is nobody else left to do it.</summary>
public sealed class DagonPriest : Component
{
    const float Landing = 2;

    public SceneObject fakePriest = null!, fakeCrystal = null!, originalCrystal = null!, anchorSpawn = null!;
    public Template sourceEnemy = null!;

    public void HideOriginalCrystal() => originalCrystal.Active = false;

    public void SpawnPriest(DagonController dagoncontroller)
    {
        StartRoutine(Come());

        IEnumerator<Wait> Come()
        {
            yield return Wait.Seconds(Landing);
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

    public void Unlock() => (useCollider.Enabled, wall.Enabled, paritcle.Active) = (true, false, false);
}
