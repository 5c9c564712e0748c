using static LanternsBelow.Props;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things of Halfpenny House, a hotel: most of them can be read.</summary>
public static class HotelThings
{
    static readonly Template bed = Thing("hotel_bed", 2.4f, 2, front: 1), register = Thing("hotel_register", 0.7f), hat = Standing("innsmouth", "kettles_hat"),
        keys = Hung("innsmouth", "key_rack"), boots = Standing("innsmouth", "boots_outside");

    public static readonly Template
        HotelRegister = new("Innsmouth/HotelRegister", it =>
        {
            it.BeUsable(register);
            it.Asks(Talk(Texts.Register1915, "", Texts.Room13MKettleOneNight, Answer(Texts.CloseTheBook).Ends()));
        }),
        HotelRules = new("Innsmouth/HotelRules", it =>
        {
            StoryThings.BeSpot(it);
            it.Asks(Talk(Texts.HouseRules, "", Texts.NoSingingAfterTen, Answer(Texts.Noted).Ends()));
        }),

        /// <summary>A double bed on which the hero can rest, which heals him and saves the game.</summary>
        HotelBed = new("Innsmouth/HotelBed", it =>
        {
            it.BeUsable(bed);
            it.Asks(Talk(Texts.DoubleBed, "", Texts.OneSideHasBeenSleptIn,
                Answer(Texts.LieDown, Do(() => UIFade.SimpleFadeInOut(All(ChangeStats("Health+1000", "Mind+10"), Save()).Run))).Ends(), Answer(Texts.StayUp)));
        }),
        KettlesHat = new("Innsmouth/KettlesHat", it =>
        {
            it.BeUsable(hat);
            it.Add(new BoxCollider { Size = new(0.7f, 0.7f), IsTrigger = true });
            it.Asks(Talk(Texts.HatOnAChair, "", Texts.ItIsYourHat, Answer(Texts.LeaveItThere).Ends()));
        }),
        KeyRack = new("Innsmouth/KeyRack", it =>
        {
            it.BeUsable(keys);
            it.Add(new BoxCollider { Size = new(1.4f, 2.4f), IsTrigger = true });
            it.UsedOnce(Sound("effects/keys"), Line(Texts.FortyHooksFortyKeys));
        }),
        BootsOutside = new("Innsmouth/BootsOutside", it =>
        {
            it.BeUsable(boots);
            it.Add(new BoxCollider { Size = new(0.7f, 0.6f), IsTrigger = true });
            it.UsedOnce(Line(Texts.LeftShoesAllOfThem));
        }),
        DoNotDisturb = new("Innsmouth/DoNotDisturb", it =>
        {
            StoryThings.BeSpot(it);
            it.Asks(Talk(Texts.Room47, "", Texts.IsIt1916Yet, Answer(Texts.Nearly).Ends(), Answer(Texts.ItWas, it.Says(Texts.ThenIHaveOverslept)).Ends()));
        });

    static Template Thing(string picture, float width, float depth = 0.4f, float front = 0.1f) => Solid("innsmouth", picture, width, depth, front);
}
