using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things to use and to read in the catacombs.</summary>
public static class CatacombsScenes
{
    static readonly Vector2[] lostLabels = [new(-5.6f, -4.8f), new(5.4f, -5), new(0.4f, -8.6f)]; // seen from the rack

    public static readonly Template
        /// <summary>Says how to get rid of a parasite, before one hatches.</summary>
        EggsLabel = new("Catacombs/EggsLabel", it => it.MetOnce(3, Line(Texts.LabelIfOneHoldsOnToYouHit))),

        /// <summary>A rack with three empty hooks. The hero finds the labels on the floor of the room; when they hang there, a chest opens.</summary>
        LabelRack = new("Catacombs/LabelRack", it =>
        {
            it.BeUsable("label_rack", new(1.7f, 0.3f));
            it.EnteredOnce(Do(LayLabels));
            var chest = it.AddChild("Behind it", at: new(0, -0.4f)).Add(new Chest { type = ChestType.RareChest });
            chest.Object.Add<ItemDropper>();
            chest.Object.Add(new SpriteRenderer());
            it.Add(new QuestCloseObject
            {
                closeEvent = Request(Texts.LabelRack, "label_rack", Texts.ThreeHooksAreEmpty, Texts.HangThemUp, "Brass Label", "Brass Label", "Brass Label"),
                OnOpen = ShowFull, events = [Line(Texts.ThreeDrawersSigh), Do(chest.Open)]
            });
            it.Add(new MiniQuestHelper { templateName = "LabelRack", OnOpen = ShowFull });

            void LayLabels()
            {
                foreach (var place in lostLabels) Lay("Brass Label", it.Position + place);
                bool meetsMrTull = ZoneManager.instance!.Hero is HeroType.Witch or HeroType.Thief; // he asks for a toe tag
                if (meetsMrTull) Lay("Toe Tag", it.Position + new Vector2(3.4f, -4.4f));
            }

            void ShowFull() => it.Get<SpriteRenderer>()!.Sprite = Picture("label_rack_full");
        }),

        /// <summary>Says where the man is whom the Detective looks for here. It is read when the last of the patients has fallen.</summary>
        PatientsList = new("Catacombs/PatientsList", it =>
        {
            RoomQuietTrigger quiet = new() { delay = 3 };
            quiet.gamePlayEvents = [it.MarkDone(restore: () => quiet.isUsed = true),
                Talk(Texts.ListOnTheWall, "", Texts.NineteenAndTwentyCanBeCrossed, Answer(Texts.ThenIllAskForHimThere))];
            it.Add(quiet);
        }),

        /// <summary>A photograph that shows this room with the hero in it.</summary>
        OwnPhotograph = new("Catacombs/OwnPhotograph", it =>
        {
            it.BeUsable("frame", new(0.4f, 0.3f));
            it.UsedOnce(Line(Texts.ThisRoomPhotographedWithMe));
        });

    static void Lay(string item, Vector2 at) => ZoneManager.instance!.actualRoom!.Lay(ChestItemUtility.MakeItem(item), at);
}
