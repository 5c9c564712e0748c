using LanternsBelow;
using LanternsBelow.GamePlayEvents;

/// <summary>
/// The night of the god Dagon, one of the five last chapters. The hero breaks three lamps on a reef, and then answers by wireless, before the tide has come in.
/// </summary>
public sealed class LongCallTests : FreshWorld
{
    static Dagon Dagon => Scene.Find<Dagon>()!;

    /// <summary>Dagon takes some of the hero's mind in intervals.</summary>
    [Test]
    public void AnOpenInventoryStopsDagonsTimerButDoesNotResetIt()
    {
        NightTests.Enter("Dagon", isPrepared: false);
        float mind = Hero.playerStatsManager.mind.Value;
        for (int i = 0; i < 4; i++)
        {
            Seconds(3);
            Steps(2, Hands.Holding(default, Key.I)); // opens the inventory
            Seconds(1);
            Assert.That(CanAct, Is.False);
            Steps(2, Hands.Holding(default, Key.I)); // closes it
            Steps(5);
        }
        Assert.That(Hero.playerStatsManager.mind.Value, Is.LessThan(mind - 1));
    }

    static readonly Damage HeavyBlow = new(DamageType.Physical, 500);

    [Test]
    public void ThreeLampsAndThreeAnswersWinTheNight()
    {
        NightTests.Enter("Dagon");
        var wireless = Scene.Find<DagonRadioController>()!;
        var shield = Scene.Find<LampShield>()!; // of the third lamp, for as long as a curate sings
        for (int way = 0; way < 8; way++)
        {
            var beforeTheCurrent = wireless.Position + AngleHelper.DegreeToVector(45 * way) * 2.2f;
            Assert.That(PlayerTriggerInteractiveObjects.FindUsableAt(beforeTheCurrent), Is.Empty, "the wireless cannot be used through the current");
        }
        for (int lamp = 0; lamp < 3; lamp++)
        {
            Seconds(5);
            shield.SetDamage(HeavyBlow, shield.Position);
            Assert.That(wireless.useCollider.Enabled, Is.False);
            Assert.That(shield.isDie, Is.EqualTo(lamp == 2), "the shield breaks only when its lamp is the last one");
            var next = Scene.All<DagonCrystal>().Find(it => it.hp > 0)!;
            var whole = next.renderer.Sprite;
            next.SetDamage(new(DamageType.Physical, next.hp / 2), next.Position);
            Assert.That(next.isDie, Is.False);
            Assert.That(next.renderer.Sprite, Is.Not.EqualTo(whole), "half of the damage leaves a crack");
            next.SetDamage(HeavyBlow, next.Position);
            Steps(1);
            Until(() => CanAct, $"the hero can move after lamp {lamp + 1}", seconds: 30);
            if (lamp == 1) Assert.That(Room.enemyList.Exists(it => it is NewCultistMage { isDead: false }), "the curate comes with the third lamp");
        }
        Assert.That(wireless.useCollider.Enabled);
        Assert.That(wireless.wall.Enabled, Is.False, "the current is off");

        var night = Scene.Find<DagonController>()!;
        float passed = night.getProgrees;
        Seconds(1);
        Assert.That(night.getProgrees, Is.GreaterThan(passed), "the tide does not wait");

        wireless.Get<QuestCloseObject>()!.Use(Hero);
        NightTests.Answer();
        SayTheFirst();
        Assert.That(IsTalking, Is.False);
        Assert.That(Room.enemyList.Exists(it => !it.isDead), "a wrong answer brings enemies");
        Assert.That(night.shownTask, Is.EqualTo(Texts.WhatTheyAskLiesOnTheReef), "and a hint");

        wireless.Get<QuestCloseObject>()!.Use(Hero);
        while (IsTalking)
        {
            Assert.That(Dagon.submarine.Active, Is.False);
            NightTests.Answer();
        }
        Until(() => Dagon.submarine.Active, "a boat comes in", seconds: 20);
        Until(() => Scene.All<UIWinScreen>().Count > 0, "the night is won", seconds: 20);
        Assert.That(NightTests.IsBeaten(night));
        Assert.That(GameAchievemntsController.data.GetIntValue(SleepersNight.Beaten), Is.EqualTo(1));
    }

    [Test]
    public void TheNightIsLostWhenItsTimeIsOver()
    {
        NightTests.Enter("Dagon");
        Dagon.secondsAlive = 5; // until the tide has come in
        Until(() => Scene.All<UILoseScreen>().Count > 0, "the tide comes in", seconds: 30);
    }
}
