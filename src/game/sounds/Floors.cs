namespace LanternsBelow;

/// <summary>The sound of steps on each floor.</summary>
public sealed class FootstepSettings : DataAsset
{
    public static readonly Asset<FootstepSettings> Asset = new("Audio/FootstepSettings", () => new());

    /// <summary>The steps of all heroes.</summary>
    public readonly Dictionary<FloorType, AudioClip[]> detectiveFootsteps = new()
    {
        [FloorType.Wood] = AudioClip.LoadTakes("effects/step_wood"),
        [FloorType.Stone] = AudioClip.LoadTakes("effects/step_stone"),
        [FloorType.Earth] = AudioClip.LoadTakes("effects/step_grass"),
        [FloorType.Metal] = AudioClip.LoadTakes("effects/step_metal"),
        [FloorType.Carpet] = AudioClip.LoadTakes("effects/step_carpet"),
        [FloorType.Water] = AudioClip.LoadTakes("effects/step_water"),
        [FloorType.Sand] = AudioClip.LoadTakes("effects/step_sand"),
        [FloorType.Snow] = AudioClip.LoadTakes("effects/step_snow"),
    };
}

/// <summary>Gives a thing on the floor, such as a rug, the sound of steps on it.</summary>
public sealed class FloorObjectSoundHelper : Component
{
    public FloorType floorType;
}

/// <summary>Raises an event when the hero steps on another kind of floor.</summary>
public sealed class FloorSurfaceDetector : Component
{
    public event Action<FloorType> onSurfaceChange = _ => { };

    FloorType lastFloorType;
    int lastSortLayerID; // the sorting layer of what the hero steps on: a rug covers the floor under it

    public static FloorSurfaceDetector AddTo(SceneObject hero)
    {
        var feet = hero.AddChild("Feet");
        feet.Add(new CircleCollider { Radius = 0.1f, IsTrigger = true });
        return feet.Add<FloorSurfaceDetector>();
    }

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (other.Object.Layer != Layers.SoundSurface || other.Get<FloorObjectSoundHelper>() is not { } floor) return;
        int layer = other.Get<SpriteRenderer>()?.SortingLayer ?? Sorting.Floor; // shallows are part of the floor
        if (layer < lastSortLayerID || floor.floorType == lastFloorType) return;
        lastFloorType = floor.floorType;
        lastSortLayerID = layer;
        onSurfaceChange(lastFloorType);
    }

    protected override void ContactEnded(Collider mine, Collider other)
    {
        if (other.Object.Layer != Layers.SoundSurface || other.Get<FloorObjectSoundHelper>()?.floorType != lastFloorType) return;
        lastFloorType = FloorType.None;
        lastSortLayerID = 0;
        onSurfaceChange(FloorType.None);
    }
}
