namespace LanternsBelow;

/// <summary>Shows the weapon in hand.</summary>
public sealed class WeaponWindowManager : Component
{
    public Image weaponImage = null!;

    public static WeaponWindowManager Build(SceneObject window)
    {
        var image = window.AddImage("Weapon", null, Rect.At(new(0, 0.5f), new(32, 0), new(96, 96)));
        image.KeepsShape = true;
        return window.Add(new WeaponWindowManager { weaponImage = image });
    }

    public void DrawWeapon()
    {
        var player = PlayerManager.instancePlayer;
        weaponImage.Sprite = player?.rangedWeapon is { } gun ? gun.parameters.weaponImage : player?.Get<MeleeWeapon>()?.parameters.weaponImage;
        weaponImage.Enabled = weaponImage.Sprite != null;
        Get<Rect>()!.Size = new(player?.rangedWeapon != null ? 384 : 160, 136); // without a gun, there are no cartridges to show
    }
}
