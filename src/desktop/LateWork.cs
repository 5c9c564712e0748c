using System.ComponentModel;
using System.Diagnostics;
using LanternsBelow;

/// <summary>
/// The first build makes only what is seen and heard first. While one reads the menu, first those are drawn whom one meets in Pellam House, where the first story begins,
/// and then all others; then the rest of the music is made while one plays, and takes the place of what stands in for it.
/// </summary>
static class LateWork
{
    static bool isHouseReady, isAllDrawn;

    static bool IsDrawing => File.Exists(Assets.FullPath("pictures/creatures/left.txt"));

    /// <summary>Somebody has copied a build whose creatures were still to be drawn, but not the makers.</summary>
    public static bool IsImpossible => IsDrawing && !File.Exists(Maker("art"));

    /// <param name="waits">does not go on before all are drawn: for trials, which begin with a zone</param>
    public static void Begin(bool waits)
    {
        if (!File.Exists(Maker("art"))) return; // not in its repository
        RoomFiles.UseSource();
        if (waits)
        {
            if (IsDrawing) Run(ProcessPriorityClass.Normal, Environment.ProcessorCount, "art");
            return;
        }
        isAllDrawn = !IsDrawing;
        Scene.IsNextReady = () => isAllDrawn || isHouseReady && StoryController.currentStory?.caseData.zoneList.currentZone?.name is { } zone && "Zones/" + zone == MansionZone.Detective.Path;
        new Thread(() =>
        {
            int others = Math.Max(1, Environment.ProcessorCount - 1);
            if (!isAllDrawn) Run(ProcessPriorityClass.Normal, others, "art", MansionZone.Inhabitants);
            isHouseReady = true;
            if (!isAllDrawn) Run(ProcessPriorityClass.BelowNormal, others, "art"); // the game comes first
            isAllDrawn = true; // also if something went wrong: then a straw man stands in
            if (File.Exists(Assets.FullPath("sounds/left.txt"))) Run(ProcessPriorityClass.BelowNormal, Math.Max(1, Environment.ProcessorCount / 4), "sound");
        })
        { IsBackground = true }.Start();
    }

    static string Maker(string name) => Path.Combine(AppContext.BaseDirectory.Replace(Path.Combine("src", "desktop"), Path.Combine("makers", name)), $"{char.ToUpperInvariant(name[0])}{name[1..]}.dll");

    /// <summary>Until it is done, or the game ends: the next time it goes on from there.</summary>
    static void Run(ProcessPriorityClass priority, int cores, string name, params string[] words)
    {
        try
        {
            var start = new ProcessStartInfo("dotnet", [Maker(name), .. words]) { Environment = { ["DOTNET_PROCESSOR_COUNT"] = $"{cores}" } };
            if (name == "sound") start.Environment["DOTNET_GCHeapHardLimit"] = "0x80000000"; // two gigabytes: then it makes one piece at a time
            var maker = Process.Start(start)!;
            AppDomain.CurrentDomain.ProcessExit += (_, _) => maker.Kill();
            maker.PriorityClass = priority;
            maker.WaitForExit();
        }
        catch (Exception e) when (e is Win32Exception or InvalidOperationException) { } // no dotnet, or done already
    }
}
