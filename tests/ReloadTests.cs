using LanternsBelow;

/// <summary>How a gun is reloaded, and what may happen meanwhile.</summary>
public sealed class ReloadTests : FreshWorld
{
    const int FullCylinder = 6;

    static readonly Vector2 rightOfHero = new(400, 130); // in pixels of the picture
    static readonly Hands shooting = Hands.Holding(rightOfHero, Key.MouseLeft);

    static RangedWeapon Gun => Hero.rangedWeapon!;
    static int Cartridges => Gun.parameters.currentAmmoCount;

    static void ShootUntilItIsReloaded() => Until(() => Gun.isReloading, "the empty gun is reloaded", hands: shooting);

    /// <summary>The gun is being reloaded, and has got the first two cartridges.</summary>
    static void ReloadTwoCartridges()
    {
        ShootUntilItIsReloaded();
        Until(() => Cartridges == 2, "two cartridges are loaded");
        Assert.That(Gun.isReloading);
    }

    [Test]
    public void CartridgesGoInEvenly()
    {
        PlayAlone();
        ShootUntilItIsReloaded();
        Seconds(0.55 * Gun.parameters.ReloadTime);
        Assert.That(Cartridges, Is.EqualTo(FullCylinder / 2));
    }

    [Test]
    public void WhatIsStillInTheGunStaysThere()
    {
        PlayAlone();
        Gun.parameters.currentAmmoCount = 4;
        Gun.StartReload();
        Steps(10);
        Assert.That(Cartridges, Is.EqualTo(4));
    }

    [Test]
    public void LookingIntoThePocketsDoesNotEndTheReloading()
    {
        PlayAlone();
        ReloadTwoCartridges();
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.inventoryWindow);
        Steps(20);
        UIGameCommonButtons.ReturnToButtleScreen();
        Seconds(2);
        Assert.That(Cartridges, Is.EqualTo(FullCylinder));
    }

    [Test]
    public void WalkingThroughADoorEndsTheReloading()
    {
        PlayAlone();
        ReloadTwoCartridges();
        Hero.ChangeRoom();
        Seconds(2);
        Assert.That(Cartridges, Is.EqualTo(2));
    }

    [Test]
    public void PullingTheTriggerDoesNotEndTheReloading()
    {
        PlayAlone();
        ShootUntilItIsReloaded();
        for (double passed = 0; passed < 0.8 * Gun.parameters.ReloadTime; passed += 0.1)
        {
            Steps(3);
            Steps(3, shooting);
        }
        Until(() => !Gun.isReloading, "the gun is reloaded");
        Assert.That(Cartridges, Is.EqualTo(FullCylinder));
    }

    [Test]
    public void AHeroWhoAsksForItInARollReloadsAfterTheRoll()
    {
        PlayAlone();
        Gun.parameters.currentAmmoCount = 1;
        Steps(3, Hands.Holding(default, Key.Space));
        Steps(2, Hands.Holding(default, Key.R));
        Seconds(2);
        Assert.That(Cartridges, Is.EqualTo(FullCylinder));
    }

    [Test]
    public void AHeroWhoPunchesRightAfterTheLastShotReloadsAsSoonAsHeStands()
    {
        PlayAlone();
        Until(() => Cartridges == 0, "the gun is empty", hands: shooting);
        Steps(2, Hands.Holding(rightOfHero, Key.F));
        Seconds(4);
        Assert.That(Cartridges, Is.EqualTo(FullCylinder));
    }

    [TestCase(false, TestName = "{m}: the one in the other hand")]
    [TestCase(true, TestName = "{m}: one that is dragged out of the bag")]
    public void AnotherGunOfTheSameKindHasItsOwnCartridges(bool isFromBag)
    {
        PlayAlone();
        for (int i = 0; i < 3; i++) Give("Snub Revolver"); // one for each hand, and one for the bag
        ShootUntilItIsReloaded();
        if (isFromBag)
        {
            var pockets = Hero.inventory;
            pockets.ResolveItemDrop(new(pockets.GetIndexOf(pockets.bagItems[0]), pockets), new(WeaponSlot, pockets));
        }
        else Steps(2, Hands.Holding(default, Key.Q));
        Steps(20);
        Assert.That(Cartridges, Is.EqualTo(5), "a full Snub Revolver");
    }
}
