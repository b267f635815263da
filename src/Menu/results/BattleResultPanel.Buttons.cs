using Engine;
using QVCore;
using vettle;

// What the player can do when everything has been handed out.
public sealed partial class BattleResultPanel
{
    void BtnEnabled()
    {
        curWeapon.Shown = true;
        bool isTimed = DataManager.Instance.csvData?.GetChallengeDataByID(CurrLevel)?.IsTimed == true;
        BtnNext.Clicked = BtnChallenge.Clicked = EnterLevelOnClick;
        BtnReplay.Clicked = () => Leave(replay);
        if (isTimed) BtnChallenge.Node.Pop();               // a payday can't be played again
        else
        {
            BtnNext.Node.Pop();
            BtnReplay.Node.Pop();
        }
    }

    void EnterLevelOnClick()
    {
        GMSExt.LogEvent($"LogClickBreakMainUI_{CurrLevel + 1}");
        Leave(next);
    }

    /// <summary>Once, however often somebody presses.</summary>
    void Leave(Action then)
    {
        BtnNext.Usable = BtnReplay.Usable = BtnChallenge.Usable = false;
        Get<Entrance>()!.Close(then);
    }
}
