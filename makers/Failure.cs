namespace Makers;

public static class Failure
{
    /// <summary>Whoever builds is told what is wrong with his disk, as an error of the build, and not where in the code it was noticed.</summary>
    public static void TellPlainly() => AppDomain.CurrentDomain.UnhandledException += (_, it) =>
    {
        var reason = it.ExceptionObject is AggregateException several ? several.Flatten().InnerExceptions[0] : it.ExceptionObject;
        if (reason is not (IOException or UnauthorizedAccessException)) return;
        Console.Error.WriteLine($"error : {((Exception)reason).Message}");
        Environment.Exit(2);
    };
}
