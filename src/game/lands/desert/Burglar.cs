using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Dot Malloy, once the hero has freed her from the wall. She begins a talk, at the end of which she joins the heroes and is gone.</summary>
public sealed class Burglar : Component, IInteractiveItem
{
    const float GreetingDelay = 2; // seconds

    /// <summary>Adds her beside the wall, hidden until it is broken.</summary>
    public static SceneObject AddTo(SceneObject wall)
    {
        var it = wall.AddChild("Dot", new(0.95f, -0.7f));
        var dot = it.Add(new Burglar { joins = Joins(HeroType.Thief, Texts.DotMalloyIsOutOfTheWall) });
        dot.dialogue = Talk(Texts.SmallBurglarDusty, "thief", Texts.TaIdShakeHandsButYoud, Answer(Texts.AfterYou, Do(dot.Leave)));
        it.AddStandingSprite();
        it.Add(new Animator(new("creatures/thief"))).SetBool("Idle", true);
        it.BeUsableWithin(new(0.8f, 1.2f), offset: new(0, 0.3f));
        it.Active = false;
        return it;
    }

    GamePlayEvent dialogue = null!, joins = null!;
    bool isLeaving;

    /// <summary>Whether she is one of the heroes now, in this run or since an earlier one.</summary>
    public static bool IsFree => UserProfileController.profile?.globalHeroProgress?.IsUnlocked(HeroType.Thief) ?? false;

    public bool isActivate => isLeaving; // true: cannot be used

    protected override void SwitchedOn()
    {
        if (isLeaving) Object.Active = false;
        else After(GreetingDelay, Greet);
    }

    /// <summary>Begins the talk by herself as soon as the hero is free to answer.</summary>
    void Greet()
    {
        if (isLeaving) return;
        if (GamePlayStateManager.IsHeroFree) dialogue.Run(this);
        else After(GreetingDelay, Greet);
    }

    public void Use(UnitPlayer player) => dialogue.Run(this);

    public void Leave()
    {
        if (isLeaving) return;
        isLeaving = true;
        this.LoseMark();
        joins.Run(this);
        Blast.Show(SpellEffects.EnemyTeleport, Position + new Vector2(0, 0.5f));
        SoundManager.PlayAt("effects/smoke", Position);
        After(0.2f, () => Object.Active = false);
    }
}
