using System.Numerics;
using Engine;
using QVCore;
using vettle;
using static vettle.DungonManager;

/// <summary>A disc of the tower: its floor says whether it can be taken, its sign what waits there, and his pin that he stands on it.</summary>
public sealed class DungonCellController : Component
{
    const float Gate = 1.2f, Breaks = 3, Dip = 10, DipTakes = .25f, PinArc = 90, PinTakes = 1;
    const int FirstGate = 3;                    // signs of gates begin behind it, by the number of their box

    public Node floor_cur = null!, floor_next = null!, floor_after = null!, selectEffect = null!, standEffect = null!;
    public Node kindIcons = null!, kindIcons_gray = null!, goFxStar = null!;
    public Button openBtn = null!;
    public Image needs = null!;                 // the weapon for a boss, whose own sign is a gate

    DungonCell? mCell;                          // none when it is broken
    Vector3 home, pinHome;
    float time, period, high, dip;

    /// <summary>The player wants to take it.</summary>
    public Action<DungonCellController>? Chosen { get; set; }

    public DungonCell? GetCell => mCell;

    Node? Sign(Node signs)
    {
        int index = mCell!.dungonType switch
        {
            DungonType.Sniper => 0,
            DungonType.Shotgun => 1,
            DungonType.GunFactory => 2,
            DungonType.Bullet => 3,
            DungonType.BossSniper or DungonType.BossShootgun => FirstGate + mCell.boxIndex,
            _ => -1,
        };
        return index >= 0 && index < signs.Children.Count ? signs.Children[index] : null;
    }

    public void InitData(DungonCell cell)
    {
        var chance = new Random(cell.infoID);   // what is only seen decides nothing
        (time, period, high) = (chance.NextSingle() * 3, 2.5f + chance.NextSingle(), 10 + 5 * chance.NextSingle());
        mCell = cell;
        Node.Rect!.Anchors = (new(.5f, 0), new(.5f, 0));
        Node.Rect.At = new(cell.pos.X, cell.pos.Y);
        if (cell.IsBoss) Node.LocalScale = new(Gate);
        (home, pinHome) = (Node.LocalPosition, standEffect.LocalPosition);
        openBtn.Clicked += () =>
        {
            if (mCell is { state: DungonCellState.Select }) Chosen?.Invoke(this);
        };
        RefreshCell();
    }

    /// <summary>Shows how it stands now.</summary>
    public void RefreshCell()
    {
        if (mCell is not { state: var state }) return;
        HideCellInfo();
        floor_cur.Shown = state is DungonCellState.Stand or DungonCellState.Passed;
        floor_next.Shown = selectEffect.Shown = state == DungonCellState.Select;
        floor_after.Shown = state is DungonCellState.CanSee or DungonCellState.Other;
        standEffect.Shown = state == DungonCellState.Stand;
        standEffect.LocalPosition = pinHome;
        bool isHidden = state == DungonCellState.Other && mCell.dungonType is DungonType.Sniper or DungonType.Shotgun;
        if (state == DungonCellState.Select && Sign(kindIcons) is { } sign)
        {
            sign.Shown = true;
            if (mCell.IsBoss) goFxStar.Children[mCell.boxIndex - 1].Shown = true;
        }
        else if (floor_after.Shown && !isHidden && Sign(kindIcons_gray) is { } later) later.Shown = true;
        needs.Node.Shown = mCell.IsBoss && (floor_next.Shown || floor_after.Shown);
        if (needs.Node.Shown) needs.Sprite = Resources.Load<Sprite>(mCell.WeaponSign);
    }

    /// <summary>It can be taken from now on, and says so.</summary>
    public void Glow()
    {
        RefreshCell();
        if (mCell == null) return;
        Core.Sound.Play("disc_glows");
        Sign(kindIcons)?.Pop();
        selectEffect.Pop();
    }

    /// <summary>Nothing stands on it.</summary>
    public void HideCellInfo()
    {
        selectEffect.Shown = standEffect.Shown = needs.Node.Shown = false;
        foreach (var signs in (ReadOnlySpan<Node>)[kindIcons, kindIcons_gray, goFxStar])
            foreach (var sign in signs.Children) sign.Shown = false;
    }

    /// <summary>His pin leaps to another disc, which gives way under it.</summary>
    public void StandFlagMove(DungonCellController to, Action callback)
    {
        to.HideCellInfo();
        Core.Sound.Play("pin_leaps");
        Vector3 from = standEffect.Position, up = new(0, PinArc, 0);
        Tween.Number(0, 1, PinTakes, k =>
        {
            standEffect.Position = Vector3.Lerp(from, to.standEffect.Position, k);
            standEffect.LocalPosition += up * (4 * k * (1 - k));
        }, Node).With(Easing.Smooth).Then(() =>
        {
            Core.Sound.Play("pin_lands");
            RefreshCell();
            to.RefreshCell();
            to.standEffect.LocalScale = new(1.15f, .8f, 1);
            to.standEffect.ScaleTo(1, .1f);
            Tween.Number(0, 1, DipTakes, k => to.dip = -Dip * MathF.Sin(k * MathF.PI), to.Node);
            callback();
        });
    }

    /// <summary>It falls to pieces, and is gone.</summary>
    public void BrokenCell()
    {
        mCell = null;
        HideCellInfo();
        openBtn.Node.Shown = false;
        foreach (var floor in (ReadOnlySpan<Node>)[floor_cur, floor_next, floor_after]) if (floor.Shown) floor.Get<ClipPlayer>()!.Play();
        Core.Sound.Play("disc_breaks");
        Later(Breaks, Node.Destroy);
    }

    protected override void Update()
    {
        time += Time.Delta;
        Node.LocalPosition = home + new Vector3(0, high * (.5f - .5f * MathF.Cos(time / period * MathF.PI)) + dip, 0);
    }
}
