/*
 * Models a rifle that grows from one small bell into a whole set of them. Growth is the way in: it
 * names the builder of the first toy and then, in order, a part and the builder of each further
 * piece. Those builders take no input and make their solids afresh, so they share only constants.
 * One common frame ties the pieces together, with x to the side, y up and the barrel towards
 * negative z; pieces that touch do so because their numbers agree.
 */
using static Models.Growth;

namespace Models;

/// <summary>One small bell calls the others: rope, chimes, a great bell, a belfry with its ringer, and a golden carillon.</summary>
static class BellRinger
{
    const string Gold = "#f0b93a", Rope = "#e9d3a4";

    public static Growth Growth { get; } = new("gun-bell-ringer", First,
        ("stock", BellRope), ("body", Chimes), ("barrel", GreatBell), ("rifle", Belfry), ("barrel", Ringer), ("barrel", Carillon));

    /// <summary>
    /// The second number of each pair for Turned counts towards negative z. This profile runs out
    /// to .05, then returns inside and closes on the axis at .006, which leaves the mouth hollow.
    /// The clapper, of radius .0125 at z = -.044, peeps .0065 out of it.
    /// </summary>
    static Toy First() => Rifle.Make(Plum, "#b98046", Rifle.Barrel(Plum),
        Turned((0, -.052f), (.019f, -.052f), (.027f, -.042f), (.0285f, -.01f), (.031f, .018f), (.042f, .044f), (.042f, .05f),
            (.038f, .05f), (.027f, .016f), (0, .006f)).Metal(Brass, .18f).Add(Ball(.0125f, 16).Move(0, 0, -.044f).Metal(Tin, .2f),
                Ringlet(.029f, .0022f, 32, 6).Move(0, 0, .004f).Metal(Brass, .2f)), Rifle.Scope("#5b3468"));

    /// <summary>It hangs from y = 0 down to -1, with a mouth as wide as high.</summary>
    static Solid Bell(float size, string colour) => Lathe(26, .012f, (0, -.3f), (.3f, -.86f), (.5f, -1), (.54f, -.97f), (.4f, -.72f),
        (.33f, -.36f), (.26f, -.16f), (0, -.1f)).Metal(colour, .14f)
        .Add(Ringlet(.075f, .03f, 14, 6).Move(0, -.055f, 0).Metal(colour, .2f), Ball(.13f, 12).Move(0, -.96f, 0).Metal(Tin, .2f))
            .Size(size);

    /// <summary>Wound around the stock; its woollen grip hangs at the side, a tassel at the end.</summary>
    static Solid BellRope()
    {
        // A point after so many turns, each of which leads .0262 along the stock; t is 0 at z = .2
        // and 1 at z = .3. Three turns give z = .2786 and t = .786.
        Vector3 On(float turns)
        {
            float z = .2f + turns * .0262f, t = (z - .2f) / .1f, a = turns * MathF.Tau;
            // A power below 1 swells the ellipse towards its corners: .707 becomes .763. Pow gives
            // NaN for a negative base here, so the sign is taken off and put back.
            static float Bulge(float v) => MathF.Sign(v) * MathF.Pow(MathF.Abs(v), .78f);
            // The centre sinks by the t * .0145 that the half height gains, so the top stays at
            // -.0065 and only the bottom falls.
            return P((.033f + t * .0005f) * Bulge(MathF.Cos(a)), -.061f - t * .0145f + (.0545f + t * .0145f) * Bulge(MathF.Sin(a)), z);
        }
        var s = new Solid();
        // The 97 points make 96 steps of 1/32, three turns. Half a turn also shifts the second
        // strand by .0131 along z, midway between the windings of the first.
        for (int i = 0; i < 2; i++)
            s.Add(Tube(.0072f, .0072f, 8, 1, [.. Enumerable.Range(0, 97).Select(k => On(i * .5f + k / 32f))])
                .Felt(i == 0 ? Rope : "#d8b87c", 1));
        Vector3 from = P(.053f, -.062f, .268f), to = P(.052f, -.09f, .402f);
        var grip = Tube(.0085f, .0085f, 10, 1, P(.036f, -.036f, .25f), P(.048f, -.047f, .256f), from).Felt(Rope, 1);
        string[] wool = [Red, Cream, Sky];
        for (int i = 0; i < 6; i++)
            grip.Add(Limb(Vector3.Lerp(from, to, i / 6f), Vector3.Lerp(from, to, (i + 1) / 6f), .021f, .021f, 16).Felt(wool[i % 3], 1));
        // Ball and tassel follow this direction when from or to moves. The tassel's tilt of 13
        // degrees is a fixed number near the grip's slope of 11.8 and does not follow.
        var way = Vector3.Normalize(to - from);
        grip.Add(Ball(.015f, 14).Move(to + way * .026f).Metal(Gold, .2f));
        var tassel = Turned((0, 0), (.012f, 0), (.021f, .052f), (0, .056f)).Felt(Gold, 1).Turn(180, -13).Move(to + way * .034f);
        return s.Add(grip.Add(tassel).Mirror());
    }

