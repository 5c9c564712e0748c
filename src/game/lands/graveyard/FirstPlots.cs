using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things in the first rooms of the churchyard: the bell rope at the gate, and angels with urns.</summary>
public static class FirstPlots
{
    public static readonly Template
        /// <summary>A bell rope: the number of strokes decides which enemies come from then on in this zone.</summary>
        BellRope = new("Graveyard/BellRope", it =>
        {
            it.BeSpot();
            var stroke = Sound("effects/grave_bell");
            it.Asks(Talk(Texts.BellRope, "", Texts.WarmAsIfSomebodyHadJustLet, Answer(Texts.LetItHang),
                Ring(Texts.RingOnce, strokes: 1, "Up Before the Bell"),
                Ring(Texts.RingTwice, strokes: 2, "Mourners"),
                Ring(Texts.RingThreeTimes, strokes: 3, "Guests")));

            AnswerItem Ring(int text, int strokes, string enemies)
            {
                var furtherStrokes = Enumerable.Range(1, strokes - 1).Select(i => Later(0.6f * i, stroke));
                return Answer(text, [ChangeEnemies(enemies), stroke, .. furtherStrokes, Later(2, Line(Texts.SmallerBellAnswers))]).Ends();
            }
        }),

        /// <summary>An angel that drops its urn on the hero when he passes.</summary>
        UrnAngel = new("Graveyard/UrnAngel", it =>
        {
            GraveyardProps.UrnAngel.Shadowed().Extend(it);
            var trap = Hazards.StoneTrap.Instantiate<StoneTrap>(new(0, -1), parent: it);
            trap.stone.Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("churchyard/urn");
            trap.stone.LocalPosition = new(0, 1.9f);
            trap.effects = [EffectWords.Read("Physical 5"), EffectWords.Read("Stun 60~1")]; // slows by 60 percent for a second
        }),

        /// <summary>An angel that drops no urn. Unlike the others it has no shadow.</summary>
        ShadowlessAngel = new("Graveyard/ShadowlessAngel", it =>
        {
            it.BeUsable(GraveyardProps.UrnAngel);
            it.UsedOnce(Line(Texts.SixDropTheirUrns));
        });
}
