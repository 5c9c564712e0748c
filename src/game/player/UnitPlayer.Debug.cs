namespace LanternsBelow;

/// <summary>What developers do to a hero.</summary>
public abstract partial class UnitPlayer
{
    /// <summary>Whether the hero loses no health.</summary>
    public static bool debugInvulnerability;

    public void DebugDie(DamageType reason) => SetDamage(new(reason, 10000), Position);
    public void DebugAddMaddness(float value) => SetEffect(new Damage(DamageType.Mental, value), Position);

    /// <summary>Gives the hero an effect for each key of the number pad.</summary>
    void DebugEffects()
    {
        if (Quoxle.isOpen) return; // the keys write into the console
        Try(Key.Keypad1, () => Lasting(DamageType.Fire, 0.25f, 15));
        Try(Key.Keypad2, () => Lasting(DamageType.Ice, 0.25f, 5));
        Try(Key.Keypad3, () => Lasting(DamageType.Physical, 1, 5));
        Try(Key.Keypad4, () => Lasting(DamageType.Acid, 0.25f, 5));
        Try(Key.Keypad5, () =>
            new EffectFactory
            {
                effectType = SpecialEffectType.ModifyStat, stat = UnitStat.Health, duration = 5, value = 1, isPeriodic = true, isInstant = true,
            }.GetEffect(1));
        Try(Key.Keypad6, () => new Invisibility { duration = 5 });
        Try(Key.Keypad7, () => new Freeze(2));
        Try(Key.Keypad8, () => new Stun { duration = 5, value = 50 });
        Try(Key.Keypad9, () => new SafeRoomEscape());

        void Try(Key key, Func<ISpecialEffect?> make)
        {
            if (Input.IsPressed(key) && make() is { } effect) SetEffect(effect, Position);
        }

        static Damage Lasting(DamageType type, float value, int duration) => new(type, value) { isPeriodic = true, duration = duration };
    }
}
