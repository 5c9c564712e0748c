using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>Small parts that screens are put together from.</summary>
public sealed class WidgetTests : FreshWorld
{
    static T Add<T>(T part, Vector2 size = default) where T : Component => Place(it => { it.Add(new Rect { Size = size }); it.Add(part); }).Get<T>()!;
    static Image Picture() => Add(new Image());

    [Test]
    public void PartsFollowTheDeviceInTheHand()
    {
        GameInitializer.InitGame();
        var (keyboard, pad) = (Picture().Object, Picture().Object);
        Add(new SwitcherContentOfActiveDevice { keyboardContent = keyboard, joystickContents = pad });
        Assert.That((keyboard.Active, pad.Active), Is.EqualTo((true, false)));
        Steps(2, default(Hands) with { Pad = PadHands.Holding(Pad.Action1) });
        Assert.That((keyboard.Active, pad.Active), Is.EqualTo((false, true)));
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

    [TestCase("Somebody with your face has gone up the stairs. He will be better at it than you.")]
    [TestCase("他翻了个身。一切照旧：电车、雨、要洗的碗。没有人会知道。你会。")]
    public void CentredLinesAreAboutAsLongAsEachOther(string text)
    {
        var (left, centred) = (Add(new Label { Text = text }, new(500, 0)), Add(new Label { Text = text, Align = new(0.5f) }, new(500, 0)));
        while (left.PreferredHeight < 2 * Font.Text.LineHeight) left.Text = centred.Text += text;
        float lines = left.PreferredHeight / Font.Text.LineHeight;
        Assert.That(centred.PreferredHeight, Is.EqualTo(left.PreferredHeight), "no line more");
        Assert.That(centred.InkWidth, Is.LessThan(left.PreferredWidth / lines + 130), "and none that holds a word or two");
    }

    [Test]
    public void ChineseLinesHaveMoreAir()
    {
        GameInitializer.InitGame();
        var text = Add(new Label());
        text.Object.Add(new UITextLineSpacingHelper { fonts = [new(GameLanguage.Chinese, 1.5f)] });
        LocalizationManager.ChangeLanguage(GameLanguage.Chinese);
        float chinese = text.LineSpacing;
        LocalizationManager.ChangeLanguage(GameLanguage.German);
        Assert.That((chinese, text.LineSpacing), Is.EqualTo((1.5f, 1f)));
    }
}