    /// <summary>Five notes on either side, from low to high.</summary>
    static Solid Chimes()
    {
        string[] colours = [Red, "#f2902c", Sun, Leaf, Sky];
        var s = new Solid();
        for (int i = 0; i < 5; i++)
        {
            // Bars shrink from .078 to .048 and the pegs, at .33 of the width, move inwards with
            // them; the rails below converge to match.
            float wide = .078f - i * .0075f;
            s.Add(Box(wide, .008f, .024f, .003f).Move(.038f, .0065f, -.052f - i * .0285f).Paint(colours[i], roughness: .12f),
                Ball(.0042f, 8).Move(.038f - wide * .33f, .0115f, -.052f - i * .0285f).Metal(Tin, .2f),
                Ball(.0042f, 8).Move(.038f + wide * .33f, .0115f, -.052f - i * .0285f).Metal(Tin, .2f));
        }
        s.Add(Limb(P(.014f, -.002f, -.04f), P(.018f, -.002f, -.18f), .0055f, .0055f, 10).Wood(Walnut, .4f),
            Limb(P(.062f, -.002f, -.04f), P(.052f, -.002f, -.18f), .0055f, .0055f, 10).Wood(Walnut, .4f));
        // All is laid out flat and leaned as one; Mirror comes last, since it adds the reflection
        // across x = 0.
        return s.Turn(0, 0, -38).Move(.03f, .006f, 0).Mirror();
    }

    /// <summary>The first one is its clapper now.</summary>
    static Solid GreatBell() => Turned((.015f, .66f), (.03f, .66f), (.042f, .678f), (.045f, .72f), (.049f, .76f), (.063f, .8f),
        (.06f, .804f), (.046f, .765f), (.041f, .696f), (.015f, .684f)).Gloss("#d8402f", .16f).Add(
            Turned((.04f, .686f), (.045f, .686f), (.0458f, .697f), (.04f, .697f)).Metal(Gold, .16f),
            Turned((.042f, .748f), (.0502f, .748f), (.0522f, .758f), (.042f, .758f)).Metal(Gold, .16f),
            Ringlet(.062f, .0046f, 40).Move(0, 0, -.802f).Metal(Gold, .14f),
            Turned((.015f, .644f), (.023f, .644f), (.023f, .664f), (.015f, .664f)).Metal(Gold, .16f),
            Around(8, _ => Star(.009f, .005f).Turn(0, -90).Move(0, .0466f, -.722f).Metal(Gold, .16f))).Move(0, -.006f, 0);

    /// <summary>The scope looks through a tower with a red roof. A bell hangs on either side.</summary>
    static Solid Belfry()
    {
        const float Middle = -.05f, Deep = .058f, Eaves = .106f, Ridge = .144f;
        const string Night = "#2c4f9c";
        Solid Hoop(float from, float radius, float wide = .024f) => Turned((radius - .004f, from), (radius, from + .002f),
            (radius, from + wide - .002f), (radius - .004f, from + wide)).Metal(Gold, .18f);
        // Tube, hoops and lenses are drawn around z and lifted together by the last Move. The
        // profile begins and ends .03 inside the tube's ends, and the lenses sit in these
        // recesses: the rear one at z = .1435, between .125 and .155.
        var s = Turned((0, -.125f), (.0285f, -.125f), (.0285f, -.155f), (.0345f, -.155f), (.0362f, -.14f), (.0362f, -.08f),
            (.0225f, -.045f),
            (.0205f, .13f), (.026f, .16f), (.0385f, .21f), (.04f, .285f), (.035f, .29f), (.035f, .26f), (0, .26f))
                .Paint(Night, roughness: .2f)
            .Add(Hoop(-.128f, .0385f), Hoop(.225f, .0412f), Rifle.Lens(.0285f, 1).Move(0, 0, .1435f),
                Rifle.Lens(.035f, -1).Move(0, 0, -.272f))
            .Move(0, Rifle.ScopeY, 0);
        foreach (float z in new[] { Middle - Deep + .01f, Middle + Deep - .01f })
            s.Add(Box(.01f, Eaves - .024f, .01f, .002f).Move(.042f, (Eaves + .024f) / 2, z).Paint(Cream).Mirror(),
                Box(.096f, .009f, .011f, .002f).Move(0, Eaves, z).Paint(Cream),
                Box(.096f, .011f, .012f, .002f).Move(0, .029f, z).Paint(Cream),
                Turned((.018f, -.005f), (.0265f, -.005f), (.0265f, .005f), (.018f, .005f)).Move(0, Rifle.ScopeY, z).Metal(Gold, .2f),
                Box(.012f, .032f, .008f, .002f).Move(0, .046f, z).Metal(Gold, .2f));
        s.Add(Cut([new(-.048f, Eaves), new(.048f, Eaves), new(0, Ridge - .003f)], Deep * 2 - .012f, .002f).Move(0, 0, Middle)
            .Paint(Cream));
        // three rows of shingles on either side
        var roof = new Solid();
        for (int i = 0; i < 3; i++)
            roof.Add(Box(.029f, .006f, Deep * 2 + .014f, .002f).Turn(0, 0, 4).Move(.015f + i * .0225f, .003f, 0)
                .Paint(i % 2 == 0 ? "#dc4a30" : "#b4371f", roughness: .25f));
        // Half a roof was built flat from x = 0 outwards. Turned about that edge before it is
        // lifted, it meets its mirrored half at the ridge.
        s.Add(roof.Turn(0, 0, -38).Move(0, Ridge, Middle).Mirror(),
            Limb(P(0, Ridge + .005f, Middle + Deep + .01f), P(0, Ridge + .005f, Middle - Deep - .01f), .0056f, .0056f, 10)
                .Metal(Gold, .16f),
            Disc(.013f, .006f, .002f).Move(0, Eaves + .015f, Middle + Deep - .004f).Metal(Gold, .16f),
            Disc(.01f, .008f, .002f).Move(0, Eaves + .015f, Middle + Deep - .004f).Paint(Ink));
        return s.Add(Bell(.054f, Gold).Move(.047f, Eaves - .004f, Middle).Mirror());
    }

