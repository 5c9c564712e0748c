using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>One of six things. Five are fakes; the real one has a shadow and brings a chest. Which one is real depends on the room's number.</summary>
public sealed class Pretender : Component, IInteractiveItem, ISavedThing
{
    public static readonly Template[] SixThings = [.. NyarlathotepProps.Pretenders.Select((look, i) => new Template("Nyarlathotep/" + look.Name, it =>
    {
        it.BeUsable(look);
        var shadow = it.AddChild("Shadow", new(0, -0.1f));
        NyarlathotepProps.PretenderShadow.Extend(shadow);
        it.Add(new Pretender { number = i, shadow = shadow });
    }))];

    int number;
    SceneObject shadow = null!;

    public bool isActivate { get; private set; } // true: cannot be used

    public string[] savedState
    {
        get => isActivate ? ["tried"] : [];
        set
        {
            if (value is ["tried"]) MarkTried();
        }
    }

    bool isReal => number == Object.GetAbove<Room>()!.number % SixThings.Length;

    protected override void Wake() => FlyingHead.Template.Preload();
    protected override void FirstFrame() => shadow.Active = isReal;

    public void Use(UnitPlayer player)
    {
        MarkTried();
        GamePlayEvent outcome = number switch
        {
            _ when isReal => All(Line(Texts.HeavyItIsTerrible), Do(() => Object.GetAbove<Room>()!.Object.GetBelow<TrueThing>()?.Give(Position))),
            1 => All(Sound("effects/pop"), Line(Texts.ConfettiItHasTeeth), Come(FlyingHead.Template, new(-1.2f, 0.4f), new(1.2f, 0.4f))),
            2 => All(Sound("effects/touch_wood"), Line(Texts.HamTheVarnishHasBeenLicked)),
            3 => All(Sound("effects/fire_bolt"), Line(Texts.GunIsALighter)),
            _ => All(Sound("effects/pop"), ChangeStats("Health-1"), Line(Texts.BangSaysALittleFlag)),
        };
        outcome.Run(this);
    }

    void MarkTried()
    {
        isActivate = true;
        this.LoseMark();
        Get<SpriteRenderer>()!.Colour = new(0.6f, 0.6f, 0.7f);
    }
}

/// <summary>A chest that appears where the real one of six things is.</summary>
public sealed class TrueThing : Component
{
    public static readonly Template Template = new("Nyarlathotep/OneTrueThing", it =>
    {
        var give = it.AddGift(default, ChestType.EpicChest);
        it.Add(new MiniQuestHelper { templateName = "OneTrueThing" });
        it.Add(new TrueThing { give = give });
    });

    GamePlayEvent give = null!;
    Vector2 home;

    public void Give(Vector2 place)
    {
        home = Object.LocalPosition;
        Position = place - new Vector2(0, 0.6f);
        give.Run(this);
        Get<MiniQuestHelper>()!.ActivateMiniQuest();
        After(1, GoHome); // a save finds things again by their places
    }

    void GoHome()
    {
        if (home != default) Object.LocalPosition = home;
    }

    protected override void SwitchedOff() => GoHome();
}
