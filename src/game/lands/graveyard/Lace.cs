namespace LanternsBelow;

/// <summary>Webs that slow the hero, threads that call a spider, and candles that burn both when they fall.</summary>
public static class Lace
{
    public static readonly Template
        /// <summary>Burning wax on the floor.</summary>
        SpiltFire = new("Graveyard/SpiltFire", it =>
        {
            it.Add(new BoxCollider { Size = new(2, 1), IsTrigger = true });
            it.Add(new DamageArea { effects = [EffectWords.Read("Fire 1.5")] });
            SpellEffects.FireArea.Instantiate(new(-0.5f, 0), parent: it);
            SpellEffects.FireArea.Instantiate(new(0.5f, 0), parent: it);
            it.Add(new Lamp { Colour = new(1.7f, 0.8f, 0.25f), Radius = 4, Height = 0.6f, Flicker = 0.3f });
        }),

        Webs = new("Graveyard/Webs", it =>
        {
            GraveyardProps.Webs.Extend(it);
            it.Add(new BoxCollider { Size = new(1.6f, 1), IsTrigger = true });
            var slower = EffectWords.Read("MovementSpeed-1.2~1"); // 1.2 tiles a second less, for a second
            it.Add(new DamageArea { effects = [slower], damageMask = Layers.Player });
            BeCloth(it, new(0.8f, 0.5f));
        }),

        LaceThread = new("Graveyard/LaceThread", it =>
        {
            GraveyardProps.LaceThread.Extend(it);
            it.Add(new BoxCollider { Size = new(3.8f, 0.2f), IsTrigger = true });
            BeCloth(it, new(0.5f, 0.4f));
            it.Add<TautThread>();
        }),

        /// <summary>Candles that fall to the right when they are struck, and set the floor on fire.</summary>
        FallingCandelabra = new("Graveyard/FallingCandelabra", it =>
        {
            GraveyardProps.FallingCandelabra.Loose(at: new(0, 0.7f), size: new(0.7f, 1.2f), () => new()
            {
                rope = 1, warning = 0.25f, area = new(new(0, -0.6f), new(2, 0.7f)), effects = [EffectWords.Read("Fire 2")],
                sounds = AudioClip.LoadTakes("effects/hit_metal"), cutSounds = AudioClip.LoadTakes("effects/creak"),
            }).Extend(it);
            it.Get<Falls>()!.OnFallen = () =>
            {
                var fire = SpiltFire.Instantiate(it.Position + new Vector2(1, 0), parent: it.GetAbove<Room>()!.Object);
                fire.DestroyAfter(5);
                foreach (var near in Blast.FindUnits(fire.Position, 1.6f, Layers.Item)) near.SetDamage(new(DamageType.Fire, 5), near.Position);
            };
        });

    /// <summary>Lets a thing be torn by a blow or a shot, and burn.</summary>
    static void BeCloth(SceneObject it, Vector2 size)
    {
        it.AddHitBox(at: default, size, Layers.Item);
        it.Add(new RoomProperty
        {
            itemStats = new(2), canBurn = true, impactSound = AudioClip.LoadTakes("effects/hit_cloth"), breakSound = AudioClip.LoadTakes("effects/break_cloth"),
        });
    }
}

/// <summary>A thread that calls the spider at its end when the hero treads on it, once.</summary>
public sealed class TautThread : Component, ISavedThing
{
    const float HalfLength = 1.9f; // tiles
    const float LeastDistance = 1.5f; // tiles from the hero to a spider that comes

    bool isSlack;

    public string[] savedState
    {
        get => isSlack ? ["slack"] : [];
        set
        {
            if (value is ["slack"]) Slacken();
        }
    }

    protected override void Wake() => Spider.Template.Preload();

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (isSlack || Feet.Of(other) is not UnitPlayer || Object.GetAbove<Room>() is not { } room) return;
        Slacken();
        SoundManager.PlayAt("effects/rope_cut", Position);
        var end = AngleHelper.GetPos(Position, Object.LocalRotation, HalfLength);
        bool isHeroThere = Vector2.Distance(end, other.Object.Position) < LeastDistance;
        if (isHeroThere) end = 2 * Position - end; // the other end of the thread
        room.AddEnemy(Spider.Template, room.IsPointWithinRoom(end) ? end : Position).alwaysSeePlayer = true;
    }

    void Slacken()
    {
        isSlack = true;
        Get<SpriteRenderer>()!.Colour = new(1, 1, 1, 0.3f);
    }
}
