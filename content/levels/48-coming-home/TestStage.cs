/*
 * Builds a round stage with seven scenes behind a fixed portal, and a small model of glue seams.
 * Stage hangs the turning drum and the dial from the portal and then adds an empty part for each
 * row of places. Drum makes the walls and asks Scenery for what stands between them; Scenery reads
 * some of the same rows, so targets and posts agree. Walls, scenery, places and the pictures on
 * the dial all use the same step of 360 / 7 degrees and must keep to it.
 */
using static System.MathF;

namespace Models;

/// <summary>Level 473: a stage with seven scenes, which somebody turns by hand.</summary>
public sealed class TestStage : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("test-stage", Kind.Hanging, Stage) { Finest = .5f },
        new("glue-seams", Kind.Hanging, Seams) { Finest = .6f },
    ];

    const int Scenes = 7;
    /// <summary>
    /// Rim is the radius of the drum, and Back the distance from the axis to the wall behind each
    /// scene. Front is where the portal stands, just beyond the rim. Half is half the width of its
    /// opening, and Tall the height of the walls.
    /// </summary>
    const float Rim = 2.75f, Back = .95f, Tall = 2.35f, Front = 2.86f, Half = 1.2f;

    /// <summary>
    /// One colour for each scene, picked by its number, so there must be at least as many as
    /// Scenes.
    /// </summary>
    static readonly string[] walls = ["#a9c9a0", "#b9cbdc", "#d9c7a6", "#c3b6d3", "#a8cdc9", "#dcbcae", "#e3d3a4"];

    /// <summary>Where things are in each scene: its number, how far aside, how high, and how far from the axis.</summary>
    static readonly (int Scene, float X, float Y, float Z)[] places =
    [
        (0, -.72f, .5f, 2.1f), (0, 0, .9f, 2.1f), (0, .72f, .68f, 2.1f),
        (1, -.5f, 2.2f, 2), (1, .5f, 2.2f, 2),
        (2, -.3f, 1.62f, 1.15f), (2, .34f, 1.25f, 1.15f),
        (3, -.5f, 1.35f, 2), (3, .5f, .95f, 2),
        (4, 0, 1.2f, 2.3f), (4, 0, 1.33f, 1.5f),
        (5, -.56f, .03f, 2), (5, .56f, .03f, 2),
        (6, -.7f, 1.62f, 2.1f), (6, .7f, 1.34f, 2.1f), (6, 0, .03f, 2),
    ];

    /// <summary>
    /// A toy theatre, 4.2 wide and 4 high, that shows one scene of seven. "stage" turns, and so does "dial", which tells what comes. Its places are "1" to "15", and "16" is for somebody
    /// who must not be hit. It is placed by its floor.
    /// </summary>
    static Toy Stage()
    {
        var toy = new Toy().Part("portal", "", P(0, 0, 0), Portal()).Part("stage", "portal", P(0, 0, 0), Drum())
            .Part("dial", "portal", P(0, 3.12f, Front + .1f), Dial());
        // The parts are named from 1 while the rows count from 0: row 3, the first of scene 1,
        // becomes "4". A row put in between renames all that follow, and also shifts the rows that
        // Scenery picks by number.
        for (int i = 0; i < places.Length; i++)
        {
            var (scene, x, y, z) = places[i];
            // The parent is "stage", so the places travel with the drum when it turns.
            toy.Part($"{i + 1}", "stage", Turned(P(x, y, z), scene));
        }
        return toy;
    }

    /// <summary>
    /// Scenes are laid out as if each were in front, and then turned about the upright axis. Height
    /// and distance from the axis stay the same. The angle has to match the yaw in Drum, or the
    /// targets would leave their scenery.
    /// </summary>
    static Vector3 Turned(Vector3 at, int scene) => Vector3.Transform(at, Pose.Angle(scene * 360f / Scenes, 0, 0));

    static Solid Portal()
    {
        const string paint = "#5f7f92", pale = "#e9dcc0";
        // Only the right pillar is built; Mirror comes after Add and so copies all three boxes to
        // the left. The inner strip begins exactly at Half.
        var s = Box(.78f, Tall + .5f, .16f, .03f).Move(Half + .42f, Tall / 2 - .16f, Front).Paint(paint)
            .Add(Box(.1f, Tall + .1f, .22f, .02f).Move(Half + .05f, Tall / 2, Front).Paint(pale),
            Box(.1f, Tall + .5f, .22f, .02f).Move(Half + .82f, Tall / 2 - .16f, Front).Paint(pale)).Mirror();
        List<Vector2> arch = [new(-2.12f, 0), new(2.12f, 0), new(2.12f, .34f)];
        // The points go round the outline in order, from the lower right over the top to the left.
        // Steps 1 to 11 are 15 degrees apart, and the highest, step 6, is at .5 + 1.1 = 1.6. In
        // another order the outline would cross itself.
        for (int i = 1; i < 12; i++) arch.Add(new(1.5f * Cos(i * PI / 12), .5f + 1.1f * Sin(i * PI / 12)));
        arch.Add(new(-2.12f, .34f));
        s.Add(Cut(arch, .16f, .03f, .03f).Move(0, Tall, Front).Paint(paint),
            Box(4.3f, .12f, .3f, .02f).Move(0, Tall + .02f, Front).Paint(pale),
            Box(4.3f, .2f, .34f, .03f).Move(0, -.1f, Front).Paint(pale));
        // curtains, held by cords
        foreach (int x in new[] { -1, 1 })
            for (int i = 0; i < 4; i++) s.Add(Tube(.075f, .05f, 10, 1, P(x * (1.16f - i * .1f), Tall - .02f, Front - .06f),
                P(x * (1.18f - i * .045f), 1.35f, Front - .06f), P(x * 1.19f, .7f, Front - .06f)).Felt(i % 2 == 0 ? "#a8646a"
                : "#b8747a", .6f));
        // The pieces are .29 wide but only .272 apart, so they overlap a little. Together they
        // reach 1.233 to each side and cover the opening of 1.2.
        for (int i = 0; i < 9; i++) s.Add(Cut([new(-.145f, 0), new(.145f, 0), new(.1f, -.15f), new(-.1f, -.15f)], .04f, .01f, .04f)
            .Move((i - 4) * .272f, Tall - .02f, Front + .1f).Felt(i % 2 == 0 ? "#b8747a" : "#e8cfa0", .6f));
        // lamps along the arch
        for (int i = 0; i < 13; i++) s.Add(Ball(.05f, 10)
            .Move(1.36f * Cos(i * PI / 12), Tall + .52f + .96f * Sin(i * PI / 12), Front + .09f).Glow(Lamp));
        return s.Add(Lathe(28, .03f, (0, -3), (1.2f, -3), (.9f, -.36f), (0, -.36f)).Wood(Walnut),
            Limb(P(1.9f, -.1f, Front), P(1.9f, -3, Front), .08f, .08f, 8).Mirror().Wood(Walnut));
    }

    static Solid Drum()
    {
        var s = Lathe(42, .02f, (0, -.3f), (Rim, -.3f), (Rim, 0), (0, 0)).Wood(Oak);
        // The side of a regular polygon with seven sides whose middles are Back away from the
        // axis: 2 * .95 * tan(180 / 7 degrees), about .915. With this width the back walls meet at
        // their edges.
        float wide = 2 * Back * Tan(PI / Scenes);
        for (int i = 0; i < Scenes; i++)
        {
            float yaw = i * 360f / Scenes;
            s.Add(Box(wide, Tall, .04f, .01f).Move(0, Tall / 2, Back).Turn(yaw).Paint(walls[i]));
            // Between two scenes stand two thin leaves, each in the colour of the scene it faces.
            // Each is moved .014 towards its own scene, and being .025 thick they stay .003 apart.
            foreach (int side in new[] { -1, 1 }) s.Add(Box(.025f, Tall, Rim - Back - .1f, .006f)
                .Move(-side * .014f, Tall / 2, (Rim + Back) / 2).Turn(yaw + side * 180f / Scenes).Paint(walls[i]));
            s.Add(Scenery(i).Turn(yaw));
        }
        return s;
    }

    /// <summary>What each scene has beside its targets.</summary>
    static Solid Scenery(int scene)
    {
        var s = new Solid();
        switch (scene)
        {
            case 0:         // the posts of the first level
                for (int i = 0; i < 3; i++)
                {
                    // This relies on the first three rows of places belonging to scene 0.
                    var (_, x, y, z) = places[i];
                    s.Add(Lid(.19f, .05f).Wood(Oak).Move(x, y, z));
                    // Stripes of .14 go down from below the lid until the floor is reached, and
                    // Max cuts the last one off at 0. A post of .68 gets five, the lowest from 0
                    // to .07.
                    for (int k = 0; k < 7; k++) if (y - .08f - k * .14f > 0) s.Add(Lathe(12, 0, (.05f, Max(0, y - .19f - k * .14f)),
                        (.05f, y - .05f - k * .14f)).Move(x, 0, z).Paint(k % 2 == 0 ? Shade : Cream));
                }
                return s.Add(Egg(.4f, .2f, .04f, 16).Move(0, .08f, Back + .04f).Felt("#86b07c"));
            case 1:
                return s.Add(Limb(P(-.95f, 2.22f, 2), P(.95f, 2.22f, 2), .03f, .03f, 8).Wood(Walnut));
            // The stalks repeat the positions of rows 5 and 6 by hand, so they must be changed
            // along with them.
            case 2:         // far away
                return s.Add(Limb(P(-.3f, 0, 1.15f), P(-.3f, 1.62f, 1.12f), .014f, .012f, 6).Wood(Oak),
                Limb(P(.34f, 0, 1.15f), P(.34f, 1.25f, 1.12f), .014f, .012f, 6).Wood(Oak),
                Cut([new(-.44f, 0), new(.44f, 0), new(.2f, .5f), new(.06f, .34f), new(-.12f, .66f)], .03f, .01f).Move(0, 0, Back + .05f)
                .Paint("#c4ab80"));
            case 3:
                // Stalk and blossom use the same i % 3 for depth and height, which keeps each
                // blossom .04 above the end of its stalk.
                for (int i = 0; i < 7; i++) s.Add(Limb(P((i - 3) * .3f, 0, 2.2f - .1f * (i % 3)),
                    P((i - 3) * .3f + .02f, .26f + .08f * (i % 3), 2.2f - .1f * (i % 3)), .012f, .01f, 5).Felt("#7fa36c"), Egg(.07f, .045f,
                    .07f, 10).Move((i - 3) * .3f + .02f, .3f + .08f * (i % 3), 2.2f - .1f * (i % 3)).Felt(i % 2 == 0 ? "#efe4f2"
                    : "#f3dfae"));
                return s;
            case 4:
                // The upper faces of the boards, at 1.195 and 1.325, lie just below the two places
                // of this scene, at 1.2 and 1.33.
                return s.Add(Box(1.5f, .03f, .05f, .01f).Move(0, 1.2f - .02f, 2.34f - .12f).Wood(Walnut),
                    Box(1.3f, .03f, .05f, .01f).Move(0, 1.31f, 1.4f).Wood(Walnut));
            case 6:
                // Rows 13 and 14 are the parts "14" and "15". Row 15, the part "16", gets the
                // round mat instead of a post.
                foreach (int i in new[] { 13, 14 })
                {
                    var (_, x, y, z) = places[i];
                    s.Add(Limb(P(x, 0, z - .05f), P(x, y, z - .05f), .018f, .016f, 6).Wood(Oak));
                }
                return s.Add(Lid(.42f, .03f, 26).Move(0, .03f, 2).Felt("#c8a6a0", .6f));
            // Scene 5 ends here, with nothing beside its targets.
            default:
                return s;
        }
    }

    /// <summary>Seven little pictures round a wheel: the one below is on the stage.</summary>
    static Solid Dial()
    {
        var s = Disc(.72f, .06f, .015f, 44).Paint("#f0e4c8").Add(Ringlet(.72f, .035f, 44, 6).Metal(Brass),
            Disc(.13f, .1f, .02f, 22).Metal(Brass));
        for (int i = 0; i < Scenes; i++)
        {
            // Everything is drawn at the bottom and then turned into place, the dividing lines by
            // half a step more than the pictures. Picture 0 is below at rest; for picture 2 the
            // dial has to turn back by two steps, about 103 degrees.
            s.Add(Box(.012f, .56f, .02f, .004f).Move(0, -.42f, .03f).Turn(0, 0, (i + .5f) * 360f / Scenes).Paint("#c7a97c"),
                Sign(i).Move(0, -.47f, .035f).Turn(0, 0, i * 360f / Scenes));
        }
        return s;
    }

    /// <summary>A scene in one colour, .3 wide.</summary>
    static Solid Sign(int scene)
    {
        Solid Dot(float r, float x, float y) => Disc(r, .03f, .006f, 20).Move(x, y, 0);
        Solid Bar(float wide, float high, float x, float y) => Box(wide, high, .025f, .005f).Move(x, y, 0);
        var s = scene switch
        {
            0 => Dot(.05f, -.11f, .03f).Add(Dot(.05f, 0, .07f), Dot(.05f, .11f, .03f), Bar(.016f, .12f, -.11f, -.06f),
                Bar(.016f, .16f, 0, -.04f), Bar(.016f, .12f, .11f, -.06f)),
            1 => Dot(.075f, 0, -.05f).Add(Bar(.014f, .16f, 0, .07f).Turn(0, 0, 0), Bar(.22f, .018f, 0, .15f)),
            2 => Dot(.03f, -.05f, .06f).Add(Dot(.03f, .06f, .02f), Bar(.01f, .15f, -.05f, -.04f), Bar(.01f, .12f, .06f, -.05f)),
            3 => Egg(.075f, .1f, .015f, 14).Turn(0, 0, -30).Move(.07f, .03f, 0).Mirror().Add(Bar(.02f, .17f, 0, 0)),
            4 => Ringlet(.09f, .016f, 22, 5).Move(-.035f, .02f, 0).Add(Ringlet(.09f, .016f, 22, 5).Move(.045f, .05f, 0)),
            5 => Bar(.17f, .13f, 0, -.07f).Add(Dot(.06f, 0, .06f), Cut([new(-.05f, .1f), new(.05f, .1f), new(0, .2f)], .025f, .004f)),
            _ => Dot(.05f, 0, .1f).Add(Cut([new(-.09f, -.13f), new(.09f, -.13f), new(.04f, .06f), new(-.04f, .06f)], .025f, .005f, .01f),
                Dot(.026f, -.13f, .06f), Dot(.026f, .13f, .03f)),
        };
        // The whole picture is painted once at the end, so the pieces above need no colour of
        // their own.
        return s.Paint("#7a5f7d");
    }

    /// <summary>White lines of glue over a plate that has been in pieces, and one plaster.</summary>
    static Toy Seams() => Tube(.01f, .01f, 5, 1, P(-.2f, .06f, 0), P(-.06f, .02f, 0), P(.02f, .1f, 0), P(.06f, .22f, 0))
        .Add(Tube(.01f, .01f, 5, 1, P(-.06f, .02f, 0), P(-.02f, -.12f, 0), P(.06f, -.21f, 0)), Tube(.01f, .01f, 5, 1, P(.02f, .1f, 0),
        P(.13f, .04f, 0), P(.22f, .05f, 0))).Size(1, 1, .5f).Paint("#fffdf2").Add(Wards.Plasters(.06f).Move(.1f, -.09f, 0));
}
