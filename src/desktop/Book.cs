using Engine.Desktop;
using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>Saves pictures of all items, creatures, clips, props and screens, to be looked through. Each method plays in the scene that is there.</summary>
/// <param name="step">plays some frames while keys are held</param>
sealed partial class Book(MainWindow window, string folder, int width, Action<int, string[]> step)
{
    const int NameHeight = 40; // of the line with a name, in units of the canvas

    static readonly Vector2 Page = Canvas.Screen.Size;

    static GameplayUIManager Screen => GameplayUIManager.Inst!;

    public void Items()
    {
        const int Columns = 5, Rows = 4; // so that the longest names have room
        var cell = Page / new Vector2(Columns, Rows);
        Screen.HideAllElements();
        var items = Assets.LoadAll<ItemData>("Data").OrderBy(it => it.Type).ThenBy(it => it.Id, StringComparer.Ordinal);
        foreach (var (number, page) in items.Chunk(Columns * Rows).Index())
            Shoot($"items-{number + 1:00}", it =>
            {
                it.AddPanel(Rect.Fill());
                foreach (var (i, item) in page.Index())
                {
                    var corner = new Vector2(i % Columns, -(i / Columns)) * cell;
                    var rarity = ItemTable.RarityOf(item);
                    it.AddSlot(Rect.At(new(0, 1), corner + new Vector2((cell.X - SlotFace.Size) / 2, -8), new(SlotFace.Size))).Show(item.icon, rarity);
                    Name(it, $"{LocalizationManager.GetText(item.nameId)}\n{rarity}", corner + new Vector2(8, -126), cell.X - 16);
                }
            });
    }

    /// <summary>All enemies with their names, as they stand before they have noticed the hero.</summary>
    public void Creatures()
    {
        const int Columns = 5, Rows = 3;
        const float Height = 540f / Sprite.PixelsPerUnit, Width = Height * 16 / 9; // of the world that the camera shows, in units
        const float Feet = 0.8f, Names = 0.86f; // where feet and names are in a cell, from 0 above to 1 below
        var cell = new Vector2(Width / Columns, Height / Rows);
        var room = ZoneManager.instance!.actualRoom!;
        var corner = room.center + new Vector2(-Width, Height) / 2;
        Screen.HideAllElements();
        foreach (var (number, page) in Assets.LoadAll<Template>("Enemies").OrderBy(it => it.Path, StringComparer.Ordinal).Chunk(Columns * Rows).Index())
        {
            var shown = page.Select((it, i) => room.AddEnemy(it, corner + new Vector2(i % Columns + 0.5f, -(i / Columns) - Feet) * cell)).ToArray();
            foreach (var enemy in shown)
            {
                enemy.Enabled = false;
                if (enemy.anim.Animations.Any(it => it.Parameter == "Idle")) enemy.anim.SetBool("Idle", true);
                enemy.spriteRenderer.Enabled = true; // enemies in hiding are not drawn otherwise
                enemy.Get<EldrichHorrorColorController>()?.alphaLevel = 1; // one enemy is invisible
            }
            Shoot($"creatures-{number + 1}", it =>
            {
                foreach (var (i, template) in page.Index())
                    Name(it, InLines(template.Path["Enemies/".Length..]),
                        new Vector2(i % Columns, -(i / Columns) - Names) * Page / new Vector2(Columns, Rows), Page.X / Columns);
            }, () => PointCamera(room.center, Height));
            foreach (var enemy in shown) enemy.Object.Destroy();
            step(1, []);
        }
    }

    /// <summary>All clips of all creatures, from each side, at four moments of each.</summary>
    public void Clips()
    {
        const int Moments = 4, Gap = 6;
        Screen.HideAllElements();
        foreach (string file in Directory.GetFiles(Assets.FullPath("pictures/creatures"), "*.json").Order(StringComparer.Ordinal))
        {
            string name = Path.GetFileNameWithoutExtension(file);
            var rows = Sheet.Load("creatures/" + name).Clips.All.SelectMany(Sides).ToArray();
            var all = rows.SelectMany(it => it.Pictures).ToArray();
            // in pixels: a rectangle into which each of the pictures fits, and where in it the point on the ground lies, from the lower left corner
            Vector2 foot = new(all.Max(it => it.Pivot.X), all.Max(it => it.Height - it.Pivot.Y));
            Vector2 extent = foot + new Vector2(all.Max(it => it.Width - it.Pivot.X), all.Max(it => it.Pivot.Y));
            int zoom = extent.X > 110 ? 1 : 2;
            var cell = new Vector2(Moments * (extent.X + Gap), extent.Y + Gap + NameHeight / zoom); // all moments side by side, and below them the name
            var page = Page / zoom;
            int columns = Math.Max(1, (int)(page.X / cell.X)), lines = Math.Max(1, (int)(page.Y / cell.Y));
            foreach (var (number, part) in rows.Chunk(columns * lines).Index())
                ShowClips(number == 0 ? $"clips-{name}" : $"clips-{name}-{number + 1}", part, columns, cell, foot, zoom);
        }

        static IEnumerable<(string Name, Sprite[] Pictures)> Sides(Clip clip)
        {
            Sprite[] Some(Sprite[] frames) => [.. Enumerable.Range(0, Moments).Select(i => frames[i * (frames.Length - 1) / (Moments - 1)])];
            var side = Some(clip.Frames[0]);
            yield return (clip.Name, side);
            if (side[0].Flipped != null) yield return (clip.Name + ", left", [.. side.Select(it => it.Flipped!)]);
            if (clip.Frames[1] == clip.Frames[0]) yield break;
            yield return (clip.Name + ", up", Some(clip.Frames[1]));
            yield return (clip.Name + ", down", Some(clip.Frames[-1]));
        }
    }

