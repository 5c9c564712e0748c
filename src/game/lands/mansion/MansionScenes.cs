using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The small scenes of the mansion, in the order in which the hero comes to them.</summary>
public static class MansionScenes
{
    public static readonly Template
        Letter = new("House/Letter", it => it.EnteredOnce(
            Talk(Texts.LetterFoldedTwice, "", Texts.MrLoweForElevenYears,
                Answer(Texts.StartWithTheHouse, Receive(money: 10, "Collar Stud"), Help(HelpPage.Walking))))),

        PaperLantern = new("House/PaperLantern", it => it.BePaperLantern(Texts.CutByBigHandsWithSmall, Later(4, Help(HelpPage.Mind)))),

        /// <summary>What the merchant Ardenvell says when the hero first meets him. It is placed above the merchant's head.</summary>
        ArdenvellsWords = new("House/Ardenvell", it => it.MetOnce(3.5f, it.Says(Texts.ItAllBelongedToSomeone), Later(5, it.Says(Texts.NightLightOneDollar)),
            Later(10, it.Says(Texts.MindTheStepIWasGoingToSay)))),

        /// <summary>A chest that opens for the ball from the dining room.</summary>
        CueCabinet = new("House/CueCabinet", it =>
        {
            it.BeUsable("cabinet", new(1.3f, 0.4f));
            it.Add<ItemDropper>();
            it.Add(new ChestLock
            {
                type = ChestType.RareChest, openSprite = StoryThings.Picture("cabinet_open"), additionalItems = [Item("Good Waistcoat")],
                lockEvent = Request(Texts.CueCabinet, "cabinet", Texts.LockIsAHoleTheSize, Texts.RollItIn, "Thirteen Ball"),
            });
        }),

        /// <summary>The portal out of the zone, and a lamp above it. It opens at the end of <see cref="LastWords"/>.</summary>
        FifthLamp = new("House/FifthLamp", it =>
        {
            PortalExit.HiddenHome.Extend(it);
            var light = it.GetBelow<Lamp>()!;
            light.Colour = new(1.7f, 1.2f, 0.7f);
            light.Radius = 9;
            light.HasShadows = false;
            light.Object.AddThing("Lamp", "pellam/fifth_lamp", at: new(0, 0.4f));
        }),

        /// <summary>The dialog after the death of the zone's boss.</summary>
        LastWords = new("House/LastWords", it => it.Add(new RoomQuietTrigger
        {
            delay = 3,
            gamePlayEvents = [Talk(Texts.ThingInTheCistern, "", Texts.ItComesApartSlowlyLike, // again in a resumed zone, since its answer opens the portal
                Answer(Texts.FollowTheLightDown, Do(() => it.Parent!.GetBelow<PortalExit>(inactiveToo: true)?.Open())))],
        }));

    public static readonly Template Abilities = new("Help/Abilities", it => it.EnteredOnce(Help(HelpPage.Abilities)));

    public static readonly Template[] Hints =
        [KeyHints.Hint("Use", ActionDescriptionInputType.UseItem, Texts.Use), KeyHints.Hint("Roll", ActionDescriptionInputType.Spell2, Texts.Roll)];
}
