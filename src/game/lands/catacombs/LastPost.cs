using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>When all three signal lamps burn, a soldier appears who has waited since 1918 to be relieved.</summary>
public sealed class LastPost : CutScene
{
    static readonly Vector2[] lampPlaces = [new(-3, 0), new(0, 1.6f), new(3, 0)];

    public static readonly Template Template = new("Catacombs/LastPost", it =>
    {
        it.Add(new RoomItem { isComplex = true }); // the map marks the lamps, not the whole
        var soldier = it.AddChild("Doughboy", at: new(0, -0.6f));
        soldier.AddPerson("doughboy");
        var words = it.Add(new QuestMessageHelper { messages = [Texts.IsItElevenYet, Texts.ThreeLampsThatIsTheSignal], messageAnchor = soldier });
        LastPost post = new()
        {
            soldier = soldier.Add<Spirit>(), words = words, quake = it.Add(new QuestShakeCameraEffect { force = 0.5f, time = 0.4f }),
            rumble = it.Add<QuestVibration>(), camera = it.Add(new QuestCameraFocusHelper { target = soldier, OnFocusTarget = () => words.PlayMessages(0) }),
        };
        soldier.Active = false;

        QuestObserverCloseObjects watch = new() // begins the scene when all lamps have been used
        {
            items = [.. lampPlaces.Select((place, i) => AddLamp(it, i + 1, place))], waitActivateEventSeconds = 0.6f, OnActivate = post.Begin,
        };
        post.relieved = All(it.MarkDone(restore: () => watch.isActivate = true, "LastPost"), Drop(money: 20, items: "Return Half"));
        it.Add(watch);
        it.Add(post);
    });

    static SceneObject AddLamp(SceneObject it, int number, Vector2 place)
    {
        var lamp = it.AddChild($"SignalLamp{number}", place);
        lamp.BeUsable("lamp", new(0.4f, 0.3f));
        var light = lamp.AddFlame(new(0, 1.3f), isLit: false);
        var trigger = lamp.UsedOnce(Sound("effects/heal"));
        trigger.sprite = Picture("lamp_lit");
        trigger.OnOpen = () => light.Enabled = true;
        return lamp;
    }

    Spirit soldier = null!;
    QuestMessageHelper words = null!;
    QuestShakeCameraEffect quake = null!;
    QuestVibration rumble = null!;
    QuestCameraFocusHelper camera = null!;
    GamePlayEvent relieved = null!; // run when he is gone

    /// <summary>Begins the scene anew if the hero left in the middle of it.</summary>
    protected override void SwitchedOn()
    {
        if (soldier is { appeared: true, disappeared: false }) Begin();
    }

    void Begin() => Show(Salute(), then: Go);

    IEnumerable<Wait> Salute()
    {
        SoundManager.PlayAt("effects/magic_shot", Position);
        quake.Shake();
        rumble.OnVibration();
        soldier.Appear();
        camera.FocusOnTarget();
        yield return Wait.Seconds(5);
        words.PlayMessages(1);
        yield return Wait.Seconds(3);
    }

    void Go()
    {
        soldier.Disappear();
        relieved.Run(this);
    }
}
