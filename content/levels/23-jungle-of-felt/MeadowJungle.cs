/*
 * Builds the figures and scenery of three levels and lists them by name in Models, beside the
 * method that makes each. Most of these methods return a Toy, a tree of named parts: Part hangs a
 * new part from a named parent at an offset, and On adds shapes to a part that is there already,
 * so a parent is made before its children. Parts named by a bare number get no shape; they are
 * places. Up is +y, the player is towards +z, the left is -x, and one unit here is about five in
 * the summaries.
 */
using static System.MathF;
using static Models.Jungle;

namespace Models;

/// <summary>Levels 226 to 228: a lion with a cold, a tiger who looks, and a gorilla who wants a pear.</summary>
public sealed class MeadowJungle : Chapter
{
    /// <summary>
    /// The explorer who goes left is the same figure at -1 in x, so a change to Creeping shows in
    /// both.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("seed-lion", Kind.Hanging, SeedLion) { Finest = .5f },
        new("hankies", Kind.Hanging, Hankies) { Finest = .56f },
        new("tiger-hedge", Kind.Hanging, TigerHedge) { Finest = .5f },
        new("creeping-explorer", Kind.Thing, () => Creeping()),
        new("creeping-explorer-left", Kind.Thing, () => Creeping().Size(-1, 1, 1)),
        new("camp-table", Kind.Hanging, CampTable) { Finest = .56f },
        new("camp-tent", Kind.Hanging, CampTent) { Finest = .56f },
        new("tiger-skin", Kind.Hanging, TigerSkin) { Finest = .56f },
        new("four-buds", Kind.Hanging, FourBuds) { Finest = .36f },
        new("gorilla-tree", Kind.Hanging, GorillaTree) { Finest = .56f },
        new("golden-pear", Kind.Hanging, Pear) { Finest = .62f },
    ];

    // ---------------------------------------------------------------- 226: the lion

    const string Lion = "#dcb27a", Muzzle = "#f0dcb8", Down = "#f4f3ec";

    /// <summary>
    /// The face of a lion in the grass, with a mane of dandelion seeds in three parts, "down1" to "down3", and "1" to "3" in it. He is placed by the ground, and looks over
    /// 11 of it.
    /// </summary>
    static Toy SeedLion()
    {
        var toy = new Toy().Part("grass", "", P(0, 0, 0));
        // Tufts stand .52 apart, from -2.6 to 2.6. The remainders of i break up the row: lengths
        // run .62, .74, .86 and start again, and every second tuft has another green and stands .1
        // nearer to the player.
        for (int i = 0; i < 11; i++) toy.On("grass", Tuft(5, .62f + .12f * (i % 3), 120, i % 2 == 0 ? Moss
            : "#94b973", Sprout).Move(-2.6f + i * .52f, -.04f, .95f + .1f * (i % 2)));
        foreach (int x in new[] { -1, 1 }) toy.On("grass", Egg(.52f, .34f, .5f, 30).Move(x * 1.05f, .3f, .72f).Felt(Lion, .7f),
            Tube(.02f, .02f, 6, 1, P(x * .9f, .36f, 1.19f), P(x * .9f, .16f, 1.2f)).Paint(Bole),
            Tube(.02f, .02f, 6, 1, P(x * 1.2f, .36f, 1.19f), P(x * 1.2f, .16f, 1.2f)).Paint(Bole));
        // Pieces that come in pairs are placed once, at a positive x, and Mirror supplies the
        // other side. Mirror follows Move, because a piece still in the middle would only fall on
        // itself.
        var face = Egg(1.28f, 1.2f, .7f, 50).Felt(Lion, .7f).Add(Egg(.28f, .3f, .18f, 26).Move(.96f, .9f, .1f).Mirror().Felt(Lion, .7f),
            Egg(.17f, .19f, .1f, 20).Move(.94f, .88f, .23f).Mirror().Felt("#c58f74", .6f),
            Egg(.42f, .34f, .28f, 30).Move(.3f, -.42f, .6f).Mirror().Felt(Muzzle, .7f),
            Egg(.34f, .26f, .2f, 22).Move(0, -.82f, .5f).Felt(Muzzle, .7f),
            Egg(.17f, .1f, .05f, 16).Move(.86f, -.36f, .48f).Mirror().Paint(Cheek));
        // Whisker spots sit .34, .47 and .6 from the middle on each side. Only k = 1 lies .09
        // lower and carries a whisker; the others add an empty Solid, since the choice must give a
        // shape either way.
        foreach (int x in new[] { -1, 1 })
            for (int k = 0; k < 3; k++) face.Add(Ball(.03f, 8).Move(x * (.34f + k * .13f), -.38f - k % 2 * .09f, .87f - .045f
                * k).Paint(Bole), k == 1 ? Tube(.012f, .006f, 5, 1, P(x * .6f, -.38f, .8f), P(x * 1.05f, -.3f, .86f),
                P(x * 1.4f, -.4f, .8f)).Paint(Cream) : new Solid());
        // The tail hangs from "grass" and not from "head", so it stays where it is when the head
        // moves.
        toy.Part("tail", "grass", P(2.1f, .5f, -.5f), Tube(.1f, .06f, 12, 1, Growth.Curve(4, P(-.6f, -.3f, 0), P(.1f, .1f, 0),
            P(.26f, .8f, 0), P(.02f, 1.4f, .1f))).Felt(Lion, .7f), Egg(.25f, .3f, .22f, 22).Move(0, 1.6f, .1f).Felt(Down, 1));
        // Nose, eyes, lids, brows, mouth, plaster, sneeze and mane all hang from "head", with
        // offsets from its middle, so the whole face follows it. The dark line on each lid is a
        // wedge with its point towards the nose, an eye squeezed shut.
        toy.Part("head", "grass", P(0, 2.1f, 0), face)
            .Part("nose", "head", P(0, -.14f, .82f), Egg(.27f, .21f, .18f, 26).Gloss("#d6594a", .2f),
            Egg(.07f, .04f, .03f, 12).Move(-.08f, .09f, .15f).Paint(Snow))
            .Part("eyes", "head", P(0, .3f, .56f), Eyes(.42f, .2f),
            Egg(.2f, .055f, .07f, 16).Move(.42f, -.26f, .02f).Mirror().Felt("#cb9d69", .7f)).Part("lids", "head", P(0, .34f, .6f),
            Egg(.23f, .26f, .12f, 24).Move(.42f, -.02f, 0).Mirror().Felt("#d0a36d", .7f), Tube(.03f, .03f, 8, .5f, P(.54f, .12f, .13f),
            P(.3f, -.02f, .15f), P(.54f, -.16f, .13f)).Mirror().Paint(Bole))
            .Part("brows", "head", P(0, .72f, .56f),
            Egg(.25f, .065f, .08f, 16).Turn(0, 0, -20).Move(.44f, 0, 0).Mirror().Felt("#a9794d", .7f)).Part("mouth", "head",
            P(0, -.82f, .7f), Egg(.17f, .08f, .05f, 18).Paint("#6d3440"))
            .Part("plaster", "head", P(.66f, .82f, .45f), Box(.44f, .15f, .04f, .02f).Turn(0, -30, -24).Felt("#e7c9ae"),
            Box(.15f, .13f, .05f, .01f).Turn(0, -30, -24).Felt(Cream));
        toy.Part("blast", "head", P(0, -.86f, .86f), Blast());
        // every third seed flies with the same sneeze
        Solid[] down = [new(), new(), new()];
        // Counts only the seeds that are kept, and runs on from ring to ring. Its remainder by 3
        // deals them out in turn, so the three parts differ by one seed at most and each is spread
        // over the whole mane.
        int next = 0;
        foreach (var (radius, count, size) in new[] { (1.34f, 18, .42f), (1.74f, 25, .37f), (2.08f, 32, .27f) })
            for (int i = 0; i < count; i++)
            {
                // Adding the radius to i starts each ring at another angle: 1.34 steps of 20
                // degrees make 26.8 for the first ring, 1.74 steps of 14.4 make about 25 for the
                // second. The sine lets the distance waver by 5 percent, so that no ring is a true
                // circle.
                float a = (i + radius) * Tau / count, r = radius * (1 + .05f * Sin(i * 2.3f));
                // Leaves out seeds that would hang more than 1.8 below the middle, down into the
                // grass, for the head is only 2.1 above the ground. The inner ring reaches 1.34 *
                // 1.05 = 1.407 at most and loses none. A seed left out doesn't use up a turn of
                // next.
                if (Cos(a) * r < -1.8f) continue;
                // Wider rings lie further back, at about -.29, -.34 and -.38, so the mane slopes
                // away from the face.
                var tip = P(Sin(a) * r, Cos(a) * r * .98f, -.3f - .12f * (radius - 1.4f));
                down[next++ % 3].Add(Limb(tip * .6f + P(0, 0, -.12f), tip, .014f, .012f, 5).Felt("#c9c7a8"),
                    Egg(size, size, size * .6f, 22).Move(tip).Felt(i % 2 == 0 ? Down : "#e9eae3", 1));
            }
        for (int i = 0; i < 3; i++) toy.Part($"down{i + 1}", "head", P(0, 0, -.1f), down[i]);
        // The outer two places have opposite turns, so their dashes mirror each other, and the
        // middle one's stay upright.
        foreach (var (i, (x, y, z, turn)) in new[] { (-1.62f, 3.3f, .35f, 62f), (1.62f, 3.3f, .35f, -62f), (0, 3.62f, .5f, 0) }.Index())
        {
            toy.Part($"{i + 1}", "grass", P(x, y, z)).Part($"dash{i + 1}", $"{i + 1}", P(0, 0, -.1f));
            // The lower end rises by .1 * k * k, so the dashes are .6 long in the middle, then .5,
            // and .2 at the outside.
            for (int k = -2; k <= 2; k++) toy.On($"dash{i + 1}", Limb(P(k * .13f, -.42f, 0), P(k * .13f, -1.02f + .1f * k * k, 0), .035f,
                .01f, 6).Turn(0, 0, turn)
                .Paint(Snow));
        }
        return toy;
    }

    /// <summary>A sneeze, from where it leaves: a cloud that opens downwards.</summary>
    static Solid Blast()
    {
        var s = new Solid();
        for (int i = -4; i <= 4; i++)
        {
            // Angle zero points straight down, as x takes the sine and y the negative cosine; four
            // steps of .27 open the fan to 1.08 radians, about 62 degrees, on either side. For a
            // negative odd i the remainder is -1, which is still not 0, so both sides alternate
            // alike.
            float a = i * .27f, far = i % 2 == 0 ? 1 : .8f;
            s.Add(Egg(.23f, .23f, .14f, 16).Move(Sin(a) * far, -Cos(a) * far, .1f).Felt("#cfe8f6", .9f),
                Limb(P(Sin(a) * .22f, -Cos(a) * .22f, 0), P(Sin(a) * far, -Cos(a) * far, .05f), .05f, .17f, 8).Felt("#a9d4ee", .9f),
                Limb(P(Sin(a) * (far + .3f), -Cos(a) * (far + .3f), .1f), P(Sin(a) * (far + .55f), -Cos(a) * (far + .55f), .1f), .035f,
                .012f, 6).Paint(Snow));
        }
        return s;
    }

    /// <summary>
    /// Three handkerchiefs on a line, for three sneezes: a small one, a middling one, and a large one. They stand on the ground.
    /// </summary>
    static Toy Hankies()
    {
        var s = new Solid();
        // The left edge of the next handkerchief, not its middle. The first has its middle at
        // -1.72 + .31 = -1.41, and the next edge is -1.72 + .62 + .2 = -.9. The third ends at 1.6,
        // inside the posts at 1.86.
        float x = -1.72f;
        foreach (var (i, size) in new[] { .62f, .94f, 1.36f }.Index())
        {
            // The top edges all hang at 1.5, so the white of the largest ends at 1.5 - 1.36 = .14,
            // just above the ground; a size over 1.5 would sink into it. Border, cloth, star and
            // digit lie at depths 0, .02, .05 and .07, each before the last, or they would hide
            // one another.
            s.Add(Box(size, size, .03f, .01f).Move(x + size / 2, 1.5f - size / 2, .02f).Paint(Snow),
                Box(size + .06f, size + .06f, .02f, .01f).Move(x + size / 2, 1.5f - size / 2, 0).Paint("#d8504a"),
                Cut(Outline.Star(11, .45f * size, .32f * size), .03f, .006f, .06f * size).Move(x + size / 2, 1.5f - size / 2, .05f)
                .Paint("#6fb4dc"),
                Placards.Digit(i + 1).Size(size * .46f, size * .46f, .6f).Move(x + size / 2, 1.5f - size / 2, .07f));
            // A peg at 1.52 reaches over both the edge of the cloth at 1.5 and the cord at 1.54.
            foreach (int side in new[] { -1, 1 }) s.Add(Box(.05f, .14f, .08f, .01f).Move(x + size / 2 + side * size * .4f, 1.52f, .02f)
                .Wood(Oak));
            x += size + .2f;
        }
        foreach (int side in new[] { -1, 1 }) s.Add(Limb(P(side * 1.86f, -.1f, -.05f), P(side * 1.86f, 1.66f, -.05f), .045f, .04f, 10)
            .Wood(Bole));
        return s.Add(Limb(P(-1.9f, 1.54f, -.03f), P(1.9f, 1.54f, -.03f), .016f, .016f, 6).Felt(Cream));
    }

    // ---------------------------------------------------------------- 227: the tiger

    const string Tiger = "#dba069", Stripe = "#6b4a3c";

    /// <summary>
    /// A tiger behind a hedge of ferns, 29 wide and 20 high. Six hide behind ferns before him, "1" to "3" at the left and "4" to "6" at the right, from the outside to the
    /// middle. He is placed by the ground.
    /// </summary>
    static Toy TigerHedge()
    {
        var hedge = new Solid();
        for (int i = 0; i < 19; i++)
        {
            // From the middle to the ends out1 goes from 0 to about 1, and the back row grows with
            // it: 1.25 long at i = 9, about 2.57 at i = 0. The dip leaves room for the face, whose
            // chin is at 2.25 - 1.22 = 1.03.
            float x = (i - 9) * .36f, out1 = Abs(x) / 3.2f;
            hedge.Add(Tuft(6, 1.25f + 1.3f * out1 + .12f * (i % 3), 110, i % 2 == 0 ? Deep : "#73986f", Moss).Move(x, -.05f, -.1f - .08f
                * (i % 2)), Tuft(5, .85f + .5f * out1, 130, Moss, Fern).Move(x + .16f, -.05f, .12f));
        }
        var toy = new Toy().Part("hedge", "", P(0, 0, 0), hedge);
        for (int i = 0; i < 6; i++)
        {
            // Ferns and place take their x from the same call, so they stay together. The ferns
            // stand at .78 and .86, before the place at .5, and so cover the foot of whoever is
            // put there.
            float x = Hide(i);
            toy.On("hedge", Tuft(7, .88f, 96, "#7da26c", Fern).Size(.6f, 1, .6f).Move(x, -.03f, .78f),
                Tuft(6, .74f, 70, Moss, Sprout).Size(.6f, 1, .6f).Move(x, -.03f, .86f),
                Egg(.34f, .12f, .2f, 18).Move(x, 0, .8f).Felt(Moss, .8f));
            toy.Part($"{i + 1}", "hedge", P(x, 0, .5f));
        }
        var head = Egg(1.42f, 1.22f, .7f, 50).Felt(Tiger, .8f).Add(Egg(.36f, .36f, .2f, 26).Move(1, 1.04f, -.1f).Mirror().Felt(Tiger, .8f),
            Egg(.21f, .22f, .1f, 20).Move(.99f, 1.02f, .06f).Mirror().Felt(Cream, .6f),
            Egg(.42f, .33f, .27f, 30).Move(.31f, -.42f, .6f).Mirror().Felt("#f1e3c8", .8f),
            Egg(.3f, .22f, .16f, 20).Move(0, -.8f, .5f).Felt("#f1e3c8", .8f),
            Egg(.38f, .22f, .12f, 22).Move(.46f, .62f, .5f).Mirror().Felt("#f1e3c8", .8f),
            Cut([new(-.2f, .1f), new(.2f, .1f), new(0, -.13f)], .16f, .05f, .06f).Move(0, -.16f, .84f).Paint("#9b5a58"),
            Tube(.022f, .022f, 6, 1, P(0, -.24f, .86f), P(.1f, -.42f, .88f), P(.34f, -.44f, .86f), P(.5f, -.32f, .8f)).Mirror()
            .Paint(Stripe));
        // stripes lie on the fur, from its rim to the middle
        foreach (var (angle, length) in new[] { (58f, .56f), (76f, .62f), (96f, .66f), (114f, .54f) })
        {
            // The angle is measured from the top of the head towards the side, hence the sine for
            // x and the cosine for y below.
            float a = angle * PI / 180;
            // Five points go inwards from the rim, r = 1, to r = .63 for a length of .56. The
            // depth .7 * Sqrt(1 - r * r) is that of the head's own egg, 0 at the rim and about .55
            // at .63. The stripe's radii are .01 larger than the head's 1.42 and 1.22, so both
            // must change together or the stripes sink in or float.
            head.Add(Tube(.085f, .025f, 8, 1, [.. Enumerable.Range(0, 5).Select(i => 1 - i * length / 6)
                .Select(r => P(1.43f * r * Sin(a), 1.23f * r * Cos(a) - .05f * (1 - r),
                .7f * Sqrt(Max(0, 1 - r * r)) + .01f))]).Mirror().Felt(Stripe, .8f));
        }
        foreach (var (x, y) in new[] { (0f, .98f), (-.24f, 1.02f), (.24f, 1.02f) }) head.Add(Tube(.075f, .02f, 8, 1, P(x, y + .1f, .22f),
            P(x * .9f, y - .12f, .4f), P(x * .8f, y - .32f, .53f)).Felt(Stripe, .8f));
        toy.Part("head", "hedge", P(0, 2.25f, -.6f), head);
        var eyes = new Solid();
        // The eyes are made one by one, without Mirror, because the glint sits .05 to the right of
        // the pupil in both; a mirror would turn one round.
        foreach (int x in new[] { -1, 1 }) eyes.Add(Egg(.27f, .26f, .12f, 28).Move(x * .5f, 0, 0).Paint("#f2e7a9"),
            Egg(.1f, .17f, .06f, 18).Move(x * .47f, -.02f, .1f).Paint(Ink), Ball(.035f, 8).Move(x * .47f + .05f, .07f, .15f).Paint(Snow));
        // The lids are larger than the eyeballs, .31 by .3 by .22 against .27 by .26 by .12, and
        // reach further forward than pupil and glint, so they cover the eyes wherever both are
        // shown.
        toy.Part("eyes", "head", P(0, .26f, .6f), eyes)
            .Part("lids", "head", P(0, .26f, .62f), Egg(.31f, .3f, .22f, 28).Move(.5f, 0, 0).Mirror().Felt("#cf935d", .8f),
            Tube(.022f, .022f, 6, 1, P(.26f, -.1f, .16f), P(.5f, -.17f, .2f), P(.74f, -.1f, .16f)).Mirror().Paint(Stripe));
        foreach (int x in new[] { -1, 1 }) toy.On("hedge", Egg(.38f, .26f, .3f, 26).Move(x * 1.15f, 1.16f, .2f).Felt(Tiger, .8f),
            Tube(.05f, .03f, 8, 1, P(x * 1.15f, 1.42f, .16f), P(x * 1.15f, 1.36f, .42f), P(x * 1.15f, 1.2f, .5f)).Felt(Stripe));
        return toy;
    }

    /// <summary>
    /// Places 0, 1, 2 give -2.62, -1.64, -.66, and 3, 4, 5 give 2.62, 1.64, .66: both sides count
    /// inwards. It expects 0 to 5; a larger number would cross the middle.
    /// </summary>
    static float Hide(int place) => place < 3 ? -2.62f + place * .98f : 2.62f - (place - 3) * .98f;

    /// <summary>A pirate from the side, sawn from boards: on the tips of his toes, and with both hands before him.</summary>
    static Solid Creeping()
    {
        // Joints are given in x and y alone, all at depth 0, and one limb starts where the last
        // ended. The legs are flattened to .55 in depth afterwards, which makes them look like
        // boards.
        static Solid Bone(float x, float y, float toX, float toY, float from, float to) => Limb(P(x, y, 0), P(toX, toY, 0), from, to, 12);
        var legs = Bone(-.04f, .5f, -.1f, .27f, .085f, .065f).Add(Bone(-.1f, .27f, -.24f, .1f, .06f, .05f), Bone(-.24f, .1f, -.18f, .035f, .05f, .035f),
            Bone(.02f, .5f, .2f, .42f, .085f, .065f), Bone(.2f, .42f, .17f, .2f, .06f, .05f), Bone(.17f, .19f, .27f, .15f, .05f, .035f))
            .Size(1, 1, .55f).Paint(Walnut);
        // The second arm is set back by .06 before the whole is flattened and moved, so it ends at
        // -.06 * .6 + .07 = .034, behind the first at .07.
        var arms = Bone(.12f, .88f, .33f, .74f, .06f, .05f).Add(Bone(.33f, .74f, .42f, .9f, .05f, .04f), Bone(.16f, .92f, .42f, .84f, .055f, .045f).Move(0, 0, -.06f),
            Bone(.42f, .84f, .52f, .98f, .045f, .04f).Move(0, 0, -.06f)).Size(1, 1, .6f).Move(0, 0, .07f).Paint("#b5382c");
        return legs.Add(Cut([new(-.2f, .44f), new(.13f, .42f), new(.3f, .84f), new(.24f, .99f), new(.06f, 1.02f), new(-.12f, .86f)], .1f, .02f, .05f).Paint(Red),
            Cut([new(-.19f, .56f), new(.17f, .53f), new(.19f, .58f), new(-.18f, .62f)], .12f, .012f).Paint(Ink), arms,
            Ball(.045f, 12).Move(.43f, .94f, .07f).Paint("#f3c493"), Ball(.045f, 12).Move(.53f, 1.02f, 0).Paint("#f3c493"),
            Egg(.14f, .15f, .06f, 24).Move(.16f, 1.13f, 0).Paint("#f3c493"), Ball(.04f, 12).Move(.31f, 1.12f, 0).Paint("#e8a577"),
            Cut([new(.06f, 1.09f), new(.29f, 1.07f), new(.27f, .98f), new(.19f, .92f), new(.1f, .97f)], .13f, .02f, .03f).Paint(Ink),
            Egg(.032f, .04f, .02f, 14).Move(.22f, 1.16f, .055f).Paint(Snow), Ball(.018f, 8).Move(.232f, 1.158f, .07f).Paint(Ink));
    }

    /// <summary>A camp table with a map on it, 15 wide, placed by its board.</summary>
    static Toy CampTable()
    {
        // The board is .08 thick and lowered by half of that, so its upper face is at 0, the
        // height by which the table is placed.
        var s = Box(3, .08f, .7f, .03f).Move(0, -.04f, 0).Wood(Plank)
            .Add(Box(1.1f, .015f, .5f, .004f).Turn(8).Move(.1f, .01f, .04f).Felt("#e8dab6"), Tube(.012f, .012f, 5, 1, P(-.3f, .025f, .1f),
            P(0, .025f, -.05f), P(.4f, .025f, .15f)).Paint("#a4774f"));
        // On each side one leg runs from 1.3 in to 1.05 and the other from 1.05 out to 1.3, so
        // they cross halfway down.
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * 1.3f, -.06f, .25f), P(x * 1.05f, -3, -.2f), .035f, .035f, 8).Wood(Oak),
            Limb(P(x * 1.05f, -.06f, .25f), P(x * 1.3f, -3, .2f), .035f, .035f, 8).Wood(Oak));
        return s.Add(Box(3.02f, .12f, .04f, .015f).Move(0, -.06f, .36f).Felt("#9cb08a"));
    }

    /// <summary>A tent on the ground, 13 wide and 12 high, with an opening at its front.</summary>
    static Toy CampTent()
    {
        // The outline of the front goes up and down round the doorway, so no hole has to be cut.
        // The darker back wall at -.9 is what shows through it. The pennant sways by .05 * x,
        // which is 0 at the pole and .025 at its tip.
        var s = Cut([new(-1.3f, 0), new(-.5f, 0), new(-.06f, 1.85f), new(.06f, 1.85f), new(.5f, 0), new(1.3f, 0),
            new(.08f, 2.3f), new(-.08f, 2.3f)], .08f, .03f, .03f).Move(0, 0, .3f).Felt("#c9c49c", .7f)
            .Add(Cut([new(-1.28f, 0), new(1.28f, 0), new(0, 2.26f)], .1f, .03f, .03f).Move(0, 0, -.9f).Felt("#77745c", .7f),
            Limb(P(0, 2.1f, .36f), P(0, 2.7f, .36f), .03f, .025f, 8).Wood(Oak),
            Cut([new(0, .16f), new(.5f, 0), new(0, -.16f)], .03f, .008f).Move(0, 2.52f, .36f).Felt("#9cb08a")
            .Sways(static p => .05f * p.X));
        // The slope follows from the back wall, 1.28 wide on each side and 2.26 high: its angle
        // from upright is 29.5 degrees and its length about 2.6. A change to the wall needs a new
        // angle, length and middle here.
        foreach (int x in new[] { -1, 1 }) s.Add(Box(.06f, 2.62f, 1.3f, .02f).Turn(0, 0, x * 29.5f).Move(x * .66f, 1.13f, -.32f)
            .Felt("#bdb890", .7f), Tube(.07f, .05f, 10, 1, P(x * .5f, .1f, .38f), P(x * .36f, .8f, .4f),
            P(x * .1f, 1.7f, .36f)).Felt("#e0dcba", .7f), Limb(P(x * 1.25f, .1f, .3f), P(x * 1.6f, -.05f, .7f), .012f, .012f,
            5).Paint(Cream));
        return s;
    }

    /// <summary>A tiger's skin that is too short, for somebody round.</summary>
    static Toy TigerSkin()
    {
        // Keep comes before Move, so its limit is measured from the middle of the egg and leaves
        // the upper half; after the move the same test would cut nothing away.
        var s = Egg(.37f, .3f, .35f, 26).Keep(static p => p.Y > .02f).Move(0, .4f, 0).Felt(Tiger, .8f)
            .Add(Egg(.08f, .09f, .05f, 12).Move(.16f, .72f, .1f).Mirror().Felt(Tiger, .8f), Tube(.035f, .03f, 8, 1, P(-.3f, .45f, -.2f),
            P(-.5f, .5f, -.24f), P(-.56f, .7f, -.2f)).Felt(Tiger, .8f));
        // Range(-3, 7) starts at -3 and has seven numbers, so each stripe spans .96 radians to
        // either side of the top. At x = .16 an egg .37 wide has shrunk by the root of 1 - .19, to
        // .9, and the outer stripes shrink with it to stay on the skin.
        for (int i = -1; i <= 1; i++) s.Add(Tube(.03f, .03f, 6, 1, [.. Enumerable.Range(-3, 7).Select(k => k * .32f)
            .Select(a => P(i * .16f, .4f + .305f * Sqrt(1 - i * i * .19f) * Cos(a),
            .355f * Sqrt(1 - i * i * .19f) * Sin(a)))]).Felt(Stripe));
        return s;
    }

    /// <summary>All four buds, far back, with a padlock. They are placed by their foot.</summary>
    static Toy FourBuds()
    {
        var s = Egg(3.2f, .34f, 1.2f, 26).Felt(Moss, .9f);
        // The buds stand at -2.25, -.75, .75 and 2.25; every second one is larger, .76 against
        // .66, and .1 nearer.
        for (int i = 0; i < 4; i++) s.Add(Closed(.66f + .1f * (i % 2)).Move(-2.25f + i * 1.5f, .5f, .1f * (i % 2)),
            Tuft(5, .9f, 150, Deep, Moss).Move(-2.25f + i * 1.5f, .1f, .7f));
        return s.Add(Tube(.06f, .06f, 8, 1, P(-2.9f, 1.2f, .7f), P(-1, 1, .9f), P(1, 1, .9f), P(2.9f, 1.2f, .7f)).Metal(Steel),
            Box(.52f, .46f, .2f, .06f).Move(0, .78f, 1).Metal(Brass), Ringlet(.18f, .05f, 18, 8).Move(0, 1.06f, 1).Metal(Steel),
            Limb(P(0, 0, 0), P(0, -5, 0), .6f, .6f, 10).Felt(Bole));
    }

    // ---------------------------------------------------------------- 228: the gorilla

    const string Ape = "#63666f", Skin = "#8b7f7c";

    /// <summary>
    /// A gorilla with both arms round a tree, which bends in its "top"; its crown is 21 above the ground on which they stand. "1" to "3"
    /// lie in the crown, "4" is above them.
    /// </summary>
    static Toy GorillaTree()
    {
        var toy = new Toy().Part("ground", "", P(0, 0, 0), Tuft(8, .7f, 170).Move(-1.5f, -.05f, .5f),
            Tuft(8, .8f, 170, Deep, Moss).Move(1.6f, -.05f, .3f));
        toy.Part("tree", "ground", P(0, 0, 0), Tube(.46f, .33f, 18, .2f, P(0, -.3f, 0), P(.02f, .3f, 0), P(0, 1.2f, 0), P(0, 2.4f, 0))
            .Felt(Bark, .9f));
        // The ball sits at the joint and has the .33 of the trunk's upper end, so no notch opens
        // between trunk and top when the top bends.
        var top = Ball(.33f, 18).Felt(Bark, .9f).Add(Tube(.33f, .2f, 18, .6f, P(0, 0, 0), P(0, .8f, 0), P(0, 1.3f, 0)).Felt(Bark, .9f));
        for (int i = 0; i < 4; i++) top.Add(Tube(.16f, .09f, 12, 1, P(0, .9f, 0), P((i - 1.5f) * .7f, 1.2f, .05f),
            P((i - 1.5f) * 1.3f, 1.55f, .1f))
            .Felt(Bark, .9f));
        toy.Part("top", "tree", P(0, 2.4f, 0), top);
        var crown = new Solid();
        // The square lowers the clumps towards both ends, by .02 * 16 = .32 at i = 0 and i = 8,
        // which rounds the crown.
        for (int i = 0; i < 9; i++) crown.Add(Egg(.62f, .42f, .44f, 20)
            .Move(-2.1f + i * .53f, .22f + .16f * (i % 2) - .02f * (i - 4) * (i - 4), -.35f).Felt(i % 2 == 0 ? Moss : "#78996a", .9f));
        // Upper leaves fan from -104 to 104 degrees and stand upright at i = 8; the lower ones
        // hang, at 180 degrees give or take 56. Both rows drop by about .45 at the ends, so they
        // keep to the same curve.
        for (int i = 0; i < 17; i++) crown.Add(Leaf(.66f, .34f, i % 3 == 0 ? Fern : i % 3 == 1 ? Moss : Deep, .5f).Turn(0, 0, -104 + i
            * 13).Move(-2.2f + i * .275f, .42f - .018f * (i - 8) * (i - 8) * .4f, -.1f + .1f * (i % 2)), Leaf(.54f, .3f, i % 2 == 0 ? Moss
            : Fern, .4f).Turn(0, 0, 180 + (i - 8) * 7).Move(-2.2f + i * .275f, .06f - .007f * (i - 8) * (i - 8), .04f));
        toy.Part("crown", "top", P(0, 1.28f, .3f), crown);

        const string trousers = "#5f8fb0";
        var body = Egg(.98f, 1.12f, .6f, 46).Move(0, 1.5f, -.62f).Felt(Ape, .9f)
            .Add(Egg(.94f, .5f, .5f, 34).Move(0, 2.16f, -.6f).Felt(Ape, .9f), Egg(1, .66f, .63f, 40).Move(0, .98f, -.6f).Felt(trousers, .6f),
            Egg(.34f, .42f, .4f, 28).Move(.66f, .52f, -.3f).Mirror().Felt(trousers, .6f),
            Egg(.32f, .16f, .42f, 24).Move(.72f, .15f, .05f).Mirror().Felt(Skin, .7f));
        // both arms reach round the trunk, and the hands meet before it
        body.Add(Tube(.34f, .24f, 18, 1, Growth.Curve(3, P(.86f, 2.16f, -.5f), P(1.12f, 1.9f, .1f), P(.74f, 1.72f, .5f), P(.24f, 1.7f, .54f)))
            .Mirror().Felt(Ape, .9f), Egg(.26f, .23f, .16f, 20).Move(.2f, 1.7f, .6f).Mirror().Felt(Skin, .7f));
        // The fingers lie .05 to the left and right by turns, which makes the two hands look
        // folded.
        for (int k = 0; k < 4; k++) body.Add(Egg(.17f, .055f, .07f, 12).Move(k % 2 == 0 ? -.05f : .05f, 1.56f + k * .095f, .76f)
            .Felt("#a0918c", .7f));
        // The body is built larger and shrunk at the end, so its coordinates above are not those
        // of the toy: hands at 1.7 end up at about 1.46. The offset of "head" below is given apart
        // from this and does not shrink.
        toy.Part("ape", "ground", P(0, 0, 0), body.Size(.86f));
        // he looks past the trunk, on the side to which he leans
        var head = Egg(.56f, .55f, .5f, 38).Felt(Ape, .9f).Add(Egg(.32f, .3f, .3f, 26).Move(0, .42f, 0).Felt(Ape, .9f),
            Egg(.12f, .16f, .08f, 18).Move(.56f, 0, 0).Mirror().Felt(Skin, .7f),
            Egg(.42f, .34f, .2f, 28).Move(0, .06f, .36f).Felt(Skin, .7f), Egg(.36f, .25f, .24f, 26).Move(0, -.22f, .4f).Felt("#a0918c", .7f),
            Eyes(.15f, .09f).Move(0, .1f, .53f), Egg(.34f, .07f, .1f, 20).Move(0, .25f, .48f).Felt(Ape, .9f),
            Egg(.05f, .035f, .03f, 10).Move(.07f, -.1f, .63f).Mirror().Paint(Ink), Smile(.17f, .07f, .02f).Move(0, -.27f, .655f));
        toy.Part("head", "ape", P(-.62f, 2.3f, -.1f), head.Size(.8f));
        for (int i = 0; i < 4; i++)
        {
            // These places hang from "ground" and not from "crown", so bending the top does not
            // carry them along. The first three are at -1.7, 0 and 1.7.
            toy.Part($"{i + 1}", "ground", i < 3 ? P((i - 1) * 1.7f, 4, .34f) : P(.75f, 4.9f, -.1f));
            // The fourth place gets no "fall" part, so there are only "fall1" to "fall3".
            if (i == 3) break;
            toy.Part($"fall{i + 1}", $"{i + 1}", P(0, .62f, 0));
            // The dashes stand above their place, .62 long in the middle and .46 at the sides.
            for (int k = -1; k <= 1; k++) toy.On($"fall{i + 1}", Limb(P(k * .2f, 0, 0), P(k * .2f, .62f - .16f * k * k, 0), .035f, .01f, 6)
                .Paint(Snow));
        }
        return toy;
    }

    /// <summary>The pear that he wanted.</summary>
    static Toy Pear() => Lathe(32, .01f, (0, 0), (.09f, .005f), (.2f, .07f), (.235f, .18f), (.2f, .3f), (.12f, .42f), (.09f, .52f),
        (.04f, .57f), (0, .56f)).Metal("#f2b83c", .22f).Add(Tube(.02f, .016f, 6, 1, P(0, .54f, 0), P(.02f, .62f, 0), P(.07f, .68f, 0))
        .Wood(Walnut), Leaf(.2f, .1f, "#6fae3c", .3f).Turn(0, 0, -60).Move(.03f, .6f, 0));
}
