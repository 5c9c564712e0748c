namespace LanternsBelow;

/// <summary>Leaves one or two of its puddles when the barrel breaks.</summary>
public sealed class AcidBarrel : Component
{
    const float Reach = 1; // tiles from the barrel to a puddle

    public Template[] acids = [];
    public Action OnExplosion = () => { };

    /// <summary>Empties the barrel, since the acid was let out.</summary>
    public void RunDry()
    {
        acids = [];
        foreach (var light in Object.AllBelow<Lamp>(inactiveToo: true)) light.Object.Active = false;
    }

    protected override void Wake() => Get<RoomProperty>()!.OnDestroy += Explosion;

    public void Explosion()
    {
        OnExplosion();
        if (acids.Length == 0 || Object.GetAbove<Room>() is not { } room) return;
        SoundManager.PlayAt("effects/acid_hiss", Position);
        int count = acids.Length == 1 ? 1 : Rng.Int(1, acids.Length);
        for (int i = 0; i < count; i++)
            acids[i].Instantiate(PixelHelper.SnapToPixel(Position + new Vector2(Rng.Real(-Reach, Reach), Rng.Real(-Reach, Reach))),
                parent: room.stainsContainer);
    }
}
