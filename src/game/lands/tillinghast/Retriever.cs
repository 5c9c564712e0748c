using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// After the match somebody whom nobody sees brings the Professor a ball. Whoever kicks or hits it gets it back, and the lamps flicker each time a little longer: it has
/// always lived here, and has never been thrown anything.
/// </summary>
public sealed class Retriever : Component, IKept
{
    const float Quiet = 2, Trot = 5.5f, Kicked = 12, Distance = 7, Mouth = 0.75f, AtHisFeet = 1.5f, Kick = 0.85f, Patience = 6, Turn = 0.7f, Finale = 6, Wags = 7, ToMouth = 1.75f;
    const int Throws = 3;

    public static readonly Template Template = new("Tillinghast/Retriever", it => it.Add<Retriever>());

    static readonly float[] glimpses = [0, 0.25f, 0.6f, Finale];

    static Sheet.Table<Sprite> Sprites => Sheet.Load("world/tillinghast").Sprites;

    enum Does { Rest, Bring, Beg, Fly, Turn }

    SceneObject ball = null!;
    SpriteRenderer ballPicture = null!, dog = null!;
    Lamp ray = null!;
    Room room = null!;
    BallMachine? machine;
    Does does;
    Vector2 goal;
    double next, seenUntil;
    float flight;
    int throws;
    bool isOver;

    public string[] kept { get => [isOver ? "played" : "waits"]; set => isOver = value is ["played"]; }

    protected override void Wake()
    {
        ball = Object.AddChild("Ball");
        ballPicture = Picture("Picture", "tennis_ball");
        ballPicture.Object.Layer = Layers.Item;
        Struck.Add(ballPicture.Object, _ =>
        {
            if (does == Does.Beg && PlayerManager.instancePlayer is { } hero) Throw(ball.Position - hero.Position);
        });
        ballPicture.Object.Active = false;
        dog = Picture("Dog", "retriever_0");
        (dog.Glow, dog.Enabled) = (0.4f, false);
        ray = ball.AddChild("Ray", at: new(0, 0.8f)).Add(new Lamp { Colour = new(0.95f, 0.55f, 1.7f), Radius = 6, HasShadows = false, Enabled = false });

        SpriteRenderer Picture(string name, string picture)
        {
            var it = ball.AddChild(name);
            var drawn = it.Add(new SpriteRenderer { Sprite = Sprites[picture], SortingLayer = Sorting.Player });
            it.Add(new SpriteOrder { isStatic = false });
            return drawn;
        }
    }

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        machine = room.Object.GetBelow<BallMachine>();
        next = Time.Now + Quiet;
    }

    protected override void Frame()
    {
        if (Time.Scale == 0 || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (room.isLiveMonsters) next = Time.Now + Quiet;
        ShowDog();
        if (Time.Now >= next) Play(hero.Position);
    }

    void Play(Vector2 hero)
    {
        var way = hero - ball.Position;
        switch (does)
        {
            case Does.Rest or Does.Turn:
                machine?.Enabled = false; // nobody is left to play against
                ballPicture.Object.Active = true;
                does = Does.Bring;
                SoundManager.PlayAt("effects/trot", ball.Position);
                break;
            case Does.Bring:
                ball.Position += way.Normalized() * Math.Min(Trot * Time.Delta, way.Length());
                dog.FlipX = way.X < 0;
                Lift(Mouth + 0.08f * MathF.Abs(MathF.Sin((float)Time.Now * 11)));
                if (way.Length() < AtHisFeet) Drop();
                break;
            case Does.Beg when way.Length() < Kick:
                Throw(-way);
                break;
            case Does.Beg when way.Length() > Patience && !isOver:
                does = Does.Bring;
                break;
            case Does.Fly:
                var left = goal - ball.Position;
                ball.Position += left.Normalized() * Math.Min(Kicked * Time.Delta, left.Length());
                Lift(0.9f * MathF.Abs(MathF.Sin(5 * (flight += Time.Delta))));
                if (left.Length() > 0.05f) break;
                Lift(0);
                (does, next) = (Does.Turn, Time.Now + Turn);
                break;
        }
    }

    void Throw(Vector2 way)
    {
        does = Does.Fly;
        flight = 0;
        goal = NavMapManager.Instance!.roomBoundsOnly.Pull(ball.Position + way.Normalized() * Distance);
        SoundManager.PlayAt("effects/pop", ball.Position);
        throws++;
    }

    void Lift(float height) => ballPicture.Object.LocalPosition = new(0, height);

    void Drop()
    {
        does = Does.Beg;
        Lift(0);
        SoundManager.PlayAt("effects/dog", ball.Position, 0.8f);
        if (throws > 0) SoundManager.PlayAt("effects/coil", ball.Position, 0.6f);
        else if (!isOver) Later(0.8f, Line(Texts.BallIsWet)).Run();
        seenUntil = Time.Now + glimpses[Math.Min(throws, Throws)];
        if (throws < Throws || isOver) return;
        isOver = true;
        All(Feel("Mind+10"), Find(findings: 40), Later(1.4f, Line(Texts.GoodBoyEveryLegOfYou))).Run();
    }

    /// <summary>It stands behind its ball.</summary>
    void ShowDog()
    {
        float left = (float)(seenUntil - Time.Now);
        dog.Enabled = ray.Enabled = left > 0;
        if (left <= 0) return;
        dog.Sprite = Sprites[(int)(Time.Now * Wags) % 2 == 0 ? "retriever_0" : "retriever_1"];
        dog.Object.LocalPosition = new(dog.FlipX ? ToMouth : -ToMouth, 0.1f);
        dog.Colour = Colour.White with { A = Math.Min(1, left) };
    }
}
