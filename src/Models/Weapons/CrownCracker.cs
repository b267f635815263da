/*
 * Builds the solids of a shotgun dressed as a party cracker: a starting toy and six ornaments,
 * listed in order with the name of the part each belongs to. Three crowns come from one shared
 * generator, which bends a plain tube into points that lean outwards. Crowns for the muzzle are
 * built standing on y 0, moved along +Y and then pitched forward, so that height becomes distance
 * along -Z. The paper roll is slightly oval, and what wraps it repeats the same two scale factors.
 * Pearls and rays are set by hand to fit the generator's points, so a change there has to be
 * carried over to them.
 */
using static Models.Growth;

namespace Models;

/// <summary>A party cracker in a paper crown. It wins a cloak, two jesters, a true crown and a bow, and at last it goes off.</summary>
static class CrownCracker
{
    const string Gold = "#f0b93a", Ruby = "#ff4f5e", Emerald = "#3fe08a", Sapphire = "#54a8ff";

    public static Growth Growth { get; } = new("gun-crown-cracker", First,
        ("stock", Cloak), ("body", Jesters), ("barrel", Crown), ("barrel", Sight), ("barrel", Bow), ("barrel", Bang));

    /// <summary>
    /// The paper crown is moved to y .578 while it still stands upright; the pitch then swings it
    /// to z -.578 with its points forward. The other order would lift it above the gun.
    /// </summary>
    static Toy First() => Shotgun.Make(Plum, "#b5723a", Shotgun.Barrels().Add(
        Loft(3, (-.150f, -.034f, .046f, .034f, .6f), (-.245f, -.040f, .037f, .032f, .65f), (-.352f, -.034f, .036f, .030f, .7f))
            .Wood("#b5723a", .28f),
        Paper(), Points(8, .053f, .0025f, .020f, .052f, .10f).Move(0, .578f, 0).Turn(0, -90).Paint(Coral, roughness: .6f)));

    /// <summary>Twisted at both ends, and pleated there.</summary>
    static Solid Paper() => Along(Lathe(48, .004f, (0, .366f), (.060f, .360f), (.041f, .392f), (.058f, .410f), (.058f, .512f),
        (.041f, .530f), (.066f, .562f), (.061f, .562f), (.034f, .534f), (0, .534f))).Bend(at =>
        {
            // -.461 is the middle of the roll. Within .066 of it pleat is 0, and over the next .03
            // it grows to 1: at z -.545 the distance is .084 and pleat is .6.
            float pleat = Math.Clamp((MathF.Abs(at.Z + .461f) - .066f) / .03f, 0, 1), a = MathF.Atan2(at.X, at.Y);
            // 24 waves on 48 sides leave two sides for each pleat, one up and one down. With fewer
            // sides the pleats would be lost. At full pleat the radius swings by 7.5%.
            float wide = 1 + .075f * pleat * MathF.Cos(24 * a);
            return new(at.X * wide * 1.06f, at.Y * wide * .96f, at.Z);
        }).Paint(Plum, roughness: .5f)
        .Add(Turned((.050f, .432f), (.0605f, .432f), (.0605f, .490f), (.050f, .490f)).Size(1.06f, .96f, 1).Paint(Sun));

    /// <summary>What makes a crown: a band whose points lean outwards. It stands on y = 0.</summary>
    static Solid Points(int count, float radius, float thick, float band, float high, float lean, float saddle = 0) =>
        Lathe(count * 6, 0, (radius - thick, 0), (radius, 0), (radius, 1), (radius - thick, 1), (radius - thick, 0)).Bend(at =>
        {
            // A triangle wave around the ring. Adding 1 keeps the value positive, because % keeps
            // the sign of its left side. For count 8, angle 0 gives 8 % 1 = 0 and so 1; 22.5
            // degrees gives 8.5 % 1 = .5 and so 0, the dip. Six sides for each point put corners
            // on tips and dips.
            float a = MathF.Atan2(at.X, at.Z), t = MathF.Abs((a / MathF.Tau + 1) * count % 1 * 2 - 1);      // 1 at a point
            // at.Y runs only from 0 to 1 and is scaled here: to band at a dip and to high at a
            // point. saddle adds its full amount to points at +X and -X and nothing to those at +Z
            // and -Z.
            float up = at.Y * (band + (high + saddle * MathF.Sin(a) * MathF.Sin(a) - band) * MathF.Pow(t, 1.25f));
            // At a tip of plain height up / high is 1 and the factor is 1 + 2 * lean, so a lean of
            // .17 gives 1.34. high must not be zero.
            float wide = 1 + lean * up / high * (1 + up / high);
            return new(at.X * wide, up, at.Z * wide);
        });

