using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Nothing in the playhouse comes without its cue, and each of its fights asks for one thing that Dot Malloy can do.</summary>
public static class PlayhouseFights
{
    static readonly Colour whisper = new(0.95f, 0.9f, 0.75f);

    public static readonly Template
        /// <summary>It shows whoever is near, unseen or not. Struck, it lets out whoever is in it.</summary>
        TallMirror = new("Playhouse/TallMirror", it =>
        {
            PlayhouseProps.TallMirror.Extend(it);
            it.Add<LookingGlass>();
        }),

        /// <summary>A duel: in the middle mirror she is a beat late, and then she is not in it any more.</summary>
        OtherDot = new("Playhouse/OtherDot", it =>
        {
            it.Add(new Latecomers
            {
                beginsWithin = 5.6f, coming = [new(1.4f, LanternsBelow.OtherDot.Double, new Vector2(0, -1.2f))], warning = 1.2f, OnOver = () => Help(1).Run(),
            });
            it.Add<OtherDot>();
        }),

        /// <summary>The roll: sandbags fall where the whisper says, and the stagehands go round.</summary>
        FlyCues = new("Playhouse/FlyCues", it =>
        {
            PlayhouseProps.CueWhisper.Extend(it);
            it.Add(new Rhythm { beat = 1.5f, rest = 1.5f, together = 3.1f, OnWarn = where => Whisper(it, where) });
        }),

        /// <summary>Knives: five bows come down on the fourth beat, for as long as there is somebody to count.</summary>
        Podium = new("Playhouse/Podium", it =>
        {
            PlayhouseProps.Podium.Extend(it);
            it.Add<PitBand>();
        }),

        StarTrap = new("Playhouse/StarTrap", it =>
        {
            PlayhouseProps.StarTrap.Extend(it);
            it.Add<StarTrap>();
        });

    /// <summary>Left, middle or right, as it is seen from the house, and a second before.</summary>
    internal static void Whisper(SceneObject middle, Vector2 where)
    {
        int cue = where.X < middle.Position.X - 3 ? 0 : where.X < middle.Position.X + 3 ? 1 : 2;
        SoundManager.PlayAt(AudioClip.LoadTakes(cue switch { 0 => "effects/cue_left", 1 => "effects/cue_middle", _ => "effects/cue_right" }), where);
        GameUIMessages.DisplayVFXText(19241 + cue, whisper, where + new Vector2(0, 1));
    }
}

/// <summary>Shows who stands before it; for some, a beat late.</summary>
public sealed class LookingGlass : Component
{
    const int Beat = 22;
    const float Width = 0.75f, Depth = 4;

    static readonly Colour Glass = new(0.62f, 0.78f, 1);

    readonly (Sprite? Look, bool FlipX, float Side)[] seen = new (Sprite?, bool, float)[Beat];
    SpriteRenderer image = null!;
    int frame;

    /// <summary>What is shown is not quite what is there.</summary>
    public bool isLate;

    protected override void Wake()
    {
        var figure = Object.AddChild("Image", at: new(0, 0.42f));
        figure.LocalScale = new(0.8f);
        image = figure.Add(new SpriteRenderer { SortingLayer = Sorting.Player, Glow = 0.3f });
        figure.Add(new SpriteOrder { sortingOrderTweak = 6 });
        Struck.Add(Object, _ => Object.GetAbove<Room>()?.Object.GetBelow<OtherDot>()?.StepOut());
    }

    protected override void LateFrame()
    {
        seen[frame] = Look();
        frame = (frame + 1) % Beat;
        var (look, flip, side) = seen[isLate ? frame : (frame + Beat - 1) % Beat];
        image.Sprite = look;
        if (look == null) return;
        image.FlipX = !flip;
        image.Colour = Glass with { A = 0.85f * Math.Clamp(1.6f * (1 - Math.Abs(side) / Width), 0, 1) };
        image.Object.LocalPosition = new(0.2f * side, 0.42f);
    }

    (Sprite?, bool, float) Look()
    {
        if (PlayerManager.instancePlayer is { } hero && IsBefore(hero.Position)) return (hero.mainSprite.Sprite, hero.mainSprite.FlipX, hero.Position.X - Position.X);
        foreach (var it in ZoneManager.instance?.actualRoom?.enemyList ?? [])
            if (IsBefore(it.Position)) return (it.spriteRenderer.Sprite, it.spriteRenderer.FlipX, it.Position.X - Position.X);
        return default;
    }

    bool IsBefore(Vector2 place) => Math.Abs(place.X - Position.X) < Width && place.Y < Position.Y && place.Y > Position.Y - Depth;
}

/// <summary>Dot Malloy, as the middle mirror remembers her. She steps out when the other one has crossed the room, or broken the glass.</summary>
public sealed class OtherDot : Component
{
    Latecomers reflection = null!;
    bool hasVanished;

    protected override void Wake()
    {
        reflection = Get<Latecomers>()!;
        reflection.OnWarn = _ =>
        {
            SoundManager.PlayAt(AudioClip.LoadTakes("effects/break_glass"), Position);
            GameUIMessages.DisplayUnitText(19220, new(0.7f, 0.85f, 1), Object);
            Later(1.8f, Line(19223)).Run();
        };
    }

