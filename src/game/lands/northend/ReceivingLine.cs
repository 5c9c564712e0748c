using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Three ghouls who come out of three doors one by one. If the hero roars before a ghoul does, the ghoul bows. One who has bowed twice holds his door and
/// fights no more; if all three do, the hero gets a gift. The next ghoul comes when the one before holds his door or is dead.
/// </summary>
public sealed class ReceivingLine : Component, IBlockerDoor, ISavedThing
{
    const int Cousins = 3, BowsNeeded = 2;
    const float NearDistance = 8, PauseTime = 1, AjarLight = 1.3f, OpenLight = 6.5f;

    public GamePlayEvent supper = null!;

    readonly bool[] hasBowed = new bool[Cousins];
    SceneObject[] arches = [];

    /// <summary>The ghoul who fights the hero now.</summary>
    Cousin? present;
    double nextAt;

    /// <summary>How many ghouls are done, and how often the present one has bowed.</summary>
    int received, bows;
    bool isBegun;

    public bool isBlocked => isBegun && received < Cousins;

    public string[] savedState
    {
        get => isBlocked || !isBegun ? [] : [.. hasBowed.Select(it => it ? "bowed" : "fallen")];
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
            LightUp(i, received == Cousins ? OpenLight : AjarLight);
            if (received == Cousins && hasBowed[i]) HoldTheDoor(i);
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
        if (present is { isDead: true }) Receive(isFriend: false);
        if (present == null && received < Cousins && Time.Now >= nextAt) Open();
    }

    void Open()
    {
        bows = 0;
        LightUp(received, OpenLight);
        SoundManager.PlayAt("effects/door_open", arches[received].Position);
        present = (Cousin)Object.GetAbove<Room>()!.AddEnemy(Cousin.Template, arches[received].Position - new Vector2(0, 1));
        present.breath.OnGreeted = Greet;
        present.breath.pause = 3.5f;
    }

    void Greet()
    {
        GameUIMessages.DisplayUnitText(Texts.EveningCousin + bows, new(0.85f, 0.92f, 0.75f), present!.Object);
        bows++;
        if (bows < BowsNeeded) return;
        hasBowed[received] = true;
        HoldTheDoor(received);
        present.Object.Active = false;
        Receive(isFriend: true);
    }

    void Receive(bool isFriend)
    {
        var cousin = present!;
        present = null;
        received++;
        nextAt = Time.Now + PauseTime;
        if (isFriend) cousin.room.RemoveEnemy(cousin);
        else cousin.room.CheckComplete();
        if (received == Cousins && Array.TrueForAll(hasBowed, it => it)) All(Line(Texts.TheyHoldTheDoor), supper).Run();
    }

    void LightUp(int arch, float radius)
    {
        foreach (var lamp in arches[arch].AllBelow<Lamp>()) lamp.Radius = radius;
    }

    void HoldTheDoor(int i)
    {
        var friend = Object.AddChild("Friend");
        friend.AddPerson("cousin");
        friend.Position = arches[i].Position + new Vector2(-1, -0.7f);
    }
}
