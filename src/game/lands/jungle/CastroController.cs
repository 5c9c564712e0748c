using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The scene before the fight with Old Castro, a boss. A ring of light traps the hero, and Castro makes an offer. Both answers lead to the fight, but a hero
/// with the reed whistle can first wake a creature that takes a third of Castro's health. <see cref="CastrosFight"/> tells what follows.
/// </summary>
public sealed class CastroController : CutScene, IAnswerCallback, ISavedThing
{
    const float PorchHeight = 2.8f; // tiles from the lower edge of the room: whoever comes further up is trapped
    const float JarsTime = 5, ReturnTime = 2; // seconds

    // the two answers to Castro's offer: the hero refuses it, or blows the reed whistle
    const string refusal = "FirstFinal", whistle = "SecondFinal";

    public static readonly Template Template = new("Jungle/CastroScene", it =>
    {
        CastroController scene = new() { lockerDoor = it.Add(new QuestLockDoor { isLock = true }) };
        scene.energyShield = AddShield(it);
        var porch = it.AddChild("Porch", new(2.05f, 7.15f));
        porch.Add(new Glance { words = Texts.OldCastro });
        scene.castroCameraAnchor = scene.lockerDoor.waitsFor = porch;
        scene.chair = porch.AddChild("Chair");
        scene.chair.Add(new SpriteRenderer { Sprite = StoryThings.Picture("jungle/rocking_chair"), SortingLayer = Sorting.Player });
        scene.chair.Add(new SpriteOrder { sortingOrderTweak = 12 });
        scene.chair.Add(new Sways { degrees = 3.5f, seconds = 2.6f });
        scene.castroBody = AddSeatedCastro(scene.chair);
        scene.marsh = it.AddThing("Marsh", "jungle/marsh_0", at: new(5.2f, 6.5f));

        // Castro's ledger lies in his chair when he is gone
        scene.ledger = it.AddChild("CastrosLedger", new(2, 5.6f));
        scene.ledger.Add(new BoxCollider { Size = new(1.8f, 0.9f), IsTrigger = true });
        scene.ledger.Add(new SpriteOutline { source = scene.chair.Get<SpriteRenderer>() });
        scene.ledger.UsedOnce(Sound("effects/page_turn"), Line(Texts.Tibbet1915), Later(4, Line(Texts.ItIsStillRocking)));
        scene.ledger.Active = false;

        scene.dialogue = Talk(Texts.OldCastroAgain, "castro", Texts.SitIfTheLightLetsYou, Answer(Texts.KeepYourAnswers).Word(refusal),
            Answer(Texts.ListenToThis).With("Reed Whistle").Word(whistle));
        scene.fight = it.Add<CastrosFight>();
        it.Add(scene);
        Castro.Template.Preload();
    });

    static SceneObject AddShield(SceneObject it)
    {
        var shield = it.AddChild("EnergyShield");
        shield.Add(new SpriteRenderer { Sprite = Sheet.Load("world/doors").Sprites["ring"], SortingLayer = Sorting.Floor, Order = 200, Glow = 1 });
        shield.Add(new Lamp { Colour = new(0.7f, 1.3f, 0.5f), Radius = 3, Height = 0.5f, HasShadows = false });
        shield.AddChild("Glass", new(0, 0.9f))
            .Add(new SpriteRenderer { Sprite = StoryThings.Picture("shield") with { Pivot = new(28, 38) }, SortingLayer = Sorting.Effects });
        shield.Active = false;
        return shield;
    }

    static SceneObject AddSeatedCastro(SceneObject chair)
    {
        var body = chair.AddChild("Castro", new(0, 0.05f));
        Sprite[] pictures = [.. Enumerable.Range(0, 3).Select(i => StoryThings.Picture($"jungle/castro_seated_{i}"))];
        body.Add(new SpriteRenderer { Sprite = pictures[0], SortingLayer = Sorting.Player });
        body.Add(new SpriteOrder { sortingOrderTweak = 18 });
        body.Add(new Flickering { pictures = pictures, order = [0, 0, 1, 1, 2, 2, 1, 1], picturesPerSecond = 4 });
        return body;
    }

    public SceneObject energyShield = null!, castroBody = null!, castroCameraAnchor = null!, marsh = null!;
    public Template CastroSourceTemplate = Castro.Template;
    public DialogEvent dialogue = null!;
    public Vector2 castroSpawnPoint = new(0.9f, 4.6f); // where Castro begins to fight, seen from this object
    public QuestLockDoor lockerDoor = null!;
    public bool isSetDamegeToCastro; // whether the creature in the marsh has struck Castro

    SceneObject chair = null!, ledger = null!;
    CastrosFight fight = null!;
    string answer = ""; // until the hero has given one
    bool isTrapped, isBeaten;
    Room room => Object.GetAbove<Room>()!;

    /// <summary>Saves only that Castro is beaten: a hero who dies in the fight sees the scene again.</summary>
    public string[] savedState
    {
        get => isBeaten ? ["beaten"] : [];
        set => isBeaten = value is ["beaten"];
    }

