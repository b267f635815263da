/*
 * Plays the opening of one treasure box, from the shut box to the prize card and the close button.
 * OpenBox makes the screen and hands over to Begin, which opens the box in the player's data at
 * once and then runs a chain of delayed steps, each started by the end of the one before. The
 * closed action is passed on to whichever way the screen ends.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>A treasure box springs open. What it holds is the player's from its opening on.</summary>
public sealed class TreasureAwardController : Component
{
    const string Opens = "TreasurePanelAni";
    const float Rests = .3f, Large = 1.8f;

    public Node boxClose = null!, boxOpen = null!, mCardItm = null!;
    public Button closeBtn = null!;
    public Label rest = null!;                  // says where the missing pieces are, or what fills the next box
    public Label wearer = null!;                // says whose clothes are whole now

    /// <summary>False when there is no such screen; then the box stays shut.</summary>
    public static bool OpenBox(TreasureBoxDefine treasure, int box, Action closed)
    {
        if (Resources.Load<Node>("UnPack/TreasureCanvas")?.Instantiate().Get<TreasureAwardController>() is not { } screen) return false;
        screen.Begin(treasure, box, closed);
        return true;
    }

    void Begin(TreasureBoxDefine treasure, int box, Action closed)
    {
        var card = Resources.Load<Node>("UnPack/RewardBoxItem")!.Instantiate(mCardItm).Get<RewardBoxItem>()!;
        card.InitData(TreaseureManager.PrizeOf(treasure, box));
        card.Node.Shown = false;
        // Comes before the clip, so the opening doesn't depend on the animation running to its
        // end.
        bool isWhole = TreaseureManager.Open(treasure, box);
        // Boxes count from 1 and children from 0: box 3 is child 2 under both nodes.
        boxClose.Children[box - 1].Shown = boxOpen.Children[box - 1].Shown = true;
        boxOpen.Shown = closeBtn.Node.Shown = false;
        closeBtn.Clicked += () => Get<Entrance>()!.Close(closed);
        Core.Sound.Play("SE_OPEN_BOX");
        var ani = Get<ClipPlayer>()!;
        Tween.After(ani.Play(Opens), () =>
        {
            ani[Opens]!.Time = ani[Opens]!.Length;          // also for who can't wait
            card.Node.LocalScale = new(.4f);
            card.Node.Shown = true;
            Core.Sound.Play("card_turns");
            card.Node.ScaleTo(Large, Rests).With(Easing.OutBack).Then(() =>
            {
                card.mCardItem.PlayAddAnimation();
                Later(Entrance.Seen, () =>
                {
                    // If the weapon panel opens, closing passes to its callback, and the button
                    // and texts below stay as they are.
                    if (isWhole && RewardWeaponPanel.Open(panel => panel.OnInitDirect(treasure.gunID, () => Get<Entrance>()!.Close(closed)))) return;
                    closeBtn.Node.Pop();
                    if (Player.instance.WearerOf(treasure.gunID) is { } friend && Player.instance.IsWhole(treasure.gunID))
                    {
                        wearer.Text = Words.Of("{0} wears this from now on!", friend.givenName);
                        wearer.Node.Pop();
                    }
                    var next = TreaseureManager.GetFirstTreasure();
                    // Hidden when no treasure is left, or when a different one follows that takes
                    // crowns. While the same treasure goes on, the label keeps the text it already
                    // has.
                    rest.Node.Shown = next == treasure || next != null && !TreaseureManager.TakesCrowns(next);
                    if (next != treasure) rest.Text = Words.Of("Medals fill the next box. Gold counts three times.");
                });
            });
        }, Node);
    }
}
