using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What the heroes have to say about the churchyard. Each is placed where the thing stands that it is about.</summary>
public static class GraveyardLines
{
    static readonly (HeroType, int)[] Crow = [(HeroType.Detective, 12000), (HeroType.Witch, 12001), (HeroType.Ghoul, 12002)];

    public static readonly Template[]
        All =
        [
            .. LineSpot.Each("Graveyard", ("LychVerse", 12010), ("GateRule", 12060), ("WindKnows", 12760), ("SixtyHymnBooks", 12143), ("References", 12200),
                ("QueueTicket", 12380), ("HalfPrice", 12740), ("HereLies", 12741), ("Thimbles", 12700), ("Sampler", 12701), ("PoundBoard", 12720), ("Ribbons", 12240),
                ("DoNotFeed", 12260), ("EmptyChairs", 12788), ("TwelveGraves", 12280), ("BackInFive", 12300), ("CutLetter", 12365)),
            .. LineSpot.Each("Graveyard",
                ("PegNumbers", [(HeroType.Detective, 12021), (HeroType.Witch, 12021), (HeroType.Ghoul, 12022)]),
                ("TullsShovel", [(HeroType.Detective, 12222), (HeroType.Witch, 12222), (HeroType.Ghoul, 12223)])),
        ],
        Masters = [.. LineSpot.EachNear("Graveyard", ("SewnTogether", 12320), ("HairLace", 12340))];

    /// <summary>The others have flown. This one has seen somebody whom it knows.</summary>
    public static readonly Template HatCrow = new("Graveyard/HatCrow", it =>
    {
        Ambient.Crow.Extend(it);
        it.Get<Crow>()!.shyness = 0;
        it.Add(new BoxCollider { Size = new(1, 1), IsTrigger = true });
        it.Add<SpriteOutline>();
        it.UsedOnce(Sound("effects/crow"), Line(Crow));
    });
}
