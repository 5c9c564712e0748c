using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>
/// She has lost her boy. Whoever offers to look makes him appear, wherever he waits; once he is on his way, every copy of her has something else to say, and
/// then nobody stands there any more. What she says is written in <see cref="PumpAndWell"/>.
/// </summary>
public sealed class FranticMother : Component, IInteractiveItem, IAnswerCallback, ICloneSceneObject
{
    public const string finish = "Finish", activateBoy = "ActivateBoy";

    public SpriteRenderer mainSprite = null!;
    public SpriteOutline? outline;
    public GamePlayEvent startDialogueNoBoy = null!, startDialogueBoyFound = null!;

    /// <summary>The key that all copies of the boy share.</summary>
    public string lostBoy = "";
    public bool isCanBeUsed = true, isOpen, isFindBoy;
    public string sourceTemplateHash = "";

    /// <summary>How fast she fades.</summary>
    public float speed = 0.7f;
    public QuestStatusHelper? qHelperActivateBoy, qHelper;

    GamePlayEvent startDialogue = null!;

    public bool isActivate => isOpen;
    public string getTemplateHash => sourceTemplateHash;

    public void ShowOutline(bool isShow)
    {
        if (isCanBeUsed) outline?.SetActive(isShow);
    }

    public void Use(UnitPlayer player)
    {
        if (isCanBeUsed && !isOpen) startDialogue.Run(this);
    }

    public void Call(string message)
    {
        if (message == activateBoy)
        {
            qHelperActivateBoy?.ActivateFlag();
            ActivatBoy();
        }
        if (message != finish) return;
        outline?.SetActive(false);
        isOpen = true;
        qHelper?.ActivateFlag();
        this.LoseMark();
        StartRoutine(Hide());
    }

    /// <summary>He has been found.</summary>
    public void Activate() => (startDialogue, isFindBoy) = (startDialogueBoyFound, true);
    public void Deactivate() { }

    public void ActivatBoy() => ZoneManager.instance?.objectsStatus.SetStatus(lostBoy, true);

    /// <summary>She had gone before the zone was saved.</summary>
    public void ActivateHideMom()
    {
        isOpen = true;
        Object.Active = false;
    }

    protected override void Wake() => startDialogue = isFindBoy ? startDialogueBoyFound : startDialogueNoBoy;

    protected override void FirstFrame()
    {
        if (ZoneManager.instance?.objectsStatus.GetStatus(this, false) == true) Activate(); // he was found first, or in an earlier sitting
    }

    /// <summary>The hero may have left before she was quite gone.</summary>
    protected override void SwitchedOn()
    {
        if (isOpen) Object.Active = false;
    }

    protected override void Destroyed() => ZoneManager.instance?.objectsStatus.RemoveCloneObject(this);

    IEnumerator<Wait> Hide()
    {
        for (float t = 1; t > 0; t -= Time.Step * speed)
        {
            mainSprite.Colour = new(t, t, t, t);
            yield return Wait.Frame;
        }
        (mainSprite.Colour, mainSprite.Enabled) = (Colour.Clear, false);
        Object.Active = false;
    }
}
