using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things in the mansion that help the hero in a fight when he hits them: a rack of loaded guns and a billiard table.</summary>
public static class GentlemensThings
{
    static Sheet.Table<Sprite> Pictures => Sheet.Load("world/pellam").Sprites;

    static readonly Colour[] colours = [new(1, 0.97f, 0.9f), new(0.95f, 0.3f, 0.3f), new(1, 0.8f, 0.25f), new(0.7f, 0.45f, 0.95f), new(0.4f, 0.42f, 0.6f)];

    public static readonly Template
        Ball = new("Bullets/BilliardBall", it =>
        {
            Bullets.BulletOfHero.Extend(it);
            it.Get<SpriteRenderer>()!.Sprite = Pictures["billiard_ball"];
            it.Get<Lamp>()!.Radius = 0.8f;
            it.Get<Bullet>()!.wallSounds = AudioClip.LoadTakes("effects/billiard");
        }),

        /// <summary>Loaded guns that fall out of their rack at a blow, and go off towards the enemies.</summary>
        LoadedRack = new("House/LoadedRack", it =>
        {
            MansionProps.GunRack.Extend(it);
            it.FiresWhenStruck(new()
            {
                warning = 0.45f, every = 0.16f, spread = 48, pieces = 3, speed = 22, damages = [new(DamageType.Physical, 4)], shot = () => Bullets.BulletOfHero,
                places = [new(-0.8f, -0.7f), new(-0.4f, -0.8f), new(0, -0.85f), new(0.4f, -0.8f), new(0.8f, -0.7f)], spent = Pictures["empty_gun_rack"],
                fallen = Pictures["fallen_guns"], struckSounds = AudioClip.LoadTakes("effects/shelf_fall"), sounds = AudioClip.LoadTakes("effects/shotgun"),
                Angle = () => AngleHelper.Vector2EulerZ(MiddleOfEnemies(it.GetAbove<Room>()!) - it.Position),
            }, it.FirstTime("RackWentOff", Later(1.6f, Line(Texts.AllFiveWereLoaded))));
        }),

        /// <summary>A billiard table whose balls fly off to the other side when it is struck, and stop an enemy for a second.</summary>
        LaidTable = new("House/LaidTable", it =>
        {
            MansionProps.BilliardTable.Extend(it);
            it.FiresWhenStruck(new()
            {
                // "Stun 100~1" stops a unit for a second
                every = 0.05f, spread = 64, speed = 10, damages = [new(DamageType.Physical, 4)], effects = [EffectWords.Read("Stun 100~1")], shot = () => Ball,
                places = [new(0, 0.4f), new(-0.5f, 0.3f), new(0.5f, 0.3f), new(-0.3f, 0.5f), new(0.3f, 0.5f)], colours = colours,
                spent = Pictures["cleared_table"], sounds = AudioClip.LoadTakes("effects/billiard"),
                Angle = () => AngleHelper.Vector2EulerZ(it.Position - (PlayerManager.instancePlayer?.Position ?? default)),
            }, it.FirstTime("TableBroken", Later(1.2f, Line(Texts.INeverLearnedTheRules))));
        });

    static Vector2 MiddleOfEnemies(Room room)
    {
        var alive = room.enemyList.FindAll(it => !it.isDead);
        return alive.Count == 0 ? room.center : alive.Aggregate(Vector2.Zero, (sum, it) => sum + it.Position) / alive.Count;
    }

    static void FiresWhenStruck(this SceneObject it, GoesOff how, GamePlayEvent remark)
    {
        it.Add(how);
        Struck.Add(it, _ =>
        {
            if (how.GoOff()) remark.Run();
        });
    }
}

/// <summary>Fires a number of shots from a thing, one after the other, which hurt only the hero's enemies. It works once, also in a resumed zone.</summary>
public sealed class GoesOff : Component, ISavedThing
{
    const float Range = 14; // tiles
    const float Scatter = 6; // degrees between two bullets from one place

    /// <summary>Where the shots start, seen from the thing.</summary>
    public Vector2[] places = [];

    /// <summary>Returns the direction of the middle shot, in degrees. The others make a fan of <see cref="spread"/> degrees.</summary>
    public Func<float> Angle = () => 0;
    public Func<Template> shot = null!;

    /// <summary>Seconds before the first shot, and between two shots.</summary>
    public float warning, every;
    public float spread, speed;

    /// <summary>How many bullets fly at each place.</summary>
    public int pieces = 1;
    public List<Damage> damages = [];
    public List<EffectContainer> effects = [];
    public Colour[]? colours;

    /// <summary>How the thing looks afterwards, and what lies before it then.</summary>
    public Sprite spent = null!;
    public Sprite? fallen;
    public AudioClip[] struckSounds = [], sounds = [];

    bool isSpent;

    public string[] savedState
    {
        get => isSpent ? ["spent"] : [];
        set
        {
            if (value is ["spent"]) Spend();
        }
    }

    /// <returns>false if it has gone off before</returns>
    public bool GoOff()
    {
        if (isSpent) return false;
        Spend();
        SoundManager.PlayAt(struckSounds, Position);
        StartRoutine(Fly(Angle()));
        return true;
    }

    void Spend()
    {
        isSpent = true;
        Get<SpriteRenderer>()!.Sprite = spent;
        if (fallen != null) Object.AddChild("Fallen", at: new(0, -0.5f)).Add(new SpriteRenderer { Sprite = fallen, SortingLayer = Sorting.Floor, Order = 60 });
    }

    IEnumerator<Wait> Fly(float angle)
    {
        yield return Wait.Seconds(warning);
        for (int i = 0; i < places.Length; i++)
        {
            var from = Position + places[i];
            SoundManager.PlayAt(sounds, from);
            if (pieces > 1) // a shotgun
            {
                Blast.Show(HitEffects.Sparks, from);
                CameraManager.Instance?.Shake(force: 1, time: 0.07f);
            }
            float aim = angle + spread * (i / (places.Length - 1f) - 0.5f);
            for (int piece = 0; piece < pieces; piece++)
            {
                var bullet = Bullet.Launch(shot(), from, aim + Scatter * (piece - (pieces - 1) / 2f));
                if (colours != null) bullet.Get<SpriteRenderer>()!.Colour = colours[i];
                bullet.Initialize(speed, Range, damages, effects);
            }
            yield return Wait.Seconds(every);
        }
    }
}
