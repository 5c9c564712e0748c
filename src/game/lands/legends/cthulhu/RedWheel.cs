namespace LanternsBelow;

/// <summary>A wheel that turns while the hero stands beside it, and never back. Its noise calls slugs.</summary>
public sealed class RedWheel : Component
{
    const float Reach = 1.7f; // tiles
    const float TimeNeeded = 8, SlugInterval = 3, PictureTime = 0.15f; // seconds
    const int MostSlugs = 2;
    static readonly Colour running = new(0.5f, 1.4f, 0.9f);

    public Sprite[] pictures = [];
    public Lamp light = null!;
    public SpriteRenderer pipe = null!; // from the middle of the hall to here; it glows brighter the further the wheel is turned
    public Action OnCreak = () => { }, OnTurned = () => { }; // called when the wheel is half turned, and when it is done

    readonly List<UnitEnemy> slugs = [];
    float turned; // seconds
    float untilSlug = 0.5f; // seconds

    /// <summary>Whether the wheel can be turned.</summary>
    public bool isFree
    {
        get;
        set
        {
            field = value;
            light.Enabled = pipe.Enabled = value;
        }
    }

    public bool isDone => turned >= TimeNeeded;

    protected override void Frame()
    {
        if (!isFree || isDone || !GamePlayStateManager.IsHeroFree || !PlayerManager.IsHeroWithin(Position, Reach)) return;
        float before = turned;
        turned += Time.Delta;
        if ((int)before != (int)turned) SoundManager.PlayAt("effects/wheel_turn", Position); // once a second
        if (before < TimeNeeded / 2 && turned >= TimeNeeded / 2) OnCreak();
        Show(turned / TimeNeeded);
        untilSlug -= Time.Delta;
        if (untilSlug < 0) CallSlug();
        if (!isDone) return;
        SoundManager.PlayAt("effects/pipe_knock", Position);
        light.Colour = running;
        OnTurned();
    }

    /// <param name="part">how far the wheel is turned, from 0 to 1</param>
    void Show(float part)
    {
        Get<SpriteRenderer>()!.Sprite = pictures[(int)(turned / PictureTime) % pictures.Length];
        light.Radius = 3 + 3 * part;
        pipe.Glow = 0.9f * part;
        pipe.Colour = Colour.Mix(Colour.White, running, part);
    }

    void CallSlug()
    {
        untilSlug = SlugInterval;
        slugs.RemoveAll(it => it.isDead);
        if (slugs.Count >= MostSlugs) return;
        var room = Object.GetAbove<Room>()!;
        var place = room.GetRandomPoint(Position, Direction2.None, minDistance: 3, maxDistance: 5);
        slugs.Add(room.AddEnemy(Slug.Template, NavMapManager.Instance!.allObstaclesMap.Pull(place)));
    }
}
