using static Art.Palette;

namespace Art.Creatures;

/// One sheet of the game: its name, its clips in the notation of ClipNotes, and who is drawn.
public sealed record Cast(string Name, string Notes, Creature Figure)
{
    public IReadOnlyList<Clip> Clips => field ??= [.. ClipNotes.Read(Notes).Select(it => it.Motion == "run" ? it with { Fps = it.Fps * Pace } : it.Motion == "idle" && Figure is Hovering ? it with { Frames = 2 * it.Frames, Fps = 2 * it.Fps } : it)]; // wings never rest

    /// How much faster than others it puts its feet, so that they do not slide at its speed.
    public float Pace { get; init; } = 1;

    /// Heroes are seen from four sides, what stands still only from the front, all others from left and right.
    public bool IsHero { get; init; }
    public bool IsFront { get; init; }
    public IReadOnlyList<Facing> Facings => IsHero ? [Facing.Right, Facing.Left, Facing.Down, Facing.Up] : IsFront ? [Facing.Down] : [Facing.Right, Facing.Left];
}

/// Everybody who moves, by the name of the game's class.
public static class Roster
{
    const string Melee = "Melee(AT,AE)", Rage = "Rage(GE)", Jump = "Jump(AT,AE)", Ranged = "Ranged~(AT,AE)", Spell = "Cast(CT,CE)", Throw = "Grenade(AT,AE)", Roar = "Roar(OnRoarEnd)";
    const string Avatar = "Idle~ Move~ Hit(HE) Death(D1,DE)", Buried = "Buried~ Spawn(SE) Idle~ Move~ Hit(HE)";
    const string Blows = $"Melee:0(AT,AE) Melee:1(AT,AE)=heavy {Rage} Die:0(D1,DE) Die:1(D1,DE)=dieback";
    const string Slime = "Idle~ Respawn(SE) Move~ Hide(YE) Attack(AT,AE) Hit(HE)", Leech = "Idle~ Move~ Melee(AT,AE) Jump(OnJumpEnd) Cling~=melee Detach(OnDetachEnd)=leap Throw~=leap Die(D1,DE)";
    const string Mount = $"B Takeoff(TakeoffAnimEnd) Fly~ Touchdown(TouchdownAnimEnd) {Melee} {Ranged} {Rage}";
    const string Lump = "Idle(IE) Hide(YE) Attack(AT,AE) Hit(HE) Respawn(OnRespawnEnd) Die(XE)";

    static Cast Hero(string name, string notes, Creature figure) => new(name, notes, figure) { IsHero = true };
    static string Numbered(string name, int count, string events) => string.Join(' ', Enumerable.Range(0, count).Select(i => $"{name}:{i}{events}"));

    const string Walk = "Idle~(IdleEnd) IdleSpecial Run~(OnStepWalk,OnStepWalk)=sprint", Backwards = "BackwardsRun~(OnStepWalk,OnStepWalk)";
    const string Flip = "Flip(OnInvulnerabilityEnd,OnFlipEnd)=roll", Blow = "Melee(AT,OnMeleeEnd)";

    static string Deaths(string mad = "OnDieEnd") => string.Join(' ', Enumerable.Range(0, 7).Select(i => $"Death:{i}({(i == 3 ? mad : "OnDieEnd")})={Ends[i]}"));
    static readonly string[] Ends = ["die", "dissolve", "burn", "mad", "poison", "freeze", "shock"]; // by the number of the death

