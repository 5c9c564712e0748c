namespace LanternsBelow;

/// <summary>A chest with a padlock. It opens when the hero hands in what it asks for.</summary>
public sealed class ChestLock : Chest, ISuccessfulQuestEvent, IFailedQuestEvent
{
    public QuestInventoryEvent lockEvent = null!;
    public SpriteRenderer? padlockSpriteView;

    protected override void FirstFrame()
    {
        base.FirstFrame();
        padlockSpriteView?.Enabled = !isOpenFake;
    }

    public override void Use(UnitPlayer player)
    {
        if (!isOpenFake) lockEvent.Run(this);
    }

    public void OnSuccessfulQuestEvent()
    {
        padlockSpriteView?.Enabled = false;
        if (!isOpenFake) Open();
    }

    public void OnFailedQuestEvent() => ShowLocked();

    public void ShowLocked() => SpriteHelper.AttachTo(Object)?.SetColor(new(1, 0, 0), Config.lockableObjsColorChangeTime);
}
