/*
 * Builds toys and sign pictures for two jungle scenes out of simple solids. Models pairs names
 * with recipes, methods or lambdas that make a shape when they are called, so the list itself
 * builds nothing. A recipe shapes solids about their own origin, turns and moves them into place,
 * and joins them. Larger figures become a Toy, a tree of named parts whose positions count from
 * their parent, and parts without solids only mark places. The table of tips feeds both the
 * parrot's long feathers and his marks, and Reach and Arm share their claws.
 */
using static System.MathF;
using static Models.Jungle;

namespace Models;

/// <summary>Levels 221 and 222: a parrot says everything three times, and a sloth deals out the crockery.</summary>
public sealed class WorksJungle : Chapter
{
    /// <summary>
    /// The colours handed to Said after the first argument repeat those of the things shown before:
    /// the vase stands among shards in the plate's "#3f9fd8", the balloon among shards of plate and
    /// vase. Whoever changes the colour of the plate or the vase must change the shards too, or the
    /// story on the sign breaks.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("echo-sign", Kind.Thing, () => Placards.Held(1.15f, (Said(Placards.Plate("#3f9fd8").Put(Placards.Sight("#d8402c"), 0, 0, 1.2f)), 1),
            (Placards.Arrow().Size(.7f, .7f, 1), .55f), (Said(Placards.Vase("#d8402c"), "#3f9fd8"), 1),
            (Placards.Arrow().Size(.7f, .7f, 1), .55f), (Said(Placards.Balloon(), "#3f9fd8", "#d8402c"), 1))) { Finest = .56f },
        new("echo-parrot", Kind.Hanging, Parrot) { Finest = .56f },
        new("pig-pot", Kind.Hanging, PigPot) { Finest = .56f },
        new("sloth-sign", Kind.Thing, () => Placards.Held(1.05f,
            (Shelf().Put(Placards.Hourglass(), 0, .1f).Put(Placards.Cross(), .3f, -.24f, .6f), 1.05f),
            (Shelf().Put(Placards.Plate("#8a5fb0").Put(Placards.Sight(), 0, 0, 1.1f), 0, .08f, .85f).Put(Placards.Tick(), .3f, -.24f, .6f),
            1.1f))) {
            Finest = .56f },
        new("sloth-tree", Kind.Hanging, SlothTree) { Finest = .56f },
        new("sloth-reach", Kind.Hanging, Reach) { Finest = .56f },
        new("sloth-arm", Kind.Hanging, () => Arm(false)) { Finest = .56f },
        new("sloth-foot", Kind.Hanging, () => Arm(true)) { Finest = .56f },
        new("felt-book", Kind.Hanging, Book) { Finest = .56f },
        new("buds-board", Kind.Hanging, BudsBoard) { Finest = .36f },
    ];

    const string Green = "#7fae62", Yellow = "#e3cd92";

    // ---------------------------------------------------------------- 221: the parrot

    /// <summary>Where his six long feathers end, from left to right. What stands on a green one comes back.</summary>
    static readonly (float X, float Y, bool IsGreen)[] tips = [(-2.3f, 1.62f, true), (-1.9f, 3.02f, true), (-1.14f, 1.36f, false),
        (1.14f, 3.6f, true), (1.72f, 1.62f, true), (2.32f, 2.92f, false)];

    /// <summary>
    /// A parrot on a perch before the sun, with spread wings. His long feathers hold "1" to "6", from left to right; the third and the last are yellow. He stands on the
    /// ground.
    /// </summary>
    static Toy Parrot()
    {
        var sun = Disc(1.72f, .08f, .02f, 48).Move(0, 2.92f, -1.05f).Glow("#ffe7a8")
            .Add(Ringlet(1.86f, .035f, 48, 6).Move(0, 2.92f, -1.06f).Glow("#ffd98a"));
        // Sixteen rays, 22.5 degrees apart, go once round the sun. They are cut 2.02 from the
        // origin, just outside the ring, and turned there before they are moved up to the sun's
        // centre; moved first, they would swing round the ground instead. Even ones reach 2.44,
        // odd ones 2.28.
        for (int i = 0; i < 16; i++) sun.Add(Cut([new(-.14f, 2.02f), new(.14f, 2.02f),
            new(0, i % 2 == 0 ? 2.44f : 2.28f)], .06f, .01f, .03f).Turn(0, 0, i * 22.5f + 11).Move(0, 2.92f, -1.06f).Glow("#ffdf97"));
        var perch = Pot(.72f, .72f).Add(Limb(P(0, .6f, 0), P(0, 1.24f, 0), .12f, .1f, 14).Wood(Bole),
            Limb(P(-.95f, 1.26f, .05f), P(.95f, 1.26f, .05f), .09f, .09f, 14).Wood(Bark), Tuft(7, .95f, 150).Move(0, .66f, .12f),
            Tuft(6, .7f, 170, Deep, Moss).Move(0, .64f, .36f), Face(.3f).Move(0, .34f, .63f));
        // The part with the empty parent name is the root. "perch" comes first because the body
        // names it as its parent, and the head names the body in turn.
        var toy = new Toy().Part("perch", "", P(0, 0, 0), sun, perch);

        var body = Egg(.66f, .96f, .54f, 40).Move(0, 2.12f, 0).Felt(Green, .6f)
            .Add(Egg(.46f, .7f, .22f, 30).Move(0, 2, .38f).Felt("#c9d89c", .6f));
        for (int row = 0; row < 6; row++)
            for (int i = -2; i <= 2; i++)
            {
                // Odd rows are shifted by .085, half the spacing of .17, so that the feathers
                // overlap like tiles. "bulge" is 1 in the middle of the belly and falls to 0 at an
                // ellipse a little smaller than the belly's egg. Row 2, i = 0 gives x = -.0425, y
                // = 1.9 and a bulge of about .97.
                float x = i * .17f + (row % 2 - .5f) * .085f, y = 1.5f + row * .2f, bulge = 1 - x * x / .2f - (y - 2) * (y - 2) / .48f;
                // The limit drops feathers at or beyond the rim and also keeps the root from a
                // negative number: row 0, i = -2 has a bulge of about -.25 and is left out. The
                // root follows the round belly, so a bulge of .97 puts a feather at z = .59, near
                // the front.
                if (bulge > .08f) body.Add(Egg(.105f, .125f, .035f, 14).Move(x, y, .375f + .22f * Sqrt(bulge))
                    .Felt(row % 3 == 0 ? "#aebf7f" : row % 3 == 1 ? "#d3dda8" : "#bfce92", .6f));
            }
        // his tail, below the perch
        for (int i = -2; i <= 2; i++) body.Add(Leaf(1.5f - .14f * Abs(i), .34f, i % 2 == 0 ? Green : "#6f9d9b", 0).Turn(0, 0, 180 + i * 9)
            .Move(i * .1f, 1.5f, -.36f));
        // Three toes, mirrored for the other foot. They run from 1.3 down to 1.18 just in front of
        // the perch's bar, whose axis is at 1.26, so the bar and the toes must be moved together.
        for (int i = -1; i <= 1; i++) body.Add(Limb(P(.26f + i * .085f, 1.3f, .18f), P(.26f + i * .1f, 1.18f, .15f), .045f, .04f, 8)
            .Mirror().Felt("#b58e62"));
        // short feathers in three rows, then the long ones
        foreach (int side in new[] { -1, 1 })
        {
            var shoulder = P(side * .42f, 2.62f, -.1f);
            // A leaf grows upwards, and the sign of "side" turns it outwards, here from 38 to 146
            // degrees away from upright. The small step in z keeps overlapping leaves from lying
            // in one plane. The two rows that follow are shorter and lie further forward, so that
            // the roots of the longer ones are covered.
            for (int i = 0; i < 10; i++) body.Add(Leaf(1.72f - .05f * Abs(i - 5), .44f, i % 2 == 0 ? "#6b9570" : "#76a078", 0)
                .Turn(0, 0, -side * (38 + i * 12)).Move(shoulder + P(0, 0, -.1f - .006f * i)));
            for (int i = 0; i < 8; i++) body.Add(Leaf(1.12f, .38f, i % 2 == 0 ? "#8fb873" : "#a0c583", 0).Turn(0, 0, -side * (42 + i * 14))
                .Move(shoulder + P(0, 0, .02f - .005f * i)));
            for (int i = 0; i < 6; i++) body.Add(Leaf(.7f, .34f, i % 2 == 0 ? Green : "#94bd78", .1f).Turn(0, 0, -side * (48 + i * 17))
                .Move(shoulder + P(0, 0, .12f - .005f * i)));
        }
        foreach (var (x, y, isGreen) in tips)
        {
            // The root of a long feather lies on the same side as its tip. A tip with x = 0 would
            // have Sign 0 and grow from the middle of the chest.
            var from = P(Sign(x) * .5f, 2.56f, .04f);
            // Atan2 gets x before y because the angle counts from upright, the way a leaf grows,
            // and not from the x axis. For the tip (1.14, 3.6) the way from (.5, 2.56) is (.64,
            // 1.04): 1.22 long at 31.6 degrees to the right, hence the minus sign in the turn.
            float along = (P(x, y, 0) - P(from.X, from.Y, 0)).Length(), angle = Atan2(x - from.X, y - from.Y) * 180 / PI;
            // The leaf reaches .2 past the tip. The little plank is .07 thick and centred .035
            // below y, which makes y its upper face, the height at which the marks are set further
            // down.
            body.Add(Leaf(along + .2f, .4f, isGreen ? "#5c9a48" : Yellow, 0).Turn(0, 0, -angle).Move(from),
                Box(.62f, .07f, .36f, .03f).Move(x, y - .035f, .22f).Wood(Plank),
                Limb(P(x, y - .06f, .2f), P(x - Sign(x) * .2f, y + .02f, .05f), .04f, .04f, 8).Wood(Bark));
        }
        toy.Part("body", "perch", P(0, 0, 0), body);

        var head = Egg(.52f, .5f, .48f, 38).Move(0, .26f, 0).Felt(Green, .6f)
            .Add(Egg(.23f, .25f, .1f, 22).Move(.23f, .3f, .37f).Mirror().Felt(Cream, .5f), Eyes(.22f, .13f).Move(0, .32f, .445f),
            Egg(.1f, .07f, .04f, 14).Move(.37f, .1f, .36f).Mirror().Paint(Cheek));
        for (int i = -1; i <= 1; i++) head.Add(Leaf(.62f - .1f * Abs(i), .2f, i == 0 ? Yellow : "#6f9d9b", -.3f).Turn(0, 0, -i * 26)
            .Move(i * .08f, .64f, -.02f));
        head.Add(Tube(.17f, .05f, 16, 1, P(0, .28f, .4f), P(0, .24f, .62f), P(0, .08f, .72f), P(0, -.08f, .66f)).Gloss("#8b7a6b", .3f),
            Ball(.022f, 8).Move(.07f, .32f, .55f).Mirror().Paint(Ink));
        // Jaw and lids are parts of their own below the head, so they follow it and can still be
        // moved by name. Their positions count from the head, not from the ground.
        toy.Part("head", "body", P(0, 2.92f, .06f), head)
            .Part("jaw", "head", P(0, .08f, .42f),
            Tube(.12f, .05f, 14, 1, P(0, 0, 0), P(0, -.05f, .12f), P(0, -.04f, .2f)).Gloss("#73645a", .3f))
            .Part("lids", "head", P(0, .33f, .47f), Egg(.15f, .17f, .09f, 20).Move(.22f, 0, 0).Mirror().Felt("#95bb78", .6f));
        // The names are the places in the table plus one, so a change in the order of the tips
        // renumbers the feathers for whatever uses "1" to "6".
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "body", P(tips[i].X, tips[i].Y, .24f));
        return toy;
    }

    /// <summary>On a board: what stands on a green feather now, and what has fallen there before.</summary>
    static Solid Said(Solid what, params ReadOnlySpan<string> fallen)
    {
        var s = Egg(.56f, .1f, .02f, 26).Turn(0, 0, 16).Move(.02f, -.3f, 0).Paint("#5c9a48")
            .Add(Box(.74f, .05f, .05f, .01f).Move(0, -.28f, 0).Paint(Walnut));
        // Four shards for each colour. A later colour is drawn towards the middle, lowered,
        // brought forward and turned by 50 degrees, so that it doesn't hide the one before: the
        // first shard goes from (-.34, -.2) to (-.238, -.24). The factor 1 - i * .3 suits up to
        // four colours; with a fifth it turns negative and the shards change sides. Without
        // colours the feather stays empty.
        foreach (var (i, colour) in fallen.ToArray().Index())
            foreach (var (x, y, turn) in new[] { (-.34f, -.2f, 20f), (.34f, -.18f, 140f), (-.2f, -.4f, 80f), (.2f, -.42f, 200f) })
                s.Add(Cut([new(-.1f, -.07f), new(.1f, -.05f), new(-.01f, .1f)], .06f, .006f).Turn(0, 0, turn + i * 50)
                    .Move(x * (1 - i * .3f), y - i * .04f, .02f + i * .02f).Paint(colour));
        return s.Put(what, 0, .1f, .92f);
    }

    /// <summary>A pot for the pig to sit in, with a leaf that it wears on its head.</summary>
    static Toy PigPot() => Pot(.4f, .36f).Add(Leaf(.34f, .28f, Moss, .5f).Turn(0, -50).Move(0, .78f, -.1f),
        Leaf(.3f, .24f, Fern, .5f).Turn(150, -50).Move(0, .78f, -.06f), Limb(P(0, .7f, 0), P(0, .82f, -.04f), .02f, .016f, 6).Felt(Deep));

    // ---------------------------------------------------------------- 222: the sloth

    const string Fur = "#a39788", Shaggy = "#857a6c", Mask = "#efe5d0";

    /// <summary>Long fur on an arm or a leg.</summary>
    static Solid Furry(float from, float to, params Vector3[] way) => Tube(from, to, 14, 1, Growth.Curve(3, way)).Felt(Fur, .9f);

    /// <summary>
    /// A sloth hangs from a branch that grows out of a trunk at the right. Two planks hang below him, 12 and 3.6 above the ground on which
    /// the tree stands; "seat" is a root.
    /// </summary>
    static Toy SlothTree()
    {
        var tree = Trunk(.9f, (-.1f, .74f, .6f), (.5f, .5f, .44f), (2, .42f, .38f), (3.6f, .46f, .4f), (4.9f, .6f, .5f)).Move(2.3f, 0, -.5f)
            .Felt(Bark, .9f);
        // Each root starts inside the trunk, falls quickly and ends at y = -.04, so that its tip
        // disappears in the ground. The one with x = -1.5 and z = .5 ends at (.8, -.04, .1).
        foreach (var (x, z, far) in new[] { (-1.5f, .5f, 1.5f), (-.7f, .95f, 1), (.5f, 1, .9f), (-1.9f, -.3f, 1.6f) })
            tree.Add(Tube(.3f, .07f, 14, 1, P(2.3f, .62f, -.4f), P(2.3f + x * .4f, .34f, -.4f + z * .5f),
                P(2.3f + x * .75f, .12f, -.4f + z * .9f), P(2.3f + x, -.04f, -.4f + z)).Felt(Bole, .9f));
        tree.Add(Tube(.34f, .17f, 18, 1, P(2.3f, 3.7f, -.5f), P(1.5f, 4.14f, -.36f), P(.4f, 4.22f, -.2f),
            P(-1, 4.12f, -.2f), P(-2.9f, 4.32f, -.3f)).Felt(Bark, .9f));
        for (int i = 0; i < 12; i++) tree.Add(Tuft(3, .62f + .1f * (i % 3), 90, i % 3 == 0 ? Deep : Moss).Turn(0, 0, i % 2 == 0 ? 12 : -18)
            .Move(-2.8f + i * .46f, 4.28f - .04f * (i % 2), -.4f));
        for (int i = 0; i < 5; i++) tree.Add(Tuft(4, .5f, 130).Move(1.2f + i * .42f, -.03f, .55f - .1f * (i % 2)),
            Egg(.16f, .05f, .13f, 14).Move(1.94f + .1f * (i % 2), 1.1f + i * .5f, -.06f).Felt(i % 2 == 0 ? "#d8c5a0" : "#c7ad8c"));
        // An entry holds a plank's upper face, left end and right end, in the model's own units.
        // The boards are .1 thick and centred .05 lower, so things stand at exactly 2.42 and .72.
        // Both are 3.4 long, and the seven leaves rely on that: the last hangs 3.13 from the left
        // end.
        foreach (var (y, from, to) in new[] { (2.42f, -2.45f, .95f), (.72f, -1.95f, 1.45f) })
        {
            tree.Add(Box(to - from, .1f, .5f, .03f).Move((from + to) / 2, y - .05f, .3f).Wood(Plank),
                Box(to - from + .02f, .12f, .05f, .015f).Move((from + to) / 2, y - .05f, .56f).Felt(Moss, .6f));
            foreach (float x in new[] { from + .1f, to - .1f }) tree.Add(Liana(P(x, 4.2f, -.1f), P(x, y - .06f, .24f), 0, .03f, 5));
            for (int i = 0; i < 7; i++) tree.Add(Leaf(.2f + .05f * (i % 3), .15f, i % 2 == 0 ? Moss : Fern).Turn(0, 0, 180)
                .Move(from + .25f + i * .48f, y - .07f, .58f));
        }
        // the large leaf that somebody tries to look like
        tree.Add(Leaf(1.15f, .95f, "#5f9a4c", .05f).Move(.55f, 2.36f, -.04f),
            Leaf(.8f, .5f, Moss, .05f).Turn(0, 0, 42).Move(.4f, 2.36f, -.08f));
        var toy = new Toy().Part("tree", "", P(0, 0, 0), tree);

        var body = Egg(.98f, .5f, .5f, 38).Felt(Fur, .9f).Add(Egg(.74f, .3f, .3f, 28).Move(.04f, .2f, .26f).Felt("#b9aea0", .9f));
        for (int i = 0; i < 30; i++)
        {
            // long locks that hang down
            float x = -.82f + i % 10 * .182f + i / 10 * .06f, z = .14f + i / 10 * .15f;
            // Thirty locks in three rows of ten; i / 10 is a whole number, the row. A lock's
            // height follows the round underside of the body, and its lean of x * 16 degrees
            // spreads the tips outwards. Lock 25 has x = .21 and hangs at about -.13. Max guards
            // the root if somebody widens the rows beyond x = 1.01; now they end at .938. i * 7 %
            // 4 mixes four lengths.
            body.Add(Lathe(10, .004f, (0, -.3f - .05f * (i * 7 % 4)), (.045f, -.1f), (.08f, .12f), (0, .2f)).Size(1, 1, .7f)
                .Turn(0, 0, x * 16).Move(x, -.4f * Sqrt(Max(0, 1 - x * x / 1.02f)) + .13f * (i / 10), z)
                .Felt(i % 3 == 0 ? Shaggy : i % 3 == 1 ? Fur : "#948878", .9f));
        }
        // Only three limbs hold the branch; the free arm is the separate toy that Reach builds.
        // They end at .94, which is 4.1 in the tree, at the underside of the branch.
        body.Add(Furry(.17f, .12f, P(-.52f, .1f, .2f), P(-.74f, .5f, .3f), P(-.62f, .94f, .2f)),
            Furry(.17f, .12f, P(.62f, .1f, .2f), P(.92f, .5f, .3f), P(.78f, .94f, .2f)), Furry(.17f, .12f, P(.4f, .1f, -.1f),
            P(.3f, .5f, -.2f), P(.34f, .94f, -.1f)));
        // These two x values are the upper ends of the front limbs above. The claws must move with
        // them.
        foreach (float x in new[] { -.62f, .78f })
            for (int k = -1; k <= 1; k++) body.Add(Tube(.034f, .02f, 8, 1, P(x + k * .08f, .9f, .24f), P(x + k * .085f, 1.16f, .2f),
                P(x + k * .09f, 1.24f, .04f)).Gloss(Cream, .3f));
        // what he has still to deal lies on his belly
        string[] glazes = ["#cc3a2b", Cream, "#2f6fb0", Cream, "#1f9e9a", Cream, "#8a5fb0"];
        // The plates are .06 high and stacked in steps of .062, so they barely clear each other.
        // The loop needs a glaze for each of the seven.
        for (int i = 0; i < 7; i++) body.Add(Lathe(30, .01f, (0, 0), (.16f, 0), (.3f, .05f), (.27f, .06f), (0, .03f))
            .Move(.02f * (i % 3) - .3f, .46f + i * .062f, .2f).Paint(glazes[i]));
        foreach (var (x, colour) in new[] { (.16f, "#1f9e9a"), (.44f, "#cc3a2b") })
            body.Add(Lathe(26, .01f, (0, 0), (.08f, 0), (.15f, .16f), (.07f, .34f), (.11f, .42f), (0, .42f)).Move(x, .44f, .22f).Paint(colour),
                Band(.14f, .16f, .12f, .2f).Move(x, .44f, .22f).Paint(Cream));
        toy.Part("sloth", "tree", P(-.3f, 3.16f, .12f), body);
        var head = Egg(.46f, .41f, .4f, 38).Felt(Fur, .9f).Add(Egg(.37f, .31f, .2f, 30).Move(0, -.02f, .25f).Felt(Mask, .5f),
            Egg(.17f, .085f, .05f, 18).Turn(0, 0, -24).Move(.19f, .02f, .415f).Mirror().Felt("#7b6350", .6f),
            Egg(.09f, .06f, .05f, 14).Move(0, -.03f, .47f).Gloss("#54443c", .3f), Smile(.16f, .085f, .017f).Move(0, -.17f, .44f),
            Egg(.07f, .045f, .03f, 12).Move(.27f, -.14f, .37f).Mirror().Paint(Cheek));
        for (int i = -2; i <= 2; i++) head.Add(Egg(.07f, .17f, .06f, 10).Turn(0, 0, -i * 24).Move(i * .1f, .38f - .02f * i * i, .12f)
            .Felt(Shaggy, .9f));
        return toy.Part("head", "sloth", P(-1.02f, -.1f, .36f), head).Part("eyes", "head", P(0, .035f, .435f), Eyes(.16f, .068f))
            .Part("lids", "head", P(0, .04f, .45f), Egg(.085f, .09f, .06f, 16).Move(.16f, .02f, 0).Mirror().Felt("#8a705c", .6f))
            .Part("nightcap", "head", P(.1f, .36f, 0), Tube(.3f, .05f, 16, .5f, P(0, 0, 0), P(.1f, .26f, 0),
            P(.36f, .3f, .1f), P(.48f, .06f, .16f)).Felt("#9db9cb", .5f), Ringlet(.3f, .06f, 24, 8).Turn(0, 90).Felt(Snow, .5f), Ball(.08f,
            12).Move(.49f, 0, .17f).Felt(Snow, .5f))
            .Part("seat", "tree", P(1.36f, .3f, .42f));
    }

    /// <summary>His own long arm, which has all the time in the world. It is placed by its claws, and reaches forward round a plank.</summary>
    static Toy Reach()
    {
        var way = Growth.Curve(5, P(0, .2f, 0), P(.02f, .5f, .16f), P(-.03f, .9f, .34f), P(0, 1.4f, .3f), P(.14f, 1.85f, .06f));
        var arm = Tube(.1f, .2f, 16, 1, way).Felt(Fur, .9f);
        // The locks follow the same curve as the arm and leave its ends free. i starts odd and
        // grows by 2, so i % 4 is 3 and 1 in turn and the locks change sides; from an even start
        // they would all sit on the left.
        for (int i = 3; i + 2 < way.Length; i += 2) arm.Add(Egg(.05f, .17f, .04f, 10).Turn(0, 0, i % 4 == 1 ? 14 : -14)
            .Move(way[i] + P(i % 4 == 1 ? .09f : -.09f, -.08f, .1f)).Felt(Shaggy, .9f));
        return arm.Add(Claws());
    }

    /// <summary>
    /// Range(-1, 3) gives -1, 0 and 1. The claws begin at y = .24, inside the end of a limb that
    /// starts at .2, and curl round the origin, which is why limbs are placed by them.
    /// </summary>
    static Solid Claws() => new Solid().Add([.. Enumerable.Range(-1, 3).Select(static k => Tube(.034f, .018f, 8, 1, P(k * .07f, .24f, .02f),
        P(k * .1f, .08f, .05f), P(k * .075f, -.06f, .01f)).Gloss(Cream, .3f))]);

    /// <summary>On a board: where something stands, or did.</summary>
    static Solid Shelf() => Box(.84f, .08f, .05f, .01f).Move(0, -.36f, 0).Paint(Walnut);

    /// <summary>A long arm that comes down from above, or a leg in a sock. It is placed by its claws.</summary>
    static Toy Arm(bool isFoot)
    {
        var arm = Tube(.1f, .17f, 14, 1, P(0, .2f, 0), P(.03f, .8f, 0), P(-.03f, 1.8f, 0), P(0, 3.4f, 0)).Felt(isFoot ? Shaggy : Fur, .9f);
        for (int i = 0; i < 9; i++) arm.Add(Egg(.05f, .17f, .04f, 10).Turn(0, 0, i % 2 == 0 ? 14 : -14)
            .Move(i % 2 == 0 ? .09f : -.09f, .6f + i * .3f, .07f).Felt(isFoot ? Fur : Shaggy, .9f));
        arm.Add(Claws());
        // The sock is wider than the leg at that height and starts at .22, so the claws, which
        // reach down to -.06, stick out of it.
        return isFoot ? arm.Add(Tube(.135f, .15f, 16, .6f, P(0, .22f, 0), P(0, .5f, 0), P(0, .86f, 0)).Felt("#9db9cb", .5f),
            Ringlet(.15f, .035f, 20, 6).Turn(0, 90).Move(0, .86f, 0).Felt(Snow, .5f),
            Ringlet(.145f, .02f, 20, 6).Turn(0, 90).Move(0, .6f, 0).Felt(Snow, .5f)) : arm;
    }

    /// <summary>A book for the friend, open.</summary>
    static Toy Book() => Box(.26f, .02f, .34f, .006f).Turn(0, 0, 16).Move(.13f, 0, 0).Mirror().Felt("#a4774f")
        .Add(Box(.24f, .035f, .31f, .006f).Turn(0, 0, 16).Move(.12f, .025f, 0).Mirror().Paint(Cream));

    // ---------------------------------------------------------------- far back

    /// <summary>Four buds on a poster, which the magician has painted himself. It is placed by its foot.</summary>
    static Toy BudsBoard()
    {
        // The posts go down to -5, far below the foot at y = 0, so they don't end in the air where
        // the ground lies lower. The two beams cover the upper and lower edges of the panel.
        var board = Box(4.2f, 2.3f, .12f, .05f).Move(0, 2.5f, 0).Paint("#d8d4bd")
            .Add(Box(4.4f, .14f, .16f, .05f).Move(0, 1.32f, 0).Wood(Plank), Box(4.4f, .14f, .16f, .05f).Move(0, 3.68f, 0).Wood(Plank),
            Limb(P(1.6f, 1.4f, -.1f), P(1.6f, -5, -.1f), .1f, .1f, 8).Mirror().Wood(Oak));
        // The buds are pressed to a tenth of their depth and set at z = .07, just before the
        // panel's front at .06, so that they look painted and still aren't swallowed by it.
        for (int i = 0; i < 4; i++) board.Add(Closed(.36f).Size(1, 1, .1f).Move(-1.5f + i, 1.95f, .07f),
            Limb(P(-1.5f + i, 1.5f, .08f), P(-1.5f + i, 2, .08f), .04f, .04f, 6).Felt(Deep));
        return board.Add(Box(3, .07f, .02f, .01f).Move(0, 3.3f, .07f).Paint("#9c94a5"));
    }
}
