namespace LanternsBelow;

/// <summary>What Shub-Niggurath wants before her last heart beats again: supper, a game of hide-and-seek, and peace from her visitors.</summary>
public sealed partial class ShubNigurrathController
{
    const float WatchedDistance = 8; // tiles; the hero cannot hide from an enemy that is nearer
    const float VisitInterval = 3.5f; // seconds between two groups of visitors
    const float HearingDistance = 4; // tiles from Shub-Niggurath within which visitors make noise
    const float NoiseCost = 3; // each second of noise costs so many more
    const float HugInterval = 6, HugTime = 1.2f; // seconds between two falls of the arm, and until it is lifted again

    int visits; // groups of visitors that have come
    float untilVisit = VisitInterval, untilHug = 1.5f; // seconds

    public bool isDrowsy { get; private set; } // whether the last part of the night has begun, in which Shub-Niggurath has visitors

    static List<UnitEnemy> livingEnemies => Room.enemyList.FindAll(it => !it.isDead && Room.IsEnemy(it.monsterRole));
    HeartYew lastTree => hearts.Find(it => !it.isStopped)!; // the tree with the last heart, once the others are dead

    void PrepareBedtime()
    {
        supper.OnLifted = CallGuards;
        supper.OnSpilt = () => Remark(Texts.SpiltThereIsMore);
        supper.OnDrunk = Drink;
        game.OnFound = Found;
        game.OnStruck = _ => Remark(Texts.OneDoesNotStrikeChildren);
        game.OnLooked = LookElsewhere;
        game.OnRude = () => Remark(Texts.FoundAtOnce);
        game.OnOver = FindHer;
        arm.warning = 1.8f;
        arm.OnCaught = Crush;
    }

    /// <summary>Lets the last heart hold still, and covers the way to it with snow.</summary>
    void LaySupper()
    {
        bareSteps.ForEach(it => it.Active = false);
        for (int i = 0; i < 2; i++) Atmosphere.Snowfall.Instantiate(parent: Object); // three times as dense as before
        lastTree.isBeating = false;
        supper.Lay(altars.Select(it => it - new Vector2(0, 1)));
        KillAllEnemyInRoom();
        ClearFloor();
        ShowShubNiggurathEmotion(shubNiggurath.Cry, Texts.ItIsSnowing);
    }

    /// <summary>Calls two enemies to a bowl that the hero has lifted. One of them is stronger if the altar there is broken.</summary>
    void CallGuards(Vector2 bowl)
    {
        bool isWhole = Object.AllBelow<KeepersAltar>().Exists(it => Vector2.Distance(it.Position, bowl) < 2);
        Remark(isWhole ? Texts.FullBowlOfMilk : Texts.TheirTableIsBroken);
        CallEnemy(isWhole ? Spider.Template : DarkYoung.Template, bowl + new Vector2(-4, -1));
        CallEnemy(Spider.Template, bowl + new Vector2(4, -1));
    }

    void Drink()
    {
        if (isOver) return;
        RestoreMind();
        arm.Take(supper.lap.LocalPosition, TheOldestWood.Bowl);
        int bowlsLeft = supper.bowls.Count;
        if (bowlsLeft == 2) Lay("AidKit_Medium", supper.lap.LocalPosition + new Vector2(-1, -1.5f));
        if (bowlsLeft == 0) Lay("AidKit_Medium", supper.lap.LocalPosition + new Vector2(1, -1.5f));
        ClearFloor();
        if (bowlsLeft == 0) BeginGame();
        else Tale.Line(Texts.SpiltThereIsMore + altars.Count - bowlsLeft).Run(); // after SpiltThereIsMore comes a text for each bowl that she has drunk
    }

    void BeginGame() =>
        Interrupt(All(Pause(0.8f), LookAt(snCamMagnet, CameraSpeed), Do(game.Gather), Pause(1.2f), Do(shubNiggurath.ShutEyes), Do(game.Scatter), Pause(1.6f),
            LookBack(CameraSpeed)));

    /// <summary>Called when the hero has found one of Shub-Niggurath's young. Enemies come as long as others are missing.</summary>
    void Found(LittleOne child)
    {
        if (isOver) return;
        ClearFloor();
        RestoreMind();
        if (child.isShadow) Remark(Texts.ItStoodBehindYouAllTheTime);
        int left = game.missing.Count();
        if (left == 0)
        {
            Interrupt(All(Pause(0.8f), ShowEmotion(() => shubNiggurath.Laugh(1))), () => OfferTree(child.Position));
            return;
        }
        Remark(left == 1 ? Texts.ThreeAreBack : Texts.FoundItSquealsWithJoy);
        var kind = TheOldestWood.Keepers[3 - left]; // each time fewer enemies, of a stronger kind
        for (int i = 0; i < left; i++) CallEnemy(kind, child.Position + new Vector2(i % 2 == 0 ? -4 : 4, i - 1));
    }

