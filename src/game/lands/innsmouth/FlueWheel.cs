using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A wheel that puts out all fire pits of its room for good. Beside it the hero finds aid kits.</summary>
public sealed class FlueWheel : Component
{
    public static readonly Template Template = new("Innsmouth/FlueWheel", it =>
    {
        it.BeUsable(Props.Solid("innsmouth", "flue_wheel", 1));
        FlueWheel wheel = new();
        it.Add(new Rhythm { beat = 1.3f, rest = 1.4f, warning = 0.8f }); // in which the pits burn
        it.UsedOnce(Sound("effects/wheel_turn"), Do(wheel.Shut), Line(Texts.ItGoesOutLikeAnOldQuarrel),
            Drop(items: ["AidKit_Small", "AidKit_Medium", "AidKit_Big"]));
        it.Add(new MiniQuestHelper { templateName = "FlueWheel" });
        it.Add(wheel);
    });

    protected override void FirstFrame()
    {
        if (Get<RoomObjectTrigger>()!.isUsed) Shut(); // before the zone was saved
    }

    void Shut()
    {
        Get<Rhythm>()!.Enabled = false;
        foreach (var pit in Object.GetAbove<Room>()!.roomPropsContainer.AllBelow<FireTrap>()) pit.Deactivate();
    }
}
