using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What the Debtor has left, an alchemist who is fought in the catacombs: a bottle with his friends, and a funnel that a wall pays for.</summary>
public static class AlchemistsDebt
{
    static readonly Template Glass = new Template("Catacombs/Glass", it => CatacombsProps.GreatCarboy.Extend(it)).Breakable(25, of: "glass")
        .With(it => it.Get<RoomProperty>()!.isWanted = true); // the hero has to break it

    public static readonly Template
        /// <summary>A bottle out of which enemies come to help the Debtor, as long as he lives. After the fight the hero finds his funnel.</summary>
        DebtorsBottle = new("Catacombs/DebtorsBottle", it =>
        {
            SpawnerBottle bottle = new() { enamies = [ConstructFast.Template], rangeSpawn = 1.6f, timeDelay = 5, timeRandomCofDelay = 3, limitAliveEnemy = 3 };
            int enemiesSent = 0;
            bottle.OnSpawnEnemy = () =>
            {
                enemiesSent++;
                if (enemiesSent == 2) Line(Texts.HeKeepsHisFriendsInABottle).Run(bottle); // a hint, when the bottle opens again
            };
            it.Add(new QuestWaitAction { waitSeconds = 1, isLoop = true, OnWait = SendEnemy });
            it.Add(bottle);
            it.Add(new QuestRoomItemStateHelper { roomItem = Glass.Instantiate<RoomProperty>(parent: it), OnDestroy = bottle.BottleDestroy });
            RoomQuietTrigger afterFight = new();
            afterFight.gamePlayEvents = [it.MarkDone(restore: () => afterFight.isUsed = true), Drop(items: "Alchemist's Funnel")];
            it.Add(afterFight);

            void SendEnemy()
            {
                if (it.GetAbove<Room>()?.enemiesContainer.GetBelow<Alchemist>() is { isDead: false }) bottle.CheckSpawnEnemy();
            }
        }),

        /// <summary>A wall with a hole for the funnel: put in there, it is rewarded.</summary>
        WallOfDeposits = new("Catacombs/QuestItemWall", it =>
        {
            it.Add(new BoxCollider { Size = new(1.8f, 0.5f) });
            it.Layer = Layers.Item;
            it.Add(new RoomItem { isQuestObject = true });
            var shut = it.AddThing("Shut", "label_rack", at: default, size: default);
            var open = it.AddThing("Open", "label_rack_full", at: default, size: default);
            open.Active = false;
            it.Add(new SpriteOutline { source = shut.Get<SpriteRenderer>() });
            var request = Request(Texts.WallOfDeposits, "label_rack", Texts.HoleTheShapeOfAFunnel, Texts.PutTheFunnelIn, "Alchemist's Funnel");
            request.data.successfulEvents =
                [Line(Texts.WithInterest), Drop(money: 70, items: "Tallow Dip"), Register("The Alchemist's Last Bottle", HeroType.Witch, sideStory: 2)];
            QuestItemWall wall = new() { activeState = shut, disableState = open, gamePlayEvent = request };
            it.Add(new QuestStatusHelper { questKey = "WallOfDeposits", OnActivate = wall.Open });
            it.Add(wall);
        });
}

/// <summary>A bottle out of which enemies come, but only a few at once. When it breaks, they die.</summary>
public sealed class SpawnerBottle : Component
{
    public Template[] enamies = [];
    public float rangeSpawn = 1; // tiles from the bottle within which they appear, to each side
    public float timeDelay, timeRandomCofDelay; // seconds from one enemy to the next, and at most so many more, by chance
    public int limitAliveEnemy = 5;
    public Action OnSpawnEnemy = () => { };

    readonly List<UnitEnemy> spawnedEnemies = new(20);
    double nextSpawnTime;
    bool isDestroy;

    public bool isCanSpawnEnemy() => spawnedEnemies.Count(it => !it.isDead) < limitAliveEnemy;

    public void CheckSpawnEnemy()
    {
        if (!isDestroy && Time.Now > nextSpawnTime && isCanSpawnEnemy()) SpawnEnemy();
    }

    public void SpawnEnemy()
    {
        nextSpawnTime = Time.Now + timeDelay + Rng.Real(0, timeRandomCofDelay);
        var template = enamies[Rng.Int(0, enamies.Length)];
        float x = Rng.Real(-1, 1), y = Rng.Real(-1, 1);
        spawnedEnemies.Add(ZoneManager.instance!.actualRoom!.AddEnemy(template, Position + new Vector2(x, y) * rangeSpawn));
        OnSpawnEnemy();
    }

    public void BottleDestroy()
    {
        if (isDestroy) return;
        isDestroy = true;
        foreach (var it in spawnedEnemies)
            if (it.Exists() && !it.isDead) it.Die();
    }
}
