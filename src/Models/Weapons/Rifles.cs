/*
 * Shapes the special rifles and bows out of solids and hands them to Rifle.Make, which hangs them
 * on the plain rifle's joints. The joint decides where numbers count from: barrel, stock and body
 * pieces from the rifle's origin, muzzle pieces from z = -.81, scope pieces from y = .078. Forward
 * is -Z, so a profile's distance of .60 ends up at z = -.60. The bows go through Bow, which puts a
 * rail with limbs and string in the barrel's slot and a dart in the muzzle's.
 */
using static Models.Rifle;

namespace Models;

/// <summary>
/// The other rifles. Hands, bolt and scope are where the plain one has them, so that all are handled alike; what lies before the
/// hands and behind them makes an outline that nobody takes for another.
/// </summary>
static class Rifles
{
    const string Copper = "#c8703f", Gold = "#f0b93a", Fox = "#d9642a", Ice = "#bfe3f2";

    /// <summary>Rings along a barrel: (radius, distance forward).</summary>
    static Solid Turned(params ReadOnlySpan<(float, float)> profile) => Along(Lathe(28, .003f, [.. profile]));

    /// <summary>
    /// The profile runs down to the axis at both ends, so this is a full disc and shows only where
    /// it is wider than the barrel: a radius of .025 on a tube of .022 stands out by .003.
    /// </summary>
    static Solid Hoop(float radius, float at, float wide = .016f) => Turned((0, at), (radius, at), (radius, at + wide), (0, at + wide))
        .Metal(Brass, .22f);

    /// <summary>A board that stands along the barrel, sawn from (forward, up).</summary>
    static Solid Fin(float thickness, params ReadOnlySpan<(float Forward, float Up)> outline)
    {
        // The outline is drawn with forward as X and up as Y. The turn by 90 degrees then takes X
        // to -Z, so forward .50 comes to z = -.50 and the thickness lies across the rifle. A
        // negative forward reaches back towards the butt.
        var line = new List<Vector2>();
        foreach (var (forward, up) in outline) line.Add(new(forward, up));
        return Cut(line, thickness, .002f, .008f).Turn(90);
    }

    /// <summary>A tin whistle, finger holes and all.</summary>
    public static Toy TinWhistler()
    {
        var tube = Turned((0, .18f), (.026f, .18f), (.022f, .26f), (.022f, .79f), (0, .79f)).Metal(Tin, .16f)
            .Add(Hoop(.025f, .30f), Hoop(.025f, .70f));
        // The discs face along Z when made, and the turn by -90 lays them face up. At .0222 they
        // lie just proud of the tube, whose radius stays .022 from .26 on, and they run from .38
        // to .63, between the two hoops.
        for (int i = 0; i < 6; i++) tube.Add(Disc(.0075f, .003f).Turn(0, -90).Move(0, .0222f, -.38f - i * .05f).Gloss(Ink, .5f));
        // Counted from the muzzle's joint: its back end at forward -.06 is .75 along the rifle, so
        // it overlaps the tube, which ends at .79.
        var beak = Fin(.046f, (-.06f, -.024f), (.09f, -.024f), (.09f, -.012f), (.02f, .024f), (-.06f, .024f)).Paint(Red)
            .Add(Solid.Box(.022f, .012f, .02f, .002f).Move(0, .020f, .03f).Gloss(Ink, .5f));
        return Make(Sky, "#d9a86a", tube, beak, Scope(Red));
    }

    /// <summary>A popgun of wood, with its cork on a string.</summary>
    public static Toy OldCorker()
    {
        // The profile turns inward at .62 and goes back to .58, which makes an open mouth .04
        // deep. The string starts on the barrel's side and ends at z = -.70, inside the cork.
        var tube = Turned((0, .18f), (.034f, .18f), (.038f, .30f), (.042f, .62f), (.034f, .62f), (.034f, .58f), (0, .58f)).Wood(Walnut, .3f)
            .Add(Hoop(.041f, .32f), Hoop(.045f, .59f, .022f),
                Tube(.003f, .003f, 6, 1, P(.04f, -.01f, -.59f), P(.065f, -.06f, -.64f), P(.05f, -.10f, -.70f), P(.01f, -.05f, -.73f),
                    P(0, 0, -.70f)).Felt(Cream, 1));
        // In the rifle's own measure the cork spans .65 to .71, so it hangs .03 in front of the
        // mouth. Moving it means moving the string's last point too, for that belongs to the
        // barrel.
        var cork = Along(Lathe(22, .006f, (0, -.16f), (.030f, -.16f), (.037f, -.10f), (0, -.10f))).Wood("#d8ab74", .8f);
        return Make(Leaf, Oak, tube, cork, Scope(Walnut));
    }

