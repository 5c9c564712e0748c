using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things in the mansion that help the hero in a fight when he hits them: a rack of loaded guns and a billiard table.</summary>
public static class GentlemensThings
{
    static Sheet.Table<Sprite> Pictures => Sheet.Load("world/pellam").Sprites;

    public static readonly Template
        Ball = new("Bullets/BilliardBall", it =>
        {
            Bullets.BulletOfHero.Extend(it);
            it.Get<SpriteRenderer>()!.Sprite = Pictures["billiard_ball"];
            it.Get<Lamp>()!.Radius = 0.8f;
            it.Get<Bullet>()!.wallSounds = AudioClip.LoadTakes("effects/billiard");
        }),

        /// <summary>Loaded guns that fall out of their rack, and go off towards the enemies.</summary>
        LoadedRack = new("House/LoadedRack", it =>
        {
            MansionProps.GunRack.Extend(it);
            it.FiresWhenStruck(new()
            {
                places = [new(-0.8f, -0.7f), new(-0.4f, -0.8f), new(0, -0.85f), new(0.4f, -0.8f), new(0.8f, -0.7f)], warning = 0.45f, every = 0.16f,
                Angle = () => AngleHelper.Vector2EulerZ(MiddleOfEnemies(it.GetAbove<Room>()!) - it.Position), spread = 48,
                shot = () => Bullets.BulletOfHero, pieces = 3, speed = 22, damages = [new(DamageType.Physical, 4)],
                spent = Pictures["empty_gun_rack"], fallen = Pictures["fallen_guns"],
                struckSounds = AudioClip.LoadTakes("effects/shelf_fall"), sounds = AudioClip.LoadTakes("effects/shotgun"),
            }, it.FirstTime("RackWentOff", Later(1.6f, Line(Texts.AllFiveWereLoaded))));
        }),

        /// <summary>A billiard table whose balls fly off, away from the hero, and stop an enemy for a second ("Stun 100~1").</summary>
        LaidTable = new("House/LaidTable", it =>
        {
            MansionProps.BilliardTable.Extend(it);
            it.FiresWhenStruck(new()
            {
                places = [new(0, 0.4f), new(-0.5f, 0.3f), new(0.5f, 0.3f), new(-0.3f, 0.5f), new(0.3f, 0.5f)], every = 0.05f,
                Angle = () => AngleHelper.Vector2EulerZ(it.Position - (PlayerManager.instancePlayer?.Position ?? default)), spread = 64,
                shot = () => Ball, speed = 10, damages = [new(DamageType.Physical, 4)], effects = [EffectWords.Read("Stun 100~1")],
                colours = [new(1, 0.97f, 0.9f), new(0.95f, 0.3f, 0.3f), new(1, 0.8f, 0.25f), new(0.7f, 0.45f, 0.95f), new(0.4f, 0.42f, 0.6f)],
                spent = Pictures["cleared_table"], sounds = AudioClip.LoadTakes("effects/billiard"),
            }, it.FirstTime("TableBroken", Later(1.2f, Line(Texts.INeverLearnedTheRules))));
        });

    static Vector2 MiddleOfEnemies(Room room)
    {
        var alive = room.enemyList.FindAll(it => !it.isDead);
        return alive.Count == 0 ? room.center : alive.Aggregate(Vector2.Zero, (sum, it) => sum + it.Position) / alive.Count;
    }

    static void FiresWhenStruck(this SceneObject it, GoesOff volley, GamePlayEvent remark)
    {
        it.Add(volley);
        Struck.Add(it, _ =>
        {
            if (volley.GoOff()) remark.Run();
        });
    }
}

/// <summary>Fires a volley from a thing, which hurts only the hero's enemies. It works once, also in a resumed zone.</summary>
public sealed class GoesOff : Component, ISavedThing
{
    const float Range = 14; // tiles
    const float Scatter = 6; // degrees between two bullets from the same place

    /// <summary>The places from which it fires, one after the other, seen from the thing.</summary>
    public Vector2[] places = [];
    public float warning, every; // seconds before the first place fires, and between two

    /// <summary>Returns the direction in which the middle place fires, in degrees. The directions of all are a fan of <see cref="spread"/> degrees.</summary>
    public Func<float> Angle = () => 0;
    public float spread;

    public Func<Template> shot = null!;
    public int pieces = 1; // bullets from each place
    public float speed; // tiles a second
    public List<Damage> damages = [];
    public List<EffectContainer> effects = [];
    public Colour[]? colours; // of the bullets, for each place

    /// <summary>How the thing looks afterwards, and what lies before it then.</summary>
    public Sprite spent = null!;
    public Sprite? fallen;
    public AudioClip[] struckSounds = [], sounds = []; // when it is struck, and at each place that fires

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
        StartRoutine(Fire(Angle()));
        return true;
    }

    void Spend()
    {
        isSpent = true;
        Get<SpriteRenderer>()!.Sprite = spent;
        if (fallen != null) Object.AddChild("Fallen", at: new(0, -0.5f)).Add(new SpriteRenderer { Sprite = fallen, SortingLayer = Sorting.Floor, Order = 60 });
    }

    IEnumerator<Wait> Fire(float middleAngle)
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
            float angle = middleAngle + spread * (i / (places.Length - 1f) - 0.5f);
            for (int piece = 0; piece < pieces; piece++)
            {
                var bullet = Bullet.Launch(shot(), from, angle + Scatter * (piece - (pieces - 1) / 2f));
                if (colours != null) bullet.Get<SpriteRenderer>()!.Colour = colours[i];
                bullet.Initialize(speed, Range, damages, effects);
            }
            yield return Wait.Seconds(every);
        }
    }
}
