/*
 * Builds the figures for a cave of bats and for a star-nosed mole, with the costumes and the sign
 * that go with them. Models pairs names with builders, which join simple solids, colour them and
 * return a Toy: either a tree of named parts or one plain solid. A part gives its parent's name
 * and an offset from it, and parents are added before their children. Numbered parts hold no solid
 * and only mark places. Add changes the solid it is called on, which is why loops can drop its
 * result.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 293 and 294: bats who have overslept, and the mole's cousin, whose nose is a star.</summary>
public sealed class CaveDwellers : Chapter
{
    /// <summary>
    /// The sign needs a lambda because its builder takes arguments. It calls StarOnBoard once for
    /// either picture, since Put changes a solid in place and a shared star would collect both the
    /// cross and the tick.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("bat-cave", Kind.Hanging, BatCave) { Finest = .46f, Look = Look.Revue },
        new("bat-cloak", Kind.Hanging, BatCloak) { Finest = .4f, Look = Look.Revue },
        new("night-slippers", Kind.Hanging, Slippers) { Finest = .4f, Look = Look.Revue },
        new("star-nose", Kind.Hanging, StarNose) { Finest = .56f, Look = Look.Revue },
        new("breath-sign", Kind.Thing, () => Placards.HeldByHare(1.1f, (StarOnBoard().Size(.72f, .72f, 1)
            .Put(Placards.Again(), 0, .06f, 1.3f).Put(Placards.Cross(), .36f, -.32f, .6f), 1.1f), (StarOnBoard()
            .Put(Cheese(), 0, -.36f, .45f).Put(Placards.Sight(), 0, .1f, 1.1f).Put(Placards.Tick(), .36f, -.32f, .65f), 1.1f)))
            { Finest = .56f },
        new("pit-cart", Kind.Hanging, PitCart) { Finest = .5f, Look = Look.Revue },
    ];

    // ---------------------------------------------------------------- 293: those who have overslept

    /// <summary>
    /// A dark arch, out of which all bats leave in one "crowd", but for the "sleepers" at its ceiling. "1" to "3" hang at the feet of three
    /// flocks, and "4" to "6" fly by themselves. It says "move bats-crowd", "bats-ducks" or "bats-late", and stands on the ground.
    /// </summary>
    static Toy BatCave()
    {
        const string rock = "#8a8197", moss = "#7d8f86", night = "#2c2740";
        var rim = new HoleRim(new(0, 1.2f), new(1.62f, 2.3f), new(0, .9f), new(2.95f, 3.55f), .9f, .86f);
        var s = rim.Skin(60).Felt(rock, .9f).Add(Egg(2.3f, 3, .04f, 36).Move(0, 1, -.5f).Felt(night, .5f));
        // Angles count from the top, so eighteen stones from -115 to 114.5 degrees leave the
        // ground free. i * 3 % 4 runs 0, 3, 2, 1, which makes the row look uneven without any
        // chance in it.
        for (int i = 0; i < 18; i++) s.Add(Egg(.3f, .2f, .12f, 10).Turn(0, 0, i * 50)
            .Move(rim.At(i * 13.5f - 115, .34f + .13f * (i * 3 % 4))).Felt(i % 3 == 0 ? moss : i % 3 == 1 ? "#9a91a6" : "#7a7188", .9f));
        foreach (int x in new[] { -1, 1 }) s.Add(Tube(.03f, .03f, 6, 1, rim.At(x * 66, .3f),
            rim.At(x * 66, .3f) + P(x * -.06f, .1f, .24f)).Metal(Brass), Ball(.12f,
            14).Move(rim.At(x * 66, .3f) + P(x * -.06f, .02f, .3f)).Glow(Lamp));
        var toy = new Toy().Part("cave", "", P(0, 0, 0), s, SwallowedHill.Thread(P(-3.3f, .05f, 1.6f), P(-1.8f, .05f, 1.9f),
            P(-.7f, .06f, 1.4f), P(-.2f, .06f, .6f), P(.1f, .06f, -.4f)));
        // "bat1" to "bat3" are joints without a solid: a flock and its number are both placed from
        // one, so they keep together. "4" to "6" are placed from the cave instead.
        for (int i = 1; i <= 3; i++)
        {
            var flock = new Solid();
            // The index tilts the five bats by -20, 11, 2, -7 and -16 degrees. It also sets each
            // one .05 further forward, because their wings overlap and would otherwise lie in one
            // plane.
            foreach (var (k, (x, y)) in new[] { (-.6f, .1f), (-.3f, .42f), (.05f, .05f), (.34f, .44f), (.66f, .12f) }.Index())
                flock.Add(Bat(k + i).Turn(0, 0, k * 31 % 40 - 20).Move(x, y, .05f * k));
            toy.Part($"bat{i}", "cave", P((i - 2) * 1.6f, 3, 1.2f)).Part($"flock{i}", $"bat{i}", P(0, -.3f, 0), flock)
                .Part($"{i}", $"bat{i}", P(0, -.5f, 0)).Part($"{i + 3}", "cave", P((i - 2) * 1.7f, 2, 1.3f));
        }
        // all the others, from far inside up to whoever watches
        var crowd = new Solid();
        for (int i = 0; i < 44; i++)
        {
            // t runs from 0 for the first bat to exactly 1 for the last, and takes the size from
            // .35 to 1.45 and the depth from -.3 to 1.2. Steps of 2.4 radians, about 137.5
            // degrees, keep the bats from lining up in spokes. Squaring t below makes the path
            // rise slowly at first and then bend to the left.
            float t = i / 43f, a = i * 2.4f, wide = .25f + .75f * t;
            crowd.Add(Bat(i).Turn(0, 0, i * 47 % 50 - 25).Size(.35f + 1.1f * t).Move(-1.3f * t * t + wide * Cos(a), .4f + 3.6f * t * t
                + .7f * wide * Sin(a), -.3f + 1.5f * t));
        }
        toy.Part("crowd", "cave", P(0, 0, 0), crowd);
        // and some who haven't heard anything
        var sleepers = new Solid();
        for (int i = 0; i < 2; i++) sleepers.Add(Sleeper().Size(1.15f).Move(.5f + .6f * i, 3.3f - .3f * i, -.1f));
        for (int i = 0; i < 3; i++) sleepers.Add(SwallowedHill.Snore(Snow).Size(.7f + .3f * i).Move(.4f + .38f * i, .55f + .12f * i, .1f));
        return toy.Part("sleepers", "cave", P(0, 0, 0), sleepers);
    }

    /// <summary>
    /// Felt comes before the eyes are added, so it colours body, wings and ears and leaves the eyes
    /// glowing. The number only picks one of three colours by its remainder: 0 and 3 look alike.
    /// </summary>
    static Solid Bat(int number) => Egg(.09f, .11f, .08f, 12).Add(Cut([new(.05f, .02f), new(.2f, .17f), new(.42f, .09f), new(.3f, .01f),
        new(.26f, -.08f), new(.15f, -.03f)], .02f, .005f).Mirror(), Cut([new(-.07f, .07f), new(-.01f, .09f), new(-.06f, .2f)], .02f, .004f)
        .Mirror()).Felt(number % 3 == 0 ? "#b9a4e6" : number % 3 == 1 ? "#9d86d2" : "#cdbcf2", .7f)
        .Add(Ball(.025f, 8).Move(.035f, .03f, .07f).Mirror().Glow("#ffe08a"));

    /// <summary>Somebody who hangs by his feet, folded up, in a nightcap.</summary>
    static Solid Sleeper() => Limb(P(.06f, 0, 0), P(.06f, -.2f, 0), .025f, .025f, 6).Mirror().Paint(Ink)
        .Add(Egg(.22f, .42f, .2f, 24).Move(0, -.5f, 0).Felt("#8f7cc0", .7f),
        Egg(.11f, .36f, .1f, 16).Turn(0, 0, 8).Move(.11f, -.52f, .13f).Mirror().Felt("#6b5a96", .7f),
        Ball(.21f, 24).Move(0, -.98f, .04f).Felt("#c3b4e2", .8f), Tube(.02f, .02f, 6, 1, P(-.06f, -.95f, 0), P(-.11f, -.99f, 0),
        P(-.16f, -.95f, 0)).Move(0, 0, .25f).Mirror().Paint(Ink),
        Lathe(24, .02f, (0, 0), (.215f, 0), (.16f, .24f), (.05f, .5f), (0, .52f)).Turn(0, 0, 172).Move(0, -1.06f, .03f)
        .Felt("#e8534a", .6f), Ringlet(.2f, .05f, 24, 8).Turn(0, 90).Add(Ball(.08f, 14).Move(.07f, -.52f, 0)).Move(0, -1.08f, .03f)
        .Felt(Cream, .8f));

    /// <summary>Wings of a bat on a string, for those who hope that nobody notices.</summary>
    static Toy BatCloak()
    {
        var wing = Cut([new(.1f, .1f), new(.34f, .36f), new(.78f, .3f), new(.62f, .14f), new(.64f, -.02f), new(.46f, .02f),
            new(.4f, -.14f), new(.24f, -.04f), new(.1f, -.12f)], .03f, .008f).Felt("#5b5176", .6f).Add(Tube(.016f, .01f, 5, 1,
            P(.1f, .08f, .02f), P(.34f, .35f, .02f), P(.76f, .3f, .02f)).Felt("#2c2740", .6f));
        // The string already crosses the middle, from -.12 to .12, so it is added after Mirror has
        // made the second wing.
        return wing.Mirror().Add(Tube(.014f, .014f, 5, 1, P(-.12f, .06f, .02f), P(0, 0, .06f), P(.12f, .06f, .02f)).Paint(Cream));
    }

    /// <summary>Slippers and a nightcap, for whoever had to leave in a hurry. One eye is open.</summary>
    static Toy Slippers()
    {
        var s = Lathe(16, .02f, (0, 0), (.22f, 0), (.12f, .2f), (.03f, .34f), (0, .34f)).Turn(0, 0, -14).Move(0, .4f, 0)
            .Felt("#8fa3c9", .6f).Add(Ball(.06f, 10).Move(.1f, .75f, 0).Felt(Cream, .9f), Band(.17f, .24f, .38f, .46f).Felt(Cream, .9f));
        // The pupil is set .03 in front of the white, or it would be swallowed by it. The closed
        // eye is a line that sags in the middle.
        s.Add(Egg(.075f, .085f, .03f, 14).Move(-.09f, .2f, .21f).Paint(Snow),
            Egg(.035f, .045f, .02f, 10).Move(-.08f, .19f, .24f).Paint(Ink), Tube(.014f, .014f, 6, 1, P(.04f, .19f, .22f),
            P(.1f, .16f, .23f), P(.16f, .19f, .22f)).Paint(Ink));
        foreach (int x in new[] { -1, 1 }) s.Add(Egg(.09f, .06f, .15f, 14).Move(x * .11f, -.08f, .1f).Felt("#c98f9c", .8f),
            Ball(.035f, 8).Move(x * .11f, -.02f, .2f).Felt(Cream, .9f),
            Limb(P(x * .11f, 0, .02f), P(x * .11f, -.06f, .04f), .03f, .03f, 6).Felt("#a296b8", .8f));
        return s;
    }

    // ---------------------------------------------------------------- 294: the mole's cousin

    /// <summary>
    /// The mole's cousin has a nose like a star, with "1" to "6" on its rays; "7" to "10" swing past it with a piece of cheese, and "11" and "12" are on his ears. He sits on the ground, behind
    /// a rail.
    /// </summary>
    static Toy StarNose()
    {
        const string velvet = "#6a6180", deep = "#554d69", pink = "#eba3ad", rose = "#d98593";
        var s = Egg(2.3f, 2.45f, 1.2f, 60).Move(0, 1.75f, -1.15f).Felt(velvet, .9f)
            .Add(Egg(1.25f, 1, .7f, 40).Move(0, 2.2f, -.35f).Felt("#776e8e", .9f), Tube(.62f, .4f, 30, .4f, P(0, 2.3f, -.1f),
            P(0, 2.32f, .4f), P(0, 2.33f, .78f)).Felt("#837999", .9f));
        for (int i = 0; i < 30; i++)
        {
            // The angle counts clockwise from the top, hence Sin for x and Cos for y. Turn counts
            // the other way and needs the minus to keep a tuft pointing outwards. For i = 5 that
            // is 60 degrees: x 1.84, y 2.88, turned by -60.
            float a = i * 12 * Angles.Degree;
            s.Add(Egg(.13f, .3f, .09f, 10).Turn(0, 0, -i * 12).Move(2.12f * Sin(a), 1.75f + 2.26f * Cos(a), -.86f)
                .Felt(i % 2 == 0 ? deep : velvet, .9f));
        }
        foreach (int x in new[] { -1, 1 })
        {
            // The hair on an ear ends at y 4.1, just below the places "11" and "12" at 4.3, so
            // they have to be moved together.
            s.Add(Egg(.3f, .34f, .14f, 20).Move(x * 1.4f, 3.72f, -.62f).Felt(deep, .9f),
                Egg(.18f, .2f, .08f, 16).Move(x * 1.4f, 3.7f, -.52f).Felt(rose, .7f),
                Limb(P(x * 1.4f, 3.8f, -.5f), P(x * 1.4f, 4.1f, -.45f), .009f, .009f, 5).Paint(Cream));
            // hands like shovels
            var hand = Egg(.5f, .36f, .26f, 26).Felt(pink, .7f);
            for (int k = 0; k < 5; k++) hand.Add(Tube(.09f, .03f, 10, 1, P((k - 2) * .19f, -.16f, .12f), P((k - 2) * .25f, -.4f, .22f),
                P((k - 2) * .27f, -.58f, .22f)).Gloss(Cream, .3f));
            s.Add(hand.Turn(0, 0, x * 14).Move(x * 1.95f, .95f, .1f));
            for (int k = -1; k <= 1; k++) s.Add(Limb(P(x * .5f, 2.2f + k * .1f, .42f), P(x * 1.35f, 2.3f + k * .26f, .5f), .012f, .006f, 5)
                .Paint("#cfc7dc"));
        }
        // his heap, and the rail that runs past it
        for (int i = 0; i < 15; i++) s.Add(Egg(.5f + .08f * (i % 3), .3f + .06f * (i * 2 % 3), .42f, 12)
            .Move(-3 + i * .43f, .06f, .1f + .14f * (i % 2)).Felt(i % 3 == 0 ? "#7d6552" : i % 3 == 1 ? "#8f7560" : "#6f5847", .9f));
        foreach (int k in new[] { 0, 1 }) s.Add(Box(7, .05f, .05f, .01f).Move(0, .12f, 2.3f + k * .4f).Metal(Steel));
        for (int i = 0; i < 15; i++) s.Add(Box(.14f, .06f, .62f, .015f).Move(-3.1f + i * .44f, .06f, 2.5f).Wood(Walnut));
        var toy = new Toy().Part("mole", "", P(0, 0, 0), s);
        toy.Part("eyes", "mole", P(0, 3.28f, .02f), Eyes(.58f, .16f),
            Egg(.2f, .05f, .06f, 12).Turn(0, 0, -12).Move(.6f, .3f, 0).Mirror().Felt(deep, .9f));
        toy.Part("cheeks", "mole", P(0, 1.5f, -.1f), Ball(.62f, 34).Move(1.02f, 0, 0).Mirror().Felt("#d97f92", .8f));
        var star = Ball(.36f, 30).Size(1, 1, .7f).Felt(pink, .7f)
            .Add(Egg(.075f, .1f, .04f, 14).Move(.12f, 0, .24f).Mirror().Felt("#8d4456", .7f));
        // A ray is built upright, up to .98, and then turned by a sixth of a circle per step. The
        // next loop puts "1" to "6" at the same angles, 1.02 out and so just past the tips; a
        // change to one needs the same in the other.
        for (int i = 0; i < 6; i++) star.Add(Tube(.17f, .11f, 14, 1, P(0, .24f, 0), P(0, .62f, .03f), P(0, .98f, .02f)).Turn(0, 0, -i * 60)
            .Felt(i % 2 == 0 ? pink : "#e393a0", .7f));
        toy.Part("star", "mole", P(0, 2.34f, .95f), star);
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "star", P(1.02f * Sin(i * 60 * Angles.Degree),
            1.02f * Cos(i * 60 * Angles.Degree), .15f));
        // The part's origin is the upper end of the rope, so turning the part swings the cheese
        // like a pendulum. The rope ends at -6.9, just inside the cheese, whose top is at -6.86.
        var cheese = Limb(P(0, 0, 0), P(0, -6.9f, 0), .025f, .025f, 6).Felt("#a5845f", .8f)
            .Add(Cheese().Move(0, -7.2f, 0),
            Limb(P(-.9f, -7.44f, 0), P(.9f, -7.44f, 0), .025f, .025f, 6).Wood(Walnut));
        toy.Part("cheese", "mole", P(0, 8.2f, 1.45f), cheese);
        // The places get x -.84, -.41, .41 and .84 along the bar. The inner two are under the
        // cheese, which reaches .52 to either side, and so hang .14 lower.
        for (int i = 0; i < 4; i++) toy.Part($"{i + 7}", "cheese", P(i < 2 ? -.84f + i * .43f : .41f + (i - 2) * .43f,
            -7.44f - (i is 1 or 2 ? .14f : 0), .08f));
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "11" : "12", "mole", P(x * 1.4f, 4.3f, -.45f));
        return toy;
    }

    /// <summary>
    /// The slab is .34 thick and centred, so its front is at z .17, where the three holes are set.
    /// They are joined first, so that one Paint colours them and not the cheese.
    /// </summary>
    static Solid Cheese() => Cut([new(-.52f, -.2f), new(.52f, -.2f), new(.5f, .02f), new(-.05f, .34f), new(-.52f, .02f)], .34f, .03f, .03f)
        .Gloss("#efc45a", .4f).Add(Egg(.1f, .08f, .03f, 14).Move(-.22f, -.06f, .17f).Add(Egg(.07f, .06f, .03f, 12).Move(.1f, .08f, .17f),
        Egg(.08f, .06f, .03f, 12).Move(.34f, -.1f, .17f)).Paint("#cf9c38"));

    /// <summary>His nose on a board.</summary>
    static Solid StarOnBoard()
    {
        var s = Disc(.12f, .08f, .01f, 24).Paint("#e5788c");
        // A plate goes .29 from the middle, past the end of its ray at .24. Rays and plates count
        // their angles in opposite directions, but with steps of 60 degrees both land on the same
        // six spots.
        for (int i = 0; i < 6; i++) s.Add(Placards.Line(.045f, "#e5788c", (0, 0), (0, .24f)).Turn(0, 0, i * 60))
            .Put(Placards.Plate(), .29f * Sin(i * 60 * Angles.Degree), .29f * Cos(i * 60 * Angles.Degree), .22f);
        return s.Move(0, .08f, 0);
    }

    /// <summary>A cart from a mine, and a lamp for whoever sits in it.</summary>
    static Toy PitCart()
    {
        // The lamp isn't joined to the cart: at y .86 it is well above the tub, whose edge is at
        // .34, to leave room for somebody sitting there.
        var s = Cut([new(-.42f, 0), new(.42f, 0), new(.52f, .34f), new(-.52f, .34f)], .56f, .03f, .03f).Metal("#7d8791", .6f)
            .Add(Box(1.08f, .05f, .62f, .015f).Move(0, .34f, 0).Metal(Steel),
            Lathe(14, .01f, (0, 0), (.09f, 0), (.07f, .08f), (0, .08f)).Turn(0, 90).Move(0, .86f, .22f).Metal(Brass),
            Ball(.065f, 12).Move(0, .86f, .31f).Glow(Lamp));
        foreach (int x in new[] { -1, 1 }) s.Add(Disc(.12f, .06f, .015f, 20).Move(x * .28f, -.04f, .3f).Metal(Steel),
            Disc(.05f, .08f, .01f, 12).Move(x * .28f, -.04f, .31f).Metal(Brass),
            Box(.05f, .3f, .02f, .006f).Move(x * .3f, .17f, .29f).Metal(Steel));
        return s;
    }
}
