/*
 * Keeps the anchor and offset that the Rect has in Wake, and ChangeDevice swaps them with the
 * touch pair. The pivot takes the anchor's value for either, so offsets count from that point.
 */
namespace LanternsBelow;

/// <summary>Moves an element to another place on touch screens.</summary>
public sealed class TouchPlace : DeviceListener
{
    public Vector2 anchor, offset;

    (Vector2 Anchor, Vector2 Offset) usual;

    protected override void Wake()
    {
        var rect = Get<Rect>()!;
        usual = (rect.Anchor, rect.Offset);
    }

    protected override void ChangeDevice(InputDeviceType device)
    {
        var rect = Get<Rect>()!;
        var (point, way) = device == InputDeviceType.Touch ? (anchor, offset) : usual;
        rect.Anchor = point;
        rect.Pivot = point;
        rect.Offset = way;
    }
}
