/*
 * Builds a sign of three pictures, a lemur, an arrow and two lemurs, and draws all the lemurs with
 * the one method Lemur, scaled and moved for each.
 */
using static Models.Placards;

namespace Models;

/// <summary>Lemurs ape everything.</summary>
public sealed class LemurSign : Chapter
{
    /// <summary>
    /// The pair counts as one picture: the second lemur is added before Now is called, so what Now
    /// does covers both. They are .75 of their size and their middles lie .52 apart.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("lemur-sign", Kind.Thing, () => HeldByHare(1, (Lemur().Size(.9f, .9f, 1), .7f), (Arrow(), .6f), (Lemur().Size(.75f, .75f, 1).Move(-.26f, 0, 0).Add(Lemur().Size(.75f, .75f, 1).Move(.26f, 0, 0)).Now(0, -.1f, 1.1f, 1.2f), 1.2f))) { Finest = .56f },
    ];

    /// <summary>His hand is on his head, and he scratches.</summary>
    static Solid Lemur() => Egg(.2f, .18f, .04f, 24).Move(0, .02f, 0).Paint("#8d8a92").Add(Egg(.07f, .09f, .03f, 14).Move(.17f, .17f, -.01f).Mirror().Paint(Ink),
        Disc(.065f, .1f, .004f, 16).Move(.08f, .05f, 0).Mirror().Paint(Snow), Disc(.03f, .12f, .004f, 10).Move(.08f, .05f, 0).Mirror().Paint(Ink),
        Egg(.15f, .18f, .03f, 20).Move(0, -.3f, 0).Paint("#8d8a92"), Line(.045f, "#6b6870", (.12f, -.24f), (.36f, -.04f), (.3f, .24f), (.08f, .24f)),
        Line(.02f, RedPen, (-.1f, .3f), (-.16f, .42f)), Line(.02f, RedPen, (.02f, .32f), (.02f, .46f)), Line(.02f, RedPen, (.14f, .32f), (.2f, .44f)));
}
