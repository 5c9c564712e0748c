namespace LanternsBelow;

/// <summary>A seat on a long arm. When it is used the arm swings round once, and throws over all units but the user.</summary>
public sealed class DuckingStool : Component, IInteractiveItem
{
    const float ArmLength = 4.2f, ArmRadius = 0.45f; // tiles: how far it reaches, and how far to its sides it strikes
    const float TurnTime = 1.1f, RestTime = 5; // seconds
    const int ArmPictures = 24;

    readonly List<Unit> struck = [];
    SpriteRenderer stool = null!, arm = null!;
    double readyAt;

    public bool isActivate => Time.Now < readyAt; // true: cannot be used

    public void Use(UnitPlayer player)
    {
        if (isActivate) return;
        readyAt = Time.Now + TurnTime + RestTime;
        this.Outline(false);
        StartRoutine(Sweep(player));
    }

    protected override void Wake()
    {
        stool = Get<SpriteRenderer>()!;
        arm = Object.AddChild("Arm").Add(new SpriteRenderer { SortingLayer = Sorting.Effects, Enabled = false });
    }

    protected override void SwitchedOff() => ShowArm(isSwinging: false);

    IEnumerator<Wait> Sweep(UnitPlayer user)
    {
        struck.Clear();
        struck.Add(user); // the arm spares its user
        SoundManager.PlayAt("effects/gate_groan", Position);
        ShowArm(isSwinging: true);
        yield return Wait.During(TurnTime, part =>
        {
            float turned = part * part; // of the full turn: the arm sets off slowly
            arm.Sprite = StoryThings.Picture($"colony/ducking_arm {(int)(turned * ArmPictures) % ArmPictures}");
            var direction = AngleHelper.DegreeToVector(360 * turned);
            for (float distance = 1; distance <= ArmLength; distance += 0.8f) Strike(Position + direction * distance, new(-direction.Y, direction.X));
        });
        ShowArm(isSwinging: false);
    }

    void ShowArm(bool isSwinging)
    {
        stool.Sprite = StoryThings.Picture(isSwinging ? "colony/ducking_post" : "colony/ducking_stool");
        arm.Enabled = isSwinging;
    }

    void Strike(Vector2 at, Vector2 push)
    {
        foreach (var unit in Blast.FindUnits(at, ArmRadius, Layers.Player | Layers.Enemy))
        {
            if (struck.Contains(unit)) continue;
            struck.Add(unit);
            unit.SetDamage(new(DamageType.Physical, 5), this, at);
            unit.SetEffect(new Push { value = 400, vector = push, useVector = true }, at);
            SoundManager.PlayAt("effects/splash", at);
        }
    }
}
