namespace LanternsBelow;

/// <summary>The lock of a fight: a sign that draws itself on the door, glows, and hurts a hero who touches it. The door waits until it has faded.</summary>
public sealed class DoorCloseEffect : Component
{
    const float FadeSeconds = 0.5f;
    const float AttackPause = 1; // seconds until it hurts the hero again
    const int CountActivePentagrams = 3; // so many of the small signs burn at once

    static OnceInStory explained = new();

    public Damage damage = new(DamageType.Mental, 1);
    public Vector2[] anchors = []; // where the small signs appear, from the middle of the lock

    SpriteRenderer sign = null!;
    DoorSpell spell = null!;
    DoorPentagram[] pentagrams = null!;
    Lamp lamp = null!;
    Colour light; // of the lamp when it is brightest

    float shown; // how much of the lock is seen, from 0 to 1
    Action? callback; // called when the lock has faded; set only while it fades
    float nextAttackAt;

    bool isFading => callback != null;

    protected override void Wake()
    {
        sign = Object.Find("Sign")!.Get<SpriteRenderer>()!;
        lamp = Object.GetBelow<Lamp>()!;
        spell = Get<DoorSpell>()!;
        light = lamp.Colour;
        pentagrams = [.. Object.AllBelow<DoorPentagram>(inactiveToo: true)];
    }

    protected override void SwitchedOn()
    {
        shown = 0;
        callback = null;
    }

    /// <summary>
    /// Fades out, then calls back. Of several callers only the last one is called. A lock that is still fading in obeys too: otherwise the doors would stay
    /// shut for some seconds after a very short fight.
    /// </summary>
    public void HideEffect(Action callback)
    {
        this.callback = callback;
        spell.RemoveSpell();
    }

    public void StayShut()
    {
        if (isFading) spell.CastAgain();
        callback = null;
    }

    protected override void Frame()
    {
        shown = Math.Clamp(shown + (isFading ? -1 : 1) * Time.Delta / FadeSeconds, 0, 1);
        float pulse = shown * (0.8f + 0.2f * MathF.Sin((float)Time.Now * 4));
        lamp.Colour = Colour.Mix(Colour.Black, light, pulse);
        string[] pictures = DoorPentagram.Frames;
        sign.Sprite = Sheet.Load("world/doors").Sprites[pictures[Math.Min(pictures.Length - 1, (int)(shown * pictures.Length))]];
        sign.Colour = new(1, 1, 1, 0.75f * pulse);
        ShowPentagrams(pulse);
        if (shown > 0 || callback is not { } then) return;
        callback = null;
        then();
    }

    void ShowPentagrams(float brightness)
    {
        int burning = 0;
        foreach (var it in pentagrams)
        {
            if (isFading) it.FinishAnim();
            it.Show(brightness);
            if (it.IsBurning) burning++;
        }
        bool isOneMissing = burning < CountActivePentagrams;
        if (isOneMissing && shown == 1 && !isFading) StartPentagram();
    }

    void StartPentagram()
    {
        int anchor = ShowDice.Int(0, anchors.Length);
        DoorPentagram? free = null;
        foreach (var it in pentagrams)
        {
            if (!it.IsBurning) free = it;
            else if (it.Anchor == anchor) return; // taken: again in the next frame
        }
        free?.StartAnim(anchor, anchors[anchor], speed: ShowDice.Real(7, 13), lifetime: ShowDice.Real(1.2f, 2.8f));
    }

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (!Feet.AreHeros(other) || shown < 1 || Time.Now < nextAttackAt) return;
        nextAttackAt = (float)Time.Now + AttackPause;
        other.Object.GetAbove<UnitPlayer>()?.SetDamage(damage, this);
        Explain();
    }

    /// <summary>Shows what a lock waits for when it has hurt the hero. Once in each story, he also says what the lock is.</summary>
    public static void Explain()
    {
        StillShut.WantsToLeave();
        if (PlayerManager.instancePlayer is { isInvulnerable: false } hero && !UIUnitMessageController.IsBusy(hero.Object))
            explained.Do(() => Tale.Line(Texts.ItBites).Run());
    }
}
