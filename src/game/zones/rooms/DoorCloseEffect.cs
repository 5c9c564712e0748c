namespace LanternsBelow;

/// <summary>
/// The lock that is seen on a door during a fight: a large sign with small ones (pentagrams) around it, which glow and hurt a hero who touches them. After the
/// fight it fades, and then the door opens.
/// </summary>
public sealed class DoorCloseEffect : Component
{
    const float FadeSeconds = 0.5f; // in which it appears, or is gone
    const float AttackPause = 1; // seconds until it hurts the hero again
    const int CountActivePentagrams = 3; // how many of the small signs burn at the same time

    static OnceInStory explained = new(); // whether the hero has said what a lock is

    public Damage damage = new(DamageType.Mental, 1);
    public Vector2[] anchors = []; // the places where small signs may burn, seen from the middle of the lock

    SpriteRenderer sign = null!; // the large one
    DoorSpell spell = null!; // the arms, mouths and eyes that belong to the lock
    DoorPentagram[] pentagrams = null!; // the small signs; more than ever burn at once
    Lamp lamp = null!;
    Colour light; // the colour of the lamp when it is brightest

    float shown; // how much of the lock is seen, from 0 to 1
    Action? callback; // called when the lock has faded; set only while it fades
    float nextAttackAt; // when it may hurt the hero again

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

    /// <summary>Lets a lock that was about to fade come back, since a new enemy has come.</summary>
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
        string[] pictures = DoorPentagram.Frames; // the sign draws itself with the pictures of the small ones
        int picture = Math.Min(pictures.Length - 1, (int)(shown * pictures.Length));
        sign.Sprite = Sheet.Load("world/doors").Sprites[pictures[picture]];
        sign.Colour = new(1, 1, 1, 0.75f * pulse);
        ShowPentagrams(pulse);
        if (shown > 0 || callback is not { } then) return;
        callback = null;
        then();
    }

    void ShowPentagrams(float brightness)
    {
        int burning = 0;
        foreach (var pentagram in pentagrams)
        {
            if (isFading) pentagram.FinishAnim();
            pentagram.Show(brightness);
            if (pentagram.IsBurning) burning++;
        }
        bool isOneMissing = burning < CountActivePentagrams;
        if (isOneMissing && shown == 1 && !isFading) StartPentagram();
    }

    /// <summary>Lets a small sign begin to burn in a random place. If one burns there already, it is tried again in the next frame.</summary>
    void StartPentagram()
    {
        int anchor = ShowDice.Int(0, anchors.Length);
        DoorPentagram? free = null;
        foreach (var pentagram in pentagrams)
        {
            if (!pentagram.IsBurning) free = pentagram;
            else if (pentagram.Anchor == anchor) return;
        }
        free?.StartAnim(anchor, anchors[anchor], speed: ShowDice.Real(7, 13), lifetime: ShowDice.Real(1.2f, 2.8f));
    }

    protected override void ContactStayed(Collider mine, Collider other)
    {
        bool canAttack = shown == 1 && Time.Now >= nextAttackAt;
        if (!canAttack || !Feet.AreHeros(other)) return;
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
