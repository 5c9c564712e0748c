namespace LanternsBelow;

/// <summary>A door that leads to another zone: a named one, or the next chapter.</summary>
public sealed class DoorZoneExit : Component, IInteractiveItem
{
    public static readonly Template Template = new("Exits/Door", it =>
    {
        it.Add(new BoxCollider { Size = new(2, 1.6f), IsTrigger = true });
        it.Add(new DoorZoneExit { closeState = Look("Closed", "mansion_top"), openState = Look("Open", "mansion_top_open") });

        SceneObject Look(string name, string picture)
        {
            var look = it.AddChild(name);
            look.Add(new SpriteRenderer { Sprite = Sheet.Load("world/doors").Sprites[picture], SortingLayer = Sorting.Walls, Order = 6 });
            return look;
        }
    });

    public string zoneOut = ""; // the name of the zone behind the door; empty for the next chapter
    public SceneObject closeState = null!, openState = null!; // the child that is seen while it is closed, and the one for an open door
    public AudioClip[] openSounds = AudioClip.LoadTakes("effects/door_open");

    bool isOpen;

    public bool isActivate => isOpen;

    protected override void FirstFrame() => Show();

    public void ShowOutline(bool isShow) { }

    public void Use(UnitPlayer player)
    {
        if (isOpen || ZoneManager.isRoomTestScene) return;
        isOpen = true;
        Show();
        SoundManager.PlayAt(openSounds, Position);
        GamePlayStateManager.Inst!.DisableInput();
        player.GetEffectManager().SetPause(true);
        player.faceDirection = Direction4.Up;
        player.ChangeRoom();
        var next = zoneOut.Length > 1 ? NextZoneType.Concrete : NextZoneType.Random; // a single character is no name
        UIFade.Behind(Colour.Black, () => GamePlayStateManager.Inst!.ZoneCompleted(next, zoneOut));
    }

    void Show()
    {
        closeState.Active = !isOpen;
        openState.Active = isOpen;
    }
}
