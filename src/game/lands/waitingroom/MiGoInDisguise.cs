namespace LanternsBelow;

/// <summary>A dentist in his chair. When the hero has talked to him, he turns into the master of this zone. The doors stay shut until then.</summary>
public sealed class MiGoInDisguise : Component, IInteractiveItem, IAnswerCallback, IBlockerDoor, ISavedThing
{
    const string finish = "Finish";
    const float TimeToGetUp = 0.8f;

    public GamePlayEvent gameEvent = null!;
    public Sprite emptyChair = null!;
    public Template migoBossTemplate = null!;
    public Vector2 migoBossSpawnPos;
    public bool canBeInteracted = true; // while he sits in his chair
    public bool isOpen; // from the end of the talk on, when he gets up
    bool isBeaten;

    public bool isActivate => isOpen;
    public bool isBlocked => canBeInteracted; // whether he keeps the doors shut
    public SceneObject? waitsFor => isOpen ? null : Object; // what the hero has to use before they open

    /// <summary>Saves only that the master is beaten. A hero who has left the fight finds the dentist in his chair again.</summary>
    public string[] savedState
    {
        get => isBeaten ? ["beaten"] : [];
        set
        {
            if (value is not ["beaten"]) return;
            isBeaten = isOpen = true;
            this.LoseMark();
            Leave();
        }
    }

    public void Use(UnitPlayer player)
    {
        if (canBeInteracted && !isOpen) gameEvent.Run(this);
    }

    public void Call(string message)
    {
        if (message != finish || isOpen) return;
        isOpen = true;
        this.LoseMark();
        StartRoutine(GetUp());
    }

    /// <summary>Lets the dentist get up again if the hero has left the room before the fight began.</summary>
    protected override void SwitchedOn()
    {
        if (isOpen && canBeInteracted) StartRoutine(GetUp());
    }

    IEnumerator<Wait> GetUp()
    {
        CameraManager.Instance?.Shake(force: 1, time: TimeToGetUp);
        SoundManager.PlayAt("effects/migo_rage", Position);
        yield return Wait.Seconds(TimeToGetUp);
        bool isAskedFromBehind = PlayerManager.instancePlayer is { } patient && patient.Position.Y > Position.Y;
        var place = Position + (isAskedFromBehind ? -migoBossSpawnPos : migoBossSpawnPos); // on the other side of the chair than the hero
        // enters the room before the doors open, so that they stay shut
        ZoneManager.instance!.actualRoom!.AddEnemy(migoBossTemplate, place).OnDie += () => isBeaten = true;
        Leave();
    }

    void Leave()
    {
        canBeInteracted = false;
        Get<SpriteRenderer>()!.Sprite = emptyChair;
    }
}
