using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The stage where Cassilda, the boss of the playhouse, is fought. She backs away, and only the <see cref="StarTrap"/>s lead behind her. Miss Quill, the
/// prompter, whispers which spell comes. When Cassilda has lost half of her health, sandbags fall, and burnt trees stand again. When she is dead, a talk with
/// her opens the way home.
/// </summary>
public sealed class TheThirdAct : Component
{
    public const int Jewels = 150; // what they are worth, in dollars

    const float SpeedWhenThanked = 0.7f; // the part of her usual speed with which Cassilda casts if the hero has thanked Miss Quill

    static readonly Colour winter = new(0.65f, 0.9f, 1.2f), fire = new(1.2f, 0.75f, 0.4f), gold = new(1, 0.85f, 0.5f);

    public static readonly Template
        Template = new("Playhouse/ThirdAct", it =>
        {
            var act = it.Add<TheThirdAct>();
            act.sandbags = it.Add(new Rhythm
            {
                isWaiting = true, beat = 2.2f, rest = 2.2f, sameTurnWithin = 3.4f, OnWarn = where => PlayhouseFights.Whisper(it, where),
            });
            BossMeeting.Add(it, act.RaiseCurtain).OnAttack = _ => Line(Texts.SheWontLetMeNear).Run();
            it.Add(new RoomQuietTrigger { delay = 3, gamePlayEvents = [Do(act.SayLastWords)] });
        }),

        ActCurtain = new("Playhouse/ActCurtain", it =>
        {
            it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/playhouse").Sprites["act_curtain"], SortingLayer = Sorting.Walls, Order = 8 });
            it.Add<ActCurtain>();
        }),
        ChalkCross = new("Playhouse/ChalkCross", it =>
        {
            PlayhouseProps.ChalkCross.Extend(it);
            PortalExit.HiddenHome.Extend(it.AddChild("Way"));
        }),

        /// <summary>The doorkeeper, who comes in the end to applaud, if he still has his photograph.</summary>
        Wings = new("Playhouse/Wings", it =>
        {
            PlayhouseProps.ClappingKeeper.Extend(it);
            var pictures = Sheet.Load("world/playhouse").Sprites;
            it.Add(new AnimationLoop { sprites = [pictures["doorkeeper_clap"], pictures["doorkeeper_clap2"]], timeDelay = 0.18f });
            it.Active = false;
        });

    /// <summary>Painted trees that can be burnt down, and stand there again in the second half.</summary>
    public static readonly Template[] Trees =
    [
        new("Playhouse/PaintedTree", it => PlayhouseProps.PaintedTree.Breakable(10).Extend(it)),
        new("Playhouse/PaintedTree2", it => PlayhouseProps.PaintedTree2.Breakable(10).Extend(it)),
    ];

    Rhythm sandbags = null!; // lets them fall, in the second half of the fight
    Room room = null!;
    Cassilda? cassilda;

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        cassilda = room.enemiesContainer.GetBelow<Cassilda>();
        if (cassilda == null) return;
        if (Temptation.Find("MissQuill") is { isActivate: true }) cassilda.castSpeed *= SpeedWhenThanked;
        cassilda.OnWeather += Whisper;
        cassilda.Get<BossPhases>()!.OnPhase += _ => ChangeTheSet();
        cassilda.OnDie += () => ShowWayHome(cassilda.Position);
    }

    void RaiseCurtain(UnitEnemy star)
    {
        SoundManager.PlayAt("effects/curtain", star.Position);
        room.Object.GetBelow<ActCurtain>()?.Rise();
        Later(0.8f, Do(() => GameUIMessages.DisplayUnitText(Texts.IHaveBeenDyingSince, gold, star.Object))).Run();
    }

    /// <summary>Lets Miss Quill whisper which spell comes, unless the hero has taken her spectacles.</summary>
    void Whisper(bool isWinter)
    {
        if (Temptation.Find("MissQuill") is { isTaken: true }) return;
        var prompter = room.Object.AllBelow<SpriteRenderer>().Find(it => it.Object.Name == "CueWhisper")?.Position ?? Position;
        SoundManager.PlayAt("effects/whisper", prompter);
        GameUIMessages.DisplayVFXText(isWinter ? Texts.Winter : Texts.FireWhispered, isWinter ? winter : fire, cassilda!.Position + new Vector2(0, 2.4f));
    }

    /// <summary>Begins the second half of the fight.</summary>
    void ChangeTheSet()
    {
        SoundManager.PlayAt("effects/front_fall", Position);
        GameUIMessages.DisplayUnitText(Texts.LouderQuill, gold, cassilda!.Object);
        foreach (var tree in Trees)
            foreach (var burnt in room.Things(tree.Name).Where(it => !it.Active).ToArray())
            {
                tree.Instantiate(burnt.Position, parent: room.roomPropsContainer);
                Blast.Show(Blast.Dust, burnt.Position);
            }
        ZoneManager.instance!.AdjustNavMaps();
        sandbags.isWaiting = false;
        cassilda.OnDie += () => sandbags.isWaiting = true;
    }

    /// <summary>Moves the way home and the light to where Cassilda has died.</summary>
    void ShowWayHome(Vector2 place)
    {
        room.Object.GetBelow<PortalExit>(inactiveToo: true)?.Position = place;
        FindLimelight()?.Add(new LightPatch { follows = () => place, pace = 4 });
    }

    SceneObject? FindLimelight() => room.Things(PlayhouseProps.LimelightPool.Name).FirstOrDefault();

    void SayLastWords()
    {
        if (Temptation.Find("Doorkeeper") is { isTaken: false } && room.Things(Wings.Name).FirstOrDefault() is { } doorkeeper)
        {
            doorkeeper.Active = true;
            SoundManager.PlayAt("effects/applause", doorkeeper.Position);
        }
        if (Temptation.Find("Jewels") is { isTaken: true })
            Talk(Texts.CassildaAfterThePlay, "cassilda", Texts.SheLiesWhereSheFellAndOpens,
                Answer(Texts.JustGlassLove, Line(Texts.SheBelievedMe), Do(Open)),
                Answer(Texts.HangThemRoundHerNeck, ChangeStats("Mind+10"), Line(Texts.AdeleSheSays), Do(Open)).Costs(money: Jewels)).Run(this);
        else
            Talk(Texts.CassildaAfterThePlay, "cassilda", Texts.SheLiesWhereSheFellWithAll,
                Answer(Texts.IdHaveLikedThat, ChangeStats("Mind+10"), Do(Open))).Run(this);

        void Open()
        {
            SoundManager.PlayAt("effects/trapdoor", Position);
            FindLimelight()?.Active = false;
            room.Object.GetBelow<PortalExit>(inactiveToo: true)?.Open();
        }
    }
}

/// <summary>A curtain that hides the stage until Cassilda's entrance.</summary>
public sealed class ActCurtain : Component
{
    const float RisingTime = 1.6f; // seconds
    const float LeastHeight = 0.06f; // the part of its height at which the curtain disappears

    public void Rise() =>
        StartRoutine(Wait.During(RisingTime, t => Object.LocalScale = new(1, 1 - (1 - LeastHeight) * t)), () => Object.Active = false);

    protected override void FirstFrame()
    {
        if (Object.GetAbove<Room>()!.enemiesContainer.GetBelow<Cassilda>() is not { isDead: false }) Object.Active = false;
    }
}
