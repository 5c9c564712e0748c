using System.Globalization;

namespace LanternsBelow.Console;

/// <summary>Helps commands to answer.</summary>
static class Answers
{
    public const string OnlyInPlay = "This command work in GamePlay scene.";

    /// <summary>Makes the method of a command that gives the same answer each time.</summary>
    public static Func<string, string?> Always(string? answer, Action act) => _ =>
    {
        act();
        return answer;
    };

    /// <summary>Reads the number that a command needs.</summary>
    public static string WithNumber(string words, Func<int, string> act) =>
        int.TryParse(words, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? act(number) : "Press number in command.";
}
