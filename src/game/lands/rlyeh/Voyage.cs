using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Things on the ship that help the hero: a bunk to sleep in, a band that pays him, a shopkeeper in a diving suit, and a towel that is an altar.
/// </summary>
public static class Voyage
{
    public static readonly Template
        MadeBunk = new("Rlyeh/MadeBunk", it =>
        {
            it.BeUsable(Props.Solid("rlyeh", "made_bunk", 2.6f, 0.9f, front: 0.45f));
            var sleep = All(ChangeStats("Health+1000"),
                Do(() => PlayerManager.instancePlayer!.inventory.money -= PlayerManager.instancePlayer.inventory.money / 4),
                Sound("effects/pulse"), Line((HeroType.Professor, Texts.ISleptBeautifully), (HeroType.Ghoul, Texts.AllOfUsSlept)), Save());
            it.Asks(Talk(Texts.BunkMadeUp, "", Texts.HospitalCornersAHotBrick,
                Answer(Texts.LieDownForAMoment, Do(() => UIFade.SimpleFadeInOut(() => sleep.RunAt(it)))).Ends(),
                Answer(Texts.NotInTheseBoots)));
        }),

        Triangle = new("Rlyeh/Triangle", it =>
        {
            it.BeUsable(Props.Solid("rlyeh", "triangle", 0.3f));
            MissingTriangle triangle = new();
            triangle.paid = All(it.MarkDone(restore: () => triangle.isPaid = true, "TrianglePaid"), Drop(money: 60), Line(Texts.TubaCoughsUpAnEnvelope));
            it.Add(triangle);
        }),

        /// <summary>
        /// Captain Moss, who sells things. A hero who has heard the captain's wife in <see cref="WellOfVoices"/> tells him, and gets chocolate.
        /// </summary>
        CaptainMoss = new("Sellers/CaptainMoss", it =>
        {
            RlyehProps.DivingSuit.Extend(it);
            it.Add<SpriteOutline>();
            it.Add(new Seller { goods = () => Goods.Common("Moss", "moss", Texts.CaptainMoss, greeting: Texts.GoldSinks) });
            int[] says = [Texts.WipeYourFeetItsWetOut, Texts.LostIn87TradeHasPickedUp, Texts.GoldSinks, Texts.IfYouSeeMyWife];
            int next = 0;
            bool isOrdered = false, isTold = false;
            it.WhenSwitched(WellOfVoices.Coal, () => isOrdered = true);
            var thanks = Later(1.6f, it.Says(Texts.TwoSacksThenSheIsKeeping));
            var told = All(it.MarkDone(restore: () => isTold = true, "MossTold"), Drop(items: "Chocolate"), thanks);
            var near = it.AddChild("Near", new(0, -1.3f));
            near.Add(new CircleCollider { Radius = 2, IsTrigger = true });
            near.Add(new QuestTriggerHelper
            {
                timeOut = 6, OnEnter = () =>
                {
                    if (isOrdered && !isTold)
                    {
                        isTold = true;
                        told.RunAt(near);
                    }
                    else
                    {
                        it.Says(says[next % says.Length]).Run();
                        next++;
                    }
                },
            });
        }),

        /// <summary>A clean towel that works as an altar: it blesses the hero, and asks for nothing.</summary>
        AltarTowel = Altars.Kind("Altars/AltarTowel", "napkin", GlobalEffectName.OldOnesBlessing, name: Texts.CleanTowel).With(it =>
        {
            it.Get<SpriteRenderer>()!.Sprite = Sheet.Load("world/rlyeh").Sprites["towel_rail"];
            it.Get<Altar>()!.spent = Sheet.Load("world/rlyeh").Sprites["towel_rail"];
        });
}

/// <summary>A triangle beside a band. A hero who plays it on three breaths of the <see cref="Pulse"/> in a row is paid.</summary>
public sealed class MissingTriangle : Component, IInteractiveItem
{
    const int BeatsWanted = 3;
    const float Tolerance = 0.3f; // seconds

    public GamePlayEvent paid = null!;
    public bool isPaid;

    Pulse? pulse;
    int hits;
    double lastHitAt;

    public bool isActivate => isPaid; // true: cannot be used

    protected override void FirstFrame() => pulse = Pulse.Of(this);

    public void Use(UnitPlayer player)
    {
        SoundManager.PlayAt("effects/triangle", Position);
        if (pulse == null) return;
        if (pulse.toNearestBreath > Tolerance)
        {
            hits = 0;
            Line(Texts.CelloWinces).Run(this);
            return;
        }
        double sinceLastHit = Time.RealNow - lastHitAt;
        if (hits > 0 && sinceLastHit < 2 * Tolerance) return; // two presses on one beat count once
        bool isNextBeat = Math.Abs(sinceLastHit - pulse.period) < 2.5f * Tolerance;
        hits = isNextBeat ? hits + 1 : 1;
        lastHitAt = Time.RealNow;
        Blast.Show(HitEffects.Splinters, Position + new Vector2(0, 1));
        if (hits < BeatsWanted)
        {
            Line(Texts.DrumNods).Run(this);
            return;
        }
        isPaid = true;
        this.Outline(false);
        paid.Run(this);
    }
}
