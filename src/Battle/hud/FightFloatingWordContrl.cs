using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>
/// What appears where a hit happened, and flies from there to where it counts: coins, points, energy for the crown. A word that is
/// hidden is free for the next hit.
/// </summary>
public sealed class FightFloatingWordContrl : Component
{
    const float Stays = .5f, Rises = 60, RisesFor = .4f;
    const float FromAim = 130;                  // no word comes nearer to the crosshair
    const float First = 55, Apart = 27;         // degrees around it, where the first one stands that would, and from one to the next
    const int Above = -3;                       // the place before all of them, beside the points of the whole shot

    public Node combo = null!, energon = null!, coin = null!, points = null!, key = null!;

    readonly Dictionary<Node, List<Node>> made = [];

    // ---------------------------------------------------------------- what there is

    /// <summary>Coins for a target of a timed level.</summary>
    public void FloatingWords(Currency currency, TargetObject target, Node counter, Action arrived)
    {
        var word = Take(coin);
        word.Get<Label>()!.Text = $"{currency.value}";
        Hold(word, Busy(coin), target.transCenter.Position, () => word.FlyTo(counter, arrived));
    }

    /// <summary>Points of one target among several.</summary>
    public void FloatingPoints(int score, Vector3 hitPos, Node counter)
    {
        var word = Take(points);
        word.Get<Label>()!.Text = $"+{score}";
        Hold(word, Busy(points), hitPos, () => word.FlyTo(counter));
    }

    /// <summary>The word for a shot that has hit several.</summary>
    public void FloatingWordsWithCombo(Vector3 hitPos)
    {
        var word = Take(combo);
        var group = word.Get<Group>()!;
        group.Alpha = 1;
        Hold(word, Above, hitPos + Vector3.UnitY, () =>
        {
            group.FadeTo(0, RisesFor);
            word.RiseTo(word.Position.Y + Rises, RisesFor).With(Easing.InQuad).Then(() => word.Shown = false);
        });
    }

    /// <summary>A cell for the crown, for as many doubles as it asks for.</summary>
    public void FloatingEnergon(ShootView view, Vector3 hitPos)
    {
        var player = view.mMediator.CurPlayer;
        var crown = view.scoreView.crownAccessInfo;
        if (!view.hasCrown || player.combo > crown.crownPower || crown.energyCount >= player.combo) return;
        var cell = Take(energon);
        Hold(cell, Above, hitPos + Vector3.UnitY, () => cell.FlyTo(crown.Next, crown.OnGetEnergon));
    }

    /// <summary>The level's key.</summary>
    public void FloatingKey(Vector3 hitPos, Node slot, Action arrived)
    {
        var word = Take(key);
        Hold(word, Above, hitPos, () =>
        {
            Core.Sound.Play("UI_STAGE_INFO");
            word.FlyTo(slot, arrived);
        });
    }

    // ---------------------------------------------------------------- how it moves

    Node Take(Node template)
    {
        if (!made.TryGetValue(template, out var all)) made[template] = all = [template];
        if (all.Find(static n => !n.Shown) is { } free) return free;
        all.Add(template.Instantiate(Node));
        return all[^1];
    }

    /// <summary>Words of a kind that can be seen, except the one that was just taken.</summary>
    int Busy(Node template) => made[template].Count(static n => n.Shown);

    /// <summary>Pops up, and stays over a point of the field for a moment, however the camera moves.</summary>
    void Hold(Node word, int turn, Vector3 at, Action then)
    {
        word.Pop();
        Place(word, turn, at);
        Tween.Number(0, 1, Stays, _ => Place(word, turn, at), word).Then(then);
    }

    /// <summary>Words that would cover the aim stand around it, one beside the other.</summary>
    void Place(Node word, int turn, Vector3 at)
    {
        if (Camera.Main is not { } eye || eye.ToScreen(at) is not { Z: > 0 } there) return;
        var place = there.AsVector2();
        var aim = World.FindAny<Shooter>()?.m_transScopePos is { } cross ? eye.ToScreen(cross.Position).AsVector2() : new(-FromAim);
        var (up, right) = MathF.SinCos((First - Apart * turn) * Angles.Degree);
        if (Vector2.Distance(place, aim) < FromAim) place = aim + new Vector2(right, up) * FromAim;
        var edge = new Vector2(80, 130);
        place = Vector2.Clamp(place, edge, new Vector2(Camera.ScreenWidth, Camera.ScreenHeight) - edge);
        word.Position = new(place, 0);
    }
}
