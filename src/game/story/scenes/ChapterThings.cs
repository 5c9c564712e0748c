using LanternsBelow.GamePlayEvents;
using static LanternsBelow.StoryThings;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What every chapter has: a lamp that remembers the hero, and a box that sends things home.</summary>
public static class ChapterThings
{
    public static readonly Template
        KeepersLamp = new("Chapters/KeepersLamp", it =>
        {
            it.BeUsable("lamp", new(0.4f, 0.3f));
            var light = it.AddFlame(new(0, 1.3f), isLit: false);
            var trigger = it.UsedOnce(Sound("effects/heal"), ChangeStats("Mind+5"), Save());
            trigger.sprite = Picture("lamp_lit");
            trigger.OnOpen = () => light.Enabled = true;
        }),

        PostBox = new("Chapters/PostBox", it =>
        {
            it.BeUsable("postbox", new(0.6f, 0.4f));
            DisposableStorage storage = new();
            UseRoomObjectEventTrigger trigger = new() { isReusable = true, OnUse = storage.SaveZoneProgress };
            trigger.gamePlayEvents = [new OpenStorageEvent { isOnce = true }];
            storage.markUsed = trigger.Open;
            it.Add(storage);
            it.Add(trigger);
        });
}
