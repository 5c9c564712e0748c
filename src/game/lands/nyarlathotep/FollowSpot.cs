namespace LanternsBelow;

/// <summary>
/// A light that follows the hero over a stage. It is rose after he has hurt an enemy, and green after he has missed or was hurt. On every fourth beat the
/// audience throws something into the light: flowers if it is rose, else bottles, which hurt all units there.
/// </summary>
public sealed class FollowSpot : Component
{
    const int Beats = 4, ThrowBeat = 0, WarningBeat = 2; // in a bar; on which the audience throws something, and on which it rustles
    const float BeatTime = 0.7f; // seconds
    const float Speed = 3.1f; // tiles a second
    static readonly Colour Rose = new(1.6f, 0.75f, 0.95f), Green = new(0.55f, 1.5f, 0.65f), White = new(1.5f, 1.2f, 1.15f);

    public static readonly Template Template = new("Nyarlathotep/FollowSpot", it => it.Add<FollowSpot>());

    Room room => Object.GetAbove<Room>()!;
    LightPatch spot = null!;
    UnitPlayer? hero;
    float time; // seconds since the last beat
    int beat, thrown;
    bool isLoved = true, hasCoughed;

    protected override void FirstFrame()
    {
        spot = room.roomPropsContainer.GetBelow<LightPatch>()!;
        spot.pace = Speed;
        spot.follows = () => room.isLiveMonsters ? PlayerManager.instancePlayer?.Position : null;
        var audience = Audience.Of(room)!;
        audience.OnClap += () => Judge(isLoved: true);
        audience.OnCough += () =>
        {
            Judge(isLoved: false);
            if (!hasCoughed) Tale.Line(Texts.SomebodyCoughs).Run(this);
            hasCoughed = true;
        };
        hero = PlayerManager.instancePlayer;
        hero?.playerStatsManager.OnGetDamage += Hurt;
    }

    void Hurt() => Judge(isLoved: false);

    void Judge(bool isLoved)
    {
        this.isLoved = isLoved;
        spot.colour = isLoved ? Rose : Green;
    }

    protected override void Frame()
    {
        if (!room.isLiveMonsters)
        {
            spot.colour = White;
            return;
        }
        time += Time.Delta;
        if (time < BeatTime) return;
        time -= BeatTime;
        beat = (beat + 1) % Beats;
        if (beat == WarningBeat) SoundManager.PlayAt("effects/touch_cloth", new(spot.Position.X, room.Position.Y));
        if (beat != ThrowBeat) return;
        ThrownOnStage.Throw(room, spot, isLoved);
        if (thrown % 3 == 0)
        {
            int text = Texts.More + thrown / 3 % 3; // the first of three texts
            GameUIMessages.DisplayVFXText(text, isLoved ? Rose : Green, new(spot.Position.X, room.Position.Y + 1.6f));
        }
        thrown++;
    }

    protected override void Destroyed() => hero?.playerStatsManager.OnGetDamage -= Hurt;
}

/// <summary>A flower that heals, or a bottle that burns. A shadow shows where it will land.</summary>
public sealed class ThrownOnStage : Component
{
    const float FlightTime = 1; // seconds
    const float Height = 3.2f, Reach = 0.9f; // tiles

    static readonly EffectContainer[] flower = [EffectWords.Read("Health+1")], bottle = [EffectWords.Read("Fire 2")];

    static readonly Template template = new("Effects/ThrownOnStage", it =>
    {
        it.Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/effects").Sprites["shadow"], SortingLayer = Sorting.Floor, Order = 101, Colour = new(0, 0, 0, 0.5f),
        });
        it.AddChild("Thing").Add(new SpriteRenderer { SortingLayer = Sorting.Effects });
        it.Add<ThrownOnStage>();
    });

    Vector2 from;
    bool isFlower;

    public static void Throw(Room room, LightPatch into, bool isFlower)
    {
        var thrown = template.Instantiate<ThrownOnStage>(into.Position, parent: room.Object);
        thrown.isFlower = isFlower;
        thrown.from = new Vector2(into.Position.X + Rng.Real(-3, 3), room.Position.Y + 0.8f) - into.Position;
        thrown.Object.Find("Thing")!.Get<SpriteRenderer>()!.Sprite = isFlower ? Sheet.Load("world/nyarlathotep").Sprites["roses"]
            : Sheet.Load("world/catacombs").Sprites["bottle"];
        thrown.StartRoutine(thrown.Fly());
    }

    IEnumerator<Wait> Fly()
    {
        var thing = Object.Find("Thing")!;
        yield return Wait.During(FlightTime, t =>
        {
            thing.LocalPosition = from * (1 - t) + new Vector2(0, Height * AnimHelper.Arc(t));
            thing.LocalRotation = 540 * t;
        });
        SoundManager.PlayAt(isFlower ? "effects/touch_cloth" : "effects/bottle_break", Position);
        if (!isFlower) Blast.Show(Bullets.FireBurst, Position);
        var reach = new Vector2(Reach, Reach * 0.7f);
        foreach (var unit in Feet.Within(new(Position - reach, Position + reach), isFlower ? Layers.Player : Layers.Player | Layers.Enemy))
            unit.SetEffects(isFlower ? flower : bottle, this);
        Object.Destroy();
    }

    protected override void SwitchedOff() => Object.Destroy();
}
