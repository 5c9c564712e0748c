namespace LanternsBelow;

/// <summary>Is called with the events of its object's animation.</summary>
public abstract class AnimationListener : Component
{
    protected Animator? anim { get; private set; }

    protected abstract void Hear(string animationEvent);

    protected override void Wake()
    {
        anim = Get<Animator>() ?? Object.GetBelow<Animator>(inactiveToo: true);
        anim?.Raised += Hear;
    }

    /// <summary>Starts the animation anew, for what comes out of a pool.</summary>
    protected override void SwitchedOn() => anim?.Restart();

    /// <summary>Returns the object to the zone's pool, or destroys it if it did not come from there.</summary>
    protected void Leave()
    {
        if (ZoneManager.instance is { } zone) zone.pool.ReturnObject(Object);
        else Object.Destroy();
    }
}

/// <summary>Runs actions of the template at events of the animation, or removes the object.</summary>
public sealed class AnimationEventHelper : AnimationListener
{
    public Action? FirstEvent, SecondEvent, ThirdEvent;

    public void OnFirstEvent() => FirstEvent?.Invoke();
    public void OnSecondEvent() => SecondEvent?.Invoke();
    public void OnThirdEvent() => ThirdEvent?.Invoke();
    public void DestroyObject() => Object.Destroy();
    public void ReturnToPool() => Leave();

    protected override void Hear(string animationEvent)
    {
        switch (animationEvent)
        {
            case nameof(OnFirstEvent): OnFirstEvent(); break;
            case nameof(OnSecondEvent): OnSecondEvent(); break;
            case nameof(OnThirdEvent): OnThirdEvent(); break;
            case nameof(DestroyObject): DestroyObject(); break;
            case nameof(ReturnToPool): ReturnToPool(); break;
        }
    }
}

/// <summary>A splash that is removed at the end of its animation.</summary>
public sealed class HitSplash : AnimationListener
{
    public void OnHitEnd() => Leave();

    protected override void Hear(string animationEvent)
    {
        if (animationEvent == nameof(OnHitEnd)) OnHitEnd();
    }
}

/// <summary>Dust and sparks where a shot hits a wall.</summary>
public sealed class BulletImpactAnimation : AnimationListener
{
    protected override void Hear(string animationEvent)
    {
        if (animationEvent == "OnAnimationEnd") Leave();
    }
}

/// <summary>Shows how an enemy vanishes or arrives.</summary>
public sealed class EnemyTeleport : AnimationListener
{
    public void OnAnimEnd() => Leave();

    protected override void Hear(string animationEvent)
    {
        if (animationEvent == nameof(OnAnimEnd)) OnAnimEnd();
    }
}
