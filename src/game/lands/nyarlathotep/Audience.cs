namespace LanternsBelow;

/// <summary>A row of spectators whose eyes follow the hero. They clap when an enemy is hurt, and cough when the hero misses.</summary>
public sealed class Audience : Component
{
    const float FlightTime = 1; // seconds after which an attack that has hurt no enemy counts as a miss
    const float QuietTime = 2.4f; // seconds between two sounds
    const float LeastDamage = 0.05f; // of health that is noticed

    public event Action OnClap = () => { }, OnCough = () => { };

    Room room => Object.GetAbove<Room>()!;
    SpriteRenderer eyes = null!;
    Sprite[] looks = []; // five pictures of the eyes, from the left to the right
    UnitPlayer? hero;
    float healthBefore; // of all enemies together, in the last frame
    double missedAt = double.PositiveInfinity; // when the hero's last attack counts as a miss, unless it hurts an enemy before
    double quietUntil;

    protected override void Wake()
    {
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
        if (hero != PlayerManager.instancePlayer) WatchHero(PlayerManager.instancePlayer);
        if (hero != null)
        {
            float aside = (hero.Position.X - Position.X) / eyes.Bounds.Size.X; // from -0.5 to 0.5 while the hero is before this row
            eyes.Sprite = looks[Math.Clamp((int)MathF.Round(2 + 4 * aside), 0, looks.Length - 1)];
        }
        float healthNow = 0;
        foreach (var it in room.enemyList) healthNow += Math.Max(0, it.unitStatsManager.health.Value);
        if (healthNow < healthBefore - LeastDamage) React("effects/applause", OnClap);
        else if (Time.Now > missedAt) React("effects/cough", OnCough);
        healthBefore = healthNow;
    }

    void React(string sound, Action raise)
    {
        missedAt = double.PositiveInfinity;
        raise();
        if (Time.Now < quietUntil || Of(room) != this) return;
        quietUntil = Time.Now + QuietTime;
        SoundManager.PlayAt(sound, Position, volume: 0.7f);
    }

    void AwaitHit()
    {
        if (room.isLiveMonsters && missedAt > Time.Now + FlightTime) missedAt = Time.Now + FlightTime;
    }

    void WatchHero(UnitPlayer? next)
    {
        hero?.OnAttack -= AwaitHit;
        hero = next;
        hero?.OnAttack += AwaitHit;
    }

    protected override void SwitchedOff()
    {
        WatchHero(null);
        missedAt = double.PositiveInfinity;
        healthBefore = 0;
    }
}