    /// <param name="cell">the size of a row, in pixels</param>
    /// <param name="foot">how far pictures reach to the left of the point on the ground, and below it, in pixels</param>
    void ShowClips(string name, (string Name, Sprite[] Pictures)[] rows, int columns, Vector2 cell, Vector2 foot, int zoom)
    {
        var room = ZoneManager.instance!.actualRoom!;
        var shown = room.Object.AddChild("Clips", room.center - room.Position + new Vector2(-Page.X, Page.Y) / 2 / zoom / Sprite.PixelsPerUnit);
        Vector2 Corner(int i) => new Vector2(i % columns, -(i / columns)) * cell;
        foreach (var (i, row) in rows.Index())
            foreach (var (moment, picture) in row.Pictures.Index())
            {
                var at = Corner(i) + new Vector2(moment * (cell.X / row.Pictures.Length) + foot.X, foot.Y - cell.Y + NameHeight / zoom);
                shown.AddChild("Moment", at / Sprite.PixelsPerUnit).Add(new SpriteRenderer { Sprite = picture, SortingLayer = Sorting.Player });
            }
        Shoot(name, it =>
        {
            foreach (var (i, row) in rows.Index())
            {
                var below = Corner(i) - new Vector2(0, cell.Y);
                Name(it, row.Name, below * zoom + new Vector2(0, NameHeight + 4), cell.X * zoom);
            }
        }, () => PointCamera(room.center, Page.Y / zoom / Sprite.PixelsPerUnit));
        shown.Destroy();
        step(1, []);
    }

    static void PointCamera(Vector2 place, float height)
    {
        Camera.Main!.Position = place;
        Camera.Main.Size = height / 2;
    }

    /// <summary>All props in rows, the lowest ones first.</summary>
    public void Props()
    {
        const float Gap = 0.4f, First = 1.5f;
        var room = ZoneManager.instance!.actualRoom!;
        float x = Gap, y = First, height = 0;
        int page = 0;
        List<SceneObject> shown = [];
        Screen.HideAllElements();
        var props = Assets.LoadAll<Template>("Props").Select(it => (Template: it, it.Prototype.Get<SpriteRenderer>()?.Sprite?.Bounds))
            .Where(it => it.Bounds != null);
        foreach (var (template, bounds) in props.OrderBy(it => it.Bounds!.Value.Size.Y))
        {
            var size = bounds!.Value.Size;
            if (x + size.X > room.conf.area.width) BeginRow(y + height + Gap);
            if (y + size.Y > room.conf.area.height && shown.Count > 0)
            {
                SavePage();
                BeginRow(First);
            }
            shown.Add(template.Instantiate(room.Position + new Vector2(x, y) - bounds.Value.Min, parent: room.Object));
            x += size.X + Gap;
            height = Math.Max(height, size.Y);
        }
        SavePage();

        void BeginRow(float at)
        {
            x = Gap;
            y = at;
            height = 0;
        }

        void SavePage()
        {
            page++;
            step(40, []);
            window.ShootWorld(Path.Combine(folder, $"props-{page:00}.png"), room.Whole);
            foreach (var it in shown)
                if (it.Exists()) it.Destroy();
            shown.Clear();
            step(1, []);
        }
    }

    void Shoot(string name, Action<SceneObject> build, Action? moveCamera = null)
    {
        var canvas = Screen.Object.AddCanvas("Page", CanvasOrder.Messages, build);
        UICursorView.Instance!.SetStateView(CursorType.None);
        step(2, []);
        moveCamera?.Invoke();
        window.Shoot(Path.Combine(folder, name + ".png"), width);
        canvas.Object.Destroy();
    }

    /// <summary>Breaks a long name before its last word.</summary>
    static string InLines(string name) => name.Length < 18 ? name : name.Insert(name.AsSpan().LastIndexOfAnyExceptInRange('a', 'z'), "\n");

    static void Name(SceneObject it, string text, Vector2 place, float width)
    {
        var label = it.AddWords(text, Rect.At(new(0, 1), place, new(width, 120)));
        label.Align = new(0.5f, 1);
        label.Shadow = Tone.Ink;
    }
}
