using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Three ghouls who come out of three doors one by one. If the hero roars before a ghoul does, the ghoul bows. One who has bowed twice holds his door and
/// fights no more; if all three do, the hero gets a gift. The next ghoul comes when the one before holds his door or is dead.
/// </summary>
public sealed class ReceivingLine : Component, IBlockerDoor, ISavedThing
{
    const int Ghouls = 3, BowsNeeded = 2;
    const float NearDistance = 8; // tiles from the hero at which the first ghoul comes
    const float PauseTime = 1; // seconds before each ghoul
    const float AjarLightRadius = 1.3f, OpenLightRadius = 6.5f; // tiles

    public GamePlayEvent gift = null!;

    SceneObject[] doors = []; // from left to right
    readonly bool[] isHeld = new bool[Ghouls]; // for each door, whether its ghoul holds it
    int received; // how many ghouls are dead or hold their doors; the next one comes out of the door with this number
    bool isBegun;
    double nextAt; // when the next ghoul comes
    Cousin? present; // the ghoul who fights the hero now
    int bows; // how often he has bowed

    public bool isBlocked => isBegun && received < Ghouls;

    public string[] savedState
    {
        get => received == Ghouls ? [.. isHeld.Select(it => it ? "bowed" : "fallen")] : [];
        set
        {
            if (value.Length != Ghouls) return;
            isBegun = true;
            received = Ghouls;
            for (int i = 0; i < Ghouls; i++) isHeld[i] = value[i] == "bowed";
        }
    }

    protected override void Wake() => Cousin.Template.Preload();

    protected override void FirstFrame()
    {
        var seen = Object.GetAbove<Room>()!.Object.AllBelow<SpriteRenderer>();
        doors = [.. from it in seen where it.Object.Name == "GreetingArch" orderby it.Position.X select it.Object];
        bool isOver = received == Ghouls; // in a resumed zone
        for (int i = 0; i < Ghouls; i++)
        {
            LightUp(i, isOver ? OpenLightRadius : AjarLightRadius);
            if (isOver && isHeld[i]) AddDoorman(i);
        }
    }

    protected override void Frame()
    {
        if (received == Ghouls) return;
        if (!isBegun)
        {
            if (!PlayerManager.IsHeroWithin(Position, NearDistance)) return;
            isBegun = true;
            nextAt = Time.Now + PauseTime;
            Object.GetAbove<Room>()!.CheckComplete(); // which shuts the doors, now that isBlocked is true
        }
        if (present is { isDead: true }) FinishGhoul(hasBowed: false);
        if (present == null && received < Ghouls && Time.Now >= nextAt) SendGhoul();
    }

    void SendGhoul()
    {
        bows = 0;
        LightUp(received, OpenLightRadius);
        SoundManager.PlayAt("effects/door_open", doors[received].Position);
        present = (Cousin)Object.GetAbove<Room>()!.AddEnemy(Cousin.Template, doors[received].Position - new Vector2(0, 1));
        present.breath.OnGreeted = Bow;
        present.breath.pause = 3.5f;
    }

    void Bow()
    {
        int text = Texts.EveningCousin + bows; // the first of two texts
        GameUIMessages.DisplayUnitText(text, new(0.85f, 0.92f, 0.75f), present!.Object);
        bows++;
        if (bows < BowsNeeded) return;
        isHeld[received] = true;
        AddDoorman(received);
        present.Object.Active = false;
        FinishGhoul(hasBowed: true);
    }

    void FinishGhoul(bool hasBowed)
    {
        var ghoul = present!;
        present = null;
        received++;
        nextAt = Time.Now + PauseTime;
        // after the last ghoul both open the doors, now that isBlocked is false
        if (hasBowed) ghoul.room.RemoveEnemy(ghoul);
        else ghoul.room.CheckComplete();
        if (received == Ghouls && Array.TrueForAll(isHeld, it => it)) All(Line(Texts.TheyHoldTheDoor), gift).Run();
    }

    void LightUp(int door, float radius)
    {
        foreach (var lamp in doors[door].AllBelow<Lamp>()) lamp.Radius = radius;
    }

    /// <summary>Adds the ghoul who holds a door, as a harmless person.</summary>
    void AddDoorman(int door)
    {
        var friend = Object.AddChild("Friend");
        friend.AddPerson("cousin");
        friend.Position = doors[door].Position + new Vector2(-1, -0.7f);
    }
}
