using System.Globalization;
using LanternsBelow;

/// <summary>The arguments of the command line. <see cref="Help"/> shows how they are used.</summary>
sealed record Options
{
    const float LongestStory = 400; // minutes of the game

    /// <summary>The heroes in the order in which they are found.</summary>
    static readonly HeroType[] heroesAsFound = [HeroType.Detective, HeroType.Professor, HeroType.Witch, HeroType.Thief, HeroType.Ghoul];

    // What is done instead of playing from the title screen on
    public string? Duel { get; init; } // the enemies, with commas between them; the first counts as the boss
    public string? Night { get; init; } // the sleeper whose night is played
    public string? Crowd { get; init; } // kinds or lists of enemies that attack a hero who stands still
    public bool CountsFinds { get; init; } // whether only the items in chests are counted
    public string? Sum { get; init; } // a folder with the output of many stories, to sum up

    // Who plays, and where it begins
    public HeroType Hero { get; init; } = HeroType.Detective;
    public bool IsHeroNamed { get; init; }
    public GameDifficultyType Difficulty { get; init; } = GameDifficultyType.Normal;
    public string? Language { get; init; } // its code
    public int Seed { get; init; } = 1;
    public int Chapter { get; init; } = -1; // as the menu counts: -1 is the prologue, 0 the first chapter after it
    public string? FirstZone { get; init; } // instead of the hero's prologue; it may be another hero's zone
    public string? Saves { get; init; } // the folder for saves, which the next run may go on with; null for one that is deleted
    public bool IsContinuing { get; init; } // whether the bot continues the story that is saved there
    public int Runs { get; init; } = 1; // one after another, each with the next seed

    // Where it ends
    public int Zones { get; init; } = int.MaxValue; // after how many
    public float Minutes { get; init; } = 10; // of the game
    public bool IsStory { get; init; } // whether it is a whole story, from the prologue to the credits, with the items that the hero finds
    public bool IsEverybody { get; init; } // whether all five heroes play, each after he was found, up to the ending in the room below the well
    public bool SeeksTilly { get; init; } // whether the bot plays only that ending

    // How the bot plays
    public bool IsHuman { get; init; } // whether it aims and dodges like a person, not like a machine
    public bool IsImmortal { get; init; } // whether nothing hurts the hero, to see late zones
    public bool IsOutfitted { get; init; } // whether the hero gets what he would have found by that chapter; the menu gives him nothing
    public bool IsCurious { get; init; } // whether it first tries all that the menus offer
    public bool HasGamepad { get; init; }
    public bool HasTouchScreen { get; init; }
    public string? Manner { get; init; } // the only one in which it fights: still, circles or far
    public string? Trick { get; init; } // a key or an item that it uses in fights as often as it can, besides playing as usual
    public string? Monsters { get; init; } // the only list of them that zones choose from, if they have it
    public int RoomsUntilResume { get; init; } // after which the game is saved, ended and continued; 0 is never
    public int SecondsUntilLeave { get; init; } // after which, on average, the game is left at any moment and continued; 0 is never

    // Duels, nights, crowds and finds
    public int Tries { get; init; } = 10; // of each hero
    public string? Room { get; init; } // the boss's own, for a duel; null for a plain arena
    public string? Items { get; init; } // the hero's in a duel, with commas between them; null for the usual ones
    public float BossHealth { get; init; } = 1; // a factor, to try out numbers
    public float BossStrength { get; init; } = 1; // the same for his damage
    public bool IsPrepared { get; init; } = true; // whether the hero knows all that he can find out about the sleeper, or only the book that opens the door
    public int NightsLost { get; init; } // there before
    public bool IsIdle { get; init; } // whether the hero only stands there in a night

    // What is recorded
    public string? Pictures { get; init; } // the folder for them
    public int FramesBetweenPictures { get; init; } // of something in motion; 0 takes none
    public int FirstPictureSecond { get; init; } // of a night
    public bool IsClose { get; init; } // whether pictures show only fights: the nearest enemy, unscaled, in files that are named after the enemy's state
    public int? Width { get; init; } // of the window and of pictures, in pixels
    public int PictureWidth => Width ?? 960; // half a usual window
    public string? Sound { get; init; } // the file for what is heard
    public int DrawnEvery { get; init; } // each how many frames one is drawn, to name slow ones: 30 is faster, and enough to measure memory; 0 draws none
    public bool IsDrawn => DrawnEvery > 0;

    /// <summary>The heroes who try a duel or a night, or whose chests are counted: all, unless one is named.</summary>
    public IEnumerable<HeroType> HeroesToTry => IsHeroNamed ? [Hero] : Heroes.All;

    /// <summary>The stories that are played one after another.</summary>
    public IEnumerable<Options> Stories => IsEverybody ? [.. heroesAsFound.Select(it => this with { Hero = it }), this with { SeeksTilly = true }] : [this];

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
