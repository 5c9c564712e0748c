namespace LanternsBelow;

/// <summary>
/// Stands in the room of a sleeper's night. While it exists, the hero cannot teleport out of that room, and nothing hurts him while the player only watches.
/// </summary>
public sealed class BossCatSceneHelper : Component
{
    public static BossCatSceneHelper? Inst { get => field.Living(); private set; }

    protected override void Wake() => Inst = this;
    protected override void Frame() => Protect(GamePlayStateManager.Inst is { getInputState: InputCharacterState.Disable });
    protected override void SwitchedOff() => Protect(false);

    static void Protect(bool isWatching) => PlayerManager.instancePlayer?.SetImunForDamge(isWatching);
}
