using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A dinner for two behind shut doors. They open when the hero has lit the lamp and beaten the guests, enemies whom only the lamp shows.</summary>
public sealed class Supper : Component
{
    public static readonly Template
        Template = new("Tillinghast/Supper", it =>
        {
            it.Add(new Supper { doors = it.Add(new QuestLockDoor { isLock = true }) });
            it.EnteredOnce(Invitation());
        }),
        SpeakingTube = new("Tillinghast/SpeakingTube", it =>
        {
            it.BeSpot();
            it.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [Invitation()] });
        });

    /// <summary>Stuns the guests when they appear, so that the hero has time to look at them.</summary>
    static readonly EffectContainer startled = EffectWords.Read("Stun 100~3"); // cannot move for three seconds

    public QuestLockDoor doors = null!;

    Resonator lamp = null!;
    SceneObject shieldHint = null!;
    bool wasEverLit, wasEverPutOut;

    static GamePlayEvent Invitation() => Talk(Texts.SpeakingTube, "", Texts.TibbetDoSit,
        Answer(Texts.TurnUpTheLamp, Do(() => ZoneManager.instance?.actualRoom?.Object.GetBelow<Resonator>()?.Switch(true))),
        Answer(Texts.IHadALargeTea, Line(Texts.NoOpinionNoPuddingSays)));

    protected override void FirstFrame()
    {
        lamp = Object.GetAbove<Room>()!.Object.GetBelow<Resonator>()!;
        lamp.OnSwitched += LampSwitched;
        doors.waitsFor = lamp.Object;
        wasEverLit = !doors.isLock; // in a resumed zone
        shieldHint = Object.Reminder(ActionDescriptionInputType.Spell3, Texts.Shield);
    }

    void LampSwitched(bool isLit)
    {
        if (isLit && !wasEverLit) ShowGuests();
        if (!isLit && !wasEverPutOut)
        {
            wasEverPutOut = true;
            Line(Texts.GoneThatIsToSayNotGone).Run();
        }
        shieldHint.Active = isLit && PlayerManager.instancePlayer is Professor { shield.isActive: false };
        doors.Unlock();
    }

    void ShowGuests()
    {
        wasEverLit = true;
        Line(Texts.TheyWereHereAllTheTime).Run();
        foreach (var guest in ZoneManager.instance!.actualRoom!.enemyList) guest.SetEffect(startled.effectFactory.GetEffect()!, guest.Position);
    }
}
