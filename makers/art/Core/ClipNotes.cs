namespace Art;

/// <summary>
/// Reads clips from a short notation, "Idle~ Melee(AttackTrigger,OnAttackEnd)": ~ is a loop, ! stays on its last picture, brackets hold the events in order, and one that ends
/// on "End" comes when the clip is over. Without brackets a clip has the events that are usual for its name. "Melee:2" plays for the number 2, "Bite=melee" says what the body does
/// where the name does not tell, "Move@24" sets the pictures a second, and "Melee+11" adds so many pictures at the end, in which the figure stands still. B stands for the clips
/// that most creatures have.
/// </summary>
public static class ClipNotes
{
    /// <summary>Per motion: pictures, pictures a second, and when a blow lands or a shot leaves, from 0 to 1.</summary>
    static readonly Dictionary<string, (int Frames, float Fps, float Act)> Motions = new()
    {
        ["idle"] = (8, 8, .5f), ["talk"] = (16, 10, .5f), ["special"] = (20, 10, .5f), ["hit"] = (5, 15, .3f), ["still"] = (1, 1, 0), ["headless"] = (1, 1, 0),
        ["run"] = (16, 24, .1f), ["walk"] = (16, 16, .1f), ["sprint"] = (24, 60, .1f), ["back"] = (24, 60, .1f), ["left"] = (24, 60, .1f), ["right"] = (24, 60, .1f),
        ["lie"] = (8, 6, .5f), ["kneel"] = (8, 8, .5f), ["getup"] = (16, 10, .5f), ["standup"] = (12, 12, .8f), ["stage"] = (12, 8, .5f), ["turnover"] = (20, 10, .5f),
        ["aim"] = (1, 4, 0), ["volley"] = (8, 8, .5f), ["puff"] = (8, 16, 0),
        // blows, shots and spells last a second: the game plays them faster or slower by the attacker's speed
        ["melee"] = (16, 16, .55f), ["heavy"] = (16, 16, .6f), ["backhand"] = (16, 16, .55f), ["rake"] = (16, 16, .55f),
        ["rakeleft"] = (16, 16, .55f), ["bite"] = (16, 16, .55f), ["shoot"] = (16, 16, .5f), ["fire"] = (16, 16, 0), ["blast"] = (16, 16, 0),
        ["barrage"] = (8, 8, 0),
        ["reload"] = (12, 12, .5f), ["vanish"] = (16, 16, .5f), ["cast"] = (16, 16, .68f), ["throw"] = (16, 16, .6f), ["lay"] = (16, 16, .5f), ["leap"] = (16, 16, .75f),
        ["rage"] = (16, 13, .42f), ["roar"] = (16, 13, .42f), ["roll"] = (24, 24, .94f),
        ["rise"] = (16, 14, .5f), ["sink"] = (14, 14, .5f), ["takeoff"] = (12, 14, .5f), ["land"] = (12, 14, .5f), ["fly"] = (8, 14, .5f),
        ["die"] = (14, 14, 0), ["dieback"] = (14, 14, 0), ["dissolve"] = (18, 14, 0), ["burn"] = (20, 14, 0), ["mad"] = (24, 12, 0), ["poison"] = (18, 12, 0),
        ["freeze"] = (18, 12, 0), ["shock"] = (20, 16, 0),
    };

    /// <summary>Which motion the body makes in clips whose names begin so; the first that fits.</summary>
    static readonly (string Word, string Motion)[] Words =
    [
        ("IdleSpecial", "special"), ("Idle", "idle"), ("Rest", "still"), ("Buried", "still"), ("Headless", "headless"), ("Talk", "talk"), ("Special", "special"), ("Hit", "hit"),
        ("Move", "run"), ("Run", "run"), ("BackwardsRun", "back"), ("LeftRun", "left"), ("RightRun", "right"), ("Flip", "roll"), ("IsReload", "reload"),
        ("MeleeHeavy", "heavy"), ("Melee2", "heavy"), ("Melee", "melee"), ("Backhand", "backhand"), ("Attack2", "heavy"), ("Attack", "melee"),
        ("AOE", "heavy"), ("Thorns", "heavy"),
        ("Ranged", "shoot"), ("FireSector", "shoot"), ("Fire", "fire"), ("Cast", "cast"), ("Spell", "cast"), ("Grenade", "throw"), ("Throw", "throw"),
        ("Rage", "rage"), ("Roar", "roar"), ("Jump", "leap"), ("Spawn", "rise"), ("Respawn", "rise"), ("Hide", "sink"), ("Fly", "fly"), ("Takeoff", "takeoff"),
        ("Touchdown", "land"),
        ("Die", "die"), ("Death", "die"), ("Explosion", "die"), ("Division", "die"), ("IsDead", "die"),
    ];

