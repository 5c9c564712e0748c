using System.Globalization;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A guest who hides behind portraits with holes, and coughs when there is no fight. When the hero comes near, he runs on behind the other portraits; the third
/// time he puts his hands up, and the hero is rewarded.
/// </summary>
public sealed class GuestInThePictures : Component, ISavedThing
{
    const int FewestPortraits = 3, MostFlights = 2;
    const float QuietTime = 2.2f, CoughInterval = 7; // seconds after a fight until he shows himself, and from one cough to the next
    const float StepTime = 0.15f, BreathTime = 0.5f; // seconds from one portrait to the next, and after the last
    const float WordsTime = 1.5f; // seconds until the hero speaks, since his words cover the picture
    const float HandsUpTime = 4; // seconds

    // how far the hero is from the portrait with the guest, in tiles
    const float FirstDistance = 3; // to the left or right, when he first shows himself
    const float NearDistance = 1.9f; // to the left or right, when he runs on
    const float ViewDistance = 4; // further below he does not run, but coughs

    const string Portrait = "HolePortrait";
    const float CrookedAngle = 4; // degrees

    public static readonly Template Template = new("House/GuestInThePictures", it => it.Add<GuestInThePictures>());

    static Sheet.Table<Sprite> Sprites => Sheet.Load("world/pellam").Sprites;

    /// <summary>The portraits with holes, from left to right.</summary>
    SpriteRenderer[] portraits = [];
    Lamp candle = null!; // in his hand

    int current = -1; // the portrait where he is; -1 before he first shows himself
    int goal; // the portrait to which he runs, or the one where he stays
    int flights; // how often he has run away
    bool isCaught;
    double nextAt, nextCoughAt; // when he may next do something, and cough

    public string[] savedState
    {
        get => isCaught ? ["caught", goal.ToString(CultureInfo.InvariantCulture)] : [];
        set => isCaught = value is ["caught", var place] && int.TryParse(place, CultureInfo.InvariantCulture, out goal);
    }

    protected override void Wake() =>
        candle = Object.AddChild("Candle").Add(new Lamp { Colour = Props.candleLight, Radius = 3, HasShadows = false, Flicker = 0.1f, Enabled = false });

    protected override void FirstFrame()
    {
        nextAt = Time.Now + QuietTime;
        portraits = [.. from thing in Object.Parent!.Children
                        where thing.Active && thing.Name.StartsWith(Portrait, StringComparison.Ordinal)
                        orderby thing.Position.X
                        select thing.Get<SpriteRenderer>()!];
        bool isThere = goal >= 0 && goal < portraits.Length; // a damaged save may name another one
        if (isCaught && isThere) Show(goal);
    }

    protected override void Frame()
    {
        if (isCaught || portraits.Length < FewestPortraits) return;
        if (Time.Scale == 0 || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (Object.GetAbove<Room>()!.isLiveMonsters) nextAt = Time.Now + QuietTime;
        if (Time.Now < nextAt) return;
        if (current < 0) Appear(hero);
        bool isHeroFar = candle.Position.Y - hero.Position.Y > ViewDistance;
        if (current != goal) RunOn();
        else if (isHeroFar) CoughSometimes();
        else if (DistanceTo(hero, current) < NearDistance) FleeOrSurrender(hero);
    }

    /// <summary>Shows him for the first time, a little to the side of the hero.</summary>
    void Appear(UnitPlayer hero)
    {
        goal = Enumerable.Range(0, portraits.Length).MinBy(it => MathF.Abs(DistanceTo(hero, it) - FirstDistance));
        Show(goal);
        CoughSometimes();
    }

    /// <summary>How many tiles a portrait is to the left or right of the hero.</summary>
    float DistanceTo(UnitPlayer hero, int portrait) => MathF.Abs(portraits[portrait].Position.X - hero.Position.X);

    /// <summary>Makes him cough from time to time, so that the player looks at the pictures. Once he has run, the player knows.</summary>
    void CoughSometimes()
    {
        if (flights > 0 || Time.Now < nextCoughAt) return;
        if (nextCoughAt == 0) Later(WordsTime, Line(Texts.OneOfThePicturesCoughed)).Run(); // or who does not see the wall would not know where to look
        nextCoughAt = Time.Now + CoughInterval;
        SoundManager.PlayAt("effects/cough", candle.Position);
        GameUIMessages.DisplayUnitText(Texts.Ahem, Props.candleLight, candle.Object);
    }

    /// <summary>Sends him to the end of the row that is further from the hero, or ends the game of hide-and-seek.</summary>
    void FleeOrSurrender(UnitPlayer hero)
    {
        if (flights == 0) Later(WordsTime, Line(Texts.ThatPictureWasEmpty)).Run();
        flights++;
        int last = portraits.Length - 1;
        if (flights > MostFlights) Surrender();
        else goal = DistanceTo(hero, 0) > DistanceTo(hero, last) ? 0 : last;
    }

    /// <summary>Moves him to the next portrait, and leaves the last one crooked.</summary>
    void RunOn()
    {
        portraits[current].Object.LocalRotation = current % 2 == 0 ? CrookedAngle : -CrookedAngle;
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

    void Show(int portrait, string pose = "guest")
    {
        if (current >= 0) portraits[current].Sprite = CurrentPicture("hole");
        current = portrait;
        portraits[current].Sprite = CurrentPicture(pose);
        candle.Enabled = true;
        candle.Object.Position = portraits[current].Position + new Vector2(0, 0.4f);
    }

    /// <summary>Returns a picture of the current portrait: with a hole, or with the guest in it. "HolePortrait2" has "guest_portrait2", and so on.</summary>
    Sprite CurrentPicture(string pose) => Sprites[pose + "_portrait" + portraits[current].Object.Name[Portrait.Length..]];
}
