using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Six zoogs, small thieving animals, who let the hero pass if he pays with money, findings or health. For findings he also gets a charm, and for health a
/// chest. If he pays nothing or hits one of them, they fight.
/// </summary>
public static class ZoogMarket
{
    static readonly Vector2[] stands = [new(-3.6f, 2.4f), new(-0.8f, 2.7f), new(3.4f, 2.3f), new(-5.6f, -0.5f), new(5.8f, -0.8f), new(2.1f, -1.5f)];

    public static readonly Template Template = new("Jungle/ZoogMarket", it =>
    {
        it.BeUsable(JungleProps.ZoogMarket);
        var doors = it.Add(new QuestLockDoor { isLock = true });
        it.Add(new MiniQuestHelper { templateName = "EmptyPan" }); // counts the sales
        EnemyNPC[] zoogs = [.. stands.Select(at =>
            it.AddEnemyNPC(at == stands[^1] ? ZoogMage.Template : ZoogFighter.Template, at, isMirrored: at.X > 0, name: "Zoog"))];
        foreach (var zoog in zoogs) zoog.Get<Animator>()!.SetBool("Idle", true);
        var barkers = it.Add(new Barkers { zoogs = zoogs });
        GamePlayEvent epicChest = it.AddGift(new(0, -1.4f), ChestType.EpicChest), commonChest = it.AddGift(new(1.6f, -1.4f), ChestType.CommonChest);

        var markPaid = it.MarkDone(restore: ShowPaid, "EmptyPanPaid");
        var markFought = it.MarkDone(restore: EndMarket, "EmptyPanFought");
        var fight = it.Add(new EnemySpot { enemies = zoogs, OnAttack = () => barkers.Say(Texts.ShortWeight) });
        fight.OnFallen = () =>
        {
            EndMarket();
            doors.Unlock();
            All(markFought, commonChest).RunAt(it);
        };

        GamePlayEvent peace = All(Sound("effects/coin"), markPaid, Do(ShowPaid), Do(doors.Unlock), Do(() => barkers.Say(Texts.ComeAgain)));
        it.Add<OnlyInPeace>();
        it.Asks(Talk(Texts.EmptyPan, "", Texts.SixZoogsOnePairOfScales, Answer(Texts.NothingTodayForYou, Do(fight.AttackPlayer)),
            Answer(Texts.SixtyDollars, peace, Line(Texts.LevelTheyGoBackToShouting)).Costs(money: 60).Ends(),
            Answer(Texts.EightyFindings, peace, Line(Texts.TheyWeighWhatIKnow), Drop(items: "Healers Charm")).Costs(findings: 80).Ends(),
            Answer(Texts.LittleBlood, Do(Bleed), peace, Line(Texts.ThirdOfMeToTheOunce), epicChest).Ends()));

        void EndMarket()
        {
            doors.isLock = false;
            foreach (var zoog in zoogs) zoog.DisableNpc();
            it.Get<QuestCloseObject>()!.SetOpentStatus();
        }

        void ShowPaid()
        {
            doors.isLock = false;
            it.Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("jungle/zoog_market_level");
        }
    });

    /// <summary>Takes nearly a third of the hero's health. A third could leave an injury, and the price never kills him.</summary>
    public static void Bleed()
    {
        var stats = PlayerManager.instancePlayer!.playerStatsManager;
        stats.ChangeHealthValue(-Math.Clamp(stats.health.Value - 1, 0, 0.32f * stats.healthLimit.Value));
    }
}

/// <summary>Makes the zoogs shout prices, one at a time, and seldom once the hero has heard them all.</summary>
public sealed class Barkers : Component
{
    static readonly int[] cries = [Texts.OneCarefulOwner, Texts.LeftShoes, Texts.NoNamesNoRefunds];
    static readonly Colour voice = new(0.85f, 0.8f, 0.6f);

    public EnemyNPC[] zoogs = [];

    float untilNext = 1.5f; // seconds
    int next;

    public void Say(int text)
    {
        GameUIMessages.DisplayUnitText(text, voice, Object);
        untilNext = 6;
    }

    protected override void Frame()
    {
        untilNext -= Time.Delta;
        var zoog = zoogs[next % zoogs.Length];
        if (untilNext > 0 || zoog.isSpawnedEnemy) return;
        GameUIMessages.DisplayUnitText(cries[next % cries.Length], voice, zoog.Object);
        next++;
        untilNext = next < cries.Length ? Rng.Real(4, 7) : Rng.Real(16, 28);
    }
}
