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
