using System.ComponentModel;
using System.Diagnostics;
using LanternsBelow;

/// <summary>The first build makes only the music that is heard first. The rest is made while one plays, and takes the place of what stands in for it.</summary>
static class LateMusic
{
    public static void Make()
    {
        string maker = Path.Combine(AppContext.BaseDirectory.Replace(Path.Combine("src", "desktop"), Path.Combine("makers", "sound")), "Sound.dll");
        if (!File.Exists(maker)) return; // not in its repository
        RoomFiles.UseSource();
        if (!File.Exists(Assets.FullPath("sounds/left.txt"))) return;
        try
        {
            string cores = $"{Math.Max(1, Environment.ProcessorCount / 4)}"; // the game comes first
            var making = Process.Start(new ProcessStartInfo("dotnet", [maker]) { Environment = { ["DOTNET_PROCESSOR_COUNT"] = cores } })!;
            AppDomain.CurrentDomain.ProcessExit += (_, _) => making.Kill(); // the next time it goes on from there
            making.PriorityClass = ProcessPriorityClass.BelowNormal;
        }
        catch (Exception e) when (e is Win32Exception or InvalidOperationException) { } // no dotnet, or done already
    }
}
