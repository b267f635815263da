using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>
/// An item that lies in the field. It grows and turns there, and after a while flies off to the player, if nobody has picked it up before.
/// </summary>
public sealed class AutoRotation : Component
{
    const float mAutoRotationSpeed = 100, mHideTime = 5, mScaleTime = 2;       // degrees a second; seconds
    const float Smallest = .1f, Shrinks = .3f;

    /// <summary>The player has got this item.</summary>
    public static Message<int> ADD_PLAYER_BUFF => new("ADD_PLAYER_BUFF");

    public List<Image> sides = [];

    int mItemID;
    float mScale, mHideDletaTime;
    bool isPickedUp;
    Sprite? icon;

    /// <summary>Puts an item there. One that doesn't exist is left out.</summary>
    public static AutoRotation? Drop(int itemID, Vector3 at, float scale = 1)
    {
        if (TableData.Now.GetLevelItemByID(itemID) is not { } item)
        {
            Log.Error($"There is no item {itemID} to drop.");
            return null;
        }
        if (Resources.Load<Node>("Prefabs/PickUp")?.Instantiate(TargetManager.Instance(null)?.Battle.transTarget).Get<AutoRotation>() is not { } drop) return null;
        drop.Node.Position = at;
        drop.InitData(item, scale);
        return drop;
    }

    void InitData(LevelItemDefine item, float scale)
    {
        (mItemID, mScale, icon) = (item.ID, scale, Resources.Load<Sprite>(item.itemIcon));
        foreach (var side in sides) side.Sprite = icon;
        Node.LocalScale = default;
    }

    protected override void Update()
    {
        if (isPickedUp) return;
        mHideDletaTime += Time.Delta;
        if (mHideDletaTime > mHideTime)
        {
            PickUp();
            return;
        }
        Node.LocalScale = new(mScale * Easing.OutCubic.At(MathF.Min(mHideDletaTime / mScaleTime, 1)));
        Node.LocalAngles = new(0, -mAutoRotationSpeed * mHideDletaTime, 0);
    }

    /// <summary>It leaves the field, and flies to the items at work.</summary>
    public void PickUp()
    {
        if (isPickedUp) return;
        isPickedUp = true;
        Node.ScaleTo(Smallest * mScale, Shrinks).Then(Node.Destroy);
        if (World.FindAny<ShootView>() is not { } view || Resources.Load<Node>("Hud/PickedUp")?.Instantiate(view.floatingWordContrl.Node) is not { } flying) return;
        flying.Get<Image>()!.Sprite = icon;
        int item = mItemID;                     // this is gone by then
        view.floatingWordContrl.FloatingPrize(flying, Node.Position, view.useItemListTran, () => Messenger.Broadcast(ADD_PLAYER_BUFF, item));
    }
}
