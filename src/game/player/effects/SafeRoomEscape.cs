namespace LanternsBelow;

/// <summary>Takes the hero out of a fight, into a room that he has emptied before. In the room of a great one it only takes him to another corner.</summary>
public sealed class SafeRoomEscape : SpecialEffect
{
    const float TimeUntilFadeIn = 0.5f, Longest = 3;

    UnitPlayer? player;
    Colour spriteColor;
    double startTime;
    bool isActive, isFading;

    /// <summary>Whether there is anywhere to go: a known room besides the present one, without enemies; or, in a sleeper's night, another corner.</summary>
    public static bool HasWayOut => BossCatSceneHelper.Inst != null || ZoneManager.instance is { } zone && SafeRooms(zone).Count > 0;

    static List<Room> SafeRooms(ZoneManager zone) => zone.roomCatalog.FindAll(it => it.isSafe && it != zone.actualRoom);

    public override bool IsActive() => isActive;
    public override bool CanBeCancelled() => false;
    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Teleport;

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        player = unit as UnitPlayer;
        if (player == null) Log.Error("Попытка наложить заклинание телепорта на врага");
        if (player == null || ZoneManager.isRoomTestScene)
        {
            OnEffectStop?.Invoke(this);
            return;
        }
        isActive = true;
        startTime = Time.Now;
        player.unhurtBy.Set(this, true);
        player.GetEffectManager().SetPause(true); // nor does a wound kill him on the way
        GamePlayStateManager.Inst?.DisableInput();
        GlobalTime.onUpdate += Tick;
    }

    public override void Tick()
    {
        if (!player.Exists() || player.isDead || Time.Now > startTime + Longest) // a story has ended him after all, or another fade took the place of this one
        {
            Stop();
            return;
        }
        if (GamePlayStateManager.Inst is { getInputState: InputCharacterState.Enable } game) game.DisableInput(); // a screen that was closed has given it back
        if (isFading || Time.Now <= startTime + TimeUntilFadeIn) return;
        isFading = true;
        spriteColor = player.mainSprite.Colour;
        player.mainSprite.Colour = Colour.Clear;
        UIFade.Behind(Colour.Black, Move);
    }

    /// <summary>Takes him there, behind the black screen. Without a safe room he stays where he is.</summary>
    void Move()
    {
        if (!player.Exists() || player.isDead || !isActive)
        {
            UIFade.Instance?.FadeOut(null);
            return;
        }
        var zone = ZoneManager.instance!;
        var rooms = BossCatSceneHelper.Inst != null ? [] : SafeRooms(zone);
        bool isSafeNow = rooms.Count > 0;
        var room = isSafeNow ? rooms[Rng.Int(0, rooms.Count)] : zone.actualRoom!;
        zone.Arrive(room);
        player.mainSprite.Colour = spriteColor;
        EffectSpawner.Instance?.SpawnEffect(player, this, reverse: true);
        UIFade.Instance!.FadeOut(() =>
        {
            if (!player.Exists() || !isActive) return;
            if (isSafeNow) GameUIMessages.DisplayBubbleText(Texts.ThatWasSomebodyElsesDoor, player.Position + UnitParts.OverHead);
            Stop(); // only now can he be hurt again: until the dark has lifted he neither sees nor acts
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
