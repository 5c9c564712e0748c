using System.Globalization;

namespace LanternsBelow.Console;

/// <summary>Reads the number that a command needs.</summary>
static class Numbers
{
    public static string With(string words, Func<int, string> act) =>
        int.TryParse(words, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? act(number) : "Press number in command.";
}
