using static System.MathF;

namespace Models;

/// <summary>Levels 291 to 294: a hill yawns, and the fair walks in. A torch, bats who have overslept, and a nose like a star; a red thread leads on.</summary>
public sealed class SwallowedHill : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("yawning-hill", Kind.Hanging, YawningHill) { Finest = .56f },
        new("cave-lantern", Kind.Hanging, Lantern) { Finest = .5f },
        new("cave-stone", Kind.Thing, Stone) { Finest = .5f, Look = Look.Revue },
        new("torch-hunt", Kind.Hanging, TorchHunt) { Finest = .5f, Look = Look.Revue },
        new("bat-cave", Kind.Hanging, BatCave) { Finest = .46f, Look = Look.Revue },
        new("bat-cloak", Kind.Hanging, BatCloak) { Finest = .4f, Look = Look.Revue },
        new("night-slippers", Kind.Hanging, Slippers) { Finest = .4f, Look = Look.Revue },
        new("star-nose", Kind.Hanging, StarNose) { Finest = .56f, Look = Look.Revue },
        new("pit-cart", Kind.Hanging, PitCart) { Finest = .5f, Look = Look.Revue },
        new("maze-corner", Kind.Hanging, MazeCorner) { Finest = .36f, Look = Look.Revue },
    ];

    internal const string Wool = "#b8433b", Rock = "#a79c94", DarkRock = "#857b7a";

    /// <summary>The thread that somebody has laid, so that all of us find out again.</summary>
    internal static Solid Thread(params Vector3[] way) => Tube(.028f, .028f, 7, 1, way).Felt(Wool, .7f);

    // ---------------------------------------------------------------- 291: it yawns

    /// <summary>
    /// A hill with a mouth like a barn door. Behind its teeth, which it hasn't got, hangs a long pendulum with "1" to "8"; "9" to "13" lie on its tongue, and "nostril" is the left one.
    /// It stands on the ground.
    /// </summary>
    static Toy YawningHill()
    {
        const string grass = "#93b07c", deep = "#7b9b69", gum = "#cf9096", pink = "#e59aa5";
        var rim = new HoleRim(new(0, 1.84f), new(1.8f, 1.32f), new(0, 1.1f), new(2.85f, 3.5f), 1.15f, .66f);
        var s = rim.Skin(76).Felt(grass, .8f).Add(rim.Lips(.1f).Felt(gum, .6f));
        // moss, daisies, and a little wood for hair
        for (int i = 0; i < 26; i++)
        {
            float a = i * 137.5f % 230 - 115, o = .3f + .08f * (i * 5 % 7);
            s.Add(Egg(.2f + .03f * (i % 4), .11f, .06f, 12).Move(rim.At(a, o)).Felt(deep, .8f));
            if (i % 2 == 0) s.Add(Ball(.045f, 8).Move(rim.At(a + 5, o + .06f) + P(0, .05f, .05f)).Paint(i % 4 == 0 ? Cream : "#e8d27e"));
        }
        for (int i = -4; i <= 4; i++)
        {
            var at = rim.At(i * 9.5f, .97f) + P(0, -.08f, -.12f);
            float tall = .42f + .09f * (i * i % 3);
            s.Add(Limb(at, at + P(0, .2f, 0), .035f, .03f, 6).Wood(Walnut), Lathe(12, .02f, (0, 0), (.17f, 0), (.1f, tall * .5f), (.02f, tall), (0, tall)).Move(at + P(0, .14f, 0)).Felt(i % 2 == 0 ? "#64865c" : "#74966a", .8f));
        }
        // a throat, and nobody knows how deep it is
        s.Add(new HoleRim(new(0, 1.75f), new(1.32f, .98f), new(0, 1.7f), new(2.3f, 1.95f), .42f, .8f).Skin(44).Move(0, 0, -.95f).Felt("#a9636d", .7f),
            new HoleRim(new(0, 1.72f), new(.86f, .62f), new(0, 1.7f), new(1.6f, 1.3f), .34f).Skin(36).Move(0, 0, -1.3f).Felt("#7b4354", .7f), Egg(1.3f, 1.05f, .06f, 24).Move(0, 1.7f, -1.36f).Felt("#3d2434", .7f));
        // a nose that has smelled something
        float tip = rim.At(0, .3f).Z;
        s.Add(Egg(.66f, .34f, .42f, 34).Move(0, 3.53f, tip - .08f).Felt("#a3bf8b", .8f));
        foreach (int x in new[] { -1, 1 }) s.Add(Egg(.19f, .18f, .1f, 20).Move(x * .3f, 3.47f, tip + .22f).Felt("#3f4d38", .7f), Ringlet(.19f, .05f, 22, 8).Move(x * .3f, 3.47f, tip + .25f).Felt("#a3bf8b", .8f), Egg(.34f, .2f, .1f, 18).Move(rim.At(x * 62, .42f)).Felt("#d3a195", .7f));
        var toy = new Toy().Part("hill", "", P(0, 0, 0), s, Thread(P(-1.5f, .04f, 2.9f), P(-1.1f, .05f, 2.5f), P(-1.35f, .05f, 2), P(-.7f, .06f, 1.7f), P(-.62f, .4f, 1.36f), P(-.4f, .86f, .9f), P(-.1f, .92f, .3f), P(.1f, .9f, -.5f), P(.2f, 1.3f, -1.2f)),
            Ball(.16f, 20).Move(-1.62f, .16f, 2.95f).Felt(Wool, .9f));
        foreach (int x in new[] { -1, 1 })
        {
            // an eye that is shut as tightly as it goes
            var at = rim.At(x * 25, .52f);
            var lid = Egg(.36f, .27f, .16f, 24).Felt("#a3bf8b", .8f).Add(Tube(.035f, .035f, 8, 1, [.. Enumerable.Range(0, 9).Select(i => (i - 4) / 4f).Select(q => P(q * .3f, .06f - .16f * q * q, .17f - .05f * q * q))]).Paint(Ink));
            for (int i = -1; i <= 1; i++) lid.Add(Limb(P(i * .2f, .05f - .07f * i * i, .16f), P(i * .29f, -.1f - .03f * i * i, .2f), .016f, .01f, 5).Paint(Ink));
            toy.Part(x < 0 ? "lid1" : "lid2", "hill", at, lid).Part(x < 0 ? "brow1" : "brow2", "hill", at + P(0, .34f, .02f), Egg(.34f, .07f, .1f, 16).Turn(0, 0, x * -16).Felt(deep, .8f));
        }
        toy.Part("peeks", "hill", rim.At(25, .52f) + P(0, 0, .14f), Egg(.27f, .25f, .1f, 22).Paint(Snow), Egg(.12f, .15f, .05f, 16).Move(-.05f, -.03f, .09f).Paint(Ink), Ball(.03f, 8).Move(-.02f, .04f, .14f).Paint(Snow));
        toy.Part("tongue", "hill", P(0, .62f, .55f), Egg(1.4f, .27f, .98f, 40).Felt("#d98b95", .6f), Tube(.04f, .02f, 8, 1, P(0, .27f, -.5f), P(0, .275f, 0), P(0, .2f, .68f)).Felt("#bd6f7b", .6f));
        for (int i = 0; i < 5; i++) toy.Part($"{i + 9}", "tongue", P((i - 2) * .5f - .1f, .25f - .028f * (i - 2) * (i - 2), .24f));
        // what hangs there swings from cheek to cheek
        var bob = Tube(.08f, .13f, 16, 1, P(0, -1.3f, 0), P(0, -2, 0), P(0, -3.3f, 0)).Felt(pink, .6f).Add(Egg(.24f, .34f, .18f, 26).Move(0, -3.62f, 0).Felt(pink, .6f), Face(.17f).Move(0, -3.62f, .17f));
        toy.Part("drop", "hill", P(0, 5.2f, -.28f), bob);
        for (int i = 0; i < 8; i++)
        {
            var at = P(i % 2 == 0 ? -.24f : .24f, -2.42f - i / 2 * .4f, .12f);
            toy.Part($"{i + 1}", "drop", at, Limb(P(0, 0, -.06f), P(-at.X * .8f, .04f, -.1f), .028f, .034f, 6).Felt(pink, .6f));
        }
        return toy.Part("nostril", "hill", P(.3f, 3.3f, tip + .22f));
    }

    /// <summary>A lantern for whoever goes in first.</summary>
    static Toy Lantern() => Lathe(18, .01f, (0, -.4f), (.1f, -.4f), (.1f, -.36f), (.03f, -.35f), (0, -.35f)).Metal(Brass).Add(Lathe(18, .02f, (0, -.36f), (.07f, -.36f), (.1f, -.26f), (.06f, -.16f), (0, -.16f)).Glow(Lamp), Lathe(18, .01f, (0, -.17f), (.1f, -.17f), (.04f, -.1f), (0, -.09f)).Metal(Brass),
        Ringlet(.06f, .01f, 16, 6).Move(0, -.05f, 0).Metal(Steel), Ringlet(.105f, .008f, 18, 6).Turn(0, 90).Move(0, -.26f, 0).Metal(Brass));

    /// <summary>A rock as high as a table, with a candle.</summary>
    static Toy Stone() => Egg(.56f, .62f, .42f, 14).Move(0, .28f, 0).Felt(Rock, .8f).Add(Egg(.34f, .4f, .34f, 12).Move(-.44f, .12f, .1f).Felt(DarkRock, .8f), Egg(.24f, .22f, .26f, 12).Move(.46f, .06f, .16f).Felt(DarkRock, .8f), Box(.5f, .1f, .4f, .04f).Move(0, .86f, 0).Felt(Rock, .8f),
        Limb(P(.08f, .9f, .02f), P(.08f, 1.14f, .02f), .06f, .055f, 12).Paint(Cream), Egg(.04f, .09f, .04f, 12).Move(.08f, 1.3f, .02f).Glow(Lamp), Egg(.16f, .03f, .14f, 12).Move(.08f, .93f, .02f).Paint(Cream));

    // ---------------------------------------------------------------- 292: painted hunters

    /// <summary>
    /// A cave's wall on which painted animals run after a torch. That is a long pendulum with "1" to "6"; "7" and "8", "9" and "10" are above two bison, and "11" and "12" above a deer.
    /// A horse is always late, and behind it somebody waves. It stands on the ground.
    /// </summary>
    static Toy TorchHunt()
    {
        const string wall = "#d0bb9b", stain = "#bfa786", ochre = "#a35c3f", umber = "#6f4d3d", soot = "#4c4040";
        var s = Cut([new(-2.85f, -.6f), new(2.85f, -.6f), new(2.95f, .9f), new(2.72f, 1.8f), new(2.9f, 3), new(2.55f, 4.05f), new(1.7f, 4.42f), new(.7f, 4.28f), new(-.5f, 4.5f), new(-1.6f, 4.3f), new(-2.5f, 4.12f), new(-2.88f, 3), new(-2.7f, 2)], .4f, .09f, .2f).Move(0, 0, -.55f).Felt(wall, .9f);
        (float X, float Y, float W, float H)[] stains = [(-1.9f, 1.9f, .7f, .34f), (1.5f, 2, .9f, .3f), (.1f, 3.95f, .8f, .2f), (-.9f, .6f, .9f, .2f), (2.1f, .5f, .5f, .3f), (-2.2f, 3.6f, .4f, .4f)];
        foreach (var (x, y, w, h) in stains) s.Add(Egg(w, h, .015f, 16).Move(x, y, -.35f).Felt(stain, .9f));
        // hands of those who were here before
        (float X, float Y, float Turn)[] hands = [(-2.35f, 1.75f, 12), (2.35f, 1.95f, -16), (2.05f, 4, 24)];
        foreach (var (x, y, turn) in hands)
        {
            var hand = Egg(.1f, .12f, .012f, 14);
            for (int i = 0; i < 5; i++) hand.Add(Limb(P((i - 2) * .045f, .07f, 0), P((i - 2) * .085f, .23f - .02f * Abs(i - 2), 0), .022f, .018f, 6));
            s.Add(hand.Turn(0, 0, turn).Size(1, 1, .5f).Move(x, y, -.33f).Felt(ochre, .9f));
        }
        var toy = new Toy().Part("wall", "", P(0, 0, 0), s, Thread(P(-3.4f, .05f, 1.2f), P(-2.2f, .06f, 1.5f), P(-.8f, .06f, 1.2f), P(.6f, .06f, 1.5f), P(2, .06f, 1.2f), P(3.4f, .06f, 1.5f)));
        toy.Part("shine", "wall", P(0, 2, -.345f), Egg(1.15f, 1.1f, .012f, 40).Felt("#ead9b4", .9f), Egg(.7f, .68f, .014f, 34).Felt("#f6e8c4", .9f));

        Solid Legs(float x, float length, string colour)
        {
            var legs = new Solid();
            foreach (int k in new[] { -1, 1 }) legs.Add(Limb(P(k * x, -.1f, 0), P(k * (x + .13f), -length, 0), .04f, .022f, 8), Limb(P(k * (x - .1f), -.1f, 0), P(k * (x - .02f), -length, 0), .04f, .022f, 8));
            return legs.Felt(colour, .9f);
        }
        var bison = Egg(.4f, .2f, .03f, 26).Felt(ochre, .9f).Add(Egg(.25f, .27f, .034f, 22).Move(.16f, .07f, 0).Felt(ochre, .9f), Egg(.15f, .17f, .036f, 18).Move(.42f, -.04f, 0).Felt(umber, .9f), Legs(.24f, .42f, umber), Tube(.02f, .012f, 6, 1, P(-.38f, .04f, 0), P(-.5f, .16f, 0), P(-.55f, .04f, 0)).Felt(umber, .9f),
            Tube(.026f, .01f, 8, 1, P(.42f, .1f, 0), P(.52f, .2f, 0), P(.46f, .31f, 0)).Felt(soot, .9f), Tube(.026f, .01f, 8, 1, P(.34f, .12f, 0), P(.38f, .24f, 0), P(.3f, .32f, 0)).Felt(soot, .9f), Egg(.022f, .022f, .045f, 8).Move(.46f, 0, 0).Paint(Cream));
        var deer = Egg(.32f, .13f, .03f, 22).Felt("#b57a4d", .9f).Add(Limb(P(.24f, .05f, 0), P(.4f, .27f, 0), .07f, .05f, 10).Size(1, 1, .5f).Felt("#b57a4d", .9f), Egg(.12f, .06f, .03f, 14).Turn(0, 0, -14).Move(.47f, .3f, 0).Felt("#b57a4d", .9f), Legs(.2f, .42f, umber));
        foreach (int k in new[] { 0, 1 }) deer.Add(Tube(.022f, .012f, 7, 1, P(.38f, .34f, 0), P(.3f - k * .08f, .48f, 0), P(.36f - k * .22f, .64f, 0)).Felt(soot, .9f), Limb(P(.3f - k * .1f, .5f, 0), P(.42f - k * .34f, .54f, 0), .016f, .01f, 6).Felt(soot, .9f));
        var horse = Egg(.62f, .42f, .034f, 32).Felt(umber, .9f).Add(Egg(.3f, .17f, .03f, 18).Turn(0, 0, 38).Move(.6f, .26f, 0).Felt(umber, .9f), Egg(.17f, .09f, .036f, 16).Turn(0, 0, -26).Move(.82f, .38f, 0).Felt(umber, .9f), Legs(.3f, .56f, soot), Tube(.05f, .02f, 8, 1, P(-.58f, .1f, 0), P(-.78f, .14f, 0), P(-.86f, -.14f, 0)).Felt(soot, .9f),
            Egg(.08f, .025f, .038f, 8).Move(.9f, .3f, 0).Paint(Cream));
        for (int i = 0; i < 5; i++) horse.Add(Egg(.05f, .1f, .036f, 8).Turn(0, 0, 30).Move(.44f + i * .07f, .36f + i * .05f, 0).Felt(soot, .9f));
        // whoever runs turns like a page
        (string Name, float X, float Y, Solid Body)[] herd = [("bison", -.95f, 3.02f, bison), ("deer", 0, 2.98f, deer), ("cow", .95f, 3.02f, bison.Copy())];
        foreach (var (i, (name, x, y, body)) in herd.Index())
        {
            int first = i == 0 ? 7 : i == 1 ? 11 : 9;
            toy.Part(name, "wall", P(x, y, -.16f)).Part(name + "-page", name, P(0, 0, 0), body);
            foreach (int k in new[] { 0, 1 })
            {
                float side = k == 0 ? -.22f : .22f;
                toy.Part($"{first + k}", name, P(side, i == 1 ? .62f : .78f, .12f), i == 1 ? Limb(P(0, -.3f, -.04f), P(0, 0, -.04f), .016f, .016f, 5).Felt(soot, .9f) : Limb(P(0, -.5f, -.02f), P(0, -.2f, 0), .008f, .008f, 5).Paint(Cream));
            }
        }
        toy.Part("horse", "wall", P(-1, .74f, -.16f)).Part("horse-page", "horse", P(0, 0, 0), horse);
        toy.Part("hat", "wall", P(-2.1f, .74f, -.2f), Egg(.14f, .26f, .03f, 16).Felt(soot, .9f).Add(Ball(.11f, 14).Size(1, 1, .3f).Move(0, .34f, 0).Felt(soot, .9f), Box(.34f, .05f, .04f, .015f).Move(0, .43f, 0).Felt(soot, .9f), Box(.21f, .4f, .04f, .02f).Move(0, .62f, 0).Felt(soot, .9f), Box(.22f, .05f, .05f, .012f).Move(0, .48f, 0).Felt(ochre, .9f),
                Limb(P(-.05f, -.2f, 0), P(-.09f, -.54f, 0), .035f, .03f, 8).Felt(soot, .9f), Limb(P(.05f, -.2f, 0), P(.09f, -.54f, 0), .035f, .03f, 8).Felt(soot, .9f)))
            .Part("waves", "hat", P(.1f, .14f, 0), Tube(.03f, .026f, 8, 1, P(0, 0, 0), P(.18f, .06f, 0), P(.26f, .28f, 0)).Felt(soot, .9f));
        // the torch
        var torch = Limb(P(0, 0, 0), P(0, -5.5f, 0), .025f, .025f, 6).Felt("#8b6a4b", .8f).Add(Ringlet(.52f, .035f, 40, 8).Move(0, -6, 0).Metal(Steel), Limb(P(-.5f, -6, 0), P(.5f, -6, 0), .022f, .022f, 6).Metal(Steel), Lathe(20, .02f, (0, -6.16f), (.1f, -6.16f), (.2f, -5.98f), (0, -5.96f)).Metal(Brass));
        toy.Part("torch", "wall", P(0, 8, .75f), torch).Part("flame", "torch", P(0, -5.98f, .02f), Lathe(18, .02f, (0, 0), (.13f, .03f), (.15f, .14f), (.08f, .32f), (.01f, .46f), (0, .46f)).Glow("#ffb24a"), Lathe(14, .01f, (0, .01f), (.08f, .04f), (.08f, .14f), (.01f, .28f), (0, .28f)).Move(0, 0, .08f).Glow("#fff0b8"));
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "torch", P(.56f * Sin((i * 60 + 30) * Angles.Degree), -6 + .56f * Cos((i * 60 + 30) * Angles.Degree), .06f));
        return toy;
    }

    // ---------------------------------------------------------------- 293: those who have overslept

    /// <summary>
    /// A dark arch full of eyes, out of which fly three umbrellas with ears: "1" to "3" hang at their feet. "4" to "6" fly by themselves. It says "move bats-crowd", "bats-ducks" or "bats-late", and
    /// stands on the ground.
    /// </summary>
    static Toy BatCave()
    {
        const string rock = "#8a8197", moss = "#7d8f86", night = "#2c2740", coat = "#655b80", pale = "#8a7fa6";
        var rim = new HoleRim(new(0, 1.2f), new(1.62f, 2.3f), new(0, .9f), new(2.95f, 3.55f), .9f, .86f);
        var s = rim.Skin(60).Felt(rock, .9f).Add(Egg(2.3f, 3, .04f, 36).Move(0, 1, -.5f).Felt(night, .5f));
        for (int i = 0; i < 18; i++) s.Add(Egg(.3f, .2f, .12f, 10).Turn(0, 0, i * 50).Move(rim.At(i * 13.5f - 115, .34f + .13f * (i * 3 % 4))).Felt(i % 3 == 0 ? moss : i % 3 == 1 ? "#9a91a6" : "#7a7188", .9f));
        for (int i = 0; i < 7; i++) s.Add(Lathe(10, .01f, (0, -.5f + .07f * (i % 3)), (.02f, -.5f + .07f * (i % 3)), (.11f, 0), (0, .02f)).Move(rim.At((i - 3) * 15, .05f)).Felt("#9a91a6", .9f));
        foreach (int x in new[] { -1, 1 }) s.Add(Tube(.03f, .03f, 6, 1, rim.At(x * 66, .3f), rim.At(x * 66, .3f) + P(x * -.06f, .1f, .24f)).Metal(Brass), Ball(.12f, 14).Move(rim.At(x * 66, .3f) + P(x * -.06f, .02f, .3f)).Glow(Lamp));
        var toy = new Toy().Part("cave", "", P(0, 0, 0), s, Thread(P(-3.3f, .05f, 1.6f), P(-1.8f, .05f, 1.9f), P(-.7f, .06f, 1.4f), P(-.2f, .06f, .6f), P(.1f, .06f, -.4f)));
        for (int k = 0; k < 3; k++)
        {
            var eyes = new Solid();
            for (int i = 0; i < 6; i++)
            {
                int n = i * 3 + k;
                float x = -1.2f + n % 5 * .6f + .12f * (n / 5 % 2), y = .45f + n / 5 * .72f, size = .07f + .02f * (n % 3);
                if (Abs(x) > 1.25f || y > 2.9f && Abs(x) > .7f) continue;
                foreach (int q in new[] { -1, 1 }) eyes.Add(Egg(size, size * 1.15f, .03f, 14).Move(x + q * size * 1.25f, y - 1.7f, 0).Glow("#ffe08a"), Egg(size * .4f, size * .6f, .02f, 10).Move(x + q * size * 1.25f + .01f, y - 1.7f, .03f).Paint(Ink));
            }
            toy.Part($"eyes{k + 1}", "cave", P(0, 1.7f, -.42f), eyes);
        }
        for (int i = 1; i <= 3; i++)
        {
            // an umbrella that has always wanted to fly
            string felt = i == 2 ? pale : coat;
            toy.Part($"bat{i}", "cave", P((i - 2) * 1.6f, 3, 1.2f), Limb(P(0, .3f, 0), P(0, -.3f, 0), .025f, .025f, 6).Wood(Walnut), Ball(.2f, 22).Move(0, .02f, .1f).Felt("#a296b8", .8f), Eyes(.08f, .07f).Move(0, .06f, .27f), Egg(.03f, .022f, .02f, 8).Move(0, -.02f, .31f).Paint("#d9949c"),
                Box(.022f, .05f, .012f, .004f).Move(.035f, -.09f, .29f).Mirror().Paint(Snow), Tube(.02f, .015f, 6, 1, P(.05f, -.16f, .08f), P(.07f, -.32f, .08f), P(.12f, -.34f, .1f)).Mirror().Paint(Ink));
            var canopy = Lathe(16, .008f, (0, .05f), (.6f, 0), (.55f, .13f), (.4f, .26f), (.2f, .35f), (0, .38f)).Felt(felt, .6f);
            for (int k = 0; k < 8; k++)
            {
                float a = (k + .5f) * 45 * Angles.Degree;
                canopy.Add(Tube(.014f, .014f, 5, 1, P(.02f, .385f, 0), P(.3f, .325f, 0), P(.57f, .12f, 0), P(.65f, -.05f, 0)).Turn(a / Angles.Degree).Felt(night, .6f), Egg(.2f, .07f, .03f, 10).Turn(90).Move(.57f, .02f, 0).Turn(a / Angles.Degree + 22.5f).Felt(felt, .6f));
            }
            canopy.Add(Cut([new(-.13f, 0), new(.13f, 0), new(.05f, .34f)], .06f, .02f, .03f).Move(.2f, .3f, 0).Mirror().Felt(felt, .6f), Cut([new(-.07f, .02f), new(.07f, .02f), new(.03f, .22f)], .03f, .01f, .02f).Move(.2f, .3f, .04f).Mirror().Felt("#c995a2", .6f));
            toy.Part($"wing{i}", $"bat{i}", P(0, .16f, 0), canopy).Part($"{i}", $"bat{i}", P(0, -.5f, 0));
        }
        for (int i = 4; i <= 6; i++) toy.Part($"{i}", "cave", P((i - 5) * 1.7f, 2, 1.3f));
        return toy;
    }

    /// <summary>Wings of a bat on a string, for those who hope that nobody notices.</summary>
    static Toy BatCloak()
    {
        var wing = Cut([new(.1f, .1f), new(.34f, .36f), new(.78f, .3f), new(.62f, .14f), new(.64f, -.02f), new(.46f, .02f), new(.4f, -.14f), new(.24f, -.04f), new(.1f, -.12f)], .03f, .008f).Felt("#5b5176", .6f).Add(Tube(.016f, .01f, 5, 1, P(.1f, .08f, .02f), P(.34f, .35f, .02f), P(.76f, .3f, .02f)).Felt("#2c2740", .6f));
        return wing.Mirror().Add(Tube(.014f, .014f, 5, 1, P(-.12f, .06f, .02f), P(0, 0, .06f), P(.12f, .06f, .02f)).Paint(Cream));
    }

    /// <summary>Slippers and a nightcap, for whoever had to leave in a hurry. One eye is open.</summary>
    static Toy Slippers()
    {
        var s = Lathe(16, .02f, (0, 0), (.22f, 0), (.12f, .2f), (.03f, .34f), (0, .34f)).Turn(0, 0, -14).Move(0, .4f, 0).Felt("#8fa3c9", .6f).Add(Ball(.06f, 10).Move(.1f, .75f, 0).Felt(Cream, .9f), Band(.17f, .24f, .38f, .46f).Felt(Cream, .9f));
        s.Add(Egg(.075f, .085f, .03f, 14).Move(-.09f, .2f, .21f).Paint(Snow), Egg(.035f, .045f, .02f, 10).Move(-.08f, .19f, .24f).Paint(Ink), Tube(.014f, .014f, 6, 1, P(.04f, .19f, .22f), P(.1f, .16f, .23f), P(.16f, .19f, .22f)).Paint(Ink));
        foreach (int x in new[] { -1, 1 }) s.Add(Egg(.09f, .06f, .15f, 14).Move(x * .11f, -.08f, .1f).Felt("#c98f9c", .8f), Ball(.035f, 8).Move(x * .11f, -.02f, .2f).Felt(Cream, .9f), Limb(P(x * .11f, 0, .02f), P(x * .11f, -.06f, .04f), .03f, .03f, 6).Felt("#a296b8", .8f));
        return s;
    }

    // ---------------------------------------------------------------- 294: the mole's cousin

    /// <summary>
    /// The mole's cousin has a nose like a star, with "1" to "6" on its rays; "7" to "10" swing past it with a piece of cheese, and "11" and "12" are on his ears. He sits on the ground, behind
    /// a rail.
    /// </summary>
    static Toy StarNose()
    {
        const string velvet = "#6a6180", deep = "#554d69", pink = "#eba3ad", rose = "#d98593";
        var s = Egg(2.3f, 2.45f, 1.2f, 60).Move(0, 1.75f, -1.15f).Felt(velvet, .9f).Add(Egg(1.25f, 1, .7f, 40).Move(0, 2.2f, -.35f).Felt("#776e8e", .9f), Tube(.62f, .4f, 30, .4f, P(0, 2.3f, -.1f), P(0, 2.32f, .4f), P(0, 2.33f, .78f)).Felt("#837999", .9f));
        for (int i = 0; i < 30; i++)
        {
            float a = i * 12 * Angles.Degree;
            s.Add(Egg(.13f, .3f, .09f, 10).Turn(0, 0, -i * 12).Move(2.12f * Sin(a), 1.75f + 2.26f * Cos(a), -.86f).Felt(i % 2 == 0 ? deep : velvet, .9f));
        }
        foreach (int x in new[] { -1, 1 })
        {
            s.Add(Egg(.3f, .34f, .14f, 20).Move(x * 1.4f, 3.72f, -.62f).Felt(deep, .9f), Egg(.18f, .2f, .08f, 16).Move(x * 1.4f, 3.7f, -.52f).Felt(rose, .7f), Limb(P(x * 1.4f, 3.8f, -.5f), P(x * 1.4f, 4.1f, -.45f), .009f, .009f, 5).Paint(Cream));
            // hands like shovels
            var hand = Egg(.5f, .36f, .26f, 26).Felt(pink, .7f);
            for (int k = 0; k < 5; k++) hand.Add(Tube(.09f, .03f, 10, 1, P((k - 2) * .19f, -.16f, .12f), P((k - 2) * .25f, -.4f, .22f), P((k - 2) * .27f, -.58f, .22f)).Gloss(Cream, .3f));
            s.Add(hand.Turn(0, 0, x * 14).Move(x * 1.95f, .95f, .1f));
            for (int k = -1; k <= 1; k++) s.Add(Limb(P(x * .5f, 2.2f + k * .1f, .42f), P(x * 1.35f, 2.3f + k * .26f, .5f), .012f, .006f, 5).Paint("#cfc7dc"));
        }
        // his heap, and the rail that runs past it
        for (int i = 0; i < 15; i++) s.Add(Egg(.5f + .08f * (i % 3), .3f + .06f * (i * 2 % 3), .42f, 12).Move(-3 + i * .43f, .06f, .1f + .14f * (i % 2)).Felt(i % 3 == 0 ? "#7d6552" : i % 3 == 1 ? "#8f7560" : "#6f5847", .9f));
        foreach (int k in new[] { 0, 1 }) s.Add(Box(7, .05f, .05f, .01f).Move(0, .12f, 2.3f + k * .4f).Metal(Steel));
        for (int i = 0; i < 15; i++) s.Add(Box(.14f, .06f, .62f, .015f).Move(-3.1f + i * .44f, .06f, 2.5f).Wood(Walnut));
        var toy = new Toy().Part("mole", "", P(0, 0, 0), s);
        toy.Part("eyes", "mole", P(0, 3.28f, .02f), Eyes(.58f, .16f), Egg(.2f, .05f, .06f, 12).Turn(0, 0, -12).Move(.6f, .3f, 0).Mirror().Felt(deep, .9f));
        var star = Ball(.36f, 30).Size(1, 1, .7f).Felt(pink, .7f).Add(Egg(.075f, .1f, .04f, 14).Move(.12f, 0, .24f).Mirror().Felt("#8d4456", .7f));
        for (int i = 0; i < 6; i++) star.Add(Tube(.17f, .11f, 14, 1, P(0, .24f, 0), P(0, .62f, .03f), P(0, .98f, .02f)).Turn(0, 0, -i * 60).Felt(i % 2 == 0 ? pink : "#e393a0", .7f));
        toy.Part("star", "mole", P(0, 2.34f, .95f), star);
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "star", P(1.02f * Sin(i * 60 * Angles.Degree), 1.02f * Cos(i * 60 * Angles.Degree), .15f));
        var cheese = Limb(P(0, 0, 0), P(0, -6.9f, 0), .025f, .025f, 6).Felt("#a5845f", .8f).Add(Cut([new(-.52f, -.2f), new(.52f, -.2f), new(.5f, .02f), new(-.05f, .34f), new(-.52f, .02f)], .34f, .03f, .03f).Move(0, -7.2f, 0).Gloss("#efc45a", .4f),
            Egg(.1f, .08f, .03f, 14).Move(-.22f, -7.26f, .17f).Paint("#cf9c38"), Egg(.07f, .06f, .03f, 12).Move(.1f, -7.12f, .17f).Paint("#cf9c38"), Egg(.08f, .06f, .03f, 12).Move(.34f, -7.3f, .17f).Paint("#cf9c38"), Limb(P(-.9f, -7.44f, 0), P(.9f, -7.44f, 0), .025f, .025f, 6).Wood(Walnut));
        toy.Part("cheese", "mole", P(0, 8.2f, 1.45f), cheese);
        for (int i = 0; i < 4; i++) toy.Part($"{i + 7}", "cheese", P(i < 2 ? -.84f + i * .43f : .41f + (i - 2) * .43f, -7.44f - (i is 1 or 2 ? .14f : 0), .08f));
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "11" : "12", "mole", P(x * 1.4f, 4.3f, -.45f));
        return toy;
    }

    /// <summary>A cart from a mine, and a lamp for whoever sits in it.</summary>
    static Toy PitCart()
    {
        var s = Cut([new(-.42f, 0), new(.42f, 0), new(.52f, .34f), new(-.52f, .34f)], .56f, .03f, .03f).Metal("#7d8791", .6f).Add(Box(1.08f, .05f, .62f, .015f).Move(0, .34f, 0).Metal(Steel), Lathe(14, .01f, (0, 0), (.09f, 0), (.07f, .08f), (0, .08f)).Turn(0, 90).Move(0, .86f, .22f).Metal(Brass), Ball(.065f, 12).Move(0, .86f, .31f).Glow(Lamp));
        foreach (int x in new[] { -1, 1 }) s.Add(Disc(.12f, .06f, .015f, 20).Move(x * .28f, -.04f, .3f).Metal(Steel), Disc(.05f, .08f, .01f, 12).Move(x * .28f, -.04f, .31f).Metal(Brass), Box(.05f, .3f, .02f, .006f).Move(x * .3f, .17f, .29f).Metal(Steel));
        return s;
    }

    // ---------------------------------------------------------------- far back

    /// <summary>A corner of a wall with a red thread along it. "arrows" and "way" are what somebody has put up there later.</summary>
    static Toy MazeCorner()
    {
        var s = new Solid();
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 7; i++)
                if (row < 4 || i % 2 == 0) s.Add(Box(.5f, .27f, .4f, .05f).Move(-1.6f + i * .52f + row % 2 * .14f, .14f + row * .28f, 0).Felt((i + row * 2) % 3 == 0 ? "#b5a79b" : (i + row) % 2 == 0 ? "#a4978e" : "#c2b5a7", .9f));
        for (int row = 0; row < 4; row++) for (int i = 0; i < 3; i++) s.Add(Box(.4f, .27f, .5f, .05f).Move(1.72f, .14f + row * .28f, .5f + i * .52f).Felt((i + row) % 2 == 0 ? "#a4978e" : "#b5a79b", .9f));
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * 1.4f, 0, 0), P(x * 1.4f, -6, 0), .2f, .24f, 8).Felt("#a4978e", .9f));
        s.Add(Tube(.055f, .055f, 7, 1, P(-2.6f, .1f, .4f), P(-1.9f, .6f, .26f), P(-1, .44f, .27f), P(0, .66f, .27f), P(1, .42f, .27f), P(1.46f, .6f, .5f), P(1.46f, .5f, 1.8f)).Felt(Wool, .7f));
        var signs = Limb(P(0, 0, 0), P(0, 2.3f, 0), .07f, .06f, 8).Wood(Oak);
        foreach (var (i, (y, turn)) in new[] { (2.05f, 8f), (1.62f, 176f), (1.2f, -74f) }.Index())
            signs.Add(Cut([new(-.16f, -.17f), new(.85f, -.17f), new(1.16f, 0), new(.85f, .17f), new(-.16f, .17f)], .07f, .015f, .02f).Turn(0, 0, turn).Move(0, y, .1f + i * .05f).Paint(i == 1 ? "#8fb0aa" : i == 0 ? Cream : "#d9b878"));
        return new Toy().Part("corner", "", P(0, 0, 0), s).Part("arrows", "corner", P(.1f, 1.1f, .1f), signs);
    }
}
