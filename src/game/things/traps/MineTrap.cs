namespace LanternsBelow;

/// <summary>Explodes once, when a unit steps on it or when it is shot.</summary>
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
