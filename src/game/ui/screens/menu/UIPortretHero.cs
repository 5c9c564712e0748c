namespace LanternsBelow;

/// <summary>One of the heroes to choose from: in the middle under the lamp, or beside it. A locked hero is only a dark shape.</summary>
public sealed class UIPortretHero : Component
{
    // places in pixels from the upper left corner of the screen
    public const float Middle = 240; // x of the hero in the middle
    const float Distance = 76; // from hero to hero
    const float Front = 170, Behind = 166; // y of the hero in the middle, and of the others

    public HeroProperty heroProperty = null!;
    public bool isUnlock;

    /// <summary>One click moves the hero to the middle, a double click begins his story.</summary>
    public Button button = null!;
    public UIDoubleClickButton twice = null!;

    Image near = null!, far = null!, lockPortret = null!;

    public static UIPortretHero Build(SceneObject it, HeroProperty hero, bool isUnlock)
    {
        string name = hero.heroType.ToString().ToLowerInvariant();
        var pictures = Sheet.Load("interface/front").Sprites;
        var portrait = new UIPortretHero { heroProperty = hero, isUnlock = isUnlock };
        var place = it.AddElement(name, Panels.Pixels(0, 0, 0, 0));
        Image Add(Sprite sprite)
        {
            var image = place.AddImage("Figure", sprite, Panels.Pixels(-sprite.Pivot.X, -sprite.Pivot.Y, sprite.Width, sprite.Height));
            image.TakesPointer = false;
            return image;
        }

        place.AddImage("Shadow", pictures["shadow"], Panels.Pixels(-24, -5, 48, 10));
        portrait.far = Add(pictures[(isUnlock || hero.isShowGrayLock ? "far_" : "shade_") + name]);
        portrait.near = Add(isUnlock ? hero.selectHero! : portrait.far.Sprite!);
        var body = place.AddImage("Body", null, Panels.Pixels(-30, -88, 60, 92));
        body.Colour = Colour.Clear;
        portrait.button = body.Object.Add<Button>();
        portrait.button.Look = appearance => portrait.far.Tint = appearance == Appearance.Normal ? Colour.White : new(1.6f, 1.5f, 1.4f);
        portrait.twice = body.Object.Add<UIDoubleClickButton>();
        portrait.button.Clicked += portrait.twice.OnClick;
        portrait.lockPortret = place.AddPiece("lock", new(0, 1), new Vector2(-3, 50) * Canvas.Pixel);
        portrait.lockPortret.Enabled = !isUnlock;
        return place.Add(portrait);
    }

    /// <param name="place">0 in the middle, 1 for the first place at its right; fractions while the hero moves</param>
    public void SetPosition(float place)
    {
        bool isNear = MathF.Abs(place) < 0.5f;
        near.Enabled = isNear;
        far.Enabled = !isNear;
        float x = Middle + place * Distance, y = Front + (Behind - Front) * Math.Clamp(MathF.Abs(place), 0, 1);
        Get<Rect>()!.Offset = new Vector2(MathF.Round(x), -MathF.Round(y)) * Canvas.Pixel;
    }
}

/// <summary>The texts about a hero, which fade when another one is chosen.</summary>
public sealed class UIDescriptionHeroes : Component
{
    public Label specialization = null!, heroName = null!, descriptionHero = null!;
    public float timeHide = 0.08f, timeShow = 0.15f;

    public void SetDescription(HeroProperty property, bool isUnlock)
    {
        StopRoutines();
        specialization.SetWords(property.specialization);
        heroName.SetWords(property.fullName);
        descriptionHero.SetWords(isUnlock ? property.description : property.lockDiscription);
        StartRoutine(Fade(0, 1, timeShow, () => { }));
    }

    public void ChangeDiscription(HeroProperty property, bool isUnlock)
    {
        StopRoutines();
        StartRoutine(Fade(1, 0, timeHide, () => SetDescription(property, isUnlock)));
    }

    IEnumerator<Wait> Fade(float from, float to, float time, Action callback)
    {
        yield return Wait.DuringReal(time, part => Show(from + (to - from) * part));
        callback();
    }

    void Show(float strength) => specialization.Tint = heroName.Tint = descriptionHero.Tint = Colour.White with { A = strength };
}
