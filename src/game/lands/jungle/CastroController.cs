using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// The scene before the fight with Old Castro, a boss. A ring of light traps the hero, and Castro makes an offer. Both answers lead to the fight, but a hero
/// with the reed whistle can first wake a creature that takes a third of Castro's health. During the fight jars of fireflies go out as Castro grows weaker.
/// </summary>
public sealed class CastroController : CutScene, IAnswerCallback, ISavedThing
{
    const float PorchHeight = 2.8f, LightDistance = 1.3f, NearDistance = 2, FarDistance = 6; // tiles
    const float JarsTime = 5, ReturnTime = 2, PauseTime = 8; // seconds

    // the two answers to Castro's offer: the hero refuses it, or blows the reed whistle
    const string refusal = "FirstFinal", whistle = "SecondFinal";

    static readonly Colour voice = new(0.95f, 0.86f, 0.6f), darkGlass = new(0.4f, 0.45f, 0.45f);

    public static readonly Template Template = new("Jungle/CastroScene", it =>
    {
        CastroController scene = new() { lockerDoor = it.Add(new QuestLockDoor { isLock = true }) };
        scene.energyShield = it.AddChild("EnergyShield");
        scene.energyShield.Add(new SpriteRenderer { Sprite = Sheet.Load("world/doors").Sprites["ring"], SortingLayer = Sorting.Floor, Order = 200, Glow = 1 });
        scene.energyShield.Add(new Lamp { Colour = new(0.7f, 1.3f, 0.5f), Radius = 3, Height = 0.5f, HasShadows = false });
        var glass = StoryThings.Picture("shield");
        scene.energyShield.AddChild("Glass", new(0, 0.9f))
            .Add(new SpriteRenderer { Sprite = glass with { Pivot = new(28, 38) }, SortingLayer = Sorting.Effects });
        scene.energyShield.Active = false;

        var porch = it.AddChild("Porch", new(2.05f, 7.15f));
        scene.chair = porch.AddChild("Chair");
        scene.chair.Add(new SpriteRenderer { Sprite = StoryThings.Picture("jungle/rocking_chair"), SortingLayer = Sorting.Player });
        scene.chair.Add(new SpriteOrder { sortingOrderTweak = 12 });
        scene.chair.Add(new Sways { degrees = 3.5f, seconds = 2.6f });
        scene.castroBody = scene.chair.AddChild("Castro", new(0, 0.05f));
        Sprite[] sits = [.. Enumerable.Range(0, 3).Select(i => StoryThings.Picture($"jungle/castro_seated_{i}"))];
        scene.castroBody.Add(new SpriteRenderer { Sprite = sits[0], SortingLayer = Sorting.Player });
        scene.castroBody.Add(new SpriteOrder { sortingOrderTweak = 18 });
        scene.castroBody.Add(new Flickering { pictures = sits, order = [0, 0, 1, 1, 2, 2, 1, 1], picturesPerSecond = 4 });
        scene.castroCameraAnchor = scene.lockerDoor.waitsFor = porch;
        porch.Add(new Glance { words = Texts.OldCastro });

        scene.marsh = it.AddThing("Marsh", "jungle/marsh_0", at: new(5.2f, 6.5f));

        // Castro's ledger lies in his chair when he is gone
        var ledger = it.AddChild("CastrosLedger", new(2, 5.6f));
        ledger.Add(new BoxCollider { Size = new(1.8f, 0.9f), IsTrigger = true });
        ledger.Add(new SpriteOutline { source = scene.chair.Get<SpriteRenderer>() });
        ledger.UsedOnce(Sound("effects/page_turn"), Line(Texts.Tibbet1915), Later(4, Line(Texts.ItIsStillRocking)));
        scene.ledger = ledger;
        ledger.Active = false;

        scene.dialogue = Talk(Texts.OldCastroAgain, "castro", Texts.SitIfTheLightLetsYou, Answer(Texts.KeepYourAnswers).Word(refusal),
            Answer(Texts.ListenToThis).With("Reed Whistle").Word(whistle));
        it.Add(scene);
        Castro.Template.Preload();
    });

    public SceneObject energyShield = null!, castroBody = null!, castroCameraAnchor = null!, marsh = null!;
    public Template CastroSourceTemplate = Castro.Template;
    public DialogEvent dialogue = null!;

    /// <summary>Where Castro begins to fight, counted from this object.</summary>
    public Vector2 castroSpawnPoint = new(0.9f, 4.6f);
    public QuestLockDoor lockerDoor = null!;

    /// <summary>Whether the creature in the marsh has struck Castro.</summary>
    public bool isSetDamegeToCastro;

    SceneObject chair = null!, ledger = null!;
    SceneObject[] jars = [];
    UnitEnemy? castro;
    string answer = ""; // until the hero has given one
    double nextWordAt;
    Room room => Object.GetAbove<Room>()!;

    /// <summary>What Castro says when the hero is near, and when he is far away, each once.</summary>
    readonly Queue<int> nearWords = new([Texts.StepBackSir, Texts.ICannotThinkAtTwoPaces]), farWords = new([Texts.IKnewYourGrandfather]);
    int thirdsLost;
    bool isTrapped, isBeaten;

