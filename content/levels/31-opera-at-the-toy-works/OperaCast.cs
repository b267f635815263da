/*
 * Models three singers and the theatre around them: an arch, a box, a wig, a lady and a
 * handkerchief. Each singer's head has a method of its own and is built around its middle; the
 * whole figure then scales it and sets it on the body. A flag leaves out the mouth or jaw for a
 * caller who brings one that moves. Solids are put together from the origin outwards, so the order
 * of Size, Turn, Move and Mirror decides where a piece ends up. The colours are shared, also with
 * the curtain of CurtainCall.
 */
using static System.MathF;

namespace Models;

/// <summary>Who sings in levels 301 to 310: a princess, the knight who looks for her, and the dragon who only wanted to hear her. Far back, their stage is built.</summary>
public sealed class OperaCast : Chapter
{
    /// <summary>
    /// Methods that return a Solid are wrapped in a lambda, so that the result can become a Toy on
    /// its way out, as it does in Lady and BoxSeat. Arch returns a Toy and can be named directly.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("opera-princess", Kind.Thing, () => Princess()) { Finest = .34f },
        new("opera-knight", Kind.Thing, () => Knight()) { Finest = .42f },
        new("opera-dragon", Kind.Thing, () => Dragon()) { Finest = .42f },
        new("opera-arch", Kind.Hanging, Arch) { Finest = .36f },
        new("opera-box", Kind.Hanging, BoxSeat) { Finest = .4f },
        new("opera-wig", Kind.Hanging, () => Wig()) { Finest = .24f },
        new("opera-lady", Kind.Hanging, Lady) { Finest = .3f },
        new("opera-hanky", Kind.Hanging, Hanky) { Finest = .36f },
    ];

    /// <summary>
    /// Velvet and Fold also colour the curtain of CurtainCall, so a change here is seen there too.
    /// </summary>
    internal const string Wool = "#f4ebe6", Fleece = "#e4d5d2", Gown = "#dd9fb3", Frill = "#f3d3da", Skin = "#8a6368", Muzzle = "#d8b9ae",
        Cape = "#5874a8", Plume = "#e2b45c",
        Scale = "#7fae76", Back = "#5c8d63", Belly = "#efe3b4", Mane = "#d98f5c", Velvet = "#a8505c", Fold = "#8f4350";

    // ---------------------------------------------------------------- the princess

    internal static Solid Crown()
    {
        var s = Band(.11f, .135f, 0, .07f).Metal(Brass);
        // The points are moved out to .122 first, which is between the band's radii of .11 and
        // .135, and then turned, so they travel around the crown. Turned first, they would all
        // stand at the front.
        for (int i = 0; i < 6; i++) s.Add(Lathe(8, 0, (0, 0), (.035f, 0), (0, .11f)).Move(0, .06f, .122f).Turn(i * 60).Metal(Brass),
            Ball(.018f, 8).Move(0, .18f, .122f).Turn(i * 60).Paint(Snow));
        return s;
    }

    /// <summary>Her head around its middle, 1.4 high with curls and crown. Who sings has a mouth of her own.</summary>
    internal static Solid PoodleHead(bool hasMouth = true)
    {
        var s = Egg(.4f, .42f, .37f, 32).Felt(Wool, .6f).Add(Egg(.21f, .16f, .26f, 24).Move(0, -.1f, .38f).Felt(Wool, .5f),
            Egg(.08f, .055f, .05f, 16).Move(0, 0, .63f).Gloss(Ink, .2f), Eyes(.165f, .09f).Move(0, .13f, .335f),
            Egg(.08f, .05f, .03f, 12).Move(.28f, -.04f, .27f).Mirror().Paint("#eeb0b4"));
        // Three lashes to a side fan outwards: the first ends at .2 and .3, the last at .32 and
        // .24.
        foreach (int x in new[] { -1, 1 })
            for (int k = 0; k < 3; k++) s.Add(Limb(P(x * (.17f + k * .035f), .225f - k * .012f, .37f),
                P(x * (.2f + k * .06f), .3f - k * .03f, .41f), .01f, .006f, 5).Paint(Ink));
        // Without this the muzzle stays closed, and the caller can put a moving mouth in the same
        // place.
        if (hasMouth) s.Add(Egg(.1f, .12f, .08f, 18).Move(0, -.26f, .49f).Paint("#6b2f42"),
            Egg(.06f, .05f, .04f, 12).Move(0, -.32f, .55f).Paint("#dc8f92"));
        // .698 is 40 degrees in radians, so nine curls close the circle. The ring is narrower in
        // depth, .19 against .25, as the head is.
        for (int i = 0; i < 9; i++) s.Add(Ball(.17f, 16).Move(.25f * Sin(i * .698f), .42f + .05f * (i % 2), .19f * Cos(i * .698f) - .03f)
            .Felt(i % 2 == 0 ? Wool : Fleece, .7f));
        // The crown is tilted around its own foot and then lifted to .8, a little below the top of
        // the curl at .85, so it sits in the wool.
        s.Add(Ball(.25f, 20).Move(0, .6f, -.03f).Felt(Wool, .7f), Crown().Turn(0, 0, -8).Move(.04f, .8f, 0));
        // The ears are chains of four balls that grow downwards from .13 to .19 and drift outwards
        // a little.
        foreach (int x in new[] { -1, 1 })
            for (int k = 0; k < 4; k++) s.Add(Ball(.13f + .02f * k, 16).Move(x * (.42f + .03f * k), .16f - .17f * k, -.05f)
                .Felt(k % 2 == 0 ? Fleece : Wool, .7f));
        return s;
    }

    /// <summary>All of her in a ball gown, 2.2 high.</summary>
    internal static Solid Princess()
    {
        var s = Lathe(34, .02f, (0, 0), (.62f, 0), (.52f, .26f), (.35f, .56f), (.15f, .88f), (0, .88f)).Felt(Gown, .5f);
        // The rows have 16, 13 and 10 frills and draw in from .6 to .34 as the gown does. 360f
        // keeps the division from being cut to whole degrees, so 13 frills still close their
        // circle.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 16 - row * 3; i++) s.Add(Egg(.13f - .02f * row, .08f, .06f, 12).Move(0, .05f + row * .27f, .6f - row * .13f)
                .Turn(i * 360f / (16 - row * 3)).Felt(Frill, .6f));
        s.Add(Egg(.2f, .26f, .16f, 20).Move(0, 1.02f, 0).Felt(Gown, .5f),
            Egg(.1f, .07f, .05f, 12).Turn(0, 0, 24).Move(.09f, .95f, .16f).Mirror().Felt("#c46a88", .5f));
        // The beads cover 1.4 radians to either side of the front, about 80 degrees, and leave the
        // nape bare. The cosine lets the string sag from 1.16 at its ends to 1.12 in the middle.
        for (int i = 0; i < 9; i++) s.Add(Ball(.028f, 8).Move(.15f * Sin((i - 4) * .35f), 1.17f - .05f * Cos((i - 4) * .35f),
            .14f * Cos((i - 4) * .35f)).Gloss(Snow, .2f));
        s.Add(Tube(.06f, .05f, 10, 1, P(.17f, 1.12f, .02f), P(.36f, 1, .14f), P(.52f, 1.14f, .24f)).Mirror().Felt(Wool, .6f),
            Ball(.1f, 14).Move(.47f, 1.1f, .22f).Mirror().Felt(Wool, .7f));
        // Scaled before it is moved: the other way round the height of 1.54 would shrink as well,
        // to about 1.02, and the head would sink into her chest.
        return s.Add(PoodleHead().Size(.66f).Move(0, 1.54f, .05f));
    }

    // ---------------------------------------------------------------- the knight

    /// <summary>His head around its middle, with tusks and a tin helmet, 1.3 high.</summary>
    internal static Solid WalrusHead(bool hasMouth = true)
    {
        var s = Ball(.5f, 34).Paint(Skin).Add(Ball(.23f, 22).Move(.18f, -.18f, .39f).Mirror().Paint(Muzzle),
            Egg(.12f, .075f, .07f, 14).Move(0, -.02f, .55f).Paint(Ink), Eyes(.19f, .095f).Move(0, .14f, .43f),
            Limb(P(.14f, -.3f, .5f), P(.19f, -.72f, .54f), .062f, .025f, 12).Mirror().Gloss(Cream, .3f));
        // The whiskers start .06 apart and end .12 apart, so they spread. Mirror makes six of
        // three.
        for (int i = -1; i <= 1; i++) s.Add(Limb(P(.28f, -.18f + i * .06f, .58f), P(.56f, -.18f + i * .12f, .52f), .012f, .008f, 6).Mirror()
            .Paint(Ink));
        if (hasMouth) s.Add(Egg(.1f, .06f, .06f, 14).Move(0, -.4f, .4f).Paint("#5b2f40"));
        // The shell and its brass band get the same tilt of -6, or they would come apart.
        s.Add(Lathe(34, .02f, (0, .2f), (.53f, .2f), (.5f, .4f), (.34f, .58f), (0, .64f)).Turn(0, -6).Metal(Tin),
            Band(.5f, .56f, .2f, .28f).Turn(0, -6).Metal(Brass));
        // The feathers go from front to back over the helmet and lean from 52 to -92 degrees. The
        // sine lifts the middle ones: .74 in front, .8 at the top and .71 behind. Turn takes
        // degrees, but Sin takes radians.
        for (int i = 0; i < 7; i++) s.Add(Egg(.07f, .16f + .03f * Sin(i * .5f), .1f, 14).Turn(0, 52 - i * 24)
            .Move(0, .68f + .12f * Sin(.5f + i * .4f), .26f - i * .1f).Felt(Plume, .7f));
        return s;
    }

    /// <summary>All of him with cape and wooden sword, 2 high.</summary>
    internal static Solid Knight()
    {
        // The arms are drawn one by one, as only the one at negative x is raised. Its hand ends at
        // 1.14, and the blade, 1 long around 1.66, starts at 1.16, so arm and sword have to be
        // moved together.
        var s = Egg(.46f, .54f, .38f, 30).Move(0, .56f, 0).Paint(Skin).Add(Egg(.36f, .38f, .14f, 26).Move(0, .6f, .28f).Metal(Tin),
            Star(.11f, .04f).Move(0, .64f, .43f).Metal(Brass),
            Cut([new(-.3f, 1.02f), new(.3f, 1.02f), new(.62f, .06f), new(.3f, .0f), new(0, .06f),
            new(-.3f, 0), new(-.62f, .06f)], .05f, .015f, .05f).Move(0, 0, -.34f).Felt(Cape, .5f),
            Egg(.2f, .09f, .26f, 18).Move(.2f, .08f, .2f).Mirror().Paint(Skin), Tube(.13f, .08f, 12, 1, P(.38f, .84f, .06f),
            P(.6f, .66f, .2f), P(.56f, .5f, .36f)).Paint(Skin),
            Tube(.13f, .08f, 12, 1, P(-.38f, .84f, .06f), P(-.66f, .9f, .16f), P(-.76f, 1.14f, .24f)).Paint(Skin),
            Box(.1f, 1, .04f, .015f).Move(-.78f, 1.66f, .26f).Wood(Plank),
            Box(.36f, .08f, .08f, .02f).Move(-.78f, 1.2f, .26f).Wood(Walnut));
        return s.Add(WalrusHead().Size(.78f).Move(0, 1.34f, .06f));
    }

    // ---------------------------------------------------------------- the dragon

    /// <summary>His head around its middle, 1.5 high with horns, and below it the jaw, unless that moves.</summary>
    internal static Solid DragonHead(bool hasJaw = true)
    {
        var s = Egg(.5f, .44f, .46f, 34).Felt(Scale, .5f).Add(Egg(.36f, .2f, .42f, 28).Move(0, -.08f, .46f).Felt(Scale, .5f),
            Egg(.09f, .08f, .08f, 14).Move(.16f, .06f, .78f).Mirror().Felt(Back, .5f),
            Egg(.035f, .03f, .02f, 10).Move(.17f, .07f, .855f).Mirror().Paint(Ink),
            Egg(.2f, .2f, .16f, 20).Move(.2f, .34f, .2f).Mirror().Felt(Scale, .5f), Eyes(.2f, .135f).Move(0, .36f, .3f),
            Egg(.09f, .06f, .04f, 12).Move(.4f, .02f, .3f).Mirror().Paint("#e2a37e"),
            Tube(.07f, .02f, 12, 1, P(.26f, .46f, -.06f), P(.36f, .74f, -.14f), P(.3f, .96f, -.1f)).Mirror().Gloss(Cream, .3f),
            Egg(.1f, .24f, .05f, 16).Turn(0, 0, -62).Move(.56f, .22f, -.06f).Mirror().Felt(Back, .5f));
        // Thirteen tips at 27.7 degrees close the circle behind the head. They alternate between
        // two depths, so that neighbours that overlap don't lie in one plane.
        for (int i = 0; i < 13; i++) s.Add(Cut([new(-.12f, .4f), new(.12f, .4f), new(0, .84f)], .03f, .008f, .02f).Turn(0, 0, i * 27.7f)
            .Move(0, 0, -.2f - .03f * (i % 2)).Felt(i % 2 == 0 ? Mane : "#ecc08a", .5f));
        return hasJaw ? s.Add(Jaw()) : s;
    }

    /// <summary>
    /// Made in the head's own coordinates, so a jaw that moves fits without a shift as long as it
    /// is scaled like the head.
    /// </summary>
    internal static Solid Jaw() => Egg(.31f, .1f, .4f, 24).Move(0, -.24f, .36f).Felt(Belly, .5f)
        .Add(Lathe(8, 0, (0, 0), (.035f, 0), (0, .1f)).Move(.2f, -.18f, .62f).Mirror().Gloss(Snow, .3f));

    /// <summary>All of him as he sits, 2.1 high.</summary>
    internal static Solid Dragon()
    {
        // The tail ends at .98 and .7, and the spike is set at .98 and .72 to sit on its tip.
        // Whoever bends the tail has to take the spike along.
        var s = Egg(.44f, .54f, .4f, 30).Move(0, .54f, 0).Felt(Scale, .5f)
            .Add(Egg(.32f, .42f, .14f, 24).Move(0, .52f, .3f).Felt(Belly, .5f),
            Egg(.17f, .1f, .26f, 18).Move(.27f, .09f, .26f).Mirror().Felt(Back, .5f),
            Tube(.2f, .05f, 14, 1, P(.1f, .26f, -.3f), P(.62f, .16f, -.3f), P(.96f, .34f, -.1f), P(.98f, .7f, 0)).Felt(Scale, .5f),
            Spike().Move(.98f, .72f, 0),
            Tube(.09f, .06f, 10, 1, P(.34f, .78f, .12f), P(.42f, .6f, .36f), P(.2f, .62f, .46f)).Mirror().Felt(Scale, .5f));
        s.Add(Wing().Move(.28f, .86f, -.26f).Mirror());
        return s.Add(DragonHead().Size(.74f).Move(0, 1.32f, .1f));
    }

    /// <summary>One of those along his back.</summary>
    internal static Solid Spike() => Cut([new(-.14f, 0), new(.14f, 0), new(0, .26f)], .04f, .01f, .02f).Felt(Mane, .5f);

    /// <summary>A paper wing to the right of its shoulder, 1.2 long.</summary>
    internal static Solid Wing()
    {
        // The shoulder is at x = 0, so that the wing can be moved to the back first and mirrored
        // there; it also turns around that point.
        var s = Cut([new(0, -.1f), new(.3f, -.26f), new(.42f, -.1f), new(.66f, -.2f), new(.78f, .04f), new(1.04f, .02f), new(1.2f, .52f),
            new(.5f, .46f), new(0, .14f)], .03f, .008f, .02f).Felt(Mane, .5f);
        // The ribs end at three corners of the outline above, repeated here by hand, and lie at
        // .03, before the paper.
        foreach (var end in new[] { P(.42f, -.1f, .03f), P(.78f, .04f, .03f), P(1.2f, .52f, .03f) }) s.Add(Limb(P(0, .06f, .03f), end, .03f, .014f, 6).Felt(Back, .5f));
        return s;
    }

    // ---------------------------------------------------------------- the house

    /// <summary>The stage that is built behind the works, 24 wide and 20 high: a bare arch, half a "curtain", and "lamps". It is placed by its floor.</summary>
    static Toy Arch()
    {
        var s = Box(4.9f, .3f, 1, .04f).Move(0, -.15f, 0).Wood("#b98d62")
            .Add(Box(.44f, 3.5f, .4f, .05f).Move(2.1f, 1.75f, 0).Mirror().Paint("#e9d8b4"),
            Box(.6f, .2f, .54f, .04f).Move(2.1f, .1f, 0).Mirror().Metal(Brass),
            Box(.6f, .2f, .54f, .04f).Move(2.1f, 3.4f, 0).Mirror().Metal(Brass));
        // The outer curve goes from right to left and the inner one comes back from left to right,
        // so the outline closes without crossing itself. At the top they are at 4.4 and 3.8.
        Vector2[] bow = [.. Enumerable.Range(0, 21).Select(i => new Vector2(2.4f * Cos(i * PI / 20), 3.5f + .9f * Sin(i * PI / 20))),
            .. Enumerable.Range(0, 21).Select(i => new Vector2(-1.9f * Cos(i * PI / 20), 3.3f + .5f * Sin(i * PI / 20)))];
        s.Add(Cut(bow, .4f, .04f).Paint("#e9d8b4"), Disc(.42f, .2f, .04f, 30).Move(0, 4.2f, .2f).Metal(Brass),
            Face(.3f).Move(0, 4.26f, .32f));
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * 2, -.2f, 0), P(x * 2, -5, 0), .12f, .14f, 8).Wood(Oak));
        var cloth = new Solid();
        // Six folds from -1.78 to -.23 close only the left half of the opening.
        for (int i = 0; i < 6; i++) cloth.Add(Lathe(12, 0, (0, 0), (.18f, 0), (.15f, 3.5f), (0, 3.5f)).Move(-1.78f + i * .31f, .02f, -.04f)
            .Felt(i % 2 == 0 ? Velvet : Fold, .6f));
        var lamps = new Solid();
        // One loop lays both rows: eleven lamps along the floor from -2 to 2, and eleven on a
        // curve between the two edges of the bow, at 4.17 in the middle.
        for (int i = 0; i < 11; i++) lamps.Add(Ball(.1f, 12).Move(-2 + i * .4f, .06f, .54f).Glow(Lamp),
            Ball(.1f, 12).Move(2.15f * Cos(i * PI / 10), 3.45f + .72f * Sin(i * PI / 10), .26f).Glow(Lamp));
        // Curtain and lamps have the same origin as the arch, so their coordinates agree, but as
        // parts they can be moved or lit apart from it.
        return new Toy().Part("arch", "", P(0, 0, 0), s).Part("curtain", "arch", P(0, 0, 0), cloth)
            .Part("lamps", "arch", P(0, 0, 0), lamps);
    }

    /// <summary>A box in the theatre, 6 wide, for somebody who stands on its floor.</summary>
    static Toy BoxSeat()
    {
        // The floor is .1 thick around -.05, so its top is at 0, where somebody's feet go. The
        // post runs down to -9.
        var s = Box(1.2f, .1f, .8f, .03f).Move(0, -.05f, 0).Wood(Oak).Add(Box(1.3f, .5f, .08f, .03f).Move(0, .2f, .42f).Paint("#e9d8b4"),
            Box(1.4f, .08f, .16f, .03f).Move(0, .47f, .43f).Felt(Velvet, .6f), Disc(.13f, .04f, .01f, 20).Move(0, .2f, .48f).Metal(Brass),
            Lathe(20, .03f, (0, -.75f), (.06f, -.72f), (.3f, -.4f), (.58f, -.1f), (0, -.08f)).Size(1, 1, .7f).Paint("#e9d8b4"),
            Limb(P(0, -.5f, -.2f), P(0, -9, -.2f), .13f, .15f, 10).Paint("#d9c59f"));
        for (int i = 0; i < 5; i++) s.Add(Egg(.14f, .1f, .04f, 12).Move(-.52f + i * .26f, .4f, .47f).Felt(i % 2 == 0 ? Velvet : Fold, .6f));
        return s;
    }

    /// <summary>A wig with long curls on both sides, placed by the head's crown.</summary>
    internal static Solid Wig()
    {
        const string hair = "#b9683f", light = "#d08a58";
        var s = Egg(.36f, .24f, .3f, 12).Move(0, .04f, -.04f).Felt(hair, .7f);
        foreach (int x in new[] { -1, 1 })
        {
            // Three rolls to a side lean outwards by 16, 36 and 56 degrees. The square lets them
            // fall faster the farther out they are: .25, .205 and .07.
            for (int i = 0; i < 3; i++) s.Add(Egg(.17f, .075f, .12f, 7).Turn(0, 0, -x * (16 + i * 20))
                .Move(x * (.12f + i * .11f), .25f - i * i * .045f, .12f).Felt(i % 2 == 0 ? light : hair, .7f));
            // Seven curls hang from .02 to -.79 and shrink from .13 to .088. The small sideways
            // step for odd ones keeps the chain from looking like a rod.
            for (int k = 0; k < 7; k++) s.Add(Egg(.13f - .007f * k, .085f, .13f, 7).Turn(0, 0, x * 24)
                .Move(x * (.41f + .02f * (k % 2)), .02f - k * .135f, .04f).Felt(k % 2 == 0 ? hair : light, .7f));
        }
        return s;
    }

    /// <summary>A lady of the chorus, who is small and far away.</summary>
    static Toy Lady() => Lathe(12, 0, (0, 0), (.3f, 0), (.1f, .5f), (0, .52f)).Felt("#8f7fb8", .5f)
        .Add(Ball(.16f, 10).Move(0, .66f, 0).Felt("#eed3b8", .5f), Ball(.15f, 10).Move(0, .78f, -.06f).Felt("#a5623f", .6f),
        Ball(.09f, 8).Move(0, .94f, -.06f).Felt("#a5623f", .6f), Ball(.022f, 5).Move(.055f, .68f, .15f).Mirror().Paint(Ink),
        Limb(P(.1f, .42f, 0), P(.26f, .62f, .06f), .035f, .03f, 5).Mirror().Felt("#eed3b8", .5f));

    /// <summary>
    /// The upper corner is at the height of 0 and the rest hangs below it, so it is placed by the
    /// point where it is held.
    /// </summary>
    static Toy Hanky() => Cut([new(-.02f, 0), new(.2f, -.12f), new(.16f, -.34f), new(0, -.26f),
        new(-.16f, -.36f), new(-.18f, -.1f)], .02f, .005f, .02f).Felt(Snow, .4f);
}
