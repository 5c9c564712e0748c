namespace LanternsBelow;

/// <summary>Echoes: copies of dancers, which only Azathoth can kill. He must see them move, while the hero stands still so as not to burn himself.</summary>
public sealed class DancersEcho : Component
{
    const float Pause = 2.5f; // seconds between two groups
    const float Slowness = 1.6f; // tiles a second by which an echo is slower than a dancer
    static readonly Colour faint = new(1.5f, 1.9f, 2.4f, 0.6f), rim = new(0.75f, 0.95f, 1.3f);

    public AzhatohtEnemyPortal[] places = [];
    public Func<bool> isWary = () => false; // returns whether the echoes stand still now, so that Azathoth does not see them

    readonly List<UnitEnemy> echoes = [];
    Queue<(Template Who, int Count)> groups = []; // those that are still to come
    Action then = () => { }; // what follows the last group

    public bool isHeard => echoes.Count > 0 || groups.Count > 0; // whether echoes are here, or will come

    /// <param name="groups">each comes when the one before is dead</param>
    public void Begin(IEnumerable<(Template Who, int Count)> groups, Action then)
    {
        this.groups = new(groups);
        this.then = then;
        CallNextGroup();
    }

    void CallNextGroup()
    {
        var (who, count) = groups.Dequeue();
        for (int i = 0; i < count; i++)
        {
            var portal = places[(groups.Count + i) % places.Length]; // each group begins at another one
            var echo = portal.SpawnEnemy(who.With(BeFaint));
            echo.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, -Slowness);
            echoes.Add(echo);
            echo.OnDie += () => Fade(echo);
        }
    }

    static void BeFaint(SceneObject it)
    {
        var enemy = it.Get<UnitEnemy>()!;
        enemy.damageReciever.Enabled = enemy.shadow!.Enabled = false;
        enemy.vfx = null; // an echo does not bleed
        enemy.spriteRenderer.Colour = faint;
        enemy.spriteRenderer.Glow = 0.8f;
        enemy.spriteRenderer.Outline = rim;
    }

    protected override void Frame()
    {
        bool isStill = isWary();
        foreach (var it in echoes)
        {
            it.isFrozen = isStill;
            it.agent!.Enabled = !isStill;
            if (!isStill) continue;
            it.body!.Velocity = default;
            it.anim.Hold(2 * Time.Step); // until the next frame, which holds it again
        }
    }

    public bool IsEcho(UnitEnemy enemy) => echoes.Contains(enemy);

    /// <summary>Kills an enemy that Azathoth has seen, if it is an echo.</summary>
    public void BeSeen(UnitEnemy enemy)
    {
        if (IsEcho(enemy)) enemy.Die();
    }

    void Fade(UnitEnemy echo)
    {
        echo.Object.Get<FadesAway>()!.delay = 0; // an echo leaves no body
        echoes.Remove(echo);
        if (echoes.Count == 0) After(Pause, groups.Count > 0 ? CallNextGroup : then);
    }

    /// <summary>Ends the echo together with the night.</summary>
    public void Close()
    {
        StopRoutines();
        groups = [];
        then = () => { };
    }
}
