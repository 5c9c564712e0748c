namespace LanternsBelow;

/// <summary>
/// The Professor in his cell, behind a shield of glass. The right lever drops the shield; then the hero can talk to him, and he runs off and joins the heroes.
/// </summary>
public sealed class ProfessorUnlock : CutScene, ICloneSceneObject, IInteractiveItem, IAnswerCallback
{
    const float FadeTime = 1.2f;

    /// <summary>The Professor behind the shield, without it, and running. Only one of them is active, and none when he has left.</summary>
    public SceneObject Shield = null!, Idle = null!, Run = null!;
    public GamePlayEvent dialog = null!, unlockEvent = null!;
    public float speedRun = 5;

    /// <summary>Where he runs, seen from his cell.</summary>
    public Vector2 RunToPoint;
    public bool isUnlock; // he has joined the heroes
    public string sourceTemplateHash = "";

    public bool isActivate => !Idle.Active; // true: cannot be used
    public string getTemplateHash => sourceTemplateHash;

    public void ShowOutline(bool isShow) => Idle.Get<SpriteOutline>()?.SetActive(isShow);
    public void Use(UnitPlayer player) => dialog.Run(this);

    protected override void SwitchedOn()
    {
        if (isUnlock) Shield.Active = Idle.Active = Run.Active = false; // he is gone, and only his cell is left
        else if (Run.Active) Show(RunAway(), Join); // the hero left the room while the Professor ran off
    }

    protected override void FirstFrame()
    {
        if (!ZoneManager.instance!.objectsStatus.GetStatus(this, isActive: true)) StartDisableShield(); // the right lever has been pulled already
    }

    public void Activate() { }

    /// <summary>Called by the right lever, which switches the shield off.</summary>
    public void Deactivate() => StartDisableShield();

    /// <summary>Drops the shield in a cut scene, during which no enemy can see or hurt the hero.</summary>
    public void StartDisableShield()
    {
        if (isShown || Idle.Active || isUnlock) return;
        Get<QuestPlayerInvisibility>()!.SetValues();
        Show(DropShield());
    }

    IEnumerable<Wait> DropShield()
    {
        foreach (var it in LookAt(Object)) yield return it;
        SoundManager.PlayAt("effects/shield_up", Position);
        var glass = Shield.Find("Glass")!.Get<SpriteRenderer>()!;
        for (float t = 0; t < 1; t += Time.Step / FadeTime)
        {
            float flicker = (int)(t * 20) % 3 == 0 ? 0.3f : 1; // seven times on the way it is nearly gone
            glass.Colour = new(1, 1, 1, (1 - t) * flicker);
            yield return Wait.Frame;
        }
    }

    /// <summary>Comes after each of the two scenes: the fall of the shield and the Professor's flight.</summary>
    protected override void Ended()
    {
        Shield.Active = false;
        Idle.Active = !Run.Active && !isUnlock;
        this.MarkQuest(Idle.Active);
        if (Idle.Active) Idle.Says(Texts.Ahem).Run();
        Get<QuestPlayerInvisibility>()!.ReturnOldValues();
    }

    public void Call(string message)
    {
        if (message != "Unlock") return;
        Idle.Active = false;
        Run.Active = true;
        this.LoseMark();
        Show(RunAway(), Join);
    }

    IEnumerable<Wait> RunAway()
    {
        while (Run.LocalPosition != RunToPoint)
        {
            Run.LocalPosition = Run.LocalPosition.Towards(RunToPoint, speedRun * Time.Delta);
            yield return Wait.Frame;
        }
    }

    void Join()
    {
        isUnlock = true;
        Run.Active = false;
        unlockEvent.Run(this);
    }
}

/// <summary>Chooses by chance, each time that the zone is loaded, which lever in the room opens the cell. A wrong one tells on which side to look.</summary>
public sealed class ProfessorUnlockSwitcherHelper : Component
{
    public GamePlayEvent[] fakeEvents = [], trueEvents = [];
    public GamePlayEvent furtherLeft = null!, furtherRight = null!;

    protected override void FirstFrame()
    {
        var switchers = Scene.All<SwitcherRoomObject>();
        if (switchers.Count == 0) return;
        var trueLever = switchers[Rng.Int(0, switchers.Count)];
        foreach (var it in switchers)
        {
            var hint = trueLever.Position.X < it.Position.X ? furtherLeft : furtherRight;
            it.activateEvents = it == trueLever ? trueEvents : [.. fakeEvents, hint];
        }
    }
}
