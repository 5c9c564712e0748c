using static Art.Creatures.Plan;
using static Art.Palette;

namespace Art.Creatures;

/// One sheet of the game: its name, its clips in the notation of ClipNotes, and who is drawn.
public sealed record Cast(string Name, string Notes, Creature Figure)
{
    public IReadOnlyList<Clip> Clips => field ??= [.. ClipNotes.Read(Notes).Select(it => IsStandIn ? Short(it) : it)];

    static Clip Short(Clip it) => it with { Frames = (it.Frames + 1) / 2, Fps = it.Fps / 2, Markers = [.. it.Markers.Select(m => m with { Frame = m.Frame / 2 })] };
    public bool IsStandIn => Figure is StandIn;

    /// Heroes are seen from four sides, all others only from left and right.
    public bool IsHero { get; init; }
    public IReadOnlyList<Facing> Facings => IsHero ? [Facing.Right, Facing.Left, Facing.Down, Facing.Up] : [Facing.Right, Facing.Left];
}

/// Everybody who moves, by the name of the game's class.
public static class Roster
{
    const string Melee = "Melee(AT,AE)", Rage = "Rage(GE)", Jump = "Jump(AT,AE)", Ranged = "Ranged~(AT,AE)", Spell = "Cast(CT,CE)", Throw = "Grenade(AT,AE)", Roar = "Roar(OnRoarEnd)";
    const string Avatar = "Idle~ Move~ Hit(HE) Death(D1,DE)", Buried = "Buried~ Spawn(SE) Idle~ Move~ Hit(HE)";
    const string Slime = "Respawn(SE) Idle~ Move~ Hide(YE) Attack(AT,AE) Hit(HE)", Leech = "Idle~ Move~ Melee(AT,AE) Jump(OnJumpEnd) Cling~=melee Detach(OnDetachEnd)=leap Throw~=leap Die(D1,DE)";
    const string Mount = $"B Takeoff(TakeoffAnimEnd) Fly~ Touchdown(TouchdownAnimEnd) {Melee} {Ranged} {Rage}";
    const string Lump = "Idle(IE) Hide(YE) Attack(AT,AE) Hit(HE) Respawn(OnRespawnEnd) Die(XE)";

    static Cast Hero(string name, string notes, Creature figure) => new(name, notes, figure) { IsHero = true };
    static string Numbered(string name, int count, string events) => string.Join(' ', Enumerable.Range(0, count).Select(i => $"{name}:{i}{events}"));

    const string Walk = "Idle~(IdleEnd) IdleSpecial Run@24~(OnStepWalk,OnStepWalk)", Backwards = "BackwardsRun~(OnStepWalk,OnStepWalk)";
    const string Flip = "Flip(OnInvulnerabilityEnd,OnFlipEnd)=roll", Blow = "Melee(AT,OnMeleeEnd)";

    static string Deaths(string mad = "OnDieEnd") => string.Join(' ', Enumerable.Range(0, 7).Select(i => $"Death:{i}({(i == 3 ? mad : "OnDieEnd")})={Ends[i]}"));
    static readonly string[] Ends = ["die", "dissolve", "burn", "mad", "poison", "freeze", "shock"]; // by the number of the death

