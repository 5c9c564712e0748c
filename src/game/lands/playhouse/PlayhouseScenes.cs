using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Scenes of the Yellow Playhouse, in the order in which the Thief, Dot Malloy, comes to them. It is her first zone, and teaches what she can do. The fights
/// (<see cref="PlayhouseFights"/>) and the last room (<see cref="TheThirdAct"/>) have files of their own.
/// </summary>
public static class PlayhouseScenes
{
    public static readonly Template
        List = new("Playhouse/List", it => it.EnteredOnce(Talk(Texts.ListOnLavenderPaper, "", Texts.OfficeOfConsolationThanks,
            Answer(Texts.NineteenYearsNoComplaints, Help(HelpPage.Walking))))),

        /// <summary>A bolt made of rope, which the Thief has to cut. It teaches her blade.</summary>
        Bolt = new("Playhouse/Bolt", it =>
        {
            PlayhouseProps.RopeBolt.Extend(it);
            it.Add(new Barrier { blows = 3, hitSound = AudioClip.LoadTakes("effects/hit_cloth"), breakSound = AudioClip.LoadTakes("effects/rope_cut") });
            it.MetOnce(2.2f, Line(Texts.BoltIsARope));
        }),

        /// <summary>A doorkeeper who sleeps beside a photograph, which the Thief can take and bring back.</summary>
        Doorkeeper = new("Playhouse/Doorkeeper", it =>
        {
            it.BeUsable(PlayhouseProps.Doorkeeper);
            it.Add(new Temptation
            {
                offer = Talk(Texts.PhotographInASilverFrame, "", Texts.WomanOnAPierLaughing,
                    Answer(Texts.TakeItFromTheDoorkeeper, Receive(money: Temptation.Price), Line(Texts.HeWakesSmilesAndAsksMe)).Word(Temptation.Takes),
                    Answer(Texts.LeaveItAtThat)),
                regret = Talk(Texts.PhotographInASilverFrame, "", Texts.HeWakesSmilesAndAsksMe, Answer(Texts.LeaveItAtThat),
                    Answer(Texts.PutItBackBesideHim, ChangeStats("Mind+10"), Line(Texts.RosieHeSays)).Costs(money: Temptation.Price).Word(Temptation.Honest)),
            });
        }),

        /// <summary>Jewels. When the Thief takes them, five ushers with torches come: this teaches her smoke, in which she is invisible.</summary>
        Jewels = new("Playhouse/Jewels", it =>
        {
            it.BeUsable(PlayhouseProps.DressingTable);
            var doors = it.Add(new QuestLockDoor { isLock = true });
            var ushers = it.Add(new Latecomers
            {
                coming = [Usher(2, -5.6f, -6), Usher(2.2f, 5.6f, -6), Usher(2.6f, -6, -3.6f), Usher(2.8f, 6, -3.6f), Usher(3.4f, 0, -8.2f)],
            });
            var choice = it.Add<Temptation>();
            var bulbs = it.Add<MirrorBulbs>();
            var smokeHint = it.Reminder(ActionDescriptionInputType.Spell3, Texts.Smoke);
            choice.offer = Talk(Texts.Jewels, "", Texts.BackAfterTheThirdAct, Answer(Texts.TakeThem).Word(Temptation.Takes),
                Answer(Texts.LeaveThem, Line(Texts.FirstThingIEverLeft)).Word(Temptation.Honest));
            choice.OnReturned = doors.Unlock;
            choice.OnTaken = () =>
            {
                Drop(money: TheThirdAct.Jewels).Run(choice);
                choice.End();
                ushers.Begin();
                doors.Unlock();
                bulbs.GoOut();
                SoundManager.PlayAt("effects/call_bell", it.Position);
            };
            ushers.OnWarn = next =>
            {
                if (next != ushers.coming[^1]) return; // only for the last usher: she can hide only once
                smokeHint.Active = true;
                Line(Texts.FiveTorchesAndOneOfMe).Run();
            };
            ushers.OnOver = () => smokeHint.Active = false;
            choice.OnRestored = () =>
            {
                if (choice.isTaken) bulbs.PutOut();
            };
            Struck.Add(it, _ => choice.Take()); // whoever strikes the table breaks it open

            static Latecomers.Arrival Usher(float when, float x, float y) => new(when, PlayhouseEnemies.Usher, new Vector2(x, y));
        }),

        /// <summary>The cloakroom. The Thief can hand in a ticket for a coat, which restores some of her mind and saves the game.</summary>
        Ticket14 = new("Playhouse/Ticket14", it =>
        {
            it.BeUsable(PlayhouseProps.CloakCounter);
            var coat = Talk(Texts.Cloakroom, "", Texts.CoatComesAlongTheRail,
                Answer(Texts.IOnlyCameInToSteal, ChangeStats("Mind+10"), Save(), Later(4, Help(HelpPage.Mind))));
            it.Asks(Talk(Texts.Cloakroom, "", Texts.ThereIsATicketInMyLeft, Answer(Texts.HandItIn, Sound("effects/touch_cloth"), coat).Ends()));
        }),

