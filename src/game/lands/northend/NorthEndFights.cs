using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What is in the way under the trolley line, each thing for one of Mr. Tull's own.</summary>
public static class NorthEndFights
{
    public static readonly Template
        RunningTrolley = new("NorthEnd/RunningTrolley", it => it.Add<RunningTrolley>()),

        /// <summary>The roll: it goes twice as far here, and who leaps at him slides past.</summary>
        Grease = new("NorthEnd/Grease", it =>
        {
            NorthEndProps.Grease.Extend(it);
            it.Add<Grease>();
        }),

        /// <summary>The power strike: five of them in one row, with their heads bowed. He may also ask.</summary>
        SecondSitting = new("NorthEnd/SecondSitting", it =>
        {
            const int Guests = 5;
            const float GraceTime = 6;
            var doors = it.Add(new QuestLockDoor { isLock = true });
            var guests = new EnemyNPC[Guests];
            for (int i = 0; i < Guests; i++)
            {
                var guest = it.AddChild("Guest", at: new(2.3f * (i - 2), 1.2f));
                guest.AddPerson("ghoul", isTarget: true);
                guest.Add<AnimationDelay>();
                guests[i] = guest.Add(new EnemyNPC { enemy = Ghoul.Template });
            }
            var done = it.Once(() =>
            {
                doors.isLock = false;
                foreach (var guest in guests) guest.DisableNpc();
            }, "SecondSitting");
            var all = it.Add(new EnemySpot { enemies = guests });
            all.OnAttack = () =>
            {
                done.Run();
                doors.Unlock(); // the living keep them shut
            };
            var carve = Talk(19845, "", 19846,
                Answer(19847, Sound("effects/grace"), Do(() =>
                {
                    all.AttackPlayer();
                    foreach (var cousin in ZoneManager.instance!.actualRoom!.enemyList) cousin.Baffle(GraceTime);
                }), Line(19849)),
                Answer(19848, it.Says(19850), Later(1.2f, Do(all.AttackPlayer))));
            it.EnteredOnce(carve);
            guests[Guests / 2].Object.Add(new GamePlayEvents.RoomObjectTrigger { isReusable = true, gamePlayEvents = [carve] }); // for who left before he answered
        }),

        /// <summary>The roar: the dead get up, and the floor knows a hymn that lays them down.</summary>
        Organ = new("NorthEnd/Organ", it =>
        {
            var waves = it.Add(new Latecomers { beginsWithin = 3.6f, coming = [Wave(1, 0), Wave(9, 45), Wave(17, 0)] });
            waves.OnWarn = _ => SoundManager.PlayAt(AudioClip.LoadTakes("effects/organ_chord"), it.Position);
            waves.OnOver = () => Line(19862).Run();

            static Latecomers.Arrival Wave(float when, float turn) => new(when, Skeleton.Template, [.. Enumerable.Range(0, 4).Select(i => AngleHelper.GetPos(default, turn + 90 * i + 20, 3))]);
        }),
        OrganHorn = new("NorthEnd/OrganHorn", it =>
        {
            NorthEndProps.OrganHorn.Extend(it);
            it.Add<OrganHorn>();
        }),

        /// <summary>They went ahead by themselves.</summary>
        Gloves = new("NorthEnd/Gloves", it =>
        {
            NorthEndProps.Gloves.Extend(it);
            it.BeSpot();
            it.UsedOnce(Sound("effects/organ_chord"), Line(19860));
        }),

        /// <summary>Manners: three front doors, and behind each somebody who is not used to being greeted first.</summary>
        Line = new("NorthEnd/Line", it => it.Add<ReceivingLine>());
}

/// <summary>Two rings, and then a trolley: every nine seconds on one line, and then on the other.</summary>
public sealed class RunningTrolley : Component
{
    const float Interval = 18, Warning = 2, Speed = 15, Length = 3.8f, Run = 34;

    /// <summary>Mr. Tull jumps aside in time, more or less.</summary>
    static readonly EffectContainer[] blow = [EffectWords.Read("Physical 20"), EffectWords.Read("Push 500")], brush = [EffectWords.Read("Physical 12"), EffectWords.Read("Push 500")];

