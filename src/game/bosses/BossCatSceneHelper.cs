namespace LanternsBelow;

/// <summary>Directs the room of a great one while it exists. Nobody leaves that room by magic.</summary>
public sealed class BossCatSceneHelper : Component
{
    public static BossCatSceneHelper? Inst { get => field.Living(); private set; }

    protected override void Wake() => Inst = this;
}
