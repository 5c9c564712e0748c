namespace LanternsBelow;

/// <summary>The far end of an open door. A hero who walks in here leaves the room.</summary>
public sealed class DoorExitZone : Component
{
    Door door = null!;

    protected override void Wake() => door = Object.GetAbove<Door>()!;

    protected override void ContactBegan(Collider mine, Collider other) => ContactStayed(mine, other);

    /// <summary>Also lets a hero out who already stood here when the door opened.</summary>
    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (Feet.AreHeros(other) && door.state == DoorState.Open && !ZoneManager.isRoomTestScene) door.props.room.ExitDoor(door);
    }
}
