using System.Numerics;
using Engine;

/// <summary>What something brings, as a number with a heart or a coin: beside a target, or anywhere on the screen.</summary>
public sealed class ItemTips : Component
{
    public enum TipsType { Heart, Gold }

    const float Stays = .8f, Rises = 50, Fades = .4f;

    public Label currencyVaule = null!;
    public Sprite heart = null!, gold = null!;
    public Group group = null!;

    /// <summary>Hangs it on a target, however the camera moves. Several stand one above the other.</summary>
    public static void ShowItemTips(TipsType type, int value, TargetObject target)
    {
        if (World.FindAny<FightFloatingWordContrl>() is not { } words || Make(type, value, words.Node) is not { } tips) return;
        words.Follow(tips.Node, target.transCenter.Position, FightFloatingWordContrl.Beside, tips.currencyVaule.Needs, Stays).Then(tips.Leave);
    }

    /// <summary>Shows it at a place of something on the screen.</summary>
    public static void ShowItemTipsInUI(TipsType type, int value, Vector2 localPosition, Node canvas)
    {
        if (Make(type, value, canvas) is not { } tips) return;
        tips.Node.LocalPosition = new(localPosition, 0);
        tips.Later(Stays, tips.Leave);
    }

    static ItemTips? Make(TipsType type, int value, Node canvas)
    {
        if (Resources.Load<Node>("Prefabs/Effect/ItemTips")?.Instantiate(canvas).Get<ItemTips>() is not { } tips) return null;
        (tips.currencyVaule.Text, tips.currencyVaule.Icon) = ($"+{Words.Number(value)}", type == TipsType.Heart ? tips.heart : tips.gold);
        tips.Node.Pop();
        return tips;
    }

    void Leave()
    {
        group.FadeTo(0, Fades);
        Node.RiseTo(Node.Position.Y + Rises, Fades).With(Easing.InQuad).Then(Node.Destroy);
    }
}
