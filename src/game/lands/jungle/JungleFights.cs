namespace LanternsBelow;

/// <summary>What comes out of the water in the jungle's fights.</summary>
public static class JungleFights
{
    public static readonly Template
        /// <summary>An arm by the water that holds a unit there for some seconds. Meanwhile other units can pass.</summary>
        WaterArms = new("Jungle/WaterArms", it =>
        {
            Hazards.TentacleTrap.Extend(it);
            it.Get<TentacleTrap>()!.holds = 4; // seconds
        }),

        /// <summary>Three more enemies who come over the ship's bow during the fight. Silent frogs and a splash announce them.</summary>
        Boarders = new("Jungle/Boarders", it => it.Add(new Latecomers
        {
            beginsWithin = 30, warning = Frogs.LeadTime, coming = [new(when: 8, ZoogFighter.Template, new(-9, 0.4f), new(-8, -0.8f), new(-7, 0.6f))],
            OnWarn = _ =>
            {
                Frogs.Hush(it.GetAbove<Room>()!);
                SoundManager.PlayAt("effects/splash", it.Position - new Vector2(9, 0));
            },
        }));
}
