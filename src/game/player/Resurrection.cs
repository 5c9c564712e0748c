namespace LanternsBelow;

/// <summary>Brings a dead hero back in a known room: one without enemies, or else that with the fewest. Only some of his effects remain.</summary>
public sealed class Resurrection : Component
{
    /// <summary>The effects that remain. Injuries do not.</summary>
    public static readonly GlobalEffectName[] keepEffects =
    [
        GlobalEffectName.Parasite, GlobalEffectName.AnotherGodsBlessing, GlobalEffectName.AzathothCurse, GlobalEffectName.CthulhuCurse,
        GlobalEffectName.DagonCurse, GlobalEffectName.NyarlathotepCurse, GlobalEffectName.OldOnesBlessing, GlobalEffectName.ShubNiggurathCurse,
        GlobalEffectName.TenYearsOff,
    ];

    public static readonly Template Picture = new("Effects/Resurrection", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Effects });
        it.Add(new Lamp { Colour = new(0.6f, 1.6f, 1.4f), Radius = 4 });
        var player = it.Add<ClipPlayer>();
        player.Play(StatusClips.Load("world/statuses", "teleport"));
        player.Finished = it.Destroy;
    });

    public AudioClip[] resurrectSound = AudioClip.LoadTakes("effects/teleport");

    UnitPlayer player = null!;

    public void Execute()
    {
        player = Get<UnitPlayer>()!;
        var effects = player.GetEffectManager();
        effects.HardRemoveAllEffects(exceptGlobal: true);
        effects.RemoveGlobalEffectsExceptListed(keepEffects);
        Picture.Instantiate(player.Center);
        Get<UnitSFX>()?.PlaySound(resurrectSound);
        player.mainSprite.Enabled = player.shadow.Enabled = false;
        UIFade.Behind(Colour.Black, Return);
    }

    static Room ChoosePlace(ZoneManager zone)
    {
        var here = zone.actualRoom!;
        if (BossCatSceneHelper.IsNight || ZoneManager.isRoomTestScene) return here; // a night is the last fight of a story, which the hero must not leave
        var visited = zone.roomCatalog.FindAll(it => it.isVisited);
        var safe = visited.FindAll(it => it.isSafe);
        return safe.Count > 0 ? safe[Rng.Int(0, safe.Count)] : visited.MinBy(it => it.enemyList.Count) ?? here;
    }

    /// <summary>Moves the hero while the screen is black.</summary>
    void Return()
    {
        var zone = ZoneManager.instance!;
        var room = ChoosePlace(zone);
        player.mainSprite.Enabled = true;
        bool isElsewhere = room != zone.actualRoom;
        player.ResurrectFinish();
        zone.Arrive(room);
        UIFade.Instance!.FadeOut(null);
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.battleScreen);
        GamePlayStateManager.Inst!.EnableInput();
        if (isElsewhere) GameUIMessages.DisplayBubbleText(Texts.AgainThen, player.Position + UnitParts.OverHead);
    }
}
