using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The Yellow Playhouse in the order in which Dot Malloy steals through it. Its fights and the third act have files of their own.</summary>
public static class PlayhouseScenes
{
    public static readonly Template
        List = new("Playhouse/List", it => it.EnteredOnce(Talk(19200, "", 19201, Answer(19202, Help(0))))),

        /// <summary>The first lesson: her blade. The bolt of this house is a rope.</summary>
        Bolt = new("Playhouse/Bolt", it =>
        {
            PlayhouseProps.RopeBolt.Extend(it);
            Struck.Add(it, _ => { }, isWanted: true);
            it.Add(new Barrier { blows = 3, hitSound = AudioClip.LoadTakes("effects/hit_cloth"), breakSound = AudioClip.LoadTakes("effects/rope_cut") });
            it.MetOnce(2.2f, Line(19203));
        }),

        /// <summary>First on her list: the photograph beside him.</summary>
        Doorkeeper = new("Playhouse/Doorkeeper", it =>
        {
            it.BeUsable(PlayhouseProps.Doorkeeper);
            it.Add(new Temptation
            {
                offer = Talk(19204, "", 19205, Answer(19206, Find(money: Temptation.Price), Line(19208)).Word(Temptation.Takes), Answer(19207)),
                regret = Talk(19204, "", 19208, Answer(19209, Feel("Mind+10"), Line(19210)).Costs(money: Temptation.Price).Word(Temptation.Returns), Answer(19207)),
            });
        }),

        /// <summary>The smoke: there are five torches and one of her. Who leaves the jewels meets nobody.</summary>
        Jewels = new("Playhouse/Jewels", it =>
        {
            it.BeUsable(PlayhouseProps.DressingTable);
            var doors = it.Add(new QuestLockDoor { isLock = true });
            var ushers = it.Add(new Latecomers { coming = [Usher(2, -5.6f, -6), Usher(2.2f, 5.6f, -6), Usher(2.6f, -6, -3.6f), Usher(2.8f, 6, -3.6f), Usher(3.4f, 0, -8.2f)] });
            var (choice, bulbs) = (it.Add<Temptation>(), it.Add<MirrorBulbs>());
            choice.offer = Talk(19260, "", 19261, Answer(19262).Word(Temptation.Takes), Answer(19263, Line(19264)).Word(Temptation.Returns));
            choice.OnTaken = () =>
            {
                Find(money: TheThirdAct.Jewels).Run(choice);
                choice.End();
                ushers.Begin();
                doors.Unlock();
                bulbs.GoOut();
                SoundManager.PlayAt(AudioClip.LoadTakes("effects/call_bell"), it.Position);
            };
            choice.OnReturned = doors.Unlock;
            choice.OnRestored = () =>
            {
                if (choice.isTaken) bulbs.left = 0;
            };
            Struck.Add(it, _ => choice.Take());

            static Latecomers.Arrival Usher(float when, float x, float y) => new(when, PlayhouseCompany.Usher, new Vector2(x, y));
        }),

        /// <summary>Number 14 has waited for its owner since she was small.</summary>
        Ticket14 = new("Playhouse/Ticket14", it =>
        {
            it.BeUsable(PlayhouseProps.CloakCounter);
            var coat = Talk(19300, "", 19303, Answer(19304, Feel("Mind+10"), Later(0.5f, Save()), Later(4, Help(3))));
            it.Asks(Talk(19300, "", 19301, Answer(19302, Sound("effects/touch_cloth"), coat).Ends()));
        }),

        /// <summary>Dollars in, change in Findings: so she learns what those are for.</summary>
        Change = new("Playhouse/Change", it =>
        {
            var talk = Talk(19340, "yellowking", 19341, Answer(19342, Find(findings: 30)).Costs(money: 30), Answer(19343));
            it.MetOnce(3.6f, Do(() =>
            {
                if (it.GetAbove<Room>()!.Object.GetBelow<StallStore>() is { hasLeft: false }) All(talk, Later(1.5f, it.Says(19344)), Later(7, it.Says(19345))).Run();
            }));
        }),

