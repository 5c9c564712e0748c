namespace LanternsBelow;

/// <summary>What hides a hero from his enemies: rye, a net, a niche. Each counts by itself, so that none ends another; a blow of his own ends all.</summary>
public abstract partial class UnitPlayer
{
    /// <summary>Seconds for which a hero who has betrayed himself cannot hide anew.</summary>
    const float SecondsBetrayed = 2.5f;

    /// <summary>Whether he is so cold that his breath is no longer seen. Some hunt by it.</summary>
    public bool isBreathless;

    /// <summary>Whether nothing gets at him from above.</summary>
    public bool isUnderRoof;

    /// <summary>Told when he has attacked, whoever it was.</summary>
    public event Action OnAttack = () => { };

    readonly Dictionary<string, (double Until, Predicate<UnitEnemy>? From)> hidings = [];
    double betrayedUntil;

    /// <summary>When he last attacked.</summary>
    public double lastBlow { get; private set; } = double.NegativeInfinity;

    /// <summary>Whether nobody at all sees him, as long as he keeps quiet.</summary>
    public bool isHidden
    {
        get
        {
            foreach (var (until, from) in hidings.Values)
                if (Time.Now < until && from == null) return true;
            return false;
        }
    }

    /// <summary>Whether he stands frozen in the ice, where nobody strikes him.</summary>
    public bool isInIce => hidings.TryGetValue("Ice", out var ice) && Time.Now < ice.Until;

    /// <param name="from">nobody else is taken in</param>
    /// <param name="isAnew">it happens once, and does not care how loud he was before</param>
    public void Hide(string reason, float seconds, Predicate<UnitEnemy>? from = null, bool isAnew = false)
    {
        if (isAnew || Time.Now >= betrayedUntil) hidings[reason] = (Time.Now + seconds, from);
    }

    public bool IsHiddenFrom(UnitEnemy enemy)
    {
        foreach (var (until, from) in hidings.Values)
            if (Time.Now < until && from?.Invoke(enemy) != false) return true;
        return false;
    }

    /// <summary>Ends all hiding: he has shot, struck, thrown something at somebody, or been loud in another way.</summary>
    public void Betray()
    {
        hidings.Clear();
        lastBlow = Time.Now;
        betrayedUntil = Time.Now + SecondsBetrayed;
        OnAttack();
    }
}