    /// <summary>A small bird: beak in front, wings at the sides, and a tail that stands up.</summary>
    public static Toy CopperWren()
    {
        // The ball's centre comes to z = -.79, right where the barrel ends. One eye is placed on
        // the right, and Mirror gives the left one.
        var head = Ball(.042f, 22).Move(0, .006f, .02f).Metal(Copper, .25f).Add(
            Along(Lathe(16, .003f, (0, .01f), (.016f, .01f), (.010f, .05f), (0, .085f))).Metal(Brass, .2f),
            Ball(.008f, 12).Move(.030f, .022f, -.002f).Gloss(Ink, .05f).Mirror());
        // The roll of -14 degrees leans the wing's top outward, and the move takes it clear of the
        // body. This is the right wing; the left one comes from Mirror when the toy is put
        // together.
        var wing = Fin(.010f, (.10f, .03f), (.20f, .045f), (.34f, .015f), (.42f, -.05f), (.30f, -.045f), (.16f, -.03f)).Turn(0, 0, -14)
            .Move(.048f, 0, 0).Metal(Copper, .3f);
        var tail = new Solid();
        // Three feathers fan out from behind the stock. The yaw is about the rifle's origin, so 9
        // degrees shifts an end that is .50 away by about .078, and the roll leans its top the
        // same way.
        for (int i = -1; i <= 1; i++) tail.Add(Fin(.010f, (-.30f, -.02f), (-.36f, -.02f), (-.50f, .13f), (-.43f, .16f))
            .Turn(i * 9, 0, i * -16).Paint(i == 0 ? Cream : Copper));
        return Make(Teal, Copper, Barrel(Cream), head, Scope("#8a4b2c"), tail, wing.Mirror());
    }

    /// <summary>More telescope than rifle.</summary>
    public static Toy Stargazer()
    {
        // The added tube begins at .27, inside the rim of the plain scope, and closes over its
        // front lens. The hood's radius of .060 brings it down to .018 above the bore, where the
        // barrel's surface is at about .0175, so a wider hood would sink into the barrel.
        var scope = Scope("#2a2f6b").Add(
            Turned((0, .27f), (.046f, .27f), (.046f, .40f), (0, .40f)).Paint("#2a2f6b", roughness: .2f), Hoop(.050f, .27f),
                Hoop(.050f, .385f, .02f),
            Turned((0, .40f), (.056f, .41f), (.060f, .56f), (.052f, .565f), (.050f, .54f), (0, .54f)).Metal(Brass, .2f),
            Star(.030f, .010f).Turn(90).Move(.046f, 0, -.335f).Metal(Gold, .2f).Mirror());
        // A muzzle given to Make takes the place of the plain one, so Muzzle() is added back
        // behind the star.
        return Make(Plum, "#5a3d7a", Barrel("#2a2f6b"), Star(.042f, .02f).Move(0, 0, .01f).Metal(Gold, .2f).Add(Muzzle()), scope);
    }

