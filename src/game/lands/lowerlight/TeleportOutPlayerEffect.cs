namespace LanternsBelow;

/// <summary>The scene in which the hero arrives in the hub.</summary>
public sealed class TeleportOutPlayerEffect : CutScene
{
    const float DoorHeight = 8; // tiles

    public float waitToStartSecond = 1, waitToEndSecond = 1;

    /// <summary>The door that lifts on the first visit.</summary>
    public SceneObject door = null!;
    public float speedMoveDoor = 2;
    public AudioClip[] sound = [], doorSound = [];
    public DialogueOutTeleportController dialogueController = null!;

    public Action? OnEndTeleportation;

    static UnitPlayer? Hero => PlayerManager.instancePlayer;

    public void StartOut(Action? callback, bool isSkipWait)
    {
        OnEndTeleportation = callback;
        Show(Arrive(isSkipWait), Greet);
    }

    public void PlayOpenDoor() => Show(LiftDoor(), Greet);

    IEnumerable<Wait> Arrive(bool isSkipWait)
    {
        Hero!.mainSprite.Enabled = false;
        if (!isSkipWait) yield return Wait.RealSeconds(waitToStartSecond);
        bool isHere = false;
        var light = TeleportAnimationHelper.Template.Instantiate<TeleportAnimationHelper>(Hero.Position);
        light.animationTrigger = () =>
        {
            isHere = true;
            ShowHero();
        };
        SoundManager.PlayAt(sound, Hero.Position);
        while (!isHere && light.Exists()) yield return Wait.Frame;
        yield return Wait.RealSeconds(waitToEndSecond);
    }

    public void ShowHero() => Hero?.mainSprite.Enabled = true;

    IEnumerable<Wait> LiftDoor()
    {
        door.Active = true;
        Hero!.mainSprite.Enabled = false;
        yield return Wait.RealSeconds(waitToStartSecond);
        CameraManager.Instance!.Shake(force: 1, time: 1);
        SoundManager.PlayAt(doorSound, door.Position);
        var shut = door.LocalPosition;
        yield return Wait.DuringReal(DoorHeight / speedMoveDoor, t => door.LocalPosition = shut + new Vector2(0, DoorHeight * t));
        door.Active = false;
        foreach (var it in Arrive(isSkipWait: true)) yield return it;
    }

    /// <summary>Shows the hero, also when the scene was broken off.</summary>
    protected override void Ended() => ShowHero();

    void Greet()
    {
        dialogueController.CheckLegenderyInfo();
        OnEndTeleportation?.Invoke();
        RateAppController.CheckShowRateRequest();
    }
}
