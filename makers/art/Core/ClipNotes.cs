using System.Text.RegularExpressions;

namespace Art;

/// <summary>
/// Reads clips from a short notation, "Idle~ Melee(AttackTrigger,OnAttackEnd)": ~ is a loop, ! stays on its last picture, brackets hold the events in order, and one that ends
/// on "End" comes when the clip is over. Without brackets a clip has the events that are usual for its name. "Melee:2" plays for the number 2, "Bite=melee" says what the body does
/// where the name does not tell, "Move@24" sets the pictures a second, and "Melee+11" adds so many pictures at the end, in which the figure stands still. "Basic" stands for the
/// clips that most creatures have.
/// </summary>
public static partial class ClipNotes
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
    const string Basic = "Idle~ Move~ Hit Die";

    const string Blow = "AttackTrigger,OnAttackEnd", Death = "OnFirstDieFrame,OnDieEnd", Spell = "CastTrigger,OnCastEnd", Steps = "OnStepWalk,OnStepWalk";

    /// <summary>The events that the game waits for in clips of these names.</summary>
    static readonly Dictionary<string, string> Usual = new()
    {
        ["Hit"] = "OnHitEnd", ["Die"] = Death, ["Death"] = Death, ["Explosion"] = Death, ["Spawn"] = "OnSpawnEnd", ["Respawn"] = "OnSpawnEnd", ["Grow"] = "OnSpawnEnd",
        ["Hide"] = "OnHideEnd", ["Rage"] = "OnRageEnd", ["Roar"] = "OnRoarEnd", ["Melee"] = Blow, ["MeleeHeavy"] = Blow, ["Attack"] = Blow, ["Jump"] = Blow, ["Ranged"] = Blow,
        ["AOE"] = Blow, ["Thorns"] = Blow, ["Grenade"] = Blow, ["RangedAttack"] = "AttackTrigger,OnRangedAttackEnd", ["Cast"] = Spell, ["Spell"] = Spell,
        ["Fire"] = "OnShot,OnShootEnd", ["Flip"] = "OnInvulnerabilityEnd,OnFlipEnd", ["BackwardsRun"] = Steps, ["LeftRun"] = Steps, ["RightRun"] = Steps,
    };

    static readonly char[] Digits = [.. "0123456789"];

    public static IReadOnlyList<Clip> Read(string notes) => [.. notes.Replace("Basic", Basic).Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(One)];

    /// <summary>Takes notes such as "Idle@12~(OnIdleEnd)=still" and "Melee:2+11" apart.</summary>
    [GeneratedRegex(@"^(?<name>[\w:]+)(\+(?<rest>\d+))?(@(?<speed>\d+))?(?<after>[~!]?)(\((?<events>.*)\))?(=(?<motion>\w+))?$")]
    private static partial Regex Parts();

    /// <summary>Reads one clip.</summary>
    static Clip One(string note)
    {
        var parts = Parts().Match(note).Groups;
        string name = parts["name"].Value, after = parts["after"].Value;
        string motion = parts["motion"].Success ? parts["motion"].Value
            : Words.FirstOrDefault(it => name.StartsWith(it.Word)).Motion ?? throw new ArgumentException($"What does the body do in {note}?");
        string events = parts["events"].Success ? parts["events"].Value : Usual.GetValueOrDefault(name.Split(':')[0].TrimEnd(Digits), "");
        string[] names = events.Split(',', StringSplitOptions.RemoveEmptyEntries);
        string? end = names.LastOrDefault(IsLast);
        var (frames, speed, act) = Motions[motion.TrimEnd(Digits)];
        if (parts["speed"].Success) speed = int.Parse(parts["speed"].Value);
        int rest = parts["rest"].Success ? int.Parse(parts["rest"].Value) : 0;
        Marker[] markers = [.. names.Where(it => it != end).Select((it, i) => new Marker(it, FrameOf(it, i, frames, act)))];
        return new(name, frames + rest, speed, Loop: after == "~", markers)
        { Motion = motion, End = end, Rest = rest, Holds = after == "!" || motion == "sink" || FallsDown(motion) };
    }

    /// <summary>Returns the picture in which an event comes.</summary>
    /// <param name="number">how many events come before it</param>
    /// <param name="act">when the blow lands, from 0 to 1</param>
    static int FrameOf(string name, int number, int frames, float act)
    {
        if (IsFirst(name)) return 0;
        if (name.Contains("Step")) return (int)(frames * (.05f + .5f * number)); // one foot, and the other half a clip later
        return Math.Min(frames - 1, (int)(frames * act) + number);
    }

    /// <summary>Tells whether the figure lies on the floor after a motion.</summary>
    public static bool FallsDown(string motion) => motion is "die" or "dieback" or "dissolve" or "burn" or "mad" or "poison" or "freeze" or "shock";
    /// <summary>Tells whether an event comes in the first picture of its clip.</summary>
    static bool IsFirst(string e) => e is "OnFirstDieFrame" or "OnStartExplode" || e.EndsWith("Start") || e.EndsWith("Begin");
    /// <summary>Tells whether an event comes when its clip is over.</summary>
    static bool IsLast(string e) => e is "ReturnToPlayer" or "ReturnCameraToPlayer" or "FinshKillCthulhu" or "EndSpecialAnim" or "UnlockPriest" or "EndPlayerGameOver"
        or "FinishDie" or "OnUp" or "OnDown" or "OnAppear" or "OnDisappear" or "OnFullyAppear" or "OnFullyDied" or "OpenedTrigger" or "ClosedTrigger" || e.EndsWith("End");
}
