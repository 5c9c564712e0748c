using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// An invisible dog, who brings the Professor a ball after the fight in the Tennis Gallery. Whenever he kicks or hits the ball, the dog brings it back, and is
/// seen for a little longer. The third time is rewarded.
/// </summary>
public sealed class Retriever : Component, ISavedThing
{
    const float QuietTime = 2; // seconds after the fight until the dog comes
    const float TurnTime = 0.7f; // seconds before it fetches the ball
    const float TrotSpeed = 5.5f, KickSpeed = 12; // tiles a second
    const float FlightDistance = 7; // tiles that the ball flies
    const float DropDistance = 1.5f; // tiles from the hero at which the dog drops the ball
    const float KickDistance = 0.85f; // tiles from the ball at which the hero kicks it
    const float FollowDistance = 6; // tiles from the ball at which the dog brings it after the hero
    const float MouthHeight = 0.75f, MouthDistance = 1.75f; // tiles from the dog's feet and from its middle
    const int WagsPerSecond = 7;
    const int RewardedThrow = 3;

    public static readonly Template Template = new("Tillinghast/Retriever", it => it.Add<Retriever>());

    // seconds for which the dog is seen when it has brought the ball: at first, and after each throw
    static readonly float[] glimpses = [0, 0.25f, 0.6f, 6];

    static Sheet.Table<Sprite> Sprites => Sheet.Load("world/tillinghast").Sprites;

    enum Stage
    {
        Waiting, // for the end of the fight
        Bringing, // the dog comes to the hero with the ball
        AtHero, // the ball lies near him
        Flying, // the hero has thrown the ball
        Turning, // the ball lies where it fell, and the dog is about to fetch it
    }

    SceneObject ball = null!;
    SpriteRenderer ballPicture = null!, dog = null!;
    Lamp ray = null!;
    Room room = null!;
    BallMachine? machine;
    Stage stage;
    double nextAt; // until then the dog does nothing
    Vector2 goal; // of the flying ball
    float flownFor; // seconds
    int throws; // by the hero, with his foot or a blow
    double seenUntil;
    bool isOver; // whether the hero was rewarded

    public string[] savedState { get => [isOver ? "played" : "waits"]; set => isOver = value is ["played"]; }

    protected override void Wake()
    {
        ball = Object.AddChild("Ball");
        ballPicture = Picture("Picture", "tennis_ball");
        ballPicture.Object.Layer = Layers.Item;
        Struck.Add(ballPicture.Object, _ =>
        {
            if (stage == Stage.AtHero && PlayerManager.instancePlayer is { } hero) Throw(ball.Position - hero.Position);
        });
        ballPicture.Object.Active = false;
        dog = Picture("Dog", "retriever_0");
        dog.Glow = 0.4f;
        dog.Enabled = false;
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
        nextAt = Time.Now + QuietTime;
    }

    protected override void Frame()
    {
        if (Time.Scale == 0 || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (room.isLiveMonsters) nextAt = Time.Now + QuietTime;
        ShowDog();
        if (Time.Now >= nextAt) Play(hero.Position);
    }

    void Play(Vector2 hero)
    {
        var way = hero - ball.Position; // from the ball, and the dog with it, to the hero
        switch (stage)
        {
            case Stage.Waiting or Stage.Turning: SetOut(); break;
            case Stage.Bringing: Trot(way); break;
            case Stage.AtHero when way.Length() < KickDistance: Throw(-way); break;
            case Stage.AtHero when way.Length() > FollowDistance && !isOver: stage = Stage.Bringing; break;
            case Stage.Flying: Fly(); break;
        }
    }

    void SetOut()
    {
        machine?.Enabled = false; // the machine stops, since no enemy is left to return its balls
        ballPicture.Object.Active = true;
        stage = Stage.Bringing;
        SoundManager.PlayAt("effects/trot", ball.Position);
    }

    void Trot(Vector2 way)
    {
        ball.Position += way.Normalized() * Math.Min(TrotSpeed * Time.Delta, way.Length());
        dog.FlipX = way.X < 0;
        Lift(MouthHeight + 0.08f * MathF.Abs(MathF.Sin((float)Time.Now * 11)));
        if (way.Length() < DropDistance) Drop();
    }

    /// <summary>Lets the dog drop the ball before the hero, and shows the dog for longer each time.</summary>
    void Drop()
    {
        stage = Stage.AtHero;
        Lift(0);
        SoundManager.PlayAt("effects/dog", ball.Position, volume: 0.8f);
        if (throws > 0) SoundManager.PlayAt("effects/coil", ball.Position, volume: 0.6f);
        else if (!isOver) Later(0.8f, Line(Texts.BallIsWet)).Run();
        seenUntil = Time.Now + glimpses[Math.Min(throws, RewardedThrow)];
        if (throws < RewardedThrow || isOver) return;
        isOver = true;
        All(ChangeStats("Mind+10"), Tale.Drop(findings: 40), Later(1.4f, Line(Texts.GoodBoyEveryLegOfYou))).Run();
    }

    /// <summary>Lets the ball fly where the hero has kicked or hit it.</summary>
    void Throw(Vector2 way)
    {
        stage = Stage.Flying;
        flownFor = 0;
        goal = NavMapManager.Instance!.roomBoundsOnly.Pull(ball.Position + way.Normalized() * FlightDistance);
        SoundManager.PlayAt("effects/pop", ball.Position);
        throws++;
    }

    void Fly()
    {
        var way = goal - ball.Position;
        ball.Position += way.Normalized() * Math.Min(KickSpeed * Time.Delta, way.Length());
        flownFor += Time.Delta;
        Lift(0.9f * MathF.Abs(MathF.Sin(5 * flownFor)));
        if (way.Length() > 0.05f) return;
        Lift(0);
        stage = Stage.Turning;
        nextAt = Time.Now + TurnTime;
    }

    void Lift(float height) => ballPicture.Object.LocalPosition = new(0, height);

    /// <summary>Shows the dog behind its ball, for as long as it may be seen.</summary>
    void ShowDog()
    {
        float secondsLeft = (float)(seenUntil - Time.Now);
        dog.Enabled = ray.Enabled = secondsLeft > 0;
        if (secondsLeft <= 0) return;
        dog.Sprite = Sprites[(int)(Time.Now * WagsPerSecond) % 2 == 0 ? "retriever_0" : "retriever_1"];
        dog.Object.LocalPosition = new(dog.FlipX ? MouthDistance : -MouthDistance, 0.1f);
        dog.Colour = Colour.White with { A = Math.Min(1, secondsLeft) };
    }
}
