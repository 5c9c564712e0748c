using LanternsBelow.GamePlayEvents;
using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What the Witch and the Thief meet among the drawers: a debt from 1690, and Mr. Tull at supper.</summary>
public static class CatacombsVisitors
{
    static readonly Template Glass = new Template("Catacombs/Glass", it => it.BeThing("still", new(1.9f, 0.6f))).Breakable(25, of: "glass");

    static Template LeftBy(HeroType hero, string name, int line) => new("Catacombs/" + name, it =>
    {
        Chest.Common.Instantiate(parent: it);
        it.MetOnce(2.5f, Line(line));
        it.Add(new CheckUnlockHero { heroType = hero, OnLock = () => it.Active = false });
    });

    public static readonly Template
        MrTull = new("Catacombs/MrTull", it =>
        {
            it.AddPerson("ghoulpc");
            it.Get<RoomItem>()!.isQuestObject = true;
            QuestCloseObject tull = new();
            var plate = Ask(1041, "hammock_napkin", 11225, 11226, "Toe Tag");
            var greeting = Talk(1041, "ghoul", 11220, Answer(11224, plate).With("Toe Tag"), Answer(11223));
            greeting.dialogProperty.heroOptions.Add(new(HeroType.Witch, 11221));
            tull.closeEvent = greeting;
            tull.events = [Talk(1041, "ghoul", 11227, Answer(11228, Do(() => it.Active = false), Joins(HeroType.Ghoul, 2633)))];
            it.Add(tull);
            it.Add(new CheckUnlockHero
            {
                heroType = HeroType.Ghoul, OnUnlock = () =>
            {
                it.Active = false;
                tull.LoseMark();
            }
            });
        }),

        /// <summary>For whoever comes when they have gone.</summary>
        ProfessorsLuggage = LeftBy(HeroType.Professor, "ProfessorsLuggage", 11150), TullsThanks = LeftBy(HeroType.Ghoul, "TullsThanks", 11229),

        /// <summary>It keeps the Debtor in company. Where he falls lies his funnel.</summary>
        DebtorsBottle = new("Catacombs/DebtorsBottle", it =>
        {
            SpawnerBottle bottle = new() { enamies = [ConstructFast.Template], rangeSpawn = 1.6f, timeDelay = 5, timeRandomCofDelay = 3, limitAliveEnemy = 3 };
            int friends = 0;
            bottle.OnSpawnEnemy = () => { if (++friends == 2) Line(11604).Run(bottle); };
            it.Add(new QuestWaitAction
            {
                waitSeconds = 1, isLoop = true,
                OnWait = () => { if (it.GetAbove<Room>()?.enemiesContainer.GetBelow<Alchemist>() is { isDead: false }) bottle.CheckSpawnEnemy(); }
            });
            it.Add(bottle);
            it.Add(new QuestRoomItemStateHelper { roomItem = Glass.Instantiate<RoomProperty>(parent: it), OnDestroy = bottle.BottleDestroy });
            RoomQuietTrigger paid = new();
            paid.gamePlayEvents = [it.Once(() => paid.isUsed = true), Find(items: "Alchemist's Funnel")];
            it.Add(paid);
        }),

        QuestItemWall = new("Catacombs/QuestItemWall", it =>
        {
            it.Add(new BoxCollider { Size = new(1.8f, 0.5f) });
            it.Layer = Layers.Item;
            it.Add(new RoomItem { isQuestObject = true, obscuresWall = true });
            var shut = it.AddThing("Shut", "label_rack", default, default);
            var open = it.AddThing("Open", "label_rack_full", default, default);
            open.Active = false;
            it.Add(new SpriteOutline { source = shut.Get<SpriteRenderer>() });
            var request = Ask(11600, "label_rack", 11601, 11602, "Alchemist's Funnel");
            request.data.successfulEvents = [Line(11603), Register("The Alchemist's Last Bottle", "w2")];
            QuestItemWall wall = new() { activeState = shut, disableState = open, gamePlayEvent = request };
            it.Add(new QuestStatusHelper { questKey = "WallOfDeposits", OnActivate = wall.Open });
            it.Add(wall);
        });
}
