using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things to use in the catacombs, and the cell of the Professor, who can be freed and then joins the heroes.</summary>
public static class CatacombsScenes
{
    const string Cell = "ProfessorCell";
    static readonly Vector2[] lostLabels = [new(-5.6f, -4.8f), new(5.4f, -5), new(0.4f, -8.6f)];

    public static readonly Template
        // says how to get rid of a parasite before one hatches
        EggsLabel = new("Catacombs/EggsLabel", it => it.MetOnce(3, Line(Texts.LabelIfOneHoldsOnToYouHit))),

        /// <summary>A rack with three empty hooks. The hero finds the labels on the floor of the room; when they hang there, a chest opens.</summary>
        LabelRack = new("Catacombs/LabelRack", it =>
        {
            it.BeUsable("label_rack", new(1.7f, 0.3f));
            it.EnteredOnce(Do(() =>
            {
                foreach (var place in lostLabels) Lay("Brass Label", it.Position + place);
                // only these two heroes meet Mr. Tull, who asks for one
                if (ZoneManager.instance!.Hero is HeroType.Witch or HeroType.Thief) Lay("Toe Tag", it.Position + new Vector2(3.4f, -4.4f));
            }));
            var chest = it.AddChild("Behind it", at: new(0, -0.4f)).Add(new Chest { type = ChestType.RareChest });
            chest.Object.Add<ItemDropper>();
            chest.Object.Add(new SpriteRenderer());
            void ShowFull() => it.Get<SpriteRenderer>()!.Sprite = Picture("label_rack_full");
            it.Add(new QuestCloseObject
            {
                closeEvent = Request(Texts.LabelRack, "label_rack", Texts.ThreeHooksAreEmpty, Texts.HangThemUp, "Brass Label", "Brass Label", "Brass Label"),
                OnOpen = ShowFull, events = [Line(Texts.ThreeDrawersSigh), Do(chest.Open)]
            });
            it.Add(new MiniQuestHelper { templateName = "LabelRack", OnOpen = ShowFull });
        }),

        /// <summary>Says where the man is whom the Detective looks for here. It is read when the last of the patients has fallen.</summary>
        PatientsList = new("Catacombs/PatientsList", it =>
        {
            RoomQuietTrigger quiet = new() { delay = 3 };
            quiet.gamePlayEvents = [it.MarkDone(restore: () => quiet.isUsed = true),
                Talk(Texts.ListOnTheWall, "", Texts.NineteenAndTwentyCanBeCrossed, Answer(Texts.ThenIllAskForHimThere))];
            it.Add(quiet);
        }),

        /// <summary>A man in a drawer who hands out an empty syringe. A hero who brings it back filled gets a testimony.</summary>
        DrawerNine = new("Catacombs/IntactDeadBody", it =>
        {
            it.BeUsable("tray_man", new(1, 1.7f));
            IntactDeadBody man = new() { emptyPlace = Picture("tray") };
            it.Add(new QuestStatusHelper { questKey = "DrawerNine", OnActivate = man.Activate });

            // the second talk, from when the hero has taken the empty syringe until he brings it back filled
            var needle = Answer(Texts.GiveHimTheNeedle, Take("Filled Syringe"),
                Talk(Texts.ManInDrawerNine, "drawernine", Texts.HeSitsUpSignsAPaperAgainst,
                    Answer(Texts.GoodLuckSailor, Register("Statement of Drawer Nine", HeroType.Detective, sideStory: 1))))
                .Word(IntactDeadBody.finish).With("Filled Syringe");
            var secondTalk = Talk(Texts.ManInDrawerNine, "drawernine", Texts.ReagentDripsAFewRooms, needle, Answer(Texts.HoldOn));

            void GoOn() => man.gameEvent = secondTalk;
            var take = Answer(Texts.IllTakeTheSyringe, it.MarkDone(restore: GoOn, "DrawerNineSyringe"), Drop(items: "Empty Syringe"), Do(GoOn),
                Later(0.3f, Line(Texts.HoldOn)));
            man.gameEvent = Talk(Texts.ManInDrawerNine, "drawernine", Texts.TheyPutMeInHereForSafe, take, Answer(Texts.HoldOn));
            it.Add(man);
        }),

        /// <summary>The machine that fills the syringe. Enemies come when it is used.</summary>
        ReagentStill = new("Catacombs/ReagentFillMachine", it =>
        {
            it.BeUsable("still", new(1.9f, 0.6f));
            ReagentFillMachine still = new()
            {
                syringeFilling = Picture("still_filling"), syringeFilled = Picture("still_filled"),
                dropFilledSyringe = All(Take("Empty Syringe"), Drop(items: "Filled Syringe")),
                gameEvent = Talk(Texts.ReagentStill, "", Texts.TapAClampTheSizeOfASyringe,
                    Answer(Texts.FillIt, Come(ConstructFast.Template, new(-4, -3), new(4, -3), new(0, -6)))
                        .Word(ReagentFillMachine.finish).With("Empty Syringe"),
                    Answer(Texts.LeaveItAlone)),
            };
            it.Add(new QuestStatusHelper { questKey = "ReagentStill", OnActivate = still.Activated });
            it.Add(still);
        }),

