namespace Engine;

/// <summary>The keys by their places, numbered as USB does: so W, A, S and D lie under the same fingers, whatever is printed on a keyboard.</summary>
public static class KeyPlaces
{
    static readonly Key[] keys = Lay();

    /// <summary>The key at a place; none for a place that nothing uses.</summary>
    public static Key At(int place) => place >= 0 && place < keys.Length ? keys[place] : Key.None;
    public static int Of(Key key) => Array.IndexOf(keys, key);

    /// <summary>
    /// Whether it has a letter or sign that depends on the keyboard's layout. From Semicolon to Backquote these are the keys ; = , - . / ` and from
    /// LeftBracket to Quote [ \ ] '
    /// </summary>
    public static bool HasOwnSign(Key key) =>
        key is >= Key.A and <= Key.Z or >= Key.Semicolon and <= Key.Backquote or >= Key.LeftBracket and <= Key.Quote or Key.LessThan;

    static Key[] Lay()
    {
        var all = new Key[231];
        Put(4, [.. Enumerable.Range(0, 26).Select(i => Key.A + i)]);
        Put(30, [.. Enumerable.Range(1, 9).Select(i => Key.Digit0 + i), Key.Digit0]);
        Put(40, Key.Enter, Key.Escape, Key.Backspace, Key.Tab, Key.Space, Key.Minus, Key.Equals, Key.LeftBracket, Key.RightBracket,
            Key.Backslash, Key.Backslash, // on American keyboards and on others
            Key.Semicolon, Key.Quote, Key.Backquote,
            Key.Comma, Key.Period, Key.Slash, Key.CapsLock);
        Put(58, [.. Enumerable.Range(0, 12).Select(i => Key.F1 + i)]);
        Put(70, Key.PrintScreen, Key.ScrollLock, Key.Pause, Key.Insert, Key.Home, Key.PageUp, Key.Delete, Key.End, Key.PageDown, Key.Right, Key.Left,
            Key.Down, Key.Up, Key.NumLock, Key.KeypadDivide, Key.KeypadMultiply, Key.KeypadMinus, Key.KeypadPlus, Key.Enter);
        Put(89, [.. Enumerable.Range(1, 9).Select(i => Key.Keypad0 + i), Key.Keypad0, Key.KeypadPeriod, Key.LessThan]);
        Put(224, Key.LeftControl, Key.LeftShift, Key.LeftAlt, Key.None, Key.RightControl, Key.RightShift, Key.RightAlt);
        return all;

        void Put(int first, params Key[] row) => row.CopyTo(all, first);
    }
}
