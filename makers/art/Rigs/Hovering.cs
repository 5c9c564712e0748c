namespace Art;

/// <summary>Bodies that hang in the air: heads, polyps, winged things. Subclasses draw around the body's frame; wings are made by Wing.</summary>
public abstract class Hovering : Creature
{
    protected virtual float Hover => .75f;   // height of the body's middle
    protected virtual bool Walks => false;   // stands on its feet unless it flies
    protected virtual bool Bites => true;    // otherwise it strikes with its whole body

    protected abstract void Dress(Model m, Frame body, Act act);

    /// <summary>Returns how it moves, in its own way or as all others.</summary>
    protected virtual Act Moves(string motion, float t) => Act.Of(motion, t);

    public override void Build(Model m, Frame root, string clip, float t)
    {
        var act = Moves(clip, t);
        root = root.Turn(yaw: act.Turn);
        if (act.Sink > 1.5f) return;
        float bob = Walks ? 0 : (.05f + .02f * act.Stride) * Sin(act.Phase), drop = act.Fall * act.Fall;
        float h = Hover * (1 - .80f * drop) + bob + act.Up - act.Sink * 1.5f;
        Frame body = root.Move(.04f * act.Shake, act.Forward + act.Stride * .05f, h)
            .Turn(pitch: act.Stride * .22f - act.Rear * .6f + (Walks ? 0 : drop * .4f), roll: drop * (1.2f - (Walks ? .8f : 0)));
        m.At(body).Anchor("head", new(0, .1f, .2f)).Anchor("muzzle", new(0, .45f, 0));
        Dress(m, body, act);
        if (Bites) Act.DrawBite(m, body.Move(0, .36f, 0), clip, t, 1.1f);
    }
}

/// <summary>Wings of skin for any body.</summary>
public static class Wings
{
    /// <summary>Returns the joint of the wings while a creature falls. In the end it lies on them, spread on the floor.</summary>
    public static Frame Spread(this Frame shoulders, float fall)
    {
        if (fall <= 0) return shoulders;
        float low = shoulders.O.Z + (.05f - shoulders.O.Z) * fall;
        return Frame.Look(shoulders.O with { Z = low }, Lerp(shoulders.Y, shoulders.Y with { Z = 0 }, fall), Lerp(shoulders.Z, Vector3.UnitZ, fall));
    }

    /// <summary>Draws both wings of skin between three fingers; `beat` from -1 (down) to 1 (up), `fold` 1 lies on the back.</summary>
    public static void BatWings(this Model m, Frame shoulders, float span, float beat, float fold, Material bone, Material skin)
    {
        foreach (float s in (float[])[-1, 1])
        {
            float up = beat * .75f * (1 - fold) + fold * .5f, wide = 1 - .72f * fold;
            Vector3 P(float x, float y, float z) => shoulders.Point(new(s * x * wide * span, (y - fold * .25f) * span,
                (z + x * up) * span + (fold > 0 ? x * fold * .3f * span : 0)));
            Vector3 root = P(.08f, 0, 0), elbow = P(.42f, .10f, .16f), hand = P(.62f, .06f, .12f);
            Vector3[] tips = [P(1, -.10f, -.02f), P(.80f, -.48f, -.12f), P(.44f, -.60f, -.16f), P(.10f, -.40f, -.12f)];
            Vector3[] from = [hand, hand, elbow, root];
            m.Part(.01f);
            for (int i = 0; i < 3; i++) // between two fingers the skin is cut in
            {
                Vector3 cut = (tips[i] + tips[i + 1]) / 2 + ((from[i] + from[i + 1]) / 2 - (tips[i] + tips[i + 1]) / 2) * .28f;
                m.SkinWorld(from[i], tips[i], cut, skin).SkinWorld(from[i + 1], tips[i + 1], cut, skin).SkinWorld(from[i], from[i + 1] + new Vector3(0, 0, .001f), cut, skin);
            }
            m.Part().LimbWorld(hand, tips[1], .022f * span, .006f, bone).Part().LimbWorld(elbow, tips[2], .024f * span, .006f, bone);
            m.Part(.02f).LimbWorld(root, elbow, .050f * span, .035f * span, bone).LimbWorld(elbow, hand, .035f * span, .03f * span, bone)
                .LimbWorld(hand, tips[0], .03f * span, .008f, bone);
        }
    }
}