    /// <summary>A small fellow in green swings from the rope of the great bell.</summary>
    static Solid Ringer()
    {
        const string Coat = "#4f9a4a", Face = "#f0c49a";
        var s = Tube(.0032f, .0032f, 8, 1, P(0, -.012f, 0), P(0, -.085f, 0), P(.004f, -.17f, .008f)).Felt(Rope, 1).Add(
            Turned((.015f, -.006f), (.0262f, -.006f), (.0262f, .006f), (.015f, .006f)).Felt(Rope, 1));
        var one = Egg(.019f, .025f, .0165f, 18).Move(0, -.116f, 0).Felt(Coat, 1).Add(
            Ball(.0185f, 20).Move(0, -.08f, .002f).Wood(Face, .4f), Ball(.0048f, 10).Move(0, -.081f, .0215f).Wood("#e0906a", .4f),
            Ball(.003f, 8).Move(.0075f, -.075f, .0188f).Gloss(Ink, .05f).Mirror(),
            Lathe(18, .002f, (0, 0), (.02f, 0), (.02f, .006f), (.009f, .026f), (0, .04f)).Turn(0, -18, 14).Move(0, -.07f, -.002f)
                .Felt(Red, 1), Ball(.0065f, 10).Move(-.011f, -.031f, -.014f).Metal(Gold, .2f),
            Turned((0, -.0175f), (.0195f, -.0175f), (.0195f, .0175f), (0, .0175f)).Turn(0, 90).Size(1, .2f, .9f).Move(0, -.122f, 0)
                .Gloss(Ink, .4f),
            Tube(.0062f, .0052f, 8, 1, P(.016f, -.102f, 0), P(.029f, -.084f, .006f), P(.024f, -.056f, .004f), P(.007f, -.046f, .002f))
                .Felt(Coat, 1)
                .Add(Ball(.0068f, 10).Move(.006f, -.044f, .001f).Wood(Face, .4f)).Mirror(),
            Tube(.007f, .006f, 8, 1, P(.009f, -.134f, 0), P(.013f, -.152f, .01f), P(.012f, -.168f, .000f)).Felt("#7a5030", 1)
                .Add(Egg(.0075f, .0065f, .0115f, 10).Move(.012f, -.172f, .005f).Gloss(Red, .3f)).Mirror());
        // Turning before the move along the barrel swivels the ringer about the rope. At z = -.654
        // the loop sits midway on the collar that GreatBell draws from .644 to .664, so he is
        // listed after it.
        return s.Add(one.Move(0, 0, .006f).Turn(115)).Move(0, 0, -.654f);
    }

    /// <summary>Six golden bells in a frame that rides on the barrel.</summary>
    static Solid Carillon()
    {
        var s = new Solid();
        for (int i = 0; i < 3; i++)
        {
            float z = -.43f - i * .076f, reach = .078f - i * .004f, top = .044f - i * .005f;
            var bow = Curve(6, P(0, top, z), P(reach * .66f, top - .01f, z), P(reach, top - .046f, z), P(reach, top - .078f, z));
            s.Add(Tube(.0066f, .0056f, 10, 1, bow).Metal(Gold, .14f).Add(Bell(.07f - i * .006f, Gold).Move(bow[^1] + P(0, .004f, 0)),
                Ball(.009f, 12).Move(bow[^1]).Paint(Red)).Mirror(), Limb(P(0, .006f, z), P(0, top, z), .006f, .006f, 10)
                    .Metal(Gold, .14f));
        }
        // The beam falls as the tops of the bows do: at z = -.506 it is at .0392, and the bow
        // there at .039. Another step than .005 needs other ends here.
        return s.Add(Limb(P(0, .0455f, -.408f), P(0, .033f, -.604f), .0062f, .0062f, 12).Metal(Gold, .14f),
            Ball(.011f, 14).Move(0, .046f, -.402f).Paint(Red), Ball(.011f, 14).Move(0, .0325f, -.61f).Paint(Red));
    }
}
