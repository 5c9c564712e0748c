using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;

/// <summary>After a fight the hero can act, and shut doors tell what they wait for.</summary>
public sealed class ShutDoorTests() : LandTests("")
{
    /// <summary>The hero uses nothing, and says no in each dialog.</summary>
    [Test]
    public void ShutDoorsSayWhatTheyWaitFor()
    {
        Play();
        string[] rooms = [.. RoomFiles.All.Where(id => !id.StartsWith("test/", StringComparison.Ordinal)
            && RoomConfig.Load(id).roomProps.Any(it => it.template.Prototype.GetBelow<IBlockerDoor>(inactiveToo: true) != null))];
        Assert.That(rooms.Where(IsShutInSilence), Is.Empty);
        Assert.That(rooms, Is.Not.Empty);
    }

    /// <summary>Tells whether the doors stay shut for a minute, and nothing says what they wait for.</summary>
    bool IsShutInSilence(string room)
    {
        StartAgain();
        bool isTold = false;
        GameUIMessages.OnDisplayUnitText += (text, _, _) => isTold |= text == LocalizationManager.GetText(Texts.ThisOpensTheDoors);
        Enter(room);
        UnitPlayer.debugInvulnerability = true;
        for (int i = 0; i < 60 * 60 && !isTold; i++)
        {
            if (i > 300 && !Room.isLiveMonsters && !Room.isBlockedDoorInRoom) return false;
            if (IsTalking) SayTheLast();
            if (i % 30 == 0)
                KillEnemies();
            Steps(1, i % 20 == 19 && Time.Scale == 0 ? Hands.Holding(default, Key.Enter) : default);
        }
        return !isTold;
    }

    [Test]
    public void NoThingIsNamedThatHasBeenUsedAlready()
    {
        PlayAlone();
        var ending = Endings.Template.Instantiate(Room.center, Room.Object);
        var doors = ending.Get<QuestLockDoor>()!;
        doors.Lock();
        Assert.That(Room.FindThingToUse(), Is.Null, "the scene begins by itself");

        var telephone = ending.GetBelow<QuestCloseObject>(inactiveToo: true)!;
        doors.waitsFor = telephone.Object;
        Assert.That(Room.FindThingToUse(), Is.EqualTo(telephone.Object));

        telephone.SetOpentStatus();
        Assert.That(Room.FindThingToUse(), Is.Null, "the telephone was answered");
    }

    /// <summary>Another fade may begin in any frame of a journey by the map, and ends the journey at once.</summary>
    [Test]
    public void AnotherFadeDuringAJourneyLeavesTheHeroFree()
    {
        Play("Catacombs_Detective");
        UnitPlayer.debugInvulnerability = true;
        for (int frames = 0; frames < 40; frames++)
        {
            Zone.JumpToRoom(Zone.roomCatalog.Find(it => it != Room)!);
            Steps(frames);
            UIFade.SimpleFadeInOut(action: null);
            Seconds(1);
            Until(() =>
            {
                if (IsTalking) SayTheLast();
                return CanAct;
            }, $"he can act, when it grows dark after {frames} frames", seconds: 20);
        }
    }
}
