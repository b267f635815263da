/*
 * Builds the models of a chapter about cooking and serving: signs, furniture, things to carry, and
 * large figures with moving parts. Models lists the factories, and the methods below it return
 * either one Solid or a Toy whose named parts hang on a parent. Smaller builders such as the hat,
 * the moustache, the scalloped cloth and the gull are used again inside the larger ones. Most
 * things rest at y 0 of their root, with legs running far down from there, so the heights of parts
 * are measured from a table, a road or a seat.
 */
namespace Models;

/// <summary>Levels 131 to 135: cooks and guests at the harbour and in the street.</summary>
public sealed class OpenKitchen : Chapter
{
    /// <summary>
    /// Each read makes a new list, while the geometry waits until a factory is called. Some
    /// factories go through Detail.Far with a number in front. The three stalls share one method
    /// and differ by the count of gulls, which also decides how the stall is dressed.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("vat-sign", Kind.Thing, () => Placards.HeldChoice(Vat(true), Vat(false), 1.3f)) { Finest = .56f },
        new("guest-sign", Kind.Thing, () => Placards.HeldChoice(Guest(false), Guest(true), 1.45f)) { Finest = .56f },
        new("menu-sign", Kind.Thing, () => Placards.HeldChoice(Covered(), Placards.Bottle().Move(.1f, 0, 0), 1.2f)) { Finest = .56f },
        new("serve-sign", Kind.Thing, () => Placards.HeldWalk(1.05f, Placards.Friend(), Placards.Bottle())) { Finest = .56f },
        new("cook-bar", Kind.Hanging, CookBar),
        new("serving-tray", Kind.Hanging, () => Detail.Far(.7f, ServingTray)),
        new("menu-board", Kind.Hanging, MenuBoard),
        new("soup-ladle", Kind.Hanging, SoupLadle),
        new("serving-plank", Kind.Hanging, () => Detail.Far(.5f, ServingPlank)),
        new("swordfish", Kind.Hanging, Swordfish),
        new("dinner-table", Kind.Hanging, () => Detail.Far(.55f, DinnerTable)),
        new("supper-bat", Kind.Hanging, SupperBat),
        new("drive-in", Kind.Hanging, DriveIn),
        new("soup-tureen", Kind.Hanging, () => Detail.Far(.75f, SoupTureen)),
        new("silver-cover", Kind.Hanging, SilverCover),
        new("kept-chair", Kind.Hanging, KeptChair),
        new("grape-vat", Kind.Hanging, GrapeVat),
        new("grape-ladder", Kind.Hanging, GrapeLadder),
        new("sausage-stall-1", Kind.Hanging, () => Detail.Far(.5f, () => Stall(1))),
        new("sausage-stall-3", Kind.Hanging, () => Detail.Far(.4f, () => Stall(3))),
        new("sausage-stall-7", Kind.Hanging, () => Detail.Far(.4f, () => Stall(7))),
    ];

    internal const string Tinware = "#b9c7cf", Copper = "#d09468", Crust = "#c9965c", Sausage = "#b3694f";

    // ---------------------------------------------------------------- what all kitchens share

    /// <summary>On a board: a guest who waves over his table, or lies on it.</summary>
    static Solid Guest(bool calls)
    {
        var who = Placards.Somebody("#c98546", calls).Size(.72f, .72f, 1);
        // The tabletop's upper side is at y -.075. A guest who calls is raised to .27 and stays
        // upright behind it; the other is turned by 90 degrees and lowered to .09, so that he lies
        // on it. Figure and table are enlarged together at the end.
        return Box(.9f, .09f, .08f, .02f).Move(0, -.12f, 0).Paint(Snow).Add(Box(.8f, .06f, .1f, .01f).Move(0, -.19f, 0).Paint("#4fb3a5"),
            Box(.09f, .26f, .05f, .01f).Move(0, -.34f, 0).Paint(Oak), calls ? who.Move(0, .27f, 0) : who.Turn(0, 0, 90).Move(.06f, .09f, 0))
            .Size(1.1f, 1.1f, 1).Move(.16f, -.04f, 0);
    }

    /// <summary>On a board: a bottle that looks out from behind the menu.</summary>
    static Solid Covered() => Placards.Bottle().Move(.38f, 0, 0).Add(Box(.6f, .84f, .12f, .01f).Move(.06f, 0, 0).Paint(Oak),
        Box(.5f, .74f, .14f, .01f).Move(.06f, 0, 0).Paint("#3f5563"));

    /// <summary>On a board: robots in juice up to their heads, or in an empty vat.</summary>
    static Solid Vat(bool isFull)
    {
        var s = new Solid();
        foreach (int x in new[] { -1, 1 }) s.Add(Box(.15f, .46f, .05f, .01f).Move(x * .17f, .06f, 0).Paint("#d8402c"),
            Box(.19f, .15f, .07f, .01f).Move(x * .17f, .36f, 0).Paint(Steel),
            Disc(.026f, .1f, .004f, 10).Move(x * .17f, .36f, 0).Paint(Sun));
        // Depth decides what is seen. The juice is .1 deep and hides the bodies, which are .05,
        // and the lower half of the heads, which are .07, up to y .36. The tub is .13 deep and
        // stays in front of it all. Without juice the bodies show from the tub's edge upwards.
        if (isFull) s.Add(Box(.74f, .62f, .1f, .01f).Move(0, .05f, 0).Paint("#8d3f96"));
        return s.Add(Cut([new(-.36f, -.44f), new(.36f, -.44f), new(.42f, -.04f), new(-.42f, -.04f)], .13f, .01f).Paint(Oak)).Move(.14f, 0, 0);
    }

    /// <summary>A cook's hat, placed by its brim, for a head that is half a metre wide.</summary>
    internal static Solid CookHat(float size = 1)
    {
        var hat = Lathe(26, .015f, (0, 0), (.25f, 0), (.24f, .3f), (0, .3f)).Felt(Cream).Add(Ball(.21f, 18).Move(0, .48f, 0).Felt(Snow));
        // .8976 is a seventh of a full turn in radians, so the seven balls close a ring around the
        // crown. Another count needs another angle. Size is applied last and from the origin, so
        // the brim stays at y 0 at any size.
        for (int i = 0; i < 7; i++) hat.Add(Ball(.15f, 14).Move(.18f * MathF.Sin(i * .8976f), .4f, .18f * MathF.Cos(i * .8976f))
            .Felt(Snow));
        return hat.Size(size);
    }

    /// <summary>A gull that stands there and looks at the player.</summary>
    internal static Solid Gull() => Egg(.2f, .19f, .26f, 18).Move(0, .3f, 0).Felt(Snow).Add(
        Ball(.14f, 16).Move(0, .55f, .13f).Felt(Snow), Limb(P(0, .52f, .25f), P(0, .48f, .42f), .045f, .015f, 8).Gloss("#dba04a", .3f),
        Ball(.032f, 8).Move(.075f, .59f, .245f).Mirror().Paint(Ink),
        Egg(.06f, .15f, .22f, 12).Turn(0, 14).Move(.19f, .31f, -.05f).Mirror().Felt("#97a5b3"),
        Limb(P(.07f, .16f, 0), P(.07f, 0, .02f), .018f, .018f, 6).Mirror().Paint("#dba04a"));

    internal static Solid Moustache(float size) =>
        Cut([new(0, .07f), new(.16f, .1f), new(.36f, -.02f), new(.46f, .1f), new(.42f, -.1f),
        new(.2f, -.13f), new(0, -.05f)], .08f, .025f, .04f).Mirror().Size(size).Paint(Walnut);

    /// <summary>A cloth that hangs down in scallops, along X.</summary>
    internal static Solid Scallops(float wide, int count, string colour, string other)
    {
        var s = new Solid();
        // Each scallop is 1.12 steps wide, so neighbours overlap. For 5.7 and 28 the step is about
        // .204 and the first one sits at -13.5 steps, near -2.75. Dividing by 2f keeps an even
        // count centred. A count of zero gives an empty Solid, because the loop does not run.
        float step = wide / count;
        for (int i = 0; i < count; i++) s.Add(Egg(step * .56f, .17f, .022f, 12).Move((i - (count - 1) / 2f) * step, 0, 0)
            .Felt(i % 2 == 0 ? colour : other));
        return s;
    }

    /// <summary>The sausage stall, which has seen what sits on its roof. It stands on stilts and is placed by its floor.</summary>
    internal static Solid Stall(int gulls)
    {
        var s = Box(2.1f, .98f, 1, .06f).Move(0, .49f, 0).Paint(Pale).Add(Box(2.36f, .1f, 1.24f, .03f).Move(0, 1.02f, .04f).Wood(Plank),
            Box(.1f, .9f, .1f, .02f).Move(1, 1.5f, .44f).Mirror().Wood(Oak),
            Box(2.05f, .9f, .07f, .02f).Move(0, 1.5f, -.42f).Paint(Dark), Box(2.3f, .12f, 1.1f, .03f).Move(0, -.05f, 0).Wood(Oak),
            Limb(P(.9f, -.1f, .3f), P(.9f, -5, .3f), .07f, .08f, 8).Mirror().Wood(Oak),
            Limb(P(.9f, -.1f, -.4f), P(.9f, -5, -.4f), .07f, .08f, 8).Mirror().Wood(Oak));
        // Nine strips lie .27 apart and are .275 wide, so no gap shows between them. Strip and
        // flap test the same i and therefore share a colour.
        for (int i = -4; i <= 4; i++)
            s.Add(Box(.275f, .05f, 1.42f, .02f).Turn(0, 15).Move(i * .27f, 2.02f, .18f).Felt(i % 2 == 0 ? Shade : Cream),
                Egg(.14f, .13f, .025f, 12).Move(i * .27f, 1.79f, .88f).Felt(i % 2 == 0 ? Shade : Cream));
        foreach (int x in new[] { -1, 1 })
            s.Add(Egg(.24f, .3f, .08f, 22).Move(x * .34f, .6f, .5f).Paint(Snow), Ball(.055f, 12).Move(x * .3f, .62f, .585f).Paint(Ink),
                Limb(P(x * .2f, .98f, .55f), P(x * .52f, .9f, .55f), .03f, .03f, 8).Paint(Walnut));
        s.Add(Tube(.028f, .028f, 8, 1, P(-.24f, .2f, .52f), P(-.14f, .26f, .53f), P(-.05f, .19f, .53f), P(.05f, .26f, .53f),
            P(.14f, .19f, .53f), P(.24f, .25f, .52f)).Paint(Ink));
        // With gulls, thirteen small sausages hang in a garland; 1.57 is a quarter turn, so from i
        // = 0 the tilts go 0, 24, 0, -24 and the heights 1.66, 1.6, 1.54, 1.6. Without gulls,
        // seven large ones hang there. For these, i % 2 keeps its sign in C#, so odd ones tilt by
        // -16 on the left and 16 on the right, while i & 1 is 1 on both sides and lifts them
        // alike.
        if (gulls > 0)
            for (int i = -6; i <= 6; i++) s.Add(Egg(.115f, .055f, .055f, 12).Turn(0, 0, 24 * MathF.Sin(i * 1.57f))
                .Move(i * .21f, 1.6f + .06f * MathF.Cos(i * 1.57f), .93f).Gloss(Sausage, .3f));
        else
        {
            // What the raid is about can be seen from the sky.
            for (int i = -3; i <= 3; i++) s.Add(Egg(.2f, .105f, .1f, 18).Turn(0, 0, i % 2 * 16).Move(i * .37f, 1.5f + .05f * (i & 1), .98f)
                .Gloss("#c4523c", .2f), Ball(.035f, 8).Move(i * .37f + .185f, 1.53f, .98f).Paint(Cream));
            // The great sausage rests above the awning on two mirrored posts. Its ends are at 2.62
            // and its middle at 2.36, so it curves upwards, with a yellow stripe along its front.
            s.Add(Tube(.2f, .2f, 18, 1, P(-.86f, 2.62f, .3f), P(-.5f, 2.42f, .34f), P(0, 2.36f, .36f),
                P(.5f, 2.42f, .34f), P(.86f, 2.62f, .3f)).Gloss("#c4523c", .2f), Tube(.05f, .03f, 8, 1, P(-.6f, 2.56f, .52f),
                P(-.2f, 2.42f, .57f), P(.2f, 2.5f, .57f), P(.6f, 2.5f, .53f)).Gloss(Sun, .2f),
                Limb(P(.3f, 1.95f, .2f), P(.3f, 2.3f, .3f), .05f, .05f, 8).Mirror().Metal(Tinware));
            // From both sides they come here.
            s.Add(Box(2.1f, .84f, .06f, .04f).Move(0, -.56f, .6f).Paint(Dark), Box(2, .74f, .08f, .03f).Move(0, -.56f, .6f).Paint(Snow),
                Egg(.27f, .1f, .06f, 20).Move(0, -.47f, .65f).Gloss("#c4523c", .2f), Placards.Sight().Size(.7f, .7f, 1).Move(0, -.47f, .68f));
            // Duck and arrow are placed on the left only, and the last Size sets the side: for x =
            // -1 the factor is 1 and nothing changes, for x = 1 it is -1 and flips both to the
            // right. It has to come after the moves to flip their positions too.
            foreach (int x in new[] { -1, 1 }) s.Add(Placards.Duck().Size(1.7f, 1.7f, 1).Move(-.76f, -.5f, .65f)
                .Add(Placards.Arrow(Dark).Size(.44f, .44f, 1).Move(-.4f, -.48f, .65f)).Size(-x, 1, 1));
        }
        // The row is centred on x 0. Up to three gulls stand .7 apart, so three are at -.7, 0 and
        // .7; more than three shrink to .8 and stand .36 apart, so seven reach from -1.08 to 1.08.
        // Zero adds none.
        for (int i = 0; i < gulls; i++) s.Add(Detail.Far(.6f, Gull).Size(gulls > 3 ? .8f : 1)
            .Move((i - (gulls - 1) / 2f) * (gulls > 3 ? .36f : .7f), 2.05f, .1f));
        return s;
    }

    /// <summary>A long table for a waitress to walk along, placed by its board.</summary>
    static Toy ServingPlank() => Box(5.6f, .08f, .62f, .025f).Move(0, -.04f, 0).Wood(Plank)
        .Add(Scallops(5.6f, 28, Cream, "#e6d8bd").Size(1, .6f, 1).Move(0, -.09f, .32f),
        Limb(P(2.1f, -.05f, 0), P(2.1f, -6, 0), .06f, .07f, 8).Mirror().Wood(Oak),
        Limb(P(.7f, -.05f, 0), P(.7f, -6, 0), .06f, .07f, 8).Mirror().Wood(Oak));

    /// <summary>A tray with cups and olives, to be carried on a head.</summary>
    static Toy ServingTray()
    {
        var s = Lathe(30, .01f, (0, 0), (.46f, 0), (.52f, .06f), (.48f, .06f), (.44f, .03f), (0, .03f)).Metal(Tinware, .2f)
            .Add(Lathe(22, .01f, (0, .03f), (.1f, .03f), (.17f, .17f), (.14f, .17f), (0, .1f)).Move(.2f, 0, .12f).Paint(Cream));
        for (int i = 0; i < 5; i++) s.Add(Ball(.045f, 10).Move(.2f + .07f * MathF.Sin(i * 1.26f), .17f, .12f + .07f * MathF.Cos(i * 1.26f))
            .Gloss("#7f8f4a", .2f));
        foreach (var (x, z) in new[] { (-.24f, .16f), (-.06f, -.2f), (-.3f, -.12f) }) s.Add(Lathe(18, .008f, (0, .03f), (.06f, .03f),
            (.08f, .19f), (.065f, .19f), (0, .1f)).Move(x, 0, z).Paint(Pale), Ringlet(.045f, .012f, 12, 5).Move(x + .1f, .11f,
            z).Paint(Pale));
        return s;
    }

    /// <summary>
    /// A board as tall as a door, carried at the side: whoever walks to the right hides behind it, and looks through a hole. A bowl of soup is drawn on one side, and
    /// a gull on the other. It is placed by its middle.
    /// </summary>
    static Toy MenuBoard()
    {
        const float face = -.43f, hole = .25f;
        // Only the left half is outlined, and Mirror adds the right. The outline runs down the
        // outer edge and returns along half of the hole: the angle 0 gives (0, -.68), a quarter
        // turn (-.25, -.43), a half turn (0, -.18). The two halves meet at x 0, which makes a
        // round hole without cutting one out.
        var board = Cut([new(0, .95f), new(-.75f, .95f), new(-.75f, -.95f), new(0, -.95f),
            .. Enumerable.Range(0, 13).Select(static i => i * MathF.PI / 12)
            .Select(static a => new Vector2(-hole * MathF.Sin(a), face - hole * MathF.Cos(a)))], .06f, 0).Mirror().Paint("#3f5563").Add(
            Ringlet(hole, .035f, 28, 8).Move(0, face, 0).Wood(Plank),
            Egg(.09f, .13f, .09f, 16).Move(.78f, face - .2f, 0).Mirror().Paint("#e8bf98"),
            Box(.1f, 2.06f, .1f, .02f).Move(.78f, 0, 0).Mirror().Wood(Plank), Box(1.66f, .1f, .1f, .02f).Move(0, 1, 0).Wood(Plank),
            Box(1.66f, .1f, .1f, .02f).Move(0, -1, 0).Wood(Plank));
        static Solid Chalk(params Vector3[] line) => Tube(.025f, .025f, 6, 1, line).Paint(Cream);
        // The bowl's angle goes from half a turn to a full one, where the sine is negative, so the
        // arc starts at (-.5, .05), sinks to (0, -.37) and rises to (.5, .05).
        var soup = new Solid().Add(Chalk([.. Enumerable.Range(0, 13).Select(i => P(.5f * MathF.Cos(MathF.PI * (1 + i / 12f)),
            .05f + .42f * MathF.Sin(MathF.PI * (1 + i / 12f)),
            0))]), Chalk(P(-.62f, .05f, 0), P(.62f, .05f, 0)), Chalk(P(-.24f, -.44f, 0), P(.24f, -.44f, 0)));
        for (int x = -1; x <= 1; x++) soup.Add(Chalk([.. Enumerable.Range(0, 9)
            .Select(i => P(x * .26f + .06f * MathF.Sin(i * .8f), .2f + i * .06f, 0))]));
        var gull = new Solid().Add(Chalk([.. Enumerable.Range(0, 13)
            .Select(i => P(-.6f + i * .05f, .05f + .36f * MathF.Sin(i * MathF.PI / 12), 0))]), Chalk([.. Enumerable.Range(0, 13)
            .Select(i => P(i * .05f, .05f + .36f * MathF.Sin(i * MathF.PI / 12), 0))]),
            Chalk([.. Enumerable.Range(0, 13).Select(i => P(-.25f + i * .042f, -.4f - .1f * MathF.Sin(i * MathF.PI / 6), 0))]));
        // The board's faces are at z .03 and -.03, so each drawing lies just outside its own. The
        // gull is turned by 180 degrees to read correctly from behind. The last turn sets the
        // whole board sideways, after which the soup faces negative X and the gull positive X.
        return board.Add(soup.Size(.8f, .8f, 1).Move(0, .4f, .04f), gull.Turn(180).Size(.8f, .8f, 1).Move(0, .4f, -.04f)).Turn(-90);
    }

    /// <summary>A ladle as long as who shoulders it, placed by the hand.</summary>
    static Toy SoupLadle() => Limb(P(0, -.3f, 0), P(0, 1.5f, -.16f), .035f, .03f, 8).Metal(Tinware, .25f)
        .Add(Lathe(24, .015f, (0, -.24f), (.2f, -.2f), (.3f, 0), (.27f, 0), (.17f, -.16f), (0, -.19f)).Turn(0, -50).Move(0, 1.68f, .02f)
        .Metal(Copper, .25f));

    /// <summary>A round table with a cloth, placed by its board.</summary>
    static Toy DinnerTable()
    {
        return Lathe(34, .02f, (0, -.34f), (.82f, -.34f), (.73f, 0), (0, 0)).Felt("#d5dfd6")
            .Add(Band(.8f, .845f, -.34f, -.27f).Felt(Shade), Lathe(18, .03f, (0, -5), (.1f, -5), (.08f, -.3f), (0, -.3f)).Wood(Oak));
    }

    // ---------------------------------------------------------------- 131: the cook with the bar

    /// <summary>
    /// A stout tin cook carries a bar on two straps. Trays stand on his hands, "left" and "right"; "pig" goes along behind the bottles with a pudding. He is placed
    /// by the bar, and stands 2.1 below it.
    /// </summary>
    static Toy CookBar()
    {
        var bar = Box(5.7f, .08f, 1.1f, .03f).Move(0, -.04f, -.08f).Wood(Plank)
            .Add(Box(5.74f, .08f, .05f, .015f).Move(0, -.04f, .46f).Metal(Brass), Scallops(5.7f, 28, Cream, Pale).Move(0, -.12f, .45f));
        // The straps are added to the bar and not to the cook, so they follow the bar. They end at
        // y 0, its upper side, near the back edge.
        foreach (int x in new[] { -1, 1 }) bar.Add(Tube(.035f, .035f, 8, 1, P(x * .25f, .95f, -1.2f), P(x * .62f, .72f, -.97f),
            P(x * .95f, .3f, -.75f), P(x * 1.12f, 0, -.58f)).Felt(Walnut));
        var body = Lathe(36, .05f, (0, -1.25f), (.56f, -1.25f), (.9f, -.75f), (.95f, -.2f), (.76f, .42f), (.42f, .8f), (0, .86f))
            .Size(1, 1, .8f).Gloss("#2b4a7c", .3f).Add(
            Egg(.72f, .74f, .1f, 24).Move(0, -.5f, .74f).Felt("#33425f"),
            Limb(P(.4f, -1.2f, 0), P(.42f, -1.95f, 0), .22f, .18f, 14).Mirror().Felt(Dark),
            Egg(.24f, .13f, .36f, 16).Move(.46f, -1.98f, .12f).Mirror().Gloss(Walnut, .3f), Band(.4f, .5f, .72f, .88f).Felt(Shade));
        for (int i = 0; i < 3; i++) body.Add(Ball(.045f, 10).Move(0, .12f + i * .19f, .74f - i * .12f).Metal(Brass));
        var head = Lathe(32, .06f, (0, 0), (.4f, 0), (.47f, .26f), (.42f, .56f), (0, .62f)).Metal(Tinware, .3f)
            .Add(Face(.4f, .4f).Move(0, .36f, .45f), Ball(.09f, 16).Move(0, .25f, .5f).Metal(Copper, .3f),
            Moustache(.75f).Move(0, .13f, .48f), CookHat(1.5f).Turn(0, 0, -6).Move(0, .55f, 0),
            Ball(.07f, 12).Move(.46f, .28f, 0).Mirror().Metal(Brass));
        var toy = new Toy().Part("bar", "", P(0, 0, 0), bar).Part("cook", "bar", P(0, 0, -1.42f), body)
            .Part("head", "cook", P(0, .86f, .02f), head)
            .Part("gull", "head", P(-.1f, .7f, -.36f), Detail.Far(.7f, Gull).Size(.72f),
            Lathe(18, .01f, (0, 0), (.08f, 0), (.15f, .12f), (.12f, .12f), (0, .07f)).Move(0, .28f, .36f).Paint(Cream),
            Ball(.045f, 10).Move(.05f, .41f, .36f).Mirror().Gloss("#7f8f4a", .2f),
            Ball(.045f, 10).Move(0, .42f, .42f).Gloss("#7f8f4a", .2f));
        // The arms are fixed to the cook, while each tray is a part whose origin is its upper
        // face, so things put on it stand at y 0. The glove's top is at .98 + .13 = 1.11, which is
        // why the tray is placed at 1.12. "left" is the side of negative x.
        foreach (var (name, x) in new[] { ("left", -1), ("right", 1) })
            toy.On("cook", Tube(.14f, .1f, 12, 1, P(x * .66f, .42f, .05f), P(x * 1.1f, .36f, .12f), P(x * 1.28f, .62f, .3f),
                P(x * 1.3f, .92f, .42f)).Metal(Tinware, .3f), Ball(.13f, 14).Move(x * 1.3f, .98f, .44f).Felt(Cream))
                .Part(name, "cook", P(x * 1.3f, 1.12f, .46f), Lathe(30, .01f, (0, -.04f), (.5f, -.04f), (.56f, .03f),
                (.52f, .03f), (.48f, 0), (0, 0)).Metal(Copper, .25f));
        // The pudding's trolley is drawn .42 to the right of the part's origin, which leaves the
        // origin free for whoever pushes it by the handle. Its wheels reach down to the bar's
        // upper side.
        var pudding = Box(.4f, .04f, .34f, .01f).Move(.42f, .13f, 0).Wood(Plank)
            .Add(Lathe(24, .03f, (0, .15f), (.17f, .15f), (.12f, .36f), (0, .38f)).Move(.42f, 0, 0).Gloss("#d9b48a", .15f),
            Lathe(24, .02f, (0, .33f), (.135f, .33f), (.1f, .4f), (0, .41f)).Move(.42f, 0, 0).Gloss(Walnut, .15f),
            Disc(.07f, .03f, .01f, 14).Move(.3f, .06f, .16f).Paint(Dark), Disc(.07f, .03f, .01f, 14).Move(.54f, .06f, .16f).Paint(Dark),
            Limb(P(.24f, .14f, 0), P(.18f, .34f, 0), .015f, .015f, 6).Metal(Brass));
        return toy.Part("pig", "bar", P(0, 0, -.42f), pudding);
    }

    // ---------------------------------------------------------------- 132: the swordfish and the bat

    /// <summary>A swordfish in a cook's hat looks in from the left. Bottles stand on his "sword", by which he is placed.</summary>
    static Toy Swordfish()
    {
        const string skin = "#6f93a8", belly = "#dfe3dc";
        // Where repaints what lies below y -.12. It is called before the tail, face and hat are
        // added, so only the body gets a pale belly and the tail keeps its skin colour throughout.
        var fish = Egg(.95f, .66f, .5f, 34).Gloss(skin, .25f).Where(static p => p.Y < -.12f, belly)
            .Add(Tube(.6f, .42f, 20, .4f, P(-.35f, -.1f, 0), P(-1, -.55f, -.1f), P(-1.35f, -1.4f, -.2f),
            P(-1.5f, -2.6f, -.3f), P(-1.5f, -4.4f, -.3f)).Gloss(skin, .25f),
            Egg(.2f, .24f, .09f, 22).Move(.36f, .14f, .42f).Paint(Snow), Ball(.1f, 16).Size(1, 1.1f, .5f).Move(.42f, .13f, .5f).Paint(Ink),
            Ball(.03f, 8).Move(.45f, .18f, .55f).Paint(Snow), Limb(P(.2f, .42f, .42f), P(.5f, .46f, .4f), .035f, .03f, 8).Paint(Dark),
            Tube(.022f, .022f, 8, 1, P(.26f, -.2f, .46f), P(.5f, -.26f, .4f), P(.76f, -.17f, .27f), P(.86f, -.08f, .18f)).Paint(Ink),
            Ball(.11f, 14).Size(1, .7f, .35f).Move(.16f, -.1f, .48f).Paint(Cheek),
            Egg(.34f, .13f, .05f, 16).Turn(0, 0, -40).Move(-.2f, -.42f, .46f).Gloss(Dark, .25f),
            Moustache(.62f).Turn(12).Move(.58f, -.1f, .4f), CookHat(1.35f).Turn(0, 0, 10).Move(-.02f, .56f, 0));
        // The blade is drawn upright, laid flat by a turn of 90 degrees and lowered by half its
        // thickness, so its upper face is at y 0. The part's .06 cancels the fish's -.06, which
        // brings that face to y 0 of the whole model as well.
        var sword = Cut([new(-.2f, .12f), new(2.5f, .1f), new(2.85f, 0), new(2.5f, -.1f), new(-.2f, -.12f)], .06f, .015f, .03f).Turn(0, 90)
            .Move(0, -.03f, 0).Metal(Tinware, .2f);
        return new Toy().Part("fish", "", P(-1.95f, -.06f, 0), fish).Part("sword", "fish", P(.72f, .06f, 0), sword);
    }

    /// <summary>A bat hangs from a beam and dines head down. Rings hang on the tips of its wings, "1" and "2". It is placed by its feet.</summary>
    static Toy SupperBat()
    {
        const string fur = "#7b6a86", skin = "#a595ad";
        var bat = Egg(.27f, .36f, .22f, 24).Move(0, -.5f, 0).Felt(fur)
            .Add(Limb(P(.09f, 0, 0), P(.09f, -.25f, 0), .03f, .04f, 8).Mirror().Paint(fur),
            Egg(.2f, .25f, .06f, 18).Move(0, -.58f, .2f).Felt(Cream), Ball(.25f, 24).Move(0, -1, .04f).Felt(fur),
            Face(.22f).Turn(0, 0, 180).Move(0, -1.02f, .27f),
            Limb(P(.13f, -1.17f, .02f), P(.22f, -1.42f, 0), .09f, .02f, 10).Mirror().Felt(fur));
        var wing = Cut([new(.14f, -.3f), new(.55f, -.16f), new(.98f, -.34f), new(.86f, -.5f), new(.7f, -.48f), new(.58f, -.66f),
            new(.42f, -.58f), new(.3f, -.78f), new(.16f, -.66f)], .03f, .008f, .02f).Felt(skin);
        var beam = Box(2.1f, .1f, .14f, .02f).Move(0, .04f, -.05f).Wood(Plank)
            .Add(Limb(P(1, 0, -.05f), P(1, -6, -.05f), .06f, .07f, 8).Wood(Oak),
            Limb(P(1, -.45f, -.05f), P(.6f, 0, -.05f), .035f, .035f, 8).Wood(Oak));
        // One wing is drawn and mirrored here. The places for the rings hang on the bat and not on
        // the beam, so they swing with it.
        return new Toy().Part("beam", "", P(0, 0, 0), beam).Part("bat", "beam", P(0, 0, 0), bat, wing.Mirror())
            .Part("1", "bat", P(-.86f, -.68f, .14f)).Part("2", "bat", P(.86f, -.68f, .14f));
    }

    // ---------------------------------------------------------------- 133: the drive-in

    /// <summary>
    /// A kiosk like a bread roll serves cars, "1" to "3", which carry things on their roofs. An arrow shows where two of them meet. It is placed by the road.
    /// </summary>
    static Toy DriveIn()
    {
        var road = Box(6.4f, .1f, .95f, .03f).Move(0, -.05f, 0).Paint("#8b98a3").Add(Scallops(6.4f, 30, Cream, Pale).Move(0, -.14f, .48f),
            Limb(P(1.9f, -.1f, 0), P(1.9f, -5, 0), .08f, .09f, 8).Mirror().Wood(Oak),
            Box(3.1f, 1, .7f, .05f).Move(0, .45f, -.95f).Paint("#4f8f94"), Box(3.3f, .08f, .9f, .02f).Move(0, .96f, -.92f).Wood(Plank));
        for (int i = -5; i <= 5; i++) road.Add(Box(.3f, .012f, .06f, .004f).Move(i * .58f, .004f, .3f).Paint(Cream));
        // The sign of this drive-in: between two cars.
        var sign = Box(2.5f, .86f, .06f, .05f).Paint(Dark).Add(Box(2.38f, .74f, .08f, .04f).Paint(Cream),
            Placards.Sight("#d8402c").Move(0, 0, .03f),
            Egg(.4f, .15f, .05f, 20).Move(.68f, -.08f, .04f).Mirror().Paint(Shade),
            Box(.4f, .2f, .08f, .05f).Move(.68f, .1f, .04f).Mirror().Paint(Shade),
            Disc(.1f, .12f, .01f, 16).Move(.48f, -.2f, .04f).Mirror().Paint(Ink),
            Disc(.1f, .12f, .01f, 16).Move(.88f, -.2f, .04f).Mirror().Paint(Ink));
        road.Add(sign.Move(.12f, -.74f, .56f));
        // The pale underside is set before face and hat are added and does not touch them. The
        // roll is shrunk to .8 only when it becomes a part, so its arms, which are separate parts,
        // are given in full size.
        var roll = Egg(1.16f, .86f, .7f, 36).Gloss(Crust, .4f).Where(static p => p.Y < -.3f, "#dcb883")
            .Add(Face(.54f).Turn(0, -8).Move(0, .24f, .7f), Ball(.1f, 14).Move(0, .1f, .74f).Paint(Cheek),
            CookHat(1.25f).Turn(0, 0, 8).Move(.18f, .76f, 0));
        foreach (int x in new[] { -1, 0, 1 }) roll.Add(Egg(.3f, .05f, .16f, 16).Turn(0, 0, 38).Turn(0, -42)
            .Move(x * .5f - .1f, .72f - .1f * x * x, .3f).Paint("#ecd3a4"));
        var toy = new Toy().Part("road", "", P(0, 0, 0), road).Part("roll", "road", P(0, 1.66f, -1), roll.Size(.8f));
        // x is -1 or 1 and mirrors shoulder, arm and glove. It also chooses the load: the left
        // hand gets the burger, the right one the drink.
        foreach (var (name, x) in new[] { ("arm1", -1), ("arm2", 1) })
            toy.Part(name, "roll", P(x * .84f, -.04f, .08f), Tube(.1f, .085f, 12, 1, P(0, 0, 0), P(x * .32f, -.12f, .16f),
                P(x * .62f, -.04f, .4f)).Gloss(Crust, .4f), Ball(.13f, 14).Move(x * .7f, -.02f, .44f).Felt(Cream), (x < 0 ? Burger()
                : Drink()).Move(x * .72f, .1f, .46f));
        string[] paints = [Pale, "#c8b79a", "#a9b9cf"];
        for (int i = 1; i <= 3; i++)
        {
            var car = Egg(.44f, .2f, .3f, 24).Move(0, .25f, 0).Gloss(paints[i - 1], .25f)
                .Add(Box(.46f, .26f, .46f, .09f).Move(-.03f, .44f, 0).Gloss(paints[i - 1], .25f),
                Box(.36f, .15f, .48f, .03f).Move(-.03f, .46f, 0).Gloss("#41596b", .15f),
                Box(.62f, .03f, .5f, .01f).Move(-.03f, .6f, 0).Wood(Plank),
                Eyes(.085f, .062f).Move(.22f, .29f, .27f), Box(.1f, .06f, .5f, .02f).Move(.43f, .17f, 0).Metal(Tinware),
                Box(.1f, .06f, .5f, .02f).Move(-.43f, .17f, 0).Metal(Tinware));
            foreach (float x in new[] { -.24f, .24f }) car.Add(Disc(.11f, .08f, .02f, 18).Move(x, .11f, .24f).Gloss(Ink, .4f),
                Disc(.05f, .09f, .01f, 14).Move(x, .11f, .25f).Metal(Tinware));
            // Car 1 stands at x 0, car 2 at -.74 and car 3 at -1.48. The numbered place on top is
            // at .62, just above the roof rack's upper side at .615, and it travels with its car.
            toy.Part($"car{i}", "road", P((1 - i) * .74f, 0, .05f), car).Part($"{i}", $"car{i}", P(-.03f, .62f, 0));
        }
        return toy;
    }

    /// <summary>
    /// The layers are stacked from y 0 upwards. For the upper bun, Keep tests the egg in its own
    /// coordinates and must come before the move; after it, the cut at -.01 would no longer fall
    /// through the middle.
    /// </summary>
    static Solid Burger() => Lathe(26, .03f, (0, 0), (.24f, 0), (.26f, .08f), (0, .08f)).Gloss(Crust, .4f)
        .Add(Lid(.29f, .05f, 22).Move(0, .1f, 0).Felt("#7f9f5a"), Lid(.26f, .07f, 22).Move(0, .16f, 0).Paint(Walnut),
        Egg(.27f, .17f, .27f, 22).Keep(static p => p.Y > -.01f).Move(0, .2f, 0).Gloss(Crust, .4f));

    /// <summary>
    /// The cup widens from .13 to .19, so its wall is at .15 where the band begins and at .17 where
    /// it ends. The band's outer radius of .178 keeps it visible.
    /// </summary>
    static Solid Drink() => Lathe(24, .02f, (0, 0), (.13f, 0), (.19f, .42f), (0, .42f)).Paint(Cream)
        .Add(Band(.15f, .178f, .14f, .28f).Felt("#c9604f"), Lid(.2f, .04f, 22).Move(0, .43f, 0).Paint(Snow),
        Limb(P(.02f, .4f, 0), P(.1f, .78f, 0), .025f, .025f, 8).Felt("#c9604f"));

    // ---------------------------------------------------------------- 134: the soup

    /// <summary>A tureen on a long table blinks over its moustache and lifts its lid. It is placed by the table.</summary>
    static Toy SoupTureen()
    {
        var table = Box(3.3f, .08f, .95f, .03f).Move(0, -.04f, 0).Wood(Plank).Add(Scallops(3.3f, 17, Cream, Pale).Move(0, -.12f, .47f),
            Limb(P(1.35f, -.05f, 0), P(1.35f, -5, 0), .07f, .08f, 8).Mirror().Wood(Oak));
        // Pot, lid and their bands are flattened to .8 in depth by the same factor, which keeps
        // the lid fitting on the rim. Face and moustache are added after that and keep their
        // shape; their z is chosen for the flattened wall.
        var pot = Lathe(38, .04f, (0, 0), (.42f, 0), (.38f, .12f), (.72f, .36f), (.82f, .72f), (.74f, 1), (.8f, 1.06f), (0, 1.06f))
            .Size(1, 1, .8f).Gloss("#86b4c4", .2f).Add(Band(.73f, .79f, .9f, .97f).Size(1, 1, .8f).Paint(Cream),
            Face(.46f).Move(0, .72f, .62f), Ball(.09f, 14).Move(0, .58f, .68f).Paint(Cheek), Moustache(.9f).Move(0, .44f, .6f),
            Tube(.06f, .06f, 10, 1, P(.76f, .86f, 0), P(1, .9f, 0), P(1.02f, .6f, 0), P(.78f, .5f, 0)).Mirror().Gloss(Cream, .2f));
        var lid = Lathe(34, .03f, (0, 0), (.78f, 0), (.62f, .22f), (.2f, .36f), (0, .38f)).Size(1, 1, .8f).Gloss("#86b4c4", .2f)
            .Add(Band(.56f, .7f, .11f, .18f).Size(1, 1, .8f).Paint(Cream), CookHat(.85f).Move(0, .34f, 0));
        var steam = new Solid();
        // i % 3 gives the puffs three sizes, and the sine scatters their heights. In the tureen
        // their centres lie between about 1.12 and 1.19, a little above the rim at 1.06, so the
        // closed lid covers most of them.
        for (int i = 0; i < 5; i++) steam.Add(Ball(.1f + .02f * (i % 3), 12)
            .Move((i - 2) * .2f, .1f + .07f * MathF.Abs(MathF.Sin(i * 2f)), .3f).Felt(Snow));
        // Lid and steam are both children of the pot, so lifting the lid does not take the steam
        // along.
        return new Toy().Part("table", "", P(0, 0, 0), table).Part("pot", "table", P(0, 0, -.02f), pot)
            .Part("lid", "pot", P(0, 1.06f, 0), lid).Part("steam", "pot", P(0, 1.02f, 0), steam);
    }

    /// <summary>A silver cover on a rolling board, under which somebody sits, "1". It is placed by the board.</summary>
    static Toy SilverCover()
    {
        var board = Lathe(30, .01f, (0, 0), (.52f, 0), (.56f, .05f), (0, .05f)).Metal(Brass, .25f)
            .Add(Disc(.08f, .05f, .01f, 16).Move(.28f, -.06f, .3f).Mirror().Paint(Dark));
        // The profile goes up the outside to .59 and comes back down the inside from .55, which
        // makes a hollow shell. That leaves room for the place "1", which starts at the same
        // height as the cover but is not its child.
        var cover = Lathe(34, .02f, (.4f, 0), (.48f, 0), (.46f, .24f), (.34f, .47f), (.12f, .58f), (0, .59f), (0, .55f),
            (.3f, .44f), (.4f, .24f)).Metal("#d3dde2", .15f).Add(Ball(.06f, 14).Move(0, .64f, 0).Metal(Brass));
        return new Toy().Part("board", "", P(0, 0, 0), board).Part("1", "board", P(0, .05f, 0))
            .Part("cover", "board", P(0, .05f, 0), cover);
    }

    /// <summary>A chair that is kept free, and before it a bowl that steams. It is placed by the seat.</summary>
    static Toy KeptChair() => Box(.62f, .07f, .56f, .02f).Move(0, -.035f, 0).Wood(Walnut)
        .Add(Box(.06f, .95f, .06f, .015f).Move(.27f, .46f, -.25f).Mirror().Wood(Walnut),
        Box(.5f, .14f, .04f, .015f).Move(0, .82f, -.25f).Wood(Walnut), Box(.5f, .1f, .04f, .015f).Move(0, .52f, -.25f).Wood(Walnut),
        Limb(P(.26f, -.05f, .22f), P(.28f, -5, .24f), .035f, .04f, 8).Mirror().Wood(Walnut),
        Limb(P(1, .22f, .1f), P(1, -5, .1f), .05f, .06f, 8).Wood(Oak),
        Lathe(28, .015f, (0, .2f), (.44f, .2f), (.44f, .26f), (0, .26f)).Move(1, 0, .1f).Felt(Cream),
        Lathe(24, .012f, (0, .26f), (.12f, .26f), (.24f, .4f), (.2f, .4f), (0, .34f)).Move(1, 0, .1f).Paint(Pale),
        Tube(.025f, .012f, 8, 1, P(1, .42f, .1f), P(1.07f, .58f, .1f), P(.95f, .74f, .1f), P(1.05f, .92f, .1f)).Felt(Snow),
        Tube(.022f, .01f, 8, 1, P(.88f, .42f, .1f), P(.95f, .54f, .1f), P(.85f, .68f, .1f), P(.92f, .8f, .1f)).Felt(Snow));

    // ---------------------------------------------------------------- 135: the grapes

    /// <summary>
    /// Half a barrel with a tap for its nose. Three tread grapes in it, "1" to "3", and the "juice" rises above their heads until the plug is pulled. It is placed by
    /// its brim.
    /// </summary>
    static Toy GrapeVat()
    {
        // The profile ends on a floor at y -.16, so above it there is only a shallow basin in an
        // otherwise filled barrel. Those who tread the grapes stand there, not at the bottom.
        var vat = Lathe(44, .04f, (0, -1.75f), (1.2f, -1.75f), (1.42f, -.9f), (1.46f, 0), (1.34f, 0), (1.3f, -.16f), (0, -.16f))
            .Size(1, 1, .72f).Wood("#b58a5e").Add(Limb(P(.8f, -1.7f, 0), P(.9f, -5, 0), .1f, .12f, 8).Mirror().Wood(Oak));
        // Two hoops, a wide one at -.2 and a narrower one at -1.45, each fitted to the barrel's
        // taper there. They are flattened to .73 against the barrel's .72, so they stand out a
        // little.
        foreach (float y in new[] { -.2f, -1.45f }) vat.Add(Band(y < -1 ? 1.24f : 1.42f, y < -1 ? 1.345f : 1.49f, y, y + .12f)
            .Size(1, 1, .73f).Metal(Dark, .3f));
        for (int i = -6; i <= 6; i++) vat.Add(Limb(P(1.47f * MathF.Sin(i * .21f), -.05f, .73f * 1.44f * MathF.Cos(i * .21f)),
            P(1.27f * MathF.Sin(i * .21f), -1.7f, .73f * 1.24f * MathF.Cos(i * .21f)), .009f, .009f, 5).Paint(Walnut));
        vat.Add(Eyes(.36f, .2f).Move(0, -.6f, 1.02f), Limb(P(-.2f, 0, 0), P(.2f, .05f, 0), .045f, .045f, 8).Move(.4f, -.3f, 1.06f).Mirror()
            .Paint(Walnut), Ball(.13f, 14).Size(1, .7f, .4f).Move(.74f, -.88f, .85f).Mirror().Paint(Cheek),
            Smile(.34f, .12f, .032f).Move(0, -1.3f, .98f),
            Limb(P(0, -.95f, .95f), P(0, -.95f, 1.34f), .085f, .085f, 12).Metal(Brass),
            Limb(P(0, -.95f, 1.3f), P(0, -1.12f, 1.34f), .075f, .065f, 12).Metal(Brass),
            Box(.3f, .07f, .08f, .02f).Move(0, -.76f, 1.22f).Metal(Copper),
            Limb(P(0, -.95f, 1.22f), P(0, -.76f, 1.22f), .03f, .03f, 8).Metal(Brass));
        // The surface is at y 0 of its own part, so moving the part sets the level. The body
        // reaches 1.2 further down, hidden in the barrel: from its start at -.1 it can rise by
        // 1.14 before its underside comes up to the floor at -.16.
        var juice = Lathe(40, .05f, (0, -1.2f), (1.26f, -1.2f), (1.27f, -.06f), (1.2f, 0), (0, 0)).Size(1, 1, .72f).Gloss("#7a4f7d", .2f);
        for (int i = 0; i < 20; i++)
        {
            // Twenty bubbles stand 18 degrees apart with radii from .07 to .12. Their ring is an
            // ellipse, 1.16 by .84, because the juice is flattened to .72.
            float a = i * MathF.Tau / 20, r = .07f + .05f * MathF.Abs(MathF.Sin(i * 2.3f));
            juice.Add(Ball(r, 12).Move(1.16f * MathF.Sin(a), .01f, .84f * MathF.Cos(a)).Gloss(i % 3 == 0 ? "#b48ab0" : "#93668f", .2f));
        }
        // A stopper sits in the tap, and its chain leads to whoever may pull it.
        vat.Add(Lathe(20, .02f, (0, -.16f), (.09f, -.16f), (.14f, .06f), (0, .06f)).Move(0, -1.18f, 1.34f).Gloss("#b3423a", .3f),
            Ringlet(.07f, .022f, 16, 6).Move(0, -1.4f, 1.34f).Metal(Brass));
        for (int i = 0; i <= 22; i++)
        {
            float t = i / 22f;
            // t runs from 0 at the stopper's ring to 1 at the barrel's edge, from (.02, -1.46) to
            // (1.64, -.16). The square and the sine make the chain sag: halfway it is at y -1.295,
            // where a straight line would be at -.81. Every second link is turned by 80 degrees,
            // so they look threaded together.
            vat.Add(Ringlet(.058f, .02f, 12, 5).Turn(i % 2 * 80)
                .Move(.02f + 1.62f * t, -1.46f + 1.3f * t * t - .16f * MathF.Sin(t * MathF.PI), 1.36f + .34f * t).Metal(Brass));
        }
        var toy = new Toy().Part("vat", "", P(0, 0, 0), vat).Part("juice", "vat", P(0, -.1f, 0), juice);
        // These places hang on the vat and not on the juice, so a rising juice covers those who
        // stand there instead of lifting them.
        for (int i = 1; i <= 3; i++) toy.Part($"{i}", "vat", P((i - 2) * .8f, -.14f, 0));
        return toy;
    }

    /// <summary>A ladder with a bunch of grapes, placed by the step on which one sits.</summary>
    static Toy GrapeLadder()
    {
        var s = Box(.72f, .07f, .42f, .02f).Move(0, -.035f, 0).Wood(Plank)
            .Add(Limb(P(.3f, -.05f, .12f), P(.62f, -4, .5f), .045f, .05f, 8).Mirror().Wood(Oak),
            Limb(P(.26f, -.05f, -.12f), P(.5f, -4, -.8f), .04f, .045f, 8).Mirror().Wood(Oak));
        // Width and depth grow with i to follow the slanting front rails: at i = 8 the rung ends
        // at x .572 and z .44 for y -3.36, where the rail is at about .568 and .438.
        for (int i = 1; i < 9; i++) s.Add(Limb(P(-.3f - .034f * i, -.42f * i, .12f + .04f * i),
            P(.3f + .034f * i, -.42f * i, .12f + .04f * i), .035f, .035f, 8).Wood(Plank));
        // Steps of 2.4 radians, about 137.5 degrees, keep the berries from lining up. 1 - i / 18f
        // narrows the bunch from .085 to about .024 at the last one. The f matters: an integer
        // division would give 0 for all fourteen and no taper.
        for (int i = 0; i < 14; i++) s.Add(Ball(.055f, 12).Move(.46f + .085f * MathF.Sin(i * 2.4f) * (1 - i / 18f), -.02f - i * .026f,
            .2f + .085f * MathF.Cos(i * 2.4f) * (1 - i / 18f)).Gloss("#86608a", .2f));
        return s;
    }
}
