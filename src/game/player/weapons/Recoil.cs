namespace LanternsBelow;

/// <summary>Lets the player feel a shot: camera and gamepad shake, and a heavy shot pushes the hero back.</summary>
static class Recoil
{
    const float KickOfDamage = 0.015f; // tiles that the camera moves, for each point of damage
    const float LeastKick = 3 * KickOfDamage; // tiles, however weak the shot is
    const float MostKick = 0.2f; // tiles, however strong it is

    const float VibrationOfDamage = 0.05f; // strength, for each point of damage; 1 is the most that a gamepad can do
    const float MostVibration = 0.6f;
    const float VibrationTime = 0.06f; // seconds

    const float HeavyShot = 10; // damage above which a shot pushes the hero back
    const float ForceOfDamage = 12; // for each point above that
    const float FallDistance = 0.6f; // tiles that must be free behind the hero

    static readonly Collider[] behind = new Collider[1];

    /// <param name="damage">of the whole shot</param>
    public static void Feel(UnitPlayer hero, Vector2 shotDirection, float damage)
    {
        var backwards = -shotDirection;
        CameraManager.Instance?.Kick(backwards * Math.Clamp(damage * KickOfDamage, LeastKick, MostKick));
        GlobalInputManager.Vibration(Math.Min(MostVibration, damage * VibrationOfDamage), VibrationTime);
        if (damage <= HeavyShot) return;
        bool isAtWall = Physics.OverlapCircle(hero.Position + backwards * FallDistance, FallDistance, Layers.Wall | Layers.Border, behind) > 0;
        if (!isAtWall) hero.body.AddForce(backwards * (damage - HeavyShot) * ForceOfDamage); // else a door there might hurt him
    }
}
