/*
 * Builds one toy as a tree of named parts. Machine first makes the body, posts and belts as a
 * single fixed solid, then hangs sails, wheels, lifts and breakfast on it as parts with joints of
 * their own. The numbered discs and rings are children of the sails and wheels, so they go round
 * with them. Belt and Sails only make shapes; Machine decides where they go.
 */
using static System.MathF;
using static Models.HouseForSale;

namespace Models;

/// <summary>Level 370: what rattled all night. One sail turns all others, they turn the wheels, and all of it lifts a spoon.</summary>
public sealed class PerpetualMachine : Chapter
{
    public override IEnumerable<Model> Models => [new("perpetual-machine", Kind.Thing, Machine) { Finest = .5f }];

    /// <summary>
    /// Hubs seen from the front, for the middle and the right; the left comes from Mirror or a
    /// negated X. Posts, belts, pulleys and joints all read these, so they move together.
    /// </summary>
    static readonly Vector2 big = new(0, 3.72f), side = new(2.2f, 3.55f), wheel = new(1.62f, 1.72f);

    /// <summary>
    /// A machine with a proud face, 30 wide and 26 high. Discs "1" to "6" are on its sails, two on each mill, rings "7" to "12" on its wheels,
    /// "13" and "14" go up and down beside them. At its end
    /// are an "egg" and a "seat". It stands on the ground.
    /// </summary>
    static Toy Machine()
    {
        const string body = "#8a6f9c", dark = "#5d4c74", gold = "#d9b25f";
        var s = Box(1.5f, 1.5f, .7f, .16f).Move(0, 1.9f, -.1f).Paint(body).Add(Box(1.6f, .14f, .78f, .04f).Move(0, 1.2f, -.1f).Metal(Brass),
            Box(1.6f, .14f, .78f, .04f).Move(0, 2.6f, -.1f).Metal(Brass), Eyes(.32f, .23f).Move(0, 2.12f, .25f),
            Smile(.34f, .14f, .035f).Move(0, 1.62f, .28f), Egg(.13f, .08f, .04f, 14).Move(.54f, 1.72f, .24f).Mirror().Paint(Cheek),
            Tube(.045f, .03f, 8, 1, P(-.5f, 2.44f, .27f), P(-.32f, 2.53f, .29f), P(-.14f, 2.46f, .27f)).Mirror().Paint(Ink),
                Limb(P(0, 2.6f, -.1f), P(big.X, big.Y, -.2f), .13f, .09f, 12).Wood(Oak),
                Limb(P(.6f, 1.2f, -.1f), P(.9f, 0, -.1f), .09f, .08f, 10).Mirror().Wood(Oak),
            Limb(P(side.X, 0, -.3f), P(side.X, side.Y, -.3f), .07f, .06f, 10).Mirror().Wood(Oak),
                Limb(P(wheel.X, 0, -.2f), P(wheel.X, wheel.Y, -.2f), .06f, .06f, 10).Mirror().Wood(Oak));
        // belts from the middle to all others
        s.Add(Belt(big, side, .2f, .16f).Mirror(), Belt(side, wheel, .16f, .2f).Mirror());
        foreach (var at in new[] { big, side, wheel }) s.Add(Disc(.2f, .1f, .02f, 26).Move(at.X, at.Y, -.2f).Mirror().Metal(Brass));
        for (int i = 0; i < 3; i++) s.Add(Lathe(20, .02f, (0, 0), (.1f, 0), (.09f, .34f), (.15f, .44f), (0, .4f))
            .Move(-.5f + i * .5f, 2.64f,
            -.34f).Metal(i % 2 == 0 ? Brass : Steel));
        var toy = new Toy().Part("machine", "", P(0, 0, 0), s);
        (string Name, Vector2 At, float Length)[] mills = [("big", big, 1.22f),
            ("left", new(-side.X, side.Y), .86f), ("right", side, .86f)];
        foreach (var (i, (name, at, length)) in mills.Index())
        {
            toy.Part(name, "machine", P(at.X, at.Y, .06f), Sails(length, i == 0 ? "#d8302c" : "#b9c9c4", i == 0 ? "#d8302c" : dark));
            // One disc up and one down on opposite sails. The order of the mills sets the names:
            // "big" gets 1 and 2, "left" 3 and 4, "right" 5 and 6.
            for (int k = 0; k < 2; k++) toy.Part($"{i * 2 + k + 1}", name, P(0, (k == 0 ? 1 : -1) * (i == 0 ? .86f : .72f), .08f));
        }
        foreach (int x in new[] { -1, 1 })
        {
            string name = x < 0 ? "wheel1" : "wheel2";
            toy.Part(name, "machine", P(x * wheel.X, wheel.Y, .1f), Fittings.Gear(.6f, gold).Size(1, 1, .5f),
                Ringlet(.74f, .03f, 44, 6).Metal(Brass));
            // A third of a turn apart, starting at the top: 7 to 9 on the left wheel, 10 to 12 on
            // the right.
            for (int i = 0; i < 3; i++) toy.Part($"{(x < 0 ? 7 : 10) + i}", name, P(.7f * Sin(i * Tau / 3), .7f * Cos(i * Tau / 3), .12f));
            string lift = x < 0 ? "13" : "14";
            // The rod belongs to the machine and not to the lift, so it stays put when the
            // platform slides along it.
            toy.On("machine", Limb(P(x * 2.72f, 0, .1f), P(x * 2.72f, 2.6f, .1f), .03f, .03f, 8).Metal(Steel));
            toy.Part(lift, "machine", P(x * 2.72f, 1.1f, .26f), Box(.62f, .07f, .4f, .02f).Move(0, -.04f, 0).Paint(dark));
        }
        // breakfast
        s = Lid(.46f, .05f, 30).Move(0, .62f, 0).Wood(Oak).Add(Limb(P(0, 0, 0), P(0, .6f, 0), .06f, .05f, 10).Wood(Oak),
            Lid(.24f, .04f, 20).Move(0, .04f, 0).Wood(Oak),
            Lathe(22, .01f, (0, 0), (.11f, 0), (.05f, .06f), (.13f, .2f), (0, .16f)).Move(0, .62f,
            0).Paint("#7fa6a2"), Egg(.14f, .15f, .14f, 22).Move(0, .84f, 0).Keep(static p => p.Y < .9f).Paint("#f3e3c8"));
        toy.Part("breakfast", "machine", P(-.1f, 0, 1), s).Part("duck", "breakfast", P(0, .84f, 0),
            Ball(.1f, 18).Move(0, .12f, 0).Felt("#f6cf4e", .6f), Egg(.05f, .025f, .06f, 12).Move(0, .11f, .11f).Paint("#ee8b3a"),
            Ball(.018f, 8).Move(.045f, .16f, .085f).Mirror().Paint(Ink));
        // The egg is cut at .9, where the shell has its joint. There the egg is .14 * sqrt(1 -
        // (.06 / .15)²) = .128 wide from its middle, which is the shell's rim, so the two close
        // without a step.
        toy.Part("shell", "breakfast", P(0, .9f, 0),
            Lathe(22, .01f, (0, 0), (.128f, 0), (.1f, .06f), (.05f, .1f), (0, .11f)).Paint("#f3e3c8"));
        // The joint is at the handle's end. The bowl lies .76 further on, at x -.1 and z 1, right
        // above the egg, so turning the handle brings it down there.
        toy.Part("spoon", "machine", P(-.86f, 1.34f, 1), Limb(P(0, 0, 0), P(.66f, 0, 0), .025f, .02f, 8).Metal(Tin),
            Egg(.12f, .035f, .08f, 18).Move(.76f, -.01f, 0).Metal(Tin), Limb(P(0, 0, 0), P(0, 0, -.8f), .04f, .04f, 8).Metal(Brass),
            Disc(.1f, .08f, .02f, 20).Metal(Brass));
        return toy.Part("seat", "machine", P(.62f, .62f, .9f), Lid(.3f, .06f, 24).Paint("#b4566a"),
            Limb(P(0, 0, 0), P(0, -.62f, 0), .05f, .06f, 10).Wood(Oak));
    }

