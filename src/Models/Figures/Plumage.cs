using static System.MathF;

namespace Models;

/// <summary>What birds are made of. Wings reach to the right of their shoulder, and are mirrored or turned from there.</summary>
static class Plumage
{
    public static Solid Wing(float length, string cover, string tips, string edge)
    {
        var s = new Solid();
        for (int i = 0; i < 7; i++)
        {
            float t = i / 6f, a = -98 + 84 * t, l = length * (.34f + .16f * t);
            s.Add(Feather(l, length * .095f, a, i % 2 == 0 ? tips : edge)
                .Move(length * .58f * t, length * .05f * Sin(t * PI), -.03f + .006f * i));
        }
        for (int i = 0; i < 5; i++)
        {
            float t = i / 4f;
            s.Add(Feather(length * .25f, length * .09f, -98 + 78 * t, cover)
                .Move(length * .56f * t, length * .06f * Sin(t * PI), .035f + .005f * i));
        }
        return s.Add(Tube(length * .1f, length * .05f, 12, 1, P(-.02f, 0, .04f), P(length * .32f, length * .08f, .07f),
            P(length * .62f, 0, .05f)).Felt(cover, .6f));
    }

    /// <summary>One feather from its quill, so many degrees from the right.</summary>
    public static Solid Feather(float length, float wide, float degrees, string colour) => Egg(length / 2, wide, .035f, 14)
        .Move(length / 2, 0, 0).Turn(0, 0, degrees).Felt(colour, .6f);

    /// <summary>A beak that points at the player, with a seam.</summary>
    public static Solid Beak(float length, float thick, string colour) => Lathe(20, .01f, (0, 0), (thick, 0), (thick * .8f, length * .4f),
        (thick * .12f, length), (0, length)).Turn(0, 90).Size(1, .8f, 1).Gloss(colour)
        .Add(Tube(.012f, .008f, 6, 1, P(-thick * .98f, -thick * .1f, .02f), P(-thick * .5f, -thick * .16f, length * .6f),
        P(0, -thick * .12f, length * .92f), P(thick * .5f, -thick * .16f, length * .6f),
        P(thick * .98f, -thick * .1f, .02f)).Paint("#7b4d35"));

    /// <summary>Twigs around a hollow, so wide and half as deep; its rim is at 0.</summary>
    public static Solid Nest(float radius, float tall, string one, string other)
    {
        var s = Egg(radius * .96f, tall, radius * .56f, 30).Move(0, -tall * .75f, 0).Felt("#6f5542", .7f);
        for (int i = 0; i < 54; i++)
        {
            float a = i * 2.4f, b = a + .5f + .2f * (i % 3), y = -tall * (i % 6) / 5.4f,
                r = radius * (1.03f - .3f * (i % 6 / 5f) * (i % 6 / 5f));
            s.Add(Limb(P(r * Cos(a), y + .04f * (i % 2), r * .6f * Sin(a)),
                P(r * 1.04f * Cos(b), y - .05f + .08f * (i % 4 / 3f), r * .62f * Sin(b)), .045f, .03f, 6).Wood(i % 3 == 0 ? other : one));
            if (i % 2 == 0) s.Add(Limb(P(r * .98f * Cos(a), y - .05f, r * .58f * Sin(a)),
                P(r * 1.1f * Cos(a + .22f), y + .2f, r * .66f * Sin(a + .22f)), .035f, .02f, 6).Wood(i % 4 == 0 ? one : other));
        }
        return s;
    }
}