    protected override void SwitchedOn()
    {
        lockerDoor.isLock = !isBeaten && fight.castro == null;
        if (isBeaten) ShowEmptyChair();
    }

    protected override void FirstFrame()
    {
        foreach (var it in fight.jars) CastrosFight.SetLit(it, isBeaten);
        if (!isBeaten) lockerDoor.Lock();
    }

    protected override void Frame()
    {
        if (isBeaten || isTrapped || GamePlayStateManager.Inst is not { isInitialize: true }) return;
        if (PlayerManager.instancePlayer is not { isDead: false } hero) return;
        bool hasAttacked = Time.Now - hero.lastAttackTime < 0.2f;
        if (hasAttacked || hero.Position.Y > room.Position.Y + PorchHeight) PlayerTraped();
    }

    public void PlayerTraped()
    {
        isTrapped = true;
        energyShield.Position = PlayerManager.instancePlayer!.Position;
        energyShield.Active = true;
        SoundManager.PlayAt("effects/shield_up", energyShield.Position);
        Show(MakeOffer(), SpawnCastro);
    }

    IEnumerable<Wait> MakeOffer()
    {
        foreach (var it in fight.jars)
        {
            yield return Wait.Seconds(JarsTime / fight.jars.Length);
            CastrosFight.SetLit(it, true);
        }
        foreach (var it in LookAt(castroCameraAnchor)) yield return it;
        while (answer == "")
        {
            bool isFree = PlayerManager.instancePlayer is { isDead: false } && GameplayUIManager.IsWorldSeen;
            if (isFree) StartDialogue(); // not again while the dialog is open, since it covers the world
            yield return Wait.Frame;
        }
        foreach (var it in answer == whistle ? MarshCastExplosion() : StartTeleporting()) yield return it;
        yield return Wait.Seconds(ReturnTime);
        foreach (var it in LookAt(PlayerManager.instancePlayer!.Object)) yield return it;
    }

    public void StartDialogue() => dialogue.Run(this);

    public void Call(string word)
    {
        if (word is refusal or whistle) answer = word;
    }

    /// <summary>Makes Castro vanish from his chair, which rocks on.</summary>
    IEnumerable<Wait> StartTeleporting()
    {
        fight.Say(Texts.ThenIMustHurryYou, chair); // shown above the chair, since the words would vanish with Castro
        yield return Wait.Seconds(1);
        Vanish();
    }

    /// <summary>Makes a heap of reeds get up as a creature and strike Castro.</summary>
    IEnumerable<Wait> MarshCastExplosion()
    {
        isSetDamegeToCastro = true;
        SoundManager.PlayAt("effects/reed_whistle", energyShield.Position);
        Frogs.Hush(room, seconds: 6);
        yield return Wait.Seconds(1);
        fight.Say(Texts.WhereDidYouGetThatWhistle, castroBody);
        yield return Wait.Seconds(0.5f);
        var picture = marsh.Get<SpriteRenderer>()!;
        SoundManager.PlayAt("effects/splash", marsh.Position);
        for (int i = 1; i <= 6; i++)
        {
            picture.Sprite = StoryThings.Picture($"jungle/marsh_{i}");
            yield return Wait.Seconds(0.22f);
        }
        yield return Wait.Seconds(0.5f);
        SoundManager.PlayAt("effects/blast_acid", castroBody.Position);
        Blast.Show(Explosions.Of(DamageType.Poison).view, castroBody.Position + new Vector2(0, 0.5f));
        CameraManager.Instance?.Shake(force: 2, time: 0.5f);
        yield return Wait.Seconds(0.5f);
        Vanish();
        for (int i = 5; i >= 0; i--)
        {
            picture.Sprite = StoryThings.Picture($"jungle/marsh_{i}");
            yield return Wait.Seconds(0.16f);
        }
    }

    void Vanish()
    {
        SoundManager.PlayAt("effects/teleport", castroBody.Position);
        Blast.Show(SpellEffects.EnemyTeleport, castroBody.Position + new Vector2(0, 0.5f));
        castroBody.Active = false;
    }

    public void SpawnCastro()
    {
        if (fight.castro != null || !Object.IsActiveInScene) return;
        energyShield.Active = castroBody.Active = false;
        var castro = room.AddEnemy(CastroSourceTemplate, Position + castroSpawnPoint);
        fight.Begin(castro);
        castro.OnDie += EndFight;
        lockerDoor.Unlock(); // from here on only Castro keeps the doors shut
        if (isSetDamegeToCastro) castro.SetEffect(new Damage(DamageType.Physical, castro.unitStatsManager.healthLimit.Value / 3), Position);
    }

    void EndFight()
    {
        isBeaten = true;
        ShowEmptyChair();
    }

    void ShowEmptyChair()
    {
        castroBody.Active = false;
        ledger.Active = true;
    }

    /// <summary>Begins the scene anew if the hero is taken away in the middle of it.</summary>
    protected override void SwitchedOff()
    {
        base.SwitchedOff();
        if (fight.castro != null || !isTrapped) return;
        energyShield.Active = false;
        isTrapped = isSetDamegeToCastro = false;
        answer = "";
        castroBody.Active = true;
    }
}
