namespace LanternsBelow;

/// <summary>A puppet that looks like the hero. He chooses it by hitting it.</summary>
public sealed class Puppet : BossUnit
{
    public SpriteRenderer renderer = null!, shadow = null!, thread = null!;

    public override void SetDamage(Damage damage, Vector2 hitPoint) => OnDie?.Invoke();
    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint) => OnDie?.Invoke();
}

/// <summary>
/// An interlude in Nyarlathotep's night, with five puppets that look like the hero. They dance, then they stand still. It has two parts:
/// 1. The hero has to hit the odd puppet, twice. <see cref="Tell"/> lists what it lacks.
/// 2. One place in the row is empty. The hero has to be in it whenever the puppets stand still: once in the first interlude, twice in the second, and so on.
/// After a mistake he has to fight an enemy.
/// </summary>
public sealed class ChorusLine : Component
{
    /// <summary>What shows that a puppet is the odd one: it has no string, does not turn to the hero, does not skip when he walks, or has no shadow.</summary>
    enum Tell { Thread, Face, Step, Shadow }

    const int Count = 5;
    const int Rounds = 2; // odd puppets that the hero has to find
    const float Row = 6.4f, PuppetDistance = 3.5f, HangHeight = 0.35f, SkipHeight = 0.22f; // tiles
    const float NearDistance = 1.1f; // tiles from the empty place within which the hero stands in it
    const float Speed = 12; // tiles a second
    const float DanceTime = 4, MoveTime = 3.2f; // seconds until they stand still: while the row is full, and while a place is empty
    const float SwapTime = 0.5f, StillTime = 0.9f; // seconds for a step, and in which the hero must be in the empty place

    public Action<Vector2> OnCutLoose = _ => { }; // called with the place where the hero has made a mistake
    public Action OnVacant = () => { }, OnFound = () => { }; // called when a place is empty for the first time, and when the interlude is over

    readonly List<Puppet> puppets = []; // from left to right
    Tell tell; // the one of this interlude
    int found; // how many odd puppets the hero has hit
    Puppet? absent; // the one whose place is empty, once the hero has found all
    int filled; // how often the hero has stood there in time
    bool isFilled; // whether he has, since the others stand still
    float untilStill; // seconds until the puppets stand still; below 0 when they do
    float skipTime; // seconds for which the puppets have skipped
    bool isHanging; // false while the hero fights after a mistake, and between two interludes

    public int shown { get; private set; } // how many interludes have begun
    public bool isOn { get; private set; } // whether the interlude goes on, also while the hero fights after a mistake

    /// <summary>Whether the puppets dance. Hits do not count then.</summary>
    public bool isDancing => untilStill > 0;
    public Puppet? pretender { get; private set; } // the odd puppet, or null
    public bool isVacant => absent != null; // whether a place in the row is empty

    /// <summary>The empty place where the hero has to stand, or null.</summary>
    public Vector2? vacancy => isHanging && absent != null ? Position + Place(puppets.IndexOf(absent)) : null;

    static Vector2 Place(int i) => new(TheUnderstudy.Middle + PuppetDistance * (i - Count / 2), Row);

    /// <summary>Makes the puppets, with the pictures of the hero's double.</summary>
    public void Dress(string picture)
    {
        for (int i = 0; i < Count; i++)
        {
            var it = Object.AddChild("Puppet", Place(i));
            it.Layer = Layers.Enemy;
            var (figure, thread) = it.HangPuppet(picture, light: 2.6f);
            it.AddHitBox();
            var puppet = it.Add(new Puppet { renderer = figure, shadow = it.Find("Shadow")!.Get<SpriteRenderer>()!, thread = thread });
            puppet.OnDie = () => Choose(puppet);
            puppets.Add(puppet);
            it.Active = false;
        }
    }

    /// <summary>Begins an interlude, in which the odd puppet differs in another way than in the one before.</summary>
    public void Show()
    {
        isOn = true;
        tell = (Tell)(shown % 4);
        shown++;
        found = 0;
        filled = 0;
        absent = null;
        Deal();
    }

