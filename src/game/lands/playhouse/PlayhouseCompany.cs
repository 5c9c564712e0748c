using LanternsBelow.UnitMessage;

namespace LanternsBelow;

/// <summary>Who works at the Yellow Playhouse, and has not been told that the play is over.</summary>
public static class PlayhouseCompany
{
    static readonly Colour hands = new(0.95f, 0.88f, 0.7f), gold = new(1, 0.85f, 0.5f), pit = new(0.85f, 0.86f, 0.95f);

    public static readonly Template
        Stagehand = NewCultistMelee.Template.InService("Stagehand", "stagehand", (hands, [19246, 19248], [19247, 19249])),

        /// <summary>Five of them are too many, as long as there is somebody to see.</summary>
        Usher = new("Enemies/Usher", it =>
        {
            NewCultistMelee.Template.InService("Usher", "usher", (gold, [19265, 19266], [19266])).Extend(it);
            it.AddChild("Torch", at: new(0, 0.9f)).Add(new Lamp { Colour = new(1.5f, 1.2f, 0.7f), Radius = 3.2f, Height = 1 });
            it.Get<UnitMessages>()!.loseSightOfPlayer = new() { messagesId = [19267, 19268], randomChance = 80, messageColor = gold };
        }),
        Fiddler = new("Enemies/Fiddler", it =>
        {
            NewCultistMelee.Template.InService("Fiddler", "fiddler", (pit, [19283], [19283])).Extend(it);
            it.Get<UnitEnemy>()!.enemyBaseStats = new(health: 11, movementSpeed: 2.2f, sight: 14);
        }),
        Maestro = new("Enemies/Maestro", it =>
        {
            NewCultistMage.Template.InService("Maestro", "maestro", (pit, [19282], [19282, 19283])).Extend(it);
            it.Get<UnitEnemy>()!.enemyBaseStats = new(health: 20, movementSpeed: 2.4f, sight: 16);
        }),
        Fireman = NewCultistRifle.Template.InService("Fireman", "fireman"),

        /// <summary>There are two men in it.</summary>
        Dragon = new("Enemies/PaperDragon", it =>
        {
            NewCultistFlamethrower.Template.InService("PaperDragon", "dragonfront", (gold, [19321], [19321])).Extend(it);
            var front = it.Get<UnitEnemy>()!;
            front.enemyBaseStats = new(health: 34, movementSpeed: 2.4f, sight: 12);
            it.Add<BackHalf>();
        }),
        DragonsLegs = new("Enemies/DragonsLegs", it =>
        {
            NewCultistMelee.Template.InService("DragonsLegs", "dragonback", (gold, [19322], [19322])).Extend(it);
            it.Get<UnitEnemy>()!.enemyBaseStats = new(health: 8, movementSpeed: 3.6f, sight: 12);
            it.Get<UnitMessages>()!.firstSeenPlayer.randomChance = 100;
        });

    /// <summary>He was only paid for the legs.</summary>
    sealed class BackHalf : Component
    {
        protected override void Wake()
        {
            DragonsLegs.Foresee();
            var front = Get<UnitEnemy>()!;
            front.OnDie += () => front.BringForth(DragonsLegs, front.Position + new Vector2(front.spriteRenderer.FlipX ? 0.7f : -0.7f, 0));
        }
    }
}
