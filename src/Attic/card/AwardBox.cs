/*
 * Shows the box prize of one level and draws what is in it. Prepare has to come first, as it sets
 * the level: an award already in Global.awardDic is shown at once, otherwise the box waits for
 * PlayRandomAni to draw one. Both ways end in Show, which sets Won.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>The box on a card. Whoever has opened it and not played yet finds it open.</summary>
public sealed class AwardBox : LevelPrize
{
    const string Opens = "Level_Box_bullet";

    public ClipPlayer ani = null!;
    public AwardToken token = null!;
    public Node light = null!;
    public Label prizeName = null!;

    int level;

    public override string Free => Words.Of("OPEN");
    public override string Locked => Words.Of("What's in the box?");

    public void Prepare(int level)
    {
        this.level = level;
        if (!Global.awardDic.TryGetValue(level, out int award)) return;
        token.Show(Awards.TypeOf(level), award);
        ani.Play(Opens);
        Show(award);
    }

    public override void PlayRandomAni()
    {
        IsRunning = true;
        go_Hand.Shown = false;
        // Drawn and stored before the clip starts, so Prepare finds the same award if the card is
        // opened again.
        int award = Awards.SetAwardType(level);
        token.Show(Awards.TypeOf(level), award);
        Core.Sound.Play("SE_OPEN_BOX");
        float takes = ani.Play(Opens);
        Tween.After(takes / 2, static () => Core.Sound.Play("SE_BINGOBOARD"), Node);
        // Won stays unset until the whole clip has run.
        Tween.After(takes, () => Show(award), Node);
    }

    void Show(int award)
    {
        (IsRunning, Won) = (false, award);
        heading.Text = Words.Of("Yours for this level!");
        light.Shown = true;
        prizeName.Text = BonusPanel.Say(Awards.TypeOf(level));
        prizeName.Node.Pop();
    }
}