    /// <summary>Ears, a black nose and a brush with a white tip.</summary>
    public static Toy RedFox()
    {
        // The ears belong to the scope and count from its axis. At x = .026 the tube's surface is
        // at about .026, so a base at .024 is sunk into it. The cream inside lies .007 nearer to
        // the eye and so shows on the player's side.
        var ear = Cut([new(-.022f, 0), new(.022f, 0), new(.004f, .06f)], .012f, .003f, .008f).Move(.026f, .024f, -.21f).Paint(Fox)
            .Add(Cut([new(-.012f, 0), new(.012f, 0), new(.003f, .036f)], .004f, .001f, .004f).Move(.026f, .030f, -.203f).Paint(Cream));
        var nose = Along(Lathe(20, .006f, (0, -.09f), (.034f, -.09f), (.020f, .03f), (0, .04f))).Paint(Fox)
            .Add(Ball(.017f, 16).Move(0, .004f, -.045f).Gloss(Ink, .08f));
        // A round section of the brush. Pitch is the way the brush heads there: 0 goes straight
        // back, about 1.57 straight up, and 1.8 a little forward again.
        Ring Hair(float y, float z, float pitch, float wide) => new(P(0, y, z), Vector3.UnitX, P(0, MathF.Cos(pitch), -MathF.Sin(pitch)),
            wide, wide);
        // The first section lies inside the butt, which ends at .455, so no gap shows. The white
        // tip is chosen by height, after the felt has coloured the whole.
        var brush = Skin([Hair(-.09f, .44f, 0, .026f), Hair(-.08f, .50f, .2f, .052f), Hair(-.03f, .57f, .8f, .066f),
            Hair(.05f, .60f, 1.3f, .062f), Hair(.13f, .61f, 1.6f, .040f), Hair(.19f, .60f, 1.8f, .010f)], 20, .6f)
            .Felt(Fox, 1).Where(at => at.Y > .08f, Cream);
        return Make(Fox, "#8f4a26", Barrel(Cream), nose, Scope(Fox).Add(ear.Mirror()), brush);
    }

    /// <summary>It ends in a bell, and small ones hang below.</summary>
    public static Toy BellRinger()
    {
        // Made hanging, with its crown at .05 and its mouth below zero. Size comes last, so the
        // clapper grows along with the bell.
        Solid Bell(float size) => Lathe(24, .002f, (0, .05f), (.012f, .05f), (.020f, .04f), (.024f, .012f), (.036f, -.008f),
            (.033f, -.010f), (.020f, .006f), (0, .03f))
            .Metal(Brass, .18f).Add(Ball(.008f, 12).Move(0, -.008f, 0).Metal(Tin, .2f)).Size(size);
        var barrel = Barrel(Plum);
        // The bells shrink from .9 to .66. Crowns sit at -.075 + .05 * size, so the smallest
        // reaches -.042 and still meets its hanger, which ends at -.045. Below a size of .6 a bell
        // would hang loose.
        for (int i = 0; i < 3; i++) barrel.Add(Bell(.9f - i * .12f).Move(0, -.075f, -.46f - i * .10f),
            Solid.Box(.005f, .03f, .005f, .001f).Move(0, -.03f, -.46f - i * .10f).Metal(Tin));
        // The turn by 90 degrees points the big bell's mouth forward and its crown back over the
        // barrel.
        return Make(Plum, "#b98046", barrel, Bell(2.6f).Turn(0, 90).Move(0, 0, .02f), Scope("#5b3468"));
    }

    /// <summary>A tower in red and white, with its gallery, its lamp and its cap.</summary>
    public static Toy Lighthouse()
    {
        var tower = new Solid();
        for (int i = 0; i < 6; i++)
        {
            // Each band begins where the last one ended, in distance and in radius: band 0 runs
            // from .20 to .298 and narrows from .042 to .0388, where band 1 starts. Six of them
            // end at .788, inside the gallery. Change a step here and in the profile below
            // together.
            float a = .20f + i * .098f, from = .042f - i * .0032f;
            tower.Add(Turned((0, a), (from, a), (from - .0032f, a + .098f), (0, a + .098f)).Paint(i % 2 == 0 ? Red : Cream));
        }
        var lamp = Along(Lathe(24, .003f, (0, -.03f), (.044f, -.03f), (.044f, -.02f), (0, -.02f))).Paint(Ink).Add(
            Along(Lathe(20, .003f, (0, -.02f), (.024f, -.02f), (.024f, .03f), (0, .03f))).Glow(Lamp),
                Along(Lathe(20, .003f, (0, .03f), (.034f, .03f), (.010f, .06f), (.010f, .07f), (0, .07f))).Paint(Red));
        return Make(Navy, "#d8c7a4", tower, lamp, Scope(Red));
    }

