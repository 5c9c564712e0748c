namespace LanternsBelow;

/// <summary>Explodes under the first foot, or when it is shot; once.</summary>
public sealed class MineTrap : Trap
{
    public Action OnDetonate = () => { };

    bool isDetonate;

    public void Detonate()
    {
        if (isDetonate) return;
        isDetonate = true;
        Get<ExplosionComponent>()!.Explode();
        OnDetonate();
        Object.Active = false;
    }

    protected override void Wake()
    {
        base.Wake();
        Get<RoomProperty>()?.OnDestroy += Detonate;
    }

    protected override void Run()
    {
        if (!IsPlayerInvulnerable()) Detonate();
    }
}
