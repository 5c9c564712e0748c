using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The dining room where the master called Head of the Table is fought, across a table seventeen tiles long. Only the hero can get over it, by a roll; forks
/// come up where a place is laid. At half of his health the master breaks the table and comes through the middle. Three dish covers hide help for the hero.
/// Each guest whom he has named at the <see cref="DrownedTable"/> holds back one of the master's blows.
/// </summary>
public sealed class HeadOfTheTable : Component
{
    const float ForkReach = 3; // tiles from the hero within which forks come up
    const float EndDistance = 4.9f; // tiles from the middle to each half of the broken table
    const float ClothReach = 1.5f; // tiles from the table within which it hurts the hero when it breaks

    /// <summary>What the named guests say when they hold back a blow.</summary>
    static readonly int[] friends = [Texts.NotTheSextonSir, Texts.ElbowsDear, Texts.TwentyIMakeItTwenty];

    public static readonly Template
        Template = new("Rlyeh/LongTable", it =>
        {
            HeadOfTheTable dinner = new();
            dinner.whole = it.AddChild("Whole");
            Props.Solid("rlyeh", "long_table", 17, 1.6f, front: 0.6f).Low().Extend(dinner.whole);
            foreach (float x in (float[])[-6.4f, 0, 6.4f])
                dinner.whole.AddChild("Light", new(x, 1.2f)).Add(new Lamp { Colour = new(1.35f, 0.92f, 0.55f), Radius = 6, Height = 1.2f, Flicker = 0.1f });
            dinner.broken = it.AddChild("Broken");
            foreach (int side in (int[])[-1, 1])
            {
                var end = dinner.broken.AddChild("End", new(side * EndDistance, 0));
                Props.Solid("rlyeh", "broken_table", 7.4f, 1.6f, front: 0.6f).Low().Extend(end);
                end.Get<SpriteRenderer>()!.FlipX = side > 0;
            }
            dinner.broken.Active = false;
            it.Add(dinner);
            MasterEntrance.Add(it, dinner.Greet, seconds: 3);
        }),

        DishCover = new("Rlyeh/DishCover", it =>
        {
            it.BeUsable(RlyehProps.DishCover, isOnMap: false);
            it.Add<DishCover>();
        }),

        /// <summary>A card that keeps the doors shut until it has been read after the fight.</summary>
        PlaceCard = new("Rlyeh/PlaceCard", it =>
        {
            it.BeUsable(Props.Solid("rlyeh", "place_card", 0.5f));
            var doors = it.Add(new QuestLockDoor { isLock = true });
            it.Add<OnlyInPeace>();
            it.Asks(Talk(Texts.PlaceCard, "", Texts.SextonInGoodCopperplate, Answer(Texts.ThereIsAlwaysRoom, ChangeStats("Mind+15"), Do(doors.Unlock)).Ends()));
            it.Get<QuestStatusHelper>()!.OnActivate += () => doors.isLock = false;
        });

