/*
 * Builds the toymaker's island, with a cottage under a hat, trees, a path and flowers, and
 * separately his rocking chair. Home makes the island first, and its local Put hands each builder
 * to Stand with a size, a place and a yaw. HatHouse is used only by Home, while RockingChair is a
 * Toy of its own that Home does not place.
 */
namespace Models;

/// <summary>The last island: the toymaker's home, whose roof is a hat.</summary>
static partial class Map
{
    public static Toy Home()
    {
        var isle = Island(3.15f, 2, "#8dba5c", "#b9825a", 21);
        void Put(Func<Solid> make, float size, float x, float away, float yaw = 0) => Stand(isle, make, size, x, away, yaw);
        Put(HatHouse, 1, .75f, .75f, -6);
        Put(() => Garden.Tree("#eeb5c4", 1.7f), .62f, -1.15f, 1.3f);
        Put(() => Garden.Tree("#f3c9d3", 1.6f), .5f, 2.5f, .75f);
        Put(() => Garden.Tree(Leaf, 1.6f), .5f, -2.2f, .8f);
        Put(() => Garden.Bush(Pine, .5f, 1), .42f, 1.95f, 1.25f);
        Put(() => Garden.Fence(1.5f), .62f, 2.35f, -.75f, -34);
        Put(() => Garden.Fence(1.2f), .62f, -.1f, 1.6f, 4);
        // stones from the walk to the chair and the door
        foreach (var (x, away) in new[] { (-1.55f, -.95f), (-1.2f, -.8f), (-.86f, -.62f), (-.1f, -.5f), (.2f, -.32f), (.46f, -.12f) })
            Put(() => Lid(.17f, .05f, 14).Move(0, .05f, 0).Felt("#d9cbb0"), 1, x, away, x * 60);
        // Sixteen flowers form two slanting rows of eight: i / 8 is the row and i % 8 the place in
        // it. The second row is shifted by .05, half a step, so its flowers stand in the gaps.
        // bloom is declared inside the loop, so a lambda keeps its own colour.
        for (int i = 0; i < 16; i++)
        {
            string bloom = (i % 3) switch { 0 => "#f6d56a", 1 => "#f29aa8", _ => "#fbf3ea" };
            Put(() => Ball(.06f, 10).Move(0, .09f, 0).Felt(bloom), 1, 1.15f + .1f * (i % 8) + .05f * (i / 8),
                -.42f - .12f * (i / 8) - .035f * (i % 8));
        }
        return isle;
    }

    /// <summary>A round cottage below the largest of all his hats, 1.8 wide and 2.7 high, with lit windows and a chimney.</summary>
    static Solid HatHouse()
    {
        const string felt = "#6a5484", band = "#d9a765";
        // The brim starts at .98, a little below the top of the wall, so no slit shows between
        // them. The band is slightly wider than the crown there and lies outside it.
        var s = Lathe(30, .03f, (0, 0), (.74f, 0), (.7f, 1), (0, 1)).Paint("#f6e8cc")
            .Add(Lathe(32, .04f, (0, .98f), (1, .98f), (1.02f, 1.06f), (.62f, 1.12f), (.6f, 1.6f), (.7f, 2.3f), (0, 2.34f)).Felt(felt),
            Lathe(30, .01f, (0, 1.1f), (.645f, 1.1f), (.635f, 1.36f), (0, 1.36f)).Felt(band),
            Limb(P(.4f, 1.14f, .5f), P(.56f, 2.15f, .46f), .05f, .05f, 8).Paint(band),
            Box(.36f, .68f, .08f, .03f).Move(-.1f, .34f, .72f).Paint(Teal), Ball(.035f, 8).Move(.02f, .34f, .78f).Metal(Brass),
            Box(.48f, .07f, .22f, .02f).Move(-.1f, .03f, .8f).Wood(Oak));
        // Turn comes after Move here, so it swings the window around the house's axis instead of
        // turning it on the spot. The angles leave the front free for the door.
        foreach (float yaw in new[] { -44f, 30f }) s.Add(Box(.26f, .3f, .06f, .02f).Glow("#ffd98a")
            .Add(Box(.34f, .05f, .09f, .01f).Move(0, -.17f, .01f).Wood(Oak)).Move(0, .56f, .72f).Turn(yaw));
        // The crown widens from .6 to .7 over a height of .7, a slope of about 8 degrees; the
        // first Turn tilts the round windows to match before they are moved out to the felt.
        foreach (float yaw in new[] { -26f, 14f }) s.Add(Disc(.13f, .06f, .01f, 20).Glow("#ffd98a")
            .Add(Ringlet(.14f, .03f, 20, 6).Paint(band)).Turn(0, 8).Move(0, 1.78f, .65f).Turn(yaw));
        return s.Add(Box(.28f, 1.2f, .28f, .03f).Move(.72f, 1.9f, -.42f).Paint("#c9745a"),
            Box(.34f, .09f, .34f, .02f).Move(.72f, 2.5f, -.42f).Paint("#e9d6b6"));
    }

    /// <summary>His rocking chair, on runners; the seat is .25 high.</summary>
    public static Toy RockingChair()
    {
        var s = Box(.56f, .05f, .5f, .02f).Move(0, .2f, 0).Wood(Oak).Add(Box(.5f, .05f, .42f, .02f).Move(0, .23f, 0).Felt("#b5646a"));
        // The slats fan out, from .22 either side at the seat to .25 at the top. They lean back by
        // about 15 degrees, which the head rail's tilt of -14 follows.
        for (int i = 0; i < 5; i++) s.Add(Limb(P((i - 2) * .11f, .22f, -.24f), P((i - 2) * .125f, .9f, -.42f), .018f, .018f, 6).Wood(Oak));
        // Side pieces are given at positive x and mirrored. The runner touches the ground only at
        // z = 0 and rises to .1 at its ends; the legs end at y .03, where it passes near z -.3 and
        // .3, so a new curve needs new leg ends.
        return s.Add(Box(.66f, .12f, .06f, .03f).Turn(0, -14).Move(0, .92f, -.43f).Wood(Walnut),
            Tube(.03f, .03f, 8, 1, P(.27f, .1f, -.62f), P(.27f, .03f, -.3f), P(.27f, 0, 0), P(.27f, .03f, .3f), P(.27f, .1f, .5f)).Mirror()
            .Wood(Walnut),
            Limb(P(.27f, .2f, .2f), P(.27f, .03f, .26f), .026f, .026f, 6).Mirror().Wood(Oak),
            Limb(P(.27f, .2f, -.2f), P(.27f, .03f, -.28f), .026f, .026f, 6).Mirror().Wood(Oak),
            Limb(P(.31f, .46f, -.3f), P(.33f, .44f, .2f), .028f, .028f, 8).Mirror().Wood(Walnut),
            Limb(P(.32f, .44f, .16f), P(.29f, .2f, .2f), .022f, .022f, 6).Mirror().Wood(Oak));
    }
}
