namespace LanternsBelow;

/// <summary>What hides the hero from enemies, such as rye, a net or a niche. Each reason has its own time; an attack by the hero ends them all.</summary>
public abstract partial class UnitPlayer
{
    const float SecondsUntilHiding = 2.5f; // after an attack, during which the hero cannot hide again

    /// <summary>Whether the hero is so cold that his breath is not seen. Some enemies hunt by it.</summary>
    public bool isBreathless;

    /// <summary>Whether a roof protects the hero from enemies that swoop down.</summary>
    public bool isUnderRoof;

    /// <summary>Raised when the hero attacks or roars.</summary>
    public event Action OnAttack = () => { };

    readonly Dictionary<string, (double Until, Predicate<UnitEnemy>? From)> hidings = []; // by reason: how long, and from whom (null: from all enemies)
    double cannotHideUntil;

    public double lastAttackTime { get; private set; } = double.NegativeInfinity;

    /// <summary>Whether no enemy at all sees the hero.</summary>
    public bool isHidden => hidings.Values.Any(it => Time.Now < it.Until && it.From == null);

    /// <summary>Whether the hero is frozen, so that enemies do not strike him.</summary>
    public bool isInIce => hidings.TryGetValue("Ice", out var ice) && Time.Now < ice.Until;

    /// <summary>Hides the hero for some seconds from now. To stay hidden, he has to be hidden again before they are over.</summary>
    /// <param name="reason">a name, such as "Ice"; a new time replaces the last one for the same reason</param>
    /// <param name="from">the enemies that do not see the hero; null for all</param>
    /// <param name="evenAfterAttack">also hides a hero who has just attacked</param>
    public void Hide(string reason, float seconds, Predicate<UnitEnemy>? from = null, bool evenAfterAttack = false)
    {
        if (evenAfterAttack || Time.Now >= cannotHideUntil) hidings[reason] = (Time.Now + seconds, from);
    }

    public bool IsHiddenFrom(UnitEnemy enemy)
    {
        foreach (var (until, from) in hidings.Values) // PERF: every enemy asks several times in each frame
            if (Time.Now < until && (from == null || from(enemy))) return true;
        return false;
    }

    /// <summary>Ends all hiding, since the hero has attacked or roared.</summary>
    public void NoteAttack()
    {
        hidings.Clear();
        lastAttackTime = Time.Now;
        cannotHideUntil = Time.Now + SecondsUntilHiding;
        OnAttack();
    }
}
