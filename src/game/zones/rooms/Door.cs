using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>Where a door was placed: its room, the stretch of wall, and its lowest or leftmost tile in the room.</summary>
public sealed record DoorProps(Room room, DoorArea area, RoomCoord localPosition)
{
    public DoorOrientation orientation => area.orientation;
    public int width => area.lineDir == LineDir.Horizontal ? Door.Width : Door.Height;
}

/// <summary>One end of a corridor. During a fight in the room a spell keeps it shut; a secret one looks like wall. It has a child for each look.</summary>
public class Door : Component, IInteractiveItem, ISavedThing
{
    public const int Width = 2, Height = 3; // the tiles of wall that a door takes: in the upper and lower walls, and in the side walls
    public const string Threshold = "Threshold"; // the name of the child that lights the floor before a closed door that can be opened
    public static event Action<DoorState> OnDoorOpen = _ => { }; // raised with the state that the door had before
    public DoorProps props = null!;
    public DoorState state { get; private set; }
    public Door? connectedDoor { get => field.Living(); private set; }
    public DoorCloseEffect? doorCloseEffect;
    public AudioClip[] openSounds = AudioClip.LoadTakes("effects/door_open"), secretSounds = AudioClip.LoadTakes("effects/whisper"),
        shutSounds = AudioClip.LoadTakes("effects/door_shut");

    static bool isOpenSecretDoor;

    protected SceneObject open = null!, closed = null!, secret = null!, spelled = null!;

    /// <summary>The middle of its threshold; the place of its object is the lower left end of the passage.</summary>
    public Vector2 position => Position + (Inwards is { Y: 0 } ? new(0, 1) : new(1, 0));
    public virtual bool isActivate => state is DoorState.Open or DoorState.MagicallyClosed or DoorState.SecretMagicallyClosed or DoorState.Decorative;

    /// <summary>A secret door that was found stays a usual one, also if it was closed again.</summary>
    public virtual string[] savedState
    {
        get => [state == DoorState.Open ? "open" : IsSecret() ? "secret" : "shut"];
        set
        {
            if (state == DoorState.Decorative) return;
            if (value is ["open"]) OpenDoor();
            else if (value is ["shut"] && state == DoorState.Secret) Close(DoorState.Closed);
        }
    }

    /// <summary>The way into the room.</summary>
    public Vector2 Inwards => props.orientation switch
    {
        DoorOrientation.Top => -Vector2.UnitY,
        DoorOrientation.Bottom => Vector2.UnitY,
        DoorOrientation.Left => Vector2.UnitX,
        DoorOrientation.Right => -Vector2.UnitX,
        _ => throw new ArgumentException("Wrong door orientation"),
    };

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

    /// <summary>Where the hero stands when he has come in: so far from the door that recoil does not push him into its lock.</summary>
    public virtual Vector2 GetPlayerPosition() => position + Inwards * 0.9f + (Inwards.Y > 0 ? new(0, 0.2f) : default);
    public virtual Direction4 GetPlayerDirection() => AngleHelper.Vector2Direction4(Inwards);

    /// <summary>The width of the picture of a door in an upper or lower wall: some have a frame that reaches further than the way through.</summary>
    public float pictureWidth => Math.Max(props.width, closed.GetBelow<SpriteRenderer>(inactiveToo: true)?.Sprite?.Bounds.Size.X ?? 0);

    /// <summary>The tiles of wall, in the room, that the door takes the place of.</summary>
    public virtual IEnumerable<RoomCoord> GetFullTileset()
    {
        var at = props.localPosition;
        for (int i = 0; i < props.width; i++)
            yield return props.orientation switch
            {
                DoorOrientation.Top => new(at.x + i, at.y),
                DoorOrientation.Bottom => new(at.x + i, at.y - 1),
                DoorOrientation.Left => new(at.x - 1, at.y + i),
                _ => new(at.x, at.y + i),
            };
    }

    public virtual bool IsSecret() => state is DoorState.Secret or DoorState.SecretMagicallyClosed;
    public bool CanBeOpened() => state is DoorState.None or DoorState.Closed or DoorState.Secret;

