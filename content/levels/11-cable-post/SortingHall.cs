/*
 * Builds the toys for postal scenes in the snow and in a sorting hall, and a double lift in four
 * states of building. Models names them with their kind and, for many, the Look to show them in;
 * the factories put solids together and hang them on a Toy as named parts, with positions counted
 * from the parent part. Parts with a bare number for a name are the places on a toy. Parcel is the
 * shared piece: it serves alone, in the pile, as the sledges of the slides and under the clerk.
 * The places on the slides take their position from the same curve as the boards, so they stay in
 * line with them.
 */
namespace Models;

/// <summary>Levels 106 to 110: the post on snow and in the sorting hall, and the Paternoster while it is being built.</summary>
public sealed class SortingHall : Chapter
{
    /// <summary>
    /// Factories named directly return a Toy; Parcel, ParcelPile and NextSign return a Solid and
    /// come in through lambdas. The five Paternoster entries differ in their arguments: 1 to 3 for
    /// the building site, 4 for the finished lift, and true for the friend's cabin.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("bunch-sign", Kind.Thing, () => Placards.HeldByHare(.95f, (Penguins(.17f).Put(Placards.Tick(), .36f, -.28f, .65f), 1.15f),
            (Penguins(.35f).Put(Placards.Cross(), .46f, .26f, .65f), 1.35f))) { Finest = .56f },
        new("yak-slides", Kind.Hanging, YakSlides) { Look = Look.Snow },
        new("post-seal", Kind.Thing, Seal) { Look = Look.Snow },
        new("snow-counter", Kind.Hanging, SnowCounter) { Look = Look.Snow },
        new("parcel", Kind.Thing, () => Parcel(.9f, .62f, .62f)),
        new("parcel-pile", Kind.Hanging, () => ParcelPile()) { Look = Look.Warehouse },
        new("next-sign", Kind.Thing, () => NextSign()) { Look = Look.Snow },
        new("ski-jump", Kind.Hanging, SkiJump) { Look = Look.Snow },
        new("ski-post", Kind.Hanging, SkiPost) { Look = Look.Snow },
        new("net-clerk", Kind.Hanging, NetClerk) { Look = Look.Warehouse },
        new("paternoster", Kind.Hanging, () => Paternoster(4, false)) { Look = Look.Warehouse },
        new("paternoster-friend", Kind.Hanging, () => Paternoster(4, true)) { Look = Look.Warehouse },
        new("paternoster-site-1", Kind.Hanging, () => Paternoster(1, false)),
        new("paternoster-site-2", Kind.Hanging, () => Paternoster(2, false)),
        new("paternoster-site-3", Kind.Hanging, () => Paternoster(3, false)) { Look = Look.Snow },
    ];

    const string Paper = "#c9a06c", Bag = "#a9805a", Skin = "#e8bf98";

    /// <summary>On a board: three penguins, so far from each other.</summary>
    static Solid Penguins(float apart)
    {
        var s = new Solid();
        // Two discs below and one above, spread by apart. The discs have a radius of .17, so with
        // .17 the lower two just touch, .34 from centre to centre, which is the sign with the
        // tick; with .35 a gap of .36 is left, the one with the cross.
        foreach (var (x, y) in new[] { (-1, -.7f), (1, -.7f), (0, 1f) }) s.Add(Disc(.17f, .05f, .01f, 24).Paint("#3d4c66")
            .Add(Disc(.11f, .07f, .01f, 20).Move(0, -.03f, 0).Paint(Snow), Disc(.04f, .09f, .005f, 12).Paint("#eaa648"))
            .Move(x * apart, y * apart * .9f, 0));
        return s;
    }

    /// <summary>Brown paper, string and a stamp.</summary>
    static Solid Parcel(float x, float y, float z) => Box(x, y, z, .025f).Move(0, y / 2, 0).Paint(Paper)
        .Add(Box(.035f, y + .02f, z + .02f, .008f).Move(-x * .12f, y / 2, 0).Paint(Cream),
        Box(x + .02f, .035f, z + .02f, .008f).Move(0, y * .5f, 0).Paint(Cream),
        Egg(.09f, .05f, .04f, 12).Turn(0, 0, 24).Move(.08f, y + .03f, z * .3f).Mirror().Move(-x * .12f, 0, 0).Paint(Cream),
        Box(.16f, .18f, .01f, .004f).Move(x * .32f, y * .76f, z / 2 + .004f).Paint(Pale));

    /// <summary>Parcels of all sizes, one on the other, placed by the top.</summary>
    static Solid ParcelPile()
    {
        var pile = new Solid();
        // The height of the next parcel's upper face. It starts at 0, the point by which the pile
        // is placed, and goes down.
        float top = 0;
        for (int i = 0; i < 10; i++)
        {
            // Sines of i vary the sizes without chance, so the pile looks the same each time. The
            // height stays between .34 and .54, and the width grows by .04 for each parcel
            // downwards, to keep the pile broader at its foot.
            float tall = .34f + .2f * MathF.Abs(MathF.Sin(i * 2.1f + 1)), wide = .74f + .04f * i + .12f * MathF.Sin(i * 1.7f);
            // Parcel builds upwards from y = 0, so its base goes to top - tall. The first is about
            // .51 tall and stands at -.51; the second, about .35 tall, fills the space from there
            // to -.86. The turn comes before the shift and so is about the parcel's own middle.
            pile.Add(Parcel(wide, tall, .6f + .02f * i).Turn(13 * MathF.Sin(i * 2.6f)).Move(.06f * MathF.Sin(i * 3.1f), top - tall, 0));
            top -= tall;
        }
        return pile;
    }

    // ---------------------------------------------------------------- the yak

    /// <summary>Along a slide, from the yak, 0, to its end before the player, 1.</summary>
    static Vector3 Slide(int lane, float t) => P(lane * (.8f + .68f * t), -2.05f * (1 - MathF.Pow(1 - t, 1.7f)) + .12f
        * MathF.Max(0, t - .85f) / .15f, 4.1f * t);

    /// <summary>
    /// A yak kicks bunches down three slides towards the player, "1" to "3", from the left; the middle one is golden. "4" is on his belly. He is placed by the top
    /// of his slides.
    /// </summary>
    static Toy YakSlides()
    {
        const string coat = "#8b6a52", dark = "#6f523f", nose = "#d9b7a2";
        // The snowy platform on which he stands, under the head of the slides. The posts lean out
        // a little and are drawn once, at the right, with Mirror for the left.
        var run = Box(3.5f, .2f, 1.2f, .06f).Move(0, -.16f, -.55f).Felt(Snow)
            .Add(Box(2.9f, .16f, 1.1f, .03f).Move(0, -.32f, -.55f).Wood(Plank),
            Limb(P(1.2f, -.3f, -.3f), P(1.3f, -5, -.3f), .08f, .09f, 8).Mirror().Wood(Oak));
        for (int lane = -1; lane <= 1; lane++)
        {
            // Twenty-one sections from t = 0 to 1 along the curve, which falls steeply, flattens,
            // and lifts by .12 over its last part. For lane 1 it goes from (.8, 0, 0) to (1.48,
            // -1.93, 4.1). The sections lie .05 below it, which leaves the curve itself for what
            // rides there.
            Ring[] rings = [.. Enumerable.Range(0, 21)
                .Select(i => new Ring(Slide(lane, i / 20f) + P(0, -.05f, 0), Vector3.UnitX, Vector3.UnitY, .4f, .05f, .4f))];
            // This calls the method Skin, not the colour of that name: a string constant can't be
            // called, so the compiler passes over it. It draws a surface over the rings.
            var board = Skin(rings, 12, .1f);
            run.Add(lane == 0 ? board.Metal(Sun, .25f) : board.Paint("#bcd6e6"));
            foreach (int x in new[] { -1, 1 })
            {
                var rail = Tube(.045f, .045f, 8, 1, [.. Enumerable.Range(0, 21).Select(i => Slide(lane, i / 20f) + P(x * .4f, .04f, 0))]);
                run.Add(lane == 0 ? rail.Metal(Brass) : rail.Felt(Snow));
            }
            // The posts start .08 under the curve, below the board, and reach 4 down. They ask
            // Slide for their tops, so they stay under the lane if its curve is changed.
            foreach (float t in new[] { .35f, .7f, .97f }) run.Add(Limb(Slide(lane, t) + P(0, -.08f, 0),
                Slide(lane, t) + P(0, -4, 0), .05f, .06f, 8).Wood(Oak));
        }
        var body = Egg(.92f, .68f, .58f, 34).Move(0, .95f, 0).Felt(coat, .6f)
            .Add(Egg(.42f, .34f, .22f, 22).Move(0, .82f, .42f).Felt("#a98a6f", .6f));
        for (int i = 0; i < 17; i++)
        {
            // Seventeen tufts, 11.5 degrees apart, from -92 to 92, make a fringe round the sides
            // and front. The tuft at i = 8 is in front at z = .46, and those at the ends lie at x
            // = -.9 and .9.
            float a = (i - 8) * 11.5f * Angles.Degree;
            body.Add(Egg(.13f, .34f, .1f, 12).Move(.9f * MathF.Sin(a), .48f + .05f * MathF.Sin(i * 2.1f), .5f * MathF.Cos(a) - .04f)
                .Felt(i % 2 == 0 ? dark : coat, .6f));
        }
        body.Add(Limb(P(.5f, .5f, -.2f), P(.5f, .06f, -.2f), .15f, .13f, 12).Mirror().Felt(dark, .6f));
        var head = Egg(.42f, .38f, .32f, 28).Felt(coat, .6f).Add(Egg(.29f, .2f, .2f, 24).Move(0, -.2f, .22f).Paint(nose),
            Egg(.035f, .05f, .02f, 10).Move(.1f, -.15f, .41f).Mirror().Paint("#7a5547"),
            Tube(.016f, .016f, 6, 1, P(-.13f, -.27f, .385f), P(0, -.31f, .4f), P(.13f, -.27f, .385f)).Paint("#7a5547"),
            Egg(.07f, .085f, .04f, 14).Move(.17f, .03f, .3f).Mirror().Paint(Snow),
            Ball(.045f, 12).Move(.16f, .02f, .335f).Mirror().Paint(Ink),
            Tube(.085f, .025f, 12, 1, P(.3f, .2f, 0), P(.6f, .24f, .02f), P(.74f, .42f, .04f), P(.7f, .6f, .05f)).Mirror().Paint(Cream),
            Egg(.2f, .07f, .1f, 14).Turn(0, 0, -24).Move(.5f, .02f, 0).Mirror().Felt(dark, .6f));
        // The square of i shortens the outer locks and moves them down and back, round the
        // forehead: at i = 3 the half length is .128 instead of .2, and z is .174 instead of .3.
        // The turn spreads their lower ends outwards.
        for (int i = -3; i <= 3; i++) head.Add(Egg(.085f, .2f - .008f * i * i, .06f, 12).Turn(0, 0, i * 7)
            .Move(i * .1f, .2f - .012f * i * i, .3f - .014f * i * i).Felt(i % 2 == 0 ? "#9d7b60" : coat, .6f));
        head.Add(Lathe(26, .02f, (0, .34f), (.26f, .34f), (.31f, .5f), (0, .54f)).Felt(Dark),
            Egg(.2f, .025f, .15f, 18).Move(0, .36f, .22f).Gloss(Ink, .3f), Ringlet(.05f, .018f, 16, 6).Move(0, .43f, .3f).Metal(Brass));
        // Hoof and leg hang from the origin and end at -.64. The parts are hung .64 above his
        // feet, so at rest the soles are at 0, and a turn of the part makes the kick.
        var hoof = Limb(P(0, 0, 0), P(0, -.5f, 0), .15f, .13f, 12).Felt(dark, .6f)
            .Add(Lathe(16, .03f, (0, -.64f), (.17f, -.64f), (.14f, -.46f), (0, -.46f)).Paint(Ink));
        // He stands at z = -.62, behind the start of the slides. "4" is at .9 in his own measure,
        // well clear of the belly's front at .64, so what is placed there isn't buried in his
        // coat.
        var toy = new Toy().Part("run", "", P(0, 0, 0), run).Part("yak", "run", P(0, 0, -.62f), body)
            .Part("head", "yak", P(0, 1.14f, .52f), head)
            .Part("hoof1", "yak", P(-.46f, .64f, .34f), hoof.Copy()).Part("hoof2", "yak", P(.46f, .64f, .34f), hoof)
            .Part("4", "yak", P(0, .5f, .9f));
        // Lanes -1, 0 and 1 become "1", "2" and "3". The sledge, a flat parcel with runners,
        // starts at Slide(lane, 0), so at x = -.8, 0 or .8 and at height 0.
        for (int lane = -1; lane <= 1; lane++)
            toy.Part($"{lane + 2}", "run", Slide(lane, 0), Parcel(.62f, .2f, .42f), Tube(.03f, .03f, 6, 1, P(.2f, .01f, -.3f),
                P(.2f, .01f, .26f), P(.2f, .12f, .36f)).Mirror().Metal(Brass));
        return toy;
    }

    // ---------------------------------------------------------------- the post office of snow

    /// <summary>She calls the next one with the bell on her nose. She is placed by her floor.</summary>
    static Toy Seal()
    {
        const string coat = "#8696a8", pale = "#c5cfd9";
        // Size and Gloss come before Add, so they shape and colour the turned body alone; belly,
        // tail, collar and bag bring their own.
        var body = Lathe(34, .05f, (0, 0), (.46f, 0), (.56f, .2f), (.5f, .6f), (.34f, 1), (.2f, 1.2f), (0, 1.24f)).Size(1, 1, .86f)
            .Gloss(coat, .35f).Add(Egg(.36f, .5f, .16f, 24).Move(0, .48f, .35f).Gloss(pale, .35f),
            Egg(.3f, .06f, .18f, 14).Turn(20, 0, 0).Move(-.5f, .06f, -.2f).Gloss(coat, .35f),
            Band(.3f, .37f, .92f, 1.02f).Size(1, 1, .86f).Felt(Dark), Box(.34f, .3f, .1f, .03f).Move(.34f, .5f, .4f).Felt(Bag),
            Cables.Envelope().Size(.42f).Move(.34f, .7f, .4f));
        // She looks up, so the bell on her nose is above her eyes.
        var head = Ball(.33f, 28).Gloss(coat, .35f).Add(Egg(.14f, .12f, .13f, 20).Move(.085f, .14f, .24f).Mirror().Gloss(pale, .35f),
            Egg(.075f, .055f, .05f, 16).Move(0, .26f, .3f).Paint(Ink),
            Egg(.08f, .1f, .045f, 18).Move(.19f, -.03f, .25f).Mirror().Paint(Ink), Ball(.026f, 8).Move(.215f, .01f, .29f).Paint(Snow),
            Ball(.026f, 8).Move(-.165f, .01f, .295f).Paint(Snow),
            Ball(.06f, 12).Size(1, .6f, .4f).Move(.24f, -.15f, .2f).Mirror().Paint(Cheek),
            Tube(.012f, .012f, 6, 1, P(-.09f, .03f, .325f), P(0, .0f, .335f), P(.09f, .03f, .325f)).Paint(Ink));
        // Three whiskers on the right, mirrored for the left. Their roots are .03 apart and their
        // tips .1, so they fan out.
        for (int i = -1; i <= 1; i++) head.Add(Limb(P(.17f, .12f + i * .03f, .34f), P(.46f, .1f + i * .1f, .34f), .008f, .005f, 5).Mirror()
            .Paint(Snow));
        // Built upwards from its rim at y = 0. Hung at .33 on the head, the rim is just over the
        // nose, which ends at .26 + .055 = .315.
        var bell = Lathe(24, .015f, (0, 0), (.17f, 0), (.15f, .05f), (.1f, .16f), (.05f, .21f), (0, .21f)).Metal(Sun, .2f)
            .Add(Ball(.035f, 10).Move(0, .23f, 0).Metal(Brass));
        // The bell hangs on "head", so it swings when she nods. The fins reach from .06 above
        // their joint to .54 below, so a turn of the part flaps them from the shoulder.
        return new Toy().Part("seal", "", P(0, 0, 0), body).Part("head", "seal", P(0, 1.38f, .04f), head)
            .Part("bell", "head", P(0, .33f, .3f), bell)
            .Part("fin1", "seal", P(-.42f, .72f, .1f), Egg(.1f, .3f, .06f, 16).Move(0, -.24f, 0).Gloss(coat, .35f))
            .Part("fin2", "seal", P(.42f, .72f, .1f), Egg(.1f, .3f, .06f, 16).Move(0, -.24f, 0).Gloss(coat, .35f));
    }

    /// <summary>A counter with snow on its edge, placed by its board.</summary>
    static Toy SnowCounter()
    {
        // The board is .08 thick and centred at -.04, so things put on the counter stand at y = 0.
        // The front, the envelope and the legs hang below it.
        var s = Box(1.36f, .08f, .62f, .025f).Move(0, -.04f, 0).Wood(Plank).Add(Box(1.24f, .84f, .46f, .04f).Move(0, -.5f, 0).Paint("#d8432c"),
            Box(1.3f, .1f, .52f, .03f).Move(0, -.92f, 0).Paint("#8a2a20"), Cables.Envelope().Size(.8f).Move(0, -.5f, .25f),
            Limb(P(.46f, -.9f, 0), P(.5f, -5, 0), .06f, .07f, 8).Mirror().Wood(Oak));
        // Five heaps along the front edge, which is at z = .62 / 2 = .31. Abs makes the height the
        // same for i and -i, so left and right match; the middle one is the flattest, at .06.
        for (int i = -2; i <= 2; i++) s.Add(Egg(.19f, .06f + .02f * MathF.Abs(MathF.Sin(i * 2.3f)), .07f, 14).Move(i * .27f, -.05f, .31f)
            .Felt(Snow));
        return s;
    }

    /// <summary>What a shot does at this counter: a cartridge, an arrow, and the next customer. It stands on the ground.</summary>
    static Solid NextSign()
    {
        // The height of the board's middle. The pictures on it are placed from y, so they move
        // with the board, but the legs end at a fixed .6, a little above its lower edge at .53.
        const float y = 1.02f;
        var sign = Box(1.7f, .98f, .08f, .04f).Move(0, y, 0).Paint(Dark).Add(Box(1.58f, .86f, .1f, .03f).Move(0, y, 0).Paint(Snow),
            Limb(P(.6f, 0, -.04f), P(.6f, .6f, -.04f), .05f, .05f, 8).Mirror().Wood(Oak),
            Cut([new(-.2f, .07f), new(-.2f, -.07f), new(.02f, -.07f), new(.02f, -.19f), new(.24f, 0),
            new(.02f, .19f), new(.02f, .07f)], .05f, .01f).Move(-.1f, y, .07f).Paint(Coral));
        // Case and bullet are joined first, and then Size presses both to .4 of their depth, to
        // lie flat on the board. The cartridge is .64 tall from its base, so moving it to y - .32
        // centres it.
        sign.Add(Lathe(20, .01f, (0, 0), (.14f, 0), (.14f, .05f), (.115f, .06f), (.115f, .36f), (0, .36f)).Metal(Sun, .2f)
            .Add(Lathe(20, .01f, (0, .36f), (.1f, .36f), (.09f, .5f), (0, .64f)).Metal("#c4673a", .2f)).Size(1, 1, .4f)
            .Move(-.53f, y - .32f, .08f));
        // The layers of this small figure are told apart by depth: the light disc is both thicker
        // and a little further forward than the red one, so its face comes out in front instead of
        // flickering in the same plane.
        return sign.Add(Limb(P(.48f, y - .38f, .08f), P(.48f, y, .08f), .035f, .035f, 8).Wood(Oak),
            Limb(P(.25f, y - .03f, .08f), P(.71f, y - .03f, .08f), .045f, .045f, 8).Paint(Shade),
            Disc(.15f, .04f, .01f, 24).Move(.48f, y - .1f, .12f).Paint(Coral),
            Disc(.08f, .05f, .01f, 20).Move(.48f, y - .1f, .125f).Paint(Snow),
            Ball(.13f, 18).Size(1, 1, .5f).Move(.48f, y + .14f, .1f).Paint("#e8a15c"),
            Egg(.24f, .04f, .08f, 18).Move(.48f, y + .22f, .12f).Felt(Sun), Egg(.13f, .12f, .07f, 18).Move(.48f, y + .27f, .1f).Felt(Sun));
    }

    // ---------------------------------------------------------------- the ski postmen

    /// <summary>The end of a ski jump that comes from behind the player. It is placed by its lip, seen from below.</summary>
    static Toy SkiJump()
    {
        var s = new Solid();
        // Nine planks go from the lip towards the viewer. Their height grows with the square of i,
        // from 0 to 1.02 at i = 8, and their tilt by 3 degrees each, so the lip is level and the
        // run gets steeper behind it. Turn comes before Move, so a plank tilts about its own
        // middle. The snow uses the same curve, .09 higher.
        for (int i = 0; i < 9; i++)
            s.Add(Box(2.1f, .07f, .3f, .02f).Turn(0, -i * 3).Move(0, .05f * i * i * .32f, .17f + i * .33f).Wood(i % 2 == 0 ? Plank : Oak),
                Box(2.16f, .1f, .34f, .04f).Turn(0, -i * 3).Move(0, .09f + .05f * i * i * .32f, .17f + i * .33f).Felt(Snow));
        s.Add(Box(2.24f, .2f, .07f, .02f).Move(0, .03f, 0).Paint(Shade),
            Limb(P(.98f, .02f, .02f), P(.98f, .9f, 3), .06f, .06f, 8).Mirror().Paint(Dark));
        // Eleven icicles, .12 to .24 long: the middle one ends at -.16, its neighbours at about
        // -.28. Abs makes both sides of the lip match.
        for (int i = -5; i <= 5; i++) s.Add(Limb(P(i * .2f, -.04f, -.01f),
            P(i * .2f, -.16f - .12f * MathF.Abs(MathF.Sin(i * 1.7f)), -.01f), .035f, .006f, 8).Gloss("#d7ecf7", .1f));
        // The factor x is inside the outline too, so the pennants point outwards at both posts.
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * 1.1f, 0, 0), P(x * 1.1f, .5f, 0), .025f, .025f, 8).Wood(Oak),
            Cut([new(0, 0), new(x * .36f, .09f), new(0, .2f)], .015f, .004f).Move(x * 1.1f, .3f, 0).Felt(Pale));
        return s;
    }

    /// <summary>
    /// A plateau of snow on which three penguins land with postbags, and a fourth place for whoever lands on them. "1" to "4" float above. It is placed
    /// by its floor.
    /// </summary>
    static Toy SkiPost()
    {
        const string coat = "#3d4c66", beak = "#eaa648";
        // The snow is .3 thick and centred at -.15, so its surface is y = 0, where the birds stand
        // on their skis.
        var hill = Box(4.7f, .3f, 1.3f, .12f).Move(0, -.15f, 0).Felt(Snow)
            .Add(Box(4.5f, .2f, 1.1f, .04f).Move(0, -.36f, 0).Felt("#cfdcee"));
        for (int i = -2; i <= 2; i++) hill.Add(Limb(P(i * 1.05f, -.4f, -.2f), P(i * 1.05f, -5, -.2f), .08f, .09f, 8).Wood(Oak),
            Egg(.5f, .16f, .3f, 16).Move(i * .98f + .2f, -.26f, .56f).Felt(Snow));
        var toy = new Toy().Part("hill", "", P(0, 0, 0), hill);
        for (int i = 1; i <= 3; i++)
        {
            // Used for the band round the neck and again for the "tail" part, which is a solid of
            // its own so that it can flutter. Held here, the two stay the same colour.
            string scarf = i == 2 ? Shade : i == 1 ? "#b58a9c" : "#8d9c6a";
            // The head is added before Paint(coat), so body and head are coloured together, and
            // the pieces after that keep their own. The postbag sits on the back, at z = -.3, and
            // the skis reach from about -.5 to .74 with their raised tips.
            var bird = Egg(.3f, .42f, .27f, 26).Move(0, .5f, 0).Add(Egg(.24f, .24f, .22f, 22).Move(0, .98f, 0)).Paint(coat)
                .Add(Egg(.22f, .34f, .13f, 20).Move(0, .46f, .165f).Paint(Snow), Egg(.17f, .15f, .08f, 18).Move(0, .95f, .16f).Paint(Snow),
                Ball(.035f, 10).Move(.07f, 1.01f, .235f).Mirror().Paint(Ink), Egg(.06f, .038f, .1f, 12).Move(0, .925f, .255f).Paint(beak),
                Band(.17f, .245f, .76f, .86f).Felt(scarf), Box(.34f, .3f, .16f, .05f).Move(0, .52f, -.3f).Felt(Bag),
                Limb(P(-.2f, .76f, .12f), P(.2f, .36f, .2f), .018f, .018f, 6).Felt(Walnut),
                Lathe(22, .01f, (0, 1.14f), (.17f, 1.14f), (.2f, 1.24f), (0, 1.27f)).Felt(Dark),
                Egg(.12f, .016f, .1f, 14).Move(0, 1.15f, .14f).Gloss(Ink, .3f),
                Egg(.07f, .26f, .1f, 14).Turn(0, 0, 32).Move(.36f, .56f, 0).Mirror().Paint(coat),
                Egg(.1f, .04f, .14f, 12).Move(.13f, .07f, .06f).Mirror().Paint(beak),
                Box(.1f, .025f, 1.15f, .01f).Move(.14f, .02f, .06f).Mirror().Paint(i == 2 ? Pale : Plank),
                Limb(P(.14f, .02f, .6f), P(.14f, .12f, .74f), .04f, .02f, 6).Mirror().Paint(i == 2 ? Pale : Plank));
            // The birds stand at x = -1.2, 0 and 1.2. The scarf's end reaches backwards from its
            // joint at the neck. The numbered place floats at 1.62, and its string runs down to
            // .62 on the bird's back, so place and string move with the bird.
            toy.Part($"bird{i}", "hill", P((i - 2) * 1.2f, 0, 0), bird).Part($"tail{i}", $"bird{i}", P(0, .82f, -.2f),
                Box(.13f, .05f, .5f, .015f).Move(.06f, 0, -.24f).Felt(scarf))
                .Part($"{i}", $"bird{i}", P(0, 1.62f, -.1f), Limb(P(0, -1, -.1f), P(0, .1f, 0), .008f, .008f, 5).Paint(Cream));
        }
        // Hung on the hill and not on a bird, so it stays where it is when a bird moves. It is in
        // the middle, at 1.3, just over the second bird's cap, which ends at 1.27.
        return toy.Part("4", "hill", P(0, 1.3f, 0));
    }

    // ---------------------------------------------------------------- the clerk with the net

    /// <summary>
    /// A lanky clerk of tin on a burst parcel of flowers swings a net. "1" to "5" flee from it to the flowers at the other side, and "6" sits on his head. He is placed by the top of his parcel.
    /// </summary>
    static Toy NetClerk()
    {
        const string tin = "#b9c7cf", sleeve = "#6f8fa3";
        // Parcel builds upwards from 0, so the shift by -1 puts the upper face of this one, 1
        // tall, at y = 0, where he stands. The crate below begins at -1, directly beneath it.
        var parcel = Parcel(1.7f, 1, .9f).Move(0, -1, 0).Add(Box(.8f, .03f, .5f, .01f).Turn(0, 0, -40).Move(1.1f, .22f, 0).Paint(Paper),
            Box(.8f, .03f, .5f, .01f).Turn(0, 0, 40).Move(-1.1f, .22f, 0).Paint(Paper), Box(2, 4, 1, .04f).Move(0, -3, 0).Wood(Plank),
            Box(2.04f, .14f, 1.04f, .03f).Move(0, -1.1f, 0).Paint(Shade));
        // The legs go into the "parcel" part, so he can sway or twist at the hips, where "body" is
        // hung at .78, while his feet stay put.
        var legs = Limb(P(.13f, 0, 0), P(.11f, .8f, 0), .05f, .055f, 10).Mirror().Metal(tin)
            .Add(Egg(.1f, .06f, .18f, 14).Move(.14f, .04f, .08f).Mirror().Gloss(Dark, .3f));
        var body = Lathe(24, .03f, (0, 0), (.16f, 0), (.22f, .5f), (.18f, .72f), (0, .76f)).Metal(tin, .25f)
            .Add(Box(.2f, .5f, .04f, .02f).Move(0, .36f, .2f).Felt(sleeve),
            Limb(P(0, .7f, 0), P(0, .92f, 0), .045f, .045f, 8).Metal(Brass));
        for (int i = 0; i < 3; i++) body.Add(Ball(.025f, 8).Move(0, .2f + i * .15f, .225f).Metal(Brass));
        // Drawn upwards from the neck at y = 0. Size(1.45) is applied about that point when it is
        // hung, so the head grows upwards to .46 * 1.45 = .67 and stays on the neck.
        var head = Lathe(26, .03f, (0, 0), (.2f, 0), (.23f, .2f), (.2f, .42f), (0, .46f)).Metal(tin, .25f)
            .Add(Face(.21f).Move(0, .22f, .2f), Lathe(24, .01f, (.1f, .34f), (.235f, .34f), (.235f, .39f), (.1f, .39f)).Paint(Dark),
            Egg(.22f, .02f, .2f, 18).Move(0, .36f, .18f).Gloss("#7fb28b", .15f),
            Limb(P(.2f, .3f, .02f), P(.36f, .46f, .08f), .02f, .015f, 8).Wood(Plank));
        var toy = new Toy().Part("parcel", "", P(0, 0, 0), parcel, legs).Part("body", "parcel", P(0, .78f, 0), body)
            .Part("head", "body", P(0, .88f, .02f), head.Size(1.45f));
        // The stick ends at 1.25 and the hoop, with its middle at 1.7 and a radius of .46, begins
        // at 1.24, so they meet. The stick goes .3 below the origin, so the hand holds it a little
        // above its end.
        var net = Limb(P(0, -.3f, 0), P(0, 1.25f, 0), .03f, .03f, 8).Wood(Oak)
            .Add(Ringlet(.46f, .03f, 40, 8).Move(0, 1.7f, 0).Metal(Brass));
        for (int i = 0; i < 12; i++)
        {
            float a = i * MathF.Tau / 12;
            // A point at distance r from the middle of the hoop, in the direction of this strand,
            // at depth z. A strand goes through four such points, from .45 at the hoop to .04 at z
            // = -.58, and twelve of them make the bag.
            Vector3 On(float r, float z) => P(r * MathF.Sin(a), 1.7f + r * MathF.Cos(a), z);
            net.Add(Tube(.009f, .009f, 5, 1, On(.45f, 0), On(.42f, -.22f), On(.28f, -.46f), On(.04f, -.58f)).Paint(Snow));
        }
        // Three rings tie the strands together. Their radii follow the narrowing of the strands at
        // these depths, so a change of the points above calls for new pairs here.
        foreach (var (r, z) in new[] { (.43f, -.2f), (.33f, -.4f), (.18f, -.53f) }) net.Add(Ringlet(r, .009f, 30, 5).Move(0, 1.7f, z)
            .Paint(Snow));
        // Both arms lead to one hand at (0, .2), and the net hangs on "arms": a turn of the arms
        // swings the net, and a turn of the net tilts it in the hand.
        toy.Part("arms", "body", P(0, .6f, .14f), Limb(P(-.2f, 0, -.1f), P(0, .2f, .06f), .045f, .04f, 10).Mirror().Felt(sleeve),
            Ball(.06f, 12).Move(0, .2f, .08f).Metal(Brass))
            .Part("net", "arms", P(0, .1f, .1f), net).Part("6", "head", P(0, .78f, 0));
        // Five places without solids, in a row to the right from x = .3 to 1.5, at the height of
        // the flower's middle.
        for (int i = 1; i <= 5; i++) toy.Part($"{i}", "parcel", P(i * .3f, 1.5f, .3f));
        // One large flower at either side: where the net isn't, they sit.
        var flower = Egg(.26f, .5f, .06f, 16).Repeat(9, static (p, i) => p.Move(0, .62f, 0).Turn(0, 0, i * 40)).Paint("#f6e3e6")
            .Add(Ball(.42f, 24).Size(1, 1, .4f).Paint("#efc260"), Eyes(.14f, .07f).Move(0, .07f, .15f),
            Smile(.13f, .08f, .018f).Move(0, -.09f, .165f));
        // Flower, stem and leaf are set in place at the right first, and Mirror then makes the
        // left side of all three. Mirrored before the move, both flowers would end up at the
        // right.
        toy.On("parcel", flower.Move(1.3f, 1.5f, -.35f).Add(Tube(.07f, .05f, 10, .5f, P(.5f, -.1f, -.3f),
            P(.9f, .4f, -.5f), P(1.28f, 1.2f, -.42f)).Paint("#6f9a72"), Egg(.3f, .1f, .04f, 12).Turn(0, 0, 30).Move(1.1f, .3f,
            -.4f).Paint("#6f9a72")).Mirror());
        return toy;
    }

    // ---------------------------------------------------------------- the Paternoster

    /// <summary>
    /// Two endless lifts side by side below a gable with a face: "1" to "4" go up at the left, "5" to "8" come down at the right. It is placed by the middle
    /// of its front. Before it is finished, 1 is a bare shaft, 2 has a chain, and 3 has cabins and no roof.
    /// </summary>
    static Toy Paternoster(int built, bool friend)
    {
        // top and floor are the heights of the shaft's ends, side is the distance of a lift from
        // the middle, and wide that of the outer posts. Posts, chains, cabins and gable are placed
        // from them.
        const float top = 1.62f, floor = -1.75f, side = .53f, wide = 1.12f;
        var house = new Solid();
        foreach (float x in new[] { -wide, 0, wide }) house.Add(Box(.1f, top - floor + .2f, .12f, .02f).Move(x, (top + floor) / 2, .42f)
            .Paint(built < 4 ? Plank : Shade), Box(.1f, top - floor + .2f, .1f, .02f).Move(x, (top + floor) / 2, -.46f).Paint(built < 4
            ? Oak : Dark));
        // Four boards, at -1.45, -.65, .15 and .95, with a brace from each up to the height of the
        // next. The finished house gets a back wall instead.
        if (built < 4)
            for (float y = floor + .3f; y < top; y += .8f) house.Add(Box(2 * wide + .5f, .06f, .1f, .015f).Move(0, y, .5f).Wood(Oak),
                Limb(P(-wide, y, .46f), P(0, y + .8f, .46f), .025f, .025f, 6).Wood(Oak));
        else house.Add(Box(2 * wide, top - floor, .06f, .02f).Move(0, (top + floor) / 2, -.5f).Paint("#4d6d80"));
        // Twenty links for each lift, .17 apart. They hang at z = -.4, behind the backs of the
        // cabins, which end at about -.335.
        if (built > 1)
            foreach (int x in new[] { -1, 1 })
                for (float y = floor; y < top; y += .17f) house.Add(Ringlet(.05f, .016f, 10, 5).Size(1, 1.4f, 1).Move(x * side, y, -.4f)
                    .Metal(Brass));
        house.Add(Box(2 * wide + .34f, .95f, 1.16f, .04f).Move(0, floor - .42f, 0).Paint(built < 4 ? Plank : Shade),
            Box(2 * wide + .46f, .1f, 1.28f, .03f).Move(0, floor + .06f, 0).Paint(Dark),
            Box(2 * wide + .1f, 4, 1, .04f).Move(0, floor - 2.8f, 0).Paint(built < 4 ? Oak : "#4d6d80"));
        // One outline serves both arrows: as drawn it points up, at the left, and turned by 180
        // degrees it points down, at the right. They lie at z = .6, just in front of the base at
        // .58.
        if (friend)
        {
            Vector2[] up = [new(-.07f, -.3f), new(.07f, -.3f), new(.07f, .02f), new(.2f, .02f), new(0, .3f),
                new(-.2f, .02f), new(-.07f, .02f)];
            house.Add(Cut(up, .06f, .015f).Move(-.86f, floor - .42f, .6f).Metal(Sun, .2f),
                Cut(up, .06f, .015f).Turn(0, 0, 180).Move(.28f, floor - .42f, .6f).Paint(Cream));
        }
        var toy = new Toy().Part("house", "", P(0, 0, 0), house);
        var gable = new Solid();
        // States 1 and 2 stop here with the "house" part alone, so a caller finds neither gable,
        // cabins nor numbered places on them.
        if (built > 2)
        {
            gable.Add(Cut([new(-wide - .14f, 0), new(wide + .14f, 0), new(wide + .14f, .62f), new(0, 1.32f),
                new(-wide - .14f, .62f)], .1f, .02f, .03f).Move(0, 0, .5f).Paint(built == 3 ? Plank : Pale));
            if (built == 4)
            {
                // The roof boards turn by 30.5 degrees, close to the slope of the gable's edge: it
                // rises from .62 to 1.32 over 1.26, which is about 29 degrees. Change the outline
                // and the turn together.
                gable.Add(Box(1.55f, .09f, 1.3f, .03f).Turn(0, 0, -30.5f).Move(.62f, 1.02f, 0).Paint(Dark),
                    Box(1.55f, .09f, 1.3f, .03f).Turn(0, 0, 30.5f).Move(-.62f, 1.02f, 0).Paint(Dark), Eyes(.3f, .16f).Move(0, .66f, .56f),
                    Ball(.11f, 16).Move(0, .44f, .6f).Paint(Cheek),
                    Ball(.13f, 16).Size(1, .7f, .3f).Move(.7f, .4f, .55f).Mirror().Paint(Cheek),
                    Limb(P(-.12f, 0, 0), P(.12f, .04f, 0), .03f, .03f, 8).Move(.34f, .92f, .6f).Mirror().Paint(Dark));
                Vector2[] whisker = [new(0, .1f), new(.3f, .14f), new(.7f, -.02f), new(1.02f, .08f), new(.86f, -.14f),
                    new(.4f, -.17f), new(0, -.08f)];
                toy.Part("gable", "house", P(0, top, 0), gable)
                    .Part("whiskers", "gable", P(0, .2f, .6f), Cut(whisker, .09f, .03f, .05f).Mirror().Paint(Walnut));
                // On refers to the part by name, so the teeth are added after "gable" has been
                // hung. There are nine, from -.96 to .96.
                for (int i = -4; i <= 4; i++) toy.On("gable", Box(.2f, .16f, .05f, .02f).Move(i * .24f, -.03f, .52f).Paint(Snow));
            }
            else toy.Part("gable", "house", P(0, top, 0), gable);
            for (int i = 1; i <= 8; i++)
            {
                // Cabin 4 is the uppermost at the left. With friend set it gets its own red, a
                // light back wall and a light front edge.
                bool isHers = friend && i == 4;
                string paint = isHers ? "#c95a48" : i < 5 ? Plank : Pale;
                // The floor is .06 thick and centred at -.03, so y = 0 is where a passenger
                // stands, and the numbered place can sit at the cabin's origin.
                var cabin = Box(.86f, .06f, .66f, .015f).Move(0, -.03f, 0).Paint(paint)
                    .Add(Box(.86f, .84f, .05f, .015f).Move(0, .4f, -.31f).Paint(isHers ? "#f0d9b8" : "#3f5a6c"),
                    Box(.05f, .84f, .62f, .015f).Move(.415f, .4f, 0).Mirror().Paint(paint));
                if (built == 4) cabin.Add(Box(.88f, .06f, .68f, .015f).Move(0, .84f, 0).Paint(paint),
                    Box(.88f, .07f, .04f, .01f).Move(0, -.03f, .33f).Paint(isHers ? Cream : Dark));
                // % and * are worked out from left to right, so this is ((i - 1) % 4) * 1.06:
                // cabins 1 to 4 lie at -1.95, -.89, .17 and 1.23, and 5 to 8 at the same heights
                // on the other side.
                float y = floor - .2f + (i - 1) % 4 * 1.06f;
                toy.Part($"cabin{i}", "house", P(i < 5 ? -side : side, y, 0), cabin);
                // The places exist in state 4 alone; on the building site the cabins of state 3
                // are empty scenery. Hung on its cabin, a place rides along with it.
                if (built == 4) toy.Part($"{i}", $"cabin{i}", P(0, 0, 0));
            }
        }
        return toy;
    }
}
