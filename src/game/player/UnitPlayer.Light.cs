namespace LanternsBelow;

/// <summary>The light around a hero, which grows and dims with his sight.</summary>
public abstract partial class UnitPlayer
{
    Lamp? movingLight;
    float iniLightRadius, iniMovingLightIntensity; // of this lamp, while the hero has his usual sight
    float curSight; // tiles

    void InitLight()
    {
        movingLight = Object.Find("MovingLight")?.Get<Lamp>();
        iniLightRadius = movingLight?.Radius ?? 0;
        iniMovingLightIntensity = movingLight?.Intensity ?? 0;
        curSight = baseStats.sight;
    }

    void ModifySight(float newSight)
    {
        if (newSight == 0 || newSight == curSight) return;
        curSight = newSight;
        float ratio = newSight / baseStats.sight;
        movingLight?.Radius = iniLightRadius * ratio;
        movingLight?.Intensity = iniMovingLightIntensity * ratio;
    }
}
