using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A gong that works once: all enemies stop fighting and go to the tea table beside it, except those who have just been hit.</summary>
public static class TeaGong
{
    const float TeaTime = 6; // seconds

    public static readonly Template Template = new("Desert/TeaGong", it =>
    {
        it.BeUsable(DesertProps.CampGong, isOnMap: false);
        it.Add(new RoomObjectTrigger { gamePlayEvents = [Sound("effects/gong"), Shake(0.15f), Do(() => CallToTea(it))] });
        it.MetOnce(distance: 2, Line(Texts.TeaItSays));
    });

    static void CallToTea(SceneObject gong)
    {
        var room = gong.GetAbove<Room>()!;
        var table = gong.Position + new Vector2(-2.4f, -0.7f);
        room.CallEnemies(it => it.currentState != it.hit, TeaTime, table, apart: new(0.95f, 0));
        var guests = room.enemyList.FindAll(it => !it.isDead);
        if (guests.Count > 0) Later(0.5f, Do(() => Speak(guests[0], Texts.Tea))).Run(gong);
        if (guests.Count > 1) Later(2.3f, Do(() => Speak(guests[1], Texts.MilkFirst))).Run(gong);
    }

    static void Speak(UnitEnemy guest, int text)
    {
        if (!guest.isDead) GameUIMessages.DisplayUnitText(text, DesertEnemies.Khaki, guest.Object);
    }
}
