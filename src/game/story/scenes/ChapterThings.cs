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
            it.BeThing("lamp", new(0.4f, 0.3f));
            it.Add<SpriteOutline>();
            it.Add(new RoomItem { isQuestObject = true });
            var light = it.AddChild("Light", at: new(0, 1.3f)).Add(new Lamp { Colour = new(1.35f, 1, 0.6f), Radius = 5, Height = 1.2f, Flicker = 0.06f, Enabled = false });
            it.UsedOnce(Sound("effects/heal"), Do(() => light.Enabled = true), Feel("Mind+5"), Later(0.5f, Save())).sprite = Picture("lamp_lit");
        }),

        PostBox = new("Chapters/PostBox", it =>
        {
            it.BeThing("postbox", new(0.6f, 0.4f));
            it.Add<SpriteOutline>();
            it.Add(new RoomItem { isQuestObject = true });
            DisposableStorage storage = new();
            UseRoomObjectEventTrigger trigger = new() { OnUse = storage.SaveZoneProgress };
            trigger.gamePlayEvents = [new OpenStorageEvent()];
            storage.markUsed = trigger.Open;
            it.Add(storage);
            it.Add(trigger);
        });
}
