using static Models.Placards;

namespace Models;

/// <summary>Who is a professor, and who is three pupils.</summary>
public sealed class CloakSign : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("cloak-sign", Kind.Thing, () => Held(1, (Cloak(1).Not(.8f), .8f), (Cloak(3).Now(0, -.04f, 1.2f, .9f), .9f))) { Finest = .56f },
    ];

    /// <summary>A cloak with one pupil in it, or with three on each other's shoulders.</summary>
    static Solid Cloak(int pupils)
    {
        float high = .3f * pupils;
        var s = Cut([new(-.22f, -.48f), new(.22f, -.48f), new(.12f, -.5f + high), new(-.12f, -.5f + high)], .04f, .01f).Paint("#4a4fa8")
            .Add(Cut([new(-.14f, -.46f + high), new(.14f, -.46f + high), new(0, -.26f + high)], .1f, .006f).Paint("#7a55b8"));
        for (int i = 0; i < pupils; i++)
            s.Add(Disc(.085f, .08f, .004f, 20).Move(0, -.34f + i * .26f, 0).Paint("#aab4c4"), Disc(.05f, .07f, .004f, 14).Move(.09f, -.26f + i * .26f, 0).Mirror().Paint("#e2b3a6"),
                Disc(.016f, .1f, .002f, 8).Move(.03f, -.33f + i * .26f, 0).Mirror().Paint(Ink));
        return s;
    }
}
