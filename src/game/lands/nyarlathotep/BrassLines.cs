using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Lines of brass from wall to wall, numbered from the lowest up. A line glows, and then a note runs along it, which hurts all units there.</summary>
public sealed class BrassLines : Component
{
    const float WarningTime = 0.7f; // seconds for which a line glows
    const float NoteSpeed = 17; // tiles a second
    const float HalfNote = 0.8f, Width = 0.42f; // tiles, along the line and across it
    const float HalfPart = 2; // tiles: a line is laid in parts
    const float SameLine = 0.5f; // tiles up or down between parts of one line

    sealed record BrassLine(float y, float left, float right, SpriteRenderer[] parts)
    {
        public bool isPlaying;
    }

    public EffectContainer[] note = [EffectWords.Read("Physical 5")]; // what it does to a unit that it hits

    /// <summary>Called with the unit that a note has hit, and with the number of the line.</summary>
    public event Action<Unit, int> OnHit = (_, _) => { };

    BrassLine[] lines = [];

    public int Count => lines.Length;

    public static BrassLines Of(Room room) => room.Object.GetBelow<BrassLines>() ?? room.roomPropsContainer.Add(new BrassLines());

    protected override void Wake()
    {
        var rows = Object.GetAbove<Room>()!.Things("StaffLine").GroupBy(part => MathF.Round(part.Position.Y / SameLine)).OrderBy(row => row.Key);
        lines = [.. rows.Select(row => new BrassLine(row.First().Position.Y, left: row.Min(it => it.Position.X) - HalfPart,
            right: row.Max(it => it.Position.X) + HalfPart, [.. row.Select(it => it.Get<SpriteRenderer>()!)]))];
    }

    public int Nearest(Vector2 place) => Enumerable.Range(0, lines.Length).MinBy(i => MathF.Abs(lines[i].y - place.Y));

    /// <summary>Tells whether feet at this place are on the line.</summary>
    public bool IsOn(int number, Vector2 place) => MathF.Abs(lines[number].y - place.Y) < Width;

    /// <param name="isFromLeft">whether the note runs from left to right</param>
    public void Play(int number, bool isFromLeft = true, Colour? colour = null)
    {
        if (!lines[number].isPlaying) StartRoutine(SendNote(number, isFromLeft, colour ?? new(1.6f, 1.2f, 0.5f)));
    }

    IEnumerator<Wait> SendNote(int number, bool isFromLeft, Colour colour)
    {
        var line = lines[number];
        line.isPlaying = true;
        yield return Wait.During(WarningTime, t => Shine(line, 0.3f + 0.7f * t, colour));
        SoundManager.PlayAt("effects/brass_line", new(isFromLeft ? line.left : line.right, line.y));
        var picture = AddNote(isFromLeft, colour);
        List<Unit> hurt = [];
        float length = line.right - line.left;
        Vector2 half = new(HalfNote, Width / 2);
        for (float distance = 0; distance < length; distance += NoteSpeed * Time.Delta)
        {
            var at = new Vector2(isFromLeft ? line.left + distance : line.right - distance, line.y);
            picture.Position = at + new Vector2(0, 0.25f);
            foreach (var unit in Feet.Within(new(at - half, at + half), Layers.Player | Layers.Enemy))
            {
                if (hurt.Contains(unit)) continue;
                hurt.Add(unit);
                if (unit is not UnitEnemy { monsterRole: EnemyRole.BigBoss }) unit.SetEffects(note, picture, at);
                OnHit(unit, number);
            }
            Shine(line, 1 - 0.7f * distance / length, colour);
            yield return Wait.Frame;
        }
        picture.Object.Destroy();
        Shine(line, 0, colour);
        line.isPlaying = false;
    }

    SpriteRenderer AddNote(bool isFromLeft, Colour colour)
    {
        var it = Object.AddChild("Note");
        it.Add(new Lamp { Colour = colour, Radius = 3, Height = 0.6f, HasShadows = false });
        return it.Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/shots").Sprites["shot_fire"], Colour = colour, SortingLayer = Sorting.Effects, Glow = 1, FlipX = !isFromLeft,
        });
    }

    static void Shine(BrassLine line, float glow, Colour colour)
    {
        foreach (var part in line.parts)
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
        foreach (var it in Object.Children)
            if (it.Name == "Note") it.Destroy();
    }
}

/// <summary>A music stand that sends a note along the nearest brass line when the hero uses or hits it.</summary>
public sealed class PlayingStand : Unit, IInteractiveItem
{
    const float RestTime = 8; // seconds

    public static readonly Template Template = new("Nyarlathotep/PlayingStand", it =>
    {
        NyarlathotepProps.PlayingStand.Extend(it);
        it.Add<SpriteOutline>();
        it.Add(new PlayingStand { remark = it.FirstTime("StandPlayed", Line(Texts.ItPlaysItsLineWhoever)) });
    });

    public Action<int> OnPlay = _ => { }; // called with the number of the line that it has played
    GamePlayEvent remark = null!;
    double readyAt;

    public bool isActivate => Time.Now < readyAt; // true: cannot be used

    protected override void Wake() => type = UnitType.Item;
    protected override void Frame() => Get<SpriteRenderer>()!.Colour = isActivate ? new(0.5f, 0.5f, 0.6f) : Colour.White;

    public void Use(UnitPlayer player) => Play();
    public override void SetDamage(Damage damage, Vector2 hitPoint) => Play();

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
