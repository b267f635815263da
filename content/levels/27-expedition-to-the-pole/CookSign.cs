/*
 * Makes one sign with two pictures, a moose staring the wrong way and somebody peeping out of a
 * barrel, which Models hands to HeldWalk in that order.
 */
using static Models.Placards;

namespace Models;

/// <summary>Behind the cook's back they look out.</summary>
public sealed class CookSign : Chapter
{
    public override IEnumerable<Model> Models => [new("cook-sign", Kind.Thing, static () => HeldWalk(.95f, Cook(), Stowaway())) { Finest = .56f }];

    /// <summary>A moose with his ladle, who looks to the right.</summary>
    static Solid Cook()
    {
        const string fur = "#8a5a34";
        // The yellow wedge starts beside his eye and widens to the right, showing where he looks.
        // Fur is painted over the joined body before eye and ladle are added, so those keep their
        // own colours.
        return Cut([new(.08f, .26f), new(1.5f, -.46f), new(1.5f, .46f)], .03f, .004f).Paint("#ffd84a").Add(Egg(.2f, .26f, .04f, 24).Move(-.08f, -.12f, 0).Add(Egg(.15f, .13f, .05f, 20).Move(.02f, .2f, 0), Egg(.12f, .09f, .06f, 18).Move(.18f, .14f, 0),
            Line(.04f, fur, (-.1f, .28f), (-.26f, .4f), (-.3f, .28f)), Line(.04f, fur, (-.2f, .36f), (-.18f, .46f))).Paint(fur))
            .Add(Disc(.025f, .14f, .004f, 10).Move(.06f, .24f, 0).Paint(Ink), Line(.035f, "#5d6a7a", (.08f, -.1f), (.34f, .0f)), Disc(.075f, .1f, .01f, 16).Move(.38f, .01f, 0).Paint("#5d6a7a"));
    }

    /// <summary>
    /// The hoops are .48 wide and .14 deep, just more than the barrel at their heights, or they
    /// would sink into it.
    /// </summary>
    static Solid Stowaway() => Somebody("#c8332c").Size(.7f, .7f, 1).Move(0, .12f, 0)
        .Add(Cut([new(-.2f, -.44f), new(.2f, -.44f), new(.25f, -.24f), new(.2f, -.04f), new(-.2f, -.04f), new(-.25f, -.24f)], .12f, .01f).Paint("#b5793c"),
        Box(.48f, .05f, .14f, .01f).Move(0, -.16f, 0).Paint("#5d6a7a"), Box(.48f, .05f, .14f, .01f).Move(0, -.33f, 0).Paint("#5d6a7a"));
}
