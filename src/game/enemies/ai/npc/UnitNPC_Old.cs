namespace LanternsBelow;

/// <summary>A person to talk to. An answer can turn him into an enemy.</summary>
public class UnitNPC_Old : Unit, IChangeState, IInteractiveItem, IAnswerCallback
{
    const string finishCallback = "Finish", spawn = "Spawn";

    public EnemyType monsterType = EnemyType.AnyType;
    public UnitState? currentState;
    public Template? enemyToSpawn; // the enemy that he may turn into
    public GamePlayEvent? startDialogue; // without it nobody can talk to him
    public SpriteRenderer spriteRenderer = null!;
    public Animator? anim;
    public SpriteOutline? outline;
    public Collider? obstacleCollider;
    public NavAgent? agent;
    public UnitSFX? sfx;
    public FXEventSystem? vfx;
    public bool isCanBeUsed = true;

    /// <summary>Called when the person is hit.</summary>
    public Action OnHurt = () => { };

    public bool isActivate => !isCanBeUsed;

    protected override void Wake()
    {
        type = UnitType.NPC;
        agent?.Map = NavMapManager.Instance?.GetMap(monsterType);
        vfx?.Initialize(spriteRenderer);
        InitBehaviour();
    }

    protected virtual void InitBehaviour()
    {
        if (startDialogue == null) isCanBeUsed = false;
        anim?.SetBool("Idle", true);
    }

    public virtual void ShowOutline(bool isShow)
    {
        if (isCanBeUsed) outline?.SetActive(isShow);
    }

    public virtual void Use(UnitPlayer player)
    {
        if (isCanBeUsed) startDialogue!.Run(this);
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint) => OnHurt();

    /// <summary>Called when the player has chosen an answer with a message: "Finish" ends all talk with the person, "Spawn" makes an enemy of him.</summary>
    public virtual void Call(string message)
    {
        if (message == finishCallback)
        {
            outline?.SetActive(false);
            isCanBeUsed = false;
        }
        if (message == spawn && Object.Active) TurnIntoEnemy();
    }

    void TurnIntoEnemy()
    {
        ZoneManager.instance!.actualRoom!.AddEnemy(enemyToSpawn!, Position);
        Object.Active = false;
        ZoneManager.instance.AdjustNavMaps(); // the place of the person is free now, or the enemy could not leave it
    }

    public override void ChangeState(UnitState state)
    {
        currentState?.Finish();
        currentState = state;
        state.Start();
    }
}
