using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Below the sand there are people who are pleased to have company: a painter, a sphinx, and Mr. Haddad, who sells light by the hour.</summary>
public static class QuietTombs
{
    public static readonly Template
        /// <summary>The queue goes on; the last place in it is exactly as high as the hero.</summary>
        LastPanel = new("Desert/LastPanel", it =>
        {
            DesertProps.QueuePanel.Extend(it);
            it.Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("desert/last_panel");
            it.Add<SpriteOutline>();
            it.Add(new RoomItem { isQuestObject = true, obscuresWall = true });
            it.Add(new BoxCollider { Size = new(2, 2.6f), Offset = new(0, -0.9f), IsTrigger = true });
            var gift = it.AddGift(new(0, -2));
            var join = Answer(Texts.JoinTheQueue, Feel("Mind-10"), Sound("effects/hit_stone"), gift, Later(1.4f, Line(Texts.TheyHaveMyHatRight))).Ends();
            it.Asks(Talk(Texts.LastPanel, "", Texts.ItIsBlankAndExactly, join, Answer(Texts.IWasOnlyLooking)), picture: "desert/painted_hero");
        }),

        StillWater = new("Desert/StillWater", it =>
        {
            it.BeUsable(DesertProps.StoneBasin);
            it.UsedOnce(Sound("effects/heal"), Feel("Health+15"), Line(Texts.NobodysFaceIsInIt));
        }),

        /// <summary>She has asked everybody everything. Now somebody may ask her; only one question is new to her.</summary>
        Sphinx = new("Desert/Sphinx", it =>
        {
            it.BeUsable(DesertProps.GreatSphinx);
            var gift = it.AddGift(new(-1.2f, -2.9f), ChestType.EpicChest);
            AnswerItem legs = Answer(Texts.WhatGoesOnFourLegsAtDawn, it.Says(Texts.AnybodyWhoHasLostACollar)).Costs(findings: 20),
            lamps = Answer(Texts.WhoPutOutTheLamps, Talk(Texts.Sphinx, "sphinx", Texts.SomebodyWhoCouldNotBear, Answer(Texts.GoodDay))).Costs(findings: 20);
            var feet = Answer(Texts.GoodDay, Sound("effects/gate_groan"), Shake(0.4f, 0.8f), gift, Later(2, Line(Texts.ItWasWarmUnderThere))).Ends();
            var well = Answer(Texts.HowAreYou, Talk(Texts.Sphinx, "sphinx", Texts.FourThousandYearsAndNobody, feet)).Costs(findings: 20);
            it.Asks(Talk(Texts.Sphinx, "sphinx", Texts.IHaveAskedEverybody, legs, lamps, well, Answer(Texts.GoodDay)));
            it.Add(new MiniQuestHelper { templateName = "AskMeSomething" });
        }),

        /// <summary>Whoever hits his stall stands in the dark, which is free.</summary>
        FortyLamps = new("Desert/FortyLamps", it => it.Add<FortyLamps>()),

        HourOfNoon = new("Desert/HourOfNoon", it =>
        {
            it.BeUsable("desert/noon_lamp", new(0.4f, 0.3f));
            it.AddChild("Light", new(0, 0.8f)).Add(new Lamp { Colour = new(1.6f, 1.5f, 1.25f), Radius = 4.5f, Height = 1.2f });
            it.MetOnce(1.9f, it.Says(Texts.ThatOneIsNoon));
            it.Asks(Talk(Texts.HourOfNoon, "", Texts.TwentyDollarsAndWherever,
                Answer(Texts.BuyTheHour, Sound("effects/strengthen"), Do(() => MiniMap.instance?.ShowAll())).Costs(money: 20).Ends(), Answer(Texts.ItIsLightEnough)));
        });
}

/// <summary>Puts out the lamps of the room as soon as Mr. Haddad has left.</summary>
public sealed class FortyLamps : Component
{
    StallStore? store;

    protected override void FirstFrame() => store = Object.GetAbove<Room>()!.Object.GetBelow<StallSeller>(inactiveToo: true)?.store;

    protected override void Frame()
    {
        if (store is not { hasLeft: true }) return;
        foreach (var it in Object.GetAbove<Room>()!.roomPropsContainer.AllBelow<Lamp>())
        {
            it.Enabled = false;
            foreach (var glass in (SpriteRenderer?[])[it.Get<SpriteRenderer>(), it.Object.Parent?.Get<SpriteRenderer>()]) glass?.Colour = new(0.3f, 0.3f, 0.42f);
        }
        Enabled = false;
    }
}
