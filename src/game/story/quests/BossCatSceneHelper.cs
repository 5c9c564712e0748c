namespace LanternsBelow;

/// <summary>Directs the room of a great one while it exists. Nobody leaves that room by magic, and nothing hurts a hero who can only watch.</summary>
public sealed class BossCatSceneHelper : Component
{
    public static BossCatSceneHelper? Inst { get => field.Living(); private set; }

    protected override void Wake() => Inst = this;
    protected override void Frame() => Protect(GamePlayStateManager.Inst is { getInputState: InputCharacterState.Disable });
    protected override void SwitchedOff() => Protect(false);

    static void Protect(bool isWatching) => PlayerManager.instancePlayer?.SetImunForDamge(isWatching);
}