    SceneObject whole = null!, broken = null!;
    CthulhuAvatarBoss? host;
    Room room = null!;
    SceneObject[] places = [];
    Lamp[] hatches = [];
    int blowsHeld; // by the named guests
    bool hasServedForks;

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        host = room.enemiesContainer.GetBelow<CthulhuAvatarBoss>();
        places = [.. room.Things(RlyehProps.LaidPlace.Name)];
        hatches = [.. room.Things(RlyehProps.ServingHatch.Name).Select(it => it.GetBelow<Lamp>()!)];
        LanternsBelow.DishCover.Lay(room);
        if (host is not { isDead: false })
        {
            Break(); // the zone was saved after his death
            return;
        }
        host.OnAnnounce += Announce;
        host.OnServe += Serve;
        host.StopBlow = HoldSleeve;
        host.Get<MasterPhases>()!.OnPhase += _ => StartRoutine(PullTheCloth());
        host.OnDie += () => SoundManager.PlayAt("effects/spoon", host.Position);
    }

    void Greet(UnitEnemy master)
    {
        SoundManager.PlayAt("effects/spoon", master.Position);
        master.anim.SetTrigger("Rage");
        Later(1, Line(Texts.OurHost)).Run(this);
    }

    /// <summary>Lights the hatches in the colour of the next course. If it is forks, the places light up where they will come.</summary>
    void Announce(Course course)
    {
        SoundManager.PlayAt("effects/service_bell", host!.Position);
        foreach (var it in hatches) Shine(it, CourseSign.Light(course));
        if (course != Course.Forks) return;
        foreach (var it in places)
        {
            var lamp = it.Get<Lamp>() ?? it.Add(new Lamp { Radius = 2.2f, Height = 0.6f, HasShadows = false, Intensity = 0 });
            Shine(lamp, CourseSign.Light(course));
        }
    }

    void Shine(Lamp lamp, Colour colour)
    {
        var usualColour = lamp.Colour;
        float usualIntensity = lamp.Intensity;
        lamp.Colour = colour;
        StartRoutine(Wait.During(1.3f, t => lamp.Intensity = Math.Max(usualIntensity, 1.6f * MathF.Sin(t * MathF.PI))), () => lamp.Colour = usualColour);
    }

    void Serve(Course course)
    {
        if (course != Course.Forks || PlayerManager.instancePlayer is not { } hero) return;
        foreach (var it in places)
            if (Vector2.Distance(it.Position, hero.Position) < ForkReach)
                GroundThorn.Roots.Instantiate<GroundThorn>(it.Position, parent: room.Object).Inititalize(host!.Get<CastGroundNeedle>()!.allDamage, 1);
        if (hasServedForks) return;
        hasServedForks = true;
        Later(1, Line(Texts.WhereAPlateIsLaid)).Run(this);
    }

    /// <summary>Called when a blow of the master would hit the hero. Returns whether a named guest holds it back; each does so once.</summary>
    bool HoldSleeve()
    {
        if (blowsHeld >= DrownedTable.Named) return false;
        GameUIMessages.DisplayUnitText(friends[blowsHeld], new(0.65f, 0.95f, 0.88f), PlayerManager.instancePlayer!.Object);
        blowsHeld++;
        SoundManager.PlayAt("effects/touch_cloth", host!.Position);
        return true;
    }

    IEnumerator<Wait> PullTheCloth()
    {
        SoundManager.PlayAt("effects/sail", Position);
        yield return Wait.During(0.5f, t => whole.LocalPosition = PixelHelper.SnapToPixel(new(0.12f * MathF.Sin(60 * t), 0))); // the whole table trembles
        Break();
        SoundManager.PlayAt("effects/plates", Position);
        CameraManager.Instance?.Shake(force: 2, time: 0.5f);
        Vector2 beside = new(8.5f, ClothReach);
        foreach (var unit in Feet.Within(new(Position - beside, Position + beside), Layers.Player)) unit.SetEffects([EffectWords.Read("Physical 2")], this);
        for (int i = -8; i <= 8; i += 2) Blast.Show(flying, Position + new Vector2(i, 0.8f));
        Later(1, Line(Texts.TrickWithTheTablecloth)).Run(this);
    }

    void Break()
    {
        whole.Active = false;
        broken.Active = true;
        ZoneManager.instance?.AdjustNavMaps();
    }

    /// <summary>Breaks the table if the room was left before <see cref="PullTheCloth"/> could do so.</summary>
    protected override void SwitchedOn()
    {
        if (host is { isDead: true }) Break();
    }

    /// <summary>Plates, forks and what was on them, which fly about when the table breaks.</summary>
    static readonly Template flying = new("Effects/FlyingDinner", it =>
    {
        var pictures = Sheet.Load("world/rlyeh").Sprites;
        it.Add(new Particles
        {
            Sprites = [pictures["litter_cup"], pictures["litter_fork"], pictures["litter_shell"], pictures["litter_menu"]], Burst = 7,
            IsLooping = false, Lifetime = (0.5f, 1), Speed = (3, 7), Spread = 180, Area = new(1, 0.5f),
            Pull = new(0, -9), Colour = Colour.White, SortingLayer = Sorting.Effects,
        });
        it.Add(new DisableObject { timeToDisable = 1.5f });
    });
}

/// <summary>
/// A dish cover that the hero can lift. Under it is soup, which heals him, or a mirror, which keeps the master busy, or a <see cref="ClockworkDuck"/>.
/// </summary>
public sealed class DishCover : Component, IInteractiveItem
{
    enum Dish { Soup, Mirror, Duck }

    const float MirrorTime = 4; // seconds for which the master looks into the mirror

    Dish dish;

    public bool isActivate { get; private set; } // true: cannot be used

    public static void Lay(Room room)
    {
        var covers = room.Object.AllBelow<DishCover>();
        int first = Rng.Int(0, 3);
        for (int i = 0; i < covers.Count; i++) covers[i].dish = (Dish)((first + i) % 3);
    }

    public void Use(UnitPlayer player)
    {
        isActivate = true;
        this.Outline(false);
        SoundManager.PlayAt("effects/touch_metal", Position);
        if (dish == Dish.Soup) All(Sound("effects/heal"), ChangeStats("Health+5")).Run(this);
        else if (dish == Dish.Mirror) Reflect();
        else SendDuck(awayFrom: player.Position);
        var picture = Get<SpriteRenderer>()!;
        StartRoutine(Wait.During(0.4f, t => picture.Colour = Colour.White with { A = 1 - t }), () =>
        {
            Object.Active = false;
            ZoneManager.instance?.AdjustNavMaps();
        });
    }

    void SendDuck(Vector2 awayFrom)
    {
        var duck = RlyehFights.Duck.Instantiate<ClockworkDuck>(Position + new Vector2(0, -0.9f), parent: Object.Parent);
        duck.Run(new(awayFrom.X < Position.X ? 1 : -1, -0.2f));
    }

    void Reflect()
    {
        if (Object.GetAbove<Room>()!.enemiesContainer.GetBelow<CthulhuAvatarBoss>() is not { isDead: false } host) return;
        host.Daze(MirrorTime);
        Later(0.6f, Line(Texts.HeHasSomethingOnHisChin)).Run(this);
    }

    protected override void SwitchedOff()
    {
        if (isActivate) Object.Active = false;
    }
}
