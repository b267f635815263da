/*
 * Shows the keys the player holds and plays what follows when one is hit. KeysAnim flies the key
 * to its slot and only then redraws the row; while slots remain empty it goes on to BtnEnabled,
 * otherwise ArrowAnim wakes the machine and ShowSlotMachine opens it. Spent ends that second path
 * and brings the buttons. The field keys holds what is drawn, and may lag behind
 * Player.instance.Keys while a key is flying.
 */
using Engine;
using QVCore;
using vettle;

// Keys that pigs have carried, and the machine that the last of them wakes.
public abstract partial class ResultPanel
{
    const float NextArrow = .05f, Wakes = .6f;
    const int Ring = 12;                        // cells of a machine

    void UpdateKeyUI()
    {
        for (int i = 0; i < Keys.Children.Count; i++) Keys.Children[i].Find("key")!.Shown = i < keys;
    }

    /// <summary>The key that was hit flies to the others.</summary>
    void KeysAnim(Node from)
    {
        // The count already includes the key that was hit, so the second key goes to index 1.
        // Clamping keeps a count of zero, or one beyond the slots, on an existing slot.
        int place = Math.Clamp(Player.instance.Keys - 1, 0, Keys.Children.Count - 1);
        var goal = Keys.Children[place];
        float depth = KeyImg.Position.Z;
        var size = KeyImg.LocalScale;
        (KeyImg.Position, KeyImg.Shown) = (from.Position with { Z = depth }, true);
        Core.Sound.Play("SE_OPEN_BOX");
        KeyImg.ScaleTo(size * 1.2f, Leaps).Then(() => KeyImg.ScaleTo(size, Leaps).Then(() =>
        {
            Core.Sound.Play("UI_STAGE_INFO");
            KeyImg.MoveTo(goal.Position with { Z = depth }, Leaps).Then(() =>
            {
                Core.Sound.Play("SE_GETCURRENCY");
                KeyImg.Shown = false;
                (burst.Position, burst.Shown) = (goal.Position, true);
                Tween.After(KeyBursts, () => burst.Shown = false, Node);
                keys = Player.instance.Keys;
                UpdateKeyUI();
                goal.Bump();
                if (keys < Keys.Children.Count) BtnEnabled();
                else ArrowAnim();
            });
        }));
    }

    /// <summary>With the last key the machine wakes.</summary>
    void ArrowAnim()
    {
        Arrows.Shown = true;
        for (int i = 0; i < Arrows.Children.Count; i++)
        {
            // Declared inside the loop, so that each delayed call shows its own arrow; the third
            // appears after .1 seconds.
            var arrow = Arrows.Children[i];
            arrow.Shown = false;
            Tween.After(i * NextArrow, () => arrow.Shown = true, Node);
        }
        Tween.After(Wakes, () =>
        {
            (asleep.Shown, awake.Shown) = (false, true);
            awake.Pop();
            Core.Sound.Play("UI_TIMERACE_ENTRYFEE");
            Tween.After(NextArrow * 4, ShowSlotMachine, Node);
        }, Node);
    }

    void ShowSlotMachine()
    {
        curWeapon.Shown = false;
        // Where Open answers false, the keys are spent and the prizes paid right here, and Spent
        // must be called by hand, or the buttons would not come.
        if (SlotMachineView.Open(Spent)) return;
        RewardPath.PutKeysIn(LuckyDraw.FillRing(CurrLevel, Ring)[..RewardPath.KeysForPlay]);        // nobody can see it run
        Prizes.PayOwed();
        Spent();
    }

    /// <summary>The machine is asleep again, and the purse is right.</summary>
    void Spent()
    {
        (Arrows.Shown, asleep.Shown, awake.Shown) = (false, true, false);
        // Read again before drawing, as UpdateKeyUI looks only at the field.
        keys = Player.instance.Keys;
        UpdateKeyUI();
        SetCurrency();
        BtnEnabled();
    }
}
