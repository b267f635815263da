/*
 * Builds the toys for a balancing seal, a dancing bear, two tiers of bottles and a sea elephant in
 * the water. Each method shapes solids, then hangs them in a tree of named parts, where a part
 * gives its own name, its parent's name and its offset from that parent. Part, On and Add change
 * the object they are called on and also return it, so calls stand alone or in chains. Parents are
 * added before their children, and a part without a solid only marks a place.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 391 to 393: a seal who balances a board, a bear as broad as three bottles, and a sea elephant who carries a pyramid.</summary>
public sealed class HarbourActs : Chapter
{
    /// <summary>
    /// The methods are handed over, not called, so listing the models builds no geometry. Each read
    /// of the property makes a new list.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("seal-caller", Kind.Hanging, Seal) { Finest = .5f, Look = Look.Harbour },
        new("waltz-bear", Kind.Hanging, Bear) { Finest = .5f, Look = Look.Harbour },
        new("bottle-tiers", Kind.Hanging, Tiers) { Finest = .5f, Look = Look.Harbour },
        new("sea-elephant", Kind.Hanging, SeaElephant) { Finest = .5f, Look = Look.Harbour },
    ];

    // ---------------------------------------------------------------- 391: the seal

    /// <summary>A seal on a drum with a board on its nose. "fin1" and "fin2" beat a cymbal. It is placed by the drum's top, and the board is 2.5 higher.</summary>
    static Toy Seal()
    {
        const string coat = "#7f93a8", pale = "#cfdae2";
        // The drum reaches from -4 up to 0, which puts the origin on its top, where the seal's
        // body begins. The collar is squeezed in depth by .86, close to the body's .84, so that it
        // follows the oval neck.
        var s = Lathe(36, .04f, (0, 0), (.56f, 0), (.64f, .2f), (.52f, .66f), (.36f, 1.04f), (0, 1.2f)).Size(1, 1, .84f).Gloss(coat, .35f)
            .Add(Egg(.4f, .5f, .16f, 26).Move(0, .48f, .38f).Gloss(pale, .35f),
            Egg(.34f, .07f, .2f, 16).Turn(20, 0, 14).Move(-.66f, .12f, -.1f).Gloss(coat, .35f), Lathe(34, .03f, (0, -4), (.72f, -4),
            (.72f, -.12f), (.78f, -.1f), (.78f, 0), (0, 0)).Paint(FlyingCircus.Rose),
            Band(.4f, .52f, .86f, .98f).Size(1, 1, .86f).Felt(FlyingCircus.Canvas, .5f));
        var toy = new Toy().Part("seal", "", P(0, 0, 0), s);
        var head = Egg(.44f, .41f, .4f, 32).Gloss(coat, .35f)
            .Add(Egg(.17f, .14f, .15f, 20).Move(.1f, .02f, .34f).Mirror().Gloss(pale, .35f),
            Egg(.09f, .07f, .07f, 16).Move(0, .13f, .46f).Paint(Ink), Eyes(.2f, .12f).Move(0, .2f, .32f),
            Egg(.07f, .05f, .03f, 12).Move(.32f, -.02f, .27f).Mirror().Paint(Cheek),
            Egg(.08f, .06f, .05f, 14).Move(0, -.13f, .38f).Paint("#a4616a"));
        // Three whiskers start .03 apart and end .1 apart, so they fan out, and the mirror makes
        // six of them.
        for (int i = -1; i <= 1; i++) head.Add(Limb(P(.2f, .02f + i * .03f, .44f), P(.56f, .02f + i * .1f, .4f), .009f, .006f, 5).Mirror()
            .Paint(Snow));
        // Head, pole and board form a chain, so the board follows the head. Their heights add up
        // to 1.36 + .2 + 1.02 = 2.58 above the drum. The pole is .5 long and ends just inside the
        // lower edge of the board.
        toy.Part("head", "seal", P(0, 1.36f, .08f), head);
        // a pole from its nose to the board
        toy.Part("pole", "head", P(0, .2f, .46f), Limb(P(0, 0, 0), P(0, .5f, 0), .035f, .035f, 8).Wood(Oak),
            Ball(.09f, 14).Gloss(FlyingCircus.Straw, .3f));
        // "lit1" and "lit2" are frames of light around what they do
        toy.Part("board", "pole", P(0, 1.02f, 0), Placards.Board(1.2f, (CircusSigns.Copied(isTurning: false), 1.3f), (CircusSigns.Copied(isTurning: true), 1.3f)));
        // The frames are centred at -.71 and .71 and are 1.42 wide, so they meet in the middle of
        // the board, one around each picture.
        for (int i = 0; i < 2; i++)
            toy.Part($"lit{i + 1}", "board", P((i - .5f) * 1.42f, 0, .05f), Box(1.42f, .06f, .06f, .015f).Move(0, .57f, 0)
                .Add(Box(1.42f, .06f, .06f, .015f).Move(0, -.57f, 0), Box(.06f, 1.2f, .06f, .015f).Move(.69f, 0, 0).Mirror()).Glow("#ffc247"));
        // The sign x picks the name and also mirrors offset, reach and tilt. Each limb starts at
        // its part's zero, so a fin turns about the shoulder and takes its cymbal along.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "fin1" : "fin2", "seal", P(x * .48f, .84f, .12f),
                Limb(P(0, 0, 0), P(x * .34f, -.2f, .3f), .12f, .1f, 12).Gloss(coat, .35f),
                Lathe(26, .01f, (0, 0), (.3f, .05f), (.3f, .07f), (.08f, .05f), (0, .09f)).Turn(0, 0, x * 80).Move(x * .4f, -.2f, .34f)
                .Metal(Brass));
        return toy;
    }

    // ---------------------------------------------------------------- 392: the bear

    /// <summary>A bear who dances, 1.4 wide and 1.9 high without his "hat", below which "1" stands. He is placed by his feet.</summary>
    static Toy Bear()
    {
        const string fur = "#a37c5c", light = "#dcc19a";
        var body = Egg(.7f, .68f, .5f, 38).Move(0, .72f, 0).Felt(fur, .6f).Add(Egg(.5f, .5f, .2f, 28).Move(0, .66f, .36f).Felt(light, .6f),
            Limb(P(.3f, .24f, .04f), P(.34f, .09f, .1f), .22f, .2f, 16).Mirror().Felt(fur, .6f),
            Egg(.22f, .1f, .3f, 18).Move(.34f, .08f, .16f).Mirror().Felt(light, .6f),
            Lathe(36, .03f, (.6f, .62f), (.72f, .62f), (.72f, .82f), (.6f, .82f)).Size(1, 1, .74f).Felt(FlyingCircus.Rose, .5f),
            Cut([new(-.2f, -.1f), new(0, -.03f), new(.2f, -.1f), new(.2f, .1f), new(0, .03f), new(-.2f, .1f)], .07f, .02f, .02f)
            .Move(0, 1.22f, .42f).Felt(FlyingCircus.Night, .5f));
        // The root is empty and stays at the feet, while the body below it can move and carry head
        // and arms.
        var toy = new Toy().Part("bear", "", P(0, 0, 0)).Part("body", "bear", P(0, 0, 0), body);
        var head = Egg(.46f, .4f, .4f, 32).Move(0, .28f, 0).Felt(fur, .6f)
            .Add(Egg(.15f, .15f, .08f, 18).Move(.36f, .58f, -.02f).Mirror().Felt(fur, .6f),
            Egg(.22f, .16f, .15f, 22).Move(0, .16f, .34f).Felt(light, .6f),
            Egg(.08f, .055f, .05f, 14).Move(0, .25f, .48f).Gloss(Ink, .2f), Eyes(.16f, .085f).Move(0, .37f, .34f),
            Smile(.12f, .06f, .018f).Move(0, .12f, .485f), Egg(.07f, .05f, .03f, 12).Move(.32f, .2f, .28f).Mirror().Paint(Cheek));
        // Place "1" hangs on the head, not on the hat, so it stays when the hat is lifted. It is
        // 1.3 + .66 = 1.96 above the feet.
        toy.Part("head", "body", P(0, 1.3f, .04f), head).Part("1", "head", P(0, .66f, 0));
        // The profile goes up the outside and back down the inside, which leaves the hat hollow.
        // Its ceiling is about .8 above the brim, and "1" is .04 above the brim, so what stands
        // there has some .74 of room.
        toy.Part("hat", "head", P(0, .62f, 0), Lathe(34, .015f, (.36f, 0), (.56f, 0), (.56f, .04f), (.37f, .06f), (.4f, .82f), (0, .84f),
            (0, .8f), (.36f, .78f)).Felt(FlyingCircus.Night, .5f), Band(.36f, .4f, .08f, .22f).Felt(FlyingCircus.Rose, .5f));
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "arm1" : "arm2", "body", P(x * .56f, 1.08f, .06f),
                Limb(P(0, 0, 0), P(x * .36f, .12f, .14f), .17f, .16f, 16).Felt(fur, .6f),
                Egg(.1f, .1f, .05f, 12).Move(x * .42f, .14f, .28f).Felt(light, .6f));
        return toy;
    }

    /// <summary>Two boards with places for three bottles, "1" to "3", and two, "4" and "5". It is placed by the lower one.</summary>
    static Toy Tiers()
    {
        var toy = new Toy().Part("tiers", "", P(0, 0, 0));
        for (int row = 0; row < 2; row++)
        {
            // Row 0 gives a half width of 1.04 at height 0, row 1 gives .64 at .86.
            float half = 1.04f - row * .4f, y = row * .86f;
            // The board is .08 thick and its centre lies .04 below y, so its top is exactly at y,
            // where the bottles stand. The lower posts go down to -5, the upper ones only to 0,
            // the top of the lower board.
            toy.On("tiers", Box(half * 2, .08f, .5f, .02f).Move(0, y - .04f, 0).Wood(Plank),
                Box(half * 2 + .06f, .12f, .05f, .015f).Move(0, y - .06f, .26f).Paint(FlyingCircus.Sage),
                Limb(P(half - .12f, y - .06f, -.1f), P(half - .12f, row == 0 ? -5 : y - .86f, -.1f), .045f, .05f, 8).Mirror().Wood(Oak));
            // Row 0 has "1" to "3" at -.78, 0 and .78, row 1 has "4" and "5" at -.39 and .39. The
            // 2f matters: whole-number division would make 1 / 2 zero and push the upper row off
            // centre. The numbering counts three places per row, so a third row would start at
            // "7".
            for (int i = 0; i < 3 - row; i++) toy.Part($"{row * 3 + i + 1}", "tiers", P((i - (2 - row) / 2f) * .78f, y, .02f));
        }
        return toy;
    }

    // ---------------------------------------------------------------- 393: the sea elephant

    /// <summary>
    /// A sea elephant with a snorkel, 3 wide, and places for a pyramid on his back: "1" to "3", "4" and "5", and "6" on top, where a "gull" may sit, too. He is placed by his back, and
    /// lies in the water.
    /// </summary>
    static Toy SeaElephant()
    {
        const string coat = "#94857f", pale = "#c4b3a6";
        // The body's centre is .62 - .04 below zero, so the back comes up to about 0, and the
        // blanket's top is at .025.
        var s = Egg(1.5f, .62f, .62f, 40).Move(0, -.58f, 0).Gloss(coat, .5f)
            .Add(Egg(1.2f, .4f, .2f, 30).Move(0, -.72f, .48f).Gloss(pale, .5f), Tube(.2f, .07f, 12, .6f, P(-1.2f, -.7f, 0),
            P(-1.6f, -.62f, 0), P(-1.95f, -.34f, 0)).Gloss(coat, .5f),
            Egg(.3f, .08f, .2f, 14).Turn(0, 0, -30).Move(-2.02f, -.24f, 0).Gloss(coat, .5f),
            Box(1.5f, .05f, .56f, .02f).Move(0, 0, 0).Felt(FlyingCircus.Rose, .5f),
            Egg(.3f, .08f, .2f, 14).Turn(0, 0, -50).Move(.5f, -.98f, .52f).Gloss(coat, .5f));
        // Six pennants, .24 wide and .25 apart, run from -.625 to .625 and fill the blanket's edge
        // of 1.5.
        for (int i = 0; i < 6; i++) s.Add(Cut([new(-.12f, 0), new(.12f, 0), new(0, -.16f)], .03f, .006f).Move(-.625f + i * .25f, 0, .29f)
            .Felt(i % 2 == 0 ? FlyingCircus.Canvas : FlyingCircus.Straw, .5f));
        // The trunk leans to x = .12, so the nostrils are set one by one at .07 and .18; a mirror
        // about 0 would miss it. The snorkel is on one side only.
        var head = Egg(.5f, .5f, .46f, 32).Gloss(coat, .5f)
            .Add(Tube(.2f, .17f, 16, 1, P(.06f, 0, .36f), P(.12f, -.16f, .56f), P(.12f, -.4f, .58f)).Gloss(pale, .5f),
            Egg(.05f, .05f, .03f, 10).Move(.07f, -.46f, .72f).Paint(Ink), Egg(.05f, .05f, .03f, 10).Move(.18f, -.46f, .72f).Paint(Ink),
            Eyes(.2f, .12f).Move(.06f, .17f, .4f),
            Egg(.16f, .05f, .05f, 12).Turn(0, 0, -12).Move(.2f, .33f, .4f).Mirror().Gloss(pale, .5f),
            Egg(.07f, .05f, .03f, 12).Move(.38f, -.06f, .34f).Mirror().Paint(Cheek),
            Tube(.045f, .045f, 8, .5f, P(.3f, -.34f, .4f), P(.56f, -.36f, .3f), P(.6f, 0, .2f), P(.6f, .8f, .16f)).Paint("#d9bd84"),
            Band(.04f, .075f, 0, .16f).Move(.6f, .66f, .16f).Paint(Coral));
        // waves of boards, as in a theatre
        Solid Waves(float phase, string colour) =>
            Cut([new(-3.3f, -1.7f), new(3.3f, -1.7f), .. Enumerable.Range(0, 56).Select(i => 3.3f - i * .12f).Select(x =>
            new Vector2(x, -.78f + .1f * Sin(x * 5 + phase)))], .07f, .015f).Paint(colour);
        // Each wave outline runs along the bottom to the right, then back along the crest in 56
        // points, from 3.3 to 3.3 - 55 * .12 = -3.3, so count and step must change together. The
        // front board covers the belly, whose lowest point is -1.2, as it reaches down to -1.34.
        var sea = Waves(0, "#7fb6c6").Move(0, .36f, .86f).Add(Waves(2.4f, "#5f97ae").Move(0, .06f, -.8f),
            Limb(P(2.6f, -1.6f, 0), P(2.7f, -6, 0), .1f, .12f, 10).Mirror().Wood(Oak));
        for (int i = 0; i < 9; i++) sea.Add(Ball(.055f, 8).Move(-2.8f + i * .7f, -.8f, .92f).Glow(Lamp));
        // The sea is the root, so the elephant can move while waves and posts stay.
        var toy = new Toy().Part("sea", "", P(0, 0, 0), sea).Part("elephant", "sea", P(0, 0, 0), s)
            .Part("head", "elephant", P(1.36f, -.3f, .12f), head);
        // The order here gives the names, "1" for the first. Rows are .33 apart in height, and
        // each place sits midway over two below it.
        Vector3[] places = [P(-.32f, .03f, 0), P(0, .03f, 0), P(.32f, .03f, 0), P(-.16f, .36f, 0), P(.16f, .36f, 0), P(0, .69f, 0)];
        foreach (var (i, at) in places.Index()) toy.Part($"{i + 1}", "elephant", at);
        // The gull's feet are at its own zero, .41 above place "6". It hangs on the elephant, so
        // moving "6" alone leaves it behind.
        return toy.Part("gull", "elephant", P(0, 1.1f, 0), Egg(.15f, .12f, .12f, 20).Move(0, .18f, 0).Felt(Snow, .5f),
            Ball(.1f, 18).Move(.09f, .33f, .04f).Felt(Snow, .5f), Eyes(.045f, .035f).Move(.1f, .36f, .12f),
            Plumage.Beak(.1f, .03f, "#e2a24c").Turn(30).Move(.12f, .31f, .13f),
            Egg(.15f, .07f, .04f, 12).Turn(0, 0, 14).Move(-.05f, .19f, .1f).Felt("#aab7c4", .5f),
            Limb(P(.04f, .08f, .02f), P(.04f, 0, .04f), .012f, .012f, 5).Mirror().Gloss("#e2a24c"));
    }
}
