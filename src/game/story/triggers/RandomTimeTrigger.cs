namespace LanternsBelow;

/// <summary>Calls back again and again, at random intervals.</summary>
public sealed class RandomTimeTrigger : Component
{
    public RangedFloat triggerTime = new(1, 5);
    public Action OnTriggerEvent = () => { };

    float currentTime, nextTriggerTime;

    public void RunTriggerEvent()
    {
        OnTriggerEvent();
        currentTime = 0;
        nextTriggerTime = triggerTime.random;
    }

    protected override void FirstFrame() => nextTriggerTime = triggerTime.random;

    protected override void Frame()
    {
        currentTime += Time.Delta;
        if (currentTime >= nextTriggerTime) RunTriggerEvent();
    }
}
