namespace LanternsBelow;

/// <summary>The light around a hero, which grows and dims with his sight.</summary>
public abstract partial class UnitPlayer
{
    Lamp? movingLight;
    float iniLightRadius, iniMovingLightIntensity; // with his usual sight
    float curSight;

    void InitLight()
    {
        movingLight = Object.Find("MovingLight")?.Get<Lamp>();
        iniLightRadius = movingLight?.Radius ?? 0;
        iniMovingLightIntensity = movingLight?.Intensity ?? 0;
        curSight = baseStats.sight;
    }

    void ModifySight(float value)
    {
        if (value == 0 || value == curSight) return;
        curSight = value;
        float ratio = value / baseStats.sight;
        movingLight?.Radius = iniLightRadius * ratio;
        movingLight?.Intensity = iniMovingLightIntensity * ratio;
    }
}
