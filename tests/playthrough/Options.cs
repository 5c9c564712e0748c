using System.Globalization;
using LanternsBelow;

/// <summary>The arguments of the command line. <see cref="Help"/> shows how they are used.</summary>
sealed record Options
{
    /// <summary>Game minutes in which a whole story is told at the latest.</summary>
    const float LongestStory = 400;

    /// <summary>The heroes in the order in which they are found.</summary>
    static readonly HeroType[] HeroesAsFound = [HeroType.Detective, HeroType.Professor, HeroType.Witch, HeroType.Thief, HeroType.Ghoul];

    // What is done instead of playing from the title screen on

    /// <summary>The enemies of a duel, by template, with commas between them. The first may be a boss.</summary>
    public string? Duel { get; init; }

    /// <summary>The sleeper whose night is played.</summary>
    public string? Night { get; init; }

    /// <summary>Kinds or lists of enemies that attack a hero who stands still.</summary>
    public string? Crowd { get; init; }

    /// <summary>Whether only the items in chests are counted.</summary>
    public bool CountsFinds { get; init; }

    /// <summary>A folder with the output of many stories, to sum up.</summary>
    public string? Sum { get; init; }

    // Who plays, and where it begins

    public HeroType Hero { get; init; } = HeroType.Detective;
    public bool IsHeroNamed { get; init; }
    public GameDifficultyType Difficulty { get; init; } = GameDifficultyType.Normal;
    public string? Language { get; init; }
    public int Seed { get; init; } = 1;

    /// <summary>The chapter to begin with, as the menu counts: -1 is the prologue, 0 the first chapter after it.</summary>
    public int Chapter { get; init; } = -1;

    /// <summary>The zone in which the story begins instead of the hero's prologue. It may be another hero's zone.</summary>
    public string? FirstZone { get; init; }

    /// <summary>The folder for saves. With it, the next run goes on with the progress of this one.</summary>
    public string? Saves { get; init; }

    /// <summary>Whether the bot continues the story that is saved there.</summary>
    public bool IsContinuing { get; init; }

    /// <summary>How many runs follow each other in one program, each with the next seed.</summary>
    public int Runs { get; init; } = 1;

    // Where it ends

    /// <summary>After how many zones the run ends.</summary>
    public int Zones { get; init; } = int.MaxValue;

    /// <summary>After how many minutes of the game the run ends.</summary>
    public float Minutes { get; init; } = 10;

    /// <summary>Whether the bot plays a whole story, from the prologue to the credits, with the items that the hero finds.</summary>
    public bool IsStory { get; init; }

    /// <summary>Whether all five heroes play, each after he was found, up to the ending in the room below the well.</summary>
    public bool IsEverybody { get; init; }

    /// <summary>Whether the bot only plays the ending in the room below the well, where Tilly is.</summary>
    public bool SeeksTilly { get; init; }

    // How the bot plays

    /// <summary>Whether it aims and dodges like a person, not like a machine.</summary>
    public bool IsHuman { get; init; }

    /// <summary>Whether nothing hurts the hero, to see late zones.</summary>
    public bool IsImmortal { get; init; }

    /// <summary>Whether the hero gets the items that he would have found by that chapter. The menu gives him none.</summary>
    public bool IsOutfitted { get; init; }

    /// <summary>Whether the bot first tries all that the menus offer.</summary>
    public bool IsCurious { get; init; }

    public bool HasGamepad { get; init; }
    public bool HasTouchScreen { get; init; }

    /// <summary>The one manner in which the bot fights: still, circles or far.</summary>
    public string? Manner { get; init; }

    /// <summary>A key or an item that the bot uses in fights as often as it can, besides playing as usual.</summary>
    public string? Trick { get; init; }

    /// <summary>The only list of monsters that zones choose from, if they have it.</summary>
    public string? Monsters { get; init; }

    /// <summary>After how many rooms the game is saved, ended and continued; 0 is never.</summary>
    public int RoomsUntilResume { get; init; }

    /// <summary>After how many seconds, on average, the game is left at any moment and continued; 0 is never.</summary>
    public int SecondsUntilLeave { get; init; }

    // Duels, nights, crowds and finds

    /// <summary>How often each hero tries.</summary>
    public int Tries { get; init; } = 10;

    /// <summary>The boss's own room for a duel, instead of a plain arena.</summary>
    public string? Room { get; init; }

    /// <summary>The hero's items in a duel, with commas between them, instead of usual ones.</summary>
    public string? Items { get; init; }

    /// <summary>Factors for a boss's health and damage, to try out numbers.</summary>
    public float BossHealth { get; init; } = 1;
    public float BossStrength { get; init; } = 1;

    /// <summary>Whether the hero knows all that he can find out about the sleeper, or only the book that opens the door.</summary>
    public bool IsPrepared { get; init; } = true;

    /// <summary>How many nights heroes have lost there before.</summary>
    public int NightsLost { get; init; }

    /// <summary>Whether the hero only stands there in a night.</summary>
    public bool IsIdle { get; init; }

    // What is recorded

