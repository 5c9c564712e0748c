using System.Globalization;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A guest who hides behind portraits with holes, and coughs when there is no fight. When the hero comes near, he runs on behind the other portraits; the third
/// time he puts his hands up, and the hero is rewarded.
/// </summary>
public sealed class GuestInThePictures : Component, ISavedThing
{
    const float QuietTime = 2.2f, StepTime = 0.15f, BreathTime = 0.5f, CoughInterval = 7, HandsUpTime = 4; // seconds
    const float NearDistance = 1.9f, ViewDistance = 4, FirstDistance = 3; // tiles
    const float CrookedAngle = 4; // degrees

    /// <summary>Seconds until the hero speaks, since his words cover the picture.</summary>
    const float WordsTime = 1.5f;

    const int MostFlights = 2, FewestPictures = 3;
    const string Portrait = "HolePortrait";

    public static readonly Template Template = new("House/GuestInThePictures", it => it.Add<GuestInThePictures>());

    static Sheet.Table<Sprite> Sprites => Sheet.Load("world/pellam").Sprites;

    /// <summary>The portraits with holes, from left to right.</summary>
    SpriteRenderer[] pictures = [];
    Lamp candle = null!;
    double nextAt, nextCoughAt;

    int current = -1; // the portrait where the guest is; -1 before he first shows himself
    int goal; // the portrait to which he runs, or the one where he stays
    int flights; // how often he has run away
    bool isCaught;

    public string[] savedState
    {
        get => isCaught ? ["caught", goal.ToString(CultureInfo.InvariantCulture)] : [];
        set
        {
            if (value is ["caught", var place] && int.TryParse(place, CultureInfo.InvariantCulture, out int number))
            {
                isCaught = true;
                goal = number;
            }
        }
    }

    protected override void Wake() =>
        candle = Object.AddChild("Candle").Add(new Lamp { Colour = Props.candleLight, Radius = 3, HasShadows = false, Flicker = 0.1f, Enabled = false });

    protected override void FirstFrame()
    {
        nextAt = Time.Now + QuietTime;
        pictures = [.. from thing in Object.Parent!.Children
                       where thing.Active && thing.Name.StartsWith(Portrait, StringComparison.Ordinal)
                       orderby thing.Position.X
                       select thing.Get<SpriteRenderer>()!];
        if (isCaught && goal >= 0 && goal < pictures.Length) Show(goal); // a damaged save may name a picture that does not exist
    }

    protected override void Frame()
    {
        if (isCaught || Time.Scale == 0 || pictures.Length < FewestPictures || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (Object.GetAbove<Room>()!.isLiveMonsters) nextAt = Time.Now + QuietTime;
        if (Time.Now < nextAt) return;
        if (current < 0) Appear(hero);
        bool isHeroFar = candle.Position.Y - hero.Position.Y > ViewDistance;
        if (current != goal) RunOn();
        else if (isHeroFar) CoughSometimes();
        else if (DistanceTo(hero, current) < NearDistance) FleeOrSurrender(hero);
    }

    /// <summary>Shows the guest for the first time, a little to the side of the hero.</summary>
    void Appear(UnitPlayer hero)
    {
        goal = Enumerable.Range(0, pictures.Length).MinBy(it => MathF.Abs(DistanceTo(hero, it) - FirstDistance));
        Show(goal);
        CoughSometimes();
    }

    /// <summary>Sends the guest to the end of the row that is further from the hero, or ends the game of hide-and-seek.</summary>
    void FleeOrSurrender(UnitPlayer hero)
    {
        if (flights == 0) Later(WordsTime, Line(Texts.ThatPictureWasEmpty)).Run();
        flights++;
        int last = pictures.Length - 1;
        if (flights > MostFlights) Surrender();
        else goal = DistanceTo(hero, 0) > DistanceTo(hero, last) ? 0 : last;
    }

    /// <summary>How many tiles a portrait is to the left or right of the hero.</summary>
    float DistanceTo(UnitPlayer hero, int picture) => MathF.Abs(pictures[picture].Position.X - hero.Position.X);

    /// <summary>Makes the guest cough from time to time, so that the player looks at the pictures.</summary>
    void CoughSometimes()
    {
        if (flights > 0 || Time.Now < nextCoughAt) return;
        nextCoughAt = Time.Now + CoughInterval;
        SoundManager.PlayAt("effects/cough", candle.Position);
        GameUIMessages.DisplayUnitText(Texts.Ahem, Props.candleLight, candle.Object);
    }

    /// <summary>Moves the guest to the next frame, and leaves the last one crooked.</summary>
    void RunOn()
    {
        pictures[current].Object.LocalRotation = current % 2 == 0 ? CrookedAngle : -CrookedAngle;
        Show(current + Math.Sign(goal - current));
        SoundManager.PlayAt("effects/step_wood", candle.Position);
        nextAt = Time.Now + (current == goal ? BreathTime : StepTime);
    }

    void Surrender()
    {
        isCaught = true;
        Show(current, "caught");
        SoundManager.PlayAt("effects/cough", candle.Position);
        All(ChangeStats("Mind+10"), Drop(findings: 40), Later(WordsTime, Line(Texts.PutYourHandsDownSir)), Later(HandsUpTime, Do(() => Show(current)))).Run();
    }

    void Show(int picture, string pose = "guest")
    {
        if (current >= 0) pictures[current].Sprite = CurrentPortrait("hole");
        current = picture;
        pictures[current].Sprite = CurrentPortrait(pose);
        candle.Enabled = true;
        candle.Object.Position = pictures[current].Position + new Vector2(0, 0.4f);
    }

    /// <summary>Returns a picture of the current portrait: with a hole, or with the guest in it. "HolePortrait2" has "guest_portrait2", and so on.</summary>
    Sprite CurrentPortrait(string pose) => Sprites[pose + "_portrait" + pictures[current].Object.Name[Portrait.Length..]];
}
