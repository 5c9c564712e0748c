using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A patch of sunlight that moves to and fro. Needle traps in it do not work.</summary>
public sealed class WalkingLight : Component
{
    const float WalkLength = 3.2f; // tiles from the middle to each side
    const float WalkTime = 9; // seconds, there and back

    static readonly Vector2 halfSize = new(1.75f, 1); // of the patch, which is an ellipse

    public static readonly Template Template = new("Desert/WalkingLight", it =>
    {
        DesertProps.SunShaft.Extend(it);
        it.Add<WalkingLight>();
        it.MetOnce(distance: 3, Line(Texts.LightHasMoved));
    });

    NeedleTrap[] needles = [];
    Vector2 middle;
    float time;

    protected override void FirstFrame()
    {
        middle = Object.LocalPosition;
        needles = [.. Object.GetAbove<Room>()!.Object.AllBelow<NeedleTrap>()];
    }

    protected override void Frame()
    {
        time += Time.Delta;
        Object.LocalPosition = middle + new Vector2(-WalkLength * MathF.Sin(time / WalkTime * MathF.Tau), 0);
        foreach (var trap in needles)
        {
            bool isLit = ((trap.Position - Position) / halfSize).LengthSquared() < 1;
            if (isLit) trap.Deactivate();
            else trap.Activate();
        }
    }
}
