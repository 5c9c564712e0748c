namespace LanternsBelow;

/// <summary>A stall, whose goods are laid out at the first use. If it is hit before that, it leaves with its owner; later hits do nothing.</summary>
public sealed class StallStore : Unit
{
    /// <summary>While the stall is opening, the player has no input.</summary>
    enum Stage { Shut, Opening, Open, Gone }

    const float OpeningTime = 0.6f; // seconds in which the goods are laid out
    const float WaitTime = 1; // seconds from then until the shop is shown
    const float LeavingTime = 0.35f; // seconds from a hit until the stall is gone
    const int ShownGoods = 3;
    const string Goods = "Goods"; // the name of the objects that show them

    public Sprite? openPicture;

    public float height; // tiles from the floor to the board on which the goods lie
    public AudioClip[] openSounds = AudioClip.LoadTakes("effects/stall"), teleportSounds = AudioClip.LoadTakes("effects/teleport");

    Stage stage;

    public bool isUsed => stage is Stage.Opening or Stage.Open;
    public bool isOpen => stage == Stage.Open;
    public bool hasLeft => stage == Stage.Gone;

    protected override void Wake() => type = UnitType.NPC;

    public void OpenStore(Action callback)
    {
        if (stage == Stage.Open) callback();
        else if (stage == Stage.Shut) StartRoutine(Open(callback));
    }

    /// <summary>Removes the stall and its owner at once, as in a resumed zone that they had left.</summary>
    public void Leave()
    {
        stage = Stage.Gone;
        Object.Parent!.Active = false;
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (!isOpen) Teleportation();
    }

    IEnumerator<Wait> Open(Action callback)
    {
        stage = Stage.Opening;
        GamePlayStateManager.Inst!.DisableInput();
        Play(openSounds);
        Get<SpriteRenderer>()!.Sprite = openPicture;
        foreach (var shown in Object.Children.Where(it => it.Name == Goods).ToArray()) shown.Destroy(); // the hero may have left while it opened the first time
        ItemData[] goods = [.. Object.GetAbove<StallSeller>()!.property.GenerateItemsForShop().Where(it => it.icon != null).Take(ShownGoods)];
        for (int i = 0; i < goods.Length; i++)
        {
            yield return Wait.Seconds(OpeningTime / ShownGoods);
            LayOut(goods[i], fromMiddle: i - (goods.Length - 1) / 2f);
        }
        yield return Wait.Seconds(WaitTime);
        stage = Stage.Open;
        callback(); // the shop gives the hero back to the player when it closes
    }

    void LayOut(ItemData item, float fromMiddle)
    {
        var shown = Object.AddChild(Goods, at: new(fromMiddle * 0.55f, height));
        shown.Add(new SpriteRenderer { Sprite = item.icon, SortingLayer = Sorting.Player, Order = Get<SpriteRenderer>()!.Order + 1 });
    }

    void Teleportation()
    {
        if (hasLeft) return;
        StopOpening();
        stage = Stage.Gone;
        Play(teleportSounds);
        Blast.Show(SpellEffects.EnemyTeleport, Position + new Vector2(0, 0.9f));
        Room.UseUp(Object.Parent!);
        After(LeavingTime, () =>
        {
            Leave();
            ZoneManager.instance?.AdjustNavMaps();
        });
    }

    protected override void SwitchedOff()
    {
        StopOpening(); // the hero may leave the room meanwhile
        if (hasLeft) Leave();
    }

    void StopOpening()
    {
        if (stage != Stage.Opening) return;
        StopRoutines();
        stage = Stage.Shut;
        GamePlayStateManager.Inst?.EnableInput();
    }

    void Play(AudioClip[] sounds) => SoundManager.PlayAt(sounds, Position);
}
