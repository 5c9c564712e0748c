using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A cat with the hero's invitation card, who runs round a row of statues until closed reed blinds leave her no way out.</summary>
public sealed class GuestCat : Component
{
    const float RunSpeed = 7.5f; // tiles a second
    const float FleeDistance = 3.2f, CatchDistance = 1, ArmLength = 1.1f; // tiles
    const float LeastGain = 0.3f; // tiles by which a corner must be further from the hero than she is, or she stays
    const float CatchTime = 0.35f; // seconds for which the hero must be near her
    const int FirstCorner = 1;

    /// <summary>The corners of her round, in their order, seen from the middle of the row of statues.</summary>
    static readonly Vector2[] corners = [new(-4.6f, -2.6f), new(0, -3), new(4.6f, -2.6f), new(4.7f, 2.4f), new(0, 2.7f), new(-4.7f, 2.4f)];

    public static readonly Template Template = new("Desert/GuestCat", it =>
    {
        var cat = it.AddChild("Cat", corners[FirstCorner]);
        cat.AddStandingSprite();
        cat.Add(new Animator(new("creatures/wanderingunit", first: "Idle")));
        var card = cat.AddChild("Card", new(0, 0.32f));
        card.Add(new SpriteRenderer { Sprite = StoryThings.Picture("desert/gilt_card"), SortingLayer = Sorting.Player });
        card.Add(new SpriteOrder { isStatic = false, sortingOrderTweak = 4 });
        GuestCat hunt = new() { cat = cat, card = card };
        var markCaught = it.MarkDone(restore: () => hunt.isCaught = true, "CatCaught");
        hunt.reward = All(markCaught, Sound("effects/cat_mew"), Line(Texts.NowhereLeftToRun), ChangeStats("Mind+5"), Drop(findings: 60));
        it.Add(hunt);
        it.EnteredOnce(Later(1.2f, Line(Texts.PussHasMyCardInHerTeeth)), Later(9, Do(hunt.Hint)));
    });

    /// <summary>Invitation cards for all heroes, of which one is read in each run.</summary>
    public static readonly Template CardsForAll = new("Desert/CardsForAll", it =>
    {
        it.BeSpot();
        it.UsedOnce(Serial("InvitationCards", Line(Texts.DMalloyLate), Line(Texts.CTibbetAndGuest), Line(Texts.PWick1692), Line(Texts.GLoweCameAndLeftNoName),
            Line(Texts.MrTullBringsHisOwnNapkin)), TurnPage("InvitationCards"));
    });

    SceneObject cat = null!, card = null!;
    GamePlayEvent reward = null!;
    ReedBlind[] blinds = [];
    int corner = FirstCorner; // where she is, or was last
    int goal = FirstCorner; // the corner to which she runs
    float heroNearFor; // seconds
    bool isCaught;

    bool isRunning => goal != corner;

    protected override void FirstFrame()
    {
        blinds = [.. Object.GetAbove<Room>()!.Object.AllBelow<ReedBlind>()];
        if (!isCaught) return;
        card.Active = false;
        cat.LocalPosition = corners[FirstCorner] + new Vector2(0, 0.4f);
    }

    protected override void Frame()
    {
        if (isCaught || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (isRunning) Run();
        else if (Vector2.Distance(hero.Position, cat.Position) < FleeDistance) Flee(hero.Position);
        bool isHeroNear = !isRunning && Vector2.Distance(hero.Position, cat.Position) < CatchDistance;
        heroNearFor = isHeroNear ? heroNearFor + Time.Delta : 0;
        if (heroNearFor >= CatchTime) Catch();
    }

    /// <summary>Runs on to the next corner for one frame.</summary>
    void Run()
    {
        var place = Position + corners[goal];
        cat.Get<SpriteRenderer>()!.FlipX = place.X < cat.Position.X;
        cat.Position = cat.Position.Towards(place, RunSpeed * Time.Delta);
        bool hasArrived = cat.Position == place;
        if (hasArrived) corner = goal;
        cat.Get<Animator>()!.SetBool("Move", !hasArrived);
    }

    /// <summary>Chooses the next corner or the one before, whichever is further from the hero. She stays if she would gain too little by it.</summary>
    void Flee(Vector2 heroPlace)
    {
        float longest = Vector2.Distance(heroPlace, cat.Position) + LeastGain;
        foreach (int step in (int[])[1, corners.Length - 1]) // on, or back
        {
            int choice = (corner + step) % corners.Length;
            var place = Position + corners[choice];
            float distance = Vector2.Distance(heroPlace, place);
            if (distance <= longest || IsBarred(place, heroPlace)) continue;
            longest = distance;
            goal = choice;
        }
        if (isRunning) SoundManager.PlayAt("effects/cat_paws", cat.Position);
    }

    /// <summary>Tells whether a closed blind is on her way, or the hero so near to it that he could take hold of her.</summary>
    bool IsBarred(Vector2 place, Vector2 heroPlace)
    {
        if (Array.Exists(blinds, it => it.IsBetween(cat.Position, place))) return true;
        var way = place - cat.Position;
        float share = Math.Clamp(Vector2.Dot(heroPlace - cat.Position, way) / way.LengthSquared(), 0, 1); // of the way, up to the point nearest to him
        return share > 0 && Vector2.Distance(heroPlace, cat.Position + share * way) < ArmLength;
    }

    void Catch()
    {
        isCaught = true;
        card.Active = false;
        reward.Run(this);
    }

    /// <summary>Tells the hero about the blinds, if he is still after her.</summary>
    void Hint()
    {
        if (!isCaught && ZoneManager.instance?.actualRoom == Object.GetAbove<Room>()) Line(Texts.PullTheCordAndACorridors).Run(this);
    }
}
