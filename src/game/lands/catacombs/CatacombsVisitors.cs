using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Things in the Witch's and the Thief's catacombs: Mr. Tull, a ghoul who can join the heroes, and the belongings of the Debtor, an alchemist
/// who is fought there.
/// </summary>
public static class CatacombsVisitors
{
    static readonly Template Glass = new Template("Catacombs/Glass", it => CatacombsProps.GreatCarboy.Extend(it)).Breakable(25, of: "glass")
        .With(it => it.Get<RoomProperty>()!.isWanted = true); // the hero has to break it

    static Template LeftBy(HeroType hero, string name, int line) => new("Catacombs/" + name, it =>
    {
        Chest.Common.Instantiate(parent: it);
        it.MetOnce(2.5f, Line(line));
        it.Add(new CheckUnlockHero { heroType = hero, OnLock = () => it.Active = false });
    });

    public static readonly Template
        /// <summary>A ghoul who asks for a name on a toe tag. When he has one, he joins the heroes.</summary>
        MrTull = new("Catacombs/MrTull", it =>
        {
            it.AddPerson("ghoulpc");
            it.Get<RoomItem>()!.isQuestObject = true;
            QuestCloseObject tull = new();
            var plate = Request(Texts.MrTull, "hammock_napkin", Texts.HeHoldsOutACleanPlate, Texts.ServeIt, "Toe Tag");
            var greeting = Talk(Texts.MrTull, "ghoul", Texts.DoComeInForgiveUs, Answer(Texts.IHaveBroughtYouAName, plate).With("Toe Tag"),
                Answer(Texts.IllKeepAnEyeOut));
            greeting.dialogProperty.heroOptions.Add(new(HeroType.Witch, Texts.MrsWickOneOfUs));
            tull.closeEvent = greeting;
            // when he has been served the toe tag
            tull.events = [Talk(Texts.MrTull, "ghoul", Texts.HeReadsItTwiceAndFolds,
                Answer(Texts.ShallWe, Do(() => it.Active = false), Joins(HeroType.Ghoul, Texts.MrTullWillComeAlong)))];
            it.Add(tull);
            it.Add(new CheckUnlockHero { heroType = HeroType.Ghoul, OnUnlock = Leave });

            void Leave()
            {
                it.Active = false;
                tull.LoseMark();
            }
        }),

        /// <summary>Chests that the Professor and Mr. Tull have left here, once they have joined the heroes.</summary>
        ProfessorsLuggage = LeftBy(HeroType.Professor, "ProfessorsLuggage", Texts.EmptyCell),
        TullsThanks = LeftBy(HeroType.Ghoul, "TullsThanks", Texts.SupperIsOver),

        /// <summary>A bottle out of which enemies come to help the Debtor, as long as he lives. After the fight the hero finds his funnel.</summary>
        DebtorsBottle = new("Catacombs/DebtorsBottle", it =>
        {
            SpawnerBottle bottle = new() { enamies = [ConstructFast.Template], rangeSpawn = 1.6f, timeDelay = 5, timeRandomCofDelay = 3, limitAliveEnemy = 3 };
            int sent = 0;
            bottle.OnSpawnEnemy = () =>
            {
                sent++;
                if (sent == 2) Line(Texts.HeKeepsHisFriendsInABottle).Run(bottle); // a hint, when the bottle opens again
            };
            it.Add(new QuestWaitAction { waitSeconds = 1, isLoop = true, OnWait = Send });
            it.Add(bottle);
            it.Add(new QuestRoomItemStateHelper { roomItem = Glass.Instantiate<RoomProperty>(parent: it), OnDestroy = bottle.BottleDestroy });
            RoomQuietTrigger paid = new();
            paid.gamePlayEvents = [it.MarkDone(restore: () => paid.isUsed = true), Drop(items: "Alchemist's Funnel")];
            it.Add(paid);

            void Send()
            {
                if (it.GetAbove<Room>()?.enemiesContainer.GetBelow<Alchemist>() is { isDead: false }) bottle.CheckSpawnEnemy();
            }
        }),

        /// <summary>A wall with a hole for the Debtor's funnel: put in there, it is rewarded.</summary>
        QuestItemWall = new("Catacombs/QuestItemWall", it =>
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
