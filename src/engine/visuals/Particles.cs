namespace Engine;

/// <summary>Many small pictures that are born, drift and fade. It begins when it is switched on.</summary>
public sealed class Particles : Renderer
{
    struct Particle
    {
        public Vector2 Place, Velocity; // in the world; units, and units a second
        public float Age, Life; // seconds since its birth, and at its end
        public float Scale; // at its birth
        public float Rotation, Spin; // degrees, and degrees a second
        public int Picture; // its number in Sprites
    }

    Particle[] particles = []; // those in the air come first
    int count; // of those in the air
    bool isPlaying; // whether it makes new ones
    float elapsed; // seconds of the present pass
    float owed; // how many particles are due; the fraction waits for the next frame

    /// <summary>One of them for each particle; none at all means plain dots.</summary>
    public Sprite[] Sprites { get; set; } = [];

    /// <summary>How long it makes particles, in seconds; again and again if it loops.</summary>
    public float Duration { get; set; } = 1;
    public bool IsLooping { get; set; } = true;

    /// <summary>New ones in a second.</summary>
    public float Rate { get; set; }
    /// <summary>New ones at the beginning of each pass.</summary>
    public int Burst { get; set; }

    /// <summary>In seconds. Here and in the next ones, each particle gets a random value between the two.</summary>
    public (float From, float To) Lifetime { get; set; } = (1, 1);
    /// <summary>In units a second.</summary>
    public (float From, float To) Speed { get; set; } = (1, 1);
    /// <summary>A factor on the size of its picture.</summary>
    public (float From, float To) Scale { get; set; } = (1, 1);
    /// <summary>In degrees a second.</summary>
    public (float From, float To) Spin { get; set; }

    /// <summary>Where they fly, in degrees: 90 is up.</summary>
    public float Direction { get; set; } = 90;
    /// <summary>How far they may fly to either side of that, in degrees.</summary>
    public float Spread { get; set; } = 180;

    /// <summary>They begin anywhere in a rectangle of this size around the object.</summary>
    public Vector2 Area { get; set; }

    /// <summary>Pulls them, in units a second more each second.</summary>
    public Vector2 Pull { get; set; }

    /// <summary>How much of their speed they lose in a second, from 0 to 1.</summary>
    public float Drag { get; set; }

    /// <summary>The colour that they reach at the end of their lives.</summary>
    public Colour EndColour { get; set; } = new(1, 1, 1, 0);
    /// <summary>By what factor they have grown at the end of their lives.</summary>
    public float EndScale { get; set; } = 1;

    public override Bounds Bounds
    {
        get
        {
            if (count == 0) return new(Position, Position);
            Vector2 min = new(float.MaxValue), max = new(float.MinValue);
            for (int i = 0; i < count; i++) (min, max) = (Vector2.Min(min, particles[i].Place), Vector2.Max(max, particles[i].Place));
            return new(min - Vector2.One, max + Vector2.One); // a particle's picture reaches beyond its place
        }
    }

    /// <summary>Starts making particles. Those in the air are not changed.</summary>
    public void Play()
    {
        isPlaying = true;
        elapsed = 0;
        owed = Burst;
    }

    /// <summary>Makes no more particles. Those in the air are not changed.</summary>
    public void Stop() => isPlaying = false;

    public void Clear() => count = 0;

    protected override void SwitchedOn()
    {
        base.SwitchedOn();
        Clear();
        Play();
    }

    protected override void Animate()
    {
        float time = Time.Delta;
        if (time == 0) return;
        MoveAll(time);
        if (isPlaying) MakeNew(time);
    }

    void MoveAll(float time)
    {
        float keptSpeed = MathF.Pow(1 - Math.Clamp(Drag, 0, 1), time);
        for (int i = 0; i < count;)
        {
            ref var it = ref particles[i];
            it.Age += time;
            if (it.Age >= it.Life)
            {
                count--;
                it = particles[count]; // the last one takes its place
                continue;
            }
            it.Velocity = (it.Velocity + Pull * time) * keptSpeed;
            it.Place += it.Velocity * time;
            it.Rotation += it.Spin * time;
            i++;
        }
    }

    void MakeNew(float time)
    {
        owed += Rate * time;
        for (; owed >= 1; owed--) Add();
        elapsed += time;
        if (elapsed < Duration) return;
        if (IsLooping)
        {
            elapsed -= Duration;
            owed += Burst;
        }
        else isPlaying = false;
    }

    void Add()
    {
        if (count == particles.Length) Array.Resize(ref particles, Math.Max(16, 2 * count));
        float direction = Direction + ShowDice.Real(-Spread, Spread);
        var (sin, cos) = MathF.SinCos(direction * MathF.PI / 180);
        var place = new Vector2(ShowDice.Real(-0.5f, 0.5f), ShowDice.Real(-0.5f, 0.5f)) * Area;
        particles[count++] = new()
        {
            Place = Vector2.Transform(place, Object.World),
            Velocity = new Vector2(cos, sin) * Within(Speed),
            Life = Within(Lifetime), Scale = Within(Scale), Spin = Within(Spin),
            Picture = ShowDice.Int(0, Sprites.Length),
        };
    }

    static float Within((float From, float To) range) => ShowDice.Real(range.From, range.To);

    /// <summary>How to draw a particle: its place in the world, its rotation in degrees, scale, colour and picture.</summary>
    internal (Vector2 Place, float Rotation, float Scale, Colour Colour, Sprite? Sprite) Seen(int i)
    {
        ref var it = ref particles[i];
        float lived = it.Age / it.Life; // the part of its life that is over
        float scale = it.Scale * (1 + (EndScale - 1) * lived);
        var sprite = Sprites.Length > 0 ? Sprites[it.Picture] : null;
        return (it.Place, it.Rotation, scale, Colour.Mix(Colour, EndColour, lived), sprite);
    }

    internal int Count => count;
}
