using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Five lines of brass from wall to wall. One of them glows, and then a note runs along it, which hurts all units on the line.</summary>
public sealed class BrassLines : Component
{
    const float WarningTime = 0.7f;
    const float NoteSpeed = 17; // tiles a second
    const float Width = 0.42f, HalfNote = 0.8f, HalfPart = 2; // tiles
    const float SameLine = 0.5f; // tiles up or down between parts of one line

    /// <summary>What a note does to a unit that it hits.</summary>
    public EffectContainer[] note = [EffectWords.Read("Physical 5")];

    sealed record BrassLine(float y, float left, float right, SpriteRenderer[] parts)
    {
        public bool isPlaying;
    }

    BrassLine[] lines = [];
    Room room => Object.GetAbove<Room>()!;

    /// <summary>Called with the unit that a note has hit, and with the line.</summary>
    public event Action<Unit, int> OnHit = (_, _) => { };

    public int Count => lines.Length;

    /// <summary>Returns the lines of a room, numbered from the lowest up.</summary>
    public static BrassLines Of(Room room) => room.Object.GetBelow<BrassLines>() ?? room.roomPropsContainer.Add(new BrassLines());

    protected override void Wake()
    {
        var rows = room.Things("StaffLine").GroupBy(part => MathF.Round(part.Position.Y / SameLine)).OrderBy(row => row.Key);
        lines = [.. rows.Select(row => new BrassLine(row.First().Position.Y, left: row.Min(it => it.Position.X) - HalfPart,
            right: row.Max(it => it.Position.X) + HalfPart, [.. row.Select(it => it.Get<SpriteRenderer>()!)]))];
    }

    public int Nearest(Vector2 place) => Enumerable.Range(0, lines.Length).MinBy(i => MathF.Abs(lines[i].y - place.Y));

    /// <summary>Tells whether feet at this place are on the line.</summary>
    public bool IsOn(int line, Vector2 place) => MathF.Abs(lines[line].y - place.Y) < Width;

    /// <param name="isFromLeft">whether the note runs from left to right</param>
    public void Play(int line, bool isFromLeft = true, Colour? colour = null)
    {
        if (!lines[line].isPlaying) StartRoutine(SendNote(lines[line], line, isFromLeft, colour ?? new(1.6f, 1.2f, 0.5f)));
    }

    IEnumerator<Wait> SendNote(BrassLine it, int line, bool isFromLeft, Colour colour)
    {
        it.isPlaying = true;
        yield return Wait.During(WarningTime, t => Shine(it, 0.3f + 0.7f * t, colour));
        SoundManager.PlayAt("effects/brass_line", new(isFromLeft ? it.left : it.right, it.y));
        var noteSprite = Object.AddChild("Note");
        noteSprite.Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/shots").Sprites["shot_fire"], Colour = colour, SortingLayer = Sorting.Effects, Glow = 1, FlipX = !isFromLeft,
        });
        noteSprite.Add(new Lamp { Colour = colour, Radius = 3, Height = 0.6f, HasShadows = false });
        List<Unit> hurt = [];
        float length = it.right - it.left;
        Vector2 half = new(HalfNote, Width / 2);
        for (float distance = 0; distance < length; distance += NoteSpeed * Time.Delta)
        {
            var at = new Vector2(isFromLeft ? it.left + distance : it.right - distance, it.y);
            noteSprite.Position = at + new Vector2(0, 0.25f);
            foreach (var unit in Feet.Within(new(at - half, at + half), Layers.Player | Layers.Enemy))
            {
                if (hurt.Contains(unit)) continue;
                hurt.Add(unit);
                if (unit is not UnitEnemy { monsterRole: EnemyRole.BigBoss }) unit.SetEffects(note, noteSprite.Get<SpriteRenderer>()!, at);
                OnHit(unit, line);
            }
            Shine(it, 1 - 0.7f * distance / length, colour);
            yield return Wait.Frame;
        }
        noteSprite.Destroy();
        Shine(it, 0, colour);
        it.isPlaying = false;
    }

    static void Shine(BrassLine it, float glow, Colour colour)
    {
        foreach (var part in it.parts)
        {
            part.Glow = glow;
            part.Flash = glow * 0.35f;
            // from white towards the colour, a little darker than it
            part.Colour = new(1 + glow * (colour.R - 0.4f), 1 + glow * (colour.G - 0.4f), 1 + glow * (colour.B - 0.4f));
        }
    }

    protected override void SwitchedOff()
    {
        foreach (var it in lines)
        {
            Shine(it, 0, Colour.White);
            it.isPlaying = false;
        }
        Object.Find("Note")?.Destroy();
    }
}