    /// <summary>A fan that the wind turns, and a vane that says where from.</summary>
    public static Toy NorthWind()
    {
        var fan = Ball(.020f, 16).Move(0, 0, -.03f).Metal(Tin, .2f);
        // The blades start at .014, inside the hub's radius of .020, and are turned about the axis
        // before they move forward to the hub. As the muzzle, the fan has a joint of its own on
        // the bore's axis.
        for (int i = 0; i < 6; i++)
            fan.Add(Cut([new(-.010f, .014f), new(.012f, .014f), new(.034f, .11f), new(-.014f, .11f)], .006f, .002f, .008f)
                .Turn(0, 18, i * 60).Move(0, 0, -.03f).Paint(i % 2 == 0 ? Ice : Snow));
        // The arrow points back towards the player, its tip at .50. The post reaches from .010,
        // inside the barrel, to .100, inside the shaft. It goes with the barrel, so a turn of the
        // fan leaves it alone.
        var vane = Fin(.008f, (.50f, .095f), (.57f, .125f), (.57f, .108f), (.70f, .108f), (.73f, .13f), (.74f, .095f), (.73f, .06f),
            (.70f, .086f), (.57f, .086f), (.57f, .066f)).Paint(Red)
            .Add(Solid.Box(.006f, .09f, .006f, .001f).Move(0, .055f, -.62f).Metal(Tin));
        return Make("#3f78b5", Ice, Barrel(Snow).Add(vane), fan, Scope("#3f78b5"));
    }

    /// <summary>A clock at its side, and a key to wind it up.</summary>
    public static Toy Clockmaker()
    {
        // Built facing +Z in layers that must keep their order: brass up to .010, the dial up to
        // .013, and the hands in front of it.
        var face = Disc(.074f, .020f, .004f).Metal(Brass, .2f).Add(Disc(.062f, .004f).Move(0, 0, .011f).Paint(Cream),
            Solid.Box(.006f, .046f, .004f, .001f).Move(0, .020f, .015f).Paint(Ink),
                Solid.Box(.030f, .006f, .004f, .001f).Move(.013f, 0, .015f).Paint(Ink));
        // Marks and teeth are moved up first and then turned by 30 degrees a step, which spreads
        // them around the dial. Every third mark is red: 12, 3, 6 and 9.
        for (int i = 0; i < 12; i++) face.Add(Solid.Box(.004f, .010f, .003f, .001f).Move(0, .052f, .014f).Turn(0, 0, i * 30)
            .Paint(i % 3 == 0 ? Red : Ink), Solid.Box(.014f, .016f, .018f, .003f).Move(0, .078f, 0).Turn(0, 0, i * 30).Metal(Brass, .2f));
        var key = Tube(.007f, .007f, 8, 1, P(0, -.07f, .45f), P(0, -.07f, .52f))
            .Add(Ringlet(.026f, .008f).Turn(90).Move(0, -.040f, .545f), Ringlet(.026f, .008f).Turn(90).Move(0, -.100f, .545f))
            .Metal(Brass, .2f);
        // Null keeps the plain muzzle. The key goes with the stock, and the clock, turned to face
        // sideways, with the body on both sides.
        return Make("#7a5a34", Walnut, Barrel(Brass), null, Scope("#4a3522"), key, face.Turn(90).Move(.048f, -.03f, -.26f).Mirror());
    }

    /// <summary>A long beak, a crest that lies in the wind.</summary>
    public static Toy SilverHeron()
    {
        // Three sections from back to front make the head. The beak begins inside it and ends .24
        // before the joint, 1.05 along the rifle; the crest runs back over the barrel.
        var head = Skin([new(P(0, .004f, .06f), Vector3.UnitX, Vector3.UnitY, .020f, .022f),
            new(P(0, .012f, .01f), Vector3.UnitX, Vector3.UnitY, .030f, .034f),
            new(P(0, .006f, -.05f), Vector3.UnitX, Vector3.UnitY, .018f, .018f)], 20, .6f)
            .Metal("#dfe6ee", .16f).Add(Along(Lathe(14, .002f, (0, .04f), (.015f, .04f), (0, .24f))).Paint(Sun),
                Ball(.007f, 12).Move(.027f, .020f, 0).Gloss(Ink, .05f).Mirror(),
                Fin(.008f, (0, .034f), (-.02f, .050f), (-.22f, .100f), (-.24f, .086f), (-.08f, .026f)).Paint(Navy));
        var plume = Fin(.014f, (-.42f, -.02f), (-.44f, -.15f), (-.62f, -.13f), (-.68f, -.09f), (-.56f, -.04f)).Paint("#dfe6ee");
        return Make("#8fa6bd", "#e8edf2", Turned((0, .18f), (.026f, .18f), (.014f, .32f), (.013f, .80f), (0, .80f)).Metal("#dfe6ee", .16f)
            .Add(Hoop(.018f, .5f)), head, Scope(Navy), plume);
    }

