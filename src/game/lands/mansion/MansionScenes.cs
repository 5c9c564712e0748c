using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The small scenes of Pellam House, in the order in which the hero comes to them. The dinner has a file of its own.</summary>
public static class MansionScenes
{
    public static readonly Template
        Letter = new("House/Letter", it => it.EnteredOnce(
            Talk(Texts.LetterFoldedTwice, "", Texts.MrLoweForElevenYears,
                Answer(Texts.StartWithTheHouse, Receive(money: 10, "Collar Stud"), Help(HelpPage.Walking))))),

        PaperLantern = new("House/PaperLantern", it => it.BePaperLantern(Texts.CutByBigHandsWithSmall, Later(4, Help(HelpPage.Mind)))),

        /// <summary>What Ardenvell says when the hero first meets him. It is placed above his head.</summary>
        ArdenvellsWords = new("House/Ardenvell", it => it.MetOnce(3.5f, it.Says(Texts.ItAllBelongedToSomeone), Later(5, it.Says(Texts.NightLightOneDollar)),
            Later(10, it.Says(Texts.MindTheStepIWasGoingToSay)))),

        CueCabinet = new("House/CueCabinet", it =>
        {
            it.BeUsable("cabinet", new(1.3f, 0.4f));
            it.Add<ItemDropper>();
            it.Add(new ChestLock
            {
                type = ChestType.RareChest, openSprite = StoryThings.Picture("cabinet_open"), additionalItems = [Item("Good Waistcoat")],
                lockEvent = Ask(Texts.CueCabinet, "cabinet", Texts.LockIsAHoleTheSize, Texts.RollItIn, "Thirteen Ball"),
            });
        }),

        /// <summary>The way home, before the fifth lamp. It opens, and the lamp is lit, when the thing in the cistern is dead and its dialog is over.</summary>
        FifthLamp = new("House/FifthLamp", it =>
        {
            PortalExit.HiddenHome.Extend(it);
            var light = it.GetBelow<Lamp>()!;
            light.Colour = new(1.7f, 1.2f, 0.7f);
            light.Radius = 9;
            light.HasShadows = false;
            var lamp = light.Object.AddChild("Lamp", at: new(0, 0.4f));
            lamp.Add(new SpriteRenderer { Sprite = Sheet.Load("world/pellam").Sprites["fifth_lamp"], SortingLayer = Sorting.Player });
            lamp.Add<SpriteOrder>();
        }),

        LastWords = new("House/LastWords", it =>
        {
            var quiet = it.Add<RoomQuietTrigger>();
            quiet.delay = 3;
            // asked again when the game goes on from a save: the way home opens with the answer
            quiet.gamePlayEvents = [Talk(Texts.ThingInTheCistern, "", Texts.ItComesApartSlowlyLike,
                Answer(Texts.FollowTheLightDown, Do(() => it.Parent!.GetBelow<PortalExit>(inactiveToo: true)?.Open())))];
        });

    public static readonly Template Abilities = new("Help/Abilities", it => it.EnteredOnce(Help(HelpPage.Abilities)));

    public static readonly Template[] Hints =
        [KeyHints.Hint("Use", ActionDescriptionInputType.UseItem, Texts.Use), KeyHints.Hint("Roll", ActionDescriptionInputType.Spell2, Texts.Roll)];
}
