using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Three ghouls who come out of three doors one by one. If the hero roars before a ghoul does, the ghoul bows. One who has bowed twice holds his door and
/// fights no more; if all three do, the hero gets a gift. The next ghoul comes when the one before holds his door or is dead.
/// </summary>
public sealed class ReceivingLine : Component, IBlockerDoor, ISavedThing
{
    const int Cousins = 3, BowsNeeded = 2;
    const float NearDistance = 8, AjarLightRadius = 1.3f, OpenLightRadius = 6.5f; // tiles
    const float PauseTime = 1; // seconds

    public GamePlayEvent gift = null!;

    SceneObject[] arches = []; // the doors, from left to right
    readonly bool[] hasBowed = new bool[Cousins]; // for each door, whether its ghoul holds it
    int received; // how many ghouls are dead or hold their doors
    Cousin? present; // the ghoul who fights the hero now
    int bows; // how often he has bowed
    double nextAt;
    bool isBegun;

    public bool isBlocked => isBegun && received < Cousins;

    public string[] savedState
    {
        get => received == Cousins ? [.. hasBowed.Select(it => it ? "bowed" : "fallen")] : [];
        set
        {
            if (value.Length != Cousins) return;
            isBegun = true;
            received = Cousins;
            for (int i = 0; i < Cousins; i++) hasBowed[i] = value[i] == "bowed";
        }
    }

    protected override void Wake() => Cousin.Template.Preload();

    protected override void FirstFrame()
    {
        var seen = Object.GetAbove<Room>()!.Object.AllBelow<SpriteRenderer>();
        arches = [.. from it in seen where it.Object.Name == "GreetingArch" orderby it.Position.X select it.Object];
        for (int i = 0; i < Cousins; i++)
        {
            LightUp(i, received == Cousins ? OpenLightRadius : AjarLightRadius);
            if (received == Cousins && hasBowed[i]) AddDoorman(i);
        }
    }

    protected override void Frame()
    {
        if (received == Cousins) return;
        if (!isBegun)
        {
            if (!PlayerManager.IsHeroWithin(Position, NearDistance)) return;
            isBegun = true;
            nextAt = Time.Now + PauseTime;
            Object.GetAbove<Room>()!.CheckComplete();
        }
        if (present is { isDead: true }) FinishCousin(isFriend: false);
        if (present == null && received < Cousins && Time.Now >= nextAt) SendCousin();
    }

    void SendCousin()
    {
        bows = 0;
        LightUp(received, OpenLightRadius);
        SoundManager.PlayAt("effects/door_open", arches[received].Position);
        present = (Cousin)Object.GetAbove<Room>()!.AddEnemy(Cousin.Template, arches[received].Position - new Vector2(0, 1));
        present.breath.OnGreeted = Bow;
        present.breath.pause = 3.5f;
    }

    void Bow()
    {
        int text = Texts.EveningCousin + bows; // the first of two texts
        GameUIMessages.DisplayUnitText(text, new(0.85f, 0.92f, 0.75f), present!.Object);
        bows++;
        if (bows < BowsNeeded) return;
        hasBowed[received] = true;
        AddDoorman(received);
        present.Object.Active = false;
        FinishCousin(isFriend: true);
    }

    void FinishCousin(bool isFriend)
    {
        var cousin = present!;
        present = null;
        received++;
        nextAt = Time.Now + PauseTime;
        // both open the doors after the last ghoul, now that isBlocked is false
        if (isFriend) cousin.room.RemoveEnemy(cousin);
        else cousin.room.CheckComplete();
        if (received == Cousins && Array.TrueForAll(hasBowed, it => it)) All(Line(Texts.TheyHoldTheDoor), gift).Run();
    }

    void LightUp(int arch, float radius)
    {
        foreach (var lamp in arches[arch].AllBelow<Lamp>()) lamp.Radius = radius;
    }

    void AddDoorman(int i)
    {
        var friend = Object.AddChild("Friend");
        friend.AddPerson("cousin");
        friend.Position = arches[i].Position + new Vector2(-1, -0.7f);
    }
}
