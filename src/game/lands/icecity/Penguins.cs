using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A penguin in a hat whom the hero can help, and the nest to which he walks.</summary>
public static class Penguins
{
    static readonly Vector2[] WayHome = [new(12.4f, 5.6f), new(10.8f, 5.4f), new(8.3f, 5.2f), new(7.2f, 8.6f), new(3.6f, 10.3f)];

    public static readonly Template
        Penguin = new("Critters/Penguin", it => it.AddEnemy(new MovingNPC
        {
            monsterRole = EnemyRole.NPC, monsterType = EnemyType.Melee, monsterRace = EnemyRace.Beast,
            enemyBaseStats = new(health: 9, movementSpeed: 2.2f, sight: 0),
            // nothing that burns or freezes on his way hurts him
            baseDamageResists = [.. Enum.GetValues<DamageType>().Select(it => new DamageResist(it, 100))],
        }, new("creatures/penguin"), size: 0.4f)),

        /// <summary>The penguin in the hat. The hero can pull him out, or leave him.</summary>
        StuckPenguin = new("IceCity/StuckPenguin", it =>
        {
            it.BeUsable(IceCityProps.StuckPenguin);
            var stuck = it.Add(new StackPenguine { poitnSpawn = new(0, -0.3f) });
            var markPulled = it.MarkDone(restore: () => it.Active = false, "PenguinPulled");
            var pull = Answer(Texts.Pull, markPulled, Sound("effects/pop"), Do(() =>
            {
                stuck.PenguinOut();
                it.Get<SpriteRenderer>()!.Enabled = false; // not all of the object: it still has a line to say
                it.Get<ShadowCaster>()?.Enabled = false;
                it.Find("ContactShadow")?.Active = false;
                foreach (var body in it.Components.OfType<BoxCollider>()) body.Enabled = false;
                ZoneManager.instance!.AdjustNavMaps();
            }), Later(0.8f, Line(Texts.HeHasSetItStraight))).Ends();
            it.Add<OnlyInPeace>();
            it.Asks(Talk(Texts.PenguinInAHat, "penguin", Texts.HatHasComeDown, pull, Answer(Texts.LeaveHimHisDignity)));
        }),

        /// <summary>The nest where the penguin lives. When he is at home, the hero finds a thermometer of the expedition in it.</summary>
        Nest = new("IceCity/PenguinNest", it =>
        {
            it.BeUsable(IceCityProps.PenguinNest);
            it.Add(new BoxCollider { Size = new(1.4f, 1.2f), IsTrigger = true });
            var owner = it.AddChild("Owner", new(0, 0.12f));
            owner.AddStandingSprite();
            owner.Get<SpriteOrder>()!.sortingOrderTweak = 2;
            owner.Add(new Animator(new("creatures/penguin")));
            owner.Active = false;
            Cave cave = new() { penguin = Penguin, penguinPoints = WayHome };
            var markHome = it.MarkDone(restore: () => owner.Active = true, "PenguinHome");
            cave.OnPenguinOut = () => markHome.Run(); // already now: in a saved zone he has arrived
            cave.OnPenguinFinish = () =>
            {
                owner.Active = true;
                SoundManager.PlayAt("effects/penguin", it.Position);
            };
            it.Add(cave);
            RoomObjectTrigger look = new() { isReusable = true };
            GamePlayEvent found = All(it.MarkDone(restore: look.Open, "ThermometerFound"), Do(look.Open), Line(Texts.HeHasLined),
                Register("Agnes's Thermometer", HeroType.Professor, sideStory: 3, after: 1.2f), Later(4, Line(Texts.HeMayKeepTheHat)));
            look.gamePlayEvents = [Do(() => (owner.Active ? found : Line(Texts.NestInPerfectOrder)).Run(look))];
            it.Add(look);
        });
}

/// <summary>A penguin that is stuck in a hat. Once the hero has pulled him out, he walks home.</summary>
public sealed class StackPenguine : Component
{
    public Vector2 poitnSpawn;

    /// <summary>Sends him home, if he has a home in this room.</summary>
    public void PenguinOut() => Object.GetAbove<Room>()!.Object.GetBelow<Cave>()?.SpawnAndRunPenguin(Position + poitnSpawn);
}

/// <summary>The penguin's home. The camera follows him on his way there; if the hero leaves before, he is at home at once.</summary>
public sealed class Cave : CutScene
{
    const float LongestWalk = 14; // seconds after which he is put into his home, whatever stood in his way

    public Template penguin = null!;
    public Vector2[] penguinPoints = []; // his way through the room, up to his door
    public float speedMoveCamera = 3;
    public Action OnPenguinOut = () => { }, OnPenguinFinish = () => { };

    MovingNPC? movingNPC;
    int indexPoint;

    public void SpawnAndRunPenguin(Vector2 positionSpawn)
    {
        OnPenguinOut();
        movingNPC = penguin.Instantiate<MovingNPC>(positionSpawn, parent: Object.GetAbove<Room>()!.enemiesContainer);
        movingNPC.damageReciever.Enabled = false; // shots do not hit him
        Show(GoHome());
    }

    IEnumerable<Wait> GoHome()
    {
        CameraManager.Instance!.FollowToObject(movingNPC!.Object, isUnlim: true, speedMoveCamera, null, isHideUI: true);
        CheckFinishPoint();
        for (float walked = 0; movingNPC != null && walked < LongestWalk; walked += Time.Delta) yield return Wait.Frame;
        CaveEat();
        yield return Wait.Seconds(1);
    }

    /// <summary>Sends the penguin to his next point, and into his home after the last one.</summary>
    public void CheckFinishPoint()
    {
        if (indexPoint == penguinPoints.Length)
        {
            CaveEat();
            return;
        }
        var next = penguinPoints[indexPoint];
        indexPoint++;
        movingNPC!.MoveToPoint(Object.GetAbove<Room>()!.Position + next, CheckFinishPoint);
    }

    /// <summary>Ends his walk, wherever he is, and puts him into his home.</summary>
    public void CaveEat()
    {
        if (movingNPC == null) return;
        if (isShown) CameraManager.Instance!.FollowToObject(Object, isUnlim: true, speedMoveCamera, null, isHideUI: true);
        movingNPC.Object.Active = false;
        movingNPC = null;
        OnPenguinFinish();
    }

    protected override void Ended() => CaveEat();
}
