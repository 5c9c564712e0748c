namespace LanternsBelow;

/// <summary>The signs of all effects on the hero: one for each kind of effect, and one for each curse, blessing and wound.</summary>
public sealed class UIEffectsPanel : Component
{
    /// <summary>Called for each new sign, so that another screen can make it selectable.</summary>
    public Action<UIEffectItem> OnNewItem = _ => { };

    /// <summary>A heading, which is shown while there are signs.</summary>
    public Label? title;

    readonly List<UIEffectItem> effectItems = [];

    EffectsManager? effectManager; // the hero's
    bool isInit;

    public IReadOnlyList<UIEffectItem> Items => effectItems;

    /// <summary>The area from the first to the last sign; null if there is none.</summary>
    public Bounds? Area => effectItems.FindLast(it => it.Object.Active) is { } last ? new(Get<Rect>()!.Area.Min, last.Get<Rect>()!.Area.Max) : null;

    /// <summary>Takes a sign that is not in use, or makes one.</summary>
    public UIEffectItem getFreeItem => effectItems.FindOrAdd(it => !it.isActive, () =>
    {
        var item = UIEffectItem.Build(Object);
        OnNewItem(item);
        return item;
    });

    public static UIEffectsPanel Build(SceneObject above)
    {
        var it = above.AddElement("Effects", Rect.At(new(0, 1), new(376, -32), new(1120, UIEffectItem.Size)));
        it.Add(new Row { Spacing = 12 });
        return it.Add(new UIEffectsPanel());
    }

    /// <summary>The name of an effect's sign. Some effects have none.</summary>
    static string? PictureOf(ISpecialEffect effect) =>
        effect is GlobalEffectsContainer bundle ? PictureOf(bundle.name) : EffectLook.Of(effect.GetEffectVisualType())?.Sign;

    static string? PictureOf(GlobalEffectName name) => name switch
    {
        GlobalEffectName.CthulhuCurse => "cthulhu",
        GlobalEffectName.DagonCurse => "dagon",
        GlobalEffectName.NyarlathotepCurse => "nyarlathotep",
        GlobalEffectName.ShubNiggurathCurse => "shubniggurath",
        GlobalEffectName.AzathothCurse => "azathoth",
        GlobalEffectName.OldOnesBlessing => "oldones",
        GlobalEffectName.AnotherGodsBlessing => "othergods",
        GlobalEffectName.BrokenLeg => "leg",
        GlobalEffectName.BrokenArm => "arm",
        GlobalEffectName.InnerBleeding => "inner",
        GlobalEffectName.Parasite => "parasite",
        GlobalEffectName.Madness => "madness",
        GlobalEffectName.Smoke => "smoke",
        GlobalEffectName.TenYearsOff => "younger",
        _ => null,
    };

    public void Init()
    {
        if (isInit || PlayerManager.instancePlayer?.GetEffectManager() is not { } effects) return;
        isInit = true;
        effectManager = effects;
        effects.OnAddSpecialEffect += EffectAdd;
        effects.OnRemoveSpecialEffect += EffectRemove;
        foreach (var effect in effects.GetAllEffects()) EffectAdd(effect);
    }

    /// <summary>Shows an effect. A second effect of the same kind takes over the sign of the first one.</summary>
    public void EffectAdd(ISpecialEffect? effect)
    {
        if (effect == null) return;
        if (effect is GlobalEffectsContainer bundle)
        {
            AddGlobalEffect(bundle);
            return;
        }
        if (effect is not IDurationEffect lasting || PictureOf(effect) is not { } picture) return;
        if (effect.GetEffectVisualType() == EffectVisualType.Fire && lasting.durationTime > 1) ExplainFire();
        var item = effectItems.Find(it => it.isActive && it.effect!.GetEffectVisualType() == effect.GetEffectVisualType());
        if (item == null)
        {
            Show(getFreeItem, picture, effect);
            return;
        }
        item.Init(picture, effect);
        item.Object.Active = item.isDuration; // the sign of an effect of a second or less vanishes when the effect begins anew
    }

    /// <summary>Lets the hero say how to put out a fire, the first time that he burns and is not saying something else.</summary>
    static void ExplainFire()
    {
        if (PlayerManager.instancePlayer is not { isDead: false } hero || UIUnitMessageController.IsBusy(hero.Object)) return;
        if (!TutorialController.IsNew(Aside.Fire)) return;
        TutorialController.Remember((int)Aside.Fire);
        Tale.Line(Texts.OnFireAwayFromTheFlames).Run();
    }

    public void AddGlobalEffect(GlobalEffectsContainer effect)
    {
        if (PictureOf(effect) is { } picture) Show(getFreeItem, picture, effect);
    }

    /// <summary>Hides the sign of an effect. If the sign shows a newer effect of the same kind by now, it stays.</summary>
    public void EffectRemove(ISpecialEffect? effect)
    {
        if (effect == null || effectItems.Find(it => it.isActive && it.effect == effect) is not { } item) return;
        item.effect = null;
        item.isActive = false;
        item.Object.Active = false;
        title?.Enabled = effectItems.Exists(it => it.isActive);
    }

    protected override void SwitchedOff()
    {
        effectManager?.OnAddSpecialEffect -= EffectAdd;
        effectManager?.OnRemoveSpecialEffect -= EffectRemove;
    }

    void Show(UIEffectItem item, string picture, ISpecialEffect effect)
    {
        item.Init(picture, effect);
        item.isActive = true;
        item.Object.Active = true;
        title?.Enabled = true;
    }
}
