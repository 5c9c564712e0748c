using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The camp where the boss is fought who is called What Followed the Sledges. He tears any tent between him and the hero. In the second phase a storm makes
/// frost grow in gusts; in the third the lanterns go out, and he sees only what is near or warm.
/// </summary>
public sealed class Windbreak : Component
{
    const float TearDistance = 3, SightInTheDark = 6; // tiles
    const float SniffTime = 2.5f; // seconds for which he is dazed when he has torn a tent
    const float GustInterval = 12, GustTime = 5, WarningTime = 1.6f; // seconds
    const float LostTime = 5, ScentTime = 2.5f; // seconds: in the dark he loses the hero and finds him again, in turn

    /// <summary>Where frost grows in gusts: between the trodden paths, and never everywhere at once.</summary>
    static readonly Vector2[] flowers =
    [
        new(-9.6f, 2.8f), new(-7.4f, -1.2f), new(-4.8f, 6), new(-2.8f, -2.7f), new(-1.9f, 2.6f), new(3, -5.9f), new(2.8f, 2.9f), new(3.1f, 6.4f),
        new(5.6f, -0.4f), new(9.4f, 2.2f), new(8.3f, -4.2f), new(-8.2f, -4.4f),
    ];

    public static readonly Template Template = new("IceCity/Windbreak", it =>
    {
        Windbreak camp = new();
        BossMeeting.Add(it, enemy => camp.StartRoutine(camp.PassTents(enemy)), seconds: 4.2f).OnAttack = _ => camp.BeginFight();
        camp.storm = Atmosphere.Snowstorm.Instantiate(parent: it);
        camp.storm.Active = false;
        it.Add(camp);
    });

    Room room => field ??= Object.GetAbove<Room>()!;
    GrophKeh? boss;
    RoomProperty[] tents = [];
    SceneObject storm = null!;
    int phase; // 0 in the first
    int gusts;
    float sinceGust, unseenFor; // seconds
    bool isFighting, hasTornTent, hasLostHero;

    IEnumerable<RoomProperty> StandingTents => tents.Where(it => it.Object.Active);

    protected override void FirstFrame()
    {
        tents = [.. room.Things("StormTent").Select(it => it.Get<RoomProperty>()!)];
        boss = room.enemiesContainer.GetBelow<GrophKeh>();
        if (boss is not { isDead: false }) return;
        boss.Get<BossPhases>()!.OnPhase += BeginPhase;
        boss.OnDie += End;
    }

    /// <summary>The boss's entrance: one tent after the other goes dark as he passes.</summary>
    IEnumerator<Wait> PassTents(UnitEnemy enemy)
    {
        foreach (var tent in StandingTents.OrderBy(it => it.Position.X))
        {
            Light(tent, false);
            SoundManager.PlayAt("effects/sail", tent.Position, volume: 0.6f);
            yield return Wait.Seconds(0.55f);
        }
        SoundManager.PlayAt("effects/sniff", enemy.Position);
        yield return Wait.Seconds(1.2f);
        foreach (var tent in StandingTents) Light(tent, true);
    }

    static void Light(RoomProperty tent, bool isLit) => tent.Object.GetBelow<Lamp>()?.Enabled = isLit;

    void BeginFight()
    {
        StopRoutines(); // the player may have skipped the entrance
        foreach (var tent in StandingTents) Light(tent, true);
        isFighting = true;
    }

    void BeginPhase(int phase)
    {
        this.phase = phase;
        sinceGust = GustInterval - WarningTime; // the next gust comes soon
        storm.Active = true;
        if (phase < 2) return;
        foreach (var tent in tents) Light(tent, false);
        Lamp.Ambient = Colour.Mix(room.AmbientLight, Colour.Black, 0.45f);
    }

