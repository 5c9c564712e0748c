using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The painted houses of a street. Four of them fall on their faces; the one around the real door stays.</summary>
public static class HouseFronts
{
    /// <summary>Their backs, as they lie on the floor.</summary>
    static readonly Template[] fallen = [.. NyarlathotepProps.HouseFronts.Select((_, i) => new Template("Effects/FallenFront" + i, it =>
    {
        it.LocalScale = new(1, 0.82f);
        it.Add(new SpriteRenderer
        {
            Sprite = StoryThings.Picture("nyarlathotep/house_behind" + (i == 0 ? "" : i + 1)), FlipY = true, SortingLayer = Sorting.Floor, Order = 60,
            Colour = new(0.8f, 0.78f, 0.88f),
        });
    }))];

    /// <summary>The fronts. A shadow shows where one will fall. It hurts all units there that do not stand in the light of its window.</summary>
    public static readonly Template[] All = [.. NyarlathotepProps.HouseFronts.Select((front, i) => new Template("Nyarlathotep/" + front.Name, it =>
    {
        front.Extend(it);
        var light = it.Find("Patch")!.LocalPosition;
        it.Add(new Falls
        {
            rope = 16, // the damage that makes it fall
            warning = 1.2f, area = new(new(-1.9f, -2.9f), new(1.9f, -0.2f)),
            spared = new(light + new Vector2(-0.8f, -1.25f), light + new Vector2(0.8f, 0.15f)),
            effects = [EffectWords.Read("Physical 6"), EffectWords.Read("Stun 60~1")], // slows by 60 percent for a second
            becomes = () => fallen[i],
            cutSounds = AudioClip.LoadTakes("effects/creak"), sounds = AudioClip.LoadTakes("effects/front_fall"),
        });
    }))];

    /// <summary>The one real door of the street, which has a shadow, and a chest behind it.</summary>
    public static readonly Template RealDoor = new("Nyarlathotep/RealDoor", it =>
    {
        it.BeUsable(NyarlathotepProps.RealDoor);
        it.UsedOnce(Sound("effects/door_open"), Line(Texts.ThisOneHasAShadow), it.AddGift(new(0, -0.7f), ChestType.CommonChest));
    });
}

/// <summary>Lets a house front fall when the hero is near it and an enemy behind it.</summary>
public sealed class TippingFronts : Component
{
    const float NearDistance = 2.7f; // tiles
    const float PauseTime = 1.6f; // seconds

    public static readonly Template Template = new("Nyarlathotep/TippingFronts", it => it.Add<TippingFronts>());

    Falls[] fronts = [];
    double nextAt;
    bool isSaid;
    Room room => Object.GetAbove<Room>()!;

    protected override void FirstFrame()
    {
        var realDoor = room.Things("RealDoor").First().Position; // the front around it stays
        fronts = [.. room.roomPropsContainer.AllBelow<Falls>().Where(it => Vector2.Distance(it.Position, realDoor) > 1.5f)];
    }

    protected override void Frame()
    {
        if (Time.Now < nextAt || !room.isLiveMonsters || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        var front = Array.Find(fronts, it => it.Exists() && !it.isFallen && IsBefore(it.Position, hero.Position) && IsEnemyBehind(it.Position));
        if (front == null) return;
        nextAt = Time.Now + PauseTime;
        front.Fall();
        if (!isSaid) Line(Texts.HouseIsComingDown).Run(this);
        isSaid = true;
    }

    static bool IsBefore(Vector2 front, Vector2 hero) =>
        MathF.Abs(hero.X - front.X) <= NearDistance && front.Y - hero.Y is >= 0 and <= NearDistance + 0.6f;

    bool IsEnemyBehind(Vector2 front) =>
        room.enemyList.Exists(it => !it.isDead && it.Position.Y > front.Y && MathF.Abs(it.Position.X - front.X) < 2.2f);
}