    readonly List<Unit> met = [];
    SceneObject car = null!;
    float time;
    int way;
    bool isWarned, hasTold;

    protected override void Wake()
    {
        car = Object.AddChild("Car");
        car.Add(new SpriteRenderer { Sprite = Sheet.Load("world/northend").Sprites["running_trolley"], SortingLayer = Sorting.Player });
        car.Add(new SpriteOrder { isStatic = false });
        foreach (int side in (int[])[-1, 1]) car.AddChild("Light", at: new(side * 2.1f, 0.8f)).Add(new Lamp { Colour = new(1.6f, 1.2f, 0.6f), Radius = 4.5f, HasShadows = false });
        car.Active = false;
    }

    /// <summary>One begins at the left end, the other at the right, half an interval later.</summary>
    protected override void FirstFrame()
    {
        way = Object.LocalPosition.X < Object.GetAbove<Room>()!.conf.floorVerts.Max(it => it.X) / 2 ? 1 : -1;
        time = way > 0 ? Interval - 5 : Interval / 2 - 5;
    }

    protected override void Frame()
    {
        if ((time += Time.Delta) < Interval - Warning) return;
        if (!isWarned)
        {
            isWarned = true;
            SoundManager.PlayAt(AudioClip.LoadTakes("effects/crossing_bell"), Position);
            foreach (var bell in Object.GetAbove<Room>()!.Object.AllBelow<Lamp>())
                if (bell.Object.Parent?.Name == "CrossingBell") bell.Radius = 7;
        }
        if (time < Interval) return;
        if (!car.Active)
        {
            car.Active = true;
            car.LocalPosition = new(-way * 6, -0.5f);
            met.Clear();
            SoundManager.PlayAt(AudioClip.LoadTakes("effects/trolley_pass"), Position);
        }
        car.Position += new Vector2(way * Speed * Time.Delta, 0);
        CameraManager.Instance?.Shake(0.3f, 0.1f);
        RunOver();
        if (Math.Abs(car.LocalPosition.X) < Run) return;
        (car.Active, isWarned, time) = (false, false, time - Interval);
        foreach (var bell in Object.GetAbove<Room>()!.Object.AllBelow<Lamp>())
            if (bell.Object.Parent?.Name == "CrossingBell") bell.Radius = 4;
    }

    void RunOver()
    {
        foreach (var unit in Feet.Within(new(car.Position - new Vector2(Length / 2, 0), car.Position + new Vector2(Length / 2, 1.1f)), Layers.Player | Layers.Enemy))
        {
            if (met.Contains(unit) || unit is UnitPlayer hero && hero.IsInvulnerable()) continue;
            met.Add(unit);
            Feet.Harm(unit, unit is UnitPlayer ? brush : blow, car.Position);
            if (hasTold || unit is UnitPlayer) continue;
            hasTold = true;
            Line(19817).Run();
        }
    }
}

/// <summary>Whoever rolls or leaps on it does not stop where he wanted.</summary>
public sealed class Grease : Component
{
    const float Farther = 2, Confusion = 1.4f;

    RollingHero? sliding;
    float usual;
    bool isOnIt;

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (!other.IsTrigger && other.Object.Get<RollingHero>() is { isDead: false } hero)
        {
            isOnIt = true;
            if (sliding != null) return;
            (sliding, usual) = (hero, hero.distanceFlip);
            hero.distanceFlip *= Farther;
        }
    }

    protected override void PhysicsStep()
    {
        if (!isOnIt) Leave();
        isOnIt = false;
        if (ZoneManager.instance?.actualRoom is not { } room) return;
        var area = Get<SpriteRenderer>()!.Bounds;
        foreach (var it in room.enemyList)
            if (it.currentState is CommonJumpingMeleeAttack && area.Overlaps(new(it.Position, it.Position))) Slip(it);
    }

    /// <summary>He slides on, and shows his back.</summary>
    static void Slip(UnitEnemy leaper)
    {
        bool isLeft = leaper.spriteRenderer.FlipX;
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/slide"), leaper.Position);
        leaper.Baffle(Confusion);
        leaper.body?.AddForce(new(isLeft ? -260 : 260, 0));
    }

    void Leave()
    {
        sliding?.distanceFlip = usual;
        sliding = null;
    }

    protected override void SwitchedOff() => Leave();
}

