namespace Art;

/// Reads clips from a short notation, "Idle~ Melee(AttackTrigger,OnAttackEnd)": ~ is a loop, brackets hold the events in order, and one that ends
/// on "End" comes when the clip is over. "Melee:2" plays for the number 2, and "Bite=melee" says what the body does where the name does not tell.
public static class ClipNotes
{
    /// Per motion: pictures, pictures a second, and when a blow lands or a shot leaves, from 0 to 1.
    static readonly Dictionary<string, (int Frames, float Fps, float Act)> Motions = new()
    {
        ["idle"] = (8, 8, .5f), ["run"] = (10, 14, .5f), ["hit"] = (4, 14, .3f), ["die"] = (10, 14, 0), ["melee"] = (10, 16, .55f), ["heavy"] = (12, 14, .6f),
        ["shoot"] = (8, 16, .25f), ["cast"] = (12, 14, .7f), ["throw"] = (10, 16, .6f), ["rage"] = (12, 14, .5f), ["roar"] = (12, 12, .4f), ["leap"] = (10, 14, .7f),
        ["rise"] = (12, 14, .5f), ["sink"] = (10, 14, .5f), ["fly"] = (8, 14, .5f), ["roll"] = (16, 16, .6f), ["still"] = (1, 1, 0),
    };

    static readonly (string Word, string Motion)[] Words =
    [
        ("Idle", "idle"), ("Rest", "still"), ("Move", "run"), ("Run", "run"), ("Hit", "hit"), ("Die", "die"), ("Death", "die"), ("Explosion", "die"), ("Division", "die"), ("MeleeHeavy", "heavy"), ("Melee2", "heavy"),
        ("Melee", "melee"), ("Attack2", "heavy"), ("Attack", "melee"), ("Ranged", "shoot"), ("Fire", "shoot"), ("Cast", "cast"), ("Spell", "cast"), ("Grenade", "throw"), ("Throw", "throw"),
        ("Rage", "rage"), ("Roar", "roar"), ("Jump", "leap"), ("Spawn", "rise"), ("Respawn", "rise"), ("Hide", "sink"), ("Fly", "fly"), ("Takeoff", "rise"), ("Touchdown", "sink"),
        ("AOE", "heavy"), ("Thorns", "heavy"), ("Buried", "still"),
    ];

    /// The clips that most creatures have.
    const string Common = "Idle~ Move~ Hit(OnHitEnd) Die(OnFirstDieFrame,OnDieEnd)";

    static readonly Dictionary<string, string> Short = new()
    {
        ["AT"] = "AttackTrigger", ["AE"] = "OnAttackEnd", ["RE"] = "OnRangedAttackEnd", ["CT"] = "CastTrigger", ["CE"] = "OnCastEnd", ["D1"] = "OnFirstDieFrame",
        ["DE"] = "OnDieEnd", ["XE"] = "OnDeathEnd", ["HE"] = "OnHitEnd", ["GE"] = "OnRageEnd", ["SE"] = "OnSpawnEnd", ["YE"] = "OnHideEnd", ["IE"] = "OnIdleEnd",
    };

    public static IReadOnlyList<Clip> Read(string notes) => [.. $"{notes} ".Replace("B ", Common + " ").Trim().Split(' ').Select(One)];

    static Clip One(string note)
    {
        string[] parts = note.Split('='), halves = parts[0].TrimEnd(')').Split('(');
        string name = halves[0].TrimEnd('~');
        string motion = parts.Length > 1 ? parts[1] : Words.FirstOrDefault(w => name.StartsWith(w.Word)).Motion ?? throw new ArgumentException($"What does the body do in {note}?");
        var (frames, fps, act) = Motions[motion];
        string[] events = halves.Length > 1 ? [.. halves[1].Split(',').Select(e => Short.GetValueOrDefault(e, e))] : [];
        string? end = events.LastOrDefault(IsLast);
        var markers = events.Where(e => e != end).Select((e, i) => new Marker(e, IsFirst(e) ? 0 : Math.Min(frames - 1, (int)(frames * act) + i)));
        return new(name, frames, fps, halves[0].EndsWith('~'), [.. markers]) { Motion = motion, End = end, Holds = motion is "die" or "sink" };
    }

    static bool IsFirst(string e) => e is "OnFirstDieFrame" or "OnStartExplode" || e.EndsWith("Start") || e.EndsWith("Begin");
    static bool IsLast(string e) => e is "OnAppear" or "OnDisappear" or "OnFullyAppear" or "OnFullyDied" or "OpenedTrigger" or "ClosedTrigger" || e.EndsWith("End");
}
