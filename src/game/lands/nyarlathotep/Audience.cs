namespace LanternsBelow;

/// <summary>A row of spectators whose eyes follow the hero. They clap when an enemy is hurt, and cough when the hero misses.</summary>
public sealed class Audience : Component
{
    const float FlightTime = 1, QuietTime = 2.4f, LeastDamage = 0.05f;

    public event Action OnClap = () => { }, OnCough = () => { };

    /// <summary>Five pictures: the first looks far to the left, the last far to the right.</summary>
    Sprite[] looks = [];
    SpriteRenderer eyes = null!;
    Room room = null!;
    UnitPlayer? hero;
    double missed = double.PositiveInfinity, quietUntil;
    float health;

    protected override void Wake()
    {
        room = Object.GetAbove<Room>()!;
        eyes = Get<SpriteRenderer>()!;
        var ahead = eyes.Sprite!;
        string name = Object.Name.ToLowerInvariant();
        var pictures = Sheet.Load(ahead.Sheet).Sprites;
        looks = [pictures[name + "_look0"], pictures[name + "_look1"], ahead, pictures[name + "_look3"], pictures[name + "_look4"]];
    }

    /// <summary>Returns the audience of a room; if there are several rows, the first one, which makes the sounds for all.</summary>
    public static Audience? Of(Room room) => room.Object.GetBelow<Audience>();

    protected override void Frame()
    {
        if (Time.Scale == 0) return;
        if (hero != PlayerManager.instancePlayer) Follow(PlayerManager.instancePlayer);
        if (hero != null) eyes.Sprite = looks[Math.Clamp((int)MathF.Round(2 + 4 * (hero.Position.X - Position.X) / eyes.Bounds.Size.X), 0, looks.Length - 1)];
        float now = 0;
        foreach (var it in room.enemyList) now += Math.Max(0, it.unitStatsManager.health.Value);
        if (now < health - LeastDamage) Answer("effects/applause", OnClap);
        else if (Time.Now > missed) Answer("effects/cough", OnCough);
        health = now;
    }

    void Answer(string sound, Action told)
    {
        missed = double.PositiveInfinity;
        told();
        if (Time.Now < quietUntil || Of(room) != this) return;
        quietUntil = Time.Now + QuietTime;
        SoundManager.PlayAt(sound, Position, 0.7f);
    }

    void Expect()
    {
        if (room.isLiveMonsters && missed > Time.Now + FlightTime) missed = Time.Now + FlightTime;
    }

    void Follow(UnitPlayer? next)
    {
        hero?.OnAttack -= Expect;
        hero = next;
        hero?.OnAttack += Expect;
    }

    protected override void SwitchedOff()
    {
        Follow(null);
        missed = double.PositiveInfinity;
        health = 0;
    }
}
