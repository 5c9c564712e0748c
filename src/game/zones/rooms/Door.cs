using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>
/// A door of a room, joined to one of another room. The hero uses it (Use); this opens it, or lets a lock on it fade first (Open). OpenDoor only shows it open.
/// A secret door looks like the wall until it is found. During a fight a spell locks all doors. Door.Place tells where the door is.
/// </summary>
public partial class Door : Component, IInteractiveItem, ISavedThing
{
    public const string Threshold = "Threshold"; // the name of the child that lights the floor before a closed door that can be opened

    public static event Action<DoorState> OnDoorOpen = _ => { }; // raised with the state that the door had before
    static bool isOpenSecretDoor; // whether a hero has opened one since the program began

    public DoorState state { get; private set; }
    public Door? connectedDoor { get => field.Living(); private set; } // the door of the other room; null if it leads nowhere
    public DoorCloseEffect? doorCloseEffect; // the lock that is seen during a fight
    public AudioClip[] openSounds = AudioClip.LoadTakes("effects/door_open");
    public AudioClip[] secretSounds = AudioClip.LoadTakes("effects/whisper"); // heard besides, when a secret door opens
    public AudioClip[] shutSounds = AudioClip.LoadTakes("effects/door_shut");

    protected SceneObject open = null!, closed = null!, secret = null!, spelled = null!; // its looks, one of which is switched on

    /// <summary>Whether the hero cannot use it now: it is open already, locked, or never opens.</summary>
    public virtual bool isActivate => state is DoorState.Open or DoorState.MagicallyClosed or DoorState.SecretMagicallyClosed or DoorState.Decorative;
    public virtual bool IsSecret() => state is DoorState.Secret or DoorState.SecretMagicallyClosed;
    public bool CanBeOpened() => state is DoorState.None or DoorState.Closed or DoorState.Secret;

    /// <summary>A secret door that was found stays a usual one, also if it was closed again.</summary>
    public virtual string[] savedState
    {
        get
        {
            if (state == DoorState.Open) return ["open"];
            return IsSecret() ? ["secret"] : ["shut"];
        }
        set
        {
            if (state == DoorState.Decorative) return;
            if (value is ["open"]) OpenDoor();
            else if (value is ["shut"] && state == DoorState.Secret) Close(DoorState.Closed);
        }
    }

    public virtual void Init(DoorProps props)
    {
        this.props = props;
        Object.LocalPosition = props.localPosition.ToVector2();
        if (props.orientation == DoorOrientation.Right) Object.LocalScale = new(-1, 1); // drawn for the left wall
        open = Object.Find("Open")!;
        closed = Object.Find("Closed")!;
        secret = Object.Find("Secret")!;
        spelled = Object.Find("Spelled")!;
        new DoorInWall(this, open, closed, spelled).Fit();
        Close(DoorState.Closed);
    }

    /// <summary>Keeps a piece of wall that the door has replaced, to show it while the door is secret.</summary>
    public void ShowWhileSecret(SceneObject wall) => wall.SetParent(secret);

    public static void ConnectDoors(Door d1, Door d2) => (d1.connectedDoor, d2.connectedDoor) = (d2, d1);

    /// <summary>Shows it closed.</summary>
    /// <param name="closedState">Closed, Decorative or MagicallyClosed</param>
    public virtual void Close(DoorState closedState) => Show(closedState, closedState == DoorState.MagicallyClosed ? spelled : closed);
    public virtual void MakeDecorative() => Close(DoorState.Decorative);
    public virtual void MakeSecret() => Show(DoorState.Secret, secret);
    public virtual void OpenDoor() => Show(DoorState.Open, open);

    void Show(DoorState newState, SceneObject look)
    {
        state = newState;
        foreach (var any in (SceneObject[])[open, closed, secret, spelled]) any.Active = any == look;
        closed.Find(Threshold)?.Active = CanBeOpened();
    }

    public virtual void ShowOutline(bool isShow) { }

    public virtual void Use(UnitPlayer player)
    {
        if (isActivate) return;
        bool wasSecret = state == DoorState.Secret;
        Open();
        if (state != DoorState.Open) return;
        PlayOpenSound();
        if (wasSecret) PlaySecretSound();
    }

    public virtual void PlayOpenSound() => SoundManager.PlayAt(openSounds, position);
    public virtual void PlaySecretSound() => SoundManager.PlayAt(secretSounds, position);

    /// <summary>Opens the door, once a lock on it has faded. One that is only a way in stays shut: it has closed behind the hero.</summary>
    public virtual void Open()
    {
        var before = state;
        if (props.area.neverUnlocksAfterBattle)
        {
            if (before == DoorState.MagicallyClosed) Close(DoorState.Decorative);
            return;
        }
        if (before == DoorState.MagicallyClosed)
        {
            LiftSpell(OpenDoor);
            return;
        }
        OpenDoor();
        OnDoorOpen(before);
        if (before == DoorState.Secret) CheckHeroOpenForAchivement();
    }

    static void CheckHeroOpenForAchivement()
    {
        if (isOpenSecretDoor || ZoneManager.instance?.Hero is null or HeroType.Detective) return; // the Detective sees where secret doors are
        isOpenSecretDoor = true;
        StorePlatformManager.UnlockAchievement(AchivementsId.FIND_SECRET_ROOM_ANY_HERO);
    }

    /// <summary>Locks the door during a fight. A secret door looks as before.</summary>
    public virtual void SpellLock()
    {
        switch (state)
        {
            case DoorState.Open:
                PullHeroOutOfDoorway();
                SoundManager.PlayAt(shutSounds, position);
                Close(DoorState.MagicallyClosed);
                break;
            case DoorState.Closed: Close(DoorState.MagicallyClosed); break;
            case DoorState.MagicallyClosed: doorCloseEffect?.StayShut(); break; // a new enemy came while it was about to open
            case DoorState.Secret: state = DoorState.SecretMagicallyClosed; break;
        }
    }

    /// <summary>Brings a hero back who would be shut out of the room.</summary>
    void PullHeroOutOfDoorway()
    {
        if (PlayerManager.instancePlayer is { } player && props.room.hasPlayer && !props.room.IsPointWithinRoom(player.Position))
            player.Position = GetPlayerPosition();
    }

    /// <summary>Unlocks the door after a fight. It is closed then, or secret, as before.</summary>
    public virtual void RemoveLockingSpell()
    {
        if (state == DoorState.SecretMagicallyClosed) state = DoorState.Secret;
        else if (state == DoorState.MagicallyClosed) LiftSpell(UnlockMagicallyClosedDoor);
    }

    public virtual void UnlockMagicallyClosedDoor() => Close(DoorState.Closed);

    /// <summary>Lets the lock fade, then calls back. If it is not seen now, as in a room without the hero, it calls back at once.</summary>
    void LiftSpell(Action then)
    {
        if (doorCloseEffect is { IsRunning: true } effect) effect.HideEffect(then);
        else then();
    }
}
