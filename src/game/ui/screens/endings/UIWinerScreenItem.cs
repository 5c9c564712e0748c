using static LanternsBelow.LegenderyInfoItemDatabase;

namespace LanternsBelow;

/// <summary>The picture of one of the five sleepers, the last bosses. It is hidden once the sleeper was beaten.</summary>
public sealed class UIWinerScreenItem : Component
{
    const string KEYDEAD = "BOSS_DIE_"; // begins the name of the saved number that says whether the sleeper was beaten
    const float timeHide = 2.5f; // seconds

    public Image image = null!;
    public BossesType bossType;

    /// <summary>The place to which the picture sinks when the sleeper dies.</summary>
    public Vector2 targetPosition;

    public bool isDead => GameAchievemntsController.data.GetIntValue(KEYDEAD + bossType) == 1;

    public void HideBoss() => image.Enabled = false;

    /// <param name="callback">called a second after the picture has vanished</param>
    public void KillBoss(Action callback)
    {
        GameAchievemntsController.data.SetIntValue(KEYDEAD + bossType, 1);
        StartRoutine(AnimationKillBoss(callback));
    }

    IEnumerator<Wait> AnimationKillBoss(Action callback)
    {
        var from = image.Rect.Offset;
        yield return Wait.DuringReal(timeHide, part =>
        {
            image.Tint = Colour.White with { A = 1 - part };
            image.Rect.Offset = Vector2.Lerp(from, targetPosition, part);
        });
        yield return Wait.RealSeconds(1);
        callback();
    }
}
