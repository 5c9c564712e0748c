using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The dining room where the boss called Head of the Table is fought, across a table seventeen tiles long. Only the hero can get over it, by a roll; forks come
/// up where a place is laid. At half of his health the boss breaks the table and comes through the middle. There is help for the hero below three dish covers
/// (<see cref="DishCover"/>), and each guest whom he has named at the <see cref="DrownedTable"/> holds back one blow of the boss.
/// </summary>
public sealed class HeadOfTheTable : Component
{
    // tiles
    const float ForkReach = 3; // from the hero, within which forks come up
    const float EndDistance = 4.9f; // from the middle to each half of the broken table
    const float HalfLength = 8.5f, ClothReach = 1.5f; // within which the table hurts the hero when it breaks, to each side and up and down

    static readonly int[] guestsWords = [Texts.NotTheSextonSir, Texts.ElbowsDear, Texts.TwentyIMakeItTwenty]; // when they hold back a blow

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
            BossMeeting.Add(it, dinner.Greet, seconds: 3);
        }),

        /// <summary>A card that keeps the doors shut until it has been read after the fight.</summary>
        PlaceCard = new("Rlyeh/PlaceCard", it =>
        {
            it.BeUsable(Props.Solid("rlyeh", "place_card", 0.5f));
            var doors = it.Add(new QuestLockDoor { isLock = true });
            it.Add<OnlyInPeace>();
            it.Asks(Talk(Texts.PlaceCard, "", Texts.SextonInGoodCopperplate, Answer(Texts.ThereIsAlwaysRoom, ChangeStats("Mind+15"), Do(doors.Unlock)).Ends()));
            it.Get<QuestStatusHelper>()!.OnActivate += () => doors.isLock = false; // when a saved game is resumed
        });

    /// <summary>Plates, forks and what was on them, which fly about when the table breaks.</summary>
    static readonly Template flyingDinner = new("Effects/FlyingDinner", it =>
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

    SceneObject whole = null!, broken = null!; // the table before and after it breaks
    SceneObject[] places = []; // laid on the floor, for guests
    Lamp[] hatches = []; // through which the courses are served
    CthulhuAvatarBoss? boss;
    int blowsHeld; // by the named guests
    bool areForksExplained;

    protected override void FirstFrame()
    {
        var room = Object.GetAbove<Room>()!;
        boss = room.enemiesContainer.GetBelow<CthulhuAvatarBoss>();
        places = [.. room.Things(RlyehProps.LaidPlace.Name)];
        hatches = [.. room.Things(RlyehProps.ServingHatch.Name).Select(it => it.GetBelow<Lamp>()!)];
        DishCover.HideHelp(room);
        if (boss is not { isDead: false })
        {
            Break(); // the zone was saved after his death
            return;
        }
        boss.OnAnnounce += Announce;
        boss.OnServe += Serve;
        boss.StopBlow = HoldBlowBack;
        boss.Get<BossPhases>()!.OnPhase += _ => StartRoutine(PullTheCloth());
        boss.OnDie += () => SoundManager.PlayAt("effects/spoon", boss.Position);
    }

    void Greet(UnitEnemy boss)
    {
        SoundManager.PlayAt("effects/spoon", boss.Position);
        boss.anim.SetTrigger("Rage");
        Later(1, Line(Texts.OurHost)).Run(this);
    }

    /// <summary>Lights the hatches in the colour of the next course. If it is forks, the places light up, too, since they come up there.</summary>
    void Announce(Course course)
    {
        SoundManager.PlayAt("effects/service_bell", boss!.Position);
        foreach (var it in hatches) Flare(it, CourseSign.Light(course));
        if (course != Course.Forks) return;
        foreach (var it in places)
        {
            var lamp = it.Get<Lamp>() ?? it.Add(new Lamp { Radius = 2.2f, Height = 0.6f, HasShadows = false, Intensity = 0 });
            Flare(lamp, CourseSign.Light(course));
        }
    }

    /// <summary>Lets a lamp shine in another colour for a moment.</summary>
    void Flare(Lamp lamp, Colour colour)
    {
        var usualColour = lamp.Colour;
        float usualIntensity = lamp.Intensity;
        lamp.Colour = colour;
        StartRoutine(Wait.During(1.3f, t => lamp.Intensity = Math.Max(usualIntensity, 1.6f * MathF.Sin(t * MathF.PI))), () => lamp.Colour = usualColour);
    }

    /// <summary>Lets forks come up from all places near the hero. The boss serves the other courses himself.</summary>
    void Serve(Course course)
    {
        if (course != Course.Forks || PlayerManager.instancePlayer is not { } hero) return;
        var damage = boss!.Get<CastGroundNeedle>()!.allDamage;
        foreach (var it in places)
            if (Vector2.Distance(it.Position, hero.Position) < ForkReach)
                GroundThorn.Roots.Instantiate<GroundThorn>(it.Position, parent: boss.room.Object).Inititalize(damage, 1);
        if (areForksExplained) return;
        areForksExplained = true;
        Later(1, Line(Texts.WhereAPlateIsLaid)).Run(this);
    }

    /// <summary>Called when a blow of the boss would hit the hero. Returns whether a named guest holds it back; each does so once.</summary>
    bool HoldBlowBack()
    {
        if (blowsHeld >= DrownedTable.Named) return false;
        GameUIMessages.DisplayUnitText(guestsWords[blowsHeld], new(0.65f, 0.95f, 0.88f), PlayerManager.instancePlayer!.Object);
        blowsHeld++;
        SoundManager.PlayAt("effects/touch_cloth", boss!.Position);
        return true;
    }

    IEnumerator<Wait> PullTheCloth()
    {
        SoundManager.PlayAt("effects/sail", Position);
        yield return Wait.During(0.5f, t => whole.LocalPosition = PixelHelper.SnapToPixel(new(0.12f * MathF.Sin(60 * t), 0)));
        Break();
        SoundManager.PlayAt("effects/plates", Position);
        CameraManager.Instance?.Shake(force: 2, time: 0.5f);
        Vector2 reach = new(HalfLength, ClothReach);
        foreach (var unit in Feet.Within(new(Position - reach, Position + reach), Layers.Player)) unit.SetEffects([EffectWords.Read("Physical 2")], this);
        for (int x = -8; x <= 8; x += 2) Blast.Show(flyingDinner, Position + new Vector2(x, 0.8f));
        Later(1, Line(Texts.TrickWithTheTablecloth)).Run(this);
    }

    void Break()
    {
        whole.Active = false;
        broken.Active = true;
        ZoneManager.instance?.AdjustNavMaps();
    }

    /// <summary>Breaks the table if the hero left the room before <see cref="PullTheCloth"/> could do so.</summary>
    protected override void SwitchedOn()
    {
        if (boss is { isDead: true }) Break();
    }
}