    /// <summary>She has her own opinion of who is who.</summary>
    public static readonly Template Double = new("Enemies/DotInTheMirror", it =>
    {
        ThiefEnemy.Template.InService("DotInTheMirror", "thiefenemy", (new(0.7f, 0.85f, 1), [19221], [19221])).LastWords(new(0.7f, 0.85f, 1), 100, 19222).Extend(it);
    });

    protected override void FirstFrame()
    {
        foreach (var it in Object.GetAbove<Room>()!.Object.AllBelow<LookingGlass>()) it.isLate = Vector2.Distance(it.Position, Position) < 1;
    }

    public void StepOut() => reflection.Begin();

    protected override void Frame()
    {
        if (hasVanished || !reflection.isBegun || reflection.isOver) return;
        foreach (var it in ZoneManager.instance!.actualRoom!.enemyList)
            if (!it.isDead && it.spriteRenderer.Colour.A < 0.3f)
            {
                hasVanished = true;
                Line(19224).Run();
                return;
            }
    }
}

/// <summary>The man with the stick counts, and on four they all come. Hit him, and they lose their place.</summary>
public sealed class PitBand : Component
{
    const float Beat = 0.62f, Confusion = 3;

    static readonly EffectContainer attack = EffectWords.Read("MovementSpeed+2.6~1");

    UnitEnemy? maestro;
    double lostUntil;
    float time;
    int count;

    protected override void Frame()
    {
        if (ZoneManager.instance?.actualRoom is not { } room || room != Object.GetAbove<Room>()) return;
        if (maestro == null)
        {
            maestro = room.enemyList.Find(it => it.Object.Name.StartsWith("Maestro", StringComparison.Ordinal));
            maestro?.unitStatsManager.OnGetDamage += LosePlace;
        }
        if (maestro is not { isDead: false } || Time.Now < lostUntil || (time += Time.Delta) < Beat) return;
        time -= Beat;
        count = (count + 1) % 4;
        SoundManager.PlayAt(AudioClip.LoadTakes(count == 0 ? "effects/brass_line" : "effects/metronome"), Position, count == 0 ? 0.7f : 0.4f);
        if (count != 0) return;
        foreach (var it in room.enemyList)
            if (!it.isDead && it != maestro) it.SetEffect(attack.effectFactory.GetEffect()!, Position);
    }

    void LosePlace()
    {
        if (Time.Now < lostUntil + 1) return;
        (lostUntil, count, time) = (Time.Now + Confusion, 0, 0);
        bool hasAsked = false;
        foreach (var it in ZoneManager.instance!.actualRoom!.enemyList)
        {
            if (it.isDead || it == maestro) continue;
            it.Baffle(Confusion);
            if (!hasAsked) GameUIMessages.DisplayUnitText(19284, new(0.85f, 0.86f, 0.95f), it.Object);
            hasAsked = true;
        }
    }
}

/// <summary>Stand on the star, and the play will do the rest: up through the next one, and near whoever has the leading part.</summary>
public sealed class StarTrap : Component
{
    const float Patience = 0.5f, Journey = 0.35f, Rest = 3;

    float stood;
    double readyTime;
    bool isStoodOn;

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (!other.IsTrigger && other.Object.Get<UnitPlayer>() is { isDead: false }) isStoodOn = true;
    }

    protected override void PhysicsStep()
    {
        stood = isStoodOn && Time.Now >= readyTime ? stood + Time.Step : 0;
        isStoodOn = false;
        Get<SpriteRenderer>()!.Colour = Time.Now < readyTime ? new(0.6f, 0.6f, 0.6f) : Colour.White;
        Get<SpriteRenderer>()!.Flash = stood;
        if (stood >= Patience && Next() is { } next) StartRoutine(Carry(PlayerManager.instancePlayer!, next));
    }

    /// <summary>The one behind her; without her, the one that is in line with this.</summary>
    StarTrap? Next()
    {
        var room = Object.GetAbove<Room>()!;
        var others = room.Object.AllBelow<StarTrap>().FindAll(it => it != this);
        var star = room.enemyList.Find(it => it is { isDead: false, monsterRole: EnemyRole.BigBoss });
        return others.MinBy(it => star != null ? Vector2.Distance(it.Position, star.Position) : 100 * Math.Abs(it.Position.X - Position.X) + Math.Abs(it.Position.Y - Position.Y));
    }

    IEnumerator<Wait> Carry(UnitPlayer hero, StarTrap next)
    {
        (stood, readyTime, next.readyTime) = (0, Time.Now + Rest, Time.Now + Rest);
        hero.unhurtBy.Set(this, true);
        hero.mainSprite.Enabled = false;
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/trapdoor"), Position);
        Blast.Show(Hazards.Dust, Position);
        yield return Wait.Seconds(Journey);
        hero.Position = next.Position;
        Blast.Show(Hazards.Dust, next.Position);
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/trapdoor"), next.Position);
        Arrive(hero);
    }

    void Arrive(UnitPlayer hero)
    {
        hero.mainSprite.Enabled = true;
        hero.unhurtBy.Set(this, false);
    }

    protected override void SwitchedOff()
    {
        if (PlayerManager.instancePlayer is { } hero && Time.Now < readyTime - Rest + Journey) Arrive(hero);
    }
}
