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

    int id, preCount, targetCount, maxCount, mAddCount;

    /// <summary>Shows a prize that is not paid yet; of one that is, say how many pieces there were before.</summary>
    public void Init(RewardItemData data, int? before = null)
    {
        (var type, int count, id) = data;
        levelImg.ShowGrade(type == RewardItemType.WeaponFagments ? TableData.Now.GetWeaponByid(id) : null);
        maxCount = 0;
        mSlider.Node.Shown = textProgress.Node.Shown = whole.Shown = false;
        Get<Skin>()!.Paint = type switch { RewardItemType.WeaponFagments => Kit.Blue, RewardItemType.MateFragments => Kit.Green, _ => Kit.Violet };
        picture.Fit(data.Picture, type == RewardItemType.WeaponFagments ? roomOfWeapon : room);
        textCount.Icon = data.PieceSign;
        ShowCount(count);
        textName.Text = data.Name;
        if (data.Pieces is { Of: > 0 } pieces) ShowPieces(before ?? pieces.Have, pieces.Of);
    }

    void ShowCount(int count)
    {
        mAddCount = count;
        textCount.Text = $"x{Words.Number(count)}";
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

    /// <summary>It is the player's. Counts up to what he has now, and calls back when nothing is missing any more.</summary>
    public void PlayAddAnimation(Action? full = null)
    {
        UIManager.HasSeenItem(id);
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
