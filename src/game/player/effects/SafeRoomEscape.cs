namespace LanternsBelow;

/// <summary>
/// Teleports the hero to another known room without enemies. In a night (the last fight of a story, see <see cref="BossCatSceneHelper"/>) he must not leave
/// the room: then it takes him to one of its doors.
/// </summary>
public sealed class SafeRoomEscape : SpecialEffect
{
    const float TimeUntilFadeIn = 0.5f; // seconds
    const float MostTime = 3; // seconds, after which the escape has failed

    UnitPlayer? player;
    Colour spriteColor;
    double startTime;
    bool isActive, isFading;

    /// <summary>Whether there is another known room without enemies, or the hero is in a night, which needs none.</summary>
    public static bool HasWayOut => BossCatSceneHelper.IsNight || ZoneManager.instance is { } zone && SafeRooms(zone).Count > 0;

    static List<Room> SafeRooms(ZoneManager zone) => zone.roomCatalog.FindAll(it => it.isSafe && it != zone.actualRoom);

    public override bool IsActive() => isActive;
    public override bool CanBeCancelled() => false;
    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Teleport;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        player = unit as UnitPlayer;
        if (player == null) Log.Error("Попытка наложить заклинание телепорта на врага"); // tried to teleport an enemy
        if (player == null || ZoneManager.isRoomTestScene)
        {
            OnEffectStop?.Invoke(this);
            return;
        }
        isActive = true;
        startTime = Time.Now;
        player.unhurtBy.Set(this, true);
        player.GetEffectManager().SetPause(true); // lasting damage must not kill the hero on the way
        GamePlayStateManager.Inst?.DisableInput();
        GlobalTime.onUpdate += Tick;
    }

    public override void Tick()
    {
        bool isFadeLost = Time.Now > startTime + MostTime; // another fade has replaced it
        if (!player.Exists() || player.isDead || isFadeLost)
        {
            Stop();
            return;
        }
        if (GamePlayStateManager.Inst is { getInputState: InputCharacterState.Enable } game) game.DisableInput(); // a screen that closed has enabled the input
        if (isFading || Time.Now <= startTime + TimeUntilFadeIn) return;
        isFading = true;
        spriteColor = player.mainSprite.Colour;
        player.mainSprite.Colour = Colour.Clear;
        UIFade.Behind(Colour.Black, Move);
    }

    /// <summary>Moves the hero while the screen is black. Without another room he stays in this one.</summary>
    void Move()
    {
        if (!player.Exists() || player.isDead || !isActive)
        {
            UIFade.Instance?.FadeOut(null);
            return;
        }
        var zone = ZoneManager.instance!;
        var rooms = BossCatSceneHelper.IsNight ? [] : SafeRooms(zone);
        bool isElsewhere = rooms.Count > 0;
        var room = isElsewhere ? rooms[Rng.Int(0, rooms.Count)] : zone.actualRoom!;
        zone.Arrive(room);
        player.mainSprite.Colour = spriteColor;
        EffectSpawner.Instance?.SpawnEffect(player, this, reverse: true);
        UIFade.Instance!.FadeOut(() =>
        {
            if (!player.Exists() || !isActive) return;
            if (isElsewhere) GameUIMessages.DisplayBubbleText(Texts.ThatWasSomebodyElsesDoor, player.Position + UnitParts.OverHead);
            Stop(); // only now, since the hero must be protected until the player can act again
        });
    }

    public override void Stop()
    {
        if (!isActive) return;
        isActive = false;
        GlobalTime.onUpdate -= Tick;
        if (player.Exists())
        {
            player.unhurtBy.Set(this, false);
            player.GetEffectManager().SetPause(false);
            if (isFading) player.mainSprite.Colour = spriteColor;
        }
        GamePlayStateManager.Inst?.EnableInput();
        OnEffectStop?.Invoke(this);
    }
}
