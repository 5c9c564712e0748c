using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// After a fight on a stage, lets up to eight of the dead enemies stand up in a row and bow. There is a free place in the middle: if the hero steps into it, he
/// bows with them and is rewarded. Then they are removed.
/// </summary>
public sealed class CurtainCall : Component
{
    const float SilenceTime = 1.6f, WaitTime = 14, BowTime = 0.8f, EndTime = 2.2f; // seconds
    const float ActorWidth = 1.4f, GapWidth = 0.7f; // tiles
    const float BowedHeight = 0.82f; // share of the usual height
    const int MostActors = 8, Flowers = 4;

    public static readonly Template Template = new("Nyarlathotep/CurtainCall", it => it.Add<CurtainCall>());

    readonly List<SceneObject> actors = [];
    UnitPlayer? bowingHero;
    bool hasFought, isOver;
    Room room => Object.GetAbove<Room>()!;

    protected override void Frame()
    {
        if (room.isLiveMonsters) hasFought = true;
        else if (hasFought && !isOver)
        {
            isOver = true;
            StartRoutine(TakeBow());
        }
    }

    IEnumerator<Wait> TakeBow()
    {
        yield return Wait.Seconds(SilenceTime);
        UIFade.SimpleFadeInOut(SetUpActors);
        SoundManager.PlayAt("effects/curtain", Position);
        yield return Wait.Seconds(2 * UIFade.TransitionTime + 0.5f);
        if (actors.Count == 0) yield break;
        SoundManager.PlayAt("effects/applause", Position);
        Line((HeroType.Thief, Texts.TheyveSavedMeAPlace), (HeroType.Ghoul, Texts.TheyHaveKeptAPlaceForUs)).Run();
        for (float secondsLeft = WaitTime; secondsLeft > 0 && bowingHero == null; secondsLeft -= Time.Delta)
        {
            if (PlayerManager.IsHeroWithin(Position, GapWidth)) bowingHero = PlayerManager.instancePlayer;
            yield return Wait.Frame;
        }
        BendAll(BowedHeight);
        SoundManager.PlayAt(bowingHero != null ? "effects/applause" : "effects/cough", Position);
        yield return Wait.Seconds(BowTime);
        BendAll(1);
        if (bowingHero != null)
        {
            for (int i = 0; i < Flowers; i++) ThrownOnStage.Throw(room, LightOnStage, isFlower: true);
            All(ChangeStats("Mind+10"), Drop(findings: 40),
                Later(1, Line((HeroType.Thief, Texts.IHitEveryOneOfThem), (HeroType.Ghoul, Texts.TwoHundredAndTwelveOfUs))))
                .Run();
        }
        yield return Wait.Seconds(EndTime);
        UIFade.SimpleFadeInOut(RemoveActors);
        SoundManager.PlayAt("effects/curtain", Position);
    }

    LightPatch LightOnStage => room.roomPropsContainer.GetBelow<LightPatch>()!;

    /// <summary>Sets up the dead enemies, in turn to the left and to the right of the free place.</summary>
    void SetUpActors()
    {
        foreach (var fallen in room.Object.AllBelow<UnitEnemy>().Where(it => it.diedCompletely).Take(MostActors))
        {
            bool isRight = actors.Count % 2 == 1;
            var actor = Object.AddChild("Actor", new((actors.Count / 2 + 1) * ActorWidth * (isRight ? 1 : -1), 0));
            actor.AddStandingSprite().FlipX = isRight;
            actor.Add(new Animator(fallen.anim.Animations));
            fallen.Object.Active = false;
            actors.Add(actor);
        }
        LightOnStage.follows = () => Position;
    }

    void BendAll(float height)
    {
        foreach (var it in actors) it.LocalScale = new(1, height);
        bowingHero?.Object.LocalScale = new(1, height);
    }

    void RemoveActors()
    {
        foreach (var it in actors) it.Destroy();
        actors.Clear();
    }

    protected override void SwitchedOff()
    {
        BendAll(1);
        RemoveActors();
    }
}
