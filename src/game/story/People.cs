using LanternsBelow.UnitMessage;

namespace LanternsBelow;

/// <summary>Builds people who stand about and talk, and gives enemies other clothes and words.</summary>
public static class People
{
    /// <summary>Adds what a person needs, who is drawn as the creature of that name.</summary>
    /// <param name="isTarget">whether shots hit him; otherwise they fly through him</param>
    public static Animator AddPerson(this SceneObject it, string name, bool isTarget = false)
    {
        it.Layer = isTarget ? Layers.Enemy : Layers.Item;
        it.AddStandingSprite();
        it.Add<SpriteOutline>();
        it.Add(new CircleCollider { Radius = 0.3f });
        if (isTarget) it.AddHitBox();
        it.Add(new RoomItem());
        return it.Add(new Animator(new("creatures/" + name)));
    }

    /// <summary>The pictures and photographs of people with a woman's voice. The lost boy has it, too.</summary>
    static readonly string[] women =
    [
        "carolsinger", "cassilda", "dinnerlady", "franticmother", "goodwife", "hotellady", "idakettle", "immaculata", "lostboy", "midwife", "motherrind",
        "mourner", "mrsoddy", "nursemaid", "promisedmother", "quill", "rind", "sister", "sisterwithumbrella", "sphinx", "spirit", "tilly", "witchunlock",
    ];

    public static bool IsWoman(string picture) => Array.IndexOf(women, picture) >= 0;

    /// <summary>Gives an enemy other clothes.</summary>
    public static void Dress(this SceneObject enemy, string picture)
    {
        if (IsWoman(picture)) enemy.Get<UnitSFX>()?.CryAs("woman");
        var body = enemy.Get<Animator>()!;
        body.Animations = new AnimationSet("creatures/" + picture, first: body.Animations.Rest.Parameter).WithActs();
    }

    /// <summary>Gives him what he calls out, in place of what his kind says. Without words he is silent.</summary>
    public static void Speaks(this SceneObject enemy, Colour colour, int[] onSight, int[] inBattle, int[] dying)
    {
        var messages = enemy.Get<UnitMessages>() ?? enemy.Add<UnitMessages>();
        messages.firstSeenPlayer = Words(colour, 50, onSight);
        messages.battle = Words(colour, 12, inBattle);
        messages.die = Words(colour, 30, dying);
        messages.delayOfBattleMessageTime = 4;
        messages.loseSightOfPlayer = new();
        messages.playerIsDead = new();
    }

    /// <summary>Makes a template of the same kind in other clothes, and with other words.</summary>
    internal static Template InService(this Template kind, string name, string picture,
        params (Colour Colour, int[] OnSight, int[] InBattle)[] words) => new("Enemies/" + name, it =>
    {
        kind.Extend(it);
        it.Dress(picture);
        if (words is not [var own] || it.Get<UnitMessages>() is not { } messages) return;
        messages.firstSeenPlayer = Words(own.Colour, 60, own.OnSight);
        messages.battle = Words(own.Colour, 12, own.InBattle);
    });

    /// <summary>Gives a kind something to say when it falls.</summary>
    internal static Template LastWords(this Template kind, Colour colour, int chance, params int[] texts) =>
        kind.With(it => it.Get<UnitMessages>()?.die = Words(colour, chance, texts));

    static UnitMessagePool Words(Colour colour, int chance, int[] texts) => new() { messagesId = texts, randomChance = chance, messageColor = colour };
}

/// <summary>
/// Hides a person during a fight, so that the player does not take him for an enemy. He comes back only when the hero is not too close, since he might shut
/// him in.
/// </summary>
public sealed class AwayFromFights : Component
{
    const float RoomToComeBack = 1.5f;

    Room room = null!;

    protected override void FirstFrame() => room = Object.GetAbove<Room>()!;

    protected override void Frame()
    {
        var (picture, feet) = (Get<SpriteRenderer>()!, Get<CircleCollider>()!);
        picture.Enabled = feet.Enabled = !room.isLiveMonsters
            && (feet.Enabled || PlayerManager.instancePlayer is not { } hero || Vector2.Distance(hero.Position, Position) > RoomToComeBack);
    }
}