    /// <summary>Begins the next round.</summary>
    public void Deal()
    {
        isFilled = false;
        pretender = absent == null ? puppets[Rng.Int(0, Count)] : null;
        untilStill = absent == null ? DanceTime : MoveTime;
        SetHanging(true);
    }

    void SetHanging(bool isHanging)
    {
        this.isHanging = isHanging;
        foreach (var it in puppets) it.Object.Active = isHanging;
    }

    protected override void Frame()
    {
        if (!isHanging || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (isDancing) Dance();
        else if (vacancy is { } place) StandStill(hero, place);
        bool isWalking = hero.body.Velocity.Length() > 0.5f || isDancing;
        skipTime = isWalking ? skipTime + Time.Delta : 0;
        for (int i = 0; i < Count; i++) Move(puppets[i], i, hero);
    }

    void Dance()
    {
        int stepsLeft = (int)(untilStill / SwapTime);
        untilStill -= Time.Delta;
        if (absent != null && !isDancing) SoundManager.PlayAt("effects/held_breath", absent.Position);
        bool isStep = (int)(untilStill / SwapTime) < stepsLeft;
        if (!isStep) return;
        SoundManager.PlayAt("effects/step_wood", puppets[2].Position);
        if (absent != null && stepsLeft > 1) MoveUp(puppets.IndexOf(absent));
    }

    /// <summary>Moves a puppet beside the empty place into it, so that its own place is empty.</summary>
    void MoveUp(int from)
    {
        int to = from switch
        {
            0 => 1,
            Count - 1 => Count - 2,
            _ => from + (RandomHelper.Coin() ? 1 : -1),
        };
        (puppets[from], puppets[to]) = (puppets[to], puppets[from]);
    }

    /// <summary>Moves a puppet and turns it to the hero, except for what shows that it is the odd one.</summary>
    void Move(Puppet it, int number, UnitPlayer hero)
    {
        Tell? odd = !isDancing && it == pretender ? tell : null;
        bool isHeroLeft = hero.Position.X < it.Position.X;
        it.renderer.FlipX = odd == Tell.Face ? !isHeroLeft : isHeroLeft;
        it.renderer.Enabled = it != absent;
        it.thread.Enabled = odd != Tell.Thread;
        it.shadow.Enabled = it != absent && odd != Tell.Shadow;
        float height = HangHeight;
        if (odd != Tell.Step) height += SkipHeight * MathF.Abs(MathF.Sin(skipTime * 8));
        float aside = 0;
        if (isDancing && absent == null) // as long as no place is empty, all dance from side to side, each against its neighbours
        {
            float sway = PuppetDistance / 2 * MathF.Sin(untilStill / SwapTime * MathF.PI / 2);
            aside = number % 2 == 0 ? sway : -sway;
        }
        it.Object.LocalPosition = it.Object.LocalPosition.Towards(Place(number) + new Vector2(aside, height), Speed * Time.Delta);
        it.shadow.Object.LocalPosition = new(0, -height);
    }

    void Choose(Puppet puppet)
    {
        if (pretender == null || isDancing) return;
        if (puppet != pretender)
        {
            CutLoose(puppet.Position);
            return;
        }
        found++;
        if (found == Rounds)
        {
            absent = puppet;
            OnVacant();
        }
        Deal();
    }

    /// <summary>Looks whether the hero is in the empty place while the puppets stand still.</summary>
    void StandStill(UnitPlayer hero, Vector2 place)
    {
        isFilled |= Vector2.Distance(hero.Position, place) < NearDistance;
        untilStill -= Time.Delta;
        if (untilStill > -StillTime) return;
        if (isFilled) filled++;
        if (!isFilled) CutLoose(place);
        else if (filled < shown) Deal();
        else
        {
            SetHanging(false);
            isOn = false;
            OnFound();
        }
    }

    void CutLoose(Vector2 place)
    {
        pretender = null;
        SetHanging(false);
        OnCutLoose(place);
    }
}
