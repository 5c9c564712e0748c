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
    public FXEventSystem? vfxSystem;
    public bool isPause;

    readonly List<ISpecialEffect> allEffects = []; // the active ones, in the order in which they came

    // How they change the stats in this frame
    readonly List<SimpleEffectContainer> changesForGood = [];
    readonly float[] newStatValueModifiers = new float[UnitStatHelper.StatCount]; // the sum for each stat, only while the effects last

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

    public void Update()
    {
        if (isPause) return;
        Array.Clear(newStatValueModifiers);
        foreach (var effect in allEffects)
            if (effect is GlobalEffectsContainer bundle)
                foreach (var change in bundle.GetAllEffects()) Collect(change);
            else if (effect is not Damage && effect.GetSimpleEffectContainer() is { } own) Collect(own);
        ResolvePassiveEffects();
        unitStatsManager.SetStatValueModifiers(newStatValueModifiers);
        foreach (var change in changesForGood) unitStatsManager.AddStatValue(change.stat, change.value); // the limit may just have risen
        changesForGood.Clear();
        for (int i = 0; i < allEffects.Count; i++) // no foreach: effects may be added meanwhile
            if (allEffects[i] is Damage damage) Feel(damage); // last, so that healing in the same frame can save the unit
    }

    /// <summary>Takes the pending damage from the health, less the resistances.</summary>
    void Feel(Damage damage)
    {
        unit.FeelWound();
        unitStatsManager.ResolveGetDamage(damage.type, damage.method, damage.TakePendingHit());
    }

    void Collect(in SimpleEffectContainer change)
    {
        if (change.activationType == SpecialEffectActivationType.Instant) changesForGood.Add(change);
        else if (change.stat != UnitStat.None) newStatValueModifiers[(int)change.stat] += change.value;
    }
}
