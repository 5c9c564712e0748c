using LanternsBelow.UnitMessage;

namespace LanternsBelow;

/// <summary>Enemies who work at the Yellow Playhouse, and have not been told that the play is over.</summary>
public static class PlayhouseCompany
{
    static readonly Colour hands = new(0.95f, 0.88f, 0.7f), gold = new(1, 0.85f, 0.5f), pit = new(0.85f, 0.86f, 0.95f);

    public static readonly Template
        Stagehand = NewCultistMelee.Template.InService("Stagehand", "stagehand",
            (hands, [Texts.StrikeTheSet, Texts.WhoLeftThatThere], [Texts.ThatsNotInTheScript, Texts.ImOffAtEleven])),

        /// <summary>An usher with a torch, who loses sight of the hero when she is invisible.</summary>
        Usher = new("Enemies/Usher", it =>
        {
            NewCultistMelee.Template.InService("Usher", "usher", (gold, [Texts.TicketsPlease, Texts.ThisWayOut], [Texts.ThisWayOut])).Extend(it);
            it.AddChild("Torch", at: new(0, 0.9f)).Add(new Lamp { Colour = new(1.5f, 1.2f, 0.7f), Radius = 3.2f, Height = 1 });
            it.Get<UnitMessages>()!.loseSightOfPlayer = new()
            {
                messagesId = [Texts.WasThereSomebody, Texts.TheresADraught], randomChance = 80, messageColor = gold,
            };
        }),
        Fiddler = new("Enemies/Fiddler", it =>
        {
            NewCultistMelee.Template.InService("Fiddler", "fiddler", (pit, [Texts.WhoWasFlat], [Texts.WhoWasFlat])).Extend(it);
            it.Get<UnitEnemy>()!.enemyBaseStats = new(health: 11, movementSpeed: 2.2f, sight: 14);
        }),
        Maestro = new("Enemies/Maestro", it =>
        {
            NewCultistMage.Template.InService("Maestro", "maestro", (pit, [Texts.FromTheTopGentlemen], [Texts.FromTheTopGentlemen, Texts.WhoWasFlat]))
                .Extend(it);
            it.Get<UnitEnemy>()!.enemyBaseStats = new(health: 20, movementSpeed: 2.4f, sight: 16);
        }),
        Fireman = NewCultistRifle.Template.InService("Fireman", "fireman"),

        /// <summary>A paper dragon with two men in it.</summary>
        Dragon = new("Enemies/PaperDragon", it =>
        {
            NewCultistFlamethrower.Template.InService("PaperDragon", "dragonfront", (gold, [Texts.RoarAndSoOn], [Texts.RoarAndSoOn])).Extend(it);
            var front = it.Get<UnitEnemy>()!;
            front.enemyBaseStats = new(health: 34, movementSpeed: 2.4f, sight: 12);
            it.Add<BackHalf>();
        }),
        DragonsLegs = new("Enemies/DragonsLegs", it =>
        {
            NewCultistMelee.Template.InService("DragonsLegs", "dragonback", (gold, [Texts.IOnlyDoTheLegs], [Texts.IOnlyDoTheLegs])).Extend(it);
            it.Get<UnitEnemy>()!.enemyBaseStats = new(health: 8, movementSpeed: 3.6f, sight: 12);
            it.Get<UnitMessages>()!.firstSeenPlayer.randomChance = 100;
        });

    /// <summary>Lets the second man out when the first one is dead. He was only paid for the legs.</summary>
    sealed class BackHalf : Component
    {
        protected override void Wake()
        {
            DragonsLegs.Preload();
            var front = Get<UnitEnemy>()!;
            front.OnDie += () => front.BringForth(DragonsLegs, front.Position + new Vector2(front.spriteRenderer.FlipX ? 0.7f : -0.7f, 0));
        }
    }
}
