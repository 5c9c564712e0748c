namespace LanternsBelow;

/// <summary>An area in which the camera looks beside the hero.</summary>
public sealed class CameraOffsetTrigger : Component
{
    public Vector2 cameraOffset;

    bool isStay; // whether the hero was in the area in this physics step
    bool isAddOffset; // whether the camera looks beside him for it

    protected override void PhysicsStep()
    {
        if (isStay != isAddOffset)
        {
            CameraManager.Instance?.SetOffsetPlayer(isStay ? cameraOffset : default);
            isAddOffset = isStay;
        }
        isStay = false;
    }

    protected override void ContactStayed(Collider mine, Collider other) => isStay |= other.Object.Tag == "Player";

    /// <summary>Looks at the hero again when he leaves the room from here.</summary>
    protected override void SwitchedOff()
    {
        if (isAddOffset) CameraManager.Instance?.SetOffsetPlayer(default);
        isStay = isAddOffset = false;
    }
}
