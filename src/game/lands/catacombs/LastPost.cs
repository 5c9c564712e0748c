using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Three signal lamps in a dead end. When all of them burn, somebody is relieved who has waited for it since 1918.</summary>
public static class LastPost
{
    const int FirstWords = 22900;

    static readonly Vector2[] posts = [new(-3, 0), new(0, 1.6f), new(3, 0)];

    public static readonly Template Signal = new("Catacombs/LastPost", it =>
    {
        it.Add(new RoomItem { isComplex = true });
        var soldier = it.AddChild("Doughboy", at: new(0, -0.6f));
        soldier.AddPerson("doughboy");
        var spirit = soldier.Add<Spirit>();
        soldier.Active = false;

        var input = it.Add<QuestInputHeroControl>();
        var quake = it.Add(new QuestShakeCameraEffect { force = 0.5f, time = 0.4f });
        var rumble = it.Add<QuestVibration>();
        var words = it.Add(new QuestMessageHelper { messages = [FirstWords, FirstWords + 1], messageAnchor = soldier });
        var eye = it.Add(new QuestCameraFocusHelper { target = soldier, OnFocusTarget = () => words.PlayMessages(0) });
        QuestObserverCloseObjects watch = new() { items = [.. posts.Select((place, i) => AddLamp(it, i, place))], waitActivateEventSeconds = 0.6f };
        watch.activateEvent =
        [
            it.Once(() => watch.isActivate = true, "LastPost"), Sound("effects/magic_shot"), Do(input.DisableInput), Do(quake.Shake), Do(rumble.OnVibration),
                Do(spirit.Appear), Do(eye.FocusOnTarget),
            Later(5, Do(() => words.PlayMessages(1))), Later(8, Do(spirit.Disappear), Do(eye.ReturnToPlayerFocus), Do(input.EnableInput), Find(money: 20, items: "Return Half")),
        ];
        it.Add(watch);
    });

    static SceneObject AddLamp(SceneObject it, int index, Vector2 place)
    {
        var lamp = it.AddChild($"SignalLamp{index + 1}", place);
        lamp.BeUsable("lamp", new(0.4f, 0.3f));
        var light = lamp.AddFlame(new(0, 1.3f), isLit: false);
        var trigger = lamp.UsedOnce(Sound("effects/heal"));
        (trigger.sprite, trigger.OnOpen) = (Picture("lamp_lit"), () => light.Enabled = true);
        return lamp;
    }
}
