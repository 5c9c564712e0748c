using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>One of three gravestones on which the hero can light a candle. Enemies in its light stand still. The third candle starts a fight.</summary>
public sealed class ScrubbedStone : Component
{
    public const string Candles = "Candles"; // the switch that goes on when all three candles burn
    const float LightRadius = 1.7f; // tiles
    const float StandTime = 2.5f, FreeTime = 7; // seconds that an enemy stands still, and until the same candle can stop it again

    public static readonly Template[] Stones =
    [
        Make("Ann", GraveyardProps.ScrubbedStone, Texts.LightOneForAnn, Texts.AnnLaughedLikeAGate),
        Make("Joan", GraveyardProps.ScrubbedStone2, Texts.LightOneForJoan, Texts.JoanLaughedBehindHerHand),
        Make("Bridget", GraveyardProps.ScrubbedStone3, Texts.LightOneForBridget, Texts.BridgetLaughedLast),
    ];

    static Template Make(string whose, Template stone, int answer, int laugh) => new("Graveyard/StoneOf" + whose, it =>
    {
        it.BeUsable(stone);
        var wax = GraveyardProps.StoneCandle.Instantiate(new(0.1f, -0.35f), parent: it);
        wax.Active = false;
        ScrubbedStone candle = new() { wax = wax };
        var markLit = it.MarkDone(restore: () => candle.Burn(isJustLit: false), $"StoneOf{whose}, lit");
        it.Asks(Talk(Texts.ScrubbedStone, "", Texts.SomebodyHasUsedSand,
            Answer(answer, markLit, Sound("effects/heal"), Line(laugh), Do(() => candle.Burn(isJustLit: true))).Ends(),
            Answer(Texts.NotToday)));
        var fight = Fight();
        candle.OnThird = () => fight.Run(candle);
        it.Add(candle);
    });

    static GamePlayEvent Fight()
    {
        Vector2[] circle = [.. Enumerable.Range(0, 6).Select(i => AngleHelper.GetPos(new(0, -3), i * 60, 2.6f))];
        return All(Later(2.5f, Line(Texts.ThereNowTheyCanHearEach), Sound("effects/geese")),
            Later(4, Come(Skeleton.Template, circle), Do(() => ZoneManager.instance!.StartBattleMusic())));
    }

    public SceneObject wax = null!; // the candle and its light

    /// <summary>Called when the third stone has just been lit, but not when a saved zone is loaded.</summary>
    public Action OnThird = () => { };

    readonly Dictionary<UnitEnemy, double> freeUntil = []; // when this candle can stop an enemy again
    Room room => field ??= Object.GetAbove<Room>()!;

    public bool isLit { get; private set; }

    protected override void Wake() => Skeleton.Template.Preload();

    public void Burn(bool isJustLit)
    {
        isLit = wax.Active = true;
        if (!room.Object.AllBelow<ScrubbedStone>(inactiveToo: true).TrueForAll(it => it.isLit)) return;
        Switch(Candles).Run();
        if (isJustLit) OnThird();
    }

    /// <summary>Stops an enemy who has come into the light.</summary>
    protected override void Frame()
    {
        if (!isLit || !room.isLiveMonsters) return;
        foreach (var it in room.enemyList)
        {
            bool isInLight = !it.isDead && Vector2.Distance(it.Position, Position) <= LightRadius;
            if (!isInLight || Time.Now < freeUntil.GetValueOrDefault(it)) continue;
            Stop(it);
            return;
        }
    }

    void Stop(UnitEnemy enemy)
    {
        freeUntil[enemy] = Time.Now + FreeTime;
        room.CallEnemies(it => it == enemy, StandTime, Position);
    }
}
