namespace LanternsBelow;

/// <summary>A stone that appears over a unit, falls where its shadow is, hurts the units there and rises again. It fades when they have left.</summary>
public sealed class StoneTrap : Trap
{
    public float dropTime = 0.25f; // seconds of the fall, and as many until the stone is up again
    public float deactivateTime = 1; // seconds for which it is seen after the last unit has left
    public float stoneFadeInOutTime = 0.3f; // seconds in which it appears or fades
    public float heightExcessCoef = 1.2f; // after the first fall it rises so many times as high
    public SceneObject stone = null!, shadow = null!;

    SpriteRenderer picture = null!;
    float usualHeight; // tiles at which the stone hangs when it appears
    float height; // tiles to which it rises now
    double shownUntil;
    bool isShowing;

    protected override void Wake()
    {
        base.Wake();
        picture = stone.Get<SpriteRenderer>()!;
        usualHeight = stone.LocalPosition.Y;
    }

    protected override void SwitchedOn() => Hide();

    public override void Deactivate()
    {
        base.Deactivate();
        Hide();
    }

    protected override void Run()
    {
        if (IsPlayerInvulnerable()) return;
        Appear(Time.Now + deactivateTime);
        base.Run();
    }

    public override void Warn()
    {
        base.Warn();
        Appear(Time.Now + 2 * deactivateTime); // longer, since the stone has yet to fall
    }

    void Appear(double until)
    {
        shownUntil = until;
        if (isShowing) return;
        StopRoutines(); // the stone may be fading out
        isShowing = true;
        height = usualHeight;
        stone.Active = shadow.Active = true;
        StartRoutine(Wait.During(stoneFadeInOutTime, SetOpacity));
    }

    protected override void Frame()
    {
        if (!isShowing || Time.Now < shownUntil) return;
        isShowing = false;
        StartRoutine(Wait.During(stoneFadeInOutTime, t => SetOpacity(1 - t)), Hide);
    }

    protected override void Strike() => StartRoutine(DropStone());

    IEnumerator<Wait> DropStone()
    {
        yield return Wait.During(dropTime, t => MoveStone(1 - t));
        SetDamageToUnit();
        PlaySound(sounds);
        Blast.Show(Blast.Dust, Position);
        CameraManager.Instance?.Shake(1, time: 0.2f);
        height = usualHeight * heightExcessCoef;
        yield return Wait.During(dropTime, MoveStone);
    }

    /// <param name="up">the height of the stone, from 0 on the floor to 1</param>
    void MoveStone(float up)
    {
        stone.LocalPosition = new(stone.LocalPosition.X, MathF.Sin(up * MathF.PI / 2) * height);
        shadow.LocalScale = new(2.6f - 1.4f * up);
    }

    void SetOpacity(float opacity) => picture.Colour = Colour.White with { A = opacity };

    void Hide() => isShowing = stone.Active = shadow.Active = false;
}
