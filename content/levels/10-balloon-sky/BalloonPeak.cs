/*
 * Holds one chapter's models and the four dances of its band. Solids such as Floor, Posts, Roof,
 * Basket and Envelope are shared between the finished Bandstand and GreatBalloon and the
 * half-built Site, so a change to one shows in both. A dance is a function from a toy and a time
 * in seconds to a Pose: Dances gives the body's sway, and Conducts, Drums, Blows and Clashes lay
 * arms and other details over it before Rig.Solve makes the pose. Apart from constants the methods
 * share no state.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 96 to 100: a hundred levels are a feast, with a band, a balloon that carries people, and its ground that is being built.</summary>
public sealed class BalloonPeak : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("sky-site-1", Kind.Hanging, () => Site(1)),
        new("sky-site-2", Kind.Hanging, () => Site(2)),
        new("sky-site-3", Kind.Hanging, () => Site(3)),
        new("feast-bandstand", Kind.Thing, Bandstand),
        new("feast-cymbal", Kind.Hanging,
            () => Disc(.17f, .02f, .006f, 24).Metal(Brass, .2f).Add(Ball(.05f, 12).Size(1, 1, .6f).Metal(Brass, .2f)).Turn(90)),
        new("feast-balloon", Kind.Hanging, GreatBalloon),
        new("feast-baskets", Kind.Hanging, Baskets),
        new("feast-hundred", Kind.Hanging, Hundred),
        new("feast-presents", Kind.Hanging, Presents),
        new("feast-cactus", Kind.Hanging, Cactus),
        new("feast-ostrich", Kind.Hanging, () => Ostrich(1)),
        new("feast-ostrich-back", Kind.Hanging, () => Ostrich(-1)),
        new("feast-frame", Kind.Hanging, Frame),
        new("feast-camera", Kind.Thing, PhotoCamera),
    ];

    /// <summary>
    /// Bars is 4 seconds, and the sines and cosines in the four poses have made whole turns by
    /// then: the slowest, in Blows, takes 2 seconds. A pose at 4 therefore equals the pose at 0,
    /// which a new rhythm here has to keep for a seamless loop.
    /// </summary>
    public override IEnumerable<Movement> Movements =>
    [
        new("feast/conducts", Showman.Make, Bars, true, Conducts),
        new("feast/drums", Nutcracker.Make, Bars, true, Drums),
        new("feast/blows", Nutcracker.Make, Bars, true, Blows),
        new("feast/clashes", Robot.Make, Bars, true, Clashes),
    ];

    const string Wicker = "#c99a5c";

    // ---------------------------------------------------------------- the bandstand

    const float Stage = 1.1f, Eaves = 1.32f;

    /// <summary>A round floor with a skirt of boards, placed by its top.</summary>
    static Solid Floor()
    {
        // The floor's top is at 0 and its underside at -.34, a figure Site uses to stand it on its
        // boards. The side below -.06 is painted over the wood, so the top keeps its planks.
        var floor = Lathe(32, .015f, (0, -.34f), (Stage, -.34f), (Stage, -.07f), (Stage + .05f, -.05f), (Stage + .05f, 0), (0, 0))
            .Wood(Plank)
            .Where(p => p.Y < -.06f, Cream);
        for (int i = 0; i < 16; i++)
            floor.Add(Disc(.19f, .02f, 0, 12).Size(1, .62f, 1).Move(0, -.06f, Stage + .02f).Turn(i * 22.5f)
                .Felt(i % 2 == 0 ? Shade : Pale));
        return floor.Add(Band(Stage + .03f, Stage + .065f, -.05f, -.01f).Metal(Brass));
    }

    /// <summary>
    /// The posts begin at 30 degrees and follow every 60, so none stands at 0 and the front towards
    /// +z stays open. high is left to the caller because Site shows short posts before the roof is
    /// on.
    /// </summary>
    static Solid Posts(float high)
    {
        var posts = new Solid();
        for (int i = 0; i < 6; i++)
            posts.Add(Limb(P(0, 0, Stage - .08f), P(0, high, Stage - .08f), .035f, .03f, 8).Turn(30 + i * 60));
        return posts.Paint(Cream);
    }

    /// <summary>It is hollow, swings up at its edge, and ends in a ball with a pennant.</summary>
    static Solid Roof()
    {
        const int gores = 12;
        const float wide = 360f / gores;
        // The profile starts on the axis at .5, runs down the inside to the eaves, round the edge
        // and up the outside to .95, which leaves the roof hollow. Its 36 segments give three to a
        // gore of 30 degrees, and even gores, counted by direction from +z, get Shade.
        var roof = Lathe(gores * 3, 0, (0, .5f), (.2f, .42f), (Stage + .1f, 0), (Stage + .2f, .02f), (Stage + .12f, .08f), (.62f, .3f),
            (.24f, .62f), (.07f, .95f),
            (0, .95f)).Felt(Cream).Where(p => (int)MathF.Floor((MathF.Atan2(p.X, p.Z) / Angles.Degree + 360) / wide) % 2 == 0, Shade);
        for (int i = 0; i < gores; i += 2)
            roof.Add(Ball(.055f, 6).Move(0, -.01f, Stage + .17f).Turn((i + .5f) * wide).Glow(Lamp));
        // The lift by Eaves comes last and takes ball, mast and pennant along, so callers place
        // the roof by the floor's height and must not add Eaves again.
        return roof.Add(Ball(.09f, 14).Move(0, .99f, 0).Metal(Brass), Limb(P(0, 1, 0), P(0, 1.5f, 0), .016f, .014f, 6).Metal(Brass),
            Cut([new(0, 0), new(.4f, .12f), new(0, .24f)], .016f, .004f).Move(0, 1.24f, 0).Felt(Plum)).Move(0, Eaves, 0);
    }

    /// <summary>The bandstand of the hundredth level, on its foot, placed by its floor. Its front is open.</summary>
    static Toy Bandstand()
    {
        var foot = Lathe(32, 0, (Stage + .3f, -4), (Stage + .3f, -.62f), (Stage + .16f, -.6f), (Stage + .16f, -.36f)).Paint(Pale);
        var sign = Cut([new(-.62f, 0), new(.62f, 0), new(.7f, .2f), new(.5f, .5f), new(0, .62f),
            new(-.5f, .5f), new(-.7f, .2f)], .06f, .02f, .06f).Paint(Dark);
        // Two notes, whose stems stand at -.18 and .22. The beam that joins them is added further
        // down: their distance of .4 plus a stem's width of .035 makes its .435, centred at .02.
        foreach (float x in new[] { -.2f, .2f })
            sign.Add(Egg(.1f, .075f, .03f, 12).Turn(0, 0, 20).Move(x - .06f, .15f, .05f).Metal(Sun, .25f),
                Box(.035f, .3f, .03f, 0).Move(x + .02f, .3f, .05f).Metal(Sun, .25f));
        foot.Add(Lathe(20, .02f, (0, 0), (.3f, 0), (.3f, .18f), (0, .18f)).Move(.24f, 0, -.32f).Paint(Shade));
        return Floor().Add(foot, Posts(Eaves + .1f), Roof(), sign.Add(Box(.435f, .07f, .03f, 0).Move(.02f, .45f, .05f).Metal(Sun, .25f))
            .Turn(0, -12).Move(0, Eaves + .06f, Stage + .1f));
    }

    // ---------------------------------------------------------------- the band

    /// <summary>Seconds of a beat, as the feast's tune has it, and of two bars.</summary>
    const float Beat = .5f, Bars = 8 * Beat;

    /// <summary>It goes from foot to foot with the beat.</summary>
    static Doll Dances(float t)
    {
        // A beat is half a turn of step, so Sin(step) leans to one side during one beat and to the
        // other during the next, while Cos(2 * step) comes round once a beat. Chest and head lag
        // by .4 and .8, so the sway travels up the body.
        float step = t / Beat * PI;
        var d = People.Stand with
        {
            Roll = 4 * Sin(step),
            ChestRoll = -5 * Sin(step - .4f),
            HeadRoll = 6 * Sin(step - .8f),
            HeadPitch = 5 * Cos(2 * step - .6f)
        };
        // The drop swings between 0 and .06 and is deepest on the beat, at t = 0, .5 and 1, so the
        // doll sinks but does not rise above its standing height. d is a copy made by the with
        // expression, so People.Stand stays as it is.
        d.Y -= .03f + .03f * Cos(2 * step);
        return d;
    }

    /// <summary>Down, in, out and up; his cane goes on where his forearm points.</summary>
    static Pose Conducts(Toy toy, float t)
    {
        // high goes up and down once a beat and wide once in two beats, so the hands draw a
        // figure: up in the middle at t = 0, down and out at .25, up again at .5, down and in at
        // .75.
        float beat = t / Beat * PI, high = Cos(beat * 2), wide = Sin(beat);
        var right = new Arm { Lift = 96 + 26 * high, Out = 22 + 24 * wide, Elbow = 34 - 22 * high };
        var left = new Arm { Lift = 84 + 24 * high, Out = 26 + 22 * wide, Elbow = 46 - 20 * high };
        return Rig.Solve(toy, Dances(t) with { Mouth = .4f + .3f * high, Grin = 1, ChestYaw = 9 * wide, R = right, L = left });
    }

    /// <summary>His gun is a stick tonight, and his shield is what it always was: a drum.</summary>
    static Pose Drums(Toy toy, float t)
    {
        // hit is 0 on the beat and 1 halfway between, so the stick is down at t = 0, .5 and 1 and
        // highest, with a Lift of 64, at .25. The mouth opens along with it.
        float hit = Abs(Sin(t / Beat * PI));
        var stick = new Arm { Lift = 30 + 34 * hit, Out = 6, Elbow = 70 + 34 * hit, Twist = -30 };
        var drum = new Arm { Lift = 24, Out = 16, Elbow = 82, Twist = 66 };
        return Rig.Solve(toy, Dances(t) with { Mouth = .5f * hit, R = stick, L = drum }).Size("cork", .01f);
    }

    /// <summary>A cork gun without its cork is a trumpet.</summary>
    static Pose Blows(Toy toy, float t)
    {
        float swing = Sin(t / Beat * PI / 2);
        var right = new Arm { Reach = 1, X = -.03f, Y = .1f, Z = .34f };
        var left = new Arm { Reach = 1, X = .05f, Y = .06f, Z = .3f };
        var d = Dances(t) with { ChestPitch = -8 - 5 * swing, ChestYaw = 12 * swing, Mouth = .1f, R = right, L = left };
        var pose = Rig.Solve(toy, d).Size("cork", .01f).Size("drum", .01f);
        // The gun would follow the turns of the hand, so the hand's rotation is read from the
        // solved pose and its inverse put in front of the wanted angle: hand * Inverse(hand) *
        // angle leaves the plain angle. The pose has to be solved first, and a later change to the
        // arm would spoil the aim.
        Matrix4x4.Decompose(toy.Place(pose)[toy.Number("handR")], out _, out var hand, out _);
        return pose.Turn("gun", Quaternion.Inverse(hand) * Pose.Angle(12 * swing, -100 - 12 * swing, 0));
    }

    /// <summary>A cymbal in each hand, which meet on every second beat.</summary>
    static Pose Clashes(Toy toy, float t)
    {
        // apart is 0 at t = 0, 1 and 2, which is every second beat, and 1 halfway between, when
        // the hands are .34 out instead of .04. The right arm is the left one with X negated, so
        // they meet in the middle.
        float apart = Abs(Sin(t / Beat * PI / 2));
        var arm = new Arm { Reach = 1, X = .04f + .3f * apart, Y = -.14f + .14f * apart, Z = .36f - .1f * apart };
        return Rig.Solve(toy, Dances(t) with { R = arm with { X = -arm.X }, L = arm });
    }

    // ---------------------------------------------------------------- the balloon that carries people

    /// <summary>As wide as it is filled, from 0 to 1, and placed by its mouth.</summary>
    static Solid Envelope(float filled)
    {
        const int gores = 12, rows = 14;
        const float wide = 360f / gores;
        var skin = Lathe(gores * 3, 0, [.. Enumerable.Range(0, rows + 1).Select(i =>
        {
            float a = .28f + i * (MathF.PI - .28f) / rows;
            // The crown's radius is set to exactly 0, since the sine of PI as a float is a tiny
            // number and not 0. As the cosine of .28 is about .96, the open mouth comes out at
            // height 0. Full, the skin has a radius of 1 and is 1.96 * 1.2 = 2.35 high; at .45
            // these are about .70 and 1.44.
            return (i == rows ? 0 : MathF.Sin(a) * (1 - .22f * MathF.Max(0, MathF.Cos(a))) * (.45f + .55f * filled),
                (.96f - MathF.Cos(a)) * (.35f + .85f * filled));
        })]).Felt(Cream).Where(p => (int)MathF.Floor((MathF.Atan2(p.X, p.Z) / Angles.Degree + 360) / wide) % 2 == 0, Pale);
        // A skin that is not full leans over: a point at height 1.4 is pushed .28 * 1.96 = .55
        // towards +x, the mouth hardly at all, and points away from the middle sag. At filled = 1
        // it stands straight.
        return filled < 1 ? skin.Bend(p => P(p.X + .28f * p.Y * p.Y, p.Y - .12f * MathF.Abs(p.X), p.Z)) : skin;
    }

    /// <summary>It is woven, has a padded rim, and is placed by its floor.</summary>
    static Solid Basket()
    {
        var basket = Box(.62f, .42f, .52f, .07f).Move(0, .21f, 0).Wood(Wicker);
        for (int i = 0; i < 4; i++) basket.Add(Box(.65f, .03f, .55f, .012f).Move(0, .07f + i * .09f, 0).Wood(i % 2 == 0 ? Oak : Plank));
        return basket.Add(Box(.7f, .07f, .6f, .03f).Move(0, .43f, 0).Felt(Shade));
    }

    /// <summary>The great balloon in its party hat, with a bunch at each side, "1" and "2". It is placed by its basket's floor.</summary>
    static Toy GreatBalloon()
    {
        const float mouth = .95f;
        var face = new Solid();
        // The face is drawn in the envelope's frame, with the mouth at 0, and lifted together with
        // it. The ropes are written in the basket's frame, from .44 to .95, so they are moved down
        // by mouth first, and the later lift brings them back.
        foreach (int side in new[] { -1, 1 })
            face.Add(Egg(.13f, .17f, .05f, 18).Move(side * .27f, 1.3f, .94f).Paint(Snow),
                Ball(.07f, 14).Move(side * .25f, 1.27f, .985f).Paint(Ink),
                Egg(.11f, .07f, .03f, 14).Turn(side * 24).Move(side * .5f, 1.02f, .85f).Paint("#e9a99b"),
                Limb(P(side * .26f, .44f, .2f), P(side * .26f, mouth, .2f), .02f, .02f, 6)
                    .Add(Limb(P(side * .26f, .44f, -.2f), P(side * .26f, mouth, -.2f), .02f, .02f, 6)).Move(0, -mouth, 0).Metal(Steel));
        face.Add(Tube(.03f, .03f, 8, .6f, P(-.24f, .98f, .96f), P(-.12f, .88f, .965f), P(.12f, .88f, .965f), P(.24f, .98f, .96f))
            .Paint(Ink),
            Lathe(20, .01f, (0, 2.3f), (.26f, 2.3f), (.02f, 2.95f), (0, 2.95f)).Paint(Plum), Ball(.09f, 12).Move(0, 2.97f, 0).Felt(Sun),
            Band(.23f, .28f, 2.29f, 2.36f).Metal(Brass));
        var toy = new Toy().Part("sky", "", P(0, 0, 0)).Part("ship", "sky", P(0, 0, 0), Basket(), Envelope(1).Add(face).Move(0, mouth, 0),
            Limb(P(-1.5f, .42f, 0), P(1.5f, .42f, 0), .03f, .03f, 8).Wood(Oak));
        for (int i = 0; i < 2; i++) toy.Part($"{i + 1}", "ship", P((i * 2 - 1) * 1.5f, 1.5f, .1f));
        return toy;
    }

    /// <summary>Three wicker baskets on posts, whose lids fly open. What rises out of them is carried by "1" to "3".</summary>
    static Toy Baskets()
    {
        Vector3[] places = [P(-1.75f, -.4f, 0), P(0, 0, 0), P(1.75f, .3f, 0)];
        var toy = new Toy().Part("baskets", "", P(0, 0, 0));
        foreach (var (i, at) in places.Index())
        {
            var basket = Lathe(20, 0, (0, -.62f), (.28f, -.62f), (.42f, 0), (.34f, 0), (.3f, -.1f), (0, -.12f)).Wood(Wicker);
            for (int row = 0; row < 3; row++) basket.Add(Band(.29f + row * .04f, .335f + row * .04f, -.55f + row * .17f, -.5f + row * .17f)
                .Wood(row % 2 == 0 ? Oak : Plank));
            basket.Add(Ringlet(.4f, .045f, 18, 5).Turn(0, 90).Felt(Shade), Limb(P(0, -.6f, 0), P(0, -5, 0), .06f, .08f, 6).Paint(Pale),
                Star(.1f, .02f).Move(0, -.3f, .4f).Paint(Cream));
            // The lid's part has its origin at the back edge, .38 behind the middle, and its solid
            // is pushed forward by the same .38. A turn about x then opens it like a hinge, so the
            // two figures have to stay equal.
            toy.On("baskets", basket.Move(at)).Part($"lid{i + 1}", "baskets", at + P(0, .04f, -.38f),
                Lid(.42f, .06f, 16).Move(0, 0, .38f).Wood(Wicker),
                    Ball(.06f, 8).Move(0, .06f, .38f).Metal(Brass))
                .Part($"{i + 1}", "baskets", at);
        }
        return toy;
    }

    static Solid One(float more) => Cut([new(-.22f - more, -.84f - more), new(.22f + more, -.84f - more), new(.22f + more, .84f + more),
        new(-.06f, .84f + more),
        new(-.46f - more, .46f), new(-.46f - more, .2f), new(-.22f - more, .3f)], .03f, .01f, .05f);

    /// <summary>
    /// The ring is stood up before it is stretched, so 1.42 acts on its height: .6 * 1.42 is about
    /// .85, close to the .84 of the one. more must stay below .14, or the radius of the hole would
    /// drop below 0.
    /// </summary>
    static Solid Nought(float more) => Band(.14f - more, .6f + more, -.015f, .015f).Turn(0, 90).Size(1, 1.42f, 1);

    /// <summary>A one and two noughts of cardboard, "1" to "3", which balloons lift into the sky. They are placed by their middle.</summary>
    static Toy Hundred()
    {
        var toy = new Toy().Part("hundred", "", P(0, 0, 0));
        // The figures stand 1.36 apart, at -1.2, .16 and 1.52. A part holds the navy figure and,
        // .03 behind it, a larger cream copy as its border, so both rise together.
        for (int i = 0; i < 3; i++)
            toy.Part($"{i + 1}", "hundred", P(i * 1.36f - 1.2f, 0, 0), (i == 0 ? One(0) : Nought(0)).Paint(Navy),
                (i == 0 ? One(.05f) : Nought(.045f)).Move(0, 0, -.03f).Paint(Cream));
        return toy;
    }

    // ---------------------------------------------------------------- the presents

    /// <summary>
    /// Three presents for the hundredth level, one on the other, ride to and fro on a bridge. The lid of the lowest one carries "1" and "2",
    /// the next one "3" and "4", and on top is a golden bow, "5". They are placed by their board.
    /// </summary>
    static Toy Presents()
    {
        const float half = 2.5f;
        var bridge = Box(2 * half, .1f, 1.1f, .02f).Move(0, -.4f, 0).Wood(Plank)
            .Add(Box(2 * half, .16f, .05f, .015f).Move(0, -.42f, .56f).Paint(Shade));
        for (int i = 0; i < 5; i++) bridge.Add(Limb(P((i - 2) * 1.15f, -.4f, .3f), P((i - 2) * 1.15f, -5, .3f), .06f, .08f, 8).Paint(Pale));
        var wheel = Disc(.17f, .08f, .015f, 20).Paint(Dark).Add(Disc(.07f, .1f, .01f, 12).Metal(Brass));
        var board = Box(3.2f, .1f, 2.6f, .02f).Move(0, -.05f, 0).Wood(Oak).Add(wheel.Copy().Move(.5f, -.2f, .48f).Mirror(),
            wheel.Move(1.15f, -.2f, .48f).Mirror());
        var toy = new Toy().Part("bridge", "", P(0, 0, 0), bridge).Part("pile", "bridge", P(0, 0, 0), board);
        (float Wide, float High, float Deep, string Paper, string Ribbon)[] boxes =
            [(2.9f, .78f, 2.4f, Shade, Cream), (1.94f, 1, 1.44f, "#eccb92", "#c47f7a"), (1.04f, .5f, .8f, "#7d6c9c", Cream)];
        // on and floor carry the last box's name and height into the next round, so a box hangs on
        // the one below: box1 at 0 on the pile, box2 at .78 on box1, box3 at 1 on box2. What tilts
        // a lower box tilts those above it.
        string on = "pile";
        float floor = 0;
        foreach (var (i, (wide, high, deep, paper, ribbon)) in boxes.Index())
        {
            toy.Part($"box{i + 1}", on, P(0, floor, 0), Present(wide, high, deep, paper, ribbon));
            (on, floor) = ($"box{i + 1}", high);
        }
        const float front = .73f;
        foreach (int side in new[] { -1, 1 })
            toy.On("box2", Egg(.12f, .15f, .04f, 16).Move(side * .26f, .56f, front).Paint(Snow),
                Ball(.065f, 12).Move(side * .24f, .54f, front + .03f).Paint(Ink),
                Egg(.09f, .055f, .03f, 12).Move(side * .47f, .36f, front).Paint("#dd8f80"));
        toy.On("box2", Tube(.024f, .024f, 8, .6f, P(-.17f, .34f, front + .02f), P(-.07f, .27f, front + .02f), P(.07f, .27f, front + .02f),
            P(.17f, .34f, front + .02f)).Paint(Ink));
        var tag = Cut([new(-.62f, -.26f), new(.62f, -.26f), new(.62f, .26f), new(-.62f, .26f)], .03f, .01f, .08f).Paint(Snow);
        for (int i = 0; i < 3; i++) tag.Add((i == 0 ? One(0) : Nought(0)).Size(.23f, .23f, 1).Move(i * .34f - .33f, 0, .025f).Paint(Navy));
        toy.On("box1", tag.Turn(0, 0, 3).Move(0, .36f, 1.24f));
        var loop = Ringlet(.2f, .06f, 24, 8).Size(1.3f, 1, .8f).Turn(0, 0, 22).Move(.27f, .62f, 0).Mirror();
        toy.On("box3", loop.Add(Ball(.1f, 14).Move(0, .56f, 0)).Gloss("#f9bd2e"));
        // The heights are read from the boxes table, so the numbers stay on the lids if a box
        // grows taller; x and z are plain figures and would not follow. The first round gives "1"
        // and "3" on the left.
        foreach (var (i, x) in new[] { -1, 1 }.Index())
            toy.Part($"{i + 1}", "box1", P(x * .86f, boxes[0].High, 1.02f)).Part($"{i + 3}", "box2", P(x * .66f, boxes[1].High, .5f));
        return toy.Part("5", "box3", P(0, .64f, 0));
    }

    /// <summary>A box with a lid and a ribbon around both, placed by its floor.</summary>
    static Solid Present(float wide, float high, float deep, string paper, string ribbon)
    {
        const float lip = .06f, lid = .2f, ends = .09f;
        var box = Box(wide - lip, high, deep - lip, .03f).Move(0, high / 2, 0).Paint(paper)
            .Add(Box(wide, lid, deep, .03f).Move(0, high - lid / 2, 0).Paint(paper),
            Box(.2f, high + .01f, deep + .01f, .01f).Move(0, high / 2, 0).Paint(ribbon),
            Box(wide + .01f, .05f, deep + .01f, .01f).Move(0, high - lid, 0).Paint(ribbon));
        // Odd rows start .2 further out, which staggers the dots, and Mirror adds the left half.
        // The start at .25 leaves the upright ribbon free. On a box 2.9 wide x stops below 1.36:
        // .25, .65 and 1.05 in even rows, .45, .85 and 1.25 in odd ones.
        for (int row = 0; row < high / .3f; row++)
            for (float x = .25f + row % 2 * .2f; x < wide / 2 - ends; x += .4f)
                box.Add(Disc(.045f, .02f, 0, 10).Move(x, .12f + row * .26f, (deep - lip) / 2).Mirror().Paint(ribbon));
        return box;
    }

    // ---------------------------------------------------------------- guests from the desert

    /// <summary>A cactus in a sombrero, whose arms are a seesaw with a cup on each hand, "1" and "2". It is placed by its shoulders.</summary>
    static Toy Cactus()
    {
        const string green = "#86b294", dark = "#6b9a80", straw = "#ecd39a";
        var trunk = Limb(P(0, -5, 0), P(0, .78f, 0), .33f, .31f, 20).Paint(green);
        // The ribs lie at 15, 45, 75 degrees and so on, which leaves the middle of the face, at 0,
        // free.
        for (int i = 0; i < 12; i++) trunk.Add(Tube(.03f, .03f, 5, 1, P(0, -5, .325f), P(0, .6f, .315f), P(0, .95f, .2f)).Turn(i * 30 + 15)
            .Paint(dark));
        foreach (int side in new[] { -1, 1 })
            trunk.Add(Egg(.085f, .11f, .04f, 14).Move(side * .13f, .5f, .32f).Paint(Snow),
                Ball(.045f, 10).Move(side * .12f, .49f, .355f).Paint(Ink),
                Egg(.06f, .04f, .02f, 10).Turn(side * 30).Move(side * .23f, .35f, .27f).Paint("#e9a99b"));
        trunk.Add(Tube(.018f, .018f, 6, .6f, P(-.1f, .3f, .335f), P(-.04f, .25f, .345f), P(.04f, .25f, .345f), P(.1f, .3f, .335f))
            .Paint(Ink),
            Lathe(32, .01f, (0, .86f), (.5f, .86f), (.72f, 1), (.74f, .97f), (.5f, .8f), (0, .8f)).Felt(straw),
            Lathe(24, .02f, (.3f, .84f), (.27f, 1.02f), (.12f, 1.34f), (0, 1.38f)).Felt(straw),
            Band(.26f, .315f, .87f, .95f).Felt(Shade));
        var arm = Tube(.17f, .16f, 14, .6f, P(0, 0, 0), P(.55f, -.02f, 0), P(.8f, .02f, 0), P(.9f, .16f, 0), P(.9f, .42f, 0)).Paint(green);
        for (int i = 0; i < 5; i++) arm.Add(Limb(P(.9f, .1f + i * .07f, .15f), P(.9f, .1f + i * .07f, .2f), .012f, .004f, 5).Paint(Cream));
        // Both arms are one part with its origin between the shoulders, so a tilt that raises one
        // cup lowers the other. The cups repeat the arm's figures: .9 is the x of its upright end.
        var toy = new Toy().Part("cactus", "", P(0, 0, 0), trunk).Part("arms", "cactus", P(0, -.05f, 0), arm.Mirror());
        for (int i = 0; i < 2; i++) toy.Part($"{i + 1}", "arms", P((i * 2 - 1) * .9f, .6f, 0), Lid(.2f, .04f, 20).Paint(Pale));
        return toy;
    }

    /// <summary>An ostrich in a hurry pulls a cart with a tray, "1". It runs along a plank, and is placed by the tray's floor.</summary>
    static Toy Ostrich(int way)
    {
        const string skin = "#eec3ab", feather = "#516a83";
        var road = Box(6.4f, .08f, .6f, .02f).Move(0, -.72f, 0).Wood(Oak)
            .Add(Box(6.4f, .13f, .04f, .015f).Move(0, -.73f, .31f).Paint(Shade));
        for (int i = 0; i < 6; i++) road.Add(Limb(P((i - 2.5f) * 1.15f, -.74f, 0), P((i - 2.5f) * 1.15f, -5, 0), .05f, .07f, 8).Wood(Oak));
        var body = Egg(.4f, .27f, .26f, 20).Turn(0, 0, 10).Move(1.62f, .32f, 0).Felt(feather)
            .Add(Egg(.3f, .1f, .2f, 14).Turn(0, 0, -35).Move(1.24f, .52f, 0).Felt(Snow),
            Egg(.26f, .15f, .05f, 14).Turn(0, 0, -12).Move(1.52f, .34f, .25f).Felt(Snow), Tube(.075f, .05f, 12, .6f, P(1.9f, .4f, 0),
            P(2.08f, .62f, 0), P(2.04f, .95f, 0), P(2.12f, 1.24f, 0)).Paint(skin),
            Egg(.15f, .12f, .12f, 16).Move(2.17f, 1.32f, 0).Paint(skin),
            Along(Lathe(10, 0, (.07f, 0), (.02f, .2f), (0, .22f))).Turn(-90).Move(2.27f, 1.29f, 0).Paint("#e3a14e"),
            Lathe(16, .01f, (0, 1.42f), (.1f, 1.42f), (.01f, 1.72f), (0, 1.72f)).Move(2.14f, 0, 0).Paint(Plum),
            Ringlet(.075f, .03f, 16, 6).Turn(0, 90).Move(2.05f, .86f, 0).Felt(Shade));
        foreach (float z in new[] { .09f, -.09f }) body.Add(Ball(.05f, 12).Move(2.2f, 1.37f, z).Paint(Snow),
            Ball(.028f, 8).Move(2.225f, 1.37f, z * 1.35f).Paint(Ink));
        var cart = Box(1.9f, .06f, .56f, .02f).Move(0, -.03f, 0).Wood(Plank)
            .Add(Box(1.92f, .16f, .04f, .015f).Move(0, -.06f, .29f).Paint(Pale),
            Limb(P(.9f, -.08f, .2f), P(1.6f, .24f, .24f), .025f, .025f, 6)
            .Add(Limb(P(.9f, -.08f, -.2f), P(1.6f, .24f, -.24f), .025f, .025f, 6)).Wood(Oak));
        // The radius of .32 fits the road: the wheel's middle is hung at -.36, so its lowest point
        // is -.68, and the road's top is -.72 + .04, the same.
        var wheel = Disc(.32f, .06f, .012f, 28).Paint(Shade).Add(Disc(.24f, .07f, .01f, 24).Paint(Cream),
            Disc(.07f, .1f, .01f, 12).Metal(Brass));
        for (int i = 0; i < 4; i++) wheel.Add(Box(.05f, .5f, .085f, 0).Turn(0, 0, i * 45).Paint(Shade));
        // Size mirrors body and cart as solids, but the legs are parts of their own, so their
        // positions, knees and toes are multiplied by way one by one. The wheel and "1" are at x =
        // 0 and need no factor.
        var toy = new Toy().Part("road", "", P(0, 0, 0), road).Part("run", "road", P(0, 0, 0), body.Size(way, 1, 1), cart.Size(way, 1, 1));
        for (int i = 0; i < 2; i++)
        {
            float z = .1f - i * .2f;
            toy.Part($"leg{i + 1}", "run", P(1.62f * way, .16f, z), Limb(P(0, 0, 0), P(.02f * way, -.4f, 0), .06f, .035f, 8).Add(
                Limb(P(.02f * way, -.4f, 0), P(0, -.78f, 0), .035f, .03f, 8),
                Egg(.1f, .035f, .05f, 8).Move(.05f * way, -.8f, 0)).Paint(skin));
        }
        return toy.Part("wheel", "run", P(0, -.36f, .24f), wheel).Part("1", "run", P(0, 0, 0));
    }

    /// <summary>
    /// A frame for a picture of everybody: its floor is at 0, a bench stands behind, "back", .5 higher, and its ledges are "top" and
    /// "bottom". On its sides is room for rings.
    /// </summary>
    static Toy Frame()
    {
        const float half = 1.72f, high = 1.75f;
        // The painted scenery lies at -.57 and -.56, just before the backdrop's face at -.58, and
        // the second hill is a step nearer than the first, so it covers it where they overlap.
        var frame = Box(2 * half, high, .04f, .01f).Move(0, high / 2, -.6f).Paint("#bfe0e4").Add(
            Box(2 * half, .08f, 1, .02f).Move(0, -.04f, -.1f).Wood(Plank), Box(2.6f, .42f, .34f, .03f).Move(0, .21f, -.38f).Wood(Oak),
            Egg(1.2f, .5f, .03f, 24).Move(-.7f, .5f, -.57f).Paint("#b7d6ad"),
            Egg(1.3f, .38f, .03f, 24).Move(.8f, .45f, -.56f).Paint("#a3c99f"),
            Disc(.2f, .03f, .005f, 24).Move(1.1f, 1.42f, -.57f).Paint("#f7e3ae"),
            Egg(.3f, .1f, .03f, 14).Move(-.9f, 1.45f, -.57f).Paint(Snow));
        foreach (float y in new[] { -.12f, high + .1f })
            frame.Add(Box(2 * half + .64f, .24f, .5f, .05f).Move(0, y, .3f).Wood("#d6a35f"),
                Box(2 * half + .3f, .08f, .04f, .01f).Move(0, y, .56f).Metal(Brass));
        // The inner edge of the posts is exactly at half and their outer one at half + .32, where
        // the two ledges, 2 * half + .64 wide, end too.
        frame.Add(Box(.32f, high + .2f, .3f, .05f).Move(half + .16f, high / 2, .3f).Mirror().Wood("#d6a35f"),
            Disc(.2f, .06f, .02f, 24).Move(half + .16f, high + .1f, .55f).Mirror().Metal(Brass),
            Disc(.2f, .06f, .02f, 24).Move(half + .16f, -.12f, .55f).Mirror().Metal(Brass),
            Limb(P(half - .3f, -.1f, 0), P(half - .3f, -5, 0), .08f, .1f, 10).Mirror().Wood(Oak));
        return frame;
    }

    /// <summary>It is seen from behind, with the cloth under which somebody hides, and a lamp.</summary>
    static Toy PhotoCamera()
    {
        var camera = Box(.42f, .4f, .3f, .03f).Move(0, 1.2f, -.1f).Wood(Walnut)
            .Add(Box(.5f, .48f, .06f, .02f).Move(0, 1.2f, .06f).Wood(Oak),
            Egg(.3f, .3f, .26f, 18).Move(0, 1.24f, .24f).Felt(Dark),
            Lathe(18, 0, (.3f, 1.2f), (.36f, .7f), (.34f, .66f)).Move(0, 0, .24f).Felt(Dark),
            Limb(P(.36f, 1.1f, 0), P(.52f, 1.72f, -.05f), .02f, .02f, 6).Metal(Steel),
            Lathe(20, .01f, (0, 0), (.08f, 0), (.2f, .12f), (.17f, .13f), (0, .04f)).Turn(0, -70).Move(.53f, 1.78f, -.08f).Metal(Brass));
        // With legs at 60, 180 and 300 degrees none points to +z, the side of the cloth, which
        // leaves room for whoever is under it.
        for (int i = 0; i < 3; i++) camera.Add(Limb(P(0, 1.02f, 0), P(0, 0, .42f), .03f, .025f, 8).Turn(60 + i * 120).Wood(Oak));
        return camera;
    }

    /// <summary>
    /// The festival ground while it is being built, on a staging: a floor and a basket, then a roof and half a balloon, then a feast that
    /// only waits for guests. It is placed by its boards.
    /// </summary>
    static Toy Site(int built)
    {
        const float stand = -1.15f, field = 1.25f;
        var site = Box(4.9f, .1f, 2, .02f).Move(0, -.05f, 0).Wood(Plank).Add(Box(4.95f, .16f, .05f, .015f).Move(0, -.07f, 1).Paint(Shade));
        for (int i = 0; i < 5; i++) site.Add(Limb(P((i - 2) * 1.1f, -.05f, .5f), P((i - 2) * 1.1f, -4.5f, .5f), .06f, .07f, 8).Wood(Oak));
        // The floor's skirt reaches .34 below its top, so a lift of .34 sets it down on the
        // boards; posts and roof get the same lift because they are measured from that floor. In
        // the first stage the posts are cut to .8, later they run .1 past the eaves.
        site.Add(Floor().Move(stand, .34f, 0), Posts(built == 1 ? .8f : Eaves + .1f).Move(stand, .34f, 0), Basket().Move(field, 0, .2f));
        if (built > 1) site.Add(Roof().Move(stand, .34f, 0));
        if (built < 3)
        {
            float top = built == 1 ? 1.45f : 2.1f;
            foreach (float x in new[] { stand - 1.3f, stand, stand + 1.3f })
                site.Add(Limb(P(x, 0, .98f), P(x, top + .35f, .98f), .028f, .028f, 6).Wood(Oak));
            site.Add(Box(2.8f, .05f, .3f, .01f).Move(stand, top, .92f).Wood(Plank),
                Limb(P(stand - 1.3f, 0, .98f), P(stand, top, .98f), .02f, .02f, 6).Wood(Oak));
        }
        foreach (float x in new[] { -.26f, .26f })
            site.Add(Limb(P(field + x, .42f, .2f), P(field + x * .8f, .95f, .2f), .02f, .02f, 6).Metal(Steel));
        // The first stage has two flat eggs for the empty skin that lies over the basket. Later
        // ones set the envelope at .95, the height where the ropes end: filled to .45 in the
        // second stage, which makes it lean, and full in the third.
        return built == 1
            ? site.Add(Egg(.62f, .16f, .4f, 18).Move(field + .3f, 1, .1f).Felt(Pale),
            Egg(.3f, .2f, .36f, 14).Move(field - .1f, 1.06f, .14f).Felt(Cream))
            : site.Add(Envelope(built == 2 ? .45f : 1).Move(field, .95f, .2f));
    }
}