        /// <summary>The Yellow King, a shopkeeper, who changes dollars into findings. So the player learns that his shop takes those.</summary>
        Change = new("Playhouse/Change", it =>
        {
            var talk = Talk(Texts.YellowKingGivesChange, "yellowking", Texts.WeSellForFindings, Answer(Texts.IllKeepMyThirty),
                Answer(Texts.ChangePlease, Drop(findings: 30)).Costs(money: 30));
            it.MetOnce(3.6f, Do(() =>
            {
                if (it.GetAbove<Room>()!.Object.GetBelow<StallStore>() is { hasLeft: false })
                    All(talk, Later(1.5f, it.Says(Texts.YouTakeThings)), Later(7, it.Says(Texts.WeAdoreAFirstNight))).Run();
            }));
        }),

        /// <summary>
        /// Miss Quill, the prompter. If the Thief thanks her, the fight in <see cref="TheThirdAct"/> is easier. If she takes her spectacles, Miss Quill does
        /// not warn her there.
        /// </summary>
        MissQuill = new("Playhouse/MissQuill", it =>
        {
            it.BeUsable(PlayhouseProps.Prompter);
            it.Add(new Temptation
            {
                offer = Talk(Texts.MissQuillPrompter, "quill", Texts.HushThirtyOneYearsDear,
                    Answer(Texts.ThankYouMissQuill, it.Says(Texts.NobodyEverSaidThat)).Word(Temptation.Honest),
                    Answer(Texts.TakeTheSpectacles, Drop(money: Temptation.Price), Line(Texts.SheTurnsAPageAndAnother)).Word(Temptation.Takes)),
                regret = Talk(Texts.MissQuillPrompter, "quill", Texts.SheTurnsAPageAndAnother, Answer(Texts.LeaveItAtThat),
                    Answer(Texts.PutThemBackOnHerNose, ChangeStats("Mind+10"), it.Says(Texts.OhItsYouDear))
                        .Costs(money: Temptation.Price).Word(Temptation.Honest)),
            });
        }),

        /// <summary>What Ardenvell, a merchant, says when the hero first comes near him.</summary>
        Ardenvell = new("Playhouse/ArdenvellWithProgrammes",
            it => it.MetOnce(3.5f, it.Says(Texts.Programmes), Later(5, it.Says(Texts.IUsedToTakeASecondSeat)), Later(10, it.Says(Texts.ItEndsWellIBelieve)))),
        PropDrawer = StoryThings.Gift("Playhouse/PropDrawer", Chest.Common, money: 20, [ExplainPockets()], [.. Enumerable.Repeat("Throwing Knives", 6)]);

    public static readonly Template[]
        Hints =
        [
            KeyHints.Hint("RollOver", ActionDescriptionInputType.Spell2, Texts.Roll, line: Texts.TheyWalkRound),
            KeyHints.Hint("Knife", ActionDescriptionInputType.Spell1, Texts.Knife, line: Texts.TheyAllWaitForTheMan),
        ],
        Lines =
        [
            .. LineSpot.Each("Playhouse", ("SignIn", Texts.SignInAndOut), ("Racks", Texts.FortyDeadQueensAndAHorse),
                ("NamedBags", Texts.EverySandbagHasANameOnIt), ("LastPage", Texts.LastPageOfTheScore), ("SixtyUmbrellas", Texts.SixtyWetUmbrellas),
                ("StarRule", Texts.StandOnTheStar), ("Bouquet", Texts.ToTheLeadingLady), ("Posters", Texts.TonightOnlySince1895),
                ("Glasses", Texts.FiveOperaGlassesAllSet), ("Reserved", Texts.ReservedForWhoeverIsBeing), ("Faces", Texts.TrunkFullOfFaces),
                ("PromisedMoon", Texts.PromisedSomebodyTheMoon), ("GoldTears", Texts.ItCriesGold), ("SecondSun", Texts.PaintedTheSecondSun)),
            .. LineSpot.Each("Playhouse", "touch_metal", ("Chandelier", Texts.SomebodyDislikedBoxFive), ("Shears", Texts.ScissorsMySize),
                ("Getaway", Texts.WorseGetaways)),
            .. LineSpot.Each("Playhouse", "touch_cloth", ("TicketOne", Texts.TicketNumberOneNeverFetched), ("Gown", Texts.DressWaitsForItsCue)),
            .. LineSpot.EachNear("Playhouse", ("FirstCue", Texts.SomebodyDownThereWhispers)),
        ];
}

/// <summary>The bulbs round a mirror, which go out one by one when the jewels are taken.</summary>
public sealed class MirrorBulbs : Component
{
    const int Count = 10;
    const float BulbInterval = 0.17f; // seconds

    int lit = Count;
    float fullLight; // the intensity of the lamp while all bulbs are lit

    protected override void Wake() => fullLight = Object.GetBelow<Lamp>()!.Intensity;

    public void GoOut() => StartRoutine(Dim());

    /// <summary>Puts out all bulbs at once, in a resumed zone or if the room is left while they go out.</summary>
    public void PutOut() => Show(0);

    IEnumerator<Wait> Dim()
    {
        while (lit > 0)
        {
            Show(lit - 1);
            SoundManager.PlayAt("effects/touch_metal", Position, volume: 0.4f);
            yield return Wait.Seconds(BulbInterval);
        }
    }

    void Show(int bulbs)
    {
        lit = bulbs;
        Get<SpriteRenderer>()!.Sprite = StoryThings.Picture($"playhouse/dressing_table_lit{lit}");
        Object.GetBelow<Lamp>(inactiveToo: true)!.Intensity = fullLight * lit / Count;
    }

    protected override void SwitchedOff()
    {
        if (lit < Count) PutOut();
    }
}
