namespace LanternsBelow;

/// <summary>One behaviour of a hero.</summary>
public abstract class UnitPlayerState : UnitState
{
    protected readonly UnitPlayer player;

    protected UnitPlayerState(UnitPlayer player) => changerState = this.player = player;

    protected void PlaySound(AudioClip[] clips) => player.unitSfx?.PlaySound(clips);

    protected void ReloadEmptyGun()
    {
        if (player.rangedWeapon is { parameters.currentAmmoCount: 0 } gun) gun.StartReload();
    }
}
