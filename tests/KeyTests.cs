using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>The key that is shown over things: when the player presses it, he must see, hear or read something at once.</summary>
public sealed class KeyTests : FreshWorld
{
    const int Parts = 8; // the rooms are shared among so many tests, which run at the same time

    static HashSet<(AudioSource, int)> Heard => [.. AudioSource.Playing.Select(it => (it, it.PlayNumber))];

    static HashSet<string> Read => [.. Canvas.All.SelectMany(it => it.Elements).Where(it => it.Alpha > 0.1f).Select(it => it.Graphic).OfType<Label>().Select(it => it.Text)];

    /// <summary>Whether the use key is shown over this thing.</summary>
    static bool IsOffered(IInteractiveItem it) => PlayerTriggerInteractiveObjects.currentSelectItem == it && UIUseHint.Inst!.Area != null;

    [Test]
    public void WhateverShowsItsKeyAnswersToIt([Range(0, Parts - 1)] int part, [Values] bool isFight)
    {
        Play();
        List<string> silent = [];
        foreach (string room in RoomFiles.All.Where((id, i) => i % Parts == part && !id.StartsWith("test/", StringComparison.Ordinal)))
        {
            var config = RoomConfig.LoadAnew(room);
            DebugProps._hero = true;
            DebugProps.hero = WhoComesTo(room, config);
            RoomTrial.Enter(config);
            Until(() => GamePlayStateManager.Inst is { isInitialize: true }, $"{room} is there");
            UnitPlayer.debugInvulnerability = true;
            if (isFight && !Room.isLiveMonsters) Room.AddEnemy(Rat.Template, Room.center);
            foreach (var enemy in Room.enemyList.ToArray())
                if (isFight) enemy.isFrozen = true;
                else enemy.Die();
            Steps(80);
            foreach (var it in Room.roomPropsContainer.AllBelow<IInteractiveItem>().Where(it => it is Component and not (Chest or PickableObject or Door or DoorZoneExit)))
                if (GoTo(it) && IsQuiet(it) && !Answers(it, Key.E)) silent.Add($"{((Component)it).Object.Name} in {room}");
        }
        Assert.That(silent, Is.Empty);
    }

    /// <summary>Returns the first hero who sees the room, since some things answer only him.</summary>
    static HeroType WhoComesTo(string room, RoomConfig config)
    {
        string land = room.Split('/')[0];
        var travellers = Heroes.All.Where(it => ZonesManager.GetDatabaseOfHero(it).zonesResources.Any(zone => zone.name.StartsWith(land, StringComparison.OrdinalIgnoreCase)));
        return config.heroes.Concat(travellers).FirstOrDefault(HeroType.Detective);
    }

    /// <summary>Tells whether the hero is offered it from some place beside it.</summary>
    static bool GoTo(IInteractiveItem it)
    {
        ComeBack();
        for (int i = 0; i < 16 && !it.isActivate && !Hero.isDead; i++)
        {
            Hero.Position = it.position + (i < 8 ? 0.5f : 0.9f) * AngleHelper.DegreeToVector(270 + 45 * i);
            if (!Room.IsPointWithinRoom(Hero.Position)) continue;
            Steps(3);
            if (IsOffered(it)) return true;
        }
        return false;
    }

    /// <summary>Waits until no sound or text is left that would be taken for an answer.</summary>
    static bool IsQuiet(IInteractiveItem it) => Enumerable.Range(0, 10).Any(_ => !Answers(it)) && IsOffered(it);

    /// <summary>Presses keys, and tells whether the player notices anything within 40 frames.</summary>
    static bool Answers(IInteractiveItem it, params Key[] keys)
    {
        var (heard, read, screen) = (Heard, Read, GameplayUIManager.Inst!.currentActiveelement);
        for (int i = 0; i < 40; i++)
        {
            Steps(1, i < 2 ? Hands.Holding(default, keys) : default);
            if (Heard.Except(heard).Any() || Read.Except(read).Any() || GameplayUIManager.Inst.currentActiveelement != screen || !CanAct || !IsOffered(it)) return true;
        }
        return false;
    }

    /// <summary>Ends whatever the last use has begun.</summary>
    static void ComeBack()
    {
        for (int i = 0; i < 300 && !(CanAct && GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.battleScreen); i++)
            if (IsTalking) SayTheLast();
            else Steps(1, i % 20 == 0 ? Hands.Holding(default, Key.Escape) : default);
    }
}
