using System.Globalization;
using LanternsBelow;

/// <summary>The arguments of the command line.</summary>
sealed record Plan
{
    public HeroType Hero { get; init; } = HeroType.Detective;
    public GameDifficultyType Difficulty { get; init; } = GameDifficultyType.Normal;
    public string? Language { get; init; }
    public int Seed { get; init; } = 1;

    /// <summary>The chapter to begin with, as the menu offers it; -1 is the prologue.</summary>
    public int Chapter { get; init; } = -1;

    /// <summary>The zone in which the story begins instead of the hero's prologue. It may be another hero's zone.</summary>
    public string? Beginning { get; init; }

    /// <summary>After how many zones the run ends.</summary>
    public int Zones { get; init; } = int.MaxValue;

    /// <summary>After how many minutes of the game the run ends.</summary>
    public float Minutes { get; init; } = 10;
    public string? Pictures { get; init; }
    public string? Sound { get; init; }

    /// <summary>Whether frames are drawn, so that slow ones can be named.</summary>
    public bool IsDrawn => DrawnFrames > 0;

    /// <summary>1 draws each frame; 30 only every thirtieth, which is faster and enough to measure memory.</summary>
    public int DrawnFrames { get; init; }

    /// <summary>Frames between two pictures of something in motion; 0 takes none.</summary>
    public int Every { get; init; }

    /// <summary>Seconds of a night that pass before its first picture.</summary>
    public int From { get; init; }

    /// <summary>Whether pictures show only fights: the nearest enemy, unscaled, in files that are named after the enemy's state.</summary>
    public bool IsClose { get; init; }

    /// <summary>The width of the window and of pictures. Without it, they are half as wide as a usual window.</summary>
    public int? Width { get; init; }
    public int PictureWidth => Width ?? 960;

    /// <summary>After how many rooms the game is saved, ended and continued; 0 is never.</summary>
    public int Resume { get; init; }

    /// <summary>After how many seconds, on average, the game is left at any moment and continued; 0 is never.</summary>
    public int Leave { get; init; }

    /// <summary>Whether the bot aims and dodges like a person, not like a machine.</summary>
    public bool IsHuman { get; init; }

    /// <summary>Whether nothing hurts the hero, to see late zones.</summary>
    public bool IsImmortal { get; init; }

    /// <summary>Whether the bot plays the whole story of one hero, from the prologue to the credits, with the items that he finds.</summary>
    public bool IsStory { get; init; }

    /// <summary>Whether all five heroes play, each after he was found, up to the ending in the room below the well.</summary>
    public bool IsEverybody { get; init; }

    /// <summary>Whether the bot only plays the ending in the room below the well, where Tilly is.</summary>
    public bool SeeksTilly { get; init; }

    /// <summary>The heroes, in the order in which they are found.</summary>
    static readonly HeroType[] Everybody = [HeroType.Detective, HeroType.Professor, HeroType.Witch, HeroType.Thief, HeroType.Ghoul];

    public IEnumerable<Plan> Parts => IsEverybody ? [.. Everybody.Select(it => this with { Hero = it }), this with { SeeksTilly = true }] : [this];

    /// <summary>The folder for saves. With it, the next run goes on with the progress of this one.</summary>
    public string? Saves { get; init; }

    /// <summary>Whether the bot continues the story that is saved there.</summary>
    public bool Continues { get; init; }

    /// <summary>Whether the bot first tries all that the menus offer.</summary>
    public bool IsCurious { get; init; }

    /// <summary>Whether the hero gets the items that he would have found by that chapter. The menu gives him none.</summary>
    public bool IsOutfitted { get; init; }

    public bool HasGamepad { get; init; }
    public bool HasTouchScreen { get; init; }

    /// <summary>The only list of monsters that zones choose from, if they have it.</summary>
    public string? Monsters { get; init; }

    /// <summary>The master whom heroes fight in a plain arena or in the master's own room. It may also name several enemies.</summary>
    public string? Duel { get; init; }
    public string? Room { get; init; }

    /// <summary>The hero's items in a duel, instead of usual ones.</summary>
    public string? Things { get; init; }

    /// <summary>The one habit by which the bot fights: still, circles or far.</summary>
    public string? Manner { get; init; }

