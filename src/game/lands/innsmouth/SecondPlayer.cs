using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// An invisible child, seen only by his wet footprints, hops over nine chalk squares and waits for the hero to do the same. Then two pairs of footprints run to
/// the pump, and the hero is rewarded.
/// </summary>
public sealed class SecondPlayer : Component
{
    const int Squares = 9, Paces = 9; // of chalk, and to the pump
    const int WaitingPlace = 11; // of the child, counted like the squares, the last of which is 8
    const float SquareSize = 0.5f, NearDistance = 4.2f; // tiles
    const float HopTime = 0.34f, StrideTime = 0.16f, FidgetInterval = 3, WashTime = 1.8f; // seconds
    const float WetTime = 16, DryTime = 4; // seconds until a footprint is gone, and for which it fades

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
        game.remember = it.MarkDone(restore: () => game.isOver = true);
        it.Add(game);
    });

    readonly List<(SpriteRenderer Picture, double MadeAt)> footprints = [];
    SceneObject next = null!; // a light on the square to which the hero has to hop
    SceneObject water = null!; // of the pump
    GamePlayEvent remember = null!;
    bool isPlaying, isOver;
    Room room => Object.GetAbove<Room>()!;

    protected override void Frame()
    {
        foreach (var (picture, madeAt) in footprints)
        {
            float wetness = Math.Clamp((float)(madeAt + WetTime - Time.Now) / DryTime, 0, 1);
            picture.Colour = new(wetness, wetness, wetness, wetness);
        }
        if (isOver || isPlaying || room.isLiveMonsters || !IsHeroWithin(Position, new(NearDistance))) return;
        isPlaying = true;
        StartRoutine(Play());
    }

    static bool IsHeroWithin(Vector2 place, Vector2 reach) =>
        PlayerManager.instancePlayer is { isDead: false } hero && Math.Abs(hero.Position.X - place.X) < reach.X
            && Math.Abs(hero.Position.Y - place.Y) < reach.Y;

    IEnumerator<Wait> Play()
    {
        for (int i = 0; i < Squares; i++)
        {
            LandOn(i, isHero: false);
            yield return Wait.Seconds(HopTime);
        }
        LandOn(WaitingPlace, isHero: false);
        yield return Wait.Seconds(2 * HopTime);
        Line(Texts.SmallWetFeet).Run();
        foreach (var it in WaitForHero()) yield return it;
        yield return Wait.Seconds(2 * HopTime);
        if (room.roomPropsContainer.GetBelow<FranticMother>() is { isOpen: false } mother)
            GameUIMessages.DisplayUnitText(Texts.WashYourHandsThePairOfYou, new(0.95f, 0.8f, 0.6f), mother.Object);
        yield return Wait.Seconds(3 * HopTime);
        foreach (var it in RunToPump()) yield return it;
        isOver = true;
        All(remember, Sound("effects/grace"), ChangeStats("Mind+10"), Drop(findings: 40), Later(1, Line(Texts.TwoPairsOfSmallFeetRanOff))).Run();
    }

    /// <summary>Shows the hero one square after the other, until he has been on all. Meanwhile the child hops on the spot.</summary>
    IEnumerable<Wait> WaitForHero()
    {
        next.Active = true;
        for (int i = 0; i < Squares; i++)
        {
            next.Position = SquareAt(i);
            for (float waited = 0; !IsHeroWithin(SquareAt(i), new(SquareSize, 2 * SquareSize)); waited += Time.Delta)
            {
                if (waited > FidgetInterval)
                {
                    waited = 0;
                    LandOn(WaitingPlace, isHero: false);
                }
                yield return Wait.Frame;
            }
            LandOn(i, isHero: true);
        }
        next.Active = false;
    }

    IEnumerable<Wait> RunToPump()
    {
        var pump = room.roomPropsContainer.Find("HandPump")!.Position;
        Vector2 child = SquareAt(WaitingPlace), hero = PlayerManager.instancePlayer?.Position ?? SquareAt(Squares - 1);
        for (int i = 0; i <= Paces; i++)
        {
            PrintPace(child, pump + new Vector2(-0.3f, -0.85f), i, isHero: false);
            PrintPace(hero, pump + new Vector2(-0.95f, -0.8f), i, isHero: true);
            yield return Wait.Seconds(StrideTime);
        }
        water.Position = pump + new Vector2(-0.75f, 0.1f);
        water.Active = true;
        SoundManager.PlayAt("effects/gurgle", pump);
        yield return Wait.Seconds(WashTime);
        water.Active = false;
    }

    /// <summary>Returns the middle of a square, or of the place behind them where the child waits for the hero. This object lies on square 5.</summary>
    Vector2 SquareAt(int square) => Position + new Vector2((square - 5) * SquareSize, 0);

    /// <summary>Leaves a footprint in a square. Every third one is a pair, for both feet, as is the waiting place. The child has lost his left shoe.</summary>
    void LandOn(int square, bool isHero)
    {
        var place = SquareAt(square) + new Vector2(0, isHero ? -0.12f : 0.12f);
        bool isWaiting = square == WaitingPlace;
        if (square % 3 == 2)
        {
            var leftFoot = new Vector2(0, isWaiting ? -0.23f : 0.23f); // the one who waits looks the other way
            Print(place + leftFoot, isWaiting ? 180 : 0, isShod: isHero);
            Print(place - leftFoot, isWaiting ? 180 : 0, isShod: true);
        }
        else Print(place, 0, isShod: isHero);
        SoundManager.PlayAt("effects/step_water", place);
    }

    /// <summary>Leaves the footprint of one of the <see cref="Paces"/> from one place to another.</summary>
    void PrintPace(Vector2 from, Vector2 to, int pace, bool isHero)
    {
        var way = (to - from).Normalized();
        bool isLeft = pace % 2 == 0;
        var middle = Vector2.Lerp(from, to, (float)pace / Paces); // between both feet
        Print(middle + new Vector2(-way.Y, way.X) * (isLeft ? 0.1f : -0.1f), AngleHelper.Vector2EulerZ(way), isShod: isHero || !isLeft);
        SoundManager.PlayAt("effects/step_water", middle, volume: 0.7f);
    }

    void Print(Vector2 place, float angle, bool isShod)
    {
        var print = Object.AddChild("Print");
        print.Position = place;
        print.LocalRotation = angle;
        var sprite = Sheet.Load("world/innsmouth").Sprites[isShod ? "small_shoe" : "small_foot"];
        footprints.Add((print.Add(new SpriteRenderer { Sprite = sprite, SortingLayer = Sorting.Floor, Order = 40 }), Time.Now));
    }

    /// <summary>Lets the game begin again if the hero left in the middle of it.</summary>
    protected override void SwitchedOff()
    {
        isPlaying = next.Active = water.Active = false;
        foreach (var (picture, _) in footprints) picture.Object.Destroy();
        footprints.Clear();
    }
}
