using System.ComponentModel;
using System.Diagnostics;
using LanternsBelow;

/// <summary>
/// The first build makes only what is seen and heard first. The creatures are drawn while one reads the menu, and the first zone waits for them;
/// then the rest of the music is made while one plays, and takes the place of what stands in for it.
/// </summary>
static class LateWork
{
    /// <param name="waits">does not go on before all are drawn: for trials, which begin with a zone</param>
    public static void Begin(bool waits)
    {
        if (!File.Exists(Maker("art"))) return; // not in its repository
        RoomFiles.UseSource();
        bool isDrawing = File.Exists(Assets.FullPath("pictures/creatures/left.txt"));
        if (isDrawing && waits) Run("art", Environment.ProcessorCount);
        if (waits) return;
        Scene.IsNextReady = !isDrawing;
        new Thread(() =>
        {
            if (isDrawing) Run("art", Math.Max(1, Environment.ProcessorCount - 1));
            Scene.IsNextReady = true; // also if something went wrong: then a straw man stands in
            if (File.Exists(Assets.FullPath("sounds/left.txt"))) Run("sound", Math.Max(1, Environment.ProcessorCount / 4));
        })
        { IsBackground = true }.Start();
    }

    static string Maker(string name) => Path.Combine(AppContext.BaseDirectory.Replace(Path.Combine("src", "desktop"), Path.Combine("makers", name)), $"{char.ToUpperInvariant(name[0])}{name[1..]}.dll");

    /// <summary>Until it is done, or the game ends: the next time it goes on from there.</summary>
    static void Run(string name, int cores)
    {
        try
        {
            var maker = Process.Start(new ProcessStartInfo("dotnet", [Maker(name)]) { Environment = { ["DOTNET_PROCESSOR_COUNT"] = $"{cores}" } })!;
            AppDomain.CurrentDomain.ProcessExit += (_, _) => maker.Kill();
            maker.PriorityClass = ProcessPriorityClass.BelowNormal; // the game comes first
            maker.WaitForExit();
        }
        catch (Exception e) when (e is Win32Exception or InvalidOperationException) { } // no dotnet, or done already
    }
}
