using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A steward where the hero arrives in R'lyeh, who brings him beef tea, once. With each breath of the <see cref="Pulse"/> he comes nearer, but only if the hero
/// has moved, and not in a fight: so the player learns what the breath is for. When the hero comes back later, the steward sleeps in a chair.
/// </summary>
public sealed class Steward : Component
{
    const float ServeDistance = 2.3f; // tiles
    const float BowTime = 0.5f; // seconds

    static readonly Colour voice = new(0.95f, 0.86f, 0.7f);

    public static readonly Template Template = new("Rlyeh/Steward", it =>
    {
        RlyehProps.Steward.Extend(it);
        it.Get<SpriteOrder>()!.isStatic = false;
        it.Add(new Glides { isDrawnLeft = true, near = 0.9f });
        Steward steward = new();
        steward.serve = All(it.MarkDone(restore: () => steward.hasServed = true, "BeefTea"), Sound("effects/spoon"), ChangeStats("Health+2"),
            Line(Texts.HotSaltAndDeeperThanTheCup));
        it.Add(steward);
        Struck.Add(it, _ => steward.Bow());
    });

    GamePlayEvent serve = null!;
    Glides feet = null!;
    Pulse? pulse;
    Vector2 home;
    double bowsUntil;
    bool sawHero; // on the last breath
    bool hasServed, isAsleep;

    protected override void FirstFrame()
    {
        feet = Get<Glides>()!;
        pulse = Pulse.Of(this);
        home = Position;
        feet.OnArrived = Serve;
        pulse?.OnBreath += Look;
        if (hasServed) Doze();
    }

    void Look()
    {
        bool isFightOn = ZoneManager.instance?.actualRoom is { isLiveMonsters: true };
        if (isAsleep || isFightOn || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        bool seesHero = !pulse!.isHeroStill;
        if (seesHero)
        {
            if (!hasServed || sawHero) Say(Texts.BeefTeaSir); // once he has served it, he offers more only to a hero who moves on two breaths in a row
            feet.GoTo(hero.Position);
        }
        else
        {
            feet.Halt();
            Say(sawHero ? Texts.ICouldHaveSwornAgain : Texts.NobodyHere);
            pulse.Remark();
        }
        sawHero = seesHero;
    }

    void Serve()
    {
        if (hasServed || !PlayerManager.IsHeroWithin(Position, ServeDistance)) return;
        hasServed = true;
        serve.Run(this);
    }

    /// <summary>Makes him stop and bow when he is struck.</summary>
    void Bow()
    {
        if (isAsleep) return;
        feet.Halt();
        bowsUntil = Time.Now + BowTime;
    }

    protected override void Frame() => Object.LocalScale = new(1, Time.Now < bowsUntil ? 0.8f : 1);

    void Say(int text) => GameUIMessages.DisplayUnitText(text, voice, Object);

    void Doze()
    {
        isAsleep = true;
        Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("rlyeh/steward_asleep");
    }

    protected override void SwitchedOff()
    {
        if (home == default) return; // the room was left before its first frame
        Position = home;
        if (hasServed) Doze();
    }
}
