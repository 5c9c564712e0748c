using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A fresh wall behind which Dot Malloy, the Thief, waits. The first use starts a talk, later ones ask for a hammer to free her.</summary>
public sealed class Immured : Component, IInteractiveItem, ISuccessfulQuestEvent
{
    public static readonly Template Template = new("Desert/Immured", it =>
    {
        Immured wall = new() { closeState = AddWall(it, "desert/fresh_wall"), openState = AddWall(it, "desert/broken_wall") };
        wall.openState.Active = false;
        it.BeUsableWithin(new(2.4f, 1.6f), offset: new(0, 0.2f), outlined: wall.closeState.Get<SpriteRenderer>());
        AddCalls(it, wall);
        var dot = Burglar.AddTo(it);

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

        // if she was freed in an earlier run, there is only a hole in the wall, and a chest that she has left
        var chest = Chest.Rare.Instantiate(new(1.7f, -0.3f), parent: it);
        chest.Active = false;
        it.Add(new EnterToRoomEventTrigger
        {
            OnEnterRoom = () =>
            {
                bool wasFreedEarlier = !wall.isOpen && Burglar.IsFree;
                if (!wasFreedEarlier) return;
                wall.Open();
                chest.Active = true;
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

    /// <summary>Lets the voice in the wall call each time that the hero comes near: three lines, each once.</summary>
    static void AddCalls(SceneObject it, Immured wall)
    {
        Queue<int> calls = new([Texts.OiYouWithTheFeet, Texts.IfThatsThePharaohImOut, Texts.DontLeanOnIt]);
        var near = it.AddChild("Near", new(0, -1));
        near.Add(new CircleCollider { Radius = 2.6f, IsTrigger = true });
        near.Add(new QuestTriggerHelper
        {
            timeOut = 4, OnEnter = () =>
            {
                if (!wall.isOpen && calls.TryDequeue(out int call)) it.Says(call).Run();
            },
        });
    }

    /// <summary>The wall while it stands, and its pieces.</summary>
    public SceneObject closeState = null!, openState = null!;

    /// <summary>What the next use starts, and what all later ones start.</summary>
    public GamePlayEvent currentGamePlayEvent = null!, nextGamePlayEvent = null!;
    public bool isOpen;

    /// <summary>Called when the hero has just broken the wall.</summary>
    public Action OnOpen = () => { };

    public bool isActivate => isOpen;

    public void Use(UnitPlayer player)
    {
        if (isOpen) return;
        currentGamePlayEvent.Run(this);
        currentGamePlayEvent = nextGamePlayEvent;
    }

    /// <summary>Breaks the wall, since the hero has given his hammer.</summary>
    public void OnSuccessfulQuestEvent()
    {
        Open();
        OnOpen();
    }

    /// <summary>Shows the broken wall, which cannot be used.</summary>
    public void Open()
    {
        isOpen = true;
        closeState.Active = false;
        openState.Active = true;
        this.LoseMark();
    }
}
