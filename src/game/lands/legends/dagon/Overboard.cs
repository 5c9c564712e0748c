using static LanternsBelow.StoryThings;

namespace LanternsBelow;

/// <summary>
/// Somebody in the surf who has forgotten what he was swimming for. Something of his own reminds him: then he comes ashore, and is of use there.
/// </summary>
public sealed class Castaway : Component
{
    const float DriftWidth = 2.2f, DriftPace = 0.5f, CallInterval = 11, WaistHeight = 0.6f;

    /// <summary>Which of those who once queued for a bus he looks like.</summary>
    public int coat;

    /// <summary>The name of the thing that is his, of all that lie on the reef.</summary>
    public string own = "";

    /// <summary>What he calls, and what he says when he knows again who he is.</summary>
    public int call, thanks;

    /// <summary>Where he stands from then on, and the light before which he holds his coat there.</summary>
    public Vector2 post;
    public HarbourLight? light;

    Vector2 place;
    float time, silence = 1;

    public bool isAdrift { get; private set; }

    /// <summary>Puts him into the water, up to his waist.</summary>
    public void Fall()
    {
        isAdrift = true;
        Object.Active = true;
        place = Object.LocalPosition;
        var whole = Picture($"innsmouth/queue_{coat}");
        int waist = (int)(whole.Height * WaistHeight);
        Get<Bystander>()!.standing = whole with { Height = waist, Pivot = new(whole.Pivot.X, waist) };
        Get<RoomItem>()!.SetQuestObject(true);
    }

    public void Land()
    {
        isAdrift = false;
        Get<RoomItem>()!.SetQuestObject(false);
        Say(thanks);
        var him = Get<Bystander>()!;
        him.standing = null;
        him.WalkTo(Object.Parent!.Position + post, () => light?.isKept = true);
    }

    public void Say(int text) => GameUIMessages.DisplayUnitText(text, DagonController.Voice, Object);

    protected override void Frame()
    {
        if (!isAdrift) return;
        time += Time.Delta;
        if ((silence -= Time.Delta) <= 0)
        {
            silence = CallInterval;
            Say(call);
        }
        Object.LocalPosition = PixelHelper.SnapToPixel(place + new Vector2(DriftWidth * MathF.Sin(time * DriftPace), 0.06f * MathF.Sin(time * 2)));
    }
}

/// <summary>The people whom Dagon throws overboard, and what the hero carries to them. The boat does not go on without them.</summary>
public sealed class Overboard : Component
{
    const float Reach = 2;

    static readonly AudioClip[] lift = AudioClip.LoadTakes("effects/touch_cloth"), splash = AudioClip.LoadTakes("effects/splash");

    public Castaway[] people = [];

    /// <summary>The picture of what the hero carries, over his head.</summary>
    public SpriteRenderer inHands = null!;

    /// <summary>Called when somebody is ashore.</summary>
    public Action OnLanded = () => { };

    SceneObject? refused;

    public SceneObject? carried { get; private set; }
    public IEnumerable<Castaway> adrift => people.Where(it => it.isAdrift);

    /// <summary>Throws the next ones into the water, so many.</summary>
    public void Throw(int amount)
    {
        foreach (var it in people.Where(it => !it.Object.Active).Take(amount).ToArray())
        {
            it.Fall();
            SoundManager.PlayAt(splash, it.Position);
        }
    }

    /// <summary>Puts out the candles of all but one.</summary>
    public void Cover(SceneObject keeper)
    {
        foreach (var it in people) it.Object.Find("Candle")!.Active = it.Object == keeper;
    }

    /// <summary>Takes a thing along. The one before lies where it lay.</summary>
    public void Take(SceneObject thing)
    {
        if (!adrift.Any()) return;
        carried?.Active = true;
        carried = thing;
        thing.Active = false;
        inHands.Enabled = true;
        inHands.Sprite = thing.Get<SpriteRenderer>()!.Sprite;
        SoundManager.PlayAt(lift, thing.Position);
    }

    protected override void Frame()
    {
        if (carried == null || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        inHands.Position = hero.Position + new Vector2(0, 1.8f);
        foreach (var it in people)
            if (it.isAdrift && Vector2.Distance(it.Position, hero.Position) < Reach)
            {
                Show(it);
                return;
            }
    }

    void Show(Castaway one)
    {
        if (one.own == carried!.Name)
        {
            carried = null;
            inHands.Enabled = false;
            one.Land();
            OnLanded();
        }
        else if (refused != carried)
        {
            refused = carried;
            one.Say(Texts.VeryNiceItIsntMine);
        }
    }
}
