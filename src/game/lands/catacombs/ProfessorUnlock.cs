using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The Professor in his cell, behind a shield of glass. The right one of four levers drops the shield; then the hero can talk to him, and he runs off and joins
/// the heroes.
/// </summary>
public sealed class ProfessorUnlock : CutScene, ICloneSceneObject, IInteractiveItem, IAnswerCallback
{
    const string Cell = "ProfessorCell";
    const float FadeTime = 1.2f; // seconds until the shield is gone

    public static readonly Template Template = new("Catacombs/ProfessorCell", it =>
    {
        it.Add(new SpriteRenderer { Sprite = Picture("cell"), SortingLayer = Sorting.Floor, Order = 50 });
        it.Add(new RoomItem { isQuestObject = true });
        it.Add(new CircleCollider { Radius = 0.9f, IsTrigger = true });
        it.AddChild("Light", at: new(0, 1.2f)).Add(new Lamp { Colour = new(0.5f, 1.4f, 1.1f), Radius = 4.5f, Height = 1, Flicker = 0.1f });
        ProfessorUnlock cell = new()
        {
            Shield = AddFigure("Shield", "Idle"), Idle = AddFigure("Idle", "Idle"), Run = AddFigure("Run", "Run"), RunToPoint = new(0, -7),
            sourceTemplateHash = Cell,
            dialog = Talk(Texts.CorneliusTibbet, "professor", Texts.RemarkableYouHaveAHatIHadAHat, Answer(Texts.YouMayComeOutNow).Word("Unlock"),
                Answer(Texts.OneMomentProfessor)),
            unlockEvent = Joins(HeroType.Professor, Texts.CorneliusTibbetIsOut),
        };
        cell.Shield.AddChild("Glass", at: new(0, 0.9f))
            .Add(new SpriteRenderer { Sprite = Picture("shield") with { Pivot = new(28, 38) }, SortingLayer = Sorting.Effects });
        cell.Shield.Active = true; // the other figures are hidden until they are needed
        it.Add(new QuestPlayerInvisibility { setInvisibility = true, setInvulnerability = true });
        it.Add(cell);

        GamePlayEvent dropShield = new SeterStatusCloneObjectEvent { isActivate = false, outRefTemplates = [new(Cell)] }; // calls cell.Deactivate
        it.Add(new ProfessorUnlockSwitcherHelper
        {
            trueEvents = [it.MarkDone(restore: StandOpen, Cell), Do(StopLevers), dropShield, Do(() => GamePlayStateManager.SaveSoon())],
            fakeEvents = [Any(Line(Texts.WrongLever), Line(Texts.SomewhereALampWentOut), Line(Texts.ThatOneIsForTheCoffee), Line(Texts.FloorDidNotLikeThat)),
                Come(ConstructFast.Template, new(-1.5f, 1), new(1.5f, 1))],
            furtherLeft = Line(Texts.BehindTheGlassHeShakes), furtherRight = Line(Texts.BehindTheGlassHePoints),
        });
        it.Add(new CheckUnlockHero { heroType = HeroType.Professor, OnUnlock = BeEmpty });

        SceneObject AddFigure(string name, string clip)
        {
            var figure = it.AddChild(name);
            figure.AddStandingSprite();
            figure.Add<SpriteOutline>();
            figure.Add(new Animator(new("creatures/professor", first: clip)));
            figure.Active = false;
            return figure;
        }

        void StandOpen()
        {
            cell.Shield.Active = false;
            cell.Idle.Active = true;
            StopLevers();
        }

        void StopLevers()
        {
            foreach (var lever in it.GetAbove<Room>()!.Object.AllBelow<SwitcherRoomObject>(inactiveToo: true)) lever.isUsed = true;
        }

        void BeEmpty()
        {
            cell.isUnlock = true;
            cell.LoseMark();
        }
    });

    /// <summary>The Professor behind the shield, without it, and running. Only one of them is active, and none when he has left.</summary>
    public SceneObject Shield = null!, Idle = null!, Run = null!;
    public GamePlayEvent dialog = null!, unlockEvent = null!;
    public float speedRun = 5; // tiles a second
    public Vector2 RunToPoint; // where he runs, seen from his cell
    public bool isUnlock; // he has joined the heroes
    public string sourceTemplateHash = "";