    /// <summary>Offers the hero a tree to hide in: of those whose hearts are dead, the one that is farther from a place.</summary>
    void OfferTree(Vector2 from)
    {
        var farthestTree = hearts.Where(it => it.isStopped).MaxBy(it => Vector2.Distance(it.Position, from))!;
        farthestTree.Offer(Hide);
        CallTwo(WhiteMonkey.Template, supper.lap.Position - new Vector2(0, 3));
    }

    /// <summary>Calls two enemies, one at each side of a place.</summary>
    static void CallTwo(Template kind, Vector2 between)
    {
        foreach (int side in (int[])[-1, 1]) CallEnemy(kind, between + new Vector2(5 * side, 0));
    }

    /// <summary>Hides the hero in a tree whose heart is dead, unless an enemy is near.</summary>
    void Hide(HeartYew tree)
    {
        if (isOver) return;
        if (livingEnemies.Exists(it => Vector2.Distance(it.Position, tree.Position) < WatchedDistance))
        {
            Tale.Line(Texts.NotWhileSomebodyIsWatching).Run();
            return;
        }
        tree.Close();
        game.Seek(tree.Position);
        Interrupt(All(Do(() => PlayerManager.instancePlayer!.mainSprite.Enabled = false), Pause(4),
            Do(() => SoundManager.PlayAt("effects/knocking", tree.Position)), Say(Texts.SomebodyIsKnockingFromOutside),
            Pause(2), Do(BeFound), Pause(1.8f), ShowEmotion(shubNiggurath.ShutEyes)), game.LookForHer);
    }

    void BeFound()
    {
        PlayerManager.instancePlayer?.mainSprite.Enabled = true;
        game.GoHome();
        RestoreMind();
    }

    /// <summary>Says what the hero has found instead of Shub-Niggurath, and calls enemies.</summary>
    void LookElsewhere(Vector2 place, int text)
    {
        if (isOver) return;
        Tale.Line(text).Run();
        CallTwo(WhiteMonkey.Template, place - new Vector2(0, 1));
    }

    void FindHer()
    {
        if (isOver) return;
        RestoreMind();
        Interrupt(All(Pause(0.5f), LookAt(snCamMagnet, CameraSpeed), Do(() => shubNiggurath.Laugh(2)), Say(Texts.ThereSheIs), Pause(3),
            Do(shubNiggurath.Cry), Pause(1.2f), LookBack(CameraSpeed), Say(Texts.SheYawnsNowEverybodyComes)), () => isDrowsy = true);
    }

    /// <summary>Calls one group of visitors after another. A visitor near Shub-Niggurath costs time. When all are dead, the last heart beats again.</summary>
    protected override void Frame()
    {
        if (!isDrowsy || isOver || isShown || beating.Any() || PlayerManager.instancePlayer is not { isDead: false }) return;
        var visitors = livingEnemies;
        if (visitors.Exists(it => Vector2.Distance(it.Position, supper.lap.Position) < HearingDistance))
        {
            Remark(Texts.TheyStampAbout);
            clock!.Advance(NoiseCost * Time.Delta);
        }
        if (visitors.Count > 0) FeelAbout();
        else if (visits < TheOldestWood.Keepers.Length) AwaitVisitors();
        else lastTree.isBeating = true;
    }

    void AwaitVisitors()
    {
        untilVisit -= Time.Delta;
        if (untilVisit > 0) return;
        untilVisit = VisitInterval;
        int count = visits == 0 ? 3 : 2;
        for (int i = 0; i < count; i++)
            CallEnemy(TheOldestWood.Keepers[visits], Position + TheOldestWood.Side(new(15.6f, 14 + 0.9f * i), i % 2 == 0), sight: 20);
        visits++;
    }

    /// <summary>Lets Shub-Niggurath's arm fall where the hero stands now. Enemies that are there then die.</summary>
    void FeelAbout()
    {
        untilHug -= Time.Delta;
        if (untilHug > 0) return;
        untilHug = HugInterval;
        Remark(Texts.HalfAsleepSheFeelsAbout);
        arm.Fall(PlayerManager.instancePlayer!.Position - Position, HugTime);
    }

    static void Crush(Unit who)
    {
        if (who is not UnitEnemy) return; // the hero is only hurt
        who.Die();
        who.Object.Add(new FadesAway { delay = 0 });
    }
}