    /// <summary>The clips that most creatures have.</summary>
    const string Common = "Idle~ Move~ Hit Die";

    /// <summary>The events that the game waits for in clips of these names.</summary>
    static readonly Dictionary<string, string> Usual = new()
    {
        ["Hit"] = "HE", ["Die"] = "D1,DE", ["Death"] = "D1,DE", ["Explosion"] = "D1,DE", ["Spawn"] = "SE", ["Respawn"] = "SE", ["Grow"] = "SE", ["Hide"] = "YE", ["Rage"] = "GE",
        ["Roar"] = "OnRoarEnd",
        ["Melee"] = "AT,AE", ["MeleeHeavy"] = "AT,AE", ["Attack"] = "AT,AE", ["Jump"] = "AT,AE", ["Ranged"] = "AT,AE", ["AOE"] = "AT,AE", ["Thorns"] = "AT,AE",
        ["Grenade"] = "AT,AE",
        ["RangedAttack"] = "AT,RE", ["Cast"] = "CT,CE", ["Spell"] = "CT,CE", ["Fire"] = "OnShot,OnShootEnd", ["Flip"] = "OnInvulnerabilityEnd,OnFlipEnd",
        ["BackwardsRun"] = "OnStepWalk,OnStepWalk", ["LeftRun"] = "OnStepWalk,OnStepWalk", ["RightRun"] = "OnStepWalk,OnStepWalk",
    };

    /// <summary>Abbreviations of the events that are used most.</summary>
    static readonly Dictionary<string, string> Short = new()
    {
        ["AT"] = "AttackTrigger", ["AE"] = "OnAttackEnd", ["RE"] = "OnRangedAttackEnd", ["CT"] = "CastTrigger", ["CE"] = "OnCastEnd", ["D1"] = "OnFirstDieFrame",
        ["DE"] = "OnDieEnd", ["XE"] = "OnDeathEnd", ["HE"] = "OnHitEnd", ["GE"] = "OnRageEnd", ["SE"] = "OnSpawnEnd", ["YE"] = "OnHideEnd", ["IE"] = "OnIdleEnd",
    };

    static readonly char[] Digits = [.. "0123456789"];

    public static IReadOnlyList<Clip> Read(string notes) => [.. $"{notes} ".Replace("B ", Common + " ").Trim().Split(' ').Select(One)];

    /// <summary>Reads one clip.</summary>
    static Clip One(string note)
    {
        string[] parts = note.Split('='), halves = parts[0].TrimEnd(')').Split('('), speed = halves[0].TrimEnd('~', '!').Split('@'), length = speed[0].Split('+');
        string name = length[0];
        int rest = length.Length > 1 ? int.Parse(length[1]) : 0;
        string motion = parts.Length > 1 ? parts[1] : Words.FirstOrDefault(w => name.StartsWith(w.Word)).Motion ?? throw new ArgumentException($"What does the body do in {note}?");
        var (frames, fps, act) = Motions[motion.TrimEnd(Digits)];
        if (speed.Length > 1) fps = float.Parse(speed[1]);
        string known = halves.Length > 1 ? halves[1] : Usual.GetValueOrDefault(name.Split(':')[0].TrimEnd(Digits), "");
        string[] events = [.. known.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(e => Short.GetValueOrDefault(e, e))];
        string? end = events.LastOrDefault(IsLast);
        var markers = events.Where(e => e != end).Select((e, i) => new Marker(e, IsFirst(e) ? 0 : e.Contains("Step") ? (int)(frames * (.05f + .5f * i))
            : Math.Min(frames - 1, (int)(frames * act) + i)));
        return new(name, frames + rest, fps, halves[0].EndsWith('~'), [.. markers])
        { Motion = motion, End = end, Rest = rest, Holds = halves[0].EndsWith('!') || motion == "sink" || FallsDown(motion) };
    }

    /// <summary>Tells whether the figure lies on the floor after a motion.</summary>
    public static bool FallsDown(string motion) => motion is "die" or "dieback" or "dissolve" or "burn" or "mad" or "poison" or "freeze" or "shock";
    /// <summary>Tells whether an event comes in the first picture of its clip.</summary>
    static bool IsFirst(string e) => e is "OnFirstDieFrame" or "OnStartExplode" || e.EndsWith("Start") || e.EndsWith("Begin");
    /// <summary>Tells whether an event comes when its clip is over.</summary>
    static bool IsLast(string e) => e is "ReturnToPlayer" or "ReturnCameraToPlayer" or "FinshKillCthulhu" or "EndSpecialAnim" or "UnlockPriest" or "EndPlayerGameOver"
        or "FinishDie" or "OnUp" or "OnDown" or "OnAppear" or "OnDisappear" or "OnFullyAppear" or "OnFullyDied" or "OpenedTrigger" or "ClosedTrigger" || e.EndsWith("End");
}
