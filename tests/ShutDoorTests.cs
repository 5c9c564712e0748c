using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;

/// <summary>Whoever has won is never left before shut doors without a word, nor with his hands tied.</summary>
public sealed class ShutDoorTests() : LandTests("")
{
    static IEnumerable<string> Rooms()
    {
        Assets.Register(typeof(Scenes).Assembly);
        return from file in Directory.EnumerateFiles(Assets.FullPath("rooms"), "*.json", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
               select Path.GetRelativePath(Assets.FullPath("rooms"), file)[..^5].Replace('\\', '/') into room
               where !room.StartsWith("test/", StringComparison.Ordinal) && RoomConfig.Load(room).roomProps.Any(it => it.template.Prototype.GetBelow<IBlockerDoor>(inactiveToo: true) != null)
               select room;
    }

    /// <summary>He leaves everything alone, and says no to whoever asks.</summary>
    [TestCaseSource(nameof(Rooms))]
    public void ShutDoorsSayWhatTheyWaitFor(string room)
    {
        bool isTold = false;
        GameUIMessages.OnDisplayUnitText += (text, _, _) => isTold |= text == LocalizationManager.GetText(Texts.DoorsWaitForThis);
        Enter(room);
        UnitPlayer.debugInvulnerability = true;
        for (int i = 0; i < 60 * 60 && !isTold && (i < 300 || Room.isLiveMonsters || Room.isBlockedDoorInRoom); i++)
        {
            if (IsTalking) EventDialogManager.UseAnswer(EventDialogManager.currentDialog!.answers[^1]);
            if (i % 30 == 0)
                foreach (var it in Room.enemyList.ToArray()) it.Die();
            Steps(1, i % 20 == 19 && Time.Scale == 0 ? Hands.Holding(default, Key.Enter) : default);
        }
        Assert.That(isTold || !Room.isLiveMonsters && !Room.isBlockedDoorInRoom, "He stands there");
    }

    /// <summary>Somebody else's dark may begin in any frame of a journey by the map, and ends it at once.</summary>
    [Test]
    public void WhoeverTravelsWhileItGrowsDarkForSomethingElseCanActWhereHeIs()
    {
        Play("Catacombs_Detective");
        for (int frames = 0; frames < 40; frames++)
        {
            Zone.JumpToRoom(Zone.roomCatalog.Find(it => it != Room)!);
            Steps(frames);
            UIFade.SimpleFadeInOut(null);
            Steps(60);
            Until(() =>
            {
                if (IsTalking) EventDialogManager.UseAnswer(EventDialogManager.currentDialog!.answers[^1]);
                return CanAct;
            }, $"he can act, when it grows dark after {frames} frames", 20);
        }
    }
}
