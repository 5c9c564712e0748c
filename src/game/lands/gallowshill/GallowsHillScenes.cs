using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Scenes and things to use on Gallows Hill, where the Witch's prologue takes place: a candle with a key in it, a trial, rye to hide in.</summary>
public static class GallowsHillScenes
{
    public static readonly Template
        /// <summary>A candle with the key of the gaol in its wax, which breaks after three blows.</summary>
        GaolCandle = new("GallowsHill/GaolCandle", it =>
        {
            GallowsHillProps.GaolCandle.Extend(it);
            it.Add(new Barrier
            {
                blows = 3, hitSound = AudioClip.LoadTakes("effects/candle"), breakSound = AudioClip.LoadTakes("effects/keys"),
                remains = Sheet.Load("world/shots").Sprites["debris_cloth"], OnBroken = () => Line(Texts.ISoldTheGaolItsCandles).Run(),
            });
            it.MetOnce(2.5f, Line(Texts.MyOwnMakeICastItAroundAKey));
            var lockedDoor = it.AddChild("LockedDoor", new(7.2f, -2.2f)); // a child of the candle, so it goes when the candle breaks
            lockedDoor.BeSpot();
            lockedDoor.UsedOnce(Sound("effects/touch_wood"), Line(Texts.LockIsMyBrotherInLaws));
        }),

        /// <summary>A net full of hay that falls on enemies when its rope is cut.</summary>
        HayNet = new("GallowsHill/HayNet", it => GallowsHillProps.HayNet.Loose(at: new(0.55f, 0.6f), size: new(1.2f, 1.2f), () => new()
        {
            rope = 3, warning = 0.35f, height = 1.1f, area = new(new(-1, -0.8f), new(1, 0.8f)),
            bare = StoryThings.Picture("colony/hay_net_cut"), falling = StoryThings.Picture("colony/fallen_net"),
            // "Stun 100~3" stops a unit for 3 seconds
            effects = [EffectWords.Read("Stun 100~3"), EffectWords.Read("Physical 1")], sounds = AudioClip.LoadTakes("effects/hit_cloth"),
        }).Extend(it)),

        /// <summary>
        /// A trial behind shut doors. The clerk asks which of three witnesses has lied. The right answer is that all have: it opens the doors. If the hero
        /// names one of them, or hits one of the people, all attack him, and the doors open when the fight is over.
        /// </summary>
        Trial = new("GallowsHill/Trial", it =>
        {
            var clerk = it.AddEnemyNPC(GallowsHillEnemies.Buckled, new(-1.7f, 2.4f)).Object;
            Template goodwife = GallowsHillEnemies.Goodwife, neighbour = GallowsHillEnemies.Buckled;
            foreach (var (who, x, y) in ((Template, float, float)[])
                [(goodwife, -1.5f, 0), (goodwife, 0, 0.2f), (goodwife, 1.5f, 0), (goodwife, -5.1f, -1.2f), (neighbour, -4.1f, -3), (goodwife, 4.2f, -1.2f),
                    (neighbour, 5.1f, -3)])
                it.AddEnemyNPC(who, new(x, y), isMirrored: x > 0);

            var doors = it.Add(new QuestLockDoor { isLock = true, waitsFor = clerk });
            // it greets the hero, and turns all people of the room into enemies after a wrong answer
            FestivalRoomController court = new() { speaker = clerk, waitSecondForStartDialog = 2 };
            var won = it.MarkDone(restore: () => End(isEmpty: false), "TrialWon");
            var fought = it.MarkDone(restore: () => End(isEmpty: true), "TrialFought");
            var right = Answer(Texts.GoodEveningToYouAll, won, Do(doors.Unlock), ChangeStats("Mind+5"));
            // the first answer, which a hurried player takes, accuses no witness, but repeats the question
            court.dialog = AskWhoLied(Answer(Texts.SayThatAgain, AskWhoLied()));
            it.AddChild("Court").Add(court);
            var last = it.Add<LastToFall>();
            last.OnQuiet = _ => fought.Run();
            court.OnAttack = () =>
            {
                doors.Unlock(); // the enemies keep the doors shut from here on
                last.Begin();
                it.GetAbove<Room>()!.CallEnemies(_ => true, seconds: 1, PlayerManager.instancePlayer!.Position);
            };

            void End(bool isEmpty)
            {
                court.isActivate = true;
                doors.isLock = false;
                if (!isEmpty) return;
                foreach (var one in it.AllBelow<EnemyNPC>(inactiveToo: true)) one.Object.Active = false;
            }

            DialogEvent AskWhoLied(params AnswerItem[] first) => Talk(Texts.Clerk, "clerk", Texts.ThreeHaveSworn,
            [
                .. first, Wrong(Texts.GoodyHale), Wrong(Texts.GoodyMarsh), Wrong(Texts.GoodyToll),
                Answer(Texts.AllThreeIWasDippingCandles, Sound("effects/geese"), Talk(Texts.Clerk, "clerk", Texts.ClerkLooksAtHisCandle, right)),
            ]);

            AnswerItem Wrong(int name) => Answer(name, clerk.Says(Texts.ThenTwoWereHonest)).Word(FestivalRoomController.WrongAnswer); // all attack
        }),

        DuckingStool = new("GallowsHill/DuckingStool", it =>
        {
            it.BeUsable(GallowsHillProps.DuckingStool);
            it.Add<DuckingStool>();
        }),

        TallRye = new("GallowsHill/TallRye", it =>
        {
            GallowsHillProps.StandingRye.Extend(it);
            it.Add(new BoxCollider { Size = new(3, 1.3f), Offset = new(0, 0.5f), IsTrigger = true });
            it.Add<TallRye>();
        }),

        /// <summary>A scarecrow that the enemies shoot at first when the hero comes in.</summary>
        Scarecrow = new("GallowsHill/Scarecrow", it =>
        {
            it.BeUsable(GallowsHillProps.Scarecrow);
            it.Add(new BoxCollider { Size = new(1.4f, 1.2f), IsTrigger = true }); // as wide as its arms
            it.UsedOnce(Line(Texts.TheyGaveTheScarecrow));
            it.EnteredOnce(Do(() => it.GetAbove<Room>()!.CallEnemies(_ => true, seconds: 3, it.Position)), Later(1, Sound("effects/musket"), Shake()),
                Later(1.7f, Sound("effects/musket")));
        }),

        CottageFront = new("GallowsHill/CottageFront", it =>
        {
            GallowsHillProps.CottageFront.Extend(it);
            it.Add<PuffedWindow>();
        });
}

/// <summary>Hides the hero from all enemies while he stands in it, until he shoots.</summary>
public sealed class TallRye : Component
{
    double rustledAt;

    protected override void ContactBegan(Collider mine, Collider other) => ContactStayed(mine, other);

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (Feet.Of(other) is not UnitPlayer hero) return;
        hero.Hide("rye", seconds: 0.15f);
        if (Time.Now < rustledAt || hero.body.Velocity == default) return;
        rustledAt = Time.Now + 0.5f;
        SoundManager.PlayAt("effects/step_grass", Position, volume: 0.6f);
    }
}

/// <summary>Puts out the light in a cottage when the hero passes.</summary>
public sealed class PuffedWindow : Component
{
    const float NearDistance = 2.4f; // tiles to the left or right

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is not { } hero || MathF.Abs(hero.Position.X - Position.X) > NearDistance) return;
        foreach (var lamp in Object.AllBelow<Lamp>()) lamp.Enabled = false;
        Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("colony/dark_cottage");
        SoundManager.PlayAt("effects/candle", Position, volume: 0.6f);
        Enabled = false;
    }
}
