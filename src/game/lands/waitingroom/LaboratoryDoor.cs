namespace LanternsBelow;

/// <summary>A door that asks before it opens, and leads into another zone.</summary>
public sealed class LaboratoryDoor : Component, IInteractiveItem, IAnswerCallback
{
    const string finish = "Finish"; // the word of the answer that opens it

    public GamePlayEvent gameEvent = null!; // the question
    public Sprite openedDoor = null!;
    public SceneObject portal = null!; // the way behind the open door, which takes the hero along
    public string zone = ""; // where it leads
    public AudioClip[] openSounds = AudioClip.LoadTakes("effects/door_open");
    public bool canBeInteracted = true; // until it is open

    bool isLeaving;

    public Vector2 position => Position - new Vector2(0, 0.2f); // before the threshold
    public bool isActivate => !canBeInteracted;

    public void Use(UnitPlayer player)
    {
        if (canBeInteracted) gameEvent.Run(this);
    }

    public void Call(string message)
    {
        if (message != finish) return;
        Activate();
        Get<QuestStatusHelper>()?.ActivateFlag();
        this.PlayEffect(SoundManager.GetRandomClip(openSounds));
    }

    /// <summary>Opens it, also in a resumed zone.</summary>
    public void Activate()
    {
        canBeInteracted = false;
        portal.Active = true;
        Get<SpriteRenderer>()!.Sprite = openedDoor;
        this.LoseMark();
    }

    /// <summary>Takes the hero into the other zone, since he has gone through the open door.</summary>
    public void PlayerEnterInTeleport()
    {
        if (isLeaving || PlayerManager.instancePlayer is not { isDead: false } player) return;
        isLeaving = true;
        GamePlayStateManager.Inst!.DisableInput();
        player.GetEffectManager().SetPause(true); // wounds must not kill the hero during the last scene
        player.ChangeRoom();
        UIFade.Behind(Colour.Black, () => GamePlayStateManager.Inst.ZoneCompleted(NextZoneType.Concrete, zone));
    }
}
