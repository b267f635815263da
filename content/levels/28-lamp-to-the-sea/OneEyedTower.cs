/*
 * Builds the lighthouse with its turning eye, and a street lamp with a bench. Tower gathers the
 * fixed pieces in one solid, then hangs the others on it as named parts, placed from their parent.
 * The pupil belongs to the eye and turns with it, while lid, beams and the two seafarers hang on
 * the tower and don't.
 */
using static System.MathF;

namespace Models;

/// <summary>Level 280: the lighthouse has its lamp, and looks where it likes.</summary>
public sealed class OneEyedTower : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("one-eyed-tower", Kind.Hanging, Tower) { Finest = .5f, Look = Look.Night },
        new("quay-lamp", Kind.Thing, QuayLamp) { Finest = .5f, Look = Look.Night },
    ];

    /// <summary>
    /// A striped tower with a moustache. "look" turns its eye, and "beam1" to "beam3" are the light to the left, ahead and to the right. Later a "pirate" and a "sailor"
    /// look over its railing. It is placed by its foot, in the water.
    /// </summary>
    static Toy Tower()
    {
        const string white = "#e6e1dc", red = "#b4635f";
        var tower = new Solid();
        for (int i = 0; i < 6; i++)
        {
            // The radius shrinks by .1 per unit of height, and b is taken where the next stripe
            // begins, so no step shows: i = 1 runs from 1.058 to .996, where i = 2 starts. Depths
            // on the wall are set by hand to fit, as the round window's .97 at height 1.55, where
            // the radius is .965.
            float low = i * .62f, a = 1.12f - low * .1f, b = 1.12f - (low + .62f) * .1f;
            tower.Add(Lathe(44, .012f, (0, low), (a, low), (b, low + .62f), (0, low + .62f))
                .Paint(i % 2 == 0 ? white : red, roughness: .5f));
        }
        tower.Add(Lathe(40, .03f, (0, -1.4f), (1.7f, -1.4f), (1.36f, .1f), (0, .1f)).Paint("#7d849c", roughness: .9f),
            Lathe(44, .03f, (0, 3.66f), (1.02f, 3.66f), (1.06f, 3.82f), (0, 3.82f)).Paint("#3f4c78"),
            Lathe(40, .03f, (0, 5.02f), (.98f, 5.02f), (.8f, 5.22f), (.16f, 5.66f), (0, 5.66f)).Paint("#3f4c78"),
            Ball(.1f, 14).Move(0, 5.74f, 0).Metal(Brass),
            Lathe(30, .01f, (0, 3.8f), (.4f, 3.8f), (.34f, 4), (0, 4)).Metal(Brass),
            Limb(P(.86f, 3.9f, -.3f), P(.86f, 5.04f, -.3f), .035f, .035f, 8).Mirror().Paint("#3f4c78"));
        // 16 steps of 22.5 degrees close the circle, and the posts end at 4.04, inside the rail at
        // 4.05.
        for (int i = 0; i < 16; i++) tower.Add(Limb(P(1, 3.8f, 0), P(1, 4.04f, 0), .018f, .018f, 6).Turn(i * 22.5f).Metal(Brass));
        tower.Add(Ringlet(1, .022f, 48, 6).Turn(0, 90).Move(0, 4.05f, 0).Metal(Brass));
        // a moustache, a nose, and a door below
        foreach (int x in new[] { -1, 1 })
            tower.Add(Tube(.15f, .03f, 14, .8f, P(x * .03f, 3.2f, .92f), P(x * .34f, 3.04f, .94f), P(x * .7f, 3.1f, .8f),
                P(x * .98f, 3.36f, .62f), P(x * .9f, 3.56f, .62f)).Felt("#5b4638", .7f), Egg(.1f, .06f, .04f,
                14).Turn(x * 34).Move(x * .5f, 3.44f, .68f).Paint("#d9958a"));
        tower.Add(Egg(.14f, .17f, .16f, 22).Move(0, 3.46f, .88f).Paint("#cf8a80"),
            Cut([new(-.26f, 0), new(.26f, 0), new(.26f, .5f), new(.14f, .68f), new(-.14f, .68f), new(-.26f, .5f)], .1f, .02f)
            .Move(0, .1f, 1.08f).Wood(Walnut), Disc(.13f, .06f, .02f, 24).Move(0, 1.55f, .97f).Glow("#ffcf84"));
        var toy = new Toy().Part("tower", "", P(0, 0, 0), tower);
        // The origin is the ball's middle, so a turn leaves the ball in place and carries the
        // pupil round. The pupil's layers reach .1, .13 and .17 forward, or the first would hide
        // the others.
        toy.Part("look", "tower", P(0, 4.42f, 0), Ball(.66f, 44).Glow("#fff2c4"), Ringlet(.6f, .05f, 44, 8).Metal(Brass))
            .Part("pupil", "look", P(0, 0, .64f), Egg(.24f, .27f, .1f, 26).Paint("#46609c"),
            Egg(.13f, .15f, .06f, 20).Move(0, 0, .07f).Paint(Ink), Ball(.05f, 12).Move(.08f, .09f, .12f).Paint(Snow));
        toy.Part("lid", "tower", P(0, 5.06f, .02f), Egg(.68f, .2f, .66f, 34).Move(0, -.1f, 0).Felt("#3f4c78", .5f));
        // its light, as rays that spread
        for (int i = 0; i < 3; i++)
        {
            var beam = new Solid();
            // In C# -1 % 2 is -1, so the test against 0 gives both odd rays the same colour.
            for (int k = -2; k <= 2; k++) beam.Add(Tube(.03f, .1f, 6, .5f, P(0, -.8f, 0), P(k * .18f, -2.6f, 0))
                .Glow(k % 2 == 0 ? "#ffe9ab" : "#f5d487"));
            // The fan is drawn pointing down, then turned by -64, 0 or 64 degrees for beam1, beam2
            // and beam3.
            toy.Part($"beam{i + 1}", "tower", P(0, 4.42f, .7f), beam.Turn(0, 0, (i - 1) * 64));
        }
        // both are up there first
        toy.Part("pirate", "tower", P(-1.06f, 3.72f, .1f), Seafarers.Pirate().Size(1.35f),
            Seafarers.Oar().Size(-1.35f, -1.35f, 1.35f).Move(-.2f, .5f, .3f));
        // A negative y puts the oar upside down, and the pirate's x is negated too, which makes
        // the pair mirror images. Each oar shares its owner's part, so it can't move alone.
        return toy.Part("sailor", "tower", P(1.06f, 3.72f, .1f), Seafarers.Sailor().Size(1.35f),
            Seafarers.Oar().Size(1.35f, -1.35f, 1.35f).Move(.2f, .5f, .3f));
    }

    /// <summary>A street lamp that has found work, with a bench below it, "seat", 2.4 above the ground.</summary>
    static Toy QuayLamp()
    {
        const string iron = StreetLights.Iron, cast = StreetLights.Cast;
        // The glass widens downwards, so the smile at 1.48 needs more depth, .31, than the eyes at
        // 1.6 with .28.
        var s = Lathe(24, .03f, (0, 0), (.26f, 0), (.2f, .14f), (.07f, .3f), (.06f, 1.7f), (0, 1.7f)).Paint(iron)
            .Add(Tube(.05f, .04f, 10, 1, P(0, 1.66f, 0), P(.1f, 1.96f, .02f), P(.42f, 2.02f, .04f), P(.62f, 1.84f, .06f)).Paint(iron),
            Lathe(8, .02f, (0, -.44f), (.29f, -.44f), (.17f, 0), (0, 0)).Move(.64f, 1.82f, .06f).Glow("#ffe0a0"),
            Lathe(8, .03f, (0, -.04f), (.36f, -.04f), (.1f, .16f), (0, .16f)).Move(.64f, 1.84f, .06f).Paint(cast),
            Eyes(.09f, .06f).Move(.64f, 1.6f, .28f), Smile(.06f, .03f, .012f).Move(.64f, 1.48f, .31f),
            Lathe(20, .01f, (0, .14f), (.22f, .14f), (.16f, .22f), (0, .22f)).Move(.64f, 1.84f, .06f).Felt("#6f86a8", .5f),
            Box(1.1f, .08f, .42f, .02f).Move(.66f, .44f, .06f).Wood(Plank),
            Limb(P(.22f, .4f, .06f), P(.2f, 0, .06f), .04f, .04f, 8).Wood(Oak),
            Limb(P(1.1f, .4f, .06f), P(1.12f, 0, .06f), .04f, .04f, 8).Wood(Oak),
            Lid(.95f, .015f, 36).Move(.64f, .02f, .2f).Glow("#a98d62"));
        // An empty part that only marks a place: .48 is the bench's top, .44 plus half of .08. The
        // summary's 2.4 is five times that.
        return new Toy().Part("lamp", "", P(0, 0, 0), s).Part("seat", "lamp", P(.66f, .48f, .1f));
    }
}
