/*
 * Builds a projector with two reels for ears and moves it through one run of the film. Projector
 * puts the parts together and names them; Runs gets a time and gives back the pose for it, from
 * nothing but that time and the constants. The two are joined by the parts' names, so a part that
 * is renamed in one has to be renamed in the other. The frames are all built on one spot, and it
 * is Runs that spreads them along their loop.
 */
using static System.MathF;
using static Models.FilmCompany;

namespace Models;

/// <summary>Level 321: a projector whose ears are reels.</summary>
public sealed class TwoReels : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("ears-projector", Kind.Hanging, Projector) { Finest = .5f, Look = Look.Harbour },
    ];

    public override IEnumerable<Movement> Movements => [new("ears-projector/runs", Projector, Film, true, static (_, t) => Runs(t))];

    // ---------------------------------------------------------------- 321: two reels

    /// <summary>Seconds until the film has run to and fro.</summary>
    const float Film = 26;
    const int Frames = 12;
    /// <summary>
    /// The loop has two straights of 2 * Half and two half circles with a radius of Lane / 2. Half
    /// is chosen so that its length is Frames * Frame = 9.12, which gives about 1.68, and the
    /// frames close up without a gap. Frames * Frame has to stay above PI * Lane, or Half is
    /// negative.
    /// </summary>
    const float Frame = .76f, Lane = .76f, Half = (Frames * Frame - PI * Lane) / 4, LowLane = .84f, Nearer = 1.2f;

    /// <summary>
    /// A projector with a lens for a nose. "1" to "3" are on its left reel and "4" to "6" on the right one, "seat" is on its crank. The film runs out of it, with "frame1" to "frame12".
    /// It stands on the ground.
    /// </summary>
    static Toy Projector()
    {
        const string shell = "#7f6f9c", dark = "#5d5078";
        // The mirrored steel arms end at (.98, 3.95) and the shaft near (2, 2.35). The pivots of
        // the reels and the crank below repeat these places.
        var body = Box(1.75f, 1.1f, .8f, .1f).Move(0, 2.45f, -.1f).Paint(shell)
            .Add(Box(1.85f, .12f, .88f, .03f).Move(0, 1.92f, -.1f).Metal(Brass),
            Box(1.5f, .1f, .7f, .03f).Move(0, 3.03f, -.1f).Metal(Brass),
            Eyes(.36f, .22f).Move(0, 2.68f, .3f), Lathe(34, .03f, (0, 0), (.25f, 0), (.27f, .3f), (.34f, .5f),
            (.29f, .5f), (0, .42f)).Turn(0, 90).Move(0, 2.32f, .28f).Metal(Brass), Disc(.26f, .04f, .01f, 30).Move(0, 2.32f,
            .74f).Glow("#fff0c0"),
            Smile(.2f, .07f, .025f).Move(0, 2.05f, .33f), Egg(.12f, .08f, .04f, 16).Move(.64f, 2.3f, .3f).Mirror().Paint("#dba3b0"),
            Limb(P(.86f, 2.35f, -.1f), P(1.95f, 2.35f, -.1f), .045f, .045f, 8).Metal(Steel),
            Limb(P(.6f, 1.9f, -.2f), P(1.1f, 0, -.1f), .07f, .06f, 8).Mirror().Wood(Oak),
            Limb(P(0, 1.9f, -.3f), P(0, 0, -.9f), .07f, .06f, 8).Wood(Oak),
            Limb(P(.35f, 3, -.2f), P(.98f, 3.95f, -.2f), .07f, .06f, 8).Mirror().Metal(Steel));
        // two rollers that the film goes round
        foreach (int x in new[] { -1, 1 })
            body.Add(Disc(.5f, .1f, .02f, 36).Paint(dark).Add(Disc(.4f, .12f, .02f, 32).Paint(Gold),
                Disc(.12f, .16f, .02f, 20).Metal(Steel)).Move(x * Half, LowLane + Lane / 2,
                Nearer + .42f), Limb(P(x * Half, LowLane + Lane / 2, Nearer + .3f), P(x * Half, 0, Nearer + .3f), .05f, .05f, 8).Wood(Oak),
                Box(.3f, 1.9f, .012f, .003f).Turn(0, 0, x * -28).Move(x * 1.36f, 2.2f, Nearer - .7f).Paint(Black));
        var toy = new Toy().Part("projector", "", P(0, 0, 0), body);
        foreach (int x in new[] { -1, 1 })
        {
            string reel = x < 0 ? "left-reel" : "right-reel";
            // The wound film is a part beside the reel and not on it, so it can grow and shrink
            // without changing the reel or those who ride on it.
            toy.Part(reel, "projector", P(x * .98f, 3.95f, 0), Reel()).Part(x < 0 ? "left-film" : "right-film", "projector",
                P(x * .98f, 3.95f, -.1f), Disc(.82f, .1f, .02f, 44).Paint("#8c5a45"));
            toy.Part(x < 0 ? "left-blur" : "right-blur", "projector", P(x * .98f, 3.95f, .2f), Blur());
            for (int i = 0; i < 3; i++)
            {
                float a = i * Tau / 3;
                // Places .6 from the middle, a third of a turn apart. They hang on the reel and go
                // round with it.
                toy.Part($"{(x < 0 ? 1 : 4) + i}", reel, P(.6f * Sin(a), .6f * Cos(a), .08f));
            }
        }
        toy.Part("tail", "projector", P(.98f, 3.95f, .04f), Tube(.05f, .03f, 6, 1, P(.6f, 0, 0), P(.9f, .1f, 0),
            P(1.16f, -.02f, 0), P(1.4f, .12f, 0)).Size(1, 1, .5f).Paint(Black));
        toy.Part("crank", "projector", P(2, 2.35f, -.1f), Limb(P(0, 0, 0), P(0, -.24f, 0), .04f, .04f, 8).Metal(Steel),
            Ball(.07f, 12).Metal(Brass)).Part("seat", "crank", P(0, -.24f, .1f), Box(.42f, .06f, .3f, .02f).Wood(Gold));
        for (int i = 0; i < Frames; i++) toy.Part($"frame{i + 1}", "projector", P(0, 0, Nearer), Picture());
        return toy;
    }

    static Solid Reel()
    {
        var s = Ringlet(.86f, .045f, 48, 8).Metal(Tin).Add(Disc(.16f, .1f, .02f, 26).Metal(Brass));
        // Moved first and then turned, so the spoke swings round the hub. The other way round, all
        // three would lie at the same spot.
        for (int i = 0; i < 3; i++) s.Add(Box(.13f, .74f, .03f, .01f).Move(0, .47f, 0).Turn(0, 0, i * 120).Metal(Tin));
        return s;
    }

    /// <summary>Streaks round a reel that turns too fast for the eye.</summary>
    static Solid Blur()
    {
        var s = new Solid();
        for (int i = 0; i < 9; i++)
        {
            // Three radii by turns, so the pattern repeats after 120 degrees. Each streak covers 8
            // * .15 = 1.2 radians, about 69 degrees.
            float r = i % 3 == 0 ? 1.02f : i % 3 == 1 ? .42f : .76f, from = i * 40 * Angles.Degree;
            s.Add(Tube(.045f, .008f, 6, .4f, [.. Enumerable.Range(0, 9).Select(k => from + k * .15f).Select(a => P(r * Sin(a), r * Cos(a), 0))]).Glow("#fffbea"));
        }
        return s;
    }

    static Solid Picture()
    {
        var s = Box(Frame, .66f, .02f, .004f).Paint(Black).Add(Box(.66f, .42f, .02f, .004f).Move(0, 0, .008f).Paint("#7fb0bd"));
        // The holes are .19 apart, a quarter of a frame, so they go on evenly from one frame to
        // the next.
        for (int i = 0; i < 4; i++) s.Add(Box(.07f, .05f, .02f, .004f).Move((i - 1.5f) * .19f, .27f, .008f).Paint(Cream),
            Box(.07f, .05f, .02f, .004f).Move((i - 1.5f) * .19f, -.27f, .008f).Paint(Cream));
        return s;
    }

    /// <summary>The full reel turns slowly, the empty one fast, and half-way it is the other one. Then the end slaps round.</summary>
    static Pose Runs(float t)
    {
        const float slow = .42f, turns = 3;
        // The share of film on the left reel: 1 at the start, 0 after 13 seconds, and 1 again at
        // the end.
        float u = t / Film * Tau, full = .5f + .5f * Cos(u);
        // A turn that starts at k times the even speed and reaches 1 / k half-way. With .42 the
        // left reel is slow while it is full and about 2.4 times as fast when empty; 1 / slow
        // gives the right one the opposite. Over the film it makes three turns, and "turns" has to
        // be whole for the reel to end as it began.
        float Turned(float k) => -2 * Atan2(k * Sin(u / 2), Cos(u / 2)) / Angles.Degree * turns;
        var pose = new Pose().Turn("left-reel", 0, 0, Turned(slow)).Turn("right-reel", 0, 0, Turned(1 / slow))
            .Size("left-film", .4f + .55f * full, .4f + .55f * full, 1).Size("right-film", .95f - .55f * full, .95f - .55f * full, 1);
        // The edges run downwards for the left blur, because that reel is fast when "full" is
        // small.
        float left = Curves.Soft(.35f, .15f, full), right = Curves.Soft(.65f, .85f, full);
        // The size stops at .01, so it doesn't reach zero. In 26 seconds the blur turns 7800
        // degrees, which is 65 times 120, so its pattern fits again at the end.
        pose.Size("left-blur", MathF.Max(.01f, left)).Turn("left-blur", 0, 0, -t * 300)
            .Size("right-blur", MathF.Max(.01f, right)).Turn("right-blur", 0, 0, -t * 300);
        float crank = -u * 6 / Angles.Degree;
        // The seat turns back by as much as the crank turns, so it stays level.
        pose.Turn("crank", 0, 0, crank).Turn("seat", 0, 0, -crank);
        pose.Turn("tail", 0, 0, -t * 720).Size("tail", t is > 24 and < 25.8f ? 1 : .01f);
        for (int i = 0; i < Frames; i++)
        {
            // How far this frame has come along the loop. In one film it goes round once, and its
            // neighbour is .76 ahead.
            float way = (t / Film * Frames + i) % Frames * Frame, x, y;
            const float bend = PI * Lane / 2;
            // Along the lower lane to the right, up round the right roller, back along the upper
            // lane, and down round the left one. At t = 0 "frame1" is at (-1.68, 0), and "frame7",
            // half a loop on at 4.56, is at (1.68, .76).
            if (way < 2 * Half) (x, y) = (way - Half, 0);
            else if (way < 2 * Half + bend) (x, y) = (Half + Lane / 2 * Sin((way - 2 * Half) / bend * PI),
                Lane / 2 * (1 - Cos((way - 2 * Half) / bend * PI)));
            else if (way < 4 * Half + bend) (x, y) = (3 * Half + bend - way, Lane);
            else (x, y) = (-Half - Lane / 2 * Sin((way - 4 * Half - bend) / bend * PI),
                Lane / 2 * (1 + Cos((way - 4 * Half - bend) / bend * PI)));
            // The frames stay upright in the bends too, but the last one is on its head
            // throughout.
            pose.Shift($"frame{i + 1}", x, LowLane + y, 0).Turn($"frame{i + 1}", 0, 0, i == Frames - 1 ? 180 : 0);
        }
        return pose;
    }
}
