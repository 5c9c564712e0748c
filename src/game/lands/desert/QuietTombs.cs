using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Places without a fight below the sand: a painting, a basin of water, a sphinx, and Mr. Haddad's lamps.</summary>
public static class QuietTombs
{
    public static readonly Template
        /// <summary>The blank end of a painted queue. The hero can have himself painted there, for some of his mind and a reward.</summary>
        LastPanel = new("Desert/LastPanel", it =>
        {
            DesertProps.QueuePanel.Extend(it);
            it.Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("desert/last_panel");
            it.BeUsableWithin(new(2, 2.6f), offset: new(0, -0.9f));
            var gift = it.AddGift(new(0, -2));
            var join = Answer(Texts.JoinTheQueue, ChangeStats("Mind-10"), Sound("effects/hit_stone"), gift, Later(1.4f, Line(Texts.TheyHaveMyHatRight))).Ends();
            it.Asks(Talk(Texts.LastPanel, "", Texts.ItIsBlankAndExactly, join, Answer(Texts.IWasOnlyLooking)), picture: "desert/painted_hero");
        }),

        StillWater = new("Desert/StillWater", it =>
        {
            it.BeUsable(DesertProps.StoneBasin);
            it.UsedOnce(Sound("effects/heal"), ChangeStats("Health+15"), Line(Texts.NobodysFaceIsInIt));
        }),

        /// <summary>A sphinx who answers questions for findings. Only the question "How are you?" is rewarded.</summary>
        Sphinx = new("Desert/Sphinx", it =>
        {
            it.BeUsable(DesertProps.GreatSphinx);
            var gift = it.AddGift(new(-1.2f, -2.9f), ChestType.EpicChest);
            var whatGoes = Question(Texts.WhatGoesOnFourLegsAtDawn, it.Says(Texts.AnybodyWhoHasLostACollar));
            var whoDidIt = Question(Texts.WhoPutOutTheLamps, Talk(Texts.Sphinx, "sphinx", Texts.SomebodyWhoCouldNotBear, Answer(Texts.GoodDay)));
            var thanks = Answer(Texts.GoodDay, Sound("effects/gate_groan"), Shake(0.4f), gift, Later(2, Line(Texts.NothingWrongWithHerFeet))).Ends();
            var howAreYou = Answer(Texts.HowAreYou, Talk(Texts.Sphinx, "sphinx", Texts.FourThousandYearsAndNobody, thanks)).Costs(findings: 20);
            it.Asks(Talk(Texts.Sphinx, "sphinx", Texts.IHaveAskedEverybody, Answer(Texts.GoodDay), whatGoes, whoDidIt, howAreYou));
            it.Add(new MiniQuestHelper { templateName = "AskMeSomething" });

            // a question that costs findings only the first time
            AnswerItem Question(int text, GamePlayEvent reply)
            {
                var question = Answer(text);
                question.gameEvents = [it.MarkDone(restore: MakeFree, "Riddle" + text), Do(MakeFree), reply];
                return question.Costs(findings: 20);

                void MakeFree()
                {
                    question.inventroyCondition = null;
                    question.gameEvents = [reply];
                }
            }
        }),

        FortyLamps = new("Desert/FortyLamps", it => it.Add<FortyLamps>()),

        /// <summary>A lamp for sale that reveals the map of the zone.</summary>
        HourOfNoon = new("Desert/HourOfNoon", it =>
        {
            it.BeUsable("desert/noon_lamp", new(0.4f, 0.3f));
            it.AddChild("Light", new(0, 0.8f)).Add(new Lamp { Colour = new(1.6f, 1.5f, 1.25f), Radius = 4.5f, Height = 1.2f });
            it.MetOnce(1.9f, it.Says(Texts.ThatOneIsNoon));
            it.Asks(Talk(Texts.HourOfNoon, "", Texts.TwentyDollarsAndWherever, Answer(Texts.ItIsLightEnough),
                Answer(Texts.BuyTheHour, Sound("effects/strengthen"), Do(() => ZoneManager.instance?.isMapRevealed = true)).Costs(money: 20).Ends()));
        });
}

/// <summary>Puts out the lamps of the room as soon as Mr. Haddad has left.</summary>
public sealed class FortyLamps : Component
{
    static readonly Colour darkGlass = new(0.3f, 0.3f, 0.42f);

    StallStore? store;

    protected override void FirstFrame() => store = Object.GetAbove<Room>()!.Object.GetBelow<StallSeller>(inactiveToo: true)?.store;

    protected override void Frame()
    {
        if (store is not { hasLeft: true }) return;
        foreach (var light in Object.GetAbove<Room>()!.roomPropsContainer.AllBelow<Lamp>())
        {
            light.Enabled = false;
            light.Get<SpriteRenderer>()?.Colour = darkGlass;
            light.Object.Parent?.Get<SpriteRenderer>()?.Colour = darkGlass; // most lights are children of the lamp that is seen
        }
        Enabled = false;
    }
}
