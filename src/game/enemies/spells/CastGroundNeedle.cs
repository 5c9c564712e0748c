namespace LanternsBelow;

/// <summary>Makes something come out of the floor where the hero stands.</summary>
public sealed class CastGroundNeedle : NewSpell
{
    public Template thornsTemplate = GroundThorn.Roots;
    public bool isPlayerSpell; // a spell that belongs to a hero: it does nothing, since only enemies cast this kind
    public float atackSpeed = 1; // how fast it grows: at 1 it strikes after GroundThorn.AttackTime
    public AudioClip[] castSound = [];

    public override void Execute(Vector2 castPosition)
    {
        if (isPlayerSpell || PlayerManager.instancePlayer is not { } player) return;
        var thorn = thornsTemplate.Instantiate<GroundThorn>(player.Position, parent: ZoneManager.instance?.actualRoom?.Object);
        thorn.Inititalize(allDamage, atackSpeed);
        Object.GetAbove<UnitSFX>()?.PlaySound(castSound);
    }
}
