using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Small wet feet hop over the chalk and wait for somebody else to have a go. Whoever does leaves prints as small as theirs. Then both are sent to wash their hands,
/// and two pairs of feet run to the pump.
/// </summary>
public sealed class SecondPlayer : Component
{
    const int Squares = 9, Behind = 11, Paces = 9;
    const float Square = 0.5f, Near = 4.2f, Hop = 0.34f, Stride = 0.16f, Fidget = 3, Washing = 1.8f, Wet = 16, Drying = 4;

    public static readonly Template Template = new("Innsmouth/SecondPlayer", it =>
    {
        SecondPlayer game = new() { next = it.AddChild("Next"), water = it.AddChild("Water") };
        game.next.Add(new Lamp { Colour = new(0.7f, 1.7f, 1.4f), Radius = 1.5f, Height = 0.6f, HasShadows = false });
        game.water.Add(new Particles
        {
            Rate = 140, Lifetime = (0.3f, 0.6f), Speed = (1, 2.2f), Scale = (1, 2), Spread = 60, Pull = new(0, -6), SortingLayer = Sorting.Effects,
            Colour = new(0.8f, 1.3f, 1.3f), EndColour = new(0.2f, 0.5f, 0.5f, 0), Glow = 0.4f,
        });
        game.next.Active = game.water.Active = false;
        game.remember = it.Once(() => game.isOver = true);
        it.Add(game);
    });

    readonly List<(SpriteRenderer Picture, double Made)> prints = [];
    SceneObject next = null!, water = null!;
    GamePlayEvent remember = null!;
    Room room = null!;
    bool isPlaying, isOver;

    protected override void FirstFrame() => room = Object.GetAbove<Room>()!;

    protected override void Frame()
    {
        foreach (var (picture, made) in prints)
        {
            float left = Math.Clamp((float)(made + Wet - Time.Now) / Drying, 0, 1);
            picture.Colour = new(left, left, left, left);
        }
        if (isOver || isPlaying || room.isLiveMonsters || !IsHeroWithin(Position, new(Near))) return;
        isPlaying = true;
        StartRoutine(Play());
    }

    IEnumerator<Wait> Play()
    {
        for (int i = 0; i < Squares; i++)
        {
            Land(i, isHero: false);
            yield return Wait.Seconds(Hop);
        }
        Land(Behind, isHero: false);
        yield return Wait.Seconds(2 * Hop);
        Line(Texts.SmallWetFeet).Run();
        next.Active = true;
        for (int i = 0; i < Squares; i++)
        {
            next.Position = At(i);
            for (float waited = 0; !IsHeroWithin(At(i), new(Square, 2 * Square)); waited += Time.Delta)
            {
                if (waited > Fidget)
                {
                    waited = 0;
                    Land(Behind, isHero: false);
                }
                yield return Wait.Frame;
            }
            Land(i, isHero: true);
        }
        next.Active = false;
        yield return Wait.Seconds(2 * Hop);
        if (room.roomPropsContainer.GetBelow<FranticMother>() is { isOpen: false } mother)
            GameUIMessages.DisplayUnitText(Texts.WashYourHandsThePairOfYou, new(0.95f, 0.8f, 0.6f), mother.Object);
        yield return Wait.Seconds(3 * Hop);
        var pump = room.roomPropsContainer.Find("HandPump")!.Position;
        Vector2 his = At(Behind), mine = PlayerManager.instancePlayer?.Position ?? At(Squares - 1);
        for (int i = 0; i <= Paces; i++)
        {
            Run(his, pump + new Vector2(-0.3f, -0.85f), i, isHero: false);
            Run(mine, pump + new Vector2(-0.95f, -0.8f), i, isHero: true);
            yield return Wait.Seconds(Stride);
        }
        water.Position = pump + new Vector2(-0.75f, 0.1f);
        water.Active = true;
        SoundManager.PlayAt("effects/gurgle", pump);
        yield return Wait.Seconds(Washing);
        water.Active = false;
        isOver = true;
        All(remember, Sound("effects/grace"), Feel("Mind+10"), Find(findings: 40), Later(1, Line(Texts.TwoPairsOfSmallFeetRanOff))).Run();
    }

    /// <summary>The middle of a square. Behind the last one is drawn a friend, and behind the friend one waits.</summary>
    Vector2 At(int square) => Position + new Vector2((square - 5) * Square, 0);

    static bool IsHeroWithin(Vector2 place, Vector2 reach) =>
        PlayerManager.instancePlayer is { isDead: false } hero && Math.Abs(hero.Position.X - place.X) < reach.X && Math.Abs(hero.Position.Y - place.Y) < reach.Y;

    /// <summary>On one foot, and on both where there are two squares side by side.</summary>
    void Land(int square, bool isHero)
    {
        var place = At(square) + new Vector2(0, isHero ? -0.12f : 0.12f);
        if (square % 3 == 2)
        {
            var left = new Vector2(0, square == Behind ? -0.23f : 0.23f); // who waits has turned round
            Print(place + left, square == Behind ? 180 : 0, isHero);
            Print(place - left, square == Behind ? 180 : 0, isShod: true);
        }
        else Print(place, 0, isHero);
        SoundManager.PlayAt("effects/step_water", place);
    }

    void Run(Vector2 from, Vector2 to, int pace, bool isHero)
    {
        var way = (to - from).Normalized();
        bool isLeft = pace % 2 == 0;
        Print(Vector2.Lerp(from, to, (float)pace / Paces) + new Vector2(-way.Y, way.X) * (isLeft ? 0.1f : -0.1f), AngleHelper.Vector2EulerZ(way), isHero || !isLeft);
        SoundManager.PlayAt("effects/step_water", Vector2.Lerp(from, to, (float)pace / Paces), 0.7f);
    }

    void Print(Vector2 place, float turn, bool isShod)
    {
        var print = Object.AddChild("Print");
        (print.Position, print.LocalRotation) = (place, turn);
        prints.Add((print.Add(new SpriteRenderer { Sprite = Sheet.Load("world/innsmouth").Sprites[isShod ? "small_shoe" : "small_foot"], SortingLayer = Sorting.Floor, Order = 40 }), Time.Now));
    }

    /// <summary>Who left in the middle of it may begin again.</summary>
    protected override void SwitchedOff()
    {
        isPlaying = next.Active = water.Active = false;
        foreach (var (picture, _) in prints) picture.Object.Destroy();
        prints.Clear();
    }
}