    /// <summary>Saves only that Castro is beaten: a hero who dies in the fight sees the scene again.</summary>
    public string[] savedState
    {
        get => isBeaten ? ["beaten"] : [];
        set => isBeaten = value is ["beaten"];
    }

    protected override void SwitchedOn()
    {
        lockerDoor.isLock = !isBeaten && castro == null;
        if (isBeaten) ShowEmptyChair();
    }

    protected override void FirstFrame()
    {
        jars = [.. room.Things(JungleProps.FireflyJar.Name)];
        foreach (var it in jars) SetLit(it, isBeaten);
        if (!isBeaten) lockerDoor.Lock();
    }

    protected override void Frame()
    {
        if (isBeaten || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (castro != null)
        {
            PutOutJars();
            RelightJars(hero);
            TalkOfDistance();
        }
        else if (!isTrapped && GamePlayStateManager.Inst is { isInitialize: true }
            && (hero.Position.Y > room.Position.Y + PorchHeight || Time.Now - hero.lastAttackTime < 0.2f))
            PlayerTraped();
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
        foreach (var it in jars)
        {
            yield return Wait.Seconds(JarsTime / jars.Length);
            SetLit(it, true);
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
        Say(Texts.ThenIMustHurryYou, chair); // shown above the chair, since the words would vanish with Castro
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
        Say(Texts.WhereDidYouGetThatWhistle, castroBody);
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
        if (castro != null || !Object.IsActiveInScene) return;
        energyShield.Active = castroBody.Active = false;
        castro = room.AddEnemy(CastroSourceTemplate, Position + castroSpawnPoint);
        castro.alwaysSeePlayer = true;
        castro.OnDie += EndFight;
        lockerDoor.Unlock(); // from here on only Castro keeps the doors shut
        if (isSetDamegeToCastro) castro.SetEffect(new Damage(DamageType.Physical, castro.unitStatsManager.healthLimit.Value / 3), Position);
        nextWordAt = Time.Now + PauseTime / 2;
    }

    /// <summary>Begins the scene anew if the hero is taken away in the middle of it.</summary>
    protected override void SwitchedOff()
    {
        base.SwitchedOff();
        if (castro != null || !isTrapped) return;
        energyShield.Active = false;
        isTrapped = false;
        answer = "";
        isSetDamegeToCastro = false;
        castroBody.Active = true;
    }

    /// <summary>Puts out two jars, and makes the room darker, with each third of his health that Castro loses.</summary>
    void PutOutJars()
    {
        float healthPart = castro!.unitStatsManager.health.Value / castro.unitStatsManager.healthLimit.Value;
        int thirdsLostNow = healthPart switch { > 2 / 3f => 0, > 1 / 3f => 1, _ => 2 };
        while (thirdsLost < thirdsLostNow)
        {
            foreach (var it in jars.Where(IsLit).Take(2).ToArray()) SetLit(it, false);
            SoundManager.PlayAt("effects/candle", Position);
            Say(thirdsLost == 0 ? Texts.IHadThatAnswerAMomentAgo : Texts.WhatDidIAskOfThemAll, castro.Object);
            thirdsLost++;
            Lamp.Ambient = Colour.Mix(room.AmbientLight, new(0.12f, 0.16f, 0.24f), 0.3f * thirdsLost);
        }
    }

    void RelightJars(UnitPlayer hero)
    {
        foreach (var it in jars)
            if (!IsLit(it) && Vector2.Distance(it.Position, hero.Position) < LightDistance)
            {
                SetLit(it, true);
                SoundManager.PlayAt("effects/touch_glass", it.Position, volume: 0.6f);
            }
    }

    /// <summary>Lets Castro complain now and then when the hero is very near or far away.</summary>
    void TalkOfDistance()
    {
        float distance = castro!.GetDistanceToPlayer();
        if (Time.Now < nextWordAt || distance is > NearDistance and < FarDistance) return;
        var words = distance >= FarDistance ? farWords : nearWords;
        if (words.TryDequeue(out int word)) Say(word, castro.Object);
    }

    void Say(int text, SceneObject speaker)
    {
        GameUIMessages.DisplayUnitText(text, voice, speaker);
        nextWordAt = Time.Now + PauseTime;
    }

    void EndFight()
    {
        isBeaten = true;
        Say(Texts.AskMeAgain, castro!.Object);
        Lamp.Ambient = room.AmbientLight;
        foreach (var it in jars) SetLit(it, true);
        ShowEmptyChair();
    }

    void ShowEmptyChair()
    {
        castroBody.Active = false;
        ledger.Active = true;
    }

    static bool IsLit(SceneObject jar) => jar.GetBelow<Lamp>()!.Enabled;

    static void SetLit(SceneObject jar, bool isOn)
    {
        jar.GetBelow<Lamp>()!.Enabled = isOn;
        jar.Get<SpriteRenderer>()!.Colour = isOn ? Colour.White : darkGlass;
    }
}
