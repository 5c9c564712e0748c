namespace LanternsBelow;

/// <summary>The small map in the corner of the battle screen, up while nobody fights.</summary>
public sealed class MicroMap : Component
{
    public static MicroMap? Instance { get => field.Living() ?? (field = Scene.Find<MicroMap>()); private set; }

    public bool isShowing { get; private set; }

    /// <summary>On a canvas of its own, which <see cref="GameplayUIView"/> switches.</summary>
    public static void Build(SceneObject it) => it.Add<MicroMap>();

    public void ShowHide(bool isShow) => isShowing = isShow;
}
