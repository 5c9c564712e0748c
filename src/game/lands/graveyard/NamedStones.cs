using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The scene of the fight against the Ewe in the Yews, a boss. Each headstone that she runs into thanks the hero, and heals him a little.</summary>
public sealed class NamedStones : Component
{
    const float WakeDistance = 8; // tiles from the hero to her
    const float HoldTime = 1.5f; // seconds for which a stone holds her

    static readonly int[] Thanks = [Texts.ThankYouThatWasHeavy, Texts.HannahWithAnHAtBothEnds, Texts.INeverLikedTheVerse, Texts.DraughtyButAtLast];
    static readonly Colour Voice = new(0.7f, 0.95f, 1);

    public static readonly Template Template = new("Graveyard/NamedStones", it =>
    {
        var stones = it.Add<NamedStones>();
        stones.entrance = BossMeeting.Add(it, GetUp, seconds: 2.2f);
        stones.entrance.Object.Active = false;
        it.EnteredOnce(Line((HeroType.Ghoul, Texts.MadamThereArePeople)));
    });

    BossMeeting entrance = null!;
    ShubNiggurathAvatarBoss? sittingEwe; // null once her entrance has begun
    int brokenStones;

    protected override void FirstFrame()
    {
        if (Object.GetAbove<Room>()!.enemiesContainer.GetBelow<ShubNiggurathAvatarBoss>() is not { } ewe) return;
        sittingEwe = ewe;
        ewe.isFrozen = true;
        ewe.charge.OnStopped += thing => Break(ewe, thing);
    }

    /// <summary>Starts her entrance when the hero is near or has hit her.</summary>
    protected override void Frame()
    {
        if (sittingEwe == null || PlayerManager.instancePlayer is not { } hero) return;
        var stats = sittingEwe.unitStatsManager;
        bool isHeroNear = Vector2.Distance(hero.Position, sittingEwe.Position) <= WakeDistance, isHurt = stats.health.Value < stats.healthLimit.Value;
        if (!isHeroNear && !isHurt) return;
        entrance.Object.Active = true;
        sittingEwe = null;
    }

    static void GetUp(UnitEnemy ewe)
    {
        ewe.isFrozen = false;
        SoundManager.PlayAt("effects/ewe", ewe.Position);
        CameraManager.Instance?.Shake(1, 0.4f);
    }

    /// <summary>Breaks the thing that has stopped her charge, if it is a headstone.</summary>
    void Break(UnitEnemy ewe, SceneObject thing)
    {
        if (thing.GetAbove<RoomProperty>() is not { } stone || stone.Object.Name != "Headstone") return;
        ewe.Daze(HoldTime);
        stone.SetDamage(new(DamageType.Physical, 1000), stone.Position); // far more than it withstands
        GameUIMessages.DisplayVFXText(Thanks[brokenStones % Thanks.Length], Voice, stone.Position + new Vector2(0, 1));
        brokenStones++;
        ChangeStats("Health+1").Run(this);
    }
}
