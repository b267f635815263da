/*
 * Builds the solids for a yawning hill, a lantern, a stone, a painted cave wall, a sign and a maze
 * corner. Models pairs names with builders, and the geometry is made when a builder is called. The
 * larger scenes collect their fixed scenery in one Solid, make that the root part of a Toy, whose
 * parent is "", and then hang named parts on it or on one another. A child's position counts from
 * its parent, so a pendulum carries its plates along. The builders keep no state; they share only
 * colours and small helpers.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 291 and 292: a hill yawns, the fair walks in, and painted hunters run after a torch. A red thread leads on.</summary>
public sealed class SwallowedHill : Chapter
{
    /// <summary>
    /// The two herds of the sign differ only in their distance: .46 is above the .3 at which Herd
    /// lets them run, and .24 is below it, so one method draws both the crossed-out picture and the
    /// ticked one.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("yawning-hill", Kind.Hanging, YawningHill) { Finest = .56f },
        new("cave-lantern", Kind.Hanging, Lantern) { Finest = .5f },
        new("cave-stone", Kind.Thing, Stone) { Finest = .5f, Look = Look.Revue },
        new("torch-hunt", Kind.Hanging, TorchHunt) { Finest = .5f, Look = Look.Revue },
        new("herd-sign", Kind.Thing, () => Placards.Held(1.1f, (Herd(.46f).Put(Placards.Cross(), .34f, -.3f, .6f), 1.3f),
            (Herd(.24f).Put(Placards.Sight(), 0, 0, 1.2f).Put(Placards.Tick(), .36f, -.3f, .65f), 1.15f))) { Finest = .56f },
        new("maze-corner", Kind.Hanging, MazeCorner) { Finest = .36f, Look = Look.Revue },
    ];

    /// <summary>
    /// Wool is the red of the thread here, of the ball at its start and of the thicker thread in
    /// MazeCorner, so they change together. OperaCast has a Wool of its own, which is nearly white.
    /// </summary>
    internal const string Wool = "#b8433b", Rock = "#a79c94", DarkRock = "#857b7a";

    /// <summary>The thread that somebody has laid, so that all of us find out again.</summary>
    internal static Solid Thread(params Vector3[] way) => Tube(.028f, .028f, 7, 1, way).Felt(Wool, .7f);

    /// <summary>What one hears of somebody who sleeps.</summary>
    internal static Solid Snore(string colour) => Placards.Line(.05f, colour, (-.12f, .14f), (.12f, .14f), (-.12f, -.14f), (.12f, -.14f));

    /// <summary>The way of a pendulum, with a head at either end.</summary>
    internal static Solid ToAndFro(float half)
    {
        // The triangle's base is at 0 and its tip at .26, so after the move the heads reach half +
        // .26 to either side. Mirror comes before the dashes are added, because those already
        // cover both sides.
        var s = Cut([new(0, .17f), new(0, -.17f), new(.26f, 0)], .06f, .012f).Move(half, 0, 0).Mirror();
        // The cast rounds down: a half of .86 gives 5.16 and so 5 dashes. Below a sixth there are
        // none, and only the heads remain.
        int dashes = (int)(half * 6);
        for (int i = 0; i < dashes; i++)
        {
            // Puts the dashes in the middle of equal shares of the way from -half to half. With
            // .86 and 5 dashes they are at -.688, -.344, 0, .344 and .688, which leaves .184
            // between the ends of neighbours.
            float x = half * ((i + .5f) * 2 / dashes - 1);
            s.Add(Limb(P(x - .08f, 0, 0), P(x + .08f, 0, 0), .04f, .04f, 8));
        }
        return s.Paint(Snow);
    }

    // ---------------------------------------------------------------- 291: it yawns

    /// <summary>
    /// A hill with a mouth like a barn door. Behind its teeth, which it hasn't got, hangs a long pendulum with "1" to "8", which naps on
    /// the pillow at either cheek; "9" to "13" are between its trees, and "nostril" is the left one. It stands on the ground.
    /// </summary>
    static Toy YawningHill()
    {
        const string grass = "#93b07c", deep = "#7b9b69", gum = "#cf9096", pink = "#e59aa5";
        // Skin, lips, moss, trees, eyes, cheeks and the upper plates get their places from this
        // rim, by an angle from the top and a distance from the mouth's edge. Change its numbers
        // and those follow; whatever has plain coordinates, like the throat, the pillows and the
        // pendulum, has to be moved by hand.
        var rim = new HoleRim(new(0, 1.84f), new(1.8f, 1.32f), new(0, 1.1f), new(2.85f, 3.5f), 1.15f, .66f);
        var s = rim.Skin(76).Felt(grass, .8f).Add(rim.Lips(.1f).Felt(gum, .6f));
        // moss, daisies, and a little wood for hair
        for (int i = 0; i < 26; i++)
        {
            // Scatters without chance, so the hill is the same whenever it is built. The angle
            // jumps by 137.5 and wraps into -115 to 115: -115, 22.5, -70, 67.5 and so on. The
            // distance takes seven steps from .3 to .78.
            float a = i * 137.5f % 230 - 115, o = .3f + .08f * (i * 5 % 7);
            s.Add(Egg(.2f + .03f * (i % 4), .11f, .06f, 12).Move(rim.At(a, o)).Felt(deep, .8f));
            // Only even patches get a flower, cream if the number divides by 4 and yellow
            // otherwise. The small shift in angle and distance sets it beside the middle of its
            // moss.
            if (i % 2 == 0) s.Add(Ball(.045f, 8).Move(rim.At(a + 5, o + .06f) + P(0, .05f, .05f)).Paint(i % 4 == 0 ? Cream : "#e8d27e"));
        }
        // Six trees stand at -47.5, -28.5, -9.5, 9.5, 28.5 and 47.5 degrees. The half step of 9.5
        // leaves the multiples of 19 free, and there the plates "9" to "13" go, from -38 to 38.
        // Both loops have to keep the same step.
        for (int i = -3; i < 3; i++)
        {
            var at = rim.At(i * 19 + 9.5f, .97f) + P(0, -.08f, -.12f);
            // The remainder is 0 or 1 for these squares, so there are just two heights: .42 for i
            // = -3 and 0, and .51 for the others.
            float tall = .42f + .09f * (i * i % 3);
            // The trunk is drawn in the hill's coordinates already, but the crown is turned around
            // the origin and then moved. It starts .14 above the foot while the trunk ends at .2,
            // so no gap shows between them.
            s.Add(Limb(at, at + P(0, .2f, 0), .035f, .03f, 6).Wood(Walnut), Lathe(12, .02f, (0, 0), (.17f, 0), (.1f, tall * .5f),
                (.02f, tall), (0, tall)).Move(at + P(0, .14f, 0)).Felt(i % 2 == 0 ? "#64865c" : "#74966a", .8f));
        }
        // a throat, and nobody knows how deep it is
        s.Add(new HoleRim(new(0, 1.75f), new(1.32f, .98f), new(0, 1.7f), new(2.3f, 1.95f), .42f, .8f).Skin(44).Move(0, 0, -.95f)
            .Felt("#a9636d", .7f),
            new HoleRim(new(0, 1.72f), new(.86f, .62f), new(0, 1.7f), new(1.6f, 1.3f), .34f).Skin(36).Move(0, 0, -1.3f)
            .Felt("#7b4354", .7f), Egg(1.3f, 1.05f, .06f, 24).Move(0, 1.7f, -1.36f).Felt("#3d2434", .7f));
        // where it hangs from
        s.Add(Egg(.62f, .3f, .3f, 28).Move(0, 3.02f, -.3f).Felt(pink, .6f));
        // One row of points serves both sides, since x carries the sign. The arcs end at 1.3 and
        // 2.3, just above the pillows, which lie at 1.34 and 1.82.
        foreach (int x in new[] { -1, 1 }) s.Add(Tube(.1f, .07f, 10, 1, P(x * .3f, 3.02f, -.25f), P(x * .95f, 2.8f, -.3f), P(x * 1.3f,
            2.3f, -.35f))
            .Felt("#d98b95", .6f));
        // a nose that has smelled something
        float tip = rim.At(0, .3f).Z;
        // Only the depth of the nose comes from the rim. Its height of 3.53 is fixed, and so are
        // those of the nostrils, so a higher or lower rim needs new numbers here.
        s.Add(Egg(.66f, .34f, .42f, 34).Move(0, 3.53f, tip - .08f).Felt("#a3bf8b", .8f));
        foreach (int x in new[] { -1, 1 }) s.Add(Egg(.19f, .18f, .1f, 20).Move(x * .3f, 3.47f, tip + .22f).Felt("#3f4d38", .7f),
            Ringlet(.19f, .05f, 22, 8).Move(x * .3f, 3.47f, tip + .25f).Felt("#a3bf8b", .8f),
            Egg(.34f, .2f, .1f, 18).Move(rim.At(x * 62, .42f)).Felt("#d3a195", .7f));
        // The root has to be there under the name "hill", as the parts below name it as their
        // parent. The thread comes from the ground in front, climbs over the lower lip at about .9
        // and ends in the throat. Its ball has a radius of .16 and its middle at .16, so it rests
        // on the ground.
        var toy = new Toy().Part("hill", "", P(0, 0, 0), s, Thread(P(-1.5f, .04f, 2.9f), P(-1.1f, .05f, 2.5f), P(-1.35f, .05f, 2),
            P(-.7f, .06f, 1.7f), P(-.62f, .4f, 1.36f), P(-.4f, .86f, .9f), P(-.1f, .92f, .3f), P(.1f, .9f, -.5f), P(.2f, 1.3f, -1.2f)),
            Ball(.16f, 20).Move(-1.62f, .16f, 2.95f).Felt(Wool, .9f));
        foreach (int x in new[] { -1, 1 })
        {
            // an eye that is shut as tightly as it goes
            var at = rim.At(x * 25, .52f);
            // The lid is built around its own middle, because the part is placed at the eye. The
            // line on it runs through nine points with q from -1 to 1: it is highest in the
            // middle, at .06, and falls to -.1 at the ends, while z goes back from .17 to .12 to
            // follow the round lid.
            var lid = Egg(.36f, .27f, .16f, 24).Felt("#a3bf8b", .8f)
                .Add(Tube(.035f, .035f, 8, 1, [.. Enumerable.Range(0, 9).Select(i => (i - 4) / 4f)
                .Select(q => P(q * .3f, .06f - .16f * q * q, .17f - .05f * q * q))]).Paint(Ink));
            // The squares treat both outer lashes alike: they start .07 lower than the middle one
            // and end .03 lower, and spread from .2 to .29.
            for (int i = -1; i <= 1; i++) lid.Add(Limb(P(i * .2f, .05f - .07f * i * i, .16f),
                P(i * .29f, -.1f - .03f * i * i, .2f), .016f, .01f, 5).Paint(Ink));
            // The brow hangs on the hill and not on the lid, so that either can move without the
            // other. "lid1" and "brow1" are on the side of negative x.
            toy.Part(x < 0 ? "lid1" : "lid2", "hill", at, lid).Part(x < 0 ? "brow1" : "brow2", "hill", at + P(0, .34f, .02f),
                Egg(.34f, .07f, .1f, 16).Turn(0, 0, x * -16).Felt(deep, .8f));
        }
        // The open eye has the same rim position as "lid2", but .14 farther forward, so that it
        // covers the lid where both are seen. The toy holds both and doesn't choose between them.
        toy.Part("peeks", "hill", rim.At(25, .52f) + P(0, 0, .14f), Egg(.27f, .25f, .1f, 22).Paint(Snow),
            Egg(.12f, .15f, .05f, 16).Move(-.05f, -.03f, .09f).Paint(Ink), Ball(.03f, 8).Move(-.02f, .04f, .14f).Paint(Snow));
        // plates between the trees
        for (int i = 0; i < 5; i++) toy.Part($"{i + 9}", "hill", rim.At((i - 2) * 19, .9f) + P(0, .02f, .06f));
        // a bed at either cheek, and the way from one to the other
        foreach (int x in new[] { -1, 1 })
        {
            var pillow = Box(.98f, 1.3f, .26f, .12f).Felt("#f4f1ea", .8f);
            // The stripes are .27 deep and the pillow .26, so they stand out by .005 in front and
            // behind. With equal depths the two faces would lie in one plane and flicker.
            for (int i = -1; i <= 1; i++) pillow.Add(Box(.12f, 1.2f, .27f, .01f).Move(i * .28f, 0, 0).Felt("#6fa3cf", .8f));
            // The pillow is turned before it is moved, so it tilts around its own middle; x tilts
            // the two in opposite ways. On adds it to the hill itself, without a name of its own.
            toy.On("hill", pillow.Turn(0, 0, x * 20).Move(x * 1.34f, 1.82f, -.5f));
        }
        toy.On("hill", ToAndFro(.86f).Move(0, 1.12f, .1f));
        // what hangs there swings from cheek to cheek, and naps
        toy.Part("drop", "hill", P(0, 5.2f, -.28f), Tube(.08f, .13f, 16, 1, P(0, -1.3f, 0), P(0, -2, 0), P(0, -3.3f, 0)).Felt(pink, .6f),
            Egg(.27f, .36f, .2f, 26).Move(0, -3.64f, 0).Felt(pink, .6f))
            .Part("awake", "drop", P(0, -3.62f, .19f), Face(.17f))
            .Part("asleep", "drop", P(0, -3.6f, .2f), Tube(.02f, .02f, 6, 1, P(-.07f, .01f, 0), P(0, -.04f, .01f), P(.07f, .01f, 0))
            .Move(.11f, .04f, 0).Mirror().Paint(Ink), Egg(.035f, .045f, .02f, 10).Move(0, -.12f, 0).Paint("#8d4456"));
        var dreams = new Solid();
        // Each sign is larger than the one below it, .9, 1.25 and 1.6, and the middle one is .14
        // to the side, so they rise in a zigzag.
        for (int i = 0; i < 3; i++) dreams.Add(Snore(Snow).Size(.9f + .35f * i).Move(.14f * (i % 2), .42f * i, 0));
        // The dreams belong to the hill, so they stay in the middle of the mouth while "drop"
        // swings.
        toy.Part("dreams", "hill", P(0, 1.75f, .2f), dreams);
        for (int i = 0; i < 8; i++)
        {
            // The division i / 2 is one of whole numbers, so plates come in pairs: "1" and "2" at
            // -2.42, "3" and "4" at -2.82, down to "7" and "8" at -3.62, beside the face. Odd
            // names are on the left. The heights count from the pivot, which is at 5.2.
            var at = P(i % 2 == 0 ? -.24f : .24f, -2.42f - i / 2 * .4f, .12f);
            // The twig starts behind its plate and goes back four fifths of the way to the axis,
            // .192 of .24, so it ends inside the pendulum. The minus sign makes it point inwards
            // from either side.
            toy.Part($"{i + 1}", "drop", at, Limb(P(0, 0, -.06f), P(-at.X * .8f, .04f, -.1f), .028f, .034f, 6).Felt(pink, .6f));
        }
        // This part has no solid and only marks a spot: 3.3 is the lower edge of the nostril,
        // whose middle is at 3.47 with a radius of .18.
        return toy.Part("nostril", "hill", P(.3f, 3.3f, tip + .22f));
    }

    /// <summary>A lantern for whoever goes in first.</summary>
    static Toy Lantern() => Lathe(18, .01f, (0, -.4f), (.1f, -.4f), (.1f, -.36f), (.03f, -.35f), (0, -.35f)).Metal(Brass)
        .Add(Lathe(18, .02f, (0, -.36f), (.07f, -.36f), (.1f, -.26f), (.06f, -.16f), (0, -.16f)).Glow(Lamp),
        Lathe(18, .01f, (0, -.17f), (.1f, -.17f), (.04f, -.1f), (0, -.09f)).Metal(Brass),
        Ringlet(.06f, .01f, 16, 6).Move(0, -.05f, 0).Metal(Steel), Ringlet(.105f, .008f, 18, 6).Turn(0, 90).Move(0, -.26f, 0).Metal(Brass));

    /// <summary>A rock as high as a table, with a candle.</summary>
    static Toy Stone() => Egg(.56f, .62f, .42f, 14).Move(0, .28f, 0).Felt(Rock, .8f)
        .Add(Egg(.34f, .4f, .34f, 12).Move(-.44f, .12f, .1f).Felt(DarkRock, .8f),
        Egg(.24f, .22f, .26f, 12).Move(.46f, .06f, .16f).Felt(DarkRock, .8f), Box(.5f, .1f, .4f, .04f).Move(0, .86f, 0).Felt(Rock, .8f),
        Limb(P(.08f, .9f, .02f), P(.08f, 1.14f, .02f), .06f, .055f, 12).Paint(Cream),
        Egg(.04f, .09f, .04f, 12).Move(.08f, 1.3f, .02f).Glow(Lamp), Egg(.16f, .03f, .14f, 12).Move(.08f, .93f, .02f).Paint(Cream));

    // ---------------------------------------------------------------- 292: painted hunters

    /// <summary>
    /// A cave's wall on which painted animals run after a torch. That is a long pendulum with "1" to "6"; "7" and "8", "9" and "10" are above two bison, and "11" and "12" above a deer.
    /// "bumps" are where those have run into each other. It stands on the ground.
    /// </summary>
    static Toy TorchHunt()
    {
        const string wall = "#d0bb9b", stain = "#bfa786", ochre = "#a35c3f", umber = "#6f4d3d", soot = "#4c4040";
        // The slab is .4 thick around z = -.55, so its painted face is at -.35. The stains, hands,
        // light and herd below take their depth from that number. The lower edge is at -.6, under
        // the ground, so no gap shows there.
        var s = Cut([new(-2.85f, -.6f), new(2.85f, -.6f), new(2.95f, .9f), new(2.72f, 1.8f), new(2.9f, 3), new(2.55f, 4.05f),
            new(1.7f, 4.42f), new(.7f, 4.28f), new(-.5f, 4.5f), new(-1.6f, 4.3f), new(-2.5f, 4.12f), new(-2.88f, 3),
            new(-2.7f, 2)], .4f, .09f, .2f).Move(0, 0, -.55f).Felt(wall, .9f);
        (float X, float Y, float W, float H)[] stains = [(-1.9f, 1.9f, .7f, .34f), (1.5f, 2, .9f, .3f), (.1f, 3.95f, .8f, .2f),
            (-.9f, .6f, .9f, .2f), (2.1f, .5f, .5f, .3f), (-2.2f, 3.6f, .4f, .4f)];
        foreach (var (x, y, w, h) in stains) s.Add(Egg(w, h, .015f, 16).Move(x, y, -.35f).Felt(stain, .9f));
        // hands of those who were here before
        (float X, float Y, float Turn)[] hands = [(-2.35f, 1.75f, 12), (2.35f, 1.95f, -16), (2.05f, 4, 24)];
        foreach (var (x, y, turn) in hands)
        {
            var hand = Egg(.1f, .12f, .012f, 14);
            // The fingers fan out from .045 apart at the palm to .085 at the tips. The middle one
            // reaches .23, its neighbours .21 and the outer two .19.
            for (int i = 0; i < 5; i++) hand.Add(Limb(P((i - 2) * .045f, .07f, 0),
                P((i - 2) * .085f, .23f - .02f * Abs(i - 2), 0), .022f, .018f, 6));
            s.Add(hand.Turn(0, 0, turn).Size(1, 1, .5f).Move(x, y, -.33f).Felt(ochre, .9f));
        }
        // The thread runs along the floor from -3.4 to 3.4, beyond the wall's widest point of 2.95
        // at both ends, so it seems to come from somewhere and go on.
        var toy = new Toy().Part("wall", "", P(0, 0, 0), s, Thread(P(-3.4f, .05f, 1.2f), P(-2.2f, .06f, 1.5f), P(-.8f, .06f, 1.2f),
            P(.6f, .06f, 1.5f), P(2, .06f, 1.2f), P(3.4f, .06f, 1.5f)));
        // A part of its own, so the light can move over the wall. The brighter disc is thicker by
        // .002, which keeps it in front of the larger one.
        toy.Part("shine", "wall", P(0, 2, -.345f), Egg(1.15f, 1.1f, .012f, 40).Felt("#ead9b4", .9f),
            Egg(.7f, .68f, .014f, 34).Felt("#f6e8c4", .9f));

        // Draws two pairs of legs, stretched away from each other as in a gallop. For x = .24 the
        // front pair starts at .24 and .14 and ends at .37 and .22; k = -1 mirrors that for the
        // hind pair.
        Solid Legs(float x, float length, string colour)
        {
            var legs = new Solid();
            foreach (int k in new[] { -1, 1 }) legs.Add(Limb(P(k * x, -.1f, 0), P(k * (x + .13f), -length, 0), .04f, .022f, 8),
                Limb(P(k * (x - .1f), -.1f, 0), P(k * (x - .02f), -length, 0), .04f, .022f, 8));
            return legs.Felt(colour, .9f);
        }
        // The animals are flat and look to positive x. Their layers grow from .03 to .034 and .036
        // so that chest and head cover the body, and the eye, at .045, comes out on top. The cow
        // gets a copy of this solid, so that two parts don't share one.
        var bison = Egg(.4f, .2f, .03f, 26).Felt(ochre, .9f).Add(Egg(.25f, .27f, .034f, 22).Move(.16f, .07f, 0).Felt(ochre, .9f),
            Egg(.15f, .17f, .036f, 18).Move(.42f, -.04f, 0).Felt(umber, .9f), Legs(.24f, .42f, umber),
            Tube(.02f, .012f, 6, 1, P(-.38f, .04f, 0), P(-.5f, .16f, 0), P(-.55f, .04f, 0)).Felt(umber, .9f),
            Tube(.026f, .01f, 8, 1, P(.42f, .1f, 0), P(.52f, .2f, 0), P(.46f, .31f, 0)).Felt(soot, .9f),
            Tube(.026f, .01f, 8, 1, P(.34f, .12f, 0), P(.38f, .24f, 0), P(.3f, .32f, 0)).Felt(soot, .9f),
            Egg(.022f, .022f, .045f, 8).Move(.46f, 0, 0).Paint(Cream));
        var deer = Egg(.32f, .13f, .03f, 22).Felt("#b57a4d", .9f)
            .Add(Limb(P(.24f, .05f, 0), P(.4f, .27f, 0), .07f, .05f, 10).Size(1, 1, .5f).Felt("#b57a4d", .9f),
            Egg(.12f, .06f, .03f, 14).Turn(0, 0, -14).Move(.47f, .3f, 0).Felt("#b57a4d", .9f), Legs(.2f, .42f, umber));
        // The second antler leans farther back: its tip is at .14, that of the first at .36.
        foreach (int k in new[] { 0, 1 }) deer.Add(Tube(.022f, .012f, 7, 1, P(.38f, .34f, 0), P(.3f - k * .08f, .48f, 0),
            P(.36f - k * .22f, .64f, 0)).Felt(soot, .9f), Limb(P(.3f - k * .1f, .5f, 0), P(.42f - k * .34f, .54f, 0), .016f, .01f,
            6).Felt(soot, .9f));
        // whoever runs turns like a page
        (string Name, float X, float Y, Solid Body)[] herd = [("bison", -.95f, 3.06f, bison), ("deer", 0, 3.02f, deer),
            ("cow", .95f, 3.06f, bison.Copy())];
        foreach (var (i, (name, x, y, body)) in herd.Index())
        {
            // "1" to "6" belong to the torch, so the bison gets "7" and "8", the cow "9" and "10",
            // and the deer in the middle "11" and "12".
            int first = i == 0 ? 7 : i == 1 ? 11 : 9;
            // The named part is a bare anchor, and the picture is on a page below it. So a page
            // can turn while the plates, which hang on the anchor, keep still. The .03 per animal
            // keeps the pages at different depths where they overlap.
            toy.Part(name, "wall", P(x, y, -.16f)).Part(name + "-page", name, P(0, 0, .03f * i), body.Size(1.25f, 1.25f, 1));
            foreach (int k in new[] { 0, 1 })
            {
                float side = k == 0 ? -.22f : .22f;
                toy.Part($"{first + k}", name, P(side, i == 1 ? .62f : .78f, .12f),
                    i == 1 ? Limb(P(0, -.3f, -.04f), P(0, 0, -.04f), .016f, .016f, 5)
                    .Felt(soot, .9f) : Limb(P(0, -.5f, -.02f), P(0, -.2f, 0), .008f, .008f, 5).Paint(Cream));
            }
        }
        // where they have bumped into each other
        var bumps = Cut(Outline.Star(9, .26f, .13f), .04f, .01f).Move(.5f, .16f, .12f).Mirror().Paint(Sun);
        // The two stars are .5 to either side of the deer, about halfway to its neighbours at .95.
        // As they hang on the deer, they move with it.
        toy.Part("bumps", "deer", P(0, 0, 0), bumps);
        // and who else has been here
        toy.On("wall", Egg(.14f, .26f, .03f, 16).Add(Ball(.11f, 14).Size(1, 1, .3f).Move(0, .34f, 0), Box(.34f, .05f, .04f, .015f)
            .Move(0, .43f, 0), Box(.21f, .4f, .04f, .02f).Move(0, .62f, 0), Limb(P(-.05f, -.2f, 0), P(-.09f, -.54f, 0), .035f, .03f, 8),
            Limb(P(.05f, -.2f, 0), P(.09f, -.54f, 0), .035f, .03f, 8), Tube(.03f, .026f, 8, 1, P(.1f, .14f, 0), P(.28f, .2f, 0),
            P(.36f, .42f, 0))).Size(.7f, .7f, 1).Move(2.3f, .9f, -.33f).Felt(soot, .9f));
        // the torch
        var torch = Limb(P(0, 0, 0), P(0, -5.5f, 0), .025f, .025f, 6).Felt("#8b6a4b", .8f)
            .Add(Ringlet(.52f, .035f, 40, 8).Move(0, -6, 0).Metal(Steel),
            Limb(P(-.5f, -6, 0), P(.5f, -6, 0), .022f, .022f, 6).Metal(Steel),
            Lathe(20, .02f, (0, -6.16f), (.1f, -6.16f), (.2f, -5.98f), (0, -5.96f)).Metal(Brass));
        // The pivot is at 8 and the ring 6 below it, so at rest the torch hangs at a height of 2,
        // right before the middle of "shine". The flame is a child and swings along.
        toy.Part("torch", "wall", P(0, 8, .75f), torch).Part("flame", "torch", P(0, -5.98f, .02f), Lathe(18, .02f, (0, 0), (.13f, .03f),
            (.15f, .14f), (.08f, .32f), (.01f, .46f), (0, .46f)).Glow("#ffb24a"), Lathe(14, .01f, (0, .01f), (.08f, .04f), (.08f, .14f),
            (.01f, .28f), (0, .28f)).Move(0, 0, .08f).Glow("#fff0b8"));
        // Sine for x and cosine for y count the angle clockwise from the top: 30, 90 and so on to
        // 330. "1" is at .28 and -5.515. The radius of .56 puts the plates just outside the ring,
        // which has .52.
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "torch", P(.56f * Sin((i * 60 + 30) * Angles.Degree),
            -6 + .56f * Cos((i * 60 + 30) * Angles.Degree), .06f));
        return toy;
    }

    // ---------------------------------------------------------------- far back

    /// <summary>Three of them on a board, so far from each other.</summary>
    static Solid Herd(float apart)
    {
        const string ochre = "#a8481f", soot = "#3a2c2a";
        // The distance alone decides on the pose: above .3 they are drawn smaller, .65 instead of
        // .85, and get two lines behind them for speed.
        bool runs = apart > .3f;
        var s = new Solid();
        for (int i = -1; i <= 1; i++)
        {
            var body = Disc(.2f, .06f, .01f, 26).Size(1.1f, .72f, 1).Add(Disc(.14f, .07f, .01f, 22).Move(-.1f, .07f, 0)).Paint(ochre)
                .Add(Disc(.1f, .09f, .01f, 18).Move(-.25f, -.01f, 0).Paint(soot),
                Placards.Line(.018f, soot, (-.25f, .05f), (-.34f, .13f), (-.3f, .22f)));
            foreach (float x in new[] { -.15f, -.05f, .08f, .17f }) body.Add(Placards.Line(.022f, soot, (x, -.08f), (x - .04f, -.3f)));
            if (runs) body.Add(Placards.Line(.016f, soot, (.28f, .07f), (.42f, .07f)),
                Placards.Line(.016f, soot, (.28f, -.05f), (.46f, -.05f)));
            // The step in depth matters for the close herd: bodies about .37 wide stand only .24
            // apart there, so they overlap and need an order.
            s.Put(body.Move(0, 0, .02f * i), i * apart, 0, runs ? .65f : .85f);
        }
        return s;
    }

    /// <summary>A corner of a wall with a red thread along it. "arrows" and "way" are what somebody has put up there later.</summary>
    static Toy MazeCorner()
    {
        var s = new Solid();
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 7; i++)
                if (row < 4 || i % 2 == 0) s.Add(Box(.5f, .27f, .4f, .05f).Move(-1.6f + i * .52f + row % 2 * .14f, .14f + row * .28f, 0)
                    .Felt((i + row * 2) % 3 == 0 ? "#b5a79b" : (i + row) % 2 == 0 ? "#a4978e" : "#c2b5a7", .9f));
        // This wall comes forward from the right end of the long one and makes the corner. It has
        // four full rows, while the long wall has a fifth in which only every other stone is left.
        for (int row = 0; row < 4; row++) for (int i = 0; i < 3; i++) s.Add(Box(.4f, .27f, .5f, .05f)
            .Move(1.72f, .14f + row * .28f, .5f + i * .52f).Felt((i + row) % 2 == 0 ? "#a4978e" : "#b5a79b", .9f));
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * 1.4f, 0, 0), P(x * 1.4f, -6, 0), .2f, .24f, 8).Felt("#a4978e", .9f));
        // Keeps just off the stones: the long wall's face is at z = .2 and the thread's back at
        // .215; along the side wall, whose face is at x = 1.52, it reaches 1.515. It is about
        // twice as thick as what Thread makes, so it is drawn here.
        s.Add(Tube(.055f, .055f, 7, 1, P(-2.6f, .1f, .4f), P(-1.9f, .6f, .26f), P(-1, .44f, .27f), P(0, .66f, .27f), P(1, .42f, .27f),
            P(1.46f, .6f, .5f), P(1.46f, .5f, 1.8f)).Felt(Wool, .7f));
        var signs = Limb(P(0, 0, 0), P(0, 2.3f, 0), .07f, .06f, 8).Wood(Oak);
        // The boards are cut with the post at x = 0 and turned before they are moved, so they
        // pivot on the post. 8 degrees points right, 176 left and -74 down.
        foreach (var (i, (y, turn)) in new[] { (2.05f, 8f), (1.62f, 176f), (1.2f, -74f) }.Index())
            signs.Add(Cut([new(-.16f, -.17f), new(.85f, -.17f), new(1.16f, 0), new(.85f, .17f), new(-.16f, .17f)], .07f, .015f, .02f)
                .Turn(0, 0, turn).Move(0, y, .1f + i * .05f).Paint(i == 1 ? "#8fb0aa" : i == 0 ? Cream : "#d9b878"));
        // The post stands at x = .1, in the gap that the top row leaves between -.31 and .23, and
        // its foot at 1.1 is just inside the row below.
        return new Toy().Part("corner", "", P(0, 0, 0), s).Part("arrows", "corner", P(.1f, 1.1f, .1f), signs);
    }
}