        /// <summary>Thanked, she speaks up in the last act. Without her spectacles she says nothing.</summary>
        MissQuill = new("Playhouse/MissQuill", it =>
        {
            it.BeUsable(PlayhouseProps.Prompter);
            it.Add(new Temptation
            {
                offer = Talk(19360, "quill", 19361, Answer(19362, Line(19364)).Word(Temptation.Returns),
                    Answer(19363, Find(money: Temptation.Price), Line(19365)).Word(Temptation.Takes)),
                regret = Talk(19360, "quill", 19365, Answer(19366, Feel("Mind+10"), Line(19367)).Costs(money: Temptation.Price).Word(Temptation.Returns), Answer(19207)),
            });
        }),

        Ardenvell = new("Playhouse/ArdenvellWithProgrammes", it => it.MetOnce(3.5f, it.Says(19380), Later(5, it.Says(19381)), Later(10, it.Says(19382)))),

        /// <summary>What the knife thrower left: enough for a whole band.</summary>
        PropDrawer = StoryThings.Gift("Playhouse/PropDrawer", Chest.Common, 20, [Help(2)], [.. Enumerable.Repeat("Throwing Knives", 6)]);

    public static readonly Template[]
        Hints =
        [
            PellamHouse.Hint("RollOver", ActionDescriptionInputType.Spell2, 762, line: 19245), PellamHouse.Hint("Smoke", ActionDescriptionInputType.Spell3, 768, line: 19269),
            PellamHouse.Hint("Knife", ActionDescriptionInputType.Spell1, 769, line: 19281),
        ],
        Lines =
        [
            .. LineSpot.Each("Playhouse", ("SignIn", 19211), ("Racks", 19225), ("NamedBags", 19244), ("LastPage", 19280), ("SixtyUmbrellas", 19305), ("StarRule", 19320),
                ("Bouquet", 19346), ("Posters", 19383), ("Glasses", 19400), ("Reserved", 19401)),
            .. LineSpot.EachNear("Playhouse", ("FirstCue", 19240)),
        ];
}

/// <summary>Ten of them round a mirror. When the jewels are gone they go out, one by one.</summary>
public sealed class MirrorBulbs : Component
{
    const float Apart = 0.17f;

    public int left = 10;

    float light;

    public void GoOut() => StartRoutine(Dim());

    protected override void FirstFrame()
    {
        light = Object.GetBelow<Lamp>()!.Intensity;
        if (left == 0) Show();
    }

    IEnumerator<Wait> Dim()
    {
        while (left > 0)
        {
            left--;
            Show();
            SoundManager.PlayAt(AudioClip.LoadTakes("effects/touch_metal"), Position, 0.4f);
            yield return Wait.Seconds(Apart);
        }
    }

    void Show()
    {
        Get<SpriteRenderer>()!.Sprite = StoryThings.Picture($"playhouse/dressing_table_lit{left}");
        Object.GetBelow<Lamp>(inactiveToo: true)!.Intensity = light * left / 10;
    }

    protected override void SwitchedOff()
    {
        if (left == 10) return;
        left = 0;
        Show();
    }
}

/// <summary>Something that she may take, and may bring back.</summary>
public sealed class Temptation : Component, IInteractiveItem, IAnswerCallback, IKept
{
    public const string Takes = "Take", Returns = "Return";
    public const int Price = 60;

    /// <summary>What is asked first, and what is asked once it is gone.</summary>
    public GamePlayEvent offer = null!, regret = null!;
    public Action OnTaken = () => { }, OnReturned = () => { }, OnRestored = () => { };

    public bool isTaken { get; private set; }

    /// <summary>There is nothing left to ask: it is where it belongs, or gone for good.</summary>
    public bool isActivate { get; private set; }

    public string[] kept
    {
        get => [isTaken ? "taken" : "there", isActivate ? "over" : "open"];
        set
        {
            isTaken = value is ["taken", _];
            if (value is [_, "over"]) End();
            OnRestored();
        }
    }

    public void Use(UnitPlayer player) => (isTaken ? regret : offer).Run(this);

    public void Call(string message)
    {
        if (message == Takes) Take();
        if (message != Returns) return;
        isTaken = false;
        End();
        OnReturned();
    }

    public void Take()
    {
        if (isTaken || isActivate) return;
        isTaken = true;
        OnTaken();
    }

    public void End()
    {
        isActivate = true;
        this.LoseMark();
    }

    /// <summary>Wherever in the zone it stands.</summary>
    public static Temptation? Find(string name) =>
        ZoneManager.instance?.roomCatalog.SelectMany(it => it.Object.AllBelow<Temptation>(inactiveToo: true)).FirstOrDefault(it => it.Object.Name == name);
}
