namespace Art.Creatures;

public enum Plan { Human, Brute, Tall, Blob, Spider, Serpent, Winged, Floating, Beast, Tentacle, Fixed }

/// A plain figure of the right size, colour and clips, until its artist comes.
public sealed class StandIn(Plan plan, Ramp skin, Ramp accent, float size = 1) : Creature
{
    public override int Canvas => (int)(120 * Max(1, size));

    public override void Build(Model m, Frame root, string clip, float t)
    {
        float ph = t * 2 * PI, arc = Sin(t * PI), lunge = 0, flat = 1, fall = 0, up = 0, glow = 0, stride = 0;
        switch (clip)
        {
            case "idle": flat = 1 + .03f * Sin(ph); break;
            case "run" or "fly": stride = Sin(ph); up = .05f * Abs(stride); break;
            case "melee" or "heavy" or "leap": lunge = -.15f * Sin(Min(1, t * 2.5f) * PI) + .35f * Sin(Math.Clamp((t - .3f) / .7f, 0, 1) * PI); up = clip == "leap" ? .5f * arc : 0; break;
            case "shoot" or "throw": lunge = -.15f * arc; glow = arc; break;
            case "cast" or "rage" or "roar": flat = 1 + .2f * arc; glow = arc; break;
            case "hit": lunge = -.2f * arc; flat = 1 - .15f * arc; break;
            case "die": fall = Min(1, t * 1.4f); break;
            case "sink": flat = Max(.06f, 1 - t); break;
            case "rise": flat = Max(.06f, t); break;
            case "still": flat = .06f; break;
        }
        bool soft = plan is Plan.Blob or Plan.Fixed or Plan.Tentacle;
        flat *= soft ? 1 - .85f * fall : 1;
        Frame f = root.Move(0, lunge * size, (up + (soft ? 0 : .10f * fall)) * size).Turn(pitch: soft ? lunge * .3f : lunge * .6f, roll: soft ? 0 : fall * 1.45f);
        Vector3 V(float x, float y, float z) => new Vector3(x, y, z * flat) * size;
        Material main = skin, trim = accent, eye = new(accent, Glow: .6f, Lift: .2f + .3f * glow);
        m.At(f).Part(.08f * size);
        switch (plan)
        {
            case Plan.Human or Plan.Tall or Plan.Brute:
                float tall = plan == Plan.Tall ? 1.5f : 1, wide = plan == Plan.Brute ? 1.7f : plan == Plan.Tall ? 1.1f : 1;
                m.Cone(V(0, 0, .05f), V(0, 0, .95f * tall), .25f * wide * size, .16f * wide * size, main, .8f, .03f).Blob(V(0, 0, .95f * tall), V(.23f * wide, .15f * wide, .16f), main);
                m.Part().Blob(V(0, .04f, 1.25f * tall), V(.17f, .17f, .19f), trim);
                foreach (float s in (float[])[-1, 1])
                    m.Part().Limb(V(s * .24f * wide, 0, .98f * tall), V(s * .26f * wide, .25f + .1f * s * stride + .2f * glow, (.7f + .3f * glow) * tall), .08f * wide * size, .07f * wide * size, main)
                        .Part().Limb(V(s * .1f, s * .2f * stride, .05f), V(s * .1f, s * .2f * stride + .08f, .04f), .08f * wide * size, .07f * wide * size, trim);
                break;
            case Plan.Blob:
                m.Blob(V(0, 0, .25f), V(.5f, .46f, .3f), main).Blob(V(.05f, .05f * stride, .5f), V(.3f, .3f, .25f), main).Blob(V(-.3f, .1f * stride, .2f), V(.25f, .25f, .2f), main);
                m.Part().Blob(V(.12f, .33f, .45f), V(.1f, .08f, .1f), eye).Part().Blob(V(-.16f, .38f, .35f), V(.07f, .06f, .07f), eye);
                break;
            case Plan.Spider:
                m.Blob(V(0, -.2f, .42f), V(.3f, .36f, .27f), main).Part().Blob(V(0, .2f, .36f), V(.17f, .2f, .15f), trim);
                for (int i = 0; i < 8; i++)
                {
                    float s = i % 2 == 0 ? 1 : -1, y = .25f - i / 2 * .17f, step = .1f * Sin(ph + i * 2) * Abs(stride);
                    m.Part().Limb(V(s * .1f, y, .36f), V(s * .45f, y * 1.7f + step, .6f), .045f * size, .035f * size, main).Limb(V(s * .45f, y * 1.7f + step, .6f), V(s * .7f, y * 2.2f + step, 0), .035f * size, .02f * size, main);
                }
                break;
            case Plan.Serpent:
                for (int i = 0; i < 7; i++) m.Ball(V(.16f * Sin(ph + i), -.15f * i, .12f), (.15f - .015f * i) * size, main);
                m.Limb(V(0, 0, .12f), V(0, .08f, .9f), .16f * size, .13f * size, main).Part().Blob(V(0, .16f, 1), V(.15f, .2f, .13f), trim);
                break;
            case Plan.Winged or Plan.Floating:
                float flap = Sin(ph) * .25f;
                m.Blob(V(0, 0, .95f + flap * .2f), V(.23f, .3f, .3f), main).Part().Blob(V(0, .3f, 1.05f), V(.15f, .15f, .15f), trim);
                if (plan == Plan.Winged) foreach (float s in (float[])[-1, 1]) m.Part().Limb(V(s * .15f, 0, 1.05f), V(s * .8f, -.2f, 1.3f + flap), .10f * size, .03f * size, trim);
                else for (int i = 0; i < 4; i++) m.Part().Limb(V(.2f * i - .3f, 0, .8f), V(.24f * i - .36f, .1f * Sin(ph + i), .4f), .06f * size, .02f * size, main);
                break;
            case Plan.Beast:
                m.Blob(V(0, 0, .36f), V(.2f, .42f, .2f), main).Part().Blob(V(0, .45f, .42f), V(.14f, .2f, .14f), trim);
                for (int i = 0; i < 4; i++) m.Part().Limb(V(i % 2 * .28f - .14f, i / 2 * .5f - .25f, .3f), V(i % 2 * .28f - .14f, i / 2 * .5f - .25f + (i is 0 or 3 ? .15f : -.15f) * stride, .03f), .07f * size, .05f * size, main);
                break;
            case Plan.Tentacle:
                m.Tentacle(f.Turn(pitch: -PI / 2 + lunge), 1.4f * size * flat, .15f * size, .6f + lunge * 3, .8f, ph, main, trim);
                break;
            case Plan.Fixed:
                m.Cone(V(0, 0, 0), V(0, 0, .5f), .42f * size, .32f * size, main).Part().Blob(V(0, .1f, .62f), V(.25f, .25f, .2f + .06f * glow), trim);
                break;
        }
    }
}
