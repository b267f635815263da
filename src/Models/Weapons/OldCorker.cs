/*
 * Lists a single model, whose Make builds a banded tube with a string and a separate cork, and
 * hands them to Rifle.Make as barrel and muzzle piece.
 */
using static Models.Growth;

namespace Models;

/// <summary>A popgun of wood, with its cork on a string. Nobody can own it, so it never grows.</summary>
static class OldCorker
{
    public static IEnumerable<Model> All =>
    [
        new("gun-old-corker", Kind.Held, Make),
    ];

    static Solid Hoop(float radius, float at, float wide) => Turned((0, at), (radius, at), (radius, at + wide), (0, at + wide))
        .Metal(Brass, .22f);

    public static Toy Make()
    {
        // The outline folds back from .62 to .58 at radius .034, which leaves a mouth .04 deep
        // instead of a flat end.
        var tube = Turned((0, .18f), (.034f, .18f), (.038f, .30f), (.042f, .62f), (.034f, .62f), (.034f, .58f), (0, .58f)).Wood(Walnut, .3f)
            .Add(Hoop(.041f, .32f, .016f), Hoop(.045f, .59f, .022f),
                Tube(.003f, .003f, 6, 1, P(.04f, -.01f, -.59f), P(.065f, -.06f, -.64f), P(.05f, -.10f, -.70f), P(.01f, -.05f, -.73f),
                    P(0, 0, -.70f)).Felt(Cream, 1));
        var cork = Along(Lathe(22, .006f, (0, -.16f), (.030f, -.16f), (.037f, -.10f), (0, -.10f))).Wood("#d8ab74", .8f);
        return Rifle.Make(Leaf, Oak, tube, cork, Rifle.Scope(Walnut));
    }
}
