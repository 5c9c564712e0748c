using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A costume that hides the hero as a bush, until he attacks, or for 15 seconds.</summary>
public sealed class BushCostume : Component
{
    const float WearTime = 15, RestTime = 8; // seconds
    const float RemarkDistance = 4; // tiles

    public static readonly Template Template = new("Nyarlathotep/BushCostume", it =>
    {
        it.BeUsable(NyarlathotepProps.StageBush, area: new(1.4f, 1.2f));
        BushCostume costume = new();
        it.Add(costume);
        it.Add(new RoomObjectTrigger { isReusable = true, gamePlayEvents = [Do(costume.PutOn), Sound("effects/touch_cloth")] });
    });

    UnitPlayer? wearer;
    SceneObject? worn;
    double wornSince, restsUntil;
    bool hasHeroSpoken, hasEnemySpoken;

    void PutOn()
    {
        if (wearer != null || Time.Now < restsUntil) return;
        wearer = PlayerManager.instancePlayer!;
        wornSince = Time.Now;
        Get<SpriteRenderer>()!.Enabled = false;
        wearer.mainSprite.ShowsThrough = 0; // no outline of the hero is drawn over the bush
        worn = wearer.Object.AddChild("Costume", new(0, 0.12f));
        worn.Add(new SpriteRenderer { Sprite = Get<SpriteRenderer>()!.Sprite, SortingLayer = Sorting.Player });
        worn.Add(new SpriteOrder { isStatic = false, referenceSceneObject = wearer.Object, sortingOrderTweak = 3 });
        if (!hasHeroSpoken) Later(0.8f, Line((HeroType.Thief, Texts.NobodyEverArrestedABush), (HeroType.Ghoul, Texts.WeAreAShrubbery))).Run();
        hasHeroSpoken = true;
    }

    protected override void Frame()
    {
        if (wearer == null) Get<SpriteRenderer>()!.Enabled = Time.Now >= restsUntil;
        else if (IsOver(wearer)) TakeOff();
        else
        {
            wearer.Hide("bush", 0.2f);
            if (!hasEnemySpoken) LetEnemyWonder(wearer);
        }
    }

    bool IsOver(UnitPlayer wearer) =>
        !wearer.Exists() || wearer.isDead || wearer.lastAttackTime > wornSince || Time.Now > wornSince + WearTime;

    void LetEnemyWonder(UnitPlayer wearer)
    {
        var near = ZoneManager.instance!.actualRoom!.enemyList.Find(it => !it.isDead && Vector2.Distance(it.Position, wearer.Position) < RemarkDistance);
        if (near == null) return;
        hasEnemySpoken = true;
        GameUIMessages.DisplayUnitText(Texts.WasThatBushInTheSecondAct, new(0.95f, 0.88f, 0.7f), near.Object);
    }

    void TakeOff()
    {
        wearer.Living()?.mainSprite.ShowsThrough = UnitParts.ShowsThrough;
        if (worn.Exists())
        {
            Blast.Show(HitEffects.Leaves, worn.Position + new Vector2(0, 0.6f));
            worn.Destroy();
        }
        SoundManager.PlayAt("effects/break_cloth", Position);
        wearer = null;
        worn = null;
        restsUntil = Time.Now + RestTime;
    }

    protected override void SwitchedOff()
    {
        if (wearer != null) TakeOff();
    }
}
