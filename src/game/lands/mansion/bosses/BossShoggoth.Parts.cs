namespace LanternsBelow;

public enum BossShoggothBodyPartName { Eyes, Mouth, Lump }

/// <summary>A place on the Shoggoth's body where a part grows.</summary>
public sealed class BodyPartPosition
{
    public SceneObject point = null!;

    /// <summary>The part. A place that is not occupied has none, or a dead lump, which then grows again there.</summary>
    public SceneObject? bodyPart;
    public BossShoggothBodyPartName bodyPartName;
    public bool isOccupied;
}

/// <summary>Eyes or a mouth on the Shoggoth's body. The third kind of part, a lump that shoots, is an enemy: <see cref="NewLump"/>.</summary>
public sealed class BossShoggothBodyPart : Component
{
    public static readonly Template Eyes = Part("Eyes", "bossshoggotheye"), Mouth = Part("Mouth", "bossshoggothmouth");

    /// <summary>Called at the end of the clip in which the part dies.</summary>
    public event Action<SceneObject> OnDeath = _ => { };
    public Animator animator = null!;

    static Template Part(string name, string sheet) => new("Parts/Shoggoth" + name, it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        it.Add(new SpriteOrder { isStatic = false, sortingOrderTweak = BossShoggoth.PartOrder });
        it.Add(new BossShoggothBodyPart { animator = it.Add(new Animator(new("creatures/" + sheet))) });
    });

    protected override void Wake() => animator.Raised += SetAnimationEvent;

    void SetAnimationEvent(string eventName)
    {
        if (eventName == "OnSpawnEnd") animator.SetTrigger("Idle");
        if (eventName == "OnDeathEnd") OnDeath(Object);
    }
}

/// <summary>The eyes, mouths and lumps on the Shoggoth's body. It loses one with each sixth of its health, and they grow back one by one.</summary>
public sealed partial class BossShoggoth
{
    internal const int PartOrder = 2; // its parts are drawn before its body

    const int Places = 6; // on its body
    const float InitialBodySpawnDelay = 0.33f; // seconds from one of the first parts to the next
    const float WaterLine = 0.25f; // tiles below its position

    /// <summary>The names of the points in its picture where the parts sit.</summary>
    static readonly string[] partNames = [.. Enumerable.Range(0, Places).Select(i => $"part{i}")];

    public float bodyPartsSpawnTime = 10, lumpShotTime = 4; // seconds until a lost part grows back, and from one volley of the lumps to the next

    BodyPartPosition[] bodyPartSpawnPoints = [];
    float currentBodyPartSpawnTime, timeSinceLastAttack; // seconds since the last part has grown, and since the last volley
    int singleBodyPartHealth; // the health that it loses with one part
    float lastHealthValue, damageAccumulatedSinceBodyPartDestroyed; // the lowest health so far, and what it has lost since a part was destroyed

    public int currentBodyParts => bodyPartSpawnPoints.Count(it => it.isOccupied);

    void InitParts()
    {
        bodyPartSpawnPoints = [.. Enumerable.Range(0, Places).Select(i => new BodyPartPosition { point = Object.AddChild($"Part{i}") })];
        lastHealthValue = unitStatsManager.healthLimit.Value;
        singleBodyPartHealth = (int)(lastHealthValue / Places);
    }

    public void SpawnInitialBodyParts() => StartRoutine(SpawnOneByOne());

    IEnumerator<Wait> SpawnOneByOne()
    {
        for (int i = 0; i < Places && !isDead; i++)
        {
            SpawnBodyPart();
            yield return Wait.Seconds(InitialBodySpawnDelay);
        }
    }

    void RespawnBodyPartsTimer()
    {
        if (currentBodyParts == Places) return;
        currentBodyPartSpawnTime += Time.Delta;
        if (currentBodyPartSpawnTime < bodyPartsSpawnTime) return;
        currentBodyPartSpawnTime = 0;
        SpawnBodyPart();
    }

