namespace LanternsBelow;

/// <summary>Sends a shot at the hero that does no damage by itself, but has effects on him.</summary>
public sealed class ProjectileCast : NewSpell
{
    const float Range = 100; // tiles: it flies until it meets something

    static Collider[] walls = new Collider[1];

    public Template projectileTemplate = null!;
    public float projectileSpeed = 8; // tiles a second
    public bool isPlayerSpell; // a spell that belongs to a hero: it does nothing, since only enemies cast this kind
    public AudioClip[] castSound = [];

    public override void Execute(Vector2 castPosition)
    {
        if (isPlayerSpell || PlayerManager.instancePlayer is not { } player) return;
        var from = castPosition != default ? castPosition : Position + UnitParts.Chest;
        if (Physics.OverlapCircle(from, 0.1f, Layers.Wall, walls) > 0) from.Y = Position.Y + UnitParts.Chest.Y; // the hands are in a wall
        var target = player.Center + UnitParts.Chest;
        Bullet.Launch(projectileTemplate, from, AngleHelper.Vector2EulerZ(target - from)).Initialize(projectileSpeed, Range, [], specialEffects);
        Object.GetAbove<UnitSFX>()?.PlaySound(castSound);
    }
}
