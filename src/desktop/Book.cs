using Engine.Desktop;
using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>The pages of the picture book that need names beside the pictures: things as the pockets show them, and creatures in the showroom.</summary>
sealed class Book(Window window, string folder, Action<int> step)
{
    static readonly Vector2 Page = Canvas.Screen.Size;

    static SceneObject Screens => GameplayUIManager.Inst!.Object;

    public void Items()
    {
        const int Columns = 6, Rows = 4;
        var cell = Page / new Vector2(Columns, Rows);
        GameplayUIManager.Inst!.HideAllElements();
        var items = Assets.LoadAll<ItemData>("Data").OrderBy(it => it.Type).ThenBy(it => it.Id, StringComparer.Ordinal);
        foreach (var (number, page) in items.Chunk(Columns * Rows).Index())
            Shoot($"items-{number + 1:00}", it =>
            {
                it.AddPanel(Rect.Fill());
                foreach (var (i, item) in page.Index())
                {
                    var corner = new Vector2(i % Columns, -(i / Columns)) * cell;
                    var rarity = UIInventoryItem.RarityOf(item);
                    it.AddSlot(Rect.At(new(0, 1), corner + new Vector2((cell.X - SlotFace.Size) / 2, -8), new(SlotFace.Size))).Show(item.icon, rarity);
                    Name(it, $"{LocalizationManager.GetText(item.nameId)}\n{rarity}", corner + new Vector2(8, -126), cell.X - 16);
                }
            });
    }

    /// <summary>Each stands as it comes into a room, before it has noticed anybody.</summary>
    public void Creatures()
    {
        const int Columns = 5, Rows = 3;
        const float Height = 540f / Sprite.PixelsPerUnit;
        var cell = new Vector2(Height * 16 / 9 / Columns, Height / Rows);
        var room = ZoneManager.instance!.actualRoom!;
        var corner = room.center + new Vector2(-Height * 8 / 9, Height / 2);
        GameplayUIManager.Inst!.HideAllElements();
        foreach (var (number, page) in Assets.LoadAll<Template>("Enemies").OrderBy(it => it.Path, StringComparer.Ordinal).Chunk(Columns * Rows).Index())
        {
            var shown = page.Select((it, i) => room.AddEnemy(it, corner + new Vector2(i % Columns + 0.5f, -(i / Columns) - 0.8f) * cell)).ToArray();
            foreach (var enemy in shown)
            {
                enemy.Enabled = false;
                if (enemy.anim.Animations.Any(it => it.Parameter == "Idle")) enemy.anim.SetBool("Idle", true);
                enemy.spriteRenderer.Enabled = true; // some come out of hiding
            }
            Shoot($"creatures-{number + 1}", it =>
            {
                foreach (var (i, template) in page.Index())
                    Name(it, template.Path["Enemies/".Length..], new Vector2(i % Columns, -(i / Columns) - 0.86f) * Page / new Vector2(Columns, Rows), Page.X / Columns);
            }, () => (Camera.Main!.Position, Camera.Main.Size) = (room.center, Height / 2));
            foreach (var enemy in shown) enemy.Object.Destroy();
            step(1);
        }
    }

    /// <summary>All screens of the present scene.</summary>
    public void AllScreens(string scene, ScreenManager manager, Action<string> show)
    {
        foreach (string name in manager.elements.Select(it => it.name).Distinct().ToArray())
        {
            show(name);
            step(40);
            window.Shoot(Path.Combine(folder, $"screen-{scene}-{name}.png"), (int)Page.X);
        }
    }

    void Shoot(string name, Action<SceneObject> build, Action? look = null)
    {
        var canvas = Screens.AddCanvas("Page", CanvasOrder.Messages, build);
        step(2);
        look?.Invoke();
        window.Shoot(Path.Combine(folder, name + ".png"), (int)Page.X);
        canvas.Object.Destroy();
    }

    static void Name(SceneObject it, string text, Vector2 place, float width)
    {
        var label = it.AddWords(text, Rect.At(new(0, 1), place, new(width, 120)));
        (label.Align, label.Shadow) = (new(0.5f, 1), Tone.Ink);
    }
}
