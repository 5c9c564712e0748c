using System.Globalization;

namespace Engine;

/// <summary>Reads the marks in a text, as in "&lt;color=#ff8800>gold&lt;/color>". What is no mark stays text.</summary>
sealed partial class TextBlock
{
    readonly List<Colour> colours = []; // those whose end has not come yet; the last one holds for the present letter

    /// <summary>Reads the beginning or the end of a colour, and passes over marks for slanted and bold letters. False if there is no mark.</summary>
    /// <param name="at">the place of a "&lt;"; behind a mark it becomes the place after that</param>
    bool ReadMark(string text, ref int at)
    {
        int close = text.IndexOf('>', at);
        if (close < 0) return false;
        var mark = text.AsSpan(at + 1, close - at - 1);
        if (mark is "/color")
        {
            if (colours.Count > 0) colours.RemoveAt(colours.Count - 1);
        }
        else if (mark.StartsWith("color=")) colours.Add(ReadColour(mark[6..].Trim('"')));
        else if (mark is not ("i" or "/i" or "b" or "/b")) return false;
        at = close + 1;
        return true;
    }

    static Colour ReadColour(ReadOnlySpan<char> name)
    {
        if (name.StartsWith("#") && uint.TryParse(name[1..], NumberStyles.HexNumber, null, out uint number))
        {
            bool endsWithOpacity = name.Length > "#rrggbb".Length;
            return Colour.FromHex(endsWithOpacity ? number >> 8 : number);
        }
        return name switch
        {
            "red" => Colour.FromHex(0xcb4a48),
            "green" => Colour.FromHex(0x9bb04c),
            "blue" => Colour.FromHex(0x5b8fd0),
            "yellow" => Colour.FromHex(0xf5cb50),
            "orange" => Colour.FromHex(0xe8843a),
            "grey" or "gray" => Colour.FromHex(0x8d7a70),
            "black" => Colour.Black,
            _ => Colour.White,
        };
    }
}
