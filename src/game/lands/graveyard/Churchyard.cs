namespace LanternsBelow;

/// <summary>The open land of Nobody's Churchyard, and its snow.</summary>
public static class Churchyard
{
    public static readonly OpenLand Land = new("churchyard")
    {
        hollows = new()
        {
            ["Yew"] = ("wide", "grass"), ["RibbonYew"] = ("wide", "grass"), ["FestivalFire"] = ("ring", "thaw"), ["FestivalAsh"] = ("ring", "thaw"),
            ["Pyre"] = ("ring", "thaw"),
        },
        beyond = ["yew", "yew2", "yew3", "yew4", "headstone", "headstone", "headstone2", "headstone2", "headstone3", "headstone3", "headstone4", "headstone4",
            "headstone", "urn_angel", "", "", "", ""],
        weather = Atmosphere.Snowfall,
    };
}
