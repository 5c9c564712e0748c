namespace LanternsBelow;

/// <summary>A blast that other code sets off, as often as it likes.</summary>
public class ExplosionComponent : Component
{
    public float radius = 1.5f;
    public Layer hitMask = Layers.Player | Layers.Enemy | Layers.Item;
    public List<Damage> allDamage = [];
    public List<EffectContainer> specialEffects = [];
    public VibrationSetting? vibrationSetting;
    public Template? explosionViewTemplate = Explosions.View;
    public AudioClip[] explosionSound = AudioClip.LoadTakes("effects/explosion");

    public virtual void Explode()
    {
        SoundManager.PlayAt(explosionSound, Position);
        Blast.Show(explosionViewTemplate, Position);
        foreach (var unit in Blast.FindUnits(Position, radius, hitMask))
            if (IsHit(unit)) Hit(unit);
        if (vibrationSetting is { lifeTimeSc: > 0 } rumble) GlobalInputManager.Vibration(rumble.intensity, rumble.lifeTimeSc);
    }

    protected virtual bool IsHit(Unit unit) => true;

    /// <summary>Hurts a unit. The hero is pushed away from the centre, and hurt less the further away he is.</summary>
    void Hit(Unit unit)
    {
        foreach (var damage in allDamage)
            if (unit is UnitPlayer hero) hero.SetDamage(damage.isPeriodic ? damage : Blast.Weaken(damage, hero, Position, radius), this);
            else unit.SetDamage(damage, this, unit.Position);
        unit.SetEffects(specialEffects, this);
    }
}
