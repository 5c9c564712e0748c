namespace LanternsBelow;

/// <summary>An egg that bursts when the hero comes near, and throws out enemies. If it is broken from afar, none come.</summary>
public sealed class EggTrap : UnitEnemy, ISavedThing, ICloneSceneObject
{
    const float BurstDistance = 1.5f; // tiles from the hero
    const float MinThrow = 1, MaxThrow = 1.5f; // tiles from the egg at which a creature lands

    public Template creature = null!;
    public int count = 3; // how many creatures it throws out
    public float maxThrowDelay = 0.33f; // seconds from one creature to the next, at most
    public float throwDuration = 0.33f; // seconds for which each flies
    public float throwParabolaHeight = 1; // tiles to which it rises meanwhile

    public bool isTimid; // whether the egg ignores a hero who cannot be hurt, and breaks when it is dazed
    public AudioClip[] idleSounds = [];
    public RangedFloat idleSoundTiming = new(4, 10); // seconds from one to the next
    public string sourceTemplateHash = "";

    float sinceSound; // seconds since the last idle sound
    float soundDelay; // seconds from that to the next
    bool isOff; // switched off by an event

    /// <summary>Saves that the egg is broken, so that no enemy hatches twice.</summary>
    public string[] savedState
    {
        get => isDead || !Object.Active ? ["broken"] : [];
        set
        {
            if (value is ["broken"]) Object.Active = false;
        }
    }

    public string getTemplateHash => sourceTemplateHash;

    public void Activate() => isOff = false;
    public void Deactivate() => isOff = true;

    protected override void FirstFrame()
    {
        base.FirstFrame();
        isOff = ZoneManager.instance?.objectsStatus.GetStatus(this, isActive: true) == false;
    }

    protected override void InitStates()
    {
        death = new EggBroken(this);
        endGame = new EggWaits(this); // when the hero is dead, it only waits on
        Begin(new EggWaits(this));
        soundDelay = idleSoundTiming.randomForShow;
    }

    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint)
    {
        if (isTimid && effect.GetEffectVisualType() == EffectVisualType.Stun) Die();
        else base.SetEffect(effect, hitPoint);
    }

    public void WatchForHero()
    {
        if (isOff) return;
        sinceSound += Time.Delta;
        if (sinceSound >= soundDelay)
        {
            sinceSound = 0;
            soundDelay = idleSoundTiming.randomForShow;
            sfx?.PlaySound(idleSounds);
        }
        bool isHeroIgnored = isTimid && Trap.IsPlayerInvulnerable();
        if (!isHeroIgnored && PlayerManager.IsHeroWithin(Position, BurstDistance)) Burst();
    }

    /// <summary>Breaks the egg, and lets its creatures out.</summary>
    public void Burst()
    {
        Die();
        StartRoutine(Hatch());
    }

    IEnumerator<Wait> Hatch()
    {
        for (int i = 0; i < count; i++)
        {
            if (SpawnInRoom(creature, Position) is { } newborn)
                StartRoutine(Fling(newborn, room.GetRandomPoint(Position, Direction2.None, MinThrow, MaxThrow)));
            yield return Wait.Seconds(Rng.Real(0, maxThrowDelay));
        }
    }

    IEnumerator<Wait> Fling(UnitEnemy newborn, Vector2 target)
    {
        (newborn as Parasite)?.Throw(throwDuration);
        for (float t = 0; t < 1 && newborn.Exists(); t += Time.Delta / throwDuration)
        {
            newborn.Position = AnimHelper.ParabolicLerp(Position, target, throwParabolaHeight, t);
            yield return Wait.Frame;
        }
        if (newborn.Exists()) newborn.Position = target;
    }
}

/// <summary>Waits until the hero comes near.</summary>
public sealed class EggWaits(EggTrap egg) : EnemyState(egg)
{
    public override void Update() => egg.WatchForHero();
}

/// <summary>Lies there broken: its shell stays, and is not solid.</summary>
public sealed class EggBroken(EggTrap egg) : EnemyState(egg)
{
    public override void Start()
    {
        egg.anim.SetTrigger("Activate");
        egg.diedCompletely = true;
        egg.lastAnimationFramePlayed = true;
        egg.damageReciever.Enabled = false;
        egg.sfx?.PlaySound(SoundClipType.Die);
    }
}
