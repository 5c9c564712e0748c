namespace LanternsBelow;

/// <summary>The light and sound with which an enemy appears or vanishes.</summary>
public sealed class EnemyTeleportationViewEffect : Component
{
    public static readonly Template Template = new("Effects/EnemyTeleportation", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Effects });
        it.Add(new Lamp { Colour = new(0.9f, 0.4f, 1.4f), Radius = 3, HasShadows = false });
        it.Add<ClipPlayer>().Play(StatusClips.Load("world/statuses", "teleport"));
        it.Add(new EnemyTeleportationViewEffect { sound = AudioClip.LoadTakes("effects/teleport") });
    });

    public AudioClip[] sound = [];

    /// <summary>Shows one from the zone's pool.</summary>
    public static EnemyTeleportationViewEffect Show(Template template, Vector2 at)
    {
        var effect = ZoneManager.instance!.pool.GetObject<EnemyTeleportationViewEffect>(template);
        effect.Position = at;
        effect.StartEffect();
        return effect;
    }

    public void StartEffect()
    {
        Get<ClipPlayer>()!.Restart();
        SoundManager.PlayAt(sound, Position);
    }

    public void FinishEffect() => Object.Active = false;

    protected override void Wake() => Get<ClipPlayer>()!.Finished = FinishEffect;
}
