/*
 * Builds a leaning tower for eight days, a dormouse's bedtime for ten, and a watch. FarTower
 * stacks TowerFloor pieces, carrying an angle and a foot point from one to the next, and closes
 * with Roof or Scaffold. Bedtime puts a bed, a mouse and the props of the day together as named
 * parts, so that whatever sits on the head follows it. Dial, Hand and AddDoors are internal and
 * draw pieces of clocks around the point by which they are placed. No state changes between calls;
 * the day alone decides what is built.
 */
using static System.MathF;

namespace Models;

/// <summary>
/// A town builds the highest clock tower of all, floor by floor, and each floor is more crooked. In front of it a dormouse looks for a place
/// to sleep among all that ticks.
/// </summary>
public sealed class CrookedClockTower : Chapter
{
    /// <summary>
    /// The day is counted from 1 in both ranges. It reaches each inner lambda as a parameter, so
    /// every model keeps its own.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        .. Enumerable.Range(1, 8).Select(static day => new Model($"crooked-tower-{day}", Kind.Thing, () => FarTower(day)) { Finest = .5f }),
        .. Enumerable.Range(1, 10).Select(static day => new Model($"clock-dormouse-{day}", Kind.Thing, () => Bedtime(day)) {
        Finest = .5f }),
        new("toymaker-watch", Kind.Thing, ToymakerWatch) { Finest = .7f },
    ];

    internal const string Sand = "#dfcba6", Rust = "#a9674a", Moss = "#8f9c74", Slate = "#5c6b7e", Wine = "#84566a", Night = "#3b3f55",
        Linen = "#efe3c9";
    const string Fur = "#b98a5e", Belly = "#f6ead6", Rose = "#e9a99b";

    // ---------------------------------------------------------------- what all clocks have

    /// <summary>A dial around its middle that looks at the player: its rim, its face and twelve marks.</summary>
    internal static Solid Dial(float radius, string rim = Brass, string face = Cream)
    {
        // Sizes follow the radius, apart from a small fixed thickness that keeps little dials from
        // becoming too thin. For radius .3 the disc is .07 thick and the rim .024.
        var s = Disc(radius, .1f * radius + .04f, .02f, 44).Paint(face, roughness: .25f)
            .Add(Ringlet(radius, .08f * radius, 44, 8).Move(0, 0, .05f * radius).Metal(rim, .3f));
        // A mark is moved out to .78 of the radius first and then turned about the centre; the
        // other way round it would turn but stay at the top. Every third one is bigger, and the
        // red one is at twelve.
        for (int i = 0; i < 12; i++)
            s.Add(Box(i % 3 == 0 ? .09f * radius : .05f * radius, i % 3 == 0 ? .2f * radius : .12f * radius, .03f, .006f)
                .Move(0, .78f * radius, .05f * radius + .03f).Turn(0, 0, i * 30).Paint(i == 0 ? "#b8452f" : Ink));
        return s;
    }

    /// <summary>A hand that points up from its axle.</summary>
    internal static Solid Hand(float length, float width, string colour = Ink)
    {
        // The origin is the axle, so turning the part turns the hand correctly. For length .24 the
        // tail reaches .038 below it, and the arrow head spreads from about .15 to the tip at .24.
        Vector2[] outline = [new(-width * .5f, -length * .16f), new(width * .5f, -length * .16f), new(width * .45f, length * .62f),
            new(width * 1.15f, length * .66f), new(0, length), new(-width * 1.15f, length * .66f), new(-width * .45f, length * .62f)];
        return Cut(outline, .04f, .012f, .01f).Gloss(colour, .4f).Add(Disc(width, .06f, .01f, 18).Metal(Brass));
    }

    /// <summary>Two leaves before a little bay, named after it with "a" and "b", and the place behind them. It is placed by its sill.</summary>
    internal static Toy AddDoors(Toy toy, string parent, string name, Vector3 at, float wide, float high, string paint)
    {
        // at is the middle of the sill at the front, and the bay goes back from it by this depth.
        // The inner panels are wide / 2 - .12 by high - .2, so wide has to exceed .24 and high .2.
        const float deep = .66f;
        // The side boards are mirrored around x 0 before they are moved to at; mirrored
        // afterwards, the second would land on the far side of the parent's middle.
        toy.On(parent, Box(wide, high, .04f, .01f).Move(at + P(0, high / 2, -deep)).Paint(Night),
            Box(wide + .1f, .06f, deep, .015f).Move(at + P(0, -.03f, -deep / 2)).Wood(Oak),
            Box(wide + .1f, .06f, deep, .015f).Move(at + P(0, high + .03f, -deep / 2)).Wood(Oak),
            Box(.06f, high, deep, .015f).Move(wide / 2 + .03f, 0, 0).Mirror().Move(at + P(0, high / 2, -deep / 2)).Wood(Oak));
        // The place for whatever lives in the bay is .64 of the way in, about .42 behind the sill.
        toy.Part(name, parent, at + P(0, 0, -deep * .64f));
        // A leaf's origin is its outer edge and its boards are drawn inward from there, so turning
        // the part swings it as on a hinge. With wide 1 a leaf is .49 across, which leaves .01
        // between the two. "a" is the left one and "b" the right.
        foreach (int side in new[] { -1, 1 })
            toy.Part(name + (side < 0 ? "a" : "b"), parent, at + P(side * wide / 2, 0, .03f),
                Box(wide / 2 - .01f, high - .02f, .05f, .012f).Move(-side * wide / 4, high / 2, 0).Paint(paint),
                Box(wide / 2 - .12f, high - .2f, .05f, .012f).Move(-side * wide / 4, high / 2, .015f).Paint(Linen),
                Ball(.03f, 10).Move(-side * (wide / 2 - .05f), high / 2, .05f).Metal(Brass));
        return toy;
    }

    // ---------------------------------------------------------------- the tower, far away

    static readonly int[] floors = [2, 3, 3, 4, 5, 5, 6, 7, 8];

    /// <summary>The tower as it stands that day, up to 4.6 high. From the seventh on a broom holds it.</summary>
    static Toy FarTower(int day)
    {
        // Days count from 1, the table from 0. Days 2 and 3 both have three floors, and days 5 and
        // 6 both have five.
        int all = floors[day - 1];
        // Up to three floors stand upright; from the fourth on, each further floor adds 2.4, so
        // seven floors give a lean of 9.6.
        float lean = all < 4 ? 0 : (all - 3) * 2.4f, angle = 0;
        var at = P(0, 0, 0);
        var s = new Solid();
        for (int i = 0; i < all; i++)
        {
            // The angle builds up from floor to floor, two steps one way and a larger one back.
            // With seven floors it goes 12, 24, 7.68, 19.68, 31.68, 15.36 and 27.36 degrees, so
            // the tower zigzags while it leans to the left overall.
            angle += (i % 3 == 2 ? -1.7f : 1.25f) * lean;
            float wide = 1.05f - i * .055f;
            s.Add(TowerFloor(wide, i).Turn(0, 0, angle).Move(at));
            // The next foot point lies .52 along this floor's own upward direction. Turning
            // straight up by the angle gives (-sin, cos); a plain step in y would tear the floors
            // apart as they tilt. A floor with its ledge is .525 high, so the next one hides the
            // seam.
            at += P(-Sin(angle * PI / 180), Cos(angle * PI / 180), 0) * .52f;
        }
        // Days 1, 3 and 4 show a scaffold. This is how day 3 differs from day 2, which has as many
        // floors.
        bool isReady = day is not (1 or 3 or 4);
        // The top takes the angle of the last floor and stands where the next would have begun.
        // Its width is .05 more than that next floor's.
        s.Add((isReady ? Roof(1.1f - all * .055f) : Scaffold(1.1f - all * .055f)).Turn(0, 0, angle).Move(at));
        if (day >= 7)
            s.Add(Limb(P(-1.5f, 0, .35f), P(-.42f, 2.1f, .3f), .045f, .045f, 8).Wood(Oak),
                Lathe(14, .02f, (0, 0), (.28f, 0), (.12f, .42f), (0, .44f)).Turn(0, 0, 152).Move(-.3f, 2.42f, .3f).Felt("#d8b25a", .8f));
        return s;
    }

    static Solid TowerFloor(float wide, int number)
    {
        // The floor is drawn upward from y 0, so FarTower's Turn tips it about its foot. Odd and
        // even floors differ in shade to keep them apart from afar.
        var s = Box(wide, .5f, wide, .02f).Move(0, .25f, 0).Paint(number % 2 == 0 ? "#d9c6a6" : "#cfb9a0")
            .Add(Box(wide + .1f, .07f, wide + .1f, .015f).Move(0, .49f, 0).Paint("#b58a72"));
        return s.Add(Box(.14f, .22f, .03f, .01f).Move(wide * .24f, .25f, wide / 2 + .01f).Mirror().Paint("#7b7f8d"));
    }

    /// <summary>
    /// The cone with four sides is turned by 45 degrees to bring its edges in line with the walls.
    /// Its corners lie at .82 of the width, so its sides reach about .58 and overhang the walls at
    /// .45.
    /// </summary>
    static Solid Roof(float wide) => Disc(wide * .36f, .06f, .01f, 26).Move(0, .34f, wide * .48f).Paint(Cream)
        .Add(Box(wide * .9f, .66f, wide * .9f, .02f).Move(0, .33f, 0).Paint("#d9c6a6"),
        Box(.035f, wide * .26f, .03f, .005f).Move(0, .34f + wide * .12f, wide * .48f + .04f).Paint(Ink),
        Box(wide * .2f, .035f, .03f, .005f).Move(wide * .09f, .34f, wide * .48f + .04f).Paint(Ink),
        Lathe(4, .01f, (0, 0), (wide * .82f, 0), (0, .78f)).Turn(45).Move(0, .64f, 0).Paint("#a8715c"),
        Ball(.05f, 10).Move(0, 1.46f, 0).Metal(Brass));

    /// <summary>
    /// The poles go down to -.9, past the floor below, so that the platform doesn't seem to float.
    /// The crane's rope runs from the beam at .9 to .7, just into the stone that hangs from it.
    /// </summary>
    static Solid Scaffold(float wide)
    {
        var s = Box(wide + .5f, .05f, wide + .3f, .01f).Move(0, .42f, 0).Wood(Plank);
        foreach (int x in new[] { -1, 1 })
            s.Add(Limb(P(x * (wide / 2 + .1f), -.9f, wide / 2 + .1f), P(x * (wide / 2 + .1f), .8f, wide / 2 + .1f), .03f, .03f, 6)
                .Wood(Oak));
        return s.Add(Limb(P(0, .4f, 0), P(0, 1, 0), .03f, .03f, 6).Wood(Oak), Limb(P(0, 1, 0), P(.5f, .9f, 0), .03f, .03f, 6).Wood(Oak),
            Box(.18f, .18f, .18f, .02f).Move(.5f, .62f, 0).Paint("#cfb9a0"),
            Limb(P(.5f, .9f, 0), P(.5f, .7f, 0), .012f, .012f, 5).Paint(Ink));
    }

    // ---------------------------------------------------------------- the dormouse

    /// <summary>
    /// A bed, 2.2 wide, and a dormouse that can't sleep: it yawns, hides below its pillow, stops its ears, creeps under the bed, counts sheep,
    /// sits there in a paper hat, tries a flower pot and a barrel, packs, and sleeps at last.
    /// </summary>
    static Toy Bedtime(int day)
    {
        // The flag shifts the pillow on day 10 and changes nothing else about the bed.
        var toy = new Toy().Part("bed", "", P(0, 0, 0), Bed(day == 10));
        // A height of .02 means the mouse is on the ground, about .6 that it is on the mattress.
        // Days 1, 3 and 5 share the last arm. Day 7 draws no face since the flower pot goes over
        // the head.
        var (at, mood) = day switch
        {
            2 => (P(-.42f, .62f, .1f), Mood.Cross),
            4 => (P(.1f, .02f, .62f), Mood.Cross),
            6 => (P(-.3f, .66f, .1f), Mood.Wide),
            7 => (P(0, .62f, .1f), Mood.None),
            8 => (P(-.2f, .66f, .1f), Mood.Cross),
            9 => (P(-1.15f, .02f, .4f), Mood.Wide),
            10 => (P(-.5f, .58f, .1f), Mood.Asleep),
            _ => (P(-.42f, .62f, .1f), day == 1 ? Mood.Yawning : Mood.Wide),
        };
        // The head belongs to the body, so it needs no position per day: .62 is just below the top
        // of the body at .7.
        toy.Part("mouse", "bed", at, MouseBody()).Part("mouse-head", "mouse", P(0, .62f, .05f), MouseHead(mood));
        // The quilt is left out on the two days when the mouse isn't in bed, and is higher on day
        // 10.
        if (day is not (4 or 9)) toy.On("bed", Quilt(day == 10 ? .46f : .3f));
        // Things worn go on "mouse-head" and move with it; the rest stays with "bed". On day 2 the
        // small pillow is turned nearly upright and mirrored, which covers both ears. The last arm
        // serves day 10.
        return day switch
        {
            1 => toy.On("mouse-head", Nightcap()).On("bed", Candle().Move(.86f, .5f, .38f)),
            2 => toy.On("mouse-head", Pillow().Turn(0, 0, 6).Move(0, .42f, 0),
                Pillow().Size(.6f, .9f, .9f).Turn(0, 0, 74).Move(.46f, .14f, 0).Mirror()),
            3 => toy.On("mouse-head", Lathe(16, .02f, (0, 0), (.12f, 0), (.16f, .3f), (0, .3f)).Turn(0, 0, -90).Move(.34f, .34f, .05f)
                .Mirror().Wood(Oak)),
            4 => toy.On("mouse-head", Nightcap()).On("bed", Pillow().Move(-.5f, .62f, 0)),
            5 => toy.On("mouse-head", Nightcap())
                .On("bed", Sheep().Move(.5f, .72f, .2f), Sheep().Size(.8f).Move(1.1f, 1.1f, 0), Sheep().Size(.65f)
                .Move(.55f, 1.55f, -.1f)),
            6 => toy.On("mouse-head", Lathe(18, .01f, (0, 0), (.2f, 0), (0, .5f)).Turn(0, 0, -10).Move(.05f, .36f, 0).Paint("#c9705a"),
                Ball(.07f, 10).Move(.14f, .85f, 0).Paint(Cream)),
            7 => toy.On("mouse-head", Lathe(24, .02f, (0, 0), (.46f, 0), (.46f, .14f), (.4f, .14f),
                (.3f, .62f), (0, .62f)).Move(0, -.16f, 0)
                .Paint("#b9694a"), Limb(P(0, .44f, 0), P(0, .72f, 0), .025f, .025f, 6).Paint(Moss),
                Egg(.13f, .05f, .07f, 12).Move(.12f, .72f, 0).Mirror().Paint(Moss)),
            8 => toy.On("bed", Barrel().Move(-.2f, .55f, .1f)),
            9 => toy.On("mouse-head", Nightcap()).On("bed", Box(.62f, .46f, .26f, .06f).Move(-.42f, .25f, .62f).Gloss(Wine, .5f),
                Tube(.025f, .025f, 8, 1, P(-.54f, .48f, .62f), P(-.5f, .58f, .62f), P(-.34f, .58f, .62f), P(-.3f, .48f, .62f)).Metal(Brass),
                Box(.64f, .05f, .28f, .01f).Move(-.42f, .32f, .62f).Paint(Cream)),
            _ => toy.On("mouse-head", Nightcap()).On("bed", Snore()),
        };
    }

    /// <summary>
    /// The moods change just the face: MouseHead draws neither eyes nor mouth for None.
    /// </summary>
    enum Mood { Wide, Cross, Yawning, Asleep, None }

    /// <summary>
    /// The end boards are cut in the front plane, then turned by 90 degrees to stand across the
    /// bed. The left one is the higher, so the pillow lies at that end.
    /// </summary>
    static Solid Bed(bool broken) => Box(2, .16f, .8f, .05f).Move(0, .36f, 0).Wood(Oak)
        .Add(Box(1.9f, .2f, .74f, .08f).Move(0, .5f, 0).Felt(Linen, .5f),
        Cut([new(-.42f, 0), new(.42f, 0), new(.42f, .85f), new(.2f, 1.06f), new(-.2f, 1.06f), new(-.42f, .85f)], .1f, .02f, .06f).Turn(90)
            .Move(-1.02f, .12f, 0).Wood(Walnut),
        Cut([new(-.42f, 0), new(.42f, 0), new(.42f, .5f), new(-.42f, .5f)], .1f, .02f, .06f).Turn(90).Move(1.02f, .12f, 0).Wood(Walnut),
        Limb(P(1.02f, .2f, .34f), P(1.02f, 0, .34f), .05f, .05f, 8).Mirror().Wood(Walnut),
        Pillow().Move(broken ? -.58f : -.72f, .62f, 0));

    /// <summary>
    /// The second egg is much flatter but .01 wider, so it shows as a seam all around.
    /// </summary>
    static Solid Pillow() => Egg(.34f, .12f, .3f, 22).Felt(Cream, .6f).Add(Egg(.35f, .025f, .31f, 22).Felt("#c7d3dc", .6f));

    /// <summary>
    /// Half the height is added to the centre, so the lower edge stays at .42 whatever the height
    /// is: .3 reaches up to .72 and .46 to .88. The patches are .86 deep against .84 and therefore
    /// stand out at front and back.
    /// </summary>
    static Solid Quilt(float high)
    {
        var s = Box(1.22f, high, .84f, .12f).Move(.36f, .5f + high / 2 - .08f, .02f).Felt(Slate, .5f);
        for (int i = 0; i < 4; i++)
            s.Add(Box(.24f, high * .8f, .86f, .08f).Move(-.08f + i * .3f, .5f + high / 2 - .08f, .02f)
                .Felt(i % 2 == 0 ? "#c9a25c" : Wine, .5f));
        return s;
    }

    static Solid MouseBody() => Egg(.3f, .38f, .26f, 24).Move(0, .32f, 0).Felt(Fur, .5f)
        .Add(Egg(.21f, .28f, .1f, 18).Move(0, .28f, .18f).Felt(Belly, .5f), Ball(.07f, 12).Move(.24f, .36f, .2f).Mirror().Felt(Fur, .5f));

    /// <summary>
    /// Ears, snout and nose are the same for all moods. The closed-eyed moods and None return
    /// early, before the open eyes and the straight mouth are added.
    /// </summary>
    static Solid MouseHead(Mood mood)
    {
        var s = Egg(.36f, .32f, .32f, 28).Move(0, .14f, 0).Felt(Fur, .5f)
            .Add(Egg(.2f, .14f, .14f, 18).Move(0, .03f, .25f).Felt(Belly, .5f), Ball(.05f, 12).Move(0, .1f, .38f).Paint("#b9685f"),
            Egg(.19f, .2f, .06f, 20).Move(.33f, .42f, -.04f).Mirror().Felt(Fur, .5f),
            Egg(.13f, .14f, .04f, 18).Move(.33f, .42f, .01f).Mirror().Paint(Rose));
        // The middle of the line lies below its ends, .16 against .2, so the lids hang in sleep.
        if (mood == Mood.Asleep)
            return s.Add(Tube(.02f, .02f, 6, 1, P(.07f, .2f, .31f), P(.14f, .16f, .31f), P(.21f, .2f, .28f)).Mirror().Paint(Ink));
        // Here the middle is above the ends, which squeezes the eyes shut in an arch over the open
        // mouth.
        if (mood == Mood.Yawning)
            return s.Add(Tube(.02f, .02f, 6, 1, P(.07f, .2f, .31f), P(.14f, .25f, .31f), P(.21f, .2f, .28f)).Mirror().Paint(Ink),
                Egg(.09f, .1f, .05f, 16).Move(0, -.06f, .35f).Paint("#8a4a50"));
        if (mood == Mood.None) return s;
        s.Add(Eyes(.14f, mood == Mood.Cross ? .08f : .1f).Move(0, .2f, .28f),
            Limb(P(-.05f, -.03f, .37f), P(.05f, -.03f, .37f), .015f, .015f, 6).Paint(Ink));
        // The brows slope from .36 outside down to .27 near the nose, and that makes the cross
        // look along with the smaller eyes.
        return mood == Mood.Cross ? s.Add(Limb(P(.06f, .27f, .34f), P(.24f, .36f, .28f), .026f, .026f, 8).Mirror().Paint("#6d4a33")) : s;
    }

    /// <summary>
    /// The tube narrows from .27 to .07 and tips over to the right, ending near the bobble. Its
    /// brim has the same .27 as the tube's start, so the two have to change together.
    /// </summary>
    static Solid Nightcap() => Tube(.27f, .07f, 16, .4f, P(0, .34f, 0), P(.05f, .6f, -.02f), P(.26f, .72f, 0), P(.5f, .56f, .04f))
        .Felt(Slate, .6f)
        .Add(Ringlet(.27f, .05f, 24, 8).Turn(0, 90).Move(0, .35f, 0).Felt(Cream, .6f),
        Ball(.08f, 12).Move(.53f, .5f, .05f).Felt(Cream, .6f));

    static Solid Candle() => Lid(.15f, .03f, 18).Move(0, .2f, 0).Metal(Brass)
        .Add(Limb(P(0, .22f, 0), P(0, .46f, 0), .05f, .05f, 10).Paint(Cream),
        Egg(.04f, .08f, .04f, 10).Move(0, .58f, 0).Glow("#ffd37a"));

    static Solid Sheep()
    {
        var s = Egg(.2f, .15f, .14f, 16).Felt(Cream, .9f).Add(Egg(.08f, .1f, .08f, 12).Move(-.2f, .04f, .04f).Paint(Night),
            Limb(P(.1f, -.08f, .05f), P(.18f, -.22f, .05f), .022f, .022f, 6).Mirror().Paint(Night));
        // Six tufts in steps of 1.05 radians, close to a sixth of a turn, go once around the body.
        for (int i = 0; i < 6; i++) s.Add(Ball(.07f, 8).Move(.16f * Cos(i * 1.05f), .12f * Sin(i * 1.05f), .07f).Felt(Cream, .9f));
        return s;
    }

    /// <summary>
    /// The profile climbs the outside, crosses the rim at .74 and comes down inside to .4, so the
    /// barrel is open at the top. Bedtime puts it at the mouse's own x and z, and the head looks
    /// out.
    /// </summary>
    static Solid Barrel() => Lathe(26, .02f, (0, 0), (.42f, 0), (.5f, .36f), (.44f, .74f), (.38f, .74f), (.4f, .5f), (0, .4f)).Wood(Plank)
        .Add(Band(.46f, .5f, .12f, .2f).Metal(Steel), Band(.47f, .51f, .52f, .6f).Metal(Steel));

    /// <summary>Three letters Z that grow.</summary>
    static Solid Snore()
    {
        var s = new Solid();
        for (int i = 0; i < 3; i++)
        {
            // z is half the letter's height: .1, .14 and .18. The stroke goes along the top,
            // slants down to the left and ends along the bottom, and each letter stands .36
            // further right and .3 higher than the one before.
            float z = .1f + i * .04f;
            s.Add(Tube(.024f + i * .006f, .024f + i * .006f, 6, 1, P(-z, z, 0), P(z, z, 0), P(-z, -z, 0), P(z, -z, 0))
                .Move(.1f + i * .36f, 1.3f + i * .3f, .1f).Paint(Cream));
        }
        return s;
    }

    /// <summary>The only watch that goes right, on a nail below a hat: 1.1 high, and placed by the nail.</summary>
    static Toy ToymakerWatch() => new Toy().Part("watch", "", P(0, 0, 0),
        Tube(.02f, .02f, 6, 1, P(0, 0, 0), P(.05f, -.14f, .02f), P(-.02f, -.28f, .02f), P(0, -.4f, .02f)).Metal(Brass),
        Ringlet(.07f, .02f, 16, 6).Move(0, -.44f, .02f).Metal(Brass), Dial(.3f).Move(0, -.82f, .02f), Ball(.03f, 8).Metal(Steel))
        .Part("watch-hand", "watch", P(0, -.82f, .08f), Hand(.24f, .03f));
}
