namespace LanternsBelow;

/// <summary>
/// A breakable thing: it leaves remnants, perhaps loot, or explodes. It counts its health itself until it catches fire. From then on an effects manager does,
/// since only that knows damage that goes on.
/// </summary>
public sealed class RoomProperty : Unit, IHitPosition
{
    const float MaxSoundDelay = 0.2f; // seconds

    public ItemStats itemStats = new(5);
    public PickableItemGroup[] itemGroups = []; // the loot that may be in it
    public Sprite? remnants; // the picture of what is left of it
    public Template? remnantsObj; // what is left of it, if that is more than a picture
    public Template? impactParticles = HitEffects.Splinters;
    public AudioClip[] impactSound = [], breakSound = [];
    public VFXUnitBlink? vfxBlink;
    public float breakSoundVolume = 1;
    public int meleeResist; // percent by which blows hurt it less
    public bool canBurn;
    public List<DamageResist> baseDamageResists = // percent
    [
        new(DamageType.Physical, 0), new(DamageType.Acid, 0), new(DamageType.Fire, 0), new(DamageType.Poison, 100), new(DamageType.Mental, 100),
        new(DamageType.Electrical, 100), new(DamageType.Ice, 0),
    ];

    /// <summary>Raised when the thing breaks without exploding.</summary>
    public event Action? OnDestroy;

    EffectsManager? effectsManager;
    UnitStatsManager? unitStatsManager;
    float health;
    float soundDelay = -1; // seconds until the sound of a hit; below 0 if none is due
    bool isDestroyed;

    public Vector2 HitPosition { get; private set; }
    public override EffectsManager? GetEffectManager() => effectsManager;

    protected override void Wake()
    {
        type = UnitType.Item;
        health = itemStats.health;
    }

    protected override void SwitchedOn() => effectsManager?.OnEnable();
    protected override void SwitchedOff() => effectsManager?.OnDisable();
    protected override void Destroyed() => effectsManager?.OnDestroy();

    protected override void Frame()
    {
        CombineDamageTimer();
        if (soundDelay < 0) return;
        soundDelay -= Time.Delta;
        if (soundDelay > 0) return;
        soundDelay = -1;
        SoundManager.PlayAt(impactSound, Position, breakSoundVolume);
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isDestroyed || damage.type is DamageType.Poison or DamageType.Mental or DamageType.Electrical) return;
        if (damage.type == DamageType.Fire && canBurn) InitEffectsManager();
        HitPosition = hitPoint + Rng.InsideCircle() * 0.1f;
        if (effectsManager != null)
        {
            effectsManager.SetEffect(damage.Clone());
            return;
        }
        DamageCombiner(); // shows the hit
        health -= ReduceByResistance(damage);
        if (health <= 0) Die();
    }

    /// <summary>Sets the thing on fire, since no other effect can stay on a thing.</summary>
    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint)
    {
        if (effect is Damage damage) SetDamage(damage, hitPoint);
        else if (!isDestroyed && canBurn && effect?.GetEffectVisualType() == EffectVisualType.Fire)
        {
            InitEffectsManager();
            effectsManager!.SetEffect(effect);
            HitPosition = hitPoint;
        }
    }

    public override void DisplayDamage()
    {
        soundDelay = ShowDice.Real(0, MaxSoundDelay);
        Blast.Show(impactParticles, HitPosition);
        vfxBlink?.Blink();
    }

    public override void Die()
    {
        if (isDestroyed) return;
        health = 0;
        isDestroyed = true;
        LeaveRemnants();
        SoundManager.PlayAt(breakSound, Position);
        if (Get<ExplosiveItem>() is { } explosive)
        {
            explosive.Explode();
            ZoneManager.instance?.AdjustNavMaps();
            return;
        }
        var items = GetRandomItems();
        OnDestroy?.Invoke();
        Object.Active = false; // before its loot falls, or its own place would count as taken
        Room.UseUp(Object);
        ZoneManager.instance?.AdjustNavMaps(); // there is a way now where it stood
        if (items is { Count: > 0 }) (Get<ItemDropper>() ?? Object.Add(new ItemDropper { agent = DroppingAgent.Enemy })).DropItems(items);
    }

    void InitEffectsManager()
    {
        if (effectsManager != null) return;
        unitStatsManager = new(itemStats, baseDamageResists, meleeResist) { unitName = Object.Name };
        effectsManager = new() { unit = this, unitStatsManager = unitStatsManager };
        effectsManager.Initialize();
        unitStatsManager.SetIniHealth(health);
        unitStatsManager.OnGetPhysicalDamage += DamageCombiner;
        unitStatsManager.OnDie += Die;
    }

    float ReduceByResistance(Damage damage)
    {
        int resist = Math.Min(100, baseDamageResists.Find(it => it.type == damage.type)?.value ?? 0);
        float value = resist > 0 ? damage.value * (1 - resist / 100f) : damage.value;
        return damage.method == DamageMethod.Melee && meleeResist > 0 ? value * (1 - meleeResist / 100f) : value;
    }

    void LeaveRemnants()
    {
        if (remnants == null && remnantsObj == null) return;
        SceneObject left;
        if (remnantsObj != null) left = remnantsObj.Instantiate(Position, parent: Object.Parent);
        else
        {
            left = new SceneObject(Object.Name + "_remnants");
            left.Add(new SpriteRenderer { SortingLayer = Sorting.EnemyBodies });
            left.Add<SpriteOrder>();
            left.SetParent(Object.Parent);
            left.Position = Position;
        }
        if (left.Get<SpriteRenderer>() is { } picture)
        {
            picture.Sprite = remnants ?? picture.Sprite;
            picture.FlipX = ShowDice.Percent(50);
        }
    }

    List<SceneObject> GetRandomItems()
    {
        List<SceneObject> found = [];
        foreach (var group in itemGroups)
            if (RandomHelper.Dice(group.probability) && PercentHelper.GetRandomItem(group.items) is { } data) found.Add(ChestItemUtility.MakeItem(data.Id));
        return found;
    }
}