    /// <summary>A key or an item that the bot uses in fights as often as it can, besides playing as usual.</summary>
    public string? Trick { get; init; }

    /// <summary>Kinds of enemies that attack a hero who stands still.</summary>
    public string? Crowd { get; init; }

    /// <summary>Whether it only counts what chests hold.</summary>
    public bool CountsFinds { get; init; }

    /// <summary>A folder with the output of many stories, to sum up.</summary>
    public string? Sum { get; init; }

    /// <summary>The sleeper whose night is played.</summary>
    public string? Night { get; init; }

    /// <summary>Whether the hero knows all that he can find out about the sleeper, or only the book that opens the door.</summary>
    public bool IsPrepared { get; init; } = true;

    /// <summary>How many nights heroes have lost there before.</summary>
    public int Lost { get; init; }

    /// <summary>Whether the hero only stands there in a night.</summary>
    public bool IsIdle { get; init; }

    /// <summary>How often a duel, a night or a crowd is played.</summary>
    public int Tries { get; init; } = 10;

    /// <summary>How many runs follow each other in one program, each with the next seed.</summary>
    public int Runs { get; init; } = 1;
    public bool IsAnyHero { get; init; } = true;

    /// <summary>Factors for a master's health and damage, to try out numbers.</summary>
    public float Health { get; init; } = 1;
    public float Strength { get; init; } = 1;

    const float LongestStory = 400;

    public const string Help = """
        playthrough [hero=Witch] [difficulty=Hard] [language=de] [seed=7] [chapter=0] [zone=Mansion_Detective_prolog] [zones=2] [minutes=10] [resume=3] [leave=60]
                    [immortal=yes] [human=yes] [outfit=yes] [curious=yes] [gamepad=yes] [touch=yes] [monsters=Mourners] [manner=still|circles|far] [trick=C|Grenade]
                    [pictures=FOLDER [every=30] [width=1280] [close=yes]] [sound=FILE] [drawn=yes|30] [story=yes|all|well] [saves=FOLDER [continue=yes]] [runs=5]
        plays the game from the title on and tells what happens. Minutes are those of the game.
            zone=NAME      begins the story in any zone there is
            resume=3       leaves and continues after every third room
            leave=60       leaves once a minute, also in the middle of a fight or a scene, every other time with a Keeper's Match: what was his must be there again
            human=yes      aims and dodges as people do: the measure for danger
            outfit=yes     gives him what he would have found by that chapter
            manner=circles fights whomever he sees by this one habit, and aims well: no ordinary room may be harmless then
            trick=C        presses that key in fights as often as it does something, or uses that thing, of which he always has another: what does it save, and cost?
            every=30       takes a picture each half second
            width=1280     as in a window that wide
            close=yes      pictures show the nearest enemy alone, and are called after what he does
            sound=FILE     writes down what is heard
            drawn=yes      draws each frame and names those over 16 ms; drawn=30 every thirtieth, for memory
            story=yes      plays on through hub, chapters and the sleeper's night to the credits, wears and trades what was found, and sums it up
            story=all      plays the five stories one after another, each hero once he was found, and opens the room below the well; story=well does only the last
            runs=5         so many one after another, each with the next seed
            saves=FOLDER   lets the next hero begin with what this one has reached
        playthrough duel=Castro [room=innsmouth/slipway] [hero=Thief] [chapter=2] [tries=20] [seed=7] [health=1.2] [strength=0.8] [manner=still|circles|far] [trick=C]
                    [with="Clock Hand,Playbill,Playbill"] [language=de]
        lets heroes fight a master in a plain arena or in his own room, with what they have found by that chapter, and counts how often they win; a manner is all that he does then.
        duel=Rat,Rat,Ghoul is a fight with several.
        playthrough sum=FOLDER
        reads what whole stories have told (one file for each run) and says what a fight and a chapter cost each hero.
        playthrough crowd=Rat,Guests [tries=3] [seed=7]
        counts how often a hero is hurt who only stands there, by one, three and six of a kind or of a zone's list, in each corner, at doors and beside things.
        crowd=kinds asks all kinds that live in some zone, crowd=lists each list as its zone sends it.
        playthrough finds=100 [hero=Witch] [chapter=1] [seed=7]
        counts what lies in the chests of so many zones, and how much of it asks for another way of fighting; without a chapter, in the first two after the prologue.
        finds=1 names them.
        playthrough night=Azathoth [hero=Thief] [chapter=4] [tries=10] [knows=book] [lost=2] [idle=yes] [from=300]
        the same with one of the five sleepers' nights; knows=book has found no testimony but the book, lost=2 has lost there twice before,
        from=300 takes pictures after so many seconds.
        """;

