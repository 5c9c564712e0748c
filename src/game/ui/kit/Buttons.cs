namespace LanternsBelow;

/// <summary>Adds buttons and tabs to screens.</summary>
public static class Buttons
{
    public const float ButtonHeight = 68;

    /// <summary>The space at the left of a button's words, without a key beside them and with one.</summary>
    public const float Padding = 40, RoomForKey = 176;

    /// <summary>Adds a button that is as wide as its words need, but at least as wide as <paramref name="at"/>.</summary>
    /// <param name="key">stands on the button and clicks it: Use, Apply, Space or Back</param>
    public static Button AddButton(this SceneObject it, Wording words, Rect at, Action clicked, ActionDescriptionInputType? key = null)
    {
        if (at.Size == default) at.Size = new(320, ButtonHeight);
        at.FitsWidth = true;
        var back = it.AddImage("Button", Panels.Piece("button_normal"), at);
        back.Border = 5;
        back.Object.Add(new Row { Padding = new(key == null ? Padding : RoomForKey, 0, Padding, 0), Align = new(0.5f) });
        var cap = key is { } action ? AddKey(back.Object, new(action, words.Id)) : null;
        var label = back.Object.AddCaption(words);
        var button = back.Object.Add<Button>();
        button.Look = appearance =>
        {
            bool isLit = appearance == Appearance.Disabled && Selection.Current == button; // keys also select disabled buttons
            back.Sprite = Panels.Piece("button_" + (isLit ? Appearance.Selected : appearance).ToString().ToLowerInvariant());
            cap?.Object.Active = button.IsInteractable;
            label.Colour = isLit ? Tone.Third : Tone.Of(appearance);
            label.Rect.Offset = new(0, appearance == Appearance.Pressed ? -Canvas.Pixel : 0);
        };
        button.Clicked += clicked;
        button.AddSounds();
        if (cap != null) back.Object.Add(new UIDescriptionInputButton { description = cap.descriptionKey! });
        return button;
    }

    /// <summary>Adds the cap of the key that clicks a button, at the left of the button's words.</summary>
    static UIDescriptionInputKey AddKey(SceneObject button, DesciptionKey hint)
    {
        var cap = UIDescriptionInputKey.BuildCap(button);
        cap.buttonLayout = button.Get<Row>();
        cap.SetDescription(hint);
        var place = cap.Get<Rect>()!;
        place.IsFree = true;
        place.Anchor = place.Pivot = new(0, 0.5f);
        place.Offset = new(16, 0);
        return cap;
    }

    /// <summary>Changes the words on a button that <see cref="AddButton"/> has made.</summary>
    public static void SetWords(this Button it, Wording words) => it.Object.Children[^1].Get<Label>()!.SetWords(words);

    /// <summary>Adds sounds to an element. What is made here, or as an entry of a list, has them already.</summary>
    public static void AddSounds(this Selectable it) => it.Object.Add(new UIButtonSoundHelper { soundType = UISoundClipType.Check });

    /// <summary>Adds the names of pages side by side, with a line under the name of the open page.</summary>
    /// <param name="opened">called with the index of the page that the player opens</param>
    public static Tabs AddTabs(this SceneObject it, Rect at, Action<int> opened, params ReadOnlySpan<Wording> names)
    {
        var tabs = it.AddElement("Tabs", at).Add(new Tabs { Opened = opened });
        tabs.Object.AddLine(Rect.Along(new(0.5f, 0), 4));
        for (int i = 0; i < names.Length; i++) tabs.Add(names[i], (float)i / names.Length, (i + 1f) / names.Length);
        return tabs;
    }
}
