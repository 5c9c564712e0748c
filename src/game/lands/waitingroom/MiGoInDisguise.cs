namespace LanternsBelow;

/// <summary>A dentist in his chair, who keeps the doors shut. When the hero has talked to him, he gets up as the boss of this zone.</summary>
public sealed class MiGoInDisguise : Component, IInteractiveItem, IAnswerCallback, IBlockerDoor, ISavedThing
{
    const string finish = "Finish"; // the word of the answer that ends the talk
    const float TimeToGetUp = 0.8f; // seconds

    public GamePlayEvent gameEvent = null!; // the talk
    public Sprite emptyChair = null!;
    public Template migoBossTemplate = null!;
    public Vector2 migoBossSpawnPos; // seen from the chair
    public bool canBeInteracted = true; // while he sits in his chair, and keeps the doors shut
    public bool isOpen; // from the end of the talk on, when he gets up
    bool isBeaten;

    public bool isActivate => isOpen;
    public bool isBlocked => canBeInteracted;
    public SceneObject? waitsFor => isOpen ? null : Object;

    /// <summary>Saves only that the boss is beaten. A hero who quits during the fight finds the dentist in his chair again.</summary>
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
        bool isHeroBehind = PlayerManager.instancePlayer is { } hero && hero.Position.Y > Position.Y;
        var place = Position + (isHeroBehind ? -migoBossSpawnPos : migoBossSpawnPos); // on the other side of the chair
        // the boss is there before the chair lets go of the doors, so they stay shut
        ZoneManager.instance!.actualRoom!.AddEnemy(migoBossTemplate, place).OnDie += () => isBeaten = true;
        Leave();
    }

    void Leave()
    {
        canBeInteracted = false;
        Get<SpriteRenderer>()!.Sprite = emptyChair;
    }
}
