namespace LanternsBelow;

/// <summary>A stall, whose goods are laid out at the first use. If it is hit before that, it leaves with its owner; later hits do nothing.</summary>
public sealed class StallStore : Unit
{
    const float OpeningTime = 0.6f, WaitTime = 1, LeavingTime = 0.35f;
    const int ShownGoods = 3;
    const string Goods = "Goods";

    public Sprite? openPicture;

    /// <summary>The height of the board on which the goods lie.</summary>
    public float height;

    public AudioClip[] openSounds = AudioClip.LoadTakes("effects/stall"), teleportSounds = AudioClip.LoadTakes("effects/teleport");
    public bool isActivated, isOpen, hasLeft;

    bool holdsInput;

    protected override void Wake() => type = UnitType.NPC;

    public void OpenStore(Action callback)
    {
        if (isOpen) callback();
        else if (!isActivated) StartRoutine(Open(callback));
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (!isOpen) Teleportation();
    }

    IEnumerator<Wait> Open(Action callback)
    {
        isActivated = true;
        holdsInput = true;
        GamePlayStateManager.Inst!.DisableInput();
        Play(openSounds);
        Get<SpriteRenderer>()!.Sprite = openPicture;
        foreach (var shown in Object.Children.Where(it => it.Name == Goods).ToArray()) shown.Destroy(); // the hero may have left while it opened the first time
        ItemData[] goods = [.. Object.GetAbove<StallSeller>()!.property.GenerateItemsForShop().Where(it => it.icon != null).Take(ShownGoods)];
        for (int i = 0; i < goods.Length; i++)
        {
            yield return Wait.Seconds(OpeningTime / ShownGoods);
            LayOut(goods[i], place: i - (goods.Length - 1) / 2f);
        }
        yield return Wait.Seconds(WaitTime);
        isOpen = true;
        holdsInput = false;
        callback(); // the shop gives the hero back to the player when it closes
    }

    void LayOut(ItemData item, float place)
    {
        var shown = Object.AddChild(Goods, at: new(place * 0.55f, height));
        shown.Add(new SpriteRenderer { Sprite = item.icon, SortingLayer = Sorting.Player, Order = Get<SpriteRenderer>()!.Order + 1 });
    }

    /// <summary>Removes the stall and its owner. If it was opening, the hero can move again.</summary>
    void Teleportation()
    {
        if (hasLeft) return;
        hasLeft = true;
        StopRoutines();
        GiveInputBack();
        Play(teleportSounds);
        Blast.Show(SpellEffects.EnemyTeleport, Position + new Vector2(0, 0.9f));
        Room.UseUp(Object.Parent!);
        After(LeavingTime, Leave);
    }

    void Leave()
    {
        Object.Parent!.Active = false;
        ZoneManager.instance?.AdjustNavMaps();
    }

    protected override void SwitchedOff()
    {
        GiveInputBack(); // the hero may leave while it opens
        if (hasLeft) Object.Parent!.Active = false;
        else if (!isOpen) isActivated = false;
    }

    void GiveInputBack()
    {
        if (holdsInput) GamePlayStateManager.Inst?.EnableInput();
        holdsInput = false;
    }

    void Play(AudioClip[] sounds) => SoundManager.PlayAt(sounds, Position);
}
