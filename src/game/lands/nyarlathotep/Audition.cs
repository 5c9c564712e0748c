using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A room where enemies come one by one, for ever, because a voice in a prompt box calls them. They stop when the hero breaks the box.</summary>
public sealed class Audition : Component, IBlockerDoor, ISavedThing
{
    const int CallsBeforeHint = 3;
    const float BoxHealth = 40;
    const float PauseTime = 1.3f, LongerPauseTime = 2.4f; // seconds from a death to the next enemy, before the hint and after it
    static readonly Colour Voice = new(1, 0.85f, 0.5f);
    static readonly HeroType[] heroes = [HeroType.Detective, HeroType.Professor, HeroType.Witch, HeroType.Thief];

    public static readonly Template Template = new("Nyarlathotep/Audition", it => it.Add<Audition>());

    /// <summary>The prompt box, a hood with a voice in it.</summary>
    public static readonly Template CallersBox = new("Nyarlathotep/CallersBox", it =>
    {
        NyarlathotepProps.CallersBox.Extend(it);
        Struck.Add(it, damage => it.GetAbove<Room>()!.Object.GetBelow<Audition>()!.HitBox(damage, it), isWanted: true);
    });

    Room room => Object.GetAbove<Room>()!;
    SceneObject? box => room.roomPropsContainer.Find("CallersBox");
    float boxHealth = BoxHealth;
    UnitEnemy? enemy; // the last one that was called
    double nextAt;
    int calls;
    bool isBegun;
    bool isOver => boxHealth <= 0;

    public bool isBlocked => isBegun && !isOver;
    public bool isSeenThrough => calls > CallsBeforeHint && !isOver; // the player may know by now what calls them
    public SceneObject? waitsFor => isSeenThrough ? box : null;

    public string[] savedState
    {
        get => isOver ? ["silent"] : [];
        set => boxHealth = value is ["silent"] ? 0 : boxHealth;
    }

    protected override void Wake()
    {
        foreach (var hero in heroes) Doubles.OfHero(hero).Preload();
    }

    protected override void FirstFrame()
    {
        if (isOver) box?.Active = false;
    }

    protected override void Frame()
    {
        if (isOver || !PlayerManager.IsHeroWithin(Position, 30)) return; // 30 tiles: anywhere in the room
        if (!isBegun)
        {
            isBegun = true;
            nextAt = Time.Now + PauseTime;
            room.CheckComplete();
            ZoneManager.instance!.StartBattleMusic();
        }
        if (enemy is not { isDead: false } && Time.Now >= nextAt) CallNextEnemy();
    }

    void CallNextEnemy()
    {
        int text = Texts.Next + calls % 3; // the first of three texts
        GameUIMessages.DisplayUnitText(text, Voice, box!);
        SoundManager.PlayAt("effects/call_bell", box!.Position, volume: 0.7f);
        enemy = room.AddEnemy(Doubles.OfHero(heroes[calls % heroes.Length]), Position);
        enemy.OnDie += () => nextAt = Time.Now + (calls < CallsBeforeHint ? PauseTime : LongerPauseTime);
        Blast.Show(Blast.Dust, Position);
        calls++;
        if (calls == CallsBeforeHint) Later(1.6f, Line(Texts.SomebodyInThatBoxKeeps)).Run(this);
    }

    void HitBox(Damage damage, SceneObject box)
    {
        if (isOver) return;
        boxHealth -= damage.value;
        SoundManager.PlayAt(isOver ? "effects/break_wood" : "effects/hit_wood", box.Position);
        if (!isOver) return;
        GameUIMessages.DisplayVFXText(Texts.ThankYouWeShallWrite, Voice, box.Position + new Vector2(0, 1));
        Blast.Show(HitEffects.Splinters, box.Position + new Vector2(0, 0.4f));
        box.Active = false;
        ZoneManager.instance!.AdjustNavMaps();
        room.CheckComplete();
    }
}