    public static readonly Cast[] All =
    [
        Hero("detective", $"{Walk} {Backwards} Fire(OnShootEnd) {Flip} {Blow}=punch Throw(OnThrowTrigger) {Deaths()}", new Detective()),
        Hero("professor", $"{Walk} {Backwards} Fire(OnShootEnd) Drop(OnThrowTrigger)=throw SuperShot(OnShot,OnShootEnd)=shoot {Deaths()}", new Professor()),
        Hero("witch", $"{Walk} {Backwards} Fire(OnShootEnd) {Deaths()}", new Witch()),
        Hero("thief", $"{Walk} {Flip} {Blow} Throw(OnThrow,OnThrowEnd) EnterSmoke(OnAnimationEnd)=vanish {Deaths()}", new Thief()),
        Hero("ghoulpc", $"{Walk} {Flip} {Blow} Melee:0(AT,OnMeleeEnd) Melee:2(AT,OnMeleeEnd)=heavy Melee:3(AT,OnMeleeEnd)=heavy Roar {Deaths("OnTransformationEnd")}", new Tull()),
        new("newcultistmelee", $"B {Melee} {Rage}", new CultistMelee()),
        new("newcultistrifle", $"B {Melee} RangedAttack(AT,RE) {Rage}", new CultistRifle()),
        new("newcultistshotgun", $"B {Melee} RangedAttack(AT,RE) {Rage}", new CultistShotgun()),
        new("newcultistgunner", $"B {Melee} RangedAttack~(AT,RE)=barrage Rage(RageFireTrigger,RageFireTrigger,RageFireTrigger,GE)", new CultistGunner()),
        new("newcultistflamethrower", $"B RangedAttack(AT,RE) {Rage}", new CultistFlamethrower()),
        new("newcultistmage", $"B {Melee} {Spell}", new CultistMage()),
        new("cultistturret", $"{Numbered("IdleSector", 16, "(AnimEnd)=idle")} {Numbered("FireSector", 16, "~(FireTrigger,FireEnd)=shoot")} Die(OnStartExplode,DE)", new StandIn(Fixed, Steel, Blood)),
        new("lurkermachinegun", $"B {Melee} RangedAttack~(AT,RE)=barrage {Rage}", new StandIn(Human, Teal, Night, 1.1f)),
        new("lurkerpick", $"B {Melee} Rage(LanternOff,LanternOn,GE)", new StandIn(Human, Teal, Gold)),
        new("lurkerrifle", $"B {Melee} RangedAttack(AT,RE) {Rage}", new StandIn(Human, Teal, Wood)),
        new("alchemist", $"B {Melee} {Spell} {Throw}", new StandIn(Human, Moss, Bone)),
        new("tillinghast", $"B RangedAttack(AT,RE) {Spell} {Rage}", new StandIn(Human, Bone, Violet)),
        new("cultistdagontrident", $"B {Melee} Rage(AT,GE)", new StandIn(Human, Teal, Blood)),
        new("detectiveenemy", $"B {Melee} RangedAttack(AT,RE) {Throw}", new StandIn(Human, Khaki, Ooze)),
        new("professorenemy", "B RangedAttack(AT,RE)", new StandIn(Human, Leather, Ooze)),
        new("thiefenemy", $"B {Melee} Ranged(AT,AE) EnterInvis(OnAnimEnd)=sink", new StandIn(Human, Night, Blood, .9f)),
        new("witchenemy", $"B {Spell} {Throw}", new StandIn(Human, Violet, Ooze)),
        new("newslime", $"{Slime} Die(DE)", new StandIn(Blob, Ooze, Moss, .8f)),
        new("newminislime", $"{Slime} Die(DE)", new StandIn(Blob, Ooze, Moss, .5f)),
        new("midminishoggoth", $"{Slime} Die(XE)", new StandIn(Blob, Ooze, Blood)),
        new("slug", $"{Slime} {Ranged} {Rage} Division(OnDivisionEnd) Death(XE)", new StandIn(Blob, Corpse, Violet)),
        new("shoggothgenerator", $"Idle(IE) {Spell} Hit(HE) Die(XE)", new StandIn(Blob, Ooze, Gold, 1.3f)),
        new("newlump", Lump, new StandIn(Blob, Ooze, Blood, .6f)),
        new("slimeturret", "Respawn(SE) Attack~ Hit(HE) Hide(YE) Die(DE)", new StandIn(Blob, Moss, Blood, 1.2f)),
        new("parasite", Leech, new StandIn(Spider, Blood, Bone, .45f)),
        new("slugparasite", Leech, new StandIn(Serpent, Violet, Bone, .45f)),
        new("skeleton", $"{Buried} {Numbered("Melee", 2, "(AT,AE)")} {Rage} {Numbered("Die", 2, "(D1,DE)")}", new StandIn(Human, Bone, Stone)),
        new("slowzombie", $"{Buried} {Numbered("Melee", 2, "(AT,AE)")} {Rage} {Numbered("Die", 2, "(D1,DE)")}", new StandIn(Human, Corpse, Night)),
        new("fatzombie", $"{Buried} {Numbered("Melee", 2, "(AT,AE)")} {Rage} {Numbered("Die", 2, "(D1,DE)")}", new StandIn(Brute, Corpse, Blood)),
        new("fatzombie2", $"{Buried} {Numbered("Melee", 2, "(AT,AE)")} {Rage} {Numbered("Die", 2, "(D1,DE)")}", new StandIn(Brute, Corpse, Leather)),
        new("desertbug", $"Buried~ Spawn(SE) Idle~ Move~ Hit(HE) Die(D1,DE) {Melee} {Ranged} {Rage}", new StandIn(Spider, Gold, Leather, .8f)),
        new("zombiegenerator", "Idle~ Opening(OpenedTrigger)=still Closing(ClosedTrigger)=still Die(D1,DE)", new StandIn(Fixed, Stone, Corpse, 1.8f)),
        new("flyinghead", "Idle~ Move~ Die(D1,DE)", new StandIn(Floating, Corpse, Blood, .6f)),
        new("deadlight", "Idle~(IE) Move~ Die(D1,DE)", new StandIn(Floating, Eerie, Eerie, .5f)),
        new("constructfast", $"B {Jump} {Rage}", new StandIn(Human, Pale, Blood)),
        new("constructmiddle", $"B {Melee} RangedAttack(AT,AE) {Rage}", new StandIn(Brute, Pale, Steel)),
        new("golem", "Idle~ Move~ Melee1(AT,AE) Ranged(OnAttackBegin,AT,AE)=throw Die(D1,DE)", new StandIn(Brute, Stone, Eerie, 1.3f)),
        new("ghoul", $"B {Melee} {Jump} {Rage}", new StandIn(Human, Corpse, Moss)),
        new("ghast", $"B {Melee} {Jump} {Rage}", new StandIn(Brute, Pale, Violet, 1.1f)),
        new("wildghoul", $"B {Melee} {Jump} {Roar} {Rage}", new StandIn(Brute, Moss, Blood)),
        new("zoogfighter", $"B {Jump} {Rage}", new StandIn(Plan.Beast, Leather, Gold, .6f)),
        new("zoogmage", $"B {Spell} {Rage}", new StandIn(Plan.Beast, Leather, Eerie, .7f)),
        new("goognormal", $"B {Melee} {Roar} {Rage} Defence~=idle", new StandIn(Brute, Fur, Blood, 1.5f)),
        new("serpentmelee", $"B {Melee} {Rage}", new StandIn(Serpent, Moss, Gold)),
        new("serpentmage", $"B {Spell}", new StandIn(Serpent, Teal, Violet)),
        new("salamandra", $"B {Melee} {Ranged}", new StandIn(Plan.Beast, Flame, Ooze, 1.1f)),
        new("wyvern", "B Attack1(AT,AE)=shoot Attack2(AT,AE)=shoot", new StandIn(Winged, Teal, Blood, 1.4f)),
        new("flyingpolyp", "B", new StandIn(Floating, Violet, Blood, 1.2f)),
        new("meteorite", "Rest~=still Idle~ Move~ Hit(HE) Die(D1,DE)", new StandIn(Floating, Stone, Flame, 1.1f)),
        new("migo", $"B {Melee} {Ranged} {Rage}", new StandIn(Winged, Pale, Blood)),
        new("insects", "B Attack~(AT)", new StandIn(Floating, Moss, Gold, .7f)),
        new("twistedmount", Mount, new StandIn(Winged, Ooze, Violet, 1.6f)),
        new("nighthunter", Mount, new StandIn(Winged, Night, Blood, 1.7f)),
        new("rat", $"B {Melee} {Rage} Spawn(SE)", new Rat()),
        new("brownjenkin", $"B {Melee} {Rage} Spawn(SE)", new StandIn(Plan.Beast, Leather, Skin, .9f)),
        new("ratgenerator", "Idle~ Open(OnOpenEnd)=rise Close(OnCloseEnd)=sink", new StandIn(Fixed, Wood, Fur, .8f)),
        new("spider", $"B Jump(JumpStart,AT,OnJumpEnd) Ranged(AT,AE) {Melee} {Rage} Explosion(D1,DE)", new StandIn(Spider, Night, Blood)),
        new("whitemonkey", $"B {Rage} Melee1(AT,AE) Melee2(AT,AE) Ranged(OnAttackBegin,AT,AE)=throw", new StandIn(Brute, Bone, Blood, 1.2f)),
        new("environmentunit", $"Idle~(IE) Move~ Hit(HE) Die(D1,DE) {Rage}", new StandIn(Plan.Beast, Steel, Bone, .4f)),
        new("wanderingunit", "Move~(Step) Idle~", new StandIn(Plan.Beast, Felt, Gold, .5f)),
        new("starspawn", $"B {Melee} {Jump} {Ranged} {Rage}", new StandIn(Tall, Teal, Moss, 1.2f)),
        new("darkyoung", $"B {Rage} Melee1(AT,AE) Melee2(AT,AE) {Ranged} Thorns(AT,AE)", new StandIn(Tall, Wood, Moss, 1.4f)),
        new("elderthing", $"B {Rage} Ranged~(AT)", new StandIn(Tall, Corpse, Gold)),
        new("testenemy", "Idle(IE) Hit(HE) Die(D1,DE)", new StandIn(Human, Gold, Leather)),
        new("bossshoggoth", "Buried~ Spawn(OnSpawnStart,SE) Idle(IE) Death(XE)", new StandIn(Blob, Ooze, Blood, 3)),
        new("bossshoggotheye", "Idle~ Hide(YE) Respawn(SE) Hit(HE) Die(XE)", new StandIn(Blob, Moss, Gold, .5f)),
        new("bossshoggothmouth", "Idle~ Hide(YE) Respawn(SE) Hit(HE) Die(XE)", new StandIn(Blob, Blood, Bone, .5f)),
        new("tentacle", "Idle(IE) Attack(AT,AE) Death(XE)", new StandIn(Tentacle, Ooze, Blood, 1.2f)),
        new("shubniggurath", "Buried~ Awake(OnFullyAppear)=rise Idle~ Special~=cast Laugh~=roar Cry~=rage Die(OnFullyDied)", new StandIn(Tall, Wood, Violet, 3)),
        new("shubniggurathheart", "Idle(IE) Die(D1,DE)", new StandIn(Blob, Blood, Gold, .8f)),
        new("zombiebossoctopus", $"B {Rage} {Melee} {Ranged}", new StandIn(Brute, Corpse, Violet, 1.7f)),
        new("zombiebossspider", $"B Respawn(OnAnimStart,OnAnimEnd) {Rage} {Melee} Ranged1~(AT,AE) Ranged2~(AT,AE)", new StandIn(Spider, Corpse, Blood, 1.7f)),
        new("castro", $"B {Rage} {Melee} RangedAttack(AT,RE) {Throw} {Spell}", new StandIn(Human, Felt, Moss, 1.15f)),
        new("eldrichhorror", $"B {Roar} {Melee} {Ranged}", new StandIn(Brute, Violet, Eerie, 1.8f)),
        new("starspawnboss", $"B {Melee} {Jump} {Ranged} {Rage}", new StandIn(Tall, Moss, Flame, 1.6f)),
        new("cthulhuavatar", $"{Avatar} {Melee} {Spell} {Rage} Spell1(CT,CE)", new StandIn(Tall, Moss, Eerie, 1.5f)),
        new("dagonavatar", $"{Avatar} {Melee} Attack2Start(Phase1End)=sink Attack2End(Phase2Start,AT,Phase2End)=rise {Rage} Spell1(CT,CE)", new StandIn(Tall, Teal, Bone, 1.5f)),
        new("nyarlathotepavatar", $"{Avatar} Attack1Start(PhaseOneEnd)=throw Attack1End(AT,PhaseTwoEnd)=melee Attack2Start(OnSpellPrepareEnd)=cast Attack2End(OnSpellCastEnd)=cast {Rage} Spell1(CT,CE)", new StandIn(Tall, Night, Blood, 1.4f)),
        new("shubniggurathavatar", $"{Avatar} {Melee} Attack2Start~=run Attack2End(AT,AE)=heavy {Rage} {Roar}", new StandIn(Tall, Wood, Bone, 1.5f)),
        new("blackpharaoh", "B Spell1(CT,CE) Spell2(CT,CE)", new StandIn(Human, Night, Gold, 1.25f)),
        new("cassilda", $"B {Spell}", new StandIn(Human, Gold, Pale, 1.1f)),
        new("beelzebeth", $"B {Ranged} Spell1(CT,CE) {Rage}", new StandIn(Human, Night, Bone, 1.3f)),
        new("spiderboss", $"B Jump(JumpStart,AT,OnJumpEnd) Ranged(AT,AE) {Melee} {Roar} Spell1(CT,CE) Explosion(D1,DE)", new StandIn(Spider, Pale, Violet, 2.2f)),
        new("bigshoggoth", $"{Slime} Attack2(AT,AE)=shoot Division(OnDivisionEnd) Death(XE)", new StandIn(Blob, Ooze, Violet, 1.9f)),
        new("constructbig", $"B {Melee} Ranged(AT,AE) AOE(AT,AE) {Rage}", new StandIn(Brute, Pale, Blood, 2)),
        new("grophkeh", $"B {Numbered("Melee", 3, "(AT,AE)")} {Ranged} AOE(AT,AE)", new StandIn(Brute, Bone, Teal, 2)),
        new("serpentbig", $"B {Melee} MeleeHeavy(AT,AE) {Rage}", new StandIn(Serpent, Moss, Blood, 2)),
        new("migoboss", $"Transform(OnTransformEnd)=rise Idle~ Move~ Hit(HE) Die(D1,DE) {Melee} {Ranged} {Rage}", new StandIn(Winged, Pale, Flame, 1.7f)),
        new("magiccreature", $"B Attack1(FireAttackTrigger,IceAttackTrigger,AE) Attack2(FireAttackTrigger,IceAttackTrigger,AE) Attack3(FireAttackTrigger,IceAttackTrigger,AE) {Rage}", new StandIn(Tall, Flame, Eerie, 1.3f)),
        new("tentacletrap", "Idle~(OnIdleEnd) Appear(OnAppear)=rise Disappear(OnDisappear)=sink Hit:1(OnHitDamagePlayer,OnHitEnd)=melee Hit:2(OnHitDamagePlayer,OnHitEnd)=melee Hit:3(OnHitDamagePlayer,OnHitEnd)=melee Hit:4(OnHitDamagePlayer,OnHitEnd)=melee", new StandIn(Tentacle, Violet, Pale, .8f)),
        new("beeeggs", "Idle~ Activate=die", new StandIn(Blob, Gold, Leather, .7f)),
        new("parasiteeggs", "Idle~ Activate=die", new StandIn(Blob, Pale, Blood, .7f)),
    ];
}
