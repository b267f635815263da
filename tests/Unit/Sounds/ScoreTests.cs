/*
 * Checks the written music: the catalogue's themes against the Teacher's rules and their expected
 * length, and the reader of the notation on small scores. Score turns text into chords and timed
 * events, Teacher.Remarks lists musical mistakes, and errors of writing come as a FormatException.
 * The small scores share Head and add only the lines under test.
 */
using Sounds;
using Xunit;

namespace Unit;

public sealed class ScoreTests
{
    [Theory]
    [InlineData("lobby", "64 bars, 91.4 s")]
    [InlineData("fair", "24 bars, 50.5 s")]
    [InlineData("sneak", "24 bars, 51.4 s")]
    [InlineData("meadow", "24 bars, 50.5 s")]
    [InlineData("harbour", "24 bars, 47.2 s")]
    [InlineData("garage", "24 bars, 52.4 s")]
    [InlineData("desert", "24 bars, 48.8 s")]
    [InlineData("factory", "24 bars, 48.0 s")]
    [InlineData("revue", "24 bars, 37.9 s")]
    public void ThemesPassTheTeacherWithoutARemark(string title, string length)
    {
        var score = Catalogue.Score(title);
        Assert.Empty(Teacher.Remarks(score));
        Assert.Contains(length, Teacher.Notation(score));
        double phrase = score.Beats * (title == "lobby" ? 8 : 4);               // a theme may go on with any of them
        // Events with a single letter, such as the r in the next test, do not count as a
        // beginning.
        double[] begins = [.. score.Lanes.SelectMany(score.Events).Where(e => e.What.Length > 1).Select(e => e.Beat)];
        // Some lane has to start a note at each phrase, every 8 bars in the lobby and every 4
        // elsewhere.
        for (double beat = 0; beat < score.Form.Sum(s => s.Chords.Count) * score.Beats; beat += phrase) Assert.Contains(beat, begins);
    }

    const string Head = "tempo 120\nbeats 2\nform A\nlane tune whistle -8 0 0\nlane low bass -8 0 0\nsection A\n";

    [Fact]
    public void BarsAreReadAsWritten()
    {
        var score = new Score(Head + "chords F C7/E\ntune f5 [_ a5] | g5+bb5 _   // a turn\nlow r .\n");
        // Brackets divide one beat and _ prolongs the note before: f5 lasts 1 + .5 beats, and a5
        // takes the other half.
        Assert.Equal([new(0, 1.5, "f5"), new(1.5, .5, "a5"), new(2, 2, "g5+bb5")], score.Events("tune"));
        // One written bar serves both chords, so r returns at beat 2.
        Assert.Equal([new(0, 1, "r"), new(2, 1, "r")], score.Events("low"));
        Assert.Equal(["f2", "e2"], score.Chords.Select(c => Pitch.Name(c.Bass)));
        // Two bars of 2 beats at 120 a minute.
        Assert.Equal(2, score.Seconds);
        // The same notes passed over C7 in spirit, but over F they are foreign.
        Assert.Equal(["tune bar 2: g5+bb5 is no tone of F"], Teacher.Remarks(new Score(Head + "chords F F\ntune f5 _ | g5+bb5 _\n")));
    }

    /// <summary>
    /// Reading and judging both run inside the check, as either may throw.
    /// </summary>
    [Theory]
    [InlineData("chords F\nflute f5 f5", "line 8: there is no lane flute")]
    [InlineData("chords F\ntune & f5 f5", "line 8: ")]
    [InlineData("chords Fx", "Fx is no chord")]
    [InlineData("chords F\ntune f5 f5 f5", "A, tune, bar 1: 3 beats")]
    [InlineData("chords F\ntune h5 _", "h5 is no note")]
    [InlineData("lane drum sitar 0 0 0", "line 7: nobody plays the sitar")]
    public void MistakesAreTold(string rest, string told) =>
        Assert.Contains(told, Assert.Throws<FormatException>(() => Teacher.Remarks(new Score(Head + rest))).Message);
}
