using static Sounds.Screens;

namespace Sounds;

/// <summary>The friends on their stage: a voice for each of them, and the way from plain wood to colour.</summary>
static class Friends
{
    /// <summary>A greeting: size is how large she is, glides run from note to note, the vowels melt into each other.</summary>
    static Wave Greet(Dice r, double size, double rough, string vowels, params (double T, double Hz)[] tune)
    {
        double seconds = tune[^1].T, lift = r.Near(1, .05);
        var voice = Throat.Call(r, seconds, Curve.Line(.7, [.. tune.Select(p => (p.T, p.Hz * lift))]), vowels, size, .13, rough);
        return Room.Booth.Around(voice.Fade(.025, .12), -16);
    }

    /// <summary>She bows: a low word, and her gauntlet on the breastplate.</summary>
    public static Wave Warrior(Dice r) => Greet(r, 1.06, .05, r.Pick("oua", "uoa", "aoa"), (0, 262), (.18, 349), (.5, 294))
        .Add(Body.Tin.Strike(r, r.Near(520), .6, .8).Add(Hits.Thud(r, 150, .06), 0, 2), .3, -7);

    /// <summary>She hops twice, and squeaks at each.</summary>
    public static Wave Bunny(Dice r) => Make.Row(2, r.Near(.24), i =>
        Greet(r, 1.35, 0, r.Pick("yi", "ui", "ei"), (0, 587), (.06, 698 + 90 * i), (.17, 660 + 130 * i))
            .Add(Hits.Thud(r, 210, .04), .14, -10));

    /// <summary>A short whistle, and a word that stands to attention.</summary>
    public static Wave Police(Dice r) => Make.Tone(.2, t => 2093 * (1 + .05 * Math.Sin(2 * Math.PI * 34 * t)), 1, .12).Fade(.01, .05)
        .Add(Greet(r, 1.14, 0, r.Pick("ya", "ea", "ua"), (0, 392), (.05, 440), (.24, 415)), .24, 5);

    /// <summary>A fist goes up; her voice has spent the night at a concert.</summary>
    public static Wave Punk(Dice r) =>
        Greet(r, .98, .45, r.Turn("eaa", "yau", "oiea"), (0, 330), (.1, r.Turn(466, 523, 440)), (.42, r.Turn(392, 349, 466)))
        .Add(Make.Pluck(r, 174.6, .5, .9).Mix(Make.Pluck(r, 261.6, .5, .9)).Drive(5).Low(2600), .03, -17);

    /// <summary>Two notes across a playing field.</summary>
    public static Wave Sport(Dice r)
    {
        double top = r.Turn(587, 523, 698);
        return Greet(r, 1.22, 0, r.Turn("uui", "oaea", "aui"), (0, 440), (.12, 440), (.17, top), (.44, top));
    }

    // ---------------------------------------------------------------- the pieces

    /// <summary>A fragment leaps with a turn (.45 s), flies to its tile in an arc (.5 s), and sits.</summary>
    public static Wave Fragment(Dice r)
    {
        double note = r.Turn(F, A, C2);
        var arc = Curve.Line(1.4, (0, note / 2), (.22, note * .8), (.5, note));
        return Make.Row(5, .08, i => Make.Hiss(r, .06, Noise.Pink).Band(900 + 200 * i, 2).Fade(.02, .03)).Shape(_ => .5)
            .Add(Tok(r, note / 2, .7), 0, 1)
            .Add(Make.Tone(.5, arc, 1, .12).Mix(Make.Hiss(r, .5).Band(arc, 9), 0, .5).Fade(.1, .04), .45, -7)
            .Add(Body.Marimba.Strike(r, note, .7, .4).Add(Tok(r, note, .8), 0, -3), .95, 3)
            .Add(Bell(r, note * 2, .35), .97, -6);
    }

    /// <summary>Colour climbs from her feet to the tips of her ears in .7 s: a brush goes up and down, and up the scale.</summary>
    public static Wave Colour(Dice r)
    {
        double[] scale = [F / 2, G / 2, A / 2, C, D, F, A, C2];
        var brush = Make.Hiss(r, .76, Noise.Pink)
            .Band(Curve.Line(1, (0, 700), (.7, 2400)), 1.1)
            .Shape(t => .25 + .75 * Math.Pow(Math.Sin(Math.PI * t / .175), 2))
            .Fade(.03, .08);
        return brush.Shape(_ => .4)
            .Add(Make.Row(scale.Length, .0875, i => Body.Marimba.Strike(r, scale[i], .5, .7).Shape(_ => .6 + .05 * i)), 0, 1)
            .Add(Bell(r, F2, .7), .7, 1)
            .Add(Make.Scatter(r, 14, .5, 1.2, _ => Glitter(r, .25)), .72, -15);
    }

    /// <summary>She is complete: the small band plays the end of the tune, crackers pop, five friends clap.</summary>
    public static Wave Feast(Dice r) => Score.Line(r, "organ", 210, "a4+c5 a4+c5 bb4+d5 g4+c5 e4+bb4 f4+a4+c5 _ _")
        .Add(Score.Line(r, "bells", 210, "a5 c6 d6 g5 e5 f6 _ _"), 0, -5)
        .Add(Score.Line(r, "bass", 210, "f2 . bb2 c3 . f2 _ _"), 0, -4)
        .Add(Make.Row(3, .28, _ => Hits.Balloon(r)), 1.43, -2)
        .Add(People.ClapSmall(r), 1.45, -3);

    /// <summary>She comes along: two steps, and a small bag over the shoulder.</summary>
    public static Wave Along(Dice r) => Make.Row(2, .19, i => Hits.Thud(r, 150, .05).Add(Tok(r, 330 + 40 * i, .6), 0, -1))
        .Add(Make.Grain(r, 700, .08, 1), .42, -2)
        .Add(Weapons.Clack(r, 2400, 900), .5, -4)
        .Add(Bell(r, F, .8), .52, 1)
        .Add(Bell(r, C2, .6), .6, 1);

    /// <summary>The wind lies down, and its sock with it.</summary>
    public static Wave Calm(Dice r) => Make.Hiss(r, .9, Noise.Pink).Band(Curve.Line(.7, (0, 1300), (.9, 260)), 1.4).Fade(.05, .6)
        .Add(Make.Row(3, .13, i => Make.Grain(r, 800 - 150 * i, .07, .9).Shape(_ => 1 - .25 * i)), .2, -5)
        .Add(Body.Marimba.Strike(r, C, .5, .6), .62, -3);
}