    public static Plan Read(string[] words)
    {
        var plan = new Plan();
        foreach (string word in words)
            plan = word.Split('=', 2) switch
            {
                ["hero", var it] => plan with { Hero = Enum.Parse<HeroType>(it, ignoreCase: true), IsAnyHero = false },
                ["duel", var it] => plan with { Duel = it },
                ["sum", var it] => plan with { Sum = it },
                ["crowd", var it] => plan with { Crowd = it },
                ["finds", var it] => plan with { CountsFinds = true, Tries = int.Parse(it) },
                ["night", var it] => plan with { Night = it },
                ["knows", "book"] => plan with { IsPrepared = false },
                ["lost", var it] => plan with { Lost = int.Parse(it) },
                ["idle", "yes"] => plan with { IsIdle = true },
                ["room", var it] => plan with { Room = it },
                ["with", var it] => plan with { Things = it },
                ["manner", var it and ("still" or "circles" or "far")] => plan with { Manner = it },
                ["trick", var it] => plan with { Trick = it },
                ["health", var it] => plan with { Health = float.Parse(it, CultureInfo.InvariantCulture) },
                ["strength", var it] => plan with { Strength = float.Parse(it, CultureInfo.InvariantCulture) },
                ["tries", var it] => plan with { Tries = int.Parse(it) },
                ["difficulty", var it] => plan with { Difficulty = Enum.Parse<GameDifficultyType>(it, ignoreCase: true) },
                ["language", var it] => plan with { Language = it },
                ["runs", var it] => plan with { Runs = int.Parse(it) },
                ["seed", var it] => plan with { Seed = int.Parse(it) },
                ["chapter", var it] => plan with { Chapter = int.Parse(it) },
                ["zone", var it] => plan with { Beginning = it },
                ["zones", var it] => plan with { Zones = int.Parse(it) },
                ["minutes", var it] => plan with { Minutes = float.Parse(it, CultureInfo.InvariantCulture) },
                ["resume", var it] => plan with { Resume = int.Parse(it) },
                ["leave", var it] => plan with { Leave = int.Parse(it) },
                ["human", "yes"] => plan with { IsHuman = true },
                ["immortal", "yes"] => plan with { IsImmortal = true },
                ["story", "yes"] => plan with { IsStory = true, Minutes = Math.Max(plan.Minutes, LongestStory) },
                ["story", "all"] => plan with { IsStory = true, IsEverybody = true, Minutes = Math.Max(plan.Minutes, LongestStory) },
                ["story", "well"] => plan with { IsStory = true, SeeksTilly = true },
                ["saves", var it] => plan with { Saves = it },
                ["continue", "yes"] => plan with { Continues = true },
                ["outfit", "yes"] => plan with { IsOutfitted = true },
                ["curious", "yes"] => plan with { IsCurious = true },
                ["gamepad", "yes"] => plan with { HasGamepad = true },
                ["touch", "yes"] => plan with { HasTouchScreen = true },
                ["monsters", var it] => plan with { Monsters = it },
                ["pictures", var it] => plan with { Pictures = it },
                ["drawn", "yes"] => plan with { DrawnFrames = 1 },
                ["drawn", var it] => plan with { DrawnFrames = int.Parse(it) },
                ["sound", var it] => plan with { Sound = it },
                ["close", "yes"] => plan with { IsClose = true },
                ["width", var it] => plan with { Width = int.Parse(it) },
                ["from", var it] => plan with { From = int.Parse(it) },
                ["every", var it] => plan with { Every = int.Parse(it) },
                _ => throw new ArgumentException($"\"{word}\" is none of these."),
            };
        return plan;
    }
}
