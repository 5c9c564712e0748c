using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What happens on Gallows Hill, in the order in which the Witch comes to it. <see cref="Trial"/> and <see cref="Gibbet"/> stand apart.</summary>
public static class GallowsHillScenes
{
    public static readonly Template
        /// <summary>A candle with the key of the gaol in its wax, which breaks after three blows.</summary>
        GaolCandle = new("GallowsHill/GaolCandle", it =>
        {
            GallowsHillProps.GaolCandle.Extend(it);
            it.Add(new Barrier
            {
                blows = 3, hitSound = AudioClip.LoadTakes("effects/candle"), breakSound = AudioClip.LoadTakes("effects/keys"),
                remains = Sheet.Load("world/shots").Sprites["debris_cloth"], OnBroken = () => Line(Texts.ISoldTheGaolItsCandles).Run(),
            });
            it.MetOnce(2.5f, Line(Texts.MyOwnMakeICastItAroundAKey));
            var lockedDoor = it.AddChild("LockedDoor", new(7.2f, -2.2f)); // a child of the candle, so it goes when the candle breaks
            lockedDoor.BeSpot();
            lockedDoor.UsedOnce(Sound("effects/touch_wood"), Line(Texts.LockIsMyBrotherInLaws));
        }),

        /// <summary>A net full of hay that falls on enemies when its rope is cut.</summary>
        HayNet = new("GallowsHill/HayNet", it => GallowsHillProps.HayNet.Loose(at: new(0.55f, 0.6f), size: new(1.2f, 1.2f), () => new()
        {
            rope = 3, warning = 0.35f, height = 1.1f, area = new(new(-1, -0.8f), new(1, 0.8f)),
            bare = StoryThings.Picture("colony/hay_net_cut"), falling = StoryThings.Picture("colony/fallen_net"),
            effects = [EffectWords.Read("Stun 100~3"), EffectWords.Read("Physical 1")], // stops them for three seconds
            sounds = AudioClip.LoadTakes("effects/hit_cloth"),
        }).Extend(it)),

        /// <summary>A seat on a long arm, which sweeps all who stand around it off their feet.</summary>
        DuckingStool = new("GallowsHill/DuckingStool", it =>
        {
            it.BeUsable(GallowsHillProps.DuckingStool);
            it.Add<DuckingStool>();
        }),

        /// <summary>Rye that hides the hero.</summary>
        TallRye = new("GallowsHill/TallRye", it =>
        {
            GallowsHillProps.StandingRye.Extend(it);
            it.Add(new BoxCollider { Size = new(3, 1.3f), Offset = new(0, 0.5f), IsTrigger = true });
            it.Add<TallRye>();
        }),

        /// <summary>A scarecrow that the enemies shoot at first when the hero comes in.</summary>
        Scarecrow = new("GallowsHill/Scarecrow", it =>
        {
            it.BeUsable(GallowsHillProps.Scarecrow);
            it.Add(new BoxCollider { Size = new(1.4f, 1.2f), IsTrigger = true }); // as wide as its arms
            it.UsedOnce(Line(Texts.TheyGaveTheScarecrow));
            it.EnteredOnce(Do(() => it.GetAbove<Room>()!.CallEnemies(_ => true, seconds: 3, it.Position)), Later(1, Sound("effects/musket"), Shake()),
                Later(1.7f, Sound("effects/musket")));
        }),

        /// <summary>A cottage whose light goes out when the hero passes.</summary>
        CottageFront = new("GallowsHill/CottageFront", it => GallowsHillProps.CottageFront.With(front => front.Add<PuffedWindow>()).Extend(it));
}

/// <summary>Hides the hero from all enemies while he stands in it, until he shoots.</summary>
public sealed class TallRye : Component
{
    const float HiddenTime = 0.15f; // seconds for which he stays hidden after each contact
    const float RustleTime = 0.5f; // seconds from one rustle to the next

    double nextRustleAt;

    protected override void ContactBegan(Collider mine, Collider other) => ContactStayed(mine, other);

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (Feet.Of(other) is not UnitPlayer hero) return;
        hero.Hide("rye", HiddenTime);
        if (Time.Now < nextRustleAt || hero.body.Velocity == default) return;
        nextRustleAt = Time.Now + RustleTime;
        SoundManager.PlayAt("effects/step_grass", Position, volume: 0.6f);
    }
}

/// <summary>Puts out the light in a cottage when the hero passes.</summary>
public sealed class PuffedWindow : Component
{
    const float NearDistance = 2.4f; // tiles to the left or right

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is not { } hero || MathF.Abs(hero.Position.X - Position.X) > NearDistance) return;
        foreach (var lamp in Object.AllBelow<Lamp>()) lamp.Enabled = false;
        Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("colony/dark_cottage");
        SoundManager.PlayAt("effects/candle", Position, volume: 0.6f);
        Enabled = false;
    }
}
