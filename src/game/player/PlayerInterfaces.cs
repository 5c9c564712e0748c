namespace LanternsBelow;

/// <summary>The properties of a hero's roll.</summary>
public interface IFlipProps
{
    /// <summary>The longest roll, in tiles.</summary>
    float DistanceFlip { get; set; }
    float SpeedFleep { get; set; }

    /// <summary>The least number of seconds that a roll takes.</summary>
    float minTimeFlip { get; set; }
}

/// <summary>A hero who can shoot in one direction while he walks in another.</summary>
public interface IBackwardsMove
{
    bool isBackwardsMove { get; set; }
}

/// <summary>A unit that tells whether wind and currents can move it now.</summary>
public interface IPhysicsStatus
{
    bool isEnablePhysics { get; }
}

/// <summary>An ability that tells whether it could begin now.</summary>
public interface IPlayerSpellAvialable
{
    bool isAvailable { get; }
}

/// <summary>The three abilities of a hero, in the order of the touch buttons. That of the keys is another, see <see cref="ISpelIndex"/>.</summary>
public interface IPlayerSpells
{
    IPlayerSpellAvialable spell1 { get; set; }
    IPlayerSpellAvialable spell2 { get; set; }
    IPlayerSpellAvialable spell3 { get; set; }
}

/// <summary>An ability, and the number of the key that begins it: 0, 1 or 2.</summary>
public interface ISpelIndex
{
    int spellIndex { get; set; }
}
