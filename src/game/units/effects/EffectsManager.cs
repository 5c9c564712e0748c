namespace LanternsBelow;

/// <summary>
/// The effects on one unit. It decides which ones are applied, begins them, and adds up in every frame how they change the unit's stats. The unit calls it when
/// it is switched on and off. Other files: admission, removal, items that are worn, items that are used, and texts.
/// </summary>
public sealed partial class EffectsManager
{
    public event Action<ISpecialEffect>? OnAddSpecialEffect; // a lasting effect has begun
    public event Action<ISpecialEffect>? OnSimpleEffect; // an effect has begun that is over at once
    public event Action<ISpecialEffect>? OnRemoveSpecialEffect; // an effect of either sort has ended
    public event Action<ItemData>? OnUseItem; // the hero has used an item

    public Unit unit = null!;
    public UnitStatsManager unitStatsManager = null!;
    public FXEventSystem? vfxSystem; // tints the unit by its effects
    public bool isPause; // whether effects neither change the stats nor hurt for now

    readonly List<ISpecialEffect> allEffects = []; // the active ones, in the order in which they came

    // How they change the stats in this frame
    readonly List<SimpleEffectContainer> changesForGood = [];
    readonly float[] newStatValueModifiers = new float[UnitStatHelper.StatCount]; // for each stat, the sum of the changes that last only as long as the effects

    public List<ISpecialEffect> GetAllEffects() => allEffects;
    public void SetPause(bool isPause) => this.isPause = isPause;

    /// <summary>To be called once unit and stats are set.</summary>
    public void Initialize()
    {
        Update();
        OnEnable();
    }

    public void OnEnable()
    {
        GlobalTime.onUpdate -= Update; // Initialize may have called this before
        GlobalTime.onUpdate += Update;
        AddListeners();
    }

    public void OnDisable()
    {
        GlobalTime.onUpdate -= Update;
        RemoveListeners();
    }

    public void OnDestroy()
    {
        foreach (var effect in allEffects.ToArray())
        {
            effect.Stop();
            effect.OnEffectStop = null;
        }
        unitStatsManager.OnDestroy();
    }

    /// <summary>Changes the stats by all effects and worn items. Called in every frame.</summary>
    public void Update()
    {
        if (isPause) return;
        Array.Clear(newStatValueModifiers);
        foreach (var effect in allEffects)
            if (effect is not Damage) CollectChanges(effect); // damage is felt at the end
        ResolvePassiveEffects();
        unitStatsManager.SetStatValueModifiers(newStatValueModifiers);
        foreach (var change in changesForGood) unitStatsManager.AddStatValue(change.stat, change.value); // after the modifiers, which may have raised the limit
        changesForGood.Clear();
        // damage comes last, so that healing in the same frame can save the unit
        for (int i = 0; i < allEffects.Count; i++) // no foreach: effects may be added meanwhile
            if (allEffects[i] is Damage damage) TakePendingDamage(damage);
    }

    /// <summary>Notes how an effect changes the stats in this frame.</summary>
    void CollectChanges(ISpecialEffect effect)
    {
        if (effect is GlobalEffectsContainer bundle)
        {
            foreach (var change in bundle.GetAllEffects()) Collect(change);
        }
        else if (effect.GetSimpleEffectContainer() is { } change) Collect(change);
    }

    void Collect(in SimpleEffectContainer change)
    {
        if (change.activationType == SpecialEffectActivationType.Instant) changesForGood.Add(change);
        else if (change.stat != UnitStat.None) newStatValueModifiers[(int)change.stat] += change.value;
    }

    /// <summary>Hurts the unit by the part of a damage that it has not felt yet, less its resistances.</summary>
    void TakePendingDamage(Damage damage)
    {
        unit.FeelWound();
        unitStatsManager.ResolveGetDamage(damage.type, damage.method, damage.TakePendingHit());
    }
}
