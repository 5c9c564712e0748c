using System.Globalization;

namespace LanternsBelow.Console;

/// <summary>Reads numbers, for commands that want one.</summary>
static class Numbers
{
    public static string With(string words, Func<int, string> act) =>
        int.TryParse(words, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? act(number) : "Press number in command.";
}
