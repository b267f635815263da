using static System.MathF;

namespace Models;

/// <summary>Levels 307 to 309: the dragon has only wanted to hear her, a mask laughs and weeps about it, and a good fairy is late.</summary>
public sealed class OperaYard : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("pole-dragon", Kind.Thing, PoleDragon) { Finest = .5f },
        new("mask-laughs", Kind.Hanging, () => Mask(false)) { Finest = .5f },
        new("mask-weeps", Kind.Hanging, () => Mask(true)) { Finest = .5f },
        new("stuck-fairy", Kind.Thing, Fairy) { Finest = .5f },
    ];

    // ---------------------------------------------------------------- 307: a wave runs through the dragon

    /// <summary>
    /// A paper dragon on poles, with the princess on his head. "1" to "6" ride on his back, from head to tail, "7" stands on his tongue, "8" cranks behind his tail and "9" to "11" are on the
    /// wall below him. He stands on the ground, 27 wide and 22 high.
    /// </summary>
    static Toy PoleDragon()
    {
        var s = Box(3.5f, .84f, .3f, .04f).Move(.46f, .42f, .3f).Paint("#c9b698")
            .Add(Box(3.6f, .08f, .44f, .03f).Move(.46f, .88f, .3f).Paint("#e0d2b6"));
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 8; i++) s.Add(Box(.38f, .15f, .03f, .012f)
                .Move(-1.04f + i * .42f + row % 2 * .12f, .14f + row * .19f, .455f).Paint((i + row) % 3 == 0 ? "#bfa98a" : "#d3c2a5"));
        // the crank that makes the wave
        s.Add(Box(.5f, .5f, .4f, .05f).Move(2.36f, .25f, .1f).Wood(Oak),
            Limb(P(2.3f, .5f, .1f), P(2.1f, 2, .05f), .03f, .03f, 8).Metal(Brass));
        var toy = new Toy().Part("yard", "", P(0, 0, 0), s).Part("crank", "yard", P(2.36f, .5f, .34f),
            Disc(.24f, .07f, .02f, 24).Wood(Walnut), Limb(P(.16f, 0, 0), P(.16f, 0, .22f), .03f, .03f, 8).Metal(Brass));
        for (int i = 0; i < 6; i++)
        {
            float size = .44f - .035f * i;
            var part = Egg(size * 1.02f, size, size * .9f, 28).Felt(i % 2 == 0 ? OperaCast.Scale : "#92bd86", .5f)
                .Add(Egg(size * .8f, size * .5f, size * .6f, 20).Move(0, -size * .52f, size * .36f).Felt(OperaCast.Belly, .5f),
                Limb(P(0, -size, 0), P(0, -5, 0), .035f, .035f, 8).Wood(Plank),
                Lid(size * .8f, .05f, 22).Move(0, size + .02f, 0).Wood(Plank));
            for (int k = 0; k < 6; k++) part.Add(Egg(.09f, .06f, .02f, 10).Move(size * .7f * Sin((k - 2.5f) * .5f), -.02f + .1f * (k % 2),
                size * .9f * Cos((k - 2.5f) * .5f)).Felt(OperaCast.Back, .5f));
            foreach (int x in new[] { -1, 1 }) part.Add(Cut([new(-.1f, 0), new(.1f, 0), new(0, .22f)], .03f, .008f, .02f)
                .Turn(0, 0, -x * 60).Move(x * size * .86f, size * .5f, 0).Felt(OperaCast.Mane, .5f));
            toy.Part($"ring{i + 1}", "yard", P(-.86f + i * .56f, 2.3f - .02f * i, 0), part)
                .Part($"{i + 1}", $"ring{i + 1}", P(0, size + .34f, 0));
        }
        toy.Part("tail", "ring6", P(.2f, 0, 0),
            Tube(.14f, .04f, 12, 1, P(0, 0, 0), P(.28f, .1f, 0), P(.42f, .36f, 0)).Felt(OperaCast.Scale, .5f),
            Cut([new(-.13f, 0), new(.13f, 0), new(0, .28f)], .04f, .01f, .02f).Turn(0, 0, -14).Move(.43f, .36f, 0)
            .Felt(OperaCast.Mane, .5f));
        toy.Part("head", "yard", P(-1.62f, 2.42f, .34f), OperaCast.DragonHead(hasJaw: false).Size(1.28f),
            Limb(P(0, -.5f, -.1f), P(0, -5, -.1f), .045f, .045f, 8).Wood(Plank),
            Egg(.42f, .26f, .3f, 24).Move(0, -.3f, .2f).Paint("#7d3c42"))
            .Part("jaw", "head", P(0, -.24f, .1f), OperaCast.Jaw().Move(0, .24f, 0).Size(1.28f))
            .Part("7", "jaw", P(0, -.02f, .62f), Egg(.22f, .03f, .26f, 18).Paint("#dc8f92"));
        toy.Part("princess", "head", P(0, .5f, -.06f), OperaCast.Princess().Size(.6f));
        // he notes what she sings
        toy.Part("notes", "head", P(.62f, 1.5f, .1f), Note(0, 0), Note(.34f, .22f));
        toy.Part("8", "yard", P(2.28f, 0, .74f));
        for (int i = 0; i < 3; i++) toy.Part($"{i + 9}", "yard", P(-.62f + i * 1.06f, .92f, .3f));
        return toy;
    }

    static Solid Note(float x, float y) => Egg(.09f, .065f, .03f, 14).Turn(0, 0, 20)
        .Add(Limb(P(.08f, 0, 0), P(.08f, .3f, 0), .015f, .015f, 6), Limb(P(.08f, .3f, 0), P(.18f, .2f, 0), .02f, .012f, 6)).Move(x, y, 0)
        .Paint("#4c5578");

    // ---------------------------------------------------------------- 308: a mouth that closes

    /// <summary>
    /// A mask 24 wide and 17 high that laughs, or weeps, and three rows in its mouth, "1" to "3" from above. "lid1" to "lid3" close it, from above or from below. It is placed by the middle of its
    /// mouth.
    /// </summary>
    static Toy Mask(bool weeps)
    {
        const float wide = 1.86f, low = -.86f, high = .84f;
        int up = weeps ? -1 : 1;
        // half a face; its mouth is a smile, or one that stands on its head
        Vector2[] lips = [.. Enumerable.Range(0, 13).Select(i => i / 12f)
            .Select(t => new Vector2(wide * Sin(t * PI / 2), up * (low + (high - .16f - low) * (1 - Cos(t * PI / 2)) * .8f)))];
        Vector2[] edge = [new(wide * .97f, up * (high - .06f)), new(wide * .5f, up * high), new(0, up * (high + .02f))];
        float top = 2.05f, chin = -1.5f;
        Vector2[] face = [.. Enumerable.Range(0, 25).Select(i => i * PI / 24)
            .Select(a => new Vector2(2.42f * Pow(Max(0, Sin(a)), .6f), (top + chin) / 2 + (top - chin) / 2 * Sign(Cos(a))
            * Pow(Abs(Cos(a)), .8f)))];
        Vector2[] inner = [.. lips, .. edge];       // from the lip that is curved to the one that is flat
        if (weeps) Array.Reverse(inner);
        string colour = weeps ? "#b9c9dd" : "#f2dfb4", dark = weeps ? "#8fa3c0" : "#dcbf86";
        var s = Cut([.. face, .. inner], .16f, .04f).Mirror().Paint(colour);
        Vector3[] rim = [.. inner.Select(p => P(p.X, p.Y, .1f))];
        s.Add(Tube(.07f, .07f, 10, 1, [.. rim, .. rim.Reverse().Skip(1).Select(p => P(-p.X, p.Y, p.Z))])
            .Gloss(weeps ? "#6f86ad" : "#c9695a", .3f));
        foreach (int x in new[] { -1, 1 })
        {
            // eyes that are pressed together
            s.Add(Tube(.06f, .06f, 10, 1, [.. Enumerable.Range(0, 9).Select(i => (i - 4) / 4f)
                .Select(t => P(x * 1.02f + t * .36f, 1.36f + (weeps ? .14f * t * t : -.2f * t * t) + (weeps ? 0 : .1f), .1f))]).Paint(Ink),
                Egg(.42f, .07f, .06f, 18).Turn(0, 0, weeps ? -x * 24 : x * 10).Move(x * 1.02f, 1.74f, .1f).Felt(dark, .5f),
                Limb(P(x * 1.7f, -.8f, -.1f), P(x * 1.8f, -6, -.1f), .09f, .1f, 10).Wood(Oak));
            if (weeps) s.Add(Egg(.1f, .17f, .05f, 16).Move(x * 1.5f, 1.02f, .11f).Gloss("#5f9fd0", .1f),
                Egg(.07f, .12f, .05f, 14).Move(x * 2, .3f, .11f).Gloss("#5f9fd0", .1f));
            else s.Add(Egg(.2f, .13f, .05f, 18).Move(x * 1.98f, .98f, .07f).Paint("#e7a58c"));
        }
        s.Add(Egg(.2f, .16f, .14f, 20).Move(0, 1.16f, .12f).Paint(dark));
        for (int i = 0; i < 3; i++) s.Add(Limb(P(-2.1f, -.62f + i * .52f, -.4f), P(2.1f, -.62f + i * .52f, -.4f), .02f, .02f, 6)
            .Metal(Brass));
        var toy = new Toy().Part("mask", "", P(0, 0, 0), s);
        for (int i = 0; i < 3; i++)
        {
            var slat = Box(wide * 2 - .02f, .6f, .04f, .012f).Paint(weeps ? "#5f78ad" : "#4fa39c");
            for (int k = 0; k < 8; k++) slat.Add(Box(.03f, .56f, .02f, .005f).Move(-1.62f + k * .463f, 0, .02f).Paint(dark));
            slat.Add(Placards.Arrow(Cream).Size(.66f, 1.3f, 1).Turn(0, 0, -up * 90).Move(0, -up * .04f, .01f));
            // who vanishes first
            toy.On("mask", Placards.Digit(weeps ? 3 - i : i + 1).Size(.62f).Move(-2.08f + .2f * MathF.Pow(weeps ? 2 - i : i, 1.6f), .36f - i * .52f, .1f));
            toy.Part($"lid{i + 1}", "mask", P(0, up * 1.16f, -.12f - .045f * i), slat)
                .Part($"{i + 1}", "mask", P(0, .44f - i * .52f, -.44f));
        }
        return toy;
    }

    // ---------------------------------------------------------------- 309: the good fairy gets stuck

    /// <summary>
    /// A bear with wings on a "cloud", which two ropes let down from one painted cloud to the next. "1" to "6" fly around it, "7" to "10" are on the floors of a tower from above, the lowest one behind a
    /// "shutter", and "11" and "12" stand at the ropes. It stands on the ground, 26 wide.
    /// </summary>
    static Toy Fairy()
    {
        const float tower = 1.92f;
        float[] stops = [2.1f, 1.42f, .82f];
        var s = Box(.94f, 3.6f, .5f, .03f).Move(tower, 1.8f, -.36f).Paint("#cfc4b8")
            .Add(Cut([new(-.7f, 0), new(.7f, 0), new(0, .7f)], .9f, .03f).Move(tower, 3.6f, -.2f).Paint("#b5503f"));
        for (int i = 0; i < 4; i++)
        {
            float y = 2.9f - i * .68f;
            s.Add(Box(1.1f, .08f, .7f, .02f).Move(tower, y - .04f, 0).Wood(Plank),
                Disc(.28f, .04f, .01f, 26).Move(tower, y + .3f, -.1f).Paint("#6d5a66"),
                Ringlet(.29f, .03f, 26, 6).Move(tower, y + .3f, -.07f).Wood(Walnut));
        }
        // where he will get stuck
        s.Add(Box(2.6f, 4.2f, .06f, .02f).Move(-.62f, 2.1f, -.7f).Paint("#a9cbe0"), Box(2.7f, .08f, .1f, .02f).Move(-.62f, 4.2f, -.68f).Wood(Plank));
        foreach (var (i, y) in stops.Index())
        {
            for (int k = 0; k < 5; k++) s.Add(Egg(.3f, .2f + .08f * (k % 2), .03f, 22).Move(-.62f + (k - 2) * .3f, y, -.66f).Paint(Snow));
            s.Add(Placards.Digit(i + 1).Size(.66f, .66f, 1).Move(-.62f, y + .02f, -.62f),
                Placards.Arrow("#3f6f9c").Size(.62f, .9f, 1).Turn(0, 0, -90).Move(-1.62f, y + .3f, -.64f).Add(Placards.Arrow("#3f6f9c").Size(.62f, .9f, 1).Turn(0, 0, -90).Move(.38f, y + .3f, -.64f)));
        }
        foreach (int x in new[] { -1, 1 })
        {
            float at = x < 0 ? -2.16f : .92f;
            for (int k = 0; k < 3; k++) s.Add(Ringlet(.2f, .03f, 18, 6).Turn(0, 90).Move(at, .03f + k * .05f, .6f).Felt("#b59a78"));
            s.Add(Limb(P(at, .1f, .56f), P(x < 0 ? -1.9f : .5f, 6, 0), .014f, .014f, 5).Felt("#b59a78"));
        }
        var toy = new Toy().Part("tower", "", P(0, 0, 0), s);
        var cloud = new Solid();
        for (int i = 0; i < 9; i++) cloud.Add(Egg(.36f + .05f * (i % 3), .25f + .05f * (i % 2), .34f, 20)
            .Move((i - 4) * .2f, -.16f + .07f * Sin(i * 1.9f), .1f * Cos(i * 2.2f)).Felt(i % 2 == 0 ? "#f4f1f5" : "#e1e3ee", .6f));
        foreach (int x in new[] { -1, 1 }) cloud.Add(Limb(P(x * .8f, 0, 0), P(x * .92f, 7, 0), .02f, .02f, 6).Felt("#a5845f"));
        // somebody had to do it
        cloud.Add(Lathe(30, .02f, (0, 0), (.62f, .02f), (.34f, .3f), (0, .34f)).Felt("#c9b3dc", .5f),
            Egg(.34f, .42f, .3f, 26).Move(0, .52f, 0).Felt("#a67c58", .6f),
            Egg(.3f, .3f, .12f, 22).Move(0, .5f, .22f).Felt("#c9b3dc", .5f), Ball(.34f, 28).Move(0, 1.1f, .06f).Felt("#a67c58", .6f),
            Egg(.17f, .13f, .13f, 18).Move(0, 1.02f, .36f).Felt("#dcbf9c", .5f),
            Egg(.06f, .045f, .04f, 12).Move(0, 1.1f, .48f).Gloss(Ink, .2f), Eyes(.13f, .065f).Move(0, 1.2f, .34f),
            Tube(.05f, .015f, 10, 1, P(0, 1, .5f), P(.16f, .96f, .48f), P(.28f, 1.04f, .42f)).Mirror().Felt("#5a4030", .6f),
            Disc(.11f, .05f, .02f, 18).Move(.26f, 1.38f, .02f).Mirror().Felt("#a67c58", .6f),
            OperaCast.Crown().Size(.9f).Move(0, 1.4f, .06f),
            Egg(.46f, .24f, .03f, 20).Turn(0, 0, 36).Move(.6f, 1.02f, -.2f).Mirror().Felt("#e58fb4", .4f),
            Egg(.32f, .16f, .03f, 18).Turn(0, 0, -20).Move(.54f, .58f, -.2f).Mirror().Felt("#b48fd6", .4f));
        toy.Part("cloud", "tower", P(-.62f, 3.4f, .1f), cloud)
            .Part("wand", "cloud", P(.34f, .66f, .2f),
            Tube(.09f, .07f, 10, 1, P(0, 0, 0), P(.2f, .06f, .1f), P(.3f, .24f, .14f)).Felt("#a67c58", .6f),
            Limb(P(.3f, .2f, .16f), P(.44f, .72f, .18f), .02f, .02f, 6).Wood(Cream), Star(.14f, .04f).Move(.45f, .78f, .18f).Glow(Lamp));
        (float X, float Y)[] air = [(-1.16f, 1.1f), (-1.4f, .6f), (-1.24f, .02f), (1.24f, .02f), (1.4f, .6f), (1.16f, 1.1f)];
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "cloud", P(air[i].X, air[i].Y, .1f));
        for (int i = 0; i < 4; i++) toy.Part($"{i + 7}", "tower", P(tower, 2.91f - i * .68f, .12f));
        toy.Part("shutter", "tower", P(tower - .4f, .87f, .44f), Box(.84f, .6f, .04f, .015f).Move(.42f, .3f, 0).Wood("#86adab"),
            Box(.7f, .04f, .02f, .005f).Move(.42f, .16f, .03f).Wood("#6f9795"),
            Box(.7f, .04f, .02f, .005f).Move(.42f, .44f, .03f).Wood("#6f9795"));
        return toy.Part("11", "tower", P(-2.16f, 0, 1.02f)).Part("12", "tower", P(.92f, 0, 1.02f));
    }
}