/// <summary>A music stand that sends a note along the nearest brass line when the hero uses or hits it.</summary>
public sealed class PlayingStand : Unit, IInteractiveItem
{
    const float RestTime = 8;

    public static readonly Template Template = new("Nyarlathotep/PlayingStand", it =>
    {
        NyarlathotepProps.PlayingStand.Extend(it);
        it.Add<SpriteOutline>();
        it.Add(new PlayingStand { remark = it.FirstTime("StandPlayed", Line(Texts.ItPlaysItsLineWhoever)) });
    });

    GamePlayEvent remark = null!;
    double readyAt;

    public bool isActivate => Time.Now < readyAt; // true: cannot be used

    /// <summary>Called with the line that it has played.</summary>
    public Action<int> OnPlay = _ => { };

    public void Use(UnitPlayer player) => Play();
    public override void SetDamage(Damage damage, Vector2 hitPoint) => Play();

    protected override void Wake() => type = UnitType.Item;

    protected override void Frame() => Get<SpriteRenderer>()!.Colour = isActivate ? new(0.5f, 0.5f, 0.6f) : Colour.White;

    void Play()
    {
        if (isActivate) return;
        readyAt = Time.Now + RestTime;
        this.Outline(false);
        var room = Object.GetAbove<Room>()!;
        var lines = BrassLines.Of(room);
        int line = lines.Nearest(Position);
        lines.Play(line, isFromLeft: Position.X < room.center.X, new(0.6f, 1.5f, 1.2f));
        OnPlay(line);
        remark.Run(this);
    }
}

/// <summary>Plays the brass lines of a room in turn, as a warning. Then three enemies come in, and the lines go on during the fight.</summary>
public sealed class Tuning : Component, IBlockerDoor, ISavedThing
{
    const float WarningInterval = 0.9f, FightInterval = 3.4f; // seconds between two notes

    static readonly Vector2[] entries = [new(-5, 4.6f), new(0, 4.8f), new(5, 4.5f)];

    public static readonly Template Template = new("Nyarlathotep/Tuning", it => it.Add<Tuning>());

    bool isBegun, areEnemiesIn;
    Room room => Object.GetAbove<Room>()!;

    public bool isBlocked => isBegun && !areEnemiesIn;

    public string[] savedState
    {
        get => areEnemiesIn && !room.isLiveMonsters ? ["tuned"] : [];
        set => isBegun = areEnemiesIn = value is ["tuned"];
    }

    protected override void Frame()
    {
        if (isBegun || !PlayerManager.IsHeroWithin(Position, 30)) return; // 30 tiles: anywhere in the room
        isBegun = true;
        room.CheckComplete();
        StartRoutine(TuneUp());
    }

    IEnumerator<Wait> TuneUp()
    {
        var lines = BrassLines.Of(room);
        yield return Wait.Seconds(1);
        Line(Texts.BrassSings).Run(this);
        for (int i = 0; i < lines.Count; i++)
        {
            lines.Play(i, i % 2 == 0);
            yield return Wait.Seconds(WarningInterval);
        }
        ZoneManager.instance!.StartBattleMusic();
        foreach (var entry in entries)
        {
            Blast.Show(Blast.Dust, Position + entry);
            room.AddRandomEnemy(entry == entries[^1] ? MonsterSpawnPoint.Shooter : MonsterSpawnPoint.Any, Position + entry);
            yield return Wait.Seconds(0.3f);
        }
        areEnemiesIn = true;
        if (!room.isLiveMonsters) room.CheckComplete();
        for (int i = 0; room.isLiveMonsters; i = (i + 2) % lines.Count)
        {
            yield return Wait.Seconds(FightInterval);
            lines.Play(i, i % 2 == 0);
        }
    }

    /// <summary>Lets the lines begin anew if the hero left before the enemies came in.</summary>
    protected override void SwitchedOff() => isBegun = areEnemiesIn;
}
