namespace LanternsBelow;

/// <summary>A wheel that turns as long as the hero stays with it, and never back. Slugs in the gullies hear it.</summary>
public sealed class RedWheel : Component
{
    const float Reach = 1.7f, TimeNeeded = 8, SlugInterval = 3, PictureTime = 0.15f;
    const int MostSlugs = 3;

    static readonly Colour running = new(0.5f, 1.4f, 0.9f);
    static readonly AudioClip[] creak = AudioClip.LoadTakes("effects/wheel_turn"), knock = AudioClip.LoadTakes("effects/pipe_knock");

    public Sprite[] pictures = [];
    public Lamp light = null!;

    /// <summary>The pipe from the middle of the hall to here, which shines the more, the further the wheel is turned.</summary>
    public SpriteRenderer pipe = null!;

    /// <summary>Called when it is half turned and creaks, which he hears, and when it is done.</summary>
    public Action OnHeard = () => { }, OnTurned = () => { };

    readonly List<UnitEnemy> company = [];
    float turned, next = 0.5f;

    /// <summary>Whether it can be turned. The lamps hold it fast.</summary>
    public bool isFree
    {
        get;
        set => light.Enabled = pipe.Enabled = field = value;
    }

    public bool isDone => turned >= TimeNeeded;

    protected override void Frame()
    {
        if (!isFree || isDone || !GamePlayStateManager.IsHeroFree || !PlayerManager.IsHeroWithin(Position, Reach)) return;
        float before = turned;
        if ((int)turned != (int)(turned += Time.Delta)) SoundManager.PlayAt(creak, Position);
        if (before < TimeNeeded / 2 && turned >= TimeNeeded / 2) OnHeard();
        Get<SpriteRenderer>()!.Sprite = pictures[(int)(turned / PictureTime) % pictures.Length];
        light.Radius = 3 + 3 * turned / TimeNeeded;
        (pipe.Glow, pipe.Colour) = (0.9f * turned / TimeNeeded, Colour.Mix(Colour.White, running, turned / TimeNeeded));
        if ((next -= Time.Delta) < 0) Call();
        if (!isDone) return;
        SoundManager.PlayAt(knock, Position);
        light.Colour = running;
        OnTurned();
    }

    void Call()
    {
        next = SlugInterval;
        company.RemoveAll(it => it.isDead);
        if (company.Count >= MostSlugs) return;
        var room = Object.GetAbove<Room>()!;
        company.Add(room.AddEnemy(Slug.Template, NavMapManager.Instance!.allObstaclesMap.Pull(room.GetRandomPoint(Position, Direction2.None, 3, 5))));
    }
}

/// <summary>The great pump, which hangs over him like a chandelier and drops a shoggoth into his dream. It must not be started while anyone sleeps lightly.</summary>
public sealed class ShogotMachine : Component
{
    const float FallTime = 0.7f, Shudder = 0.05f;

    static readonly AudioClip[] start = AudioClip.LoadTakes("effects/great_pump"), splash = AudioClip.LoadTakes("effects/slime_squelch");

    /// <summary>The shoggoth that has been in the pipe all the time, and where it lands.</summary>
    public SceneObject shoggoth = null!;
    public Vector2 landing;

    public void ActivateMachine()
    {
        SoundManager.PlayAt(start, Position);
        StartRoutine(Shake());

        IEnumerator<Wait> Shake()
        {
            var place = Object.LocalPosition;
            for (double end = Time.RealNow + 2.2; Time.RealNow < end;)
            {
                Object.LocalPosition = place + new Vector2(Shudder * MathF.Sin((float)(Time.RealNow % 10) * 70), 0);
                yield return Wait.Frame;
            }
            Object.LocalPosition = place;
        }
    }

    public void DropShogot()
    {
        shoggoth.Active = true;
        StartRoutine(Drop());

        IEnumerator<Wait> Drop()
        {
            var from = shoggoth.LocalPosition;
            for (float t = 0; t < 1; t += Time.Step / FallTime)
            {
                shoggoth.LocalPosition = Vector2.Lerp(from, landing, t * t);
                yield return Wait.Frame;
            }
            shoggoth.LocalPosition = landing;
            SoundManager.PlayAt(splash, shoggoth.Position);
            CameraManager.Instance?.Shake(1, 0.4f);
        }
    }
}
