using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>Small parts that screens are put together from.</summary>
public sealed class WidgetTests : FreshWorld
{
    static T Add<T>(T part, Vector2 size = default) where T : Component => Place(it => { it.Add(new Rect { Size = size }); it.Add(part); }).Get<T>()!;
    static Image Picture() => Add(new Image());

    [Test]
    public void HintsForTheKeyboardGiveWayToThoseForTheGamepad()
    {
        GameInitializer.InitGame();
        SceneObject keyboard = Picture().Object, pad = Picture().Object;
        Add(new SwitcherContentOfActiveDevice { keyboardContent = keyboard, joystickContents = pad });
        Assert.That(keyboard.Active);
        Assert.That(pad.Active, Is.False);

        Steps(2, HoldingPad(Pad.Action1));
        Assert.That(keyboard.Active, Is.False);
        Assert.That(pad.Active);
    }

    [Test]
    public void EachQuickClickAfterTheFirstIsADoubleClick()
    {
        int doubleClicks = 0;
        var button = Add(new UIDoubleClickButton { OnDoubleClick = () => doubleClicks++, waitSecondClickTime = 0.3f });
        for (int i = 0; i < 3; i++) button.OnClick();
        Seconds(0.5);
        button.OnClick();
        Assert.That(doubleClicks, Is.EqualTo(2));
    }

    [Test]
    public void AnimatedPicturesRepeatAndCloudsBeginAgainAtTheEdge()
    {
        int rounds = 0;
        var sprites = Sheet.Load("interface/pieces").Sprites.All.Take(2).ToArray();
        var picture = Picture();
        picture.Object.Add(new UIImageAnimation { sprites = sprites, timeDelay = 0.1f, isCallFinishAnimation = true, OnFinishAnimation = () => rounds++ });
        var cloud = Add(new UICloudController { finishPosition = new(60, 0), speed = 60 });
        Steps(45);
        Assert.That(rounds, Is.EqualTo(3).Within(2));
        Assert.That(cloud.rcTransform!.Offset.X, Is.EqualTo(45).Within(2));

        Seconds(0.5);
        Assert.That(cloud.rcTransform.Offset.X, Is.LessThan(20));
    }

    [Test]
    public void ChineseLinesHaveMoreSpace()
    {
        GameInitializer.InitGame();
        var text = Add(new Label());
        text.Object.Add(new UITextLineSpacingHelper { fonts = [new(GameLanguage.Chinese, 1.5f)] });
        LocalizationManager.ChangeLanguage(GameLanguage.Chinese);
        Assert.That(text.LineSpacing, Is.EqualTo(1.5f));
        LocalizationManager.ChangeLanguage(GameLanguage.German);
        Assert.That(text.LineSpacing, Is.EqualTo(1));
    }
}
