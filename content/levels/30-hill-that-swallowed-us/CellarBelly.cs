/*
 * Builds an onion that hangs over a disc of earth, a wall of rabbit doors and an open belly with
 * three floors, as well as two signs, a soup pot and a stool. Models maps names to builders, which
 * attach solids to a Toy as named parts, parents first; numbered parts mark where somebody
 * belongs. Many positions are written twice, once for a visible solid and once for the part that
 * rests on it, and have to be changed together. The belly alone reads its floors and walls from
 * tables.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 298 to 300: an onion shows that the earth turns, rabbits move out of the cellar, and in the belly everybody wanders.</summary>
public sealed class CellarBelly : Chapter
{
    /// <summary>
    /// Both signs give a crossed picture first and a ticked one second. OnionOnBoard and Walker are
    /// called anew for each picture, since Add and Put change a solid in place.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("onion-plait", Kind.Hanging, OnionPlait) { Finest = .5f, Look = Look.Warehouse },
        new("wait-sign", Kind.Thing, () => Placards.Held(1.1f, (OnionOnBoard().Size(.62f, .62f, 1).Move(0, .14f, 0)
            .Add(Sideways().Move(0, -.26f, 0)).Put(Placards.Cross(), -.4f, .28f, .75f), 1.3f),
            (OnionOnBoard().Size(1.05f, 1.05f, 1).Move(-.02f, -.04f, 0).Add(Towards().Move(.5f, 0, 0)).Put(Placards.Tick(), -.46f, .28f, .8f), 1.4f))) { Finest = .56f },
        new("rabbit-doors", Kind.Hanging, RabbitDoors) { Finest = .46f, Look = Look.Warehouse },
        new("hill-belly", Kind.Hanging, HillBelly) { Finest = .5f, Look = Look.Warehouse },
        new("rumble-sign", Kind.Thing, () => Placards.HeldByHare(1.1f, (Walker(walks: true).Put(Placards.Cross(), .34f, -.3f, .6f), 1.2f),
            (Walker(walks: false).Add(Bolt().Turn(0, 0, 20).Size(.6f, .6f, 1).Move(.5f, .3f, 0), Bolt().Turn(0, 0, 160).Size(.6f, .6f, 1)
            .Move(-.5f, .3f, 0)).Put(Placards.Sight(), 0, .1f, 1.05f).Put(Placards.Tick(), .42f, -.3f, .6f), 1.35f))) { Finest = .56f },
        new("soup-pot", Kind.Hanging, SoupPot) { Finest = .46f, Look = Look.Warehouse },
        new("wool-stool", Kind.Hanging, WoolStool) { Finest = .5f, Look = Look.Warehouse },
    ];

    const string Earth = "#8a6a53", Loam = "#a27f63", Roots = "#c0a184";

    // ---------------------------------------------------------------- 298: below it the earth turns

    /// <summary>
    /// An onion on a very long plait, with "1" to "6" round its belly. Behind it stairs of shelves carry "7" to "13", and somebody on their "top"; a "paw" belongs to whoever swaps the jars. It stands
    /// on the ground.
    /// </summary>
    static Toy OnionPlait()
    {
        const string skin = "#dca24f", rib = "#b97a38";
        var s = new Solid();
        for (int i = 0; i < 4; i++)
        {
            // Each step is .86 higher, .55 further back and .3 narrower on either side, so the
            // fourth is at y 3.08, z -1.35. y is the upper face of a board, which is moved down by
            // half its thickness; the jars rely on that.
            float y = .5f + i * .86f, z = .3f - i * .55f, half = 2.5f - i * .3f;
            s.Add(Box(half * 2, .12f, .7f, .03f).Move(0, y - .06f, z).Wood(i % 2 == 0 ? Plank : "#c99a62"),
                Box(half * 2, .86f, .06f, .01f).Move(0, y - .5f, z - .3f).Wood("#a9835c"));
            // Height and centre are chosen so that a post ends right under its board and .72 below
            // the ground, whatever y is. For y = .5 it is 1.1 high round -.17, from -.72 to .38.
            foreach (int x in new[] { -1, 1 }) s.Add(Box(.12f, y + .6f, .5f, .02f).Move(x * (half - .1f), (y - .6f) / 2 - .12f, z)
                .Wood(Oak));
            for (int k = 0; k < 6; k++) s.Add(Ball(.03f, 8).Move((k - 2.5f) * half * .36f, y - .06f, z + .35f).Metal(Brass));
        }
        // a cellar has beams, and what hangs from them in winter
        foreach (int x in new[] { -1, 1 })
            for (int k = 0; k < 3; k++) s.Add(Limb(P(x * (1.75f + k * .38f), 7, -1.4f),
                P(x * (1.75f + k * .38f), 4.5f - .2f * (k % 2), -1.4f), .014f, .014f, 5).Felt(Roots), Egg(.13f, .17f, .13f,
                14).Move(x * (1.75f + k * .38f), 4.3f - .2f * (k % 2), -1.4f).Felt(k % 2 == 0 ? "#b98f9a" : "#c7ac86", .6f));
        var toy = new Toy().Part("cellar", "", P(0, 0, 0), s, SwallowedHill.Thread(P(-3.3f, .05f, 2.1f), P(-1.9f, .05f, 2.5f),
            P(-.6f, .05f, 2.35f), P(.8f, .05f, 2.5f), P(2.1f, .05f, 2.2f), P(3.3f, .05f, 2.5f)));
        // the earth, which turns
        var earth = Lid(1.15f, .12f, 48).Paint("#7fa6ba").Add(Ringlet(1.15f, .05f, 48, 8).Turn(0, 90).Move(0, -.05f, 0).Metal(Brass));
        (float X, float Z, float W, float D)[] lands = [(-.5f, -.3f, .4f, .28f), (.42f, -.5f, .3f, .2f), (.5f, .34f, .36f, .3f),
            (-.3f, .6f, .3f, .18f)];
        // The house and the trees that follow stand on the first and the third land and repeat
        // their positions by hand, so they must be moved along with them.
        foreach (var (x, z, w, d) in lands) earth.Add(Egg(w, .035f, d, 14).Move(x, 0, z).Felt("#98b07d", .8f));
        earth.Add(Box(.16f, .14f, .14f, .02f).Move(-.5f, .08f, -.3f).Paint(Cream),
            Cut([new(-.12f, 0), new(.12f, 0), new(0, .12f)], .16f, .01f).Move(-.5f, .15f, -.3f).Paint("#b9776a"),
            Lathe(10, .01f, (0, 0), (.09f, 0), (.01f, .26f), (0, .26f)).Move(.55f, .03f, .34f).Felt("#6f9468"),
            Lathe(10, .01f, (0, 0), (.07f, 0), (.01f, .2f), (0, .2f)).Move(.4f, .03f, .44f).Felt("#7fa377"));
        // each swing has drawn a line on it
        for (int i = 0; i < 6; i++) earth.Add(Box(2.1f, .02f, .045f, .006f).Turn(i * 13).Move(0, .045f, 0)
            .Paint(i == 0 ? "#d6453c" : Snow));
        toy.Part("earth", "cellar", P(0, .16f, 1.55f), earth);
        // hair of straw, up to the ceiling and beyond
        var plait = new Solid();
        for (int i = 0; i < 22; i++) plait.Add(Egg(.1f, .16f, .09f, 10).Turn(0, 0, i % 2 == 0 ? 34 : -34)
            .Move(i % 2 == 0 ? .045f : -.045f, -6 + i * .2f, 0).Felt(i % 3 == 0 ? "#d9c08a" : "#c7a96e", .8f));
        plait.Add(Limb(P(0, 0, 0), P(0, -6, 0), .06f, .06f, 8).Felt("#c7a96e", .8f),
            Ringlet(.1f, .035f, 18, 7).Turn(0, 90).Move(0, -5.95f, 0).Felt(SwallowedHill.Wool, .7f));
        var onion = Lathe(44, .03f, (0, -.62f), (.16f, -.62f), (.46f, -.5f), (.66f, -.2f), (.66f, .1f), (.48f, .38f),
            (.2f, .56f), (.1f, .8f), (0, .82f)).Gloss(skin, .3f);
        // The ribs trace the onion's profile about .01 further out so that they show, and a new
        // profile needs new ribs. The extra 15 degrees keep the front, at 0, free for the face.
        for (int i = 0; i < 12; i++) onion.Add(Tube(.012f, .012f, 5, 1, P(0, -.61f, .2f), P(0, -.5f, .475f), P(0, -.2f, .672f),
            P(0, .1f, .672f), P(0, .38f, .49f), P(0, .56f, .21f)).Turn(i * 30 + 15).Gloss(rib, .3f));
        for (int i = 0; i < 7; i++) onion.Add(Tube(.018f, .008f, 5, 1, P(0, -.6f, 0), P(.05f * (i - 3), -.72f, .05f),
            P(.08f * (i - 3), -.78f - .03f * (i % 2), .02f)).Felt(Roots));
        onion.Add(Eyes(.19f, .12f).Move(0, .06f, .66f), Smile(.15f, .07f, .022f).Move(0, -.16f, .7f),
            Egg(.1f, .06f, .04f, 14).Move(.36f, -.1f, .57f).Mirror().Paint("#d98a5c"));
        // The part's origin is the upper end of the plait, at y 9, so turning it swings onion,
        // hoop and places together. Lowered by 6.75, the onion has its tip at -5.93, just over the
        // end of the cord at -6.
        toy.Part("plait", "cellar", P(0, 9, 1.5f), plait, onion.Move(0, -6.75f, 0),
            Ringlet(.86f, .028f, 48, 7).Move(0, -6.82f, .1f).Metal(Brass),
            Limb(P(-.86f, -6.82f, .06f), P(-.6f, -6.82f, .02f), .02f, .02f, 6).Mirror().Metal(Brass));
        // The places sit .9 out, just beyond the hoop of .86. Starting at 30 degrees keeps the top
        // free, where the plait comes down. "1" is at x .45, y -6.04.
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "plait", P(.9f * Sin((i * 60 + 30) * Angles.Degree),
            -6.82f + .9f * Cos((i * 60 + 30) * Angles.Degree), .16f));
        (float X, int Step)[] jars = [(-2.1f, 0), (2.1f, 0), (-1.85f, 1), (1.85f, 1), (-1.6f, 2), (1.6f, 2), (1.2f, 3)];
        // Height and depth repeat the formula of the boards, with .04 more in z. "9" is the third
        // jar, on step 1: y 1.36, z -.21.
        foreach (var (i, (x, step)) in jars.Index()) toy.Part($"{i + 7}", "cellar", P(x, .5f + step * .86f, .34f - step * .55f));
        var paw = Tube(.13f, .15f, 14, 1, P(0, 0, -.5f), P(0, .04f, -.2f), P(0, 0, .02f)).Felt("#8d7a86", .8f);
        for (int i = -1; i <= 1; i++) paw.Add(Egg(.055f, .07f, .09f, 12).Move(i * .085f, -.03f, .13f).Felt("#a3909c", .8f));
        // The upper face of the crate is at the part's origin, so whoever is put on "top" stands
        // on it. Its lower face rests on the highest board.
        return toy.Part("paw", "cellar", P(-1.85f, 1.9f, -.3f), paw).Part("top", "cellar", P(-.95f, 3.56f, -1.35f),
            Box(.6f, .48f, .5f, .03f).Move(0, -.25f, 0).Wood("#c99a62"));
    }

    static Solid OnionOnBoard() => Cut([new(-.1f, -.4f), new(.1f, -.4f), new(.36f, -.2f), new(.4f, .02f), new(.28f, .22f), new(.06f, .32f),
        new(.04f, .46f), new(-.04f, .46f), new(-.06f, .32f), new(-.28f, .22f), new(-.4f, .02f), new(-.36f, -.2f)], .07f, .01f, .06f)
        .Paint("#e2962f").Add(Placards.Line(.014f, "#a8621c", (-.03f, .28f), (-.18f, 0), (-.08f, -.34f)), Placards.Line(.014f, "#a8621c",
        (.03f, .28f), (.18f, 0), (.08f, -.34f)));

    /// <summary>To the left and to the right.</summary>
    static Solid Sideways() => Placards.Arrow("#d8402c").Size(.8f, .8f, 1).Move(.22f, 0, 0)
        .Add(Placards.Arrow("#d8402c").Turn(0, 0, 180).Size(.8f, .8f, 1).Move(-.22f, 0, 0));

    /// <summary>Nearer and farther away.</summary>
    static Solid Towards() => Placards.Arrow(Placards.GreenPen).Turn(0, 0, -90).Size(.95f, .8f, 1).Move(0, -.2f, 0)
        .Add(Placards.Arrow(Placards.GreenPen).Turn(0, 0, 90).Size(.5f, .5f, 1).Move(0, .24f, 0));

    // ---------------------------------------------------------------- 299: everybody out

    /// <summary>
    /// A wall of earth with three round doors on the ground, "door1" to "door3", and three that nobody has dug yet. Rabbits push "1" and "2"
    /// out of them, and "3" to "5" are in the new ones. They say "move rabbits-left", "-right", "-middle" or "-everywhere".
    /// </summary>
    static Toy RabbitDoors()
    {
        const string fur = "#d3c3b4", dark = "#b3a08f", pink = "#e3b3ae";
        // These values are repeated by hand in the outline, the doors and the carts. The door
        // numbers follow another order: "door1" is on the left, "door2" on the right and "door3"
        // in the middle.
        float[] doors = [-1.85f, 0, 1.85f];
        // sawn round its doors, from right to left
        List<Vector2> line = [new(-3.4f, -.3f), new(-3.4f, 4.3f), new(-2.2f, 4.55f), new(-.8f, 4.4f), new(.9f, 4.6f), new(2.3f, 4.4f),
            new(3.4f, 4.5f), new(3.4f, -.3f)];
        // The outline has just come down at the right corner, so the doors are taken from right to
        // left along the lower edge. In the other order the line would cross itself.
        foreach (float x in new[] { 1.85f, 0, -1.85f })
            for (int i = 0; i <= 12; i++)
            {
                float a = i * 15 * Angles.Degree;
                // A foot before the first point of the arch and another after the last take the
                // opening right down to the lower edge. For x = 1.85 the line rises at 2.59,
                // passes the top at y 1.5 and comes down at 1.11.
                if (i == 0) line.Add(new(x + .74f, -.3f));
                line.Add(new(x + .74f * Cos(a), .72f + .78f * Sin(a)));
                if (i == 12) line.Add(new(x - .74f, -.3f));
            }
        // The wall is .6 thick and centred, so moving it by -.3 puts its front at z 0, from which
        // stones, doors and holes are measured.
        var s = Cut(line, .6f, .08f).Move(0, 0, -.3f).Felt(Earth, .9f)
            .Add(Box(6.8f, 4, .05f, .01f).Move(0, 1.5f, -.72f).Felt("#3f3029", .9f));
        for (int i = 0; i < 26; i++)
        {
            // Keeping only the fraction of a product strews the stones without chance, so the wall
            // comes out the same at each build. The fraction is taken before the last factor: i =
            // 1 gives x .73, y 3.76. y starts at 1.95 to stay above the door frames.
            float x = -3.1f + i * .618f % 1 * 6.2f, y = 1.95f + i * .755f % 1 * 2.4f;
            s.Add(Egg(.12f + .04f * (i % 4), .08f + .03f * (i % 3), .06f, 10).Move(x, y, .01f)
                .Felt(i % 3 == 0 ? "#b59b82" : i % 3 == 1 ? "#75584a" : Loam, .9f));
        }
        for (int i = 0; i < 8; i++) s.Add(Tube(.035f, .012f, 6, 1, P(-3 + i * .85f, 4.5f, .04f), P(-2.9f + i * .85f, 4.1f, .08f),
            P(-3.06f + i * .85f, 3.8f, .04f)).Felt(Roots, .8f));
        for (int i = 0; i < 11; i++) s.Add(Egg(.42f, .14f, .34f, 12).Move(-3.1f + i * .62f, 4.5f, -.3f)
            .Felt(i % 2 == 0 ? "#8fa577" : "#9db384", .8f));
        foreach (var (i, x) in doors.Index())
        {
            for (int k = 0; k <= 8; k++)
            {
                // Nine stones span half a circle, .08 outside the opening. The extra 90 degrees
                // lay a stone along the arch: upright at k = 0, on the right, and flat at k = 4,
                // on top.
                float a = k * 22.5f * Angles.Degree;
                s.Add(Egg(.15f, .11f, .09f, 12).Turn(0, 0, k * 22.5f + 90).Move(x + .82f * Cos(a), .72f + .86f * Sin(a), .05f)
                    .Felt(k % 2 == 0 ? "#c2b5a7" : "#a99c90", .8f));
            }
            s.Add(Ball(.09f, 14).Move(x + .96f, 1.42f, .16f).Glow(Lamp));
        }
        var toy = new Toy().Part("wall", "", P(0, 0, 0), s, SwallowedHill.Thread(P(-3.4f, .05f, 2.5f), P(-1.8f, .05f, 2.75f),
            P(0, .05f, 2.5f), P(1.7f, .05f, 2.75f), P(3.4f, .05f, 2.5f)));
        // A rabbit with its feet at the origin. looks is a direction, 1 for right and -1 for left:
        // it turns the eyes by 14 degrees and sends both arms to that side.
        Solid Rabbit(float size, int looks)
        {
            var r = Egg(.2f, .26f, .19f, 22).Move(0, .28f, 0).Felt(fur, .8f).Add(Ball(.17f, 22).Move(0, .64f, .04f).Felt(fur, .8f),
                Eyes(.07f, .05f).Turn(looks * 14).Move(0, .68f, .18f), Egg(.028f, .02f, .02f, 8).Move(0, .61f, .21f).Paint("#c9838a"),
                Box(.03f, .05f, .012f, .004f).Move(0, .54f, .2f).Paint(Snow));
            foreach (int x in new[] { -1, 1 })
                r.Add(Egg(.05f, .2f, .035f, 14).Turn(0, 0, x * -12).Move(x * .1f, .94f, 0).Felt(fur, .8f),
                    Egg(.025f, .14f, .02f, 10).Turn(0, 0, x * -12).Move(x * .1f, .94f, .03f).Felt(pink, .7f),
                    Ball(.055f, 12).Move(x * .14f, 1.15f, .03f).Glow(Lamp),
                    Egg(.09f, .05f, .15f, 14).Move(x * .12f, .05f, .08f).Felt(dark, .8f),
                    Limb(P(x * .17f, .4f, .06f), P(x * .17f + looks * .16f, .36f, .2f), .045f, .04f, 8).Felt(fur, .8f));
            // Scaling comes last and goes out from the feet, so a smaller rabbit still stands at
            // the height where it is put.
            return r.Size(size);
        }
        // each door says when its turn is, and rolls aside then
        foreach (var (number, x) in new[] { (1, -1.85f), (2, 1.85f), (3, 0) })
            toy.Part($"door{number}", "wall", P(x, .74f, .14f), Disc(.82f, .12f, .03f, 44).Wood("#c08a52"),
                Ringlet(.76f, .05f, 44, 8).Move(0, 0, .04f).Metal(Brass), Disc(.56f, .14f, .02f, 40).Paint(Snow),
                Placards.Digit(number).Size(1.3f, 1.3f, .6f).Move(0, 0, .06f));
        for (int i = 1; i <= 2; i++)
        {
            // a cart with all that they have
            var cart = Box(1.05f, .1f, .62f, .03f).Move(0, .3f, 0).Wood(Plank)
                .Add(Box(1.05f, .16f, .05f, .015f).Move(0, .4f, .3f).Wood("#c08f5b"), Rabbit(1, 1).Move(-.74f, 0, .02f),
                Rabbit(.82f, -1).Move(.72f, 0, .06f));
            foreach (int x in new[] { -1, 1 }) cart.Add(Disc(.16f, .06f, .015f, 22).Move(x * .32f, .16f, .34f).Wood(Walnut),
                Disc(.05f, .08f, .01f, 12).Move(x * .32f, .16f, .35f).Metal(Brass));
            // The carts start behind the wall, in line with "door1" and "door2". The place is just
            // over the cart's floor, whose upper face is at .35, and belongs to the cart so as to
            // travel with it.
            toy.Part($"cart{i}", "wall", P(i == 1 ? -1.85f : 1.85f, 0, -1), cart).Part($"{i}", $"cart{i}", P(0, .36f, 0));
        }
        // holes where no holes were
        (float X, float Y)[] holes = [(-1.9f, 2.9f), (0, 3.3f), (1.9f, 2.8f)];
        // The holes aren't cut into the outline but are dark ovals on its front, each a part of
        // its own, so the wall is whole without them.
        foreach (var (i, (x, y)) in holes.Index())
        {
            var hole = Egg(.68f, .56f, .05f, 28).Felt("#3f3029", .9f).Add(Box(1.24f, .08f, .5f, .03f).Move(0, -.42f, .26f).Wood(Plank),
                Rabbit(.6f, i % 2 == 0 ? 1 : -1).Move(i % 2 == 0 ? -.56f : .56f, -.4f, .1f));
            // Fourteen steps of .449 radians make a full turn, so the clods close the ring.
            // Another count needs another step.
            for (int k = 0; k < 14; k++) hole.Add(Egg(.11f, .08f, .07f, 8).Move(.7f * Sin(k * .449f), .58f * Cos(k * .449f), .04f)
                .Felt(k % 2 == 0 ? Loam : "#75584a", .9f));
            toy.Part($"hole{i + 1}", "wall", P(x, y, .03f), hole)
                .Part($"{i + 3}", $"hole{i + 1}", P(i % 2 == 0 ? .08f : -.08f, -.38f, .34f));
        }
        return toy;
    }

    // ---------------------------------------------------------------- 300: the Labyrinth

    /// <summary>
    /// A belly that is cut open, with three passages, one above the other, behind a wall with four gaps. "1" to "16" wander along a red
    /// thread, on shoes of .18, and "rumble" is heard. It stands on the ground.
    /// </summary>
    static Toy HillBelly()
    {
        const string skin = "#c9938c", flesh = "#d9a79b", fold = "#b87d79", deep = "#6b4148", moss = "#93ab7c";
        var rim = new HoleRim(new(0, 2.2f), new(2.5f, 2.12f), new(0, 2.1f), new(3.35f, 2.75f), .62f, .8f);
        var s = rim.Skin(72).Felt(skin, .8f).Add(rim.Lips(.07f, .3f, 48).Felt(fold, .8f),
            Egg(2.95f, 2.5f, .06f, 40).Move(0, 2.15f, -.85f).Felt(deep, .8f));
        for (int i = 0; i < 20; i++) s.Add(Egg(.3f, .12f, .1f, 10).Turn(0, 0, -i * 18).Move(rim.At(i * 18, .93f))
            .Felt(i % 2 == 0 ? moss : "#7f9870", .8f));
        // floors, and the wall that hides most of the way
        foreach (var (i, y) in Floors.Index())
        {
            // Abs(i - 1) makes the floors 4.4, 4.9 and 4.4 wide, the widest in the middle, and
            // fits three floors only. Lowering the board by half its thickness makes y the level
            // one walks on.
            s.Add(Box(4.9f - .5f * Abs(i - 1), .12f, .9f, .05f).Move(0, y - .06f, -.35f).Felt(flesh, .8f));
            foreach (var (left, right) in Walls[i])
            {
                float wide = right - left, x = (left + right) / 2;
                // A panel ends 1.15 above its floor, almost touching the underside of the next at
                // 1.16. At z .42 it is in front of thread and walkers, which therefore show only
                // in the gaps.
                s.Add(Box(wide, Storey - .06f, .16f, .07f).Move(x, y + Storey / 2 - .08f, .42f).Felt(flesh, .8f));
                for (int row = 0; row < 4; row++)
                {
                    // The width is divided by the rounded count, so a row fills its panel exactly.
                    // A panel of 1.69 gets 5 bricks, or 6 in odd rows, which keeps the joints of
                    // neighbouring rows apart.
                    int bricks = (int)Round(wide / .31f) + row % 2;
                    for (int k = 0; k < bricks; k++) s.Add(Box(wide / bricks - .03f, .25f, .06f, .06f)
                        .Move(left + (k + .5f) * wide / bricks, y + .14f + row * .29f, .49f).Felt((row + k) % 3 == 0 ? "#e0b3a5" : skin, .8f));
                }
            }
        }
        // the thread runs through all of it, and shows where there are gaps
        foreach (var (i, y) in Floors.Index()) s.Add(SwallowedHill.Thread(P(-2.2f, y + .05f, .2f), P(-1.1f, y + .03f, .28f),
            P(0, y + .05f, .2f), P(1.1f, y + .03f, .28f), P(2.2f, y + .05f, .2f)));
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * 2.1f, .5f, -.3f), P(x * 2.4f, -.8f, -.2f), .4f, .5f, 14).Felt(skin, .8f),
            Ball(.1f, 14).Move(rim.At(x * 50, .2f) + P(0, .02f, .1f)).Glow(Lamp));
        s.Add(Eyes(.36f, .2f).Move(0, 4.5f, .56f), Smile(.2f, .08f, .035f).Move(0, 4.26f, .64f));
        var rumble = new Solid();
        // A bolt points right by itself, so 90 minus the angle makes it point away from the belly:
        // by 52 degrees at 38, by -32 at 122. Mirror adds the left side later.
        foreach (int angle in new[] { 38, 66, 94, 122 }) rumble.Add(Bolt().Size(.75f).Turn(0, 0, 90 - angle)
            .Move(rim.At(angle, .72f) + P(.1f, 0, .3f)));
        var toy = new Toy().Part("belly", "", P(0, 0, 0), s).Part("rumble", "belly", P(0, 0, 0), rumble.Mirror());
        for (int i = 0; i < 16; i++)
        {
            // all of them have come on foot
            string shoe = i % 3 == 0 ? "#5d7f9a" : i % 3 == 1 ? "#7d8a5c" : "#8a6a78";
            // i % 3 deals the walkers out from the top floor down: "1" is above, "2" in the
            // middle, "3" below, "4" above again. Their soles are at the part's origin, so a
            // floor's level can be used as it is.
            toy.Part($"{i + 1}", "belly", P(0, Floors[i % 3], -.35f),
                Egg(.075f, .05f, .12f, 12).Move(.1f, .045f, .06f).Mirror().Felt(shoe, .7f),
                Limb(P(.1f, .06f, .02f), P(.07f, .2f, 0), .028f, .028f, 6).Mirror().Paint(Dark));
        }
        return toy;
    }

    /// <summary>A noise, to the right.</summary>
    static Solid Bolt() => Cut([new(-.4f, .02f), new(-.04f, .2f), new(-.08f, .06f), new(.44f, -.02f), new(.02f, -.2f), new(.06f, -.06f)],
        .08f, .012f).Paint(Sun);

    /// <summary>Somebody on a board, who walks or stands.</summary>
    static Solid Walker(bool walks)
    {
        var s = new Solid().Put(Placards.Plate(), 0, .1f, .85f);
        // Walking sets the feet .2 from the middle instead of .09. The toes aren't multiplied by
        // x, so both point right.
        foreach (int x in new[] { -1, 1 }) s.Add(Placards.Line(.03f, Ink, (x * .08f, -.14f), (x * (walks ? .2f : .09f), -.36f),
            (x * (walks ? .2f : .09f) + .09f, -.37f)));
        if (walks) for (int i = 0; i < 3; i++) s.Add(Placards.Line(.018f, Ink, (-.4f, .22f - .13f * i), (-.56f, .22f - .13f * i)));
        return s;
    }

    /// <summary>
    /// This sets the height of the wall panels alone. The floors are 1.28 apart by their own table
    /// and don't move with it.
    /// </summary>
    const float Storey = 1.26f;
    /// <summary>
    /// Upper faces of the floors, from top to bottom. Walls is read with the same index, so both
    /// tables must keep the same order and length.
    /// </summary>
    static readonly float[] Floors = [2.9f, 1.62f, .34f];
    /// <summary>
    /// The left edge comes first, as the width is right minus left. What lies between two stretches
    /// is a gap: one each on the top and bottom floors, two on the middle one, all 1.32 wide, such
    /// as -1.78 to -.46.
    /// </summary>
    static readonly (float Left, float Right)[][] Walls = [[(-2.35f, -.66f), (.66f, 2.35f)],
        [(-2.55f, -1.78f), (-.46f, .46f), (1.78f, 2.55f)], [(-2.35f, -.66f), (.66f, 2.35f)]];

    /// <summary>A pot of soup on its way, with room for one. He stands on "1".</summary>
    static Toy SoupPot()
    {
        var s = Lathe(40, .04f, (0, -.1f), (1, -.1f), (1.25f, .15f), (1.3f, .95f), (1.4f, 1), (1.38f, 1.08f), (1.22f, 1.08f),
            (1.18f, .96f), (0, .96f)).Metal("#8696a3", .4f).Add(Lid(1.2f, .05f, 36).Move(0, 1, 0).Gloss("#d9a45c", .2f));
        // Nine steps of .7 radians go almost exactly once round. The pieces float near the edge
        // and leave the middle to whoever stands there.
        for (int i = 0; i < 9; i++) s.Add(Ball(.1f + .03f * (i % 3), 12).Size(1, .5f, 1).Move(1 * Sin(i * .7f), 1.01f, 1 * Cos(i * .7f))
            .Gloss(i % 3 == 0 ? "#cf7d4a" : i % 3 == 1 ? "#95ad6d" : "#ead9a8", .3f));
        s.Add(Ringlet(.22f, .05f, 20, 8).Turn(90).Move(1.42f, .72f, 0).Mirror().Metal(Brass), Eyes(.26f, .13f).Move(0, .55f, 1.26f),
            Smile(.2f, .08f, .03f).Move(0, .3f, 1.27f));
        // The place is .9 below the soup, which hides that much of him.
        return new Toy().Part("pot", "", P(0, 0, 0), s).Part("1", "pot", P(0, .1f, 0));
    }

    /// <summary>A stool for whoever winds up the wool, and all that is wound up already.</summary>
    static Toy WoolStool()
    {
        var s = Lid(.42f, .1f, 28).Wood(Plank).Add(Ball(.3f, 26).Move(.72f, -.32f, .1f).Felt(SwallowedHill.Wool, .9f),
            SwallowedHill.Thread(P(.9f, -.5f, .2f), P(1.3f, -.58f, .5f), P(1.7f, -.58f, .1f), P(2.3f, -.5f, -.3f)));
        // The strands share the ball's centre and radius, so they are half sunk into it, and they
        // must move when it does.
        for (int i = 0; i < 7; i++) s.Add(Ringlet(.3f, .014f, 26, 5).Turn(i * 53, i * 37).Move(.72f, -.32f, .1f).Felt("#cf5a4f", .9f));
        // Steps of 2.1 radians are about a third of a circle. The legs end at -.62, level with the
        // bottom of the ball.
        for (int i = 0; i < 3; i++) s.Add(Limb(P(.22f * Sin(i * 2.1f), -.08f, .22f * Cos(i * 2.1f)),
            P(.36f * Sin(i * 2.1f), -.62f, .36f * Cos(i * 2.1f)), .05f, .045f, 8).Wood(Oak));
        return s;
    }
}
