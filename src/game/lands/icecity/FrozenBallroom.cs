using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Ten people who froze while they danced, with the record of their music among them. The hero can fetch it over the parts of the floor without frost, and
/// play it. If he touches a dancer or freezes there, he has to fight them all.
/// </summary>
public sealed class FrozenBallroom : Component
{
    const float HalfWidth = 6.1f, HalfHeight = 4.1f; // tiles, of the frost
    const float TouchDistance = 0.75f; // tiles
    const float DanceTime = 3, BowTime = 0.8f; // seconds

    enum Stage { Frozen, Dancing, Over }

    static readonly Vector2[] couples = [new(-4.2f, -1.7f), new(-2.5f, 2.3f), new(2.9f, 2.6f), new(4.4f, -1.3f), new(0.4f, -3)];
    static readonly string[] pictures = ["frozen_couple", "frozen_couple2", "frozen_couple3"];

    public static readonly Template Template = new("IceCity/Dancers", it =>
    {
        IceCityProps.DanceFloorIce.Instantiate(parent: it);
        var white = it.AddChild("White");
        white.Add(new BoxCollider { Size = new(2 * HalfWidth, 2 * HalfHeight), IsTrigger = true });
        white.Add(new WhiteGround { lies = IsWhite });

        var chest = it.AddChild("ChestOfTheBand", new(0, 4.8f));
        Chest.Rare.Extend(chest);
        chest.Active = false;
        EnemyNPC[] dancers = [.. couples.SelectMany((place, i) => AddCouple(it, place, i))];
        FrozenBallroom ballroom = new() { chest = chest, dancers = it.Add(new EnemySpot { enemies = dancers }) };
        var markThanked = it.MarkDone(restore: () => ballroom.End(isFought: false), "LastDance");
        var markFought = it.MarkDone(restore: () => ballroom.End(isFought: true), "LastDanceFought");
        ballroom.dancers.OnAttack = () =>
        {
            ballroom.stage = Stage.Over;
            it.Says(Texts.YoureNotOnMyCard).Run();
        };
        ballroom.dancers.OnFallen = () =>
        {
            markFought.Run();
            ballroom.End(isFought: true);
        };

        var record = it.AddChild("Record", new(0, 0.3f));
        record.BeUsable("expedition/record", size: default);
        record.Add(new CircleCollider { Radius = 0.5f, IsTrigger = true });
        var markTaken = record.MarkDone(restore: Take, "LastRecordTaken");
        record.Add(new RoomObjectTrigger { gamePlayEvents = [markTaken, Sound("effects/pick_up"), Line(Texts.TillTheThaw), Do(Take)] });

        var gramophone = it.AddChild("Gramophone", new(6.6f, 5.4f));
        gramophone.BeUsable(Props.Solid("landmarks", "gramophone", 0.8f)); // not breakable, so that no stray shot ends the story
        gramophone.Add(new MiniQuestHelper { templateName = "LastDance" });
        GamePlayEvent play = Do(() => ballroom.StartRoutine(ballroom.Dance(markThanked))), lacksRecord = Line(Texts.NeedleIsInTheAir);
        GamePlayEvent ask = Talk(Texts.Gramophone, "", Texts.NeedleIsInTheAir, Answer(Texts.PutTheRecordBack, play).Ends(), Answer(Texts.LookAgain));
        gramophone.Asks(Do(() => (ballroom.canPlay ? ask : lacksRecord).Run(gramophone.Get<QuestCloseObject>())));
        it.Add(ballroom);

        void Take()
        {
            record.Active = false;
            ballroom.hasRecord = true;
        }
    });

    EnemySpot dancers = null!;
    SceneObject chest = null!;
    Stage stage;
    bool hasRecord;

    bool canPlay => hasRecord && stage == Stage.Frozen;

