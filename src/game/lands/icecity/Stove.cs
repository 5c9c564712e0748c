namespace LanternsBelow;

/// <summary>A stove that can be lit by hand, and that a snowball puts out. Its clock ticks, so that it is found in the dark.</summary>
public sealed class Stove : Component, IInteractiveItem, ISavedThing
{
    const float LightingTime = 1;

    public SceneObject fire = null!;

    bool isBeingLit;

    public bool isLit { get => fire.Active; set => fire.Active = value; }
    public bool isActivate => isLit || isBeingLit; // true: cannot be used

    public string[] savedState
    {
        get => [isLit ? "lit" : "out"];
        set
        {
            if (value is ["lit"] or ["out"]) isLit = value is ["lit"];
        }
    }

    public void Use(UnitPlayer player)
    {
        if (isActivate) return;
        isBeingLit = true;
        SoundManager.PlayAt("effects/ignite", Position);
        After(LightingTime, Light);

        void Light()
        {
            isBeingLit = false;
            isLit = true;
            this.Outline(false);
        }
    }

    public void GoOut()
    {
        if (!isLit) return;
        isLit = false;
        SoundManager.PlayAt("effects/steam", Position);
    }

    protected override void SwitchedOff() => isBeingLit = false;
}

/// <summary>Snow that puts out all stoves near it.</summary>
public sealed class Snuffs : Component
{
    const float Reach = 1.5f; // tiles

    protected override void SwitchedOn()
    {
        foreach (var stove in Object.GetAbove<Room>()?.roomPropsContainer.AllBelow<Stove>() ?? [])
            if (Vector2.Distance(stove.Position, Position) < Reach) stove.GoOut();
    }
}
