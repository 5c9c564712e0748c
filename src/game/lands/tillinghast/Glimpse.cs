using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Shows invisible creatures in the air for a moment, every 13 seconds while the hero is in the room: upstairs a great lamp is tried out.</summary>
public sealed class Glimpse : Component
{
    const float Interval = 13, ShowTime = 1.5f, FlickerTime = 0.16f; // seconds
    const float NearDistance = 2.5f; // tiles
    const float FullAlpha = 0.9f;

    static readonly Vector2[] places =
        [new(-5.4f, 1.6f), new(-3.7f, -0.6f), new(-2.2f, 1.9f), new(-0.6f, -0.9f), new(1.1f, 1.5f), new(2.9f, -0.3f), new(4.2f, 2),
            new(5.8f, 0.4f), new(-4.8f, -1.3f), new(3.6f, -1.4f)];

    public static readonly Template Template = new("Tillinghast/Glimpse", it =>
        it.Add(new Glimpse { remark = it.FirstTime("Glimpse", Later(ShowTime + 0.4f, Line(Texts.OneThinksTheAirIsEmpty))) }));

    public GamePlayEvent remark = null!;

    /// <summary>The creatures; `Pace` is how many tiles a second they swim to the right.</summary>
    readonly List<(SpriteRenderer Picture, Vector2 Place, float Pace)> creatures = [];
    Lamp lamp = null!;
    double nextAt = double.PositiveInfinity; // until the hero comes near for the first time
    double beganAt = double.NegativeInfinity;

    protected override void Wake()
    {
        var pictures = Sheet.Load("world/tillinghast").Sprites;
        lamp = Object.AddChild("Light").Add(new Lamp { Colour = new(0.75f, 0.4f, 1.5f), Radius = 11, Height = 2, Intensity = 0, HasShadows = false });
        Add("lodger", new(0.5f, 0.6f), 1.3f);
        for (int i = 0; i < places.Length; i++) Add("swimmer", places[i], i % 2 == 0 ? 0.35f : -0.35f);

        void Add(string picture, Vector2 place, float pace)
        {
            var creature = Object.AddChild("Tenant", place).Add(new SpriteRenderer
            {
                Sprite = pictures[picture], SortingLayer = Sorting.Effects, Glow = 0.5f, FlipX = pace < 0, Enabled = false,
            });
            creatures.Add((creature, place, pace));
        }
    }

    protected override void Frame()
    {
        if (Time.Scale == 0 || PlayerManager.instancePlayer is not { } hero) return;
        bool isFirst = nextAt == double.PositiveInfinity && MathF.Abs(hero.Position.X - Position.X) < NearDistance;
        if (isFirst || Time.Now >= nextAt) Begin();
        ShowCreatures(since: (float)(Time.Now - beganAt));
    }

    void Begin()
    {
        beganAt = Time.Now;
        nextAt = Time.Now + Interval;
        SoundManager.PlayAt("effects/coil", Position, volume: 0.8f);
        remark.Run(this);
    }

    /// <param name="since">seconds since the lamp came on</param>
    void ShowCreatures(float since)
    {
        bool isFlickering = since is > FlickerTime and < 2 * FlickerTime; // the lamp goes out once for a moment
        bool isSeen = since < ShowTime && !isFlickering;
        float share = isSeen ? Math.Min(1, 4 * (ShowTime - since)) : 0; // fades in the last quarter of a second
        lamp.Intensity = 1.6f * share;
        foreach (var (picture, place, pace) in creatures)
        {
            picture.Enabled = isSeen;
            if (!isSeen) continue;
            picture.Object.LocalPosition = PixelHelper.SnapToPixel(place + new Vector2(pace * since, 0.1f * MathF.Sin(3 * since + place.X)));
            picture.Colour = Colour.White with { A = FullAlpha * share };
        }
    }

    protected override void SwitchedOff() => nextAt = double.PositiveInfinity;
}
