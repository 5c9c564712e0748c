using LanternsBelow.UnitMessage;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A dinner with a host, Mr. Pellam, and six guests, which locks the doors of its room. The hero may sit down and eat, which costs some of his mind, or refuse
/// and fight them all. The object's place is the middle of the table.
/// </summary>
public static class Dinner
{
    /// <summary>The host and the guests as enemies.</summary>
    public static readonly Template
        Host = NewCultistRifle.Template.DressedAs("MrPellam", "pellamrifle").With(it =>
            it.Get<UnitMessages>()!.battle = new() { messagesId = [Texts.SitStillWhileICarve], randomChance = 20, messageColor = new(0.95f, 0.72f, 0.55f) }),
        Guest = NewCultistMelee.Template.DressedAs("DinnerGuest"),
        Lady = NewCultistMelee.Template.DressedAs("DinnerLady");

    public static readonly Template Template = new("House/Dinner", it =>
    {
        var doors = it.Add(new QuestLockDoor { isLock = true });
        var guests = SetTheTable(it);
        var pellam = AddHost(it);
        doors.waitsFor = pellam.Object;

        // the hero eats, and is healed completely; "Finish" ends all talk with the host
        var markEaten = it.MarkDone(restore: () => EndDinner(isFought: false), "DinnerEaten");
        var meal = it.AddChild("Meal", at: new(-7.4f, -0.7f)).Add<Meal>();
        var sitDown = Answer(Texts.SitDown, markEaten, ChangeStats("Health+1000", "Mind-15"), Do(meal.Begin), Do(doors.Unlock)).Word("Finish");

        // or he refuses, or strikes somebody, and all attack; "Spawn" makes an enemy of the host
        var markFought = it.MarkDone(restore: () => EndDinner(isFought: true), "DinnerFought");
        var fight = it.Add(new EnemySpot { enemies = guests });
        fight.OnAttack = () =>
        {
            pellam.Call("Spawn");
            it.GetAbove<Room>()!.CallEnemies(_ => true, seconds: 1.5f, PlayerManager.instancePlayer!.Position); // so that he can step back
        };
        fight.OnFallen = All(markFought, Do(doors.Unlock)).Run;
        pellam.OnHurt = fight.AttackPlayer;
        var refuse = Answer(Texts.IdRatherStand, Do(fight.AttackPlayer));

        pellam.startDialogue = Talk(Texts.MrJosiahPellam, "pellam", Texts.YouAreLateElevenYearsIBelieve,
            Answer(Texts.WhoseChairIsThat, Talk(Texts.MrJosiahPellam, "pellam", Texts.NobodysHeSatThereAll, sitDown, refuse)), sitDown, refuse);

        // in a resumed zone
        void EndDinner(bool isFought)
        {
            doors.isLock = pellam.isCanBeUsed = false;
            if (!isFought) return;
            pellam.Object.Active = false;
            foreach (var guest in guests) guest.DisableNpc();
        }
    });

    /// <summary>Adds the table with six guests behind it, six chairs with jackets before it, and at its left end an empty chair for the hero.</summary>
    static EnemyNPC[] SetTheTable(SceneObject it)
    {
        float[] seats = [-5, -3, -1, 1, 3, 5]; // from left to right
        var table = it.AddThing("Table", "table", at: new(0, -0.8f), size: new(11.6f, 0.6f));
        table.AddFlames("story", "table");
        foreach (float x in (float[])[-4, 0, 4])
            table.AddChild("Light", new(x, 1.3f)).Add(new Lamp { Colour = new(1.1f, 0.75f, 0.45f), Radius = 4.6f, Height = 1.7f, Flicker = 0.12f });
        foreach (float x in seats)
        {
            var jacket = it.AddThing("DinnerJacket", "chair_jacket", new(x, -1.35f), new(0.6f, 0.3f));
            jacket.Add<SpriteOutline>();
            jacket.UsedOnce(Line(Texts.DinnerJacketSittingUp));
        }
        var chair = it.AddChild("ThirteenthChair", new(-6.5f, -0.6f));
        chair.BeUsable("chair_side", new(0.6f, 0.5f));
        chair.UsedOnce(Line(Texts.SeatIsWarm), Drop(items: "Thirteen Ball"));
        return [.. seats.Select((x, i) => Seat(i % 2 == 0 ? Guest : Lady, x))];

        EnemyNPC Seat(Template enemy, float x)
        {
            it.AddThing("Chair", "chair", at: new(x, 0.1f));
            var guest = it.AddEnemyNPC(enemy, new(x, 0), name: "Guest");
            guest.Get<SpriteRenderer>()!.ShowsThrough = 0; // or he would be outlined through the table that hides his legs
            return guest;
        }
    }

    static UnitNPC_Old AddHost(SceneObject it)
    {
        var host = it.AddChild("MrPellam", at: new(6.6f, -0.5f));
        var anim = host.AddPerson("pellam", isTarget: true);
        host.Get<RoomItem>()!.isQuestObject = true;
        host.Get<SpriteRenderer>()!.FlipX = true;
        return host.Add(new UnitNPC_Old
        {
            spriteRenderer = host.Get<SpriteRenderer>()!, anim = anim, outline = host.Get<SpriteOutline>(), enemyToSpawn = Host,
        });
    }
}

/// <summary>Lets the hero eat while the screen is black. Afterwards he stands beside the empty chair.</summary>
public sealed class Meal : CutScene
{
    public void Begin() => Show(InTheDark(SitDown, seconds: 1.8f), () => Line(Texts.IToldThemAboutADogIHad).Run(this));

    void SitDown()
    {
        PlayerManager.instancePlayer?.Position = Position;
        SoundManager.PlayAt("effects/plates", Position);
    }
}
