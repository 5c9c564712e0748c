using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Measures how cold the hero is by a frost flower at his feet. It grows on white ground, in draughts and with each cold hit; fires make it wilt. From three
/// petals on he is slower and his breath is no longer seen; at five he stands in ice for a moment. Cold takes no health.
/// </summary>
public sealed class Cold : Component
{
    public const int Petals = 5, PetalsUntilBreathless = 3;
    const float GrowTime = 1.2f, WarmTime = 0.5f, ThawTime = 2.5f; // seconds for one petal: in the cold, at a fire, elsewhere
    const float SpareTime = 5; // seconds after a freeze in which he does not get colder
    const float BreathInterval = 2.3f;
    const float ScentDistance = 3;

    static readonly (HeroType, int)[]
        First = [(HeroType.Professor, Texts.FrostFlowerOnMyBoot), (HeroType.Ghoul, Texts.SomethingIsFlowering)],
        Third = [(HeroType.Professor, Texts.MyBreathHasStoppedShowing), (HeroType.Ghoul, Texts.NoBreathWeWereBroughtUp)],
        Thawed = [(HeroType.Professor, Texts.IHadATheoryInThere), (HeroType.Ghoul, Texts.ForAMomentItWasQuiteLike)];

    readonly HashSet<(HeroType, int)[]> said = [];
    UnitPlayer hero = null!;
    SpriteRenderer flower = null!;
    Particles breath = null!;
    float petals;
    double coldUntil, sparedUntil;

    public int grown => (int)petals;

    /// <summary>Returns the hero's sense of cold. He gets it the first time that something asks for it.</summary>
    public static Cold? AddToHero() => PlayerManager.instancePlayer is { } hero ? hero.Get<Cold>() ?? hero.Object.Add(new Cold()) : null;

    /// <summary>Tells that the hero stands on white ground or in a draught. Called in each physics step.</summary>
    public void Feel() => coldUntil = Time.Now + 0.05f;

    protected override void Wake()
    {
        hero = Get<UnitPlayer>()!;
        flower = Object.AddChild("FrostFlower").Add(new SpriteRenderer { SortingLayer = Sorting.Floor, Order = 99 });
        breath = Object.AddChild("Breath", new(0, 1.25f)).Add(new Particles
        {
            Rate = 16, Lifetime = (0.5f, 1.1f), Speed = (0.15f, 0.5f), Direction = 70, Spread = 50, Area = new(0.15f, 0.05f), Scale = (1, 3), EndScale = 1.8f,
            Colour = new(0.85f, 0.95f, 1.1f, 0.5f), EndColour = new(0.8f, 0.9f, 1.1f, 0),
            Glow = 0.3f, SortingLayer = Sorting.Effects,
        });
        hero.effectsManager.OnAddSpecialEffect += Suffer;
        hero.effectsManager.OnSimpleEffect += Suffer;
        hero.effectsManager.OnUseItem += food =>
        {
            if (food.Id == "Chocolate") petals = 0;
        };
    }

    /// <summary>Adds a petal for each cold hit. Being frozen takes all of them away.</summary>
    void Suffer(ISpecialEffect effect)
    {
        if (effect is Damage { type: DamageType.Ice, value: > 0 }) Grow(1);
        else if (effect is Freeze)
        {
            petals = 0;
            sparedUntil = Time.Now + SpareTime;
        }
    }

    void Grow(float by)
    {
        if (Time.Now < sparedUntil || hero.isDead) return;
        bool isFreezeProof = hero.GetPassiveEffects(PassiveEffectType.FreezeImmune) != null;
        int before = grown;
        float resist = Math.Clamp(hero.playerStatsManager.GetTotalResistValue(DamageType.Ice), 0, 100) / 100f;
        petals = Math.Min(petals + by * (1 - resist), isFreezeProof ? Petals - 0.01f : Petals); // just short of the last petal, which would freeze him
        if (grown == before) return;
        SoundManager.PlayAt("effects/frost_petal", Position, volume: 0.5f + 0.1f * grown);
        if (before == 0) Say(First);
        else if (grown == PetalsUntilBreathless) Say(Third);
        if (grown == Petals) Freeze();
    }

    void Freeze()
    {
        hero.SetEffect(new Freeze(2), Position);
        After(2.5f, () => Say(Thawed)); // when the ice is gone
    }

    protected override void Frame()
    {
        if (Time.Scale == 0) return;
        bool isWarm = Warmth.IsAt(Position);
        if (isWarm) petals = Math.Max(0, petals - Time.Delta / WarmTime);
        else if (Time.Now < coldUntil) Grow(Time.Delta / GrowTime);
        else petals = Math.Max(0, petals - Time.Delta / ThawTime);
        Show();
    }

    void Show()
    {
        hero.isBreathless = grown >= PetalsUntilBreathless;
        hero.moveHandler.slowness = grown switch { < PetalsUntilBreathless => 0, PetalsUntilBreathless => 0.6f, _ => 1.2f };
        // these enemies find the hero by his breath, unless he is very near
        if (hero.isBreathless) hero.Hide("Breath", seconds: 0.2f, it => it is Ghast or GrophKeh && Vector2.Distance(it.Position, Position) > ScentDistance);
        flower.Sprite = grown == 0 ? null : Sheet.Load("world/icecity").Sprites[$"petals_{grown}"];
        UIFrostView.reach = petals <= 1 ? 0 : (petals - 1) / (Petals - 1);
        if (!hero.isBreathless && !hero.isDead && Time.Now % BreathInterval < 0.4f) breath.Play();
        else breath.Stop();
    }

    protected override void SwitchedOff()
    {
        UIFrostView.reach = 0;
        hero.moveHandler.slowness = 0;
        hero.isBreathless = false;
    }

    void Say((HeroType, int)[] lines)
    {
        if (said.Add(lines)) Line(lines).Run();
    }
}
