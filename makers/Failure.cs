namespace Makers;

public static class Failure
{
    /// <summary>
    /// Whoever builds is told what went wrong, as an error of the build, which shows nothing else of what a maker says.
    /// Of a fault of his disk, or a name that nobody has, he learns what it is, and not where in the code it was noticed.
    /// </summary>
    public static void TellPlainly() => AppDomain.CurrentDomain.UnhandledException += (_, it) =>
    {
        var reason = it.ExceptionObject is AggregateException several ? several.Flatten().InnerExceptions[0] : (Exception)it.ExceptionObject;
        bool isPlain = reason is IOException or UnauthorizedAccessException or InvalidDataException;
        Console.Error.WriteLine($"error : {(isPlain ? reason.Message : reason.ToString().ReplaceLineEndings(" "))}");
        Environment.Exit(2);
    };
}
