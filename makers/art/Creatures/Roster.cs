using Art.World;
using static Art.Palette;

namespace Art.Creatures;

/// One sheet of the game: its name, its clips in the notation of ClipNotes, and who is drawn.
public sealed record Cast(string Name, string Notes, Creature Figure)
{
    public IReadOnlyList<Clip> Clips => field ??= [.. ClipNotes.Read(Notes).Select(Fit)];

    Clip Fit(Clip it) => Figure.Going(it.Motion) is { Ground: > 0 } gait ? it with { Ground = gait.Ground * Figure.Size }
        : it.Motion == "idle" && Figure is Hovering ? it with { Frames = 2 * it.Frames, Fps = 2 * it.Fps } // wings never rest
        : it with { GoesOut = !IsHero && ClipNotes.FallsDown(it.Motion) };

    /// Heroes are seen from four sides, what stands still only from the front, all others from left and right.
    public bool IsHero { get; init; }
    public bool IsFront { get; init; }
    public IReadOnlyList<Facing> Facings(Clip clip) => IsHero ? [Facing.Right, Facing.Left, Facing.Down, Facing.Up] : IsFront ? [Facing.Down]
        : clip.Ground > 0 && Figure.Size < 1.6f ? [Facing.Right, Facing.Left, Facing.RightUp, Facing.LeftUp, Facing.RightDown, Facing.LeftDown] : [Facing.Right, Facing.Left];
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

    const string Walk = "Idle~(IdleEnd) IdleSpecial Run~(OnStepWalk,OnStepWalk)=sprint", Backwards = "BackwardsRun~(OnStepWalk,OnStepWalk) LeftRun~(OnStepWalk,OnStepWalk)=left RightRun~(OnStepWalk,OnStepWalk)=right";
    const string Flip = "Flip(OnInvulnerabilityEnd,OnFlipEnd)=roll", Blow = "Melee(AT,OnMeleeEnd)";

    static string Deaths(string mad = "OnDieEnd") => string.Join(' ', Enumerable.Range(0, 7).Select(i => $"Death:{i}({(i == 3 ? mad : "OnDieEnd")})={Ends[i]}"));
    static readonly string[] Ends = ["die", "dissolve", "burn", "mad", "poison", "freeze", "shock"]; // by the number of the death

    /// Those who stand, talk and sometimes walk away.
    static Cast[] People => [.. ((Townsman[])[Townsman.Pellam, Townsman.Ardenvell, Townsman.Oddy, Townsman.Ida, Townsman.Doughboy, Townsman.Tilly, Townsman.Boy, Townsman.Mother,
        Townsman.Archaeologist, Townsman.Haddad, Townsman.Priest, Townsman.Spirit, Townsman.Piper, Townsman.King, Townsman.Goodman, Townsman.Conductor, Townsman.Sister, Townsman.SisterWithUmbrella, Townsman.Pickman, Townsman.Immaculata]).Select(it => new Cast(it.Name.ToLowerInvariant(),
        "Idle~(OnIdleEnd) IdleSpecial Move~=walk Talk~=talk Hit(HE) IsDead=die" + (it == Townsman.Boy ? " Run~ Special=special" : it == Townsman.Archaeologist ? " Special=special" : it == Townsman.Priest ? " Cast(OnCastEnd)" : it == Townsman.Ardenvell || it == Townsman.Haddad ? " TurnLeft=special TurnRight=special" : it == Townsman.Pickman ? " Run~ Doll~=still" : it == Townsman.King ? " Open=cast ActiveIdle=special IsOpen~=idle" : ""), it))];

