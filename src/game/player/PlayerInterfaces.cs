namespace LanternsBelow;

/// <summary>How a hero rolls.</summary>
public interface IFlipProps
{
    /// <summary>The longest roll, in tiles.</summary>
    float DistanceFlip { get; set; }
    float SpeedFleep { get; set; }

    /// <summary>The seconds that even the shortest roll takes.</summary>
    float minTimeFlip { get; set; }
}

/// <summary>A hero who can shoot one way while he walks another.</summary>
public interface IBackwardsMove
{
    bool isBackwardsMove { get; set; }
}

/// <summary>Whether wind and the like can move him now.</summary>
public interface IPhysicsStatus
{
    bool isEnablePhysics { get; }
}

/// <summary>Whether a spell could begin now.</summary>
public interface IPlayerSpellAvialable
{
    bool isAvailable { get; }
}

/// <summary>The three things that a hero can do besides, in the order of the touch buttons.</summary>
public interface IPlayerSpells
{
    IPlayerSpellAvialable spell1 { get; set; }
    IPlayerSpellAvialable spell2 { get; set; }
    IPlayerSpellAvialable spell3 { get; set; }
}

/// <summary>A spell that begins when the player chooses its number.</summary>
public interface ISpelIndex
{
    int spellIndex { get; set; }
}
