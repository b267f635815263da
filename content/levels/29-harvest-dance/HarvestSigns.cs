/*
 * Draws two choice boards for a harvest level, each a pair of pictures handed to HeldChoice. Whirl
 * and Scarecrow each take one flag, build what both pictures share first and branch only at the
 * end, so a pair differs just in its answer.
 */
using static Models.Placards;

namespace Models;

/// <summary>Boards for levels in which the harvest is as yellow as whoever brings it in.</summary>
public sealed class HarvestSigns : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("whirl-sign", Kind.Thing, static () => HeldChoice(Whirl(turns: false), Whirl(turns: true))) { Finest = .56f },
        new("scarecrow-sign", Kind.Thing, static () => HeldChoice(Scarecrow(isFriend: true), Scarecrow(isFriend: false), 1.25f)) { Finest = .56f },
    ];

    /// <summary>A whirlwind with a plate on its hat, in a hurry or where it turns round.</summary>
    static Solid Whirl(bool turns)
    {
        var s = new Solid();
        // Five flattened eggs widen from .08 to .26 as they rise, swaying .025 to either side.
        for (int i = 0; i < 5; i++) s.Add(Egg(.08f + i * .045f, .045f, .05f, 18).Move((i % 2 - .5f) * .05f, -.42f + i * .09f, 0));
        s.Paint("#7a6fc0").Put(Plate(), 0, .16f, .5f);
        // The arrowhead turned by 90 points left at the lower end of the curve; without the turn,
        // the whirl moves .3 right to leave room for Haste.
        return turns ? s.Put(Cut([new(-.2f, 0), new(.2f, 0), new(0, .26f)], .08f, .01f).Turn(0, 0, 90).Paint(RedPen), .3f, -.36f, .7f)
            .Add(Line(.06f, RedPen, (.34f, -.36f), (.52f, -.34f), (.6f, -.2f), (.52f, -.06f), (.34f, -.04f))) : s.Move(.3f, 0, 0).Put(Haste(), -.26f, -.22f, 1.1f);
    }

    static Solid Scarecrow(bool isFriend)
    {
        // Post and beam are centred on x = .1, as is either figure.
        var pole = Line(.045f, "#9a6a3c", (.1f, -.5f), (.1f, .1f)).Add(Line(.045f, "#9a6a3c", (-.3f, -.02f), (.5f, -.02f)));
        if (isFriend) return pole.Put(Friend(), .1f, .04f, .95f);
        return pole.Add(Cut([new(-.2f, -.36f), new(.2f, -.36f), new(.2f, .0f), new(-.2f, .0f)], .12f, .01f, .03f).Move(.1f, 0, 0).Paint("#c8432c"),
            Cut([new(-.15f, .04f), new(.15f, .04f), new(.15f, .27f), new(-.15f, .27f)], .12f, .01f, .03f).Move(.1f, 0, 0).Paint("#8d97a6"),
            Disc(.04f, .15f, .004f, 14).Move(.04f, .17f, 0).Paint("#ffd23a"), Disc(.04f, .15f, .004f, 14).Move(.16f, .17f, 0).Paint("#ffd23a"));
    }
}
