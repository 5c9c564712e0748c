namespace LanternsBelow;

/// <summary>
/// Copies of dancers, which the hero cannot hurt, though they can hurt him. Azathoth kills those that he sees moving: so the hero lets them follow him, and
/// stands still when Azathoth looks.
/// </summary>
public sealed class DancersEcho : Component
{
    const float Pause = 2.5f; // seconds between two groups
    const float Slowness = 1.6f; // tiles a second

    static readonly Colour faint = new(1.5f, 1.9f, 2.4f, 0.6f), rim = new(0.75f, 0.95f, 1.3f);

    public AzhatohtEnemyPortal[] places = [];

    /// <summary>Returns whether the echoes stand still now.</summary>
    public Func<bool> isWary = () => false;

    readonly List<UnitEnemy> echoes = [];
    Queue<(Template Who, int Count)> rows = [];
    Action then = () => { };

    /// <summary>Whether echoes are here, or will come.</summary>
    public bool isHeard => echoes.Count > 0 || rows.Count > 0;

    /// <param name="rows">groups of enemies; each comes when the one before is dead</param>
    public void Begin(IEnumerable<(Template Who, int Count)> rows, Action then)
    {
        this.rows = new(rows);
        this.then = then;
        CallNextRow();
    }

    /// <summary>Stops the echo at the end of the night.</summary>
    public void Close()
    {
        StopRoutines();
        rows = [];
        then = () => { };
    }

    public bool IsEcho(UnitEnemy enemy) => echoes.Contains(enemy);

    /// <summary>Kills an enemy that Azathoth has seen, if it is an echo.</summary>
    public void BeSeen(UnitEnemy enemy)
    {
        if (IsEcho(enemy)) enemy.Die();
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

    void CallNextRow()
    {
        var (who, count) = rows.Dequeue();
        for (int i = 0; i < count; i++)
        {
            var portal = places[(rows.Count + i) % places.Length]; // each row begins at another one
            var echo = portal.SpawnEnemy(who.With(BeFaint));
            echo.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, -Slowness);
            echoes.Add(echo);
            echo.OnDie += () => Fade(echo);
        }
    }

    void Fade(UnitEnemy echo)
    {
        echo.Object.Get<FadesAway>()!.delay = 0; // an echo leaves no body
        echoes.Remove(echo);
        if (echoes.Count == 0) After(Pause, rows.Count > 0 ? CallNextRow : then);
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
}
