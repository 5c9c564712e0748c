using System.Diagnostics;
using LanternsBelow;

/// <summary>Damaged files, and a program that is killed while it saves.</summary>
public sealed partial class SaveTests
{
    [Test]
    public void UnreadableFilesAreKeptAndNamed()
    {
        string[] unreadable =
        [
            "{", "[1]", "null", "5", new string('[', 100000), "{\"storage\":", """{"storage":{"items":[{"itemId":"\ud800"}]}}""", new string(' ', 2000000) + "{}",
        ];
        foreach (string text in unreadable)
        {
            Files.Save(Progress, text);
            Restart();
            Game.SaveGame();
            Assert.That(Profile.globalHeroProgress!.heroesProgress, Has.Length.EqualTo(5));
        }
        Assert.That(unreadable.Select((_, i) => Files.Load($"{Progress}.unreadable{(i == 0 ? "" : i + 1)}")), Is.EqualTo(unreadable));
        Assert.That(log, Has.Count.EqualTo(unreadable.Length).And.All.Contains("UserProgress.qev"));
        log.Clear();
    }

    /// <summary>Bytes are changed, numbers grow, parts are missing: the game starts from the last whole save if there is one.</summary>
    [Test]
    public void TheGameStartsWithAnyDamagedFiles([Values] bool isFormerWhole)
    {
        Restart();
        string[] files = [Story, Progress], former = new string[2];
        foreach (int money in (int[])[40, 70])
        {
            Profile.story = Wandering();
            Profile.story.inventory.money = Profile.globalHeroProgress!.spentMoney = money;
            former = [.. files.Select(it => Files.Load(it)!)];
            Game.SaveGame();
        }
        string[] last = [.. files.Select(it => Files.Load(it)!)];
        DataBaseManager.Init();
        Rng.Seed(1);
        for (int i = 0; i < 3000; i++)
        {
            for (int file = 0; file < files.Length; file++)
            {
                Files.Save(files[file], RandomHelper.Coin() ? Damage(last[file]) : last[file]);
                Files.Save(files[file] + ".old", isFormerWhole ? former[file] : Damage(former[file]));
            }
            Restart();
            if (isFormerWhole)
            {
                Assert.That(Profile.story!.inventory.money, Is.EqualTo(40).Or.EqualTo(70));
                Assert.That(Profile.globalHeroProgress!.spentMoney, Is.EqualTo(Profile.story.inventory.money), "both files are of the same save");
            }
            PlayerInventoryManager.GetCurrentHeroInventory();
            PlayerInventoryManager.GetCurrentStorageInventory();
            Game.SaveGame();
        }
        log.Clear();

        static string Damage(string text)
        {
            string[] odd = ["-1", "1e999", "99999999999999999999", "null", "{}", "[]", "\"\"", "true", "\\ud800", "\0", "", ":", "2147483647", "0.5"];
            int from = Rng.Int(0, text.Length), to = Math.Min(text.Length, from + Rng.Int(0, 12));
            var numbers = System.Text.RegularExpressions.Regex.Matches(text, @"(?<=:)(-?\d+|""[^""]*""|true|false)");
            if (RandomHelper.Coin())
            {
                var number = numbers[Rng.Int(0, numbers.Count)];
                (from, to) = (number.Index, number.Index + number.Length);
            }
            return text[..from] + odd[Rng.Int(0, odd.Length)] + text[to..];
        }
    }