    /// <summary>Cut so that each side has a light of its own.</summary>
    static Solid Gem(float size, string colour) => Lathe(8, 0, (0, -size), (size, 0), (size * .62f, size * .5f), (0, size * .5f))
        .Smooth(12).Glow(colour)
        .Each((ref q) => q.Colour = Vector3.Min(Vector3.One,
            q.Colour * (.84f + .34f * Vector3.Dot(q.Normal, Vector3.Normalize(P(.5f, .7f, .4f))))));

    /// <summary>Blue velvet around the stock, with ermine and a golden crown.</summary>
    static Solid Cloak()
    {
        (float, float, float, float, float) At(float z, float more = 0)
        {
            // t is 0 at z .20 and 1 at .30 and is not clamped, so trims beyond the velvet's ends
            // follow the same taper. more is added to half the width and half the height and lays
            // one layer over another.
            float t = (z - .20f) / .10f;
            return (z, -.062f - t * .016f, .0365f + t * .0005f + more, .0555f + t * .018f + more, .78f);
        }
        var s = Loft(2, At(.328f), At(.260f), At(.200f)).Felt("#2a50b4", 1);
        // Each pair is one ermine band. The bands reach past z .200 and .328, where the velvet
        // ends, and so cover its edges.
        foreach (var (from, to) in new[] { (.186f, .212f), (.314f, .344f) })
        {
            s.Add(Loft(1, At(to, .005f), At((from + to) / 2, .0065f), At(from, .005f)).Felt("#fff8ea", 1));
            for (int i = 0; i < 5; i++)
            {
                // Odd and even tails step .005 forward and back from the band's middle, in a
                // zigzag. The top and bottom ones use 93% of the half width, because the section
                // rounds off there.
                var (z, y, wide, high, _) = At((from + to) / 2 + (i % 2 - .5f) * .010f, .0060f);
                s.Add(Egg(.0035f, .0085f, .0045f, 8).Move(wide * (i is 0 or 4 ? .93f : 1), y + (i - 2) * high * .36f, z).Felt(Ink, 1)
                    .Mirror());
            }
        }
        Vector2[] crown = [new(-.022f, -.016f), new(.022f, -.016f), new(.028f, .018f), new(.012f, .002f), new(0, .024f),
            new(-.012f, .002f), new(-.028f, .018f)];
        return s.Add(Cut(crown, .007f, .002f).Turn(90).Move(.0385f, -.072f, .266f).Metal(Gold, .16f).Mirror());
    }

    /// <summary>One springs out of a box on each side. The right one greets the audience, the left one the player.</summary>
    static Solid Jesters()
    {
        Solid One(float yaw, string cap, string other)
        {
            var horn = Tube(.0140f, .0045f, 10, 1, Curve(3, P(.005f, .012f, 0), P(.019f, .026f, 0), P(.034f, .024f, 0),
                P(.042f, .008f, 0)));
            // horn is copied first and then flipped itself for the other side. Arguments are
            // evaluated from left to right, so the copy still has the unflipped shape.
            var head = Ball(.0200f, 20).Paint("#ffd9b0", roughness: .5f).Add(
                Ball(.0060f, 10).Move(0, -.001f, .0205f).Gloss(Red, .2f),
                Ball(.0034f, 8).Move(.0075f, .0055f, .0178f).Gloss(Ink, .05f).Mirror(),
                Tube(.0018f, .0018f, 6, 1, P(-.010f, -.0065f, .0168f), P(-.005f, -.0112f, .0172f), P(.005f, -.0112f, .0172f),
                    P(.010f, -.0065f, .0168f)).Paint(Ink),
                Lathe(20, .002f, (.0185f, .006f), (.0222f, .006f), (.0222f, .013f), (.012f, .0225f), (0, .024f)).Turn(0, -14).Paint(cap),
                horn.Copy().Paint(cap), horn.Size(-1, 1, 1).Paint(other),
                Ball(.0068f, 10).Move(.043f, .003f, 0).Metal(Gold, .14f).Mirror(),
                Cut(Outline.Star(9, .031f, .019f), .004f, .001f).Turn(0, 90).Move(0, -.0195f, 0).Paint(other));
            var spring = new Vector3[25];
            // .785 radians are about 45 degrees, so the 24 steps make three turns. The last point
            // is at about y .0192, above the head's lowest point at .018, so the spring ends
            // inside the head.
            for (int i = 0; i < spring.Length; i++)
                spring[i] = P(.010f * MathF.Sin(i * .785f), -.012f + i * .0013f, .010f * MathF.Cos(i * .785f));
            return head.Turn(yaw).Move(0, .038f, 0).Add(Tube(.0022f, .0022f, 5, 1, spring).Metal(Tin, .15f));
        }
        // side is 1 or -1 and puts the star on the outer face and the brass bracket towards the
        // barrels. The open lid is moved up by half its height before it is tilted, so it swings
        // on its lower edge.
        Solid Chest(int side) => Box(.046f, .042f, .054f, .003f).Move(0, -.030f, 0).Paint(Sun).Add(
            Box(.049f, .007f, .057f, .002f).Move(0, -.012f, 0).Paint(Red), Box(.049f, .007f, .057f, .002f).Move(0, -.048f, 0).Paint(Red),
            Box(.046f, .004f, .050f, .001f).Move(0, .025f, 0).Turn(0, 24).Move(0, -.008f, .028f).Paint(Red),
            Solid.Star(.014f, .005f).Turn(90 * side).Move(.0235f * side, -.030f, 0).Paint(Red),
            Box(.018f, .020f, .022f, .002f).Move(-.028f * side, -.028f, 0).Metal(Brass, .2f));
        // A face looks along +Z before its yaw: 12 degrees keep it towards the player, 118 turn it
        // to the right and somewhat forward. The left box is added after the right one has moved
        // and is not carried along.
        return Chest(1).Add(One(118, Red, Teal)).Move(.079f, .002f, -.066f)
            .Add(Chest(-1).Add(One(12, Teal, Red)).Move(-.079f, .002f, -.066f));
    }

