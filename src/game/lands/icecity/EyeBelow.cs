using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>An eye under the ice that follows the hero, and shuts when he strikes. If he stands still on it, it falls asleep, for a reward.</summary>
public sealed class EyeBelow : Component
{
    const float HalfWidth = 3, HalfHeight = 1.4f, Sight = 4.5f; // tiles
    const float TurnWidth = 1.5f; // tiles that the hero moves aside until it turns
    const float LullTime = 2.6f; // seconds of quiet after which it sleeps
    const float StartledTime = 0.9f; // seconds for which it stays shut after his blow
    const float BlinkInterval = 4.3f, BlinkTime = 0.28f; // seconds
    const float Brightness = 1.3f; // of its light, when it is open
    const string Half = "eye_below_half", Shut = "eye_below_shut";
    static readonly string[] looks = ["eye_below_look0", "eye_below_look1", "eye_below", "eye_below_look3", "eye_below_look4"]; // from left to right

    public static readonly Template Template = new("IceCity/EyeBelow", it =>
    {
        Props.Flat("icecity", "eye_below").Extend(it);
        it.AddChild("Light").Add(new Lamp { Colour = new(0.35f, 1.15f, 0.8f), Radius = 4, Height = 0.4f, HasShadows = false });
        EyeBelow eye = new();
        eye.met = it.FirstTime("EyeMet", Sound("effects/held_breath"), Line(IceCityLines.ByHero(Texts.ItLooksAtMe, Texts.SomebodyIsBuriedHere)));
        eye.sleeps = All(it.MarkDone(restore: () => eye.isAsleep = true, "EyeAsleep"), Drop(findings: 45), ChangeStats("Mind+5"),
            Line(IceCityLines.ByHero(Texts.AsleepMyLecturesDoThat, Texts.ThereWeHaveAlwaysBeenGood)));
        it.Add(eye);
    });

    GamePlayEvent met = null!, sleeps = null!;
    Lamp lamp => field ??= Object.GetBelow<Lamp>()!;
    float quietFor, asleepFor; // seconds
    bool isAsleep;

    protected override void Frame()
    {
        if (Time.Scale == 0 || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        var way = hero.Position - Position;
        bool isStartled = Time.Now - hero.lastAttackTime <= StartledTime;
        if (!isAsleep) Watch(hero, way, isStartled);
        if (isAsleep) asleepFor += Time.Delta;
        Show(ChooseLook(way, isStartled));
    }

    /// <summary>Falls asleep when the hero has stood on it quietly for long enough.</summary>
    void Watch(UnitPlayer hero, Vector2 way, bool isStartled)
    {
        bool isHeroOnIt = (way / new Vector2(HalfWidth, HalfHeight)).LengthSquared() < 1;
        bool isHeroStill = hero.body.Velocity.LengthSquared() < 0.1f && !isStartled;
        quietFor = isHeroOnIt && isHeroStill ? quietFor + Time.Delta : 0;
        if (way.Length() < Sight) met.Run(this);
        if (quietFor <= LullTime) return;
        isAsleep = true;
        sleeps.Run(this);
    }

    string ChooseLook(Vector2 way, bool isStartled)
    {
        if (isAsleep) return asleepFor < 0.5f ? Half : Shut;
        if (isStartled) return Shut;
        double inBlink = Time.Now % BlinkInterval;
        if (inBlink is > BlinkTime / 3 and < BlinkTime * 2 / 3) return Shut;
        bool isSleepy = quietFor > LullTime / 2;
        if (isSleepy || inBlink < BlinkTime) return Half;
        return looks[Math.Clamp((int)MathF.Round(2 + way.X / TurnWidth), 0, looks.Length - 1)];
    }

    void Show(string look)
    {
        Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/icecity").Sprites[look];
        float light = look switch { Shut => 0, Half => Brightness / 2, _ => Brightness };
        float step = 6 * Time.Delta;
        lamp.Intensity += Math.Clamp(light - lamp.Intensity, -step, step);
    }
}
