using static System.MathF;

namespace Models;

/// <summary>Levels 311 and 312: suspects before a wall with marks, and one customer at six places.</summary>
public sealed class RevueCase : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("line-up", Kind.Thing, LineUp) { Finest = .5f, Look = Look.Revue },
        new("line-up-sign", Kind.Thing, () => Placards.HeldByHare(1, (Clue(isHidden: true).Not(), 1), (Clue(isHidden: false).Now(0, .1f), 1))) { Finest = .56f },
        new("bowler-shop", Kind.Thing, BowlerShop) { Finest = .72f, Look = Look.Revue },
        new("next-door-sign", Kind.Thing, () => Placards.Held(1.05f, (NextDoor(), 2.5f))) { Finest = .56f },
        new("bowler-hatbox", Kind.Thing, HatBoxes) { Finest = .5f, Look = Look.Revue },
        new("bowler-till", Kind.Thing, Till) { Finest = .5f, Look = Look.Revue },
        new("false-pirate", Kind.Thing, FalsePirate),
    ];

    // ---------------------------------------------------------------- 311: one of these

    /// <summary>
    /// A wall with marks for heights behind a long step, 6.2 wide. Eight gaps lead through it, in two rows, and where the last one stands hangs a drawing of the admiral's ship. It
    /// is placed by the step, and stands 2.6 behind its front.
    /// </summary>
    static Toy LineUp()
    {
        const float pitch = .6236f, high = 2.35f, gap = .56f;
        const string wall = "#e6dcc4", line = "#8c9bab";
        var boards = Box(1.25f, high, .08f, .01f).Move(2.495f, high / 2, 0);
        for (int i = 0; i < 8; i++)
        {
            float x = -2.806f + pitch * i, y = i % 2 == 0 ? 1.155f : .74f, low = y - gap / 2, top = y + gap / 2, stile = (pitch - gap) / 2;
            boards.Add(Box(pitch, low, .08f, .01f).Move(x, low / 2, 0), Box(pitch, high - top, .08f, .01f).Move(x, (high + top) / 2, 0));
            foreach (int side in new[] { -1, 1 }) boards.Add(Box(stile, gap, .08f, .01f).Move(x + side * (pitch - stile) / 2, y, 0));
        }
        var s = boards.Paint(wall).Add(Box(6.5f, 1.4f, 2.9f, .04f).Move(0, -.72f, 1.4f).Wood("#b98d62"),
            Box(6.54f, .16f, .06f, .015f).Move(0, -.1f, 2.86f).Paint("#7d98a3"));
        for (int i = 0; i < 11; i++)
        {
            float y = .2f + .2f * i;
            s.Add(Box(y > 1.5f ? 6.24f : 1.2f, i % 2 == 0 ? .035f : .02f, .01f, .002f).Move(y > 1.5f ? 0 : 2.5f, y, .045f).Paint(line));
            // not across the gaps
        }
        // rulers at both ends
        foreach (int x in new[] { -1, 1 })
        {
            s.Add(Box(.16f, high + .1f, .12f, .02f).Move(x * 3.18f, high / 2, .02f).Wood("#d9b25f"));
            for (int i = 1; i < 23; i++) s.Add(Box(i % 5 == 0 ? .13f : .07f, .014f, .01f, .002f).Move(x * 3.18f, i * .1f, .085f)
                .Paint(Ink));
        }
        // whose hat it is
        s.Add(Box(1, .82f, .05f, .015f).Move(2.48f, 1.78f, .07f).Wood(Walnut),
            Box(.9f, .72f, .05f, .004f).Move(2.48f, 1.78f, .08f).Paint("#f6f1e4"), FleetShips.Drawing().Size(.24f).Move(2.46f, 1.5f, .11f));
        return s;
    }

    /// <summary>A suspect stands before what the player looks for, or ducks.</summary>
    static Solid Clue(bool isHidden)
    {
        var s = Placards.Line(.04f, Ink, (-.44f, -.42f), (.44f, -.42f)).Put(Placards.Plate(), 0, .1f, .95f);
        return isHidden ? s.Put(Placards.Somebody("#2f6fb0").Size(1, 1, 1.6f), 0, .05f, .95f)
            : s.Add(Disc(.13f, .11f, .01f, 26).Move(-.32f, -.31f, 0).Paint("#3b2d2a"), Disc(.1f, .14f, .01f, 24).Move(-.32f, -.34f, 0).Paint("#e8bf98"));
    }

    // ---------------------------------------------------------------- 312: the hatter's

    /// <summary>
    /// A shop that is a bowler, 5.2 wide and 3.3 high, and a counter with six places, .78 apart, under which boots are seen. It is placed by the floor behind that.
    /// </summary>
    static Toy BowlerShop()
    {
        const string felt = "#5a5266", band = "#a8646a", plaster = "#8ed0c6", stripe = "#d8f0e6";
        var s = Box(5, 1.6f, 1.5f, .05f).Move(0, -.82f, 0).Paint("#3f7f92")
            .Add(Box(5.04f, .1f, .05f, .015f).Move(0, -.06f, .76f).Paint(Shade),
            Box(5, 2.1f, .08f, .01f).Move(0, 1.02f, -.55f).Paint(plaster));
        for (int i = 0; i < 13; i++) s.Add(Box(.16f, 2.08f, .02f, .004f).Move((i - 6) * .39f, 1.02f, -.505f).Paint(stripe));
        // the counter, which leaves his boots free
        s.Add(Box(4.86f, .15f, .34f, .03f).Move(0, .41f, .5f).Paint("#fdf3dc"), Box(4.88f, .07f, .03f, .01f).Move(0, .41f, .68f).Metal(Brass));
        for (int i = 0; i < 7; i++) s.Add(Limb(P((i - 3) * .78f, .4f, .52f), P((i - 3) * .78f, 0, .52f), .035f, .045f, 10).Wood(Oak));
        for (int i = 0; i < 6; i++) s.Add(Peg(i).Size(1.5f).Move((i - 2.5f) * .78f, 1.5f, -.36f));
        // where he runs
        for (int i = 0; i < 5; i++) s.Add(Placards.Arrow("#fdf3dc").Size(.72f, .8f, 1).Move((i - 2) * .78f, -.3f, .74f));
        // what is out of stock
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * 2.42f, 0, .5f), P(x * 2.42f, 2.1f, .5f), .07f, .07f, 14).Paint("#7d98a3"));
        // the hat
        s.Add(Lid(1, .12f, 60).Size(2.62f, 1, 1.3f).Move(0, 2.16f, .02f).Felt(felt, .6f),
            Ringlet(1, .045f, 64, 8).Turn(0, 90).Size(2.62f, 1.6f, 1.3f).Move(0, 2.14f, .02f).Felt(felt, .6f),
            Lathe(60, .12f, (0, 2.1f), (1.68f, 2.1f), (1.72f, 2.5f), (1.6f, 2.95f), (1.25f, 3.25f),
            (.7f, 3.38f), (0, 3.42f)).Size(1, 1, .58f).Felt(felt, .6f), Lathe(60, .02f, (0, 2.15f), (1.72f, 2.15f), (1.76f, 2.42f),
            (0, 2.42f)).Size(1, 1, .58f).Felt(band, .6f),
            Egg(.16f, .13f, .06f, 18).Move(1.1f, 2.3f, .82f).Felt(band, .6f),
            Egg(.16f, .13f, .06f, 18).Move(1.4f, 2.3f, .7f).Felt(band, .6f));
        return s;
    }

    /// <summary>Two places side by side, and where he is: hit at the first one, or up again at the second.</summary>
    static Solid NextDoor()
    {
        var s = Box(2.4f, .2f, .1f, .01f).Move(0, -.16f, .02f).Paint(Walnut).Put(Placards.Bang(), -.72f, .16f, .95f).Put(MissingHat.Suspect(), -.72f, .14f, .6f);
        // below the counter to the next place
        for (int i = 0; i < 7; i++) s.Add(Disc(.04f, .08f, .004f, 12).Move(-.66f + i * .18f, -.28f - .12f * MathF.Sin(i * MathF.PI / 6), 0).Paint(Placards.RedPen));
        return s.Put(Placards.Arrow(Placards.RedPen).Turn(0, 0, 90), .62f, -.22f, .45f).Put(MissingHat.Suspect(), .62f, .18f, .72f).Put(Placards.Sight(Placards.RedPen), .62f, .2f, .9f)
            .Put(Placards.Tick(), 1.04f, .26f, .7f);
    }

    /// <summary>A hat on its peg.</summary>
    static Solid Peg(int kind)
    {
        var s = kind switch
        {
            0 => Lathe(22, .02f, (0, 0), (.24f, 0), (.24f, .03f), (.15f, .04f), (.14f, .17f), (0, .18f)).Paint("#e0c27c")
                .Add(Band(.13f, .155f, .05f, .09f).Felt("#7d98a3")),
            1 => Lathe(22, .02f, (0, 0), (.12f, 0), (.09f, .2f), (0, .21f)).Felt("#d8483f", .5f)
                .Add(Tube(.01f, .01f, 5, 1, P(0, .21f, 0), P(.1f, .18f, .05f), P(.13f, .06f, .06f)).Paint(Ink)),
            2 => Lathe(22, .02f, (0, 0), (.16f, 0), (.16f, .1f), (.11f, .17f), (0, .19f)).Felt("#3d9a57", .5f)
                .Add(Egg(.12f, .02f, .09f, 12).Move(0, .01f, .16f).Felt("#3d9a57", .5f)),
            3 => Egg(.16f, .15f, .16f, 18).Move(0, .06f, 0).Felt("#f08a3c", .6f)
                .Add(Ringlet(.155f, .035f, 22, 6).Turn(0, 90).Felt(Cream, .6f), Ball(.05f, 12).Move(0, .23f, 0).Felt(Cream, .6f)),
            4 => Lathe(22, .02f, (0, 0), (.27f, -.03f), (.27f, 0), (.15f, .05f), (.1f, .15f), (0, .17f)).Felt("#8a5cc2", .5f)
                .Add(Egg(.06f, .05f, .05f, 10).Move(.1f, .07f, .12f).Felt("#e3b3b0", .5f)),
            _ => Lathe(22, .02f, (0, 0), (.13f, 0), (.13f, .12f), (.2f, .2f), (.15f, .28f), (0, .3f)).Felt(Cream, .6f),
        };
        return s.Add(Limb(P(0, .02f, -.12f), P(0, .04f, .04f), .02f, .02f, 8).Metal(Brass));
    }

    /// <summary>Two round boxes on each other, placed by the ground; each is .34 high.</summary>
    static Toy HatBoxes()
    {
        var s = new Solid();
        for (int i = 0; i < 2; i++)
        {
            float r = .42f - i * .06f;
            s.Add(Lathe(30, .02f, (0, 0), (r, 0), (r, .26f), (0, .26f)).Paint(i == 0 ? "#9db7c4" : "#d9b9a8")
                .Add(Lathe(30, .02f, (0, .24f), (r + .03f, .24f), (r + .03f, .34f), (0, .34f)).Paint(Cream),
                Tube(.02f, .02f, 6, 1, P(-r, .3f, 0), P(-r * .7f, .3f, r * .74f), P(0, .3f, r + .04f),
                P(r * .7f, .3f, r * .74f), P(r, .3f, 0)).Paint("#a8646a")).Move(0, i * .34f, 0));
        }
        return s;
    }

    /// <summary>A till on a small table, placed by the ground. Its drawer is open, and "1" and "2" are tied to it, high above.</summary>
    static Toy Till()
    {
        var s = Box(1.1f, .07f, .7f, .02f).Move(0, .8f, 0).Wood(Plank)
            .Add(Limb(P(.45f, .8f, .2f), P(.48f, -.3f, .2f), .04f, .04f, 8).Mirror().Wood(Oak),
            Box(.66f, .4f, .44f, .06f).Move(0, 1.04f, 0).Metal("#b9a06a", .3f),
            Box(.5f, .2f, .1f, .03f).Turn(0, -20).Move(0, 1.32f, -.04f).Metal("#b9a06a", .3f),
            Box(.56f, .1f, .3f, .02f).Move(0, .9f, .3f).Wood(Oak), Limb(P(.33f, 1.05f, 0), P(.5f, 1.2f, .1f), .02f, .02f, 6).Metal(Steel),
            Ball(.05f, 10).Move(.5f, 1.22f, .1f).Paint(Ink));
        for (int i = 0; i < 9; i++) s.Add(Ball(.035f, 8).Move((i % 3 - 1) * .13f, 1 + i / 3 * .09f, .23f).Paint(Cream));
        return new Toy().Part("till", "", P(0, 0, 0), s).Part("1", "till", P(-.34f, 3.1f, 0)).Part("2", "till", P(.3f, 3.35f, 0));
    }

    /// <summary>The sailor, who has borrowed a hat, a beard and a patch. His own cap still shows.</summary>
    static Toy FalsePirate() => Rogues.Sailor().Add(
        Cut([new(-.3f, 1.3f), new(.3f, 1.3f), new(.27f, 1.43f), new(.1f, 1.54f), new(-.1f, 1.54f), new(-.27f, 1.43f)], .12f, .02f, .04f)
        .Turn(0, 0, 9).Move(.2f, .02f, 0).Paint(Ink), Star(.07f, .02f).Move(-.02f, 1.42f, .07f).Paint(Cream),
        Cut([new(-.115f, 1.1f), new(.115f, 1.1f), new(.08f, .99f), new(0, .9f), new(-.08f, .99f)], .13f, .02f, .03f).Paint(Ink),
        Disc(.036f, .02f, .006f, 14).Move(-.052f, 1.17f, .05f).Paint(Ink));
}
