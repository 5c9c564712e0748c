namespace LanternsBelow;

/// <summary>Marks a night: the fight against a sleeping god in a zone of one room. Without input the hero cannot be hurt there.</summary>
public sealed class BossCatSceneHelper : Component
{
    public static BossCatSceneHelper? Inst { get => field.Living(); private set; }
    public static bool IsNight => Inst != null;

    protected override void Wake() => Inst = this;
    protected override void Frame() => Protect(GamePlayStateManager.Inst is { getInputState: InputCharacterState.Disable });
    protected override void SwitchedOff() => Protect(false);

    static void Protect(bool isWatching) => PlayerManager.instancePlayer?.SetImunForDamge(isWatching);
}
