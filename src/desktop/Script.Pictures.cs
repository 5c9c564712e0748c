using LanternsBelow;

/// <summary>Orders that save many pictures.</summary>
sealed partial class Script
{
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
}