/// <summary>Roar into it, and the floor sings: all who are up lie down for good.</summary>
public sealed class OrganHorn : Component
{
    const float Near = 2, Rest = 6;

    double readyTime;

    protected override void Frame()
    {
        bool isReady = Time.Now >= readyTime;
        Get<SpriteRenderer>()!.Colour = isReady ? Colour.White : new(0.55f, 0.55f, 0.6f);
        if (!isReady || PlayerManager.instancePlayer is not GhoulPC { currentState: GhoulRoar } hero || Vector2.Distance(hero.Position, Position) > Near) return;
        readyTime = Time.Now + Rest;
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/organ_horn"), Position);
        CameraManager.Instance?.Shake(0.6f, 0.8f);
        RoarRing.Template.Instantiate(Position + new Vector2(0, 1), parent: Object.GetAbove<Room>()!.Object).DestroyAfter(1.2f);
        foreach (var it in ZoneManager.instance!.actualRoom!.enemyList.ToArray())
            if (it.monsterRace == EnemyRace.Skeleton) it.Die();
    }
}

/// <summary>Each comes out of his own door when the one before has bowed twice, or fallen. Who has bowed holds the door, and fights no more.</summary>
public sealed class ReceivingLine : Component, IBlockerDoor, IKept
{
    const int Cousins = 3, Bows = 2;
    const float Near = 8, Pause = 1;

    readonly bool[] hasBowed = new bool[Cousins];
    SceneObject[] arches = [];
    Cousin? present;
    double next;
    int received, bows;
    bool isBegun;

    public bool isBlocked => isBegun && received < Cousins;

    public string[] kept
    {
        get => isBlocked || !isBegun ? [] : [.. hasBowed.Select(it => it ? "bowed" : "fallen")];
        set
        {
            if (value.Length != Cousins) return;
            (isBegun, received) = (true, Cousins);
            for (int i = 0; i < Cousins; i++) hasBowed[i] = value[i] == "bowed";
        }
    }

    protected override void Wake() => Cousin.Template.Foresee();

    protected override void FirstFrame()
    {
        arches = [.. Object.GetAbove<Room>()!.Object.AllBelow<SpriteRenderer>().FindAll(it => it.Object.Name == "GreetingArch").Select(it => it.Object).OrderBy(it => it.Position.X)];
        for (int i = 0; i < Cousins; i++)
            if (received == Cousins && hasBowed[i]) HoldTheDoor(i);
    }

    protected override void Frame()
    {
        if (received == Cousins) return;
        if (!isBegun)
        {
            if (!Latecomers.IsHeroWithin(Position, Near)) return;
            isBegun = true;
            next = Time.Now + Pause;
            Object.GetAbove<Room>()!.CheckComplete();
        }
        if (present is { isDead: true }) Receive(false);
        if (present == null && received < Cousins && Time.Now >= next) Open();
    }

    void Open()
    {
        bows = 0;
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/door_open"), arches[received].Position);
        present = (Cousin)Object.GetAbove<Room>()!.AddEnemy(Cousin.Template, arches[received].Position - new Vector2(0, 1));
        present.breath.OnGreeted = Greet;
        present.breath.pause = 3.5f;
    }

    void Greet()
    {
        GameUIMessages.DisplayUnitText(LocalizationManager.GetText(19892 + bows), new(0.85f, 0.92f, 0.75f), present!.Object);
        if (++bows < Bows) return;
        hasBowed[received] = true;
        HoldTheDoor(received);
        present.Object.Active = false;
        Receive(true);
    }

    void Receive(bool isFriend)
    {
        var cousin = present!;
        present = null;
        received++;
        next = Time.Now + Pause;
        if (isFriend) cousin.room.RemoveEnemy(cousin);
        else cousin.room.CheckComplete();
        if (received == Cousins && Array.TrueForAll(hasBowed, it => it)) Line(19894).Run();
    }

    void HoldTheDoor(int i)
    {
        var friend = Object.AddChild("Friend");
        friend.AddPerson("wildghoul");
        friend.Position = arches[i].Position + new Vector2(-1, -0.7f);
    }
}
