using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A great eye under the ice. It follows the hero, shuts when he strikes or shoots, and falls asleep, which is rewarded, when he stands on it and keeps quiet
/// for a while.
/// </summary>
public sealed class EyeBelow : Component
{
    const float StartledTime = 0.9f, BlinkInterval = 4.3f, BlinkTime = 0.28f, LullTime = 2.6f;
    const float HalfWidth = 3, HalfHeight = 1.4f, Sight = 4.5f;
    const float TurnWidth = 1.5f; // tiles that the hero moves aside until it turns
    const float Brightness = 1.3f;

    public static readonly Template Template = new("IceCity/EyeBelow", it =>
    {
        Props.Flat("icecity", "eye_below").Extend(it);
        it.AddChild("Light").Add(new Lamp { Colour = new(0.35f, 1.15f, 0.8f), Radius = 4, Height = 0.4f, HasShadows = false });
        EyeBelow eye = new();
        eye.met = it.FirstTime("EyeMet", Sound("effects/held_breath"), Line(IceCityLines.ByHero(Texts.ItLooksAtMe, Texts.SomebodyIsBuriedHere)));
        eye.sleeps = All(it.MarkDone(() => eye.isAsleep = true, "EyeAsleep"), Drop(findings: 45), ChangeStats("Mind+5"),
            Line(IceCityLines.ByHero(Texts.AsleepMyLecturesDoThat, Texts.ThereWeHaveAlwaysBeenGood)));
        it.Add(eye);
    });

    public GamePlayEvent met = null!, sleeps = null!;

    Sprite[] looks = [];
    Sprite half = null!, shut = null!;
    SpriteRenderer picture = null!;
    Lamp lamp = null!;
    float stillFor, asleepFor;
    bool isAsleep;

    protected override void Wake()
    {
        picture = Get<SpriteRenderer>()!;
        lamp = Object.GetBelow<Lamp>()!;
        var all = Sheet.Load("world/icecity").Sprites;
        looks = [all["eye_below_look0"], all["eye_below_look1"], all["eye_below"], all["eye_below_look3"], all["eye_below_look4"]];
        half = all["eye_below_half"];
        shut = all["eye_below_shut"];
    }

    protected override void Frame()
    {
        if (Time.Scale == 0 || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        var way = hero.Position - Position;
        bool isOver = (way / new Vector2(HalfWidth, HalfHeight)).LengthSquared() < 1;
        if (!isAsleep)
        {
            bool isQuiet = isOver && hero.body.Velocity.LengthSquared() < 0.1f && Time.Now - hero.lastAttackTime > StartledTime;
            stillFor = isQuiet ? stillFor + Time.Delta : 0;
            if (way.Length() < Sight) met.Run(this);
            if (stillFor > LullTime)
            {
                isAsleep = true;
                sleeps.Run(this);
            }
        }
        asleepFor = isAsleep ? asleepFor + Time.Delta : 0;
        picture.Sprite = Look(way);
        float light = picture.Sprite == shut ? 0 : Brightness;
        if (picture.Sprite == half) light /= 2;
        float step = 6 * Time.Delta;
        lamp.Intensity += Math.Clamp(light - lamp.Intensity, -step, step);
    }

    Sprite Look(Vector2 way)
    {
        if (isAsleep) return asleepFor < 0.5f ? half : shut;
        if (Time.Now - PlayerManager.instancePlayer!.lastAttackTime < StartledTime) return shut;
        double inBlink = Time.Now % BlinkInterval;
        if (inBlink < BlinkTime || stillFor > LullTime / 2) return inBlink is > BlinkTime / 3 and < BlinkTime * 2 / 3 ? shut : half;
        return looks[Math.Clamp((int)MathF.Round(2 + way.X / TurnWidth), 0, looks.Length - 1)];
    }
}
