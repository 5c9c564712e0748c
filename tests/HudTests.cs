using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>The screen on which one plays: its bars, counters and signs.</summary>
public sealed class HudTests : FreshWorld
{
    internal static T Hud<T>() where T : Component => Scene.Find<T>()!;

    [TestCase(6, 6, 6, 1, TestName = "{m}: a full cylinder")]
    [TestCase(6, 2, 2, 1, TestName = "{m}: two left of six")]
    [TestCase(6, 0, 0, 1, TestName = "{m}: an empty cylinder")]
    [TestCase(30, 15, 5, 1, TestName = "{m}: half a drum: each picture stands for three")]
    [TestCase(30, 14, 5, 2f / 3, TestName = "{m}: one of three is gone from the last picture")]
    public void CartridgesAreCounted(int magazine, int left, int pictures, float lastOne)
    {
        Play();
        var gun = Hero.rangedWeapon!.parameters;
        gun.magazineSize = magazine;
        gun.currentAmmoCount = left;
        var counter = Hud<RegularAmmoCounter>();
        counter.SetNewAmmo();
        var shown = counter.group.AllBelow<Image>().Where(it => it.Enabled && !it.IsGrey).ToArray();
        Assert.That(shown, Has.Length.EqualTo(pictures));
        Assert.That(counter.digits.Text, Is.EqualTo($"{left}/{magazine}"));
        if (shown.Length > 0) Assert.That(shown.Min(it => it.Rect.Scale.Y), Is.EqualTo(lastOne).Within(0.01f));
    }

    [Test]
    public void PanelsKeepToTheSafeAreaOfTheScreen()
    {
        Canvas.SafeArea = new(new(120, 60), new(1800, 1080));
        Play();
        foreach (var area in (Bounds[])[Hud<UIMindView>().Get<Rect>()!.Area, Hud<WeaponWindowManager>().Get<Rect>()!.Area])
        {
            Assert.That(ClampToSafeArea(area.Min), Is.EqualTo(area.Min));
            Assert.That(ClampToSafeArea(area.Max), Is.EqualTo(area.Max));
        }

        static Vector2 ClampToSafeArea(Vector2 place) => Vector2.Clamp(place, Canvas.SafeArea.Min, Canvas.SafeArea.Max);
    }

    /// <param name="percents">how full the mind is, one after the other</param>
    [TestCase(0, 100)]
    [TestCase(0, 84)]
    [TestCase(3, 50)]
    [TestCase(5, 1)]
    [TestCase(0, 1, 100, TestName = "{m}: from 1 percent back to full")]
    public void ThePictureOfTheMindHasSixLevels(int expected, params int[] percents)
    {
        PlayAlone();
        var stats = Hero.playerStatsManager;
        foreach (int percent in percents)
        {
            stats.AddStatValue(UnitStat.Mind, stats.mindLimit.Value * percent / 100 - stats.mind.Value);
            Seconds(1.5);
        }
        Assert.That(Hud<UIMindView>().curMadnessLevel, Is.EqualTo(expected));
    }

    /// <summary>The edges of the screen redden and the gamepad trembles for a moment, but only when health is lost.</summary>
    [Test]
    public void ABlowIsSeenAndFelt()
    {
        PlayAlone();
        Change(health: -3);
        Assert.That(IsScreenRed);
        Assert.That(Devices.Rumble, Is.Positive);
        Change(health: 3);
        Assert.That(IsScreenRed, Is.False);
        Assert.That(Devices.Rumble, Is.Not.Positive);

        static void Change(float health)
        {
            Seconds(1);
            Hero.playerStatsManager.ChangeHealthValue(health);
            Steps(2);
        }
    }

    static bool IsScreenRed => Hud<UIDangerView>().edges[0].Enabled;

    static void TheScreenStaysClear()
    {
        for (int i = 0; i < 5; i++)
        {
            Steps(1);
            Assert.That(IsScreenRed, Is.False);
        }
    }

