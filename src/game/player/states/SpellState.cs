namespace LanternsBelow;

/// <summary>An ability of the hero. It costs energy, and begins when the player presses its key.</summary>
public abstract class SpellState(UnitPlayer player) : UnitPlayerState(player), ISpelIndex, IPlayerSpellAvialable
{
    /// <summary>A mouse that is nearer to the hero than this does not aim. In pixels of the game's pictures; the screen is 480 of them wide.</summary>
    public const float MouseDeadZone = 12.5f;

    /// <summary>The number of the ability's key, from 0 to 2.</summary>
    public int spellIndex { get; set; }

    /// <summary>Whether the screen shows the ability as ready. Most need a little more energy for that than to begin.</summary>
    public virtual bool isAvailable => isReady && energy > cost;

    /// <summary>Whether the player wants the ability and it can begin now. Tells the player when only the energy is missing.</summary>
    public override bool isCanTransition => isReady && isSelected && HasEnergy(cost);

    protected virtual float cost => 0; // energy
    protected virtual bool isReady => true;

    public virtual bool usesUpItem => false; // whether it takes an item from the special slot
    public virtual bool removesParasites => false; // then a hint names the ability while parasites cling to the hero

    /// <summary>The number of the text for what the key does next, if that is not the name of the ability.</summary>
    public virtual int? NextName => null;

    protected bool isSelected => player.input.spell == spellIndex;
    protected float energy => player.playerStatsManager.energy.Value;

    /// <summary>Returns whether the hero has enough energy, and tells the player if not.</summary>
    protected bool HasEnergy(float cost)
    {
        if (energy >= cost) return true;
        LowEnergyMessage.Send(player.heroType);
        return false;
    }

    protected void Spend(float cost) => player.playerStatsManager.AddStatValue(UnitStat.Energy, -cost);

    /// <summary>The direction in which the player aims, or else the one in which the hero looks.</summary>
    protected Vector2 Aim(float mouseDeadZone = MouseDeadZone)
    {
        bool isMouseAiming = GlobalInputManager.HasMouse && player.input.attack == Direction4.None;
        float deadZone = isMouseAiming ? mouseDeadZone : 0;
        var aim = player.input.attackVector;
        return aim.Length() > deadZone ? aim.Normalized() : AngleHelper.Direction2Vector(player.faceDirection);
    }
}