    public bool isActivate => !Idle.Active; // true: cannot be used
    public string getTemplateHash => sourceTemplateHash;

    protected override void SwitchedOn()
    {
        if (isUnlock) Shield.Active = Idle.Active = Run.Active = false; // he is gone, and only his cell is left
        else if (Run.Active) Show(RunAway(), Join); // the hero left the room while the Professor ran off
    }

    protected override void FirstFrame()
    {
        if (!ZoneManager.instance!.objectsStatus.GetStatus(this, isActive: true)) StartDisableShield(); // the right lever has been pulled already
    }

    public void Activate() { }

    /// <summary>Called by the right lever, which switches the shield off.</summary>
    public void Deactivate() => StartDisableShield();

    /// <summary>Drops the shield in a cut scene, during which no enemy can see or hurt the hero.</summary>
    public void StartDisableShield()
    {
        if (isShown || Idle.Active || isUnlock) return;
        Get<QuestPlayerInvisibility>()!.SetValues();
        Show(DropShield());
    }

    IEnumerable<Wait> DropShield()
    {
        foreach (var it in LookAt(Object)) yield return it;
        SoundManager.PlayAt("effects/shield_up", Position);
        var glass = Shield.Find("Glass")!.Get<SpriteRenderer>()!;
        for (float t = 0; t < 1; t += Time.Step / FadeTime)
        {
            float flicker = (int)(t * 20) % 3 == 0 ? 0.3f : 1; // seven times on the way it is nearly gone
            glass.Colour = new(1, 1, 1, (1 - t) * flicker);
            yield return Wait.Frame;
        }
    }

    /// <summary>Comes after each of the two scenes: the fall of the shield and the Professor's flight.</summary>
    protected override void Ended()
    {
        Shield.Active = false;
        Idle.Active = !Run.Active && !isUnlock;
        this.MarkQuest(Idle.Active);
        if (Idle.Active) Idle.Says(Texts.Ahem).Run();
        Get<QuestPlayerInvisibility>()!.ReturnOldValues();
    }

    public void ShowOutline(bool isShow) => Idle.Get<SpriteOutline>()?.SetActive(isShow);
    public void Use(UnitPlayer player) => dialog.Run(this);

    public void Call(string message)
    {
        if (message != "Unlock") return;
        Idle.Active = false;
        Run.Active = true;
        this.LoseMark();
        Show(RunAway(), Join);
    }

    IEnumerable<Wait> RunAway()
    {
        while (Run.LocalPosition != RunToPoint)
        {
            Run.LocalPosition = Run.LocalPosition.Towards(RunToPoint, speedRun * Time.Delta);
            yield return Wait.Frame;
        }
    }

    void Join()
    {
        isUnlock = true;
        Run.Active = false;
        unlockEvent.Run(this);
    }
}

/// <summary>Chooses by chance, each time that the zone is loaded, which lever opens the Professor's cell. A wrong one tells on which side to look.</summary>
public sealed class ProfessorUnlockSwitcherHelper : Component
{
    public static readonly Template Lever = new("Catacombs/CellLever", it =>
    {
        it.BeUsable("lever_off", new(0.8f, 0.4f));
        it.Get<RoomItem>()!.isQuestObject = false; // the map marks the cell, not its levers
        var lever = it.Add(new SwitcherRoomObject { isReusable = false, deactiveState = Picture("lever_off"), activeState = Picture("lever_on") });
        // once the Professor is free, the lever does nothing
        it.Add(new CheckUnlockHero { heroType = HeroType.Professor, OnUnlock = () => lever.isUsed = true });
    });

    public GamePlayEvent[] fakeEvents = [], trueEvents = []; // what the wrong levers do, and the right one
    public GamePlayEvent furtherLeft = null!, furtherRight = null!; // the hints of the wrong ones

    protected override void FirstFrame()
    {
        var switchers = Scene.All<SwitcherRoomObject>();
        if (switchers.Count == 0) return;
        var trueLever = switchers[Rng.Int(0, switchers.Count)];
        foreach (var it in switchers)
        {
            var hint = trueLever.Position.X < it.Position.X ? furtherLeft : furtherRight;
            it.activateEvents = it == trueLever ? trueEvents : [.. fakeEvents, hint];
        }
    }
}
