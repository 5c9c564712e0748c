namespace LanternsBelow;

/// <summary>
/// The first time that the hero comes this far into a boss's room, the camera goes to the boss, who makes his entrance, and comes back.
/// Until then nobody else gives the hero his hands back.
/// </summary>
public abstract class BossEntrance : Component
{
    public float bossCamSpeed = 1, timeToShowBoss = 3, back2PlayerCamSpeed = 2;

    /// <summary>Whoever has seen it goes on to the fight.</summary>
    public bool isSkippable;

    readonly DesciptionKey skip;
    bool started, ended, isShown;
    UnitEnemy master = null!;

    protected BossEntrance() => skip = new(ActionDescriptionInputType.Back, 605) { Clicked = Skip };

    protected Room room = null!;

    /// <summary>A stretch of floor to be placed in the boss's room, larger by "scale".</summary>
    protected static Template On<T>(string name) where T : BossEntrance, new() => new("RoomTriggers/" + name, it =>
    {
        it.Add(new BoxCollider { Size = new(8, 5), IsTrigger = true });
        it.Add<T>();
    });

    protected abstract UnitEnemy? FindBoss();

    /// <summary>The camera is there.</summary>
    protected abstract void Enter();

    /// <summary>The camera turns back to the hero.</summary>
    protected virtual void Leave() { }

    /// <summary>The hero may move again.</summary>
    protected virtual void Attack() { }

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (started || other.Object.Tag != "Player" || GamePlayStateManager.Inst is not { } game) return;
        started = true;
        room = Object.GetAbove<Room>()!;
        if (FindBoss() is not { isDead: false } found)
        {
            ended = true;
            return;
        }
        master = found;
        game.DisableInput();
        PlayerManager.instancePlayer!.unhurtBy.Set(this, true); // who cannot move cannot be hurt
        GameplayUIView.SetActiveView(false);
        CameraManager.Instance!.FollowToObject(found.Object, false, bossCamSpeed, () => { if (!ended) Begin(); }, isHideUI: true);
    }

    void Begin()
    {
        if (isSkippable)
        {
            isShown = true;
            UIDescriptionInputPanel.instance?.ShowDescriptionsKey(skip);
            GlobalInputManager.interfaceActions.OnBack += Skip;
        }
        Enter();
    }

    void Skip()
    {
        StopRoutines();
        Leave();
        BeginFight();
    }

    void HideSkip()
    {
        if (!isShown) return;
        isShown = false;
        UIDescriptionInputPanel.instance?.HideDescriptions(skip);
        GlobalInputManager.interfaceActions.OnBack -= Skip;
    }

    protected override void Frame()
    {
        if (!started || ended) return;
        if (master.isDead) End(); // somebody did not wait
        else if (GamePlayStateManager.Inst is { getInputState: InputCharacterState.Enable } game) game.DisableInput();
    }

    void End()
    {
        ended = true;
        CameraManager.Instance!.FollowPlayer();
        GamePlayStateManager.Inst!.EnableInput();
        LetGo();
    }

    /// <summary>Whoever is taken out of the room in the middle of it sees it again from the beginning.</summary>
    protected override void SwitchedOff()
    {
        if (!started || ended) return;
        started = false;
        LetGo();
        GamePlayStateManager.Inst?.EnableInput();
    }

    void LetGo()
    {
        HideSkip();
        if (PlayerManager.instancePlayer is not { } hero) return;
        hero.unhurtBy.Set(this, false);
        hero.hiddenBy.Set(this, false);
    }

    protected void GoBack() => StartRoutine(Return());

    IEnumerator<Wait> Return()
    {
        yield return Wait.Seconds(timeToShowBoss);
        if (ended) yield break;
        HideSkip();
        Leave();
        CameraManager.Instance!.FollowToObject(PlayerManager.instancePlayer!.Object, false, back2PlayerCamSpeed, () => { if (!ended) BeginFight(); }, isHideUI: true);
    }

    void BeginFight()
    {
        End();
        master.Get<DrawHealthUI>()?.Show();
        Attack();
    }
}
