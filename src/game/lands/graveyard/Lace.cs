using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Webs that slow the hero, threads that call a spider, and candles that burn both when they fall.</summary>
public static class Lace
{
    /// <summary>Burning wax on the floor, for a few seconds.</summary>
    public static readonly Template SpiltFire = new("Graveyard/SpiltFire", it =>
    {
        it.Add(new BoxCollider { Size = new(2, 1), IsTrigger = true });
        it.Add(new DamageArea { effects = [EffectWords.Read("Fire 1.5")] });
        foreach (float x in (float[])[-0.5f, 0.5f]) SpellEffects.FireArea.Instantiate(new(x, 0), parent: it);
        it.Add(new Lamp { Colour = new(1.7f, 0.8f, 0.25f), Radius = 4, Height = 0.6f, Flicker = 0.3f });
    });

    public static readonly Template
        Webs = new("Graveyard/Webs", it =>
        {
            GraveyardProps.Webs.Extend(it);
            it.Add(new BoxCollider { Size = new(1.6f, 1), IsTrigger = true });
            var slower = EffectWords.Read("MovementSpeed-1.2~1"); // 1.2 tiles a second less, for a second
            it.Add(new DamageArea { effects = [slower], damageMask = Layers.Player });
            AddTearing(it, new(0.8f, 0.5f));
        }),

        LaceThread = new("Graveyard/LaceThread", it =>
        {
            GraveyardProps.LaceThread.Extend(it);
            it.Add(new BoxCollider { Size = new(3.8f, 0.2f), IsTrigger = true });
            AddTearing(it, new(0.5f, 0.4f));
            it.Add<TautThread>();
        }),

        FallingCandelabra = new("Graveyard/FallingCandelabra", it =>
        {
            GraveyardProps.FallingCandelabra.Loose(at: new(0, 0.7f), size: new(0.7f, 1.2f), () => new()
            {
                rope = 1, warning = 0.25f, area = new(new(0, -0.6f), new(2, 0.7f)), effects = [EffectWords.Read("Fire 2")],
                sounds = AudioClip.LoadTakes("effects/hit_metal"), cutSounds = AudioClip.LoadTakes("effects/creak"),
            }).Extend(it);
            var fall = it.Get<Falls>()!;
            fall.OnFallen = () =>
            {
                var fire = SpiltFire.Instantiate(it.Position + new Vector2(1, 0), parent: it.GetAbove<Room>()!.Object);
                fire.DestroyAfter(5);
                foreach (var near in Blast.FindUnits(fire.Position, 1.6f, Layers.Item)) near.SetDamage(new(DamageType.Fire, 5), near.Position);
            };
        }),

        /// <summary>The fight against the Lacemaker, a master (a boss). Her spiders come out of the webs. Afterwards the hero can take a cap.</summary>
        ChristeningCap = new("Graveyard/ChristeningCap", it =>
        {
            it.BeSpot();
            var webs = it.Add<WebsOfTheChapel>();
            var words = it.Add(new MastersWords
            {
                words = [Texts.OneOverTwoUnder, Texts.HoldStillDear, Texts.YouHaveYourMothersHair], last = Texts.IDroppedOne,
            });
            MasterEntrance.Add(it, _ =>
            {
                webs.LetDown();
                Later(1.5f, Do(words.SayNext)).Run(webs);
            });
            it.Add<OnlyInPeace>();
            it.Asks(Talk(Texts.ChristeningCap, "", Texts.RedHairAndCandleWick,
                Answer(Texts.PutItInMyApron, ChangeStats("Mind+10"), Save()).Ends()));
        });

    static void AddTearing(SceneObject it, Vector2 size)
    {
        it.AddHitBox(at: default, size, Layers.Item);
        it.Add(new RoomProperty
        {
            itemStats = new(2), canBurn = true, impactSound = AudioClip.LoadTakes("effects/hit_cloth"),
            breakSound = AudioClip.LoadTakes("effects/break_cloth")
        });
    }
}

/// <summary>A thread that calls the spider at its end when the hero treads on it, once.</summary>
public sealed class TautThread : Component, ISavedThing
{
    const float HalfLength = 1.9f;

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
        bool isHeroThere = Vector2.Distance(end, other.Object.Position) < 1.5f;
        if (isHeroThere) end = 2 * Position - end; // the other end of the thread
        room.AddEnemy(Spider.Template, room.IsPointWithinRoom(end) ? end : Position).alwaysSeePlayer = true;
    }

    void Slacken()
    {
        isSlack = true;
        Get<SpriteRenderer>()!.Colour = new(1, 1, 1, 0.3f);
    }
}

/// <summary>Hides the Lacemaker, a master, until she comes down on a thread at her entrance. The spiders that she calls come out of the room's webs.</summary>
public sealed class WebsOfTheChapel : Component
{
    const float DescentTime = 1.4f;

    SpiderBoss? lacemaker;
    Awaited? hidden; // her state until she comes down

    protected override void FirstFrame()
    {
        var room = Object.GetAbove<Room>()!;
        lacemaker = room.enemiesContainer.GetBelow<SpiderBoss>();
        if (lacemaker is not { isDead: false }) return;
        hidden = new(lacemaker);
        lacemaker.ChangeState(hidden);
        lacemaker.call.source = () =>
        {
            var webs = room.Object.AllBelow<RoomProperty>().FindAll(it => it.Object.Name == "Webs");
            return webs.Count > 0 ? webs[Rng.Int(0, webs.Count)].Position : null;
        };
    }

    public void LetDown()
    {
        var thread = Object.AddChild("Thread", Object.ToLocal(lacemaker!.Position));
        thread.Add(new Line
        {
            Width = 0.05f, SortingLayer = Sorting.Player, Order = lacemaker.spriteRenderer.Order - 1, Colour = new(0.9f, 0.92f, 1, 0.8f),
            Points = { new(0, 0.9f), new(0, 9) }, // from her back up, out of the picture
        });
        thread.DestroyAfter(DescentTime);
        hidden?.Rise();
    }
}
