namespace Art.Creatures;

/// <summary>The members of the expedition in the desert, who are enemies.</summary>
public partial class Townsman
{
    public static readonly Cast
        ExpeditionRifle = Acts("Basic Melee RangedAttack Rage", new("ExpeditionRifle", new(Palette.Khaki, Lift: -.02f), new(Palette.Leather, Lift: .04f), (m, b) =>
        {
            SunHelmet(m, b);
            Goggles(m, b);
            // a luggage label
            m.Part().At(b.Chest).Limb(new(-.18f, .12f, .07f), new(.17f, .14f, -.22f), .032f, .032f, Palette.Leather)
                .Part().Box(new(-.10f, .17f, -.04f), new(.09f, .03f, .08f), new Material(Palette.Bone, Lift: .1f));
            m.Rifle(b);
        }, stance: Stance.Rifle, rest: new(HandR: new(.22f, .26f, -.02f), HandL: new(-.27f, .02f, -.42f), Aim: new(0, -.9f, .40f))
        {
            FootR = new(.12f, -.08f, 0), FootL = new(-.12f, .10f, 0), Lean = -.05f,
        }, strikes: "shove", rages: "stamp", falls: "spin")),
        ExpeditionGunner = Acts(clipNotes: "Basic Melee RangedAttack~(OnRangedAttackEnd)=barrage Rage(RageFireTrigger,RageFireTrigger,RageFireTrigger,OnRageEnd)",
            new("ExpeditionGunner", coat: new Material(Palette.Midnight, Lift: -.02f), hair: new Material(Palette.Flame, Lift: -.2f), (m, b) =>
        {
            // his handkerchief, with a knot in each corner
            m.Part(.02f).At(b.Head).Blob(new(0, -.01f, .15f), new(.19f, .19f, .08f), White);
            foreach (var (x, y) in new[] { (-.15f, -.13f), (.15f, -.13f), (-.15f, .13f), (.15f, .13f) }) m.Part().Ball(new(x, y, .14f), .04f, White);
            Beard(m, b, new Material(Palette.Flame, Lift: -.2f), .10f);
            m.Part(.05f).At(b.Hips).Blob(new(0, .06f, .14f), new(.23f, .18f, .17f), new Material(Palette.Midnight, Lift: -.02f));
            foreach (float s in (float[])[-1, 1]) m.Part().At(b.Chest).Limb(new(s * .11f, .14f, .10f), new(s * .10f, .20f, -.24f), .024f, .024f, Palette.Blood); // braces
            m.DrumGun(b);
        }, size: 1.08f, stance: Stance.Rifle, rest: new(HandR: new(.30f, .10f, -.36f), HandL: new(-.10f, .34f, .32f), Aim: new(0, .55f, -.85f))
        { // one hand at the gun, one over the eyes
            FootR = new(.15f, -.12f, 0), FootL = new(-.15f, .16f, 0), Lean = -.10f,
            Nod = -.08f
        }, strikes: "kick", rages: "ceiling", falls: "sit")),
        ExpeditionDigger = Acts(clipNotes: "Basic Melee Rage", new("ExpeditionDigger", coat: Palette.Skin, hair: new Material(Palette.Wood, Lift: -.04f), (m, b) =>
        {
            // without a coat
            m.Part(.04f).At(b.Chest).Blob(new(0, .01f, -.07f), new(.235f, .16f, .17f), White).Blob(new(0, .01f, -.24f), new(.20f, .145f, .14f), White);
            m.Part(.04f).At(b.Hips).Blob(new(0, 0, .07f), new(.21f, .16f, .20f), Palette.Felt); // his trousers
            // a kerchief
            m.Part(.03f).At(b.Head).Blob(new(0, -.02f, .08f), new(.205f, .205f, .15f), Palette.Teal)
                .Limb(new(0, -.19f, .04f), new(.05f, -.32f + b.Pose.Drag.Y * .3f, -.08f), .06f, .03f, Palette.Teal);
            m.Part().At(b.Held).Limb(new(0, -.42f, 0), new(0, .52f, 0), .026f, .024f, Palette.Wood)
                .Limb(new(-.07f, -.42f, 0), new(.07f, -.42f, 0), .024f, .024f, Palette.Wood)
                .Part().Box(new(0, .64f, 0), new(.17f, .28f, .05f), Palette.Steel);
        }, size: 1.04f, rest: new(HandR: new(.16f, .48f, .0f), HandL: new(-.06f, .46f, .02f), Aim: new(0, .22f, -1))
        {
            FootR = new(.12f, -.10f, 0), FootL = new(-.10f, .10f, 0), Lean = .22f, Nod = .05f,
        }, stance: Stance.Heavy, strikes: "sweep", rages: "pound", falls: "reach")),
        ExpeditionMage = Acts(clipNotes: "Basic Melee Cast", new("ExpeditionMage", coat: new Material(Palette.Blood, Lift: .02f), hair: Grey, (m, b) =>
        {
            Beard(m, b, Grey, .16f);
            m.CoatTails(b, new Material(Palette.Blood, Lift: .02f), hem: .20f, Palette.Ochre, wide: .16f);
            // an academic cap
            m.Part(.02f).At(b.Head).Cone(new(0, -.01f, .10f), new(0, -.01f, .22f), .19f, .17f, Black)
                .Part().At(b.Head.Move(0, 0, .23f).Turn(pitch: -.12f, yaw: .6f)).Box(default, new(.50f, .50f, .04f), new Material(Palette.Night, Lift: -.28f), round: 0)
                .Part().Limb(new(0, 0, .03f), new(.24f, .20f, .03f), .02f, .02f, Palette.Gold).Limb(new(.24f, .20f, .03f), new(.25f, .22f, -.16f), .025f, .035f, Palette.Gold);
            // a necklace
            m.Part().At(b.Chest).Limb(new(-.16f, .12f, .08f), new(.0f, .20f, -.10f), .014f, .014f, Palette.Gold)
                .Limb(new(.16f, .12f, .08f), new(.0f, .20f, -.10f), .014f, .014f, Palette.Gold)
                .Part().Ball(new(0, .21f, -.13f), .05f, new Material(Palette.Jade, Glow: .8f, Lift: .1f));
            m.HandGlow(b, Palette.Jade);
            // a pointer
            m.Part().At(b.Held).Limb(new(0, -.10f, 0), new(0, .62f, 0), .024f, .016f, Palette.Wood).Part().Limb(new(0, .60f, 0), new(0, .66f, 0), .024f, .024f, Palette.Bone);
        }, size: 1.02f, rest: new(HandR: new(.20f, -.24f, -.26f), HandL: new(-.18f, .44f, .30f), Aim: new(0, -.75f, .65f)) // one hand behind his back, the other explains
        {
            FootR = new(.09f, .04f, 0), FootL = new(-.09f, -.02f, 0), Lean = -.12f,
            Nod = -.06f
        }, strikes: "chop", rages: "dare", falls: "clutch"));
}
