using static LanternsBelow.Props;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things that can be done in Innsmouth besides its stories.</summary>
public static class TownThings
{
    public static readonly Template
        /// <summary>The small quest of its room: a thing under a sheet weighs exactly what the hero weighs. If he finds that out, a chest opens.</summary>
        CatchScale = new("Innsmouth/CatchScale", it =>
        {
            it.BeUsable(Solid("innsmouth", "catch_scale", width: 1.8f, depth: 0.6f));
            var chest = it.AddChild("Below it", at: new(0, -0.6f)).Add(new Chest { type = ChestType.RareChest });
            chest.Object.Add<ItemDropper>();
            chest.Object.Add(new SpriteRenderer());
            var putBack = Answer(Texts.PutTheSheetBack);
            var sameWeight = Talk(Texts.StrangeCatch, "", Texts.SameToTheOunce,
                Answer(Texts.ThatsMe, Do(chest.Open), Later(1, Line(Texts.MyNameOnTheLidSpelledRight))).Ends(), putBack);
            var weighCatch = Talk(Texts.StrangeCatch, "", Texts.NeedleStops, Answer(Texts.NowTheCatch, Sound("effects/chain"), sameWeight), putBack);
            var weighHero = Answer(Texts.StepOn, Sound("effects/chain"), weighCatch);
            it.Asks(Talk(Texts.StrangeCatch, "", Texts.ItLiesUnderAWetSheet, weighHero, putBack));
            it.Add(new MiniQuestHelper { templateName = "CatchScale" });
        }),
        GoldStack = new("Innsmouth/GoldStack", it =>
        {
            it.BeUsable(Solid("innsmouth", "gold_stack", width: 1.7f, depth: 0.8f, front: 0.4f).Lit(new(0, 0.3f), new(1.5f, 1.1f, 0.4f), 4.5f));
            it.UsedOnce(Sound("effects/coin"), Drop(items: "Refinery Gold"), Line(Texts.EveryBarHasADateOnIt));
        }),
        WashBasin = new("Innsmouth/WashBasin", it => it.MetOnce(distance: 2, Line(Texts.SoapATowelColdWater))),

        /// <summary>A newsreel that reports where the hero died last.</summary>
        Newsreel = new("Innsmouth/Newsreel", it =>
        {
            it.BeUsable(Hung("innsmouth", "newsreel"), area: new(2, 1.6f));
            var reel = Enumerable.Range(0, 8).Select(i => Sheet.Load("world/innsmouth").Sprites[i == 0 ? "newsreel" : $"newsreel{i}"]);
            var pause = Enumerable.Repeat(reel.Last(), 7);
            it.Add(new AnimationLoop { sprites = [.. reel, .. pause], timeDelay = 0.16f });
            it.AddChild("Light", at: new(0, -1.2f)).Add(new Lamp { Colour = new(0.9f, 0.95f, 1.1f), Radius = 6, Height = 1.2f, Flicker = 0.5f });
            it.UsedOnce(Do(() =>
            {
                int zoneName = GameAchievemntsController.data.GetIntValue(GamePlayStateManager.LastDeath); // number of a text
                var words = zoneName == 0
                    ? LocalizationManager.GetText(Texts.NoDeathsThisWeek)
                    : LocalizationManager.GetText(Texts.ThatIsMeInIDontCare).Fill(LocalizationManager.GetText(zoneName));
                GameUIMessages.DisplayUnitText(words, new(0.93f, 0.88f, 0.74f), PlayerManager.instancePlayer!.Object);
            }));
        }),

        /// <summary>What the merchant Ardenvell says when the hero meets him in this land.</summary>
        ArdenvellByTheSea = new("Innsmouth/ArdenvellByTheSea",
            it => it.MetOnce(distance: 2.6f, it.Says(Texts.IKeptSomethingByTheSea), Later(5, it.Says(Texts.FogIsNotForSale))));

    /// <summary>The fish from a broken tank, and a puddle of its water.</summary>
    static readonly Template tankFish = new("Props/TankFish", it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/innsmouth").Sprites["wet_boards"], SortingLayer = Sorting.Floor, Order = 12 });
        it.AddChild("Fish").Add(new SpriteRenderer { Sprite = Sheet.Load("world/innsmouth").Sprites["tank_fish"], SortingLayer = Sorting.Floor, Order = 30 });
        it.Add<TankFish>();
    });

    internal static Template Inhabited(this Template tank) => tank.With(it => it.Get<RoomProperty>()!.remnantsObj = tankFish);
}

/// <summary>A fish on the floor that always turns to the hero.</summary>
public sealed class TankFish : Component
{
    SpriteRenderer fish = null!;

    protected override void Wake() => fish = Object.Find("Fish")!.Get<SpriteRenderer>()!;

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is { } hero) fish.FlipX = hero.Position.X > Position.X;
    }
}
