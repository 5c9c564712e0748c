/// <summary>Layout, letters, the pointer and the controls of the interface, without a window.</summary>
public sealed class InterfaceTests : FreshWorld
{
    const float LineHeight = 48;
    static SceneObject Screen(Action<SceneObject> build) => Place(it => { it.Add<Canvas>(); build(it); });

    static SceneObject Element(SceneObject above, Rect rect, string name = "Element")
    {
        var it = above.AddChild(name);
        it.Add(rect);
        return it;
    }

    static SceneObject Block(SceneObject above, float width, float height, string name = "Block")
    {
        var it = Element(above, new() { Size = new(width, height) }, name);
        it.Add<Image>();
        return it;
    }

    /// <summary>Returns the left and lower edge, the width and the height.</summary>
    static string Show(Bounds area) => FormattableString.Invariant($"{area.Min.X:0.#} {area.Min.Y:0.#} {area.Size.X:0.#} {area.Size.Y:0.#}");

    /// <summary>Builds of screens, and where their element "X" has to lie.</summary>
    static IEnumerable<TestCaseData> Rectangles()
    {
        TestCaseData Case(string name, string expected, Action<SceneObject> build) => new TestCaseData(build, expected).SetArgDisplayNames(name);
        yield return Case("a corner of the screen", "20 960 300 100", it => Element(it, Rect.At(new(0, 1), new(20, -20), new(300, 100)), "X"));
        yield return Case("stretched, smaller by a size", "10 20 1900 1040", it => Element(it, new() { AnchorMax = Vector2.One, AnchorMin = default, Size = new(-20, -40) }, "X"));
        yield return Case("turned around its middle", "85 60 30 80",
            it => Element(it, new() { AnchorMin = default, AnchorMax = default, Offset = new(100, 100), Size = new(80, 30), Rotation = 90 }, "X"));
        yield return Case("scaled with what it is in", "100 100 40 20",
            it => Element(Element(it, new() { AnchorMin = default, AnchorMax = default, Pivot = default, Offset = new(100, 100), Size = new(100, 100), Scale = new(0.5f) }),
                Rect.At(default, default, new(80, 40)), "X"));
        yield return Case("second in a row, at the top", "110 970 50 30", it =>
        {
            var row = Element(it, Rect.At(new(0, 1), default, new(500, 100)));
            row.Add(new Row { Spacing = 10, Padding = new(0, 80, 0, 0) });
            Block(row, 100, 20);
            Block(row, 50, 30, "X");
        });
        yield return Case("hidden children take no room", "0 1050 50 30", it =>
        {
            var row = Element(it, Rect.At(new(0, 1), default, new(500, 100)));
            row.Add(new Row { Spacing = 10 });
            Block(row, 100, 20).Active = false;
            Block(row, 50, 30, "X");
        });
        yield return Case("as wide as the widest", "110 1060 100 20", it =>
        {
            var row = Element(it, Rect.At(new(0, 1), default, new(500, 100)));
            row.Add(new Row { Spacing = 10, IsEven = true });
            Block(row, 100, 20);
            Block(row, 50, 20, "X");
        });
        yield return Case("a column as high as its contents", "0 1020 100 60", it =>
        {
            var column = Element(it, new() { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), Size = new(100, 0), FitsHeight = true }, "X");
            column.Add(new Column { Spacing = 10, Padding = new(0, 5, 0, 5) });
            Block(column, 20, 20);
            Block(column, 20, 20);
        });
        yield return Case("a child that spans its column", "8 1060 84 20", it =>
        {
            var column = Element(it, Rect.At(new(0, 1), default, new(100, 300)));
            column.Add(new Column { Padding = new(8, 0, 8, 0) });
            Element(column, new() { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f), Size = new(0, 20) }, "X");
        });
        yield return Case("fourth in a grid of three", "0 950 50 60", it =>
        {
            var grid = Element(it, Rect.At(new(0, 1), default, new(200, 300)));
            grid.Add(new Grid { Cell = new(50, 60), Spacing = new(10, 10) });
            for (int i = 0; i < 4; i++) Block(grid, 1, 1, i == 3 ? "X" : "");
        });
        yield return Case("centred in more room than it needs", "225 1010 50 60", it =>
        {
            var column = Element(it, Rect.At(new(0, 1), default, new(500, 80)));
            column.Add(new Column { Align = new(0.5f) });
            Block(column, 50, 60, "X");
        });
    }

    [TestCaseSource(nameof(Rectangles))]
    public void AnElementLiesWhereItShould(Action<SceneObject> build, string expected)
    {
        var screen = Screen(build);
        Assert.That(Show(screen.AllBelow<Rect>().First(it => it.Object.Name == "X").Area), Is.EqualTo(expected));
    }

    [Test]
    public void AWindowGrowsInTheSameLineWithItsText()
    {
        var screen = Screen(it =>
        {
            var window = Element(it, new() { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), Size = new(300, 0), FitsHeight = true });
            window.Add(new Column { Padding = 20 });
            Element(window, new() { AnchorMin = default, AnchorMax = Vector2.One, FitsHeight = true }).Add(new Label { Text = "One line" });
        });
        var window = screen.GetBelow<Column>()!.Get<Rect>()!;
        var label = screen.GetBelow<Label>()!;
        const float Margins = 2 * 20;
        Assert.That(window.Height, Is.EqualTo(Margins + LineHeight));
        label.Text = "This text is much too long to stand in one line of the window";
        Assert.That(window.Height, Is.EqualTo(Margins + 5 * LineHeight));
    }

    [TestCase("AB", 44, 1, TestName = "{m}: two letters")]
    [TestCase("<color=#ff8800>A</color><color=red>B", 44, 1, TestName = "{m}: marks for colours take no room, also unclosed")]
    [TestCase("A <3 B", 104, 1, TestName = "{m}: a sign that only looks like a mark is text")]
    [TestCase("AB\nAB", 44, 2, TestName = "{m}: its own line break")]
    [TestCase("AV", 40, 1, TestName = "{m}: a pair of letters that stands closer")]
    public void TextIsMeasured(string text, float width, int lines)
    {
        var label = Screen(it => Element(it, new() { Size = new(2000, 100) }).Add(new Label { Text = text })).GetBelow<Label>()!;
        Assert.That(label.PreferredWidth, Is.EqualTo(width));
        Assert.That(label.PreferredHeight, Is.EqualTo(lines * LineHeight));
    }

    [TestCase(0, "BBBB BBBB BBBB")]
    [TestCase(0.5f, "BBBB BBBB")]
    public void OnlyCentredLinesAreAboutAsLongAsEachOther(float align, string longest)
    {
        var label = Screen(it => Element(it, new() { Size = new(320, 100) }).Add(new Label { Text = longest, Align = new(align, 1) })).GetBelow<Label>()!;
        float width = label.PreferredWidth;
        label.Text = "BBBB BBBB BBBB B";
        Assert.That(label.InkWidth, Is.EqualTo(width));
        Assert.That(label.PreferredHeight, Is.EqualTo(2 * LineHeight));
    }

    [Test]
    public void AHeadingThatDoesNotFitIsSetInTheFontOfTheText()
    {
        var label = Screen(it => Element(it, new() { Size = new(300, 60) }).Add(new Label { Text = "Kettle", Font = Font.Title, ShrinksToFit = true })).GetBelow<Label>()!;
        Assert.That(FontInUse(), Is.EqualTo(Font.Title));
        label.Text = "The Register of the Guests";
        Assert.That(FontInUse(), Is.EqualTo(Font.Text));

        Font? FontInUse() => label.LayOut(out _)[0].Font;
    }

    [Test]
    public void AMissingLetterIsLoggedOnce()
    {
        var label = Screen(it => Element(it, new() { Size = new(900, 60) }).Add(new Label { Text = "ﷺﷺ" })).GetBelow<Label>()!;
        Assert.That(label.PreferredWidth, Is.GreaterThan(40));
        Assert.That(log, Has.Count.EqualTo(1));
        log.Clear();
    }

    /// <summary>Adds a button that notes all that the pointer does to it.</summary>
    Button Listening(SceneObject it, string name)
    {
        var button = it.Add<Button>();
        it.Add(new Ears(told, name));
        button.Clicked += () => told.Add("click " + name);
        return button;
    }

    [Test]
    public void ThePointerSelectsAndClicksWhatIsInFront()
    {
        Button back = null!, front = null!;
        Screen(it =>
        {
            back = Listening(Block(it, 400, 400), "back");
            front = Listening(Block(it, 100, 100), "front");
        });
        Scene.Step(MouseAt(new(960 + 150, 540)));
        Click(new(960, 540));
        front.IsInteractable = false;
        Click(new(960, 540));
        front.Click();
        Scene.Step(MouseAt(default));
        Assert.That(told, Is.EqualTo(new[] { "over back", "select back", "leave back", "over front", "deselect back", "select front", "click front", "leave front" }));
        Assert.That(Selection.Current, Is.EqualTo(front));
    }

    [Test]
    public void WhatIsDraggedIsNotClickedAndFindsWhereItFalls()
    {
        string? fellOn = null;
        Screen(it =>
        {
            Block(it, 400, 400, "Table").Add(new Witness([])); // any component by which the pointer can find the table
            var card = Block(it, 100, 100, "Card");
            Listening(card, "card");
            card.Add(new Draggable { OnEnd = () => fellOn = Pointer.Find<Witness>()?.Object.Name ?? "nothing" });
        });
        foreach (int x in (int[])[0, 5, 40, 150]) Scene.Step(MouseAt(new(960 + x, 540), Key.MouseLeft));
        Scene.Step(MouseAt(new(960 + 150, 540)));
        Assert.That(fellOn, Is.EqualTo("Table"));
        Assert.That(told, Does.Not.Contain("click card"));
    }

    [Test]
    public void AMouseThatRestsWhileTheWindowChangesItsSizeSelectsNothing()
    {
        Selectable chosen = null!, below = null!;
        Screen(it =>
        {
            chosen = Element(it, Rect.At(default, default, new(100, 100))).Add<Button>();
            below = Block(it, 400, 400).Add<Button>(); // in the middle of the screen
        });
        Steps(2);
        chosen.Select();
        Display.Size *= 1.5f;
        Steps(2, Hands.Holding(Camera.Picture / 2)); // where the mouse is seen now
        Assert.That(Selection.Current, Is.SameAs(chosen));

        Seconds(1, Hands.Holding(Camera.Picture / 2));
        Steps(2, Hands.Holding(Camera.Picture / 2 + new Vector2(2, 0)));
        Assert.That(Selection.Current, Is.SameAs(below));
    }

    [Test]
    public void NothingIsHitOutsideOfItsViewportOrInAGroupWithoutPointer()
    {
        Screen(it =>
        {
            var view = Element(it, new() { Size = new(100, 100) });
            view.Add<Viewport>();
            Listening(Block(view, 400, 100), "clipped");
            var ghost = Element(it, new() { Offset = new(300, 0), Size = new(100, 100) });
            ghost.Add(new Group { TakesPointer = false });
            Listening(Block(ghost, 100, 100), "ghost");
        });
        foreach (int x in (int[])[0, 100, 300]) Click(new(960 + x, 540));
        Assert.That(told.Where(it => it.StartsWith("click")), Is.EqualTo(new[] { "click clipped" }));
    }

    [Test]
    public void AHiddenCanvasIsNotHitAndAHigherOneTakesAll()
    {
        Canvas upper = null!;
        Screen(it => Listening(Block(it, 100, 100), "lower"));
        Screen(it => { Listening(Block(it, 100, 100), "upper"); upper = it.Get<Canvas>()!; upper.Order = 5; });
        Click(new(960, 540));
        upper.Enabled = false;
        Click(new(960, 540));
        Assert.That(told.Where(it => it.StartsWith("click")), Is.EqualTo(new[] { "click upper", "click lower" }));
    }

    [Test]
    public void ControlsFollowTheHand()
    {
        Slider slider = null!;
        Scroll scroll = null!;
        TextField field = null!;
        List<float> values = [];
        Screen(it =>
        {
            slider = Block(it, 200, 20).Add(new Slider { Max = 100, Step = 5 });
            slider.Changed += values.Add;
            var view = Element(it, new() { Offset = new(0, 300), Size = new(200, 100) });
            view.Add<Image>();
            scroll = view.Add(new Scroll { Content = Element(view, Rect.At(new(0, 1), default, new(200, 500))).Get<Rect>() });
            var typed = Element(it, new() { Offset = new(0, -300), Size = new(200, 50) });
            field = typed.Add(new TextField { Label = typed.Add(new Label { TakesPointer = true }), MaxLength = 4 });
        });
        Scene.Step(MouseAt(new(960 + 52, 540), Key.MouseLeft));
        Scene.Step(MouseAt(new(960 + 900, 540), Key.MouseLeft)); // far beyond the end of the slider
        Scene.Step(MouseAt(new(960 + 900, 540)));
        Assert.That(values, Is.EqualTo(new[] { 75, 100 }));

        Scene.Step(MouseAt(new(960, 840)) with { Wheel = -2 });
        Assert.That(scroll.Content!.Offset.Y, Is.EqualTo(240));
        Assert.That(MathF.Round(10 * scroll.Progress.Y), Is.EqualTo(4));

        scroll.Progress = default;
        Assert.That(scroll.Content.Offset.Y, Is.EqualTo(400), "the end of the list");

        Click(new(960, 240));
        Scene.Step(MouseAt(new(960, 240)) with { Text = "Käfer" });
        Scene.Step(MouseAt(new(960, 240), Key.Backspace));
        Assert.That(field.Text, Is.EqualTo("Käf"), "four letters have room, and one of them was deleted");
        Assert.That(field.IsTyping);
    }

    /// <summary>Writes down which calls it gets from the pointer and the selection.</summary>
    sealed class Ears(List<string> told, string name) : Component, IHover, ISelect
    {
        public void Hovered(bool isOver) => told.Add((isOver ? "over " : "leave ") + name);
        public void Selected(bool isSelected) => told.Add((isSelected ? "select " : "deselect ") + name);
    }

    sealed class Draggable : Component, IDrag
    {
        public Action OnEnd = () => { };

        public void Dragged(Drag step, Vector2 place)
        {
            if (step == Drag.End) OnEnd();
            else Get<Rect>()!.Offset = place - Canvas.Screen.Centre;
        }
    }
}
