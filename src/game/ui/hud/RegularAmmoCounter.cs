namespace LanternsBelow;

/// <summary>The cartridges in the gun, as a number and as up to ten pictures. In a large magazine, each picture stands for several cartridges.</summary>
public sealed class RegularAmmoCounter : Component
{
    const int MaxAmmoImageCount = 10;
    const float TotalWidth = 216; // of all pictures
    const float Pitch = 28; // distance from one picture to the next, if there is room

    public SceneObject group = null!;
    public Label digits = null!;

    Image[] ammoImages = [];
    Image[] emptyAmmoImages = []; // behind them, seen where a cartridge is used up
    int activeAmmoImages; // number of pictures for this magazine
    int shownCount = -1; // of cartridges
    int shownSize; // of the magazine

    static RangedWeapon? Gun => PlayerManager.instancePlayer?.rangedWeapon;

    public static RegularAmmoCounter Build(SceneObject window) => window.Add(new RegularAmmoCounter
    {
        group = window.AddElement("Cartridges", Rect.At(new(1, 1), new(-28, -16), new(TotalWidth, 48))),
        digits = window.AddWords("", Rect.At(new(1, 0), new(-32, 24), new(TotalWidth, Font.Digits.Capitals)), Tone.Dollars, Font.Digits),
    });

    public void Initialize() => SetNewAmmo();

    /// <summary>Shows the cartridges of the gun that the hero has just taken up.</summary>
    public void SetNewAmmo()
    {
        if (Gun?.parameters is not { } gun) return;
        if (ammoImages.Length == 0)
        {
            emptyAmmoImages = MakePictures(isEmpty: true);
            ammoImages = MakePictures(isEmpty: false);
        }
        activeAmmoImages = Math.Clamp(gun.magazineSize, 1, MaxAmmoImageCount);
        var sprite = gun.viewAmmo ?? Sheet.Load("world/hud").Sprites["bullet"];
        float pitch = MathF.Floor(Math.Min(Pitch, TotalWidth / activeAmmoImages) / Canvas.Pixel) * Canvas.Pixel;
        for (int i = 0; i < MaxAmmoImageCount; i++)
            foreach (var image in (Image[])[emptyAmmoImages[i], ammoImages[i]])
            {
                image.Object.Active = i < activeAmmoImages;
                image.Sprite = sprite;
                image.Rect.Size = gun.sizeViewAmmo;
                image.Rect.Offset = new((i + 1 - activeAmmoImages) * pitch, 0); // the last one stands at the right end
                image.Rect.Scale = Vector2.One;
            }
        RefreshAmmo();
    }

    public void RefreshAmmo()
    {
        if (ammoImages.Length == 0 || Gun?.parameters is not { } gun) return;
        if (gun.magazineSize <= MaxAmmoImageCount) SetAmmoImages(Math.Clamp(gun.currentAmmoCount, 0, MaxAmmoImageCount));
        else
        {
            // with 25 of 100 cartridges, 2.5 pictures are full: three are shown, the leftmost one at half its height
            float full = (float)gun.currentAmmoCount / gun.magazineSize * MaxAmmoImageCount;
            int shown = Math.Clamp((int)MathF.Ceiling(full), 1, MaxAmmoImageCount);
            SetAmmoImagesOther(shown);
            ammoImages[MaxAmmoImageCount - shown].Rect.Scale = new(1, full - shown + 1);
        }
        shownCount = gun.currentAmmoCount;
        shownSize = gun.magazineSize;
        digits.Text = $"{shownCount}/{shownSize}";
    }

    /// <summary>Shows so many full cartridges. The left ones are used first.</summary>
    public void SetAmmoImages(int newViewAmmoCount)
    {
        for (int i = 0; i < MaxAmmoImageCount; i++) ammoImages[i].Enabled = i < activeAmmoImages && i >= activeAmmoImages - newViewAmmoCount;
    }

    /// <summary>Does the same for a large magazine, whose last picture may have had less than its full height before.</summary>
    public void SetAmmoImagesOther(int newViewAmmoCount)
    {
        SetAmmoImages(newViewAmmoCount);
        foreach (var image in ammoImages) image.Rect.Scale = Vector2.One;
    }

    protected override void LateFrame()
    {
        if (Gun?.parameters is { } gun && (gun.currentAmmoCount, gun.magazineSize) != (shownCount, shownSize)) RefreshAmmo();
    }

    Image[] MakePictures(bool isEmpty)
    {
        var pictures = new Image[MaxAmmoImageCount];
        for (int i = 0; i < pictures.Length; i++)
        {
            pictures[i] = group.AddImage("Cartridge", null, Rect.At(Vector2.One, default, new(20, 48)));
            pictures[i].Rect.Pivot = new(1, 0);
            pictures[i].Rect.Anchor = new(1, 0);
            pictures[i].IsGrey = isEmpty;
            if (isEmpty) pictures[i].Tint = new(0.16f, 0.17f, 0.28f);
        }
        return pictures;
    }
}