        /// <summary>A photograph that shows this room with the hero in it.</summary>
        OwnPhotograph = new("Catacombs/OwnPhotograph", it =>
        {
            it.BeUsable("frame", new(0.4f, 0.3f));
            it.UsedOnce(Line(Texts.ThisRoomPhotographedWithMe));
        }),

        /// <summary>One of the levers beside the Professor's cell. Only one of them opens it.</summary>
        CellLever = new("Catacombs/CellLever", it =>
        {
            it.BeUsable("lever_off", new(0.8f, 0.4f));
            it.Get<RoomItem>()!.isQuestObject = false; // the map marks the cell, not its levers
            var lever = it.Add(new SwitcherRoomObject { isReusable = false, deactiveState = Picture("lever_off"), activeState = Picture("lever_on") });
            // once the Professor is free, the lever does nothing
            it.Add(new CheckUnlockHero { heroType = HeroType.Professor, OnUnlock = () => lever.isUsed = true });
        }),

        /// <summary>The glass cell with the Professor, who joins the heroes once the right lever is pulled.</summary>
        ProfessorCell = new("Catacombs/ProfessorCell", it =>
        {
            it.Add(new SpriteRenderer { Sprite = Picture("cell"), SortingLayer = Sorting.Floor, Order = 50 });
            it.Add(new RoomItem { isQuestObject = true });
            it.Add(new CircleCollider { Radius = 0.9f, IsTrigger = true });
            it.AddChild("Light", at: new(0, 1.2f)).Add(new Lamp { Colour = new(0.5f, 1.4f, 1.1f), Radius = 4.5f, Height = 1, Flicker = 0.1f });
            ProfessorUnlock cell = new()
            {
                Shield = AddFigure("Shield", "Idle"), Idle = AddFigure("Idle", "Idle"), Run = AddFigure("Run", "Run"), RunToPoint = new(0, -7),
                sourceTemplateHash = Cell,
                dialog = Talk(Texts.CorneliusTibbet, "professor", Texts.RemarkableYouHaveAHatIHadAHat, Answer(Texts.YouMayComeOutNow).Word("Unlock"),
                    Answer(Texts.OneMomentProfessor)),
                unlockEvent = Joins(HeroType.Professor, Texts.CorneliusTibbetIsOut),
            };
            cell.Shield.AddChild("Glass", at: new(0, 0.9f))
                .Add(new SpriteRenderer { Sprite = Picture("shield") with { Pivot = new(28, 38) }, SortingLayer = Sorting.Effects });
            cell.Shield.Active = true; // the other figures are hidden until they are needed
            it.Add(new QuestPlayerInvisibility { setInvisibility = true, setInvulnerability = true });
            it.Add(cell);
            GamePlayEvent dropShield = new SeterStatusCloneObjectEvent { isActivate = false, outRefTemplates = [new(Cell)] }; // calls cell.Deactivate
            it.Add(new ProfessorUnlockSwitcherHelper // what the right lever does, what the others do, and their hints
            {
                trueEvents = [it.MarkDone(restore: StandOpen, Cell), Do(StopLevers), dropShield, Do(() => GamePlayStateManager.SaveSoon())],
                fakeEvents = [Any(Line(Texts.WrongLever), Line(Texts.SomewhereALampWentOut), Line(Texts.ThatOneIsForTheCoffee),
                    Line(Texts.FloorDidNotLikeThat)),
                    Come(ConstructFast.Template, new(-1.5f, 1), new(1.5f, 1))],
                furtherLeft = Line(Texts.BehindTheGlassHeShakes), furtherRight = Line(Texts.BehindTheGlassHePoints),
            });
            it.Add(new CheckUnlockHero { heroType = HeroType.Professor, OnUnlock = BeEmpty });

            void BeEmpty()
            {
                cell.isUnlock = true;
                cell.LoseMark();
            }

            void StandOpen()
            {
                cell.Shield.Active = false;
                cell.Idle.Active = true;
                StopLevers();
            }

            void StopLevers()
            {
                foreach (var lever in it.GetAbove<Room>()!.Object.AllBelow<SwitcherRoomObject>(inactiveToo: true)) lever.isUsed = true;
            }

            SceneObject AddFigure(string name, string clip)
            {
                var figure = it.AddChild(name);
                figure.AddStandingSprite();
                figure.Add<SpriteOutline>();
                figure.Add(new Animator(new("creatures/professor", first: clip)));
                figure.Active = false;
                return figure;
            }
        });

    static void Lay(string item, Vector2 at) => ZoneManager.instance!.actualRoom!.Lay(ChestItemUtility.MakeItem(item), at);
}
