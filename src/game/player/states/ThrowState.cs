namespace LanternsBelow;

/// <summary>Throws the item in the special slot.</summary>
public sealed class ThrowState(UnitPlayer player, float throwRange) : ReleaseState(player, "Throw", EnergyNeeded)
{
    const float EnergyNeeded = 5; // for a throw, which uses none of it up

    Vector2 throwVector;

    public override bool isAvailable => isLoaded && energy >= EnergyNeeded && isRested;

    public override void Start()
    {
        throwVector = Aim();
        player.faceDirection = AngleHelper.Vector2Direction4(throwVector);
        Throw();
    }

    protected override void LetGo(SceneObject thing)
    {
        player.NoteAttack();
        thing.Get<IThrowable>()?.Throw(throwVector, throwRange);
    }
}
