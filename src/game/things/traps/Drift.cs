namespace LanternsBelow;

/// <summary>A current such as wind, a belt or running sand. It moves units, and may change their speed, their sight and how far shots fly.</summary>
public class Drift : Component, ICloneSceneObject
{
    const float WarningTime = 1; // seconds
    const float SheltersWithin = 1.6f; // tiles

    static RayHit[] hits = new RayHit[8];
    static List<Drift> shotCurrents = []; // those in the present room that change how far shots fly

    public Vector2 flow; // tiles a second by which units are moved
    public float pace = 1; // a factor on the speed at which they walk

    public float sight; // how many tiles less are seen in it

    /// <summary>The range, in tiles, of shots that begin in the current: at most "Against" if they fly against it, at least "Along" if with it.</summary>
    public (float Against, float Along)? shots;

    public float every; // seconds from the beginning of one flow to that of the next; 0 if it never ends
    public float lasts; // seconds of each flow
    public float first; // seconds until the first

    public Layer takes = Layers.Player | Layers.Enemy;
    public Layer shelter; // a unit with something of these layers behind it, where the flow comes from, is not carried

    /// <summary>What is seen of the current. That begins a second before the flow does, and so does the sound.</summary>
    public Particles? particles;
    public AudioClip[] sounds = [];
    public string sourceTemplateHash = "";

    readonly List<Unit> carried = []; // those that were looked at in this step: a unit may touch the current with several colliders
    EffectContainer? dimness; // weakens the sight of a unit for a second
    double clockStart; // the times of the flows count from here
    double lastDimmedAt = double.NegativeInfinity;
    bool isActive = true; // until an event switches the current off
    bool isAnnounced; // whether its particles and its sound have begun

    public string getTemplateHash => sourceTemplateHash;
    public bool isBlowing { get; private set; } // whether it moves units now

    public virtual void Activate() => isActive = true;

    public virtual void Deactivate()
    {
        isActive = isBlowing = false;
        Announce(false);
    }

    /// <summary>Seconds until the current is announced again; none while it flows.</summary>
    public float untilNext => isAnnounced ? 0 : untilFlow - WarningTime;

    float sinceFirst => (float)(Time.Now - clockStart) - first; // seconds since the first flow began, below 0 before it
    float untilFlow => sinceFirst < 0 ? -sinceFirst : every - sinceFirst % every;

    /// <summary>Moves the current's clock on, so that it flows sooner.</summary>
    public void SkipAhead(float seconds) => clockStart -= seconds;

    /// <summary>How far a shot flies, in tiles, if a current is where it is fired.</summary>
    /// <param name="reach">how far it flies without a current</param>
    public static float ReachOf(Vector2 from, Vector2 way, float reach)
    {
        foreach (var current in shotCurrents)
        {
            if (current is not { isBlowing: true, shots: { } range } || !current.Get<Collider>()!.Bounds.Contains(from)) continue;
            float along = Vector2.Dot(way, current.flow.Normalized()); // from -1, against the current, to 1, with it
            if (along > 0.5f) return Math.Max(reach, range.Along);
            if (along < -0.5f) return Math.Min(reach, range.Against);
        }
        return reach;
    }

    protected override void SwitchedOn()
    {
        clockStart = Time.Now;
        if (sourceTemplateHash != "") isActive = ZoneManager.instance?.objectsStatus.GetStatus(this, isActive: true) ?? true;
        if (shots != null) shotCurrents.Add(this);
        if (sight > 0) dimness = EffectWords.Read(FormattableString.Invariant($"Sight-{sight}~1"));
        Announce(false);
        UpdateFlow();
    }

    protected override void SwitchedOff() => shotCurrents.Remove(this);
    protected override void Frame() => UpdateFlow();

    void UpdateFlow()
    {
        isBlowing = isActive && (every == 0 || sinceFirst >= 0 && sinceFirst % every < lasts);
        Announce(isBlowing || isActive && untilFlow < WarningTime);
    }

    void Announce(bool isOn)
    {
        if (isOn == isAnnounced) return;
        isAnnounced = isOn;
        if (isOn) SoundManager.PlayAt(sounds, Position);
        if (isOn) particles?.Play();
        else particles?.Stop();
    }

    protected override void PhysicsStep() => carried.Clear();

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (!isBlowing || !takes.Has(other.Object.Layer)) return;
        if (Feet.Of(other) is not { } unit || carried.Contains(unit) || !mine.Bounds.Contains(unit.Position)) return;
        carried.Add(unit);
        bool isHeld = unit is IPhysicsStatus { isEnablePhysics: false } || unit is UnitPlayer && !GamePlayStateManager.IsHeroFree;
        if (isHeld || IsSheltered(unit)) return;
        if (unit.Get<Body>() is { IsKinematic: false } body) body.AddForce(ForceOn(unit, body));
        Dim(unit);
    }

    /// <summary>Weakens the sight of a unit: once a second, that of all units in the same step.</summary>
    void Dim(Unit unit)
    {
        bool isDimmedAlready = Time.Now > lastDimmedAt && Time.Now < lastDimmedAt + 1;
        if (dimness == null || isDimmedAlready) return;
        lastDimmedAt = Time.Now;
        unit.SetEffects([dimness], this);
    }

    /// <summary>The force that keeps a unit moving so fast, whatever it weighs.</summary>
    protected virtual Vector2 ForceOn(Unit unit, Body body) => (flow + (pace - 1) * body.Velocity) * body.Drag * body.Mass;

    bool IsSheltered(Unit unit)
    {
        if (shelter == default) return false;
        int count = Physics.RayCast(unit.Position, -flow, SheltersWithin, shelter, hits);
        return Array.Exists(hits[..count], it => !it.Collider.IsTrigger && it.Object != unit.Object);
    }
}

/// <summary>Blows the hero away from its mouth, the less the farther he is; beyond its reach it draws him back.</summary>
public sealed class WindTrap : Drift
{
    /// <summary>The force at the mouth, and by how much it is less with each tile of distance.</summary>
    public float power, fadingPowerOfDistance;
    public Vector2 direction;

    protected override void Wake() => takes = Layers.Player;

    protected override Vector2 ForceOn(Unit unit, Body body) =>
        direction.Normalized() * (power - Vector2.Distance(Position, unit.Position) * fadingPowerOfDistance);
}
