using LanternsBelow.UnitMessage;

namespace LanternsBelow;

/// <summary>Enemies who work at the Yellow Playhouse.</summary>
public static class PlayhouseEnemies
{
    static readonly Colour hands = new(0.95f, 0.88f, 0.7f), gold = new(1, 0.85f, 0.5f), pit = new(0.85f, 0.86f, 0.95f); // of their words

    public static readonly Template
        Stagehand = NewCultistMelee.Template.DressedAs("Stagehand")
            .Saying(hands, [Texts.StrikeTheSet, Texts.WhoLeftThatThere], [Texts.ThatsNotInTheScript, Texts.ImOffAtEleven]),

        /// <summary>An usher with a torch. When the hero makes herself invisible, he says that he has lost sight of her.</summary>
        Usher = NewCultistMelee.Template.DressedAs("Usher").Saying(gold, [Texts.TicketsPlease, Texts.ThisWayOut], [Texts.ThisWayOut]).With(it =>
        {
            it.AddChild("Torch", at: new(0, 0.9f)).Add(new Lamp { Colour = new(1.5f, 1.2f, 0.7f), Radius = 3.2f, Height = 1 });
            it.Get<UnitMessages>()!.loseSightOfPlayer = new()
            {
                messagesId = [Texts.WasThereSomebody, Texts.TheresADraught], randomChance = 80, messageColor = gold,
            };
        }),
        Fiddler = NewCultistMelee.Template.DressedAs("Fiddler").Saying(pit, [Texts.WhoWasFlat], [Texts.WhoWasFlat])
            .With(it => it.Get<UnitEnemy>()!.enemyBaseStats = new(health: 11, movementSpeed: 3.2f, sight: 14)),
        Maestro = NewCultistMage.Template.DressedAs("Maestro").Saying(pit, [Texts.FromTheTopGentlemen], [Texts.FromTheTopGentlemen, Texts.WhoWasFlat])
            .With(it => it.Get<UnitEnemy>()!.enemyBaseStats = new(health: 20, movementSpeed: 2.4f, sight: 16)),
        Fireman = NewCultistRifle.Template.DressedAs("Fireman"),

        /// <summary>A paper dragon with two men in it.</summary>
        Dragon = NewCultistFlamethrower.Template.DressedAs("PaperDragon", "dragonfront").Saying(gold, [Texts.RoarAndSoOn], [Texts.RoarAndSoOn]).With(it =>
        {
            it.Get<UnitEnemy>()!.enemyBaseStats = new(health: 34, movementSpeed: 2.4f, sight: 12);
            it.Add<BackHalf>();
        }),
        DragonsLegs = NewCultistMelee.Template.DressedAs("DragonsLegs", "dragonback").Saying(gold, [Texts.IOnlyDoTheLegs], [Texts.IOnlyDoTheLegs]).With(it =>
        {
            it.Get<UnitEnemy>()!.enemyBaseStats = new(health: 8, movementSpeed: 3.6f, sight: 12);
            it.Get<UnitMessages>()!.firstSeenPlayer.randomChance = 100;
        });

    /// <summary>When the man in the dragon's front dies, the one in its back comes out as a new enemy.</summary>
    sealed class BackHalf : Component
    {
        protected override void Wake()
        {
            DragonsLegs.Preload();
            var front = Get<UnitEnemy>()!;
            front.OnDie += () => front.SpawnInRoom(DragonsLegs, front.Position + new Vector2(front.spriteRenderer.FlipX ? 0.7f : -0.7f, 0));
        }
    }
}
