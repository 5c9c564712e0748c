using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Nets that stop enemies from aiming. If the hero shoots through one, all with a gun fire back once. Units behind it look like shadows.</summary>
public sealed class HangingNets : Component
{
    const float ShotReach = 14; // tiles from the hero, in which a shot meets nets
    const float HalfWidth = 1.3f, ShadowDepth = 1.5f; // tiles of the floor behind a net, where units look like shadows
    const float AnswerTime = 0.5f, PauseTime = 0.9f; // seconds until enemies fire back, and until they notice the next shot

    public static readonly Template Template = new("Innsmouth/HangingNets", it => it.Add<HangingNets>());

    static readonly Colour shadow = new(0.16f, 0.12f, 0.13f);
    static RayHit[] hits = new RayHit[4];

    readonly Dictionary<SpriteRenderer, Colour> ownColours = []; // of units that are shown as shadows now
    Vector2[] nets = [];
    UnitPlayer? hero;
    double noticesAt; // from when on enemies notice the next shot
    Room room => Object.GetAbove<Room>()!;

    protected override void FirstFrame() => nets = [.. room.roomPropsContainer.Children.Where(it => it.Layer == Layers.Veil).Select(it => it.Position)];

    protected override void SwitchedOn()
    {
        hero = PlayerManager.instancePlayer;
        hero?.rangedWeapon?.OnShootPerform += NoticeShot;
        hero?.anim.Raised += NoticeThrow;
    }

    void NoticeThrow(string raised)
    {
        if (raised == "OnThrow") NoticeShot();
    }

    void NoticeShot()
    {
        if (Time.Now < noticesAt || !room.isLiveMonsters) return;
        bool isAiming = hero!.input.attack != Direction4.None;
        var way = isAiming ? hero.input.attackVector.Normalized() : AngleHelper.Direction2Vector(hero.faceDirection);
        bool isThroughNet = Physics.RayCast(hero.Position, way, ShotReach, Layers.Veil, hits) > 0;
        if (!isThroughNet) return;
        noticesAt = Time.Now + PauseTime;
        StartRoutine(FireBack(hero.Position));
    }

    IEnumerator<Wait> FireBack(Vector2 heroPlace)
    {
        yield return Wait.Seconds(AnswerTime - Glint.Lead);
        UnitEnemy[] shooters = [.. room.enemyList.Where(it => !it.isDead && !it.isFrozen && CanReach(it))];
        foreach (var it in shooters) Glint.Show(it);
        yield return Wait.Seconds(Glint.Lead);
        foreach (var it in shooters)
        {
            if (!it.Exists() || it.isDead) continue;
            bool isHeroLeft = heroPlace.X < it.Position.X;
            it.FlipSprite(isHeroLeft);
            it.rangedWeapon.ShotAt(it.GetPoint("muzzle", isHeroLeft), heroPlace + UnitParts.Chest);
            it.PlayShootSound();
        }

        bool CanReach(UnitEnemy it) => (it.monsterType & EnemyType.Ranged) != 0 && Vector2.Distance(it.Position, heroPlace) <= it.rangedParameters.AtkRange;
    }

    protected override void LateFrame()
    {
        foreach (var enemy in room.enemyList) Shade(enemy.spriteRenderer, enemy.Position);
        if (hero is { isInvisible: false }) Shade(hero.mainSprite, hero.Position);
    }

    void Shade(SpriteRenderer picture, Vector2 feet)
    {
        if (IsBehindNet(feet))
        {
            ownColours.TryAdd(picture, picture.Colour);
            picture.Colour = shadow;
        }
        else if (ownColours.Remove(picture, out var own)) picture.Colour = own;
    }

    bool IsBehindNet(Vector2 feet)
    {
        foreach (var net in nets)
            if (MathF.Abs(feet.X - net.X) < HalfWidth && feet.Y - net.Y is > 0 and < ShadowDepth) return true;
        return false;
    }

    /// <summary>Gives the hero his own colour back, since he goes on to another room.</summary>
    protected override void SwitchedOff()
    {
        hero?.rangedWeapon?.OnShootPerform -= NoticeShot;
        hero?.anim.Raised -= NoticeThrow;
        if (hero.Living()?.mainSprite is { } picture && ownColours.Remove(picture, out var own)) picture.Colour = own;
    }
}

/// <summary>A man who makes the nets, and whose dialog explains them.</summary>
public static class NetMender
{
    public static readonly Template Template = new("Innsmouth/NetMender", it =>
    {
        it.AddPerson("netmender");
        it.Add<AwayFromFights>();
        it.Layer = Layers.Gap; // shots and sight pass him
        it.Get<RoomItem>()!.isQuestObject = true;
        var nice = Answer(Texts.NiceKnots).Ends();
        it.Asks(Talk(Texts.NetMender, "netmender", Texts.BehindANetNobodyCanAim,
            Answer(Texts.ForWhomThen, Talk(Texts.NetMender, "netmender", Texts.ForVisitors, nice)), nice));
    });
}
