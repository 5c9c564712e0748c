using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// How cold the hero is, shown by a frost flower at his feet. It grows on white ground, in draughts and with each cold hit; fires make it wilt. From three
/// petals on he is slower and his breath is no longer seen; at five he stands in ice for a moment. Cold takes no health.
/// </summary>
public sealed class Cold : Component
{
    public const int Petals = 5, PetalsUntilBreathless = 3;
    const float GrowTime = 1.2f; // seconds in the cold for one petal more
    const float WarmTime = 0.5f, ThawTime = 2.5f; // seconds for one petal less: at a fire, and elsewhere
    const float SpareTime = 5; // seconds after a freeze in which he does not get colder
    const float BreathInterval = 2.3f, BreathTime = 0.4f; // seconds
    const float ScentDistance = 3; // tiles within which enemies find him also without his breath

    static readonly (HeroType, int)[]
        atFirstPetal = [(HeroType.Professor, Texts.FrostFlowerOnMyBoot), (HeroType.Ghoul, Texts.SomethingIsFlowering)],
        whenBreathless = [(HeroType.Professor, Texts.MyBreathHasStoppedShowing), (HeroType.Ghoul, Texts.NoBreathWeWereBroughtUp)],
        whenThawed = [(HeroType.Professor, Texts.IHadATheoryInThere), (HeroType.Ghoul, Texts.ForAMomentItWasQuiteLike)];

    readonly HashSet<(HeroType, int)[]> said = [];
    UnitPlayer hero = null!;
    SpriteRenderer flower = null!;
    Particles breath = null!;
    float petals; // also a part of the one that grows or wilts
    double coldUntil, sparedUntil;

    public int grown => (int)petals; // whole ones

    /// <summary>Returns the hero's sense of cold, which he gets when something first asks for it.</summary>
    public static Cold? AddToHero() => PlayerManager.instancePlayer is { } hero ? hero.Get<Cold>() ?? hero.Object.Add(new Cold()) : null;

    protected override void Wake()
    {
        hero = Get<UnitPlayer>()!;
        flower = Object.AddChild("FrostFlower").Add(new SpriteRenderer { SortingLayer = Sorting.Floor, Order = 99 });
        breath = Object.AddChild("Breath", new(0, 1.25f)).Add(new Particles
        {
            Rate = 16, Lifetime = (0.5f, 1.1f), Speed = (0.15f, 0.5f), Direction = 70, Spread = 50, Area = new(0.15f, 0.05f), Scale = (1, 3), EndScale = 1.8f,
            Colour = new(0.85f, 0.95f, 1.1f, 0.5f), EndColour = new(0.8f, 0.9f, 1.1f, 0), Glow = 0.3f, SortingLayer = Sorting.Effects,
        });
        hero.effectsManager.OnAddSpecialEffect += Suffer;
        hero.effectsManager.OnSimpleEffect += Suffer;
        hero.effectsManager.OnUseItem += food =>
        {
            if (food.Id == "Chocolate") petals = 0;
        };
    }

    /// <summary>Tells that the hero stands on white ground or in a draught. Called in each physics step.</summary>
    public void Feel() => coldUntil = Time.Now + 0.05f;

    /// <summary>Adds a petal for a cold hit. Being frozen takes all of them away.</summary>
    void Suffer(ISpecialEffect effect)
    {
        if (effect is Damage { type: DamageType.Ice, value: > 0 }) Grow(1);
        else if (effect is Freeze)
        {
            petals = 0;
            sparedUntil = Time.Now + SpareTime;
        }
    }

    protected override void Frame()
    {
        if (Time.Scale == 0) return;
        if (Warmth.IsAt(Position)) Wilt(WarmTime);
        else if (Time.Now < coldUntil) Grow(Time.Delta / GrowTime);
        else Wilt(ThawTime);
        Affect();
    }

    void Wilt(float secondsForPetal) => petals = Math.Max(0, petals - Time.Delta / secondsForPetal);

    void Grow(float by)
    {
        if (Time.Now < sparedUntil || hero.isDead) return;
        int before = grown;
        float resistance = Math.Clamp(hero.playerStatsManager.GetTotalResistValue(DamageType.Ice), 0, 100) / 100f;
        bool isFreezeProof = hero.GetPassiveEffects(PassiveEffectType.FreezeImmune) != null;
        float most = isFreezeProof ? Petals - 0.01f : Petals; // just short of the last petal, which would freeze him
        petals = Math.Min(petals + by * (1 - resistance), most);
        if (grown == before) return;
        SoundManager.PlayAt("effects/frost_petal", Position, volume: 0.5f + 0.1f * grown);
        if (before == 0) SayOnce(atFirstPetal);
        else if (grown == PetalsUntilBreathless) SayOnce(whenBreathless);
        if (grown < Petals) return;
        hero.SetEffect(new Freeze(2), Position);
        After(2.5f, () => SayOnce(whenThawed));
    }

    void SayOnce((HeroType, int)[] lines)
    {
        if (said.Add(lines)) Line(lines).Run();
    }

    void Affect()
    {
        hero.isBreathless = grown >= PetalsUntilBreathless;
        hero.moveHandler.slowness = grown switch { < PetalsUntilBreathless => 0, PetalsUntilBreathless => 0.6f, _ => 1.2f }; // tiles a second
        // these enemies find the hero by his breath, unless he is very near
        if (hero.isBreathless) hero.Hide("Breath", seconds: 0.2f, it => it is Ghast or GrophKeh && Vector2.Distance(it.Position, Position) > ScentDistance);
        flower.Sprite = grown == 0 ? null : Sheet.Load("world/icecity").Sprites[$"petals_{grown}"];
        UIFrostView.reach = petals <= 1 ? 0 : (petals - 1) / (Petals - 1);
        bool breathesOut = Time.Now % BreathInterval < BreathTime;
        if (breathesOut && !hero.isBreathless && !hero.isDead) breath.Play();
        else breath.Stop();
    }

    protected override void SwitchedOff()
    {
        UIFrostView.reach = 0;
        hero.moveHandler.slowness = 0;
        hero.isBreathless = false;
    }
}
