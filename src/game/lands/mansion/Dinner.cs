using LanternsBelow.UnitMessage;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A dinner with a host and six guests, which locks the doors of its room. The hero may sit down and eat, which costs some of his mind, or refuse and fight
/// them all. The object's place is the middle of the table.
/// </summary>
public static class Dinner
{
    public static readonly Template
        Host = NewCultistRifle.Template.DressedAs("MrPellam", "pellamrifle").With(it =>
            it.Get<UnitMessages>()!.battle = new() { messagesId = [Texts.SitStillWhileICarve], randomChance = 20, messageColor = new(0.95f, 0.72f, 0.55f) }),
        Guest = NewCultistMelee.Template.DressedAs("DinnerGuest"), Lady = NewCultistMelee.Template.DressedAs("DinnerLady");

    public static readonly Template Template = new("House/Dinner", it =>
    {
        var doors = it.Add(new QuestLockDoor { isLock = true });
        var guests = SetTheTable(it);
        var pellam = AddHost(it);
        doors.waitsFor = pellam.Object;

        // the hero takes his seat, and there is no fight; "Finish" ends all talk with the host
        var rememberMeal = it.MarkDone(restore: () => EndDinner(false), "DinnerEaten");
        var meal = it.AddChild("Meal", at: new(-7.4f, -0.7f)).Add<Meal>();
        var sitDown = Answer(Texts.SitDown, rememberMeal, ChangeStats("Health+1000", "Mind-15"), Do(meal.Begin), Do(doors.Unlock)).Word("Finish");

        // the hero refuses, or a guest is hit; "Spawn" makes an enemy of the host
        var rememberFight = it.MarkDone(restore: () => EndDinner(true), "DinnerFought");
        var fight = it.Add(new EnemySpot { enemies = guests, OnAttack = () => pellam.Call("Spawn") });
        fight.OnFallen = All(rememberFight, Do(doors.Unlock)).Run;
        pellam.OnHurt = fight.AttackPlayer;
        var refuse = Answer(Texts.IdRatherStand, Do(fight.AttackPlayer));

        pellam.startDialogue = Talk(Texts.MrJosiahPellam, "pellam", Texts.YouAreLateElevenYearsIBelieve,
            Answer(Texts.WhoseChairIsThat, Talk(Texts.MrJosiahPellam, "pellam", Texts.NobodysHeSatThereAll, sitDown, refuse)), sitDown, refuse);

        void EndDinner(bool hasFought)
        {
            doors.isLock = pellam.isCanBeUsed = false;
            if (!hasFought) return;
            pellam.Object.Active = false;
            foreach (var guest in guests) guest.DisableNpc();
        }
    });

    /// <summary>Adds the table with six guests behind it, six chairs with jackets before it, and an empty chair for the hero.</summary>
    static EnemyNPC[] SetTheTable(SceneObject it)
    {
        var table = it.AddThing("Table", "table", new(0, -0.8f), new(11.6f, 0.6f)); // hides the knees of the guests behind it
        table.AddFlames("story", "table");
        foreach (float x in (float[])[-4, 0, 4])
            table.AddChild("Light", new(x, 1.3f)).Add(new Lamp { Colour = new(1.1f, 0.75f, 0.45f), Radius = 4.6f, Height = 1.7f, Flicker = 0.12f });
        for (int i = 0; i < 6; i++)
        {
            var jacket = it.AddThing("DinnerJacket", "chair_jacket", new(2 * i - 5, -1.35f), new(0.6f, 0.3f));
            jacket.Add<SpriteOutline>();
            jacket.UsedOnce(Line(Texts.DinnerJacketSittingUp));
        }
        var chair = it.AddChild("ThirteenthChair", new(-6.5f, -0.6f));
        chair.BeUsable("chair_side", new(0.6f, 0.5f));
        chair.UsedOnce(Line(Texts.SeatIsWarm), Drop(items: "Thirteen Ball"));
        return [.. Enumerable.Range(0, 6).Select(i => Seat(i % 2 == 0 ? Guest : Lady, 2 * i - 5))];

        EnemyNPC Seat(Template enemy, float x)
        {
            it.AddThing("Chair", "chair", at: new(x, 0.1f));
            var guest = it.AddEnemyNPC(enemy, new(x, 0), name: "Guest");
            guest.Get<SpriteRenderer>()!.ShowsThrough = 0; // guests are not outlined through the table that hides them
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
