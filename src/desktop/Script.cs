using System.Globalization;
using Engine.Desktop;
using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>
/// Plays the game by a text file, one order a line, as fast as it can. Nothing is there before the first `begin`, `room` or `scene`.
/// Places are pixels of a shot, from its upper left corner.
/// <code>
/// hold D W 60        holds keys for 60 frames; PadAction1 and the like are the gamepad's
/// fight A MouseLeft 60   the same with the pointer on the nearest enemy; stops as soon as the hero is hurt
/// fight Rat MouseLeft 60 the same, but aims at the nearest Rat as long as there is one
/// walk 6 4.5 MouseLeft   walks to that place of the room, in tiles, round what is in the way; aims and stops as fight does
/// tell               writes where the hero, enemies, doors and things to use are, and the health of hero and enemies
/// press E            holds keys for 2 frames and lets go for 2
/// point 960 540      moves the pointer
/// click 960 540      the same, and clicks
/// drag 300 400 500 400   draws with the mouse from one place to the other; keys may follow
/// tap 960 540        touches the screen there
/// fingers 320,830-420,830 1600,830 60   puts fingers on the screen, draws them from place to place; they lie there for 60 frames, and for a shot after that
/// scene MainMenu     leaves the present one for another
/// room catacombs/cold_room    plays in that room alone
/// edit catacombs/cold_room    the same in the room editor
/// begin Witch Catacombs_Witch    begins a story; without a zone, where every story begins
/// stand 6 4.5        puts the hero there, in tiles of the room
/// spawn SlowZombie 5,3   brings an enemy into the room; without a place, anywhere
/// do rj_boss         gives a command to the developer console, Quoxle: do help list
/// type help          types into the open text field
/// screen Storage     shows a screen of the running zone
/// language de        all texts in another language
/// open               opens all doors of the room
/// give Ice Picks     puts a thing into the hero's pockets
/// suffer Fire 0.5*5  gives an effect to all units in the room, in the words of the tables; or a curse or wound to the hero, by its name
/// wait 30
/// seed 7             from here on, draws the same random numbers each time
/// window 1280        from here on, the window is so many pixels wide, and not 1920
/// shot room.png      saves what is seen; with a number, so many pixels wide
/// whole room.png     saves all of the present room
/// film walk 30 D     saves each of the next 30 frames around the hero into the folder walk, with keys held
/// film rat 30 Rat    the same around the nearest Rat
/// book pages         saves every room, prop, creature with its clips, item and screen there is into that folder
/// screens pages 1280 saves the screens alone, 1920 pixels wide or as told
/// record fight.wav   writes down all that is heard from here on
/// quit               ends the program, as the end of the file does
/// </code>
/// </summary>
sealed partial class Script(MainWindow window)
{
    const int Width = 1920;

    int windowWidth = Width;
    Vector2 pointer = Camera.Picture / 2;
    SoundFile? sound;
    bool hasPad;

    public void Play(string file)
    {
        try
        {
            Read(file);
        }
        finally
        {
            sound?.Dispose();
        }
    }