    /// <summary>If one file is damaged, both files go back by one save. More is lost only if that save is damaged too, and the player is told.</summary>
    [Test]
    public void ADamagedFileCostsOneSave([Values(Story, Progress)] string file,
        [Values("cut off", "one digit", "empty", "missing", "of another kind", "of another save", "cut off, no seal", "empty, no seal", "missing, no seal")] string damage)
    {
        Files.Folder = Folder;
        Restart();
        string[] wholes = new string[3];
        for (int i = 0; i < 3; i++)
        {
            Profile.story = Wandering();
            Profile.story.caseData.zoneList.chaptersAmount = 4;
            Profile.story.inventory.money = Profile.globalHeroProgress!.spentMoney = 40 + i;
            Game.SaveGame();
            if (damage.EndsWith("no seal", StringComparison.Ordinal)) // older versions of the game wrote files without a seal
            {
                string path = Path.Combine(Folder, Progress);
                File.WriteAllText(path, System.Text.RegularExpressions.Regex.Replace(File.ReadAllText(path), ",\"seal.*", "}"));
            }
            wholes[i] = Files.Load(file)!;
        }
        string at = Path.Combine(Folder, file);
        if (damage.StartsWith("missing", StringComparison.Ordinal)) File.Delete(at);
        else
            File.WriteAllText(at, damage.Split(',')[0] switch
            {
                "cut off" => wholes[2][..^9],
                "one digit" => wholes[2].Replace("42", "47"),
                "empty" => "",
                "of another kind" => Files.Load(Setting)!,
                _ => wholes[0],
            });
        for (int start = 0; start < 2; start++) // the second start must read the same
        {
            Restart();
            Assert.That(Profile.story!.inventory.money, Is.EqualTo(41));
            Assert.That(Profile.globalHeroProgress!.spentMoney, Is.EqualTo(41));
            Assert.That(SaveSystem.lostFile, Is.Null);
            Assert.That(SaveSystem.isFormerRead);
        }
        Game.SaveGame();
        foreach (string name in (string[])[file, file + ".old"]) File.WriteAllText(Path.Combine(Folder, name), "");
        Restart();
        Assert.That(SaveSystem.lostFile, Is.EqualTo(Path.GetFileName(file)));
        Assert.That(file == Story ? Profile.globalHeroProgress!.spentMoney : Profile.story!.inventory.money, Is.EqualTo(41), "the other file is read as it was");
        log.Clear();
        Scene.Load("MainMenu");
        Game.state = GameState.Play;
        Seconds(1);
        Assert.That(UIErrorWindow.instance!.message.Text, Does.Contain(Path.GetFileName(file)));
        log.Clear();
    }

    [Test]
    public void ASecondCopyOfTheGameDoesNotStartAndTouchesNothing()
    {
        Files.Folder = Folder;
        Assert.That(Files.TryGuard());
        string saving = Path.Combine(Folder, "a.next"); // the first copy of the game is about to rename it
        File.WriteAllText(saving, "new");
        Files.Folder = Folder; // as the second copy does when it starts
        Assert.That(Files.TryGuard(), Is.False);
        Assert.That(File.Exists(saving));
    }

    /// <summary>After the kill, all files belong to the same save.</summary>
    [Test]
    public void KilledAtAnyMomentTheGameStartsFromAWholeSave()
    {
        const int Kills = 40;
        string folder = Folder;
        Parallel.For(0, Kills, new() { MaxDegreeOfParallelism = 4 }, i =>
        {
            using var saver = Process.Start(new ProcessStartInfo("dotnet", ["exec", typeof(Saver).Assembly.Location, $"{folder}/{i}"])
            {
                // without this setting of tests.runsettings, which makes the start slower
                RedirectStandardOutput = true, Environment = { ["DOTNET_TC_CallCountingDelayMs"] = null },
            })!;
            saver.StandardOutput.ReadLine(); // waits until it saves
            Thread.Sleep(i % 10);
            saver.Kill();
            saver.WaitForExit();
        });
        for (int i = 0; i < Kills; i++)
        {
            Files.Folder = $"{folder}/{i}";
            Files.TryGuard();
            Restart();
            Assert.That(Profile.story!.inventory.money, Is.EqualTo(Profile.globalHeroProgress!.spentMoney));
            Assert.That(Profile.story.inventory.money, Is.Positive);
            Assert.That(Profile.setting.keyBindings, Has.Length.EqualTo(Saver.Length));
        }
    }
}

/// <summary>A program that saves as the game does, until the test kills it.</summary>
public static class Saver
{
    public const int Length = 100000;

    public static void Main(string[] arguments)
    {
        Files.Folder = arguments[0];
        Files.IsSavingInBackground = true;
        UserProfileController.Initialize();
        var profile = UserProfileController.profile!;
        profile.story ??= new();
        profile.setting.keyBindings = new('k', Length);
        for (int i = 0; ; i++)
        {
            profile.story.inventory.money = ++profile.globalHeroProgress!.spentMoney;
            Game.SaveGame();
            if (i % 3 == 0) Files.Finish();
            if (i == 3) Console.WriteLine();
        }
    }
}
