using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The rooms of the Black Pharaoh, a master (a boss) who runs away when the hero comes near. A closed reed blind stops him and his spells, so two blinds and a
/// corner hold him. The sun in his window rises in the second phase and goes out in the third.
/// </summary>
public sealed class PharaohAtHome : Component
{
    const float BowTime = 1.1f, LongestGreeting = 12, PauseAfterSpell = 1;

    public static readonly Template
        Template = new("Desert/Audience", it =>
        {
            var home = it.Add<PharaohAtHome>();
            var words = it.Add(new BossWords
            {
                words = [Texts.DoNotGetUp, Texts.FrogsNoThenBeetles, Texts.AfterYouNoTruly], last = Texts.SoSorryAnotherEngagement,
            });
            BossMeeting.Add(it, _ => words.Say(Texts.MissMalloy)).OnAttack = _ => home.isFighting = true;
        }),

        /// <summary>A litter with three kings who carry the hero home after the fight.</summary>
        Litter = new("Desert/RoyalLitter", it =>
        {
            it.BeUsable(DesertProps.RoyalLitter);
            it.Get<SpriteOrder>()!.isStatic = false;
            it.ShowAfterFight();
            Animator[] kings = [AddKing(it, new(-1.5f, 0.3f)), AddKing(it, new(1.5f, 0.3f)), AddKing(it, new(1.5f, -0.35f))];
            var litter = it.Add(new BlackPharaohHelper
            {
                front = AddFront(it), seat = new(0.1f, 0.06f),
                way = [new(-1.5f, -0.4f), new(-5, 0.2f), new(-13, 0.6f)], speed = 2.2f, carriers = kings, sounds = AudioClip.LoadTakes("effects/gong"),
            });
            var question = Talk(Texts.ThreeKingsAndALitter, "", Texts.YourCarriageSaysTheFirst, Answer(Texts.HomePlease, Do(litter.StartMoving)),
                Answer(Texts.InAMinute));
            it.Add<OnlyInPeace>();
            it.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [question] });
        });

    /// <summary>Adds the awning and the lower edge of the litter as pictures of their own, drawn over the hero who sits between them.</summary>
    static SceneObject AddFront(SceneObject it)
    {
        const int AwningHeight = 25, CushionsTop = 48; // rows of the picture, counted from above
        var whole = it.Get<SpriteRenderer>()!.Sprite!;
        var awning = whole with { Height = AwningHeight };
        var cushions = whole with { Y = whole.Y + CushionsTop, Height = whole.Height - CushionsTop, Pivot = whole.Pivot - new Vector2(0, CushionsTop) };
        var front = it.AddChild("Front");
        foreach (var part in (Sprite[])[awning, cushions])
        {
            var piece = front.AddChild("Part");
            piece.Add(new SpriteRenderer { Sprite = part, SortingLayer = Sorting.Player });
            piece.Add(new SpriteOrder { isStatic = false, referenceSceneObject = it, sortingOrderTweak = 2 });
        }
        front.Active = false;
        return front;
    }

    static Animator AddKing(SceneObject it, Vector2 place)
    {
        var king = it.AddChild("King", place);
        king.AddStandingSprite();
        king.Get<SpriteRenderer>()!.FlipX = true;
        return king.Add(new Animator(new("creatures/footlessking")));
    }

    UnitEnemy? pharaoh;
    Lamp? sun;
    SpriteRenderer? view;
    float greetingLeft = LongestGreeting; // seconds; 0 when the greeting is over
    bool isFighting, wasCasting;

    protected override void FirstFrame()
    {
        var room = Object.GetAbove<Room>()!;
        pharaoh = room.enemiesContainer.GetBelow<BlackPharaoh>();
        view = room.Things(DesertProps.StreetView.Name).FirstOrDefault()?.Get<SpriteRenderer>();
        sun = view?.Object.GetBelow<Lamp>();
        pharaoh?.Get<BossPhases>()!.OnPhase += MoveSun;
        foreach (var blind in room.Object.AllBelow<ReedBlind>()) blind.OnDown += () => BowTo(blind);
    }

    void BowTo(ReedBlind blind)
    {
        if (pharaoh is { isDead: false } master && Vector2.Distance(master.Position, blind.Position) < 2.4f) master.Daze(BowTime);
    }

    /// <summary>Makes him stand and face the hero for so long, or until he is hit: a called enemy is <see cref="Distracted"/>.</summary>
    void Hold(UnitEnemy master, float seconds) => master.room.CallEnemies(it => it == master, seconds, PlayerManager.instancePlayer?.Position ?? Position);

    protected override void Frame()
    {
        if (pharaoh is not { isDead: false } him) return;
        if (greetingLeft > 0) Greet(him);
        bool isCasting = him.currentState is RandomCastState;
        if (wasCasting && !isCasting && him.currentState is not Distracted) Hold(him, PauseAfterSpell); // he bows after each spell
        wasCasting = isCasting;
    }

    /// <summary>Makes the Pharaoh stand still until the fight begins, but for <see cref="LongestGreeting"/> at most.</summary>
    void Greet(UnitEnemy him)
    {
        if (isFighting)
        {
            greetingLeft = 0;
            Hold(him, 0.1f); // replaces the long wait, which would still go on
            return;
        }
        greetingLeft -= Time.Delta;
        if (greetingLeft > 0 && him.currentState is not Distracted) Hold(him, LongestGreeting);
    }

    void MoveSun(int phase)
    {
        if (sun == null || view == null) return;
        bool isUp = phase == 1;
        SoundManager.PlayAt(isUp ? "effects/gong" : "effects/curtain", view.Position);
        sun.Intensity = isUp ? 1.9f : 0.25f;
        view.Colour = isUp ? new(1.25f, 1.2f, 1.05f) : new(0.4f, 0.38f, 0.5f);
    }
}

/// <summary>The litter that carries the hero home, into the dark.</summary>
public sealed class BlackPharaohHelper : Ride;