    /// <summary>The folder for pictures.</summary>
    public string? Pictures { get; init; }

    /// <summary>Frames between two pictures of something in motion; 0 takes none.</summary>
    public int FramesBetweenPictures { get; init; }

    /// <summary>Seconds of a night that pass before its first picture.</summary>
    public int FirstPictureSecond { get; init; }

    /// <summary>Whether pictures show only fights: the nearest enemy, unscaled, in files that are named after the enemy's state.</summary>
    public bool IsClose { get; init; }

    /// <summary>The width of the window and of pictures, in pixels. Without it, they are half as wide as a usual window.</summary>
    public int? Width { get; init; }

    /// <summary>The file for what is heard.</summary>
    public string? Sound { get; init; }

    /// <summary>Each how many frames one is drawn, so that slow ones can be named: 30 is faster, and enough to measure memory. 0 draws none.</summary>
    public int DrawnEvery { get; init; }

    public int PictureWidth => Width ?? 960;
    public bool IsDrawn => DrawnEvery > 0;

    /// <summary>The heroes who try a duel or a night, or whose chests are counted: all, unless one is named.</summary>
    public IEnumerable<HeroType> HeroesToTry => IsHeroNamed ? [Hero] : Heroes.All;

    /// <summary>The stories that are played one after another.</summary>
    public IEnumerable<Options> Stories => IsEverybody ? [.. HeroesAsFound.Select(it => this with { Hero = it }), this with { SeeksTilly = true }] : [this];

    /// <summary>Reads the words of the command line, each NAME=VALUE.</summary>
    public static Options Read(string[] words)
    {
        var options = new Options();
        foreach (string word in words)
            options = word.Split('=', 2) switch
            {
                ["duel", var it] => options with { Duel = it },
                ["night", var it] => options with { Night = it },
                ["crowd", var it] => options with { Crowd = it },
                ["finds", var it] => options with { CountsFinds = true, Tries = int.Parse(it) },
                ["sum", var it] => options with { Sum = it },

                ["hero", var it] => options with { Hero = Enum.Parse<HeroType>(it, ignoreCase: true), IsHeroNamed = true },
                ["difficulty", var it] => options with { Difficulty = Enum.Parse<GameDifficultyType>(it, ignoreCase: true) },
                ["language", var it] => options with { Language = it },
                ["seed", var it] => options with { Seed = int.Parse(it) },
                ["chapter", var it] => options with { Chapter = int.Parse(it) },
                ["zone", var it] => options with { FirstZone = it },
                ["saves", var it] => options with { Saves = it },
                ["continue", "yes"] => options with { IsContinuing = true },
                ["runs", var it] => options with { Runs = int.Parse(it) },

                ["zones", var it] => options with { Zones = int.Parse(it) },
                ["minutes", var it] => options with { Minutes = Number(it) },
                ["story", "yes"] => options with { IsStory = true, Minutes = Math.Max(options.Minutes, LongestStory) },
                ["story", "all"] => options with { IsStory = true, IsEverybody = true, Minutes = Math.Max(options.Minutes, LongestStory) },
                ["story", "well"] => options with { IsStory = true, SeeksTilly = true },

                ["human", "yes"] => options with { IsHuman = true },
                ["immortal", "yes"] => options with { IsImmortal = true },
                ["outfit", "yes"] => options with { IsOutfitted = true },
                ["curious", "yes"] => options with { IsCurious = true },
                ["gamepad", "yes"] => options with { HasGamepad = true },
                ["touch", "yes"] => options with { HasTouchScreen = true },
                ["manner", var it and ("still" or "circles" or "far")] => options with { Manner = it },
                ["trick", var it] => options with { Trick = it },
                ["monsters", var it] => options with { Monsters = it },
                ["resume", var it] => options with { RoomsUntilResume = int.Parse(it) },
                ["leave", var it] => options with { SecondsUntilLeave = int.Parse(it) },

                ["tries", var it] => options with { Tries = int.Parse(it) },
                ["room", var it] => options with { Room = it },
                ["with", var it] => options with { Items = it },
                ["health", var it] => options with { BossHealth = Number(it) },
                ["strength", var it] => options with { BossStrength = Number(it) },
                ["knows", "book"] => options with { IsPrepared = false },
                ["lost", var it] => options with { NightsLost = int.Parse(it) },
                ["idle", "yes"] => options with { IsIdle = true },

                ["pictures", var it] => options with { Pictures = it },
                ["every", var it] => options with { FramesBetweenPictures = int.Parse(it) },
                ["from", var it] => options with { FirstPictureSecond = int.Parse(it) },
                ["close", "yes"] => options with { IsClose = true },
                ["width", var it] => options with { Width = int.Parse(it) },
                ["sound", var it] => options with { Sound = it },
                ["drawn", "yes"] => options with { DrawnEvery = 1 },
                ["drawn", var it] => options with { DrawnEvery = int.Parse(it) },
                _ => throw new ArgumentException($"\"{word}\" is none of these."),
            };
        return options;

        static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
    }
}
