using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A steam whistle on a ship. When the hero blows it, arms rise out of the water along both sides, and stun all units there.</summary>
public sealed class SteamWhistle : Component, IInteractiveItem
{
    const float RestTime = 12; // seconds
    const float Reach = 1.5f; // tiles

    static readonly EffectContainer[] grip = [EffectWords.Read("Physical 8"), EffectWords.Read("Stun 100~2")]; // stops a unit for 2 seconds

    public static readonly Template Template = new("Jungle/SteamWhistle", it =>
    {
        it.BeUsable(JungleProps.SteamWhistle, isOnMap: false);
        var remark = Line(JungleLines.ByHero(Texts.OneNoteAndTheWholeMarsh, Texts.ItComesWhenItIsWhistledFor));
        it.Add(new SteamWhistle { remark = it.FirstTime("FirstWhistle", Later(2.4f, remark)) });
    });

    GamePlayEvent remark = null!;
    double readyAt;
    Room room => Object.GetAbove<Room>()!;

    public bool isActivate => Time.Now < readyAt; // true: cannot be used

    protected override void FirstFrame() => Arm.Template.Preload();

    public void Use(UnitPlayer player)
    {
        readyAt = Time.Now + RestTime;
        this.Outline(false);
        SoundManager.PlayAt("effects/steam_whistle", Position);
        Blast.Show(HitEffects.Sparks, Position + new Vector2(0, 1.6f));
        foreach (var scratches in room.Things(JungleProps.Scratches.Name).ToArray()) // these are where arms have gripped the ship before
            Arm.Rise(room, scratches.Position, () => Grip(scratches.Position));
        remark.Run(this);
    }

    void Grip(Vector2 place)
    {
        if (!room.isLiveMonsters) return; // the arms grip only during a fight
        foreach (var unit in Blast.FindUnits(place, Reach, Layers.Player | Layers.Enemy)) unit.SetEffects(grip, this, place);
    }
}
