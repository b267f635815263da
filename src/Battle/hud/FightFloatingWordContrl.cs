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
    const float Stays = .5f, StaysAsPart = .2f, StaysAsDouble = .9f, StaysAsVerdict = 1.3f, Rises = 60, RisesFor = .4f;
    const float Line = 8;                       // between two words
    const int Farthest = 4, WordCosts = 3;      // steps from what was hit, and targets that one rather hides than another word

    const float Fills = .4f;                    // of the screen's width: whoever is so close is seen behind a word, too

    public static readonly Vector2 Beside = new(96, 74), Above = new(0, 74);        // from what was hit, and from where nothing was

    static readonly Vector2 Below = new(0, -44);        // from somebody's feet

    const float Side = 20, Bottom = 130, Top = 250;     // of the screen, where no word stands: wave and items are read there

    public Node combo = null!, energon = null!, coin = null!, points = null!, key = null!;
    public Node forgiven = null!, lost = null!;         // what the friend bears, and what that has cost
    public Label? sign;                         // says which wave comes

    readonly Dictionary<Node, List<Node>> made = [];
    readonly List<(Node Word, Vector2 Size, float Until)> standing = [];

    // ---------------------------------------------------------------- what there is

    /// <summary>Coins or diamonds for a target of a timed level.</summary>
    public void FloatingWords(Currency currency, TargetObject target, Node counter, Action arrived)
    {
        var word = Take(coin);
        (word.Get<Label>()!.Text, word.Get<Label>()!.Icon) = (Engine.Words.Number(currency.value), Resources.Load<Sprite>(currency.Picture));
        Hold(word, target.transCenter.Position, () => word.FlyTo(counter, arrived));
    }

    /// <summary>Points of one target among several: they join their sum before it leaves.</summary>
    public void FloatingPoints(int score, Vector3 hitPos, Node sum)
    {
        var word = Take(points);
        word.Get<Label>()!.Text = $"+{score}";
        Hold(word, hitPos, () => word.FlyTo(sum), StaysAsPart);
    }

    /// <summary>The word for a shot that has hit several.</summary>
    public void FloatingWordsWithCombo(Vector3 hitPos)
    {
        var word = Take(combo);
        word.Get<Group>()!.Alpha = 1;
        Hold(word, hitPos + Vector3.UnitY, () => Rise(word), StaysAsDouble);
    }

    /// <summary>Below the feet of who was hit and must be spared: over her head are her hearts. He is warned of another hit only as long as he has shots.</summary>
    public void FloatingVerdict(bool isLost, bool hasShots, Vector3 feet)
    {
        var word = Take(isLost ? lost : forgiven);
        if (!isLost) word.Get<Label>()!.Text = hasShots ? Engine.Words.Of("ONE MORE, AND NO CROWN!")
            : Engine.Words.Capitals(Engine.Words.Of("{0} forgives you!", Player.instance.Companion!.givenName));
        word.Get<Group>()!.Alpha = 1;
        word.Pop();
        Follow(word, feet, Below, word.Get<Label>()!.Needs, StaysAsVerdict).Then(() => Rise(word));
    }

    static void Rise(Node word)
    {
        word.Get<Group>()!.FadeTo(0, RisesFor);
        word.RiseTo(word.Position.Y + Rises, RisesFor).With(Easing.InQuad).Then(() => word.Shown = false);
    }

    /// <summary>A cell for the crown.</summary>
    public void FloatingEnergon(ShootView view, Vector3 hitPos)
    {
        if (!view.hasCrown) return;
        var crown = view.scoreView.crownAccessInfo;
        var cell = Take(energon);
        Hold(cell, hitPos + Vector3.UnitY, () => cell.FlyTo(crown.Next, crown.OnGetEnergon));
    }

    /// <summary>The level's key.</summary>
    public void FloatingKey(Vector3 hitPos, Node slot, Action arrived) => FloatingPrize(key, hitPos, slot, arrived);

    /// <summary>Something that a target has carried.</summary>
    public void FloatingPrize(Node prize, Vector3 hitPos, Node slot, Action arrived)
    {
        var word = Take(prize);
        Hold(word, hitPos, () =>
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

    /// <summary>Pops up, and stays over a point of the field for a moment.</summary>
    void Hold(Node word, Vector3 at, Action then, float seconds = Stays)
    {
        word.Pop();
        Follow(word, at, Beside, word.Get<Label>()?.Needs ?? word.Rect!.Size, seconds).Then(then);
    }

    /// <summary>Stays beside a point of the field, however the camera moves, where it hides neither another word nor anybody who can still be hit.</summary>
    public Tween Follow(Node word, Vector3 at, Vector2 aside, Vector2 size, float seconds)
    {
        standing.RemoveAll(s => s.Word == word || !s.Word.Exists() || Time.Now > s.Until);
        aside = Clear(at, aside, size);
        Put(word, at, aside, size);
        standing.Add((word, size, Time.Now + seconds));
        return Tween.Number(0, 1, seconds, _ => Put(word, at, aside, size), word);
    }

    /// <summary>The closest place around a point in which a word covers nothing, or else the one where it covers least.</summary>
    Vector2 Clear(Vector3 at, Vector2 aside, Vector2 size)
    {
        var player = World.FindAny<Shooter>()?.mCurPlayer;
        var (best, least) = (aside, int.MaxValue);
        for (int far = 1; far <= Farthest && least > 0; far++)
            foreach (var way in (ReadOnlySpan<Vector2>)[new(1, 1), new(1, -1), new(-1, 1), new(-1, -1), new(0, 1), new(0, -1)])
            {
                if (PlaceOf(at, aside * way * far, size) is not { } place) return aside;
                int covers = Targets(player, place, size) + WordCosts * Words(player, place, size);
                if (covers < least) (best, least) = (aside * way * far, covers);
            }
        return best;
    }

    static bool Meet(Vector2 a, Vector2 sizeOfA, Vector2 b, Vector2 sizeOfB)
    {
        var apart = Vector2.Abs(a - b) - (sizeOfA + sizeOfB) / 2;
        return apart.X < 0 && apart.Y < 0;
    }

    /// <summary>How many words lie behind another one. The sign of the next wave counts as soon as this one is cleared.</summary>
    int Words(PlayerInfo? player, Vector2 place, Vector2 size)
    {
        size += new Vector2(Line);
        int count = sign != null && IsCleared(player) && Meet(place, size, sign.Node.Position.AsVector2(), sign.Needs) ? 1 : 0;
        foreach (var (word, room, _) in standing) if (Meet(place, size, word.Position.AsVector2(), room)) count++;
        return count;
    }

    static bool IsCleared(PlayerInfo? player) => player != null && player.curRound < player.maxRoundIndex
        && TargetManager.Instance(null)?.checkRoundTarget(player.curRound) == true;

    /// <summary>How many targets lie behind a word.</summary>
    static int Targets(PlayerInfo? player, Vector2 place, Vector2 size)
    {
        if (Camera.Seeing is not { } eye || player == null || TargetManager.Instance(null) is not { } targets) return 0;
        int count = 0;
        foreach (var target in targets.GetRoundTargets(player.curRound))
        {
            if (target is not { IsDead: false, isRealTarget: true, m_objShape.IsShown: true, targetCtrl: { } parts }) continue;
            foreach (var part in parts.colliders)
            {
                if (part.collider is not { IsActive: true, Bounds: var room } || eye.ToScreen(room.Centre) is not { Z: > 0 } middle) continue;
                var corner = eye.ToScreen(room.Centre + new Vector3(room.Size.X, room.Size.Y, 0) / 2) - middle;
                var covered = 2 * Vector2.Abs(corner.AsVector2());
                if (covered.X > Camera.ScreenWidth * Fills || !Meet(place, size, middle.AsVector2(), covered)) continue;
                count++;
                break;
            }
        }
        return count;
    }

    static void Put(Node word, Vector3 at, Vector2 aside, Vector2 size)
    {
        if (PlaceOf(at, aside, size) is { } place) word.Position = new(place, 0);
    }

    /// <summary>To the right of a point and above it, or to the left where the screen ends.</summary>
    static Vector2? PlaceOf(Vector3 at, Vector2 aside, Vector2 size)
    {
        if (Camera.Seeing?.ToScreen(at) is not { Z: > 0 } there) return null;
        var (low, high) = (new Vector2(Side, Bottom) + size / 2, new Vector2(Camera.ScreenWidth - Side, Camera.ScreenHeight - Top) - size / 2);
        float right = there.X + aside.X;
        return new(Math.Clamp(right > high.X ? there.X - aside.X : right, low.X, MathF.Max(low.X, high.X)), Math.Clamp(there.Y + aside.Y, low.Y, high.Y));
    }
}
