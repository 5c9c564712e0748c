namespace LanternsBelow;

/// <summary>Shows the boss of a room as soon as the hero comes in. The room's scene says what the boss does.</summary>
public sealed class BossMeeting : BossEntrance
{
    /// <summary>OnSeen is called when the camera is at the boss, OnAttack when the fight begins.</summary>
    public Action<UnitEnemy> OnSeen = _ => { }, OnAttack = _ => { };

    static readonly string[] gestures = ["Rage", "Roar", "Cast", "Spell1", "AOE"]; // a boss makes the first that he has a clip for

    UnitEnemy? boss;

    public static BossMeeting Add(SceneObject scene, Action<UnitEnemy> seen, float seconds = 3)
    {
        var floor = scene.AddChild("Entrance");
        floor.Add(new BoxCollider { Size = new(30, 30), IsTrigger = true, ContactLayers = Layers.Player });
        return floor.Add(new BossMeeting { OnSeen = seen, timeToShowBoss = seconds, bossCamSpeed = 1.8f, back2PlayerCamSpeed = 3, isSkippable = true });
    }

    protected override UnitEnemy? PrepareBoss()
    {
        boss = room.enemiesContainer.AllBelow<UnitEnemy>().Find(it => it.monsterRole == EnemyRole.BigBoss);
        if (boss is not { isDead: false }) return null;
        PlayerManager.instancePlayer!.hiddenBy.Set(this, true); // until Ended
        boss.isOnShow = true;
        bool waitsForScene = boss.currentState is EnemyState { isBelow: true }; // the scene lets him rise
        if (!waitsForScene) boss.ChangeState(boss.endGame); // in which he stands and does nothing
        return boss;
    }

    /// <summary>Calls the scene. If it gives the boss nothing to do, he makes a gesture.</summary>
    protected override void Enter()
    {
        OnSeen(boss!);
        if (boss!.anim.Playing == "Idle" && boss.currentState is not Awaited) Gesture(boss);
    }

    /// <summary>Makes a boss threaten the hero, without an attack.</summary>
    public static void Gesture(UnitEnemy boss)
    {
        if (Array.Find(gestures, HasClip) is not { } gesture) return;
        boss.anim.SetTrigger(gesture);
        boss.sfx?.PlaySound(SoundClipType.Special);

        bool HasClip(string name) => boss.anim.Animations.Any(it => it.Parameter == name);
    }

    protected override void Attack() => OnAttack(boss!);

    protected override void Ended()
    {
        base.Ended();
        boss?.isOnShow = false;
    }
}
