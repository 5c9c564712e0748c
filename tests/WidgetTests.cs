using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>Small parts that screens are put together from, and that nobody needs just now.</summary>
public sealed class WidgetTests : FreshWorld
{
    static T Add<T>(T part, Vector2 size = default) where T : Component => Place(it => { it.Add(new Rect { Size = size }); it.Add(part); }).Get<T>()!;
    static Image Picture() => Add(new Image());

    [Test]
    public void AWindowGrowsWithItsTextAndShrinksAgain()
    {
        UIElasticWindow window = new() { window = Picture().Rect, sourseSize = Picture().Rect };
        (window.window.Size, window.sourseSize.Size) = (new(100, 200), new(80, 50));
        Add(window);
        List<float> heights = [];
        foreach (float height in (float[])[50, 90, 20])
        {
            window.CheckResiza();
            window.sourseSize.Size = new(80, height);
            window.CheckResiza();
            heights.Add(window.window.Height);
        }
        Assert.That(heights, Is.EqualTo(new[] { 200, 240, 200 }));
    }

    [Test]
    public void ElementsFollowOthers()
    {
        var (big, follower) = (Picture().Rect, Picture().Rect);
        (big.Size, big.Offset) = (new(80, 50), new(8, 4));
        Add(new UIResizeElement { source = big, target = follower, yLowestLimit = 40 });
        Steps(1);
        Assert.That((follower.Size, follower.Offset), Is.EqualTo((new Vector2(80, 50), new Vector2(8, 4))));
        big.Size = new(80, 30);
        Steps(1);
        Assert.That(follower.Size, Is.EqualTo(default(Vector2)), "Too low to be shown");
        var list = Add(new UIResizeElementOfContent(), new(100, 10));
        foreach (float height in (float[])[20, 30, 40]) list.Object.AddElement("Row", new() { Size = new(100, height) });
        list.Object.Children[1].Active = false;
        Assert.That(list.Resize(), Is.EqualTo(new Vector2(100, 60)));
        var shadow = Picture().Object;
        var caster = Add(new UIDuplicateActivateObject { targetObject = shadow });
        caster.Object.Active = false;
        Assert.That(shadow.Active, Is.False);
        Canvas.SafeArea = new(new(96, 0), new(1824, 1080));
        Add(new UISafeAreaScaler { screens = [null, follower] });
        Assert.That((follower.AnchorMin, follower.AnchorMax), Is.EqualTo((new Vector2(0.05f, 0), new Vector2(0.95f, 1))));
    }

    [Test]
    public void ControlsAnswerToKeysAndToTheDevice()
    {
        GameInitializer.InitGame();
        Button Make(float x) => Place(it => { it.Add(new Rect { Offset = new(x, 0), Size = new(10) }); it.Add<Button>(); }).Get<Button>()!;
        Button left = Make(0), right = Make(100);
        var (frame, keyboard, pad) = (Picture(), Picture().Object, Picture().Object);
        right.Object.Add(new SelectionButtonHandler { selectionFrame = frame });
        frame.Enabled = false;
        var keys = Add(new UIDynamicButtonsNavigation { buttons = [left.Object, right.Object] });
        keys.StartShow();
        keys.InputMove(Direction4.Right);
        Assert.That((Selection.Current, frame.Enabled), Is.EqualTo((right, true)));
        UIDeselectElement.DeselctCurrentElement();
        Assert.That((Selection.Current, frame.Enabled), Is.EqualTo(((Selectable?)null, false)));
        Add(new SwitcherContentOfActiveDevice { keyboardContent = keyboard, joystickContents = pad });
        Assert.That((keyboard.Active, pad.Active), Is.EqualTo((true, false)));
        Steps(2, default(Hands) with { Pad = PadHands.Holding(Pad.Action1) });
        Assert.That((keyboard.Active, pad.Active), Is.EqualTo((false, true)));
    }

    [TestCase(1234, "999")]
    [TestCase(-5, "000")]
    [TestCase(42, "042")]
    public void ACounterShowsTheNearestNumberItCan(int number, string expected)
    {
        var digits = Sheet.Load("interface/pieces").Sprites.Values.Take(10).ToArray();
        var counter = Add(new UICounterManager { allImages = digits, digitSprites = [Picture(), Picture(), Picture()] });
        counter.Initialize();
        counter.DisplayNumber(number);
        Assert.That(string.Concat(counter.digitSprites.Reverse().Select(it => Array.IndexOf(digits, it.Sprite))), Is.EqualTo(expected));
    }

    [Test]
    public void EachFurtherQuickClickIsADoubleOne()
    {
        int told = 0;
        var button = Add(new UIDoubleClickButton { OnDoubleClick = () => told++, waitSecondClickTime = 0.3f });
        for (int i = 0; i < 3; i++) button.OnClick();
        Steps(30);
        button.OnClick();
        Assert.That(told, Is.EqualTo(2));
    }

    [Test]
    public void PicturesTakeTurnsAndCloudsComeBack()
    {
        int rounds = 0;
        var sprites = Sheet.Load("interface/pieces").Sprites.Values.Take(2).ToArray();
        var picture = Picture();
        picture.Object.Add(new UIImageAnimation { sprites = sprites, timeDelay = 0.1f, isCallFinishAnimation = true, OnFinishAnimation = () => rounds++ });
        var cloud = Add(new UICloudController { finishPosition = new(60, 0), speed = 60 });
        Steps(45);
        Assert.That((rounds, cloud.rcTransform!.Offset.X), Is.EqualTo((3, 45f)).Within(2));
        Steps(30);
        Assert.That(cloud.rcTransform.Offset.X, Is.LessThan(20));
    }

    [Test]
    public void ChineseHasLettersOfItsOwnSize()
    {
        GameInitializer.InitGame();
        var text = Add(new Label { FontSize = 96, ShrinksToFit = true });
        text.Object.Add(new UIChinaSizeTextHelper { size = 48 });
        text.Object.Add(new UITextLineSpacingHelper { fonts = [new(GameLanguage.Chinese, 1.5f)] });
        LocalizationManager.ChangeLanguage(GameLanguage.Chinese);
        var chinese = (text.FontSize, text.ShrinksToFit, text.LineSpacing);
        LocalizationManager.ChangeLanguage(GameLanguage.German);
        Assert.That((chinese, (text.FontSize, text.ShrinksToFit, text.LineSpacing)), Is.EqualTo(((48f, false, 1.5f), (96f, true, 1f))));
    }

    [Test]
    public void AnElementExplainsItselfUnderThePointer()
    {
        string told = "";
        UIDescriptionElement.OnEnterDescription += (_, _, text) => told += text;
        UIDescriptionElement.OnExitDecription += () => told += ".";
        var element = Add(new UIDescriptionElement { description = "A lamp" });
        element.Hovered(true);
        element.Hovered(false);
        Assert.That(told, Is.EqualTo("A lamp."));
    }
}