    /// <summary>A glowing head, and a tail of three swept fins.</summary>
    public static Toy Comet()
    {
        var barrel = Barrel(Sun);
        // The extra 180 degrees points the first fin straight down and the others up to either
        // side, so none stands in front of the scope.
        for (int i = 0; i < 3; i++) barrel.Add(Fin(.010f, (.76f, .020f), (.70f, .060f), (.36f, .115f), (.44f, .050f), (.42f, .020f))
            .Turn(0, 0, i * 120 + 180).Paint(i % 2 == 0 ? Coral : Sun));
        return Make(Navy, "#33426b", barrel, Ball(.048f, 26).Glow("#ffd873").Add(Ringlet(.058f, .006f).Turn(24, 70).Metal(Gold, .2f)),
            Scope(Coral));
    }

    // ---------------------------------------------------------------- bows, which have a string in place of a barrel

    static Toy Bow(string paint, string wood, float reach, Func<Solid, Solid> finish, Solid more)
    {
        var rail = Loft(2, (-.18f, -.012f, .022f, .018f, .6f), (-.62f, -.012f, .014f, .012f, .6f)).Wood(wood, .3f);
        // Only the right limb is drawn. The finish is put on before Mirror, so whatever it adds
        // comes out on both limbs, while "more" is taken as it is and callers mirror it
        // themselves.
        var arm = finish(Tube(.014f, .006f, 10, 1, P(0, -.012f, -.60f), P(reach * .45f, -.012f, -.63f), P(reach * .8f, -.012f, -.56f),
            P(reach, -.012f, -.46f), P(reach * 1.03f, -.012f, -.50f)));
        // Runs from the middle of the rail to just by the limb's tip; with its mirror image it
        // makes the V of a drawn string.
        var cord = Tube(.002f, .002f, 5, 1, P(0, .004f, -.24f), P(reach, -.012f, -.465f)).Felt(Cream, 1);
        var bow = arm.Mirror().Add(cord.Mirror(), more).Turn(0, 0, 52);        // aslant, so that it leaves the view open
        // The rail is not turned with the bow. An empty solid stands for the scope, since null
        // would bring the plain one.
        return Make(paint, wood, rail.Add(bow), Shots.Dart().Size(.8f).Move(0, .010f, .26f), new Solid());
    }

    /// <summary>Bent from a living branch.</summary>
    public static Toy WillowBow()
    {
        var leaves = new Solid();
        // A leaf is drawn from its stalk at zero and turned there before it moves out, so that the
        // stalk stays on the limb.
        for (int i = 0; i < 5; i++) leaves.Add(Cut([new(0, 0), new(.012f, .022f), new(0, .058f), new(-.012f, .022f)], .004f, .001f, .003f)
            .Turn(0, 30 + i * 12, i * 35 - 70).Move(.10f + i * .05f, 0, -.62f + i * .022f).Paint(i % 2 == 0 ? Leaf : Pine));
        return Bow(Pine, "#9c7544", .34f, limb => limb.Wood("#9c7544", .5f), leaves.Mirror());
    }

    /// <summary>Gold from tip to tip, with wings.</summary>
    public static Toy GoldenArrow()
    {
        var wings = new Solid();
        // Each feather sits further back and lies flatter than the last, from -50 to -89 degrees.
        for (int i = 0; i < 4; i++) wings.Add(Fin(.006f, (.50f, .01f), (.42f - i * .04f, .030f), (.30f - i * .05f, .034f),
            (.38f - i * .03f, .006f)).Turn(0, 0, -50 - i * 13).Move(.012f, 0, 0).Metal(Gold, .2f));
        // The ring sits at the limb's tip, .29 * 1.03 or about .30 out. A change of reach must
        // move it as well.
        return Bow(Red, "#7c2f2a", .29f, limb => limb.Metal(Gold, .18f)
            .Add(Ringlet(.026f, .006f).Turn(0, 90).Move(.30f, -.012f, -.50f).Metal(Gold, .18f)), wings.Mirror());
    }
}