    /// <summary>Lets a part grow at the first free place.</summary>
    void SpawnBodyPart()
    {
        if (Array.Find(bodyPartSpawnPoints, it => !it.isOccupied) is not { } place) return;
        place.isOccupied = true;
        if (place.bodyPart?.Get<NewLump>() is { } deadLump) deadLump.Respawn();
        else AddBodyPart(place);
    }

    void AddBodyPart(BodyPartPosition place)
    {
        place.bodyPartName = GetRandomBodyPart();
        place.point.Active = true; // a part below an inactive object would not wake
        place.bodyPart = GetBodyPartTemplate(place.bodyPartName).Instantiate(place.point.Position, parent: place.point);
        place.bodyPart.Get<SpriteOrder>()!.referenceSceneObject = Object;
        if (place.bodyPart.Get<NewLump>() is not { } lump) return;
        lump.spriteOrder.sortingOrderTweak = PartOrder;
        lump.Respawn();
        AttackSoon(lump);
    }

    static BossShoggothBodyPartName GetRandomBodyPart() => (BossShoggothBodyPartName)Rng.Int(0, 3);

    static Template GetBodyPartTemplate(BossShoggothBodyPartName part) => part switch
    {
        BossShoggothBodyPartName.Eyes => BossShoggothBodyPart.Eyes,
        BossShoggothBodyPartName.Mouth => BossShoggothBodyPart.Mouth,
        _ => NewLump.Template
    };

    /// <summary>Moves the parts with the body as it breathes. While it dives, those that are under water are hidden.</summary>
    void PlaceParts()
    {
        for (int i = 0; i < Places; i++)
        {
            var point = bodyPartSpawnPoints[i].point;
            point.Position = GetPoint(partNames[i], isLeft: false);
            bool isInPicture = spriteRenderer.Sprite!.Find(partNames[i]) != null;
            bool isAboveWater = isInPicture && point.Position.Y > Position.Y - WaterLine;
            point.Active = currentState != dive || isAboveWater;
        }
    }

    void LumpsAttack()
    {
        timeSinceLastAttack += Time.Delta;
        if (timeSinceLastAttack <= lumpShotTime) return;
        timeSinceLastAttack = 0;
        foreach (var place in bodyPartSpawnPoints)
            if (place.bodyPart?.Get<NewLump>() is { } lump) AttackSoon(lump);
    }

    /// <summary>Lets a lump shoot in about a second, so that not all do at the same moment. A dead one does nothing.</summary>
    void AttackSoon(NewLump lump) => After(Rng.Real(0.75f, 1.25f), () => lump.Attack());

    /// <summary>Destroys a part for each share of its health that it has lost. Health that it has regained does not count.</summary>
    public override void DisplayCombinedDamage()
    {
        float health = unitStatsManager.health.Value;
        if (isDead || lastHealthValue < health) return;
        damageAccumulatedSinceBodyPartDestroyed += lastHealthValue - health;
        lastHealthValue = health;
        if (damageAccumulatedSinceBodyPartDestroyed < singleBodyPartHealth) return;
        damageAccumulatedSinceBodyPartDestroyed = 0;
        BodyPartPosition[] occupied = [.. bodyPartSpawnPoints.Where(it => it.isOccupied)];
        if (occupied.Length > 0) DestroyBodyPart(occupied[Rng.Int(0, occupied.Length)]);
    }

    static void DestroyBodyPart(BodyPartPosition place)
    {
        place.isOccupied = false;
        if (place.bodyPart!.Get<BossShoggothBodyPart>() is { } part)
        {
            part.OnDeath += it => it.Destroy();
            part.animator.SetTrigger("Death");
            place.bodyPart = null;
        }
        else place.bodyPart.Get<NewLump>()!.Kill();
    }

    public void DestroyAllBodyParts()
    {
        foreach (var it in bodyPartSpawnPoints)
            if (it.isOccupied) DestroyBodyPart(it);
    }
}
