namespace LanternsBelow;

/// <summary>
/// A boat that has been out there since 1915, and steers by three lights. By two it is slow, by one it stands still, and in the dark it drifts off again.
/// </summary>
public sealed class LostBoat : Component
{
    const float PassageTime = 165, FirstGustDelay = 10, GustInterval = 9, FarScale = 0.5f;

    /// <summary>Its pace, by how many lights burn, from none to three.</summary>
    static readonly float[] pace = [-0.5f, 0, 0.4f, 1];

    /// <summary>On which parts of its way Dagon throws people overboard.</summary>
    static readonly float[] shoves = [0.25f, 0.5f, 0.8f];

    public HarbourLight[] lights = [];
    public SceneObject from = null!, to = null!;

    /// <summary>Where the camera sees its whole way, and not where the reef ends.</summary>
    public SceneObject view = null!;

    /// <summary>Called when Dagon takes a breath, when he shoves the boat, and when it is there.</summary>
    public Action OnBreath = () => { }, OnShove = () => { }, OnHome = () => { };

    float way, next = FirstGustDelay;

    public bool isUnderWay { get; private set; }

    /// <summary>How often Dagon has shoved it.</summary>
    public int shoved { get; private set; }

    /// <summary>Whether it waits. Nobody blows meanwhile.</summary>
    public bool isWaiting { get; set; }

    public void SetOut()
    {
        isUnderWay = true;
        Object.Active = true;
        foreach (var it in lights) it.isFree = true;
    }

    protected override void Frame()
    {
        Object.LocalPosition = Vector2.Lerp(from.LocalPosition, to.LocalPosition, way)
            + new Vector2(0, 0.07f * MathF.Sin((float)(Time.Now % 4) * MathF.PI / 2));
        Object.LocalScale = new(FarScale + (1 - FarScale) * way);
        if (!isUnderWay || isWaiting || !GamePlayStateManager.IsHeroFree || PlayerManager.instancePlayer is not { isDead: false }) return;
        if (way < 1)
        {
            way = Math.Clamp(way + pace[lights.Count(it => it.isLit)] * Time.Delta / PassageTime, 0, 1);
            if (shoved < shoves.Length && way >= shoves[shoved])
            {
                isWaiting = true;
                shoved++;
                OnShove();
                return;
            }
            if (way >= 1) OnHome();
        }
        if ((next -= Time.Delta) > 0) return;
        next = GustInterval;
        var burning = lights.Where(it => it is { isLit: true, isGuttering: false }).OrderBy(_ => Rng.Real(0, 1))
            .Take(way is < 0.4f or 1 ? 1 : way < 0.75f ? 2 : 3).ToArray();
        foreach (var it in burning) it.Blow();
        if (burning.Length > 0) OnBreath();
    }
}
