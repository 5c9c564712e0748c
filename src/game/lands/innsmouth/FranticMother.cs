namespace LanternsBelow;

/// <summary>
/// A mother who has lost her boy. When the hero offers to look for him, the boy appears in another room (<see cref="LostBoy"/>). Once the hero has found him,
/// she has another dialog, and then fades. Both dialogs are in <see cref="PumpAndWell"/>.
/// </summary>
public sealed class FranticMother : Component, IInteractiveItem, IAnswerCallback, ICloneSceneObject
{
    public const string finish = "Finish", activateBoy = "ActivateBoy";

    public SpriteRenderer mainSprite = null!;
    public SpriteOutline? outline;
    public GamePlayEvent startDialogueNoBoy = null!, startDialogueBoyFound = null!;

    public string sourceTemplateHash = ""; // the key that all copies of her share
    public string lostBoy = ""; // the key that all copies of the boy share
    public QuestStatusHelper? qHelperActivateBoy; // done when the hero has offered to look for the boy
    public QuestStatusHelper? qHelper; // done when she is gone

    public bool isCanBeUsed = true;
    public bool isFindBoy; // whether the hero has found the boy
    public bool isOpen; // whether she knows it, so that she fades or is gone
    public float speed = 0.7f; // the share of her that fades in a second

    public bool isActivate => isOpen; // true: cannot be used
    public string getTemplateHash => sourceTemplateHash;

    protected override void FirstFrame()
    {
        // the boy was found before the hero met her, or before the game was saved
        if (ZoneManager.instance?.objectsStatus.GetStatus(this, isActive: false) == true) Activate();
    }

    public void Use(UnitPlayer player)
    {
        if (isCanBeUsed && !isOpen) (isFindBoy ? startDialogueBoyFound : startDialogueNoBoy).Run(this);
    }

    public void Call(string message)
    {
        if (message == activateBoy)
        {
            qHelperActivateBoy?.ActivateFlag();
            ActivatBoy();
        }
        else if (message == finish) FadeForGood();
    }

    public void ActivatBoy() => ZoneManager.instance?.objectsStatus.SetStatus(lostBoy, isActive: true);

    /// <summary>Called when the boy is found.</summary>
    public void Activate() => isFindBoy = true;
    public void Deactivate() { }

    void FadeForGood()
    {
        outline?.SetActive(false);
        isOpen = true;
        qHelper?.ActivateFlag();
        this.LoseMark();
        StartRoutine(Wait.DuringReal(1 / speed, t => mainSprite.Colour = new(1 - t, 1 - t, 1 - t, 1 - t)), () => Object.Active = false);
    }

    /// <summary>Hides the mother in a resumed zone if she had gone before the save.</summary>
    public void ActivateHideMom()
    {
        isOpen = true;
        Object.Active = false;
    }

    /// <summary>Hides the mother if the hero left the room before she had quite faded.</summary>
    protected override void SwitchedOn()
    {
        if (isOpen) Object.Active = false;
    }
}
