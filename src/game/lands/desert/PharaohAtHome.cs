namespace LanternsBelow;

/// <summary>
/// The rooms of the Black Pharaoh, a boss who runs away when the hero comes near. A closed reed blind stops him and his spells, so two blinds and a corner
/// hold him. The sun in his window rises in the second phase and goes out in the third.
/// </summary>
public sealed class PharaohAtHome : Component
{
    const float LongestGreeting = 12, PauseAfterSpell = 1, DazeTime = 1.1f; // seconds
    const float BlindDistance = 2.4f; // tiles from a falling blind within which he is dazed

    public static readonly Template Template = new("Desert/Audience", it =>
    {
        var home = it.Add<PharaohAtHome>();
        var words = it.Add(new BossWords
        {
            words = [Texts.DoNotGetUp, Texts.FrogsNoThenBeetles, Texts.AfterYouNoTruly], last = Texts.SoSorryAnotherEngagement,
        });
        BossMeeting.Add(it, _ => words.Say(Texts.MissMalloy)).OnAttack = _ => home.isFighting = true;
    });

    UnitEnemy? pharaoh;
    SpriteRenderer? window;
    Lamp? sun;
    float greetingLeft = LongestGreeting; // seconds; 0 when the greeting is over
    bool isFighting; // whether his entrance is over
    bool wasCasting; // in the last frame

    protected override void FirstFrame()
    {
        var room = Object.GetAbove<Room>()!;
        pharaoh = room.enemiesContainer.GetBelow<BlackPharaoh>();
        window = room.Things(DesertProps.StreetView.Name).FirstOrDefault()?.Get<SpriteRenderer>();
        sun = window?.Object.GetBelow<Lamp>();
        pharaoh?.Get<BossPhases>()!.OnPhase += MoveSun;
        foreach (var blind in room.Object.AllBelow<ReedBlind>()) blind.OnDown += () => DazeBeside(blind);
    }

    protected override void Frame()
    {
        if (pharaoh is not { isDead: false } him) return;
        if (greetingLeft > 0) Greet(him);
        bool isCasting = him.currentState is RandomCastState;
        bool hasJustCast = wasCasting && !isCasting;
        if (hasJustCast && him.currentState is not Distracted) Hold(him, PauseAfterSpell);
        wasCasting = isCasting;
    }

    /// <summary>Makes the Pharaoh stand still until the fight begins, but for <see cref="LongestGreeting"/> at most.</summary>
    void Greet(UnitEnemy him)
    {
        if (isFighting)
        {
            greetingLeft = 0;
            Hold(him, 0.1f); // replaces the long wait, which would still go on
            return;
        }
        greetingLeft -= Time.Delta;
        if (greetingLeft > 0 && him.currentState is not Distracted) Hold(him, LongestGreeting);
    }

    /// <summary>Makes him stand and face the hero for so long, or until he is hit. He is <see cref="Distracted"/> then, as any enemy that is called.</summary>
    void Hold(UnitEnemy him, float seconds) => him.room.CallEnemies(it => it == him, seconds, PlayerManager.instancePlayer?.Position ?? Position);

    void DazeBeside(ReedBlind blind)
    {
        if (pharaoh is { isDead: false } him && Vector2.Distance(him.Position, blind.Position) < BlindDistance) him.Daze(DazeTime);
    }

    void MoveSun(int phase)
    {
        if (sun == null || window == null) return;
        bool isUp = phase == 1;
        SoundManager.PlayAt(isUp ? "effects/gong" : "effects/curtain", window.Position);
        sun.Intensity = isUp ? 1.9f : 0.25f;
        window.Colour = isUp ? new(1.25f, 1.2f, 1.05f) : new(0.4f, 0.38f, 0.5f);
    }
}
