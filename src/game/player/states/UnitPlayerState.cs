namespace LanternsBelow;

/// <summary>One behaviour of a hero.</summary>
public abstract class UnitPlayerState : UnitState
{
    protected readonly UnitPlayer player;

    protected UnitPlayerState(UnitPlayer player) => changerState = this.player = player;

    protected void PlaySound(AudioClip[] clips) => player.unitSfx?.PlaySound(clips);

    /// <summary>Reloads an empty gun. Usually the clip of the last shot does so at its end, but a punch may have interrupted it.</summary>
    protected void ReloadEmptyGun()
    {
        if (player.rangedWeapon is { parameters.currentAmmoCount: 0 } gun) gun.StartReload();
    }
}
