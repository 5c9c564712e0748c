using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The play had two acts. Cassilda backs away through a third, Miss Quill whispers what comes, and only the star traps lead behind her back. For the second half the
/// set is changed, and sandbags fall on cue. Then she lies on a chalk cross, and nobody has written what is said there.
/// </summary>
public sealed class TheThirdAct : Component
{
    /// <summary>How much longer she holds her arms up for whoever thanked Miss Quill.</summary>
    const float Patience = 0.7f;

    /// <summary>What they were worth.</summary>
    public const int Jewels = 150;

    static readonly Colour winter = new(0.65f, 0.9f, 1.2f), fire = new(1.2f, 0.75f, 0.4f), gold = new(1, 0.85f, 0.5f);

    public static readonly Template
        Template = new("Playhouse/ThirdAct", it =>
        {
            var act = it.Add<TheThirdAct>();
            act.weights = it.Add(new Rhythm { isWaiting = true, beat = 2.2f, rest = 2.2f, together = 3.4f, OnWarn = where => PlayhouseFights.Whisper(it, where) });
            MasterEntrance.Add(it, act.Raise).OnAttack = _ => Line(Texts.SheWontLetMeNear).Run();
            var quiet = it.Add<RoomQuietTrigger>();
            quiet.delay = 3;
            quiet.gamePlayEvents = [Do(act.SayLastWords)];
        }),

        /// <summary>The play is over, and it goes up again.</summary>
        ActCurtain = new("Playhouse/ActCurtain", it =>
        {
            it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/playhouse").Sprites["act_curtain"], SortingLayer = Sorting.Walls, Order = 8 });
            it.Add<ActCurtain>();
        }),

        /// <summary>Under the chalk cross.</summary>
        ChalkCross = new("Playhouse/ChalkCross", it =>
        {
            PlayhouseProps.ChalkCross.Extend(it);
            var way = it.AddChild("Way");
            PortalExit.Home.Extend(way);
            way.Get<PortalExit>()!.exitType = ExitType.NonVisibleOnStart;
        }),

        /// <summary>He comes to see who has remembered him.</summary>
        Wings = new("Playhouse/Wings", it =>
        {
            PlayhouseProps.ClappingKeeper.Extend(it);
            var pictures = Sheet.Load("world/playhouse").Sprites;
            it.Add(new AnimationLoop { sprites = [pictures["doorkeeper_clap"], pictures["doorkeeper_clap2"]], timeDelay = 0.18f });
            it.Add<WaitsInTheWings>();
        });

    /// <summary>Sets that can be burnt down, and are put up again for the second half.</summary>
    public static readonly Template[] Trees =
    [
        new("Playhouse/PaintedTree", it => PlayhouseProps.PaintedTree.Breakable(10).Extend(it)),
        new("Playhouse/PaintedTree2", it => PlayhouseProps.PaintedTree2.Breakable(10).Extend(it)),
    ];