    protected override void Frame()
    {
        if (!isFighting || Time.Scale == 0 || boss is not { isDead: false } || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        bool isHunting = boss.IsPlayerSeen() && boss.currentState is not Dazed;
        if (isHunting && FindTentBefore(hero) is { } tent) Tear(tent, hero);
        if (phase == 0) return;
        sinceGust += Time.Delta;
        if (sinceGust > GustInterval) Blow();
        if (phase == 2) LoseHeroInTheDark(hero);
    }

    /// <summary>Finds a tent near the boss that stands between him and the hero.</summary>
    RoomProperty? FindTentBefore(UnitPlayer hero)
    {
        var way = hero.Position - boss!.Position;
        foreach (var tent in tents)
        {
            if (!tent.Object.Active) continue;
            var middle = tent.Position + new Vector2(0, 0.3f);
            // the part of the way to the hero after which he is nearest to the tent: 0 where he stands, 1 at the hero
            float part = Vector2.Dot(middle - boss.Position, way) / Math.Max(0.01f, way.LengthSquared());
            bool isBetween = part is >= 0.15f and <= 0.95f && Vector2.Distance(boss.Position + part * way, middle) <= 1.1f;
            if (isBetween && Vector2.Distance(boss.Position, middle) <= TearDistance) return tent;
        }
        return null;
    }

    /// <summary>Lets the boss tear a tent, and lose the hero meanwhile. The first one leaves an aid kit.</summary>
    void Tear(RoomProperty tent, UnitPlayer hero)
    {
        SoundManager.PlayAt("effects/tent_fall", tent.Position);
        tent.Die();
        hero.Hide("Canvas", SniffTime);
        boss!.Daze(SniffTime);
        SoundManager.PlayAt("effects/sniff", boss!.Position);
        if (!hasTornTent)
        {
            ItemDroperHelper.DropItem(Item("AidKit_Small"), room, tent.Position);
            Later(0.8f, Line(Texts.ThatWasTheGuestTent)).Run(this);
        }
        hasTornTent = true;
    }

    /// <summary>Lets frost grow at every third of its places, each time at others.</summary>
    void Blow()
    {
        sinceGust = 0;
        gusts++;
        SoundManager.PlayAt("effects/gust", Position);
        for (int i = 0; i < flowers.Length; i++)
        {
            var place = Position + flowers[i];
            if ((i + gusts) % 3 == 0 && !Warmth.IsAt(place, Warmth.Reach + 0.5f)) Frost.Grow(place, room, WarningTime, GustTime);
        }
    }

    /// <summary>Hides the hero from the boss for some seconds, when he is not near him and at no fire.</summary>
    void LoseHeroInTheDark(UnitPlayer hero)
    {
        if (!hasLostHero) Later(2, Line(Texts.ICanHearItSniff)).Run(this);
        hasLostHero = true;
        bool isLost = boss!.GetDistanceToPlayer() > SightInTheDark && !Warmth.IsAt(hero.Position);
        unseenFor = isLost ? unseenFor + Time.Delta : 0;
        if (isLost && unseenFor <= LostTime) hero.Hide("Dark", seconds: 0.15f, it => it == boss);
        else if (unseenFor > LostTime + ScentTime) unseenFor = 0;
    }

    /// <summary>Ends the storm, and shows a track of small boots that leads on from where the boss died.</summary>
    void End()
    {
        isFighting = false;
        storm.Active = false;
        Lamp.Ambient = room.AmbientLight;
        SoundManager.PlayAt("effects/fifth", Position);
        Vector2 from = boss!.Position, to = Position + new Vector2(0, 5);
        int steps = Math.Max(2, (int)(Vector2.Distance(from, to) / 1.1f));
        for (int i = 1; i <= steps; i++)
        {
            var print = Object.AddChild("SmallBoots");
            print.Position = Vector2.Lerp(from, to, (float)i / steps);
            print.Add(new SpriteRenderer { Sprite = Sheet.Load("world/icecity").Sprites["boot_tracks"], SortingLayer = Sorting.Floor, Order = 12 });
        }
        All(Later(2.5f, Line(Texts.ItOnlyFollowedTheWarmth)), Later(7, Line(Texts.OneSetOfTracksGoesOn))).Run(this);
    }

    protected override void SwitchedOff()
    {
        if (isFighting && room.Exists()) Lamp.Ambient = room.AmbientLight;
    }
}