    /// <summary>Pure gold over the paper one, with pearls on its points and a velvet roll inside.</summary>
    static Solid Crown()
    {
        var s = Points(8, .063f, .005f, .024f, .080f, .17f).Metal(Gold, .16f).Add(
            Band(.054f, .0665f, 0, .006f).Metal(Gold, .14f), Band(.054f, .0665f, .019f, .025f).Metal(Gold, .14f));
        for (int i = 0; i < 8; i++)
        {
            // The radius .063 * 1.34 is where Points puts the tips for the lean of .17 above.
            // Change both together, or the pearls float. The jewels below are turned 22.5 degrees
            // further and sit between the points.
            s.Add(Ball(.0095f, 14).Move(0, .083f, .063f * 1.34f + .001f).Turn(i * 45).Gloss("#fff6e6", .12f));
            s.Add(Ball(.0062f, 10).Size(1, 1, .6f).Move(0, .0125f, .0635f).Turn(i * 45 + 22.5f).Gloss(i % 2 == 0 ? Red : "#2f7fd0", .06f));
        }
        // Size comes after the pitch, so the .94 flattens the crown in the gun's height and not
        // along the barrel.
        return s.Add(Ringlet(.049f, .0095f, 30, 10).Turn(0, 90).Move(0, .034f, 0).Felt("#b8232f", 1)).Move(0, .574f, 0).Turn(0, -90)
            .Size(1, .94f, 1);
    }

    /// <summary>A little one on a cushion. One aims over its dip, between its two tall points.</summary>
    static Solid Sight()
    {
        var s = Box(.078f, .020f, .070f, .009f).Move(0, .031f, 0).Felt("#d02a38", 1);
        foreach (int z in new[] { 1, -1 })
            s.Add(Ball(.0075f, 10).Move(.040f, .031f, .036f * z).Metal(Gold, .16f).Mirror());
        var crown = Points(8, .030f, .004f, .012f, .028f, .12f, .036f).Metal(Gold, .16f)
            .Add(Band(.024f, .0325f, 0, .006f).Metal(Gold, .14f));
        for (int i = 0; i < 8; i++)
        {
            // Repeats the tip formula of Points with this crown's own numbers, so the two must
            // change together. At i = 0 high is .028 and wide .0372; at i = 2, on the right, they
            // are .064 and about .057.
            float a = i * MathF.PI / 4, side = MathF.Sin(a) * MathF.Sin(a), high = .028f + .036f * side,
                wide = .030f * (1 + .12f * high / .028f * (1 + high / .028f));
            crown.Add(Ball(.0058f + side * .002f, 12).Move(wide * MathF.Sin(a), high + .002f, wide * MathF.Cos(a))
                .Gloss(i is 2 or 6 ? Red : "#fff6e6", .1f));
        }
        return s.Add(crown.Move(0, .040f, 0)).Move(0, 0, -.235f);
    }

