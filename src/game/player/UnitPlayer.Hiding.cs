namespace LanternsBelow;

/// <summary>What hides a hero from his enemies: rye, a net, a niche. Each counts by itself, so that none ends another; a blow of his own ends all.</summary>
public abstract partial class UnitPlayer
{
    /// <summary>So long everybody looks there.</summary>
    const float Betrayed = 2.5f;

    /// <summary>He is so cold that his breath is no longer seen. Some hunt by it.</summary>
    public bool isBreathless;

    /// <summary>Nothing gets at him from above.</summary>
    public bool isUnderRoof;

    /// <summary>He has shot, or struck, at whatever it was.</summary>
    public event Action OnAttack = () => { };

    readonly Dictionary<string, (double Until, Predicate<UnitEnemy>? From)> hidings = [];
    double betrayedUntil;

    /// <param name="from">nobody else is taken in</param>
    public void Hide(string reason, float seconds, Predicate<UnitEnemy>? from = null)
    {
        if (Time.Now >= betrayedUntil) hidings[reason] = (Time.Now + seconds, from);
    }

    public bool IsHiddenFrom(UnitEnemy enemy)
    {
        foreach (var (until, from) in hidings.Values)
            if (Time.Now < until && from?.Invoke(enemy) != false) return true;
        return false;
    }

    /// <summary>He has shot, or struck.</summary>
    void Betray()
    {
        hidings.Clear();
        betrayedUntil = Time.Now + Betrayed;
        OnAttack();
    }
}