    [Test]
    public void AZoneDoesNotBeginWithAWound()
    {
        Play();
        Assert.That(IsScreenRed, Is.False);
        TheScreenStaysClear();
    }

    /// <summary>Clothes take back the health that they gave, which must not redden the screen.</summary>
    [Test]
    public void TakingOffClothesDoesNotLookLikeAWound()
    {
        PlayAlone();
        Give("Good Waistcoat");
        Steps(2);
        var health = Hero.playerStatsManager.health;
        Hero.playerStatsManager.ChangeHealthValue(3);
        Seconds(1);
        float before = health.Value;
        Hero.inventory.DeleteItem(Hero.inventory.allItems.FindIndex(it => it.isOccupied));
        TheScreenStaysClear();
        Assert.That(health.Value, Is.EqualTo(before - 3));
    }

    /// <summary>Several effects of a kind share a sign, which stays until the last of them is over.</summary>
    [Test]
    public void EffectsOfAKindShareOneSign()
    {
        Play();
        var panel = Hud<UIEffectsPanel>();
        int Shown() => panel.Items.Count(it => it.Object.Active);
        ISpecialEffect first = Effect("Sight+2~8"), second = Effect("MovementSpeed+1~8");
        panel.EffectAdd(first);
        panel.EffectAdd(second);
        panel.EffectAdd(GlobalBundles.Get(GlobalEffectName.DagonCurse).GetCopy());
        Assert.That(Shown(), Is.EqualTo(2));

        panel.EffectRemove(first);
        Assert.That(Shown(), Is.EqualTo(2));

        panel.EffectRemove(second);
        Assert.That(Shown(), Is.EqualTo(1));
    }

    [Test]
    public void TheSignOfAParasiteTellsHowLongTheHeroHasToLive()
    {
        Play();
        PlayerManager.Inst!.parasiteMinDeathTime = PlayerManager.Inst.parasiteMaxDeathTime = 1.5f; // minutes
        Hero.SetEffect(GlobalBundles.Get(GlobalEffectName.Parasite).GetCopy(), default);
        Steps(2);
        Assert.That(IsExplained(), Is.False, "not in a fight, where nobody would read it");

        Room.KillAllEnemies();
        Steps(2);
        Assert.That(IsExplained(), "after the fight");

        Steps(20);
        Assert.That(Clock(), Is.EqualTo("1'"));

        Seconds(40);
        Assert.That(Clock(), Is.EqualTo("49\""));

        Seconds(50);
        Assert.That(Hero.isDead);
        Assert.That(Hero.playerStatsManager.reasonDeath.reason, Is.EqualTo(DeathReasons.Parasite));

        static bool IsExplained() => Scene.All<BubbleScreen>().Exists(it => it.Object.Active && it.textView.Text == LocalizationManager.GetText(Texts.ItSitsUnderTheRibs));
        static string Clock() => Hud<UIEffectsPanel>().Items.Single(it => it.isActive).Object.GetBelow<Label>()!.Text;
    }

    [Test]
    public void ATapUsesAnItemOfTheBelt()
    {
        Play();
        Hero.inventory.TryAddItem(Pile("AidKit_Small", 2));
        Hero.playerStatsManager.AddStatValue(UnitStat.Health, -5);
        Hands Finger(Vector2 place) => default(Hands) with { Touches = [new(0, place / Canvas.Screen.Size * Camera.Picture)] };
        Steps(2, Finger(Canvas.Screen.Size / 2));
        Steps(2);
        var belt = Hud<UIEquipPanel>();
        Assert.That(belt.equip.Object.Active, Is.False);
        Assert.That(belt.mobile.slots.Count(it => it.Object.Active), Is.EqualTo(1));

        Steps(2, Finger(belt.mobile.slots[0].Get<Rect>()!.Centre));
        Steps(2);
        Assert.That(belt.mobile.slots[0].itemSlot!.item!.count, Is.EqualTo(1));

        Press(Key.W);
        Assert.That(belt.equip.Object.Active);
        Assert.That(belt.mobile.Object.Active, Is.False);
    }
}
