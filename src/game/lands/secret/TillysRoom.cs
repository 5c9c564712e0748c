using LanternsBelow.StorePlatfroms;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A secret room at the bottom of the dry well in the hub, where the shopkeeper Ardenvell sits. When the hero has lit five paper lanterns there, Ardenvell asks
/// for a name, which the text of the last lantern tells.
/// </summary>
public static class TillysRoom
{
    const int FirstPicture = Texts.Ship; // the text about the first lantern's picture; the others follow it

    static readonly Colour unlit = new(0.55f, 0.5f, 0.6f);

    /// <summary>Where each lantern throws its picture, seen from the lantern: on the wall above it, or on the floor below.</summary>
    static readonly Vector2[] thrown = [new(0.9f, 2.15f), new(-0.15f, 2), new(1.75f, -0.9f), new(-1.9f, -0.9f), new(-0.35f, 1.9f)];

    public static readonly Asset<ZoneConfig> Zone = new("Zones/Secret_Nursery", () => new()
    {
        localizationZoneName = Texts.SmallRoom, landscape = "Mansion", rooms = [RoomConfig.Load("secret/small_room")],
        songs = [AudioClip.Load("music/explore_mansion_4")],
    });

    public static readonly Template[] Lanterns = [.. Enumerable.Range(0, 5).Select(i => new Template($"Tilly/Lantern{i + 1}", it =>
    {
        it.BeUsable("paper_lantern", new(0.4f, 0.3f));
        it.Get<SpriteRenderer>()!.Colour = unlit;
        var light = it.AddFlame(new(0, 0.5f), radius: 4.5f, isLit: false);
        var cut = it.AddChild("Cut", thrown[i]);
        cut.Add(new SpriteRenderer
        {
            Sprite = StoryThings.Picture($"cut_{i + 1}"), SortingLayer = thrown[i].Y > 0 ? Sorting.Walls : Sorting.Floor, Order = 90, Colour = Colour.Clear,
        });
        cut.Add<ThrownPicture>();
        cut.Active = false;
        it.UsedOnce(Sound("effects/heal"), Line(FirstPicture + i)).OnOpen = () =>
        {
            it.Parent!.GetBelow<ArdenvellSecret>(inactiveToo: true)?.Count();
            light.Enabled = true;
            it.Get<SpriteRenderer>()!.Colour = Colour.White;
            cut.Active = true;
        };
    }))];

    public static readonly Template
        Ardenvell = new("Tilly/Ardenvell", it =>
        {
            it.AddPerson("ardenvell");
            var secret = it.Add<ArdenvellSecret>();
            secret.asks = Talk(Texts.Ardenvell, "ardenvell", Texts.ThatIsAllFive,
                Answer(Texts.Tilly, Talk(Texts.Ardenvell, "ardenvell", Texts.TillyYes,
                    Answer(Texts.IllCarryTheLadder,
                        new UnlockStoreAchievement { achievementId = AchivementsId.FIND_ARDENVELL_SECRET, nextEvent = Do(secret.Activate) }))
                        .OnBlack("tilly")));
        }),
        WayUp = new("Tilly/WayUp", it => PortalExit.Home.With(way => way.Get<PortalExit>()!.exitType = ExitType.ActivateOnStart).Extend(it));
}

/// <summary>A picture that a lantern throws. It appears slowly, and flickers with the flame.</summary>
public sealed class ThrownPicture : Component
{
    const float FadeTime = 1.8f; // seconds
    const float FullAlpha = 0.85f;

    float time;

    protected override void Frame()
    {
        time += Time.Delta;
        Get<SpriteRenderer>()!.Colour = Colour.White with { A = FullAlpha * Math.Min(1, time / FadeTime) * (0.94f + 0.06f * MathF.Sin(time * 7)) };
    }
}

/// <summary>Ardenvell with his back to the door, who asks for a name once all five lanterns are lit.</summary>
public sealed class ArdenvellSecret : Component
{
    const float SilenceTime = 4; // seconds after the last lantern

    public GamePlayEvent asks = null!;
    int lit;
    float silentFor;

    /// <summary>Counts a lantern, also one that was lit before the game was left.</summary>
    public void Count() => lit++;

    protected override void Frame()
    {
        if (lit < TillysRoom.Lanterns.Length || silentFor >= SilenceTime || !GamePlayStateManager.IsHeroFree) return;
        silentFor += Time.Delta;
        if (silentFor >= SilenceTime) asks.Run(this);
    }

    public void Activate()
    {
        GlobalTime.SetActivePause(false);
        GameplayUIManager.Inst?.ShowCreditsScreen();
    }
}
