namespace LanternsBelow;

/// <summary>A mine that explodes when an enemy steps on it.</summary>
public sealed class Mine : ExplosiveItem, IDropMine
{
    const float TtlAfterExplosion = 3; // seconds

    static readonly RayHit[] obstacle = new RayHit[1];

    public Layer blockLayer = Layers.Wall | Layers.Border | Layers.Item, activateLayer = Layers.Enemy;
    public float sizeMine = 1; // a factor: larger mines lie further from an obstacle
    public float activationDelay = 0.5f; // seconds

    public AudioClip[] setSounds = AudioClip.LoadTakes("effects/mine_set");

    double activationTime;
    bool isExploding;

    /// <summary>Lays the mine at the target, or before what stands in the way.</summary>
    public void DropMine(Vector2 groundHeroPos, Vector2 targetPos)
    {
        var way = targetPos - groundHeroPos;
        bool isBlocked = Physics.RayCast(groundHeroPos, way, way.Length(), blockLayer, obstacle) > 0;
        // before an obstacle, half of the way to the target stays free
        Position = PixelHelper.SnapToPixel(isBlocked ? obstacle[0].Point - way * sizeMine / 2 : targetPos);
        ttlAfterExplosion = TtlAfterExplosion;
        damageMethodOverride = DamageMethod.MinePlayer;
        isExploding = false;
        activationTime = Time.Now + activationDelay;
        Initialize();
        SoundManager.PlayAt(setSounds, Position);
    }

    public void TriggerExplosion()
    {
        if (isExploding) return;
        isExploding = true;
        Explode();
    }

    protected override void ContactBegan(Collider mine, Collider other) => ContactStayed(mine, other);

    /// <summary>Explodes under an enemy, also if it stood there before the mine was armed, as a pursuer does.</summary>
    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (activateLayer.Has(other.Object.Layer) && Time.Now >= activationTime) TriggerExplosion();
    }
}
