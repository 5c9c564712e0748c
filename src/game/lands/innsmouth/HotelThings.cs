using static LanternsBelow.Props;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things of Halfpenny House, a hotel: most of them can be read.</summary>
public static class HotelThings
{
    public static readonly Template
        HotelRegister = new("Innsmouth/HotelRegister", it =>
        {
            it.BeUsable(Solid("innsmouth", "hotel_register", width: 0.7f));
            it.Asks(Talk(Texts.Register1915, "", Texts.Room13MKettleOneNight, Answer(Texts.CloseTheBook).Ends()));
        }),
        HotelRules = new("Innsmouth/HotelRules", it =>
        {
            StoryThings.BeSpot(it);
            it.Asks(Talk(Texts.HouseRules, "", Texts.NoSingingAfterTen, Answer(Texts.Noted).Ends()));
        }),
        HotelBed = new("Innsmouth/HotelBed", it =>
        {
            it.BeUsable(Solid("innsmouth", "hotel_bed", width: 2.4f, depth: 2, front: 1));
            it.Asks(Talk(Texts.DoubleBed, "", Texts.OneSideHasBeenSleptIn,
                Answer(Texts.LieDown, Do(() => UIFade.SimpleFadeInOut(All(ChangeStats("Health+1000", "Mind+10"), Save()).Run))).Ends(), Answer(Texts.StayUp)));
        }),
        KettlesHat = new("Innsmouth/KettlesHat", it =>
        {
            it.BeUsable(Standing("innsmouth", "kettles_hat"), area: new(0.7f, 0.7f));
            it.Asks(Talk(Texts.HatOnAChair, "", Texts.ItIsYourHat, Answer(Texts.LeaveItThere).Ends()));
        }),
        KeyRack = new("Innsmouth/KeyRack", it =>
        {
            it.BeUsable(Hung("innsmouth", "key_rack"), area: new(1.4f, 2.4f));
            it.UsedOnce(Sound("effects/keys"), Line(Texts.FortyHooksFortyKeys));
        }),
        BootsOutside = new("Innsmouth/BootsOutside", it =>
        {
            it.BeUsable(Standing("innsmouth", "boots_outside"), area: new(0.7f, 0.6f));
            it.UsedOnce(Line(Texts.LeftShoesAllOfThem));
        }),
        DoNotDisturb = new("Innsmouth/DoNotDisturb", it =>
        {
            StoryThings.BeSpot(it);
            it.Asks(Talk(Texts.Room47, "", Texts.IsIt1916Yet, Answer(Texts.Nearly).Ends(), Answer(Texts.ItWas, it.Says(Texts.ThenIHaveOverslept)).Ends()));
        });
}
