using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A room where enemies come one by one, for ever, because a voice in a prompt box calls them. They stop when the hero breaks the box.</summary>
public sealed class Audition : Component, IBlockerDoor, ISavedThing
{
    const float Strength = 40, PauseTime = 1.3f, LongerPauseTime = 2.4f;

    static readonly Colour Voice = new(1, 0.85f, 0.5f);
    static readonly HeroType[] heroes = [HeroType.Detective, HeroType.Professor, HeroType.Witch, HeroType.Thief];

    public static readonly Template Template = new("Nyarlathotep/Audition", it => it.Add<Audition>());

    /// <summary>The prompt box, a hood with a voice in it.</summary>
    public static readonly Template CallersBox = new("Nyarlathotep/CallersBox", it =>
    {
        NyarlathotepProps.CallersBox.Extend(it);
        Struck.Add(it, damage => it.GetAbove<Room>()!.Object.GetBelow<Audition>()!.Hit(damage, it), isWanted: true);
    });

    Room room = null!;
    UnitEnemy? star;
    float strength = Strength;
    double nextAt;
    int calls;
    bool isBegun;

    /// <summary>Whether the box is broken.</summary>
    bool isOver => strength <= 0;

    public bool isBlocked => isBegun && !isOver;
    public SceneObject? waitsFor => isSeenThrough ? room.roomPropsContainer.Find("CallersBox") : null;

    /// <summary>Whether so many enemies have come that the player may know what calls them.</summary>
    public bool isSeenThrough => calls > 3 && !isOver;

    public string[] savedState
    {
        get => isOver ? ["silent"] : [];
        set => strength = value is ["silent"] ? 0 : strength;
    }

    protected override void Wake()
    {
        room = Object.GetAbove<Room>()!;
        foreach (var hero in heroes) Doubles.OfHero(hero).Preload();
    }

    protected override void FirstFrame()
    {
        if (isOver) room.roomPropsContainer.Find("CallersBox")?.Active = false;
    }

    protected override void Frame()
    {
        if (isOver || !PlayerManager.IsHeroWithin(Position, 30) || star is { isDead: false } || Time.Now < nextAt) return;

        if (!isBegun)
        {
            isBegun = true;
            nextAt = Time.Now + PauseTime;
            room.CheckComplete();
            ZoneManager.instance!.StartBattleMusic();
            return;
        }
        Call();
    }

    void Call()
    {
        var caller = room.roomPropsContainer.Find("CallersBox")!;
        GameUIMessages.DisplayUnitText(Texts.Next + calls % 3, Voice, caller);
        SoundManager.PlayAt("effects/call_bell", caller.Position, 0.7f);
        star = room.AddEnemy(Doubles.OfHero(heroes[calls % heroes.Length]), Position);
        star.OnDie += () => nextAt = Time.Now + (calls < 3 ? PauseTime : LongerPauseTime);
        Blast.Show(Blast.Dust, Position);
        calls++;
        if (calls == 3) Later(1.6f, Line(Texts.SomebodyInThatBoxKeeps)).Run(this);
    }

    void Hit(Damage damage, SceneObject box)
    {
        if (isOver) return;
        strength -= damage.value;
        SoundManager.PlayAt(isOver ? "effects/break_wood" : "effects/hit_wood", box.Position);
        if (!isOver) return;
        GameUIMessages.DisplayVFXText(Texts.ThankYouWeShallWrite, Voice, box.Position + new Vector2(0, 1));
        Blast.Show(HitEffects.Splinters, box.Position + new Vector2(0, 0.4f));
        box.Active = false;
        ZoneManager.instance!.AdjustNavMaps();
        room.CheckComplete();
    }
}
