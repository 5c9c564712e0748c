using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A machine that always gives the number thirteen, and a window that serves nobody else once it is drawn.</summary>
public static class TakeANumber
{
    const string Drawn = "NumberThirteen";

    public static readonly Template
        Machine = new("Catacombs/TakeANumber", it =>
        {
            it.BeSpot();
            var call = Switch(Drawn);
            it.UsedOnce(Sound("effects/page_turn"), it.MarkDone(call.Run, Drawn), call, Line(Texts.ThirteenItIsTheOnlyNumber));
        }),

        Window = new("Catacombs/ServingWindow", it =>
        {
            it.BeUsable("window_12", new(1.5f, 0.3f));
            var light = it.AddFlame(new(0, 1), 4, isLit: false);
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
        });
}
