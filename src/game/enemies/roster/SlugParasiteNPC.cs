namespace LanternsBelow;

/// <summary>The harmless slug that leaves an infected hero, and runs away.</summary>
public sealed class SlugParasiteNPC : Unit
{
    const float RunAwayTime = 3; // seconds after which it is gone
    const float RunAwayDistance = 20; // tiles to where it runs: out of the picture

    public static readonly Template Template = new("NPC/SlugParasite", it =>
    {
        var sprite = it.AddStandingSprite();
        it.Add(new SlugParasiteNPC { mainSprite = sprite, anim = it.Add(new Animator(new("creatures/slugparasite"))), sfx = it.Add(EnemyRace.Mutant.Voice()) });
    });

    public Animator anim = null!;
    public UnitSFX sfx = null!;
    public SpriteRenderer mainSprite = null!;

    protected override void Wake() => type = UnitType.NPC;
    protected override void FirstFrame() => StartRoutine(RunAway());

    IEnumerator<Wait> RunAway()
    {
        anim.SetBool("Move", true);
        var sound = sfx.PlaySound(SoundClipType.Chase);
        float angle = Rng.Real(0, 360);
        var endPoint = AngleHelper.GetPos(Position, angle, RunAwayDistance);
        mainSprite.FlipX = AngleHelper.Angle2Direction(angle) == Direction4.Left;
        for (float time = 0; time < RunAwayTime; time += Time.Delta)
        {
            var rest = endPoint - Position;
            Position += rest.Normalized() * Math.Min(PlayerManager.Inst!.parasiteSpeed * Time.Delta, rest.Length());
            yield return Wait.Frame;
        }
        if (sound != null) sfx.StopLoopingSound(sound);
        Object.Destroy();
    }

    /// <summary>Removes it when the room is left.</summary>
    protected override void SwitchedOff() => Object.Destroy();
}
