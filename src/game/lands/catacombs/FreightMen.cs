using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Two undead workers who do not fight.</summary>
public static class FreightMen
{
    public static readonly Template
        /// <summary>Carries sacks from the crates to the shelf and back, for as long as he lives.</summary>
        Porter = new("Catacombs/Porter", it =>
        {
            MovingNPC porter = new()
            {
                monsterRole = EnemyRole.NPC, monsterType = EnemyType.Melee, monsterRace = EnemyRace.Undead,
                enemyBaseStats = new(health: 10, movementSpeed: 1.1f, sight: 3), hitAnimationChance = 100, specialAnimationChance = 25,
            };
            it.AddEnemy(porter, new("creatures/porter"));
            Vector2? crates = null; // where he stands first
            bool isAtShelf = false;
            it.Add(new RandomTimeTrigger { triggerTime = new(6, 9), OnTriggerEvent = Carry });

            void Carry()
            {
                if (porter.isDead) return;
                crates ??= it.Position;
                isAtShelf = !isAtShelf;
                var goal = isAtShelf ? crates.Value + new Vector2(4.2f, 0) : crates.Value;
                porter.MoveToPoint(goal, () => SoundManager.PlayAt("effects/touch_cloth", it.Position));
            }
        }),

        /// <summary>A dying man who tells his last words. Nothing can save him.</summary>
        DyingFreightMan = new("Catacombs/DyingFreightMan", it =>
        {
            var anim = it.AddPerson("porter", isTarget: true);
            anim.Animations = new("creatures/porter") { { "IsDead", "Die" } };
            DieNPC man = new() { animator = anim, outline = it.Get<SpriteOutline>() };
            man.useEvent = All(it.Says(Texts.ThirteenCrates), Later(3, Do(man.PlayDie)));
            man.dieEvents = [it.MarkDone(restore: man.PlayDie)];
            man.uDieEvent = () => // a corpse does not stand in the way
            {
                it.Get<CircleCollider>()!.Enabled = false;
                it.Find("HitBox")!.Active = false;
            };
            it.Add(man);
        });
}
