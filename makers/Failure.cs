namespace Makers;

/// <summary>Tells the player or the developer why a maker has ended.</summary>
public static class Failure
{
    /// <summary>
    /// Writes faults as errors of the build, since a build hides all other output of a maker.
    /// Faults of the disk and unknown names are shown without the place in the code.
    /// </summary>
    public static void TellPlainly() => AppDomain.CurrentDomain.UnhandledException += (_, it) =>
    {
        var reason = it.ExceptionObject is AggregateException several ? several.Flatten().InnerExceptions[0] : (Exception)it.ExceptionObject;
        bool isPlain = reason is IOException or UnauthorizedAccessException or InvalidDataException;
        Console.Error.WriteLine($"error : {(isPlain ? reason.Message : reason.ToString().ReplaceLineEndings(" "))}");
        Environment.Exit(2);
    };
}
