namespace LanternsBelow;

/// <summary>A wheel that turns as long as the hero stays with it, and never back. Slugs in the gullies hear it.</summary>
public sealed class RedWheel : Component
{
    const float Reach = 1.7f, TimeNeeded = 8, SlugInterval = 3, PictureTime = 0.15f;
    const int MostSlugs = 2;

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
        pipe.Glow = 0.9f * turned / TimeNeeded;
        pipe.Colour = Colour.Mix(Colour.White, running, turned / TimeNeeded);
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
