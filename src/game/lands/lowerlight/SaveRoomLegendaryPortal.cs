namespace LanternsBelow;

/// <summary>
/// The door to a sleeper, with a column beside it. Once the hero has found the book about the sleeper, the lever of the hub sets a crystal on the column, which
/// opens the door until the sleeper is beaten.
/// </summary>
public sealed class SaveRoomLegendaryPortal : PortalDeparture, IAnswerCallback
{
    public const float RiseTime = 4; // seconds

    public string gameplayAchivementKey = ""; // the name under which its state is saved
    public const int stateOpenPortal = 2, stateFinished = 3; // that state once the door is open, and once the sleeper is beaten

    public ItemData? key; // the book about the sleeper
    public SpriteRenderer column = null!;
    public Sprite columnRaised = null!, columnWithCrystal = null!;
    public AudioClip[] moveUpSound = [];
    public SceneObject portalFX = null!; // the glow of the open door, with the area that the hero walks into
    public LegenderyInfoItemDatabase database = null!;
    public LegenderyInfoItemDatabase.BossesType bossType;

    /// <summary>Asks a hero who knows too little about the sleeper whether he wants to go.</summary>
    public DialogEvent dialog = null!;

    double lastTimeTeleporting = -1; // when the hero last came to the open door

    int State => GameAchievemntsController.data.GetIntValue(gameplayAchivementKey);

    /// <summary>Whether the lever can set the crystal: the hero has found the book, and the door has never been open.</summary>
    public bool isHaveCrystal => key is { isLocked: false } && State is not (stateOpenPortal or stateFinished);

    /// <summary>Shows column and door as they were saved.</summary>
    public void Init()
    {
        if (State is stateOpenPortal or stateFinished) PlayAnimSetCrystal();
        else MoveUpColumn(isPlaySaound: false);
    }

    public void MoveUpColumn(bool isPlaySaound)
    {
        StopRoutines();
        if (!isPlaySaound)
        {
            column.Sprite = columnRaised;
            return;
        }
        SoundManager.PlayAt(moveUpSound, Position);
        int full = columnRaised.Height;
        StartRoutine(Wait.DuringReal(RiseTime, part =>
        {
            int height = (int)(full * part); // only the upper part of its picture is seen, as if the rest were in the floor
            if (height > 0) column.Sprite = columnRaised with { Height = height, Pivot = columnRaised.Pivot - new Vector2(0, full - height) };
        }));
    }

    public void ActivateCrystal()
    {
        GameAchievemntsController.data.SetIntValue(gameplayAchivementKey, stateOpenPortal);
        PlayAnimSetCrystal();
    }

    public void PlayAnimSetCrystal()
    {
        StopRoutines();
        column.Sprite = columnWithCrystal;
        ActivateFXPortal();
    }

    public void ActivateFXPortal()
    {
        if (State != stateFinished) portalFX.Active = true;
    }

    /// <summary>Called when the hero walks into the open door, or knocks at it.</summary>
    public void TeleportingHero()
    {
        if (lastTimeTeleporting == Time.Now) return; // he did both in one frame
        lastTimeTeleporting = Time.Now;
        if (database.GetMindPercent(bossType) <= 0) Teleporting(); // nothing about the sleeper is left to find
        else dialog.Run(this);
    }

    /// <summary>Called with the word of his answer.</summary>
    public void Call(string message)
    {
        if (message == "Open") Teleporting();
    }
}
