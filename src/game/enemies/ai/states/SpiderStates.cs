namespace LanternsBelow;

/// <summary>Dies on its back, or bursts.</summary>
public sealed class SpiderDeath(UnitEnemy enemy, int explosionChance) : CommonDeath(enemy)
{
    public override ClipEvents[] WaitsFor => [("Die", ["OnDieEnd"]), ("Explosion", ["OnDieEnd"])];

    protected override void PlayClip()
    {
        if (RandomHelper.Dice(explosionChance)) enemy.anim.SetBool("Explosion", true);
        else base.PlayClip();
    }
}

/// <summary>Leaps far beyond the hero, even if it does not see him, and draws a thread behind it.</summary>
public sealed class SpiderJump(UnitEnemy enemy, float speedIncreaseDuringJump, float jumpRange)
    : CommonJumpingMeleeAttack(enemy, speedIncreaseDuringJump, jumpRange, jumpChance: 100, reach: 3)
{
    const float MinJumpDist = 1.15f; // tiles: it does not leap at a hero who is nearer

    public override bool isCanTransition => !isActive && Player is { isDead: false } && IsAtRightDistance && HasTurn;
    bool IsAtRightDistance => IsInJumpRange && enemy.GetDistanceToPlayer() > MinJumpDist;

    protected override void Leap()
    {
        base.Leap();
        SilkThread.Template.Instantiate(enemy.Position, parent: enemy.room.Object).Get<SilkThread>()!.spinner = enemy;
    }
}

/// <summary>A thread between a leaping spider and the place where its leap began. It fades when the spider has landed.</summary>
public sealed class SilkThread : Component
{
    const float FadeTime = 0.5f; // seconds in which it fades

    public static readonly Template Template = new("Visuals/SilkThread", it =>
    {
        it.Add(new Line { Width = 0.05f, Colour = silk, EndColour = silk, SortingLayer = Sorting.Effects });
        it.Add<SilkThread>();
    });

    static readonly Colour silk = new(0.85f, 0.88f, 1, 0.7f);

    public UnitEnemy spinner = null!;

    Line line = null!;
    float opacity = 1; // below 1 as soon as it fades

    protected override void Wake() => line = Get<Line>()!;

    protected override void LateFrame()
    {
        // the spider strikes when it lands: from then on TimeToStrike is infinite
        bool isLeaping = spinner.Exists() && spinner.currentState is SpiderJump && float.IsFinite(spinner.anim.TimeToStrike);
        if (opacity == 1 && isLeaping)
        {
            line.Points.Clear();
            line.Points.AddRange([default, spinner.GetPoint("head", spinner.spriteRenderer.FlipX) - Position]);
            return;
        }
        opacity -= Time.Delta / FadeTime;
        line.EndColour = line.Colour = silk with { A = silk.A * Math.Max(0, opacity) };
        if (opacity <= 0) Object.Destroy();
    }
}
