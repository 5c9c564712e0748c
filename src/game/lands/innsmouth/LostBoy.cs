namespace LanternsBelow;

/// <summary>
/// A boy who waits for his mother (<see cref="FranticMother"/>) and hums. When the hero tells him that she is looking for him, he runs off, turns round once,
/// and is gone. His texts are in <see cref="PumpAndWell"/>.
/// </summary>
public sealed class LostBoy : CutScene, IInteractiveItem, IAnswerCallback, ICloneSceneObject
{
    public const string finish = "Finish";

    const float LookBackDistance = 2, RunDistance = 15; // tiles from where he waited
    const float LastPace = 3; // times his usual speed, after he has looked back

    public SpriteOutline? outline;
    public GamePlayEvent gameEvent = null!;

    public bool isActiveBoy = true; // false for good once he has run off
    public bool isCanBeUsed = true; // whether he can be seen here: after the hero has met his mother, until he runs off
    public string sourceTemplateHash = ""; // the key that all copies of him share
    public string mother = ""; // the key that all copies of his mother share
    public QuestStatusHelper? qHelper; // done when he has run off

    public int[] messages = []; // texts that he hums and says while he waits
    public int farewell; // the text that he calls back over his shoulder
    public Colour colorMessage = new(0.75f, 0.88f, 0.95f);
    public float delayForTalk = 4; // seconds
    public float timeWorkSpecial = 1.6f; // seconds for which he looks back
    public float speedRun = 2.6f; // tiles a second

    SpriteRenderer spriteRenderer = null!;
    Collider[] colliders = [];
    Animator animator = null!;
    double timeLastTalkMessage;
    int currentMessage;

    public bool isActivate => !isCanBeUsed; // true: cannot be used
    public string getTemplateHash => sourceTemplateHash;

    protected override void Wake()
    {
        spriteRenderer = Get<SpriteRenderer>()!;
        animator = Get<Animator>()!;
        colliders = [.. Object.AllBelow<Collider>(inactiveToo: true)];
    }

    protected override void SwitchedOn()
    {
        if (!isActiveBoy) Object.Active = false;
        else SetActiveBoy(ZoneManager.instance?.objectsStatus.GetStatus(this, isActive: false) == true);
    }

    protected override void Frame()
    {
        if (!isCanBeUsed || messages.Length == 0 || Time.Now < timeLastTalkMessage + delayForTalk) return;
        GameUIMessages.DisplayUnitText(messages[currentMessage], colorMessage, Object);
        timeLastTalkMessage = Time.Now;
        currentMessage = (currentMessage + 1) % messages.Length;
        if (currentMessage == 0) timeLastTalkMessage += 4 * delayForTalk; // waits longer before the first message comes again
    }

    public void Use(UnitPlayer player)
    {
        if (isCanBeUsed) gameEvent.Run(this);
    }

    public void Call(string message)
    {
        if (message != finish || !isCanBeUsed) return;
        isCanBeUsed = isActiveBoy = false;
        qHelper?.ActivateFlag();
        TellMother();
        outline?.SetActive(false);
        this.LoseMark();
        Show(Run(), () => Object.Active = false);
    }

    IEnumerable<Wait> Run()
    {
        foreach (var it in colliders) it.Enabled = false;
        spriteRenderer.FlipX = false;
        float start = Position.X;
        animator.SetBool("Run", true);
        for (; Position.X < start + LookBackDistance; Position += new Vector2(speedRun * Time.Delta, 0)) yield return Wait.Frame;
        animator.SetBool("Run", false);
        animator.SetTrigger("Special");
        spriteRenderer.FlipX = true; // he looks back
        GameUIMessages.DisplayUnitText(farewell, colorMessage, Object);
        yield return Wait.Seconds(timeWorkSpecial);
        spriteRenderer.FlipX = false;
        animator.SetBool("Run", true);
        for (; Position.X < start + RunDistance; Position += new Vector2(LastPace * speedRun * Time.Delta, 0)) yield return Wait.Frame;
        spriteRenderer.Enabled = false;
    }

    /// <summary>Tells all copies of his mother that he is found.</summary>
    public void TellMother() => ZoneManager.instance?.objectsStatus.SetStatus(mother, isActive: true);

    /// <summary>Called when the hero has offered his mother to look for him.</summary>
    public void Activate()
    {
        if (isActiveBoy) SetActiveBoy(true);
    }

    public void Deactivate() => SetActiveBoy(false);

    public void SetActiveBoy(bool isHere)
    {
        isCanBeUsed = isHere;
        if (spriteRenderer == null) return; // his room has not been entered yet
        spriteRenderer.Enabled = isHere;
        Object.Find("Shadow")?.Active = isHere;
        foreach (var it in colliders) it.Enabled = isHere;
        this.MarkQuest(isHere);
    }
}