    static Solid Belt(Vector2 from, Vector2 to, float first, float last)
    {
        // A unit vector square to the belt's way, which sets its two runs apart by the radius at
        // each end. From big to side it is about (.08, 1), so they start .2 above and below the
        // hub. The two points must differ, or there is no direction to normalize.
        var across = Vector2.Normalize(new Vector2(from.Y - to.Y, to.X - from.X));
        var belt = new Solid();
        foreach (int x in new[] { -1, 1 }) belt.Add(Limb(P(from.X + x * across.X * first, from.Y + x * across.Y * first, -.2f),
            P(to.X + x * across.X * last, to.Y + x * across.Y * last, -.2f), .034f, .034f, 6));
        return belt.Paint("#d8302c");
    }

    static Solid Sails(float length, string cloth, string hub)
    {
        var s = Disc(.16f, .12f, .03f, 26).Paint(hub).Add(Ball(.07f, 12).Move(0, 0, .07f).Metal(Brass));
        for (int i = 0; i < 4; i++)
        {
            // The cloth lies to one side of the spar, from .31 to .93 of its length, with its
            // front just behind that of the slats, so they stay visible.
            var sail = Box(.05f, length, .04f, .01f).Move(0, length / 2,
                0).Wood(Oak).Add(Box(length * .26f, length * .62f, .02f, .006f).Move(length * .15f, length * .62f, -.01f).Felt(cloth, .5f));
            for (int k = 0; k < 3; k++) sail.Add(Box(length * .3f, .025f, .03f, .006f).Move(length * .14f, length * (.4f + k * .22f), 0)
                .Wood(Oak));
            // Turned only when complete: the spar's inner end is at the origin, so each quarter
            // turn swings the whole sail about the hub.
            s.Add(sail.Turn(0, 0, i * 90));
        }
        return s;
    }
}
