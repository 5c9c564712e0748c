namespace LanternsBelow;

/// <summary>Makes the last double roll or teleport half a second after the hero, and then stand still for a moment.</summary>
public sealed class CopiesHero : Component
{
    const float CopyDelay = 0.5f, DazeTime = 1.1f; // seconds
    const float RestTime = 2.6f; // seconds from one copy until the next can begin
    const float LastHealth = 20; // the health at which the double asks a last question

    UnitPlayer? hero;
    UnitEnemy self = null!;
    double restsUntil;

    protected override void Wake()
    {
        self = Get<UnitEnemy>()!;
        hero = PlayerManager.instancePlayer;
        hero?.OnRollBegin += Copy;
    }

    /// <summary>Lets the double ask his last question, after which he copies nothing more.</summary>
    protected override void Frame()
    {
        if (self.isDead || self.unitStatsManager.health.Value > LastHealth) return;
        GameUIMessages.DisplayUnitText(Texts.WhatIsItLike, Colour.White, Object);
        Object.Remove(this);
    }

    void Copy()
    {
        if (Time.Now < restsUntil || self.isDead) return;
        restsUntil = Time.Now + RestTime;
        StartRoutine(Follow());

        IEnumerator<Wait> Follow()
        {
            yield return Wait.Seconds(CopyDelay);
            if (self.isDead) yield break;
            if (self.states.Find(it => it is DoubleRoll or DoubleTeleport) is { } trick) self.ChangeState(trick);
            yield return Wait.Seconds(CopyDelay);
            self.Daze(DazeTime);
        }
    }

    protected override void Destroyed() => hero?.OnRollBegin -= Copy;
}
