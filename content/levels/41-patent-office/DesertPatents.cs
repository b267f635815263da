/*
 * Builds the machines, furniture and people of two levels out of simple solids that are sized,
 * turned, painted and then moved into place. Models ties the names of the models to the static
 * methods that build them. A Solid is one lump of shapes, while a Toy splits a figure into named
 * parts with a parent, so that they can move or vanish on their own. Positions of a part and of
 * its shapes count from the joint they hang on. The part names are plain strings, so a new name
 * has to be changed wherever it is looked up.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 401 and 402: a pump with air for one, and a man who is too heavy for six butterflies.</summary>
public sealed class DesertPatents : Chapter
{
    /// <summary>
    /// The stairs down are the stairs up with x negated, so their high end is on the left, and a
    /// change to Stairs reaches both.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("gent-pump", Kind.Thing, Pump) { Finest = .55f },
        new("gent-stairs", Kind.Thing, static () => Stairs()) { Finest = .5f },
        new("gent-stairs-down", Kind.Thing, static () => Stairs().Size(-1, 1, 1)) { Finest = .5f },
        new("pump-gent", Kind.Thing, Gentleman) { Finest = .62f },
        new("pig-hose", Kind.Thing, PigHose) { Finest = .5f },
        new("butterfly-bicycle", Kind.Hanging, Bicycle) { Finest = .6f },
        new("patent-bench", Kind.Thing, static () => Bench()) { Finest = .5f },
        new("heavy-scales", Kind.Thing, Scales) { Finest = .55f },
    ];

    /// <summary>
    /// The aliases keep these machines in the colours of PatentOffice, and a change there shows
    /// here too. Skin is a value of its own, which the thrower in HarbourPatents repeats.
    /// </summary>
    const string Enamel = PatentOffice.Enamel, Deep = PatentOffice.Deep, Linen = PatentOffice.Linen, Slate = PatentOffice.Slate,
        Skin = "#efc6a4";

    // ---------------------------------------------------------------- 401: the pump

    /// <summary>
    /// A pump with a face, 1.3 wide and 2.9 high without its handle. "handle" carries somebody on "seat"; its "cheek1" and "cheek2" swell,
    /// its "hat" can fly, and a "hose" comes off. The red tag hangs on the valve.
    /// </summary>
    static Toy Pump()
    {
        // The pairs are radius and height, from the foot up. Both brass bands begin at radius .6,
        // inside the wall of about .62 to .64, and end at .68, so they stand out without a gap
        // behind them.
        var barrel = Lathe(40, .04f, (0, 0), (.86f, 0), (.86f, .2f), (.64f, .3f), (.62f, 2.3f), (.7f, 2.36f), (.7f, 2.5f),
            (0, 2.52f)).Paint(Enamel).Add(Band(.6f, .68f, .42f, .52f).Metal(Brass), Band(.6f, .68f, 2.12f, 2.2f).Metal(Brass));
        // The first point of a pipe lies inside the barrel, which hides its open end.
        foreach (int x in new[] { -1, 1 })          // pipes to both stairs
            barrel.Add(Tube(.1f, .1f, 12, .3f, P(x * .5f, .66f, .1f), P(x * .9f, .62f, .12f), P(x * 1.15f, .36f, .12f),
                P(x * 1.5f, .3f, .12f)).Gloss(Slate, .4f));
        var toy = new Toy().Part("pump", "", P(0, 0, 0), barrel, Eyes(.25f, .17f).Move(0, 1.84f, .56f),
            Ringlet(.1f, .05f, 20, 8).Move(0, 1.3f, .72f).Gloss("#b9656a", .3f),
            Tube(.05f, .04f, 8, 1, P(.1f, 2.1f, .6f), P(.26f, 2.16f, .58f), P(.42f, 2.06f, .5f)).Mirror().Paint(Slate));
        // Cheeks are parts with a joint at their own centre, just inside the wall, so they swell
        // evenly about it. The blush belongs to the cheek and grows with it.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "cheek1" : "cheek2", "pump", P(x * .42f, 1.4f, .42f), Ball(.34f, 24).Size(1, .95f, .85f).Paint("#a8c9c1")
                .Add(Egg(.15f, .1f, .04f, 14).Move(x * .06f, .06f, .27f).Paint(Cheek)));
        // The rod reaches .4 below its joint at 2.5, down to 2.1, so it stays in the barrel while
        // the handle rises by less than that. "seat" is an empty joint at the top of the crossbar
        // (.9 + .09, less .01), and it comes after "handle" because it names it as its parent.
        return toy.On("pump", Limb(P(.34f, 1.02f, .5f), P(.34f, 1.02f, .9f), .07f, .07f, 10).Metal(Brass),
            Ringlet(.16f, .04f, 20, 8).Move(.34f, 1.02f, .92f).Metal(Brass), PatentOffice.RedTag().Size(.94f).Move(.34f, 1, 1))
            .Part("handle", "pump", P(0, 2.5f, -.1f), Limb(P(0, -.4f, 0), P(0, .9f, 0), .07f, .07f, 10).Metal(Steel),
            Limb(P(-.75f, .9f, 0), P(.75f, .9f, 0), .09f, .09f, 12).Wood(Oak)).Part("seat", "handle", P(0, .98f, 0))
            .Part("hat", "pump", P(.42f, 2.5f, .22f),
            Lathe(26, .015f, (0, 0), (.3f, 0), (.3f, .04f), (.19f, .05f), (.2f, .36f), (0, .38f)).Felt(Slate, .5f)
            .Add(Band(.18f, .205f, .05f, .12f).Felt("#b7a7c9", .5f)).Turn(0, 0, -8))
            .Part("hose", "pump", P(-.62f, 1.0f, .3f),
            Tube(.09f, .08f, 10, .4f, P(0, 0, 0), P(-.14f, -.2f, .2f), P(-.34f, -.16f, .24f), P(-.42f, .2f, .2f)).Gloss(Sun, .4f)
            .Add(Band(.07f, .12f, .12f, .22f).Move(-.42f, 0, .2f).Metal(Brass)));
    }

    /// <summary>Four steps, 2 wide and 2.9 high at their right end, each .72 above the one before.</summary>
    static Solid Stairs()
    {
        var s = new Solid();
        for (int i = 0; i < 4; i++)
        {
            // The first step has its middle at -.75 and its top at .74, the last one at .75 and
            // 2.9.
            float x = -.75f + i * .5f, top = .74f + i * .72f;
            // The block stands on 0 and ends at top - .06, while the board begins at top - .07, so
            // they overlap by .01. Boards are .52 wide at a distance of .5 and cover the gaps
            // between the blocks.
            s.Add(Box(.49f, top - .06f, .55f, .02f).Move(x, (top - .06f) / 2, 0).Paint(i % 2 == 0 ? "#d8c7a2" : "#cdb990"),
                Box(.52f, .07f, .6f, .02f).Move(x, top - .035f, .01f).Wood(Plank),
                Disc(.06f, .03f, .01f, 14).Move(x, .3f, .28f).Metal(Brass));
        }
        return s;
    }

    /// <summary>A gentleman of rubber, 1.75 high. "legs", "chest", "head" and "hat" stand on each other, and each can be without air.</summary>
    static Toy Gentleman()
    {
        const string rubber = "#d9604c", trousers = "#3d5688";
        // "gent" has no shape. The four parts hang on it side by side, not on each other, so one
        // that loses its air doesn't pull the others along; whoever lets it out must lower those
        // above it.
        var toy = new Toy().Part("gent", "", P(0, 0, 0));
        toy.Part("legs", "gent", P(0, 0, 0), Egg(.17f, .36f, .18f, 20).Move(.17f, .36f, 0).Mirror().Gloss(trousers, .3f),
            Egg(.16f, .09f, .24f, 16).Move(.18f, .08f, .07f).Mirror().Gloss(Ink, .3f));
        // The joint is at the lower end of the chest, so shrinking about it sinks the chest
        // towards the legs. It covers .48 to 1.28 and overlaps the legs, which end at .72, and the
        // head, which begins at 1.13.
        toy.Part("chest", "gent", P(0, .56f, 0), Egg(.42f, .4f, .3f, 26).Move(0, .32f, 0).Gloss(rubber, .3f),
            Limb(P(.34f, .46f, 0), P(.56f, .26f, .06f), .12f, .1f, 12).Mirror().Gloss(rubber, .3f),
            Ball(.1f, 12).Move(.6f, .22f, .08f).Mirror().Gloss(Skin, .3f), Ball(.045f, 10).Move(0, .22f, .3f).Paint(Sun),
            Ball(.045f, 10).Move(0, .4f, .3f).Paint(Sun));
        toy.Part("head", "gent", P(0, 1.2f, 0), Ball(.27f, 22).Move(0, .2f, 0).Gloss(Skin, .3f), Eyes(.1f, .055f).Move(0, .25f, .23f),
            Egg(.09f, .045f, .04f, 12).Turn(0, 0, -14).Move(.08f, .12f, .26f).Mirror().Gloss(Walnut, .3f));
        return toy.Part("hat", "gent", P(0, 1.56f, 0),
            Lathe(26, .02f, (0, 0), (.37f, 0), (.37f, .05f), (.23f, .07f), (.22f, .28f), (.12f, .38f), (0, .4f)).Gloss(Sun, .3f),
            Band(.2f, .245f, .07f, .14f).Gloss(Ink, .3f));
    }

    /// <summary>A hose that climbs out of the sand to somebody 3.8 above it.</summary>
    static Toy PigHose() => Tube(.07f, .07f, 10, .3f, P(.5f, -.3f, 0), P(.44f, .6f, 0), P(.1f, 1.3f, 0), P(.3f, 2.1f, 0), P(.5f, 2.6f, 0),
        P(.24f, 3.1f, 0), P(0, 3.5f, 0), P(0, 3.8f, 0)).Gloss(Slate, .4f).Add(Band(.05f, .11f, 3.62f, 3.78f).Metal(Brass));

    // ---------------------------------------------------------------- 402: the bicycle

    /// <summary>
    /// A stout man on a flying bicycle, 2.4 wide and 2.2 high, placed by his wheels. Butterflies pull at "1" to "6" around him, 2.4 away, and
    /// he can lose "shoe1" and "shoe2". The red tag hangs on him.
    /// </summary>
    static Toy Bicycle()
    {
        var frame = new Solid();
        foreach (int x in new[] { -1, 1 })
        {
            // The tyre is pressed flat by the load: its half height is .45 * .82, about .37, which
            // is also the height of its middle, so it just touches 0.
            frame.Add(Ringlet(.4f, .05f, 32, 8).Size(1.1f, .82f, 1).Move(x * .72f, .37f, 0).Gloss(Slate, .4f),
                Disc(.07f, .1f, .01f, 12).Move(x * .72f, .44f, 0).Metal(Brass));
            // Four bars through the hub look like eight spokes, at 0, 45, 90 and 135 degrees. They
            // turn before they move, or they would swing around the origin instead of the hub.
            for (int i = 0; i < 4; i++) frame.Add(Limb(P(-.34f, 0, 0), P(.34f, 0, 0), .012f, .012f, 5).Turn(0, 0, i * 45)
                .Move(x * .72f, .44f,
                0).Metal(Tin));
        }
        // The tubes meet because they repeat the same points, such as (-.2, .92), (.52, .94) and
        // the hubs at (.72, .44). Move such a point in all of them.
        frame.Add(Tube(.04f, .04f, 8, 1, P(-.72f, .44f, 0), P(-.2f, .92f, 0), P(.52f, .94f, 0), P(.72f, .44f, 0)).Paint(Enamel),
            Tube(.04f, .04f, 8, 1, P(-.2f, .92f, 0), P(.05f, .4f, 0), P(.52f, .94f, 0)).Paint(Enamel),
            Tube(.04f, .035f, 8, 1, P(.52f, .94f, 0), P(.58f, 1.2f, 0), P(.44f, 1.26f, .1f)).Paint(Enamel),
            Egg(.2f, .06f, .14f, 14).Move(-.22f, 1, 0).Gloss(Walnut, .4f));
        var man = Egg(.84f, .66f, .54f, 32).Move(-.12f, 1.44f, 0).Felt("#7d8fb4", .5f)
            .Add(Egg(.6f, .52f, .16f, 24).Move(-.1f, 1.4f, .43f).Felt(Linen, .5f), Ball(.34f, 26).Move(-.04f, 2.2f, .02f).Paint(Skin),
            Eyes(.13f, .075f).Move(0, 2.26f, .31f),
            Egg(.17f, .06f, .05f, 14).Turn(0, 0, -12).Move(.13f, 2.1f, .33f).Mirror().Felt("#8a5a3c",
            .5f), Ball(.06f, 12).Move(.0f, 2.18f, .36f).Paint("#dda28a"),
            Lathe(26, .02f, (0, 0), (.35f, 0), (.33f, .14f), (.2f, .28f), (0, .31f)).Move(-.04f, 2.36f, 0).Felt("#8a6a55", .5f),
            Ringlet(.1f, .03f, 18, 6).Move(.13f, 2.46f, .3f).Mirror().Metal(Brass),
            Limb(P(.42f, 1.74f, .3f), P(.62f, 1.3f, .42f), .14f, .1f, 12).Felt("#7d8fb4", .5f),
            Limb(P(.0f, 1.1f, .2f), P(.14f, .56f, .24f), .17f, .11f, 14).Felt(Slate, .5f),
            PatentOffice.RedTag().Size(.6f).Move(-.42f, 1.62f, .6f));
        // The buttons follow the curve of the belly: the middle one is at z .6, those above and
        // below it at .57.
        for (int i = 0; i < 3; i++) man.Add(Ball(.035f, 8).Move(-.06f, 1.16f + i * .22f, .6f - .03f * Abs(i - 1)).Metal(Brass));
        var toy = new Toy().Part("bicycle", "", P(0, 0, 0), frame, man);
        // The shoes are parts and not shapes of the man, since they have to come off without him.
        toy.Part("shoe1", "bicycle", P(.18f, .42f, .26f), Egg(.2f, .1f, .12f, 16).Gloss(Ink, .3f))
            .Part("shoe2", "bicycle", P(-.1f, .3f, .3f), Egg(.2f, .1f, .12f, 16).Gloss(Ink, .3f));
        for (int i = 0; i < 6; i++)
        {
            // Angles count from straight up, hence Sin for x and Cos for y, and run from -75 to 75
            // in steps of 30.
            float a = (-75 + i * 30) * Angles.Degree, r = 2.1f;
            // For i = 0 this gives about (-2.11, 2.19), and for i = 5 the same on the right. All
            // strings aim at one point inside his chest.
            Vector3 at = P(r * Sin(a) * 1.04f, 1.7f + r * Cos(a) * .9f, .1f), from = P(-.04f, 1.75f, -.1f);
            // The string is drawn from its butterfly's joint, so the way to the man is from - at.
            // It stops at .94 of that, which is already within his body, and it moves along with
            // the joint.
            toy.Part($"{i + 1}", "bicycle", at, Limb(P(0, -.08f, 0), (from - at) * .94f, .032f, .032f, 6).Felt(i % 2 == 0 ? Coral
                : Snow, .5f));
        }
        return toy;
    }

    /// <summary>
    /// Scales for whoever would like to fly, 2.3 wide and placed by their plate. The "needle" of the large dial turns to both sides by 130.
    /// </summary>
    static Toy Scales()
    {
        // The top of the plate is at 0 and everything else lies below, so whoever is weighed can
        // stand at the origin.
        var s = Box(2.3f, .1f, .7f, .03f).Move(0, -.05f, 0).Metal(Steel)
            .Add(Box(2.36f, .05f, .76f, .02f).Move(0, -.12f, 0).Paint(Deep), Box(.7f, 1.1f, .4f, .05f).Move(0, -.7f, 0).Paint(Enamel),
            Box(1.7f, .16f, .8f, .04f).Move(0, -1.26f, 0).Paint(Deep),
            Disc(.62f, .14f, .03f, 44).Move(0, -.66f, .36f).Paint(Cream), Ringlet(.62f, .06f, 44, 8).Move(0, -.66f, .42f).Metal(Brass));
        for (int i = 0; i <= 12; i++)
        {
            // Thirteen marks run from -130 to 129.2 degrees with 0 at the top, about as far as the
            // needle turns.
            float a = (i * 21.6f - 130) * Angles.Degree;
            // Marks are laid around zero and then moved to the middle of the dial. Those from i =
            // 9 on, at 64.4 degrees and more, have the red of the tags.
            s.Add(Limb(P(.4f * Sin(a), .4f * Cos(a), 0), P(.53f * Sin(a), .53f * Cos(a), 0), .035f, .035f, 6).Move(0, -.66f, .44f)
                .Paint(i > 8 ? PatentOffice.Tag : Slate));
        }
        // The needle's joint is the middle of the dial, .04 in front of the marks. It points
        // straight up when it isn't turned, and its tip at .44 reaches into the marks, which begin
        // at .4.
        return new Toy().Part("scales", "", P(0, 0, 0), s).Part("needle", "scales", P(0, -.66f, .48f),
            Limb(P(0, -.12f, 0), P(0, .44f, 0), .05f, .025f, 8).Add(Ball(.08f, 12)).Paint(Ink));
    }

    /// <summary>A low bench with a chequered cloth, 2.4 wide, placed by its board.</summary>
    static Solid Bench()
    {
        // The board's top is at 0, and the legs run down to -4.
        var s = Limb(P(1.05f, -.08f, 0), P(1.1f, -4, 0), .06f, .06f, 8).Mirror().Wood(Oak);
        for (int i = 0; i < 8; i++)
        {
            float x = -1.05f + i * .3f;
            // Planks are .32 wide at a distance of .3, so they overlap by .02 and leave no slits.
            s.Add(Box(.32f, .08f, .5f, .02f).Move(x, -.04f, 0).Wood(Plank));
            // Two rows of cloth hang just before the front edge. The sum i + k changes the colour
            // from one square to the next both sideways and downwards.
            for (int k = 0; k < 2; k++) s.Add(Box(.3f, .16f, .03f, .005f).Move(x, -.17f - k * .16f, .26f)
                .Felt((i + k) % 2 == 0 ? Slate : Linen, .5f));
        }
        return s;
    }
}