    /// <param name="closedState">Closed, Decorative or MagicallyClosed</param>
    public virtual void Close(DoorState closedState) => Show(closedState, closedState == DoorState.MagicallyClosed ? spelled : closed);
    public virtual void MakeDecorative() => Close(DoorState.Decorative);
    public virtual void MakeSecret() => Show(DoorState.Secret, secret);
    public virtual void OpenDoor() => Show(DoorState.Open, open);

    /// <summary>Opens the door for the hero, as soon as the spell on it is lifted. <see cref="OpenDoor"/> only shows it open.</summary>
    public virtual void Open()
    {
        var before = state;
        if (before == DoorState.MagicallyClosed)
        {
            if (props.area.neverUnlocksAfterBattle) Close(DoorState.Decorative);
            else LiftSpell(OpenDoor);
            return;
        }
        if (props.area.neverUnlocksAfterBattle) return; // a way in only: it is shut already when the hero comes in
        OpenDoor();
        OnDoorOpen(before);
        if (before == DoorState.Secret) CheckHeroOpenForAchivement();
    }

    /// <summary>Locks the door during a fight. A secret door looks as before.</summary>
    public virtual void SpellLock()
    {
        if (state == DoorState.Open && PlayerManager.instancePlayer is { } player && props.room.hasPlayer && !props.room.IsPointWithinRoom(player.Position))
            player.Position = GetPlayerPosition(); // a hero in the doorway would be shut out of the room
        if (state == DoorState.Open) SoundManager.PlayAt(shutSounds, position);
        if (state is DoorState.Closed or DoorState.Open) Close(DoorState.MagicallyClosed);
        else if (state == DoorState.MagicallyClosed) doorCloseEffect?.StayShut(); // a new enemy came while it was about to open
        else if (state == DoorState.Secret) state = DoorState.SecretMagicallyClosed;
    }

    public virtual void RemoveLockingSpell()
    {
        if (state == DoorState.SecretMagicallyClosed) state = DoorState.Secret;
        else if (state == DoorState.MagicallyClosed) LiftSpell(UnlockMagicallyClosedDoor);
    }

    public virtual void UnlockMagicallyClosedDoor() => Close(DoorState.Closed);

    public virtual void ShowOutline(bool isShow) { }

    public virtual void Use(UnitPlayer player)
    {
        if (isActivate) return;
        var before = state;
        Open();
        if (state != DoorState.Open) return;
        PlayOpenSound();
        if (before == DoorState.Secret) PlaySecretSound();
    }

    public virtual void PlayOpenSound() => SoundManager.PlayAt(openSounds, position);
    public virtual void PlaySecretSound() => SoundManager.PlayAt(secretSounds, position);

    /// <summary>Removes the lock and calls back when it has faded; at once if it is not seen.</summary>
    void LiftSpell(Action then)
    {
        if (doorCloseEffect is { IsRunning: true } effect) effect.HideEffect(then);
        else then();
    }

    void Show(DoorState now, SceneObject look)
    {
        state = now;
        foreach (var it in (SceneObject[])[open, closed, secret, spelled]) it.Active = it == look;
        closed.Find(Threshold)?.Active = CanBeOpened();
    }

    static void CheckHeroOpenForAchivement()
    {
        if (isOpenSecretDoor || ZoneManager.instance?.Hero is null or HeroType.Detective) return;
        isOpenSecretDoor = true;
        StorePlatformManager.UnlockAchievement(AchivementsId.FIND_SECRET_ROOM_ANY_HERO);
    }
}

/// <summary>The far end of an open door. A hero who walks in here leaves the room.</summary>
public sealed class DoorExitZone : Component
{
    Door door = null!;

    protected override void Wake() => door = Object.GetAbove<Door>()!;

    // Also while he stays: he may have stood here when the door opened
    protected override void ContactStayed(Collider mine, Collider other) => ContactBegan(mine, other);

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (other.Object.Tag == "Player" && !other.IsTrigger && door.state == DoorState.Open && !ZoneManager.isRoomTestScene) door.props.room.ExitDoor(door);
    }
}
