namespace LanternsBelow;

/// <summary>What a hero can do besides walking and shooting. It costs energy, and begins when the player chooses it.</summary>
public abstract class SpellState(UnitPlayer player) : UnitPlayerState(player), ISpelIndex, IPlayerSpellAvialable
{
    /// <summary>How near to the hero a mouse points nowhere: of the 480 points across the picture, so 50 pixels of a large screen.</summary>
    public const float MouseDeadZone = 12.5f;

    public int spellIndex { get; set; }
    public abstract bool isAvailable { get; }

    /// <summary>Whether it uses up a thing that he carries.</summary>
    public virtual bool isSpending => false;

    /// <summary>Whether whatever clings to him falls off.</summary>
    public virtual bool isRelief => false;

    /// <summary>What its key does next, where that is something else than to begin it.</summary>
    public virtual int? NextName => null;

    protected bool isSelected => player.input.spell == spellIndex;
    protected float energy => player.playerStatsManager.energy.Value;

    /// <summary>Tells whether there is energy enough, and if not, the player too.</summary>
    protected bool HasEnergy(float cost)
    {
        if (energy >= cost) return true;
        LowEnergyMessage.Send(player.heroType);
        return false;
    }

    protected void Spend(float cost) => player.playerStatsManager.AddStatValue(UnitStat.Energy, -cost);

    /// <summary>The way that the player points; else the way he looks. The mouse points nowhere while it lies on him.</summary>
    protected Vector2 Aim(float mouseDeadZone = MouseDeadZone)
    {
        bool isMouse = GlobalInputManager.currentInputDeviceType == InputDeviceType.Keyboard && player.input.attack == Direction4.None;
        var way = player.input.attackVector;
        return way.Length() > (isMouse ? mouseDeadZone : 0) ? way.Normalized() : AngleHelper.Direction2Vector(player.faceDirection);
    }
}
