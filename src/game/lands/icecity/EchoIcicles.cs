using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Drops icicles where the hero was a second ago. They hurt all units that stand there by then.</summary>
public sealed class EchoIcicles : Component, ITrouble
{
    const float Delay = 1, Interval = 1.6f; // seconds by which they are late, and from one to the next

    readonly Queue<(double When, Vector2 Place)> steps = [];
    Room room => field ??= Object.GetAbove<Room>()!;
    double nextAt;
    bool isSaid;

    public static readonly Template Template = new("IceCity/EchoIcicles", it => it.Add<EchoIcicles>());

    protected override void Frame()
    {
        if (Time.Scale == 0 || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (!room.isLiveMonsters)
        {
            steps.Clear();
            return;
        }
        steps.Enqueue((Time.Now + Delay - Icicle.WarningTime, hero.Position)); // the icicle's warning is a part of the delay
        Vector2? past = null; // where the hero will have been a second ago when the icicle falls
        while (steps.Peek().When <= Time.Now) past = steps.Dequeue().Place; // never empty: the newest step is not due yet
        if (past is not { } place || Time.Now < nextAt) return;
        nextAt = Time.Now + Interval;
        Icicle.Template.Instantiate(place, parent: room.Object);
        if (isSaid) return;
        isSaid = true;
        Later(1.5f, Line(IceCityLines.ByHero(Texts.MyStepsAreASecondLate, Texts.ThingsFallWhereWeWere))).Run(this);
    }

    protected override void SwitchedOff() => steps.Clear();
}

/// <summary>An icicle that falls where its shadow has grown, and hurts the units there.</summary>
public sealed class Icicle : Component
{
    public const float WarningTime = 0.8f;
    const float DropTime = 0.16f, LieTime = 0.8f; // seconds
    const float Height = 5, Reach = 0.55f; // tiles

    public static readonly Template Template = new("Effects/Icicle", it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/effects").Sprites["shadow"], SortingLayer = Sorting.Floor, Order = 101, Colour = Colour.Clear });
        var ice = it.AddChild("Ice", new(0, Height));
        ice.Add(new SpriteRenderer { Sprite = Sheet.Load("world/icecity").Sprites["icicle"], SortingLayer = Sorting.Player, Glow = 0.3f, Enabled = false });
        ice.Add(new SpriteOrder { isStatic = false, sortingOrderTweak = 1 });
        it.Add<Icicle>();
    });

    protected override void FirstFrame() => StartRoutine(Fall());

    IEnumerator<Wait> Fall()
    {
        var shadow = Get<SpriteRenderer>()!;
        var ice = Object.Find("Ice")!;
        yield return Wait.During(WarningTime, t =>
        {
            shadow.Colour = new(0, 0, 0, 0.4f + 0.5f * t);
            Object.LocalScale = new(0.6f + 1.1f * t);
        });
        Object.LocalScale = Vector2.One;
        ice.Get<SpriteRenderer>()!.Enabled = true;
        yield return Wait.During(DropTime, t => ice.LocalPosition = new(0, Height * (1 - t)));
        SoundManager.PlayAt("effects/break_glass", Position, volume: 0.7f);
        Blast.Show(Bullets.IceBurst, Position);
        foreach (var unit in Blast.FindUnits(Position, Reach, Layers.Player | Layers.Enemy)) unit.SetDamage(new(DamageType.Ice, 3), this);
        shadow.Enabled = false;
        yield return Wait.Seconds(LieTime);
        Object.Destroy();
    }

    protected override void SwitchedOff() => Object.Destroy();
}
