using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A cypress that is the leg of something large. When the hero comes near it outside of a fight, all such trees of the room walk away.</summary>
public sealed class Striding : Component
{
    const float SideDistance = 5.5f, FrontDistance = 3.2f, StepHeight = 2.8f; // tiles
    const float ShakeTime = 0.9f, StepTime = 1.9f, RestTime = 0.6f; // seconds
    const float LegInterval = 1.1f; // seconds from one tree to the next
    const int Steps = 3;

    static readonly Vector2 step = new(4.5f, 1.2f);

    public static readonly Template Template = new("Jungle/StridingCypress", it =>
    {
        JungleProps.Cypress.Extend(it);
        it.Get<SpriteOrder>()!.isStatic = false;
        Striding leg = new();
        leg.remark = All(it.MarkDone(restore: () => leg.isGone = true, "Strode"),
            Later(5, Line(JungleLines.ByHero(Texts.ThatWasALeg, Texts.ThatIsHowTallSheIs))));
        it.Add(leg);
    });

    GamePlayEvent remark = null!;
    bool isGone, isWalkingAway;
    Room room => Object.GetAbove<Room>()!;

    protected override void FirstFrame()
    {
        if (isGone) Object.Active = false;
    }

    protected override void Frame()
    {
        if (isGone || isWalkingAway || room.isLiveMonsters) return;
        if (PlayerManager.instancePlayer is not { isDead: false } hero) return;
        bool isInFront = Position.Y - hero.Position.Y is >= 0 and <= FrontDistance;
        if (isInFront && MathF.Abs(hero.Position.X - Position.X) <= SideDistance) WalkAwayTogether();
    }

    /// <summary>Lets all such trees of the room go, one after the other, this one first.</summary>
    void WalkAwayTogether()
    {
        remark.Run(this);
        Frogs.Hush(room, seconds: 8);
        float wait = 0;
        foreach (var leg in room.Object.AllBelow<Striding>().OrderBy(it => Vector2.Distance(it.Position, Position)))
        {
            leg.isWalkingAway = true;
            leg.StartRoutine(leg.WalkAway(wait));
            wait += LegInterval;
        }
    }

    IEnumerator<Wait> WalkAway(float wait)
    {
        yield return Wait.Seconds(wait);
        var picture = Get<SpriteRenderer>()!;
        var from = Position;
        SoundManager.PlayAt("effects/tree_crack", from);
        yield return Wait.During(ShakeTime, t => Position = from + new Vector2(MathF.Sin(t * 45) > 0 ? PixelHelper.pixelSizeOfUnit : 0, 0));
        Tread(from);
        picture.Sprite = Sheet.Load("world/jungle").Sprites["cypress_leg"];
        for (int i = 0; i < Steps; i++)
        {
            yield return Wait.During(StepTime, t =>
            {
                float eased = t * t * (3 - 2 * t);
                Position = PixelHelper.SnapToPixel(from + step * eased + new Vector2(0, StepHeight * MathF.Sin(MathF.PI * eased)));
                if (i == Steps - 1) picture.Colour = Colour.White with { A = 1 - t };
            });
            from += step;
            Tread(from);
            yield return Wait.Seconds(RestTime);
        }
        Object.Active = false;
    }

    static void Tread(Vector2 place)
    {
        foreach (float x in (float[])[-0.7f, 0, 0.7f]) Blast.Show(HitEffects.OfRoll(FloorType.Water), place + new Vector2(x, 0));
        SoundManager.PlayAt("effects/splash", place);
        SoundManager.PlayAt("effects/great_step", place);
        CameraManager.Instance?.Shake(force: 1, time: 0.35f);
    }

    protected override void SwitchedOff()
    {
        if (!isWalkingAway) return;
        isGone = true;
        Object.Active = false;
    }
}
