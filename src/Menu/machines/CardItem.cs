using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>A prize as a card. Of a thing that comes in pieces it shows how many there are. It only shows: whoever fills it pays.</summary>
public sealed class CardItem : Component
{
    const float Counts = .1f;

    static readonly Vector2 roomOfWeapon = new(112, 78), room = new(68, 68);

    public Image picture = null!;
    public Label levelImg = null!, textName = null!, textCount = null!, textProgress = null!;
    public Slider mSlider = null!;
    public Node whole = null!;                  // the tick of a thing that has all its pieces

    int preCount, targetCount, maxCount, mAddCount;

    public void InitByWeaponFragment(int weaponId, int preCount, int addCount)
    {
        if (DataManager.Instance.csvData!.GetWeaponByid(weaponId) is not { } weapon) return;
        Fill(Kit.Blue, weapon.Picture, roomOfWeapon, Words.Of(weapon.name), addCount);
        levelImg.Text = weapon.GradeName;
        ShowPieces(preCount, weapon.maxFragmentCount);
    }

    public void InitByEquipmentFragment(int equipmentId, int preCount, int addCount)
    {
        if (DataManager.Instance.csvData!.GetMateEquipmentByID(equipmentId) is not { } piece) return;
        Fill(Kit.Green, Resources.Load<Sprite>(piece.iconName), room, int.TryParse(piece.name, out int name) ? Global.GetLanguage(name) : piece.name, addCount);
        ShowPieces(preCount, piece.maxFragmentCount);
    }

    public void InitByLevelItem(int itemID, int addCount)
    {
        if (DataManager.Instance.csvData!.GetLevelItemByID(itemID) is { } item)
            Fill(Kit.Violet, Resources.Load<Sprite>(item.itemIcon), room, Global.GetLanguage(item.itemName), addCount);
    }

    public void InitByGold(int addCount) => Fill(Kit.Violet, Resources.Load<Sprite>("coin"), room, Words.Of("Coins"), addCount);

    void Fill(Color paint, Sprite? sprite, Vector2 room, string name, int count)
    {
        Get<Skin>()!.Paint = paint;
        picture.Sprite = sprite;
        if (sprite != null) picture.Rect.Size = sprite.Size * MathF.Min(room.X / sprite.Size.X, room.Y / sprite.Size.Y);
        textName.Text = name;
        levelImg.Text = "";
        maxCount = 0;
        mSlider.Node.Shown = textProgress.Node.Shown = whole.Shown = false;
        ShowCount(count);
    }

    void ShowCount(int count)
    {
        mAddCount = count;
        textCount.Text = $"x{count}";
    }

    void ShowPieces(int have, int of)
    {
        (preCount, maxCount) = (Math.Clamp(have, 0, of), of);
        targetCount = Math.Min(preCount + mAddCount, of);
        mSlider.Node.Shown = textProgress.Node.Shown = true;
        ShowProgress(preCount);
    }

    void ShowProgress(float count)
    {
        textProgress.Text = $"{MathF.Round(count)}/{maxCount}";
        mSlider.Value = count / maxCount;
    }

    /// <summary>Counts up to what the player has now. Calls back when nothing is missing any more.</summary>
    public void PlayAddAnimation(Action? full = null)
    {
        if (maxCount == 0) return;
        Tween.Number(preCount, targetCount, Counts, ShowProgress, Node).Then(() =>
        {
            if (targetCount < maxCount) return;
            if (!whole.Shown) whole.Pop();
            Get<Skin>()!.Paint = Kit.Green;
            full?.Invoke();
        });
    }

    /// <summary>Another card of the same thing has come: this one shows what they bring together.</summary>
    public void OnAddCount(int addCount)
    {
        if (addCount <= mAddCount) return;
        (preCount, targetCount) = (targetCount, Math.Min(targetCount + addCount - mAddCount, maxCount));
        ShowCount(addCount);
        PlayAddAnimation();
    }
}
