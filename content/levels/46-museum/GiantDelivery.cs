using static System.MathF;

namespace Models;

/// <summary>Level 459: a giant who is delivered in pieces.</summary>
public sealed class GiantDelivery : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("giant-plan", Kind.Thing, static () => Plan()) { Finest = .5f },
        new("giant-foot", Kind.Thing, Foot) { Finest = .5f },
        new("giant-hand", Kind.Thing, Hand) { Finest = .5f },
        new("giant-belly", Kind.Thing, Belly) { Finest = .5f },
        new("giant-head", Kind.Thing, Head) { Finest = .5f },
    ];

    const string Skin = "#e2b595", Light = "#efcdb2", Dark2 = "#c4906f", Stripe = "#7f9cb0", Linen = Museum.Linen, Gilt = Museum.Gilt;

    // his socks, his shirt and his gloves, on the plan, too
    const string Sock = "#8a52b8", Shirt = "#f0b43c", Glove = "#4aa86c";

    /// <summary>
    /// A plan of the whole giant, 5.4 wide and 6 high, in three heights: his feet below, his belly in the middle, and above it his hands
    /// and his head.
    /// </summary>
    static Solid Plan()
    {
        var gloves = Egg(.3f, .32f, .04f, 24).Move(1.95f, 4.95f, 0).Mirror();
        for (int i = 0; i < 4; i++) gloves.Add(Limb(P(1.75f + i * .13f, 5.1f, 0), P(1.6f + i * .22f, 5.5f, 0), .07f, .07f, 8).Mirror());
        var giant = Egg(1.3f, 1.15f, .04f, 40).Move(0, 3.05f, 0).Add(Limb(P(.8f, 3.6f, 0), P(1.9f, 4.8f, 0), .22f, .2f, 12).Mirror()).Paint(Shirt)
            .Add(Egg(.62f, .34f, .04f, 26).Move(.78f, .5f, 0).Mirror().Add(Limb(P(.5f, 2.3f, 0), P(.6f, .7f, 0), .3f, .28f, 12).Mirror()).Paint(Sock),
            Egg(.56f, .6f, .04f, 34).Move(0, 4.75f, 0).Paint(Skin), gloves.Move(0, 0, .05f).Paint(Glove));
        return Box(5.4f, 6, .1f, .02f).Move(0, 3, -.1f).Paint("#26406e")
            .Add(giant, Eyes(.22f, .13f).Move(0, 4.85f, .05f), Smile(.2f, .1f, .04f).Move(0, 4.5f, .06f),
            Ringlet(.16f, .05f, 24, 6).Move(0, 2.9f, .05f).Paint(Dark2),
            // the first piece
            Ringlet(.95f, .09f, 36, 8).Size(1, .72f, 1).Move(.85f, .62f, .3f).Paint(Placards.RedPen), Box(16, .07f, .05f, .01f).Move(5.3f, 1.7f, .3f)
            .Add(Box(16, .07f, .05f, .01f).Move(5.3f, 4.2f, .3f)).Paint("#ffd85a"));
    }

    /// <summary>
    /// A sledge that two dogs draw to the left, with a scaffold so high, for a piece at "piece". "dog1" and "dog2" run, and "1" to "3" are places on
    /// whatever lies there.
    /// </summary>
    static Toy Sledge(float high, Solid piece, params Vector3[] places)
    {
        var s = Box(2.1f, .1f, 1, .03f).Move(.4f, .34f, 0).Wood(Plank);
        foreach (int z in new[] { -1, 1 })
        {
            s.Add(Tube(.05f, .05f, 8, 1, P(1.5f, .08f, z * .4f), P(-.6f, .08f, z * .4f), P(-.9f, .2f, z * .4f), P(-.96f, .46f, z * .4f),
                P(-.8f, .54f, z * .4f)).Wood(Oak));
            foreach (float x in new[] { -.4f, .4f, 1.2f }) s.Add(Limb(P(x, .08f, z * .4f), P(x, .34f, z * .4f), .04f, .04f, 8).Wood(Oak));
            if (high > .6f)
                foreach (float x in new[] { -.5f, 1.3f }) s.Add(Limb(P(x, .36f, z * .4f), P(x * .85f + .08f, high, z * .34f), .05f, .05f,
                    8).Wood(Oak));
        }
        for (float y = .9f; y < high - .3f; y += .8f)
            s.Add(Limb(P(-.48f, y, .39f), P(1.26f, y + .6f, .37f), .03f, .03f, 8).Wood(Plank),
                Limb(P(1.26f, y, .39f), P(-.46f, y + .6f, .37f), .03f, .03f, 8).Wood(Plank));
        if (high > .6f) s.Add(Box(1.9f, .1f, .9f, .03f).Move(.4f, high - .04f, 0).Wood(Plank));
        s.Add(Limb(P(-.9f, .36f, .1f), P(-2.3f, .42f, .1f), .018f, .018f, 6).Felt(Museum.Velvet, .5f));
        var toy = new Toy().Part("sledge", "", P(0, 0, 0), s);
        for (int i = 0; i < 2; i++) toy.Part($"dog{i + 1}", "sledge", P(-1.55f - i * .78f, .3f, .1f), Dog(i));
        toy.Part("piece", "sledge", P(.4f, high, 0), piece);
        for (int i = 0; i < places.Length; i++) toy.Part($"{i + 1}", "piece", places[i]);
        return toy;
    }

    /// <summary>A dog that runs to the left, .7 long, around its belly.</summary>
    static Solid Dog(int i)
    {
        string fur = i == 0 ? "#8f9bb0" : "#b89a7c";
        var s = Egg(.3f, .17f, .16f, 18).Felt(fur, .6f).Add(Egg(.15f, .14f, .14f, 16).Move(-.3f, .17f, .02f).Felt(fur, .6f),
            Egg(.1f, .07f, .08f, 12).Move(-.43f, .12f, .03f).Felt(Snow, .6f), Ball(.03f, 8).Move(-.52f, .14f, .03f).Paint(Ink),
            Ball(.025f, 8).Move(-.37f, .21f, .14f).Paint(Ink),
            Cut([new(-.05f, 0), new(.05f, 0), new(0, .13f)], .05f, .01f, .01f).Move(-.26f,
                .27f, .05f).Felt(fur, .6f),
            Tube(.07f, .03f, 10, .6f, P(.26f, .05f, 0), P(.4f, .2f, 0), P(.32f, .32f, 0)).Felt(Snow, .6f),
                Ringlet(.14f, .025f, 20, 6).Turn(80).Move(-.17f, .08f, .01f).Felt(Museum.Velvet, .5f));
        foreach (int z in new[] { -1, 1 })
            s.Add(Limb(P(-.18f, -.06f, z * .08f), P(-.18f - z * .1f, -.28f, z * .08f), .05f, .035f, 8).Felt(fur, .6f),
                Limb(P(.2f, -.06f, z * .08f), P(.2f + z * .1f, -.28f, z * .08f), .05f, .035f, 8).Felt(fur, .6f));
        return s;
    }

    /// <summary>A cut that shows sawdust: the giant is a toy. It lies around its middle and looks up.</summary>
    static Solid Stump(float wide, float deep) => Lid(1, .08f, 30).Size(wide, 1, deep).Felt(Linen,
        .8f).Add(Lid(.8f, .1f, 26).Size(wide, 1, deep).Felt("#d8b878", .8f));

    /// <summary>Red string around something so wide, high and deep, which is a parcel now: it crosses left of the middle.</summary>
    static Solid String(float wide, float high, float deep) => Ringlet(1, .045f, 40, 8).Turn(0, 90).Size(wide, 1.2f, deep)
        .Add(Ringlet(1, .045f, 40, 8).Turn(90).Size(1.2f, high, deep * .94f).Move(-wide * .36f, 0, 0),
            Ball(.09f, 12).Move(-wide * .36f, 0, deep * .95f),
            Limb(P(-wide * .36f, 0, deep * .95f), P(-wide * .36f - .2f, -.24f, deep + .02f), .04f, .03f, 8),
            Limb(P(-wide * .36f, 0, deep * .95f), P(-wide * .36f + .16f, -.28f, deep + .02f), .04f, .03f, 8)).Felt(Museum.Velvet, .5f);

    /// <summary>A label with a stamp, .5 wide.</summary>
    static Solid Label() => Box(.56f, .4f, .03f, .02f).Paint(Snow).Add(Box(.17f, .2f, .04f, .01f).Move(.14f, .06f, .01f).Paint("#2f8fd0"),
        Box(.2f, .03f, .04f, 0).Move(-.12f, .06f, .01f).Paint(Ink), Box(.4f, .03f, .04f, 0).Move(-.03f, -.1f, .01f).Paint(Ink));

    /// <summary>A foot that looks at the player with five toes, 2.3 wide and 2.4 high.</summary>
    static Toy Foot()
    {
        var s = Trunk(.4f, (0, .98f, .5f), (.4f, 1.02f, .52f), (.75f, .86f, .48f), (1.15f, .6f, .43f), (1.9f, .54f, .4f)).Move(0, .05f,
            -.2f).Felt(Sock, .4f)
            .Add(Stump(.54f, .4f).Move(0, 1.96f, -.2f), Band(.58f, .7f, 1.5f, 1.8f).Size(1, 1, .78f).Move(0, .06f, -.2f).Felt(Stripe, .6f));
        s.Add(String(.62f, .72f, .47f).Move(0, 1.32f, -.2f), Label().Turn(0, 0, 8).Move(.3f, 1.72f, .32f));
        float[] size = [.3f, .23f, .21f, .19f, .17f];
        float x = -.86f;
        for (int i = 0; i < 5; i++)
        {
            s.Add(Egg(size[i], size[i] * 1.15f, size[i], 20).Move(x, size[i], .48f).Felt(Sock, .4f),
                Egg(size[i] * .55f, size[i] * .45f, .04f, 14).Move(x, size[i] * 1.5f, .48f + size[i] * .8f).Gloss("#f8e9df", .3f));
            x += size[i] + (i < 4 ? size[i + 1] : 0) + .01f;
        }
        return Sledge(.4f, s, P(-1.0f, .96f, .6f), P(0, .96f, .6f), P(1.0f, .96f, .6f));
    }

    /// <summary>An open hand that waves, 1.9 wide and 2 high above its scaffold.</summary>
    static Toy Hand()
    {
        var s = Limb(P(0, 0, 0), P(0, .5f, 0), .34f, .36f, 20).Felt(Glove, .4f).Add(Band(.36f, .44f, .02f, .3f).Felt(Stripe, .6f),
            Egg(.72f, .66f, .26f, 28).Move(0, .95f, 0).Felt(Glove, .4f), Egg(.5f, .44f, .08f, 22).Move(0, .92f, .22f).Felt("#8fd0a4", .4f));
        for (int i = 0; i < 4; i++) s.Add(Limb(P(-.48f + i * .32f, 1.3f, 0),
            P(-.66f + i * .44f, 2 - Abs(i - 1.4f) * .13f, .04f), .17f, .15f,
            16).Felt(Glove, .4f));
        s.Add(Limb(P(.6f, .8f, .04f), P(1.06f, 1.2f, .1f), .18f, .16f, 16).Felt(Glove, .4f));
        s.Add(String(.74f, .66f, .3f).Move(0, .95f, 0), Label().Turn(0, 0, -8).Move(-.2f, .68f, .34f));
        foreach (int x in new[] { -1, 0, 1 }) s.Add(Box(.86f, .05f, .5f, .02f).Move(x * .92f, .44f + Abs(x) * .1f, .44f).Wood(Plank));
        return Sledge(2.2f, s, P(-.92f, .57f, .44f), P(0, .47f, .44f), P(.92f, .57f, .44f));
    }

    /// <summary>A round belly with buttons and a navel, 2.6 wide and 2 high.</summary>
    static Toy Belly()
    {
        var s = Egg(1.25f, 1, .8f, 38).Move(0, 1, 0).Felt(Shirt, .4f).Add(Stump(.6f, .4f).Move(0, 1.93f, 0),
            Ringlet(.3f, .09f, 30, 10).Move(0, .9f, .78f).Felt(Dark2, .4f), Disc(.27f, .06f, .01f, 24).Move(0, .9f, .76f).Paint("#b98263"),
            Band(1.22f, 1.3f, .3f, .56f).Size(.92f, 1, .68f).Felt(Stripe, .6f),
            Box(.34f, .3f, .08f, .03f).Move(0, .42f, .86f).Metal(Gilt, .25f));
        s.Add(String(1.22f, .94f, .8f).Move(0, 1.06f, 0), Label().Turn(0, 0, 8).Move(.66f, 1.1f, .76f));
        return Sledge(1.3f, s, P(-.95f, 1.15f, .8f), P(0, 1.05f, .9f), P(.95f, 1.15f, .8f));
    }

    /// <summary>A head with a woollen cap that laughs, 2.2 wide and 2.6 high. "lids" close its eyes for joy.</summary>
    static Toy Head()
    {
        var s = Egg(1.02f, .95f, .8f, 38).Move(0, .95f, 0).Felt(Skin, .4f).Add(Eyes(.36f, .19f).Move(0, 1.16f, .7f),
            Ball(.21f, 20).Move(0, .86f, .84f).Felt("#d99a80", .4f), Smile(.42f, .22f, .05f).Move(0, .6f, .74f),
            Egg(.2f, .13f, .05f, 14).Move(.66f, .74f, .58f).Mirror().Paint(Cheek),
                Egg(.17f, .24f, .1f, 16).Move(1.02f, .95f, 0).Mirror().Felt(Skin, .4f),
            Lathe(32, .03f, (0, 0), (.95f, 0), (.92f, .4f), (.5f, .74f), (0, .8f)).Size(1, 1, .82f).Move(0, 1.42f, 0).Felt(Stripe, .7f),
                Band(.9f, 1.02f, 0, .24f).Size(1, 1, .84f).Move(0, 1.38f, 0).Felt(Linen, .8f),
                Ball(.2f, 16).Move(0, 2.3f, 0).Felt(Linen, .9f));
        s.Add(Box(.94f, .05f, .5f, .02f).Move(1.5f, .38f, .4f).Mirror().Wood(Plank),
            Limb(P(1.5f, .36f, .4f), P(.8f, 0, .2f), .04f, .04f, 8).Mirror().Wood(Oak));
        return Sledge(1.7f, s, P(-1.5f, .4f, .5f), P(0, 2.2f, .3f), P(1.5f, .4f, .5f));
    }
}
