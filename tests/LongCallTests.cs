using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Dagon's night: three lamps, a curate, a wireless, and three lights for somebody else; or the tide comes in.</summary>
public sealed class LongCallTests : FreshWorld
{
    static Dagon Dagon => Scene.Find<Dagon>()!;
    static bool IsTalking => GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.dialogWindow;
    static bool IsFighting => GamePlayStateManager.Inst!.getInputState == InputCharacterState.Enable;

    static void Begin()
    {
        Play("Legend_Dagon");
        UnitPlayer.debugInvulnerability = true;
        Until(() => IsTalking, 30, "he never read the hero's mind");
        EventDialogManager.UseAnswer(EventDialogManager.currentDialog!.answers[0]);
        Until(() => IsFighting, 1, "the fight never began");
        NightTests.KnowEverything();
    }

    static void Until(Func<bool> isSo, int seconds, string otherwise)
    {
        for (int i = 0; i < 60 * seconds; i++)
        {
            if (isSo()) return;
            Steps(1);
        }
        Assert.Fail($"After {seconds} s {otherwise}");
    }

    [Test]
    public void WhoBreaksThreeLampsAndSaysHisNameIsHeard()
    {
        Begin();
        var wireless = Scene.Find<DagonRadioController>()!;
        for (int lamp = 0; lamp < 3; lamp++)
        {
            Steps(300);
            Assert.That(wireless.useCollider.Enabled, Is.False);
            var next = Scene.All<DagonCrystal>().Find(it => it.hp > 0)!;
            next.SetDamage(new(DamageType.Physical, 500), next.Position);
            Steps(1);
            Until(() => IsFighting, 30, $"the hero could not move after lamp {lamp + 1}");
            if (lamp == 1) Assert.That(Room.enemyList.Exists(it => it is NewCultistMage { isDead: false }), "The curate comes with the third lamp");
        }
        Assert.That((wireless.useCollider.Enabled, wireless.wall.Enabled), Is.EqualTo((true, false)));
        wireless.Get<QuestCloseObject>()!.Use(Hero);
        EventDialogManager.UseAnswer(EventDialogManager.currentDialog!.answers[0]);
        var night = Scene.Find<DagonController>()!;
        Assert.That((night.watch.Active, night.boat.isUnderWay), Is.EqualTo((true, false)), "they ask who they are");
        night.CallWrongly();
        Assert.That(ZoneManager.instance!.actualRoom!.enemyList.Exists(it => !it.isDead), "another boat answers");
        night.CallByName();
        Until(() => IsFighting, 30, "the hero could not move after he was answered");
        foreach (var light in night.boat.lights)
        {
            PlayerManager.instancePlayer!.Position = light.Position - new Vector2(0, 1);
            Until(() => light.isLit, 5, "a lamp never caught fire");
        }
        PlayerManager.instancePlayer!.Position = night.Position + new Vector2(14, 6);
        Until(() => Array.Exists(night.boat.lights, it => !it.isLit), 60, "He never blew out a lamp that nobody shielded");
        for (int i = 0; i < 300 && Scene.All<UIWinScreen>().Count == 0; i++)
        {
            if ((Array.Find(night.boat.lights, it => it.isGuttering) ?? Array.Find(night.boat.lights, it => !it.isLit)) is { } light)
                PlayerManager.instancePlayer.Position = light.Position - new Vector2(0, 1);
            Steps(60);
        }
        Until(() => Scene.All<UIWinScreen>().Count > 0, 30, "nobody said that it was won");
        Assert.That(GameAchievemntsController.data.GetIntValue("legenderyPortalState1"), Is.EqualTo(3));
    }

    [Test]
    public void WhoIsTooSlowIsTakenByTheTide()
    {
        Begin();
        Dagon.secondsAlive = 5;
        Until(() => Scene.All<UILoseScreen>().Count > 0, 30, "the tide never came in");
    }
}
