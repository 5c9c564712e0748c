namespace LanternsBelow;

/// <summary>The deep end of a bath. Enemies who leap into it slide about for a while, from side to side.</summary>
public sealed class SlipperyBath : Component
{
    const float SlideTime = 4; // seconds
    const float SlideSpeed = 4.5f; // tiles a second
    const float Slope = 0.45f; // how fast an enemy slides up or down, as a part of its speed to the side
    const float LandedDistance = 0.3f; // tiles before the end of a leap

    static readonly Vector2 half = new(2.9f, 2.1f); // half the width and height of the bath

    public static readonly Template
        DeepEnd = new("Rlyeh/DeepEnd", it =>
        {
            RlyehProps.DeepEnd.Extend(it);
            it.Add<SlipperyBath>();
        }),

        /// <summary>A star spawn who leaps more often than others, and spits only from afar.</summary>
        Bather = StarSpawn.Template.DressedAs("Bather").With(it =>
        {
            var bather = it.Get<StarSpawn>()!;
            bather.jumpChance = 90;
            bather.meleeChance = 50;
            bather.rangedParameters.minShootRange = 4.5f;
        });

    readonly List<Swimmer> swimmers = [];

    protected override void PhysicsStep()
    {
        if (ZoneManager.instance?.actualRoom is not { isLiveMonsters: true } room) return;
        foreach (var enemy in room.enemyList)
        {
            bool hasLanded = enemy.isLeaping && enemy.agent!.RemainingDistance < LandedDistance;
            if (hasLanded && IsInBath(enemy.Position)) Slip(enemy);
        }
        swimmers.RemoveAll(it => !it.enemy.Exists() || it.enemy.isDead || Time.Now >= it.until);
        foreach (var it in swimmers) Slide(it);
    }

    bool IsInBath(Vector2 place) => MathF.Abs(place.X - Position.X) < half.X && MathF.Abs(place.Y - Position.Y) < half.Y;

    void Slip(UnitEnemy enemy)
    {
        swimmers.Add(new(enemy, Time.Now + SlideTime) { way = new(enemy.spriteRenderer.FlipX ? -1 : 1, Slope) });
        enemy.Daze(SlideTime);
        SoundManager.PlayAt("effects/splash", enemy.Position);
    }

    void Slide(Swimmer it)
    {
        var off = it.enemy.Position - Position;
        if (MathF.Abs(off.X) > half.X) it.way.X = off.X > 0 ? -1 : 1;
        if (MathF.Abs(off.Y) > half.Y) it.way.Y = off.Y > 0 ? -Slope : Slope;
        float haste = (float)Math.Clamp((it.until - Time.Now) / SlideTime + 0.2, 0, 1);
        it.enemy.body?.Velocity = it.way * SlideSpeed * haste;
    }

    protected override void SwitchedOff() => swimmers.Clear();

    sealed record Swimmer(UnitEnemy enemy, double until) { public Vector2 way; }
}
