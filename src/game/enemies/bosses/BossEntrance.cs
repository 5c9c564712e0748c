namespace LanternsBelow;

/// <summary>A part of the floor. When the hero first steps on it, the camera goes to the room's boss, who makes his entrance, and back.</summary>
public abstract class BossEntrance : CutScene
{
    const float NearDistance = 1.2f; // tiles from the camera to its target at which it counts as arrived
    const float MaxTimeBack = 4; // seconds that the camera may take to come back

    // The camera slows down on its way. Its speed is given for one tile that is left: 2 means 10 tiles a second when 5 tiles are left
    public float bossCamSpeed = 1; // to the boss
    public float back2PlayerCamSpeed = 2; // back to the hero
    public float timeToShowBoss = 3; // seconds for which it stays with the boss
    public bool isSkippable; // whether the player can skip the scene

    protected Room room = null!;
    UnitEnemy boss = null!;
    bool started; // whether the hero has stepped on it, with a boss in the room or without
    bool hasBossEntered; // before the player could skip the scene

    protected override bool IsSkippable => isSkippable;

    /// <summary>Makes the template of an entrance. The files of rooms place it by its name, and enlarge it by "scale".</summary>
    protected static Template On<T>(string name) where T : BossEntrance, new() => new("RoomTriggers/" + name, it =>
    {
        it.Add(new BoxCollider { Size = new(8, 5), IsTrigger = true });
        it.Add<T>();
    });

    /// <summary>Finds the boss, and lets him wait for his entrance. Null if there is none.</summary>
    protected abstract UnitEnemy? PrepareBoss();

    /// <summary>Lets the boss make his entrance. Called when the camera is at his place, or when the player has skipped that.</summary>
    protected abstract void Enter();

    /// <summary>Whether the boss can be seen; some need a moment.</summary>
    protected virtual bool IsThere => true;

    /// <summary>Begins the fight. Called when the player can move the hero again.</summary>
    protected abstract void Attack();

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (started || other.Object.Tag != "Player" || GamePlayStateManager.Inst == null) return;
        started = true;
        room = Object.GetAbove<Room>()!;
        if (PrepareBoss() is not { isDead: false } found) return;
        boss = found;
        Show(Introduce(), BeginFight);
    }

    IEnumerable<Wait> Introduce()
    {
        foreach (var it in GoNear(boss.Object, bossCamSpeed)) yield return it;
        hasBossEntered = true;
        Enter();
        while (!IsThere) yield return Wait.Frame;
        yield return Wait.Seconds(timeToShowBoss);
        foreach (var it in GoBack(back2PlayerCamSpeed)) yield return it;
    }

    /// <summary>Moves the camera to a target, but does not wait until it has quite arrived, since the camera slows down at the end.</summary>
    static IEnumerable<Wait> GoNear(SceneObject target, float speed)
    {
        foreach (var it in LookAt(target, speed))
        {
            if (Vector2.Distance(CameraManager.Instance!.Position, target.Position) < NearDistance) yield break;
            yield return it;
        }
    }

    /// <summary>Moves the camera back to where it follows the hero: not quite to him if he stands at the edge of the room.</summary>
    static IEnumerable<Wait> GoBack(float speed)
    {
        var camera = CameraManager.Instance!;
        camera.FollowPlayer(speed, null);
        GameplayUIView.SetActiveView(false); // FollowPlayer has shown the interface, but the scene goes on
        double latest = Time.RealNow + MaxTimeBack;
        while (Time.RealNow < latest && Vector2.Distance(camera.Position, camera.GetCenterOnPlayer()) > NearDistance) yield return Wait.Frame;
    }

    void BeginFight()
    {
        if (boss.isDead) return;
        if (!hasBossEntered) Enter(); // the player did not wait for the camera
        boss.Get<DrawHealthUI>()?.Show();
        Attack();
    }

    /// <summary>Ends the scene if the boss dies while it is shown.</summary>
    protected override void Frame()
    {
        if (isShown && boss.isDead) Skip();
    }

    /// <summary>The hero has left the room. If the scene was not over, it begins anew next time.</summary>
    protected override void SwitchedOff()
    {
        if (isGoing) started = false; // isGoing and not isShown, since the scene may still have waited for a dead hero to rise
        base.SwitchedOff();
    }

    /// <summary>Shows the hero to enemies again: some kinds hide him in <see cref="PrepareBoss"/>, so that he is not attacked during the scene.</summary>
    protected override void Ended() => PlayerManager.instancePlayer?.hiddenBy.Set(this, false);
}
