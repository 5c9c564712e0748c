using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A fresh wall behind which Dot Malloy, the Thief, waits. The first use starts a talk, later ones ask for a tool to free her.</summary>
public sealed class Immured : Component, IInteractiveItem, ISuccessfulQuestEvent
{
    public SceneObject closeState = null!, openState = null!;

    /// <summary>What the next use starts, and what all later ones start.</summary>
    public GamePlayEvent currentGamePlayEvent = null!, nextGamePlayEvent = null!;
    public bool isOpen;

    /// <summary>Called when the wall has just come down.</summary>
    public Action OnOpen = () => { };

    public bool isActivate => isOpen;

    public void Use(UnitPlayer player)
    {
        if (isOpen) return;
        currentGamePlayEvent.Run(this);
        currentGamePlayEvent = nextGamePlayEvent;
    }

    public void OnSuccessfulQuestEvent()
    {
        Open();
        OnOpen();
    }

    public void Open()
    {
        isOpen = true;
        closeState.Active = false;
        openState.Active = true;
        this.LoseMark();
    }

    public static readonly Template Template = new("Desert/Immured", it =>
    {
        Immured wall = new() { closeState = AddWall(it, "desert/fresh_wall"), openState = AddWall(it, "desert/broken_wall") };
        wall.openState.Active = false;
        it.BeUsableWithin(new(2.4f, 1.6f), offset: new(0, 0.2f), outlined: wall.closeState.Get<SpriteRenderer>());
        AddBarks(it, wall);

        var dot = it.AddChild("Dot", new(0.95f, -0.7f));
        var guest = dot.Add(new Burglar { joins = Joins(HeroType.Thief, Texts.DotMalloyIsOutOfTheWall) });
        dot.AddStandingSprite();
        dot.Add(new Animator(new("creatures/thief"))).SetBool("Idle", true);
        dot.BeUsableWithin(new(0.8f, 1.2f), offset: new(0, 0.3f));
        dot.Active = false;
        guest.dialogue = Talk(Texts.SmallBurglarDusty, "thief", Texts.TaIdShakeHandsButYoud, Answer(Texts.AfterYou, Do(guest.Leave)));

        wall.currentGamePlayEvent = Talk(Texts.VoiceInTheWall, "thief", Texts.ICameForTheSpoons, Answer(Texts.WaitThere),
            Answer(Texts.WhoAreYou, Talk(Texts.VoiceInTheWall, "thief", Texts.NobodyLove, Answer(Texts.WaitThere))));
        var hammer = Request(Texts.FreshBricksAndAGuest, "desert/fresh_wall", Texts.MasonsHammerWouldDo, Texts.Knock, "Mason's Hammer");
        hammer.data.isDropItem = true;
        wall.nextGamePlayEvent = hammer;

        var markBroken = it.MarkDone(restore: () =>
        {
            wall.Open();
            dot.Active = !Burglar.IsFree; // she is gone once she has joined the heroes
        }, "GuestFreed");
        wall.OnOpen = () =>
        {
            markBroken.Run();
            SoundManager.PlayAt("effects/break_stone", it.Position);
            Blast.Show(Blast.Dust, it.Position + new Vector2(0, 0.4f));
            CameraManager.Instance?.Shake(1, 0.4f);
            dot.Active = true;
            GamePlayStateManager.SaveSoon();
        };
        it.Add(wall);

        // if she was freed in an earlier run, the wall is open, and she has left a chest
        var receipt = Chest.Rare.Instantiate(new(1.7f, -0.3f), parent: it);
        receipt.Active = false;
        it.Add(new EnterToRoomEventTrigger
        {
            OnEnterRoom = () =>
            {
                if (wall.isOpen || !Burglar.IsFree) return;
                wall.Open();
                receipt.Active = true;
                Later(1.5f, Line(Texts.HoleTheSizeOfABurglar)).Run(wall);
            },
        });
    });

    static SceneObject AddWall(SceneObject it, string picture)
    {
        var wall = it.AddChild("Wall", new(0, 0.9f));
        wall.Add(new SpriteRenderer { Sprite = StoryThings.Picture(picture), SortingLayer = Sorting.Walls, Order = 5 });
        return wall;
    }

    /// <summary>Makes the voice speak each time that the hero comes near, with another line.</summary>
    static void AddBarks(SceneObject it, Immured wall)
    {
        int[] barks = [Texts.OiYouWithTheFeet, Texts.IfThatsThePharaohImOut, Texts.DontLeanOnIt];
        int next = 0;
        var near = it.AddChild("Near", new(0, -1));
        near.Add(new CircleCollider { Radius = 2.6f, IsTrigger = true });
        near.Add(new QuestTriggerHelper
        {
            timeOut = 4, OnEnter = () =>
            {
                if (wall.isOpen || next == barks.Length) return;
                it.Says(barks[next]).Run();
                next++;
            },
        });
    }
}

/// <summary>Dot Malloy, whom the hero has freed. She starts a talk, at the end of which she joins the heroes and is gone.</summary>
public sealed class Burglar : Component, IInteractiveItem
{
    const float TalkDelay = 2;

    public GamePlayEvent dialogue = null!, joins = null!;

    bool isLeaving;

    public static bool IsFree => UserProfileController.profile?.globalHeroProgress?.IsUnlocked(HeroType.Thief) ?? false;
    public bool isActivate => isLeaving; // true: cannot be used

    public void Use(UnitPlayer player) => dialogue.Run(this);

    void Greet()
    {
        if (isLeaving) return;
        if (GamePlayStateManager.IsHeroFree) dialogue.Run(this);
        else After(TalkDelay, Greet);
    }

    public void Leave()
    {
        if (isLeaving) return;
        isLeaving = true;
        this.LoseMark();
        joins.Run(this);
        Blast.Show(SpellEffects.EnemyTeleport, Position + new Vector2(0, 0.5f));
        SoundManager.PlayAt("effects/smoke", Position);
        After(0.2f, () => Object.Active = false);
    }

    protected override void SwitchedOn()
    {
        if (isLeaving) Object.Active = false;
        else After(TalkDelay, Greet);
    }
}