    /// <summary>Adds two dancers. The picture of the first shows both; the partner is only there to get up and fight as well.</summary>
    static EnemyNPC[] AddCouple(SceneObject it, Vector2 place, int number)
    {
        var lead = it.AddChild("Couple", place);
        lead.Layer = Layers.Enemy;
        lead.Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/expedition").Sprites[pictures[number % pictures.Length]],
            SortingLayer = Sorting.Player, FlipX = number % 2 == 1
        });
        lead.Add<SpriteOrder>();
        lead.Add(new BoxCollider { Size = new(0.9f, 0.5f), Offset = new(0, 0.05f) });
        lead.AddHitBox();
        var partner = it.AddChild("Partner", place + new Vector2(0.5f, 0));
        return [lead.Add(new EnemyNPC { enemy = IceCityEnemies.Dancer }), partner.Add(new EnemyNPC { enemy = IceCityEnemies.Carpenter })];
    }

    /// <summary>Tells whether there is frost at a place, seen from the middle. On the star in the floor there is none, so the hero can cross it.</summary>
    static bool IsWhite(Vector2 at)
    {
        const int Arms = 5;
        const float BodyRadius = 0.22f, ArmLength = 0.66f, Bend = 0.13f;
        // the frost is a disc of radius 1 with a star in its middle: a round body with five arms, the first of them upwards
        Vector2 onDisc = at / new Vector2(HalfWidth, HalfHeight);
        float far = onDisc.Length();
        // the direction, clockwise from straight up: each whole number is the middle of an arm. Farther out the arms bend to one side
        float angle = Arms * (MathF.Atan2(onDisc.X, onDisc.Y) / MathF.Tau + 1) + Bend * far * far;
        float fromArm = 1 - 2 * MathF.Abs(angle % 1 - 0.5f); // 0 in the middle of an arm, 1 between two
        float armWidth = 0.2f * (1 - far / 0.72f) + 0.05f; // narrower outwards
        bool isOnArm = far <= ArmLength && fromArm * far <= armWidth;
        return far < 1 && far > BodyRadius && !isOnArm;
    }

    protected override void Frame()
    {
        if (stage != Stage.Frozen || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        bool isFrozenHere = hero.isFrozen && IsWhite(hero.Position - Position), touchesDancer = false;
        foreach (var place in couples) touchesDancer |= Vector2.Distance(hero.Position, Position + place) < TouchDistance;
        if (!isFrozenHere && !touchesDancer) return;
        if (hero.isFrozen) Later(2, Line(Texts.ThatSeems)).Run(this);
        dancers.AttackPlayer();
    }

    /// <summary>Lets them finish their dance and bow, which ends the scene well.</summary>
    IEnumerator<Wait> Dance(GamePlayEvent markThanked)
    {
        stage = Stage.Dancing;
        All(markThanked, ChangeStats("Mind+10")).Run(this);
        SoundManager.PlayAt("effects/music_box", Position);
        var pairs = dancers.enemies.Where(it => it.Get<SpriteRenderer>() != null).ToArray();
        yield return Wait.During(DanceTime, t =>
        {
            foreach (var it in pairs) it.Get<SpriteRenderer>()!.FlipX = (int)(t * 7) % 2 == 0;
        });
        foreach (var it in pairs) it.Object.LocalScale = new(1, 0.92f);
        yield return Wait.Seconds(BowTime);
        StandUp();
        Line(Texts.TheyFinishTheFigureBow).Run(this);
    }

    void StandUp()
    {
        foreach (var it in dancers.enemies) it.Object.LocalScale = Vector2.One;
        End(isFought: false);
    }

    /// <summary>Shows the chest. After a fight the dancers are gone, and the gramophone has no use.</summary>
    void End(bool isFought)
    {
        stage = Stage.Over;
        chest.Active = true;
        if (!isFought) return;
        foreach (var it in dancers.enemies) it.DisableNpc();
        Object.Find("Gramophone")!.Get<QuestCloseObject>()!.SetOpentStatus();
    }

    /// <summary>Ends the scene at once if the hero leaves while they dance or bow.</summary>
    protected override void SwitchedOff()
    {
        if (stage == Stage.Dancing) StandUp();
    }
}
