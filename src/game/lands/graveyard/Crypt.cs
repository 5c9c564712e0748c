using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A tomb whose keyhole asks who is there. At the right answer its doors are gone.</summary>
public sealed class CryptEntrance : Component, IInteractiveItem, IAnswerCallback
{
    const string finish = "Finish";

    /// <summary>The closed doors, before what is behind them.</summary>
    public SpriteRenderer mainSprite = null!;
    public SpriteOutline? outline;
    public GamePlayEvent startDialogue = null!;
    public bool isCanBeUsed = true, isOpen;

    public Vector2 position => Position - new Vector2(0, 0.4f);
    public bool isActivate => isOpen;

    /// <summary>It hears nothing while anybody fights.</summary>
    public void Use(UnitPlayer player)
    {
        if (isCanBeUsed && !isOpen && Object.GetAbove<Room>() is { isLiveMonsters: false, isBlockedDoorInRoom: false }) startDialogue.Run(this);
    }

    public void ShowOutline(bool isShow)
    {
        if (isCanBeUsed) outline?.SetActive(isShow && !isOpen);
    }

    public void Call(string word)
    {
        if (word == finish) Open();
    }

    public void Open()
    {
        isOpen = true;
        mainSprite.Enabled = false;
        outline?.SetActive(false);
        this.MarkQuest(false);
    }
}

/// <summary>
/// The Crypt to Let. First come those who want to view it. Then its keyhole asks the Witch who sent her, and Mr. Tull who he is.
/// </summary>
public static class CryptToLet
{
    const string Candles = ScrubbedStone.Candles;

    public static readonly Template
        Entrance = new("Graveyard/CryptEntrance", it =>
        {
            GraveyardProps.CryptEntrance.Extend(it);
            var closed = it.Get<SpriteRenderer>()!;
            var behind = it.AddChild("Behind");
            behind.Add(new SpriteRenderer { Sprite = StoryThings.Picture("churchyard/crypt_open"), SortingLayer = Sorting.Player });
            behind.Add(new SpriteOrder { sortingOrderTweak = -1 });
            it.Get<RoomItem>()!.isQuestObject = true;
            CryptEntrance crypt = new() { mainSprite = closed, outline = it.Add<SpriteOutline>() };

            AnswerItem parish = Answer(12512, it.Says(12515)), nobody = Answer(12513, it.Says(12515));
            var ledger = it.Once(crypt.Open, "Ledger");
            var sisters = Answer(12514, Talk(12510, "", 12516, Answer(12517, ledger, Register("Parish Ledger, 1692", "w1")).Word("Finish")));
            GamePlayEvent shut = Talk(12510, "", 12511, parish, nobody), known = Talk(12510, "", 12511, parish, nobody, sisters);

            var opened = it.Once(crypt.Open, "EmptyPlot");
            var empty = Answer(12606, opened, Do(() => LetOut(it))).Word("Finish");
            GamePlayEvent tull = Talk(12600, "", 12601, Answer(12602, it.Says(12604)), Answer(12603, Talk(12600, "", 12605, empty)));

            bool isSung = false;
            it.WhenSwitched(Candles, () => isSung = true);
            crypt.startDialogue = Do(() => (IsTull ? tull : isSung ? known : shut).Run(crypt));
            it.Add(crypt);
        }),

        /// <summary>Three pairs, each rung in: from the left gate, from the right one, from both.</summary>
        Viewings = new("Graveyard/Viewings", it =>
        {
            Vector2 left = new(-6.6f, 0), right = new(6.4f, 0.3f), step = new(0, 1.2f);
            Latecomers viewings = new()
            {
                warning = 2,
                coming =
                [
                    new(3, Parish.Mourner, left, left + step, left - step), new(11, Parish.Caroller, right, right - step, right + step),
                    new(19, Parish.CarolSinger, left, right, left + step, right - step, right + step),
                ],
                OnWarn = one => SoundManager.PlayAt(AudioClip.LoadTakes("effects/grave_bell"), it.Position + one.places[0]),
            };
            it.Add(viewings);
            it.Add(new EnterToRoomEventTrigger { OnEnterRoom = viewings.Begin, delay = 0.5f });
        });

    static bool IsTull => HeroPropertyManager.GetCurrenStorytHero().heroType == HeroType.Ghoul;

    /// <summary>It had ordered the funeral. His headstone is what it leaves.</summary>
    static void LetOut(SceneObject it)
    {
        var lodger = it.GetAbove<Room>()!.AddEnemy(WildGhoul.Template, it.Position + new Vector2(0, -1.2f));
        lodger.alwaysSeePlayer = true;
        lodger.OnDie += () => All(Line(12607), Register("His Own Headstone", "g1")).Run(it.Get<CryptEntrance>());
    }
}

/// <summary>One of three stones without a name. Lit, it tells how a woman laughed; whoever else comes into its light stands and listens.</summary>
public sealed class ScrubbedStone : Component
{
    public const string Candles = "Candles";
    const float Light = 1.7f, Spell = 2.5f, Pause = 7;

    public SceneObject wax = null!;

    /// <summary>The third has been lit, now; not in a zone that is resumed.</summary>
    public Action OnThird = () => { };

    readonly Dictionary<UnitEnemy, double> listened = [];
    Room room = null!;

    public bool isLit { get; private set; }

    public void Burn(bool isNow)
    {
        isLit = wax.Active = true;
        if (!Object.GetAbove<Room>()!.Object.AllBelow<ScrubbedStone>(inactiveToo: true).TrueForAll(it => it.isLit)) return;
        Switch(Candles).Run();
        if (isNow) OnThird();
    }

    protected override void Wake() => Skeleton.Template.Foresee();
    protected override void FirstFrame() => room = Object.GetAbove<Room>()!;

    protected override void Frame()
    {
        if (!isLit || !room.isLiveMonsters) return;
        foreach (var it in room.enemyList)
        {
            if (it.isDead || Vector2.Distance(it.Position, Position) > Light || listened.TryGetValue(it, out double until) && Time.Now < until) continue;
            listened[it] = Time.Now + Pause;
            room.Heed(one => one == it, Spell, Position);
            return;
        }
    }

    static Template Make(string whose, Template stone, int answer, int laugh) => new("Graveyard/StoneOf" + whose, it =>
    {
        it.BeUsable(stone);
        var wax = GraveyardProps.StoneCandle.Instantiate(new(0.1f, -0.35f), parent: it);
        wax.Active = false;
        ScrubbedStone candle = new() { wax = wax };
        var burn = it.Once(() => candle.Burn(isNow: false), $"StoneOf{whose}, lit");
        it.Asks(Talk(12500, "", 12501, Answer(answer, burn, Sound("effects/heal"), Line(laugh), Do(() => candle.Burn(isNow: true))).Ends(), Answer(12264)));
        var (geese, friends) = (Sound("effects/geese"), Come(Skeleton.Template, [.. Enumerable.Range(0, 6).Select(i => AngleHelper.GetPos(new(0, -3), i * 60, 2.6f))]));
        candle.OnThird = () => All(Later(2.5f, Line(12508), geese), Later(4, friends)).Run(candle);
        it.Add(candle);
    });

    public static readonly Template[] Stones =
    [
        Make("Ann", GraveyardProps.ScrubbedStone, 12502, 12505), Make("Joan", GraveyardProps.ScrubbedStone2, 12503, 12506),
            Make("Bridget", GraveyardProps.ScrubbedStone3, 12504, 12507),
    ];
}
