using LanternsBelow;

/// <summary>Translates keys and mouse into fingers on a touch screen.</summary>
static class TouchScreen
{
    const float Push = 110; // how far a finger moves a stick, in the units of the screen

    static readonly Vector2 Middle = Canvas.Screen.Size / 2;

    /// <summary>Where the menu has its arrow to the next hero.</summary>
    static readonly Vector2 Arrow = new(590, 586);

    /// <summary>The line of a list that is to be touched.</summary>
    public static Rect? Wanted { get; set; }

    static bool hasThumb, wasShooting, wasTapping;
    static Vector2? tapped; // where a finger is on a screen, even if another screen has opened under it

    public static Hands Hold(Hands hands, bool isInPlay)
    {
        List<Touch> touches = [];
        void Add(int finger, Vector2 place) => touches.Add(new(finger, place / Canvas.Screen.Size * Camera.Picture));
        hasThumb &= isInPlay;
        if (isInPlay) Play(hands, Add);
        var place = isInPlay ? null : FindOnScreen(hands);
        tapped = place == null ? null : tapped ?? place; // the finger stays where it is until the keys are let go
        if (tapped is { } there) Add(2, there);
        return default(Hands) with { Touches = touches.Count > 0 ? [.. touches] : null };
    }

    static void Play(Hands hands, Action<int, Vector2> add)
    {
        int Way(Key less, Key more) => (hands.Hold(more) ? 1 : 0) - (hands.Hold(less) ? 1 : 0);
        var controls = Scene.Find<TouchButtonSpelManager>()!;
        var hero = PlayerManager.instancePlayer!;
        var aim = (hands.Pointer - Camera.Main!.ToPixel(hero.Position + UnitParts.Chest)).Normalized();
        var way = new Vector2(Way(Key.A, Key.D), Way(Key.S, Key.W)).Normalized();
        bool isShooting = hands.Hold(Key.MouseLeft);
        add(0, controls.moveStick.rest + (hasThumb ? way * Push : default)); // the finger first touches the middle of the stick, and is moved then
        if (isShooting) add(1, controls.shootStick.rest + (wasShooting ? aim * Push : default));
        var button = FindInPlay(hands, controls);
        if (button is { } place) add(2, place + (wasTapping ? aim * Push / 2 : default)); // a finger that drags an ability's button aims it
        hasThumb = true;
        wasShooting = isShooting;
        wasTapping = button != null;
    }

    /// <summary>Returns the button on the play screen that does what these keys do: a slot of the belt, or an ability.</summary>
    static Vector2? FindInPlay(Hands hands, TouchButtonSpelManager controls)
    {
        for (int i = 0; i < 4; i++)
            if (hands.Hold(Key.Digit1 + i)) return Scene.Find<UIEquipMobile>()!.slots[i].Get<Rect>()!.Centre;
        return GlobalInputManager.playerActions.Actions.FirstOrDefault(it =>
            it.Bindings.Exists(key => key.IsKeyboard && hands.Hold(key.Key)) && controls.ButtonOf(it) != null) is { } action
            ? controls.ButtonOf(action)!.Get<Rect>()!.Centre : null;
    }

    /// <summary>Returns where to touch a screen for these keys: the selected element, the next one in that direction, or the button for a key.</summary>
    static Vector2? FindOnScreen(Hands hands)
    {
        foreach (var (key, way) in ((Key, Vector2)[])[(Key.A, -Vector2.UnitX), (Key.D, Vector2.UnitX), (Key.S, -Vector2.UnitY), (Key.W, Vector2.UnitY)])
        {
            if (!hands.Hold(key)) continue;
            bool isChoosingHero = Reader.Shown == MainMenuUI.SelectHeroes && !Scene.Find<UISelectHeroesScreen>()!.chapterStories.Object.Active;
            return isChoosingHero ? Arrow : Next(way);
        }
        foreach (var (key, action) in ((Key, ActionDescriptionInputType)[])[(Key.Escape, ActionDescriptionInputType.Back), (Key.Space, ActionDescriptionInputType.Space),
            (Key.Enter, ActionDescriptionInputType.Apply), (Key.E, ActionDescriptionInputType.Use)])
        {
            if (!hands.Hold(key)) continue;
            var hint = Scene.All<UIDescriptionInputKey>()
                .Find(it => it.descriptionKey is { IsClickable: true, IsForKeysOnly: false } shown && shown.padKey == action && it.description is { Enabled: true });
            if (hint != null) return hint.description!.Rect.Centre;
            var button = Scene.All<UIDescriptionInputButton>().Find(it => it.description.key == action && Pointer.Find<Selectable>(it.Get<Rect>()!.Centre)?.Object == it.Object);
            if (button != null) return button.Get<Rect>()!.Centre;
            var selected = key is Key.Enter or Key.E ? Selection.Current : null;
            return selected?.Get<Rect>()!.Centre ?? Middle;
        }
        return null;
    }

    /// <summary>Returns the nearest element in this direction from the selected one.</summary>
    static Vector2 Next(Vector2 way)
    {
        if (Wanted is { IsRunning: true } wanted) return wanted.Centre;
        var from = Selection.Current?.Get<Rect>()!.Centre ?? Middle;
        var others = Scene.All<Selectable>()
            .Where(it => it != Selection.Current && it.IsInteractable && Pointer.Find<Graphic>(it.Get<Rect>()!.Centre)?.Object.GetAbove<Selectable>() == it)
            .Select(it => it.Get<Rect>()!.Centre).Where(it => Vector2.Dot((it - from).Normalized(), way) > 0.7f);
        return others.DefaultIfEmpty(Middle).MinBy(it => Vector2.Distance(it, from));
    }
}
