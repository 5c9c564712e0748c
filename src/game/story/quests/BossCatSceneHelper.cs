namespace LanternsBelow;

/// <summary>
/// Marks a zone as a night: it has one room, with the fight against a sleeping god. As long as a scene there has the player's input, the hero cannot be hurt.
/// </summary>
public sealed class BossCatSceneHelper : Component
{
    public static BossCatSceneHelper? Inst { get => field.Living(); private set; }
    public static bool IsNight => Inst != null;

    protected override void Wake() => Inst = this;
    protected override void Frame() => Protect(GamePlayStateManager.Inst is { getInputState: InputCharacterState.Disable });
    protected override void SwitchedOff() => Protect(false);

    static void Protect(bool isOn) => PlayerManager.instancePlayer?.SetImunForDamge(isOn);
}
