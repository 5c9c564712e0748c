using static LanternsBelow.StoryThings;

namespace LanternsBelow;

/// <summary>Hangs there and looks like the hero. Whatever strikes it has chosen it.</summary>
public sealed class Puppet : BossUnit
{
    public SpriteRenderer renderer = null!, shadow = null!, thread = null!;

    public override void SetDamage(Damage damage, Vector2 hitPoint) => OnDie?.Invoke();
    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint) => OnDie?.Invoke();
}

/// <summary>
/// Between the acts: five of the hero on strings, and one of them only pretends. It is not held; or it does not turn when he goes by; or it does not skip when he
/// walks; or it throws no shadow. They dance first, and change places. Whoever strikes another has cut somebody loose.
/// </summary>
public sealed class ChorusLine : Component
{
    enum Tell { Thread, Face, Step, Shadow }

    const float Row = 6.4f, Hanging = 0.35f, Skip = 0.22f, Height = 1.75f, Up = 9;
    const float DanceTime = 4, Swap = 0.5f;
    const int Count = 5, Rounds = 2;

    /// <summary>The right one was struck; another was.</summary>
    public Action OnFound = () => { };
    public Action<Vector2> OnCutLoose = _ => { };

    static readonly AudioClip[] shoes = AudioClip.LoadTakes("effects/step_wood");

    readonly List<Puppet> puppets = [];
    Tell tell;
    float time, dance;
    int found;

    /// <summary>Nobody strikes a dancer.</summary>
    public bool isDancing => dance > 0;

    /// <summary>Who only pretends, while they hang there.</summary>
    public Puppet? pretender { get; private set; }
    public int shown { get; private set; }

    public void Dress(string picture)
    {
        for (int i = 0; i < Count; i++)
        {
            var it = Object.AddChild("Puppet", new(14, Row));
            it.Layer = Layers.Enemy;
            var figure = it.AddStandingSprite();
            it.AddHitBox();
            it.Add(new Animator(new("creatures/" + picture)));
            it.AddChild("Limelight", new(0, 0.6f)).Add(new Lamp { Colour = new(1.3f, 1.1f, 0.85f), Radius = 2.6f, Height = 1.6f, HasShadows = false });
            var thread = it.AddChild("String", new(0, Height))
                .Add(new SpriteRenderer { Sprite = Picture("understudy/string"), Tiled = new(2 / 32f, Up), SortingLayer = Sorting.Effects, Glow = 0.8f });
            var puppet = it.Add(new Puppet { renderer = figure, shadow = it.Find("Shadow")!.Get<SpriteRenderer>()!, thread = thread });
            puppet.OnDie = () => Choose(puppet);
            puppets.Add(puppet);
            it.Active = false;
        }
    }

    /// <summary>Each time there is another way to tell.</summary>
    public void Show()
    {
        (tell, found) = ((Tell)(shown++ % 4), 0);
        Deal();
    }

    /// <summary>Whoever was cut loose is dealt with first.</summary>
    public void Deal() => Hang(puppets[Rng.Int(0, puppets.Count)]);

    void Hang(Puppet? one)
    {
        (pretender, dance) = (one, DanceTime);
        foreach (var it in puppets) it.Object.Active = one != null;
    }

    void Choose(Puppet puppet)
    {
        if (pretender == null || isDancing) return;
        bool isRight = puppet == pretender;
        Hang(null);
        if (isRight && ++found < Rounds) Deal();
        else if (isRight) OnFound();
        else OnCutLoose(puppet.Position);
    }

    protected override void Frame()
    {
        if (pretender == null || PlayerManager.instancePlayer is not { } hero) return;
        if (isDancing)
        {
            int step = (int)(dance / Swap);
            dance -= Time.Delta;
            if (step != (int)(dance / Swap)) SoundManager.PlayAt(shoes, puppets[2].Position);
        }
        bool isWalking = hero.body.Velocity.Length() > 0.5f || isDancing;
        time = isWalking ? time + Time.Delta : 0;
        for (int i = 0; i < puppets.Count; i++)
        {
            var it = puppets[i];
            bool Pretends(Tell way) => !isDancing && it == pretender && tell == way;
            it.renderer.FlipX = hero.Position.X < it.Position.X != Pretends(Tell.Face);
            it.thread.Enabled = !Pretends(Tell.Thread);
            it.shadow.Enabled = !Pretends(Tell.Shadow);
            float height = Hanging + (Pretends(Tell.Step) ? 0 : Skip * MathF.Abs(MathF.Sin(time * 8)));
            float aside = isDancing ? 1.75f * MathF.Sin(dance / Swap * MathF.PI / 2) * (i % 2 == 0 ? 1 : -1) : 0;
            it.Object.LocalPosition = new(14 + 3.5f * (i - Count / 2) + aside, Row + height);
            it.shadow.Object.LocalPosition = new(0, -height);
        }
    }
}
