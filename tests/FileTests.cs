using LanternsBelow;

public sealed class FileTests : FreshWorld
{
    public enum Colours { Red, Green }

    public class Base
    {
        public int first = 1;
    }

    public sealed class Record : Base
    {
        public string name = "x";
        public float part = 0.1f;
        public Colours colour = Colours.Green;
        public Vector2 place = new(1, 2);
        public List<Inner> list = [new()];
        public int[]? numbers;
        public Inner? inner;
        [NonSerialized] public int hidden = 5;
    }

    public sealed class Inner
    {
        public bool isOn = true;
        public string? text;
    }

    const string Whole = """{"first":1,"name":"x","part":0.1,"colour":1,"place":{"x":1,"y":2},"list":[{"isOn":true,"text":""}],"numbers":[],"inner":{"isOn":true,"text":""}}""";

    [Test]
    public void ARecordIsTextWithoutNulls()
    {
        Assert.That(Json.Write(new Record()), Is.EqualTo(Whole));
        var odd = new Record { name = "\"ё\\\n\u0001", part = float.NaN, colour = Colours.Red, list = [new() { isOn = false }, null!], numbers = [3, -4] };
        string text = Json.Write(odd);
        Assert.That(Json.Write(Json.Read<Record>(text)), Is.EqualTo(text));
        Assert.That(Json.Read<Record>(text).name, Is.EqualTo(odd.name));
    }

    [TestCase(null, false)]
    [TestCase("", false)]
    [TestCase("null", false)]
    [TestCase("[]", false)]
    [TestCase("{\"first\":", false)]
    [TestCase("{}", false)]
    [TestCase("{\"heroType\":1}", false)]
    [TestCase("""{"first":"1","name":null,"part":1e999,"colour":77,"place":[1],"list":{},"numbers":7,"inner":[],"more":1,"hidden":9}""", true)]
    [TestCase("""{"first":99999999999,"name":5,"part":"NaN","colour":-1,"place":{"x":null},"list":null}""", true)]
    [TestCase("""{"first":1.5,"name":"\ud800"}""", false)]
    public void NoTextDoesHarm(string? text, bool isRecord)
    {
        Assert.That(Json.TryRead<Record>(text, out var record), Is.EqualTo(isRecord));
        Assert.That(Json.Write(record), Is.EqualTo(Whole));
    }

    [Test]
    public void VeryDeepAndVeryOddTextsEndInDefaults()
    {
        string deep = string.Concat(Enumerable.Repeat("{\"inner\":", 100_000));
        Assert.That(Json.Write(Json.Read<Record>(deep)), Is.EqualTo(Whole));
        Rng.Seed(1);
        for (int i = 0; i < 3000; i++)
        {
            char[] text = Whole.ToCharArray();
            for (int j = 0; j < 4; j++) text[Rng.Int(0, text.Length)] = (char)Rng.Int(0, 128);
            Assert.That(Json.Write(Json.Read<Record>(new(text))), Does.Not.Contain("null"));
        }
    }

    [Test]
    public void ADiskThatRefusesGivesALineAndTheOldFileStays()
    {
        Files.Folder = Path.Combine(Folder, "not there yet");
        Files.Delete("a");
        Assert.That(log, Is.Empty, "there is nothing to complain about");

        Files.Folder = Folder;
        Assert.That(Files.Save("a", "old") && Files.Save("a", "neu"));

        Directory.CreateDirectory(Path.Combine(Folder, "a.new")); // in the way
        Assert.That(Files.Save("a", "newer"), Is.False);
        Assert.That(Files.Load("a"), Is.EqualTo("neu"));
        Assert.That(Files.Load("b"), Is.Null);

        Preferences.SetInt("seen", 3);
        Files.Folder = Path.Combine(Folder, "a");
        Preferences.SetInt("seen", 4);
        Assert.That(Preferences.GetInt("seen"), Is.EqualTo(4));
        Assert.That(log, Has.Count.EqualTo(2));
        log.Clear();
        StartAgain();
        Files.Folder = Folder;
        Assert.That(Preferences.GetInt("seen"), Is.EqualTo(3));
    }

    [Test]
    public void DamagedPreferencesGoBackToTheLastSaveAndAreKept()
    {
        Preferences.SetInt("UNLOCKED", 1);
        Preferences.SetInt("seen", 2);
        string whole = Files.Load("preferences.json")!;
        StartAgain();
        Files.Save("preferences.json", whole);
        Files.Save("preferences.json", whole + "}");
        Preferences.SetInt("seen", 3);
        Assert.That(Preferences.GetInt("UNLOCKED"), Is.EqualTo(1));
        Assert.That(Files.Load("preferences.json.unreadable"), Is.EqualTo(whole + "}"));
        Assert.That(log, Has.Count.EqualTo(1));
        log.Clear();
    }

