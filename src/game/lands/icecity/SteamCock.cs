using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A cock that lets out steam. It scalds all enemies around it, and hides the hero from them for a moment.</summary>
public sealed class SteamCock : Component, IInteractiveItem
{
    const float Reach = 4; // tiles
    const float RestTime = 12, BlindTime = 2.5f; // seconds until it can be used again, and for which enemies see nothing
    const float SteamDamage = 40;

    double readyAt;
    bool isKnown;

    public bool isActivate => Time.Now < readyAt; // true: cannot be used

    public void Use(UnitPlayer player)
    {
        readyAt = Time.Now + RestTime;
        this.Outline(false);
        SoundManager.PlayAt("effects/steam", Position);
        var cloud = Object.AddChild("Cloud", new(0, 0.6f));
        cloud.Add(new Particles
        {
            Rate = 120, Lifetime = (0.8f, 1.8f), Speed = (1, 3.4f), Spread = 180, Area = new(0.6f, 0.4f), Scale = (3, 7), EndScale = 1.6f, Drag = 0.8f,
            Colour = new(1, 1.1f, 1.15f, 0.55f), EndColour = new(1, 1.1f, 1.15f, 0), Glow = 0.3f, SortingLayer = Sorting.Effects
        });
        cloud.DestroyAfter(BlindTime);
        foreach (var it in Object.GetAbove<Room>()!.enemyList.ToArray())
        {
            if (it.isDead || !it.damageReciever.Enabled || Vector2.Distance(it.Position, Position) > Reach) continue;
            it.SetDamage(new(DamageType.Fire, SteamDamage), Position);
            player.Hide("Steam", BlindTime);
            if (!it.isDead) it.Daze(BlindTime);
        }
        if (!isKnown) Line(Texts.HotForGuestsWhoWillNotCome).Run(this);
        isKnown = true;
    }
}
