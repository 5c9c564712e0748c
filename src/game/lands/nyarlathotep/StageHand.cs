using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Lets a large gloved hand come down from above after each fight in the Realm, and take one of the dead enemies away.</summary>
public sealed class StageHand : Component
{
    const float WaitTime = 1.5f, FallTime = 0.65f, HoldTime = 0.4f, LiftTime = 1.1f; // seconds
    const float Farthest = 6, Nearest = 1.2f, Height = 9; // tiles

    /// <summary>Adds the hand to a room. The style of the Realm calls this for each of its rooms.</summary>
    public static void Begin(Room room)
    {
        StageHand hand = new() { room = room };
        hand.remark = room.Object.FirstTime("StageHandKnown",
            Line((HeroType.Thief, Texts.SomebodyTidiesUpAfterMe), (HeroType.Ghoul, Texts.WeHadNotFinishedWithHim)));
        room.Object.Add(hand);
    }

    GamePlayEvent remark = null!;
    Room room = null!;
    SceneObject? glove;
    UnitEnemy? taken;
    Vector2 bodyPlace;
    bool hasFought;

    protected override void Frame()
    {
        if (room.isLiveMonsters)
        {
            hasFought = true;
            return;
        }
        if (!hasFought) return;
        hasFought = false;
        StopRoutines(); // the glove may not have finished after the fight before
        PutAway();
        StartRoutine(TakeBody());
    }

    /// <summary>Chooses a common enemy among the dead, in the hero's sight and not at his feet.</summary>
    UnitEnemy? ChooseBody()
    {
        if (PlayerManager.instancePlayer is not { } hero) return null;
        var bodies = room.Object.AllBelow<UnitEnemy>().Where(it => it is { diedCompletely: true, monsterRole: EnemyRole.Common, spriteRenderer.Enabled: true });
        return bodies.Where(it => DistanceTo(it) is > Nearest and < Farthest).MinBy(DistanceTo);

        float DistanceTo(UnitEnemy body) => Vector2.Distance(body.Position, hero.Position);
    }

    IEnumerator<Wait> TakeBody()
    {
        yield return Wait.Seconds(WaitTime);
        if (ChooseBody() is not { } enemy) yield break;
        taken = enemy;
        bodyPlace = enemy.Position;
        var pictures = Sheet.Load("world/nyarlathotep").Sprites;
        var shadow = room.Object.AddChild("Shadow of a glove", bodyPlace - room.Position).Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/effects").Sprites["shadow"], SortingLayer = Sorting.Floor, Order = 100, Colour = Colour.Clear,
        });
        glove = shadow.Object;
        var hand = glove.AddChild("Glove").Add(new SpriteRenderer { Sprite = pictures["stage_hand"], SortingLayer = Sorting.Effects, Order = 1 });
        yield return Wait.During(FallTime, t =>
        {
            hand.Object.LocalPosition = new(0, Height * (1 - t) * (1 - t) + 0.1f);
            shadow.Colour = new(0, 0, 0, 0.5f * t);
        });
        hand.Sprite = pictures["stage_hand_shut"];
        SoundManager.PlayAt("effects/touch_cloth", bodyPlace);
        yield return Wait.Seconds(HoldTime);
        SoundManager.PlayAt("effects/ropes_run", bodyPlace, volume: 0.6f);
        taken.shadow?.Enabled = false;
        taken.spriteRenderer.SortingLayer = Sorting.Effects;
        yield return Wait.During(LiftTime, t =>
        {
            float up = Height * t * t;
            hand.Object.LocalPosition = new(0, up + 0.1f);
            taken.Position = PixelHelper.SnapToPixel(bodyPlace + new Vector2(0, up));
            shadow.Colour = new(0, 0, 0, 0.5f * (1 - t));
        });
        PutAway();
        remark.Run(this);
    }

    /// <summary>Removes the body and the glove, also when the hero leaves meanwhile.</summary>
    void PutAway()
    {
        if (taken.Exists())
        {
            taken.spriteRenderer.Enabled = false;
            taken.Position = bodyPlace;
        }
        glove?.Destroy();
        taken = null;
        glove = null;
    }

    protected override void SwitchedOff()
    {
        PutAway();
        hasFought = false;
    }
}
