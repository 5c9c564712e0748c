using System.Globalization;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// When the gallery is quiet, somebody coughs: the hole in one of the pictures has a guest in it. Whoever comes near sees him run, from frame to frame, until he is out of breath and
/// puts his hands up. Then he stays.
/// </summary>
public sealed class GuestInThePictures : Component, IKept
{
    const float Quiet = 2.2f, Step = 0.15f, Breath = 0.5f, Near = 1.9f, InView = 4, Shy = 3, Cough = 7, HandsUp = 4, Crooked = 4;
    const int Flights = 2, Fewest = 3;

    public static readonly Template Template = new("House/GuestInThePictures", it => it.Add<GuestInThePictures>());

    static Sheet.Table<Sprite> Sprites => Sheet.Load("world/pellam").Sprites;

    /// <summary>From left to right, and by which number their sprites go.</summary>
    readonly List<(SpriteRenderer Frame, string Number)> pictures = [];
    Room room = null!;
    Lamp candle = null!;
    double next, nextCough;
    int at = -1, goal, flights;
    bool isCaught;

    public string[] kept
    {
        get => isCaught ? ["caught", goal.ToString(CultureInfo.InvariantCulture)] : [];
        set
        {
            if (value is ["caught", var place] && int.TryParse(place, CultureInfo.InvariantCulture, out int number)) (isCaught, goal) = (true, number);
        }
    }

    protected override void Wake() => candle = Object.AddChild("Candle").Add(new Lamp { Colour = Props.candleLight, Radius = 3, HasShadows = false, Flicker = 0.1f, Enabled = false });

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        next = Time.Now + Quiet;
        pictures.AddRange(from number in (string[])["", "2", "3"]
                          from thing in Object.Parent!.Children
                          where thing.Active && thing.Get<SpriteRenderer>()?.Sprite == Sprites["hole_portrait" + number]
                          orderby thing.Position.X
                          select (thing.Get<SpriteRenderer>()!, number));
        if (isCaught && goal >= 0 && goal < pictures.Count) Show(goal);
    }

    protected override void Frame()
    {
        if (isCaught || Time.Scale == 0 || pictures.Count < Fewest || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (room.isLiveMonsters) next = Time.Now + Quiet;
        if (Time.Now < next) return;
        if (at < 0)
        {
            Show(goal = Enumerable.Range(0, pictures.Count).MinBy(it => MathF.Abs(FarFrom(hero, it) - Shy)));
            Call();
        }
        if (at != goal) Run();
        else if (candle.Position.Y - hero.Position.Y > InView) Call();
        else if (FarFrom(hero, at) < Near)
        {
            if (flights == 0) Line(Texts.ThatPictureWasEmpty).Run();
            if (flights++ == Flights) Surrender();
            else goal = FarFrom(hero, 0) > FarFrom(hero, pictures.Count - 1) ? 0 : pictures.Count - 1;
        }
    }

    float FarFrom(UnitPlayer hero, int picture) => MathF.Abs(pictures[picture].Frame.Position.X - hero.Position.X);

    /// <summary>Nobody looks up here of his own accord.</summary>
    void Call()
    {
        if (flights > 0 || Time.Now < nextCough) return;
        nextCough = Time.Now + Cough;
        SoundManager.PlayAt("effects/cough", candle.Position);
        GameUIMessages.DisplayUnitText(Texts.Ahem, Props.candleLight, candle.Object);
    }

    /// <summary>He is not careful with the frames.</summary>
    void Run()
    {
        pictures[at].Frame.Object.LocalRotation = at % 2 == 0 ? Crooked : -Crooked;
        Show(at + Math.Sign(goal - at));
        SoundManager.PlayAt("effects/step_wood", candle.Position);
        next = Time.Now + (at == goal ? Breath : Step);
    }

    void Surrender()
    {
        isCaught = true;
        Show(at, "caught");
        SoundManager.PlayAt("effects/cough", candle.Position);
        All(Feel("Mind+10"), Find(findings: 40), Later(0.6f, Line(Texts.PutYourHandsDownSir)), Later(HandsUp, Do(() => Show(at)))).Run();
    }

    void Show(int picture, string how = "guest")
    {
        if (at >= 0) pictures[at].Frame.Sprite = Sprites["hole_portrait" + pictures[at].Number];
        at = picture;
        var (frame, number) = pictures[at];
        frame.Sprite = Sprites[$"{how}_portrait{number}"];
        (candle.Enabled, candle.Object.Position) = (true, frame.Position + new Vector2(0, 0.4f));
    }
}
