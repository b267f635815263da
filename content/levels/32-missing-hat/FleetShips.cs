/*
 * Builds the ships of a fleet battle, its sign, and several likenesses of the admiral's ship.
 * Hull, Mast and Sail are the common pieces; Escort puts them together as a steamer or a sailer,
 * while Flagship and OnWheels share Rig as well. They all count heights from the water at 0 with
 * the bow towards positive x, so a change in Hull moves what the others must fit. FleetSign uses
 * the small flat Ship and Bullet instead. Drawing and Bow have outlines of their own and do not
 * follow Hull.
 */
using static System.MathF;

namespace Models;

/// <summary>Level 320: the fleet, and an admiral who has his hat again. All ships have a face, and his is known from afar.</summary>
public sealed class FleetShips : Chapter
{
    /// <summary>
    /// Escort serves two entries, and its bool picks rig and sea. Bow is the one method here that
    /// returns a Solid and not a Toy.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("fleet-steamer", Kind.Hanging, () => Escort(true)) { Finest = .5f, Look = Look.Harbour },
        new("fleet-sailer", Kind.Hanging, () => Escort(false)) { Finest = .5f, Look = Look.Harbour },
        new("fleet-admiral", Kind.Hanging, Flagship) { Finest = .5f, Look = Look.Harbour },
        new("fleet-sign", Kind.Thing, FleetSign) { Finest = .56f },
        new("admiral-bow", Kind.Thing, () => Bow()) { Finest = 1, Look = Look.Assembly },
        new("admiral-on-wheels", Kind.Thing, OnWheels) { Finest = .45f },
    ];

    /// <summary>
    /// Royal is shared by every likeness of the admiral's ship, so one change recolours them all.
    /// The gold of its stripe is written out in Flagship, Drawing, Bow and OnWheels and has to be
    /// changed in each.
    /// </summary>
    const string Flag = "#f1e6cc", Royal = "#3f5f96", Deck = "#c79c6a";

    /// <summary>A hull from the side, 3.5 long, whose bow is at the right and has a face. It is placed by the water.</summary>
    static Solid Hull(string colour, string stripe, bool isTinted)
    {
        // The outline starts at the top of the stern, goes under the keel at -.3 to the bow at
        // 1.86, and comes back along the top. It ends with a level stretch at .92, on which the
        // deck lies.
        Vector2[] side = [new(-1.62f, 1.12f), new(-1.55f, .3f), new(-1.3f, -.3f), new(1.15f, -.3f), new(1.5f, .3f), new(1.86f, 1.28f),
            new(1.35f, 1.02f), new(.8f, .92f), new(-.9f, .92f)];
        var hull = Cut(side, .96f, .1f, .12f).Paint(colour);
        // This is called while the solid holds nothing but the body, before stripe, deck,
        // portholes and face are added. Its result is dropped, so it has to work on hull itself.
        if (isTinted) hull.Tinted();
        // The stripe is 1 deep and the painted bottom .99, against .96 for the body, so both stand
        // out a little on either side and are not swallowed by it.
        hull.Add(Cut([new(-1.56f, .74f), new(-1.55f, .62f), new(1.62f, .62f), new(1.68f, .74f)], 1, .02f).Paint(stripe),
            Cut([new(-1.44f, .06f), new(-1.32f, -.32f), new(1.16f, -.32f), new(1.36f, .06f)], .99f, .02f).Paint("#a8646a"),
            Box(2.3f, .05f, .8f, .015f).Move(-.1f, .94f, 0).Wood(Deck));
        // Portholes are at -1.2, -.78, -.36 and .06, which leaves the side from about .45 onwards
        // to the face. The glass is thicker than its brass ring and shows in front of it.
        for (int i = 0; i < 4; i++) hull.Add(Disc(.1f, .05f, .015f, 22).Move(-1.2f + i * .42f, .38f, .49f).Metal(Brass),
            Disc(.065f, .06f, .01f, 18).Move(-1.2f + i * .42f, .38f, .495f).Paint("#41566e"));
        // its face
        return hull.Add(Egg(.17f, .21f, .07f, 22).Move(.78f, .46f, .5f).Paint(Snow),
            Egg(.17f, .21f, .07f, 22).Move(1.2f, .46f, .49f).Paint(Snow), Egg(.085f, .11f, .04f, 16).Move(.83f, .43f, .56f).Paint(Ink),
            Egg(.085f, .11f, .04f, 16).Move(1.25f, .43f, .55f).Paint(Ink),
            Tube(.028f, .028f, 8, 1, P(.72f, .12f, .5f), P(.9f, .03f, .52f), P(1.08f, .03f, .52f), P(1.24f, .12f, .5f)).Paint(Ink),
            Egg(.1f, .07f, .03f, 14).Move(.55f, .2f, .49f).Paint("#e3a79b"));
    }

    /// <summary>
    /// The height is counted from the water and not from the deck, and yard is half the length of
    /// the crossbar. The foot at .9 is sunk below the deck's top at .965, so no gap shows. A mast
    /// of 2.7 has its yard at 2.36.
    /// </summary>
    static Solid Mast(float x, float high, float yard) => Limb(P(x, .9f, 0), P(x, high, 0), .06f, .045f, 10).Wood(Oak)
        .Add(Limb(P(x - yard, high - .34f, 0), P(x + yard, high - .34f, 0), .03f, .03f, 8).Wood(Oak),
        Ball(.06f, 12).Move(x, high + .02f, 0).Metal(Brass));

    /// <summary>
    /// Here y is the lower edge and wide is half the upper one. The foot is a tenth wider, and its
    /// middle is drawn up by .14 of the height, so that it looks filled by wind. It hangs .08
    /// forward, clear of the mast's middle.
    /// </summary>
    static Solid Sail(float x, float y, float wide, float high, string cloth) =>
        Cut([new(-wide, high), new(wide, high), new(wide * 1.1f, 0), new(0, high * .14f), new(-wide * 1.1f, 0)], .04f, .012f, .04f)
        .Move(x, y, .08f).Felt(cloth, .5f).Sways(static p => .03f);

    /// <summary>One of four who come before the admiral: "1" is at the mast, "2" at the rail, and "3" hovers above. It is placed by the water, and its "ship" sways.</summary>
    static Toy Escort(bool isSteamer)
    {
        var s = Hull("#7fa3a0", Flag, isTinted: true);
        // Seven posts stand from -1.3 to .68, and the rail below runs .04 past both ends. Count,
        // step and rail have to change together.
        for (int i = 0; i < 7; i++) s.Add(Limb(P(-1.3f + i * .33f, .94f, .4f), P(-1.3f + i * .33f, 1.16f, .4f), .018f, .018f, 6)
            .Metal(Brass));
        s.Add(Limb(P(-1.34f, 1.16f, .4f), P(.72f, 1.16f, .4f), .02f, .02f, 6).Metal(Brass),
            Box(.8f, .06f, .4f, .015f).Move(-.96f, 1.2f, .2f).Wood(Deck));
        // The yard is at 2.16 on the steamer and 2.36 on the sailer, which is why "1" gets 2.2 or
        // 2.32 further down. The funnel's dark cap has a radius of .19, just enough to enclose the
        // tapering pipe, which is about .185 there.
        if (isSteamer) s.Add(Box(1, .46f, .56f, .05f).Move(.1f, 1.16f, -.1f).Paint(Flag),
            Lathe(24, .02f, (0, 1.3f), (.2f, 1.3f), (.18f, 2.05f), (0, 2.05f)).Move(.45f, 0, -.1f).Paint("#7fa3a0").Tinted(),
            Lathe(24, .01f, (0, 1.86f), (.19f, 1.86f), (.19f, 2.06f), (0, 2.06f)).Move(.45f, 0, -.1f).Paint("#5b6070"),
            Mast(-.3f, 2.5f, .36f));
        else s.Add(Mast(-.3f, 2.7f, .62f), Sail(-.3f, 1.36f, .56f, .56f, Flag), Mast(.72f, 2.1f, .4f), Sail(.72f, 1.24f, .36f, .5f, Flag));
        // its own swell: short and choppy, or long and high
        var crest = Enumerable.Range(0, 41).Select(i => (i - 20) / 20f).Select(x => new Vector2(x * 3.4f,
            isSteamer ? -.12f - .5f * x * x + .07f * Sin(x * 26) : .02f - 1.5f * x * x)).Reverse().ToArray();
        // The outline begins with the lower left and lower right corners, so the crest has to
        // follow from right to left; without its Reverse the edges would cross. The sailer's swell
        // falls from .02 in the middle to -1.48 at the ends, still above the bottom at -1.6. A
        // steeper one would need a lower bottom.
        var wave = Cut([new(-3.4f, -1.6f), new(3.4f, -1.6f), .. crest], .2f, .03f).Gloss("#3aa2d8", .15f)
            .Add(Tube(.05f, .05f, 8, .8f, [.. crest.Select(p => P(p.X, p.Y, .1f))]).Paint(Snow));
        // The sea is the root and the ship hangs on it, with the three places on the ship, so that
        // they go where it goes. The wave is moved to .66, in front of the hull's side at .48.
        return new Toy().Part("sea", "", P(0, 0, 0), wave.Move(0, 0, .66f)).Part("ship", "sea", P(0, 0, 0), s).Part("1", "ship", P(-.3f, isSteamer ? 2.2f : 2.32f, .2f))
            .Part("2", "ship", P(-.96f, 1.24f, .2f)).Part("3", "ship", P(.5f, 3.1f, 0));
    }

    /// <summary>Its rig, as far as it is seen from everywhere.</summary>
    static Solid Rig() => Mast(-.86f, 2.5f, .5f).Add(Mast(.05f, 3, .66f), Mast(.9f, 2.4f, .46f), Sail(-.86f, 1.34f, .46f, .74f, Flag),
        Sail(.9f, 1.3f, .42f, .7f, Flag), Star(.16f, .03f).Move(-.86f, 1.76f, .13f).Paint(Royal),
        Star(.15f, .03f).Move(.9f, 1.7f, .13f).Paint(Royal));

    /// <summary>The admiral's: "1" and "2" are at its masts and "3" hovers above. He stands on deck in a bathing cap, the gull on the mast has his hat, and "hat" comes down.</summary>
    static Toy Flagship()
    {
        // Rig leaves the middle mast without a sail, and that is where the admiral stands. The
        // added post starts at 2.9, inside the mast that ends at 3, and carries the basket for the
        // gull.
        var toy = new Toy().Part("ship", "", P(0, 0, 0), Hull(Royal, "#d9b25f", isTinted: false), Rig(),
            Limb(P(.05f, 2.9f, 0), P(.05f, 3.2f, 0), .05f, .05f, 10).Wood(Oak), Lathe(20, .02f, (0, 3.1f), (.2f, 3.1f), (.26f, 3.32f),
            (.22f, 3.32f), (0, 3.16f)).Move(.05f, 0, 0).Wood(Oak));
        const string coat = "#2f4c80", skin = "#e6b795";
        // The figure is built from its feet at 0 and enlarged as a whole at the end, so the
        // numbers inside are before the 1.6. Its cap ends at .96 + 1.13 * 1.6, about 2.77, and
        // "hat" starts above it at the same x of .05.
        toy.Part("admiral", "ship", P(.05f, .96f, .3f), new Solid().Add(Egg(.26f, .34f, .2f, 24).Move(0, .36f, 0).Felt(coat, .5f),
            Egg(.12f, .05f, .12f, 14).Move(.25f, .56f, 0).Mirror().Metal(Brass),
            Box(.1f, .4f, .05f, .015f).Turn(0, 0, 32).Move(0, .38f, .19f).Felt("#a8646a", .5f),
            Limb(P(.24f, .5f, .02f), P(.34f, .24f, .1f), .075f, .065f, 10).Mirror().Felt(coat, .5f),
                Egg(.2f, .2f, .18f, 24).Move(0, .84f, .02f).Felt(skin, .4f), Eyes(.075f, .045f).Move(0, .87f, .17f),
                Tube(.05f, .012f, 8, 1, P(.01f, .77f, .2f), P(.1f, .75f, .17f), P(.2f, .82f, .1f)).Mirror().Felt(Snow, .6f),
                Egg(.215f, .16f, .195f, 24).Move(0, .97f, 0).Gloss("#e9a3a8"),
                Ringlet(.2f, .02f, 26, 6).Turn(0, 82).Move(0, .93f, .01f).Gloss(Cream)).Size(1.6f))
            .Part("gull", "ship", P(.05f, 3.22f, .05f), MissingHat.GullBody().Size(.7f),
            MissingHat.GullHead().Size(.7f).Move(0, .64f, .17f))
            .Part("hat", "ship", P(.05f, 4.05f, .36f), MissingHat.Hat().Size(.98f));
        // "1" and "2" share the x of the outer masts, -.86 and .9, and are .14 above their yards.
        // If a mast in Rig moves, its place has to move too.
        return toy.Part("1", "ship", P(-.86f, 2.3f, .25f)).Part("2", "ship", P(.9f, 2.2f, .25f)).Part("3", "ship", P(1.75f, 2.9f, 0));
    }

    /// <summary>Some ships and a shot for each, and three for the admiral's, who comes last.</summary>
    static Toy FleetSign()
    {
        var small = new Solid();
        // With i from 0 to 2 the ships stand at -.52, 0 and .52, and each has its shot straight
        // below.
        foreach (var (i, colour) in new[] { "#d98f80", "#a99ad0", "#7fa3a0" }.Index())
            small.Put(Ship(colour), (i - 1) * .52f, .16f, .58f).Put(Bullet(), (i - 1) * .52f, -.24f, .42f);
        // The hat is a full solid, so its depth is pressed to a tenth to lie on the flat sign.
        var last = new Solid().Put(Ship(Royal), 0, .02f, 1.1f).Put(MissingHat.Hat().Size(.5f, .5f, .1f), .02f, .22f, 1);
        for (int i = -1; i <= 1; i++) last.Put(Bullet(), i * .28f, -.3f, .42f);
        return Placards.Held(1, (small, 1.6f), (Placards.Arrow(), .6f), (last, 1.05f));
    }

    static Solid Ship(string colour) => Cut([new(-.4f, .04f), new(-.28f, -.16f), new(.28f, -.16f), new(.46f, .08f)], .06f, .01f).Paint(colour)
        .Add(Placards.Line(.025f, Walnut, (0, 0), (0, .36f)), Cut([new(.04f, .08f), new(.3f, .1f), new(.04f, .34f)], .05f, .005f).Paint("#c9d6e6"));

    /// <summary>
    /// The case is slightly wider and deeper than the bullet and ends at .09, so the tip above it
    /// keeps its own colour.
    /// </summary>
    static Solid Bullet() => Cut([new(-.13f, -.4f), new(.13f, -.4f), new(.13f, .1f), new(0, .44f), new(-.13f, .1f)], .07f, .01f, .03f).Paint("#d0672f")
        .Add(Box(.28f, .5f, .09f, .01f).Move(0, -.16f, 0).Paint("#e2a92e"));

    /// <summary>Somebody has drawn it from memory, 3.5 wide and flat.</summary>
    internal static Solid Drawing()
    {
        // The keel is at 0 here and not the water. The masts have the same x as those in Rig, but
        // each is .3 lower.
        var s = Cut([new(-1.6f, 1), new(-1.3f, 0), new(1.2f, 0), new(1.8f, 1.2f), new(1.2f, .9f), new(-1, .9f)], .03f, .008f, .08f)
            .Paint(Royal).Add(Box(3.1f, .1f, .04f, .004f).Move(0, .66f, 0).Paint("#d9b25f"));
        // A Box is placed by its middle, hence the halved sum: for 2.2 it is 1.3 high around 1.55
        // and runs from .9 to 2.2.
        foreach (var (x, high) in new[] { (-.86f, 2.2f), (.05f, 2.7f), (.9f, 2.1f) }) s.Add(Box(.08f, high - .9f, .03f, .004f)
            .Move(x, (high + .9f) / 2, 0).Paint("#8a6a52"),
            Cut([new(-.4f, .8f), new(.4f, .8f), new(.44f, 0), new(-.44f, 0)], .04f, .004f).Move(x, 1.14f, 0).Paint("#a9bfd6"));
        return s;
    }

    /// <summary>The same ship from before, 3 wide and 3.6 high. It stands on the floor.</summary>
    static Solid Bow() => Cut([new(-1.5f, 3.2f), new(-1.42f, 1.9f), new(-.95f, .7f), new(0, 0), new(.95f, .7f), new(1.42f, 1.9f),
        new(1.5f, 3.2f), new(0, 3.45f)], .8f, .12f, .2f).Paint(Royal).Add(
        Tube(.07f, .08f, 10, .8f, P(0, .1f, .42f), P(0, 1.6f, .5f), P(0, 3.5f, .62f)).Paint("#33507f"),
        Cut([new(-1.5f, 2.96f), new(0, 3.2f), new(1.5f, 2.96f), new(1.48f, 2.8f), new(0, 3.02f), new(-1.48f, 2.8f)], .88f, .02f)
        .Paint("#d9b25f"));

    /// <summary>The same ship on wheels, for land. It stands on the ground.</summary>
    static Toy OnWheels()
    {
        // The middle sail that Rig leaves out is added here. Lifting comes last, so it takes hull,
        // rig and sail together, and the painted bottom goes from -.32 to .38, clear of the
        // ground.
        var ship = Hull(Royal, "#d9b25f", isTinted: false).Add(Rig(), Sail(.05f, 1.3f, .5f, 1, Flag)).Move(0, .7f, 0);
        var toy = new Toy().Part("ship", "", P(0, 0, 0), ship);
        // The wheels are at -1, 0 and 1. Their middle is as high as their radius, .42, so they
        // just touch the ground, and both must change together. Disc, inner disc and spokes are
        // .12, .14 and .16 deep, so that each shows in front of the one before.
        for (int i = 0; i < 3; i++) toy.Part($"wheel{i + 1}", "ship", P(-1 + i, .42f, .5f), Disc(.42f, .12f, .03f, 30).Wood("#d9b25f"),
            Disc(.3f, .14f, .02f, 26).Wood(Oak), Box(.08f, .7f, .16f, .01f).Wood("#d9b25f"), Box(.7f, .08f, .16f, .01f).Wood("#d9b25f"),
            Ball(.08f, 12).Move(0, 0, .08f).Metal(Brass));
        return toy;
    }
}
