using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A cat with the hero's invitation card, who runs round a row of statues until closed reed blinds leave her no way out.</summary>
public sealed class GuestCat : Component
{
    const float RunSpeed = 7.5f, FleeDistance = 3.2f, CatchDistance = 1, CatchTime = 0.35f, ArmLength = 1.1f;
    const int FirstCorner = 1;

    /// <summary>The corners of her round, beside the middle of the row of kings, in order; she runs from each to the next.</summary>
    static readonly Vector2[] round = [new(-4.6f, -2.6f), new(0, -3), new(4.6f, -2.6f), new(4.7f, 2.4f), new(0, 2.7f), new(-4.7f, 2.4f)];

    public static readonly Template Template = new("Desert/GuestCat", it =>
    {
        var puss = it.AddChild("Cat", round[FirstCorner]);
        puss.AddStandingSprite();
        puss.Add(new Animator(new("creatures/wanderingunit", first: "Idle")));
        var card = puss.AddChild("Card", new(0, 0.32f));
        card.Add(new SpriteRenderer { Sprite = StoryThings.Picture("desert/gilt_card"), SortingLayer = Sorting.Player });
        card.Add(new SpriteOrder { isStatic = false, sortingOrderTweak = 4 });
        GuestCat cat = new() { puss = puss, card = card };
        var markCaught = it.MarkDone(restore: () => cat.isCaught = true, "CatCaught");
        cat.OnCaught = () => All(markCaught, Sound("effects/cat_mew"), Line(Texts.NowhereLeftToRun), ChangeStats("Mind+5"), Drop(findings: 60)).Run(cat);
        it.Add(cat);
        it.EnteredOnce(Later(1.2f, Line(Texts.PussHasMyCardInHerTeeth)), Later(9, Do(cat.Hint)));
    });

    /// <summary>Invitation cards for all heroes, of which one is read in each run.</summary>
    public static readonly Template CardsForAll = new("Desert/CardsForAll", it =>
    {
        it.BeSpot();
        it.UsedOnce(Serial("InvitationCards", Line(Texts.DMalloyLate), Line(Texts.CTibbetAndGuest), Line(Texts.PWick1692), Line(Texts.GLoweCameAndLeftNoName),
            Line(Texts.MrTullBringsHisOwnNapkin)), TurnPage("InvitationCards"));
    });

    public Action OnCaught = () => { };

    SceneObject puss = null!, card = null!;
    ReedBlind[] blinds = [];
    int corner = FirstCorner; // of her round, where she is or was last
    int goal = FirstCorner; // the corner to which she runs
    float withinReachFor; // seconds
    bool isCaught;

    bool isRunning => goal != corner;

    protected override void FirstFrame()
    {
        blinds = [.. Object.GetAbove<Room>()!.Object.AllBelow<ReedBlind>()];
        if (!isCaught) return;
        card.Active = false;
        puss.LocalPosition = round[FirstCorner] + new Vector2(0, 0.4f);
    }

    protected override void Frame()
    {
        if (isCaught || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (isRunning) Run();
        else if (Vector2.Distance(hero.Position, puss.Position) < FleeDistance) Flee(hero.Position);
        bool isWithinReach = !isRunning && Vector2.Distance(hero.Position, puss.Position) < CatchDistance;
        withinReachFor = isWithinReach ? withinReachFor + Time.Delta : 0;
        if (withinReachFor < CatchTime) return;
        isCaught = true;
        card.Active = false;
        OnCaught();
    }

    void Hint()
    {
        if (!isCaught && ZoneManager.instance?.actualRoom == Object.GetAbove<Room>()) Line(Texts.PullTheCordAndACorridors).Run(this);
    }

    void Run()
    {
        var place = Position + round[goal];
        puss.Get<SpriteRenderer>()!.FlipX = place.X < puss.Position.X;
        puss.Position = puss.Position.Towards(place, RunSpeed * Time.Delta);
        bool hasArrived = puss.Position == place;
        if (hasArrived) corner = goal;
        puss.Get<Animator>()!.SetBool("Move", !hasArrived);
    }

    /// <summary>Chooses the next corner, away from the hero, and never past him or through a closed blind.</summary>
    void Flee(Vector2 from)
    {
        float best = Vector2.Distance(from, puss.Position) + 0.3f; // for less she does not run
        foreach (int step in (int[])[1, round.Length - 1]) // to the next corner, or to the one before
        {
            int next = (corner + step) % round.Length;
            var place = Position + round[next];
            if (Array.Exists(blinds, it => it.IsBetween(puss.Position, place)) || IsBeside(from, puss.Position, place)) continue;
            float far = Vector2.Distance(from, place);
            if (far <= best) continue;
            best = far;
            goal = next;
        }
        if (isRunning) SoundManager.PlayAt("effects/cat_paws", puss.Position);
    }

    /// <summary>Tells whether the hero stands so near to her way that he could take hold of her.</summary>
    static bool IsBeside(Vector2 feet, Vector2 from, Vector2 to)
    {
        var way = to - from;
        float along = Math.Clamp(Vector2.Dot(feet - from, way) / way.LengthSquared(), 0, 1);
        return along > 0 && Vector2.Distance(feet, from + along * way) < ArmLength;
    }
}