    /// Those who stand, talk and sometimes walk away.
    static Cast[] People => [.. ((Townsman[])[Townsman.Pellam, Townsman.Ardenvell, Townsman.Oddy, Townsman.Ida, Townsman.Doughboy, Townsman.Tilly, Townsman.Boy, Townsman.Mother,
        Townsman.Archaeologist, Townsman.Priest, Townsman.Spirit, Townsman.Piper, Townsman.King, Townsman.Mourner, Townsman.Conductor, Townsman.Sister, Townsman.SisterWithUmbrella]).Select(it => new Cast(it.Name.ToLowerInvariant(),
        "Idle~(OnIdleEnd) IdleSpecial Move~ Talk~=talk Hit(HE) IsDead=die" + (it == Townsman.Boy ? " Run~ Special=special" : it == Townsman.Archaeologist ? " Special=special" : it == Townsman.Priest ? " Cast(OnCastEnd)" : it == Townsman.Ardenvell ? " TurnLeft=special TurnRight=special" : it == Townsman.King ? " Open=cast ActiveIdle=special IsOpen~=idle" : ""), it))];

    public static readonly Cast[] All =
    [
        Hero("detective", $"{Walk} {Backwards} Fire(OnShootEnd) IsReload~=reload {Flip} {Blow}=punch Throw(OnThrowTrigger) {Deaths()}", new Detective()),
        Hero("professor", $"{Walk} {Backwards} Fire(OnShootEnd) IsReload~=reload Drop(OnThrowTrigger)=throw SuperShot(OnShot,OnShootEnd)=shoot {Deaths()}", new Professor()),
        Hero("witch", $"{Walk} {Backwards} Fire(OnShootEnd) Cast@30 {Deaths()}", new Witch()),
        Hero("thief", $"{Walk.Replace("Run", "Run@36")} {Flip} {Blow} Throw(OnThrow,OnThrowEnd) EnterSmoke(OnAnimationEnd)=vanish {Deaths()}", new Thief()),
        Hero("ghoulpc", $"{Walk.Replace("Run", "Run@35")} {Flip} {Blow} Melee:0(AT,OnMeleeEnd) Melee:2(AT,OnMeleeEnd)=heavy Melee:3(AT,OnMeleeEnd)=heavy Roar {Deaths("OnTransformationEnd")}", new Tull()),
        new("newcultistmelee", $"B {Melee} {Rage}", new CultistMelee()) { Pace = 1.4f },
        new("newcultistrifle", $"B {Melee} RangedAttack(AT,RE) {Rage}", new CultistRifle()) { Pace = 1.2f },
        new("newcultistshotgun", $"B {Melee} RangedAttack(AT,RE) {Rage}", new CultistShotgun()) { Pace = 1.25f },
        new("newcultistgunner", $"B {Melee} RangedAttack~(RE)=barrage Rage(RageFireTrigger,RageFireTrigger,RageFireTrigger,GE)", new CultistGunner()) { Pace = .9f },
        new("newcultistflamethrower", $"B RangedAttack(AT,RE) {Rage}", new CultistFlamethrower()) { Pace = 1.15f },
        new("newcultistmage", $"B {Melee} {Spell}", new CultistMage()) { Pace = 1.25f },
        new("cultistturret", string.Join(' ', Enumerable.Range(0, 16).Select(i => $"IdleSector:{i}(AnimEnd)=aim{i} FireSector:{i}~(FireTrigger,FireEnd)=volley{i}")) + " Die(OnStartExplode,DE)", new Turret()),
        new("lurkermachinegun", $"B {Melee} RangedAttack~(RE)=barrage {Rage}", new LurkerMachineGun()) { Pace = .85f },
        new("lurkerpick", $"B {Melee} Rage(LanternOff,LanternOn,GE)", new LurkerPick()) { Pace = 1.35f },
        new("lurkerrifle", $"B {Melee} RangedAttack(AT,RE) {Rage}", new LurkerRifle()) { Pace = 1.2f },
        new("porter", $"B {Rage}=special", Townsman.Porter),
        new("alchemist", $"B {Melee} {Spell} {Throw}", new Alchemist()) { Pace = 1.15f },
        new("tillinghast", $"B RangedAttack(AT,RE) {Spell} {Rage}", new Tillinghast()) { Pace = 1.1f },
        new("cultistdagontrident", $"B {Melee} Rage(AT,GE)", new CultistTrident()) { Pace = 1.3f },
        new("detectiveenemy", $"B {Melee} RangedAttack(AT,RE) {Throw}", new Understudy(new Detective())) { Pace = 1.5f },
        new("professorenemy", "B RangedAttack(AT,RE)", new Understudy(new Professor())) { Pace = 1.3f },
        new("thiefenemy", $"B {Melee} Ranged(AT,AE) EnterInvis(OnAnimEnd)=sink", new Understudy(new Thief())) { Pace = 1.8f },
        new("witchenemy", $"B {Spell} {Throw}", new Understudy(new Witch())) { Pace = 1.35f },
        new("newslime", $"{Slime} Die(DE)", new AcidSlime(small: false)),
        new("newminislime", $"{Slime} Die(DE)", new AcidSlime(small: true)),
        new("midminishoggoth", $"{Slime} Die(XE)", new Shoggoth(.8f, Ooze, Moss)),
        new("slug", $"{Slime} {Ranged} {Rage} Division(OnDivisionEnd) Death(XE)", new Slug()),
        new("shoggothgenerator", $"Idle(IE) {Spell} Hit(HE) Die(XE)", new SlimeMother()),
        new("newlump", Lump, new Lump(turret: false)),
        new("slimeturret", "Idle~ Respawn(SE) Attack~ Hit(HE) Hide(YE) Die(DE)", new Lump(turret: true)),
        new("parasite", Leech, new Parasite()) { Pace = 2f },
        new("slugparasite", Leech, new Leech()) { Pace = 1.4f },
        new("skeleton", $"{Buried} {Blows}", new Skeleton()) { Pace = 1.25f },
        new("slowzombie", $"{Buried} {Blows}", new Zombie()),
        new("fatzombie", $"{Buried} {Blows}", new FatZombie(bursts: true)),
        new("fatzombie2", $"{Buried} {Blows}", new FatZombie(bursts: false)),
        new("desertbug", $"Buried~ Spawn(SE) Idle~ Move~ Hit(HE) Die(D1,DE) {Melee} {Ranged} {Rage}", new DesertBug()) { Pace = 1.85f },
        new("zombiegenerator", "Idle~ Die(D1,DE)", new Crypt(onlyDoor: false)) { IsFront = true },
        new("zombiegeneratordoor", "Idle~ Opening!(OpenedTrigger)=rise Closing!(ClosedTrigger)=sink", new Crypt(onlyDoor: true)) { IsFront = true },
        new("flyinghead", "Idle~ Move~ Die(D1,DE)", new FlyingHead()),
        new("deadlight", "Idle~(IE) Move~ Die(D1,DE)", new DeadLight()),
        new("constructfast", $"B {Jump} {Rage} Headless=headless", new ConstructFast()) { Pace = 1.3f },
        new("constructmiddle", $"B {Melee} RangedAttack(AT,AE) {Rage}", new ConstructMiddle()) { Pace = .9f },
        new("golem", "Idle~ Move~ Melee1(AT,AE) Ranged(OnAttackBegin,AT,AE)=throw Die(D1,DE)", new Golem()) { Pace = .75f },
        new("ghoul", $"B {Melee} {Jump} {Rage}", new Ghoul(kind: 0)) { Pace = 1.6f },
        new("ghast", $"B {Melee} {Jump} {Rage}", new Ghoul(kind: 1)) { Pace = 1.2f },
        new("wildghoul", $"B {Melee} {Jump} {Roar} {Rage}", new Ghoul(kind: 2)) { Pace = 1.4f },
        new("zoogfighter", $"B {Jump} {Rage}", new Zoog(mage: false)) { Pace = 1.8f },
        new("zoogmage", $"B {Spell} {Rage}", new Zoog(mage: true)) { Pace = 1.5f },
        new("goognormal", $"B {Melee} {Roar} {Rage} Defence~=idle", new Goog()) { Pace = .8f },
        new("serpentmelee", $"B {Melee} {Rage}", new SerpentGuard()),
        new("serpentmage", $"B {Spell}", new SerpentMage()),
        new("salamandra", $"B {Melee} {Ranged}", new Salamander()) { Pace = 1.3f },
        new("wyvern", "B Attack1(AT,AE)=shoot Attack2(AT,AE)=shoot", new Wyvern()),
        new("flyingpolyp", "B", new Polyp()),
        new("meteorite", "Rest~=still Idle~ Move~ Hit(HE) Die(D1,DE)", new Meteorite()),
        new("migo", $"B {Melee} {Ranged} {Rage}", new MiGo(chief: false)),
        new("insects", "B Attack~(AT)", new Swarm()),
        new("twistedmount", Mount, new Mount(hunter: false)),
        new("nighthunter", Mount, new Mount(hunter: true)),
        new("rat", $"B {Melee} {Rage} Spawn(SE)", new Rat()) { Pace = 2.1f },
        new("brownjenkin", $"B {Melee} {Rage} Spawn(SE)", new BrownJenkin()) { Pace = 2.25f },
        new("ratgenerator", "Idle~ Open!(OnOpenEnd)=rise Close!(OnCloseEnd)=sink", new RatHole()) { IsFront = true },
        new("spider", $"B Jump(JumpStart,AT,OnJumpEnd) Ranged(AT,AE) {Melee} {Rage} Explosion(D1,DE)", new Spider()) { Pace = 2.1f },
        new("whitemonkey", $"B {Rage} Melee1(AT,AE) Melee2(AT,AE) Ranged(OnAttackBegin,AT,AE)=throw", new WhiteMonkey()) { Pace = 1.7f },
        new("environmentunit", $"Idle~(IE) Move~ Hit(HE) Die(D1,DE) {Rage}", new Bird(Steel, Bone, .7f)),
        new("wanderingunit", "Move~(Step) Idle~", new Pet(dog: false)),
        new("starspawn", $"B {Melee} {Jump} {Ranged} {Rage}", new StarSpawn(dentist: false)) { Pace = .75f },
        new("darkyoung", $"B {Rage} Melee1(AT,AE) Melee2(AT,AE) {Ranged} Thorns(AT,AE)", new DarkYoung()) { Pace = .8f },
        new("elderthing", $"B {Rage} Ranged~(AT)", new ElderThing()) { Pace = 1.2f },
        new("dog", "Move~(Step) Idle~", new Pet(dog: true)),
        new("crow", "Idle~ Move~ Hit(HE) Die(D1,DE) Fly~ Rage(GE)", new Bird(Night, Night, .62f)),
        new("penguin", "Move~(Step) Idle~", new Bird(Night, Bone, .9f, penguin: true)),
        new("worm", "Idle~(IE) Up(OnUp)=rise Down(OnDown)=sink Move~ Melee(AT,AE) Ranged~(AT,AE) Hit(HE) Die(D1,DE)", new Worm()),
        new("cthulhu", "Idle~=stage0 Stage:1~=stage1 Stage:2~=stage2 Stage:3~=stage3 Stage:4~=stage4 Stage:5~=stage5 Next(ReturnCameraToPlayer)=turnover Shogot(FinshKillCthulhu)=die", new SleepingCthulhu()) { IsFront = true },
        new("tsathoggua", "Idle~ State:0(EndSpecialAnim)=stage0 State:1(EndSpecialAnim)=stage1 State:2(EndSpecialAnim)=stage2 State:3(EndSpecialAnim)=stage3", new Toad()) { IsFront = true },
        new("azathoth", "Idle~ Show!=rise Look=roar Out=sink", new Azathoth()) { IsFront = true },
        new("cultistnpc", "Idle~=kneel StandUp(SpawnEnemy)=standup", new Kneeler()),
        new("witchunlock", "Idle~=lie Up(UpEnd)=getup RunDownstairs~=run UpIdle~=idle Run~", new Witch()),
        new("testenemy", "Idle(IE) Hit(HE) Die(D1,DE)", new StrawMan()),
        new("bossshoggoth", "Buried~ Spawn(OnSpawnStart,SE) Idle(IE) Death(XE)", new CisternBoss()) { IsFront = true },
        new("bossshoggotheye", "Grow(SE)=rise Idle~ Death(XE)", new CisternPart(eye: true)) { IsFront = true },
        new("bossshoggothmouth", "Grow(SE)=rise Idle~ Death(XE)", new CisternPart(eye: false)) { IsFront = true },
        new("tentacle", "Idle(IE) Spawn(SE) Attack(AT,AE) Death(XE)", new FloorTentacle(Ooze, Blood, 1.1f)),
        new("shubniggurath", "Idle~ Special~=cast Laugh~=roar Cry~=rage", new Goddess(Goddess.Layer.Body)) { IsFront = true },
        new("shubniggurathtree", "Idle~ Special~=cast Laugh~=roar Cry~=rage", new Goddess(Goddess.Layer.Tree)) { IsFront = true },
        new("shubniggurathback", "Idle~ Special~=cast Laugh~=roar Cry~=rage", new Goddess(Goddess.Layer.Back)) { IsFront = true },
        new("shubniggurathclips", "Sleep~=still Awake!(OnFullyAppear)=rise Die(OnFullyDied)", new Goddess(Goddess.Layer.All)) { IsFront = true },
        new("dagon", "State:0~=idle State:1~=roar State:2~=idle WakeUp!(ReturnToPlayer)=cast Turn!(UnlockPriest)=melee IsAroused!(EndPlayerGameOver)=melee Die(FinishDie)", new DrownedProphet()) { IsFront = true },
        new("shubniggurathheart", "Idle(IE) Die(D1,DE)", new Heart()),
        new("zombiebossoctopus", $"B {Rage} {Melee} {Ranged}", new ZombieOctopus()) { Pace = .7f },
        new("zombiebossspider", $"B Respawn(OnAnimStart,OnAnimEnd) {Rage} {Melee} Ranged1~(AT,AE) Ranged2~(AT,AE)", new ZombieSpider()) { Pace = 1.15f },
        new("castro", $"B {Rage} {Melee} RangedAttack(AT,RE) {Throw} {Spell}", new Castro()) { Pace = 1.1f },
        new("eldrichhorror", $"B {Roar} {Melee} {Ranged}", new EldritchHorror()) { Pace = .75f },
        new("starspawnboss", $"B {Melee} {Jump} {Ranged} {Rage}", new StarSpawn(dentist: true)) { Pace = .7f },
        new("cthulhuavatar", $"{Avatar} {Melee} {Spell} {Rage} Spell1(CT,CE)", new CthulhuAvatar(host: false)) { Pace = .55f },
        new("cthulhuavatarboss", $"{Avatar} {Melee} {Spell} {Rage} Spell1(CT,CE)", new CthulhuAvatar(host: true)) { Pace = .55f },
        new("dagonavatar", $"{Avatar} {Melee} Attack2Start(Phase1End)=sink Attack2End(Phase2Start,AT,Phase2End)=rise {Rage} Spell1(CT,CE)", new DagonAvatar(porter: false)) { Pace = .7f },
        new("dagonavatarboss", $"{Avatar} {Melee} Attack2Start(Phase1End)=sink Attack2End(Phase2Start,AT,Phase2End)=rise {Rage} Spell1(CT,CE)", new DagonAvatar(porter: true)) { Pace = .75f },
        new("nyarlathotepavatar", $"{Avatar} Attack1Start(PhaseOneEnd)=throw Attack1End(AT,PhaseTwoEnd)=melee Attack2Start(OnSpellPrepareEnd)=cast Attack2End(OnSpellCastEnd)=cast {Rage} Spell1(CT,CE)", new NyarlathotepAvatar(mother: true)) { Pace = .6f },
        new("nyarlathotepavatarboss", $"{Avatar} Attack1Start(PhaseOneEnd)=throw Attack1End(AT,PhaseTwoEnd)=melee Attack2Start(OnSpellPrepareEnd)=cast Attack2End(OnSpellCastEnd)=cast {Rage} Spell1(CT,CE)", new NyarlathotepAvatar(mother: false)) { Pace = .6f },
        new("shubniggurathavatar", $"{Avatar} {Melee} Attack2Start~=run Attack2End(AT,AE)=heavy {Rage} {Roar}", new ShubAvatar(ewe: false)) { Pace = .6f },
        new("shubniggurathavatarboss", $"{Avatar} {Melee} Attack2Start~=run Attack2End(AT,AE)=heavy {Rage} {Roar}", new ShubAvatar(ewe: true)) { Pace = .6f },
        new("blackpharaoh", "B Spell1(CT,CE) Spell2(CT,CE)", new BlackPharaoh()) { Pace = 1.15f },
        new("cassilda", $"B {Spell}", new Cassilda()),
        new("beelzebeth", $"B {Ranged} Spell1(CT,CE) {Rage}", new Beelzebeth()) { Pace = .7f },
        new("spiderboss", $"B Jump(JumpStart,AT,OnJumpEnd) Ranged(AT,AE) {Melee} {Roar} Spell1(CT,CE) Explosion(D1,DE)", new SpiderQueen()) { Pace = .8f },
        new("bigshoggoth", $"{Slime} Attack2(AT,AE)=shoot Division(OnDivisionEnd) Death(XE)", new Shoggoth(1.8f, Violet, Gold)),
        new("constructbig", $"B {Melee} Ranged(AT,AE) AOE(AT,AE) {Rage}", new ConstructBig()) { Pace = .6f },
        new("grophkeh", $"B {Numbered("Melee", 3, "(AT,AE)")} {Ranged} AOE(AT,AE)", new GrophKeh()) { Pace = .9f },
        new("serpentbig", $"B {Melee} MeleeHeavy(AT,AE) {Rage}", new SerpentQueen()) { Pace = .8f },
        new("migoboss", $"Transform(OnTransformEnd)=rise Idle~ Move~ Hit(HE) Die(D1,DE) {Melee} {Ranged} {Rage}", new MiGo(chief: true)),
        new("magiccreature", $"B Attack1(FireAttackTrigger,IceAttackTrigger,AE) Attack2(FireAttackTrigger,IceAttackTrigger,AE) Attack3(FireAttackTrigger,IceAttackTrigger,AE) {Rage}", new FireAndIce()) { Pace = .7f },
        new("tentacletrap", "Idle~(OnIdleEnd) Appear(OnAppear)=rise Disappear(OnDisappear)=sink Hit:1(OnHitDamagePlayer,OnHitEnd)=melee Hit:2(OnHitDamagePlayer,OnHitEnd)=melee Hit:3(OnHitDamagePlayer,OnHitEnd)=melee Hit:4(OnHitDamagePlayer,OnHitEnd)=melee", new FloorTentacle(Violet, Pale, .75f)),
        // Pellam House: the same kinds in other clothes, for templates that want them
        new("footman", $"B {Melee} {Rage}", new Footman()) { Pace = 1.4f },
        new("cook", $"B {Melee} RangedAttack(AT,RE) {Rage}", new Cook()) { Pace = 1.25f },
        new("gamekeeper", $"B {Melee} RangedAttack(AT,RE) {Rage}", new Gamekeeper()) { Pace = 1.2f },
        new("pellamrifle", $"B {Melee} RangedAttack(AT,RE) {Rage}", new Host()) { Pace = 1.2f },
        new("butler", $"B RangedAttack(AT,RE) {Rage}", new Butler()) { Pace = .95f },
        new("dinnerguest", $"B {Melee} {Rage} IsDead=die", new DinnerGuest(lady: false)) { Pace = 1.4f },
        new("dinnerlady", $"B {Melee} {Rage} IsDead=die", new DinnerGuest(lady: true)) { Pace = 1.4f },
        .. People,
        new("beeeggstrapunit", "Idle~ Activate=die", new Eggs(bees: true)),
        new("parasiteeggstrapunit", "Idle~ Activate=die", new Eggs(bees: false)),
    ];
}