    Rhythm weights = null!;
    Cassilda? she;
    Room room = null!;
    (Vector2 Place, Template Tree, SceneObject Now)[] trees = [];

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        she = room.enemiesContainer.GetBelow<Cassilda>();
        if (she == null) return;
        trees = [.. from tree in Trees from it in room.Object.AllBelow<RoomProperty>() where it.Object.Name == tree.Name select (it.Position, tree, it.Object)];
        if (Temptation.Find("MissQuill") is { isActivate: true }) she.holdsFor *= Patience;
        she.OnWeather += Whisper;
        she.Get<MasterPhases>()!.OnPhase += _ => ChangeTheSet();
        she.OnDie += () => FindHerMark(she.Position);
    }

    /// <summary>Wherever she falls, that is where the cross was chalked; the light takes a moment to get there.</summary>
    void FindHerMark(Vector2 place)
    {
        room.Object.GetBelow<PortalExit>(inactiveToo: true)?.Object.Parent!.Position = place;
        room.roomPropsContainer.Children.FirstOrDefault(it => it.Name == PlayhouseProps.LimelightPool.Name)?.Add(new LightPatch { follows = () => place, pace = 4 });
    }

    void Raise(UnitEnemy star)
    {
        SoundManager.PlayAt("effects/curtain", star.Position);
        room.Object.GetBelow<ActCurtain>()?.Rise();
        Later(0.8f, Do(() => GameUIMessages.DisplayUnitText(Texts.IHaveBeenDyingSince, gold, star.Object))).Run();
    }

    /// <summary>Whoever took her spectacles hears nothing.</summary>
    void Whisper(bool isWinter)
    {
        if (Temptation.Find("MissQuill") is { isTaken: true }) return;
        var prompter = room.Object.AllBelow<SpriteRenderer>().Find(it => it.Object.Name == "CueWhisper")?.Position ?? Position;
        SoundManager.PlayAt("effects/whisper", prompter);
        GameUIMessages.DisplayVFXText(isWinter ? Texts.Winter : Texts.FireWhispered, isWinter ? winter : fire, she!.Position + new Vector2(0, 2.4f));
    }

    void ChangeTheSet()
    {
        SoundManager.PlayAt("effects/front_fall", Position);
        GameUIMessages.DisplayUnitText(Texts.LouderQuill, gold, she!.Object);
        for (int i = 0; i < trees.Length; i++)
        {
            var (place, tree, now) = trees[i];
            if (now.Exists() && now.Active) continue;
            trees[i].Now = tree.Instantiate(place, parent: room.roomPropsContainer);
            Blast.Show(Hazards.Dust, place);
        }
        ZoneManager.instance!.AdjustNavMaps();
        weights.isWaiting = false;
        she.OnDie += () => weights.isWaiting = true;
    }

    void SayLastWords()
    {
        bool hasJewels = Temptation.Find("Jewels") is { isTaken: true };
        if (Temptation.Find("Doorkeeper") is { isTaken: false }) room.Object.GetBelow<WaitsInTheWings>(inactiveToo: true)?.Applaud();
        var lie = Answer(Texts.JustGlassLove, Line(Texts.SheBelievedMe), Do(Open));
        var truth = Answer(Texts.HangThemRoundHerNeck, Feel("Mind+10"), Line(Texts.AdeleSheSays), Do(Open)).Costs(money: Jewels);
        AnswerItem[] answers = PlayerManager.instancePlayer!.inventory.money < Jewels ? [lie] : [truth, lie]; // who has spent them cannot give them back
        (hasJewels ? Talk(Texts.CassildaAfterThePlay, "cassilda", Texts.SheLiesOnTheChalkCrossAndOpens, answers)
            : Talk(Texts.CassildaAfterThePlay, "cassilda", Texts.SheLiesOnTheChalkCrossWithAll, Answer(Texts.IdHaveLikedThat, Feel("Mind+10"), Do(Open)))).Run(this);

        void Open()
        {
            SoundManager.PlayAt("effects/trapdoor", Position);
            room.Object.GetBelow<PortalExit>(inactiveToo: true)?.Open();
        }
    }
}

/// <summary>Hides the stage, and goes up when the leading lady is to be seen.</summary>
public sealed class ActCurtain : Component
{
    const float RisingTime = 1.6f, Rest = 0.06f;

    bool isRising;

    public void Rise() => isRising = true;

    /// <summary>She has taken her last bow already.</summary>
    protected override void FirstFrame()
    {
        if (Object.GetAbove<Room>()!.enemiesContainer.GetBelow<Cassilda>() is not { isDead: false }) Object.Active = false;
    }

    protected override void Frame()
    {
        if (!isRising) return;
        float left = Object.LocalScale.Y - Time.Delta / RisingTime;
        Object.LocalScale = new(1, left);
        if (left < Rest) Object.Active = false;
    }
}

/// <summary>Is away until the end, and then comes with applause.</summary>
public sealed class WaitsInTheWings : Component
{
    protected override void FirstFrame() => Object.Active = false;

    public void Applaud()
    {
        Object.Active = true;
        SoundManager.PlayAt("effects/applause", Position);
    }
}
