using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>Dagon's night: the way to win it, and the tide that ends it after some time.</summary>
public sealed class LongCallTests : FreshWorld
{
    static Dagon Dagon => Scene.Find<Dagon>()!;

    static void Begin()
    {
        Play("Legend_Dagon");
        UnitPlayer.debugInvulnerability = true;
        Until(() => IsTalking, "he reads the hero's mind", 30);
        EventDialogManager.UseAnswer(EventDialogManager.currentDialog!.answers[0]);
        Until(() => CanAct, "the fight begins", 1);
        NightTests.KnowEverything();
    }

    /// <summary>An open inventory stops his timer, but does not reset it.</summary>
    [Test]
    public void AnOpenInventoryDoesNotResetHisTimer()
    {
        Play("Legend_Dagon");
        UnitPlayer.debugInvulnerability = true;
        Until(() => IsTalking, "he reads the hero's mind", 30);
        EventDialogManager.UseAnswer(EventDialogManager.currentDialog!.answers[0]);
        Until(() => CanAct, "the fight begins", 1);
        float mind = Hero.playerStatsManager.mind.Value;
        for (int i = 0; i < 4; i++)
        {
            Steps(180);
            Steps(2, Hands.Holding(default, Key.I));
            Steps(60);
            Assert.That(CanAct, Is.False);
            Steps(2, Hands.Holding(default, Key.I));
            Steps(5);
        }
        Assert.That(Hero.playerStatsManager.mind.Value, Is.LessThan(mind - 1));
    }

    [Test]
    public void WhoBreaksThreeLampsAndSaysHisNameIsHeard()
    {
        Begin();
        var wireless = Scene.Find<DagonRadioController>()!;
        var shield = Scene.Find<LampShield>()!;
        for (int way = 0; way < 8; way++)
        {
            var beforeTheCurrent = wireless.Position + AngleHelper.DegreeToVector(45 * way) * 2.2f;
            Assert.That(PlayerTriggerInteractiveObjects.OfferedAt(beforeTheCurrent), Is.Empty, "nobody answers it through the current");
        }
        for (int lamp = 0; lamp < 3; lamp++)
        {
            Steps(300);
            shield.SetDamage(new(DamageType.Physical, 500), shield.Position);
            Assert.That((wireless.useCollider.Enabled, shield.isDie), Is.EqualTo((false, lamp == 2)), "the curate's lamp is shielded while he sings");
            var next = Scene.All<DagonCrystal>().Find(it => it.hp > 0)!;
            var whole = next.renderer.Sprite;
            next.SetDamage(new(DamageType.Physical, next.hp / 2), next.Position);
            Assert.That((next.isDie, next.renderer.Sprite == whole), Is.EqualTo((false, false)), "it has a crack");
            next.SetDamage(new(DamageType.Physical, 500), next.Position);
            Steps(1);
            Until(() => CanAct, $"the hero can move after lamp {lamp + 1}", 30);
            if (lamp == 1) Assert.That(Room.enemyList.Exists(it => it is NewCultistMage { isDead: false }), "The curate comes with the third lamp");
        }
        Assert.That((wireless.useCollider.Enabled, wireless.wall.Enabled), Is.EqualTo((true, false)));
        wireless.Get<QuestCloseObject>()!.Use(Hero);
        EventDialogManager.UseAnswer(EventDialogManager.currentDialog!.answers[0]);
        var night = Scene.Find<DagonController>()!;
        Assert.That((night.watch.Active, night.boat.isUnderWay), Is.EqualTo((true, false)), "they ask who they are");
        night.CallWrongly();
        Assert.That(Room.enemyList.Exists(it => !it.isDead), "another boat answers");
        night.CallRightly();
        Assert.That((night.watch.Active, night.boat.isUnderWay), Is.EqualTo((true, false)), "they ask how many they are");
        night.CallRightly();
        Until(() => CanAct, "the hero can move after he was answered", 30);
        foreach (var light in night.boat.lights)
        {
            Hero.Position = light.Position - new Vector2(0, 1);
            Until(() => light.isLit, "a lamp catches fire", 5);
        }
        Hero.Position = night.Position + new Vector2(14, 6);
        Until(() => Array.Exists(night.boat.lights, it => !it.isLit), "he blows out a lamp that nobody shields", 60);
        PlayOn(() => night.overboard.adrift.Any() && CanAct, "somebody falls overboard");
        var lost = night.overboard.adrift.Single();
        foreach (string thing in (string[])["lifebelt", lost.own])
        {
            Assert.That(lost.isAdrift);
            night.overboard.Take(night.flotsam.Find(thing)!);
            Hero.Position = lost.Position - new Vector2(0, 1.5f);
            Steps(3);
        }
        Assert.That(lost.isAdrift, Is.False, "what is his brings him ashore");
        PlayOn(() => night.flame.isDark && CanAct, "all lights are blown out");
        var third = night.boat.lights[2];
        Hero.Position = third.Position - new Vector2(0, 1);
        Steps(300);
        Assert.That(third.isLit, Is.False, "a wet wick needs fire");
        Hero.Position = night.flame.keeper.Position - new Vector2(0, 1);
        Steps(2);
        Hero.Position = third.Position - new Vector2(0, 1);
        Steps(2);
        Assert.That((third.isLit, night.flame.isCarried), Is.EqualTo((true, false)), "one flame lights one lamp");
        PlayOn(() => Scene.All<UIWinScreen>().Count > 0, "all burn");
        Assert.That((GameAchievemntsController.data.GetIntValue("legenderyPortalState1"), GameAchievemntsController.data.GetIntValue(SleepersNight.Beaten)), Is.EqualTo((3, 1)));

        void PlayOn(Func<bool> isSo, string what)
        {
            for (int i = 0; i < 400 && !isSo(); i++)
            {
                if (CanAct) NightTests.Do(night);
                for (int frame = 0; frame < 60 && !isSo(); frame++) Steps(1);
            }
            Assert.That(isSo(), what);
        }
    }

    [Test]
    public void WhoIsTooSlowIsTakenByTheTide()
    {
        Begin();
        Dagon.secondsAlive = 5;
        Until(() => Scene.All<UILoseScreen>().Count > 0, "the tide comes in", 30);
    }
}
