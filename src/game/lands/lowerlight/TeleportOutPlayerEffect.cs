namespace LanternsBelow;

/// <summary>The scene in which the hero arrives in the hub, in a column of light. On his first visit a door lifts before.</summary>
public sealed class TeleportOutPlayerEffect : CutScene
{
    const float DoorHeight = 8; // tiles

    public float waitToStartSecond = 1; // before the door lifts or the light comes
    public float waitToEndSecond = 1; // after the hero has appeared
    public SceneObject door = null!;
    public float speedMoveDoor = 2; // tiles a second
    public AudioClip[] sound = [], doorSound = [];
    public DialogueOutTeleportController dialogueController = null!;
    public Action? OnEndTeleportation;

    static UnitPlayer? Hero => PlayerManager.instancePlayer;

    public void PlayOpenDoor() => Show(LiftDoor(), Greet);

    public void StartOut(Action? callback, bool isSkipWait)
    {
        OnEndTeleportation = callback;
        Show(Arrive(isSkipWait), Greet);
    }

    IEnumerable<Wait> LiftDoor()
    {
        door.Active = true;
        Hero!.mainSprite.Enabled = false;
        yield return Wait.RealSeconds(waitToStartSecond);
        CameraManager.Instance!.Shake(force: 1, time: 1);
        SoundManager.PlayAt(doorSound, door.Position);
        var shut = door.LocalPosition;
        yield return Wait.DuringReal(DoorHeight / speedMoveDoor, part => door.LocalPosition = shut + new Vector2(0, DoorHeight * part));
        door.Active = false;
        foreach (var it in Arrive(isSkipWait: true)) yield return it;
    }

    IEnumerable<Wait> Arrive(bool isSkipWait)
    {
        Hero!.mainSprite.Enabled = false;
        if (!isSkipWait) yield return Wait.RealSeconds(waitToStartSecond);
        bool hasAppeared = false;
        var light = TeleportAnimationHelper.Template.Instantiate<TeleportAnimationHelper>(Hero.Position);
        light.animationTrigger = () =>
        {
            hasAppeared = true;
            ShowHero();
        };
        SoundManager.PlayAt(sound, Hero.Position);
        while (!hasAppeared && light.Exists()) yield return Wait.Frame;
        yield return Wait.RealSeconds(waitToEndSecond);
    }

    public void ShowHero() => Hero?.mainSprite.Enabled = true;

    /// <summary>Shows the hero, also when the scene was broken off.</summary>
    protected override void Ended() => ShowHero();

    void Greet()
    {
        dialogueController.CheckLegenderyInfo();
        OnEndTeleportation?.Invoke();
        RateAppController.CheckShowRateRequest();
    }
}
