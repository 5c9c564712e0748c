using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Offices in the catacombs, where the hero is served.</summary>
public static class CatacombsOffices
{
    const string Drawn = "NumberThirteen";

    public static readonly Template
        /// <summary>A machine that always gives the number thirteen.</summary>
        NumberMachine = new("Catacombs/TakeANumber", it =>
        {
            it.BeSpot();
            it.UsedOnce(Sound("effects/page_turn"), Line(Texts.ThirteenItIsTheOnlyNumber)).OnOpen = Switch(Drawn).Run;
        }),

        /// <summary>A window that serves the hero once he has drawn the number.</summary>
        ServingWindow = new("Catacombs/ServingWindow", it =>
        {
            it.BeUsable("window_12", new(1.5f, 0.3f));
            var light = it.AddFlame(new(0, 1), radius: 4, isLit: false);
            var twelve = Line(Texts.NowServingTwelve);
            var thirteen = Talk(Texts.Window, "", Texts.ThirteenSaysSomebodyBehind,
                Answer(Texts.MoneyThen, Sound("effects/till"), Drop(money: 60), Line(Texts.InAnEnvelopeWithAName)).Ends(),
                Answer(Texts.TeaThen, Sound("effects/heal"), ChangeStats("Health+1000", "Mind+8"), Line(Texts.TwoSugars)).Ends());
            bool isCalled = false;
            it.Asks(Do(() => (isCalled ? thirteen : twelve).Run(it.Get<QuestCloseObject>())), picture: "window_12");
            it.WhenSwitched(Drawn, () =>
            {
                if (it.Get<QuestCloseObject>()!.isOpen) return;
                isCalled = true;
                light.Enabled = true;
                it.Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("window_13");
            });
        }),

        /// <summary>A pulpit in the hall where the rats hold their parliament. After the fight the hero can close the session there, for a reward.</summary>
        PointOfOrder = new("Catacombs/PointOfOrder", it =>
        {
            it.BeSpot();
            it.Asks(InAFight(Line(Texts.HouseIsSitting),
                Talk(Texts.Pulpit, "", Texts.HammerAnOrderPaper,
                    Answer(Texts.Adjourned, Sound("effects/hit_wood"), Drop(findings: 60), Line(Texts.CarriedByOneVote)).Ends(),
                    Answer(Texts.NoFurtherQuestions))));
            it.Add(new MiniQuestHelper { templateName = "PointOfOrder" });
        });
}
