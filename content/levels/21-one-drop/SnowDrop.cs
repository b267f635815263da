/*
 * Builds the signs, figures and furniture for three levels of snow out of simple shapes. Models
 * pairs names with builders, so a toy is made when its builder is called, not when the list is
 * read. A builder shapes its solids about an origin of their own and then hangs them on a Toy as
 * named parts, with the parent's name and a place measured from that parent. Parts that are given
 * no solid are bare points where something else can be put. In the concert, one index ties an
 * icicle to its wall, its listener and its notes, through Seat and the notes colours.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 205 to 207: the drop is snow for a while, and then it thaws.</summary>
public sealed class SnowDrop : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("hoop-sign", Kind.Thing, () => Placards.Held(.95f, (Hooped(true).Put(Placards.Tick(), .42f, -.3f, .66f), 1.2f),
            (Hooped(false).Put(Placards.Cross(), .42f, -.3f, .6f), 1.2f))) { Finest = .56f },
        new("hoop-bear", Kind.Hanging, HoopBear) { Finest = .56f, Look = Look.Snow },
        new("jury-desk", Kind.Hanging, JuryDesk) { Finest = .56f, Look = Look.Snow },
        new("jury-sledge", Kind.Thing, JurySledge) { Finest = .56f, Look = Look.Snow },
        new("hungry-snowball", Kind.Hanging, HungrySnowball) { Finest = .56f, Look = Look.Snow },
        new("icicle-concert", Kind.Hanging, IcicleConcert) { Finest = .56f, Look = Look.Snow },
        new("concert-bench", Kind.Thing, Bench) { Finest = .56f, Look = Look.Snow },
        new("pig-snowball", Kind.Thing, PigSnowball) { Finest = .56f, Look = Look.Snow },
    ];

    /// <summary>
    /// Suit colours the stripes, the straps and the band on the head, so a change here keeps the
    /// bear's clothes matching.
    /// </summary>
    const string Fur = "#f3ece0", Paw = "#d9c7b4", Suit = "#4f7f98";

    /// <summary>On a board: three plates ride on a hoop before a striped belly, or behind it.</summary>
    static Solid Hooped(bool isBefore)
    {
        var s = Egg(.33f, .42f, .05f, 30).Paint("#2f5f88");
        // The stripes follow the round of the belly: i * i is 0 in the middle and 1 at both ends,
        // so the widths are .44, .6 and .44.
        for (int i = -1; i <= 1; i++) s.Add(Box(.6f - .16f * i * i, .1f, .1f, .01f).Move(0, i * .22f, 0).Paint(Cream));
        // The belly without plates is finished here. What follows is only for the hoop in front.
        if (!isBefore) return s.Add(Disc(.13f, .04f, .01f, 24).Move(.34f, .04f, -.01f).Mirror().Paint(Placards.RedPen));
        // The outer plates sit at -.02 and the middle one at -.08, so the row sags like the near
        // side of a hoop. The sight is then put on the middle plate.
        for (int i = -1; i <= 1; i++) s.Put(Placards.Plate(), i * .36f, -.08f + .06f * i * i, .5f);
        return s.Put(Placards.Sight(), 0, -.08f, .72f);
    }

    // ---------------------------------------------------------------- 205: the hoop

    /// <summary>
    /// A polar bear in a bathing suit, as high as a house, with a hoop: "1" to "3" and "4" to "6" ride on it. "ear1", "ear2" and "nose" are for little things. She
    /// stands on the ground.
    /// </summary>
    static Toy HoopBear()
    {
        var legs = Limb(P(.58f, .9f, 0), P(.62f, .12f, .02f), .42f, .36f, 20).Mirror().Felt(Fur)
            .Add(Egg(.44f, .2f, .56f, 24).Move(.64f, .14f, .2f).Mirror().Felt(Fur), Lid(1.9f, .12f, 40).Size(1, 1, .7f).Felt(Snow));
        // Three toes to a foot, the middle one furthest forward at .72 and its neighbours at .67.
        // Mirror makes those of the other foot.
        for (int i = -1; i <= 1; i++) legs.Add(Egg(.09f, .08f, .07f, 12).Move(.64f + i * .2f, .14f, .72f - .05f * i * i).Mirror()
            .Felt(Paw));
        var toy = new Toy().Part("bear", "", P(0, 0, 0), legs);

        // the suit has stripes, so it is made in rings
        var suit = new Solid();
        // Nine rings of .22 run from -.95 to 1.03. Even ones have the suit's colour, so with an
        // odd count the suit begins and ends in it.
        for (int i = 0; i < 9; i++)
        {
            float low = -.95f + i * .22f, high = low + .22f;
            // The profile starts and ends on the axis, which closes the ring above and below. A
            // ring's upper radius is Round(high), and the next one starts from the same height, so
            // the stripes meet without a step. The point halfway up keeps the side curved. The
            // depth is pressed to .76 to suit the fur body, which is also flatter than it is wide.
            suit.Add(Lathe(40, .01f, (0, low), (Round(low), low), (Round((low + high) / 2), (low + high) / 2),
                (Round(high), high), (0, high)).Size(1, 1, .76f).Felt(i % 2 == 0 ? Suit : Cream));
        }
        suit.Add(Egg(1.2f, 1.34f, .92f, 36).Move(0, .05f, 0).Felt(Fur), Tube(.09f, .09f, 10, 1, P(.5f, .92f, .62f),
            P(.56f, 1.26f, .36f), P(.5f, 1.34f, 0)).Mirror().Felt(Suit), Ball(.08f, 12).Move(.5f, .94f, .7f).Mirror().Metal(Brass));
        toy.Part("body", "bear", P(0, 1.85f, 0), suit);
        // An arm is built from the shoulder at its own origin, so turning the part swings it from
        // there and the paw goes with it. arm1 is on the side of negative x.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "arm1" : "arm2", "body", P(x * .92f, .92f, 0), Tube(.3f, .22f, 16, .8f, P(0, 0, 0), P(x * .52f, .34f, .06f),
                P(x * .42f, .98f, .1f)).Felt(Fur), Ball(.25f, 18).Move(x * .38f, 1.06f, .12f).Felt(Fur), Egg(.12f, .1f, .05f,
                14).Move(x * .38f, 1.06f, .35f).Felt(Paw));
        var head = Egg(.82f, .7f, .66f, 36).Felt(Fur).Add(Egg(.36f, .27f, .26f, 26).Move(0, -.16f, .56f).Felt("#fbf6ee"),
            Ball(.23f, 20).Size(1, 1, .6f).Move(.62f, .56f, -.05f).Mirror().Felt(Fur),
            Ball(.13f, 16).Size(1, 1, .5f).Move(.62f, .56f, .07f).Mirror().Felt("#e3bfb4"),
            Egg(.13f, .085f, .08f, 16).Move(0, -.02f, .8f).Gloss(Ink, .3f), Tube(.022f, .022f, 8, 1, P(-.18f, -.26f, .77f),
            P(-.08f, -.32f, .8f), P(0, -.25f, .82f), P(.08f, -.32f, .8f), P(.18f, -.26f, .77f)).Paint(Ink),
            Band(.735f, .79f, .2f, .34f).Size(1, 1, .8f).Felt(Suit), Eyes(.27f, .1f).Move(0, .08f, .57f));
        // The lids lie over the eyes, .27 to either side, and are a part of their own so that they
        // can be handled apart from the head. The ears and the nose are points without a shape,
        // and they follow the head because it is their parent.
        toy.Part("head", "body", P(0, 1.86f, .08f), head)
            .Part("blush", "head", P(0, -.14f, .5f), Egg(.17f, .11f, .06f, 18).Move(.47f, 0, -.03f).Mirror().Paint("#e58c86"))
            .Part("lids", "head", P(0, .1f, .57f), Egg(.12f, .14f, .08f, 18).Move(.27f, 0, 0).Mirror().Felt(Fur),
            Tube(.016f, .016f, 6, 1, P(.17f, -.03f, .075f), P(.27f, -.07f, .09f), P(.37f, -.03f, .075f)).Mirror().Paint(Ink))
            .Part("ear1", "head", P(-.62f, .6f, .2f)).Part("ear2", "head", P(.62f, .6f, .2f)).Part("nose", "head", P(0, -.02f, .9f));

        var hoop = new Solid();
        for (int i = 0; i < 24; i++)
        {
            float a = i * PI / 12;
            // A piece spans PI / 12 in four steps of PI / 48, so its last point is the first point
            // of the next piece and the ring closes. The count of 24 is even, which keeps two
            // pieces of one colour from meeting at the seam. The angle is declared inside the
            // loop, so the lambda holds the one of its own piece.
            hoop.Add(Detail.Far(.6f, () => Tube(.075f, .075f, 10, 0, [.. Enumerable.Range(0, 5)
                .Select(k => P(1.95f * Sin(a + k * PI / 48), 0, 1.95f * Cos(a + k * PI / 48)))])).Gloss(i % 2 == 0 ? Shade : Cream, .25f));
        }
        toy.Part("hoop", "bear", P(0, 1.7f, 0), hoop);
        // The number itself is the angle in radians: neighbours are about 57 degrees apart, and 73
        // are left between "6" and "1". Radius 1.95 and height 1.7 repeat those of the hoop. The
        // points hang on the bear, so turning the hoop alone does not carry them round.
        for (int i = 1; i <= 6; i++) toy.Part($"{i}", "bear", P(1.95f * Sin(i), 1.7f, 1.95f * Cos(i)));
        return toy.Part("drop", "bear", P(-1.15f, .1f, .9f), Drop());

        // Half the width of the suit at a height: 1.28 at 0, about .93 at the lowest ring and .85
        // at the highest. That is a little more than the fur beneath, so the fur does not show
        // through. Max keeps the root from a negative number beyond the height of about 1.38,
        // which the rings do not reach.
        static float Round(float y) => 1.28f * Sqrt(Max(.05f, 1 - y * y / 1.9f));
    }

    /// <summary>The drop, with a scarf against the cold.</summary>
    static Solid Drop() => OneDrop.Drop().Add(Ringlet(.215f, .04f, 26, 8).Turn(0, 90).Move(0, .07f, 0).Felt("#c4705c"),
        Box(.08f, .2f, .03f, .012f).Turn(0, 0, 14).Move(.1f, -.01f, .22f).Felt("#c4705c"));

    /// <summary>A desk for one of the jury, with a card beside him. It is placed by its board.</summary>
    static Toy JuryDesk()
    {
        // The top is .08 thick and lowered by half of that, so its upper face is at 0, where
        // somebody can be set down. The front panel begins right below it at -.08 and goes down 5,
        // far enough to have no visible end behind a board.
        var desk = Box(1, .08f, .6f, .03f).Move(0, -.04f, 0).Wood(Plank).Add(Box(.86f, 5, .46f, .04f).Move(0, -2.58f, 0).Paint("#a9bccb"),
            Limb(P(.42f, 0, 0), P(.46f, .86f, 0), .022f, .022f, 8).Wood(Oak),
            Box(.44f, .52f, .04f, .03f).Move(.46f, 1.04f, .02f).Paint(Cream),
            Star(.17f, .04f).Move(.46f, 1.04f, .045f).Paint("#7796b8"));
        for (int i = -2; i <= 2; i++) desk.Add(Egg(.15f, .07f, .1f, 12).Move(i * .2f, 0, .28f).Felt(Snow));
        return desk;
    }

    static Toy JurySledge()
    {
        var sledge = Box(1.3f, .07f, .6f, .03f).Move(0, .36f, 0).Wood(Plank);
        for (int i = -2; i <= 2; i++) sledge.Add(Limb(P(i * .26f, .36f, .25f), P(i * .26f, .1f, .27f), .025f, .025f, 8).Wood(Oak));
        // The runners bend upwards at positive x, so that end is the front of the sledge.
        return sledge.Add(Tube(.035f, .035f, 10, 1, P(-.7f, .08f, .28f), P(.6f, .08f, .28f),
            P(.82f, .2f, .28f), P(.78f, .44f, .28f)).Metal(Brass), Tube(.035f, .035f, 10, 1, P(-.7f, .08f, -.28f), P(.6f, .08f, -.28f),
            P(.82f, .2f, -.28f), P(.78f, .44f, -.28f)).Metal(Brass));
    }

    // ---------------------------------------------------------------- 206: the snowball

    /// <summary>
    /// A snowball with a happy face rolls down a ramp and grows: a clip says how large it is. It carries "1" on top, "2" at its left and "3" at its right,
    /// and swallows them. It is placed by the middle of the ramp.
    /// </summary>
    static Toy HungrySnowball()
    {
        // The turn of -12 degrees makes the ramp fall towards positive x. The wood and the snow
        // are turned alike, and the snow lies a little higher and is a little deeper from front to
        // back, so it covers the edges.
        var ramp = Box(9, .16f, 1.1f, .04f).Turn(0, 0, -12).Move(0, -.1f, 0).Wood(Plank)
            .Add(Box(9, .1f, 1.16f, .05f).Turn(0, 0, -12).Move(0, 0, -.02f).Felt(Snow));
        // A step of .9 along a slope of 12 degrees falls by .9 * tan(12), which is .191. With
        // another angle this number must change too, or the posts would leave the ramp.
        for (int i = -4; i <= 4; i++)
            ramp.Add(Limb(P(i * .9f, -i * .191f - .15f, .3f), P(i * .9f, -6, .3f), .06f, .07f, 10).Wood(Oak),
                Egg(.3f, .12f, .14f, 14).Move(i * .9f + .3f, -i * .191f - .1f, .52f).Felt(Snow), Limb(P(i * .9f, -i * .191f - .5f, .3f),
                P(i * .9f + .9f, -i * .191f - 1.5f, .3f), .03f, .03f, 8).Wood(Oak));
        var toy = new Toy().Part("ramp", "", P(0, 0, 0), ramp);
        // The wave moves the surface in or out by 1.8 percent at most: the ball looks lumpy, and
        // things placed for a radius of 1 still fit.
        var ball = Ball(1, 84).Bend(static p => p * (1 + .018f * Sin(p.X * 9 + p.Y * 5) * Cos(p.Y * 8 - p.Z * 6))).Felt("#f2f6fb");
        for (int i = 0; i < 7; i++)
        {
            // Steps of 2.4 radians spread the twigs around the ball while they climb from -.7 to
            // .62. The radius of the circle at that height puts them on the unit ball, and y stays
            // well inside -1 to 1, so the root is defined.
            float a = i * 2.4f, y = -.7f + i * .22f, r = Sqrt(1 - y * y);
            // Keeps twigs out of the 30 degrees to either side of the front, where the face is.
            // Only the first, at angle 0, is left out. The sixth has a sine of about -.54 and just
            // stays.
            if (Abs(Sin(a)) < .5f && Cos(a) > 0) continue;
            ball.Add(Tube(.03f, .012f, 8, 1, P(r * Sin(a), y, r * Cos(a)) * .95f, P(r * Sin(a), y + .1f, r * Cos(a)) * 1.14f).Wood(Walnut),
                Egg(.1f, .05f, .03f, 10).Move(P(r * Sin(a), y + .14f, r * Cos(a)) * 1.16f).Felt("#5f8a78"));
        }
        // The face has the same centre as the ball, so it can be turned about that centre by
        // itself. The mouth is an egg cut flat at .06, and a thin bar covers the cut as the upper
        // lip.
        toy.Part("ball", "ramp", P(0, 1, 0), ball).Part("face", "ball", P(0, 0, 0), Eyes(.3f, .2f).Move(0, .22f, .93f),
            Egg(.15f, .1f, .06f, 16).Move(.58f, -.1f, .8f).Mirror().Paint(Cheek),
            Tube(.09f, .02f, 12, .5f, P(0, .03f, .96f), P(.03f, .02f, 1.34f)).Paint("#dd9a62"),
            Tube(.03f, .03f, 8, 1, P(.18f, .52f, .86f), P(.3f, .58f, .79f), P(.44f, .52f, .76f)).Mirror().Felt("#7d8a99"))
            .Part("mouth", "face", P(0, -.3f, .9f), Egg(.34f, .19f, .1f, 30).Keep(static p => p.Y < .06f).Paint("#5f3644"),
            Box(.62f, .02f, .06f, .008f).Move(0, .06f, .03f).Paint("#5f3644"),
            Egg(.17f, .07f, .05f, 18).Move(0, -.08f, .07f).Paint("#dc8f8a"),
            Box(.12f, .08f, .04f, .015f).Move(.065f, .02f, .085f).Mirror().Paint(Snow))
            // who had been swallowed first
            .Part("beak", "ball", P(.3f, .86f, .42f), Egg(.2f, .19f, .18f, 20).Felt("#54708c"),
                Lathe(18, .01f, (0, 0), (.09f, 0), (.02f, .3f), (0, .31f)).Turn(0, 90).Move(0, 0, .12f).Gloss("#e0a95a", .3f),
                Eyes(.075f, .05f).Move(0, .07f, .16f));
        // The load starts at the centre of the ball but hangs on the ramp, so what it carries does
        // not go round when the ball rolls. Its points are one radius away from that centre.
        toy.Part("load", "ramp", P(0, 1, 0)).Part("1", "load", P(0, 1, 0)).Part("2", "load", P(-1, 0, .2f)).Part("3", "load", P(1, 0, .2f));
        return toy.Part("drop", "ramp", P(-1.8f, .5f, .3f), Drop());
    }

    // ---------------------------------------------------------------- 207: the concert

    /// <summary>Where the listeners sit: a pyramid, from the left to the right.</summary>
    static Vector3 Seat(int i)
    {
        // The row is 0, 1, 2, 2, 1, 0 for the six seats. Seat 0 is at (-2.05, -2.8, .6) and seat 2
        // at (-.41, -2.16, -.2): the middle sits higher and further back.
        float x = (i - 2.5f) * .82f, row = 2.5f - Abs(i - 2.5f);
        return P(x, -2.8f + row * .32f, .6f - row * .4f);
    }

    /// <summary>
    /// Indexed by the icicle, from 0 to 5, for the ice, the band on the wall and the notes in the
    /// air, so there must be at least six.
    /// </summary>
    static readonly string[] notes = ["#d2483c", "#e88b2e", "#e8c22c", "#4fa64e", "#3b82c8", "#8d5fb8"];

    /// <summary>
    /// A woodpecker plays on six coloured icicles, from the longest to the shortest. Behind the snow wall below each one, which has its colour,
    /// somebody looks out at its note, at "1" to "6". It is placed by the beam.
    /// </summary>
    static Toy IcicleConcert()
    {
        var beam = Box(5.1f, .24f, .34f, .05f).Wood(Oak)
            .Add(Limb(P(2.46f, .3f, -.05f), P(2.46f, -6, -.05f), .1f, .12f, 12).Mirror().Wood(Oak),
            Egg(.2f, .1f, .2f, 14).Move(2.46f, .34f, -.05f).Mirror().Felt(Snow));
        for (int i = -6; i <= 6; i++) beam.Add(Egg(.28f, .08f + .02f * Sin(i * 2), .2f, 14).Move(i * .38f, .13f, 0).Felt(Snow));
        var toy = new Toy().Part("beam", "", P(0, 0, 0), beam);
        for (int i = 0; i < 6; i++)
        {
            // The same x as in Seat, which puts the icicle straight above its wall. The lengths go
            // from 1.2 down to .5.
            float x = (i - 2.5f) * .82f, length = 1.2f - i * .14f;
            toy.Part($"ice{i + 1}", "beam", P(x, -.12f, .08f), Lathe(16, .01f, (0, -length), (.02f, -length + .03f), (.07f, -length * .6f),
                (.1f, -length * .3f), (.15f, 0), (0, 0)).Gloss(notes[i], .08f),
                Ringlet(.115f, .02f, 20, 6).Turn(0, 90).Move(0, -length * .22f, 0).Metal(Brass));
            var seat = Seat(i);
            var wall = Box(.8f, 1.1f, .22f, .07f).Move(0, -.55f, 0).Felt("#dfe9f5");
            // Whole-number division makes the rows: k % 2 picks the left or the right column and k
            // / 2 the row, so five blocks fill two rows and begin a third.
            for (int k = 0; k < 5; k++) wall.Add(Box(.36f, .27f, .08f, .05f).Move(k % 2 * .38f - .19f, -.18f - k / 2 * .33f, .11f)
                .Felt(k % 2 == 0 ? Snow : "#eaf1f9"));
            // The wall is put together about its own top edge and moved to the seat only when it
            // is complete, so its pieces stay in line.
            toy.On("beam", wall.Add(Egg(.42f, .08f, .16f, 16).Felt(Snow), Box(.82f, .2f, .06f, .02f).Move(0, -.2f, .15f).Felt(notes[i]),
                Box(.78f, 4, .2f, .05f).Move(0, -3, -.02f).Felt("#cbd8e8")).Move(seat));
            // One below the top of the wall and behind it: the listener is hidden until he is
            // raised.
            toy.Part($"{i + 1}", "beam", seat + P(0, -1, -.34f));
        }
        const string coat = "#3f6673";
        var bird = Egg(.3f, .42f, .27f, 26).Turn(0, 0, -16).Move(0, .45f, 0).Felt(coat)
            .Add(Limb(P(-.16f, .2f, -.04f), P(-.46f, -.2f, -.06f), .1f, .05f, 10).Felt("#2d4a55"),
            Limb(P(.05f, .12f, .08f), P(.07f, 0, .1f), .03f, .03f, 8).Paint(Plank),
            Egg(.1f, .03f, .07f, 12).Move(.1f, .01f, .12f).Paint(Plank));
        // The beak is turned about the upright axis and then laid over by -90 degrees, so it
        // points to positive x, one unit long.
        var head = Ball(.26f, 26).Felt(coat).Add(Lathe(20, .01f, (0, 0), (.1f, 0), (.07f, .4f), (.015f, .98f), (0, 1)).Turn(0, 0, -90).Move(.18f, -.03f, .02f)
            .Gloss("#d9a55c", .25f), Tube(.009f, .009f, 6, 1, P(.24f, -.04f, .12f),
            P(.6f, -.04f, .09f), P(.95f, -.035f, .05f)).Paint(Walnut));
        // he is seen from both sides
        foreach (int z in new[] { -1, 1 })
        {
            bird.Add(Egg(.2f, .3f, .12f, 20).Turn(0, 0, -16).Move(.05f, .4f, z * .18f).Felt(Cream),
                Egg(.1f, .26f, .06f, 16).Turn(0, 0, -22).Move(-.14f, .46f, z * .2f).Felt("#2d4a55"));
            for (int i = 0; i < 3; i++) bird.Add(Egg(.05f, .03f, .015f, 10).Turn(0, 0, -22)
                .Move(-.1f - i * .03f, .58f - i * .12f, z * .26f).Felt(Cream));
            head.Add(Egg(.15f, .12f, .08f, 18).Move(.1f, -.05f, z * .19f).Felt(Cream),
                Egg(.085f, .1f, .04f, 18).Move(.07f, .09f, z * .225f).Paint(Snow), Ball(.045f, 12).Move(.095f, .085f, z * .25f).Paint(Ink),
                Egg(.05f, .035f, .02f, 12).Move(.0f, -.08f, z * .245f).Paint(Cheek));
        }
        for (int i = 0; i < 4; i++) head.Add(Egg(.07f, .19f, .06f, 14).Turn(0, 0, 10 + i * 24).Move(-.03f - i * .075f, .3f - i * .07f, 0)
            .Felt("#c4604c"));
        // what is heard
        for (int i = 0; i < 6; i++)
        {
            var heard = new Solid();
            foreach (var (x, y, turn) in new[] { (-.34f, 0f, 12), (.3f, -.24f, -10) })
                heard.Add(Egg(.15f, .11f, .05f, 16).Turn(0, 0, 20).Add(Limb(P(.12f, .02f, 0), P(.12f, .56f, 0), .032f, .032f, 8),
                    Limb(P(.12f, .56f, 0), P(.33f, .38f, 0), .05f, .03f, 8)).Turn(0, 0, turn).Move(x, y, .1f).Paint(notes[i]));
            // The outline is made from the two finished notes, so this has to come after the loop.
            // A note added later would have none.
            heard.Add(heard.Halo(.03f, Ink));
            toy.Part($"notes{i + 1}", "beam", P((i - 2.5f) * .82f, -1.15f, .5f), heard);
        }
        return toy.Part("bird", "beam", P(-1.2f, .16f, .1f), bird).Part("head", "bird", P(.14f, .96f, .02f), head)
            .Part("drop", "beam", P(2.1f, .16f, .1f), Drop());
    }

    /// <summary>A bench for the front row, with a blanket.</summary>
    static Toy Bench()
    {
        var bench = Box(1.5f, .07f, .46f, .025f).Move(0, .5f, 0).Wood(Plank)
            .Add(Box(1.5f, .2f, .05f, .02f).Move(0, .82f, -.2f).Wood(Plank),
            Box(.7f, .05f, .5f, .02f).Move(.1f, .55f, .01f).Felt("#c4705c"),
            Box(.7f, .28f, .03f, .012f).Move(.1f, .42f, .25f).Felt("#c4705c"));
        // The stripes are slightly wider and thicker than the hanging cloth, so they stand out of
        // it and do not share its surface.
        foreach (float y in new[] { .36f, .46f }) bench.Add(Box(.71f, .03f, .035f, .01f).Move(.1f, y, .25f).Felt(Cream));
        return bench.Add(Limb(P(.62f, 0, .16f), P(.62f, .48f, .16f), .035f, .035f, 8).Mirror().Wood(Oak),
            Limb(P(.62f, 0, -.18f), P(.62f, .9f, -.21f), .035f, .035f, 8).Mirror().Wood(Oak),
            Egg(.3f, .06f, .2f, 14).Move(-.5f, .55f, 0).Felt(Snow));
    }

    /// <summary>A snowball with a curly tail rolls from wall to wall, on a track of its own. "1" sits in it.</summary>
    static Toy PigSnowball()
    {
        var toy = new Toy().Part("track", "", P(0, 0, 0), Box(4.6f, .1f, .5f, .04f).Move(0, .02f, 0).Felt("#dfe9f5"));
        // The walls stand in front of the track and reach higher than the ball, so it disappears
        // behind them at either end.
        foreach (int x in new[] { -1, 1 }) toy.On("track", Box(.8f, 1.1f, .24f, .08f).Move(x * 1.3f, .5f, .5f).Felt(Snow),
            Box(.36f, .27f, .08f, .05f).Move(x * 1.3f, .62f, .62f).Felt("#dfe9f5"));
        // The front of the ball is cut away at .16, which leaves "1" visible inside. The tail
        // winds a little more than twice around a line going left, .9 radians to a step. Both
        // belong to the ball and roll with it.
        return toy.Part("ball", "track", P(0, .5f, 0), Ball(.46f, 30).Keep(static p => p.Z < .16f).Felt("#f2f6fb"),
            Tube(.04f, .02f, 8, 1, [.. Enumerable.Range(0, 16)
            .Select(static i => P(-.4f - i * .018f, .12f + .08f * Sin(i * .9f), .08f
            * Cos(i * .9f)))]).Paint("#e8969d")).Part("1", "ball", P(0, -.3f, .1f));
    }
}
