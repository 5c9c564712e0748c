namespace LanternsBelow;

/// <summary>What acts on the hero, beside his pockets: choose a sign to read what it is.</summary>
public sealed class UIInventoryEffectsPanel : Component
{
    public UIInventoryPlayer inventoryManager = null!;

    readonly List<UIInventoryEffectItem> effectItems = [];
    EffectsManager? effectManager;

    public static UIInventoryEffectsPanel Build(SceneObject panel, UIInventoryPlayer screen)
    {
        panel.AddWords(513, Rect.At(new(0, 1), new(1240, -688), new(340, Font.Text.Capitals)), Tone.Second);
        var list = panel.AddElement("Effects", Rect.At(new(0, 1), new(1240, -740), new(328, 148)));
        list.Add(new Grid { Cell = new(UIInventoryEffectItem.Size), Spacing = new(12), Columns = 4 });
        return list.Add(new UIInventoryEffectsPanel { inventoryManager = screen });
    }

    /// <summary>The first free sign, or a new one that the keys find as well.</summary>
    UIInventoryEffectItem getFreeItem
    {
        get
        {
            if (effectItems.Find(it => !it.Object.Active) is { } free) return free;
            var item = UIInventoryEffectItem.Build(Object, inventoryManager);
            effectItems.Add(item);
            inventoryManager.slotsGroup.AddControl(item.Object);
            return item;
        }
    }

    public void Init()
    {
        if (effectManager != null || PlayerManager.instancePlayer?.GetEffectManager() is not { } effects) return;
        effectManager = effects;
        effects.OnAddSpecialEffect += EffectAdd;
        effects.OnRemoveSpecialEffect += EffectRemove;
        foreach (var effect in effects.GetAllEffects()) EffectAdd(effect);
    }

    protected override void Destroyed()
    {
        effectManager?.OnAddSpecialEffect -= EffectAdd;
        effectManager?.OnRemoveSpecialEffect -= EffectRemove;
    }

    /// <summary>One sign for each kind, which begins anew with the newest; and one for every bundle.</summary>
    public void EffectAdd(ISpecialEffect? effect)
    {
        if (effect == null || UIEffectsPanel.PictureOf(effect) is not { } picture || effect is not (GlobalEffectsContainer or IDurationEffect)) return;
        var item = effect is GlobalEffectsContainer ? null : effectItems.Find(it => it.Object.Active && it.effect is not GlobalEffectsContainer && it.effect!.GetEffectVisualType() == effect.GetEffectVisualType());
        (item ?? getFreeItem).Init(picture, effect);
    }

    public void EffectRemove(ISpecialEffect? effect)
    {
        if (effect == null || effectItems.Find(it => it.Object.Active && it.effect == effect) is not { } item) return;
        if (inventoryManager.slotsGroup.currentSelectable == item && inventoryManager.paranetCanvas.Enabled) inventoryManager.slotsGroup.MoveToNearest();
        (item.effect, item.Object.Active) = (null, false);
    }

}

/// <summary>The sign of one effect. It runs down while the effect does.</summary>
public sealed class UIInventoryEffectItem : Selectable
{
    public const float Size = 68;

    public Image back = null!, filledIco = null!, activateImage = null!;
    public ISpecialEffect? effect;

    UIInventoryPlayer inventoryManager = null!;
    IVFXTextColor textContainer = null!;
    float durationEffectTime, remainingDurationTime;

    public static UIInventoryEffectItem Build(SceneObject list, UIInventoryPlayer screen)
    {
        var back = list.AddImage("Effect", null, new());
        var lit = back.Object.AddImage("Lit", null, Rect.Fill());
        var light = back.Object.AddLine(new() { AnchorMin = default, AnchorMax = new(1, 0), Pivot = new(0.5f, 1), Offset = new(0, -4), Size = new(0, 4) }, Tone.Lit);
        lit.TakesPointer = light.Enabled = false;
        return back.Object.Add(new UIInventoryEffectItem { back = back, filledIco = lit, activateImage = light, inventoryManager = screen });
    }

    public void Init(string picture, ISpecialEffect effect)
    {
        this.effect = effect;
        textContainer = effect is GlobalEffectsContainer bundle ? VFXTextHelper.GetVFXColorTextContainer(bundle.name) : VFXTextHelper.GetVFXColorTextContainer(effect.GetEffectVisualType());
        durationEffectTime = remainingDurationTime = effect is IDurationEffect { durationTime: > 1 } lasting ? lasting.durationTime : 0;
        back.Sprite = Panels.Piece($"effect_{picture}_spent");
        filledIco.Sprite = Panels.Piece("effect_" + picture);
        filledIco.Fill = 1;
        Object.Active = true;
    }

    public override void Selected(bool isSelected)
    {
        base.Selected(isSelected);
        activateImage.Enabled = isSelected;
        if (isSelected) inventoryManager.ShowInfoEffect(textContainer);
    }

    protected override void Frame()
    {
        if (durationEffectTime == 0) return;
        remainingDurationTime -= Time.Delta;
        filledIco.Fill = remainingDurationTime / durationEffectTime;
    }
}
