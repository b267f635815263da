/*
 * Holds the colours and the sun's direction that Bake lights models with, as a set of ready places
 * and one function for the sky between them. Bake asks SkyAt once for each of its ray directions,
 * and again with a triangle's normal for the light that falls on it. It normalises Sun itself, so
 * only the direction of that vector counts there.
 */
namespace Models;

/// <summary>
/// Sun and sky of a place, as far as baked light needs them. Linear light; directions as recipes count them (+Z to the player).
/// </summary>
public sealed record Look(Vector3 Sun, Vector3 SunColour, Vector3 Zenith, Vector3 Horizon, Vector3 Ground)
{
    /// <summary>
    /// Static fields are set in the order they are written, so Fair has to stand before Map, which
    /// copies its sky and ground.
    /// </summary>
    public static readonly Look
        Fair = new(P(-.62f, .56f, .48f), P(2.55f, 2.05f, 1.45f), P(.035f, .35f, 1), P(.60f, .86f, 1), P(.26f, .22f, .12f)),
        Map = Fair with { Sun = P(-.55f, .75f, .30f), SunColour = P(1.85f, 1.55f, 1.15f) },
        Workshop = new(P(-.45f, .75f, .62f), P(2.3f, 1.85f, 1.35f), P(.30f, .42f, .62f), P(.62f, .56f, .50f), P(.26f, .22f, .12f)),
        Harbour = new(P(-.58f, .52f, .56f), P(2.55f, 2.1f, 1.6f), P(.04f, .36f, .95f), P(.70f, .92f, 1), P(.16f, .30f, .32f)),
        Garage = new(P(-.42f, .41f, .81f), P(3.2f, 2.15f, 1.15f), P(.03f, .24f, .78f), P(.62f, .56f, .62f), P(.22f, .18f, .18f)),
        Desert = new(P(-.50f, .66f, .52f), P(2.9f, 2.2f, 1.4f), P(.01f, .32f, .88f), P(.56f, .76f, .86f), P(.36f, .26f, .16f)),
        Works = new(P(-.52f, .40f, .72f), P(2.9f, 2.2f, 1.5f), P(.07f, .42f, .86f), P(.94f, .88f, .80f), P(.24f, .24f, .2f)),
        Night = new(P(-.45f, .55f, .60f), P(.62f, .78f, 1.15f), P(.006f, .05f, .2f), P(.12f, .22f, .42f), P(.06f, .09f, .14f)),
        Revue = new(P(-.56f, .46f, .69f), P(3, 2.35f, 1.6f), P(.14f, .16f, .42f), P(.52f, .42f, .60f), P(.16f, .12f, .14f)),
        Assembly = new(P(-.30f, .64f, .70f), P(3.1f, 2.1f, 1.2f), P(.16f, .34f, .66f), P(.96f, .70f, .50f), P(.22f, .19f, .15f)),
        ShiftDusk = new(P(-.48f, .52f, .66f), P(.5f, .34f, .30f), P(.20f, .22f, .44f), P(.74f, .52f, .54f), P(.18f, .15f, .14f)),
        ShiftNight = new(P(-.40f, .74f, .54f), P(.72f, .92f, 1.5f), P(.03f, .08f, .24f), P(.20f, .26f, .48f), P(.12f, .10f, .12f)),
        Snow = new(P(-.30f, .36f, .82f), P(1.9f, 1.2f, .85f), P(.008f, .11f, .44f), P(.42f, .42f, .80f), P(.26f, .34f, .52f)),
        Warehouse = new(P(-.42f, .80f, .44f), P(3.3f, 2.75f, 1.95f), P(.62f, .80f, 1), P(1.1f, 1.06f, .92f), P(.34f, .30f, .24f));

    public Vector3 SkyAt(Vector3 direction)
    {
        // The root lets the zenith's colour come in quickly above the horizon: at a height of .25
        // the mix is already half and half.
        var sky = Vector3.Lerp(Horizon, Zenith, MathF.Sqrt(Math.Clamp(direction.Y, 0, 1))) * .95f;
        // Ground and sky blend in a narrow band: only ground up to a Y of -.125, half of each at
        // 0, only sky from .125. This expects a direction of length 1.
        return Vector3.Lerp(Ground, sky, Math.Clamp(direction.Y * 4 + .5f, 0, 1));
    }
}
