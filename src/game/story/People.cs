using LanternsBelow.UnitMessage;

namespace LanternsBelow;

/// <summary>Builds characters who can be talked to, and gives enemies other pictures and words.</summary>
public static class People
{
    /// <summary>How often dressed enemies say something, in percent. They come in crowds: with higher chances, the text would cover who strikes.</summary>
    const int OnSight = 20, InBattle = 5, Dying = 15;

    /// <summary>Adds the components of a person with the pictures of that creature.</summary>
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

    /// <summary>The names of pictures whose characters have a woman's voice, the lost boy among them.</summary>
    static readonly string[] women =
    [
        "carolsinger", "cassilda", "dinnerlady", "franticmother", "goodwife", "hotellady", "idakettle", "immaculata", "lostboy", "midwife", "motherrind",
        "mourner", "mrsoddy", "nursemaid", "promisedmother", "quill", "rind", "sister", "sisterwithumbrella", "sphinx", "spirit", "tilly", "witchunlock",
    ];

    public static bool IsWoman(string picture) => Array.IndexOf(women, picture) >= 0;

    /// <summary>Gives an enemy other pictures, and the voice that goes with them.</summary>
    public static void Dress(this SceneObject enemy, string picture)
    {
        if (IsWoman(picture)) enemy.Get<UnitSFX>()?.CryAs("woman");
        var body = enemy.Get<Animator>()!;
        // at rest, the new pictures play the same clip as the old ones
        body.Animations = new AnimationSet("creatures/" + picture, first: body.Animations.Rest.Parameter).WithTimedStrikes();
    }

    /// <summary>Replaces the lines that an enemy calls out: when he sees the hero, while he fights, and when he dies.</summary>
    public static void Speaks(this SceneObject enemy, Colour colour, int[] onSight, int[] inBattle, int[] dying)
    {
        var messages = enemy.Get<UnitMessages>() ?? enemy.Add<UnitMessages>();
        messages.firstSeenPlayer = MakeMessages(colour, OnSight, onSight);
        messages.battle = MakeMessages(colour, InBattle, inBattle);
        messages.die = MakeMessages(colour, Dying, dying);
        messages.delayOfBattleMessageTime = 4;
        messages.loseSightOfPlayer = new();
        messages.playerIsDead = new();
    }

    /// <summary>Adds a person who becomes an enemy when he is hit or when a scene calls for it.</summary>
    internal static EnemyNPC AddEnemyNPC(this SceneObject it, Template enemy, Vector2 at, bool isMirrored = false, string? name = null, string? picture = null)
    {
        var person = it.AddChild(name ?? enemy.Name, at);
        person.AddPerson(picture ?? enemy.Name.ToLowerInvariant(), isTarget: true);
        person.Get<SpriteRenderer>()!.FlipX = isMirrored;
        person.Add<AnimationDelay>();
        return person.Add(new EnemyNPC { enemy = enemy });
    }

    /// <summary>Makes an enemy of the same kind with other pictures: those of his own name, unless others are given.</summary>
    internal static Template DressedAs(this Template kind, string name, string? picture = null) => new("Enemies/" + name, it =>
    {
        kind.Extend(it);
        it.Dress(picture ?? name.ToLowerInvariant());
    });

    /// <summary>Replaces the lines of an enemy that speaks anyway, but not its last words.</summary>
    internal static Template Saying(this Template kind, Colour colour, int[] onSight, int[] inBattle) => kind.With(it =>
    {
        if (it.Get<UnitMessages>() is not { } messages) return;
        messages.firstSeenPlayer = MakeMessages(colour, OnSight, onSight);
        messages.battle = MakeMessages(colour, InBattle, inBattle);
    });

    internal static Template LastWords(this Template kind, Colour colour, int chance, params int[] texts) =>
        kind.With(it => it.Get<UnitMessages>()?.die = MakeMessages(colour, chance, texts));

    static UnitMessagePool MakeMessages(Colour colour, int chance, int[] texts) => new() { messagesId = texts, randomChance = chance, messageColor = colour };
}

/// <summary>Hides a person during a fight, so that he is not taken for an enemy. He comes back when the hero does not stand in his place.</summary>
public sealed class AwayFromFights : Component
{
    const float RoomToComeBack = 1.5f; // tiles

    Room room = null!;

    protected override void FirstFrame() => room = Object.GetAbove<Room>()!;

    protected override void Frame()
    {
        var picture = Get<SpriteRenderer>()!;
        var feet = Get<CircleCollider>()!;
        bool isThere = feet.Enabled;
        bool isHeroClose = PlayerManager.instancePlayer is { } hero && Vector2.Distance(hero.Position, Position) <= RoomToComeBack;
        picture.Enabled = feet.Enabled = !room.isLiveMonsters && (isThere || !isHeroClose);
    }
}
