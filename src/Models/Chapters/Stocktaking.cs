/*
 * Builds the hanging toys of this chapter, each from a small number that sets its height. A
 * carousel stacks floors on one stand, with a turning joint for a floor and numbered joints for
 * its riders; house, tent, ponies and tubs are plain solids laid on those turning joints. A
 * building site stacks rows of bays on stilts, and a bay with a number draws it from strokes.
 * Floors, house, roof and poles are measured from the same storey height, so they move together
 * when it changes.
 */
namespace Models;

/// <summary>Levels 81 to 90: carousels, and far behind them the thirteen shutters that are being built for the last one.</summary>
public sealed class Stocktaking : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("carousel", Kind.Hanging, () => Carousel(1)),
        new("carousel-tower", Kind.Hanging, () => Carousel(2)),
        new("stock-site-1", Kind.Hanging, () => Site(1)),
        new("stock-site-2", Kind.Hanging, () => Site(2)),
    ];

    const string Shade = "#5fa8a6", Pale = "#8fc7c1", Dark = "#42627a", Plank = "#d9a765";

    // ---------------------------------------------------------------- the carousel

    const int Riders = 4;
    /// <summary>
    /// Radii are measured from the axle: the house ends at .58 and the floor at 1, so an orbit of
    /// .78 is about the middle of the open ledge.
    /// </summary>
    const float Storey = 1.5f, Rim = 1, Orbit = .78f, House = .58f, Middle = .98f;

    /// <summary>
    /// Four ponies go round a house that hides two of them, with "1" to "4" above their backs. On the floor above turn four tubs, "5" to
    /// "8". It is placed by its lowest floor.
    /// </summary>
    static Toy Carousel(int floors)
    {
        var toy = new Toy().Part("stand", "", P(0, 0, 0),
            Lathe(24, .03f, (0, -5), (.2f, -5), (.13f, -.6f), (.5f, -.1f), (0, -.1f)).Paint(Dark));
        for (int floor = 0; floor < floors; floor++)
        {
            string turn = $"turn{floor + 1}";
            // Floors hang from the stand and not from one another, so turn1 and turn2 can rotate
            // apart.
            toy.Part(turn, "stand", P(0, floor * Storey, 0), Floor());
            if (floor == floors - 1) toy.On(turn, Roof().Move(0, Storey - .08f, 0));
            for (int i = 0; i < Riders; i++)
            {
                float angle = 45 + i * 90;
                // Numbers run on from floor to floor: floor 1 with i = 2 gives 1 * 4 + 2 + 1 = 7.
                int number = floor * Riders + i + 1;
                // The same orbit and angle that Move and Turn give the rider, worked out as a
                // vector for the seat: at 45 degrees (0, 0, .78) becomes about (.55, 0, .55).
                // Change both together, or the number leaves its rider.
                var at = Vector3.Transform(P(0, 0, Orbit), Quaternion.CreateFromYawPitchRoll(angle * Angles.Degree, 0, 0));
                toy.On(turn, (floor == 0 ? Pony(i % 2 == 0 ? Cream : "#e3cdb4") : Tub(i % 2 == 0 ? Pale : Cream)).Move(0, 0, Orbit).Turn(angle))
                    .Part($"seat{number}", turn, at).Part($"{number}", $"seat{number}", floor == 0 ? P(0, Middle, .06f) : P(0, .3f, 0));
            }
        }
        return toy;
    }

    static Solid Floor()
    {
        var floor = Lathe(48, .015f, (0, -.1f), (Rim - .05f, -.1f), (Rim, -.06f), (Rim, 0), (0, 0)).Wood(Plank).Add(
            Band(Rim - .03f, Rim + .02f, -.12f, -.03f).Paint(Shade),
            Lathe(40, .015f, (0, 0), (House, 0), (House, Storey - .1f), (0, Storey - .1f)).Paint(Pale),
            Band(House - .02f, House + .03f, 0, .12f).Paint(Dark), Band(House - .02f, House + .03f, Storey - .26f, Storey - .1f).Paint(Dark));
        for (int i = 0; i < 8; i++)
            floor.Add(Box(.3f, .84f, .03f, .012f).Move(0, .68f, House - .02f).Turn(i * 45).Paint(Cream),
                Box(.22f, .76f, .03f, .01f).Move(0, .68f, House - .01f).Turn(i * 45).Gloss("#bfe0e4", .15f));
        for (int i = 0; i < 20; i++) floor.Add(Ball(.026f, 8).Move(0, -.075f, Rim + .02f).Turn(i * 18).Glow(Lamp));
        return floor;
    }

    /// <summary>A round tent with a scalloped edge, a ball and a pennant.</summary>
    static Solid Roof()
    {
        const int gores = 16;
        const float wide = 360f / gores;
        // Where recolours the points of even gores above .02. Atan2 gives -180 to 180 degrees;
        // adding 360 keeps the quotient positive and shifts it by 16 gores, which leaves even and
        // odd as they were. A point at -10 degrees gives 350 / 22.5 = 15.6, so gore 15, and stays
        // cream.
        var roof = Lathe(gores * 2, 0, (0, 0), (Rim + .06f, 0), (Rim + .06f, .05f), (.5f, .25f), (.1f, .52f), (0, .52f)).Felt(Cream)
            .Where(p => p.Y > .02f && (int)MathF.Floor((MathF.Atan2(p.X, p.Z) / Angles.Degree + 360) / wide) % 2 == 0, Shade);
        for (int i = 0; i < gores; i++)
            roof.Add(Disc(.2f, .02f, .005f, 16).Size(1, .6f, 1).Move(0, .03f, Rim + .06f).Turn((i + .5f) * wide).Felt(i % 2 == 0 ? Shade : Cream));
        return roof.Add(Ball(.09f, 16).Move(0, .58f, 0).Metal(Brass), Limb(P(0, .6f, 0), P(0, 1, 0), .015f, .015f, 6).Metal(Brass),
            Cut([new(0, 0), new(.34f, .1f), new(0, .2f)], .015f, .004f).Move(0, .78f, 0).Felt(Plum));
    }

    /// <summary>It gallops to the right on its pole.</summary>
    static Solid Pony(string coat)
    {
        // Built at the axle and looking along +x; Carousel moves it out along +z before turning
        // it, which leaves it facing along the circle.
        var pony = Egg(.2f, .11f, .1f, 18).Move(0, .3f, 0).Add(Limb(P(.13f, .33f, 0), P(.25f, .53f, 0), .085f, .055f, 12),
            Egg(.11f, .055f, .052f, 14).Turn(0, 0, -38).Move(.3f, .54f, 0));
        foreach (float z in new[] { .05f, -.05f })
            pony.Add(Tube(.045f, .028f, 8, 1, P(.13f, .25f, z), P(.25f, .2f, z), P(.22f + z * .6f, .08f, z)),
                Tube(.05f, .028f, 8, 1, P(-.13f, .25f, z), P(-.19f, .15f, z), P(-.3f + z * .6f, .1f, z)), Egg(.018f, .045f, .015f, 8).Move(.24f, .62f, z * .7f));
        pony.Paint(coat).Add(Tube(.045f, .02f, 8, 1, P(-.19f, .34f, 0), P(-.3f, .35f, 0), P(-.36f, .2f, 0)).Felt(Dark),
            Tube(.03f, .03f, 8, 1, P(.07f, .42f, 0), P(.15f, .53f, 0), P(.24f, .61f, 0)).Felt(Dark),
            Egg(.09f, .05f, .108f, 16).Move(-.02f, .365f, 0).Paint(Shade));
        foreach (float z in new[] { .045f, -.045f }) pony.Add(Ball(.016f, 8).Move(.3f, .56f, z).Paint(Ink));
        return pony.Add(Limb(P(-.02f, 0, 0), P(-.02f, Storey - .1f, 0), .018f, .018f, 8).Metal(Brass));
    }

    static Solid Tub(string colour) =>
        Lathe(24, .02f, (0, 0), (.13f, 0), (.2f, .14f), (.2f, .3f), (0, .3f)).Paint(colour).Add(Band(.18f, .215f, .22f, .27f).Metal(Brass));

    // ---------------------------------------------------------------- the shutters

    const float Wide = .68f, High = .62f;

    /// <summary>
    /// The wall of thirteen shutters while it is being built, on stilts: the lowest row in its scaffold, then two rows. It is placed by its
    /// lowest board.
    /// </summary>
    static Toy Site(int built)
    {
        var site = new Solid();
        // A finished lower row numbers its five bays, the top row just the first three. Site(1)
        // gives 1, 2, 3, 0, 0; Site(2) gives 1 to 5, then 6, 7, 8, 0, 0.
        for (int row = 0; row < built; row++)
            for (int i = 0; i < 5; i++)
                site.Add(Bay(built > row + 1 || i < 3 ? row * 5 + i + 1 : 0).Move((i - 2) * Wide, row * High, 0));
        float top = (built + 1) * High;
        for (int i = 0; i < 4; i++) site.Add(Limb(P((i - 1.5f) * 1.2f, -4.5f, 0), P((i - 1.5f) * 1.2f, 0, 0), .07f, .06f, 8).Wood(Oak));
        // The loose shutter leans by 12 degrees, which puts its lowest corner about .37 below its
        // centre. At .38 above the middle of the scaffold board that corner just meets the wood.
        site.Add(Limb(P(1.95f, -4.5f, .3f), P(1.95f, top + .3f, .3f), .035f, .035f, 8).Mirror().Wood(Oak),
            Limb(P(.65f, built * High, .3f), P(.65f, top + .3f, .3f), .035f, .035f, 8).Mirror().Wood(Oak),
            Box(4.2f, .06f, .36f, .01f).Move(0, top, .3f).Wood(Plank), Limb(P(-1.95f, built * High, .3f), P(-.65f, top, .3f), .025f, .025f, 6).Wood(Oak),
            Box(Wide, High, .08f, .02f).Turn(0, 0, 12).Move(1.2f, top + .38f, .3f).Paint(Shade));
        return site;
    }

    /// <summary>A bay with its shutter down, or open while it has no number yet.</summary>
    static Solid Bay(int number)
    {
        var bay = Box(Wide, High, .3f, .02f).Move(0, High / 2, 0).Paint(Cream);
        // Zero stands for no number, so the bay ends here and Number is not asked to draw a 0.
        if (number == 0) return bay.Add(Box(Wide - .12f, High - .12f, .02f, .005f).Move(0, High / 2, .15f).Paint(Dark));
        for (int i = 0; i < 4; i++) bay.Add(Box(Wide - .1f, .115f, .03f, .01f).Move(0, .12f + i * .127f, .16f).Paint(i % 2 == 0 ? Shade : "#559a99"));
        return bay.Add(Number(number).Move(0, High / 2, .19f).Paint(Cream));
    }

    /// <summary>Strokes on a grid of three by five points, from the lower left corner.</summary>
    static readonly string[] digits =
    [
        "00 20 24 04 00", "03 14 10", "04 24 22 02 00 20", "04 24 22 12 22 20 00", "04 02 22 24 20", "24 04 02 22 20 00", "24 04 00 20 22 02", "04 24 10",
        "02 22 24 04 00 20 22", "22 02 04 24 20 00",
    ];

    /// <summary>
    /// Takes zero or more: a minus sign would find no entry in digits.
    /// </summary>
    static Solid Number(int number)
    {
        const float grid = .08f;
        string text = number.ToString();
        var strokes = new Solid();
        for (int i = 0; i < text.Length; i++)
        {
            // A pair is a column from 0 to 2 and a row from 0 to 4; taking away 1 and 2 centres
            // the digit. Digits stand 3.2 grid steps apart, so those of "13" shift by -1.6 and
            // 1.6. In a lone 1, "03" becomes (-1, 1) * .08.
            var line = digits[text[i] - '0'].Split(' ').Select(p => P((p[0] - '1' + (i - (text.Length - 1) / 2f) * 3.2f) * grid, (p[1] - '2') * grid, 0)).ToArray();
            // Neighbouring points are joined without a break, so a line may run back over itself:
            // the 4 goes up its right side and down again.
            for (int k = 1; k < line.Length; k++) strokes.Add(Limb(line[k - 1], line[k], .026f, .026f, 6));
        }
        return strokes;
    }
}
