using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Each comes out of his own door when the one before has bowed twice, or fallen; the light behind it stays on. Who has bowed holds the door, and fights no more; if all
/// three do, there is something under the cover.
/// </summary>
public sealed class ReceivingLine : Component, IBlockerDoor, IKept
{
    const int Cousins = 3, Bows = 2;
    const float Near = 8, Pause = 1, Ajar = 1.3f, Wide = 6.5f;

    public GamePlayEvent supper = null!;

    readonly bool[] hasBowed = new bool[Cousins];
    SceneObject[] arches = [];
    Cousin? present;
    double next;
    int received, bows;
    bool isBegun;

    public bool isBlocked => isBegun && received < Cousins;

    public string[] kept
    {
        get => isBlocked || !isBegun ? [] : [.. hasBowed.Select(it => it ? "bowed" : "fallen")];
        set
        {
            if (value.Length != Cousins) return;
            (isBegun, received) = (true, Cousins);
            for (int i = 0; i < Cousins; i++) hasBowed[i] = value[i] == "bowed";
        }
    }

    protected override void Wake() => Cousin.Template.Foresee();

    protected override void FirstFrame()
    {
        var seen = Object.GetAbove<Room>()!.Object.AllBelow<SpriteRenderer>();
        arches = [.. from it in seen where it.Object.Name == "GreetingArch" orderby it.Position.X select it.Object];
        for (int i = 0; i < Cousins; i++)
        {
            LightUp(i, received == Cousins ? Wide : Ajar);
            if (received == Cousins && hasBowed[i]) HoldTheDoor(i);
        }
    }

    protected override void Frame()
    {
        if (received == Cousins) return;
        if (!isBegun)
        {
            if (!PlayerManager.IsHeroWithin(Position, Near)) return;
            isBegun = true;
            next = Time.Now + Pause;
            Object.GetAbove<Room>()!.CheckComplete();
        }
        if (present is { isDead: true }) Receive(false);
        if (present == null && received < Cousins && Time.Now >= next) Open();
    }

    void Open()
    {
        bows = 0;
        LightUp(received, Wide);
        SoundManager.PlayAt("effects/door_open", arches[received].Position);
        present = (Cousin)Object.GetAbove<Room>()!.AddEnemy(Cousin.Template, arches[received].Position - new Vector2(0, 1));
        present.breath.OnGreeted = Greet;
        present.breath.pause = 3.5f;
    }

    void Greet()
    {
        GameUIMessages.DisplayUnitText(Texts.EveningCousin + bows, new(0.85f, 0.92f, 0.75f), present!.Object);
        if (++bows < Bows) return;
        hasBowed[received] = true;
        HoldTheDoor(received);
        present.Object.Active = false;
        Receive(true);
    }

    void Receive(bool isFriend)
    {
        var cousin = present!;
        present = null;
        received++;
        next = Time.Now + Pause;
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
