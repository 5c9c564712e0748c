namespace LanternsBelow;

/// <summary>Throws the item in the special slot.</summary>
public sealed class ThrowState(UnitPlayer player, float throwRange) : ReleaseState(player, "Throw")
{
    const float EnergyNeeded = 5;

    Vector2 throwVector;

    public override bool isAvailable => isLoaded && energy >= EnergyNeeded && Time.Now > lastTime + WaitTime;
    public override bool isCanTransition => !isThrowing && isSelected && (isLoaded ? isAvailable : RefuseEmpty(EnergyNeeded));

    public override void Start()
    {
        throwVector = Aim();
        player.faceDirection = AngleHelper.Vector2Direction4(throwVector);
        Throw();
    }

    protected override void LetGo(SceneObject thing)
    {
        player.Betray();
        thing.Get<IThrowable>()?.Throw(throwVector, throwRange);
    }
}