    void Read(string file)
    {
        int number = 0;
        foreach (string line in File.ReadLines(file))
        {
            number++;
            string[] words = line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words is ["quit"]) return;
            try
            {
                if (words.Length > 0) Obey(words[0], words[1..]);
            }
            catch (Exception e) when (e is ArgumentException or FormatException or IndexOutOfRangeException)
            {
                throw new InvalidDataException($"{file}, line {number}: {line.Trim()} is no order: {e.Message}");
            }
        }
    }

    void Obey(string order, string[] words)
    {
        switch (order)
        {
            case "hold": Step(int.Parse(words[^1]), words[..^1]); break;
            case "fight": Fight(int.Parse(words[^1]), words[..^1]); break;
            case "walk": Walk(new(Number(words[0]), Number(words[1])), words[2..]); break;
            case "tell": TellRoom(); break;
            case "press": Press(words); break;
            case "point": Point(words); Step(1); break;
            case "click": Point(words); Step(1); Press("MouseLeft"); break;
            case "drag": Drag(words); break;
            case "tap": Tap(words); break;
            case "fingers": Touch(words[..^1], int.Parse(words[^1])); break;
            case "scene": Scene.Load(words[0]); Step(1); break;
            case "room": Enter(words[0]); break;
            case "edit": RoomEditor.Begin(words[0]); Step(1); Await(); Step(60); break;
            case "begin": Begin(Enum.Parse<HeroType>(words[0], ignoreCase: true), words.ElementAtOrDefault(1)); break;
            case "stand":
                Hero.Position = Room.Position + new Vector2(Number(words[0]), Number(words[1]));
                Step(2);
                break;
            case "spawn": Spawn(words[0], words.ElementAtOrDefault(1)); break;
            case "do": Console.WriteLine(Quoxle.Eval(string.Join(' ', words))); Step(1); break;
            case "type": Step(Hands.Holding(pointer) with { Text = string.Join(' ', words) }); break;
            case "screen": (GameplayUIManager.Inst ?? throw new ArgumentException("no zone is running")).ShowUIElement(words[0]); Step(2); break;
            case "language": Speak(words[0]); break;
            case "open": Room.allDoors.ForEach(it => it.OpenDoor()); Step(1); break;
            case "give": Give(string.Join(' ', words)); break;
            case "suffer": Suffer(string.Join(' ', words)); break;
            case "wait": Step(int.Parse(words[0])); break;
            case "seed": Rng.Seed(int.Parse(words[0])); break;
            case "window":
                windowWidth = int.Parse(words[0]);
                MainWindow.SetOffscreenWidth(windowWidth);
                break;
            case "shot": window.Shoot(words[0], words.Length > 1 ? int.Parse(words[1]) : windowWidth); break;
            case "whole": window.ShootWorld(words[0], Room.Whole); break;
            case "film": Film(words[0], int.Parse(words[1]), words[2..]); break;
            case "book": MakeBook(words[0]); break;
            case "screens": MakeScreens(words[0], words.Length > 1 ? int.Parse(words[1]) : Width); break;
            case "record":
                sound?.Dispose();
                sound = new(words[0]);
                break;
            default: throw new ArgumentException("there is no such word");
        }
    }

    static Room Room => ZoneManager.instance?.actualRoom ?? throw new ArgumentException("nobody is in a room yet");

    static UnitEnemy? Nearest(string name = "") => Room.Object.AllBelow<UnitEnemy>()
        .Where(it => !it.isDead && it.Object.Name.StartsWith(name, StringComparison.OrdinalIgnoreCase))
        .MinBy(it => Vector2.Distance(it.Position, Hero.Position));

    void Enter(string room)
    {
        RoomTrial.Enter(RoomConfig.LoadAnew(room));
        Step(1);
        GlobalTime.SetActivePause(false); // a dialog in the room before may have paused the game
        Await();
    }

    static void Speak(string code)
    {
        int index = Array.FindIndex(LocalizationDatabaseBase.Codes, it => it.Code == code);
        LocalizationManager.ChangeLanguage(index >= 0 ? LocalizationDatabaseBase.Codes[index].Language
            : throw new ArgumentException($"there is no language {code}"));
    }

    void Film(string folder, int frames, string[] words)
    {
        Directory.CreateDirectory(folder);
        string[] keys = [.. words.Where(IsKey)];
        SceneObject star = Hero.Object;
        if (words.Except(keys).FirstOrDefault() is { } name)
            star = Nearest(name)?.Object ?? throw new ArgumentException($"there is no {name}");
        var place = star.Position;
        for (int i = 0; i < frames; i++)
        {
            Step(1, keys);
            if (star.Exists()) place = star.Position;
            var corner = PixelHelper.SnapToPixel(place) - new Vector2(2.5f, 1);
            window.ShootWorld(Path.Combine(folder, $"{i:000}.png"), new(corner, corner + new Vector2(5, 4)));
        }
    }

    Book MakeScreens(string folder, int width = Width)
    {
        Directory.CreateDirectory(folder);
        var book = new Book(window, folder, width, Step);
        pointer = new(-100); // out of the picture
        Begin(HeroType.Witch, null);
        foreach (string word in (string[])["add_money 184", "add_investigate 48",
            "add_item AidKit_Small,AidKit_Small,Chocolate,Ankh,Tallow Dip,Her Own Rope,Parish Hymnal,Statement of Drawer Nine"]) Quoxle.Eval(word);
        MiniMap.instance!.ShowAll();
        book.AllScreens("play", GameplayUIManager.Inst!, GameplayUIManager.Inst!.ShowUIElement);
        Begin(HeroType.Detective, null);
        book.OpenedScreens(Enter);
        Scene.Load("MainMenu");
        Step(60);
        book.AllScreens("menu", MainMenuManager.Instance!, MainMenuManager.Instance!.ShowUIElement);
        book.Options();
        return book;
    }

    void MakeBook(string folder)
    {
        var book = MakeScreens(folder);
        Enter("test/showroom");
        Step(120); // until the room has faded in
        book.Items();
        book.Props();
        book.Creatures();
        book.Clips();
        foreach (string room in RoomFiles.All)
        {
            Enter(room);
            Scene.Find<SaveRoomLightEffect>()?.ShowHardLightOn();
            Step(40);
            window.ShootWorld(Path.Combine(folder, room.Replace('/', '-') + ".png"), Room.Whole);
        }
    }

    void Begin(HeroType hero, string? zone)
    {
        ZoneManager.isRoomTestScene = false;
        GameInitializer.InitGame();
        Game.state = GameState.Play; // no logos
        Scene.Load("MainMenu");
        Step(60);
        var progress = UserProfileController.profile!.globalHeroProgress!.GetHeroesProgress(hero) ?? throw new ArgumentException("there is no such hero");
        StoryController.CreateAndStartNewStory(progress, GameDifficultyType.Normal);
        var zones = StoryController.currentStory!.caseData.zoneList;
        if (zone != null)
        {
            if (ZonesManager.GetZoneOfName(zone) == null) throw new ArgumentException("there is no such zone");
            zones.isSaveZone = false;
            zones.cacheCurrentZone = zone;
            zones.currentChapter = Math.Max(0, Array.FindIndex(ZonesManager.database.zonesResources, it => it.name == zone)); // listed by chapter; 0 for others
        }
        Await("Enter");
    }

    /// <summary>Plays on until the zone is built.</summary>
    void Await(params string[] keys)
    {
        for (int i = 0; GamePlayStateManager.Inst is not { isInitialize: true }; i++)
        {
            if (i > 3600) throw new ArgumentException("no zone begins");
            Step(1, i % 30 == 0 ? keys : []);
        }
    }

    static void Spawn(string enemy, string? place)
    {
        var template = Assets.Load<Template>("Enemies/" + enemy) ?? throw new ArgumentException("there is no such enemy"
            + Misspelling.Hint(enemy, Assets.Templates.Where(it => it.Path.StartsWith("Enemies/")).Select(it => it.Name)));
        Room.AddEnemy(template, place?.Split(',') is [var x, var y] ? Room.Position + new Vector2(Number(x), Number(y)) : Room.GetRandomPoint());
    }

    static void Give(string item)
    {
        if (!DataBaseManager.isKeyContein(item)) throw new ArgumentException("there is no such thing"
            + Misspelling.Hint(item, ItemTable.Items.Select(it => it.Name)));
        ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem(item)! });
    }

    static void Suffer(string effect)
    {
        if (Enum.TryParse(effect, out GlobalEffectName bundle))
        {
            PlayerManager.instancePlayer!.effectsManager.SetEffect(GlobalBundles.Get(bundle).GetCopy());
            return;
        }
        var recipe = EffectWords.Read(effect).effectFactory;
        foreach (var unit in Room.Object.AllBelow<Unit>())
            unit.SetEffect(recipe.GetEffect() ?? throw new ArgumentException("nothing comes of that"), unit.Position);
    }

    static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
}