    /// <summary>The program ended between two renames, or before the first.</summary>
    [TestCase(false, "old new")]
    [TestCase(true, "old old")]
    public void ASaveOfSeveralFilesIsFinishedAtTheNextStartOrForgotten(bool isBeforeTheFirst, string expected)
    {
        Files.Folder = Folder;
        Files.Save("a", "old");
        Files.Save("b", "old");
        File.WriteAllText(Path.Combine(Folder, "b.next"), "new");
        if (isBeforeTheFirst) File.WriteAllText(Path.Combine(Folder, "a.first"), "new");
        Assert.That(Files.TryGuard());
        Assert.That($"{Files.Load("a")} {Files.Load("b")}", Is.EqualTo(expected));
        Assert.That(Directory.GetFiles(Folder).Select(Path.GetFileName), Is.EquivalentTo(new[] { "a", "b", "lock" }), "nothing is left beside them");
    }

    /// <summary>The last file cannot be replaced, also by later saves: neither the present files nor the former ones may come from two saves.</summary>
    [Test]
    public void AFailedSaveNeverMixesFilesOfTwoSaves()
    {
        Files.Folder = Folder;
        string b = Path.Combine(Folder, "b");
        SaveBoth("1");
        SaveBoth("2");
        File.Delete(b);
        Directory.CreateDirectory(Path.Combine(b, "in the way"));
        for (int i = 3; i < 6; i++) SaveBoth($"{i}");
        Assert.That(Files.Load("a"), Is.EqualTo("3"));
        Assert.That(Files.LoadFormer("a"), Is.EqualTo("2"));
        Assert.That(Files.LoadFormer("b"), Is.EqualTo("1"));

        Directory.Delete(b, recursive: true);
        Assert.That(Files.TryGuard());
        Assert.That(Files.Load("a"), Is.EqualTo("3"));
        Assert.That(Files.Load("b"), Is.EqualTo("3"));
        Assert.That(Files.IsRefused);

        SaveBoth("6");
        Assert.That(Files.Load("b"), Is.EqualTo("6"));
        Assert.That(Files.LoadFormer("a"), Is.EqualTo("3"));
        Assert.That(Files.LoadFormer("b"), Is.EqualTo("3"));
        Assert.That(Files.IsRefused, Is.False);
        log.Clear();

        static void SaveBoth(string text) => Files.SaveTogether(() =>
        {
            Files.Save("a", text);
            Files.Save("b", text);
        });
    }

    /// <summary>A joint save has failed halfway and left a new file, which the next start would put into place.</summary>
    [Test]
    public void AFailedSaveDoesNotComeBackOverALaterOne()
    {
        Files.Folder = Folder;
        foreach (string it in (string[])["a", "b"]) File.WriteAllText(Path.Combine(Folder, it + ".next"), "failed");
        Files.Save("a", "later");
        Files.Delete("b");
        Assert.That(Files.TryGuard());
        Assert.That(Files.Load("a"), Is.EqualTo("later"));
        Assert.That(Files.Load("b"), Is.Null);
    }

    [Test]
    public void SeveralFilesAreSavedTogetherOrNotAtAll()
    {
        Files.Folder = Folder;
        Files.Save("a", "old");
        Assert.That(() => Files.SaveTogether(() =>
        {
            Files.Save("a", "new");
            throw new InvalidOperationException("b cannot be written");
        }), Throws.InvalidOperationException);
        Files.Save("b", "alone");
        Assert.That($"{Files.Load("a")} {Files.Load("b")}", Is.EqualTo("old alone"));
    }

    [Test]
    public void FilesSavedInTheBackgroundAreReadBackInOrder()
    {
        Files.Folder = Folder;
        Files.IsSavingInBackground = true;
        for (int i = 0; i < 20; i++) Files.Save("a", $"{i}");
        Assert.That(Files.Load("a"), Is.EqualTo("19"));

        Directory.CreateDirectory(Path.Combine(Folder, "a.new")); // in the way
        Files.Save("a", "20");
        Assert.That(Files.Load("a"), Is.EqualTo("19"));
        Assert.That(log, Has.Count.EqualTo(1));
        log.Clear();
    }

    [Test]
    public void ALogThatCannotBeKeptIsNotTakenForLostProgress()
    {
        Files.Folder = Folder;
        Files.Append(LanternsBelow.LoggerConsole.FileName, "the last game");
        Directory.CreateDirectory(Path.Combine(Folder, LanternsBelow.LoggerConsole.FormerName, "in the way"));
        LanternsBelow.LoggerConsole.Template.Instantiate();
        Assert.That(Files.IsRefused, Is.False);
    }

    [Test]
    public void TheLogGoesOnWithEachSceneAndStaysSmall()
    {
        Files.Folder = Folder;
        for (int scene = 0; scene < 3; scene++)
        {
            LanternsBelow.LoggerConsole.Template.Instantiate();
            Steps(2);
        }
        Log.Message("The disk is full");
        log.Clear();
        string text = Files.Load(LanternsBelow.LoggerConsole.FileName)!;
        Assert.That(text.Split("Log : The disk is full"), Has.Length.EqualTo(2));
        for (int i = 0; i < 9; i++) Log.Message(new('x', 400_000));
        Assert.That(Directory.GetFiles(Folder, "Log*").Max(it => new FileInfo(it).Length), Is.LessThan(1_100_000));
    }
}
