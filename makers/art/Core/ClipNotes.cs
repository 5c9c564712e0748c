namespace Art;

/// Reads clips from a short notation, "Idle~ Melee(AttackTrigger,OnAttackEnd)": ~ is a loop, ! stays on its last picture, brackets hold the events in order, and one that ends
/// on "End" comes when the clip is over. "Melee:2" plays for the number 2, and "Bite=melee" says what the body does where the name does not tell; "Move@24" sets the pictures a second.
public static class ClipNotes
{
    /// Per motion: pictures, pictures a second, and when a blow lands or a shot leaves, from 0 to 1.
    static readonly Dictionary<string, (int Frames, float Fps, float Act)> Motions = new()
    {
        ["idle"] = (8, 8, .5f), ["talk"] = (16, 10, .5f), ["special"] = (20, 10, .5f), ["run"] = (16, 24, .1f), ["walk"] = (16, 16, .1f), ["sprint"] = (24, 60, .1f), ["back"] = (24, 60, .1f), ["left"] = (24, 60, .1f), ["right"] = (24, 60, .1f), ["hit"] = (5, 15, .3f), ["still"] = (1, 1, 0), ["headless"] = (1, 1, 0), ["lie"] = (8, 6, .5f), ["kneel"] = (8, 8, .5f), ["getup"] = (16, 10, .5f), ["standup"] = (12, 12, .8f), ["stage"] = (12, 8, .5f), ["turnover"] = (20, 10, .5f), ["aim"] = (1, 4, 0), ["volley"] = (8, 8, .25f),
        // blows, shots and spells last a second: the game plays them faster or slower by the attacker's speed
        ["melee"] = (16, 16, .55f), ["heavy"] = (16, 16, .6f), ["shoot"] = (16, 16, .5f), ["fire"] = (16, 16, 0), ["blast"] = (16, 16, 0), ["reload"] = (12, 12, .5f), ["punch"] = (16, 16, .55f), ["vanish"] = (16, 16, .5f), ["barrage"] = (8, 8, 0), ["cast"] = (16, 16, .68f), ["throw"] = (16, 16, .6f), ["lay"] = (16, 16, .5f), ["leap"] = (16, 16, .75f),
        ["rage"] = (16, 13, .42f), ["roar"] = (16, 13, .42f), ["guard"] = (8, 8, .5f), ["roll"] = (24, 24, .94f), ["rise"] = (16, 14, .5f), ["sink"] = (14, 14, .5f), ["takeoff"] = (12, 14, .5f), ["land"] = (12, 14, .5f), ["fly"] = (8, 14, .5f),
        ["die"] = (14, 14, 0), ["dieback"] = (14, 14, 0), ["dissolve"] = (18, 14, 0), ["burn"] = (20, 14, 0), ["mad"] = (24, 12, 0), ["poison"] = (18, 12, 0), ["freeze"] = (18, 12, 0), ["shock"] = (20, 16, 0),
    };

    static readonly (string Word, string Motion)[] Words =
    [
        ("idle", "idle"), ("run", "run"), ("shoot", "shoot"), ("melee", "melee"), ("cast", "cast"), ("hit", "hit"), ("roll", "roll"), ("die", "die"), ("IdleSpecial", "special"), ("Idle", "idle"), ("Rest", "still"), ("Move", "run"), ("BackwardsRun", "back"), ("Run", "run"), ("Hit", "hit"), ("Die", "die"), ("Death", "die"), ("Explosion", "die"), ("Division", "die"), ("MeleeHeavy", "heavy"), ("Melee2", "heavy"),
        ("Melee", "melee"), ("Attack2", "heavy"), ("Attack", "melee"), ("Ranged", "shoot"), ("FireSector", "shoot"), ("Fire", "fire"), ("Cast", "cast"), ("Spell", "cast"), ("Grenade", "throw"), ("Throw", "throw"),
        ("Rage", "rage"), ("Roar", "roar"), ("Jump", "leap"), ("Spawn", "rise"), ("Respawn", "rise"), ("Hide", "sink"), ("Fly", "fly"), ("Takeoff", "takeoff"), ("Touchdown", "land"),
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
        string[] parts = note.Split('='), halves = parts[0].TrimEnd(')').Split('('), speed = halves[0].TrimEnd('~', '!').Split('@');
        string name = speed[0];
        string motion = parts.Length > 1 ? parts[1] : Words.FirstOrDefault(w => name.StartsWith(w.Word)).Motion ?? throw new ArgumentException($"What does the body do in {note}?");
        var (frames, fps, act) = Motions[motion.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9')];
        if (speed.Length > 1) fps = float.Parse(speed[1]);
        string[] events = halves.Length > 1 ? [.. halves[1].Split(',').Select(e => Short.GetValueOrDefault(e, e))] : [];
        string? end = events.LastOrDefault(IsLast);
        var markers = events.Where(e => e != end).Select((e, i) => new Marker(e, IsFirst(e) ? 0 : e.Contains("Step") ? (int)(frames * (.05f + .5f * i)) : Math.Min(frames - 1, (int)(frames * act) + i)));
        return new(name, frames, fps, halves[0].EndsWith('~'), [.. markers]) { Motion = motion, End = end, Holds = halves[0].EndsWith('!') || motion == "sink" || FallsDown(motion) };
    }

    public static bool FallsDown(string motion) => motion is "die" or "dieback" or "dissolve" or "burn" or "mad" or "poison" or "freeze" or "shock";
    static bool IsFirst(string e) => e is "OnFirstDieFrame" or "OnStartExplode" || e.EndsWith("Start") || e.EndsWith("Begin");
    static bool IsLast(string e) => e is "ReturnToPlayer" or "ReturnCameraToPlayer" or "FinshKillCthulhu" or "EndSpecialAnim" or "UnlockPriest" or "EndPlayerGameOver" or "FinishDie" or "OnUp" or "OnDown" or "OnAppear" or "OnDisappear" or "OnFullyAppear" or "OnFullyDied" or "OpenedTrigger" or "ClosedTrigger" || e.EndsWith("End");
}