    public static readonly Cast[] All =
    [
        Hero("detective", $"{Walk} {Backwards} Fire(OnShot,OnShootEnd) IsReload~=reload {Flip} {Blow}=punch Throw(OnThrowTrigger) {Deaths()}", new Detective()),
        Hero("professor", $"{Walk} {Backwards} Fire(OnShot,OnShootEnd) IsReload~=reload Drop(OnThrowTrigger)=lay SuperShot(OnShot,OnShootEnd)=blast {Deaths()}", new Professor()),
        Hero("witch", $"{Walk} {Backwards} Fire(OnShot,OnShootEnd) Cast@30 {Deaths()}", new Witch()),
        Hero("thief", $"{Walk} {Flip} {Blow} Throw(OnThrow,OnThrowEnd) EnterSmoke(OnAnimationEnd)=vanish {Deaths()}", new Thief()),
        Hero("ghoulpc", $"{Walk} {Flip} {Blow} Melee:0(AT,OnMeleeEnd) Melee:2(AT,OnMeleeEnd)=heavy Melee:3(AT,OnMeleeEnd)=heavy Roar {Deaths("OnTransformationEnd")}", new Tull()),
        new("newcultistmelee", $"B {Melee} {Rage}", new CultistMelee()),
        new("newcultistrifle", $"B {Melee} RangedAttack(AT,RE) {Rage}", new CultistRifle()),
        new("newcultistshotgun", $"B {Melee} RangedAttack(AT,RE) {Rage}", new CultistShotgun()),
        new("newcultistgunner", $"B {Melee} RangedAttack~(RE)=barrage Rage(RageFireTrigger,RageFireTrigger,RageFireTrigger,GE)", new CultistGunner()),
        new("newcultistflamethrower", $"B RangedAttack(AT,RE) {Rage}", new CultistFlamethrower()),
        new("newcultistmage", $"B {Melee} {Spell}", new CultistMage()),
        new("cultistturret", string.Join(' ', Enumerable.Range(0, 16).Select(i => $"IdleSector:{i}(AnimEnd)=aim{i} FireSector:{i}~(FireTrigger,FireEnd)=volley{i}")) + " Die(OnStartExplode,DE)", new Turret()),
        new("lurkermachinegun", $"B {Melee} RangedAttack~(RE)=barrage {Rage}", new LurkerMachineGun()),
        new("lurkerpick", $"B {Melee} Rage(LanternOff,LanternOn,GE)", new LurkerPick()),
        new("lurkerrifle", $"B {Melee} RangedAttack(AT,RE) {Rage}", new LurkerRifle()),
        new("porter", $"B {Rage}=special", Townsman.Porter),
        new("expeditionrifle", $"B {Melee} RangedAttack(AT,RE) {Rage}", Townsman.ExpeditionRifle),
        new("expeditiongunner", $"B {Melee} RangedAttack~(RE)=barrage Rage(RageFireTrigger,RageFireTrigger,RageFireTrigger,GE)", Townsman.ExpeditionGunner),
        new("expeditionmage", $"B {Melee} {Spell}", Townsman.ExpeditionMage),
        new("footlessking", $"B {Rage}=special", new FootlessKing()),
        new("alchemist", $"B {Melee} {Spell} {Throw}", new Alchemist()),
        new("tillinghast", $"B RangedAttack(AT,RE) {Spell} {Rage}", new Tillinghast()),
        new("cultistdagontrident", $"B {Melee} Rage(AT,GE)", new CultistTrident()),
        new("detectiveenemy", $"B {Melee} RangedAttack(AT,RE) {Throw} Flip(OnFlipEnd)=roll", new Understudy(new Detective())),
        new("professorenemy", "B RangedAttack(AT,RE)", new Understudy(new Professor())),
        new("thiefenemy", $"B {Melee} Ranged(AT,AE) EnterInvis(OnAnimEnd)=vanish Flip(OnFlipEnd)=roll", new Understudy(new Thief())),
        new("witchenemy", $"B {Spell} {Throw}", new Understudy(new Witch())),
        new("newslime", $"{Slime} Die(DE)", new AcidSlime(small: false)),
        new("newminislime", $"{Slime} Die(DE)", new AcidSlime(small: true)),
        new("midminishoggoth", $"{Slime} Die(XE)", new Shoggoth(.8f, Ooze, Moss)),
        new("slug", $"{Slime} {Ranged} {Rage} Division(OnDivisionEnd) Death(XE)", new Slug()),
        new("shoggothgenerator", $"Idle(IE) {Spell} Hit(HE) Die(XE)", new SlimeMother()),
        new("newlump", Lump, new Lump(turret: false)),
        new("slimeturret", "Idle~ Respawn(SE) Attack~ Hit(HE) Hide(YE) Die(DE)", new Lump(turret: true)),
        new("parasite", Leech, new Parasite()),
        new("slugparasite", Leech, new Leech()),
        new("skeleton", $"{Buried} {Blows}", new Skeleton()),
        new("slowzombie", $"{Buried} {Blows}", new Zombie()),
        new("fatzombie", $"{Buried} {Blows}", new FatZombie(bursts: true)),
        new("fatzombie2", $"{Buried} {Blows}", new FatZombie(bursts: false)),
        new("desertbug", $"Buried~ Spawn(SE) Idle~ Move~ Hit(HE) Die(D1,DE) {Melee} {Ranged} {Rage}", new DesertBug()),
        new("zombiegenerator", "Idle~ Die(D1,DE)", new Crypt(onlyDoor: false)) { IsFront = true },
        new("zombiegeneratordoor", "Idle~ Opening!(OpenedTrigger)=rise Closing!(ClosedTrigger)=sink", new Crypt(onlyDoor: true)) { IsFront = true },
        new("flyinghead", "Idle~ Move~ Die(D1,DE)", new FlyingHead()),
        new("deadlight", "Idle~(IE) Move~ Die(D1,DE)", new DeadLight()),
        new("constructfast", $"B {Jump} {Rage} Headless=headless", new ConstructFast()),
        new("constructmiddle", $"B {Melee} RangedAttack(AT,AE) {Rage}", new ConstructMiddle()),
        new("golem", "Idle~ Move~ Melee1(AT,AE) Ranged(OnAttackBegin,AT,AE)=throw Die(D1,DE)", new Golem()),
        new("ghoul", $"B {Melee} {Jump} {Rage}", new Ghoul(kind: 0)),
        new("ghast", $"B {Melee} {Jump} {Rage}", new Ghoul(kind: 1)),
        new("wildghoul", $"B {Melee} {Jump} {Roar} {Rage}", new Ghoul(kind: 2)),
        new("zoogfighter", $"B {Jump} {Rage}", new Zoog(mage: false)),
        new("zoogmage", $"B {Spell} {Rage}", new Zoog(mage: true)),
        new("goognormal", $"B {Melee} {Roar} {Rage} Defence~=idle", new Goog()),
        new("serpentmelee", $"B {Melee} {Rage}", new SerpentGuard()),
        new("serpentmage", $"B {Spell}", new SerpentMage()),
        new("salamandra", $"B {Melee} {Ranged}", new Salamander()),
        new("wyvern", "B Attack1(AT,AE)=shoot Attack2(AT,AE)=shoot", new Wyvern()),
        new("flyingpolyp", "B Ranged(AT,AE)", new Polyp()),
        new("meteorite", "B Rest~=still Ranged(AT,AE)", new Meteorite()),
        new("migo", $"B {Melee} {Ranged} {Rage}", new MiGo(chief: false)),
        new("insects", "B Attack~(AT)", new Swarm()),
        new("twistedmount", Mount, new Mount(hunter: false)),
        new("nighthunter", Mount, new Mount(hunter: true)),
        new("rat", $"B {Melee} {Rage} Spawn(SE)", new Rat()),
        new("brownjenkin", $"B {Melee} {Rage} Spawn(SE)", new BrownJenkin()),
        new("ratgenerator", "Idle~ Open!(OnOpenEnd)=rise Close!(OnCloseEnd)=sink", new RatHole()) { IsFront = true },
        new("spider", $"B Jump(JumpStart,AT,OnJumpEnd) Ranged(AT,AE) {Melee} {Rage} Explosion(D1,DE)", new Spider()),
        new("whitemonkey", $"B {Rage} Melee1(AT,AE) Melee2(AT,AE) Ranged(OnAttackBegin,AT,AE)=throw", new WhiteMonkey()),
        new("environmentunit", $"Idle~(IE) Move~ Hit(HE) Die(D1,DE) {Rage}", new Bird(Steel, Bone, .7f)),
        new("wanderingunit", "Move~(Step) Idle~", new Pet(dog: false)),
        new("starspawn", $"B {Melee} {Jump} {Ranged} {Rage}", new StarSpawn(dentist: false)),
        new("darkyoung", $"B {Rage} Melee1(AT,AE) Melee2(AT,AE) {Ranged} Thorns(AT,AE)", new DarkYoung()),
        new("elderthing", $"B {Rage} {Ranged}", new ElderThing()),
        new("dog", "Move~(Step) Idle~", new Pet(dog: true)),
        new("crow", "Idle~ Move~ Hit(HE) Die(D1,DE) Fly~ Rage(GE)", new Bird(Night, Night, .62f)),
        new("penguin", "Move~(Step) Idle~", new Bird(Night, Bone, .9f, penguin: true)),
        new("worm", "Idle~(IE) Up(OnUp)=rise Down(OnDown)=sink Move~ Melee(AT,AE) Ranged~(AT,AE) Hit(HE) Die(D1,DE)", new Worm()),
        new("cthulhu", "Idle~=stage0 Stage:1~=stage1 Stage:2~=stage2 Stage:3~=stage3 Stage:4~=stage4 Stage:5~=stage5 Next(ReturnCameraToPlayer)=turnover Shogot(FinshKillCthulhu)=die", new SleepingCthulhu()) { IsFront = true },
        new("tsathoggua", "Idle~ State:0(EndSpecialAnim)=stage0 State:1(EndSpecialAnim)=stage1 State:2(EndSpecialAnim)=stage2 State:3(EndSpecialAnim)=stage3", new Toad()) { IsFront = true },
        new("cultistnpc", "Idle~=kneel StandUp(SpawnEnemy)=standup", new Kneeler()),
        new("shubniggurathpriestnpc", "Idle~(IE)=kneel Cast(OnCastEnd)=kneel Die(D1,DE)", new Kneeler()),
        new("witchunlock", "Idle~=lie Up(UpEnd)=getup RunDownstairs~=run UpIdle~=idle Run~", new Witch()),
        new("testenemy", "Idle(IE) Hit(HE) Die(D1,DE)", new StrawMan()),
        new("bossshoggoth", "Buried~ Spawn(OnSpawnStart,SE) Idle(IE) Death(XE)", new CisternBoss()) { IsFront = true },
        new("bossshoggotheye", "Grow(SE)=rise Idle~ Death(XE)", new CisternPart(eye: true)) { IsFront = true },
        new("bossshoggothmouth", "Grow(SE)=rise Idle~ Death(XE)", new CisternPart(eye: false)) { IsFront = true },
        new("tentacle", "Idle(IE) Spawn(SE) Attack(AT,AE) Death(XE)", new FloorTentacle(Ooze, Blood, 1.1f)),
        new("dagon", "State:0~=idle State:1~=roar State:2~=idle WakeUp!(ReturnToPlayer)=cast Turn!(UnlockPriest)=melee IsAroused!(EndPlayerGameOver)=melee Die(FinishDie)", new DrownedProphet()) { IsFront = true },
        new("shubniggurathheart", "Idle(IE) Die(D1,DE)", new Heart()),
        new("zombiebossoctopus", $"B {Rage} {Melee} {Ranged}", new ZombieOctopus()),
        new("zombiebossspider", $"B Respawn(OnAnimStart,OnAnimEnd) {Rage} {Melee} Ranged1~(AT,AE) Ranged2~(AT,AE)", new ZombieSpider()),
        new("castro", $"B {Rage} {Melee} RangedAttack(AT,RE) {Throw} {Spell}", new Castro()),
        new("eldrichhorror", $"B {Roar} {Melee} {Ranged}", new EldritchHorror()),
        new("starspawnboss", $"B {Melee} {Jump} {Ranged} {Rage}", new StarSpawn(dentist: true)),
        new("cthulhuavatar", $"{Avatar} {Melee} {Spell} {Rage} Spell1(CT,CE)", new CthulhuAvatar(host: false)),
        new("cthulhuavatarboss", $"{Avatar} {Melee} {Spell} {Rage} Spell1(CT,CE)", new CthulhuAvatar(host: true)),
        new("dagonavatar", $"{Avatar} {Melee} Attack2Start(Phase1End)=sink Attack2End(Phase2Start,AT,Phase2End)=rise {Rage} Spell1(CT,CE)", new DagonAvatar(porter: false)),
        new("dagonavatarboss", $"{Avatar} {Melee} Attack2Start(Phase1End)=sink Attack2End(Phase2Start,AT,Phase2End)=rise {Rage} Spell1(CT,CE)", new DagonAvatar(porter: true)),
        new("nyarlathotepavatar", $"{Avatar} Attack1Start(PhaseOneEnd)=throw Attack1End(AT,PhaseTwoEnd)=melee Attack2Start(OnSpellPrepareEnd)=cast Attack2End(OnSpellCastEnd)=cast {Rage} Spell1(CT,CE)", new NyarlathotepAvatar(mother: true)),
        new("nyarlathotepavatarboss", $"{Avatar} Attack1Start(PhaseOneEnd)=throw Attack1End(AT,PhaseTwoEnd)=melee Attack2Start(OnSpellPrepareEnd)=cast Attack2End(OnSpellCastEnd)=cast {Rage} Spell1(CT,CE)", new NyarlathotepAvatar(mother: false)),
        new("shubniggurathavatar", $"{Avatar} {Melee} Attack2Start~=run Attack2End(AT,AE)=heavy {Rage} {Roar}", new ShubAvatar(ewe: false)),
        new("shubniggurathavatarboss", $"{Avatar} {Melee} Attack2Start~=run Attack2End(AT,AE)=heavy {Rage} {Roar}", new ShubAvatar(ewe: true)),
        new("blackpharaoh", "B Spell1(CT,CE) Spell2(CT,CE)", new BlackPharaoh()),
        new("cassilda", $"B {Spell}", new Cassilda()),
        new("beelzebeth", $"B {Ranged} Spell1(CT,CE) {Rage}", new Beelzebeth()),
        new("spiderboss", $"B Jump(JumpStart,AT,OnJumpEnd) Ranged(AT,AE) {Melee} {Roar} Spell1(CT,CE) Explosion(D1,DE)", new SpiderQueen()),
        new("bigshoggoth", $"{Slime} Attack2(AT,AE)=shoot Division(OnDivisionEnd) Death(XE)", new Shoggoth(1.8f, Violet, Gold)),
        new("constructbig", $"B {Melee} Ranged(AT,AE) AOE(AT,AE) {Rage}", new ConstructBig()),
        new("grophkeh", $"B {Numbered("Melee", 3, "(AT,AE)")} {Ranged} AOE(AT,AE)", new GrophKeh()),
        new("serpentbig", $"B {Melee} MeleeHeavy(AT,AE) {Rage}", new SerpentQueen()),
        new("migoboss", $"Transform(OnTransformEnd)=rise Idle~ Move~ Hit(HE) Die(D1,DE) {Melee} {Ranged} {Rage}", new MiGo(chief: true)),
        new("magiccreature", $"B Attack1(FireAttackTrigger,IceAttackTrigger,AE) Attack2(FireAttackTrigger,IceAttackTrigger,AE) Attack3(FireAttackTrigger,IceAttackTrigger,AE) {Rage}", new FireAndIce()),
        new("tentacletrap", "Idle~(OnIdleEnd) Appear(OnAppear)=rise Disappear(OnDisappear)=sink Hit:1(OnHitDamagePlayer,OnHitEnd)=melee Hit:2(OnHitDamagePlayer,OnHitEnd)=melee Hit:3(OnHitDamagePlayer,OnHitEnd)=melee Hit:4(OnHitDamagePlayer,OnHitEnd)=melee", new FloorTentacle(Violet, Pale, .75f)),
        // Pellam House: the same kinds in other clothes, for templates that want them
        new("footman", $"B {Melee} {Rage}", new Footman()),
        new("cook", $"B {Melee} RangedAttack(AT,RE) {Rage}", new Cook()),
        new("gamekeeper", $"B {Melee} RangedAttack(AT,RE) {Rage}", new Gamekeeper()),
        new("pellamrifle", $"B {Melee} RangedAttack(AT,RE) {Rage}", new Host()),
        new("butler", $"B RangedAttack(AT,RE) {Rage}", new Butler()),
        new("dinnerguest", $"B {Melee} {Rage} IsDead=die", new DinnerGuest(lady: false)),
        new("dinnerlady", $"B {Melee} {Rage} IsDead=die", new DinnerGuest(lady: true)),
        .. Enumerable.Range(0, 6).Select(i => new Cast($"queuer{i}", "Idle~ Move~=walk", new Innsmouth.Waiting(i))),
        new("hotelguest", $"B {Melee} {Rage}", new Innsmouth.Waiting(1, indoors: true, spoon: true)),
        new("hotellady", $"B {Melee} {Rage}", new Innsmouth.Waiting(2, indoors: true, spoon: true)),
        new("netmender", "Idle~(OnIdleEnd) IdleSpecial Talk~=talk", new Innsmouth.NetMender()),
        // parishes: they stand and talk, until somebody says the wrong word
        .. from it in (Townsman[])[Townsman.Mourner, Townsman.Caroller, Townsman.CarolSinger, Townsman.Buckled, Townsman.Goodwife] select new Cast(it.Name.ToLowerInvariant(), $"B IdleSpecial Talk~=talk IsDead=die {Melee} {Rage}", it),
        new("musket", $"B IdleSpecial Talk~=talk IsDead=die {Melee} RangedAttack(AT,RE) {Rage}", Townsman.Musket),
        // The three other beginnings
        new("fadedservant", $"B {Melee} {Rage}", new FadedServant()),
        new("stagehand", $"B {Melee} {Rage}", new Stagehand()),
        new("usher", $"B {Melee} {Rage}", new Usher()),
        new("fiddler", $"B {Melee} {Rage}", new PitPlayer(conducts: false)),
        new("maestro", $"B {Melee} {Spell}", new PitPlayer(conducts: true)),
        new("fireman", $"B {Melee} RangedAttack(AT,RE) {Rage}", new Fireman()),
        new("dragonfront", $"B RangedAttack(AT,RE) {Rage}", new Pantomime(isFront: true)),
        new("dragonback", $"B {Melee} {Rage}", new Pantomime(isFront: false)),
        // R'lyeh: those who work there
        new("librarian", $"B {Melee} {Jump} {Ranged} {Rage}", new StarSpawn(dentist: false, reads: true)),
        new("nursemaid", $"B {Melee} RangedAttack~(RE)=barrage Rage(RageFireTrigger,RageFireTrigger,RageFireTrigger,GE)", new Nursemaid()),
        new("paperswarm", "B Attack~(AT)", new Swarm(ofPaper: true)),
        new("motherrind", $"B {Melee} {Jump} {Roar} {Rage}", new MotherRind()),
        .. People,
        new("beeeggstrapunit", "Idle~ Activate=die", new Eggs(bees: true)),
        new("parasiteeggstrapunit", "Idle~ Activate=die", new Eggs(bees: false)),
    ];
}