    /// <summary>A flat band along a way; its width may change.</summary>
    static Solid Ribbon(Vector3 across, float from, float to, params Vector3[] way)
    {
        var rings = new Ring[way.Length];
        for (int i = 0; i < way.Length; i++)
        {
            // The direction runs from the point before to the point after; at either end the point
            // itself takes the missing place. way needs at least two points, and across must not
            // run along it, or the cross product has no direction.
            var ahead = Vector3.Normalize(way[Math.Min(i + 1, way.Length - 1)] - way[Math.Max(i - 1, 0)]);
            float t = i / (way.Length - 1f);
            rings[i] = new(way[i], across, Vector3.Normalize(Vector3.Cross(ahead, across)), float.Lerp(from, to, t), .0016f, .6f);
        }
        return Skin(rings, 10, .2f);
    }

    /// <summary>Tied around the paper, with a knot and long ends at both sides.</summary>
    static Solid Bow()
    {
        const string Silk = "#ff86ad";
        // Two strips make a loop, one widening on the way out and one narrowing on the way back.
        // Both use the same point and the same .021 at the bend, so they meet there. way is 1 or
        // -1 and flips it along the barrel.
        Solid Loop(int way) => Ribbon(Vector3.UnitY, .006f, .021f, Curve(4, P(0, 0, 0), P(.010f, 0, .018f * way),
            P(.016f, 0, .040f * way), P(.012f, 0, .058f * way)))
            .Add(Ribbon(Vector3.UnitY, .021f, .006f, Curve(4, P(.012f, 0, .058f * way), P(.002f, 0, .054f * way),
                P(-.002f, 0, .030f * way), P(0, 0, 0))));
        Solid End(int way) => Ribbon(Vector3.UnitZ, .006f, .013f, Curve(4, P(0, 0, 0), P(.006f, -.030f, .012f * way),
            P(-.006f, -.062f, .022f * way), P(.010f, -.092f, .030f * way), P(-.004f, -.124f, .044f * way)));
        // The silk is painted before the knot is added, so the knot keeps its darker colour. The
        // band around the paper comes after Mirror, being whole already.
        return Loop(1).Add(Loop(-1), End(1), End(-1)).Paint(Silk, roughness: .3f)
            .Add(Egg(.010f, .013f, .012f, 14).Move(.003f, 0, 0).Paint("#e8588a", roughness: .3f))
            .Move(.068f, .002f, -.461f).Mirror()
            .Add(Turned((.050f, .449f), (.0625f, .449f), (.0625f, .473f), (.050f, .473f)).Size(1.06f, .96f, 1).Paint(Silk, roughness: .3f));
    }

    /// <summary>Rays burst out around the crown, between its points, each with a jewel that glows.</summary>
    static Solid Bang()
    {
        string[] jewels = [Ruby, Emerald, Sapphire, "#ffd35a"];
        var s = Turned((.050f, .563f), (.072f, .563f), (.072f, .573f), (.050f, .573f)).Paint("#ee2f3c", roughness: .25f);
        for (int i = 0; i < 16; i++)
        {
            bool tall = i % 2 == 1;
            // top is 1 straight up and 0 from the sides downwards. It shortens the upper rays: a
            // tall one measures about .097 at i = 1 and .108 below, a short one .026 at i = 0 and
            // .056 below.
            float top = MathF.Max(0, MathF.Cos(i * MathF.Tau / 16)), length = tall ? .108f - .012f * top : .056f - .030f * top;
            var ray = Lathe(14, .002f, (0, -.008f), (.0185f, -.004f), (tall ? .0155f : .011f, length * .45f), (0, length)).Size(1, 1, .6f)
                .Paint(tall ? "#fff4dc" : "#ee2f3c", roughness: .25f);
            // i / 2 % 4 runs twice through the four colours, so opposite rays match. The turn
            // points the gem's tip outwards and lets its flat side sink into the ray.
            if (tall) ray.Add(Gem(.0165f, jewels[i / 2 % 4]).Turn(180, 180).Move(0, length + .004f, 0));
            // Lean and foot are set as if the ray stood on top, and the roll then carries it to
            // its place. Near the top a tall ray leans forward by about 80 degrees, at the sides
            // and below by 36. Odd rays fall between the crown's points.
            s.Add(ray.Turn(0, tall ? -36 - 52 * top * top : -4).Move(0, .068f, -.568f).Turn(0, 0, -i * 22.5f));
        }
        return s;
    }
}
