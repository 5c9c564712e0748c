using System.ComponentModel;
using System.Diagnostics;
using LanternsBelow;

/// <summary>
/// Makes the pictures and sounds that a first build leaves out, while the game runs already: first those of Pellam House, where the first story begins; then
/// those of the other lands; then the rest of the music, for which other pieces stand in until then.
/// </summary>
static class LateWork
{
    /// <summary>What is there already, in the order in which it is made.</summary>
    enum Made { Nothing, House, AllButMusic }

    static List<Process> makers = [];
    static Made made;
    static bool isOver; // whether the program ends

    static bool HasPicturesToDraw => File.Exists(Assets.FullPath("pictures/creatures/left.txt")); // lists those that are left to draw

    /// <param name="waits">returns only when all but music is made: for scripts and trials, which begin in a zone at once</param>
    public static void Begin(bool waits)
    {
        if (!File.Exists(Maker("art"))) return; // a published game has no makers and lacks nothing
        if (HasPicturesToDraw || HasSoundsToMake("effects/")) made = Made.Nothing;
        else made = HasSoundsToMake("backgrounds/") ? Made.House : Made.AllButMusic;
        if (made != Made.AllButMusic) Scene.IsNextReady = IsNextReady;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => End();
        if (waits && made != Made.AllButMusic) Console.Error.WriteLine("First all pictures are drawn and all sounds but music made. That takes minutes, once.");
        if (!waits) Environment.SetEnvironmentVariable("MAKERS_QUIET", "yes");
        var work = new Thread(() => Make(waits)) { IsBackground = true };
        work.Start();
        if (waits) work.Join();
    }

    static void Make(bool waits)
    {
        int cores = waits ? Environment.ProcessorCount : Math.Max(1, Environment.ProcessorCount - 1);
        if (made == Made.Nothing)
        {
            Parallel.Invoke(() => Run("art", cores, isInBackground: false, [.. MansionZone.Inhabitants, .. MansionZone.Furniture]),
                () => Run("sound", cores, isInBackground: false, "--for=house"));
            made = Made.House;
        }
        if (made == Made.House)
        {
            Parallel.Invoke(() => Run("art", cores, isInBackground: !waits), () => Run("sound", cores, isInBackground: !waits, "--for=lands"));
            made = Made.AllButMusic; // also after a failure: missing pictures are replaced by placeholders
        }
        if (!waits && HasSoundsToMake("music/")) Run("sound", Math.Max(1, Environment.ProcessorCount / 4), isInBackground: true);
    }

    static bool HasSoundsToMake(string folder)
    {
        string list = Assets.FullPath("sounds/left.txt");
        return File.Exists(list) && File.ReadLines(list).Any(it => it.StartsWith(folder));
    }

    /// <summary>Tells whether the next scene may begin. If so, its sounds are looked for anew, since others stood in for them until now.</summary>
    static bool IsNextReady()
    {
        bool isReady = made == Made.AllButMusic || made == Made.House && IsHouseNext;
        if (!isReady) return false;
        AudioClip.RenewAll();
        return true;
    }

    static bool IsHouseNext => StoryController.currentStory?.caseData.zoneList.currentZone?.name is { } zone && "Zones/" + zone == MansionZone.Detective.Path;

    /// <summary>The maker that was built with this program, in the same repository: makers/art/bin/Release/net10.0/Art.dll, for instance.</summary>
    static string Maker(string name)
    {
        string repository = Path.GetDirectoryName(Assets.Folder)!,
            build = Path.GetRelativePath(Path.Combine(repository, "src", "desktop"), AppContext.BaseDirectory);
        return Path.Combine(repository, "makers", name, build, $"{char.ToUpperInvariant(name[0])}{name[1..]}.dll");
    }

    /// <summary>Runs a maker until it is done or the game ends. At the next start it goes on from there.</summary>
    static void Run(string name, int cores, bool isInBackground, params string[] words)
    {
        try
        {
            var start = new ProcessStartInfo("dotnet", [Maker(name), .. words]) { Environment = { ["DOTNET_PROCESSOR_COUNT"] = $"{cores}" } };
            // with two gigabytes, it makes one piece of music at a time
            if (name == "sound" && isInBackground) start.Environment["DOTNET_GCHeapHardLimit"] = "0x80000000";
            Process maker;
            lock (makers)
            {
                if (isOver) return;
                maker = Process.Start(start)!;
                makers.Add(maker);
            }
            if (isInBackground) maker.PriorityClass = ProcessPriorityClass.BelowNormal; // the game comes first
            maker.WaitForExit();
        }
        catch (Exception e) when (e is Win32Exception or InvalidOperationException) { } // no dotnet, or done already
    }

    /// <summary>Ends all makers, and lets none begin: the thread that starts them still runs while the program ends.</summary>
    static void End()
    {
        lock (makers)
        {
            isOver = true;
            foreach (var it in makers) it.Kill();
        }
    }
}
