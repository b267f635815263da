namespace Models;

/// <summary>A rope bridge, to hang between whatever holds its ends.</summary>
static class Bridges
{
    public static IEnumerable<Model> All =>
    [
        new("rope-bridge", Kind.Hanging, Rope),
    ];

    public const int Planks = 8;
    public const float Half = 2, Gap = .44f;

    const string Board = "#d9a765", Line = "#e8d2a4", Knot = "#b98a55";
    const float Deep = .24f, Rail = .5f;

    /// <summary>
    /// Planks "1" to "8", and from each to the next the ropes "rope0" to "rope8", and the rails "rail0" to "rail8". It is built straight, and
    /// hangs as its clip says. It is placed by the middle between its ends.
    /// </summary>
    public static Toy Rope()
    {
        var toy = new Toy().Part("bridge", "", P(0, 0, 0),
            Ringlet(.07f, .022f, 20, 6).Turn(90).Move(Half, 0, Deep).Mirror().Metal(Brass),
            Ringlet(.07f, .022f, 20, 6).Turn(90).Move(Half, 0, -Deep).Mirror().Metal(Brass),
            Limb(P(Half, 0, -Deep), P(Half, 0, Deep), .035f, .035f, 10).Mirror().Wood(Oak),
            Limb(P(Half, 0, -Deep), P(Half, Rail, -Deep), .03f, .025f, 10).Mirror().Wood(Oak),
            Ball(.045f, 12).Move(Half, Rail, -Deep).Mirror().Paint(Knot));
        for (int i = 0; i <= Planks; i++)
        {
            float from = i == 0 ? -Half : At(i), long1 = (i == Planks ? Half : At(i + 1)) - from;
            Solid Piece(float z, float thick) => Tube(thick, thick, 8, 1, P(0, 0, z), P(long1, 0, z)).Paint(Line);
            toy.Part($"rope{i}", "bridge", P(from, -.02f, 0), Piece(Deep, .024f), Piece(-Deep, .024f))
                .Part($"rail{i}", "bridge", P(from, Rail, -Deep), Piece(0, .018f), Ball(.03f, 10).Paint(Knot));
        }
        for (int i = 1; i <= Planks; i++)
        {
            float odd = .02f * MathF.Sin(i * 2.3f);                     // no two are sawn alike
            var plank = Box(.185f, .05f, .6f + odd, .016f).Move(-.1f, -.025f, 0).Turn(odd * 90).Wood(i % 3 == 0 ? Oak : Board).Add(
                Box(.185f, .05f, .6f - odd, .016f).Move(.1f, -.025f, 0).Turn(-odd * 70).Wood(i % 3 == 1 ? Oak : Board),
                Ball(.036f, 10).Move(0, -.01f, Deep + .03f).Paint(Knot),
                Limb(P(0, 0, -Deep), P(0, Rail, -Deep), .011f, .011f, 6).Paint(Line));
            toy.Part($"{i}", "bridge", P(At(i), 0, 0), plank);
        }
        return toy;
    }

    /// <summary>Where a plank is, counted from 1.</summary>
    public static float At(int plank) => (plank - (Planks + 1) / 2f) * Gap;
}
